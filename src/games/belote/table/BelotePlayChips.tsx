/*
 * Shows up to two chips: the progress of the tricks, and the card points with the own side first
 * in gold. Either value can be absent without the other, and then its chip is left out. The
 * figures are short, so each chip gets a separate label for screen readers.
 */
import { feltAccents } from '@/table/scene/feltAccents'
import { useTheme } from '@/ui/theme/theme'
import { ChipFigure, TableChip } from './TableChip'
import type { BeloteTableView } from './tableView'

type Props = { view: Pick<BeloteTableView, 'cardPoints' | 'trickProgress'> }

/** How far the round is, and who has taken how much of it. */
export function BelotePlayChips({ view: { cardPoints, trickProgress } }: Props) {
  const { table } = useTheme()
  return (
    <>
      {trickProgress && (
        <TableChip label={trickProgress.accessibilityLabel}>
          <ChipFigure>{trickProgress.label}</ChipFigure>
        </TableChip>
      )}
      {cardPoints && (
        <TableChip label={cardPoints.accessibilityLabel}>
          <ChipFigure color={feltAccents.gold}>{cardPoints.own}</ChipFigure>
          <ChipFigure color={table.muted}>·</ChipFigure>
          <ChipFigure>{cardPoints.other}</ChipFigure>
        </TableChip>
      )}
    </>
  )
}
