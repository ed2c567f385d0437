/** The order of the deck and of every choice of a colour. */
export const UNO_COLORS = ['red', 'blue', 'green', 'gold'] as const
export type UnoColor = (typeof UNO_COLORS)[number]

const actionKinds = ['draw2', 'reverse', 'skip'] as const
const cafeKinds = ['baddel', 'doura', 'lamma', 'kahwa'] as const
export const unoCardKinds = ['number', ...actionKinds, 'wild', 'wild4', ...cafeKinds] as const
export type UnoCardKind = (typeof unoCardKinds)[number]

export const isColoredKind = (kind: UnoCardKind): boolean =>
  kind === 'number' || actionKinds.some(action => action === kind)

export type UnoCard = {
  /** The colour or "wild", the kind, a number card's number and the copy: "red-number-7-1", "wild-wild4-3". */
  id: string
  /** Null for wild and café cards. */
  color: UnoColor | null
  kind: UnoCardKind
  /** On number cards only. */
  number?: number
}

const copyOf = (face: Omit<UnoCard, 'id'>, copy: number): UnoCard => ({
  id: [face.color ?? 'wild', face.kind, ...(face.number === undefined ? [] : [face.number]), copy].join('-'),
  ...face,
})

const twoOf = (face: Omit<UnoCard, 'id'>): UnoCard[] => [copyOf(face, 0), copyOf(face, 1)]

const plainDeck: readonly UnoCard[] = [
  ...UNO_COLORS.flatMap(color => [
    copyOf({ color, kind: 'number', number: 0 }, 0),
    ...[1, 2, 3, 4, 5, 6, 7, 8, 9].flatMap(number => twoOf({ color, kind: 'number', number })),
    ...actionKinds.flatMap(kind => twoOf({ color, kind })),
  ]),
  ...[0, 1, 2, 3].flatMap(copy => [
    copyOf({ color: null, kind: 'wild' }, copy),
    copyOf({ color: null, kind: 'wild4' }, copy),
  ]),
]

const deckWithCafeCards: readonly UnoCard[] = [
  ...plainDeck,
  ...cafeKinds.map(kind => copyOf({ color: null, kind }, 0)),
]

export const createUnoDeck = (specialPack = false): readonly UnoCard[] =>
  specialPack ? deckWithCafeCards : plainDeck

/** What a card left in a hand brings the round's winner. */
export function unoCardPoints({ color, kind, number = 0 }: UnoCard): number {
  if (kind === 'number') return number
  return color === null ? 50 : 20
}
