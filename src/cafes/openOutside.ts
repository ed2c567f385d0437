import { Linking } from 'react-native'

/** Hands a link to the system. A phone that has no app for it does nothing. */
export const openOutside = (link: string) => void Linking.openURL(link).catch(() => {})
