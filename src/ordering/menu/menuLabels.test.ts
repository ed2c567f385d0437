/*
 * Checks the words and marks that a menu row is made of, from names and spoken labels to monograms
 * and picture addresses. The fixture fills in a price of 2500 and leaves points, picture and
 * Arabic name empty, so each test gives just the fields it is about.
 */
import { expect, test } from 'vitest'
import { item } from './itemFixture'
import { itemNames } from './menuItemNames'
import { cartChangeMessage, itemHasDetails, rowLabel } from './menuLabels'
import { menuThumbUrl } from './menuPicture'
import { itemMonogram, monogramTone } from './monogram'

test('a second name is shown only where it says more', () => {
  const tea = item('Tea', { arabicName: ' شاي ' })
  expect(itemNames(tea, 'en')).toEqual({ primary: 'Tea', secondary: 'شاي' })
  expect(itemNames(tea, 'aeb-TN')).toEqual({ primary: 'شاي', secondary: 'Tea' })
  expect(itemNames(item('Thé', { arabicName: 'the' }), 'en').secondary).toBeNull()
  expect(itemNames(item('Tea'), 'aeb-TN')).toEqual({ primary: 'Tea', secondary: null })
})

// "القهوة" loses its article and gives the letter after it, while "الم", with a single letter
// after the same beginning, keeps its first. A name without letter or digit gives the dot.
test.each([
  [' café crème', 'C'],
  ['7up', '7'],
  ['القهوة', 'ق'],
  ['الم', 'ا'],
  ['☕!', '•'],
])('the monogram of "%s" is %s', (name, letter) => {
  expect(itemMonogram(name)).toBe(letter)
})

test('a section keeps its tone', () => {
  expect(['other', 'a', 'Cafés', 'Drinks'].map(monogramTone)).toEqual(['gold', 'olive', 'blue', 'red'])
})

test('details are worth opening for a picture or a long description', () => {
  // The spaces make the first text 62 long, yet it counts as 60 and short, so it must be trimmed
  // before it is measured. 61 is the first length that counts as long.
  const extras = [{ description: ` ${'x'.repeat(60)} ` }, { description: 'x'.repeat(61) }, { imageUrl: 'a' }]
  expect(extras.map(more => itemHasDetails(item('Express', more)))).toEqual([false, true, true])
})

test('a row says aloud what it shows', () => {
  // Quantity 0, zero points and an empty second name each leave their part out of the label.
  expect(rowLabel(item('Direct'), 0)).toBe('Direct, 2.500 TND')
  expect(
    rowLabel(item('Espresso', { arabicName: 'إسبريسو', fidelityPoints: 1, fidelityPointsCost: 20 }), 2),
  ).toBe('Espresso, إسبريسو, 2.500 TND, Earns 1 point, 20 points to redeem, 2 in your order')
})

test('a guest is told whether an item is gone or only scarce', () => {
  // An empty name is replaced by "An item", so the sentence still has a subject.
  expect(cartChangeMessage({ name: '', to: 0 })).toMatch(/^An item is no longer available/)
  expect(cartChangeMessage({ name: 'Boga', to: 2 })).toMatch(/^Boga: only 2 left/)
})

test('only the pictures of our own storage have a small copy', () => {
  const bucket = 'https://example.test/storage/v1/object/public/menu-images/'
  expect(menuThumbUrl(`${bucket}cafe/latte.webp`)).toBe(`${bucket}cafe/latte.thumb.webp`)
  // These must come back unchanged: a copy that is small already, an address with a query, another
  // file type and a picture outside the bucket.
  const others = [
    `${bucket}a.thumb.webp`,
    `${bucket}a.webp?v=2`,
    `${bucket}a.png`,
    'https://example.test/a.webp',
  ]
  expect(others.map(menuThumbUrl)).toEqual(others)
})
