import type { UnoCard, UnoColor } from '@/games/w7ayda/cards'
import { w7aydaCopy } from '../copy/unoCopy'

const { red, blue, green, gold } = w7aydaCopy
export const W7AYDA_COLOR_NAMES: Readonly<Record<UnoColor, string>> = { red, blue, green, gold }

const labels = {
  draw2: '+2',
  reverse: 'Reverse',
  skip: 'Skip',
  wild: 'Wild',
  wild4: '+4',
  baddel: 'Baddel',
  doura: 'Doura',
  lamma: 'Lamma',
  kahwa: '9ahwa',
}

/** What is printed in a card's corners. */
export const w7aydaCardLabel = ({ kind, number }: Pick<UnoCard, 'kind' | 'number'>): string =>
  kind === 'number' ? String(number) : labels[kind]

/** What a card is called in sentences and by screen readers. */
export function w7aydaCardName(card: Pick<UnoCard, 'color' | 'kind' | 'number'>): string {
  if (card.kind === 'wild4') return 'Wild +4'
  const label = w7aydaCardLabel(card)
  return card.color ? `${W7AYDA_COLOR_NAMES[card.color]} ${label}` : label
}
