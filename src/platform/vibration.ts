/**
 * Answers yes unasked: a phone needs no touch beforehand.
 */
export const mayVibrate = () => true
