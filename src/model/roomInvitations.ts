/** Matchmade tables fill by themselves and take no invitations. */
export const canInviteToRoom = (room: { status: string; fillAt: string | null }): boolean =>
  room.status === 'waiting' && !room.fillAt
