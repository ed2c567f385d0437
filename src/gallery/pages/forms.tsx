/*
 * Shows the inputs and list parts of the interface in five groups: fields, tabs and choices, rows,
 * avatars and sounds. Each group is a component with its own local state, so typing or choosing in
 * one does not draw the others again. Nothing chosen here is stored or sent: a theme or a sound
 * switch changes only its own sample. Controls that should stand still get a fixed value and an
 * empty handler.
 */
import { useState } from 'react'
import { Avatar } from '@/ui/controls/Avatar'
import { Chip } from '@/ui/controls/Chip'
import { Field } from '@/ui/controls/Field'
import { Icon, type IconName } from '@/ui/controls/Icon'
import { IconTabs } from '@/ui/controls/IconTabs'
import { ListRow } from '@/ui/controls/ListRow'
import { OptionChips } from '@/ui/controls/OptionChips'
import { SectionHeading } from '@/ui/controls/SectionHeading'
import { Segmented } from '@/ui/controls/Segmented'
import { SwitchRow } from '@/ui/controls/SwitchRow'
import { announce } from '@/ui/feedback/announce'
import { playSound, type SoundKey, soundSources, useSoundHold } from '@/ui/feedback/sound'
import { useTheme } from '@/ui/theme/theme'
import { Sample, Samples } from '../Samples'

/**
 * Used as title and, twice over, as subtitle of one row, to show how a row treats text that is too
 * long for it.
 */
const longName = 'Mohamed Amine Ben Abdelkader Trabelsi of Café des Nattes'

export default function FormsPage() {
  return (
    <Samples title="Forms and lists">
      <Fields />
      <Tabs />
      <Rows />
      <Avatars />
      <Sounds />
    </Samples>
  )
}

function Fields() {
  // Drives the error of the room field. "KAHWA" shows the error from the start; once the field is
  // emptied, the message goes, because the empty text itself is passed on.
  const [room, setRoom] = useState('KAHWA')
  return (
    <>
      <Sample name="Fields">
        <Field label="Email" icon="mail" placeholder="you@example.com" hint="We send one code, no letters." />
        <Field label="Password" icon="lock" revealable defaultValue="shkobba" />
        <Field
          label="Room code"
          icon="key"
          value={room}
          onChangeText={setRoom}
          error={room && 'No table here'}
        />
        <Field placeholder="No label, no icon" />
      </Sample>
    </>
  )
}

function Tabs() {
  // Needed for the icons only: they take their colour as a prop and do not pick it themselves.
  const { colors } = useTheme()
  const [section, setSection] = useState('requests')
  // Local to this sample. The chips at the top of the page are what changes the theme of the app.
  const [theme, setTheme] = useState('auto')
  const [players, setPlayers] = useState(4)
  // Takes a name first and gives back a function of `selected`, which is the form that the tabs
  // take. So `icon('mail')` draws nothing yet; called with true it gives a red envelope, with
  // false a subdued one.
  const icon = (name: IconName) => (selected: boolean) => (
    <Icon name={name} size={18} color={selected ? colors.red : colors.subtle} />
  )
  // The second segmented control is fixed at "all" and the second row of chips at 21, so pressing
  // them moves nothing. The player chips run from 2 to 6 and start at 4.
  return (
    <>
      <Sample name="Icon tabs">
        <IconTabs
          accessibilityLabel="Sections"
          value={section}
          onChange={setSection}
          tabs={[
            { key: 'friends', label: 'Friends', icon: icon('users') },
            { key: 'requests', label: 'Requests', icon: icon('userAdd'), count: 5, countLabel: '5 requests' },
            {
              key: 'invitations',
              label: 'Invitations',
              icon: icon('mail'),
              count: 12,
              countLabel: '12 invitations',
            },
            { key: 'spectating', label: 'Spectating', icon: icon('eye') },
          ]}
        />
      </Sample>
      <Sample name="Segmented">
        <Segmented
          accessibilityLabel="Theme"
          value={theme}
          onChange={setTheme}
          options={[
            { value: 'auto', label: 'Auto', icon: 'clock' },
            { value: 'light', label: 'Light', icon: 'sun' },
            { value: 'dark', label: 'Dark', icon: 'moon' },
          ]}
        />
        <Segmented
          accessibilityLabel="Counters"
          value="all"
          onChange={() => {}}
          options={[
            { value: 'all', label: 'All games', count: 150 },
            { value: 'wins', label: 'Wins', count: 12 },
          ]}
        />
      </Sample>
      <Sample name="Option chips">
        <OptionChips
          label="Players"
          description="Belote always seats four."
          value={players}
          onChange={setPlayers}
          options={[2, 3, 4, 5, 6].map(value => ({ value, label: `${value} players` }))}
        />
        <OptionChips
          disabled
          label="Target"
          value={21}
          onChange={() => {}}
          options={[
            { value: 11, label: '11' },
            { value: 21, label: '21' },
          ]}
        />
      </Sample>
    </>
  )
}

function Rows() {
  // Only the first switch moves. The second is held off and the third held on and disabled, each
  // with an empty handler.
  const [sound, setSound] = useState(true)
  // The row with the long name has an avatar in place of an icon and no `onPress`, so it also
  // shows a row that leads nowhere.
  return (
    <Sample name="Rows">
      <SectionHeading label="Account" />
      <ListRow
        icon="user"
        title="Profile"
        subtitle="Statistics, badges and your last matches"
        onPress={() => {}}
      />
      <ListRow
        leading={<Avatar name={longName} size={36} color="bg-blue" />}
        title={longName}
        subtitle={`${longName}, seated since seven. ${longName}`}
      />
      <ListRow icon="logout" title="Log out" destructive onPress={() => {}} />
      <SectionHeading label="Table" />
      <SwitchRow
        icon="volume"
        label="Sound"
        description="Chkobba calls and cards"
        value={sound}
        onValueChange={setSound}
      />
      <SwitchRow icon="phone" label="Haptics" value={false} onValueChange={() => {}} />
      <SwitchRow
        icon="eye"
        label="Spectators"
        description="Closed for ranked tables"
        value
        disabled
        onValueChange={() => {}}
      />
    </Sample>
  )
}

/**
 * The first sample varies only the size, the second only the state at one size. There `online` is
 * given as false for the "away" case alone and left out elsewhere, which keeps "away" apart from
 * "not said". The last two names are an emoji with a word and bare spaces, the edge cases for
 * whatever is drawn from a name.
 */
function Avatars() {
  return (
    <>
      <Sample name="Avatars" row>
        {(['xs', 'sm', 'md', 'lg', 'xl'] as const).map(size => (
          <Avatar key={size} size={size} name="Amel Ben Salah" color="bg-olive" online />
        ))}
      </Sample>
      <Sample name="Turn, bot, away, picture, emoji, blank" row>
        <Avatar size="lg" name="Sami" color="bg-gold" active />
        <Avatar size="lg" name="Fadhila" color="bg-red" bot />
        <Avatar size="lg" name="Leïla Trabelsi" color="bg-blue" online={false} />
        <Avatar size="lg" name="Didoz" source={require('@assets/bots/didoz.webp')} active bot />
        <Avatar size="lg" name="🦊 Renard" />
        <Avatar size="lg" name="  " color="bg-olive" />
      </Sample>
    </>
  )
}

function Sounds() {
  // Called once for the whole group, before any chip can play a sound.
  useSoundHold()
  // The chips come from the keys of the sound table, so a new sound gets its chip without a change
  // here. The cast is needed because `Object.keys` is typed as plain strings.
  return (
    <Sample name="Sounds and the screen reader" row>
      {(Object.keys(soundSources) as SoundKey[]).map(key => (
        <Chip key={key} icon="volume" label={key} onPress={() => playSound(key)} />
      ))}
      <Chip icon="chat" label="Announce" onPress={() => announce('Sami calls chkobba')} />
    </Sample>
  )
}
