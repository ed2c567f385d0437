import { announceDailyPoints } from './notifications/pushes'
import { playUnattendedMatches } from './play/unattended'
import { awardPastWeeks } from './progress/weeks'
import { runQueue } from './rooms/matchmaking'
import { closeRoomsOfSilentHosts } from './rooms/rooms'
import { endSilentWatches } from './social/spectators'
import type { Call } from './state/call'

/** What the server does every second without being asked. Each chore is one transaction. */
export const chores: ((call: Call) => void)[] = [
  closeRoomsOfSilentHosts,
  endSilentWatches,
  runQueue,
  announceDailyPoints,
  playUnattendedMatches,
  awardPastWeeks,
]
