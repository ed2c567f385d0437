/*
 * Fills the database from the list of houses. A house's café row is written first, then its
 * tables, its menu and its ratings; the ratings come after the tables because the guests' orders
 * must point at one. Café ids and table tokens are hashes of their keys, so the functions compute
 * them again instead of handing them on. The loyalty points and the link from game rooms to cafés
 * follow after the loop, and build on profiles and game results that are already stored.
 */
import { createHash, randomUUID } from 'node:crypto'
import type { Database } from '../state/database'
import { type House, houses } from './houses'
import { menus } from './menus'

const DAY_MS = 86_400_000
const daysAgo = (days: number) => new Date(Date.now() - days * DAY_MS).toISOString()

/** A UUID derived from the words, so that a printed QR code still opens its table after the data is reset. */
function lastingId(words: string): string {
  // SHA-256 gives 64 hex digits, of which the id takes its parts from the first 32.
  const digits = createHash('sha256').update(words).digest('hex')
  // The digits at 12 and 16 are skipped: the version digit 4 and the variant digit a stand in
  // their places, which keeps the 8-4-4-4-12 form of a UUID.
  const [a, b, c, d, e] = [
    digits.slice(0, 8),
    digits.slice(8, 12),
    digits.slice(13, 16),
    digits.slice(17, 20),
    digits.slice(20, 32),
  ]
  return `${a}-${b}-4${c}-a${d}-${e}`
}

/**
 * The words are the identity. Another prefix or key gives another id, and a changed label gives
 * its table another token, so codes printed before would no longer match.
 */
export const cafeIdOf = (key: string) => lastingId(`cafe ${key}`)
export const tableTokenOf = (key: string, label: string) => lastingId(`table ${key} ${label}`)

const playerId = (db: Database, username: string) =>
  db.get<{ id: string }>('select id from profiles where username = $username', { username })?.id

/** Seeds the partner cafés with their tables, menus, ratings and loyalty points. */
export function seedCafes(db: Database) {
  for (const house of houses) {
    openCafe(db, house)
    setTables(db, house)
    writeMenu(db, house)
    hearGuests(db, house)
  }
  fillPurses(db)
  rememberGames(db)
}

function openCafe(db: Database, house: House) {
  const { key, position, hours, sign, photos } = house
  // A house without a position, hours or a sign passes undefined for those columns. The picture
  // paths must equal the keys under which pictures.ts keeps its drawings, or the storage answers
  // 404.
  db.insert('cafes', {
    id: cafeIdOf(key),
    name: house.name,
    arabic_name: house.arabicName,
    kind: house.kind,
    tagline: house.tagline,
    intro_headline: house.introHeadline,
    governorate: house.governorate,
    address: house.address,
    latitude: position?.[0],
    longitude: position?.[1],
    phone: house.phone,
    opens_at: hours?.[0],
    closes_at: hours?.[1],
    amenities: house.amenities,
    google_place_id: house.placeId,
    loyalty_enabled: house.loyalty ?? true,
    logo: sign && `cafe-pictures/${key}/sign.webp`,
    photos: photos.map(scene => `cafe-pictures/${key}/${scene}.webp`),
  })
}

function setTables(db: Database, { key, tables }: House) {
  for (const label of tables) {
    const token = tableTokenOf(key, label)
    // The row's own id is new at each seeding. Only the token can be computed again, so later
    // steps find a table by that.
    db.insert('cafe_tables', { id: randomUUID(), cafe_id: cafeIdOf(key), label, qr_token: token })
  }
}

/** A tenth of its price comes back as points, and ten times as many points buy it. */
function writeMenu(db: Database, { key, menu, priceLevel }: House) {
  const lines = Object.entries(menus[menu]).flatMap(([category, dishes]) =>
    dishes.map(dish => ({ category, dish })),
  )
  // The position counts through the whole menu and does not start again with a new category.
  for (const [position, { category, dish }] of lines.entries()) {
    // Prices are rounded to whole hundreds of millimes. A dish of 4500 at level 1.2 costs 5400,
    // brings 5 points and can be bought for 54; a dish that is not redeemable has the cost 0.
    const price = Math.round((dish.price * priceLevel) / 100) * 100
    db.insert('menu_items', {
      id: randomUUID(),
      cafe_id: cafeIdOf(key),
      position,
      category,
      name: dish.name,
      arabic_name: dish.arabicName ?? '',
      description: dish.description ?? '',
      price_millimes: price,
      picture: dish.picture && `menu-images/${dish.picture}.webp`,
      fidelity_points: Math.round(price / 1000),
      fidelity_points_cost: dish.redeemable ? Math.round(price / 100) : 0,
      stock_quantity: dish.made,
    })
  }
}

function hearGuests(db: Database, { key, tables, reviews, silent }: House) {
  const cafe_id = cafeIdOf(key)
  // The first table serves all the seeded orders, so a house with reviews needs at least one. It
  // is there by now because setTables has run.
  const table = db.get<{ id: string }>('select id from cafe_tables where qr_token = $token', {
    token: tableTokenOf(key, tables[0]),
  })!
  for (const [index, [username, stars, body]] of reviews.entries()) {
    // A reviewer without a username, or whose username has no profile, gets a random id. With a
    // text, such a review is still shown, under the name Player.
    const user_id = (username && playerId(db, username)) ?? randomUUID()
    // The reviews are listed from the newest to the oldest: 2, 11, 20 days ago and so on.
    const updated_at = daysAgo(2 + index * 9)
    db.insert('cafe_ratings', { user_id, cafe_id, stars, body, updated_at })
    // Only guests rate: each of them has been served here.
    const token = randomUUID()
    // The token ties the guest to the delivered order below. isCustomer follows the same path from
    // player to token to order.
    db.insert('diner_tokens', { token, user_id })
    db.insert('table_orders', {
      id: randomUUID(),
      table_id: table.id,
      diner_token: token,
      status: 'delivered',
      created_at: updated_at,
      updated_at,
    })
  }
  // The place in the list gives the stars: a count at index 3 adds that many ratings of four
  // stars. They have neither text nor profile, so they move the average but stay out of the shown
  // reviews.
  for (const [index, count] of silent.entries()) {
    for (let guest = 0; guest < count; guest++) {
      const updated_at = daysAgo(30 + guest)
      db.insert('cafe_ratings', { user_id: randomUUID(), cafe_id, stars: index + 1, updated_at })
    }
  }
}

/**
 * Points by username, then by the key of the café.
 */
const purses: Record<string, Record<string, number>> = {
  amira: { zohra: 140, yasmine: 36, rokn: 1250, bahr: 1 },
  youssef: { zohra: 62, sahra: 18 },
  nour_ch: { yasmine: 210, waha: 45 },
  skander: { rokn: 95 },
  ines: { tawla: 70 },
}

function fillPurses(db: Database) {
  for (const [username, purse] of Object.entries(purses)) {
    const user_id = playerId(db, username)
    // A purse whose player is not in the database is passed over, and the others are still filled.
    if (!user_id) continue
    for (const [key, points] of Object.entries(purse)) {
      // The lifetime total stays above the balance, as if 80 points had been spent: 140 points go
      // with 220.
      const lifetime_points = points + 80
      db.insert('loyalty_balances', { user_id, cafe_id: cafeIdOf(key), points, lifetime_points })
    }
  }
}

/** Attributes the seeded matches to cafés, for their leaderboards. */
function rememberGames(db: Database) {
  const rooms = db.all<{ room_id: string }>('select distinct room_id from game_results order by completed_at')
  const hosts = ['zohra', 'rokn', 'yasmine', 'zohra', 'bahr', 'rokn', 'tawla']
  for (const [index, { room_id }] of rooms.entries()) {
    // The hosts repeat after seven rooms. Zohra and rokn stand twice in the list and so get more
    // of them.
    db.insert('cafe_rooms', { room_id, cafe_id: cafeIdOf(hosts[index % hosts.length]) }, 'do nothing')
  }
}
