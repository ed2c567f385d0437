/** The three courts. A king has a beard and a brass crown, a queen a veil or braids and rings, a jack a cap. */
import type { CardSuit } from '@/table/cards/suitArt'
import { colours } from '../colours'
import { blouza, burnous, farmla, pendant, ruff, starPendant } from './dress'
import { fair, jackFace, jokerFace, kingFace, neck, queenFace, tanned, type Skin } from './faces'
import { door, mat, mirror } from './frames'
import {
  archTiara,
  beyCrown,
  braids,
  chechia,
  diadem,
  domedCrown,
  earrings,
  featherCap,
  foolsCap,
  jasmine,
  strawHat,
  turbanCrown,
  veil,
  wovenScarf,
} from './headwear'

/** Each suit is a family: one cloth, one trim, one head of hair in every game. */
const families: Record<CardSuit, { cloth: string; trim: string; jewel: string; hair: string; skin: Skin }> = {
  d: { cloth: colours.brass, trim: colours.brick, jewel: colours.chechia, hair: '#7a4a2a', skin: fair },
  h: { cloth: colours.terracotta, trim: colours.sand, jewel: colours.chechia, hair: '#4a3226', skin: tanned },
  s: { cloth: colours.sea, trim: colours.cream, jewel: colours.sky, hair: '#e6dfd0', skin: tanned },
  c: { cloth: colours.olive, trim: colours.sand, jewel: colours.olive, hair: '#33302e', skin: fair },
}

/**
 * The game and the court are picked by key, and the suit comes last: chkobba.q('h') draws that
 * queen in the colours of families.h.
 */
type Court = (suit: CardSuit) => string

/**
 * The figures are stacked from back to front: neck, garment, face, headwear, pendant. The face has
 * to cover the top of the neck, and the headwear has to cover the flat cut of the forehead at y
 * -110.
 */
export const chkobba: Record<'j' | 'q' | 'k', Court> = {
  j: suit => {
    const { cloth, trim, skin } = families[suit]
    return mirror(
      neck(skin) +
        farmla(cloth, trim) +
        jackFace(skin) +
        chechia(colours.night) +
        jasmine(-120, -44) +
        pendant(suit),
    )
  },
  // The veil is one closed shape that spans the whole head, so it must come first or it would hide
  // the face. The blouse then covers its lower corners.
  q: suit => {
    const { cloth, trim, jewel, skin } = families[suit]
    return mirror(
      veil(colours.cream, colours.sand) +
        neck(skin) +
        blouza(cloth, trim) +
        queenFace(skin) +
        diadem(jewel) +
        earrings(colours.brass) +
        pendant(suit),
    )
  },
  // The beard hangs to y 226, over the lapels, so the cloak has to come before the face. The
  // pendant's coin begins at 338 - 76 = 262 and so stays clear of the beard.
  k: suit => {
    const { cloth, trim, jewel, hair, skin } = families[suit]
    return mirror(neck(skin) + burnous(cloth, trim) + kingFace(skin, hair) + beyCrown(jewel) + pendant(suit))
  },
}

/**
 * The key d means two things here: in this record it is the court with the queen's face, in
 * families it is a suit. So belote.d('d') is a valid call.
 */
export const belote: Record<'v' | 'd' | 'r', Court> = {
  v: suit => {
    const { cloth, trim, skin } = families[suit]
    return door(
      neck(skin) +
        farmla(cloth, trim) +
        jackFace(skin) +
        featherCap(colours.chechia, colours.cream) +
        pendant(suit),
    )
  },
  // This veil has fixed colours; the suit shows in the blouse, the middle jewel of the tiara and
  // the pendant.
  d: suit => {
    const { cloth, trim, jewel, skin } = families[suit]
    return door(
      veil(colours.sky, colours.sea) +
        neck(skin) +
        blouza(cloth, trim) +
        queenFace(skin) +
        archTiara(colours.seaDark, jewel) +
        earrings(colours.brass) +
        pendant(suit),
    )
  },
  r: suit => {
    const { cloth, trim, jewel, hair, skin } = families[suit]
    return door(
      neck(skin) +
        burnous(cloth, trim) +
        kingFace(skin, hair) +
        domedCrown(colours.chechia, jewel) +
        pendant(suit),
    )
  },
}

/**
 * These courts pass silver to pendant, whose default is brass. They leave mat at its 8 tiles, a
 * column that ends at y 42 + 8 * 72 = 618.
 */
export const rami: Record<'j' | 'q' | 'k', Court> = {
  j: suit => {
    const { cloth, trim, skin } = families[suit]
    return mat(
      neck(skin) + farmla(cloth, trim) + jackFace(skin) + strawHat(cloth) + pendant(suit, colours.silver),
    )
  },
  // Like a veil, the braids go behind the face, whose edge overlaps their inner side. Their wool
  // takes the cloth colour of the suit.
  q: suit => {
    const { cloth, trim, skin } = families[suit]
    return mat(
      braids(cloth) +
        neck(skin) +
        blouza(cloth, trim) +
        queenFace(skin) +
        wovenScarf(colours.chechia, colours.sand) +
        earrings(colours.silver) +
        pendant(suit, colours.silver),
    )
  },
  k: suit => {
    const { cloth, trim, jewel, hair, skin } = families[suit]
    return mat(
      neck(skin) +
        burnous(cloth, trim) +
        kingFace(skin, hair) +
        turbanCrown(colours.cream, jewel) +
        pendant(suit, colours.silver),
    )
  },
}

/** The letters of his name run far down the corner, so his mat has shorter sides. */
export const joker = () =>
  mat(
    neck(fair) +
      ruff(colours.brass, colours.sea, colours.chechia) +
      jokerFace(fair) +
      foolsCap(colours.chechia, colours.sea) +
      starPendant(),
    6,
  )
