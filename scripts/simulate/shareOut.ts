/*
 * Splits a run of seeds into neighbouring shifts, has a child process play each and adds the
 * reports up. One child that fails makes the whole run fail.
 */
import { fork } from 'node:child_process'
import { availableParallelism } from 'node:os'
import { fileURLToPath } from 'node:url'
import type { Shift, ShiftReport } from './shift'

/** Below this a new process costs more than the matches that it would play. */
const LEAST_SHIFT = 100

/** Plays the seeds in as many processes as the machine has processors. */
export async function shareOut(work: Shift): Promise<ShiftReport> {
  // On 8 processors, 250 matches from seed 1 become shifts of 100, 100 and 50, starting at seeds
  // 1, 101 and 201.
  const share = Math.max(LEAST_SHIFT, Math.ceil(work.matches / availableParallelism()))
  const shifts: Shift[] = []
  for (let done = 0; done < work.matches; done += share) {
    shifts.push({ ...work, seed: work.seed + done, matches: Math.min(share, work.matches - done) })
  }
  // Without a first value `reduce` throws on an empty list, so `work.matches` must be at least 1.
  return (await Promise.all(shifts.map(playElsewhere))).reduce(addUp)
}

const playElsewhere = (shift: Shift) =>
  new Promise<ShiftReport>((resolve, reject) => {
    const player = fork(fileURLToPath(new URL('./shiftProcess.ts', import.meta.url)))
    player.once('message', report => resolve(report as ShiftReport))
    player.once('error', reject)
    // A child also exits after its report, but by then the promise is settled and this changes
    // nothing.
    player.once('exit', code => reject(new Error(`A process ended with code ${code} before its report.`)))
    player.send(shift)
  })

function addUp(sum: ShiftReport, report: ShiftReport): ShiftReport {
  const sizes = { ...sum.sizes }
  for (const [players, matches] of Object.entries(report.sizes)) {
    sizes[Number(players)] = (sizes[Number(players)] ?? 0) + matches
  }
  return {
    matches: sum.matches + report.matches,
    steps: sum.steps + report.steps,
    sizes,
    firstSideWins: sum.firstSideWins + report.firstSideWins,
    faults: [...sum.faults, ...report.faults],
  }
}
