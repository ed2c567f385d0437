import { colours } from './colours'
import { flat, inked, line, moved } from './draw'

/** Tea with pine nuts and a leaf of mint, in a glass with a gold line. */
export const tea = (x: number, y: number) =>
  moved(
    flat('M-74 92a74 16 0 1 0 148 0a74 16 0 1 0 -148 0Z', colours.ink, 0.3) +
      inked('M-52 -80L52 -80L40 84Q0 96 -40 84Z', '#e9d9b4', 7) +
      inked('M-49 -42L49 -42L40 84Q0 96 -40 84Z', '#b5682a', 7) +
      line('M-46 4L46 4', colours.brass, 9) +
      flat('M26 -74L38 -74L30 70L20 72Z', colours.cream, 0.35) +
      inked('M-4 -44C-40 -60 -46 -100 -20 -124C8 -104 14 -72 -4 -44Z', colours.olive, 6) +
      line('M-6 -48L-20 -104', colours.oliveDark, 5) +
      [-26, 10, 30]
        .map(nut => inked(`M${nut - 9} -40a9 6 0 1 0 18 0a9 6 0 1 0 -18 0Z`, colours.cream, 4))
        .join(''),
    x,
    y,
  )

/** A cup of coffee on its saucer. */
export const coffee = (x: number, y: number) =>
  moved(
    flat('M-104 78a104 20 0 1 0 208 0a104 20 0 1 0 -208 0Z', colours.ink, 0.3) +
      inked('M-98 62Q0 100 98 62L80 46L-80 46Z', colours.cream, 7) +
      line('M62 -20C112 -28 108 34 52 26', colours.ink, 22) +
      line('M62 -20C112 -28 108 34 52 26', colours.cream, 9) +
      inked('M-68 -44L68 -44C70 20 44 62 0 62C-44 62 -70 20 -68 -44Z', colours.cream, 7) +
      line('M-62 -2Q0 12 62 -2', colours.terracotta, 10) +
      inked('M-68 -44a68 15 0 1 0 136 0a68 15 0 1 0 -136 0Z', '#5a2c10', 7),
    x,
    y,
  )
