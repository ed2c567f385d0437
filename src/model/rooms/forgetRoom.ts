import { queryClient } from '@/core/queryClient'
import { roomKeys } from './roomKeys'

/**
 * For a room that the player has just joined. Its cached record, and a read that is under way, are older than the
 * join and would show the player without a seat.
 */
export const forgetRoom = (code: string) => void queryClient.resetQueries({ queryKey: roomKeys.detail(code) })
