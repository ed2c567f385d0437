/*
 * Plays the daily claim with local state in place of a server. The chosen fixture makes the first
 * summary; a claim then waits, draws a number of points, and writes the new balance into that
 * summary. Switching fixture remounts the panel, which throws away whatever was claimed before.
 */
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { DailyClaimPanel } from '@/home/claim/DailyClaimPanel'
import { t } from '@/messages'
import { GAME_POINTS } from '@/model/points/economy'
import { formatPoints } from '@/model/points/formatPoints'
import type { GamePointsSummary } from '@/model/points/gamePoints'
import { Segmented } from '@/ui/controls/Segmented'
import { Surface } from '@/ui/controls/Surface'
import { toast } from '@/ui/feedback/toast'
import { Screen } from '@/ui/shell/Screen'
import { useScene } from '../useScene'

const fixtures = [
  { value: 'unclaimed', label: 'Unclaimed' },
  { value: 'claimed', label: 'Claimed' },
] as const

type ClaimFixture = (typeof fixtures)[number]['value']

const ANSWER_MS = 700
/**
 * 5 hours 12 minutes: 312 minutes times 60,000 is 18,720,000 ms.
 */
const UNTIL_NEXT_CLAIM_MS = (5 * 60 + 12) * 60_000
const { min, max } = GAME_POINTS.dailyClaim

/**
 * `today` is the UTC date, cut from the ISO string, and can differ from the local date around
 * midnight.
 */
const summaryOf = (fixture: ClaimFixture): GamePointsSummary => ({
  today: new Date().toISOString().slice(0, 10),
  nextClaimAt: new Date(Date.now() + UNTIL_NEXT_CLAIM_MS).toISOString(),
  balance: fixture === 'claimed' ? 1400 : 1240,
  claimedToday: fixture === 'claimed',
  nextClaimPoints: min,
})

/** The daily claim without a backend, open or claimed by `variant` in the address. */
export default function ClaimPreview() {
  const [fixture = 'unclaimed', setFixture] = useScene(
    'variant',
    fixtures.map(({ value }) => value),
  )
  // The key on `PlayedClaim` is what resets it: without a remount, its `useState` would keep the
  // summary of the previous fixture.
  return (
    <Screen>
      <Segmented
        accessibilityLabel="Daily claim fixture"
        options={fixtures}
        value={fixture}
        onChange={setFixture}
      />
      <Surface padding={0} style={styles.sheet}>
        <PlayedClaim key={fixture} fixture={fixture} />
      </Surface>
    </Screen>
  )
}

function PlayedClaim({ fixture }: { fixture: ClaimFixture }) {
  const [summary, setSummary] = useState(() => summaryOf(fixture))
  const [claiming, setClaiming] = useState(false)

  // Claiming is the trigger: `onClaim` just sets the flag, and this effect stands for the request.
  // A second press during the wait sets the same value and starts no second timer.
  useEffect(() => {
    if (!claiming) return
    const timer = setTimeout(() => {
      // The + 1 makes `max` reachable: for a range of 10 to 12 the factor is 3, the floor gives 0,
      // 1 or 2, and the result is 10, 11 or 12.
      const points = min + Math.floor(Math.random() * (max - min + 1))
      setClaiming(false)
      setSummary(before => ({ ...before, balance: before.balance + points, claimedToday: true }))
      toast.success(t('points.claimedToast', { points: formatPoints(points) }))
    }, ANSWER_MS)
    // Leaving or switching fixture during the wait cancels the answer, so no toast appears for a
    // panel that is gone.
    return () => clearTimeout(timer)
  }, [claiming])

  return (
    <DailyClaimPanel
      summary={summary}
      claiming={claiming}
      failed={false}
      onClaim={() => setClaiming(true)}
      onLater={() => toast.info('Later is remembered for the rest of the day.')}
      onClose={() => toast.info('The sheet closes here.')}
    />
  )
}

const styles = StyleSheet.create({ sheet: { overflow: 'hidden', paddingBottom: 20 } })
