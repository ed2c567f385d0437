import { operation } from '../call'
import { gameKey } from '../games'
import { answerAction, tableRequest } from '../play/actions'

export const gameOperations = {
  'POST /games/:game/:action': operation(tableRequest, (call, request, { game, action }) =>
    answerAction(call, gameKey.parse(game), action!, request),
  ),
}
