/*
 * Lays out the rules page as a callout, seven numbered steps and the full card catalogue. Each
 * step pairs translated text with example cards, most of them built on the spot by a small
 * factory, while the wild and café cards come from the shared face lists. The examples go through
 * one row component, either on the game's cloth or inside a hand with a verdict. Nothing here runs
 * the game's rules: what is legal in an example is written by hand.
 */
import { StyleSheet, View } from 'react-native'
import type { UnoCard, UnoCardKind, UnoColor } from '@/games/w7ayda/cards'
import { W7AYDA_CAFE_FACES, W7AYDA_WILD_FACES } from '@/games/w7ayda/table/art/cardFaces'
import { W7aydaCard } from '@/games/w7ayda/table/art/W7aydaCard'
import { t } from '@/messages'
import { Icon } from '@/ui/controls/Icon'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { Callout } from '../widgets/Callout'
import { ChipRow } from '../widgets/ChipRow'
import { ExampleMat } from '../widgets/ExampleMat'
import { StepCard } from '../widgets/StepCard'
import { W7aydaCatalog } from './W7aydaCatalog'

/**
 * Builds an example card. A numeric face gives a number card, so ('red', 5) becomes id "red-5",
 * kind "number", number 5; ('blue', 'skip') becomes id "blue-skip", kind "skip", with no number.
 * Testing the type rather than truthiness keeps 0 a number card. The id is the React key in a row,
 * so one example can't hold the same colour and face twice.
 */
const card = (color: UnoColor, face: number | UnoCardKind): UnoCard => ({
  id: `${color}-${face}`,
  color,
  ...(typeof face === 'number' ? { kind: 'number', number: face } : { kind: face }),
})

/**
 * Taken by position: the page relies on the plain wild coming first in the list and the +4 second.
 */
const [wild, wildFour] = W7AYDA_WILD_FACES

export const W7aydaRules = () => (
  <>
    <Callout text={t('rules.w7ayda.badge')} />

    <StepCard step={1} title={t('rules.w7ayda.matchTitle')} description={t('rules.w7ayda.matchBody')}>
      <Example cards={[card('red', 5), card('blue', 5), card('green', 7)]} dimLast />
      <ChipRow
        chips={[{ label: t('rules.w7ayda.legal'), tone: 'gold' }, { label: t('rules.w7ayda.illegal') }]}
      />
    </StepCard>

    <StepCard step={2} title={t('rules.w7ayda.actionsTitle')} description={t('rules.w7ayda.actionsBody')}>
      <Example cards={[card('blue', 'skip'), card('green', 'reverse'), card('red', 'draw2')]} />
      <ChipRow chips={[{ label: 'Skip' }, { label: 'Reverse' }, { label: '+2', tone: 'red' }]} />
    </StepCard>

    <StepCard step={3} title={t('rules.w7ayda.wildTitle')} description={t('rules.w7ayda.wildBody')}>
      <ChipRow chips={[{ label: t('rules.w7ayda.colorRed'), tone: 'red' }]} />
      <View style={styles.comparison}>
        <WildFourHand beside={card('gold', 5)} legal />
        <WildFourHand beside={card('red', 5)} legal={false} />
      </View>
    </StepCard>

    <StepCard step={4} title={t('rules.w7ayda.callTitle')} description={t('rules.w7ayda.callBody')}>
      <Example cards={[card('green', 7), wild]} />
      <ChipRow chips={[{ label: 'W7ayda! · 3s · +2', tone: 'red' }]} />
    </StepCard>

    <StepCard step={5} title={t('rules.w7ayda.scoreTitle')} description={t('rules.w7ayda.scoreBody')}>
      <Example cards={[card('gold', 5), card('blue', 'skip'), wild]} />
      <ChipRow chips={[{ label: '5' }, { label: '20' }, { label: '50', tone: 'gold' }]} />
    </StepCard>

    <StepCard step={6} title={t('rules.w7ayda.houseTitle')} description={t('rules.w7ayda.houseBody')}>
      <Example cards={[card('green', 7), card('gold', 0), card('red', 'draw2')]} />
      <ChipRow chips={['Stack', 'Jump-in', '7 swap', '0 rotate'].map(label => ({ label }))} />
    </StepCard>

    <StepCard step={7} title={t('rules.w7ayda.cafeTitle')} description={t('rules.w7ayda.cafeBody')}>
      <Example cards={W7AYDA_CAFE_FACES} />
    </StepCard>

    <W7aydaCatalog />
  </>
)

type RowProps = { cards: readonly UnoCard[]; width?: number; dimLast?: boolean }

/**
 * The width comes before the spread, so a caller's own width replaces the 60.
 */
const Example = (row: RowProps) => (
  <ExampleMat game="w7ayda">
    <CardRow width={60} {...row} />
  </ExampleMat>
)

/**
 * The last card is found by identity, not by id. In step 1 the row is red 5, blue 5, green 7, and
 * only the green 7 is dimmed, to match the "illegal" chip below it.
 */
const CardRow = ({ cards, width, dimLast = false }: RowProps) => (
  <View style={styles.cards}>
    {cards.map(shown => (
      <W7aydaCard key={shown.id} card={shown} width={width} dimmed={dimLast && shown === cards.at(-1)} />
    ))}
  </View>
)

/** Whether the +4 may be played on red from a hand that also holds this card. */
function WildFourHand({ beside, legal }: { beside: UnoCard; legal: boolean }) {
  // The verdict comes from the caller and isn't worked out from the cards. Under the red chip of
  // step 3, the +4 beside a gold 5 is passed as legal and beside a red 5 as not. Icon, colour and
  // wording all follow that one flag, and an illegal hand is also faded.
  const { colors } = useTheme()
  return (
    <Surface tone="soft" radius={radii.xl} padding={12} style={[styles.hand, !legal && styles.faded]}>
      <CardRow cards={[wildFour, beside]} />
      <View style={styles.verdict}>
        <Icon
          name={legal ? 'check' : 'close'}
          size={14}
          color={legal ? colors.success : colors.destructive}
        />
        <Text variant="smallStrong" tone={legal ? 'success' : 'danger'}>
          {t(legal ? 'rules.w7ayda.legal' : 'rules.w7ayda.illegal')}
        </Text>
      </View>
    </Surface>
  )
}

/**
 * The two hands grow to share a line and wrap under each other where they don't fit.
 */
const styles = StyleSheet.create({
  cards: { maxWidth: '100%', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  comparison: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginHorizontal: -8 },
  hand: { flexGrow: 1, alignItems: 'center', gap: 8 },
  faded: { opacity: 0.6 },
  verdict: { flexDirection: 'row', alignItems: 'center', gap: 4 },
})
