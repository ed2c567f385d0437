import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ExpressDock } from '@/reactions/ExpressDock'
import { useTableReactions } from '@/reactions/useTableReactions'
import { TableNotice } from '@/table/notices/TableNotice'
import { useTransientMessage } from '@/table/notices/useTransientMessage'
import type { TableChrome } from '@/table/tableController'
import { useCoverTable } from '@/table/tableCover'
import { TableLayout } from '@/table/TableLayout'
import { UnlaidStage } from '@/table/UnlaidStage'
import { useSteadyActions } from '@/table/useSteadyActions'
import { useSteadyView } from '@/table/useSteadyView'
import { inertWhen } from '@/ui/controls/inert'
import { createDropZones, RamiDropZonesProvider } from './dropZones'
import { RamiDock } from './RamiDock'
import { RamiOverlay } from './RamiOverlay'
import { RamiStage } from './RamiStage'
import { RamiTopBar } from './RamiTopBar'
import type { RamiTableController } from './tableActions'
import type { RamiTableView } from './tableView'
import { ramiTableCopy } from './texts'
import { useRamiLandscape } from './useRamiLandscape'
import { useWindowShape } from './windowShape'

type Props = { chrome: TableChrome; controller: RamiTableController }

/** The table at which rami is played, online and against bots. */
export function RamiTable({ chrome, controller }: Props) {
  const [zones] = useState(createDropZones)
  const actions = useSteadyActions(controller.actions)
  const view = useSteadyView(controller.view)
  const [landscapeProblem, showLandscapeProblem] = useTransientMessage(3600)
  const landscape = useRamiLandscape({
    onUnavailable: () => showLandscapeProblem(ramiTableCopy.landscapeUnavailable),
  })
  // It takes the place of the instruction: on the felt it would lie on the melds that it speaks of.
  const message = controller.error ?? view?.notice ?? landscapeProblem
  const notice = message && (
    <TableNotice inline tone={controller.error ? 'error' : 'info'} message={message} />
  )
  const topBar = (
    <RamiTopBar
      chrome={chrome}
      landscape={landscape}
      notice={notice}
      view={view}
      onRestart={actions.restart}
    />
  )

  return view ? (
    <RamiDropZonesProvider value={zones}>
      <LaidTable
        chrome={chrome}
        controller={{ ...controller, actions }}
        notice={notice}
        topBar={topBar}
        view={view}
      />
    </RamiDropZonesProvider>
  ) : (
    <TableLayout game="rami" topBar={topBar} express={<ExpressDock />}>
      <UnlaidStage controller={controller} unavailable={chrome.unavailable} />
    </TableLayout>
  )
}

type LaidProps = Props & { notice: ReactNode; topBar: ReactNode; view: RamiTableView }

function LaidTable({ chrome, controller, notice, topBar, view }: LaidProps) {
  const { actions, pending } = controller
  const { flat, short, wide } = useWindowShape()
  const { canSend } = useTableReactions()
  // A wide window is low: there the button for reactions stands beside the hand.
  const expressAside = canSend && wide
  const { jokerChoices, result, stuck, tafdhilChoice } = view
  const covered = Boolean(result || stuck || jokerChoices || tafdhilChoice)
  useCoverTable(stuck !== null)

  return (
    <TableLayout
      game="rami"
      players={view.seats.length}
      ownLandscape
      topBar={<View {...inertWhen(covered)}>{topBar}</View>}
      express={canSend && <ExpressDock />}
      expressAlign={expressAside ? 'end' : 'center'}
      dock={
        <View {...inertWhen(covered)} style={flat || short ? styles.tightDock : styles.dock}>
          <RamiDock
            actions={actions}
            expressAside={expressAside}
            notice={notice}
            pending={pending}
            view={view}
          />
        </View>
      }
      overlay={<RamiOverlay chrome={chrome} controller={controller} view={view} />}
    >
      <View {...inertWhen(covered)} style={styles.stage}>
        <RamiStage actions={actions} notice={notice} view={view} />
      </View>
    </TableLayout>
  )
}

const styles = StyleSheet.create({
  stage: { flex: 1 },
  dock: { gap: 8 },
  tightDock: { gap: 2 },
})
