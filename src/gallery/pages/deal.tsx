/*
 * Shows the card that stands on a table before the deal, with a switch below it to step through
 * its states. The switch sets one value, from which both the state and the failure flag of the
 * card are derived.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { DealCard } from '@/online/DealCard'
import type { DealState } from '@/online/dealState'
import { TableLayout } from '@/table/TableLayout'
import { Segmented } from '@/ui/controls/Segmented'

const copy = {
  title: 'Deal Chkobba',
  description: 'Start a persisted 40-card round with captures and scoring.',
  start: 'Start Chkobba',
}
const nothing = () => {}

/**
 * `satisfies` checks each entry against the state type yet keeps the four keys, which the state of
 * the page below uses as its type.
 */
const states = {
  button: { kind: 'button' },
  auto: { kind: 'auto' },
  host: { kind: 'host', hostName: 'Mohamed Amine Ben Abdelkader Trabelsi' },
  none: { kind: 'none' },
} satisfies Record<string, DealState>

/** What stands on an online table before its cards: `?page=deal`. */
export default function DealPage() {
  const [shown, setShown] = useState<keyof typeof states | 'failed'>('button')
  // Failure is a flag beside the state, not a kind of its own. Choosing "failed" therefore passes
  // the "none" state with the flag set, and never looks up a missing key.
  const failed = shown === 'failed'
  return (
    <View style={{ flex: 1 }}>
      <TableLayout game="chkobba">
        <DealCard
          copy={copy}
          state={failed ? states.none : states[shown]}
          dealing={false}
          error="That did not work. Please try again."
          failed={failed}
          onStart={nothing}
          onRetry={nothing}
        />
      </TableLayout>
      <Segmented
        accessibilityLabel="State"
        value={shown}
        onChange={setShown}
        options={(['button', 'auto', 'host', 'none', 'failed'] as const).map(value => ({
          value,
          label: value,
        }))}
      />
    </View>
  )
}
