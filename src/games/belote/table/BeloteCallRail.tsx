/*
 * Offers two buttons at a time, depending on the mode of the calls. In 'answer' the player may
 * surcontre or accept; otherwise they may contre or open the choice of a Capot's trump. The rail
 * decides nothing itself: the view says what is allowed, the parent says whether the picker is
 * open, and presses are passed straight up.
 */
import { StyleSheet, View } from 'react-native'
import { feltAccents } from '@/table/scene/feltAccents'
import { ariaState } from '@/ui/controls/ariaState'
import { BareText } from '@/ui/controls/BareText'
import { Icon, type IconName } from '@/ui/controls/Icon'
import { TimelyPressable } from '@/ui/controls/TimelyPressable'
import { haptic } from '@/ui/feedback/haptic'
import { withAlpha } from '@/ui/theme/colors'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import type { BeloteCallsView } from './auctionView'

type Props = {
  calls: BeloteCallsView
  /**
   * Kept by the parent. The rail uses it only to tell screen readers that the Capot button is
   * expanded.
   */
  capotOpen: boolean
  onContre: () => void
  onSurcontre: () => void
  onAccept: () => void
  /**
   * Opens or closes the picker. The Capot is not announced until a suit is picked there.
   */
  onToggleCapot: () => void
}

/** The calls that are no bids, beside the player's seat. */
export function BeloteCallRail({ calls, capotOpen, onAccept, onContre, onSurcontre, onToggleCapot }: Props) {
  // One flag, canAnswer, governs both answers, so they are enabled and disabled together.
  const { acceptLabel, canAnswer, canCapot, canContre, capotLabel, contreLabel, surcontreLabel } = calls
  // The key gives each mode its own buttons. Without it React would reuse the ×2 button as the ×4
  // one, and a press begun on the first could carry on into the second.
  return (
    <View key={calls.mode} style={styles.rail}>
      {calls.mode === 'answer' ? (
        <>
          <RailButton
            title="×4"
            caption={surcontreLabel}
            label={surcontreLabel}
            armed={canAnswer}
            enabled={canAnswer}
            onPress={onSurcontre}
          />
          <RailButton
            icon="check"
            caption={acceptLabel}
            label={acceptLabel}
            enabled={canAnswer}
            onPress={onAccept}
          />
        </>
      ) : (
        <>
          <RailButton
            title="×2"
            caption={contreLabel}
            label={contreLabel}
            armed={canContre}
            enabled={canContre}
            onPress={onContre}
          />
          <RailButton
            title={capotLabel}
            label={capotLabel}
            enabled={canCapot}
            expanded={capotOpen}
            onPress={onToggleCapot}
          />
        </>
      )}
    </View>
  )
}

type RailButtonProps = {
  /** For screen readers. */
  label: string
  /**
   * The large text, such as ×2. A button has this or an icon above its caption.
   */
  title?: string
  /**
   * Small text below, on two lines at most. Capot has none, as its title already says it.
   */
  caption?: string
  icon?: IconName
  /** Gold: this is the moment for it. */
  armed?: boolean
  /**
   * Also fades the button. The rail arms a button only when it is enabled, so gold is not seen on
   * a disabled one.
   */
  enabled: boolean
  /**
   * Left out by buttons that open nothing.
   */
  expanded?: boolean
  onPress: () => void
}

/**
 * One button of the rail. Its label is given apart from what is drawn, since a title such as ×4
 * says little when read aloud.
 */
function RailButton({
  armed = false,
  caption,
  enabled,
  expanded,
  icon,
  label,
  onPress,
  title,
}: RailButtonProps) {
  const { table } = useTheme()
  // Armed, the gold is a thin wash with a stronger border, so the felt still shows through.
  const fill = armed
    ? { backgroundColor: withAlpha(feltAccents.gold, 0.24), borderColor: withAlpha(feltAccents.gold, 0.75) }
    : { backgroundColor: table.panelStrong, borderColor: table.line }
  // The state is given twice: once for screen readers and once to block the press. In the style
  // list the disabled opacity comes last and wins over the pressed one.
  return (
    <TimelyPressable
      accessibilityRole="button"
      accessibilityLabel={label}
      {...ariaState({ disabled: !enabled, expanded })}
      disabled={!enabled}
      onPress={() => {
        // Fires for enabled buttons only, as a disabled one takes no press.
        haptic('medium')
        onPress()
      }}
      style={({ pressed }) => [
        styles.button,
        fill,
        { boxShadow: `0px 6px 14px ${table.shadow}` },
        pressed && styles.pressed,
        !enabled && styles.disabled,
      ]}
    >
      {icon && <Icon name={icon} size={16} color={table.text} strokeWidth={2.4} />}
      {title !== undefined && (
        <BareText
          allowFontScaling={false}
          style={[styles.title, { color: armed ? feltAccents.goldText : table.text }]}
        >
          {title}
        </BareText>
      )}
      {caption !== undefined && (
        <BareText allowFontScaling={false} numberOfLines={2} style={[styles.caption, { color: table.muted }]}>
          {caption}
        </BareText>
      )}
    </TimelyPressable>
  )
}

/**
 * A title of 21 with a two-line caption of 24 and both borders needs 47, so 46 is a minimum and
 * not a fixed height.
 */
const styles = StyleSheet.create({
  rail: { flexDirection: 'row', gap: 4 },
  button: {
    // Narrower on a narrow phone, where the reactions button stands right beside them.
    width: 62,
    flexShrink: 1,
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 14,
  },
  pressed: { opacity: 0.85 },
  disabled: { opacity: 0.45 },
  title: { fontFamily: fonts.heading, fontSize: 17, lineHeight: 21, includeFontPadding: false },
  caption: { fontFamily: fonts.bodyBold, fontSize: 10, lineHeight: 12, textAlign: 'center' },
})
