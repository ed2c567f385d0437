import { Linking } from 'react-native'

/** Opens a link in another app. Does nothing when no app handles it. */
export const openOutside = (link: string) => void Linking.openURL(link).catch(() => {})
