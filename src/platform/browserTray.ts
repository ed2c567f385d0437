import { z } from 'zod'
import { createStore } from 'zustand/vanilla'
import type { Behavior, Tap } from './notifications'
import { readLocalJson } from './storedJson'

const TRAY_KEY = 'Tarvelo:browser-notifications'

export type TrayPermission = Kept['permission']

export type TrayMessage = Tap & { title: string; body: string; channelId: string }

const keptSchema = z.object({
  permission: z.enum(['granted', 'undetermined', 'denied']),
  token: z.string().nullable(),
  muted: z.array(z.string()),
})

type Kept = z.infer<typeof keptSchema>

type Tray = Kept & {
  banner: TrayMessage | null
  tapped: Tap | null
  settingsOpen: boolean
  decide: ((data: unknown) => Behavior) | null
}

const readKept = () => readLocalJson(TRAY_KEY, keptSchema.partial())

/**
 * What a phone's system keeps about notifications, played by the browser. They begin blocked, so that nobody who
 * only looks around is asked for them.
 */
export const browserTray = createStore<Tray>()(() => ({
  permission: 'denied',
  token: null,
  muted: [],
  ...readKept(),
  banner: null,
  tapped: null,
  settingsOpen: false,
  decide: null,
}))

export function keepInTray(change: Partial<Kept>) {
  browserTray.setState(change)
  const { permission, token, muted } = browserTray.getState()
  localStorage.setItem(TRAY_KEY, JSON.stringify({ permission, token, muted } satisfies Kept))
}

export function receiveInTray(message: TrayMessage) {
  const { permission, muted, decide } = browserTray.getState()
  if (permission !== 'granted' || muted.includes(message.channelId)) return
  if (document.hidden || decide?.(message.data).shouldShowBanner) browserTray.setState({ banner: message })
}

/** A phone comes back from its settings as from any other application, and screens then read their permissions. */
export function leaveSettings() {
  browserTray.setState({ settingsOpen: false })
  document.dispatchEvent(new Event('visibilitychange'))
}
