import type { RoomSummary } from '@/model/roomSummary'
import type { ChkobbaMatch } from '../match'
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
  heading: chkobbaTurnHeading(match, room, viewerId),
  tableCards: view.tableCards.map(card => ({
    ...card,
    dimmed: false,
    glow: false,
    selectable: false,
    selected: false,
  })),
})
