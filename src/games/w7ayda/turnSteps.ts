/** What the seat in turn may do while no call window is open. */
export const unoPlaySteps = ['act', 'play_drawn_optional', 'play_drawn_required', 'draw4_response'] as const

/** In a call window nobody plays; the others may catch who missed the call. */
export const UNO_TURN_STEPS = [...unoPlaySteps, 'w7ayda_window'] as const
export type UnoTurnStep = (typeof UNO_TURN_STEPS)[number]
