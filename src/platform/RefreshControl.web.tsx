/*
 * Draws a spinner disc over a scroll view that follows a downward pull and stays while a refresh
 * runs. The gesture watcher feeds the distance into state, from which the disc's place, opacity
 * and turn are derived on each render. Letting go clears that state, so afterwards only the
 * caller's `refreshing` keeps the disc in view.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native'
import { watchPulls } from './pullGesture.web'

const DISC = 40
/** How far down the finger goes for a refresh. The disc follows it at half its pace. */
const FULL_PULL = 110

/** Pull to refresh, for finger and mouse; react-native-web's does nothing. The ScrollView becomes its child. */
export function RefreshControl(props: RefreshControlProps) {
  const { refreshing, onRefresh, tintColor, progressViewOffset = 0, style, children } = props
  const frame = useRef(null)
  const [pulled, setPulled] = useState(0)

  const release = useEffectEvent((distance: number) => {
    setPulled(0)
    if (distance >= FULL_PULL && !refreshing) void onRefresh?.()
  })
  // Watching starts once, on mount. `release` is an effect event, so it still sees the latest
  // `refreshing` and `onRefresh`.
  useEffect(() => watchPulls(frame.current!, { onPull: setPulled, onRelease: far => release(far) }), [])

  const share = refreshing ? 1 : Math.min(1, pulled / FULL_PULL)
  // At share 0 the disc would sit just above the offset; a pull of 55 gives 0.5 and -12.5, a full
  // one 15.
  const top = progressViewOffset - DISC + (share * FULL_PULL) / 2
  return (
    <View ref={frame} style={style}>
      {children}
      {share > 0 && (
        <View aria-hidden={!refreshing} style={[styles.disc, { top, opacity: share }]}>
          <ActivityIndicator
            aria-label="Refreshing"
            animating={share === 1}
            hidesWhenStopped={false}
            color={tintColor}
            style={{ transform: [{ rotate: `${share}turn` }] }}
          />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    alignSelf: 'center',
    width: DISC,
    height: DISC,
    justifyContent: 'center',
    borderRadius: DISC / 2,
    backgroundColor: '#ffffff',
    boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.3)',
    pointerEvents: 'none',
  },
})
