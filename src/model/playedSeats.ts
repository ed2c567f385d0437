export type SeatControl = {
  controlMode: 'human' | 'bot' | 'bot_pending'
  /** Why a bot sits there: to fill the table, or in place of a player who left. */
  botReason?: 'fill' | 'left' | null
}

/** Whether somebody still plays for this seat. A bot that filled the table counts as a player of its own. */
export const isPlayedSeat = ({ botReason, controlMode }: SeatControl): boolean =>
  controlMode === 'human' || botReason === 'fill'
