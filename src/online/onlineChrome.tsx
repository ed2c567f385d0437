import { router } from 'expo-router'
import { t } from '@/messages'
import { type DealCopy, DealCard } from './DealCard'
import { TableChips } from './frame/TableChips'
import type { ReadyTable } from './onlineTable'
import { canManuallyControlSeat } from './seatControl'
import type { TableChrome } from './tableController'

type Options = { copy: DealCopy; finished: boolean }

/** What surrounds the game at an online table, whichever it is. */
export function onlineChrome(table: ReadyTable, { copy, finished }: Options): TableChrome {
  const { actions, deal, exit, game, seat, spectating } = table
  return {
    title: t(`game.${game}`),
    status: <TableChips table={table} />,
    onExit: exit.leave,
    exitLabel: spectating ? t('chkobba.stopWatching') : undefined,
    exitConfirm: finished || spectating ? undefined : (exit.confirm ?? undefined),
    onRules: () => router.push({ pathname: '/rules/[game]', params: { game } }),
    playAgain: table.playAgain,
    canAdvanceRound: seat !== null && canManuallyControlSeat(seat),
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
