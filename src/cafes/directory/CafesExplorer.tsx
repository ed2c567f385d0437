import { router } from 'expo-router'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { useProgressiveCount } from '@/ui/feedback/useProgressiveCount'
import { cafeCountLabel, formatNumber, governorateName } from '../cafeTexts'
import { type Governorate, nearestGovernorate } from '../governorates'
import type { PartnerCafe } from '../partnerCafe'
import { CafeCard } from './CafeCard'
import { countByGovernorate, filterCafes, locateCafes, nearbyCount, NEARBY_KM, sortCafes } from './cafeList'
import { CafesFilterBar } from './CafesFilterBar'
import { type CafeSort, explorerSort, explorerSorts, pointsSortApplies } from './cafeSorts'
import { GovernorateSheet } from './GovernorateSheet'
import { useNearMe } from './useNearMe'

const BATCH = 5

type Props = {
  cafes: readonly PartnerCafe[]
  canHoldPoints: boolean
  onOpenCafe?: (cafeId: string) => void
}

const openCafePage = (id: string) => router.push({ pathname: '/cafe/[id]', params: { id } })

/** The list of cafés with its filters and sorting. */
export function CafesExplorer({ cafes, canHoldPoints, onOpenCafe = openCafePage }: Props) {
  const nearMe = useNearMe()
  const [governorate, setGovernorate] = useState<Governorate | null>(null)
  const [chosenSort, setChosenSort] = useState<CafeSort | null>(null)
  const [choosing, setChoosing] = useState(false)

  const { position } = nearMe
  const known = { located: position !== null, withPoints: pointsSortApplies(cafes, canHoldPoints) }
  const sort = explorerSort(chosenSort, known)
  const shown = sortCafes(filterCafes(locateCafes(cafes, position), governorate), sort)
  const drawn = useProgressiveCount(shown.length, BATCH)

  return (
    <View style={styles.column}>
      <CafesFilterBar
        nearMe={nearMe}
        yourGovernorate={position && nearestGovernorate(position)}
        governorate={governorate}
        onGovernorate={setGovernorate}
        onOpenGovernorates={() => setChoosing(true)}
        sort={sort}
        sorts={explorerSorts(known)}
        onSort={setChosenSort}
      />
      <Heading governorate={governorate} count={shown.length} nearby={nearbyCount(shown)} />
      {shown.length === 0 && <NoCafe governorate={governorate} onShowAll={() => setGovernorate(null)} />}
      <View style={styles.cards}>
        {shown.slice(0, drawn).map(cafe => (
          <CafeCard
            key={cafe.id}
            cafe={cafe}
            distance={cafe.distanceKm}
            sort={sort}
            onPress={() => onOpenCafe(cafe.id)}
          />
        ))}
      </View>
      <GovernorateSheet
        visible={choosing}
        value={governorate}
        counts={countByGovernorate(cafes)}
        onChange={setGovernorate}
        onClose={() => setChoosing(false)}
      />
    </View>
  )
}

type HeadingProps = { governorate: Governorate | null; count: number; nearby: number }

const Heading = ({ governorate, count, nearby }: HeadingProps) => (
  <View style={styles.heading}>
    <Text variant="heading" accessibilityRole="header">
      {governorate
        ? t('cafes.inGovernorate', { governorate: governorateName(governorate) })
        : cafeCountLabel(count)}
    </Text>
    {nearby > 0 && (
      <Text variant="small" tone="subtle">
        {t('cafes.withinKm', { count: formatNumber(nearby), km: NEARBY_KM })}
      </Text>
    )}
  </View>
)

const NoCafe = ({ governorate, onShowAll }: { governorate: Governorate | null; onShowAll: () => void }) => (
  <Surface tone="soft" style={styles.none}>
    <Text variant="bodyStrong" tone="subtle" align="center">
      {governorate
        ? t('cafes.noneInGovernorate', { governorate: governorateName(governorate) })
        : t('cafes.empty')}
    </Text>
    {governorate && <Button variant="outline" label={t('cafes.allGovernorates')} onPress={onShowAll} />}
  </Surface>
)

const styles = StyleSheet.create({
  column: { gap: 16 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  none: { alignItems: 'center', gap: 12 },
})
