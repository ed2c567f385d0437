/*
 * Lists the chkobba preview's scenes: turns, connection and server trouble, watching, reactions,
 * and the deal card in its several forms. A scene mostly pairs an id and a label with a function
 * that builds its match from the room and the time. The deal card's scenes have no match at all,
 * and so are typed to fit any game.
 */
import { ApiError } from '@/core/apiError'
import type { ChkobbaOnlineMatch } from '@/games/chkobba/online/liveMatch'
import { actionErrorMessage } from '@/online/actions/gameAction'
import { previewTableRoom } from '../previewRoom'
import { people } from '../previewSeats'
import {
  botScene,
  dealScene,
  type GameScenes,
  reactionsScene,
  refusalScene,
  resultScene,
  type TableScene,
  waitingScene,
} from '../scenes'
import { previewChkobbaMatch, previewChkobbaResult, previewChkobbaWaiting } from './fixtures'
import { previewSpectators, previewWatchRequest, unnamedWatchedRoom, watchedRoom } from './watchFixtures'

/**
 * Made once and shared, so the bot scene changes the same room that the other scenes play in.
 */
const room = previewTableRoom()
/**
 * The two watching scenes spread this and differ only in their room, one with the players' names
 * and one before they arrive. A field that both need belongs here.
 */
const watching = { match: previewChkobbaWaiting, watch: previewWatchRequest }

/**
 * Built by hand with the code and status of a server that lacks the call, so the scene needs no
 * request to fail.
 */
const notDeployed = new ApiError({
  code: 'NOT_DEPLOYED',
  status: 404,
  message: 'This needs a newer version of the Tarvelo server.',
})

/**
 * Most scenes reuse the waiting match and add one thing to it: 'offline' changes only the
 * connection, and 'watch-request' only adds the people who ask to watch. dealScene is spread
 * first, so that otherSeat adds to it.
 */
export const chkobbaScenes: GameScenes<ChkobbaOnlineMatch> = {
  room,
  tickMs: 10_000,
  keepsErrors: true,
  scenes: [
    { id: 'turn', label: 'Your turn', match: previewChkobbaMatch },
    waitingScene(previewChkobbaWaiting),
    botScene(previewChkobbaWaiting, room),
    { id: 'offline', label: 'Connection offline', match: previewChkobbaWaiting, realtime: 'offline' },
    refusalScene(previewChkobbaMatch, { messageKey: 'chkobba.tableChanged' }),
    resultScene(previewChkobbaResult),
    { id: 'spectator', label: 'Watching a friend', ...watching, room: watchedRoom },
    {
      id: 'spectator-unnamed',
      label: 'Watching, before the seat names update',
      ...watching,
      room: unnamedWatchedRoom,
    },
    {
      id: 'watch-request',
      label: 'A friend asks to watch',
      match: previewChkobbaWaiting,
      spectators: previewSpectators,
    },
    { ...dealScene, otherSeat: 1 },
    reactionsScene(previewChkobbaWaiting),
    {
      id: 'not-deployed',
      label: 'Server not updated',
      match: previewChkobbaMatch,
      // A function, so the text is worked out when the scene asks for it and not while this module
      // loads.
      error: () => actionErrorMessage(notDeployed),
    },
  ],
}

/** The other faces of the deal card, which are the same in every game. */
export const dealCardScenes: TableScene<never>[] = [
  { id: 'deal-auto', label: 'This phone deals by itself', match: null, deal: { kind: 'auto' } },
  {
    id: 'deal-host',
    label: 'The host deals',
    match: null,
    deal: { kind: 'host', hostName: people.opponent.displayName },
  },
  { id: 'deal-none', label: 'Somebody else deals', match: null, deal: { kind: 'none' } },
  { id: 'deal-failed', label: 'The match could not be loaded', match: null, loadFailed: true },
]
