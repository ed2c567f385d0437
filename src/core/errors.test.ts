import { expect, test } from 'vitest'
import { AppError, normalizeError, throwIfError } from './errors'

test.each([
  {
    why: 'a code field counts in any letter case, and before the message',
    code: 'room_full',
    message: 'SEAT_TAKEN',
    reads: 'ROOM_FULL',
  },
  { why: 'a database number is no code of ours', code: 'P0001', message: ' room_full ', reads: 'ROOM_FULL' },
  { why: 'an expired token is no expired invitation', message: 'JWT expired', reads: 'UNAUTHORIZED' },
  { why: 'nor is an expired request to watch', message: 'Spectating has expired', reads: 'SPECTATE_EXPIRED' },
  {
    why: 'the details are searched too',
    message: 'Refused.',
    details: 'Only the host can start.',
    reads: 'NOT_ROOM_OWNER',
  },
  {
    why: 'started rooms are known by their exact code alone',
    message: 'That room has already started',
    reads: 'ALREADY_IN_ROOM',
  },
  { why: 'a code with an explanation is not the code', message: 'SEAT_TAKEN: by Amel', reads: 'UNKNOWN' },
  {
    why: 'player counts are written in words',
    message: 'Belote requires exactly four players',
    reads: 'INVALID_PLAYER_COUNT',
  },
  { why: 'and not in digits', message: 'Belote requires 4 players', reads: 'UNKNOWN' },
  { why: 'a game may have a digit in its name', message: 'Invalid w7ayda rules', reads: 'INVALID_RULES' },
  { why: 'the platform could not reach the server', message: 'Failed to fetch', reads: 'NETWORK_ERROR' },
  {
    why: 'the server took too long',
    message: 'TimeoutError: No answer from the server within 20 s.',
    reads: 'NETWORK_ERROR',
  },
])('$message reads as $reads: $why', ({ why: _why, reads, ...failure }) => {
  expect(normalizeError(failure)).toMatchObject({ code: reads, message: failure.message, cause: failure })
})

test('anything thrown becomes an AppError, and an AppError stays itself', () => {
  const known = new AppError('ROOM_NOT_FOUND', 'That table is gone.')
  expect(normalizeError(known, 'Other words')).toBe(known)
  for (const thrown of [undefined, 7, 'ROOM_FULL', { message: '' }]) {
    expect(normalizeError(thrown, 'No table.')).toMatchObject({ code: 'UNKNOWN', message: 'No table.' })
  }
  expect(() => throwIfError(null)).not.toThrow()
  expect(() => throwIfError({ message: 'ROOM_FULL' })).toThrow(AppError)
})
