import { createContext, use } from 'react'
import type { TableClock } from './turnClock'

const TableClockContext = createContext<TableClock>(Date.now)

/** Sets the time source of all turn clocks under it. Give it a stable function: a new one restarts every clock. */
export const TableClockProvider = TableClockContext.Provider

export const useTableClock = () => use(TableClockContext)
