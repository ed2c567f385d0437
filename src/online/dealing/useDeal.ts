/*
 * Turns a table's deal state into requests: an effect starts the matching dealer and stops it on a
 * change or unmount, while the button calls the same `deal`.
 */
import { useEffect, useState } from 'react'
import { useLatest } from '@/core/hooks/useLatest'
import { initializeRequest } from '../actions/gameAction'
import type { GameActions } from '../actions/useGameActions'
import type { DealState } from '../dealState'
import { createAutoDeal, createSteadyDeal } from './autoDeal'

type Options = { run: GameActions['run']; state: DealState }

/** Deals the cards of a table: by the player's button, or by itself where that is this phone's part. */
export function useDeal({ run, state }: Options) {
  const [dealing, setDealing] = useState(false)
  const deal = useLatest(() => {
    // Stays unset when `run` returns false, since `onDone` would then never come to clear it.
    if (run(initializeRequest, { onDone: () => setDealing(false) })) setDealing(true)
  })
  const [dealers] = useState(() => ({ auto: createSteadyDeal(deal), button: createAutoDeal(deal) }))

  // A plain string, so a new but equal `state` object doesn't restart the dealer.
  const dealsByItself = state.kind === 'auto' ? 'auto' : state.kind === 'button' && state.auto && 'button'
  useEffect(() => {
    if (!dealsByItself) return
    const dealer = dealers[dealsByItself]
    dealer.start()
    return dealer.stop
  }, [dealers, dealsByItself])

  return {
    dealing,
    start: () => {
      if (state.kind === 'button') deal()
    },
  }
}
