export type SeatControl = {
  controlMode: 'human' | 'bot' | 'bot_pending'
  /** Why a bot sits there: to fill the table, or in place of a player who left. */
  botReason?: 'fill' | 'left' | null
}

/** The seat's own player makes its moves, not a bot. */
export const isInControl = (seat?: SeatControl | null): boolean => seat?.controlMode === 'human'

/** A bot that filled the table. It is shown like a player, and always present. */
export const isFillBotSeat = (seat?: SeatControl | null): boolean => seat?.botReason === 'fill'

/** Whether somebody still plays for this seat. A bot that filled the table counts as a player of its own. */
export const isPlayedSeat = (seat: SeatControl): boolean => isInControl(seat) || isFillBotSeat(seat)

/** Whether players are told that a bot holds this seat. */
export const showsAsBot = (seat: SeatControl): boolean => !isPlayedSeat(seat)
