/*
 * Shows an embedded map page in a fixed-shape box with its credit line below. Two flags drive it,
 * and both only go from false to true: ready mounts the page after the opening delay, and failed
 * removes box and credit together. Until ready is set, the box already has its size and
 * background, so the layout doesn't jump when the map arrives.
 */
import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { openOutside } from '@/cafes/openOutside'
import { env } from '@/core/env'
import { EmbeddedPage } from '@/platform/EmbeddedPage'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { isStreetMapPage, STREET_MAP_CREDIT_URL } from './mapLinks'

/** A web view is slow to mount, so it waits for the page's opening animation. */
const OPENING_MS = 450

/** A map that takes no touches, so that the page scrolls over it. Hidden when it fails to load. */
export function StreetMapFrame({ src, title }: { src: string; title: string }) {
  const { colors } = useTheme()
  const [ready, setReady] = useState(false)
  const [failed, setFailed] = useState(false)

  // Clearing the timer on unmount keeps it from setting state for a page the guest has already
  // left.
  useEffect(() => {
    const opening = setTimeout(() => setReady(true), OPENING_MS)
    return () => clearTimeout(opening)
  }, [])

  if (failed) return null
  // The credit sits outside the box because the box takes no pointer events and is read out as a
  // single image; inside it, the link could be neither pressed nor reached.
  return (
    <View>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={title}
        style={[styles.box, { backgroundColor: colors.background2 }]}
      >
        {ready && (
          <EmbeddedPage
            url={src}
            referrer={`${env.siteUrl}/`}
            mayOpen={isStreetMapPage}
            onFailure={() => setFailed(true)}
          />
        )}
      </View>
      <StreetMapCredit />
    </View>
  )
}

/**
 * The © is hidden from screen readers here and spoken as part of the link's label instead. The hit
 * slop widens the touch area around the small caption.
 */
const StreetMapCredit = () => (
  <View style={styles.credit}>
    <Text aria-hidden variant="caption" tone="subtle">
      ©
    </Text>
    <Pressable
      accessibilityRole="link"
      accessibilityLabel="© OpenStreetMap contributors"
      hitSlop={14}
      onPress={() => openOutside(STREET_MAP_CREDIT_URL)}
    >
      <Text variant="caption" tone="subtle" style={styles.underlined}>
        OpenStreetMap contributors
      </Text>
    </Pressable>
  </View>
)

/**
 * The height follows the width at 4:3 until the box is 400 wide, where it reaches 300 and stops
 * growing.
 */
const styles = StyleSheet.create({
  box: { width: '100%', aspectRatio: 4 / 3, maxHeight: 300, overflow: 'hidden', pointerEvents: 'none' },
  credit: { flexDirection: 'row', justifyContent: 'flex-end', gap: 4, paddingTop: 6, paddingHorizontal: 16 },
  underlined: { textDecorationLine: 'underline' },
})
