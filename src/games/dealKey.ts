type Dealt = { id: string; createdAt?: string; roundNumber: number; dealerSeat: number }

/**
 * Differs for every deal, also after "New game" and for a round that is dealt again under its old number. As the `key`
 * of a hand it gives every card its deal animation, even one that the last hand held too.
 */
export const dealKeyOf = ({ createdAt = '', dealerSeat, id, roundNumber }: Dealt): string =>
  // A server may write the same time in two ways.
  [id, Date.parse(createdAt) || createdAt, roundNumber, dealerSeat].join(':')
