import type { GamePointsSummary } from '@/model/points/gamePoints'
import type { Viewer } from './useViewer'

/** All that the felt of the home tab shows. */
export type HomeTop = Viewer & {
  /** False for a guest and for a café's owner. */
  showPoints: boolean
  points: GamePointsSummary | null
  pointsFailed?: boolean
  /** Of all cafés together; null while it loads, and when its request has failed. */
  fidelityPoints: number | null
  onClaim: () => void
  /** Holds the clock at this instant. */
  now?: number
}
