/*
 * Supplies the wording of an online table: failed loads, waiting, the ways a table ends, and the
 * state of the connection. Some texts come from the message catalogue through `t`, others are
 * written out here. Constants look theirs up once, when the module loads, while the functions that
 * build a copy do so at each call. The two functions for an ended table choose by reason, one for
 * a player sent home and one for somebody arriving late.
 */
import type { RealtimeStatus } from '@/core/topicRegistry'
import { type MessageKey, t } from '@/messages'
import type { RoomEndReason } from '@/model/roomSummary'

type Copy = { title: string; description: string }

const checkConnection = 'Check your connection, then try again.'

export const loadFailedCopy: Copy = { title: 'Could not load this table', description: checkConnection }
export const snapshotFailedCopy: Copy = { title: 'Could not load the match', description: checkConnection }
export const spectateUnsupportedCopy: Copy = {
  title: 'Watching is only available for Chkobba',
  description: "You can watch a friend's Chkobba table from Friends.",
}
export const spectateEndedCopy: Copy = {
  title: t('friends.spectateUnavailable'),
  description: 'Ask your friend again from Friends while their match is still running.',
}

export const dealingMessage = 'Dealing the cards…'
export const waitingForCardsMessage = 'Waiting for the cards to be dealt.'
export const leavingMessage = 'Leaving the table…'
export const timeoutRefusedMessage = 'Time ran out, but the server could not play this turn for you.'

/**
 * An empty name falls back as well as a missing one, which `??` would not do: '' gives "Waiting
 * for the host to deal the cards."
 */
export const waitingForHostMessage = (hostName?: string | null) =>
  `Waiting for ${hostName || 'the host'} to deal the cards.`

export const watchingSubtitle = (name: string) => `Watching ${name}`

const fromCatalogue = (title: MessageKey, description: MessageKey): Copy => ({
  title: t(title),
  description: t(description),
})

/**
 * Shared by both functions below, so these two cases return the same object at each call.
 */
const gameOver = fromCatalogue('table.gameOverTitle', 'table.gameOverDescription')
const abandoned = fromCatalogue('table.abandonedTitle', 'table.abandonedDescription')

/** For a player whom the end of the table sends home. */
export function forcedExitCopy(reason: Exclude<RoomEndReason, 'completed'>, matchmade = false): Copy {
  // Goes before the reason: a matchmade table that ended with 'host_closed' still reads as game
  // over.
  if (matchmade) return gameOver
  // Without a default, a reason newly added to `RoomEndReason` leaves a path with no return, which
  // TypeScript reports under strict null checks.
  switch (reason) {
    case 'host_closed':
      return fromCatalogue('table.hostClosedTitle', 'table.hostClosedDescription')
    case 'abandoned':
      return abandoned
    case 'player_left':
      return fromCatalogue('table.playerLeftTitle', 'table.playerLeftDescription')
  }
}

/** For somebody who opens a table that has already ended. */
export function overCopy(reason?: RoomEndReason | null, matchmade = false): Copy {
  if (matchmade) return gameOver
  switch (reason) {
    case 'host_closed':
      // Shares its title with `forcedExitCopy`, but has a description of its own.
      return fromCatalogue('table.hostClosedTitle', 'table.closedAfterHostDisconnect')
    case 'abandoned':
      return abandoned
    case 'player_left':
      return {
        title: t('table.playerLeftTitle'),
        description: 'This game could not continue after a player left.',
      }
    case 'completed':
      return {
        title: 'This table is over',
        description: 'The match has finished. Start a new table from the lobby.',
      }
    // Takes null and undefined too, so a table whose reason is not known still gets a text.
    default:
      return { title: 'This table has closed', description: t('error.roomEnded') }
  }
}

/**
 * Reads `connections`, which is declared further down. That works because the lookup waits for a
 * call; calling this while the module is still loading would throw.
 */
export const connectionCopy = (status: RealtimeStatus) => connections[status]

const connections: Record<RealtimeStatus, { label: string; accessibilityLabel: string }> = {
  live: { label: 'Live', accessibilityLabel: t('friends.realtimeLive') },
  connecting: { label: 'Connecting', accessibilityLabel: t('friends.realtimeConnecting') },
  offline: { label: t('friends.offline'), accessibilityLabel: t('friends.realtimeOffline') },
}
