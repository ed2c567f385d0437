import { lazy, Suspense, useEffect } from 'react'
import { create } from 'zustand'
import { useAuth } from '@/core/auth'
import type { GameKey } from '@/model/games'

const PlaySheet = lazy(async () => ({ default: (await import('./PlaySheet')).PlaySheet }))

const usePlaySheet = create<{ game: GameKey | null }>(() => ({ game: null }))

export const openPlaySheet = (game: GameKey) => usePlaySheet.setState({ game })

const closePlaySheet = () => usePlaySheet.setState({ game: null })

/** Mounted at the root, so that a search outlives the button that opened it. */
export function PlaySheetHost() {
  const game = usePlaySheet(sheet => sheet.game)
  const { status } = useAuth()

  useEffect(() => {
    if (status === 'signedOut') closePlaySheet()
  }, [status])
  // After the error screen the application starts without the sheet.
  useEffect(() => closePlaySheet, [])

  return <Suspense>{game && <PlaySheet key={game} visible game={game} onClose={closePlaySheet} />}</Suspense>
}
