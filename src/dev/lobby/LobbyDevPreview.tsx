/*
 * Shows the lobby's screens one at a time, with a shared header of chips to move between them. The
 * variant held by `useScene` picks a case in `Scene`, which feeds fixtures to the real components;
 * ids without a case of their own go on to `QueueDevPreview`. Most handlers do nothing, but some
 * lead to another scene, keep typed text or show an error.
 */
import { type ReactElement, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { AuthProvider } from '@/core/auth'
import { env } from '@/core/env'
import { JoinByCode } from '@/lobby/hall/JoinByCode'
import { QuickPlayPanel } from '@/lobby/hall/QuickPlayPanel'
import { InviteCard } from '@/lobby/invite/InviteCard'
import { InviteQrPanel } from '@/lobby/invite/InviteQrSheet'
import { roomInviteUrl } from '@/lobby/invite/roomInvite'
import type { LaunchStep } from '@/lobby/launch/launchPlan'
import { LaunchWizard } from '@/lobby/launch/LaunchWizard'
import { joinErrorMessage, startErrorMessage } from '@/lobby/roomErrors'
import { WaitingRoomView } from '@/lobby/waiting/WaitingRoomView'
import { t } from '@/messages'
import type { GameKey } from '@/model/games'
import { resolveLaunchPreferences } from '@/model/launchDefaults'
import { getDefaultRoomName } from '@/model/roomName'
import type { RoomSummary } from '@/model/roomSummary'
import { Chip } from '@/ui/controls/Chip'
import { toast } from '@/ui/feedback/toast'
import { AppHeader } from '@/ui/shell/AppHeader'
import { Screen } from '@/ui/shell/Screen'
import { useTheme } from '@/ui/theme/theme'
import { useScene } from '../useScene'
import { previewFullRoom, previewGuestId, previewHostId, previewPoints, previewWaitingRoom } from './fixtures'
import { QueueDevPreview, queuePreviewVariants } from './QueueDevPreview'

/**
 * The order here is the order of the chips. `as const` keeps the ids as literals, from which
 * `Variant` is derived, and the queue's variants join the same list, so an id must be unique
 * across both.
 */
const variants = [
  { id: 'host', label: 'Host' },
  { id: 'guest', label: 'Guest' },
  { id: 'qr', label: 'Invite QR' },
  { id: 'step1', label: 'Launch step 1' },
  { id: 'step2', label: 'Launch step 2' },
  { id: 'cards', label: 'Lobby signed in' },
  { id: 'join', label: 'Join error' },
  { id: 'start', label: 'Start refused' },
  ...queuePreviewVariants,
] as const

type Variant = (typeof variants)[number]['id']
type Choice = { variant: Variant; onVariant: (variant: Variant) => void }

const nothing = () => {}
/**
 * The waiting room's code serves both the invite scene and the refused code, so they speak of the
 * same table.
 */
const { code } = previewWaitingRoom

/** The ways to a table, one state at a time: `?page=lobby&variant=guest`. */
export default function LobbyDevPreview() {
  // `AuthProvider` sits outside the keyed `Scene`: a new variant remounts the scene and clears its
  // local state, while the provider stays mounted.
  const [variant = 'host', choose] = useScene(
    'variant',
    variants.map(({ id }) => id),
  )
  // The wizard and the play button are the working ones, and ask who is signed in.
  return (
    <AuthProvider>
      <Scene key={variant} variant={variant} onVariant={choose} />
    </AuthProvider>
  )
}

/**
 * The header is built once here and passed down, because each screen places it in its own layout.
 */
function Scene({ variant, onVariant }: Choice) {
  const header = <PreviewHeader variant={variant} onVariant={onVariant} />
  // Showing the QR code from a waiting room is a real step in the preview: it switches to the 'qr'
  // variant.
  const waiting = { header, onShowQr: () => onVariant('qr') }
  switch (variant) {
    case 'host':
      return <Waiting {...waiting} room={previewWaitingRoom} isHost />
    case 'guest':
      return <Waiting {...waiting} room={previewWaitingRoom} isHost={false} />
    case 'start':
      // Here the fourth seat is taken. The refusal does not come from the room, though, but from
      // the `onStart` handler in `Waiting`, which answers with the same error for any room.
      return <Waiting {...waiting} room={previewFullRoom} isHost />
    case 'qr':
      return (
        <Screen header={header}>
          <InviteCard code={code} onShare={nothing} onCopyCode={nothing} onShowQr={nothing} />
          <InviteQrPanel code={code} url={roomInviteUrl(env.siteUrl, code)} />
        </Screen>
      )
    case 'step1':
      return <Wizard header={header} game="chkobba" step="table" />
    case 'step2':
      return <Wizard header={header} game="rami" step="rules" />
    case 'cards':
      // The code is fixed to an empty string and its change handler does nothing, so typing is not
      // kept here; `RefusedCode` is the scene that keeps it.
      return (
        <Screen header={header}>
          <QuickPlayPanel
            signedIn
            selectedGame="belote"
            onSelectGame={nothing}
            onWithFriends={nothing}
            onSignIn={nothing}
          />
          <JoinByCode signedIn code="" pending={false} onChangeCode={nothing} onSubmit={nothing} />
        </Screen>
      )
    case 'join':
      return (
        <Screen header={header}>
          <RefusedCode />
        </Screen>
      )
    // By this point TypeScript has narrowed `variant` to the queue's ids. A lobby variant added to
    // the list without a case above fails to compile here, since `QueueDevPreview` does not accept
    // it.
    default:
      return <QueueDevPreview header={header} variant={variant} onExit={() => onVariant('host')} />
  }
}

/**
 * Choosing a chip calls `onVariant`, which is the setter from `useScene`, so the chips and the
 * address lead to the same scenes.
 */
function PreviewHeader({ variant, onVariant }: Choice) {
  const { colors } = useTheme()
  return (
    <View style={{ backgroundColor: colors.background }}>
      <AppHeader title="Lobby preview" subtitle="Development only, drawn from fixtures" back={false} />
      <ScrollView
        horizontal
        accessibilityLabel="Preview screens"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
      >
        {variants.map(({ id, label }) => (
          <Chip key={id} label={label} selected={id === variant} onPress={() => onVariant(id)} />
        ))}
      </ScrollView>
    </View>
  )
}

type WaitingProps = { header: ReactElement; room: RoomSummary; isHost: boolean; onShowQr: () => void }

/**
 * `isHost` decides more than the buttons: it picks whose id the viewer has, and the guest also
 * gets the error of a seat already taken. Presence is given as known, with the host and the guest
 * online.
 */
const Waiting = ({ header, room, isHost, onShowQr }: WaitingProps) => (
  <WaitingRoomView
    header={header}
    room={room}
    viewer={{ id: isHost ? previewHostId : previewGuestId, isHost, isSeated: true, canAffordSeat: true }}
    presence={{ presenceKnown: true, onlineUserIds: new Set([previewHostId, previewGuestId]) }}
    onSelectSeat={nothing}
    pendingSeatIndex={null}
    seatError={isHost ? null : t('lobby.seatTaken')}
    onEditRules={nothing}
    invite={{ onShare: nothing, onCopyCode: nothing, onShowQr }}
    actions={{
      startPending: false,
      exitPending: false,
      // Stands for a server that refuses the start. The message is built from the error code and
      // the number of players the room wants, here 4.
      onStart: () => toast.error(startErrorMessage({ message: 'ROOM_NOT_FULL' }, room.targetPlayers)),
      onClose: nothing,
      onLeave: nothing,
      onEnterTable: nothing,
    }}
  />
)

/**
 * `initialStep` opens the wizard directly on the step to be looked at. Both optional inputs of the
 * preferences are null, so they are resolved from the game alone, and there is no active room or
 * café to take into account.
 */
const Wizard = ({ header, game, step }: { header: ReactElement; game: GameKey; step: LaunchStep }) => (
  <LaunchWizard
    header={header}
    game={game}
    initialStep={step}
    initialName={getDefaultRoomName('Amira', game)}
    preferences={resolveLaunchPreferences(game, null, null)}
    points={previewPoints}
    activeRoom={null}
    cafe={null}
  />
)

function RefusedCode() {
  // Starts with the refused code already typed. Editing changes the field, but the error stays,
  // since it is built from the fixed `code` and not from `typed`.
  const [typed, setTyped] = useState(code)
  return (
    <JoinByCode
      signedIn
      code={typed}
      onChangeCode={setTyped}
      onSubmit={nothing}
      pending={false}
      error={joinErrorMessage({ message: 'ROOM_NOT_FOUND' }, { code })}
    />
  )
}

const styles = StyleSheet.create({ chips: { gap: 8, paddingHorizontal: 16, paddingVertical: 8 } })
