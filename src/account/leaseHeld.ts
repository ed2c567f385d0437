import { createContext, useContext } from 'react'

export const LeaseHeldContext = createContext(true)

/** Whether the account plays on this phone. While it doesn't, whatever runs in the background stands still. */
export const useLeaseHeld = () => useContext(LeaseHeldContext)
