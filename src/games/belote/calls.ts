import { beloteNumericCalls, type BeloteCall, type BeloteNumericCall } from './matchSchema'

/** The cards alone can bring 160 points; only the trump queen and king in the bidder's hand allow more. */
export const highestNumericCall = (holdsPair: boolean): BeloteNumericCall => (holdsPair ? 180 : 160)

/** The numeric calls that still beat the highest one, rising. */
export function getAvailableBeloteNumericCalls(
  highest: BeloteCall | null,
  holdsPair: boolean,
): BeloteNumericCall[] {
  if (highest === 'capot') return []
  return beloteNumericCalls.filter(call => call > (highest ?? 0) && call <= highestNumericCall(holdsPair))
}
