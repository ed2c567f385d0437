/*
 * Makes one preview screen for each way in which a table shows a gate instead of its game. A small
 * factory wraps the real OnlineTableGate around a gate value, and the list supplies the kinds and
 * reasons.
 */
import { OnlineTableGate } from '@/online/gate/OnlineTableGate'
import type { TableGate } from '@/online/gate/tableGate'
import type { PreviewScreen } from './OnlinePreview'

/**
 * `as const` keeps the game a literal; widened to string, it would no longer fit the gate's props.
 */
const chkobba = { game: 'chkobba', code: 'KAHWA' } as const
const belote = { game: 'belote', code: 'BELOT' } as const

/**
 * Not every kind of gate has a matchmade field, so its presence is tested first: 'spectate-ended'
 * gives false, and 'forced-matchmade' gives true. The table is chkobba's unless a fourth argument
 * names another.
 */
const screen = (
  id: string,
  label: string,
  gate: TableGate,
  table: typeof chkobba | typeof belote = chkobba,
) => ({
  id,
  label,
  content: (
    <OnlineTableGate
      {...table}
      gate={gate}
      matchmade={'matchmade' in gate && gate.matchmade}
      autoRedirect={false}
    />
  ),
})

/**
 * Spread first in the list below, so a screen can still override it, as 'forced-matchmade' does
 * with matchmade.
 */
const forced = { kind: 'forced-exit', matchmade: false } as const
const over = { kind: 'over', matchmade: false } as const

/** What stands in place of the game at a table that has ended, or can't be watched. */
export const gateScreens: PreviewScreen[] = [
  screen('forced-host', 'Host closed the table', { ...forced, reason: 'host_closed' }),
  screen('forced-left', 'A player left', { ...forced, reason: 'player_left' }),
  screen('forced-abandoned', 'Table abandoned', { ...forced, reason: 'abandoned' }),
  screen('forced-matchmade', 'Game over at a matchmade table', {
    ...forced,
    reason: 'abandoned',
    matchmade: true,
  }),
  screen('over-host', 'Closed before opening', { ...over, reason: 'host_closed' }),
  screen('over-abandoned', 'Abandoned before opening', { ...over, reason: 'abandoned' }),
  screen('watch-other-game', 'Watching another game', { kind: 'spectate-unsupported' }, belote),
  screen('watch-ended', 'Watch ended', { kind: 'spectate-ended' }),
]
