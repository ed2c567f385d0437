/*
 * Draws a seat with the shared `Avatar`, passing `avatarUrl` through two lookups of which at most
 * one finds a picture; if neither does, the initials show.
 */
import { Avatar } from '@/ui/controls/Avatar'
import { seatPictureUri, seatPortrait } from './seatPortrait'
import type { SeatView } from './seatView'

type Props = {
  seat: Pick<SeatView, 'name' | 'avatarColor' | 'avatarUrl' | 'isBot'>
  size: number
  active?: boolean
}

export function SeatAvatar({ seat, size, active }: Props) {
  return (
    <Avatar
      name={seat.name}
      color={seat.avatarColor}
      source={seatPortrait(seat.avatarUrl)}
      uri={seatPictureUri(seat.avatarUrl)}
      bot={seat.isBot}
      active={active}
      size={size}
    />
  )
}
