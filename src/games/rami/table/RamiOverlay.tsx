import type { TableChrome } from '@/online/tableController'
import { backAction, finishedActions } from '@/table/results/tableActions'
import { RamiJokerChoice } from './RamiJokerChoice'
import { RamiResultSheet } from './RamiResultSheet'
import { RamiStuckPanel } from './RamiStuckPanel'
import { RamiTafdhilChoice } from './RamiTafdhilChoice'
import type { RamiTableController } from './tableActions'
import type { RamiTableView } from './tableView'
import { ramiTableCopy } from './texts'

type Props = { chrome: TableChrome; controller: RamiTableController; view: RamiTableView }

/** What lies over the table: never more than one thing, the weightiest first. */
export function RamiOverlay({ chrome, controller: { actions, error, pending }, view }: Props) {
  const { jokerChoices, result, seats, stuck, tafdhilChoice, timer } = view
  if (result) {
    const buttons = result.finished ? finishedActions(endings(chrome, actions.restart)) : roundActions()
    return (
      <RamiResultSheet pending={pending} result={result} waitingLabel={ramiTableCopy.waiting} {...buttons} />
    )
  }
  if (stuck) {
    return (
      <RamiStuckPanel
        stuck={stuck}
        onDealAgain={() => actions.dealAgain?.()}
        onKeepPlaying={() => actions.keepPlaying?.()}
      />
    )
  }
  if (jokerChoices) {
    return (
      <RamiJokerChoice
        choices={jokerChoices}
        onChoose={actions.chooseJoker}
        onCancel={actions.cancelJokerChoice}
      />
    )
  }
  if (!tafdhilChoice) return null
  const ownTurn = seats.some(seat => seat.isLocal && seat.seatIndex === timer?.seatIndex)
  return (
    <RamiTafdhilChoice
      key={tafdhilChoice.key}
      choice={tafdhilChoice}
      pending={pending}
      timer={ownTurn ? timer : null}
      onConfirm={actions.confirmTafdhil}
      onCancel={actions.cancelTafdhil}
    />
  )

  function roundActions() {
    return {
      primary: chrome.canAdvanceRound
        ? ({ icon: 'refresh', label: ramiTableCopy.nextRound, onPress: actions.nextRound } as const)
        : undefined,
      // An online match is not left by one tap between two rounds.
      secondary: actions.restart && backAction(chrome.onExit),
      // The table's own notices lie under the sheet.
      note: error,
    }
  }
}

const endings = ({ canRestart, onExit, playAgain }: TableChrome, restart?: () => void) => ({
  onExit,
  playAgain,
  restart: canRestart ? restart : null,
})
