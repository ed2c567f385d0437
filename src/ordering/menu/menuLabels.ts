/*
 * Turns menu data into the words a guest reads or hears: section titles, counts, points, whole
 * rows and the notice about a changed order. Nothing here keeps state; larger labels are composed
 * from smaller ones, so a change to a section's title also reaches the label announced for it.
 */
import { formatNumber, formatPrice, itemCountLabel } from '@/cafes/cafeTexts'
import type { MenuItem } from '@/cafes/menuItem'
import { t } from '@/messages'
import type { NamedCartChange } from '../cart/useGuestCart'
import { itemNames } from './menuItemNames'
import { type MenuSection, UNCATEGORIZED } from './menuSections'

/**
 * Counted after trimming, and 60 characters exactly still count as short.
 */
const LONG_DESCRIPTION = 60

/** Whether the item has more to show than its row does. */
export const itemHasDetails = ({ imageUrl, description }: MenuItem) =>
  Boolean(imageUrl) || description.trim().length > LONG_DESCRIPTION

/**
 * A café's own category called "other" has the same key, so it gets the translated title too.
 */
export const sectionTitle = ({ key }: Pick<MenuSection, 'key'>) =>
  key === UNCATEGORIZED ? t('cafe.uncategorized') : key

export const sectionLabel = (section: MenuSection) =>
  `${sectionTitle(section)}, ${itemCountLabel(section.items.length)}`

export const addItemLabel = (item: string) => t('cafe.addItem', { item })
export const removeItemLabel = (item: string) => t('cafe.remove', { item })

export const earnsLabel = (points: number) => t('cafes.itemEarns', { points })
export const costLabel = (points: number) => t('cafes.itemCost', { points })

export const menuCountLabel = (items: number, categories: number) =>
  `${itemCountLabel(items)} in ${categories === 1 ? '1 category' : `${formatNumber(categories)} categories`}`

/** The row's label for screen readers. */
export function rowLabel(item: MenuItem, quantity: number): string {
  const { primary, secondary } = itemNames(item, 'en')
  // Parts that don't apply come out as `null` or `false` and are filtered out before joining, so
  // no stray commas are read.
  return [
    primary,
    secondary,
    formatPrice(item.priceMillimes),
    item.fidelityPoints > 0 && earnsLabel(item.fidelityPoints),
    item.fidelityPointsCost > 0 && costLabel(item.fidelityPointsCost),
    quantity > 0 && `${formatNumber(quantity)} in your order`,
  ]
    .filter(Boolean)
    .join(', ')
}

/** Tells a guest what the café's new menu did to the order. */
export function cartChangeMessage({ name, to }: Pick<NamedCartChange, 'name' | 'to'>): string {
  // `||` also replaces an empty name.
  const item = name || 'An item'
  return to === 0 ? t('cafe.itemGone', { item }) : t('cafe.itemReduced', { item, count: formatNumber(to) })
}
