/*
 * Decides which of an item's two names leads in a locale and whether the other is worth showing.
 */
import type { MenuItem } from '@/cafes/menuItem'
import type { Locale } from '@/messages'
import { normalizeSearchText } from './comparisonForm'

export type ItemNames = { primary: string; secondary: string | null }

// A cache: every layout pass asks for every row's names, and comparing two names is slow.
const known: Record<Locale, WeakMap<MenuItem, ItemNames>> = { en: new WeakMap(), 'aeb-TN': new WeakMap() }

/**
 * The key is the item object and not its id, so a changed item must be a new object, or its old
 * names stay.
 */
export function itemNames(item: MenuItem, locale: Locale): ItemNames {
  const names = known[locale].get(item) ?? readNames(item, locale)
  known[locale].set(item, names)
  return names
}

function readNames(item: MenuItem, locale: Locale): ItemNames {
  const name = item.name.trim()
  const arabicName = item.arabicName.trim()
  const primary = locale === 'aeb-TN' && arabicName ? arabicName : name
  const other = primary === arabicName ? name : arabicName
  // "Thé" and "the" are equal once normalized, so secondary becomes null.
  const tellsMore = other !== '' && normalizeSearchText(other) !== normalizeSearchText(primary)
  return { primary, secondary: tellsMore ? other : null }
}
