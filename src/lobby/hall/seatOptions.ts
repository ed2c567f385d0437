/** Table sizes, short enough for a game's tile: "2 / 4", or "2-10" for a long unbroken row. */
export function formatSeatOptions(counts: readonly number[]): string {
  const unbroken = counts.every((count, index) => index === 0 || count === counts[index - 1] + 1)
  return counts.length > 3 && unbroken ? `${counts[0]}-${counts.at(-1)}` : counts.join(' / ')
}
