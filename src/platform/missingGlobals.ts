/** Adds what some script engines lack. A browser has random ids only on secure pages. */
export function installMissingGlobals(scope: typeof globalThis) {
  if (scope.crypto && !scope.crypto.randomUUID) {
    Object.defineProperty(scope.crypto, 'randomUUID', { configurable: true, value: randomUuid })
  }
  scope.structuredClone ??= copyThroughJson
  if (!scope.Array.prototype.toSorted) {
    Object.defineProperty(scope.Array.prototype, 'toSorted', {
      configurable: true,
      writable: true,
      value: toSorted,
    })
  }
}

function toSorted<Item>(this: Item[], compare?: (a: Item, b: Item) => number): Item[] {
  // oxlint-disable-next-line unicorn/no-array-sort -- this stands in for the method that the rule asks for
  return [...this].sort(compare)
}

/** A random id of version 4: its version and variant have fixed places. */
function randomUuid() {
  const bytes = crypto.getRandomValues(new Uint8Array(16))
  bytes[6] = (bytes[6] & 0x0f) | 0x40
  bytes[8] = (bytes[8] & 0x3f) | 0x80
  const digits = Array.from(bytes, byte => byte.toString(16).padStart(2, '0')).join('')
  return digits.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-')
}

const copyThroughJson = <T>(value: T): T => (value === undefined ? value : JSON.parse(JSON.stringify(value)))

installMissingGlobals(globalThis)
