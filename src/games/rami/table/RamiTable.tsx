import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { TableChrome } from '@/online/tableController'
import { useTransientMessage } from '@/online/useTransientMessage'
import { ExpressDock } from '@/reactions/ExpressDock'
import { useTableReactions } from '@/reactions/useTableReactions'
import { TableNotice } from '@/table/notices/TableNotice'
import { TableNoticeRegion } from '@/table/notices/TableNoticeRegion'
import { useCoverTable } from '@/table/tableCover'
import { TableLayout } from '@/table/TableLayout'
import { useSteadyView } from '@/table/useSteadyView'
import { UnlaidStage } from '@/table/UnlaidStage'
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
  const view = useSteadyView(controller.view)
  const [landscapeProblem, showLandscapeProblem] = useTransientMessage(3600)
  const landscape = useRamiLandscape({
    onUnavailable: () => showLandscapeProblem(ramiTableCopy.landscapeUnavailable),
  })
  const topBar = <RamiTopBar chrome={chrome} controller={controller} landscape={landscape} view={view} />

  return view ? (
    <RamiDropZonesProvider value={zones}>
      <LaidTable chrome={chrome} controller={controller} topBar={topBar} view={view}>
        <Notices error={controller.error} notice={view.notice ?? landscapeProblem} />
      </LaidTable>
    </RamiDropZonesProvider>
  ) : (
    <TableLayout game="rami" topBar={topBar} express={<ExpressDock />}>
      <UnlaidStage controller={controller} unavailable={chrome.unavailable} />
    </TableLayout>
  )
}

type LaidProps = Props & { topBar: React.ReactNode; view: RamiTableView; children: React.ReactNode }

function LaidTable({ chrome, controller, topBar, view, children }: LaidProps) {
  const { wide } = useWindowShape()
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
        <View {...inertWhen(covered)} style={styles.dock}>
          <RamiDock controller={controller} expressAside={expressAside} view={view} />
        </View>
      }
      overlay={<RamiOverlay chrome={chrome} controller={controller} view={view} />}
    >
      <View {...inertWhen(covered)} style={styles.stage}>
        <RamiStage actions={controller.actions} view={view} />
      </View>
      {children}
    </TableLayout>
  )
}

function Notices({ error, notice }: { error: string | null; notice: string | null }) {
  return (
    <TableNoticeRegion placement="bottom">
      {error ? <TableNotice tone="error" message={error} /> : notice && <TableNotice message={notice} />}
    </TableNoticeRegion>
  )
}

const styles = StyleSheet.create({
  stage: { flex: 1 },
  dock: { gap: 8 },
})
