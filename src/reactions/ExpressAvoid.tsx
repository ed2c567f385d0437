import { createContext, type ReactNode, type RefObject, use, useEffect, useId, useRef } from 'react'
import { type HostInstance, type StyleProp, View, type ViewStyle } from 'react-native'
import type { Rect } from '@/ui/rect'

export type ExpressAvoidance = {
  /** A new record whenever the table is laid out anew; null until it has been measured. */
  layout: object | null
  report: (id: string, box: Rect | null) => void
  /** The view whose coordinates the boxes are in. */
  sceneNode: () => HostInstance | null
}

const AvoidanceContext = createContext<ExpressAvoidance | null>(null)

export const ExpressAvoidProvider = AvoidanceContext.Provider

type Props = { children?: ReactNode; style?: StyleProp<ViewStyle> }

/** Keeps the express button off its content. */
export function ExpressAvoid({ children, style }: Props) {
  const id = useId()
  const view = useRef<HostInstance>(null)
  const avoidance = use(AvoidanceContext)

  useEffect(() => reportBox(id, view, avoidance), [avoidance, id])

  const report = avoidance?.report
  useEffect(() => () => report?.(id, null), [report, id])

  return (
    <View ref={view} collapsable={false} onLayout={() => reportBox(id, view, avoidance)} style={style}>
      {children}
    </View>
  )
}

function reportBox(id: string, view: RefObject<HostInstance | null>, avoidance: ExpressAvoidance | null) {
  const scene = avoidance?.sceneNode()
  if (!avoidance?.layout || !scene) return
  view.current?.measureLayout(
    scene,
    (x, y, width, height) => {
      // The measurement may arrive after the view has unmounted.
      if (view.current) avoidance.report(id, { x, y, width, height })
    },
    () => {}, // the button stays where it was
  )
}
