import type { RoomSummary } from '@/model/roomSummary'
import { type ChkobbaMatch, isAwaitingOpeningDecision } from '../match'
import type { ChkobbaTableView } from './tableView'
import { chkobbaTurnHeading } from './turnHeading'

type Watched = { match: ChkobbaMatch; room: RoomSummary; viewerId: string }

/** The table from the watched player's side, without their cards, and with nothing to do at it. */
export const spectatorTableView = (
  view: ChkobbaTableView,
  { match, room, viewerId }: Watched,
): ChkobbaTableView => ({
  ...view,
  decisionPending: false,
  hand: [],
  handLocked: true,
  instruction: null,
  isMyTurn: false,
  // Once the match is won, the sides go by the watched player too.
  heading: match.status === 'finished' ? view.heading : chkobbaTurnHeading(match, room, viewerId),
  tableEmptyMessage: isAwaitingOpeningDecision(match)
    ? chkobbaTurnHeading(match, room, viewerId)
    : view.tableEmptyMessage,
  tableCards: view.tableCards.map(card => ({
    ...card,
    dimmed: false,
    glow: false,
    selectable: false,
    selected: false,
  })),
})
