/*
 * Runs the café calls against a server opened for these tests, as two signed-in players and one
 * guest. Replies go through the app's own parsers, so a change in their shape fails here too. The
 * tests share that server's data, and the last one writes a rating, so tests added after it will
 * see the changed counts.
 */
import { afterAll, expect, test } from 'vitest'
import { parseLoyaltyBalances } from '@/cafes/loyalty'
import { parsePartnerCafe, parsePartnerCafes } from '@/cafes/partnerCafe'
import { openPhone, openStandIn, signedInPhone } from '../fixtures/phoneFixture'
import { cafeIdOf } from './seedCafes'

const standIn = await openStandIn()
afterAll(() => standIn.close())

const amira = await signedInPhone(standIn.origin, 'amira')
const youssef = await signedInPhone(standIn.origin, 'youssef')
const guest = openPhone(standIn.origin)

const rokn = cafeIdOf('rokn')
/**
 * Asks for one café by id, by default the one whose pictures and ratings are tested below. An
 * unknown id comes back as null.
 */
const read = async (phone: typeof guest, id = rokn) =>
  parsePartnerCafe((await phone.rpc('read_partner_cafe', { p_cafe_id: id })).data)

test('everybody reads the cafés, and each player the points they hold there', async () => {
  const listed = parsePartnerCafes((await guest.rpc('read_partner_cafes')).data)
  // At least twelve cafés must be listed.
  expect(listed.length).toBeGreaterThan(11)
  // The set folds equal values together, so this holds just when each café shows the guest 0
  // points.
  expect(new Set(listed.map(cafe => cafe.myPoints))).toEqual(new Set([0]))

  const mine = parsePartnerCafes((await amira.rpc('read_partner_cafes')).data)
  const purse = parseLoyaltyBalances((await amira.rpc('read_my_loyalty_balances')).data)
  // Compares the purse with the list by café id, so their order does not matter. Cafés without
  // points are filtered out because the purse must not list them.
  expect(Object.fromEntries(purse.cafes.map(cafe => [cafe.cafeId, cafe.points]))).toEqual(
    Object.fromEntries(mine.filter(cafe => cafe.myPoints > 0).map(cafe => [cafe.id, cafe.myPoints])),
  )
  expect(purse.totalPoints).toBe(mine.reduce((sum, cafe) => sum + cafe.myPoints, 0))
})

test('a café is found in either letter case, and no other one is', async () => {
  expect((await read(guest, rokn.toUpperCase()))?.name).toBe('Rokn El Karta')
  expect(await read(guest, crypto.randomUUID())).toBeNull()
})

test('pictures are there for everybody', async () => {
  const { photoUrls, menu } = (await read(guest))!
  const pictures = [photoUrls![0], menu.find(item => item.imageUrl)!.imageUrl!]
  for (const picture of pictures) {
    const answer = await fetch(picture)
    expect([answer.status, answer.headers.get('content-type')]).toEqual([200, 'image/webp'])
  }
  // The slash is encoded because `fetch` would resolve a plain `../` before sending, and the
  // server would never see the climb out of the folder.
  expect((await fetch(pictures[0].replace('rokn', '..%2F..'))).status).toBe(404)
})

test('only guests who were served rate a café, once each', async () => {
  // Gives the error message, or undefined when the rating was accepted.
  const rate = async (phone: typeof guest, stars: number, body: string | null = null) =>
    (await phone.rpc('rate_cafe', { p_cafe_id: rokn, p_stars: stars, p_body: body })).error?.message
  expect(await rate(guest, 5)).toBe('UNAUTHORIZED')
  expect(await rate(youssef, 5)).toBe('NOT_A_CUSTOMER')
  expect(await rate(amira, 6)).toBe('INVALID_STARS')
  expect(await rate(amira, 5, 'x'.repeat(301))).toBe('BODY_TOO_LONG')

  const before = (await read(amira))!
  expect([before.canRate, (await read(youssef))!.canRate]).toEqual([true, false])
  expect(await rate(amira, 1, 'They closed early.')).toBeUndefined()
  const after = (await read(amira))!
  expect(after.myRating).toEqual({ stars: 1, body: 'They closed early.' })
  expect(after.reviews[0]).toMatchObject({ userId: amira.userId, stars: 1 })
  // The total stays the same while the one-star count, at index 0, grows by one: the new rating
  // replaces this player's earlier one, which had more stars.
  expect(after.ratings.totalReviews).toBe(before.ratings.totalReviews)
  expect(after.ratings.counts[0]).toBe(before.ratings.counts[0] + 1)
})
