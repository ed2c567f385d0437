import { encode } from 'uqr'

export type QrMatrix = {
  /** Modules on each side. */
  size: number
  /** In rows from the top; true is dark. */
  modules: boolean[][]
}

/** With error correction level M the code still scans with a thumb on the corner of the screen. */
export function buildQrMatrix(text: string): QrMatrix {
  const { size, data } = encode(text, { ecc: 'M', boostEcc: false, border: 0 })
  return { size, modules: data }
}

/** The dark modules as one vector path: a rectangle for each unbroken run of a row. */
export function qrModulesPath({ modules }: Pick<QrMatrix, 'modules'>, margin = 0): string {
  const runs: string[] = []
  for (const [y, row] of modules.entries()) {
    for (let x = 0; x < row.length; x++) {
      if (!row[x]) continue
      const end = row.indexOf(false, x)
      const length = (end === -1 ? row.length : end) - x
      runs.push(`M${x + margin} ${y + margin}h${length}v1h-${length}z`)
      x += length
    }
  }
  return runs.join('')
}
