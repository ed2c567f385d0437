/** Tells whether an id is new. It remembers only the last ones, since echoes come soon or not at all. */
export function createShownOnce(limit: number) {
  const ids: string[] = []
  return (id: string) => {
    if (ids.includes(id)) return false
    ids.push(id)
    if (ids.length > limit) ids.shift()
    return true
  }
}
