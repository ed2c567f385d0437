import { useEffect, useState } from 'react'
import type { GameKey } from '@/model/games'
import { isPremiumReaction } from '@/reactions/catalogue'
import { playReactionVoice } from '@/reactions/characterVoices'
import type { ReactionSeat, TableReactionsController } from '@/reactions/tableReactions'
import { createPreviewExchange } from './previewExchange'

type Table = {
  game: GameKey
  /** Keeps sending reactions and gifts. */
  otherSeat?: number
  seats: readonly ReactionSeat[]
  /** Null for somebody who watches. */
  viewerSeat: number | null
}

/** Stands in for a live table's reactions. The game and the viewer's seat stay those that it began with. */
export function usePreviewReactions({ game, otherSeat, seats, viewerSeat }: Table): TableReactionsController {
  const [{ controller, stage, dispose }] = useState(() =>
    createPreviewExchange({
      game,
      viewerSeat,
      onShown: ({ emoji }) => {
        if (isPremiumReaction(emoji)) playReactionVoice(emoji)
      },
    }),
  )
  useEffect(() => (otherSeat === undefined ? undefined : stage(otherSeat)), [stage, otherSeat])
  useEffect(() => dispose, [dispose])
  return { ...controller, seats }
}
