/*
 * Draws the reaction and gift catalogues as pressable art and plays each press through preview
 * table state. A press hands made-up events to that state, and the seats, the gift layer and the
 * row for unplaced reactions show them. All of these must sit inside the one
 * `TableReactionsProvider`, since that is how they share the state. Size and motion are read from
 * the address once, when the module loads.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { AuthProvider } from '@/core/auth'
import { people, seatsOf } from '@/dev/tables/previewSeats'
import { usePreviewReactions } from '@/dev/tables/usePreviewReactions'
import { GiftArt } from '@/reactions/art/GiftArt'
import { ReactionArt } from '@/reactions/art/ReactionArt'
import {
  type GiftKey,
  PREMIUM_REACTION_KEYS,
  type ReactionKey,
  TABLE_GIFT_KEYS,
  TABLE_REACTION_KEYS,
} from '@/reactions/catalogue'
import { ExpressDock } from '@/reactions/ExpressDock'
import { GiftLayer } from '@/reactions/GiftLayer'
import { SeatReaction } from '@/reactions/SeatReaction'
import { UnplacedReactions } from '@/reactions/UnplacedReactions'
import { TableReactionsProvider } from '@/reactions/useTableReactions'
import { Avatar } from '@/ui/controls/Avatar'
import { Felt } from '@/ui/felt/Felt'
import { Sample, Samples } from '../Samples'

const asked = new URLSearchParams(window.location.search)
/**
 * `size=120` draws the art at 120 and pads each character by 120 / 8 = 15; without it the art is
 * 64 and the padding 8.
 */
const size = Number(asked.get('size') ?? 64)
/**
 * Only the presence of `still` counts, so `still=false` stops the motion as well.
 */
const animate = !asked.has('still')

/**
 * Kept outside the component so that a remounted page goes on counting and does not hand out an id
 * twice.
 */
let lastId = 0
/**
 * Makes a new id at each call. One reaction press calls it three times, giving for example
 * `sample-1`, `sample-2` and `sample-3`, so the three events stay distinct.
 */
const from = () => ({ id: `sample-${++lastId}` })

/**
 * A copy of the person with only the display name replaced, to show how a seat copes with a long
 * one.
 */
const longName = { ...people.khadija, displayName: 'Nour El Houda Chebbi-Trabelsi' }
const seats = seatsOf(people.viewer, people.opponent, longName, people.hatem)

/**
 * Every reaction and gift: `?page=reactions&size=120&still`. Pressed, a reaction shows at two seats and in the row
 * for seats without a place, and a gift flies from the first to the second. The button is the players' own.
 */
export default function Reactions() {
  const reactions = usePreviewReactions({ game: 'belote', seats, viewerSeat: 0 })
  // Seats 1 and 2 are drawn by `Seats`. Seat 3 is not, so its copy of the reaction belongs in the
  // unplaced row.
  const react = (emoji: ReactionKey) => {
    for (const seatIndex of [1, 2, 3]) reactions.receive({ ...from(), emoji, seatIndex })
  }
  // Both ends of the flight must be seats that `Seats` draws, which is why it runs from 1 to 2.
  const give = (gift: GiftKey) => reactions.receiveGift({ ...from(), gift, fromSeat: 1, toSeat: 2 })
  return (
    <AuthProvider>
      <TableReactionsProvider value={reactions}>
        <View style={{ flex: 1 }}>
          <Seats />
          <Samples title="Reactions and gifts">
            <Sample row name="Characters">
              {PREMIUM_REACTION_KEYS.map(key => (
                <Pressable key={key} testID={key} onPress={() => react(key)} style={{ padding: size / 8 }}>
                  <ReactionArt name={key} size={size} animate={animate} />
                </Pressable>
              ))}
            </Sample>
            <Sample row name="Faces">
              {TABLE_REACTION_KEYS.map(key => (
                <Pressable key={key} testID={key} onPress={() => react(key)}>
                  <ReactionArt name={key} size={size} animate={animate} />
                </Pressable>
              ))}
            </Sample>
            <Sample row name="Gifts">
              {TABLE_GIFT_KEYS.map(key => (
                <Pressable key={key} testID={key} onPress={() => give(key)}>
                  <GiftArt name={key} size={size} animate={animate} />
                </Pressable>
              ))}
            </Sample>
          </Samples>
          <ExpressDock />
          <GiftLayer />
          <UnplacedReactions top={12} />
        </View>
      </TableReactionsProvider>
    </AuthProvider>
  )
}

/**
 * The slice takes the second and third entries, leaving out the viewer and the last player. Each
 * `SeatReaction` has the same size as the avatar it belongs to.
 */
const Seats = () => (
  <Felt style={styles.felt}>
    {seats.slice(1, 3).map(({ seatIndex, displayName, avatarColor }) => (
      <View key={seatIndex}>
        <Avatar name={displayName} color={avatarColor} size={40} />
        <SeatReaction seatIndex={seatIndex} size={40} />
      </View>
    ))}
  </Felt>
)

const styles = StyleSheet.create({
  felt: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    alignItems: 'center',
    height: 160,
  },
})
