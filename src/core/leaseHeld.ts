import { createContext, useContext } from 'react'

export const LeaseHeldContext = createContext(true)

/** Whether this phone holds the device lease. While it doesn't, background work is paused. */
export const useLeaseHeld = () => useContext(LeaseHeldContext)
