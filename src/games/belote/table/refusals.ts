import { type MessageKey, t } from '@/messages'

/** Engine and server refuse with the same sentences; these are the message keys that players read instead. */
const refusals: Record<string, MessageKey> = {
  'Accept or announce Surcontré.': 'belote.error.contreAnswer',
  'Belote needs four occupied seats.': 'belote.error.seatsNeeded',
  'Belote room not found.': 'error.roomUnavailable',
  'Calls of 170 or 180 require D+R in the chosen trump suit.': 'belote.error.declarationRequired',
  'Choose a call and trump suit.': 'belote.error.chooseCall',
  'Choose a card to play.': 'belote.error.chooseCard',
  'Choose a valid auction action.': 'belote.error.invalidAuction',
  'Contré requires an opposing contract.': 'belote.error.contreNeedsOpponent',
  'Could not start Belote.': 'belote.error.startFailed',
  'Could not update the Belote table.': 'error.playMove',
  'Invalid Belote round.': 'belote.error.roundIncomplete',
  'Invalid room code.': 'error.invalidCode',
  'Invalid timeout.': 'error.generic',
  'No contract is available.': 'belote.error.noContract',
  'Only the contract team can answer Contré.': 'belote.error.contreTeam',
  'Start the Belote match first.': 'belote.error.startFirst',
  'That card is not in your hand.': 'belote.error.cardMissing',
  'That card is not legal for this trick.': 'belote.error.illegalCard',
  'The Belote room rules are invalid.': 'belote.error.rulesInvalid',
  'The auction is already closed.': 'belote.error.auctionClosed',
  'The bot is holding your seat. Take control first.': 'table.botTakeControlFirst',
  'The call must beat the current contract.': 'belote.error.callTooLow',
  'The game server is not configured.': 'error.configuration',
  'There is no Contré to answer.': 'belote.error.noContre',
  'This Belote round is not accepting cards.': 'belote.error.notAcceptingCards',
  'This Belote round is not complete.': 'belote.error.roundIncomplete',
  'This is not a Belote room.': 'belote.error.wrongGame',
  'This room is not playing.': 'error.roomEnded',
  'Wait for your auction turn.': 'belote.error.auctionTurn',
  'Wait for your card turn.': 'belote.error.cardTurn',
  'You are not seated here.': 'error.sitFirst',
}

/** A refusal without a message key is shown as it came. */
export const beloteRefusal = (message: string): string =>
  Object.hasOwn(refusals, message) ? t(refusals[message]) : message
