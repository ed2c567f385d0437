/*
 * Picks at most one panel from the table view and connects its buttons to the controller's
 * actions. The checks run from top to bottom and the first match returns: result, stuck, Joker
 * choice, then Tafdhil choice. A later panel therefore stays hidden while an earlier one applies,
 * and the order of the checks is the order of importance.
 */
import { resultActions } from '@/table/results/tableActions'
import type { TableChrome } from '@/table/tableController'
import { RamiJokerChoice } from './RamiJokerChoice'
import { RamiResultSheet } from './RamiResultSheet'
import { RamiStuckPanel } from './RamiStuckPanel'
import { RamiTafdhilChoice } from './RamiTafdhilChoice'
import type { RamiTableController } from './tableActions'
import type { RamiTableView } from './tableView'
import { ramiTableCopy } from './texts'

type Props = { chrome: TableChrome; controller: RamiTableController; view: RamiTableView }

/** The one panel that lies over the table, the most important first. */
export function RamiOverlay({ chrome, controller, view }: Props) {
  const { actions, pending } = controller
  const { jokerChoices, result, seats, stuck, tafdhilChoice, timer } = view
  if (result) {
    const labels = { nextLabel: ramiTableCopy.nextRound, waitingLabel: ramiTableCopy.waiting }
    const ways = resultActions({ chrome, controller, finished: result.finished, ...labels })
    return <RamiResultSheet result={result} actions={ways} />
  }
  // dealAgain and keepPlaying may be absent from the actions. The optional calls then make a press
  // do nothing instead of throwing.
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
  // The timer goes to the panel just when it runs for the local seat, so an opponent's clock is
  // not shown there. With no timer the comparison is with undefined and ownTurn is false.
  const ownTurn = seats.some(seat => seat.isLocal && seat.seatIndex === timer?.seatIndex)
  // A new key mounts a fresh panel, so state kept inside it cannot carry over from one choice to
  // the next.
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
}
