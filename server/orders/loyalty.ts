import { type Call, Refusal } from '../state/call'
import type { Database } from '../state/database'

/** The account to which a phone's diner token is linked. */
export const accountOf = (db: Database, token: string) =>
  db.get<{ user_id: string }>('select user_id from diner_tokens where token = $token', { token })?.user_id

export function linkToken({ db, player }: Call, token: string) {
  db.insert('diner_tokens', { token, user_id: player.id }, 'do nothing')
  if (accountOf(db, token) !== player.id) throw new Refusal('TOKEN_ALREADY_LINKED')
}

/** Knowing a player's token is not enough to spend their points: the player must be the caller. */
export function spendPoints({ db, caller }: Call, token: string, cafeId: string, points: number) {
  if (!caller || accountOf(db, token) !== caller.id) throw new Refusal('REDEEM_NOT_LINKED')
  const paid = db.run(
    `update loyalty_balances set points = points - $points
     where user_id = $player and cafe_id = $cafeId and points >= $points`,
    { player: caller.id, cafeId, points },
  )
  if (!paid) throw new Refusal('INSUFFICIENT_POINTS')
}

/** Points returned for a cancelled order don't count as earned. An unlinked token gets none. */
export function givePoints(
  db: Database,
  token: string,
  cafe_id: string,
  points: number,
  why: 'earned' | 'returned',
) {
  const user_id = accountOf(db, token)
  if (!user_id || points === 0) return
  db.insert(
    'loyalty_balances',
    { user_id, cafe_id, points, lifetime_points: why === 'earned' ? points : 0 },
    `(user_id, cafe_id) do update
     set points = points + excluded.points, lifetime_points = lifetime_points + excluded.lifetime_points`,
  )
}
