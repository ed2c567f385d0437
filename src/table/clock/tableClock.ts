import { createContext, use } from 'react'
import type { TableClock } from './turnClock'

const TableClockContext = createContext<TableClock>(Date.now)

/** Sets the clock of all turns under it. Give it one lasting function: a new one starts every clock anew. */
export const TableClockProvider = TableClockContext.Provider

export const useTableClock = () => use(TableClockContext)
