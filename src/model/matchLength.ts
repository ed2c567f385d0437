import type { GameRuleSet } from './gameRoom'
import type { GameKey } from './games'

/** How long a match goes on: a single round, or as many as it takes to reach a target. */
export type MatchLengthOption = {
  value: string
  /** About how long such a match takes. */
  minutes: number
  quick: boolean
  labelKey: 'launch.length.quick' | 'launch.length.points'
  descriptionKey:
    | `launch.length.quick${'Belote' | 'Chkobba' | 'Rami' | 'W7ayda'}`
    | 'launch.length.pointsDescription'
  values: { target?: number }
}

const oneRound = (
  minutes: number,
  descriptionKey: MatchLengthOption['descriptionKey'],
): MatchLengthOption => ({
  value: 'round',
  minutes,
  quick: true,
  labelKey: 'launch.length.quick',
  descriptionKey,
  values: {},
})

const upTo = (target: number, minutes: number): MatchLengthOption => ({
  value: String(target),
  minutes,
  quick: false,
  labelKey: 'launch.length.points',
  descriptionKey: 'launch.length.pointsDescription',
  values: { target },
})

const lengths: Record<GameKey, MatchLengthOption[]> = {
  belote: [oneRound(6, 'launch.length.quickBelote'), upTo(1000, 20), upTo(2000, 40)],
  chkobba: [oneRound(5, 'launch.length.quickChkobba'), upTo(11, 10), upTo(21, 20), upTo(31, 30)],
  rami: [oneRound(10, 'launch.length.quickRami'), upTo(250, 15), upTo(500, 25), upTo(1000, 45)],
  w7ayda: [oneRound(5, 'launch.length.quickW7ayda'), upTo(250, 15), upTo(500, 25)],
}

/** The rule that a game's match length edits, with its options in the order shown. */
export const getMatchLength = (game: GameKey) => ({ name: 'target', options: lengths[game] })

/** Turns a form value into a rule value: "1000" is a target, "round" stays a word. */
export const parseMatchLengthValue = (text: string): string | number =>
  text.trim() !== '' && Number.isFinite(Number(text)) ? Number(text) : text

/** The option at which the rules stand; the single round for a target that is not on offer. */
export function readMatchLengthValue(game: GameKey, rules: GameRuleSet): string {
  const target = String(rules.target ?? '')
  return lengths[game].some(({ value }) => value === target) ? target : 'round'
}

export const withMatchLength = (game: GameKey, rules: GameRuleSet, value: string): GameRuleSet => ({
  ...rules,
  [getMatchLength(game).name]: parseMatchLengthValue(value),
})
