/*
 * Switches the hand between two sort orders with one button that names the order a press leads to,
 * not the current one.
 */
import { Button } from '@/ui/controls/Button'
import type { RamiSortMode } from '../handOrder'

type Props = { mode: RamiSortMode; compact?: boolean; onChange: (mode: RamiSortMode) => void }

export function RamiSortToggle({ mode, compact = false, onChange }: Props) {
  // In mode 'suit' the button reads "By rank" and a press sends 'rank'. The compact form drops the
  // visible label but keeps the spoken one.
  const other = mode === 'suit' ? 'rank' : 'suit'
  return (
    <Button
      size="sm"
      variant="felt"
      icon="filter"
      haptics="selection"
      label={compact ? undefined : `By ${other}`}
      accessibilityLabel={`Sort the hand by ${other}`}
      onPress={() => onChange(other)}
    />
  )
}
