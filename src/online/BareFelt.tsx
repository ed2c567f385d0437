import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import type { MatFrame } from '@/table/scene/matFrames'
import { keepInside } from '@/table/scene/sceneGeometry'
import { TableMatAnchor } from '@/table/scene/TableMatAnchor'

/** A mat without cards, for a table that has no game to show. */
export const BareFelt = ({ children }: { children: ReactNode }) => (
  <TableMatAnchor frame={wholeTable} style={styles.felt}>
    {children}
  </TableMatAnchor>
)

const wholeTable: MatFrame = (content, { wood }) => keepInside(content, wood, 10)

const styles = StyleSheet.create({
  // At the sides it keeps clear of the widest hem that a mat has.
  felt: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 14,
    paddingHorizontal: 42,
    paddingVertical: 32,
  },
})
