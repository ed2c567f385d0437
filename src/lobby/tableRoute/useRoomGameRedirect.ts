/*
 * Compares the game in a link with the game of the room behind its code, and replaces the route if
 * they differ. A rami link to a belote room leads to the belote table, with the same code and
 * watch flag.
 */
import { router, useIsFocused } from 'expo-router'
import { useEffect } from 'react'
import type { GameKey } from '@/model/games'
import { useTableRoom } from '@/online/useTableRoom'

type Link = { code: string; game: GameKey | null; spectate: boolean; enabled: boolean }

/** Leads a link that names the wrong game for its room to the right table. */
export function useRoomGameRedirect({ code, game, spectate, enabled }: Link) {
  const { data: room } = useTableRoom(code, null, enabled && game !== null)
  const roomGame = room?.game
  const inFront = useIsFocused()
  useEffect(() => {
    // A covered screen stays mounted, and without inFront it would replace the route of the screen
    // above it. After the redirect both games are equal, so it does not repeat.
    if (!inFront || !enabled || !game || !roomGame || roomGame === game) return
    router.replace({
      pathname: '/table/[game]/[code]',
      params: { game: roomGame, code, ...(spectate && { spectate: '1' }) },
    })
  }, [code, enabled, game, inFront, roomGame, spectate])
}
