export type FeltSize = { width: number; height: number }

const HEIGHT_SLACK = 24

/**
 * The size for which the seats are laid out. They stay where they are while the dock below grows and shrinks a
 * little, and altogether while it asks something.
 */
export function settledFeltSize(measured: FeltSize, settled: FeltSize | null, promptOpen: boolean): FeltSize {
  if (!settled || measured.width !== settled.width) return measured
  const moved = Math.abs(measured.height - settled.height) > HEIGHT_SLACK
  return moved && !promptOpen ? measured : settled
}
