/*
 * Answers what the app asks about partner cafés and takes in their ratings. The reads join a
 * café's description with its rating summary and, for a single café, with the menu, the reviews,
 * the leaderboard and what the caller may do there. A rating is written only after the café, the
 * caller's custom, the stars and the text have passed their checks, in that order.
 */
import { z } from 'zod'
import { describeCafe, describeMenuItem, findCafe, listCafes, menuOf } from '../cafes/cafes'
import { isCustomer, ratingBy, reviewsOf, summariseRatings } from '../cafes/ratings'
import { procedure, Refusal } from '../state/call'
import type { Database } from '../state/database'

const LONGEST_REVIEW = 300

/** Who won how much at the café's tables in the last thirty days. */
const bestPlayers = (db: Database, cafeId: string) =>
  db.all(
    `select profiles.id as userId, display_name as displayName, avatar_color as avatarColor,
       sum(won) as wins, count(*) as games
     from cafe_rooms join game_results using (room_id) join profiles on profiles.id = user_id
     where cafe_id = $cafeId and completed_at > strftime('%Y-%m-%dT%H:%M:%f', 'now', '-30 days')
     group by profiles.id order by wins desc, games limit 10`,
    { cafeId },
  )

/** The partner cafés, for players and for guests who have no account. */
export const cafeProcedures = {
  read_partner_cafes: procedure({}, call =>
    listCafes(call.db).map(cafe => {
      const { totalReviews, averageStars } = summariseRatings(call.db, cafe.id)
      return { ...describeCafe(call, cafe), totalReviews, averageStars }
    }),
  ),

  read_partner_cafe: procedure({ p_cafe_id: z.string() }, (call, args) => {
    const { db } = call
    const cafe = findCafe(db, args.p_cafe_id)
    // An unknown café is null for a reader, while rate_cafe refuses it.
    if (!cafe) return null
    return {
      ...describeCafe(call, cafe),
      ratings: summariseRatings(db, cafe.id),
      myRating: ratingBy(call, cafe.id),
      canRate: isCustomer(call, cafe.id),
      menu: menuOf(db, cafe.id).map(item => describeMenuItem(call, item)),
      reviews: reviewsOf(db, cafe.id),
      leaderboard: bestPlayers(db, cafe.id),
    }
  }),

  read_my_loyalty_balances: procedure({}, ({ db, player }) => {
    const cafes = db.all<{ points: number }>(
      `select cafe_id as cafeId, name as cafeName, points, lifetime_points as lifetimePoints
       from loyalty_balances join cafes on cafes.id = cafe_id
       where user_id = $player and loyalty_enabled order by points desc`,
      { player: player.id },
    )
    // The sum covers just the rows selected above, so points at a café without loyalty_enabled
    // don't count. Balances of 120 and 30 give 150; no balances give 0 and an empty list.
    return { totalPoints: cafes.reduce((sum, { points }) => sum + points, 0), cafes }
  }),

  /** A guest has one rating for each café; a later one takes its place. */
  rate_cafe: procedure(
    { p_cafe_id: z.string(), p_stars: z.number(), p_body: z.string().nullable() },
    (call, args) => {
      const user_id = call.player.id
      const cafe = findCafe(call.db, args.p_cafe_id)
      if (!cafe) throw new Refusal('CAFE_NOT_FOUND')
      if (!isCustomer(call, cafe.id)) throw new Refusal('NOT_A_CUSTOMER')
      // The schema lets any number through, so the list is what keeps out 0, 6 and 4.5.
      if (![1, 2, 3, 4, 5].includes(args.p_stars)) throw new Refusal('INVALID_STARS')
      // Null, empty and blank texts all become null, which means stars without a review. Trimming
      // first keeps surrounding spaces out of the length check.
      const body = args.p_body?.trim() || null
      // A text of 300 passes and 301 is refused. The length counts UTF-16 units, so many emoji
      // count as two or more.
      if (body && body.length > LONGEST_REVIEW) throw new Refusal('BODY_TOO_LONG')
      // The new rating replaces the old one as a whole: sending stars without a text also clears
      // an earlier text.
      call.db.insert(
        'cafe_ratings',
        { user_id, cafe_id: cafe.id, stars: args.p_stars, body, updated_at: new Date().toISOString() },
        '(user_id, cafe_id) do update set stars = excluded.stars, body = excluded.body, updated_at = excluded.updated_at',
      )
    },
  ),
}
