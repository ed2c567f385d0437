import { announceDailyPoints } from './notifications/pushes'
import { playUnattendedMatches } from './play/unattended'
import { awardPastWeeks } from './progress/weeks'
import { runQueue } from './rooms/matchmaking'
import { closeRoomsOfSilentHosts } from './rooms/rooms'
import { endSilentWatches } from './social/spectators'
import type { Call } from './state/call'

/** What the server does every second without being asked. Each is done whole or not at all. */
export const chores: ((call: Call) => void)[] = [
  closeRoomsOfSilentHosts,
  endSilentWatches,
  runQueue,
  announceDailyPoints,
  playUnattendedMatches,
  awardPastWeeks,
]
