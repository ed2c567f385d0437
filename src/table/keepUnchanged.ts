type Parts = Record<string, unknown>

const isPlainObject = (value: unknown) =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype

/** `next`, in which every list and record that equals its counterpart in `held` is that very one. NaN equals NaN. */
export function keepUnchanged<Value>(held: Value, next: Value): Value {
  if (Object.is(held, next)) return held
  const areLists = Array.isArray(held) && Array.isArray(next)
  if (!areLists && !(isPlainObject(held) && isPlainObject(next))) return next

  const before = held as Parts
  const parts = Object.entries(next as Parts).map(
    ([name, part]) => [name, keepUnchanged(before[name], part)] as const,
  )
  const unchanged =
    parts.length === Object.keys(before).length &&
    parts.every(([name, part]) => name in before && Object.is(before[name], part))
  if (unchanged) return held
  return (areLists ? parts.map(([, part]) => part) : Object.fromEntries(parts)) as Value
}
