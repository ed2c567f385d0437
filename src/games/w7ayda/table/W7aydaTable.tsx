import type { ReactNode } from 'react'
import { Pressable } from 'react-native'
import { ExpressDock } from '@/reactions/ExpressDock'
import { useTableReactions } from '@/reactions/useTableReactions'
import { GameTopBar } from '@/table/GameTopBar'
import { TableNotice } from '@/table/notices/TableNotice'
import type { TableChrome } from '@/table/tableController'
import { TableLayout } from '@/table/TableLayout'
import { UnlaidStage } from '@/table/UnlaidStage'
import { useSteadyActions } from '@/table/useSteadyActions'
import { useSteadyView } from '@/table/useSteadyView'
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
  const actions = useSteadyActions(controller.actions)
  const view = useSteadyView(controller.view)
  const { canSend } = useTableReactions()
  // Where there is no button, nothing must make room for it.
  const express = canSend && <ExpressDock />
  if (view)
    return <LaidTable chrome={chrome} controller={{ ...controller, actions }} express={express} view={view} />
  return (
    <TableLayout game="w7ayda" topBar={<TopBar chrome={chrome} />} express={express}>
      <UnlaidStage controller={controller} unavailable={chrome.unavailable} />
    </TableLayout>
  )
}

type LaidProps = Props & { express: ReactNode; view: W7aydaTableView }

function LaidTable({ chrome, controller, express, view }: LaidProps) {
  const { actions, error } = controller
  const restart = chrome.canRestart ? actions.restart : undefined
  const notice = error ? (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={error}
      accessibilityHint={view.dismissLabel}
      onPress={actions.dismissError}
    >
      <TableNotice tone="error" message={error} inline />
    </Pressable>
  ) : (
    view.notice && <TableNotice message={view.notice} inline />
  )

  return (
    <TableLayout
      game="w7ayda"
      players={view.opponents.length + 1}
      topBar={<TopBar chrome={chrome} view={view} onRestart={restart} />}
      express={express}
      dock={<W7aydaDock view={view} actions={actions} notice={notice} />}
      overlay={
        view.result ? (
          <W7aydaResultSheet chrome={chrome} controller={controller} result={view.result} />
        ) : (
          <W7aydaChoiceSheet choice={view.choice} actions={actions} />
        )
      }
    >
      <W7aydaFelt view={view} onDraw={actions.draw} />
    </TableLayout>
  )
}

type TopBarProps = { chrome: TableChrome; view?: W7aydaTableView; onRestart?: () => void }

function TopBar({ chrome, view, onRestart }: TopBarProps) {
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
