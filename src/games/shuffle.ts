/** Fisher–Yates from the last place down, one random number a step, so a seeded source deals the same again. */
export function shuffle<Item>(items: readonly Item[], random: () => number): Item[] {
  const shuffled = [...items]
  for (let last = shuffled.length - 1; last > 0; last--) {
    const place = Math.floor(random() * (last + 1))
    const item = shuffled[last]
    shuffled[last] = shuffled[place]
    shuffled[place] = item
  }
  return shuffled
}
