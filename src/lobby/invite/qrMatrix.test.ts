/*
 * Checks the path for a small hand-made matrix, and the symbol for a sample invite link.
 */
import { expect, test } from 'vitest'
import { buildQrMatrix, qrModulesPath } from './qrMatrix'

test('each run of dark modules is one rectangle', () => {
  const [dark, light] = [true, false]
  const modules = [
    [dark, dark, light, dark],
    [light, light, light, light],
    [dark, dark, dark, dark],
  ]
  // The margin of 2 shifts both axes: the lone dark module in column 3 of row 0 starts at x 5, y
  // 2. The light row adds nothing.
  expect(qrModulesPath({ modules }, 2)).toBe('M2 2h2v1h-2zM5 2h1v1h-1zM2 4h4v1h-4z')
})

test('an invite link fits a small symbol with its three corner squares', () => {
  const { size, modules } = buildQrMatrix('https://tarvelo.example/lobby?room=KAHWA')
  expect(size).toBe(29)
  const corner = (row: number, column: number) =>
    modules.slice(row, row + 7).map(line =>
      line
        .slice(column, column + 7)
        .map(Number)
        .join(''),
    )
  const square = ['1111111', '1000001', '1011101', '1011101', '1011101', '1000001', '1111111']
  // The far corners start at 22, which is 29 - 7.
  expect([corner(0, 0), corner(0, 22), corner(22, 0)]).toEqual([square, square, square])
})
