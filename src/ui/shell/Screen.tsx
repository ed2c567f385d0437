import { useIsFocused } from 'expo-router'
import type { ComponentProps, ReactElement, ReactNode, Ref } from 'react'
import {
  KeyboardAvoidingView,
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { keyboardAvoidingBehavior } from '@/ui/controls/keyboard'
import { column } from '@/ui/theme/column'
import { useTheme } from '@/ui/theme/theme'

const SCROLL_REPORTS_MS = 100

type Props = {
  children?: ReactNode
  scroll?: boolean
  padding?: number
  gap?: number
  topInset?: boolean
  bottomInset?: boolean
  /** Stays above the content and keeps the status bar's inset itself. */
  header?: ReactElement
  footer?: ReactElement
  refreshControl?: ComponentProps<typeof ScrollView>['refreshControl']
  contentStyle?: StyleProp<ViewStyle>
  /** For a screen that brings its content back to the top. */
  scrollRef?: Ref<ScrollViewInstance>
  /** Told now and then while the content scrolls, and where it stops. */
  onScroll?: ComponentProps<typeof ScrollView>['onScroll']
}

export function Screen({
  children,
  scroll = true,
  padding = 16,
  gap = 16,
  topInset = true,
  bottomInset = false,
  header,
  footer,
  refreshControl,
  contentStyle,
  scrollRef,
  onScroll,
}: Props) {
  const { colors } = useTheme()
  const insets = useSafeAreaInsets()
  const focused = useIsFocused()
  const content = [
    column,
    {
      paddingHorizontal: padding,
      paddingTop: 8 + (topInset && !header ? insets.top : 0),
      paddingBottom: 24 + (bottomInset ? insets.bottom : 0),
      gap,
    },
    contentStyle,
  ]

  return (
    <KeyboardAvoidingView
      behavior={keyboardAvoidingBehavior}
      // A covered screen must not move for the keyboard of the one above it.
      enabled={focused}
      style={[styles.fill, { backgroundColor: colors.background }]}
    >
      {header}
      {scroll ? (
        <ScrollView
          ref={scrollRef}
          onScroll={onScroll}
          scrollEventThrottle={onScroll && SCROLL_REPORTS_MS}
          style={styles.fill}
          contentContainerStyle={content}
          keyboardShouldPersistTaps="handled"
          refreshControl={refreshControl}
        >
          {children}
        </ScrollView>
      ) : (
        <View style={[styles.fill, content]}>{children}</View>
      )}
      {footer}
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
