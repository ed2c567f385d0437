/*
 * Draws the contract as a chip with its label, its trump and, once doubled, the multiplier.
 */
import { SuitIcon } from '@/table/cards/SuitIcon'
import { feltAccents } from '@/table/scene/feltAccents'
import { useTheme } from '@/ui/theme/theme'
import { feltSuitColor } from './feltSuitColor'
import { ChipFigure, TableChip } from './TableChip'
import type { BeloteContractView } from './tableView'

/** What is played for; gold once it is doubled. */
export function BeloteContractChip({ contract }: { contract: BeloteContractView }) {
  const { table } = useTheme()
  const { accessibilityLabel, label, multiplier, suit } = contract
  // Null and 1 both count as undoubled and show no multiplier; 2 and 4 turn the chip gold and add
  // ×2 or ×4.
  const doubled = multiplier !== null && multiplier > 1
  return (
    <TableChip label={accessibilityLabel} gold={doubled}>
      <ChipFigure>{label}</ChipFigure>
      <SuitIcon suit={suit} size={12} color={feltSuitColor(suit, table.text)} />
      {doubled && <ChipFigure color={feltAccents.gold}>×{multiplier}</ChipFigure>}
    </TableChip>
  )
}
