import { Directory, Paths } from 'expo-file-system'
import { Image } from 'expo-image'

/** Bytes that downloaded pictures take on the phone, or null when the app has no cache folder. */
export function measureImageDiskCache(): number | null {
  if (!Paths.cache.uri) return null
  const folder = new Directory(Paths.cache, 'image_manager_disk_cache')
  return folder.exists ? folder.size : 0
}

export const clearImageDiskCache = () => Image.clearDiskCache()
