/*
 * Picks the drawing for a gift and sets it on a canvas, which takes the size and animation
 * settings unchanged and passes them to the drawing's layers through context.
 */
import type { ComponentType } from 'react'
import type { GiftKey } from '../catalogue'
import { ArtCanvas, type ArtProps } from './ArtCanvas'
import { Bouquet } from './objects/Bouquet'
import { Chicha } from './objects/Chicha'
import { CoffeeCup } from './objects/CoffeeCup'
import { HeadSlap } from './objects/HeadSlap'
import { MintTea } from './objects/MintTea'
import { Ovation } from './objects/Ovation'
import { Rose } from './objects/Rose'
import { Slipper } from './objects/Slipper'
import { WinnerCrown } from './objects/WinnerCrown'

/**
 * The Record type demands an entry for each gift key, so a gift added to the catalogue without a
 * drawing fails to compile.
 */
const drawings: Record<GiftKey, ComponentType> = {
  chicha: Chicha,
  coffee: CoffeeCup,
  crown: WinnerCrown,
  flowers: Bouquet,
  ovation: Ovation,
  rose: Rose,
  slap: HeadSlap,
  slipper: Slipper,
  tea: MintTea,
}

export function GiftArt({ name, ...canvas }: ArtProps & { name: GiftKey }) {
  const Drawing = drawings[name]
  return (
    <ArtCanvas {...canvas}>
      <Drawing />
    </ArtCanvas>
  )
}
