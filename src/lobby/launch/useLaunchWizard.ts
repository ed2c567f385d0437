/*
 * Holds the state of the form that opens a table: the step on screen, the name, player count,
 * stake and rules, and the errors of the last attempt. Edits go through the change functions,
 * which store the value and drop that field's error. A start runs the values through planLaunch
 * and sends the resulting plan through useLaunchRoom; field errors from either lead the player
 * back to the step they belong to. On success the match screen of the new code takes the wizard's
 * place.
 */
import { router } from 'expo-router'
import { useState } from 'react'
import type { MessageKey } from '@/messages'
import type { GameRuleSet } from '@/model/gameRoom'
import type { GameKey } from '@/model/games'
import type { LaunchPreferences } from '@/model/launchDefaults'
import { type GamePointsSummary } from '@/model/points/gamePoints'
import { resolveStake } from '@/model/points/stakeChoice'
import type { ActiveRoom } from '@/model/rooms/activeRoom'
import { withPlayers } from '@/model/ruleFields'
import { haptic } from '@/ui/feedback/haptic'
import { requireOnline } from '@/ui/feedback/requireOnline'
import { useWhenInFront } from '@/ui/shell/useWhenInFront'
import type { CafeAttribution } from '../cafeAttribution'
import {
  launchFailure,
  type LaunchFieldErrors,
  type LaunchStep,
  planLaunch,
  stepForLaunchErrors,
} from './launchPlan'
import { useLaunchRoom } from './launchRoom'

export type LaunchWizardOptions = {
  game: GameKey
  /** The form's initial values. Later changes are ignored. */
  preferences: LaunchPreferences
  initialName: string
  initialStep?: LaunchStep
  points: GamePointsSummary | null
  /** The table that the player holds already: there can be only one. */
  activeRoom: ActiveRoom | null
  cafe: CafeAttribution | null
}

/** The step on screen, and the edge to which it is scrolled. */
type Place = { step: LaunchStep; edge: 'top' | 'end' }

export function useLaunchWizard(options: LaunchWizardOptions) {
  const { game, preferences, points, activeRoom, cafe } = options
  const launch = useLaunchRoom()
  const whenInFront = useWhenInFront()
  // Made once per mounted wizard, so a second attempt after a failure carries the same id as the
  // first.
  const [requestId] = useState(() => crypto.randomUUID())
  const [place, setPlace] = useState<Place>({ step: options.initialStep ?? 'table', edge: 'top' })
  const [name, setName] = useState(options.initialName)
  const [targetPlayers, setTargetPlayers] = useState(preferences.targetPlayers)
  const [chosenStake, setChosenStake] = useState<number | null>(null)
  const [rules, setRules] = useState(preferences.rules)
  const [errors, setErrors] = useState<LaunchFieldErrors>({})
  const [messageKey, setMessageKey] = useState<MessageKey>()

  const balance = points && points.balance
  // Worked out again on each render, so a balance that arrives late still counts. Null means that
  // there is no stake to launch with, and start refuses it.
  const stake = resolveStake(chosenStake, balance)
  const clearError = (field: keyof LaunchFieldErrors) => setErrors({ ...errors, [field]: undefined })

  const sendBack = (fieldErrors: LaunchFieldErrors) => {
    setErrors(fieldErrors)
    const wrong = stepForLaunchErrors(fieldErrors)
    // The stakes come last in their step: on a small phone their error would be below the fold.
    if (wrong) setPlace({ step: wrong, edge: fieldErrors.stake && !fieldErrors.name ? 'end' : 'top' })
  }

  const start = () => {
    // A second tap while the first request is under way does nothing, nor does a start by a player
    // who already holds a table.
    if (activeRoom || launch.isPending) return
    setMessageKey(undefined)
    if (stake === null) {
      sendBack({ stake: 'points.insufficientForTable' })
      return haptic('warning')
    }
    const plan = planLaunch({ game, name, requestId, targetPlayers, stake, rules, cafe })
    if (!plan.ok) {
      sendBack(plan.fieldErrors)
      setMessageKey(plan.messageKey)
      return haptic('warning')
    }
    setErrors({})
    // Asked only once the plan has passed, so a player without a connection still learns of wrong
    // fields first.
    if (!requireOnline()) return
    launch.mutate(plan, {
      onSuccess: ({ code }) => {
        haptic('success')
        // A replace, so that going back from the match does not land on a form whose table is
        // already open.
        whenInFront(() => router.replace({ pathname: '/match/[code]', params: { code } }))
      },
      onError: error => {
        const { fieldErrors, messageKey: reason } = launchFailure(error)
        // Without field errors the player stays on the current step and reads only the message.
        if (fieldErrors) sendBack(fieldErrors)
        setMessageKey(reason)
        haptic('error')
      },
    })
  }

  return {
    place,
    goTo: (step: LaunchStep) => setPlace({ step, edge: 'top' }),
    name,
    targetPlayers,
    stake,
    balance,
    rules,
    errors,
    // A launch whose answer was lost has opened its table all the same.
    messageKey: activeRoom && messageKey === 'launch.failed' ? undefined : messageKey,
    starting: launch.isPending,
    start,
    changeName: (next: string) => {
      setName(next)
      clearError('name')
    },
    changePlayers: (players: number) => {
      setTargetPlayers(players)
      // The rules follow the new count at once, so that planLaunch gets rules and targetPlayers
      // that belong together.
      setRules(withPlayers(game, rules, players))
      clearError('targetPlayers')
    },
    changeStake: (next: number) => {
      setChosenStake(next)
      clearError('stake')
    },
    changeRules: (next: GameRuleSet) => {
      setRules(next)
      clearError('rules')
    },
  }
}

export type LaunchWizardForm = ReturnType<typeof useLaunchWizard>
