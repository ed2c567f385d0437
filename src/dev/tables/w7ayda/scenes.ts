/*
 * Lists the w7ayda situations that the gallery offers, each with the fixture that draws it. The
 * shared helpers supply the common ones, and a spread changes a label or adds a field where this
 * game differs.
 */
import { W7AYDA_WINDOW_SECONDS } from '@/games/w7ayda/callWindow'
import type { UnoOnlineMatch } from '@/games/w7ayda/online/liveMatch'
import { previewOpponentId } from '../previewSeats'
import {
  dealScene,
  type GameScenes,
  reactionsScene,
  refusalScene,
  resultScene,
  waitingScene,
} from '../scenes'
import {
  previewW7aydaResult,
  previewW7aydaRoom,
  previewW7aydaTurn,
  previewW7aydaWaiting,
  previewW7aydaWindow,
} from './fixtures'

/**
 * The turns run for 25 or 18 seconds, so a tick of 10 renews them in time. The two result scenes
 * share one match, and only the room's `hostId` decides whether the viewer is host or guest.
 */
export const w7aydaScenes: GameScenes<UnoOnlineMatch> = {
  room: previewW7aydaRoom,
  tickMs: 10_000,
  scenes: [
    { id: 'turn', label: 'Your turn (tap the Wild for the color choice)', match: previewW7aydaTurn },
    waitingScene(previewW7aydaWaiting),
    {
      id: 'window',
      label: 'A missed W7ayda call to catch',
      match: previewW7aydaWindow,
      // The window opens again as it closes.
      tickMs: W7AYDA_WINDOW_SECONDS * 1000,
    },
    refusalScene(previewW7aydaTurn, { message: 'That card cannot be played now.' }),
    { ...resultScene(previewW7aydaResult), label: 'Round result, as the host' },
    {
      id: 'result-guest',
      label: 'Round result, waiting for the host',
      room: { ...previewW7aydaRoom, hostId: previewOpponentId },
      match: previewW7aydaResult,
    },
    { ...dealScene, otherSeat: 1 },
    reactionsScene(previewW7aydaTurn),
  ],
}
