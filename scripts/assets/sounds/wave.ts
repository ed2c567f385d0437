/** A sound is a row of samples; everything here takes one and gives a new one. */
export type Wave = Float64Array

export const RATE = 44_100

export const samples = (seconds: number) => Math.round(seconds * RATE)

/** Fills a wave from a function of the time in seconds. */
export const wave = (seconds: number, at: (time: number) => number): Wave =>
  Float64Array.from({ length: samples(seconds) }, (_, index) => at(index / RATE))

export const gain = (sound: Wave, factor: number): Wave => sound.map(value => value * factor)

/** Lays sounds over each other, each starting at its own time. */
export function mix(parts: { sound: Wave; at?: number; gain?: number }[]): Wave {
  const length = Math.max(...parts.map(({ sound, at = 0 }) => samples(at) + sound.length))
  const mixed = new Float64Array(length)
  for (const { sound, at = 0, gain: loud = 1 } of parts) {
    const start = samples(at)
    for (let index = 0; index < sound.length; index += 1) mixed[start + index] += sound[index] * loud
  }
  return mixed
}

/** Fades in and out, so that no loudspeaker clicks. */
export function fade(sound: Wave, rise: number, fall: number): Wave {
  const [up, down] = [samples(rise), samples(fall)]
  return sound.map((value, index) => {
    const start = Math.min(1, index / up)
    const end = Math.min(1, (sound.length - 1 - index) / down)
    return value * Math.sin((start * Math.PI) / 2) ** 2 * Math.sin((end * Math.PI) / 2) ** 2
  })
}

type Filter = { b: [number, number, number]; a: [number, number] }

export function filter(sound: Wave, { b, a }: Filter): Wave {
  let [x1, x2, y1, y2] = [0, 0, 0, 0]
  return sound.map(x => {
    const y = b[0] * x + b[1] * x1 + b[2] * x2 - a[0] * y1 - a[1] * y2
    ;[x2, x1, y2, y1] = [x1, x, y1, y]
    return y
  })
}

const swing = (frequency: number, q: number) => {
  const w = (2 * Math.PI * frequency) / RATE
  return { cos: Math.cos(w), alpha: Math.sin(w) / (2 * q) }
}

export function lowPass(sound: Wave, frequency: number, q = Math.SQRT1_2): Wave {
  const { cos, alpha } = swing(frequency, q)
  const a0 = 1 + alpha
  const edge = (1 - cos) / 2 / a0
  return filter(sound, { b: [edge, edge * 2, edge], a: [(-2 * cos) / a0, (1 - alpha) / a0] })
}

export function highPass(sound: Wave, frequency: number, q = Math.SQRT1_2): Wave {
  const { cos, alpha } = swing(frequency, q)
  const a0 = 1 + alpha
  const edge = (1 + cos) / 2 / a0
  return filter(sound, { b: [edge, -edge * 2, edge], a: [(-2 * cos) / a0, (1 - alpha) / a0] })
}

export function bandPass(sound: Wave, frequency: number, q: number): Wave {
  const { cos, alpha } = swing(frequency, q)
  const a0 = 1 + alpha
  return filter(sound, { b: [alpha / a0, 0, -alpha / a0], a: [(-2 * cos) / a0, (1 - alpha) / a0] })
}

/** Reads the sound faster or slower as it goes on: `speed` is asked at every moment, 0 to 1 through the sound. */
export function bend(sound: Wave, speed: (through: number) => number): Wave {
  const bent: number[] = []
  for (let place = 0; place < sound.length - 1; place += speed(place / sound.length)) {
    const index = Math.floor(place)
    const rest = place - index
    bent.push(sound[index] * (1 - rest) + sound[index + 1] * rest)
  }
  return Float64Array.from(bent)
}

/** A few early echoes from the walls of a small café. */
export const room = (sound: Wave, amount: number): Wave => {
  const dull = lowPass(sound, 2800)
  const walls = [0.011, 0.017, 0.029, 0.041, 0.059]
  return mix([
    { sound },
    ...walls.map((at, wall) => ({ sound: dull, at, gain: (amount * (wall % 2 ? -1 : 1)) / (wall + 1) })),
  ])
}
