export type UnoRefusalCode = 'invalid_card' | 'not_your_turn' | 'invalid_action' | 'invalid_choice'

/** A move that the rules refuse. Its message is part of the protocol: screens find their own text by it. */
export class UnoRuleError extends Error {
  override readonly name = 'UnoRuleError'

  constructor(
    message: string,
    readonly code: UnoRefusalCode,
  ) {
    super(message)
  }
}
