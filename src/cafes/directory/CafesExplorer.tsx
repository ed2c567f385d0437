/*
 * Shows the directory of cafés and holds the player's choices for it: the governorate, the sort,
 * and whether the governorate sheet is open. Each render derives the list anew, adding distances
 * from the position, filtering by governorate and then sorting, and CafeCards draws a growing part
 * of the result. The filter bar and the sheet set the same governorate state, so they can't
 * disagree. The position comes from useNearMe and the scroll depth from the caller.
 */
import { router } from 'expo-router'
import { useState } from 'react'
import { type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { useProgressiveCount } from '@/ui/feedback/useProgressiveCount'
import { cafeCountLabel, formatNumber, governorateName } from '../cafeTexts'
import { type Governorate, nearestGovernorate } from '../governorates'
import type { PartnerCafe } from '../partnerCafe'
import { CafeCard } from './CafeCard'
import {
  countByGovernorate,
  filterCafes,
  type LocatedCafe,
  locateCafes,
  nearbyCount,
  NEARBY_KM,
  sortCafes,
} from './cafeList'
import { CafesFilterBar } from './CafesFilterBar'
import { type CafeSort, explorerSort, explorerSorts, pointsSortApplies } from './cafeSorts'
import { GovernorateSheet } from './GovernorateSheet'
import { useNearMe } from './useNearMe'

const BATCH = 5
/** The cards go on this far below the player: further than a flick of the finger. */
const SCREENS_AHEAD = 8

type Props = {
  cafes: readonly PartnerCafe[]
  canHoldPoints: boolean
  /** How far down the player has scrolled so far, in points. */
  reached?: number
  /**
   * When left out, a press opens the café's own page.
   */
  onOpenCafe?: (cafeId: string) => void
}

/**
 * Defined outside the component so that the default stays the same function on every render, which
 * the memoised cards rely on.
 */
const openCafePage = (id: string) => router.navigate({ pathname: '/cafe/[id]', params: { id } })

/** The list of cafés with its filters and sorting. */
export function CafesExplorer({ cafes, canHoldPoints, reached = 0, onOpenCafe = openCafePage }: Props) {
  const nearMe = useNearMe()
  const [governorate, setGovernorate] = useState<Governorate | null>(null)
  // Null until the player picks a sort. The pick is kept apart from the sort in use, which
  // explorerSort works out on each render from the pick and from what is known at that moment.
  const [chosenSort, setChosenSort] = useState<CafeSort | null>(null)
  const [choosing, setChoosing] = useState(false)

  const { position } = nearMe
  // One object feeds both explorerSort and explorerSorts, so the sort in use and the sorts on
  // offer are judged by the same facts.
  const known = { located: position !== null, withPoints: pointsSortApplies(cafes, canHoldPoints) }
  const sort = explorerSort(chosenSort, known)
  // Distances are added first so that they are there for the sort and for the cards, which read
  // distanceKm.
  const shown = sortCafes(filterCafes(locateCafes(cafes, position), governorate), sort)

  // The heading counts the whole filtered list, not just the cards drawn so far. The sheet counts
  // all cafés, so choosing one governorate leaves the numbers of the others as they were.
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
      <CafeCards cafes={shown} sort={sort} reached={reached} onOpen={onOpenCafe} />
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

type CardsProps = {
  cafes: readonly LocatedCafe[]
  sort: CafeSort
  reached: number
  onOpen: (cafeId: string) => void
}

/** The first cards, and more as the player comes near the last one: each keeps a photo in memory. */
function CafeCards({ cafes, sort, reached, onOpen }: CardsProps) {
  const { height: screen } = useWindowDimensions()
  // The last measured height of the drawn cards. A measured 0 is not stored, because it would look
  // like room for more cards.
  const [height, setHeight] = useState(0)
  // The last argument holds while the cards end less than eight screens below the reached point.
  // On a screen 800 high with nothing scrolled the limit is 6400: a height of 2000 asks for more,
  // 6400 does not. New cards make the view taller, measure stores that, and the test runs again.
  const drawn = useProgressiveCount(cafes.length, BATCH, BATCH, height < reached + SCREENS_AHEAD * screen)

  // A hidden tab has no height.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    layout.height > 0 && setHeight(layout.height)
  return (
    <View style={styles.cards} onLayout={measure}>
      {cafes.slice(0, drawn).map(cafe => (
        <CafeCard key={cafe.id} cafe={cafe} distance={cafe.distanceKm} sort={sort} onOpen={onOpen} />
      ))}
    </View>
  )
}

type HeadingProps = { governorate: Governorate | null; count: number; nearby: number }

/**
 * With a governorate chosen the title names it and leaves the count out; otherwise the count is
 * the title.
 */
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

/**
 * The button appears only with a governorate chosen, as there is otherwise no filter to lift.
 */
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

/**
 * Cards start from a width of 320, so with the gap of 16 two need 656 to stand side by side.
 */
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
