import { t } from '@/messages'
import { normalizeRoomCode } from '@/model/rooms/roomCode'

/** Leads to the lobby of the web site, with the code filled in. */
export const roomInviteUrl = (siteUrl: string, code: string): string =>
  `${siteUrl.replace(/\/+$/, '')}/lobby?room=${encodeURIComponent(normalizeRoomCode(code))}`

type Invite = { code: string; roomName: string; url: string }

/** What the system's share sheet passes on. The link is part of the text, so that no application drops it. */
export const inviteShareContent = ({ code, roomName, url }: Invite) => ({
  title: roomName,
  message: [t('lobby.invite'), `${roomName} · ${normalizeRoomCode(code)}`, url].join('\n'),
})
