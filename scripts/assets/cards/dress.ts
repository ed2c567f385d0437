/** What the court wears from the neck down, in the coordinates of `faces.ts`. */
import type { CardSuit } from '@/table/cards/suitArt'
import { colours } from '../colours'
import { disc, flat, inked, inside, line, pair, star, turned } from '../draw'
import { suitGlyph } from './suits'

const shoulders = 'M-54 178C-130 206 -232 214 -262 330L-290 640L290 640L262 330C232 214 130 206 54 178L0 256Z'

/** Cloth with a pattern on it, under one outline. */
const garment = (cloth: string, pattern: string) =>
  flat(shoulders, cloth) + inside(shoulders, pattern) + line(shoulders)

const lapels = (trim: string) => pair(inked('M-54 176L-92 194L-34 372L-34 640L0 640L0 256Z', trim))

/** A king's cloak with broad braided lapels. */
export const burnous = (cloth: string, trim: string) =>
  garment(cloth, pair(line('M-138 320Q-154 450 -142 660'))) + lapels(trim)

/** A queen's blouse: striped silk sleeves around a plain front. */
export const blouza = (cloth: string, stripe: string) => {
  const sleeve = 'M-128 180Q-150 430 -134 660L-320 660L-320 180Z'
  const stripes = [0, 1, 2, 3, 4]
    .map(band => line(`M-320 ${262 + band * 62}L-100 ${310 + band * 62}`, stripe, 22))
    .join('')
  return (
    garment(cloth, pair(inside(sleeve, stripes) + line('M-137 280Q-150 430 -134 660'))) +
    pair(line('M-70 190Q-58 262 0 290', colours.ink, 24) + line('M-70 190Q-58 262 0 290', colours.brass, 9))
  )
}

/** A young man's waistcoat, open over a white shirt. */
export const farmla = (cloth: string, braid: string) =>
  garment(
    colours.cream,
    pair(
      inked('M-84 170L-136 160C-160 300 -162 460 -152 660L-30 660L-50 400Z', cloth) +
        line('M-96 204L-66 400L-48 640', braid, 9) +
        line('M-190 320Q-200 420 -196 560', colours.sand, 8),
    ),
  ) + pair(inked('M-54 174L-102 200L-46 326L0 256Z', colours.cream))

/** A ruff of pointed rags, two colours in turn. */
export const ruff = (cloth: string, one: string, other: string) =>
  garment(cloth, line('M0 240L0 640')) +
  [-3, -2, 2, 3, -1, 1, 0]
    .map(step => turned(inked('M-46 120L46 120L0 292Z', step % 2 ? one : other), step * -24, 0, 90))
    .join('')

const coin = (metal: string, sign: string) =>
  inked(disc(0, 338, 76), metal) + inked(disc(0, 338, 62), colours.cream, 5) + sign

/** The suit on a coin, worn at the chest. */
export const pendant = (suit: CardSuit, metal: string = colours.brass) =>
  coin(metal, suitGlyph(suit, 0, 338, 90))

export const starPendant = () =>
  coin(colours.brass, flat(star(0, 338, 50), colours.chechia) + flat(disc(0, 338, 15), colours.cream))
