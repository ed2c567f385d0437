/*
 * Feeds raw rows through the schemas and checks the room summary built from them: the name and
 * colour a seat gets, the order of the seats, and what stands in for columns that are null or
 * malformed. One waiting room and a seat factory supply valid rows, and a case overrides the
 * columns it is about.
 */
import { expect, test } from 'vitest'
import { buildRoomSummary, roomRowSchema, seatProfileSchema, seatRowSchema } from './roomRecord'

const row = {
  id: 'r1',
  code: 'KAHWA',
  name: 'Dar Jeddi',
  host_id: 'a1b2c3',
  game_key: 'rami',
  status: 'waiting',
  mode: 'friends',
  visibility: 'private',
  target_players: 3,
  rules: { decks: 2 },
  stake_points: 200,
  fill_at: null,
  created_at: '2026-11-13T20:00:00.000Z',
  updated_at: '2026-11-13T20:00:00.000Z',
  end_reason: null,
}
const room = roomRowSchema.parse(row)

/**
 * `given` is spread last, so it wins over the defaults. Columns left out here, such as `team` or
 * `stake_points`, parse to null through their `catch`.
 */
const seat = (given: object) =>
  seatRowSchema.parse({
    id: 'k9x2-77',
    room_id: 'r1',
    user_id: null,
    seat_index: 0,
    control_mode: 'human',
    ...given,
  })

test.each([
  { seat: { user_id: 'a1b2c3' }, profile: { display_name: 'Amira', username: 'amira' }, name: 'Amira' },
  { seat: { user_id: 'a1b2c3' }, profile: { username: 'amira' }, name: 'amira' },
  { seat: { user_id: 'a1b2c3' }, profile: { display_name: '', username: 'amira' }, name: '' },
  { seat: { user_id: 'a1b2c3' }, profile: null, name: 'Player A1B2' },
  { seat: { persona_name: 'Chiraz' }, profile: null, name: 'Chiraz' },
  { seat: {}, profile: null, name: 'Player K9X2' },
])('the seat $seat with the profile $profile is called "$name"', ({ seat: given, profile, name }) => {
  // The empty colour is there to show that it falls back to the default, whereas an empty display
  // name is kept as it is.
  const profiles = profile ? [seatProfileSchema.parse({ id: 'a1b2c3', avatar_color: '', ...profile })] : []
  expect(buildRoomSummary(room, [seat(given)], profiles).seats).toMatchObject([
    { displayName: name, avatarColor: 'bg-red' },
  ])
})

test('seats stand in their order, each with the stake it put up', () => {
  // The third seat belongs to room r2 and must drop out. A stake of 0 leaves no `stakePoints` key,
  // hence the undefined below.
  const rows = [
    seat({ seat_index: 2, stake_points: 500 }),
    seat({ seat_index: 1, stake_points: 0 }),
    seat({ room_id: 'r2' }),
  ]
  const { seats } = buildRoomSummary(room, rows, [])
  expect(seats.map(({ seatIndex, stakePoints }) => [seatIndex, stakePoints])).toEqual([
    [1, undefined],
    [2, 500],
  ])
})

test('a room of the queue can be read before it has a host or a name', () => {
  const bare = roomRowSchema.parse({ ...row, name: null, host_id: null, mode: null, visibility: null })
  expect(buildRoomSummary(bare, [], [])).toMatchObject({ name: '', hostId: '', mode: '', visibility: '' })
})

test('rules that are no rule set are none', () => {
  expect(roomRowSchema.parse({ ...row, rules: ['decks'] }).rules).toEqual({})
})
