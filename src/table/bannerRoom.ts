import { createContext, use } from 'react'

const BannerRoomContext = createContext(0)

export const BannerRoomProvider = BannerRoomContext.Provider

/** How much of the table's lower end, from the window's edge, lies under a banner. */
export const useBannerRoom = () => use(BannerRoomContext)
