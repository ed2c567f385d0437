/*
 * Makes up a local room in the shape of an online one, so that a game can be played in it without
 * a server. The setup decides the number of seats and which bots fill them, while seat 0 goes to
 * the player. Neither clock nor chance plays a part.
 */
import type { GameKey } from '@/model/games'
import type { RoomSeat, RoomSummary } from '@/model/roomSummary'
import { assignBotRoster, botSeatIdentity, practicePartnerSeat } from './difficulty'
import type { PracticeSetup } from './practiceSetup'

/** Who sits at seat 0 of every practice table. */
export type PracticePlayer = {
  id: string
  displayName: string
  avatarColor: string
  avatarUrl: string | null
}

/**
 * Tied to assignBotRoster, which also keeps seat 0 for the human, and to the partner's seat 2
 * across from it.
 */
export const PRACTICE_PLAYER_SEAT = 0

const ROOM_ID = 'practice-room'
/** The same for every table: a room made again from the same setup must be equal. */
const LONG_AGO = '1970-01-01T00:00:00.000Z'

type PracticeTable = Pick<PracticeSetup, 'partnerBotIndex' | 'players' | 'rules'> & {
  game: GameKey
  player: PracticePlayer
}

/** The local room in which a game's engine runs: the player and bots all around. */
export function createPracticeRoom({
  game,
  partnerBotIndex,
  player,
  players,
  rules,
}: PracticeTable): RoomSummary {
  // Undefined unless four play belote or chkobba; a chosen partner is then ignored and the bots
  // sit in roster order.
  const partnerSeat = practicePartnerSeat(game, players)
  // Holds an identity for seat 0 too, which keeps list index and seat index equal. It is passed
  // over below.
  const bots = assignBotRoster({ partnerBotIndex, partnerSeat, players }).map(botSeatIdentity)
  return {
    id: ROOM_ID,
    code: 'SOLO',
    name: 'Practice',
    game,
    hostId: player.id,
    mode: 'friends',
    visibility: 'private',
    status: 'playing',
    endReason: null,
    fillAt: null,
    stakePoints: 0,
    minPlayers: players,
    maxPlayers: players,
    targetPlayers: players,
    rules,
    createdAt: LONG_AGO,
    updatedAt: LONG_AGO,
    seats: bots.map((bot, seatIndex) =>
      seatIndex === PRACTICE_PLAYER_SEAT
        ? {
            ...emptySeat(seatIndex),
            userId: player.id,
            displayName: player.displayName,
            avatarColor: player.avatarColor,
            avatarUrl: player.avatarUrl,
            controlMode: 'human',
          }
        : {
            ...emptySeat(seatIndex),
            userId: null,
            displayName: bot.name,
            avatarColor: bot.color,
            avatarUrl: bot.avatar,
            controlMode: 'bot',
          },
    ),
  }
}

/**
 * What player and bots have in common. Teams alternate, so of four seats 0 and 2 are together,
 * which puts the partner on the player's side.
 */
const emptySeat = (seatIndex: number) =>
  ({
    id: `practice-seat-${seatIndex}`,
    roomId: ROOM_ID,
    seatIndex,
    username: null,
    botReason: null,
    team: seatIndex % 2 === 0 ? 'nous' : 'houma',
    ready: true,
    joinedAt: LONG_AGO,
    controlChangedAt: LONG_AGO,
  }) satisfies Partial<RoomSeat>
