import { router } from 'expo-router'

// Each takes the table off the stack: nobody comes back to it by going back.
export const goHome = () => router.dismissTo('/home')
export const goLobby = () => router.dismissTo('/lobby')
export const goFriends = () => router.dismissTo('/friends')
