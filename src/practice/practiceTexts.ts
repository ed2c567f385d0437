/*
 * Holds the wording of the practice screens and the small functions that pick from it. Texts are
 * looked up by key and filled in by formatMessage, levels by difficulty and bot lines by roster
 * key, while the exit question takes its button labels from the shared messages.
 */
import { formatMessage, type MessageValues, t } from '@/messages'
import type { ExitConfirm } from '@/table/LeaveQuestion'
import type { BotDifficulty } from './difficulty'

/**
 * `{game}` in the title is a placeholder that is filled from the values given to practiceText.
 */
const texts = {
  practice: 'Practice',
  start: 'Start practice',
  unavailable: 'Practice table unavailable',
  setupTitle: 'Set up {game} practice',
  playersDescription: 'How many seats the table is dealt with, you included.',
  houseRulesDescription:
    'Your own table, so every rule is yours to set. These are remembered on this device.',
  startDescription: 'These settings are kept on this device and used for your next practice table.',
  opponents: 'Opponents',
  difficultyDescription: 'How well the bots play. Practice results never affect your stats or ranking.',
  partner: 'Your partner',
  partnerDescription: 'Pick who plays on your side. The other two seats fill from the rest.',
  teamUs: 'Your team',
  teamThem: 'Opponents',
}
/**
 * Derived from the object, so a new text needs only its entry there, and a misspelt key doesn't
 * compile.
 */
export type PracticeTextKey = keyof typeof texts

/**
 * `values` matters only for a text with a placeholder, which here is `setupTitle`.
 */
export const practiceText = (key: PracticeTextKey, values?: MessageValues) =>
  formatMessage(texts[key], values)

export const practiceSetupDescription =
  'Play on your own against bots. Nothing is ranked, no one else can join, and the table is dealt on this phone.'

/**
 * The Record type demands a label and a description for every level, so a new difficulty won't
 * compile without them.
 */
const difficulties: Record<BotDifficulty, { label: string; description: string }> = {
  easy: { label: 'Easy', description: 'Bots miss chances often. Good for learning the rules.' },
  medium: { label: 'Medium', description: 'Bots play a sound game and slip now and then.' },
  hard: { label: 'Hard', description: 'Bots always take their best line and read the table ahead.' },
}

export const difficultyLabel = (difficulty: BotDifficulty) => difficulties[difficulty].label
export const difficultyDescription = (difficulty: BotDifficulty) => difficulties[difficulty].description

/**
 * Keyed by plain strings, so the compiler doesn't compare these with the roster. A key without an
 * entry gives undefined.
 */
const blurbs: Record<string, string> = {
  didoz: 'The veteran of the neighbourhood. Slow, careful, and he remembers every card that fell.',
  fadhila: 'Counts the whole deck in her head and never forgives a careless throw.',
  sami: 'Young and quick. He loves a bold play even when it costs him the round.',
  duriv: 'Quiet and patient. She waits for your one mistake, then takes the round.',
}

/** A line on the character of a bot, by its key in the roster. */
export const botBlurb = (key: string) => blurbs[key]

/**
 * For `hard` this reads "Practice · Hard".
 */
export const practiceSubtitle = (difficulty: BotDifficulty) =>
  `${texts.practice} · ${difficultyLabel(difficulty)}`

/** `kept`: the device holds the game, so leaving loses nothing. */
export const practiceExitConfirm = (kept: boolean): ExitConfirm => ({
  title: 'Leave this practice table?',
  description: kept
    ? 'Your game is saved on this phone. Open practice again to pick it up where you left off.'
    : 'Your game could not be saved on this phone, so it ends when you leave.',
  confirmLabel: t('table.leave'),
  cancelLabel: t('common.cancel'),
})
