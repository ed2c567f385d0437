/*
 * Shows a message with an icon whose shape and colour follow the tone. An error differs in more
 * than its mark: it gets a red border, the alert role and a spoken announcement on iOS. The other
 * tones share the plain border and the text role.
 */
import { StyleSheet } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'
import { Icon, type IconName } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { useSaidOnIos } from '@/ui/feedback/announce'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import { feltAccents } from '../scene/feltAccents'

export type NoticeTone = 'info' | 'success' | 'error' | 'turn'

/**
 * The `Record` type makes a new tone fail to compile until it has a mark here. `info` and `turn`
 * share their colour and differ by icon alone.
 */
const marks: Record<NoticeTone, { icon: IconName; color: string }> = {
  info: { icon: 'info', color: feltAccents.gold },
  success: { icon: 'checkCircle', color: feltAccents.olive },
  error: { icon: 'alertCircle', color: feltAccents.red },
  turn: { icon: 'cards', color: feltAccents.gold },
}

type Props = {
  message: string
  tone?: NoticeTone
  /** Small enough to stand in the place of a hint, where it lies on no card. */
  inline?: boolean
}

/** A short message on the table: a hint, a refusal, whose turn it is. */
export function TableNotice({ message, tone = 'info', inline = false }: Props) {
  // With reduced motion the notice neither fades in nor out.
  const { table, reduceMotion } = useTheme()
  const { icon, color } = marks[tone]
  const failed = tone === 'error'
  // Called on each render, as hooks must be, with null for whatever is not an error. The live
  // region below works on Android only.
  useSaidOnIos(failed ? message : null)
  return (
    <Animated.View
      accessible
      accessibilityRole={failed ? 'alert' : 'text'}
      accessibilityLiveRegion="polite"
      entering={reduceMotion ? undefined : FadeIn.duration(180)}
      exiting={reduceMotion ? undefined : FadeOut.duration(160)}
      style={[
        styles.notice,
        inline && styles.inline,
        {
          backgroundColor: table.panelStrong,
          borderColor: failed ? withAlpha(feltAccents.red, 0.6) : table.line,
          boxShadow: `0px 8px 20px ${table.shadow}`,
        },
      ]}
    >
      <Icon name={icon} size={16} color={color} />
      <Text variant={inline ? 'caption' : 'smallStrong'} tone="table" style={styles.message}>
        {message}
      </Text>
    </Animated.View>
  )
}

/**
 * `inline` is applied after `notice` and tightens its spacing, but keeps the border and the 420
 * limit. `message` may shrink, so that long text wraps beside the icon.
 */
const styles = StyleSheet.create({
  notice: {
    maxWidth: 420,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    paddingVertical: 9,
    borderWidth: 1,
    borderRadius: 16,
  },
  inline: {
    flexShrink: 1,
    minHeight: 30,
    gap: 6,
    paddingHorizontal: 8,
    paddingVertical: 1,
    borderRadius: 12,
  },
  message: { flexShrink: 1 },
})
