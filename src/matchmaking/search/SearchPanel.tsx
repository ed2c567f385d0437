/*
 * Stacks the parts of a search on a table top and chooses them by the phase and the height of the
 * window. `SearchPanel` makes these choices and hands its other props on whole to `Copy`, `Leave`
 * and `SearchAgain`, which pick what they need. A lost search has no radar and no seats, and
 * offers a new search in place of leaving. No state is kept here: presses go out through the
 * callbacks, and progress and errors come back as props.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { t } from '@/messages'
import { payoutForStake } from '@/model/points/economy'
import { formatPoints } from '@/model/points/formatPoints'
import type { RoomSeat, RoomSummary } from '@/model/roomSummary'
import { feltAccents } from '@/table/scene/feltAccents'
import { TableTop } from '@/table/scene/TableTop'
import { Button } from '@/ui/controls/Button'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { KeepScreenOn } from '@/ui/shell/KeepScreenOn'
import { HintLine, SearchHints } from './SearchHints'
import { SearchingDots } from './SearchingDots'
import { type SearchPhase, searchHeadline } from './searchPhase'
import { SearchRadar } from './SearchRadar'
import { SearchSeats, takesTwoRows } from './SearchSeats'

/**
 * `phase` separates a lost search from a live one, and `room.status` in addition takes the leave
 * button away once the match is playing. The errors are shown word for word, so they must be texts
 * for the player, not keys.
 */
export type SearchPanelProps = {
  room: Pick<RoomSummary, 'game' | 'status' | 'targetPlayers'>
  phase: SearchPhase
  visibleSeats: readonly RoomSeat[]
  currentUserId: string
  stake: number
  onLeave: () => void
  leaving: boolean
  leaveError?: string | null
  onSearchAgain: () => void
  searchingAgain?: boolean
  searchAgainError?: string | null
  /** Closer together, for a sheet. */
  compact?: boolean
}

/** The window heights that keep the leave button in sight, with one row of seats. Below them, decoration is dropped. */
const MIN_HEIGHT = { radar: { sheet: 760, screen: 660 }, captions: 560 }
/**
 * Taken off the window height when the seats need a second row, so that the limits above can be
 * written for one row.
 */
const SECOND_ROW_HEIGHT = 84

/** The search for players: its phase, the seats, the stake, and the button to leave or search again. */
export function SearchPanel({ compact = false, ...search }: SearchPanelProps) {
  const { room, phase, visibleSeats, currentUserId, stake, leaveError } = search
  const lost = phase === 'lost'
  // A window of 740 counts as 656 with five seats, just too low for the radar on a screen of its
  // own. With four seats it stays 740 and the radar shows, though not in a sheet, which asks for
  // 760.
  const height = useWindowDimensions().height - (takesTwoRows(room.targetPlayers) ? SECOND_ROW_HEIGHT : 0)
  const showsRadar = !lost && height >= MIN_HEIGHT.radar[compact ? 'sheet' : 'screen']
  // Besides dropping the game's name and the hints, this tightens the spacing. Between 560 and the
  // radar's limit only the radar is missing.
  const cramped = height < MIN_HEIGHT.captions
  // `cramped` comes last in the styles, so its gap of 8 replaces the 18 or 12 before it, while the
  // padding at the sides stays. The leave error depends on neither phase nor status and can still
  // be read when the leave button is gone.
  return (
    <TableTop
      game={room.game}
      style={compact && styles.flat}
      contentStyle={[styles.content, compact && styles.compact, cramped && styles.cramped]}
    >
      {!cramped && (
        <Text variant="eyebrow" style={styles.game}>
          {t(`game.${room.game}`)}
        </Text>
      )}
      {showsRadar && <SearchRadar searching={phase === 'searching'} />}
      <Copy {...search} hints={!cramped} />
      {!lost && (
        <SearchSeats seats={visibleSeats} target={room.targetPlayers} currentUserId={currentUserId} />
      )}
      <StakePill stake={stake} />
      {lost ? <SearchAgain {...search} /> : room.status !== 'playing' && <Leave {...search} />}
      {leaveError && <Problem text={leaveError} />}
      {!lost && <KeepScreenOn waiting />}
    </TableTop>
  )
}

/**
 * The headline and the count form a live region, which a screen reader reads out when they change;
 * the rotating hints stay outside it. `collapsable={false}` keeps Android from flattening that
 * view away. The count comes from `visibleSeats`, the list the seats are drawn from, so words and
 * picture agree.
 */
function Copy({ phase, room, visibleSeats, hints }: SearchPanelProps & { hints: boolean }) {
  const lost = phase === 'lost'
  return (
    <View style={styles.copy}>
      <View collapsable={false} accessibilityLiveRegion="polite" style={styles.copy}>
        <View style={styles.headline}>
          <Text variant="title" tone="cream" align="center" accessibilityRole="header">
            {searchHeadline(phase)}
          </Text>
          {phase === 'searching' && <SearchingDots />}
        </View>
        <Text variant="bodyMedium" tone="cream" align="center" style={styles.lead}>
          {lost
            ? t('matchmaking.evictedBody')
            : t('matchmaking.seats', { seated: visibleSeats.length, target: room.targetPlayers })}
        </Text>
      </View>
      {hints && phase === 'searching' && <SearchHints />}
      {hints && phase === 'seating' && room.status !== 'playing' && (
        <HintLine text={t('matchmaking.searchingHint')} />
      )}
    </View>
  )
}

/**
 * The payout is worked out from the stake here, so the two amounts in the line cannot drift apart.
 */
function StakePill({ stake }: { stake: number }) {
  return (
    <View style={styles.pill}>
      <Icon name="coins" size={16} color={feltAccents.gold} />
      <Text variant="smallStrong" tone="cream">
        {t('matchmaking.stakeLine', {
          stake: formatPoints(stake),
          payout: formatPoints(payoutForStake(stake)),
        })}
      </Text>
    </View>
  )
}

function Leave({ leaving, onLeave }: SearchPanelProps) {
  return (
    <Button
      variant="felt"
      icon="logout"
      label={t(leaving ? 'matchmaking.leaving' : 'matchmaking.leave')}
      loading={leaving}
      onPress={onLeave}
    />
  )
}

/**
 * The error of a new search stands right under its button, whereas that of leaving is rendered by
 * the panel itself.
 */
function SearchAgain({ searchingAgain = false, searchAgainError, onSearchAgain }: SearchPanelProps) {
  return (
    <View style={styles.again}>
      <Button
        size="lg"
        icon="search"
        haptics="medium"
        label={t(searchingAgain ? 'matchmaking.finding' : 'matchmaking.searchAgain')}
        loading={searchingAgain}
        onPress={onSearchAgain}
      />
      {searchAgainError && <Problem text={searchAgainError} />}
    </View>
  )
}

const Problem = ({ text }: { text: string }) => (
  <Text variant="smallStrong" tone="cream" align="center" accessibilityRole="alert">
    {text}
  </Text>
)

const styles = StyleSheet.create({
  // The padding clears the widest of the mats' borders.
  content: { alignItems: 'center', gap: 18, padding: 34 },
  // A sheet has no room for the table's shadow, and would cut it off.
  flat: { overflow: 'hidden', marginHorizontal: -12 },
  compact: { gap: 12, padding: 32 },
  cramped: { gap: 8, paddingVertical: 28 },
  game: { color: 'rgba(251, 243, 228, 0.75)' },
  copy: { alignItems: 'center', gap: 6 },
  headline: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 8,
  },
  lead: { maxWidth: 320, paddingHorizontal: 8, opacity: 0.85 },
  pill: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 999,
    borderColor: 'rgba(251, 243, 228, 0.15)',
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
  again: { alignItems: 'center', gap: 10 },
})
