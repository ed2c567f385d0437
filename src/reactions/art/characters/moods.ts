/*
 * Holds the look of each mood as plain data: shirt colour, which character, motion, and the boxes
 * that motions work with. The character, head and gesture components read the same table, so one
 * change here reaches them together.
 */
import type { PremiumReactionKey } from '../../catalogue'
import type { ArtBox } from '../../motion/motion'
import type { MotionName } from '../../motion/motions'

export type Mood = PremiumReactionKey

type Look = {
  shirt: string
  woman?: boolean
  /** Stars twinkle beside a cheerful one. */
  sparks?: boolean
  motion?: MotionName
  /** The moving figure with its hands. */
  body: ArtBox
}

/** How far hands, stars and a halo reach beyond the grid. */
export const CHARACTER_BLEED = 8

/**
 * Boxes read as x, y, width and height, and each body ends at y 63, as in 6.25 + 56.75. Keep that
 * sum when a top edge changes. Widths grow where a hand reaches out: fissa ends at 6 + 57 = 63,
 * like its tapping hand.
 */
export const moods: Record<Mood, Look> = {
  sahha: { shirt: '#268776', sparks: true, body: [4, 2, 52, 61] },
  yala: { shirt: '#bf5538', sparks: true, motion: 'dance', body: [8, 2, 48, 61] },
  latif: { shirt: '#7761b0', woman: true, body: [8, 6, 48, 57] },
  barra: { shirt: '#33729e', motion: 'shake', body: [8, 2, 51.667, 61] },
  malla: { shirt: '#d99b43', body: [8, 2, 48, 61] },
  aaychek: { shirt: '#bb5277', woman: true, sparks: true, body: [8, 6.25, 48, 56.75] },
  fissa: { shirt: '#6f8a3a', body: [6, 2, 57, 61] },
  nwarik: { shirt: '#9b3d50', woman: true, body: [8, 6.25, 58, 56.75] },
  samehni: { shirt: '#5b6a8c', body: [8, -3, 48, 66] },
  aslema: { shirt: '#2a8fa3', woman: true, sparks: true, body: [8, 6.25, 56, 56.75] },
}

const manHead: ArtBox = [9, 2, 46, 48]
const womanHead: ArtBox = [9, 6.25, 46, 43.75]

/**
 * Both head boxes end at y 50 and differ only at the top. The arrays are shared between renders,
 * so treat them as read-only.
 */
export const headBox = (mood: Mood) => (moods[mood].woman ? womanHead : manHead)
