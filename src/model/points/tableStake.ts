import { t } from '@/messages'
import type { RoomSummary } from '../roomSummary'
import { formatPoints } from './formatPoints'

type StakedRoom = Pick<RoomSummary, 'stakePoints' | 'seats'>
type UserId = string | null | undefined

/** What the player has put up at this table; null for somebody without a seat. */
export function seatStakePoints(room: StakedRoom, userId: UserId): number | null {
  const seat = userId ? room.seats.find(taken => taken.userId === userId) : undefined
  return seat ? (seat.stakePoints ?? room.stakePoints) : null
}

export const viewerStake = (room: StakedRoom, userId: UserId): number =>
  seatStakePoints(room, userId) ?? room.stakePoints

/** Goes on showing the stake of a player whose seat is no longer there. */
export const rememberedStake = (remembered: number, room: StakedRoom, userId: UserId): number =>
  seatStakePoints(room, userId) ?? remembered

/** A seated player has paid already. While the balance is unknown, the server decides. */
export const canAffordSeat = (
  room: Pick<RoomSummary, 'stakePoints'>,
  { seated, gamePoints }: { seated: boolean; gamePoints: number | null },
): boolean => room.stakePoints === 0 || seated || gamePoints === null || gamePoints >= room.stakePoints

export const stakeBadge = (stake: number) => t('points.rankedBadge', { stake: formatPoints(stake) })

type OwnTable = { gameName: string; matchmade: boolean; name: string; stake: number }

/** Quick-match tables have no name worth showing: they go by their game and stake. */
export const ownTableName = ({ gameName, matchmade, name, stake }: OwnTable): string =>
  matchmade && stake !== 0 ? `${gameName} · ${stakeBadge(stake)}` : name

export function tableSubtitle(
  room: StakedRoom & Pick<RoomSummary, 'fillAt' | 'name'>,
  viewerId: UserId,
): string {
  const stake = room.fillAt && seatStakePoints(room, viewerId)
  return stake ? stakeBadge(stake) : room.name
}
