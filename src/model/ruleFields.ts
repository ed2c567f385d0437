/*
 * Describes the house-rules form of each game as data and translates between its texts and the
 * stored rule set. A form gets its fields from the game and table size, shows a rule through the
 * two readers, and hands a change to `withRuleValue`, which returns a new rule set and leaves the
 * given one as it was. Rami is the special case: its decks depend on the number of players, and
 * its preset field rewrites many rules at once. Any other change to a rami rule marks the set as
 * custom.
 */
import type { GameRuleSet, RuleValue } from './gameRoom'
import { isGameKey, type GameKey } from './games'
import { parseMatchLengthValue } from './matchLength'
import { presetRules } from './roomRules'

/**
 * `value` is a text even for numeric rules, and must equal what `readChoiceValue` returns for the
 * option to match.
 */
export type RuleOption = { label: string; value: string }

/** One line of a house-rules form. Fields that are `advanced` wait behind "More options". */
export type RuleFieldSpec = { name: string; label: string; description: string; advanced?: boolean } & (
  | { kind: 'choice'; options: RuleOption[] }
  | { kind: 'toggle' }
)

/**
 * An unknown game gives undefined rather than an empty list. The table size matters to rami alone;
 * the other games share fixed lists.
 */
export function ruleFieldsFor(game: string, targetPlayers: number): RuleFieldSpec[] | undefined {
  if (!isGameKey(game)) return undefined
  return game === 'rami' ? ramiFields(targetPlayers) : fixedFields[game]
}

/**
 * `numbers(1, 2)` gives options with the values '1' and '2'.
 */
const numbers = (...values: number[]): RuleOption[] =>
  values.map(value => ({ label: String(value), value: String(value) }))

/** A turn of 0 seconds is one that never runs out. */
export const timerOptions = (...seconds: number[]): RuleOption[] => [
  { label: 'Off', value: '0' },
  ...seconds.map(value => ({ label: `${value}s`, value: String(value) })),
]

const choice = (name: string, label: string, description: string, options: RuleOption[]): RuleFieldSpec => ({
  kind: 'choice',
  name,
  label,
  description,
  options,
})

const toggle = (name: string, label: string, description: string): RuleFieldSpec => ({
  kind: 'toggle',
  name,
  label,
  description,
})

/**
 * Returns a copy, so it can wrap a choice or a toggle without changing it.
 */
const advanced = (field: RuleFieldSpec): RuleFieldSpec => ({ ...field, advanced: true })

/**
 * Leaving out just 'rami' from the keys makes the type checker ask for a list as soon as another
 * game key is added.
 */
const fixedFields: Record<Exclude<GameKey, 'rami'>, RuleFieldSpec[]> = {
  chkobba: [
    choice(
      'turnSeconds',
      'Turn timer',
      'How long a player has to act; Off waits indefinitely.',
      timerOptions(5, 10, 15, 20),
    ),
    toggle('el7aya', 'El 7aya · 7♦', 'Awards El 7aya to the player holding the 7♦.'),
    toggle('dinari', 'Dinari · most ♦', 'Awards a point for collecting the most diamonds.'),
    toggle('bermila', 'Bermila · most 7s', 'Awards a point for collecting the most sevens.'),
    toggle('karta', 'Karta · most cards', 'Awards a point for collecting the most cards.'),
    toggle('chkobba', 'Chkobba · table cleared', 'Awards one point whenever a player clears the table.'),
  ],
  belote: [
    choice(
      'scoring',
      'Scoring mode',
      'Simple counts the cards; Contré scoring also adds the contract value.',
      [
        { label: 'Simple', value: 'simple' },
        { label: 'Contré', value: 'contre' },
      ],
    ),
  ],
  w7ayda: [
    choice(
      'turnSeconds',
      'Turn timer',
      'How long a player has to act; Off waits indefinitely.',
      timerOptions(10, 15, 20, 30, 45, 60),
    ),
    choice(
      'stacking',
      'Penalty stacking',
      'Controls whether a player may answer a +2 or +4 with another penalty.',
      [
        { label: 'Off', value: 'off' },
        { label: 'Same symbol', value: 'same' },
        { label: 'Mixed +2/+4', value: 'mixed' },
      ],
    ),
    choice('drawRule', 'Draw rule', 'Draw one card, or keep drawing until a playable card appears.', [
      { label: 'Draw one', value: 'one' },
      { label: 'Until playable', value: 'untilPlayable' },
    ]),
    toggle('jumpIn', 'Jump-in', 'Lets a player interrupt out of turn with the exact same card.'),
    toggle('sevenZero', 'Seven-Zero', 'Seven swaps hands with a player; zero rotates every hand.'),
    toggle('specialPack', 'Tarvelo Coffee pack', 'Adds the special Coffee cards to the classic deck.'),
  ],
}

/**
 * Built on each call because the decks depend on the table: four players get '2' alone, three get
 * '1' and '2'. The preset values are the names that `withPreset` looks up; 'custom' is the one
 * that stands for no named set.
 */
const ramiFields = (targetPlayers: number): RuleFieldSpec[] => [
  choice('preset', 'Preset', 'Start from a familiar ruleset, then adjust any option below.', [
    { label: 'Tunisian Classic', value: 'tunisian' },
    { label: 'Quatorze', value: 'quatorze' },
    { label: 'Simple Rami', value: 'simple' },
    { label: 'Custom', value: 'custom' },
  ]),
  choice(
    'decks',
    'Decks',
    'Four players require two decks; smaller tables may use one or two.',
    targetPlayers === 4 ? numbers(2) : numbers(1, 2),
  ),
  choice(
    'turnSeconds',
    'Turn timer',
    'How long a player has to draw and play; Off waits indefinitely.',
    timerOptions(30, 45, 60, 90),
  ),
  choice(
    'firstMeld',
    'Opening threshold',
    'The minimum your first melds must total; 0 allows any valid opening, 71 makes it harder.',
    numbers(0, 51, 71),
  ),
  advanced(
    choice('rest', 'Hand scoring', 'Tunisian local uses Coffee scoring; Real value counts each card.', [
      { label: 'Tunisian local', value: 'local' },
      { label: 'Real value', value: 'real' },
    ]),
  ),
  advanced(
    choice('ace', 'Ace value', "Penalty points left in a player's hand for each ace.", numbers(1, 10, 11)),
  ),
  advanced(
    choice(
      'joker',
      'Joker value',
      "Penalty points left in a player's hand for each joker.",
      numbers(0, 50, 100),
    ),
  ),
  advanced(toggle('zal3a', 'Zal3a · +50', 'Adds 50 when a player closes before the opponent has opened.')),
  advanced(toggle('tierce', 'Tierce Sans Joker', 'Requires a clean three-card run without a joker.')),
  advanced(
    toggle(
      'raiseOpening',
      'Rising opening',
      'Each opener must beat the highest opening so far, not just the threshold.',
    ),
  ),
  advanced(
    toggle(
      'tafdhil',
      'Bel tafdhil · +100',
      'Close with Jokers in hand and you give each one to an opponent: +100 per Joker.',
    ),
  ),
]

/**
 * Only null and undefined become an empty text. A timer of 0 reads as '0' and so matches the "Off"
 * option.
 */
export const readChoiceValue = (rules: GameRuleSet, name: string): string => String(rules[name] ?? '')

/**
 * Strict comparison: a missing rule, a 1 or the text 'true' counts as off.
 */
export const readToggleValue = (rules: GameRuleSet, name: string): boolean => rules[name] === true

/** The rule set after one change in the form; a rami change by hand leaves the named presets. */
export function withRuleValue(
  game: string,
  rules: GameRuleSet,
  name: string,
  value: string | boolean,
): GameRuleSet {
  // Must come before the general path, which would store the new preset name as a plain value and
  // then overwrite it with 'custom'.
  if (game === 'rami' && name === 'preset' && typeof value === 'string') return withPreset(rules, value)
  // Choices arrive as texts, so '10' is stored as the number 10. Toggles are booleans already.
  const changed: RuleValue = typeof value === 'boolean' ? value : parseMatchLengthValue(value)
  // 'custom' is spread last and so replaces the former preset name. For other games `false` is
  // spread, which adds nothing.
  return { ...rules, [name]: changed, ...(game === 'rami' && { preset: 'custom' }) }
}

function withPreset(rules: GameRuleSet, preset: string): GameRuleSet {
  const named = presetRules(preset)
  // The lookup returned a set with another name, so `preset` is not a named one. The values stay
  // and just the label changes.
  if (named.preset !== preset) return { ...rules, preset: 'custom' }
  // The default applies when `target` is undefined; a length already chosen wins over that of the
  // preset.
  const { players, target = named.target } = rules
  // The order of the spreads decides: the preset overrides the old rules, then the kept length
  // overrides the preset. The old table size goes back in last, or 2 if it is no number. With 4
  // players, a length of 1000 and 'simple', the result keeps 4 and 1000 and has 2 decks.
  return withPlayers('rami', { ...rules, ...named, target }, typeof players === 'number' ? players : 2)
}

/**
 * Four rami players force two decks, whatever the rules held before. With fewer players the decks
 * are left alone, so going from 4 to 3 keeps 2.
 */
export const withPlayers = (game: string, rules: GameRuleSet, players: number): GameRuleSet => ({
  ...rules,
  players,
  ...(game === 'rami' && players === 4 && { decks: 2 }),
})
