import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { restsOnPage } from './swipe'

export type Pages = { width: number; selected: number }

type ScrollEnd = NativeSyntheticEvent<NativeScrollEvent>

/** Scroller props that call `onSettled` with the offset at which a paged scroller comes to rest. */
export function useScrollSettled(_scroller: unknown, { width }: Pages, onSettled: (offset: number) => void) {
  return {
    onMomentumScrollEnd: ({ nativeEvent }: ScrollEnd) => onSettled(nativeEvent.contentOffset.x),
    // A drag let go exactly on a page has no momentum that could end.
    onScrollEndDrag: ({ nativeEvent }: ScrollEnd) => {
      const offset = nativeEvent.contentOffset.x
      if (restsOnPage(offset, width)) onSettled(offset)
    },
  }
}
