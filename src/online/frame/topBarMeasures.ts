type Measured = { fontScale: number; insetTop: number }

const grown = (size: number, fontScale: number, limit: number) =>
  Math.ceil(size * Math.min(Math.max(fontScale, 1), limit))

const infoRowHeight = (fontScale: number) => Math.max(24, grown(23, fontScale, 1.2))

/** Where the info row of a table's top bar begins. What lies over the game is placed by these two. */
export const tableTopBarChipTop = ({ fontScale, insetTop }: Measured): number =>
  insetTop + 6 + Math.max(46, grown(41, fontScale, 1.35)) + 8

/** The lower edge of the bar. */
export const tableTopBarBottom = (measured: Measured): number =>
  tableTopBarChipTop(measured) + infoRowHeight(measured.fontScale) + 8 + 1
