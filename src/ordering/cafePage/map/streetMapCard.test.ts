/*
 * Checks the card for cafés with a position, a place id, both or neither, by varying one fixture.
 * The expected addresses are written out in full, so these tests depend on the environment's map
 * hosts being the public ones.
 */
import { expect, test } from 'vitest'
import { isStreetMapPage } from './mapLinks'
import { streetMapCard } from './streetMapCard'

/**
 * The accent, spaces and ampersand in the name show up in the query once a place id makes the link
 * search by name.
 */
const cafe = { name: 'Café Sud & Co', latitude: 36.8065, longitude: 10.1815, googlePlaceId: null }

test('a café with a position is shown in its streets', () => {
  expect(streetMapCard(cafe)).toEqual({
    heading: 'cafes.streetMapHeading',
    hint: 'cafes.streetMapPinHint',
    frameSrc:
      'https://www.openstreetmap.org/export/embed.html?bbox=10.1795,36.8045,10.1835,36.8085&layer=mapnik&marker=36.8065,10.1815',
    directionsHref: 'https://www.google.com/maps/dir/?api=1&destination=36.8065,10.1815',
    googleHref: 'https://www.google.com/maps/search/?api=1&query=36.8065%2C10.1815',
  })
})

test('a place id leads to the café by its name, with or without a position', () => {
  const googleHref =
    'https://www.google.com/maps/search/?api=1&query=Caf%C3%A9+Sud+%26+Co&query_place_id=abcdefghij'
  const listed = { ...cafe, googlePlaceId: 'abcdefghij' }
  expect(streetMapCard(listed)).toMatchObject({ googleHref, hint: 'cafes.streetMapHint' })
  // Latitude 90.5 is off the earth, so the frame and directions go, but the place id still yields
  // a card.
  expect(streetMapCard({ ...listed, latitude: 90.5 })).toEqual({
    heading: 'cafes.googleTitle',
    hint: 'cafes.googleHint',
    frameSrc: null,
    directionsHref: null,
    googleHref,
  })
})

// Adding 0.002 would give 180.002 and 90.002; both are cut back to the limit, while the lower
// corner stays at 179.998 and 89.998.
test('the map stops at the edges of the world', () => {
  expect(streetMapCard({ ...cafe, latitude: 90, longitude: 180 })?.frameSrc).toContain(
    '=179.998,89.998,180,90&',
  )
})

// The first id is one character short and the second contains a dot, so neither can make up for
// the missing longitude.
test.each([
  { longitude: null },
  { longitude: Number.NaN },
  { longitude: null, googlePlaceId: 'abcdefghi' },
  { longitude: null, googlePlaceId: 'abcde.fghij' },
])('no map finds a café with %o', flaw => {
  expect(streetMapCard({ ...cafe, ...flaw })).toBeNull()
})

// The second ending lengthens the host name, and the third turns the expected host into the user
// part of another address.
test('the frame follows no look-alike of the street map', () => {
  const ends = ['/copyright', '.example.test/', '@example.test/']
  expect(ends.map(end => isStreetMapPage(`https://www.openstreetmap.org${end}`))).toEqual([
    true,
    false,
    false,
  ])
})
