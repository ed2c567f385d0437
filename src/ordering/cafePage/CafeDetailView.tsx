/*
 * Lays out a loaded café from top to bottom: hero, points, photos, facts, place, menu, ratings,
 * reviews and leaderboard. It fetches nothing and holds no state; the café comes in whole, and the
 * rating form and the opening of the menu are handed in by the caller. Menu, reviews and
 * leaderboard appear only when their lists have entries, while the ratings block is there even
 * without any, because it also carries the form.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { CafeFacts } from '@/cafes/CafeFacts'
import { placeLine, pointsHereLabel } from '@/cafes/cafeTexts'
import type { PartnerCafeDetail } from '@/cafes/partnerCafe'
import { t } from '@/messages'
import { Icon } from '@/ui/controls/Icon'
import { SectionHeading } from '@/ui/controls/SectionHeading'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { CafeHero } from './CafeHero'
import { CafeLeaderboard } from './CafeLeaderboard'
import { AddressLine } from './map/AddressLine'
import { CafeStreetMap } from './map/CafeStreetMap'
import { hasCafeMapBlock } from './map/streetMapCard'
import { MenuPreview } from './MenuPreview'
import { PhotoCarousel } from './PhotoCarousel'
import { CafeReviews } from './ratings/CafeReviews'
import { RatingHistogram } from './ratings/RatingHistogram'

type Props = {
  cafe: PartnerCafeDetail
  /** Shown in the ratings card, below the summary. */
  rateSlot: ReactNode
  /**
   * The index counts the sections that MenuPreview builds from the menu, not single items. It is 0
   * for the full menu.
   */
  onOpenMenu: (sectionIndex: number) => void
}

/** A café's page. Sections without data are left out. */
export const CafeDetailView = ({ cafe, rateSlot, onOpenMenu }: Props) => (
  <View style={styles.page}>
    <CafeHero cafe={cafe} />
    <PointsHere label={pointsHereLabel(cafe)} />
    <PhotoCarousel photos={cafe.photoUrls ?? []} />
    <CafeFacts cafe={cafe} />
    <Whereabouts cafe={cafe} />
    {cafe.menu.length > 0 && (
      <Block heading={t('cafes.menu')} hint={t('cafes.scanToOrder')}>
        <MenuPreview items={cafe.menu} onOpen={onOpenMenu} />
      </Block>
    )}
    <Block heading={t('cafes.ratings')} hint={t('cafes.ratingsSource', { brand: 'Tarvelo' })}>
      <Surface style={styles.page}>
        <RatingHistogram ratings={cafe.ratings} />
        {rateSlot}
      </Surface>
    </Block>
    {cafe.reviews.length > 0 && (
      <Block heading={t('cafes.reviews')}>
        <CafeReviews reviews={cafe.reviews} />
      </Block>
    )}
    {cafe.leaderboard.length > 0 && (
      <Block heading={t('cafes.leaderboard')} hint={t('cafes.leaderboardHint')}>
        <CafeLeaderboard leaderboard={cafe.leaderboard} />
      </Block>
    )}
  </View>
)

function PointsHere({ label }: { label: string | null }) {
  const { colors } = useTheme()
  // A café without a label gets no empty gold card, and the page's gap is not spent on it.
  if (!label) return null
  return (
    <Surface tone="gold" padding={14} style={styles.points}>
      <Icon name="loyalty" size={22} color={colors.goldForeground} />
      <Text variant="subheading" tone="goldForeground">
        {label}
      </Text>
    </Surface>
  )
}

/**
 * Shows the place in one of three ways: the map block when the café qualifies for it, otherwise
 * the address alone on a card, otherwise nothing. The map is tested first, so a café with both
 * does not get a second card for its address.
 */
function Whereabouts({ cafe }: { cafe: PartnerCafeDetail }) {
  if (hasCafeMapBlock(cafe)) return <CafeStreetMap cafe={cafe} />
  if (!cafe.address) return null
  return (
    <Surface>
      <AddressLine place={placeLine(cafe)} />
    </Surface>
  )
}

/**
 * Gives the page's headed sections the same spacing between heading, optional hint and content.
 */
const Block = ({ heading, hint, children }: { heading: string; hint?: string; children: ReactNode }) => (
  <View style={styles.block}>
    <SectionHeading label={heading} />
    {hint && (
      <Text variant="small" tone="subtle">
        {hint}
      </Text>
    )}
    {children}
  </View>
)

/**
 * The top margin adds to the page's gap, so a headed block stands 16 + 8 = 24 below what comes
 * before it, and the cards above stand 16 apart. The ratings card borrows the page style for the
 * same gap between histogram and form.
 */
const styles = StyleSheet.create({
  page: { gap: 16 },
  block: { gap: 10, marginTop: 8 },
  points: { flexDirection: 'row', alignItems: 'center', gap: 10 },
})
