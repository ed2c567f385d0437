/*
 * Checks against a mocked backend when a practice game is reported.
 */
import { expect, test, vi } from 'vitest'
import { recordPracticeSession } from './practiceRecord'

/**
 * Vitest moves vi.mock above the imports, so the object it hands out must be made in vi.hoisted to
 * exist by then.
 */
const backendClient = vi.hoisted(() => ({ auth: { getSession: vi.fn() }, rpc: vi.fn() }))
vi.mock('@/core/backendClient', () => ({ backendClient }))

const setup = { difficulty: 'hard', players: 2, rules: { target: 11 } } as const

test('only a signed-in player has practice games on record, and a backend that fails is no trouble', async () => {
  backendClient.auth.getSession.mockResolvedValueOnce({ data: { session: null } })
  await recordPracticeSession('chkobba', setup)
  expect(backendClient.rpc).not.toHaveBeenCalled()

  backendClient.auth.getSession.mockResolvedValue({ data: { session: {} } })
  // Were this rejection to get out of recordPracticeSession, the await below would throw and fail
  // the test.
  backendClient.rpc.mockRejectedValueOnce(new Error('offline'))
  await recordPracticeSession('chkobba', setup)
  expect(backendClient.rpc).toHaveBeenCalledExactlyOnceWith('record_practice_session', {
    p_difficulty: 'hard',
    p_game_key: 'chkobba',
    p_players: 2,
    p_rules: { target: 11 },
  })
})
