import { EXPRESS_GAP, expressDockBottom, expressStageInset } from '@/reactions/expressGeometry'
import { type ExpressAlign, type ExpressPlacement, restingBottom } from '@/reactions/expressPlacement'
import type { Rect } from '@/ui/rect'

type Table = {
  align: ExpressAlign
  /** Whether there is a button at all. */
  shown: boolean
  avoid: Iterable<Rect>
  scene: Rect | null
  stage: Rect | null
  dock: Rect | null
  safeAreaBottom: number
}

/** Puts the express button over the hand and the controls, and lifts what stands at the end of the stage. */
export function placeExpress({
  align,
  shown,
  avoid,
  scene,
  stage,
  dock,
  safeAreaBottom,
}: Table): ExpressPlacement {
  const resting = restingBottom(safeAreaBottom)
  if (!scene || align === 'end') return { align, bottom: resting, stageInset: 0 }

  // Beside the stage the dock has a column of its own, and the button stands in the middle of that.
  const aside = dock !== null && dock.x > 0
  const column = aside ? { ...scene, x: dock.x, width: dock.width } : scene
  const boxes = [...avoid].map(box => ({ ...box, x: box.x - column.x }))

  const overDock = dock ? scene.height - dock.y + EXPRESS_GAP : resting
  const bottom = expressDockBottom({ avoid: boxes, scene: column }) ?? overDock
  const stageInset =
    shown && stage && !aside ? expressStageInset({ bottom, scene, stageBottom: stage.y + stage.height }) : 0
  return { align, bottom, stageInset }
}
