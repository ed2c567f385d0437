import { useEffect, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import { FullWindowOverlay } from 'react-native-screens'
import type { WindowHostProps } from './WindowHost'

const FADE_MS = 250

/**
 * No `Modal` here: iOS presents one at a time from a screen, none while another comes or goes, and never tries
 * again. Overlays are plain views, stacked as they were opened. They also lie over the system's share sheet and
 * in-app browser, so close the window before opening those.
 */
export function WindowHost({ visible, inFront, onBack, children }: WindowHostProps) {
  const [gone, setGone] = useState(!visible)

  useEffect(() => {
    // A field below the window must not keep the keyboard.
    if (visible) return Keyboard.dismiss()
    const fading = setTimeout(() => setGone(true), FADE_MS)
    return () => clearTimeout(fading)
  }, [visible])

  if (gone) return null
  return (
    // Touches bubble along React's tree: none is to reach the screen that holds the window. The responder stands
    // outside the overlay, as a Modal's does, because iOS does not scroll inside a responder.
    <View onStartShouldSetResponder={() => true} style={styles.anchor}>
      <FullWindowOverlay unstable_accessibilityContainerViewIsModal={inFront}>
        <Animated.View
          aria-hidden={!inFront}
          onAccessibilityEscape={onBack}
          pointerEvents={visible ? 'auto' : 'none'}
          style={[StyleSheet.absoluteFill, visible ? fadeIn : fadeOut]}
        >
          {children}
        </Animated.View>
      </FullWindowOverlay>
    </View>
  )
}

const styles = StyleSheet.create({ anchor: { position: 'absolute' } })

const fadeIn = { animationName: css.keyframes({ from: { opacity: 0 } }), animationDuration: FADE_MS }

const fadeOut = {
  opacity: 0,
  animationName: css.keyframes({ from: { opacity: 1 } }),
  animationDuration: FADE_MS,
}
