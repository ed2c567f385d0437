/*
 * Tunisian Arabic labels for the choice between player and café owner.
 */
import type { Edition } from '../en'

export const aebAudience = {
  'audience.label': 'ركنك في Tarvelo',
  'audience.player': 'لاعب',
  'audience.owner': 'مولى قهوة',
} satisfies Partial<Edition>
