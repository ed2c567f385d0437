/** Under this height there is no room for a table between the top bar and the hand. */
const LOW_BELOW = 600

/** Nor is there any for two columns under this width. */
const WIDE_FROM = 560

/** Beside the stage the dock takes this share of the window, and stays about as wide as a phone. */
const DOCK_ASIDE = { share: 0.41, least: 304, most: 420 }

export type TableShape = {
  /** The window is wide and low: what a phone stacks stands side by side. */
  low: boolean
  /** What the hand and the controls have to fit in. */
  dockWidth: number
}

export function tableShape({ width, height }: { width: number; height: number }): TableShape {
  const { share, least, most } = DOCK_ASIDE
  const low = height < LOW_BELOW && width >= WIDE_FROM && width > height
  return { low, dockWidth: low ? Math.round(Math.min(most, Math.max(least, share * width))) : width }
}
