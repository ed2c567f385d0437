/*
 * Keeps one lease row for each player and app scope, naming the phone that may play. The same
 * claim takes a free lease, renews one's own and, with force, takes over another's. A lease under
 * review can't be claimed until its review is 'none' again; from here a player can only send a
 * message about it.
 */
import { z } from 'zod'
import { procedure } from '../state/call'

type Lease = {
  client_id: string | null
  renewed_at: string | null
  review: 'none' | 'required' | 'requested'
}

/** A phone that has been silent for this long has lost its lease. */
const LEASE_LIFE = 60_000

const scope = z.literal('game')

/** The device lease: one account plays on one phone at a time. */
export const leaseProcedures = {
  claim_active_client: procedure(
    { p_app_scope: scope, p_client_id: z.uuid(), p_force: z.boolean() },
    ({ db, player }, { p_app_scope, p_client_id, p_force }) => {
      const lease = db.get<Lease>(
        'select client_id, renewed_at, review from client_leases where user_id = $id and app_scope = $p_app_scope',
        { id: player.id, p_app_scope },
      )
      // This stands before the look at p_force, so force doesn't get past a review.
      if (lease && lease.review !== 'none') {
        return { status: 'review_required', review_requested: lease.review === 'requested' }
      }
      // A lease is free if there is no row, if it was released, or if it is more than 60 seconds
      // old. Renewed at 12:00:00, it is still held at 12:01:00 exactly and free just after.
      const free = !lease?.renewed_at || Date.parse(lease.renewed_at) + LEASE_LIFE < Date.now()
      if (!p_force && !free && lease.client_id !== p_client_id) return { status: 'inactive' }
      // A phone that already holds the lease gets here too, and so renews it. The update leaves
      // the review columns as they are.
      db.insert(
        'client_leases',
        {
          user_id: player.id,
          app_scope: p_app_scope,
          client_id: p_client_id,
          session_id: player.sessionId,
          renewed_at: new Date().toISOString(),
        },
        `(user_id, app_scope) do update set
           client_id = excluded.client_id, session_id = excluded.session_id, renewed_at = excluded.renewed_at`,
      )
      return { status: 'active' }
    },
  ),

  // A phone that was replaced signs out too, and must not free the lease of its successor.
  release_active_client: procedure({ p_app_scope: scope }, ({ db, player }, { p_app_scope }) => {
    db.run(
      `update client_leases set client_id = null, session_id = null, renewed_at = null
       where user_id = $id and app_scope = $p_app_scope and session_id = $sessionId`,
      { ...player, p_app_scope },
    )
    // The answer is true even if no row matched, as for a phone that was replaced.
    return true
  }),

  request_session_review: procedure(
    { p_app_scope: scope, p_message: z.string() },
    ({ db, player }, { p_app_scope, p_message }) => {
      // Spreading counts code points, so a simple emoji is one character and not two. Trimming
      // serves the count only; the message is stored as it came.
      const length = [...p_message.trim()].length
      if (length < 20 || length > 1000) return false
      const taken = db.run(
        `update client_leases set review = 'requested', review_message = $p_message
         where user_id = $id and app_scope = $p_app_scope and review <> 'none'`,
        { id: player.id, p_app_scope, p_message },
      )
      // Zero rows means that there is no lease or no review to answer. A second message during a
      // review replaces the first and returns true.
      return taken === 1
    },
  ),
}
