export type RuleValue = boolean | number | string | null

/** A game's house rules as one JSON object, the way rooms, presets and practice setups keep them. */
export type GameRuleSet = { [rule: string]: RuleValue }

/** What the engines read of a room, so that a practice table or a test needs no whole room record. */
export type GameRoom = {
  id: string
  game: string
  targetPlayers: number
  seats: readonly { seatIndex: number }[]
  rules: GameRuleSet
}
