/*
 * Places one decoration on the table and lets touches pass through it. Offsets count from
 * whichever edges the placement names, and the art fills a square of the given size.
 */
import { View } from 'react-native'
import type { Rect } from '@/ui/rect'
import type { PropPlacement } from '../tableProp'
import { CoffeeArt } from './CoffeeArt'
import { MintTeaArt } from './MintTeaArt'
import { ScorePadArt } from './ScorePadArt'

/**
 * The keys must cover the kinds a placement can have, since the lookup has no fallback.
 */
const art = { coffee: CoffeeArt, mintTea: MintTeaArt, scorePad: ScorePadArt }

/** The cup, glass or score pad in a corner of the wood. */
export function TableProp({ prop: { kind, size, x, y }, table }: { prop: PropPlacement; table: Rect }) {
  const Art = art[kind]
  return (
    <View
      aria-hidden
      style={{
        position: 'absolute',
        left: 'left' in x ? table.x + x.left : table.x + table.width - x.right - size,
        top: 'top' in y ? table.y + y.top : table.y + table.height - y.bottom - size,
        width: size,
        height: size,
        pointerEvents: 'none',
        filter: 'drop-shadow(0px 5.6px 6.4px rgba(10, 5, 2, 0.55))',
      }}
    >
      <Art size={size} />
    </View>
  )
}
