/*
 * Draws a text input in a bordered well, with a label above it and an error or a hint below. Focus
 * and the revealing of a secret are kept here, while the text itself stays with the caller through
 * the usual TextInput props. Focus and error together decide the border, and the eye button
 * switches between hidden and readable text.
 */
import { type ComponentProps, type ReactNode, useState } from 'react'
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native'
import { useSaidOnIos } from '@/ui/feedback/announce'
import { withAlpha } from '@/ui/theme/colors'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import { Icon, type IconName } from './Icon'

/**
 * Shared by label, input and message, so that they stop growing at the same system text size and
 * stay in proportion.
 */
const FONT_SCALE_CAP = 1.3

type Props = ComponentProps<typeof TextInput> & {
  label?: string
  hint?: string
  /** Takes the hint's place and colours the border. */
  error?: string
  icon?: IconName
  /** A secret that the player can look at with the eye button. */
  revealable?: boolean
  /**
   * Drawn inside the well, after the eye button if there is one.
   */
  trailing?: ReactNode
}

export function Field({
  label,
  hint,
  error,
  icon,
  revealable = false,
  trailing,
  secureTextEntry,
  style,
  onFocus,
  onBlur,
  ...input
}: Props) {
  // Renamed because the theme's name serves here just to choose the well's background.
  const { name: theme, colors } = useTheme()
  const [focused, setFocused] = useState(false)
  // Starts hidden each time the field is mounted. It matters only with revealable, which then
  // decides about the hiding in place of the caller's secureTextEntry.
  const [revealed, setRevealed] = useState(false)
  // The live region on the message below works on Android alone, so iOS needs this way to have the
  // error spoken. As a hook it must run on each render, with or without an error.
  useSaidOnIos(error)
  // An error wins over focus: a focused field with an error keeps the destructive border, though
  // the soft ring around the well still shows.
  const border = error ? colors.destructive : focused ? colors.ring : colors.input

  // In the TextInput, the props before the spread are defaults that a caller can replace, the
  // label included. Those after it are fixed here: secureTextEntry has to follow the eye button,
  // and the caller's style is merged with the field's own. Empty strings for label, error and hint
  // draw nothing, and an empty error lets the hint show.
  return (
    <View style={styles.column}>
      {label ? (
        <Text maxFontSizeMultiplier={FONT_SCALE_CAP} style={[styles.label, { color: colors.foreground }]}>
          {label}
        </Text>
      ) : null}
      <View
        style={[
          styles.well,
          { backgroundColor: theme === 'dark' ? colors.background2 : colors.card, borderColor: border },
          focused && { boxShadow: `0px 0px 0px 3px ${withAlpha(colors.ring, 0.25)}` },
        ]}
      >
        {icon && (
          <View style={styles.icon}>
            <Icon name={icon} size={18} color={colors.subtle} />
          </View>
        )}
        <TextInput
          accessibilityLabel={label}
          maxFontSizeMultiplier={FONT_SCALE_CAP}
          placeholderTextColor={colors.mutedForeground}
          selectionColor={colors.gold}
          cursorColor={colors.gold}
          // A field of several lines grows instead: iOS brings it above the keyboard only if it doesn't scroll itself.
          scrollEnabled={false}
          {...input}
          secureTextEntry={revealable ? !revealed : secureTextEntry}
          style={[styles.input, !input.multiline && styles.oneLine, { color: colors.foreground }, style]}
          onFocus={event => {
            // The caller's onFocus was taken out of the spread props, so it has to be passed on
            // here after the field's own state is set.
            setFocused(true)
            onFocus?.(event)
          }}
          onBlur={event => {
            // Clears the ring first, then tells the caller, in the same way as for focus.
            setFocused(false)
            onBlur?.(event)
          }}
        />
        {revealable && <EyeButton revealed={revealed} onPress={() => setRevealed(!revealed)} />}
        {trailing}
      </View>
      {error ? (
        <Text
          accessibilityLiveRegion="polite"
          maxFontSizeMultiplier={FONT_SCALE_CAP}
          style={[styles.message, { color: colors.destructive }]}
        >
          {error}
        </Text>
      ) : hint ? (
        <Text maxFontSizeMultiplier={FONT_SCALE_CAP} style={[styles.message, { color: colors.subtle }]}>
          {hint}
        </Text>
      ) : null}
    </View>
  )
}

/**
 * The label names what a press will do, not the present state, and the icon follows it. The icon
 * of 18 with a hitSlop of 13 on each side gives a touch area of 18 + 13 + 13 = 44.
 */
function EyeButton({ revealed, onPress }: { revealed: boolean; onPress: () => void }) {
  const { colors } = useTheme()
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={revealed ? 'Hide password' : 'Show password'}
      hitSlop={13}
      onPress={onPress}
    >
      <Icon name={revealed ? 'eyeOff' : 'eye'} size={18} color={colors.subtle} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  column: { gap: 6 },
  label: { fontFamily: fonts.bodyBold, fontSize: 13 },
  well: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingHorizontal: 14,
    borderRadius: 14,
    borderWidth: 1,
  },
  icon: { flexShrink: 0 },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 46,
    fontFamily: fonts.bodyMedium,
    fontSize: 15,
    // The field's border shows the focus; the browser's own outline would stand inside it.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  // An Arabic name must not turn "…’s Chkobba game" round.
  oneLine: { writingDirection: 'ltr' },
  message: { fontFamily: fonts.bodyMedium, fontSize: 12.5 },
})
