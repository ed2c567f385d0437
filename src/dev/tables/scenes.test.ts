/*
 * Builds the match of each game's scenes at one fixed time, which shows that the fixtures do not
 * throw and that their turn clocks outlast a tick.
 */
import { expect, test } from 'vitest'
import type { MatchSnapshot } from '@/online/adapter'
import { beloteScenes } from './belote/scenes'
import { chkobbaScenes } from './chkobba/scenes'
import { ramiScenes } from './rami/scenes'
import type { GameScenes } from './scenes'
import { w7aydaScenes } from './w7ayda/scenes'

const games: Record<string, GameScenes<MatchSnapshot>> = {
  chkobba: chkobbaScenes,
  belote: beloteScenes,
  rami: ramiScenes,
  w7ayda: w7aydaScenes,
}

// A change of the rules may refuse a scene's room or cards.
test.each(Object.keys(games))('every %s scene can be built, and no turn ends before the next tick', game => {
  const now = Date.parse('2026-10-03T12:00:00.000Z')
  const usual = games[game]
  const runningOut = usual.scenes.filter(({ match, room = usual.room, tickMs = usual.tickMs }) => {
    const expiry = match?.(room, now).turnExpiresAt
    return expiry && Date.parse(expiry) < now + tickMs
  })
  // An expiry exactly one tick ahead passes, and the w7ayda window scene relies on that. A match
  // without a clock is left out.
  expect(runningOut).toEqual([])
})
