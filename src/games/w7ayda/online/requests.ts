import type { GameActionRequest } from '@/online/actions/gameAction'
import type { UnoPlayerSnapshot } from '../playerSnapshot'
import type { W7aydaPlay } from '../table/useW7aydaIntents'

type Seen = Pick<UnoPlayerSnapshot, 'version'>

const about =
  (action: string) =>
  ({ version: matchVersion }: Seen): GameActionRequest => ({ action, body: { matchVersion } })

/** What a player asks for, of the match as it is on screen. The table core adds which table it is. */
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
