/*
 * Pairs each rami fixture with the id and label under which the gallery opens it. Scenes that
 * other games have too come from the shared helpers, and the rest are written out here. A scene
 * without a room of its own is played in the room for two.
 */
import type { RamiMatch } from '@/games/rami/match'
import {
  botScene,
  dealScene,
  type GameScenes,
  reactionsScene,
  refusalScene,
  resultScene,
  waitingScene,
} from '../scenes'
import {
  ramiPreviewArranging,
  ramiPreviewMatch,
  ramiPreviewResult,
  ramiPreviewRoom,
  ramiPreviewTafdhilClose,
  ramiPreviewTafdhilResult,
  ramiPreviewTrioRoom,
  ramiPreviewWaiting,
} from './fixtures'

/**
 * The running turns end 45 seconds after `now`, well beyond the tick of 10. The label after
 * `refusalScene` replaces the shared one.
 */
export const ramiScenes: GameScenes<RamiMatch> = {
  room: ramiPreviewRoom,
  tickMs: 10_000,
  scenes: [
    { id: 'draw', label: 'Your turn to draw', match: ramiPreviewMatch },
    { id: 'arrange', label: 'Your turn to arrange a meld', match: ramiPreviewArranging },
    waitingScene(ramiPreviewWaiting),
    resultScene(ramiPreviewResult),
    {
      id: 'tafdhil',
      label: 'Close with two Jokers (Bel tafdhil)',
      room: ramiPreviewTrioRoom,
      match: ramiPreviewTafdhilClose,
    },
    {
      id: 'tafdhilResult',
      label: 'Round result with Bel tafdhil',
      room: ramiPreviewTrioRoom,
      match: ramiPreviewTafdhilResult,
    },
    {
      ...refusalScene(ramiPreviewArranging, { message: 'Your first meld needs 51 points.' }),
      label: 'A refused turn',
    },
    botScene(ramiPreviewResult, ramiPreviewRoom),
    dealScene,
    reactionsScene(ramiPreviewArranging),
  ],
}
