import { browserTray, keepInTray } from './browserTray'
import type { Behavior, PermissionSnapshot, Tap } from './notifications'

/** The tray mutes a channel by its id alone. */
export async function createChannel() {}

export async function readPermission(): Promise<PermissionSnapshot> {
  const { permission } = browserTray.getState()
  return { status: permission, canAskAgain: permission !== 'denied' }
}

/** There is no second dialog: the player has just said yes to the application's own. */
export async function requestPermission() {
  if (browserTray.getState().permission === 'undetermined') keepInTray({ permission: 'granted' })
  return readPermission()
}

export async function readPushToken() {
  const token = browserTray.getState().token ?? crypto.randomUUID()
  keepInTray({ token })
  return token
}

/** A browser keeps its token for as long as its storage. */
export const onPushTokenChange = () => () => {}

export const setForegroundHandler = (decide: (data: unknown) => Behavior) => browserTray.setState({ decide })

export const onTap = (report: (tap: Tap) => void) =>
  browserTray.subscribe(({ tapped }) => tapped && report(tapped))

export const forgetLastTap = () => browserTray.setState({ tapped: null })
