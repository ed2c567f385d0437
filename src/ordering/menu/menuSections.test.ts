/*
 * Covers the way from a flat menu to the sections on screen: grouping by category, choosing
 * pictures or text, deciding on the category bar, and filtering by a search. The menu declared
 * midway feeds both search tests, so its pictures and categories matter to each.
 */
import { expect, test } from 'vitest'
import { item } from './itemFixture'
import { filterMenuItems, filterMenuSections } from './menuSearch'
import { buildMenuSections, menuNeedsNav } from './menuSections'

const items = (count: number, pictured = 0) =>
  Array.from({ length: count }, (_, index) =>
    item(`${index}`, { imageUrl: index < pictured ? 'a.webp' : '' }),
  )

test('sections stand in the order in which the menu first names them', () => {
  // Keys are trimmed but keep their case, so "tea" stands apart from "Tea". The blank category
  // falls under "other" and shares that section with the item that names it.
  const menu = ['Tea', ' Coffee ', ' ', 'Tea', 'other', 'tea'].map((category, index) =>
    item(`${index}`, { category }),
  )
  expect(buildMenuSections(menu).map(section => [section.key, ...section.items.map(({ id }) => id)])).toEqual(
    [
      ['Tea', '0', '3'],
      ['Coffee', '1'],
      ['other', '2', '4'],
      ['tea', '5'],
    ],
  )
})

test('a section shows pictures when half of its items have one', () => {
  // One picture in three is too few (2 < 3); one in two is just enough (2 >= 2).
  const media = [items(3), items(3, 1), items(2, 1)].map(menu => buildMenuSections(menu)[0].media)
  expect(media).toEqual(['text', 'text', 'photo'])
})

test('only a menu of some length gets a category bar', () => {
  const menus = [[], items(8), items(9), [item('Express'), item('Thé', { category: 'Tea' })]]
  expect(menus.map(menu => menuNeedsNav(buildMenuSections(menu)))).toEqual([false, false, true, true])
})

/**
 * Two of the three items in the first section have a picture, "Direct" has none.
 */
const menu = [
  item('Café crème', { arabicName: 'قهوة', description: 'With milk', imageUrl: 'a.webp' }),
  item('Express', { arabicName: 'إسبريسو', imageUrl: 'b.webp' }),
  item('Direct'),
  item('Citronnade', { category: 'Juices' }),
]

// Each word may match a different field, here the description and the middle of the name, but all
// must match the same item.
test.each([
  ['CAFE', 'Café crème'],
  ['milk rem', 'Café crème'],
  ['قهوه', 'Café crème'],
  ['ڨـَهوة', 'Café crème'],
  ['اسبريسو', 'Express'],
  ['juice', 'Citronnade'],
  ['milk express', undefined],
])('"%s" finds %s', (query, name) => {
  expect(filterMenuItems(menu, query).map(found => found.name)).toEqual(name ? [name] : [])
})

test('a search changes neither the place of a section nor its kind of rows', () => {
  const sections = buildMenuSections(menu)
  // "Direct" alone would make a text section; the photo rows show that `media` isn't worked out
  // again.
  expect(filterMenuSections(sections, 'direct')).toEqual([
    { ...sections[0], media: 'photo', items: [menu[2]] },
  ])
  expect(filterMenuSections(sections, 'citron')).toMatchObject([{ index: 1 }])
})
