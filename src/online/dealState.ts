/** Who puts the cards on a table that has no match yet, as far as this player can see. */
export type DealState =
  | { kind: 'none' }
  /** This phone deals by itself, and tries until it has. */
  | { kind: 'auto' }
  /** `auto`: the phone also presses the button by itself a few times. */
  | { kind: 'button'; auto?: boolean }
  | { kind: 'host'; hostName: string | null }
