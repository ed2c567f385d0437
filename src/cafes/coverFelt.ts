import type { FeltKey } from '@/ui/theme/palettes'

const coverFelts: FeltKey[] = ['olive', 'terracotta', 'sidibou', 'wood']

/** The felt colour of a café without a photo, chosen by its id so that it never changes. */
export function coverFelt(cafeId: string): FeltKey {
  let hash = 0
  for (const character of cafeId) hash = (Math.imul(hash, 31) + character.charCodeAt(0)) >>> 0
  return coverFelts[hash % coverFelts.length]
}

/** The first letter or digit of a name; null where there is none. */
export const cafeInitial = (name: string) => name.match(/[\p{L}\p{N}]/u)?.[0].toLocaleUpperCase() ?? null
