import type { MenuItem } from '@/cafes/menuItem'
import { normalizeSearchText } from './comparisonForm'
import type { MenuSection } from './menuSections'

/** The items that hold every word of the query, in any order and also inside longer words. */
export function filterMenuItems(items: readonly MenuItem[], query: string): readonly MenuItem[] {
  const words = normalizeSearchText(query).split(/\s+/).filter(Boolean)
  if (words.length === 0) return items
  return items.filter(({ name, arabicName, description, category }) => {
    const text = normalizeSearchText([name, arabicName, description, category].join(' '))
    return words.every(word => text.includes(word))
  })
}

/** A filtered section keeps its index and its kind of rows. */
export function filterMenuSections(sections: readonly MenuSection[], query: string): readonly MenuSection[] {
  if (query.trim() === '') return sections
  return sections
    .map(section => ({ ...section, items: filterMenuItems(section.items, query) }))
    .filter(section => section.items.length > 0)
}
