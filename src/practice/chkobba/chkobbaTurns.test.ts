/*
 * Checks the steps chkobba practice takes without the player: moves on timeout, bots staying idle
 * between rounds, and the fresh turn expiry of a resumed match.
 */
import { expect, test } from 'vitest'
import { createChkobbaMatch } from '@/games/chkobba/rounds'
import { chkobbaRoom, noon, position } from '@/games/chkobba/testPosition'
import { seededRandom } from '@/games/seededRandom'
import { applyChkobbaTimeout, playChkobbaBotTurn, refreshChkobbaClock } from './chkobbaTurns'

const room = chkobbaRoom(2, { turnSeconds: 15 })
const table = { room, random: seededRandom(3), now: noon }

test('time runs out: an opening card is kept, later a legal card is played', () => {
  const dealt = createChkobbaMatch(room, seededRandom(1), noon)
  // Dealing returns a step result that may be a refusal; throwing here also narrows the type, so
  // the match can be read below.
  if (!dealt.ok) throw new Error(dealt.message)
  const opener = dealt.match.turnSeat!
  // With two seats, 1 - opener is the other one, whose timeout must do nothing.
  expect(applyChkobbaTimeout({ ...table, match: dealt.match }, 1 - opener)).toBeNull()
  expect(applyChkobbaTimeout({ ...table, match: dealt.match }, opener)).toMatchObject({
    ok: true,
    match: { lastMove: { kind: 'opening_keep', events: ['opening_keep', 'deal', 'timeout'] } },
  })

  // The five could also add up 2c and 3s, but a card of equal rank takes priority. With one card
  // in hand and one capture, the random choice has a single outcome.
  const match = position({ hands: ['5h', 'Ah'], table: '5d 2c 3s' })
  expect(applyChkobbaTimeout({ ...table, match }, 0)).toMatchObject({
    ok: true,
    match: { lastMove: { cardId: '5h', captureIds: ['5d'], events: ['capture', 'timeout'] } },
  })
})

test('bots wait for the player between two rounds', () => {
  const match = position({ hands: ['', ''], table: '', status: 'round_complete', turnSeat: null })
  expect(playChkobbaBotTurn({ ...table, match }, 'hard')).toBeNull()
})

test('a game that goes on has a whole turn ahead, if its turns have an end', () => {
  const match = position({ hands: ['5h', 'Ah'], table: '', turnDurationSeconds: 15 })
  // An hour past noon plus the 15 second turn gives 13:00:15; a null duration means the turn has
  // no end.
  const later = Date.parse(noon) + 3_600_000
  expect(refreshChkobbaClock(match, later).turnExpiresAt).toBe('2026-03-20T13:00:15.000Z')
  expect(refreshChkobbaClock({ ...match, turnDurationSeconds: null }, later).turnExpiresAt).toBeNull()
})
