/** The player's choices, each with the values that it can take. The first one is the default. */
export const settingValues = {
  theme: ['auto', 'light', 'dark'],
  felt: ['olive', 'terracotta', 'sidibou', 'wood'],
  cardNumerals: ['standard', 'amazigh'],
  sound: [true, false],
  haptics: [true, false],
  emotes: [true, false],
  largeCards: [false, true],
  highContrastSuits: [false, true],
  reduceMotion: [false, true],
} as const

export type SettingKey = keyof typeof settingValues
export type Settings = { [Key in SettingKey]: (typeof settingValues)[Key][number] }

export const SETTING_KEYS = Object.keys(settingValues) as SettingKey[]

/** Reads each setting with the given function. What is no value of that setting gives the fallback's. */
export function readSettings(read: (key: SettingKey) => unknown, fallback: Settings): Settings {
  return Object.fromEntries(
    SETTING_KEYS.map(key => [key, isValueOf(key, read(key)) ? read(key) : fallback[key]]),
  ) as Settings
}

const isValueOf = (key: SettingKey, value: unknown) => settingValues[key].some(allowed => allowed === value)

export const defaultSettings = Object.fromEntries(
  SETTING_KEYS.map(key => [key, settingValues[key][0]]),
) as Settings

/** When each setting was last changed on this device without the account knowing, as ISO 8601 text. */
export type PendingStamps = Partial<Record<SettingKey, string>>

/** What the account of that player is known to hold. */
export type SyncedValues = { userId: string; values: Partial<Settings> }

export type DeviceSettings = { settings: Settings; pending: PendingStamps; synced: SyncedValues | null }

/** The keys that hold a stamp. */
export const pendingKeys = (pending: PendingStamps | null | undefined) =>
  SETTING_KEYS.filter(key => typeof pending?.[key] === 'string')

export const samePending = (one?: PendingStamps | null, other?: PendingStamps | null) => {
  const keys = pendingKeys(one)
  return keys.length === pendingKeys(other).length && keys.every(key => one?.[key] === other?.[key])
}

export const pickValues = (settings: Settings, keys: SettingKey[]) =>
  Object.fromEntries(keys.map(key => [key, settings[key]])) as Partial<Settings>

/** Stamps what the change really changes. A change that changes nothing gives back the very same stamps. */
export function markPending(
  pending: PendingStamps,
  current: Settings,
  change: Partial<Settings>,
  now: Date,
): PendingStamps {
  const changed = SETTING_KEYS.filter(key => change[key] !== undefined && change[key] !== current[key])
  if (changed.length === 0) return pending
  return { ...pending, ...Object.fromEntries(changed.map(key => [key, now.toISOString()])) }
}
