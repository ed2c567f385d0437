import {
  type DeviceSettings,
  type PendingStamps,
  pendingKeys,
  pickValues,
  readSettings,
  SETTING_KEYS,
  type SettingKey,
  type Settings,
} from './settingValues'

const columns: Record<SettingKey, string> = {
  theme: 'theme',
  felt: 'felt',
  cardNumerals: 'card_numerals',
  sound: 'sound',
  haptics: 'haptics',
  emotes: 'emotes',
  largeCards: 'large_cards',
  highContrastSuits: 'high_contrast_suits',
  reduceMotion: 'reduce_motion',
}

export const SETTINGS_COLUMNS = [...Object.values(columns), 'created_at', 'updated_at'].join(', ')

/** A player's row of settings. An untouched row was made with the account and never written since. */
export type AccountSettings = { settings: Settings; updatedAt: string | null; untouched: boolean }

const textOrNull = (value: unknown) => (typeof value === 'string' ? value : null)

export function accountFromRow(row: unknown, fallback: Settings): AccountSettings | null {
  if (typeof row !== 'object' || row === null) return null
  const record = row as Record<string, unknown>
  const updatedAt = textOrNull(record.updated_at)
  return {
    settings: settingsFromRow(record, fallback),
    updatedAt,
    untouched: updatedAt !== null && updatedAt === record.created_at,
  }
}

export const settingsFromRow = (row: Record<string, unknown>, fallback: Settings) =>
  readSettings(key => row[columns[key]], fallback)

/** The row to write. Settings that are not given keep their columns as they are. */
export function settingsWrite(userId: string, change: Partial<Settings>, now: Date) {
  const given = SETTING_KEYS.filter(key => change[key] !== undefined)
  const values = Object.fromEntries(given.map(key => [columns[key], change[key]]))
  return { user_id: userId, ...values, updated_at: now.toISOString() }
}

type Reconciliation = {
  userId: string
  device: DeviceSettings
  account: AccountSettings | null
  now: Date
}

/** Decides for every setting whether the device's value or the account's wins. */
export function reconcileSettings({ userId, device, account, now }: Reconciliation): DeviceSettings {
  return account && !account.untouched
    ? mergeWithAccount(userId, device, account)
    : offerToAccount(userId, device, account, now)
}

function mergeWithAccount(userId: string, device: DeviceSettings, account: AccountSettings): DeviceSettings {
  const lastSeen = device.synced?.userId === userId ? device.synced.values : {}
  const kept = pendingKeys(device.pending).filter(
    key =>
      device.settings[key] !== account.settings[key] &&
      (lastSeen[key] === account.settings[key] || isNewer(device.pending[key]!, account.updatedAt)),
  )
  return {
    settings: { ...account.settings, ...pickValues(device.settings, kept) },
    pending: pickStamps(device.pending, kept),
    synced: { userId, values: { ...account.settings } },
  }
}

/** An account that no phone has written to yet takes the device's settings. */
function offerToAccount(
  userId: string,
  device: DeviceSettings,
  account: AccountSettings | null,
  now: Date,
): DeviceSettings {
  const differing = SETTING_KEYS.filter(key => device.settings[key] !== account?.settings[key])
  const unstamped = Object.fromEntries(differing.map(key => [key, now.toISOString()]))
  return {
    settings: device.settings,
    pending: { ...unstamped, ...pickStamps(device.pending, differing) },
    synced: { userId, values: { ...account?.settings } },
  }
}

type Save = { userId: string; values: Partial<Settings>; stamps: PendingStamps }

/** After a save, what was changed again while it was under way is still pending. */
export function settleSave(device: DeviceSettings, save: Save): DeviceSettings {
  const open = pendingKeys(device.pending).filter(
    key => save.values[key] === undefined || device.pending[key] !== save.stamps[key],
  )
  const ofAnother = device.synced !== null && device.synced.userId !== save.userId
  return {
    settings: device.settings,
    pending: pickStamps(device.pending, open),
    synced: ofAnother
      ? device.synced
      : { userId: save.userId, values: { ...device.synced?.values, ...save.values } },
  }
}

/** The account has been read, and has every change that was made on this device. */
export const isSavedToAccount = ({ pending, synced }: Omit<DeviceSettings, 'settings'>, userId: string) =>
  synced?.userId === userId && pendingKeys(pending).length === 0

const pickStamps = (pending: PendingStamps, keys: SettingKey[]): PendingStamps =>
  Object.fromEntries(keys.filter(key => typeof pending[key] === 'string').map(key => [key, pending[key]]))

/** The backend writes more digits of a second than the device: both are compared in milliseconds. */
const milliseconds = (time: string | null) => Date.parse((time ?? '').replace(/(\.\d{3})\d+/, '$1'))

function isNewer(stamp: string, updatedAt: string | null) {
  const row = milliseconds(updatedAt)
  return Number.isNaN(row) || milliseconds(stamp) > row
}
