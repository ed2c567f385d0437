/*
 * Teaches Chkobba in four steps: the deck, capturing, the sweep and the count. The text comes from
 * the messages, while the example cards are fixed here and have to agree with it.
 */
import { t } from '@/messages'
import { CardStrip, inSuit } from '../widgets/CardStrip'
import { ChipRow } from '../widgets/ChipRow'
import { ExampleMat } from '../widgets/ExampleMat'
import { StepCard } from '../widgets/StepCard'

/**
 * In step 2 the cards and the chip tell the same sum: the 2 of spades and the 5 of hearts make the
 * 7 of diamonds, which glows as the card that captures. The chip is a literal and isn't worked out
 * from the cards, so change both together. The step numbers are literals too and must stay in
 * sequence.
 */
export const ChkobbaRules = () => (
  <>
    <StepCard step={1} title={t('rules.chkobba.deckTitle')} description={t('rules.chkobba.deckBody')}>
      <ExampleMat game="chkobba">
        <CardStrip deck="chkobba" size="sm" cards={inSuit('d', 'A 2 3 4 5 6 7 J Q K')} />
      </ExampleMat>
    </StepCard>

    <StepCard step={2} title={t('rules.chkobba.captureTitle')} description={t('rules.chkobba.captureBody')}>
      <ExampleMat game="chkobba">
        <CardStrip
          deck="chkobba"
          size="sm"
          cards={[
            { rank: '2', suit: 's' },
            { rank: '5', suit: 'h' },
            { rank: '7', suit: 'd', glow: true },
          ]}
        />
      </ExampleMat>
      <ChipRow chips={[{ label: '2 + 5 = 7', tone: 'gold' }]} />
    </StepCard>

    <StepCard step={3} title={t('rules.chkobba.sweepTitle')} description={t('rules.chkobba.sweepBody')}>
      <ChipRow
        chips={[
          { label: t('rules.chkobba.sweepChipCleared') },
          { label: t('rules.chkobba.sweepChipPlus'), tone: 'gold' },
        ]}
      />
    </StepCard>

    <StepCard step={4} title={t('rules.chkobba.countTitle')} description={t('rules.chkobba.countBody')}>
      <ChipRow
        chips={[
          { label: t('rules.chkobba.chipKarta') },
          { label: t('rules.chkobba.chipDinari') },
          { label: t('rules.chkobba.chipEl7aya'), tone: 'gold' },
          { label: t('rules.chkobba.chipBermila') },
          { label: t('rules.chkobba.chipTarget'), tone: 'gold' },
        ]}
      />
    </StepCard>
  </>
)
