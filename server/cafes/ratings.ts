import type { Call } from '../state/call'
import type { Database } from '../state/database'

const SHOWN_REVIEWS = 12

/** How a café is rated: the average, and how many gave one star, two stars, up to five. */
export function summariseRatings(db: Database, cafeId: string) {
  const rows = db.all<{ stars: number; count: number }>(
    'select stars, count(*) as count from cafe_ratings where cafe_id = $cafeId group by stars',
    { cafeId },
  )
  const counts = [1, 2, 3, 4, 5].map(stars => rows.find(row => row.stars === stars)?.count ?? 0)
  const totalReviews = counts.reduce((sum, count) => sum + count, 0)
  const allStars = counts.reduce((sum, count, index) => sum + count * (index + 1), 0)
  return { totalReviews, averageStars: totalReviews > 0 ? allStars / totalReviews : null, counts }
}

/** The newest first. Anonymous ratings without a text are left out. */
export const reviewsOf = (db: Database, cafeId: string) =>
  db.all(
    `select user_id as userId, coalesce(display_name, 'Player') as displayName, stars, body,
       updated_at as updatedAt
     from cafe_ratings left join profiles on profiles.id = user_id
     where cafe_id = $cafeId and (body is not null or profiles.id is not null)
     order by updated_at desc limit ${SHOWN_REVIEWS}`,
    { cafeId },
  )

export const ratingBy = ({ db, caller }: Call, cafeId: string) =>
  db.get<{ stars: number; body: string | null }>(
    'select stars, body from cafe_ratings where cafe_id = $cafeId and user_id = $player',
    { cafeId, player: caller?.id },
  ) ?? null

/** Only players who were served at a café may rate it. */
export const isCustomer = ({ db, caller }: Call, cafeId: string) =>
  db.get(
    `select 1 from table_orders
     join cafe_tables on cafe_tables.id = table_id
     left join order_lines on order_id = table_orders.id
     join diner_tokens on token in (table_orders.diner_token, order_lines.diner_token)
     where cafe_id = $cafeId and user_id = $player and status = 'delivered'`,
    { cafeId, player: caller?.id },
  ) !== undefined
