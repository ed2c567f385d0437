import { router } from 'expo-router'
import { useState } from 'react'
import { useAuth } from '@/core/auth'
import { queryClient } from '@/core/queryClient'
import type { MessageKey } from '@/messages'
import type { GameRuleSet } from '@/model/gameRoom'
import type { GameKey } from '@/model/games'
import type { LaunchPreferences } from '@/model/launchDefaults'
import { type GamePointsSummary, pointsKeys } from '@/model/points/gamePoints'
import { resolveStake } from '@/model/points/stakeChoice'
import type { ActiveRoom } from '@/model/rooms/activeRoom'
import { withPlayers } from '@/model/ruleFields'
import { haptic } from '@/ui/feedback/haptic'
import { requireOnline } from '@/ui/feedback/requireOnline'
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
  /** Where the wizard starts. Later changes don't reach it. */
  preferences: LaunchPreferences
  initialName: string
  initialStep?: LaunchStep
  points: GamePointsSummary | null
  /** The table that the player holds already: there can be only one. */
  activeRoom: ActiveRoom | null
  cafe: CafeAttribution | null
}

/** Where the player was last sent. */
type Place = { step: LaunchStep; edge: 'top' | 'end' }

export function useLaunchWizard(options: LaunchWizardOptions) {
  const { game, preferences, points, activeRoom, cafe } = options
  const { user } = useAuth()
  const launch = useLaunchRoom()
  const [requestId] = useState(() => crypto.randomUUID())
  const [place, setPlace] = useState<Place>({ step: options.initialStep ?? 'table', edge: 'top' })
  const [name, setName] = useState(options.initialName)
  const [targetPlayers, setTargetPlayers] = useState(preferences.targetPlayers)
  const [chosenStake, setChosenStake] = useState<number | null>(null)
  const [rules, setRules] = useState(preferences.rules)
  const [errors, setErrors] = useState<LaunchFieldErrors>({})
  const [messageKey, setMessageKey] = useState<MessageKey>()

  const balance = points && points.balance
  const stake = resolveStake(chosenStake, balance)
  const mend = (field: keyof LaunchFieldErrors) => setErrors({ ...errors, [field]: undefined })

  const sendBack = (fieldErrors: LaunchFieldErrors) => {
    setErrors(fieldErrors)
    const wrong = stepForLaunchErrors(fieldErrors)
    // The stakes end their step: on a small phone their refusal would stand unseen below the screen.
    if (wrong) setPlace({ step: wrong, edge: fieldErrors.stake && !fieldErrors.name ? 'end' : 'top' })
  }

  const start = () => {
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
    if (!requireOnline()) return
    launch.mutate(plan, {
      onSuccess: ({ code }) => {
        haptic('success')
        router.replace({ pathname: '/match/[code]', params: { code } })
      },
      onError: error => {
        const { fieldErrors, messageKey: reason } = launchFailure(error)
        if (fieldErrors) sendBack(fieldErrors)
        // The refusal says that the balance on screen is out of date.
        if (fieldErrors?.stake && user) {
          void queryClient.invalidateQueries({ queryKey: pointsKeys.summary(user.id), exact: true })
        }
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
    messageKey,
    starting: launch.isPending,
    start,
    changeName: (next: string) => {
      setName(next)
      mend('name')
    },
    changePlayers: (players: number) => {
      setTargetPlayers(players)
      setRules(withPlayers(game, rules, players))
      mend('targetPlayers')
    },
    changeStake: (next: number) => {
      setChosenStake(next)
      mend('stake')
    },
    changeRules: (next: GameRuleSet) => {
      setRules(next)
      mend('rules')
    },
  }
}

export type LaunchWizardForm = ReturnType<typeof useLaunchWizard>
