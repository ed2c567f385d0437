import { Linking } from 'react-native'

/** Opens this app's page in the system's settings, where a refused permission can be given after all. */
export const openAppSettings = () => void Linking.openSettings().catch(() => {})
