import type { PermissionSnapshot } from '@/platform/notifications'

export type NotificationChoice = 'unset' | 'on' | 'off'

export const isPhonePlatform = (platform: string) => platform === 'android' || platform === 'ios'

/** A phone that grants notifications without asking gets them until the player says no. */
export const notificationsAllowed = (choice: NotificationChoice, permission: PermissionSnapshot | null) =>
  permission?.status === 'granted' && choice !== 'off'

/** What it takes to turn notifications on. */
export function enableStep(permission: PermissionSnapshot | null) {
  if (permission?.status === 'granted') return 'register'
  return permission && !permission.canAskAgain ? 'open-settings' : 'request'
}

export type ExplainInput = {
  platform: string
  signedIn: boolean
  leaseHeld: boolean
  active: boolean
  firstLaunch: boolean | null
  choice: NotificationChoice
  permission: PermissionSnapshot | null
  route: string
  otherPrompt: boolean
}

/** The question waits for a player who has come back, and for a quiet moment on the home tab. */
export function shouldExplainNotifications(input: ExplainInput): boolean {
  const { platform, signedIn, leaseHeld, active, firstLaunch, choice, permission, route, otherPrompt } = input
  const atLeisure = signedIn && leaseHeld && active && !otherPrompt && route === '(tabs)/home'
  const unanswered = choice === 'unset' && permission !== null && enableStep(permission) === 'request'
  return isPhonePlatform(platform) && firstLaunch === false && unanswered && atLeisure
}
