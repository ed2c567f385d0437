/*
 * Wraps the platform's notification calls. Channels come before any request for permission or
 * token; a permission that cannot be read becomes null, while a failed token read is left to the
 * caller.
 */
import {
  createChannel,
  readPermission,
  readPushToken,
  requestPermission,
  setForegroundHandler,
} from '@/platform/notifications'
import { foregroundBehavior, type ForegroundContext } from './foregroundRule'
import { NOTIFICATION_CHANNELS } from './pushKinds'

/**
 * Shared by all callers: a running or finished creation is reused, and a failed one is cleared so
 * that the next call tries again.
 */
let creation: Promise<unknown> | null = null

/** Android neither asks for the permission nor gives a token before a channel exists. Never fails. */
export async function ensureNotificationChannels() {
  creation ??= Promise.all(NOTIFICATION_CHANNELS.map(createChannel)).catch(() => (creation = null))
  await creation
}

export const readNotificationPermission = () => readPermission().catch(() => null)

export async function requestNotificationPermission() {
  await ensureNotificationChannels()
  return requestPermission().catch(readNotificationPermission)
}

export async function getPushToken() {
  await ensureNotificationChannels()
  return readPushToken()
}

/**
 * A function, so that the context is read when a notification arrives.
 */
export const installForegroundHandler = (context: () => ForegroundContext) =>
  setForegroundHandler(data => foregroundBehavior(data, context()))
