import { onlineManager } from '@tanstack/react-query'
import { useSyncExternalStore } from 'react'
import { toast } from './toast'

export const OFFLINE_PLAY_MESSAGE =
  'You are offline. Connect to the internet to play online, or practice against the bots.'

const subscribe = (changed: () => void) => onlineManager.subscribe(changed)

export const useOnline = () => useSyncExternalStore(subscribe, () => onlineManager.isOnline())

/** Guards an online action: refuses it with a toast while the device is offline. */
export function requireOnline(message = OFFLINE_PLAY_MESSAGE): boolean {
  const online = onlineManager.isOnline()
  if (!online) toast.error(message)
  return online
}
