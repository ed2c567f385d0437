/*
 * Picks the drawing for a menu item and sets it on a square canvas with a gentle motion of the
 * whole. The canvas plays while useStoreArtLive says so; parts inside a drawing add their own
 * motions.
 */
import type { ComponentType } from 'react'
import { ArtCanvas } from '@/reactions/art/ArtCanvas'
import { LayerGroup } from '@/reactions/art/Layer'
import { useStoreArtLive } from '../../shelf/ShelfList'
import type { CounterItemId } from '../counterMenu'
import { ChichaCheikh, ChichaLove } from './chichas'
import { Capucin, Express } from './coffees'
import { GajouGazouz } from './GajouGazouz'
import { OrangeJuice, PineappleJuice } from './juices'
import { Libanaise } from './Libanaise'
import { PRESENT } from './motions'

const STORE_ART_GRID = 120

/**
 * The Record type makes a menu id without a drawing a compile error.
 */
const drawings: Record<CounterItemId, ComponentType> = {
  express: Express,
  capucin: Capucin,
  orange: OrangeJuice,
  pineapple: PineappleJuice,
  love: ChichaLove,
  cheikh: ChichaCheikh,
  tba9: Libanaise,
  gazouz: GajouGazouz,
}

type Props = {
  id: CounterItemId
  size: number
  /** Where its animation starts, from 0 to 1, so that neighbours don't move in step. */
  phase?: number
}

/**
 * A negative delay starts the loop part-way through: phase 0.5 of 2800 gives -1400.
 */
export function ItemArt({ id, size, phase = 0 }: Props) {
  // Capitalised because JSX takes a lowercase tag for a built-in element.
  const Drawing = drawings[id]
  return (
    <ArtCanvas grid={STORE_ART_GRID} size={size} animate playing={useStoreArtLive()}>
      <LayerGroup motion={PRESENT} delay={-phase * PRESENT.duration}>
        <Drawing />
      </LayerGroup>
    </ArtCanvas>
  )
}
