/*
 * Composes the table screen: top bar, stage, dock and overlay go into the slots of `TableLayout`
 * and draw on the same `drawn` controller. While `view` is null the stage falls back to
 * `UnlaidStage`, and neither dock nor overlay is rendered. One set of drop zones is made here and
 * shared by context with all that lies inside. When the view holds a result or a question, the
 * parts under the overlay are wrapped as inert.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ExpressDock } from '@/reactions/ExpressDock'
import { useTableReactions } from '@/reactions/useTableReactions'
import { TableNotice } from '@/table/notices/TableNotice'
import { useTransientMessage } from '@/table/notices/useTransientMessage'
import type { TableChrome } from '@/table/tableController'
import { useCoverTable } from '@/table/tableCover'
import { TableLayout } from '@/table/TableLayout'
import { UnlaidStage } from '@/table/UnlaidStage'
import { useDrawnController } from '@/table/useDrawnController'
import { inertWhen } from '@/ui/controls/inert'
import { createDropZones, RamiDropZonesProvider } from './dropZones'
import { RamiDock } from './RamiDock'
import { RamiOverlay } from './RamiOverlay'
import { RamiStage } from './RamiStage'
import { RamiTopBar } from './RamiTopBar'
import type { RamiTableController } from './tableActions'
import { ramiTableCopy } from './texts'
import { useRamiLandscape } from './useRamiLandscape'
import { useWindowShape } from './windowShape'

type Props = { chrome: TableChrome; controller: RamiTableController }

/** The table at which rami is played, online and against bots. */
export function RamiTable({ chrome, controller }: Props) {
  // The lazy initialiser makes one registry for each mounted table and keeps it across renders. A
  // fresh one on a later render would start with no registered melds or frames and no hover
  // target.
  const [zones] = useState(createDropZones)
  const drawn = useDrawnController(controller)
  const { actions, error, pending, view } = drawn
  const { flat, short, wide } = useWindowShape()
  const { canSend } = useTableReactions()
  const [landscapeProblem, showLandscapeProblem] = useTransientMessage(3600)
  const landscape = useRamiLandscape({
    onUnavailable: () => showLandscapeProblem(ramiTableCopy.landscapeUnavailable),
  })
  // It takes the place of the instruction: on the felt it would lie on the melds that it speaks of.
  const message = error ?? view?.notice ?? landscapeProblem
  // An error outranks the view's notice, and that outranks the landscape message, so one text
  // shows at a time and only an error gets the error tone. The same element is handed to bar, dock
  // and stage.
  const notice = message && <TableNotice inline tone={error ? 'error' : 'info'} message={message} />
  const topBar = (
    <RamiTopBar
      chrome={chrome}
      landscape={landscape}
      notice={notice}
      view={view}
      onRestart={actions.restart}
    />
  )
  // A wide window is low: there the button for reactions stands beside the hand.
  const expressAside = canSend && wide
  // Bar, dock and stage turn inert together on this flag, while the overlay stays outside those
  // wrappers. A new kind of overlay that must block the table has to be added to this condition
  // too.
  const covered = Boolean(view && (view.result || view.stuck || view.jokerChoices || view.tafdhilChoice))
  // Narrower than `covered`: of the four cases only a stuck round is passed on here, and without a
  // view the value is false.
  useCoverTable(Boolean(view?.stuck))

  return (
    <RamiDropZonesProvider value={zones}>
      <TableLayout
        game="rami"
        catchUp={drawn.catchUp}
        players={view?.seats.length}
        ownLandscape
        topBar={<View {...inertWhen(covered)}>{topBar}</View>}
        express={canSend && <ExpressDock />}
        expressAlign={expressAside ? 'end' : 'center'}
        dock={
          view && (
            <View {...inertWhen(covered)} style={flat || short ? styles.tightDock : styles.dock}>
              <RamiDock
                actions={actions}
                expressAside={expressAside}
                notice={notice}
                pending={pending}
                view={view}
              />
            </View>
          )
        }
        overlay={view && <RamiOverlay chrome={chrome} controller={drawn} view={view} />}
      >
        <View {...inertWhen(covered)} style={styles.stage}>
          {view ? (
            <RamiStage actions={actions} notice={notice} view={view} />
          ) : (
            <UnlaidStage controller={drawn} unavailable={chrome.unavailable} />
          )}
        </View>
      </TableLayout>
    </RamiDropZonesProvider>
  )
}

const styles = StyleSheet.create({
  stage: { flex: 1 },
  dock: { gap: 8 },
  tightDock: { gap: 2 },
})
