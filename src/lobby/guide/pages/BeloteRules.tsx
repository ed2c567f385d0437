/*
 * Teaches Belote in eight steps, each a card of text with example cards, chips or rules. Some
 * strips are written out by hand, while those that show order and points go through rankedSuit,
 * which reads the deck, the strengths and the points from the game's own code. A change to those
 * tables therefore shows up here by itself, but the hand-written strips, the bids and the +20 have
 * to be changed with the rules.
 */
import { StyleSheet, View } from 'react-native'
import {
  type BeloteCard,
  beloteDeck,
  getBeloteCardPoints,
  plainStrength,
  trumpStrength,
} from '@/games/belote/cards'
import { t } from '@/messages'
import { PlayingCard } from '@/table/cards/PlayingCard'
import { Icon } from '@/ui/controls/Icon'
import { FELT_CREAM_SOFT } from '@/ui/felt/feltColors'
import { Callout } from '../widgets/Callout'
import { CardStrip, inSuit, type StripCard } from '../widgets/CardStrip'
import { ChipRow, type RuleChip } from '../widgets/ChipRow'
import { ExampleMat } from '../widgets/ExampleMat'
import { RuleList } from '../widgets/RuleList'
import { ScoringPanel } from '../widgets/ScoringPanel'
import { StepCard } from '../widgets/StepCard'

/** Wherever this page counts points, hearts are trump. */
const TRUMP = 'h'

/** A suit from its strongest card to its weakest, with the points that the table itself counts. */
function rankedSuit(suit: BeloteCard['suit']): StripCard[] {
  // Order and points both depend on trump. Hearts sort by trumpStrength and the other suits by
  // plainStrength, and the same TRUMP is given to the points function, so the numbers under the
  // cards agree with their order.
  const strength = suit === TRUMP ? trumpStrength : plainStrength
  // Subtracting the first card's strength from the second's puts the strongest first. The callers
  // rely on this: index 0 is the best card of the suit and slice(0, 3) its best three. The shared
  // deck isn't reordered, because filter and toSorted both return new arrays.
  return beloteDeck
    .filter(card => card.suit === suit)
    .toSorted((one, other) => strength[other.rank] - strength[one.rank])
    .map(card => ({ rank: card.rank, suit, points: getBeloteCardPoints(card, TRUMP) }))
}

/**
 * Copies each card before marking it, so the strip passed in stays as it was.
 */
const glowing = (cards: StripCard[]) => cards.map(card => ({ ...card, glow: true }))

/**
 * The numbers run from 90 to 180 in tens and Capot closes the row, eleven chips in all. The
 * colours set apart the highest calls: 170 and 180 are gold and Capot is red.
 */
const bids: RuleChip[] = [
  ...[90, 100, 110, 120, 130, 140, 150, 160].map(bid => ({ label: String(bid) })),
  { label: '170', tone: 'gold' },
  { label: '180', tone: 'gold' },
  { label: 'Capot', tone: 'red' },
]

/**
 * The step numbers are written out, so a step added in the middle means renumbering those after
 * it. Step 7 lays out four cards with their points, the three strongest clubs and the strongest
 * heart. Step 8 builds its message keys from the mode: "simple" gives simpleTitle, simpleBody,
 * simpleMade and simpleFailed under rules.belote, so another mode needs the same four messages.
 * The const assertion keeps the mode a literal type, so that those keys aren't widened to plain
 * strings.
 */
export const BeloteRules = () => (
  <>
    <StepCard step={1} title={t('rules.belote.deckTitle')} description={t('rules.belote.deckBody')}>
      <ExampleMat game="belote">
        <CardStrip deck="belote" cards={inSuit('s', 'A 10 R D V 9 8 7')} />
      </ExampleMat>
      <ChipRow
        chips={[{ label: t('rules.belote.chipTeams') }, { label: t('rules.belote.chipDeal'), tone: 'gold' }]}
      />
    </StepCard>

    <StepCard step={2} title={t('rules.belote.auctionTitle')} description={t('rules.belote.auctionBody')}>
      <ExampleMat game="belote">
        <CardStrip
          deck="belote"
          size="sm"
          cards={[...glowing(inSuit('d', 'D R')), { rank: '9', suit: 'd' }, { rank: 'A', suit: 'c' }]}
        />
      </ExampleMat>
      <ChipRow chips={bids} />
      <RuleList items={[t('rules.belote.auctionOpening'), t('rules.belote.auctionHigh')]} />
    </StepCard>

    <StepCard step={3} title={t('rules.belote.doubleTitle')} description={t('rules.belote.doubleBody')}>
      <ChipRow
        chips={[
          { label: t('rules.belote.chipContre'), tone: 'gold' },
          { label: t('rules.belote.chipSurcontre'), tone: 'red' },
        ]}
      />
    </StepCard>

    <StepCard step={4} title={t('rules.belote.playTitle')} description={t('rules.belote.playBody')}>
      <ExampleMat game="belote">
        <FollowingSuit />
      </ExampleMat>
      <RuleList
        items={[t('rules.belote.followRule'), t('rules.belote.cutRule'), t('rules.belote.partnerRule')]}
      />
    </StepCard>

    <StepCard step={5} title={t('rules.belote.orderTitle')} description={t('rules.belote.orderBody')}>
      <ExampleMat game="belote">
        <CardStrip deck="belote" label={t('rules.belote.trumpOrder')} cards={rankedSuit(TRUMP)} />
      </ExampleMat>
      <ExampleMat game="belote">
        <CardStrip deck="belote" label={t('rules.belote.plainOrder')} cards={rankedSuit('s')} />
      </ExampleMat>
      <Callout text={t('rules.belote.lastTrick')} />
    </StepCard>

    <StepCard step={6} title={t('rules.belote.beloteTitle')} description={t('rules.belote.beloteBody')}>
      <ExampleMat game="belote">
        <CardStrip deck="belote" size="sm" cards={glowing(inSuit(TRUMP, 'R D'))} />
      </ExampleMat>
      <ChipRow chips={[{ label: '+20', tone: 'gold' }]} />
      <RuleList items={[t('rules.belote.highCall')]} />
    </StepCard>

    <StepCard step={7} title={t('rules.belote.roundTitle')} description={t('rules.belote.roundBody')}>
      <ExampleMat game="belote">
        <CardStrip deck="belote" cards={[...rankedSuit('c').slice(0, 3), rankedSuit(TRUMP)[0]]} />
      </ExampleMat>
      <RuleList
        items={[t('rules.belote.capotRule'), t('rules.belote.targetRule'), t('rules.belote.timerRule')]}
      />
    </StepCard>

    <StepCard step={8} title={t('rules.belote.modesTitle')} description={t('rules.belote.modesBody')}>
      {(['simple', 'advanced'] as const).map(mode => (
        <ScoringPanel
          key={mode}
          title={t(`rules.belote.${mode}Title`)}
          description={t(`rules.belote.${mode}Body`)}
          examples={[t(`rules.belote.${mode}Made`), t(`rules.belote.${mode}Failed`)]}
        />
      ))}
      <RuleList items={[t('rules.belote.multiplierNote'), t('rules.belote.bonusNote')]} />
    </StepCard>
  </>
)

/** Spades are led: the hand must give its spade, however small, and keep its jack. */
const FollowingSuit = () => (
  <View style={styles.trick}>
    <PlayingCard deck="belote" size="sm" rank="A" suit="s" />
    <Icon name="arrowRight" size={20} color={FELT_CREAM_SOFT} />
    <PlayingCard deck="belote" size="sm" rank="7" suit="s" selected glow />
    <PlayingCard deck="belote" size="sm" rank="V" suit="h" dimmed />
  </View>
)

const styles = StyleSheet.create({
  trick: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 8 },
})
