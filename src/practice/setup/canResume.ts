/*
 * Decides whether a saved practice game can still be resumed, by reading it with its game's schema
 * and then testing whether it is over.
 */
import type { z } from 'zod'
import type { GameKey } from '@/model/games'
import { beloteStoredMatchSchema } from '../belote/storedMatch'
import { chkobbaStoredMatchSchema } from '../chkobba/storedMatch'
import { readSavedMatch, type SeatedMatch } from '../fitsTable'
import type { SavedPracticeGame } from '../practiceStorage'
import { ramiStoredMatchSchema } from '../rami/storedMatch'
import { unoStoredMatchSchema } from '../w7ayda/storedMatch'

/**
 * Being a Record over GameKey, this does not compile when a game lacks its schema.
 */
const storedMatchSchemas: Record<GameKey, z.ZodType<SeatedMatch>> = {
  belote: beloteStoredMatchSchema,
  chkobba: chkobbaStoredMatchSchema,
  rami: ramiStoredMatchSchema,
  w7ayda: unoStoredMatchSchema,
}

/** Whether the table would accept the saved match, and it is not over. */
export function canResume(game: GameKey, saved: Pick<SavedPracticeGame, 'match' | 'setup'>): boolean {
  // Null stands for an unreadable match as well as one that does not fit the player count. A match
  // without `status` is judged by `phase`.
  const match = readSavedMatch(storedMatchSchemas[game], saved.match, saved.setup.players)
  return match !== null && (match.status ?? match.phase) !== 'finished'
}
