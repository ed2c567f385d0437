/*
 * Plays seeds 1 to 200 of each game in the catalogue within the test process, inspecting every
 * step.
 */
import { expect, test } from 'vitest'
import { gameCatalog } from '@/model/games'
import { playShift } from './shift'

test.each(gameCatalog.map(({ id }) => id))(
  '%s: some hundred matches of bots show no fault',
  async key => {
    const { faults, matches } = await playShift({ key, seed: 1, matches: 200 })
    expect(faults).toEqual([])
    expect(matches).toBe(200)
  },
  60_000,
)
