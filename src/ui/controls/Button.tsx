/*
 * Draws a pressable button from two tables: looks gives the colours of a variant under the current
 * theme, sizes gives the measures. A label, an icon, custom children and an icon at the end can be
 * combined, and while loading a spinner stands in the leading icon's place. A press first plays
 * the haptic and then calls the caller's handler; a disabled or loading button takes no presses.
 */
import type { ComponentProps, ReactNode } from 'react'
import { ActivityIndicator, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native'
import { haptic, type HapticKind } from '@/ui/feedback/haptic'
import { fonts } from '@/ui/theme/fonts'
import { type Theme, useTheme } from '@/ui/theme/theme'
import { ariaState } from './ariaState'
import { Icon, type IconName } from './Icon'
import { TimelyPressable } from './TimelyPressable'

export type ButtonVariant =
  | 'primary'
  | 'secondary'
  | 'outline'
  | 'ghost'
  | 'soft'
  | 'danger'
  | 'gold'
  | 'felt'
/**
 * The names come from the table's keys, so a new size needs just a new row in sizes.
 */
export type ButtonSize = keyof typeof sizes

/**
 * The props left out are declared again below in the form this button handles. What remains goes
 * through to the pressable.
 */
type Props = Omit<ComponentProps<typeof TimelyPressable>, 'children' | 'style' | 'disabled'> & {
  label?: string
  variant?: ButtonVariant
  size?: ButtonSize
  icon?: IconName
  iconEnd?: IconName
  loading?: boolean
  /** Stretches across the container. */
  block?: boolean
  /**
   * False or null turns the haptic off. Leaving it out, or passing undefined, gives the default
   * 'light'.
   */
  haptics?: HapticKind | false | null
  disabled?: boolean
  /** Drawn in the label's place. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

export function Button({
  label,
  variant = 'primary',
  size = 'md',
  icon,
  iconEnd,
  loading = false,
  block = false,
  haptics = 'light',
  disabled = false,
  onPress,
  children,
  style,
  accessibilityLabel = label,
  accessibilityState,
  ...rest
}: Props) {
  // The content colour is split off because it belongs to the texts and icons. What is left holds
  // view styles alone and goes into the style array as it is.
  const { content, ...look } = looks[variant](useTheme())
  const { height, padding, fontSize, iconSize, gap, reach } = sizes[size]
  const inactive = disabled || loading
  // An icon with neither label nor children makes a circle: no side padding, and a minimum width
  // equal to the height. At size md that is 46 by 46, and the corner radius of 26 is more than
  // half of it.
  const round = icon !== undefined && label === undefined && children === undefined

  // The order of the props matters. Those before the rest are defaults that a caller may replace;
  // disabled and onPress come after it, so that loading keeps blocking presses and the haptic
  // stays wired in. An accessibilityState from the caller replaces the derived one whole, so it
  // has to bring its own disabled and busy values.
  return (
    <TimelyPressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      {...ariaState(accessibilityState ?? { disabled: inactive, busy: loading })}
      hitSlop={reach}
      {...rest}
      disabled={inactive}
      onPress={event => {
        // Comes before the handler, so the player feels the press even if the handler takes its
        // time.
        if (haptics) haptic(haptics)
        onPress?.(event)
      }}
      style={({ pressed }) => [
        styles.button,
        { minHeight: height, gap, paddingHorizontal: round ? 0 : padding },
        round && { minWidth: height },
        look,
        pressed && styles.pressed,
        inactive && styles.inactive,
        block && styles.block,
        style,
      ]}
    >
      {loading ? (
        <ActivityIndicator size="small" color={content} />
      ) : (
        icon && <Icon name={icon} size={iconSize} color={content} />
      )}
      {children ??
        (label !== undefined && (
          <Text
            numberOfLines={1}
            maxFontSizeMultiplier={1.25}
            style={[styles.label, { fontSize, color: content }]}
          >
            {label}
          </Text>
        ))}
      {iconEnd && !loading && <Icon name={iconEnd} size={iconSize} color={content} />}
    </TimelyPressable>
  )
}

/**
 * Heights are used as minimums, so larger system text can make a button grow. The reach widens the
 * touch area on each side: a small button of 36 answers over 36 + 6 + 6 = 48.
 */
const sizes = {
  sm: { height: 36, padding: 12, fontSize: 13, iconSize: 15, gap: 6, reach: 6 },
  md: { height: 46, padding: 18, fontSize: 15, iconSize: 17, gap: 8, reach: undefined },
  lg: { height: 52, padding: 24, fontSize: 16, iconSize: 18, gap: 8, reach: undefined },
}

type Look = { content: string; backgroundColor: string; borderColor: string; boxShadow?: string }

/**
 * Gives the border the fill's colour, so that filled variants keep the same outer size as outlined
 * ones.
 */
const filled = (fill: string, content: string): Look => ({
  content,
  backgroundColor: fill,
  borderColor: fill,
})

const looks: Record<ButtonVariant, (theme: Theme) => Look> = {
  primary: ({ colors }) => ({
    ...filled(colors.primaryButton, colors.primaryForeground),
    boxShadow: '0px 8px 18px rgba(140, 47, 32, 0.28)',
  }),
  secondary: ({ colors }) => filled(colors.secondary, colors.secondaryForeground),
  // In the dark theme the surface behind shows through; in the others the button is filled with
  // the background colour.
  outline: ({ name, colors }) => ({
    content: colors.foreground,
    backgroundColor: name === 'dark' ? 'transparent' : colors.background,
    borderColor: colors.line,
  }),
  ghost: ({ colors }) => filled('transparent', colors.foreground),
  soft: ({ colors }) => filled(colors.background2, colors.foreground),
  danger: ({ colors }) => filled(colors.red2, colors.cream),
  gold: ({ colors }) => filled(colors.gold, '#2b1d10'),
  // Translucent black and a translucent light border let the surface behind show through, whatever
  // its colour.
  felt: ({ colors }) => ({
    content: colors.cream,
    backgroundColor: 'rgba(0, 0, 0, 0.24)',
    borderColor: 'rgba(251, 243, 228, 0.3)',
  }),
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 26,
    maxWidth: '100%',
  },
  pressed: { opacity: 0.88, transform: [{ translateY: 1 }] },
  inactive: { opacity: 0.5 },
  block: { alignSelf: 'stretch' },
  label: { fontFamily: fonts.headingBold, includeFontPadding: false, flexShrink: 1 },
})
