/*
 * Builds the chkobba snapshots for the preview: the viewer's turn, the wait for seat 1 and the
 * finished round. The last two start from the first and change only what differs, so a change to
 * previewChkobbaMatch reaches all three.
 */
import type { ChkobbaOnlineMatch } from '@/games/chkobba/online/liveMatch'
import { createChkobbaMatch } from '@/games/chkobba/rounds'
import { createChkobbaPresentation } from '@/games/chkobba/tableSlots'
import { cards } from '@/games/chkobba/testPosition'
import type { RoomSummary } from '@/model/roomSummary'
import { at, bySeat, dealtMatch } from '../fixtureBasics'

/** The second round as the viewer sees it, just dealt, and theirs to play. */
export function previewChkobbaMatch(room: RoomSummary, now: number): ChkobbaOnlineMatch {
  // The random deal supplies a complete match of the right shape. Its cards never show, because
  // the hands, the table and the deck are all replaced below.
  const match = dealtMatch(createChkobbaMatch(room, Math.random, at(now)))
  // The same cards go to the table and to its presentation, so the slots describe the cards that
  // really lie there.
  const tableCards = cards('2h 5d 3c Qs')
  // Only seat 0 gets cards. The other seats get an empty hand and a count of 3, for however many
  // seats the room has.
  return {
    ...match,
    id: 'preview-match',
    version: 7,
    roundNumber: 2,
    scores: { nous: 5, houma: 3 },
    tableCards,
    hands: bySeat(...room.seats.map(({ seatIndex }) => (seatIndex === 0 ? cards('7c Kd 3h') : []))),
    handCounts: bySeat(...room.seats.map(() => 3)),
    deck: [],
    deckCount: 22,
    turnSeat: 0,
    turnExpiresAt: at(now, 12),
    lastMove: {
      kind: 'deal',
      events: ['deal'],
      cardId: '',
      captureIds: [],
      seatIndex: 1,
      team: 'houma',
      timestamp: at(now),
    },
    stats: { ...match.stats, presentation: createChkobbaPresentation(tableCards) },
  }
}

/**
 * The deadline of 12 seconds after `now` is kept and now runs for seat 1.
 */
export const previewChkobbaWaiting = (room: RoomSummary, now: number): ChkobbaOnlineMatch => ({
  ...previewChkobbaMatch(room, now),
  turnSeat: 1,
})

export function previewChkobbaResult(room: RoomSummary, now: number): ChkobbaOnlineMatch {
  // The turn and its deadline are both set to null, and the table is emptied together with its
  // presentation. Clearing only one of a pair would leave the snapshot at odds with itself.
  const match = previewChkobbaMatch(room, now)
  return {
    ...match,
    status: 'round_complete',
    scores: { nous: 9, houma: 6 },
    stats: {
      ...match.stats,
      karta: 'nous',
      dinari: 'houma',
      el7aya: 'nous',
      chkobba: { nous: 1, houma: 0 },
      presentation: createChkobbaPresentation(),
    },
    tableCards: [],
    turnSeat: null,
    turnExpiresAt: null,
  }
}
