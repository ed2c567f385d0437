/** Under this height there is no room for a table between the top bar and the hand. */
const LOW_BELOW = 600

/** Nor is there any for two columns under this width. */
const WIDE_FROM = 560

/** Beside the stage the dock takes this share of the window, and stays about as wide as a phone. */
const DOCK_ASIDE = { share: 0.41, least: 304, most: 420 }

/** Under this height, less the system bars, an upright table leaves out what a turn doesn't need. */
const SHORT_BELOW = 700

/** On such a phone a card of the hand is at most as wide as this share of that height. */
const SHORT_HAND_CARD = 0.104

/** In a wide window this style keeps the seats and the player's controls around the mat. */
export const tableColumn = { width: '100%', maxWidth: 760, alignSelf: 'center' } as const

export type TableShape = {
  /** The window is wide and low: what a phone stacks stands side by side. */
  low: boolean
  /** The phone is upright, and has no height to spare. */
  short: boolean
  /** What the hand and the controls have to fit in. */
  dockWidth: number
  /** A hand of wider cards would take the room of those on the table. */
  widestHandCard: number
}

type Window = { width: number; height: number; systemBars?: number }

export function tableShape({ width, height, systemBars = 0 }: Window): TableShape {
  const { share, least, most } = DOCK_ASIDE
  const low = height < LOW_BELOW && width >= WIDE_FROM && width > height
  const usable = height - systemBars
  const short = !low && usable < SHORT_BELOW
  return {
    low,
    short,
    dockWidth: low ? Math.round(Math.min(most, Math.max(least, share * width))) : width,
    widestHandCard: short ? Math.floor(SHORT_HAND_CARD * usable) : Infinity,
  }
}
