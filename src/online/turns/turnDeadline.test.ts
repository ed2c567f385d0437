/*
 * Runs `turnDeadline` for the viewers of small tables and checks whose phone asks at once and
 * whose waits 1_200 ms. It then checks that a watcher, or a table without a time limit, gets no
 * deadline.
 */
import { expect, test } from 'vitest'
import { turnDeadline } from './turnDeadline'

/**
 * `bot` and `filler` share a control mode; they differ in that only the filler has no user.
 */
const modes = { human: 'human', bot: 'bot', leaving: 'bot_pending', filler: 'bot' } as const

/** Seats in their order; a filler is a bot that was never a player. */
const table = (seats: string) => ({
  seats: seats.split(' ').map((who, seatIndex) => ({
    seatIndex,
    userId: who === 'filler' ? null : `player ${seatIndex}`,
    controlMode: modes[who as keyof typeof modes],
  })),
})

// A null delay marks a seat without a viewer. In the third row seat 2 is to play; seats 0 and 3
// are the other humans, so seat 0 leads with 0 and seats 2 and 3 wait 1_200.
test.each([
  { seats: 'human human', turn: 0, delays: [1_200, 0] },
  { seats: 'human human', turn: 1, delays: [0, 1_200] },
  { seats: 'human filler human human', turn: 2, delays: [0, null, 1_200, 1_200] },
  { seats: 'human filler human human', turn: 1, delays: [0, null, 0, 0] },
  { seats: 'human filler', turn: 0, delays: [0, null] },
  { seats: 'human leaving human', turn: 1, delays: [0, 1_200, 1_200] },
  { seats: 'human bot', turn: 0, delays: [0, 0] },
])('$seats, turn of seat $turn: who asks first', ({ seats, turn, delays }) => {
  const snapshot = { version: 12, turnSeat: turn }
  const room = table(seats) as Parameters<typeof turnDeadline>[0]['room']
  for (const [viewerSeatIndex, delayMs] of delays.entries()) {
    if (delayMs === null) continue
    expect(turnDeadline({ dueAt: 5_000, playing: true, room, snapshot, viewerSeatIndex })).toEqual({
      dueAt: 5_000,
      delayMs,
      key: `12:${turn}@5000`,
    })
  }
  const watcher = { dueAt: 5_000, playing: true, room, snapshot, viewerSeatIndex: null }
  expect(turnDeadline(watcher)).toBeNull()
  expect(turnDeadline({ ...watcher, viewerSeatIndex: 0, dueAt: NaN })).toBeNull()
})
