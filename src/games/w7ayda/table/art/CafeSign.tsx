import { Path } from 'react-native-svg'
import type { UnoCardKind } from '@/games/w7ayda/cards'

/** Each on 24 by 24 units: two hands changing places, a round, a card for everybody, a cup. */
const signs: Partial<Record<UnoCardKind, string>> = {
  baddel: 'M7 21V4M3 8L7 4L11 8M17 3V20M13 16L17 20L21 16',
  doura: 'M20 12A8 8 0 1 1 17.3 6L20 8.5M20 3.5V8.5H15',
  lamma: 'M3 8H13V22H3ZM8 8V5H17V18H13M12 5V2H21V15H17',
  kahwa:
    'M4 10H17V15A5 5 0 0 1 12 20H9A5 5 0 0 1 4 15ZM17 11H19A2.7 2.7 0 0 1 19 16.4H17M2 23H20M8 7Q6.5 5 8 3M13 7Q11.5 5 13 3',
}

/** What a café card does, in the corner that stays in sight in a hand. Other cards have none. */
export function CafeSign({ kind }: { kind: UnoCardKind }) {
  const sign = signs[kind]
  if (!sign) return null
  return (
    <Path
      d={sign}
      transform="translate(8 93)"
      fill="none"
      stroke="#f4c768"
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  )
}
