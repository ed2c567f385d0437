import { useSharedValue } from 'react-native-reanimated'

/** The one card that follows the finger. Its values live on the UI thread. */
export function useCardDrag() {
  const cardId = useSharedValue<string | null>(null)
  const x = useSharedValue(0)
  const y = useSharedValue(0)
  /** From 0 for a card at rest to 1. */
  const lift = useSharedValue(0)
  /** The latest touch became a drag. Browsers end that with a click on the card, which is no tap. */
  const ownsTouch = useSharedValue(false)
  return { cardId, x, y, lift, ownsTouch }
}

export type CardDrag = ReturnType<typeof useCardDrag>
