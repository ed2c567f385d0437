/*
 * Turns the state of the near-me search into controls. Until a position is found it shows a search
 * button, with the reason below it when the last attempt failed; once found, a pill replaces the
 * button. The pill can lead to the player's governorate and can clear the search, which brings the
 * button back. The search itself lives behind `control`, so these components just read its status
 * and call its actions.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { openAppSettings } from '@/platform/appSettings'
import { Button } from '@/ui/controls/Button'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { withAlpha } from '@/ui/theme/colors'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { governorateName } from '../cafeTexts'
import type { Governorate } from '../governorates'
import type { NearMeControl } from './useNearMe'

type Props = {
  control: NearMeControl
  /**
   * May be null even when the player has been located; the pill then shows plain text in place of
   * a link.
   */
  yourGovernorate: Governorate | null
  onGovernorate: (governorate: Governorate) => void
}

/** Finds the cafés around the player, and says why when it can't. */
export function NearMe(props: Props) {
  // A located player gets the pill and nothing else, so the code below deals with the other five
  // statuses.
  const { status, locate } = props.control
  if (status === 'located') return <Found {...props} />
  const locating = status === 'locating'
  // Ruling out idle and locating leaves timeout, unavailable and denied, which are exactly the
  // keys of `problems`. The live region below stays mounted even without a problem, and
  // `collapsable={false}` keeps its native view, so that a screen reader notices the text when it
  // appears.
  const problem = status === 'idle' || locating ? null : problems[status]
  return (
    <View style={styles.column}>
      <Button
        variant="outline"
        icon="navigation"
        label={t(locating ? 'cafes.locating' : 'cafes.nearMe')}
        loading={locating}
        onPress={locate}
      />
      <View collapsable={false} accessibilityLiveRegion="polite">
        {problem && (
          <Text variant="small" tone="subtle" style={styles.problem}>
            {problem}
          </Text>
        )}
      </View>
      {status === 'denied' && (
        <Button size="sm" variant="ghost" icon="settings" label="Open Settings" onPress={openAppSettings} />
      )}
    </View>
  )
}

/**
 * A new failing status in the search needs an entry here, or the lookup by status no longer passes
 * the type check.
 */
const problems = {
  timeout: t('cafes.locationTimeout'),
  unavailable:
    'Your phone could not share its location. Check that location is on, or pick a governorate instead.',
  denied: 'Location is off for Tarvelo on this phone. Allow it in Settings, or pick a governorate instead.',
}

function Found({ control, yourGovernorate, onGovernorate }: Props) {
  const { colors } = useTheme()
  // Null exactly when there is no governorate, which is why the branch that has one may use
  // `name!`.
  const name = yourGovernorate && governorateName(yourGovernorate)
  return (
    <View
      style={[styles.pill, { backgroundColor: colors.goldSoft, borderColor: withAlpha(colors.gold, 0.4) }]}
    >
      <Icon name="navigation" size={16} color={colors.goldForeground} />
      {yourGovernorate ? (
        <Pressable
          accessibilityRole="button"
          accessibilityHint={`Shows the cafés in ${name}`}
          hitSlop={10}
          style={styles.shrink}
          onPress={() => {
            haptic('selection')
            // Picks the governorate as a filter; the position stays, so the pill remains.
            onGovernorate(yourGovernorate)
          }}
        >
          <Text variant="smallStrong" tone="goldForeground" style={styles.link}>
            {t('cafes.nearYouIn', { governorate: name! })}
          </Text>
        </Pressable>
      ) : (
        <Text variant="smallStrong" tone="goldForeground" style={styles.shrink}>
          {t('cafes.nearYou')}
        </Text>
      )}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('cafes.clearNearMe')}
        style={styles.clear}
        onPress={() => {
          // Clearing also keeps the search from starting by itself again until the player presses
          // the button.
          haptic('selection')
          control.clear()
        }}
      >
        <Icon name="close" size={16} color={colors.goldForeground} />
      </Pressable>
    </View>
  )
}

/**
 * The 40-high clear button and the two borders of 1 make 42, which fits the pill's minimum height
 * of 44. The small right padding goes with that button, whose icon already has space around it.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'flex-start' },
  problem: { marginVertical: 8 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    minHeight: 44,
    maxWidth: '100%',
    paddingLeft: 14,
    paddingRight: 2,
    borderWidth: 1,
    borderRadius: radii.pill,
  },
  shrink: { flexShrink: 1 },
  link: { textDecorationLine: 'underline' },
  clear: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
})
