/*
 * Cuts a sectioned menu down to a preview: a few item photos and a row of category links. Both
 * results keep the order of the sections they are given.
 */
import { formatNumber } from '@/cafes/cafeTexts'
import { sectionLabel, sectionTitle } from '../menu/menuLabels'
import type { MenuSection } from '../menu/menuSections'

const MENU_PREVIEW_PHOTOS = 8
const MENU_PREVIEW_CATEGORIES = 12

export type CategoryLinkView = { title: string; count: string | null; label: string; sectionIndex: number }

/**
 * Items without a picture are dropped before the cut, so they use up no places. Early sections can
 * fill all eight.
 */
export const previewPhotos = (sections: readonly MenuSection[]) =>
  sections
    .flatMap(section => section.items.filter(item => item.imageUrl).map(item => ({ item, section })))
    .slice(0, MENU_PREVIEW_PHOTOS)

/** A link to each of the first sections, and one that stands for all the rest. */
export function previewCategories(sections: readonly MenuSection[]): CategoryLinkView[] {
  const links = sections.slice(0, MENU_PREVIEW_CATEGORIES).map(section => ({
    title: sectionTitle(section),
    count: formatNumber(section.items.length),
    label: sectionLabel(section),
    sectionIndex: section.index,
  }))
  const hidden = sections.length - links.length
  if (hidden === 0) return links
  const label = `${hidden} more ${hidden === 1 ? 'category' : 'categories'}`
  // The closing link points at the first section left out: 15 sections give "+3 more" with index
  // 12.
  return [...links, { title: `+${hidden} more`, count: null, label, sectionIndex: links.length }]
}
