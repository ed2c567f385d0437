import { releaseOperations } from '../notifications/releases'
import type { Operation } from '../state/call'
import { accountOperations } from './account'
import { crashOperations } from './crashes'
import { gameOperations } from './games'
import { reactionOperations } from './reactions'

/**
 * Every operation of the web API, by method and path below `/api/mobile/v1`. A path may hold a `:name`.
 * A feature's operations are a file in the folder and a line here.
 */
export const operations: Record<string, Operation> = {
  ...accountOperations,
  ...crashOperations,
  ...reactionOperations,
  ...releaseOperations,
  // These take every path of their form, so they come last.
  ...gameOperations,
}
