import type { GameActionRequest } from '@/online/actions/gameAction'
import type { UnoPlayerSnapshot } from '../playerSnapshot'
import type { W7aydaPlay } from '../table/useW7aydaIntents'

type Seen = Pick<UnoPlayerSnapshot, 'version'>

const about =
  (action: string) =>
  ({ version: matchVersion }: Seen): GameActionRequest => ({ action, body: { matchVersion } })

/** The requests for a player's moves, with the version of the match on screen. The room code is added on sending. */
export const w7aydaOnlineRequests = {
  play: ({ version: matchVersion }: Seen, payload: W7aydaPlay): GameActionRequest => ({
    action: 'play',
    body: { matchVersion, payload },
  }),
  respondDrawFour: ({ version: matchVersion }: Seen, challenge: boolean): GameActionRequest => ({
    action: 'respond-draw-four',
    body: { matchVersion, payload: { challenge } },
  }),
  draw: about('draw'),
  pass: about('pass'),
  catchCall: about('catch'),
  catchAsBot: about('catch-as-bot'),
  nextRound: about('next-round'),
}
