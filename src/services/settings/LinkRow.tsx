/*
 * Draws a `ListRow` that ends in a link icon. The icon is set after the spread, so the caller's
 * props cannot replace it.
 */
import type { ComponentProps } from 'react'
import { Icon } from '@/ui/controls/Icon'
import { ListRow } from '@/ui/controls/ListRow'
import { useTheme } from '@/ui/theme/theme'

/** A row that leads out of the application. */
export function LinkRow(row: Omit<ComponentProps<typeof ListRow>, 'trailing'>) {
  const { colors } = useTheme()
  return <ListRow {...row} trailing={<Icon name="link" size={18} color={colors.mutedForeground} />} />
}
