/*
 * Checks what a new table starts with: its rules and size, and its suggested name. Saved choices
 * are tried in several broken or outdated shapes, each of which must still give a playable table.
 * Host names of awkward content and length must still give valid room names.
 */
import { expect, test } from 'vitest'
import type { GameKey } from './games'
import { resolveLaunchPreferences, type SavedLaunchPreference } from './launchDefaults'
import { getDefaultRoomName, isValidRoomName } from './roomName'

// Each row gives the game, the saved row, the preset, the rules expected and the reason. In the
// three-seat row, 3 is not among Chkobba's sizes of 2 and 4, so the first one, 2, stands in, and
// the target is the default 11 rather than the saved 21.
test.each<[GameKey, SavedLaunchPreference | null, unknown, object, string]>([
  ['rami', null, null, { players: 2, preset: 'tunisian', tafdhil: true }, 'nothing saved'],
  [
    'rami',
    { target_players: 4, rules: { decks: 1 } },
    null,
    { players: 4, decks: 2 },
    'one deck grows with the table',
  ],
  [
    'rami',
    { target_players: 4, rules: { players: 4, decks: 1 } },
    null,
    { players: 4, decks: 2 },
    'rules that fail',
  ],
  ['chkobba', { rules: [] }, { target: 21 }, { target: 21 }, 'the preset where no rules are saved'],
  [
    'chkobba',
    { target_players: 3, rules: { players: 3, target: 21 } },
    null,
    { players: 2, target: 11 },
    'three seats',
  ],
  ['chkobba', { target_players: '4', rules: {} }, null, { players: 4 }, 'a size saved as text'],
  [
    'belote',
    { target_players: 2, rules: { target: 2000 } },
    null,
    { players: 4, target: 2000 },
    'always four',
  ],
])('%s starts from %o and the preset %o', (game, saved, preset, expected, why) => {
  const launch = resolveLaunchPreferences(game, saved, preset)
  // Only the rules named in the row are compared; the others may take any value.
  expect(launch.rules, why).toMatchObject(expected)
  // The size is given both by itself and inside the rules, and the two must agree.
  expect(launch.targetPlayers).toBe(launch.rules.players)
})

test('the name offered to a host is always a valid one', () => {
  const names = ['Host', '★☆', '', 'x'.repeat(60), '  Sami #1  ', 'سامي'].map(host =>
    getDefaultRoomName(host, 'chkobba'),
  )
  // Stars are not allowed in a name, so cleaning leaves nothing and "Player" stands in, as for an
  // empty name.
  expect(names.slice(0, 3)).toEqual(['Host’s Chkobba game', 'Player’s Chkobba game', 'Player’s Chkobba game'])
  expect(names.filter(name => !isValidRoomName(name))).toEqual([])
  // The cut falls into the middle of a character of two code units.
  expect(getDefaultRoomName(`${'x'.repeat(32)}𝟕`, 'chkobba')).toBe(`${'x'.repeat(32)}’s Chkobba game`)
  // One character is below the minimum of 2, 49 are above the maximum of 48, and "#" is not
  // allowed.
  expect(['A', 'x'.repeat(49), 'Table #1'].filter(isValidRoomName)).toEqual([])
  expect(isValidRoomName("Friday's table")).toBe(true)
})
