import { useIsFocused } from 'expo-router'
import { useEffect } from 'react'
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { useAppActive } from '@/core/foreground'

type TableCover = {
  /** How many things lie over the table right now. */
  covers: number
  add: () => void
  remove: () => void
}

export const tableCover = createStore<TableCover>()(set => ({
  covers: 0,
  add: () => set(({ covers }) => ({ covers: covers + 1 })),
  remove: () => set(({ covers }) => ({ covers: Math.max(0, covers - 1) })),
}))

/**
 * Marks the table as covered while `covering`, which pauses a practice game and hides a result sheet. What covers a
 * table that was left behind does not cover the next one.
 */
export function useCoverTable(covering: boolean) {
  const covers = useIsFocused() && covering
  useEffect(() => {
    if (!covers) return
    tableCover.getState().add()
    return tableCover.getState().remove
  }, [covers])
}

/** The table can't be seen: another screen is in front, or something covers it. */
export function useTableHidden(): boolean {
  const focused = useIsFocused()
  const covered = useStore(tableCover, ({ covers }) => covers > 0)
  return !focused || covered
}

/** Time stands still at a practice table that is hidden, or whose player is in another app. */
export function useTablePaused(): boolean {
  const hidden = useTableHidden()
  const appActive = useAppActive()
  return hidden || !appActive
}
