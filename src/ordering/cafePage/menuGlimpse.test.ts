/*
 * Checks the limits of the menu preview, using generated menus whose items are dealt to the
 * categories in turn.
 */
import { expect, test } from 'vitest'
import { item } from '../menu/itemFixture'
import { buildMenuSections } from '../menu/menuSections'
import { previewCategories, previewPhotos } from './menuGlimpse'

/**
 * With three categories, items 0, 3, 6 and so on fall into Kind 0. Item 3 has no picture.
 */
const menu = (length: number, categories: number) =>
  buildMenuSections(
    Array.from({ length }, (_, index) =>
      item(`${index}`, { category: `Kind ${index % categories}`, imageUrl: index === 3 ? '' : 'a.webp' }),
    ),
  )

// Kind 0 has seven items, six of them with pictures; Kind 1 fills the last two of the eight
// places.
test('the first eight pictures are taken section by section', () => {
  const photos = previewPhotos(menu(20, 3)).map(photo => `${photo.section.index}:${photo.item.id}`)
  expect(photos.join(' ')).toBe('0:0 0:6 0:9 0:12 0:15 0:18 1:1 1:4')
})

// Twelve categories fit exactly. From the thirteenth on, a closing link counts the hidden ones.
test.each([
  { categories: 12, last: { title: 'Kind 11', count: '1', label: 'Kind 11, 1 item', sectionIndex: 11 } },
  { categories: 13, last: { title: '+1 more', count: null, label: '1 more category', sectionIndex: 12 } },
  { categories: 15, last: { title: '+3 more', count: null, label: '3 more categories', sectionIndex: 12 } },
])('$categories categories end in $last.title', ({ categories, last }) => {
  expect(previewCategories(menu(categories, categories)).at(-1)).toEqual(last)
})
