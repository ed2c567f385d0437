/** Every picture that ships, with the pixels it needs: the widest place it is drawn, on a dense screen. */
import type { CardSuit } from '@/table/cards/suitArt'
import { banners } from './banners'
import { bots } from './bots'
import { adaptiveIcon, favicon, icon, logo, notificationIcon, splash, wordmark } from './brand'
import { beloteBack, chkobbaBack } from './cards/backs'
import { belote, chkobba, joker, rami } from './cards/courts'
import { CARD } from './cards/frames'
import { suits } from './cards/suits'
import type { Size } from './draw'
import { feltNap, napSize, planksSize, woodPlanks } from './textures'

/**
 * A picture is only a recipe: `renderPicture` calls `draw`, wraps the result and writes the file,
 * so building the list draws nothing.
 */
export type Picture = {
  file: string
  /**
   * Returns bare SVG content without the `svg` element, which `sheet` adds from `units` and
   * `pixels`.
   */
  draw: () => string
  /** The drawing's size in its own units. */
  units: Size
  /**
   * Width and height scale separately, because `sheet` turns off aspect ratio keeping: a different
   * ratio from `units` stretches the drawing instead of leaving margins. A bot goes from 400 units
   * to 264 pixels, a scale of 0.66 both ways.
   */
  pixels: Size
  /** Flat art keeps its edges in a small palette; soft shades are compressed like a photograph. */
  soft?: boolean
}

const square = (side: number): Size => ({ width: side, height: side })
const cardPixels = { width: 600, height: 838 }

/**
 * Takes the path without folder or ending: `rami/joker` becomes `cards/rami/joker.webp`.
 */
const card = (file: string, draw: () => string): Picture => ({
  file: `cards/${file}.webp`,
  draw,
  units: CARD,
  pixels: cardPixels,
})

/**
 * Crosses each rank with each suit. The suit must stay last in the name, after a hyphen, since the
 * weight test finds these cards by that ending.
 */
const court = (deck: string, ranks: Record<string, (suit: CardSuit) => string>) =>
  Object.entries(ranks).flatMap(([rank, draw]) =>
    suits.map(suit => card(`${deck}/${rank}-${suit}`, () => draw(suit))),
  )

/**
 * The ending of `file` picks the format for flat art: `.png` is written as it is, anything else
 * becomes lossless WebP. A `soft` picture is encoded as WebP whatever its name, so it needs a
 * `.webp` ending.
 */
export const pictures: Picture[] = [
  ...court('chkobba', chkobba),
  ...court('rami', rami),
  card('rami/joker', joker),
  ...court('belote', belote),
  card('chkobba/back', chkobbaBack),
  card('belote/back', beloteBack),
  ...Object.entries(banners).map(([game, draw]) => {
    const size = { width: 1080, height: 540 }
    return { file: `banners/${game}.webp`, draw, units: size, pixels: size }
  }),
  ...Object.entries(bots).map(([name, draw]) => ({
    file: `bots/${name}.webp`,
    draw,
    units: square(400),
    pixels: square(264),
  })),
  {
    file: 'textures/wood-planks.webp',
    draw: woodPlanks,
    units: planksSize,
    pixels: { width: 1008, height: 1344 },
    soft: true,
  },
  { file: 'textures/felt-nap.webp', draw: feltNap, units: napSize, pixels: napSize, soft: true },
  { file: 'brand/logo.png', draw: logo, units: square(100), pixels: square(288) },
  {
    file: 'brand/wordmark.png',
    draw: wordmark,
    units: { width: 730, height: 190 },
    pixels: { width: 730, height: 190 },
  },
  { file: 'icon.png', draw: icon, units: square(1024), pixels: square(1024) },
  { file: 'adaptive-icon.png', draw: adaptiveIcon, units: square(1024), pixels: square(1024) },
  { file: 'notification-icon.png', draw: notificationIcon, units: square(100), pixels: square(96) },
  { file: 'splash.png', draw: splash, units: square(512), pixels: square(512) },
  { file: 'favicon.png', draw: favicon, units: square(100), pixels: square(48) },
]
