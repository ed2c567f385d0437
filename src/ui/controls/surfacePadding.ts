import type { ViewStyle } from 'react-native'

/** A padding that the style sets wins over the surface's own, side by side. */
export function surfacePadding(style: ViewStyle, own: ViewStyle['padding']) {
  const base = style.padding ?? own
  const vertical = style.paddingVertical ?? base
  const horizontal = style.paddingHorizontal ?? base
  return {
    paddingTop: style.paddingTop ?? vertical,
    paddingBottom: style.paddingBottom ?? vertical,
    paddingLeft: style.paddingLeft ?? style.paddingStart ?? horizontal,
    paddingRight: style.paddingRight ?? style.paddingEnd ?? horizontal,
  }
}
