/*
 * Ties the reaction and gift stores of one table to React. The hook builds the stores on its first
 * render; effects then hand them each later change of room, player and rights, and dispose of them
 * at the end. Sending and receiving go straight to the stores' own functions, while their posts
 * read a `table` variable that the hook keeps up to date.
 */
import { useEffect, useState } from 'react'
import { useAuth } from '@/core/auth'
import { queryClient } from '@/core/queryClient'
import type { GameKey } from '@/model/games'
import { useSoundHold } from '@/ui/feedback/sound'
import { isPremiumReaction } from './catalogue'
import { playReactionVoice } from './characterVoices'
import { createTableGiftsStore } from './giftStore'
import { collectionQuery, useReactionCollection } from './reactionCollection'
import { isUnknownOutcome, postGift, postReaction, type RequestTable } from './reactionRequests'
import { createTableReactionsStore } from './reactionStore'
import { createSeatRegistry } from './seatRegistry'
import type { ReactionSeat, TableReactionsController } from './tableReactions'

type Table = {
  /** The player wants to see reactions. */
  enabled: boolean
  game: GameKey
  roomCode: string | null
  seats: readonly ReactionSeat[]
  /** Null for somebody who watches. */
  viewerSeat: number | null
}

/** The reactions and gifts of one online table. */
export function useTableReactionsController(table: Table): TableReactionsController {
  const { enabled, game, roomCode, seats } = table
  const userId = useAuth().user?.id
  // Seat 0 is a real seat, so the check is against null and not for truth. Someone who watches, or
  // a table without a room code, can still see reactions but not send them.
  const canSend = enabled && roomCode !== null && table.viewerSeat !== null
  const viewerSeat = canSend ? table.viewerSeat : null
  const collection = useReactionCollection({ enabled: canSend })
  useSoundHold(enabled)

  // The initialiser runs on the first render only, so the values passed here are just the starting
  // ones. Later values reach the stores through the two effects below.
  const [{ setTable, bubbles, inAir, registry }] = useState(() =>
    createStores({ game, roomCode, userId }, { enabled, canSend, viewerSeat }),
  )
  // Declared before the effect that configures the stores, so a new room is in place before the
  // new rights take hold.
  useEffect(() => setTable({ game, roomCode, userId }), [setTable, game, roomCode, userId])
  useEffect(() => {
    bubbles.configure({ enabled, canSend, viewerSeat })
    inAir.configure({ enabled, canSend })
  }, [bubbles, inAir, enabled, canSend, viewerSeat])

  useEffect(
    () => () => {
      // The stores keep their identity between renders, so this cleanup waits until the table
      // leaves the screen.
      bubbles.dispose()
      inAir.dispose()
    },
    [bubbles, inAir],
  )

  return {
    bubbles,
    canSend,
    collection: {
      failed: collection.isError,
      owned: collection.data ?? [],
      refresh: () => {
        if (canSend && userId) void queryClient.prefetchQuery(collectionQuery(userId))
      },
    },
    drawnSeats: registry.drawnSeats,
    enabled,
    game,
    inAir,
    receive: bubbles.receive,
    receiveGift: inAir.receive,
    registerDock: registry.registerDock,
    registerSeat: registry.registerSeat,
    seatNode: seatIndex => registry.seatNode(seatIndex, viewerSeat),
    seats,
    send: bubbles.send,
    sendGift: inAir.send,
    viewerSeat,
  }
}

type Rights = { enabled: boolean; canSend: boolean; viewerSeat: number | null }

/** The stores, which live as long as the table is shown, while the room and the viewer's seat may change. */
function createStores(start: RequestTable, rights: Rights) {
  // Reassigned by setTable and read when something is posted. Closing over `start` instead would
  // keep posting to the first room after a change.
  let table = start
  return {
    setTable(next: RequestTable) {
      table = next
    },
    bubbles: createTableReactionsStore({
      ...rights,
      post: (reaction, id) => postReaction(table, reaction, id),
      onShown: ({ emoji }) => {
        if (isPremiumReaction(emoji)) playReactionVoice(emoji)
      },
    }),
    inAir: createTableGiftsStore({
      ...rights,
      newId: () => crypto.randomUUID(),
      post: (gift, toSeat, id) => postGift(table, { gift, toSeat, id }),
      isUnknownOutcome,
    }),
    registry: createSeatRegistry(),
  }
}
