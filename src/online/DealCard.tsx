/*
 * Chooses what the felt shows before the cards are there: a retry after a failed load, a button to
 * deal, a spinner while the deal comes by itself, or a note about what is being waited for. The
 * failed load is looked at first, then the kind of deal state picks the message. The component
 * holds no state; its two buttons call back to the parent, which changes the props.
 */
import { ActivityIndicator } from 'react-native'
import { t } from '@/messages'
import { TableNotice } from '@/table/notices/TableNotice'
import { feltAccents } from '@/table/scene/feltAccents'
import { Button } from '@/ui/controls/Button'
import type { DealState } from './dealState'
import { FeltMessage } from './FeltMessage'
import {
  dealingMessage,
  snapshotFailedCopy,
  waitingForCardsMessage,
  waitingForHostMessage,
} from './tableTexts'

/** A game's own words for the deal. */
export type DealCopy = { title: string; description: string; start: string }

type Props = {
  copy: DealCopy
  state: DealState
  /**
   * Read by the start button alone, which shows it as loading.
   */
  dealing: boolean
  error: string | null
  /** The match could not be loaded, so nobody knows whether there is one. */
  failed: boolean
  onStart: () => void
  onRetry: () => void
}

/** Stands on the felt of an online table until its cards are there. */
export function DealCard({ copy, state, dealing, error, failed, onStart, onRetry }: Props) {
  // Comes before the switch because the deal state says nothing reliable while the match is
  // unknown. `error` is not shown here; the failure has its own text.
  if (failed) {
    return (
      <FeltMessage
        {...snapshotFailedCopy}
        actions={<Button block size="lg" icon="refresh" label={t('common.retry')} onPress={onRetry} />}
      />
    )
  }
  // Shown above the button or the spinner. The two waiting states have no actions and leave it
  // out.
  const problem = error && <TableNotice tone="error" message={error} />
  switch (state.kind) {
    case 'button':
      return (
        <FeltMessage
          icon="cards"
          title={copy.title}
          description={copy.description}
          actions={
            <>
              {problem}
              <Button
                block
                size="lg"
                icon="play"
                haptics="medium"
                label={copy.start}
                loading={dealing}
                onPress={onStart}
              />
            </>
          }
        />
      )
    // There is nothing to press here, so a failed deal shows its error while the spinner stays.
    case 'auto':
      return (
        <FeltMessage
          icon="cards"
          title={copy.title}
          description={dealingMessage}
          actions={
            <>
              {problem}
              <ActivityIndicator
                accessibilityRole="progressbar"
                accessibilityLabel={dealingMessage}
                color={feltAccents.gold}
              />
            </>
          }
        />
      )
    // The name of the host is part of this state alone, which is why the text is built here.
    case 'host':
      return (
        <FeltMessage icon="clock" title={copy.title} description={waitingForHostMessage(state.hostName)} />
      )
    case 'none':
      return <FeltMessage icon="clock" title={copy.title} description={waitingForCardsMessage} />
  }
}
