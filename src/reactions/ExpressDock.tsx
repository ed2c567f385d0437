/*
 * Puts a round button over the table that opens the sheet for reactions and gifts. The shared
 * table state says whether the viewer may send, and the placement hook says where the button sits.
 * The player's own reaction gets the same bottom and edge values, so it is placed in step with the
 * button. Whether the sheet is open is kept here, and the sheet asks to be closed through its
 * callback.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { t } from '@/messages'
import { Icon } from '@/ui/controls/Icon'
import { TimelyPressable } from '@/ui/controls/TimelyPressable'
import { haptic } from '@/ui/feedback/haptic'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import { ReactionArt } from './art/ReactionArt'
import { EXPRESS_BUTTON, EXPRESS_EDGE } from './expressGeometry'
import { useExpressPlacement } from './expressPlacement'
import { ExpressSheet } from './ExpressSheet'
import { OwnReaction } from './OwnReaction'
import { useTableReactions } from './useTableReactions'

/** The player's way to react and to send gifts: a button over the table, and what it opens. */
export function ExpressDock() {
  const { canSend, viewerSeat, registerDock } = useTableReactions()
  const { align, bottom } = useExpressPlacement()
  // The safe area inset is added to the margin, so that a notch or rounded corner on the right
  // does not cover the button.
  const edge = useSafeAreaInsets().right + EXPRESS_EDGE
  const [open, setOpen] = useState(false)
  // Seat 0 is a real seat, so the test is against null and not for a falsy value. It stands after
  // the hooks, which must run in the same order on each render.
  if (!canSend || viewerSeat === null) return null

  const atEnd = align === 'end'
  // The inner view is what the table registers as the dock. It is not collapsable, because Android
  // may otherwise flatten it away and leave nothing to measure.
  return (
    <>
      <OwnReaction dockBottom={bottom} endRight={atEnd ? edge : undefined} />
      <View style={[styles.place, { bottom }, atEnd ? { right: edge } : styles.centred]}>
        <View ref={registerDock} collapsable={false}>
          <ExpressButton
            onPress={() => {
              haptic('selection')
              setOpen(true)
            }}
          />
        </View>
      </View>
      <ExpressSheet visible={open} onClose={() => setOpen(false)} />
    </>
  )
}

function ExpressButton({ onPress }: { onPress: () => void }) {
  const { colors } = useTheme()
  return (
    <TimelyPressable
      accessibilityRole="button"
      accessibilityLabel={t('reactions.open')}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { borderColor: withAlpha(colors.gold, 0.7) },
        pressed && styles.pressed,
      ]}
    >
      <ReactionArt name="laugh" size={36} />
      <View style={[styles.badge, { backgroundColor: colors.primaryButton, borderColor: colors.cream }]}>
        <Icon name="gift" size={13} color={colors.cream} strokeWidth={2.4} />
      </View>
    </TimelyPressable>
  )
}

/**
 * The centred place spans the whole width, so box-none lets touches beside the button reach the
 * table below. The badge hangs 5 points over the button's corner.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', zIndex: 40 },
  centred: { left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
  button: {
    width: EXPRESS_BUTTON,
    height: EXPRESS_BUTTON,
    borderRadius: EXPRESS_BUTTON / 2,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fbf3e4',
    boxShadow: '0px 8px 18px rgba(20, 10, 4, 0.4)',
  },
  pressed: { transform: [{ scale: 0.94 }] },
  badge: {
    position: 'absolute',
    right: -5,
    bottom: -5,
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
