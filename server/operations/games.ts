/*
 * Parses the game's name from the path and hands the request with its action to `answerAction`.
 */
import { answerAction, tableRequest } from '../play/actions'
import { gameKey } from '../progress/gameResults'
import { operation } from '../state/call'

export const gameOperations = {
  'POST /games/:game/:action': operation(tableRequest, (call, request, { game, action }) =>
    answerAction(call, gameKey.parse(game), action!, request),
  ),
}
