import { usePathname } from 'expo-router'
import { lazy, Suspense, useEffect, useState } from 'react'
import { create } from 'zustand'
import { useAuth } from '@/core/auth'
import type { GameKey } from '@/model/games'

const PlaySheet = lazy(async () => ({ default: (await import('./PlaySheet')).PlaySheet }))

const usePlaySheet = create<{ game: GameKey | null }>(() => ({ game: null }))

export const openPlaySheet = (game: GameKey) => usePlaySheet.setState({ game })

const closePlaySheet = () => usePlaySheet.setState({ game: null })

/**
 * Mounted at the root, so that a search outlives the button that opened it. The stakes show only over the screen where
 * they were opened: a notification may lead to another one.
 */
export function PlaySheetHost() {
  // Each opening sets a new object.
  const opening = usePlaySheet()
  const path = usePathname()
  const [place, setPlace] = useState({ opening, path })
  if (place.opening !== opening) setPlace({ opening, path })
  const { game } = opening
  const { status } = useAuth()

  useEffect(() => {
    if (status === 'signedOut') closePlaySheet()
  }, [status])
  // After the error screen the application starts without the sheet.
  useEffect(() => closePlaySheet, [])

  return (
    <Suspense>
      {game && (
        <PlaySheet
          key={game}
          inPlace={path === place.path}
          game={game}
          onClose={closePlaySheet}
          onReopen={() => openPlaySheet(game)}
        />
      )}
    </Suspense>
  )
}
