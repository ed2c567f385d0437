/*
 * Draws one place of the podium, either with its player or still open. Both kinds are built from
 * the same two parts, a ring with a numbered medal around the portrait and a step below it with
 * two lines of text, so a row of them keeps its shape. Ink, portrait size and lift come from the
 * table of places. The winner alone gets the crown, rays and wreath.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { formatPoints } from '@/model/points/formatPoints'
import { Avatar } from '@/ui/controls/Avatar'
import { Badge } from '@/ui/controls/Badge'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { FELT_GLASS, FELT_INK } from '@/ui/felt/feltColors'
import { withAlpha } from '@/ui/theme/colors'
import { Sunburst } from '../Sunburst'
import { spokenEntry, spokenPoints } from './champsTexts'
import type { LeaderboardEntry, Place } from './leaderboard'
import { OliveWreath } from './OliveWreath'
import { PODIUM_PLACES, RING_ROOM } from './podiumPlaces'

/** A player on their step of the podium. */
export function Seat({ entry, place, mine }: { entry: LeaderboardEntry; place: Place; mine: boolean }) {
  // The parent is a single element for a screen reader, so the label has to say all that the texts
  // and the badge show.
  const { ink, portrait, ordinal } = PODIUM_PLACES[place]
  // Rays and wreath come before the ring in the figure and are positioned absolutely, so they lie
  // behind the portrait and do not push it aside. The wreath is sized from the portrait with its
  // ring, not the portrait alone.
  const winner = place === 1
  return (
    <View accessible accessibilityLabel={`${ordinal} place: ${spokenEntry(entry, mine)}`} style={styles.seat}>
      {winner && <Icon name="crown" size={30} color={ink} />}
      <View style={styles.figure}>
        {winner && <Sunburst size={230} />}
        {winner && <OliveWreath around={portrait + RING_ROOM} color={ink} />}
        <Ring place={place}>
          <Avatar name={entry.displayName} color={entry.avatarColor} uri={entry.avatarUrl} size={portrait} />
        </Ring>
      </View>
      <Step place={place}>
        <Text
          variant="number"
          tone="cream"
          numberOfLines={1}
          style={winner ? styles.winnerPoints : styles.points}
        >
          {formatPoints(entry.gamePoints)}
        </Text>
        <Text variant="caption" tone="cream" align="center" numberOfLines={1} style={styles.name}>
          {entry.displayName}
        </Text>
      </Step>
      {mine && (
        <View style={styles.you}>
          <Badge tone="ranked" label={t('champs.you')} />
        </View>
      )}
    </View>
  )
}

export function OpenSeat({ place, prize }: { place: Place; prize?: number }) {
  // The blank disc has the size of the portrait it stands for, and its icon 0.4 of that: a
  // portrait of 60 would get an icon of 24.
  const { ink, portrait, ordinal } = PODIUM_PLACES[place]
  // Without a prize, or with one of 0, nothing is said of winning. The first line of the step then
  // holds a blank, which keeps its height, so the step does not shrink.
  const wins = prize ? `, wins ${spokenPoints(prize)}` : ''
  return (
    <View accessible accessibilityLabel={`${ordinal} place: still open${wins}`} style={styles.seat}>
      <View style={styles.figure}>
        <Ring place={place} open>
          <View style={[styles.blank, { width: portrait, height: portrait }]}>
            <Icon name="user" size={Math.round(portrait * 0.4)} color="rgba(255, 248, 232, 0.42)" />
          </View>
        </Ring>
      </View>
      <Step place={place}>
        <Text variant="number" style={[styles.points, { color: ink }]}>
          {prize ? `+${formatPoints(prize)}` : ' '}
        </Text>
        <Text variant="caption" tone="cream" numberOfLines={1} style={styles.stillOpen}>
          Still open
        </Text>
      </Step>
    </View>
  )
}

/** Around a portrait, with the place's number hanging from it. */
function Ring({ place, open = false, children }: { place: Place; open?: boolean; children: ReactNode }) {
  // Returns no wrapper, so the medal is positioned against the caller's figure, which also centres
  // it. It is 26 high and sits 13 below the edge, so half of it hangs over the step; the figure's
  // zIndex keeps the later step from covering it. The number ignores the reader's font scale,
  // since its disc cannot grow.
  const { ink } = PODIUM_PLACES[place]
  return (
    <>
      <View style={[styles.ring, open && styles.dashed, { borderColor: open ? withAlpha(ink, 0.6) : ink }]}>
        {children}
      </View>
      <View style={[styles.medal, open && styles.faintMedal, { backgroundColor: ink }]}>
        <Text variant="number" allowFontScaling={false} style={styles.place}>
          {place}
        </Text>
      </View>
    </>
  )
}

function Step({ place, children }: { place: Place; children: ReactNode }) {
  // The lift is added to the padding below the text, which makes the step taller. As the podium
  // aligns its seats at the bottom, that raises everything above: a lift of 20 gives a padding of
  // 38.
  const { ink, lift } = PODIUM_PLACES[place]
  // The place's ink fades from 0.2 to nothing down the step, over the dark tint of the base style.
  const look = {
    paddingBottom: 18 + lift,
    borderTopColor: ink,
    backgroundImage: `linear-gradient(to bottom, ${withAlpha(ink, 0.2)}, ${withAlpha(ink, 0)})`,
  }
  return <View style={[styles.step, look]}>{children}</View>
}

const styles = StyleSheet.create({
  seat: { alignItems: 'center' },
  figure: { alignItems: 'center', justifyContent: 'center', zIndex: 1 },
  ring: { padding: 3, borderWidth: 3, borderRadius: 999, backgroundColor: 'rgba(12, 7, 3, 0.4)' },
  dashed: { borderStyle: 'dashed', backgroundColor: 'transparent' },
  blank: { borderRadius: 999, alignItems: 'center', justifyContent: 'center', backgroundColor: FELT_GLASS },
  medal: {
    position: 'absolute',
    bottom: -13,
    width: 26,
    height: 26,
    borderRadius: 13,
    borderWidth: 2,
    borderColor: 'rgba(20, 14, 8, 0.55)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  faintMedal: { opacity: 0.7 },
  place: { fontSize: 14, color: FELT_INK },
  step: {
    alignSelf: 'stretch',
    alignItems: 'center',
    marginTop: 6,
    paddingTop: 10,
    paddingHorizontal: 3,
    borderTopWidth: 2,
    borderRadius: 12,
    backgroundColor: 'rgba(12, 7, 3, 0.2)',
  },
  points: { fontSize: 20, lineHeight: 26 },
  winnerPoints: { fontSize: 25, lineHeight: 31 },
  name: { opacity: 0.85 },
  stillOpen: { opacity: 0.6 },
  // Positioned absolutely, or the badge would make this step higher than that of a better place.
  you: { position: 'absolute', bottom: -10 },
})
