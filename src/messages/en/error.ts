/**
 * English error texts for joining a room and playing in it. `error.generic` names no cause,
 * whereas `error.wrongGame` mentions Chkobba by name and so fits that game alone.
 */
export const enError = {
  'error.roomEnded': 'This table has already ended.',
  'error.configuration': 'The game service is not configured.',
  'error.invalidCode': 'Enter a valid room code.',
  'error.generic': 'Something went wrong. Try again.',
  'error.updateRequired': 'This version of Tarvelo is too old to play. Update the app to continue.',
  'error.roomUnavailable': 'That room is unavailable.',
  'error.wrongGame': 'That room is not a Chkobba table.',
  'error.sitFirst': 'Sit at the table first.',
  'error.playMove': 'Could not play that move. Try again.',
}
