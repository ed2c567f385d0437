/*
 * Shows one whole screen at a time above a switch that changes it. The scene name leads from the
 * address or the switch to a component in `scenes`, which is mounted in the space the switch
 * leaves free. The scenes are independent and take no props, and their buttons do nothing or show
 * a toast.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useScene } from '@/dev/useScene'
import { Button } from '@/ui/controls/Button'
import { ListRow } from '@/ui/controls/ListRow'
import { Segmented } from '@/ui/controls/Segmented'
import { Text } from '@/ui/controls/Text'
import { Skeleton } from '@/ui/feedback/Skeleton'
import { toast } from '@/ui/feedback/toast'
import { FeltFrame } from '@/ui/felt/FeltFrame'
import { FeltGlassButton } from '@/ui/felt/FeltGlassButton'
import { FeltIdentity } from '@/ui/felt/FeltIdentity'
import { FeltGoldPill, FeltStrip, FeltStripCell, FeltStripDivider } from '@/ui/felt/FeltStrip'
import { FeltHeadRow } from '@/ui/felt/foldingViews'
import { HeadPill, HeadPoints, HeadSignIn } from '@/ui/felt/HeadPill'
import { AppHeader } from '@/ui/shell/AppHeader'
import { EmptyState } from '@/ui/shell/EmptyState'
import { ErrorScreen } from '@/ui/shell/ErrorScreen'
import { LoadingScreen } from '@/ui/shell/LoadingScreen'
import { Screen } from '@/ui/shell/Screen'
import { TabPager } from '@/ui/shell/TabPager'
import { useTheme } from '@/ui/theme/theme'

/**
 * Used wherever a name, title or error text may be too long for its place.
 */
const longName = 'Mohamed Amine Ben Abdelkader Trabelsi of Café des Nattes'
const nothing = () => {}

/**
 * The keys are also the scene names in the address and the labels on the switch, so a new screen
 * needs only an entry here.
 */
const scenes = {
  felt: FeltHome,
  guest: GuestFelt,
  pager: Shelves,
  heads: Headers,
  error: Failed,
  wait: Waiting,
}

/**
 * `Object.keys` is typed as plain strings, so the cast restores the exact names that index
 * `scenes`.
 */
const sceneNames = Object.keys(scenes) as (keyof typeof scenes)[]

/** Whole screens, one at a time: `?page=shell&scene=error` opens on the error screen. */
export default function ShellPage() {
  // The default applies when the scene is undefined and opens the page on the felt home screen.
  const [scene = 'felt', setScene] = useScene('scene', sceneNames)
  // The name needs its capital, as JSX reads a lower-case tag as a built-in element. Another scene
  // is another component type, so React unmounts the old one and drops its state, such as the
  // chosen shelf.
  const Shown = scenes[scene]
  const { background } = useTheme().colors
  return (
    <View style={[styles.fill, { backgroundColor: background }]}>
      <View style={styles.fill}>
        <Shown />
      </View>
      <Segmented
        accessibilityLabel="Scene"
        value={scene}
        onChange={setScene}
        options={sceneNames.map(value => ({ value, label: value }))}
      />
    </View>
  )
}

/**
 * The points pill appears twice on purpose: with 128500 in the folded head, and with a null
 * balance in the body, so both forms can be seen. The long name is used as both name and title,
 * beside two tool buttons that compete for the width.
 */
function FeltHome() {
  return (
    <FeltFrame
      onRefresh={nothing}
      head={
        <FeltHeadRow
          start={
            <FeltIdentity
              signedIn
              name={longName}
              avatarColor="bg-red"
              eyebrow="Good evening"
              title={longName}
            />
          }
          tools={
            <>
              <FeltGlassButton icon="qr" label="Scan a table" onPress={nothing} />
              <FeltGlassButton icon="settings" label="Settings" onPress={nothing} />
            </>
          }
          folded={
            <HeadPill onPress={nothing}>
              <HeadPoints balance={128500} />
            </HeadPill>
          }
        />
      }
      body={
        <>
          <HeadPill onPress={nothing}>
            <HeadPoints balance={null} />
          </HeadPill>
          <FeltStrip>
            <FeltStripCell label="Fidelity points" accessibilityLabel="340 fidelity points" onPress={nothing}>
              <Text variant="heading" tone="cream">
                340
              </Text>
            </FeltStripCell>
            <FeltStripDivider />
            <FeltStripCell label="Daily points" accessibilityLabel="Claim your points" onPress={nothing}>
              <FeltGoldPill icon="gift" label="Claim your points" />
            </FeltStripCell>
          </FeltStrip>
        </>
      }
    >
      <Rows />
    </FeltFrame>
  )
}

/**
 * The signed-out counterpart of `FeltHome`: it passes no body, no folded content and no refresh
 * handler, which shows that the frame and head row work without them.
 */
function GuestFelt() {
  return (
    <FeltFrame
      head={
        <FeltHeadRow
          start={<FeltIdentity signedIn={false} name="Guest" eyebrow="Welcome to the café" title="Tarvelo" />}
          tools={<HeadSignIn />}
        />
      }
    >
      <EmptyState
        icon="table"
        title="No table here"
        description="Set one for your crew, or join with a code."
      />
    </FeltFrame>
  )
}

/**
 * Returns a bare array, so each row needs a key. The title is used, which means no two titles may
 * be equal.
 */
function Rows() {
  return [
    'Chkobba',
    'Belote',
    'Rami',
    'W7ayda',
    'Café des Nattes',
    'Café Sidi Chabaane',
    'El Ali',
    'Panorama',
  ].map(title => (
    <ListRow key={title} icon="cards" title={title} subtitle="Four seats, one free" onPress={nothing} />
  ))
}

/**
 * Each string is at once the page's value, its label on the switch and its title. The first one is
 * open at the start.
 */
const shelves = ['Characters', 'Gifts', 'Points']

/** Past either end the pager asks for the neighbouring tab. */
function Shelves() {
  // The switch and the pager share this one value, so a press on the one and a swipe on the other
  // keep both in step. A swipe past the end arrives at `outerSwipe` instead and leaves the shelf
  // unchanged: a step of 1 says 'Next tab', another step 'Previous tab'.
  const [shelf, setShelf] = useState(shelves[0])
  return (
    <Screen scroll={false} header={<AppHeader title="Store" back={false} />}>
      <Segmented
        accessibilityLabel="Shelves"
        value={shelf}
        onChange={setShelf}
        options={shelves.map(value => ({ value, label: value }))}
      />
      <TabPager
        pages={shelves}
        value={shelf}
        onChange={setShelf}
        outerSwipe={{ go: step => toast.info(step === 1 ? 'Next tab' : 'Previous tab') }}
        renderPage={page => <EmptyState icon="bag" title={page} />}
        renderPlaceholder={() => <Skeleton height={120} />}
      />
    </Screen>
  )
}

/**
 * One header sits in the screen's own header slot and two more lie in its content, so they can be
 * compared: with a long title, subtitle and button, and transparent without a way back. The two
 * empty states show the fullest form and the barest, a title alone.
 */
function Headers() {
  return (
    <Screen header={<AppHeader title="Settings" onBack={nothing} />} bottomInset>
      <AppHeader
        title={longName}
        subtitle="Hosted by the house"
        onBack={nothing}
        right={<Button size="sm" label="Save" />}
      />
      <AppHeader transparent back={false} title="No way back" />
      <EmptyState
        icon="users"
        title="No friends yet"
        description="Find someone by name, or share a table with the people around you."
        action={<Button label="Find a friend" icon="search" />}
      />
      <EmptyState title="This game is not available" />
    </Screen>
  )
}

/**
 * The error's own text is separate from the title and message meant for the player. It includes
 * the long name, so wherever the screen prints it, it has to wrap or cut it.
 */
function Failed() {
  return (
    <ErrorScreen
      error={new Error(`Cannot read the hand of seat 3. ${longName}`)}
      source="gallery"
      title="Something went wrong"
      message="Tarvelo ran into a problem and had to close this screen. Try again, or start over from Home."
      actions={[
        { label: 'Try again', onPress: nothing, primary: true },
        { label: 'Home', onPress: nothing },
      ]}
    />
  )
}

/**
 * Nothing here ends the wait; the scene switch is the way out.
 */
function Waiting() {
  return <LoadingScreen label="Dealing the cards…" />
}

/**
 * Used by both the page and the box around the scene: the page takes the full height, and the box
 * what the switch leaves.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } })
