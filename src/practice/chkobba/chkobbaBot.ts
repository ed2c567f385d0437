import { analyzeCapture } from '@/games/chkobba/captures'
import { EL7AYA_CARD_ID, type ChkobbaCard } from '@/games/chkobba/cards'
import type { ChkobbaMatch } from '@/games/chkobba/match'
import type { ChkobbaPlay } from '@/games/chkobba/moves'
import type { ChkobbaOpeningDecision } from '@/games/chkobba/opening'
import { pickBotChoice, usesDeepBotHeuristics, type BotDifficulty } from '../difficulty'

const CLEARED_TABLE = 30

export const chooseChkobbaBotMove = (
  match: ChkobbaMatch,
  difficulty: BotDifficulty,
  random: () => number,
): ChkobbaPlay | null => pickBotChoice(rankChkobbaBotMoves(match, difficulty), difficulty, random)

/** Every legal play of the seat whose turn it is, the best one first. */
export function rankChkobbaBotMoves(match: ChkobbaMatch, difficulty: BotDifficulty): ChkobbaPlay[] {
  const hand = match.turnSeat === null ? [] : (match.hands[match.turnSeat] ?? [])
  return hand
    .flatMap(card => {
      const captures = captureOptions(card, match.tableCards)
      return (captures.length > 0 ? captures : [[]]).map(taken => ({
        play: { cardId: card.id, captureIds: taken.map(({ id }) => id) },
        score: scorePlay(card, taken, match.tableCards, usesDeepBotHeuristics(difficulty)),
      }))
    })
    .toSorted((a, b) => b.score - a.score || compareText(a.play.cardId, b.play.cardId))
    .map(({ play }) => play)
}

const compareText = (a: string, b: string) => (a < b ? -1 : Number(a > b))

/** Every set of table cards that the card may take, each in table order. */
function captureOptions(card: ChkobbaCard, table: readonly ChkobbaCard[]): ChkobbaCard[][] {
  const { hasCapture, matchingRankPriority } = analyzeCapture(card, table, [])
  if (matchingRankPriority) return table.filter(({ rank }) => rank === card.rank).map(match => [match])
  return hasCapture ? setsWorth(card.value, table) : []
}

function setsWorth(total: number, cards: readonly ChkobbaCard[]): ChkobbaCard[][] {
  if (total === 0) return [[]]
  return cards.flatMap((card, place) =>
    card.value > total
      ? []
      : setsWorth(total - card.value, cards.slice(place + 1)).map(others => [card, ...others]),
  )
}

function scorePlay(card: ChkobbaCard, taken: ChkobbaCard[], table: ChkobbaCard[], looksAhead: boolean) {
  const left = taken.length > 0 ? table.filter(lying => !taken.includes(lying)) : [...table, card]
  const gain =
    taken.length > 0
      ? pileValue([card, ...taken]) + (left.length === 0 ? CLEARED_TABLE : 0)
      : -pileValue([card])
  return looksAhead ? gain - exposure(left) : gain
}

/** What cards are worth in a pile: diamonds and sevens score points at the round's end. */
const pileValue = (cards: readonly ChkobbaCard[]) =>
  cards.reduce(
    (value, card) =>
      value +
      2 +
      (card.suit === 'd' ? 3 : 0) +
      (card.rank === '7' ? 6 : 0) +
      (card.id === EL7AYA_CARD_ID ? 12 : 0),
    0,
  )

/** How easily the next player clears what is left. */
function exposure(table: readonly ChkobbaCard[]): number {
  if (table.length === 0) return 0
  if (table.length === 1) return 14
  return table.reduce((total, card) => total + card.value, 0) <= 10 ? 10 : 0
}

/** Keeps an opening card that is worth holding, a diamond or a seven, and throws any other. */
export function chooseChkobbaBotOpening(
  match: ChkobbaMatch,
  difficulty: BotDifficulty,
  random: () => number,
): ChkobbaOpeningDecision {
  if (match.turnSeat === null) return 'keep'
  const choices: ChkobbaOpeningDecision[] =
    pileValue(match.hands[match.turnSeat].slice(0, 1)) > 4 ? ['keep', 'throw'] : ['throw', 'keep']
  return pickBotChoice(choices, difficulty, random) ?? choices[0]
}
