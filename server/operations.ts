import type { Operation } from './call'
import { accountOperations } from './operations/account'
import { crashOperations } from './operations/crashes'
import { gameOperations } from './operations/games'
import { reactionOperations } from './operations/reactions'
import { releaseOperations } from './releases'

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
