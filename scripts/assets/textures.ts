/** See-through light and shade, laid over any wood or cloth. What leaves one edge comes back at the other. */
import { box, flat, line, moved, round, type Size } from './draw'
import { createRandom } from './random'

const light = '#fff4dc'
const dark = '#140a04'

export const planksSize: Size = { width: 768, height: 1024 }
export const napSize: Size = { width: 352, height: 352 }

/** Six rows of boards, two to a row, their ends never side by side. */
export const woodPlanks = () => {
  const random = createRandom(7)
  const { width, height } = planksSize
  const board = width / 6
  const ends = [180, 440, 90, 330, 30, 260]

  const grain = (length: number) =>
    Array.from({ length: 7 }, (_, index) => {
      const x = round((index + 0.3 + random() * 0.4) * (board / 7))
      const sway = () => round(x + (random() - 0.5) * 12)
      const d = `M${x} 8C${sway()} ${length * 0.2} ${sway()} ${length * 0.35} ${sway()} ${length / 2}S${sway()} ${length * 0.8} ${x} ${length - 8}`
      return line(d, index % 3 ? dark : light, round(1 + random() * 2))
    }).join('')

  const plank = (length: number) => {
    const tone = random()
    return (
      flat(box(0, 0, board, length), tone < 0.5 ? dark : light, round(0.03 + (tone % 0.5) * 0.1)) +
      `<g opacity="0.09">${grain(length)}</g>` +
      flat(box(2, 0, 1.5, length) + box(0, 2, board, 1.5), light, 0.16) +
      flat(box(board - 2, 0, 2, length) + box(0, length - 2, board, 2), dark, 0.5)
    )
  }

  // The edge of the tile runs through the middle of boards: a gap there would line up on every tile.
  return ends
    .map((end, row) => {
      const [upper, lower] = [plank(height / 2), plank(height / 2)]
      const column = [end - height, end]
        .map(y => moved(upper, 0, y) + moved(lower, 0, y + height / 2))
        .join('')
      const x = (row - 0.5) * board
      return moved(column, x, 0) + (row === 0 ? moved(column, x + width, 0) : '')
    })
    .join('')
}

/** Short fibres of wool, lying mostly one way. */
export const feltNap = () => {
  const random = createRandom(23)
  const side = napSize.width
  const fibres = Array.from({ length: 2400 }, (_, index) => {
    const [x, y] = [random() * side, random() * side]
    const [dx, dy] = [2 + random() * 5, (random() - 0.5) * 5]
    const wrapped = [0, -side].flatMap(left =>
      [-side, 0, side].map(up => `M${round(x + left)} ${round(y + up)}l${round(dx)} ${round(dy)}`),
    )
    return line(wrapped.join(''), index % 2 ? dark : light, 1.3)
  })
  return `<g opacity="0.1">${fibres.join('')}</g>`
}
