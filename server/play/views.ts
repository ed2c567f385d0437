type Hands<Card> = Record<string, Card[]>

/** The hands as the seat may see them. */
export const ownHand = <Card>(hands: Hands<Card>, seatIndex: number): Hands<Card> => ({
  [seatIndex]: hands[seatIndex],
})

export const countCards = (hands: Hands<unknown>): Record<string, number> =>
  Object.fromEntries(Object.entries(hands).map(([seat, cards]) => [seat, cards.length]))

/** Renames the top-level fields as in a database row. Nested names stay as they are. */
export const snakeCase = (view: object): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(view).map(([name, value]) => [
      name.replace(/[A-Z]/g, letter => `_${letter.toLowerCase()}`),
      value,
    ]),
  )
