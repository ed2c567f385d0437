/*
 * Turns the game named in the address into a practice table. The route checks the game and gets
 * the player; the inner component picks the table and shows a loading screen while it suspends.
 * Whatever lies below can have the table mounted afresh through the context.
 */
import { Stack, useLocalSearchParams } from 'expo-router'
import { Suspense, useState } from 'react'
import { getGame, type GameKey } from '@/model/games'
import { LoadingScreen } from '@/ui/shell/LoadingScreen'
import { screenStatusBar } from '@/ui/shell/screenStatusBar'
import { GameNotAvailable } from './GameNotAvailable'
import type { PracticePlayer } from './practiceRoom'
import { practiceTables } from './practiceTables'
import { usePracticePlayer } from './usePracticePlayer'
import { ReopenTableContext } from './usePracticeSession'

export function PracticeTableRoute() {
  const game = getGame(useLocalSearchParams<{ game: string }>().game)
  // Called before the early return, since React needs the same hooks in every render.
  const player = usePracticePlayer()
  if (!game?.active) return <GameNotAvailable />
  return (
    <>
      {/* A swipe across the cards must not leave the table. */}
      <Stack.Screen options={{ animation: 'fade', gestureEnabled: false, ...screenStatusBar('light') }} />
      <PracticeTableFor key={game.id} game={game.id} player={player} />
    </>
  )
}

export function PracticeTableFor({ game, player }: { game: GameKey; player: PracticePlayer }) {
  const Table = practiceTables[game]
  // Serves as the table's key: a new number discards the table's state and mounts it again.
  const [opening, setOpening] = useState(0)
  return (
    <ReopenTableContext value={() => setOpening(opening + 1)}>
      <Suspense fallback={<LoadingScreen />}>
        <Table key={opening} player={player} />
      </Suspense>
    </ReopenTableContext>
  )
}
