/*
 * Defines which house rules each game accepts and turns loose rule sets into complete ones.
 * normalizeGameRules lays the given rules over the game's defaults and parses them with that
 * game's schema, so bad values mostly throw. readRamiRules and normalizeUnoRules prepare rules for
 * play instead: the first fills gaps from the named preset, the second never throws and falls back
 * to a fixed set. The schemas strip keys they don't know, which is how old or foreign entries
 * disappear.
 */
import { z } from 'zod'
import type { GameRuleSet } from './gameRoom'
import { defaultRuleSets, isGameKey } from './games'

const onByDefault = z.boolean().default(true)

export const chkobbaRulesSchema = z.object({
  players: z.literal([2, 4]).default(2),
  target: z.literal(['round', 11, 21, 31]).default(11),
  turnSeconds: z.literal([0, 5, 10, 15, 20]).default(15),
  el7aya: onByDefault,
  dinari: onByDefault,
  bermila: onByDefault,
  karta: onByDefault,
  chkobba: onByDefault,
})
export type ChkobbaRules = z.infer<typeof chkobbaRulesSchema>

/**
 * Seconds are coerced before they are checked, so '45' becomes 45. Whole numbers from 10 to 90
 * pass and so does 0, while 5 throws. The target is not coerced: '1000' as text is refused.
 */
export const beloteRulesSchema = z.object({
  scoring: z.literal(['simple', 'contre']).default('simple'),
  target: z.literal(['round', 1000, 2000]).default(1000),
  turnSeconds: z.coerce
    .number()
    .int()
    .refine(seconds => seconds === 0 || (seconds >= 10 && seconds <= 90))
    .default(30),
})
export type BeloteRules = z.infer<typeof beloteRulesSchema>

/**
 * The joker can't fail: catch turns 70, or a missing value, into 50. The other fields use a
 * default, which fills in undefined but lets a wrong value throw.
 */
export const ramiRulesSchema = z.object({
  ace: z.literal([1, 10, 11]).default(10),
  decks: z.literal([1, 2]).default(2),
  firstMeld: z.literal([0, 51, 71]).default(51),
  joker: z.literal([0, 50, 100]).catch(50),
  preset: z.literal(['tunisian', 'quatorze', 'simple', 'custom']).default('tunisian'),
  raiseOpening: z.boolean().default(false),
  rest: z.literal(['local', 'real']).default('local'),
  tafdhil: z.boolean().default(false),
  target: z.literal(['round', 250, 500, 1000]).default(500),
  tierce: onByDefault,
  turnSeconds: z.literal([0, 30, 45, 60, 90]).default(60),
  zal3a: onByDefault,
})
export type RamiRules = z.infer<typeof ramiRulesSchema>

/** The rules of a whole rami table: with its seats, which one deck can't always serve. */
export const ramiPresetRulesSchema = ramiRulesSchema
  .extend({ players: z.literal([2, 3, 4]).default(2) })
  .refine(rules => rules.players !== 4 || rules.decks === 2, {
    path: ['decks'],
    message: 'Four-player Rami requires two decks.',
  })

/**
 * No field has a default here, so a set that lacks one fails as a whole. normalizeGameRules lays
 * the rules over the game's defaults first for that reason.
 */
export const unoRulesSchema = z.object({
  players: z.int().min(2).max(10),
  target: z.literal(['round', 250, 500]),
  turnSeconds: z.literal([0, 10, 15, 20, 30, 45, 60]),
  stacking: z.literal(['off', 'same', 'mixed']),
  jumpIn: z.boolean(),
  sevenZero: z.boolean(),
  specialPack: z.boolean(),
  drawRule: z.literal(['one', 'untilPlayable']),
})
export type UnoRules = z.infer<typeof unoRulesSchema>

export const tunisianRamiRules: RamiRules = {
  ace: 10,
  decks: 2,
  firstMeld: 51,
  joker: 50,
  preset: 'tunisian',
  raiseOpening: true,
  rest: 'local',
  tafdhil: true,
  target: 500,
  tierce: true,
  turnSeconds: 60,
  zal3a: true,
}

export const quatorzeRamiRules: RamiRules = {
  ...tunisianRamiRules,
  ace: 11,
  preset: 'quatorze',
  raiseOpening: false,
  rest: 'real',
  tafdhil: false,
}

const simpleRamiRules: RamiRules = {
  ...tunisianRamiRules,
  firstMeld: 0,
  preset: 'simple',
  raiseOpening: false,
  rest: 'real',
  tafdhil: false,
  tierce: false,
  zal3a: false,
}

/** The whole rule set behind a preset's name; "custom" starts from the tunisian one. */
export function presetRules(preset: unknown): RamiRules {
  if (preset === 'quatorze') return quatorzeRamiRules
  if (preset === 'simple') return simpleRamiRules
  // Unknown names land here as well. The shared constant itself is returned, so spread it, as
  // readRamiRules does, before changing anything.
  return tunisianRamiRules
}

export const ramiTafdhilDefault = (preset: unknown): boolean => preset === 'tunisian'

export const publicUnoRules: UnoRules = {
  players: 4,
  target: 'round',
  turnSeconds: 15,
  stacking: 'off',
  jumpIn: false,
  sevenZero: false,
  specialPack: false,
  drawRule: 'one',
}

export const privateUnoRules: UnoRules = { ...publicUnoRules, turnSeconds: 30 }

/** Lays the rules over the game's defaults and checks them; throws the validator's failure. */
export function normalizeGameRules(game: string, given: GameRuleSet): GameRuleSet {
  if (!isGameKey(game)) return plainEntries(given)
  // A given entry wins even when it is null or undefined. A schema default then replaces
  // undefined, but not null.
  const rules = { ...defaultRuleSets[game], ...given }
  switch (game) {
    case 'chkobba':
      // The merged rules are read, so sab3a counts once el7aya was given as null or undefined. The
      // schema then drops sab3a.
      return chkobbaRulesSchema.parse({ ...rules, el7aya: readEl7aya(rules) })
    case 'belote':
      return beloteRulesSchema.parse(rules)
    case 'rami':
      // A size other than 3 or 4 becomes 2 instead of an error, so 5 and '4' both give 2. Tafdhil
      // is looked up in the given rules, since a value from the defaults would otherwise pass for
      // the caller's choice. The preset decides nothing else here: 'simple' does not bring its
      // firstMeld of 0.
      return ramiPresetRulesSchema.parse({
        ...rules,
        players: rules.players === 3 || rules.players === 4 ? rules.players : 2,
        tafdhil: typeof given.tafdhil === 'boolean' ? given.tafdhil : ramiTafdhilDefault(rules.preset),
      })
    case 'w7ayda':
      return unoRulesSchema.parse(rules)
  }
}

/**
 * Without a schema to check against, entries are kept by type alone: null, undefined, objects and
 * arrays are dropped.
 */
const plainEntries = (rules: GameRuleSet): GameRuleSet =>
  Object.fromEntries(
    Object.entries(rules).filter(([, value]) => ['boolean', 'number', 'string'].includes(typeof value)),
  )

/** Rule sets saved by older versions call the seven of diamonds' point `sab3a`. */
export const readEl7aya = (rules: GameRuleSet) => rules.el7aya ?? rules.sab3a ?? true

/** The rules a rami match is played by. A preset named alone brings its own values, except tafdhil. */
export function readRamiRules({ rules }: { rules: GameRuleSet }): RamiRules {
  // The order matters: the room's own values override the preset's, and tafdhil comes last so that
  // the preset's true can't slip in. The tunisian preset named alone therefore gives false.
  // Invalid values throw, and so does an unknown preset name, although presetRules accepts it.
  return ramiRulesSchema.parse({ ...presetRules(rules.preset), ...rules, tafdhil: rules.tafdhil === true })
}

/** Public tables are all alike but for their size; a private table's rules count only as a whole. */
export function normalizeUnoRules(rules: GameRuleSet, visibility: string): UnoRules {
  if (visibility === 'public') {
    // The size is checked by itself, so an invalid rule elsewhere doesn't cost a public table its
    // 6 seats.
    const players = unoRulesSchema.shape.players.safeParse(rules.players)
    return players.success ? { ...publicUnoRules, players: players.data } : publicUnoRules
  }
  const checked = unoRulesSchema.safeParse(rules)
  return checked.success ? checked.data : privateUnoRules
}
