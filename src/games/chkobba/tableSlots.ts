/*
 * Keeps the layout of a table: which slot each card lies on, which seat's pile each captured card
 * is in, and who captured last. Moves go through `presentationAfterMove`, which either lays the
 * played card with `layCard` or moves cards with `takeToPile`. The normalizing functions rebuild a
 * layout from the actual cards, keeping whatever still fits. Layouts passed in are not changed;
 * each step returns a new object or the same one.
 */
import type { ChkobbaCard } from './cards'
import type { ChkobbaCaptured, ChkobbaPresentation, ChkobbaStats } from './matchSchema'

// The table is a grid in which a card keeps its place: a new card goes as near the middle as it can, and
// captures leave holes. All viewers see the same layout, so it travels inside the match.

export const CHKOBBA_SLOT_COLUMNS = 4
export const CHKOBBA_MIN_SLOTS = 12

/**
 * Rounds up to full rows and never below the minimum: 5 gives 12, 13 gives 16.
 */
const wholeRows = (slots: number) =>
  Math.max(CHKOBBA_MIN_SLOTS, Math.ceil(slots / CHKOBBA_SLOT_COLUMNS) * CHKOBBA_SLOT_COLUMNS)

/** The slots of a grid from the middle outwards, along the middle rows first. */
export function getChkobbaSlotPriority(capacity: number): number[] {
  const slots = wholeRows(capacity)
  // The middle may fall between rows: it is 1 for three rows and 1.5 for four.
  const middleRow = (slots / CHKOBBA_SLOT_COLUMNS - 1) / 2
  const middleColumn = (CHKOBBA_SLOT_COLUMNS - 1) / 2
  const rowDistance = (slot: number) => Math.abs(Math.floor(slot / CHKOBBA_SLOT_COLUMNS) - middleRow)
  const distance = (slot: number) =>
    rowDistance(slot) + Math.abs((slot % CHKOBBA_SLOT_COLUMNS) - middleColumn)
  // In a grid of 12, slots 4 and 1 are both 1.5 away, and 4 wins because it lies in the middle
  // row. Remaining ties keep the lower slot first, since the sort is stable.
  return Array.from({ length: slots }, (_, slot) => slot).toSorted(
    (a, b) => distance(a) - distance(b) || rowDistance(a) - rowDistance(b),
  )
}

type Grid = Pick<ChkobbaPresentation, 'slotCapacity' | 'tableSlots'>

/** Lays a card on the best free slot; a full grid first grows by a row. */
function layCard({ slotCapacity, tableSlots }: Grid, cardId: string): Grid {
  const taken = new Set(Object.values(tableSlots))
  const free = getChkobbaSlotPriority(slotCapacity).find(slot => !taken.has(slot))
  // Slot 0 is a valid place, so the test is for undefined and not for a falsy value.
  return free === undefined
    ? layCard({ slotCapacity: slotCapacity + CHKOBBA_SLOT_COLUMNS, tableSlots }, cardId)
    : { slotCapacity, tableSlots: { ...tableSlots, [cardId]: free } }
}

/**
 * Cards are laid one by one, so their order decides who gets the middle: the first goes to slot 5,
 * the second to 6. More than twelve cards make the grid grow.
 */
export const createChkobbaPresentation = (tableCards: readonly ChkobbaCard[] = []): ChkobbaPresentation => ({
  ...tableCards.reduce((grid, card) => layCard(grid, card.id), {
    slotCapacity: CHKOBBA_MIN_SLOTS,
    tableSlots: {},
  } as Grid),
  captureCardIdsBySeat: {},
  chkobbaMarkerCardIdsBySeat: {},
  lastCaptureSeat: null,
})

type MoveOnTable = {
  presentation: ChkobbaPresentation
  seatIndex: number
  playedCardId: string
  captureIds: readonly string[]
  isChkobba: boolean
}

export function presentationAfterMove(move: MoveOnTable): ChkobbaPresentation {
  const { captureIds, isChkobba, playedCardId, presentation, seatIndex } = move
  // A drop leaves the piles and `lastCaptureSeat` as they were.
  if (captureIds.length === 0) return { ...presentation, ...layCard(presentation, playedCardId) }
  // The played card goes straight to the pile. It never had a slot, so only `captureIds` are
  // lifted from the table.
  const after = takeToPile(presentation, seatIndex, captureIds, [playedCardId, ...captureIds])
  if (!isChkobba) return after
  const markers = after.chkobbaMarkerCardIdsBySeat
  return {
    ...after,
    chkobbaMarkerCardIdsBySeat: { ...markers, [seatIndex]: [...(markers[seatIndex] ?? []), playedCardId] },
  }
}

/** What lies on the table when a round ends goes to the seat that captured last. */
export function assignRemainingCardsToLastCapture(
  presentation: ChkobbaPresentation,
  leftovers: readonly ChkobbaCard[],
): ChkobbaPresentation {
  // If nobody has captured in the round, the leftovers stay where they are.
  if (presentation.lastCaptureSeat === null || leftovers.length === 0) return presentation
  const ids = leftovers.map(card => card.id)
  return takeToPile(presentation, presentation.lastCaptureSeat, ids, ids)
}

function takeToPile(
  presentation: ChkobbaPresentation,
  seat: number,
  fromTable: readonly string[],
  toPile: readonly string[],
): ChkobbaPresentation {
  const piles = presentation.captureCardIdsBySeat
  // The copy is needed because `delete` would otherwise change the layout that was passed in.
  const tableSlots = { ...presentation.tableSlots }
  // Lifting cards does not shrink `slotCapacity`, so the remaining cards keep their places.
  for (const id of fromTable) delete tableSlots[id]
  return {
    ...presentation,
    tableSlots,
    captureCardIdsBySeat: { ...piles, [seat]: [...new Set([...(piles[seat] ?? []), ...toPile])] },
    lastCaptureSeat: seat,
  }
}

type LayoutOf = {
  presentation: ChkobbaPresentation
  tableCards: readonly ChkobbaCard[]
  captured: ChkobbaCaptured
}

/** Brings a layout in line with the cards that are really on the table and in the piles. */
export function normalizeChkobbaPresentation({
  captured,
  presentation,
  tableCards,
}: LayoutOf): ChkobbaPresentation {
  return {
    ...repairGrid(presentation, tableCards),
    ...repairPiles(presentation, captured),
    lastCaptureSeat: presentation.lastCaptureSeat,
  }
}

/**
 * Works in two passes: cards with a usable slot keep it, then the others are laid on free slots.
 * When two cards claim one slot, the one earlier in `tableCards` keeps it.
 */
function repairGrid({ slotCapacity, tableSlots }: Grid, tableCards: readonly ChkobbaCard[]): Grid {
  const kept = new Map<number, string>()
  const homeless: string[] = []
  for (const { id } of tableCards) {
    const slot = tableSlots[id]
    // A card without a slot reads as undefined here and fails the integer test.
    if (Number.isInteger(slot) && slot >= 0 && !kept.has(slot)) kept.set(slot, id)
    else homeless.push(id)
  }
  const grid: Grid = {
    slotCapacity: wholeRows(Math.max(slotCapacity, ...[...kept.keys()].map(slot => slot + 1))),
    tableSlots: Object.fromEntries([...kept].map(([slot, id]) => [id, slot])),
  }
  return homeless.reduce(layCard, grid)
}

/**
 * Filters the stored piles down to captured cards, then adds the captured cards that no pile
 * holds. The captured lists name only a team, so such cards go to seat 0 for `nous` and seat 1 for
 * `houma`.
 */
function repairPiles(presentation: ChkobbaPresentation, captured: ChkobbaCaptured) {
  const nous = captured.nous.map(card => card.id)
  const houma = captured.houma.map(card => card.id)
  const taken = new Set([...nous, ...houma])
  const piles = onlyTaken(presentation.captureCardIdsBySeat, taken)
  const piled = new Set(Object.values(piles).flat())
  const addTo = (seat: number, ids: string[]) => {
    const missing = ids.filter(id => !piled.has(id))
    if (missing.length > 0) piles[seat] = [...(piles[seat] ?? []), ...missing]
  }
  addTo(0, nous)
  addTo(1, houma)
  return {
    captureCardIdsBySeat: piles,
    chkobbaMarkerCardIdsBySeat: onlyTaken(presentation.chkobbaMarkerCardIdsBySeat, taken),
  }
}

/**
 * Also removes repeats within a seat and drops seats left with no cards. The result is a new
 * object, which lets `repairPiles` add to it.
 */
const onlyTaken = (idsBySeat: Record<string, string[]>, taken: ReadonlySet<string>) =>
  Object.fromEntries(
    Object.entries(idsBySeat)
      .map(([seat, ids]) => [seat, [...new Set(ids)].filter(id => taken.has(id))] as const)
      .filter(([, ids]) => ids.length > 0),
  )

export function withNormalizedPresentation(
  stats: ChkobbaStats,
  tableCards: readonly ChkobbaCard[],
  captured: ChkobbaCaptured,
): ChkobbaStats {
  const presentation = normalizeChkobbaPresentation({
    captured,
    presentation: stats.presentation,
    tableCards,
  })
  // When only the capturing team is known, its first seat stands in, so that
  // `assignRemainingCardsToLastCapture` has a pile to use. The write is local, as `presentation`
  // was just created.
  if (presentation.lastCaptureSeat === null && stats.lastCaptureTeam) {
    presentation.lastCaptureSeat = stats.lastCaptureTeam === 'nous' ? 0 : 1
  }
  return { ...stats, presentation }
}
