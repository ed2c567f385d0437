import { router, useIsFocused } from 'expo-router'
import { useEffect } from 'react'
import { useAppActive } from '@/core/foreground'
import { t } from '@/messages'
import type { GameKey } from '@/model/games'
import { toast } from '@/ui/feedback/toast'
import { goBackOrHome } from '@/ui/shell/backNavigation'
import { goHome } from '@/ui/shell/exits'
import { GateBody } from './GateBody'
import { GateLayout } from './GateLayout'
import type { TableGate } from './tableGate'

const FORCED_EXIT_REDIRECT_MS = 2_500

type Props = {
  gate: TableGate
  code: string
  game: GameKey
  matchmade?: boolean
  /** When false, a table that has ended does not redirect home. */
  autoRedirect?: boolean
  onRetry?: () => void
}

/** What stands in place of the game while it can't be shown, and where it leads. */
export function OnlineTableGate({
  gate,
  code,
  game,
  matchmade = false,
  autoRedirect = true,
  onRetry = goBackOrHome,
}: Props) {
  useGateExit(gate, code, autoRedirect)
  const leadsHome = gate.kind === 'forced-exit' || gate.kind === 'over' || gate.kind === 'gone'
  return (
    <GateLayout game={game} code={code} matchmade={matchmade} onExit={leadsHome ? goHome : goBackOrHome}>
      <GateBody gate={gate} onRetry={onRetry} />
    </GateLayout>
  )
}

/** Leads away only who looks at the gate: another screen may hold a half-written order. */
function useGateExit(gate: TableGate, code: string, autoRedirect: boolean) {
  const inFront = useIsFocused()
  const active = useAppActive()
  const { kind } = gate
  const leadsHome = kind === 'forced-exit' || (kind === 'over' && gate.matchmade)
  const takesHome = inFront && active && autoRedirect && leadsHome

  useEffect(() => {
    if (inFront && kind === 'waiting-room') router.dismissTo({ pathname: '/match/[code]', params: { code } })
  }, [inFront, kind, code])

  useEffect(() => {
    if (!inFront || kind !== 'gone' || !autoRedirect) return
    toast.info(t('table.gone'))
    goHome()
  }, [inFront, kind, autoRedirect])

  useEffect(() => {
    if (!takesHome) return
    const timer = setTimeout(goHome, FORCED_EXIT_REDIRECT_MS)
    return () => clearTimeout(timer)
  }, [takesHome])
}
