/*
 * Checks which question a leaving player gets, by who would play on and who hosts the table.
 */
import { expect, test } from 'vitest'
import { leaveConfirm } from './leaveConfirm'

const me = { userId: 'me', controlMode: 'human', botReason: null } as const
const friend = { userId: 'friend', controlMode: 'human', botReason: null } as const
/**
 * Counts as playing on, unlike the bot of `leftSeat`: only `botReason` differs in kind.
 */
const fillBot = { userId: null, controlMode: 'bot', botReason: 'fill' } as const
const leftSeat = { userId: 'gone', controlMode: 'bot', botReason: 'left' } as const

// In the last row the viewer is the last player but not the host, so the title speaks of closing
// while the button only leaves.
test.each([
  { host: 'me', others: [friend, leftSeat], title: 'Leave this live game?', answer: 'Leave table' },
  { host: 'me', others: [fillBot], title: 'Leave this live game?', answer: 'Leave table' },
  { host: 'me', others: [leftSeat], title: 'Leave and close this table?', answer: 'Close table' },
  { host: 'gone', others: [leftSeat], title: 'Leave and close this table?', answer: 'Leave table' },
])('$host hosts, beside $others: "$title"', ({ host, others, title, answer }) => {
  const question = leaveConfirm({ hostId: host, seats: [me, ...others] }, 'me')
  expect(question).toMatchObject({ title, confirmLabel: answer })
})
