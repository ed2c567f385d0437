/*
 * Turns the character shelf's model into the rows of a list: a header, the cards split into rows,
 * and a status line at the end. The window width decides columns, gaps and card size, and the
 * callbacks are passed through unchanged. It reads no state, so the same model and width give the
 * same layout.
 */
import type { PremiumReactionKey } from '@/reactions/catalogue'
import { Text } from '@/ui/controls/Text'
import { cardRows } from '../shelf/cardRows'
import { cellWidth, storeColumn } from '../shelf/layout'
import type { ShelfRow } from '../shelf/ShelfList'
import { ReactionCard } from './ReactionCard'
import type { ReactionCardModel } from './reactionCards'
import { ShelfHeader } from './ShelfHeader'

/**
 * Compared with the whole window, not with the content column: 767 gives 2 columns with a gap of
 * 12, and 768 gives 3 with a gap of 20.
 */
const THREE_COLUMNS_MIN = 768

export type ReactionShelfModel = {
  cards: readonly ReactionCardModel[]
  /** The collection or the balance could not be read. */
  failed: boolean
  sound: boolean
  /**
   * Has a text even when nothing was bought yet, since unlockStatus then returns the "permanent"
   * message.
   */
  status: string
  /** The status tells of a refusal. */
  alert: boolean
  onPlay: (key: PremiumReactionKey) => void
  onPress: (card: ReactionCardModel) => void
  onRetry: () => void
}

export function shelfRows(shelf: ReactionShelfModel, windowWidth: number): ShelfRow[] {
  const { cards, failed, sound, status, alert, onPlay, onPress, onRetry } = shelf
  const { content, wide } = storeColumn(windowWidth)
  const [columns, gap] = windowWidth >= THREE_COLUMNS_MIN ? [3, 20] : [2, 12]
  // Columns and gap must be the same ones that cardRows gets below, or the cards would not fill
  // their row.
  const width = cellWidth(content, columns, gap)

  return [
    { key: 'header', gap: 20, content: <ShelfHeader failed={failed} sound={sound} onRetry={onRetry} /> },
    ...cardRows(cards, {
      columns,
      gap,
      gapAfter: 20,
      keyOf: card => card.key,
      renderCard: card => (
        <ReactionCard
          key={card.key}
          card={card}
          width={width}
          art={wide ? 128 : 96}
          sound={sound}
          onPlay={onPlay}
          onPress={onPress}
        />
      ),
    }),
    { key: 'status', content: <ShelfStatus status={status} alert={alert} /> },
  ]
}

/**
 * Announced politely when it changes; a refusal also gets the alert role, which is meant to be
 * heard at once.
 */
const ShelfStatus = ({ status, alert }: Pick<ReactionShelfModel, 'status' | 'alert'>) => (
  <Text
    variant="smallStrong"
    tone="subtle"
    align="center"
    aria-live="polite"
    role={alert ? 'alert' : undefined}
  >
    {status}
  </Text>
)
