/*
 * Turns a ranked list of auction actions or card ids into one choice: the two ranking helpers
 * order the candidates, and pickBotChoice selects one using the difficulty and the random source
 * passed in.
 */
import type { BeloteAuctionAction } from '@/games/belote/auction'
import type { BeloteMatch } from '@/games/belote/match'
import { pickBotChoice, type BotDifficulty } from '../difficulty'
import { rankBeloteBotAuction } from './auctionRanking'
import { rankBeloteBotCardIds } from './cardRanking'

/**
 * A pass replaces an empty pick, so this returns an action in every case, while the card chooser
 * below passes its null on.
 */
export const chooseBeloteBotAuction = (
  match: BeloteMatch,
  seat: number,
  difficulty: BotDifficulty,
  random: () => number,
): BeloteAuctionAction =>
  pickBotChoice(rankBeloteBotAuction(match, seat, difficulty), difficulty, random) ?? { kind: 'pass' }

/** Null when the seat has no card to play now. */
export const chooseBeloteBotCardId = (
  match: BeloteMatch,
  seat: number,
  difficulty: BotDifficulty,
  random: () => number,
): string | null => pickBotChoice(rankBeloteBotCardIds(match, seat, difficulty), difficulty, random)
