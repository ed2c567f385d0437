import type { RefObject } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

export type RestingPlace = { offset: number; viewportHeight: number; contentHeight: number }

type Handlers = {
  /** The guest starts to drag the list. */
  onTaken: () => void
  /** The list came to rest, or was let go. */
  onRest: (place: RestingPlace) => void
}

/** List props that tell the guest's drag from a programmatic scroll. A drag also dismisses the keyboard. */
export function useListTouch(_list: RefObject<unknown>, { onTaken, onRest }: Handlers) {
  const rest = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    onRest({
      offset: nativeEvent.contentOffset.y,
      viewportHeight: nativeEvent.layoutMeasurement.height,
      contentHeight: nativeEvent.contentSize.height,
    })
  return {
    keyboardDismissMode: 'on-drag' as const,
    onScrollBeginDrag: onTaken,
    onScrollEndDrag: rest,
    onMomentumScrollEnd: rest,
  }
}
