/*
 * Turns the match lengths that a game offers into rows of translated text, in the order in which
 * the model lists them.
 */
import { t } from '@/messages'
import type { GameKey } from '@/model/games'
import { getMatchLength } from '@/model/matchLength'

/** A match length as players read it. */
export type MatchLengthRow = {
  value: string
  quick: boolean
  icon: 'zap' | 'trophy'
  label: string
  description: string
}

/**
 * The duration is translated first and then filled into the description beside the option's own
 * values.
 */
export const matchLengthRows = (game: GameKey): MatchLengthRow[] =>
  getMatchLength(game).options.map(({ value, quick, labelKey, descriptionKey, values, minutes }) => ({
    value,
    quick,
    icon: quick ? 'zap' : 'trophy',
    label: t(labelKey, values),
    description: t(descriptionKey, { ...values, duration: t('launch.length.minutes', { minutes }) }),
  }))
