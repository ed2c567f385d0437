import type { GameKey } from './games'

const MIN_LENGTH = 2
const MAX_LENGTH = 48

const allowed = String.raw`\p{Script=Arabic}\p{Script=Latin}\p{N}\s'’ʼ-`
const roomNamePattern = new RegExp(`^[${allowed}]+$`, 'u')
const forbiddenRun = new RegExp(`[^${allowed}]+`, 'gu')

const englishNames: Record<GameKey, string> = {
  belote: 'Belote',
  chkobba: 'Chkobba',
  rami: 'Rami',
  w7ayda: 'W7ayda',
}

export const normalizeRoomName = (name: string): string => name.trim().replace(/\s+/g, ' ')

export function isValidRoomName(name: string): boolean {
  const normalized = normalizeRoomName(name)
  return (
    normalized.length >= MIN_LENGTH && normalized.length <= MAX_LENGTH && roomNamePattern.test(normalized)
  )
}

/** The name offered to a host: "Host’s Chkobba game", cut so that it is itself a valid room name. */
export function getDefaultRoomName(hostName: string, game: GameKey): string {
  const suffix = `’s ${englishNames[game]} game`
  // The cut may leave half a character behind, so what is left is cleaned once more.
  return (clean(clean(hostName).slice(0, MAX_LENGTH - suffix.length)) || 'Player') + suffix
}

const clean = (name: string) => normalizeRoomName(name.replace(forbiddenRun, ' '))
