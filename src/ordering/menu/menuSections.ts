import type { MenuItem } from '@/cafes/menuItem'

export type SectionMedia = 'photo' | 'text'

export type MenuSection = {
  /** Its place in the whole menu, also while a search hides others. */
  index: number
  key: string
  items: readonly MenuItem[]
  media: SectionMedia
}

export const UNCATEGORIZED = 'other'

/** More than this in a single section is too much to look through without a search. */
const SHORT_SECTION = 8

export const sectionKeyOf = (item: MenuItem) => item.category.trim() || UNCATEGORIZED

export function groupMenuByCategory(items: readonly MenuItem[]) {
  const groups = new Map<string, MenuItem[]>()
  for (const item of items) {
    const key = sectionKeyOf(item)
    const group = groups.get(key)
    if (group) group.push(item)
    else groups.set(key, [item])
  }
  return [...groups].map(([key, items]) => ({ key, items }))
}

export const buildMenuSections = (items: readonly MenuItem[]): MenuSection[] =>
  groupMenuByCategory(items).map((group, index) => ({ ...group, index, media: mediaOf(group.items) }))

function mediaOf(items: readonly MenuItem[]): SectionMedia {
  const pictures = items.filter(item => item.imageUrl).length
  return pictures > 0 && pictures * 2 >= items.length ? 'photo' : 'text'
}

/** Whether the menu is long enough for a category bar and its search. */
export const menuNeedsNav = (sections: readonly MenuSection[]) =>
  sections.length > 1 || (sections.length === 1 && sections[0].items.length > SHORT_SECTION)
