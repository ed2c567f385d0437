import type { ThemeName } from './palettes'

const DARK_HOUR = 18
const LIGHT_HOUR = 6

/** "auto" follows the café's evening: dark from 18:00 to 06:00. */
export function resolveTheme(setting: ThemeName | 'auto', hour: number): ThemeName {
  if (setting !== 'auto') return setting
  return hour >= DARK_HOUR || hour < LIGHT_HOUR ? 'dark' : 'light'
}

/** Counted on the local clock, so a change to summer time moves it by the hour that the clock moves. */
export function msUntilNextThemeSwitch(now: Date): number {
  const next = new Date(now)
  const hour = now.getHours()
  if (hour < LIGHT_HOUR) next.setHours(LIGHT_HOUR, 0, 0, 0)
  else if (hour < DARK_HOUR) next.setHours(DARK_HOUR, 0, 0, 0)
  else next.setHours(24 + LIGHT_HOUR, 0, 0, 0)
  return next.getTime() - now.getTime()
}
