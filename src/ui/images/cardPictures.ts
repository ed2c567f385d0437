/*
 * Finds the picture for a court card, a joker or a card back, and gives it in a form that decodes
 * no larger than cards are drawn. Lookups go through resolvePicture, which works out each packaged
 * picture once and then reuses the answer. The brand pictures skip that path and are exported as
 * Metro's numbers.
 */
import type { ImageSource } from 'expo-image'
import { Image, PixelRatio } from 'react-native'
import { cardDecodeSize } from './cardSizes'

/** A packaged picture as Metro hands it out, or its file with the size at which to decode it. */
export type PictureSource = number | ImageSource

/** Court pictures by rank and suit, as in `qh`. */
type Faces = Record<string, number>

const chkobbaFaces: Faces = {
  jc: require('@assets/cards/chkobba/j-c.webp'),
  qc: require('@assets/cards/chkobba/q-c.webp'),
  kc: require('@assets/cards/chkobba/k-c.webp'),
  jd: require('@assets/cards/chkobba/j-d.webp'),
  qd: require('@assets/cards/chkobba/q-d.webp'),
  kd: require('@assets/cards/chkobba/k-d.webp'),
  jh: require('@assets/cards/chkobba/j-h.webp'),
  qh: require('@assets/cards/chkobba/q-h.webp'),
  kh: require('@assets/cards/chkobba/k-h.webp'),
  js: require('@assets/cards/chkobba/j-s.webp'),
  qs: require('@assets/cards/chkobba/q-s.webp'),
  ks: require('@assets/cards/chkobba/k-s.webp'),
}

const ramiFaces: Faces = {
  jc: require('@assets/cards/rami/j-c.webp'),
  qc: require('@assets/cards/rami/q-c.webp'),
  kc: require('@assets/cards/rami/k-c.webp'),
  jd: require('@assets/cards/rami/j-d.webp'),
  qd: require('@assets/cards/rami/q-d.webp'),
  kd: require('@assets/cards/rami/k-d.webp'),
  jh: require('@assets/cards/rami/j-h.webp'),
  qh: require('@assets/cards/rami/q-h.webp'),
  kh: require('@assets/cards/rami/k-h.webp'),
  js: require('@assets/cards/rami/j-s.webp'),
  qs: require('@assets/cards/rami/q-s.webp'),
  ks: require('@assets/cards/rami/k-s.webp'),
}

/**
 * The keys follow this game's own rank letters v, d and r, so a rank of J, Q or K finds nothing
 * here.
 */
const beloteFaces: Faces = {
  vc: require('@assets/cards/belote/v-c.webp'),
  dc: require('@assets/cards/belote/d-c.webp'),
  rc: require('@assets/cards/belote/r-c.webp'),
  vd: require('@assets/cards/belote/v-d.webp'),
  dd: require('@assets/cards/belote/d-d.webp'),
  rd: require('@assets/cards/belote/r-d.webp'),
  vh: require('@assets/cards/belote/v-h.webp'),
  dh: require('@assets/cards/belote/d-h.webp'),
  rh: require('@assets/cards/belote/r-h.webp'),
  vs: require('@assets/cards/belote/v-s.webp'),
  ds: require('@assets/cards/belote/d-s.webp'),
  rs: require('@assets/cards/belote/r-s.webp'),
}

const ramiJoker: number = require('@assets/cards/rami/joker.webp')
const chkobbaBack: number = require('@assets/cards/chkobba/back.webp')
const beloteBack: number = require('@assets/cards/belote/back.webp')

export const brandLogo: number = require('@assets/brand/logo.png')
export const brandWordmark: number = require('@assets/brand/wordmark.png')

/** The chkobba ranks that have a court picture. */
export const chkobbaFaceRanks = ['J', 'K', 'Q']

/** The picture of a court card, or nothing for a card that the table draws itself. */
export function courtFace(game: string, rank: string, suit: string): PictureSource | undefined {
  // The joker comes first because it has no entry by suit in the tables.
  if (game === 'rami' && rank === 'JOKER') return resolvePicture(ramiJoker)
  // Any game other than chkobba and belote gets the rami faces.
  const faces = game === 'chkobba' ? chkobbaFaces : game === 'belote' ? beloteFaces : ramiFaces
  // Only the rank is lowercased, so the suit must already be a small letter: Q and h give qh. A 7
  // of hearts gives 7h, which is in no table, and the result is undefined.
  const picture = faces[rank.toLowerCase() + suit]
  return picture && resolvePicture(picture)
}

/**
 * Rami has no back of its own here and shares the chkobba one.
 */
export const cardBack = (game: string) => resolvePicture(game === 'belote' ? beloteBack : chkobbaBack)

/**
 * Keeps one source object per picture for as long as the app runs, so repeated renders receive the
 * identical object. The pixel ratio of the first lookup stays in effect too.
 */
const resolved = new Map<number, PictureSource>()

function resolvePicture(picture: number): PictureSource {
  const known = resolved.get(picture)
  if (known) return known
  const source = decodedForCards(picture)
  resolved.set(picture, source)
  return source
}

function decodedForCards(picture: number): PictureSource {
  // react-native-web has no such call: there the picture brings its own address.
  const { uri, width = 0, height = 0, scale = 1 } = Image.resolveAssetSource?.(picture) ?? {}
  // Without an address or a usable size there is nothing to compute from, so the packaged number
  // is returned as it is.
  if (!(uri && width > 0 && height > 0)) return picture
  const density = scale > 0 ? scale : 1
  // The asset's size is in points, so it is multiplied by its scale to get pixels. A 300 by 419
  // asset at scale 2 is 600 by 838 pixels, and a screen of ratio 3 decodes it at 318 by 444.
  return { uri, ...cardDecodeSize({ width: width * density, height: height * density }, PixelRatio.get()) }
}
