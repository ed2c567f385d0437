/*
 * Reads cafés, their menus and a player's points from the database, and turns the rows into the
 * camelCase fields of a reply. The finders return raw rows; the two describing functions take such
 * a row with the current call, which supplies the origin for picture addresses and the player
 * whose points are looked up.
 */
import type { Call } from '../state/call'
import type { Database } from '../state/database'
import { pictureUrl } from './pictures'

/**
 * Mirrors the columns of `select *`. The compiler cannot check it against the table, so the two
 * must change together.
 */
type CafeRow = {
  id: string
  name: string
  arabic_name: string
  kind: string | null
  tagline: string | null
  intro_headline: string | null
  governorate: string | null
  address: string | null
  latitude: number | null
  longitude: number | null
  phone: string | null
  opens_at: string | null
  closes_at: string | null
  amenities: string[]
  google_place_id: string | null
  loyalty_enabled: boolean
  logo: string | null
  photos: string[]
  updated_at: string
}

/**
 * A null `stock_quantity` is passed on as it is, not turned into 0.
 */
export type MenuItemRow = {
  id: string
  category: string
  name: string
  arabic_name: string
  description: string
  price_millimes: number
  picture: string | null
  fidelity_points: number
  fidelity_points_cost: number
  stock_quantity: number | null
}

/**
 * Without the explicit order SQLite promises none.
 */
export const listCafes = (db: Database) => db.all<CafeRow>('select * from cafes order by rowid')

/**
 * Lowers the id it is given but not the stored one, so ids must be stored in lower case.
 */
export const findCafe = (db: Database, id: string) =>
  db.get<CafeRow>('select * from cafes where id = lower($id)', { id })

export const menuOf = (db: Database, cafeId: string) =>
  db.all<MenuItemRow>('select * from menu_items where cafe_id = $cafeId order by position', { cafeId })

/**
 * Without a signed-in caller, or without a balance at this café, the answer is 0.
 */
export const pointsAt = ({ db, caller }: Call, cafeId: string): number =>
  db.get<{ points: number }>(
    'select points from loyalty_balances where user_id = $player and cafe_id = $cafeId',
    { player: caller?.id, cafeId },
  )?.points ?? 0

/** The fields shared by the list of cafés and a café's page. */
export const describeCafe = (call: Call, cafe: CafeRow) => ({
  id: cafe.id,
  name: cafe.name,
  arabicName: cafe.arabic_name,
  logoUrl: cafe.logo && pictureUrl(call.origin, cafe.logo),
  photoUrls: cafe.photos.map(photo => pictureUrl(call.origin, photo)),
  tagline: cafe.tagline,
  address: cafe.address,
  latitude: cafe.latitude,
  longitude: cafe.longitude,
  governorate: cafe.governorate,
  myPoints: pointsAt(call, cafe.id),
  loyaltyEnabled: cafe.loyalty_enabled,
  kind: cafe.kind,
  amenities: cafe.amenities,
  opensAt: cafe.opens_at,
  closesAt: cafe.closes_at,
  phone: cafe.phone,
  googlePlaceId: cafe.google_place_id,
  updatedAt: cafe.updated_at,
})

/**
 * `&&` hands a null picture through, so no address is built for it.
 */
export const describeMenuItem = ({ origin }: Call, item: MenuItemRow) => ({
  id: item.id,
  name: item.name,
  arabicName: item.arabic_name,
  description: item.description,
  category: item.category,
  priceMillimes: item.price_millimes,
  imageUrl: item.picture && pictureUrl(origin, item.picture),
  fidelityPoints: item.fidelity_points,
  fidelityPointsCost: item.fidelity_points_cost,
  stockQuantity: item.stock_quantity,
})
