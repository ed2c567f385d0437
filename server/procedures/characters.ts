/*
 * Lists the reactions a player owns and sells new ones for game points. A purchase takes the
 * price, records the reaction and answers with the balance that is left.
 */
import { z } from 'zod'
import { PREMIUM_REACTION_KEYS, PREMIUM_REACTIONS, type PremiumReactionKey } from '@/reactions/catalogue'
import { movePoints, readGamePoints } from '../progress/gamePoints'
import { procedure } from '../state/call'
import type { Database } from '../state/database'

const charactersOf = (db: Database, playerId: string) =>
  db
    .all<{ reaction: PremiumReactionKey }>('select reaction from owned_reactions where user_id = $playerId', {
      playerId,
    })
    .map(({ reaction }) => reaction)

export const ownsCharacter = (db: Database, playerId: string, reaction: PremiumReactionKey) =>
  charactersOf(db, playerId).includes(reaction)

/** The characters that players unlock for their reactions. */
export const characterProcedures = {
  read_my_reactions: procedure({}, ({ db, player }) => charactersOf(db, player.id)),

  purchase_table_reaction: procedure({ p_reaction: z.enum(PREMIUM_REACTION_KEYS) }, (call, args) => {
    const { db, player } = call
    const reaction = args.p_reaction
    // Buying the same reaction again charges nothing and still gets the normal answer, so a
    // repeated request does no harm.
    if (!ownsCharacter(db, player.id, reaction)) {
      // The enum in the arguments has already refused unknown keys; the lookup counts on each of
      // them having an entry in the catalogue.
      const { price } = PREMIUM_REACTIONS.find(({ key }) => key === reaction)!
      // The payment comes first: if it throws, the insert is not reached.
      movePoints(call, player.id, -price)
      db.insert('owned_reactions', { user_id: player.id, reaction })
    }
    return { reaction, balance: readGamePoints(db, player.id).balance }
  }),
}
