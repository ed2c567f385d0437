import { createContext, useContext } from 'react'

export const LeaseHeldContext = createContext(true)

/** Whether this phone holds the device lease. While it doesn't, whatever runs in the background stands still. */
export const useLeaseHeld = () => useContext(LeaseHeldContext)
