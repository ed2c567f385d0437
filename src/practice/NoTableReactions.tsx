/*
 * Gives everything below it one fixed, disabled value for reactions, so a shared table needs no
 * special case for practice.
 */
import type { ReactNode } from 'react'
import { disabledTableReactions } from '@/reactions/tableReactions'
import { TableReactionsProvider } from '@/reactions/useTableReactions'

/** Bots get no reactions and no gifts. */
export function NoTableReactions({ children }: { children: ReactNode }) {
  return <TableReactionsProvider value={disabledTableReactions}>{children}</TableReactionsProvider>
}
