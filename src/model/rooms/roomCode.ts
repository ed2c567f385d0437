/*
 * Cleans and checks room codes and game names that come from typing or from a route, giving null
 * for what can't be one.
 */
import { firstParam, type RouteParam } from '@/core/routeParam'
import { type GameKey, isGameKey } from '../games'

/**
 * Has to agree with the upper bound in the pattern below, or a cut code could still be refused.
 */
const ROOM_CODE_MAX_LENGTH = 10

const roomCodePattern = /^[A-Z0-9]{4,10}$/

export const normalizeRoomCode = (text: string): string => text.replace(/\s/g, '').toUpperCase()

/** What the code field keeps of the text typed into it. */
export const sanitizeRoomCodeInput = (text: string): string =>
  text
    .toUpperCase()
    .replace(/[^A-Z0-9]/g, '')
    .slice(0, ROOM_CODE_MAX_LENGTH)

/**
 * Forgives case and spaces but not other signs: 'ab 12' passes as AB12, 'ab-12' does not.
 */
export const isRoomCodeLike = (text: string): boolean => roomCodePattern.test(normalizeRoomCode(text))

export function parseRoomParam(param: RouteParam): string | null {
  // After this clean-up the check below can fail only on fewer than four characters.
  const code = sanitizeRoomCodeInput(firstParam(param) ?? '')
  return isRoomCodeLike(code) ? code : null
}

export function parseGameParam(param: RouteParam): GameKey | null {
  const game = firstParam(param) ?? ''
  return isGameKey(game) ? game : null
}
