import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application'
import { Linking, Platform } from 'react-native'

/** The package that runs, as the phone knows it. */
export const installedApp = {
  platform: Platform.OS as string,
  versionCode: nativeBuildVersion,
  version: nativeApplicationVersion,
}

/** Hands a newer package, or its page in the store, to the phone. Fails when nothing there opens the link. */
export async function openUpdateLink(link: string) {
  await Linking.openURL(link)
}
