/*
 * Draws a panel that rises from the lower edge of a modal window over a dimmed backdrop.
 * Visibility belongs to the caller: a press on the backdrop, the close button or the back button
 * only calls `onClose`, and the sheet stays until `visible` changes. `Sheet` settles the window,
 * its spoken label and the ways to close it, then hands the rest to `Panel`, which lays out head,
 * scrolling body and footer in the colours of the tone.
 */
import type { ReactNode } from 'react'
import { KeyboardAvoidingView, Platform, Pressable, ScrollView, StyleSheet, View } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { t } from '@/messages'
import { column } from '@/ui/theme/column'
import { useTheme } from '@/ui/theme/theme'
import { Button } from './Button'
import { useMeantPress } from './doubleTap'
import { keyboardAvoidingBehavior, useKeyboardVisible } from './keyboard'
import { ModalWindow } from './ModalWindow'
import { Text } from './Text'

/** "table" for sheets over a game table. */
export type SheetTone = 'card' | 'table'

type Props = {
  visible: boolean
  /** Asked for by the backdrop, the close button and the back button; the caller then hides the sheet. */
  onClose: () => void
  description?: string
  /** Without it only the caller can close the sheet. */
  dismissable?: boolean
  tone?: SheetTone
  children?: ReactNode
  /** Stays in sight below a body that scrolls. */
  footer?: ReactNode
} & Name

/** The screen reader calls a sheet by its title. One that draws a heading of its own gives a label. */
type Name = { title: string; accessibilityLabel?: never } | { title?: string; accessibilityLabel: string }

export function Sheet({ visible, onClose, dismissable = true, ...panel }: Props) {
  // A label wins over the title, so a sheet given both is read out by its label while the title is
  // still drawn. `Name` demands at least one of the two.
  const label = panel.accessibilityLabel ?? panel.title
  const { colors } = useTheme()
  // The tap that opens a sheet may be the first half of a double tap, whose second touch lands on
  // the new backdrop. `isMeant` turns it down within 350 ms and 12 px of a touch counted for
  // another control; otherwise the sheet could close as soon as it opened.
  const isMeant = useMeantPress()
  const backdrop = [StyleSheet.absoluteFill, { backgroundColor: colors.overlay }]
  return (
    <ModalWindow visible={visible} label={label} onBack={dismissable ? onClose : undefined}>
      <KeyboardAvoidingView behavior={keyboardAvoidingBehavior} style={styles.window}>
        {dismissable ? (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('common.close')}
            // On Android it would take the control its clicks, which are all that a screen reader sends.
            tabIndex={Platform.OS === 'web' ? -1 : undefined}
            onPress={event => isMeant(event) && onClose()}
            style={backdrop}
          />
        ) : (
          <View aria-hidden style={backdrop} />
        )}
        <Panel {...panel} onClose={dismissable ? onClose : undefined} />
      </KeyboardAvoidingView>
    </ModalWindow>
  )
}

/**
 * Without `onClose` the panel draws no close button; `Sheet` leaves it out when `dismissable` is
 * false.
 */
type PanelProps = Pick<Props, 'title' | 'description' | 'tone' | 'children' | 'footer'> & {
  onClose?: () => void
}

function Panel({ title, description, tone = 'card', children, footer, onClose }: PanelProps) {
  const { colors, table, reduceMotion } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const onTable = tone === 'table'
  const line = onTable ? table.line : colors.line

  // The bottom inset is added only while the keyboard is hidden, since the container already makes
  // room for the keyboard: an inset of 34 gives a padding of 50, and 16 once the keyboard shows.
  // The description is part of the head, which needs a title or a close button to be drawn.
  return (
    <Animated.View
      accessibilityViewIsModal
      style={[
        styles.panel,
        { backgroundColor: onTable ? table.panelStrong : colors.card, borderColor: line },
        { paddingBottom: useKeyboardVisible() ? 16 : 16 + bottom },
        !reduceMotion && rise,
      ]}
    >
      <View style={[styles.grabber, { backgroundColor: line }]} />
      {(title !== undefined || onClose) && (
        <View style={styles.head}>
          <View style={styles.titles}>
            {title !== undefined && (
              <Text variant="title" tone={onTable ? 'table' : 'default'} accessibilityRole="header">
                {title}
              </Text>
            )}
            {description !== undefined && (
              <Text variant="small" tone={onTable ? 'tableMuted' : 'subtle'}>
                {description}
              </Text>
            )}
          </View>
          {onClose && (
            <Button
              size="sm"
              icon="close"
              variant={onTable ? 'felt' : 'soft'}
              accessibilityLabel={t('common.close')}
              onPress={onClose}
            />
          )}
        </View>
      )}
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        style={styles.body}
        contentContainerStyle={[styles.content, Boolean(footer) && styles.aboveFooter]}
      >
        {children}
      </ScrollView>
      {footer && <View style={[styles.footer, { borderTopColor: line }]}>{footer}</View>}
    </Animated.View>
  )
}

/**
 * The percentage is taken of the panel's own height, so the panel starts wholly below its resting
 * place however tall it is. Under reduced motion this style is left out and the panel appears in
 * place.
 */
const rise = {
  animationName: css.keyframes({
    from: { transform: [{ translateY: '100%' }] },
    to: { transform: [{ translateY: 0 }] },
  }),
  animationDuration: 260,
  animationTimingFunction: 'ease-out',
} as const

/**
 * The body may shrink but not grow. A short sheet is therefore as tall as its content, while one
 * that would pass 88% of the window keeps its head and footer whole and lets the body scroll.
 */
const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end' },
  panel: {
    ...column,
    maxHeight: '88%',
    flexShrink: 1,
    paddingTop: 8,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderTopLeftRadius: 26,
    borderTopRightRadius: 26,
    boxShadow: '0px -12px 40px rgba(0, 0, 0, 0.3)',
  },
  grabber: { alignSelf: 'center', width: 44, height: 5, marginBottom: 8, borderRadius: 3 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, paddingHorizontal: 20, paddingBottom: 8 },
  titles: { flex: 1, gap: 2 },
  body: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 14, paddingHorizontal: 20, paddingTop: 4 },
  aboveFooter: { paddingBottom: 12 },
  footer: { gap: 8, paddingHorizontal: 20, paddingTop: 12, borderTopWidth: 1 },
})
