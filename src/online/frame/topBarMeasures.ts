type Measured = { fontScale: number; insetTop: number }

const grown = (size: number, fontScale: number, limit: number) =>
  Math.ceil(size * Math.min(Math.max(fontScale, 1), limit))

/** The lower edge of a table's top bar. What lies over the game is placed by it. */
export function tableTopBarBottom({ fontScale, insetTop }: Measured): number {
  const mainRow = Math.max(46, grown(41, fontScale, 1.35))
  const infoRow = Math.max(24, grown(23, fontScale, 1.2))
  return insetTop + 6 + mainRow + 8 + infoRow + 8 + 1
}
