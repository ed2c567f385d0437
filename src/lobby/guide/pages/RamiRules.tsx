/*
 * Teaches Rami as a numbered series of cards, each with a title, a text and a picture on the mat.
 * The content sits in the steps array and RamiRules only maps over it, so steps are added, removed
 * or reordered there alone. RamiRules can stand above the array because it reads it on render,
 * when the whole module has been evaluated.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Badge } from '@/ui/controls/Badge'
import { Text } from '@/ui/controls/Text'
import { FELT_GOLD } from '@/ui/felt/feltColors'
import { CardStrip, inSuit, type StripCard } from '../widgets/CardStrip'
import { ExampleMat } from '../widgets/ExampleMat'
import { StepCard } from '../widgets/StepCard'

/** Teaches the Tunisian Classic, whatever a table's own rules are. */
export const RamiRules = () =>
  steps.map(({ title, description, visual }, index) => (
    <StepCard key={title} step={index + 1} title={title} description={description}>
      <ExampleMat game="rami">{visual}</ExampleMat>
    </StepCard>
  ))

/**
 * Wraps one card in a strip of its own, so that two cards on the mat stand apart and don't read as
 * a meld.
 */
const Single = ({ card }: { card: StripCard }) => <CardStrip deck="rami" size="sm" cards={[card]} />
/**
 * Overlaps its cards as a fan, which marks them as belonging together.
 */
const Meld = ({ cards }: { cards: StripCard[] }) => <CardStrip deck="rami" size="sm" fanned cards={cards} />

/**
 * Has to stay above the steps: their pictures read these styles while the module loads, and a
 * const used before its declaration throws.
 */
const styles = StyleSheet.create({
  gold: { color: FELT_GOLD },
  badge: { alignSelf: 'center' },
  rimmed: { borderColor: FELT_GOLD },
  scores: { flexDirection: 'row', gap: 36 },
})

/**
 * Shared by the Joker steps. Like the styles, it must be declared before the array that uses it.
 */
const joker = { rank: 'JOKER', suit: 'j' }

/**
 * The order here is the order on the page, and the step number is the index plus one. The title
 * also serves as the React key, so no two may be the same. The pictures are elements made once at
 * load, so they can't depend on props, hooks or a table's settings. Each has to bear out its text:
 * in the Joker step the 10 and queen of diamonds are the two natural cards and the Joker between
 * them stands for the jack, and in the last step the 0 is gold because the lowest total wins.
 */
const steps: { title: string; description: string; visual: ReactNode }[] = [
  {
    title: 'Draw',
    description:
      'Take one card each turn, from the stock or from the top of the discard pile. A discard has to go into a valid meld, and if you have not opened yet it has to complete your 51-point opening. Otherwise it goes back, and you draw from the stock instead.',
    visual: (
      <>
        <Single card={{ rank: 'A', suit: 's', back: true }} />
        <Single card={{ rank: '8', suit: 'c' }} />
      </>
    ),
  },
  {
    title: 'Build melds',
    description:
      'A meld is three cards or more: a run in one suit, or a set of one rank. A set holds one card of each suit, so four at most, even with two decks. A run never repeats a rank. The ace may stand low or high, but a run never wraps from king through ace to two.',
    visual: (
      <>
        <Meld cards={inSuit('h', '4 5 6')} />
        <Meld cards={['h', 's', 'd'].map(suit => ({ rank: '9', suit }))} />
      </>
    ),
  },
  {
    title: 'Use Jokers carefully',
    description:
      'A meld needs two natural cards and may hold one Joker. In a run, you choose where it stands. A set gives up its Joker only to the card that completes all four suits. A Joker you win back can stay in your hand, or be melded now or later. You cannot discard a Joker while you still hold a natural card.',
    visual: <Meld cards={[{ rank: '10', suit: 'd' }, joker, { rank: 'Q', suit: 'd' }]} />,
  },
  {
    title: 'Open at 51',
    description:
      'Your first melds must total at least 51 points in one turn. In Tunisian Classic you also have to beat the highest opening of the round so far; the table shows exactly what you owe. An ace always counts 10 toward an opening: the ace value in the house rules is only for cards left in hand. Once you have opened, you may extend any meld.',
    visual: (
      <Text variant="display" style={styles.gold}>
        51+
      </Text>
    ),
  },
  {
    title: 'Finish clean',
    description:
      'Tunisian Classic asks for one run of three natural cards that you laid yourself, the Tierce Sans Joker. Close by melding every card, or all but one and discarding the last. Jokers that fit nowhere may stay in your hand while you throw your last natural card.',
    visual: <Meld cards={inSuit('c', '7 8 9')} />,
  },
  {
    title: 'Bel tafdhil',
    description:
      'Closed with Jokers still in hand? With Bel tafdhil on, as it is in Tunisian Classic, you give each one to an opponent of your choice, and every Joker adds +100 to their round. With the rule off, those Jokers are dropped and nobody pays for them.',
    visual: (
      <>
        <Single card={joker} />
        <Badge tone="gold" label="+100" style={styles.badge} />
      </>
    ),
  },
  {
    title: 'Watch for Zal3a',
    description:
      'Take the discard of the player before you and close in that same turn, with or without a last discard, and that player pays a fixed +50.',
    visual: <Badge tone="red" label="Zal3a +50" style={[styles.badge, styles.rimmed]} />,
  },
  {
    title: 'Lowest score wins',
    description:
      'Cards left unmelded count against you. A player who never opened pays a flat 100, whatever they hold. Once the target is reached, the single lowest total wins; a tie plays another round.',
    visual: (
      <View style={styles.scores}>
        <Text variant="title" tone="cream">
          10
        </Text>
        <Text variant="title" tone="cream">
          50
        </Text>
        <Text variant="title" style={styles.gold}>
          0
        </Text>
      </View>
    ),
  },
]
