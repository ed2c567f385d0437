import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { restsOnPage } from './swipe'

export type Pages = { width: number; selected: number }

type ScrollEnd = NativeSyntheticEvent<NativeScrollEvent>

/** Scroller props that call `onSettled` with the offset at which a paged scroller comes to rest. */
export function useScrollSettled(_scroller: unknown, { width }: Pages, onSettled: (offset: number) => void) {
  const settle = ({ nativeEvent }: ScrollEnd) => {
    const offset = nativeEvent.contentOffset.x
    // A drag may have momentum left, and a slide that the next tap breaks off ends between two pages.
    if (restsOnPage(offset, width)) onSettled(offset)
  }
  return {
    onMomentumScrollEnd: settle,
    // A drag let go exactly on a page has no momentum that could end.
    onScrollEndDrag: settle,
  }
}
