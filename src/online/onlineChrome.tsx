/*
 * Builds the title, exits, round controls and fallback card around an online game from the table's
 * current state.
 */
import { router } from 'expo-router'
import { t } from '@/messages'
import type { TableChrome } from '@/table/tableController'
import { type DealCopy, DealCard } from './DealCard'
import { TableChips } from './frame/TableChips'
import type { ReadyTable } from './onlineTable'
import { onlineGamePolicies } from './policies'

type Options = { copy: DealCopy; finished: boolean }

/** What surrounds the game at an online table, whichever it is. */
export function onlineChrome(table: ReadyTable, { copy, finished }: Options): TableChrome {
  const { actions, control, deal, exit, game, room, spectating, viewer } = table
  // Where the policy is `seat`, hosting doesn't matter; under any other policy only the host
  // deals. `canAdvanceRound` also requires control of the seat, so a host without it gets false.
  const dealsRounds = onlineGamePolicies[game].nextRound === 'seat' || room.hostId === viewer.id
  // An undefined entry means that the feature is absent. A watcher or a finished match gets no
  // exit confirmation, and `takeControl` exists only while `heldBy` is set.
  return {
    title: t(`game.${game}`),
    status: <TableChips table={table} />,
    onExit: exit.leave,
    exitLabel: spectating ? t('chkobba.stopWatching') : undefined,
    exitConfirm: finished || spectating ? undefined : (exit.confirm ?? undefined),
    onRules: () => router.navigate({ pathname: '/rules/[game]', params: { game } }),
    playAgain: table.playAgain,
    canAdvanceRound: control.inControl && dealsRounds,
    takeControl: control.heldBy ? { pending: control.pending, take: control.take } : undefined,
    unavailable: (
      <DealCard
        copy={copy}
        state={deal.state}
        dealing={deal.dealing}
        onStart={deal.start}
        error={actions.error}
        failed={table.snapshotError}
        onRetry={table.retry}
      />
    ),
  }
}
