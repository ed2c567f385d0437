/*
 * Picks the message and buttons that stand on the felt for the gate's kind. It only draws: the
 * timed and immediate redirects run in OnlineTableGate, which renders this body inside the table's
 * layout. The spinners beside some buttons therefore announce a move that is started elsewhere.
 * Pressing a button leads away at once through one of the shared exits, or runs the retry handed
 * in.
 */
import { ActivityIndicator } from 'react-native'
import { t } from '@/messages'
import { feltAccents } from '@/table/scene/feltAccents'
import { Button } from '@/ui/controls/Button'
import type { IconName } from '@/ui/controls/Icon'
import { goBackOrHome } from '@/ui/shell/backNavigation'
import { goFriends, goHome, goLobby } from '@/ui/shell/exits'
import { FeltMessage } from '../FeltMessage'
import {
  forcedExitCopy,
  loadFailedCopy,
  overCopy,
  spectateEndedCopy,
  spectateUnsupportedCopy,
} from '../tableTexts'
import { FeltSpinner } from './GateLayout'
import type { TableGate } from './tableGate'

export function GateBody({ gate, onRetry }: { gate: TableGate; onRetry: () => void }) {
  switch (gate.kind) {
    case 'error':
      return (
        <FeltMessage
          {...loadFailedCopy}
          actions={
            <>
              <Way first icon="refresh" label={t('common.retry')} onPress={onRetry} />
              <Way icon="arrowLeft" label={t('common.back')} onPress={goBackOrHome} />
            </>
          }
        />
      )
    // The spinner accompanies the redirect home that OnlineTableGate starts for this kind after
    // 2.5 seconds. The button lets the player go sooner.
    case 'forced-exit':
      return (
        <FeltMessage
          {...forcedExitCopy(gate.reason, gate.matchmade)}
          actions={
            <>
              <ActivityIndicator size="small" color={feltAccents.red} />
              <Way first icon="home" label={t('nav.home')} onPress={goHome} />
            </>
          }
        />
      )
    // Here `matchmade` decides both the spinner and the ways out. A quick-match table is
    // redirected home, so it shows the spinner and one button. A friends' table stays until the
    // player chooses, so it shows no spinner and adds the way to the lobby.
    case 'over':
      return (
        <FeltMessage
          icon="door"
          {...overCopy(gate.reason, gate.matchmade)}
          actions={
            <>
              {gate.matchmade && <ActivityIndicator size="small" color={feltAccents.gold} />}
              <Way first icon="home" label={t('nav.home')} onPress={goHome} />
              {!gate.matchmade && <Way icon="door" label={t('match.backLobby')} onPress={goLobby} />}
            </>
          }
        />
      )
    case 'spectate-unsupported':
      return (
        <FeltMessage
          icon="eye"
          {...spectateUnsupportedCopy}
          actions={
            <>
              <Way first icon="users" label={t('nav.friends')} onPress={goFriends} />
              <Way icon="arrowLeft" label={t('common.back')} onPress={goBackOrHome} />
            </>
          }
        />
      )
    case 'spectate-ended':
      return (
        <FeltMessage
          icon="eyeOff"
          {...spectateEndedCopy}
          actions={
            <>
              <Way first icon="users" label={t('nav.friends')} onPress={goFriends} />
              <Way icon="home" label={t('nav.home')} onPress={goHome} />
            </>
          }
        />
      )
    // Takes `loading`, `ready`, `waiting-room`, `wrong-game` and `gone`. For `waiting-room` and
    // `gone` the spinner bridges the moment until OnlineTableGate's effects navigate away. A kind
    // newly added to `TableGate` lands here as well, without a type error.
    default:
      return <FeltSpinner label={t('common.loading')} />
  }
}

/**
 * `first` gives a button the primary look; the others get the felt one. The handler is called
 * without arguments, so the press event doesn't reach it.
 */
type WayProps = { first?: boolean; icon: IconName; label: string; onPress: () => void }

/** A button under a gate's message. */
const Way = ({ first = false, icon, label, onPress }: WayProps) => (
  <Button
    block
    size="lg"
    variant={first ? 'primary' : 'felt'}
    icon={icon}
    label={label}
    onPress={() => onPress()}
  />
)
