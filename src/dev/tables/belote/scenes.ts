/*
 * Names belote's preview scenes and pairs each with the fixture that builds its match. Scenes that
 * other games have as well come from the shared helpers, and only the calls, the card turn and the
 * recap are written out here.
 */
import type { BeloteOnlineMatch } from '@/games/belote/online/liveMatch'
import { type GameScenes, reactionsScene, refusalScene, resultScene, waitingScene } from '../scenes'
import {
  previewBeloteBidTurn,
  previewBeloteCardTurn,
  previewBeloteContreWindow,
  previewBeloteRecap,
  previewBeloteRoom,
  previewBeloteRoundResult,
  previewBeloteWaitingTurn,
} from './fixtures'

/**
 * Seat 2 plays for nous, as the viewer at seat 0 does.
 */
const PARTNER_SEAT = 2

/**
 * The recap scene needs two matches in order: the finished round for 1.5 seconds, then round 4
 * with the same result and a higher version. The refusal scene uses the waiting fixture, where it
 * is seat 1's turn, so its message fits what the table shows.
 */
export const beloteScenes: GameScenes<BeloteOnlineMatch> = {
  room: previewBeloteRoom,
  tickMs: 15_000,
  scenes: [
    { id: 'bid', label: 'Your call', match: previewBeloteBidTurn },
    { id: 'contre', label: 'Contré out of turn (Simple)', match: previewBeloteContreWindow },
    { id: 'card', label: 'Your card', match: previewBeloteCardTurn },
    waitingScene(previewBeloteWaitingTurn),
    resultScene(previewBeloteRoundResult),
    {
      id: 'recap',
      label: 'Round result recapped after the deal',
      // The table recaps only a round that it has seen itself.
      prelude: { match: previewBeloteRoundResult, lastsMs: 1_500 },
      match: previewBeloteRecap,
    },
    refusalScene(previewBeloteWaitingTurn, { message: 'Wait for your card turn.' }),
    reactionsScene(previewBeloteCardTurn, PARTNER_SEAT),
  ],
}
