/*
 * Puts the whole game screen together: it hands the current view to the top bar, the felt, the
 * dock and the sheets, and passes the controller's actions down to them. Until there is a view,
 * the felt gives way to UnlaidStage, and the dock and sheets are left out. Errors and notices
 * share a single place in the dock.
 */
import { Pressable } from 'react-native'
import { ExpressDock } from '@/reactions/ExpressDock'
import { useTableReactions } from '@/reactions/useTableReactions'
import { GameTopBar } from '@/table/GameTopBar'
import { TableNotice } from '@/table/notices/TableNotice'
import type { TableChrome } from '@/table/tableController'
import { TableLayout } from '@/table/TableLayout'
import { UnlaidStage } from '@/table/UnlaidStage'
import { useDrawnController } from '@/table/useDrawnController'
import { useTableShape } from '@/table/useTableShape'
import { Badge } from '@/ui/controls/Badge'
import { W7aydaColorChip } from './art/W7aydaColorChip'
import type { W7aydaTableController } from './tableActions'
import type { W7aydaTableView } from './tableView'
import { W7aydaChoiceSheet } from './W7aydaChoiceSheet'
import { W7aydaDock } from './W7aydaDock'
import { W7aydaFelt } from './W7aydaFelt'
import { W7aydaResultSheet } from './W7aydaResultSheet'

type Props = { chrome: TableChrome; controller: W7aydaTableController }

/** The table at which w7ayda is played, online and against bots. */
export function W7aydaTable({ chrome, controller }: Props) {
  // Everything below reads this controller and not the prop, so the felt, the dock and the sheets
  // agree on one view and its actions.
  const drawn = useDrawnController(controller)
  const { actions, error, view } = drawn
  const { canSend } = useTableReactions()
  // An error comes before the view's own notice and can be pressed away, after which the notice
  // shows again if there still is one. Both are shown through the dock, so they need a view.
  const notice = error ? (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={error}
      accessibilityHint={view?.dismissLabel}
      onPress={actions.dismissError}
    >
      <TableNotice tone="error" message={error} inline />
    </Pressable>
  ) : (
    view?.notice && <TableNotice message={view.notice} inline />
  )

  // The count adds the local player to the opponents: three opponents make 4. A result takes the
  // overlay before the choice sheet, so the two are never open together.
  return (
    <TableLayout
      game="w7ayda"
      catchUp={drawn.catchUp}
      players={view ? view.opponents.length + 1 : undefined}
      topBar={<TopBar chrome={chrome} view={view} onRestart={view ? actions.restart : undefined} />}
      // Where there is no button, nothing must make room for it.
      express={canSend && <ExpressDock />}
      dock={view && <W7aydaDock view={view} actions={actions} notice={notice} />}
      overlay={
        view?.result ? (
          <W7aydaResultSheet chrome={chrome} controller={drawn} result={view.result} />
        ) : (
          view && <W7aydaChoiceSheet choice={view.choice} actions={actions} />
        )
      }
    >
      {view ? (
        <W7aydaFelt view={view} onDraw={actions.draw} />
      ) : (
        <UnlaidStage controller={drawn} unavailable={chrome.unavailable} />
      )}
    </TableLayout>
  )
}

type TopBarProps = { chrome: TableChrome; view: W7aydaTableView | null; onRestart?: () => void }

function TopBar({ chrome, view, onRestart }: TopBarProps) {
  // A short table swaps the subtitle for the standing and drops the badges.
  const { short } = useTableShape()
  return (
    <GameTopBar
      chrome={chrome}
      subtitle={short ? view?.standing : view?.subtitle}
      onRestart={onRestart}
      info={
        view &&
        !short && (
          <>
            <Badge tone="table" label={view.roundLabel} />
            <W7aydaColorChip {...view.activeColor} />
            <Badge tone="gold" icon="trophy" label={view.targetLabel} />
          </>
        )
      }
    />
  )
}
