import type { GameKey } from '@/model/games'

export const botDifficulties = ['easy', 'medium', 'hard'] as const
export type BotDifficulty = (typeof botDifficulties)[number]
export const defaultBotDifficulty: BotDifficulty = 'medium'

type BotDifficultyProfile = {
  /** How likely the bot plays something other than its best choice. */
  chance: number
  /** How many places below the best such a stray may reach; null for no limit. */
  depth: number | null
}

export const botDifficultyProfiles: Record<BotDifficulty, BotDifficultyProfile> = {
  easy: { chance: 0.55, depth: null },
  medium: { chance: 0.2, depth: 2 },
  hard: { chance: 0, depth: 1 },
}

/** Takes one of the choices, given best first: the weaker the bot, the more often and the further it strays. */
export function pickBotChoice<Choice>(
  choices: readonly Choice[],
  difficulty: BotDifficulty,
  random: () => number,
): Choice | null {
  const [best = null] = choices
  if (choices.length < 2) return best
  const { chance, depth } = botDifficultyProfiles[difficulty]
  if (random() >= chance) return best
  const reach = depth === null ? choices.length : Math.min(choices.length, depth + 1)
  return choices[1 + Math.floor(random() * (reach - 1))] ?? best
}

/** Whether the bots of chkobba, belote and rami weigh what a move leaves to the others. */
export const usesDeepBotHeuristics = (difficulty: BotDifficulty): boolean => difficulty === 'hard'

export type BotIdentity = { key: string; name: string; color: string; avatar: string }
export type BotRosterEntry = BotIdentity & { index: number }

/** The regulars who sit at practice tables. */
export const botRoster: readonly BotRosterEntry[] = [
  { index: 0, key: 'didoz', name: '3am Didoz', color: 'bg-mustard', avatar: '/avatars/bots/bot-1.webp' },
  { index: 1, key: 'fadhila', name: 'madame Fadhila', color: 'bg-green', avatar: '/avatars/bots/bot-2.webp' },
  { index: 2, key: 'sami', name: 'bro Sami', color: 'bg-blue', avatar: '/avatars/bots/bot-3.webp' },
  { index: 3, key: 'duriv', name: 'ansa Duriv', color: 'bg-red', avatar: '/avatars/bots/bot-4.webp' },
]
export const botRosterSize = botRoster.length

/** Identity numbers past the roster are copies of its four, told apart by a number after the name. */
export function botSeatIdentity(identity: number): BotIdentity {
  const { key, name, color, avatar } = botRoster[identity % botRosterSize]
  const copy = Math.floor(identity / botRosterSize)
  return { key, name: copy === 0 ? name : `${name} ${copy + 1}`, color, avatar }
}

type BotTable = { players: number; partnerBotIndex?: number; partnerSeat?: number }

/** The identity number of every seat, the human's seat 0 included. */
export function assignBotRoster({ players, partnerBotIndex, partnerSeat }: BotTable): number[] {
  const seats = Array.from({ length: players }, (_, seat) => seat)
  if (partnerBotIndex === undefined || partnerSeat === undefined) return seats
  const partner = partnerBotIndex % botRosterSize
  const opponents = botRoster.map(({ index }) => index).filter(index => index !== partner)
  let seated = 0
  return seats.map(seat => {
    if (seat === 0) return 0
    return seat === partnerSeat ? partner : opponents[seated++ % opponents.length]
  })
}

export const practicePartnerSeat = (game: GameKey, players: number): number | undefined =>
  players === 4 && (game === 'belote' || game === 'chkobba') ? 2 : undefined
