/*
 * Lists game badges as rows of one panel, each with its state in words and, until it is earned, a
 * bar that shows the progress towards BADGE_THRESHOLD. The badges arrive already computed; the
 * code here only turns them into texts and widths.
 */
import { StyleSheet, View } from 'react-native'
import { BADGE_THRESHOLD, type ProfileBadge } from '@/account/badges'
import { t } from '@/messages'
import { useTheme } from '@/ui/theme/theme'
import { HonourRow } from './HonourRow'
import { RowPanel } from './RowPanel'

/**
 * Rows are keyed by game, so the list may hold one badge per game at most.
 */
export function BadgeList({ badges }: { badges: ProfileBadge[] }) {
  return (
    <RowPanel>
      {badges.map(badge => (
        <BadgeRow key={badge.game} {...badge} />
      ))}
    </RowPanel>
  )
}

function BadgeRow({ nameKey, descriptionKey, progress, earned }: ProfileBadge) {
  // A locked badge is spoken as "3 of" the threshold where the row shows "3/"; an earned one drops
  // the count in both.
  const spoken = earned ? t('profile.earned') : `${t('profile.locked')}, ${progress} of ${BADGE_THRESHOLD}`
  return (
    <HonourRow
      icon="medal"
      earned={earned}
      name={t(nameKey)}
      description={t(descriptionKey)}
      state={earned ? t('profile.earned') : `${progress}/${BADGE_THRESHOLD}`}
      accessibilityLabel={`${t(nameKey)}: ${spoken}. ${t(descriptionKey)}`}
    >
      {!earned && <Progress value={progress} />}
    </HonourRow>
  )
}

/**
 * The fill is a share of the track, so a quarter of the threshold gives 25%. It relies on a value
 * from 0 to the threshold, as the width is not clamped here.
 */
function Progress({ value }: { value: number }) {
  const { colors } = useTheme()
  return (
    <View style={[styles.bar, styles.track, { backgroundColor: colors.background2 }]}>
      <View
        style={[styles.bar, { width: `${(100 * value) / BADGE_THRESHOLD}%`, backgroundColor: colors.gold }]}
      />
    </View>
  )
}

const styles = StyleSheet.create({ bar: { height: 6, borderRadius: 3 }, track: { marginTop: 4 } })
