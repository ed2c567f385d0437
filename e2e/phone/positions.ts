import { position as chkobbaPosition } from '@/games/chkobba/testPosition'
import type { GameKey } from '@/model/games'
import { practiceKey, savedGame } from '../practiceGame'
import { createDisk } from './played/modules/disk'
import type { Phone } from './played/phone'

/** A phone that was closed in the middle of a practice game, and is opened at it again. */
export const resuming = (game: GameKey, match: object, players: number, rules = {}) => ({
  path: `/practice/${game}`,
  disk: createDisk({ [practiceKey(game)]: savedGame(match, { players, rules }) }),
})

/** Waits until the practice game that the phone keeps has left the player this many cards. */
export const holdsCards = (phone: Phone, game: GameKey, count: number) =>
  phone.until(`The hand never came to ${count} cards`, () => {
    const { match } = JSON.parse(phone.device.disk.storage.get(practiceKey(game))!)
    return match.hands[0].length === count
  })

export const untimedChkobba = (table: Parameters<typeof chkobbaPosition>[0]) =>
  chkobbaPosition({ ...table, turnDurationSeconds: null, turnExpiresAt: null })
