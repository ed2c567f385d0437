import * as Notifications from 'expo-notifications'

export type Channel = { id: string; name: string; description: string; importance: 'high' | 'default' }

/** `status` is "granted" when notifications are allowed. */
export type PermissionSnapshot = { status: string; canAskAgain: boolean }

export type Tap = { id: string; data: unknown }

export type Behavior = Notifications.NotificationBehavior

export async function createChannel({ id, name, description, importance }: Channel) {
  const { HIGH, DEFAULT } = Notifications.AndroidImportance
  await Notifications.setNotificationChannelAsync(id, {
    name,
    description,
    importance: importance === 'high' ? HIGH : DEFAULT,
  })
}

const snapshot = ({ status, canAskAgain }: PermissionSnapshot) => ({ status, canAskAgain })

export const readPermission = () => Notifications.getPermissionsAsync().then(snapshot)

export const requestPermission = () => Notifications.requestPermissionsAsync().then(snapshot)

/** The library takes the push service's project from the build's configuration. */
export const readPushToken = async () => (await Notifications.getExpoPushTokenAsync()).data

export function onPushTokenChange(changed: () => void): () => void {
  // Reading the token fires this listener too, so a repeat is ignored: it would loop for ever.
  let known: unknown
  try {
    const listener = Notifications.addPushTokenListener(({ data }) => {
      if (data === known) return
      known = data
      changed()
    })
    return () => listener.remove()
  } catch {
    // Expo Go on Android has no push, and so no token that could change.
    return () => {}
  }
}

/** Decides how a notification shows that arrives while the application is in front. */
export function setForegroundHandler(decide: (data: unknown) => Behavior) {
  Notifications.setNotificationHandler({
    handleNotification: async ({ request }) => decide(request.content.data),
  })
}

/** Reports the tap that launched the application, and every later one. The first may come twice. */
export function onTap(tapped: (tap: Tap) => void): () => void {
  const report = (response: Notifications.NotificationResponse | null) => {
    if (response?.actionIdentifier !== Notifications.DEFAULT_ACTION_IDENTIFIER) return
    const { identifier, content } = response.notification.request
    tapped({ id: identifier, data: content.data })
  }
  try {
    report(Notifications.getLastNotificationResponse())
  } catch {
    // The application then opens as if by its icon.
  }
  const listener = Notifications.addNotificationResponseReceivedListener(report)
  return () => listener.remove()
}

export function forgetLastTap() {
  try {
    Notifications.clearLastNotificationResponse()
  } catch {
    // A phone that can't forget a tap can't report it again either.
  }
}
