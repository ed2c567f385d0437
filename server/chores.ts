import type { Call } from './call'
import { runQueue } from './matchmaking'
import { playUnattendedMatches } from './play/unattended'
import { announceDailyPoints } from './pushes'
import { closeRoomsOfSilentHosts } from './rooms'
import { endSilentWatches } from './spectators'
import { awardPastWeeks } from './weeks'

/** What the server does every second without being asked. Each is done whole or not at all. */
export const chores: ((call: Call) => void)[] = [
  closeRoomsOfSilentHosts,
  endSilentWatches,
  runQueue,
  announceDailyPoints,
  playUnattendedMatches,
  awardPastWeeks,
]
