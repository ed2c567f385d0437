import { feltAccents } from '@/table/scene/feltAccents'
import type { BeloteSuit } from '../cards'

/** A suit drawn on the felt rather than on card paper. */
export const feltSuitColor = (suit: BeloteSuit, black: string): string =>
  suit === 'h' || suit === 'd' ? feltAccents.red : black
