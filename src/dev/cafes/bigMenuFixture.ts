/*
 * Generates a long menu by cycling through six demo dishes and varying the fields by the item's
 * index, so the same length gives the same items. The index also decides the section, and the
 * section decides how often pictures appear. The finished items go through menuAtTable like the
 * smaller menus.
 */
import type { MenuItem } from '@/cafes/menuItem'
import { fixtureId } from './fixtureBasics'
import { demoItem, menuAtTable } from './menuFixtures'
import { inks, picture } from './placeholderPictures'

/**
 * A position here is a section number. The final entry is kept for the single last item.
 */
const categories = [
  'Coffee',
  'Tea',
  'Fresh juices',
  'Soft drinks',
  'Pastries',
  'Breakfast',
  'Crêpes and waffles',
  'Sandwiches',
  'Ice cream',
  'Chicha',
  'Hot drinks of the house, slow and sweet.',
  'Last call',
]
const dishes = ['Express', 'Capucin', 'Citronnade', 'Thé à la menthe', 'Bambalouni', 'Makroudh'].map(demoItem)

const LONG_NAME = 'Grand plateau du matin: œufs, fromage, olives, pain et jus'
const PARAGRAPH =
  'Made to order behind the counter, the way the first owner taught it: slowly, with water from the clay jar, and served with a glass of cold water, a sprig of mint and whatever news the morning has brought.'

const pictures = [picture(inks.brick, inks.brown), picture(inks.olive, inks.brown)]

/** A menu that strains the list: sections with and without pictures take turns, and the last has one item. */
export function bigMenuFixture(length = 300) {
  const lastCall = categories.length - 1
  // For 300 items this is floor(299 / 11) = 27. The length must be at least 12 to keep it above 0,
  // since the index is divided by it below.
  const perSection = Math.floor((length - 1) / lastCall)

  const items = Array.from({ length }, (_, index): MenuItem => {
    const isLast = index === length - 1
    // Items 297 and 298 would reach section 11, so the cap holds them in section 10, which ends up
    // with 29 items.
    const section = isLast ? lastCall : Math.min(Math.floor(index / perSection), lastCall - 1)
    // Even sections picture three items in four, odd ones only each tenth index: in section 1,
    // item 28 has none and item 30 has one.
    const pictured = !isLast && (section % 2 === 0 ? index % 4 !== 3 : index % 10 === 0)
    const { name, arabicName } = dishes[index % dishes.length]
    return {
      id: fixtureId(1000 + index),
      name: index === 7 ? LONG_NAME : `${name} ${index + 1}`,
      arabicName: index % 3 === 0 ? arabicName : '',
      description: index % 5 === 0 ? PARAGRAPH.slice(0, 40 + (index % 160)) : '',
      category: categories[section],
      priceMillimes: 1000 + (index % 12) * 250,
      imageUrl: pictured ? pictures[index % 2] : null,
      stockQuantity: index === 12 ? 3 : null,
      fidelityPoints: index % 4 === 0 ? 1 : 0,
      fidelityPointsCost: index % 9 === 0 ? 15 : 0,
    }
  })
  return menuAtTable('1', items, { id: 'cafe-long-menu', name: 'Long Menu Café', arabicName: '' })
}
