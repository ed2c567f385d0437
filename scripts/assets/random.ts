/** Seeded random numbers from 0 up to 1, so that a picture or sound made twice is the same file. */
export const createRandom = (seed: number) => {
  let state = seed
  return () => {
    state = (state * 1664525 + 1013904223) >>> 0
    return state / 2 ** 32
  }
}
