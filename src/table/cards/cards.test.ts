/*
 * Checks what can be computed about cards without rendering them: spoken names, pips, suit signs
 * and the layout of a fan. The expected numbers follow from constants in the tested modules, so a
 * changed size or offset there has to be worked out again here.
 */
import { expect, test } from 'vitest'
import { type CardDeck, cardLabel } from './cardDeck'
import { faceSigns } from './faceSigns'
import { fanGeometry } from './fanGeometry'
import { cardPips } from './pips'

// The last row has an ordinary rank and is a joker through its suit alone.
test.each([
  { rank: 'D', suit: 'h', name: 'Queen of hearts' },
  { rank: 'R', suit: 's', name: 'King of spades' },
  { rank: '10', suit: 'c', name: '10 of clubs' },
  { rank: 'JOKER', suit: 'j', name: 'Joker' },
  { rank: '2', suit: 'j', name: 'Joker' },
])('$rank of $suit is read as $name', ({ rank, suit, name }) => {
  expect(cardLabel(rank, suit)).toBe(name)
})

// Sizes are 0.72 of the font size: 36 gives 25.92. For rami the outer columns move from 27 and 63
// to 34 and 56.
test.each<{ deck: CardDeck; rank: string; size: number; columns: number[] }>([
  { deck: 'chkobba', rank: 'A', size: 25.92, columns: [45] },
  { deck: 'chkobba', rank: '7', size: 25.92, columns: [27, 45, 63] },
  { deck: 'belote', rank: '9', size: 18, columns: [27, 45, 63] },
  { deck: 'rami', rank: 'A', size: 36, columns: [45] },
  { deck: 'rami', rank: '10', size: 15.12, columns: [34, 45, 56] },
])('a $deck $rank has pips of $size in columns at $columns', ({ deck, rank, size, columns }) => {
  const pips = cardPips(deck, rank)
  expect(pips).toHaveLength(rank === 'A' ? 1 : Number(rank))
  // The sort compares as text, which matches the order of numbers here because the columns all
  // have two digits.
  expect([...new Set(pips.map(({ x }) => x))].toSorted()).toEqual(columns)
  expect(pips[0].size).toBeCloseTo(size)
})

test.each<{ card: [CardDeck, string, string]; signs: number; why: string }>([
  { card: ['chkobba', '7', 'd'], signs: 7, why: 'pips alone' },
  { card: ['chkobba', 'K', 's'], signs: 2, why: 'a court, with its suit in two corners' },
  { card: ['chkobba', 'A', 'd'], signs: 1, why: 'under the sign of the house' },
  { card: ['belote', '7', 'd'], signs: 9, why: 'pips and corners' },
  { card: ['belote', 'V', 'd'], signs: 2, why: 'a court' },
  { card: ['rami', 'JOKER', 'j'], signs: 0, why: 'no suit' },
])('$card shows $signs suit signs: $why', ({ card, signs }) => {
  // Each glyph has exactly one M in its path, so the pieces less one are the signs. An empty
  // outline gives 0.
  expect(faceSigns(...card).split('M').length - 1).toBe(signs)
})

test('all signs lie on the card', () => {
  const points = faceSigns('belote', '10', 's').match(/[-\d.]+ [-\d.]+/g) ?? []
  const outside = points
    .map(point => point.split(' ').map(Number))
    .filter(([x, y]) => x < 0 || x > 90 || y < 0 || y > 126)
  // Without this, an outline in which no points were found would pass.
  expect(points.length).toBeGreaterThan(0)
  expect(outside).toEqual([])
})

// Three cards keep the least overlap, 0.14 × 74 = 10.36. Seven need 518, and the 118 too many are
// shared by six gaps: 19.67 each.
test.each([
  { count: 1, overlap: 0, width: 74 },
  { count: 3, overlap: 10.36, width: 201.28 },
  { count: 7, overlap: 19.67, width: 400 },
])('$count cards of 74 in at most 400 take $width', ({ count, overlap, width }) => {
  const fan = fanGeometry({ count, cardWidth: 74, maxWidth: 400, spreadDegrees: 4 })
  expect(fan.overlap).toBeCloseTo(overlap)
  expect(count * 74 - (count - 1) * fan.overlap).toBeCloseTo(width)
})

// With four cards the middle is at 1.5, so the first card drops 1.5 × 3 = 4.5 and turns -1.5 × 4 =
// -6 degrees.
test('the middle of a fan rides highest, and its ends lean outwards', () => {
  const { places } = fanGeometry({ count: 4, cardWidth: 74, spreadDegrees: 4 })
  expect(places.map(({ drop }) => drop)).toEqual([4.5, 1.5, 1.5, 4.5])
  expect(places.map(({ rotation }) => rotation)).toEqual([-6, -2, 2, 6])
})
