import { useEffect, useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { cubicBezier } from 'react-native-reanimated'
import { PlayingCard } from '@/table/cards/PlayingCard'
import type { ChkobbaFlight, ChkobbaFlightPlan } from './flightPlan'

type Stage = 'start' | 'showcase' | 'end'

const intoView = cubicBezier(0.2, 0.75, 0.25, 1)
const toTheEnd = cubicBezier(0.2, 0.75, 0.2, 1)

/** The cards of one move, from where they lay to where they go. */
export function FlyingCards({ plan }: { plan: ChkobbaFlightPlan }) {
  const [stage, setStage] = useState<Stage>('start')
  const { flights, gatherDuration, holdDuration, kind, showDuration } = plan

  useEffect(() => {
    if (stage !== 'showcase') return
    const timer = setTimeout(setStage, showDuration + holdDuration, 'end')
    return () => clearTimeout(timer)
  }, [stage, showDuration, holdDuration])

  const duration = stage === 'showcase' ? showDuration : gatherDuration
  return (
    // Cards only glide away from a place at which they have been laid out.
    <View style={StyleSheet.absoluteFill} onLayout={() => setStage(kind === 'capture' ? 'showcase' : 'end')}>
      {flights.map(flight => (
        <FlyingCard key={flight.card.id} flight={flight} stage={stage} duration={duration} />
      ))}
    </View>
  )
}

function FlyingCard({ flight, stage, duration }: { flight: ChkobbaFlight; stage: Stage; duration: number }) {
  const { card, from } = flight
  const pace = {
    transitionDuration: duration,
    transitionTimingFunction: stage === 'showcase' ? intoView : toTheEnd,
  }
  return (
    <Animated.View style={[styles.card, { left: from.x, top: from.y }, pace, poseAt(stage, flight)]}>
      <PlayingCard deck="chkobba" rank={card.rank} suit={card.suit} width={from.width} />
    </Animated.View>
  )
}

function poseAt(stage: Stage, { showcase, to }: ChkobbaFlight) {
  const pose = stage === 'start' ? null : stage === 'showcase' ? showcase : to
  const { x, y, scale, rotation, opacity } = pose ?? atRest
  return {
    opacity,
    transform: [{ translateX: x }, { translateY: y }, { rotate: `${rotation}deg` }, { scale }],
  }
}

const atRest = { x: 0, y: 0, scale: 1, rotation: 0, opacity: 1 }

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    transitionProperty: ['transform', 'opacity'],
    willChange: 'transform, opacity',
  } as ViewStyle,
})
