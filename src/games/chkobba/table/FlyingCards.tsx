/*
 * Moves copies of the cards through the poses of a flight plan, using transitions on transform and
 * opacity. The first layout with a plan starts the journey: a capture goes to `'showcase'`, waits
 * there for a timer, and then goes to `'end'`, while a drop goes to `'end'` at once. The component
 * never clears the plan; its parent does that when the total duration is over.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { cubicBezier } from 'react-native-reanimated'
import { ownLayer } from '@/platform/ownLayer'
import { PlayingCard } from '@/table/cards/PlayingCard'
import type { ChkobbaFlight, ChkobbaFlightPlan } from './flightPlan'

type Stage = 'start' | 'showcase' | 'end'

const intoView = cubicBezier(0.2, 0.75, 0.25, 1)
const toTheEnd = cubicBezier(0.2, 0.75, 0.2, 1)

type Card = ChkobbaFlight['card']
type Props = { cards: Card[]; likelyWidth: number; plan: ChkobbaFlightPlan | null }

/** The cards of one move, from where they lay to where they go. Until there is a plan they wait unseen. */
export function FlyingCards({ cards, likelyWidth, plan }: Props) {
  const [stage, setStage] = useState<Stage>('start')

  useEffect(() => {
    if (!plan || stage !== 'showcase') return
    // The timer starts together with the transition, so it has to cover the way into view as well
    // as the pause. `'end'` is the argument that `setTimeout` passes to `setStage`.
    const timer = setTimeout(setStage, plan.showDuration + plan.holdDuration, 'end')
    return () => clearTimeout(timer)
  }, [stage, plan])

  const duration = stage === 'showcase' ? plan?.showDuration : plan?.gatherDuration
  return (
    <View
      style={plan ? StyleSheet.absoluteFill : styles.waiting}
      // Cards only glide away from a place at which they have been laid out.
      onLayout={() => plan && setStage(plan.kind === 'capture' ? 'showcase' : 'end')}
    >
      {cards.map(({ id, rank, suit }, index) => {
        const flight = plan?.flights[index]
        return (
          <Animated.View
            key={id}
            style={[styles.card, pace(stage, duration), flight && poseAt(stage, flight)]}
          >
            <PlayingCard deck="chkobba" rank={rank} suit={suit} width={flight?.from.width ?? likelyWidth} />
          </Animated.View>
        )
      })}
    </View>
  )
}

const pace = (stage: Stage, duration = 0) => ({
  transitionDuration: duration,
  transitionTimingFunction: stage === 'showcase' ? intoView : toTheEnd,
})

/**
 * `left` and `top` stay at the starting place in every stage, and the way is covered by the
 * transform alone. The translation comes before rotation and scale, so `x` and `y` are plain
 * screen distances that neither of them bends or stretches.
 */
function poseAt(stage: Stage, { from, showcase, to }: ChkobbaFlight) {
  // A flight without a showcase pose falls back to `atRest`, just as the start does.
  const pose = stage === 'start' ? null : stage === 'showcase' ? showcase : to
  const { x, y, scale, rotation, opacity } = pose ?? atRest
  return {
    left: from.x,
    top: from.y,
    opacity,
    transform: [{ translateX: x }, { translateY: y }, { rotate: `${rotation}deg` }, { scale }],
  }
}

const atRest = { x: 0, y: 0, scale: 1, rotation: 0, opacity: 1 }

const styles = StyleSheet.create({
  waiting: { display: 'none' },
  card: {
    position: 'absolute',
    transitionProperty: ['transform', 'opacity'],
    ...ownLayer,
  } as ViewStyle,
})
