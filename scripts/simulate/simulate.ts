// Plays whole matches bot against bot and looks for anything that must never happen.
//
//   npm run simulate -- chkobba 10000 --seed 7     10,000 matches with the seeds from 7 on
//   npm run simulate -- chkobba 2000 --versus      how often the better bots win
//
// Without a game it plays all four.
import { parseArgs } from 'node:util'
import { gameCatalog, isGameKey, type GameKey } from '@/model/games'
import type { BotDifficulty } from '@/practice/difficulty'
import { shareOut } from './shareOut'
import type { ShiftReport } from './shift'

const MOST_FAULTS_SHOWN = 5

const rivals: [BotDifficulty, BotDifficulty][] = [
  ['hard', 'medium'],
  ['medium', 'easy'],
  ['hard', 'easy'],
]

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: { seed: { type: 'string', default: '1' }, versus: { type: 'boolean', default: false } },
})
const named = positionals.filter(isGameKey)
const games = named.length > 0 ? named : gameCatalog.map(({ id }) => id)
const matches = Number(positionals.find(text => !isGameKey(text)) ?? 1000)
const seed = Number(values.seed)
if (!Number.isInteger(matches) || matches < 1 || !Number.isInteger(seed)) {
  console.error('Say it like this: npm run simulate -- chkobba 10000 --seed 7')
  process.exit(2)
}

for (const key of games) await (values.versus ? compareBots(key) : lookForFaults(key))

async function lookForFaults(key: GameKey) {
  const started = performance.now()
  const report = await shareOut({ key, seed, matches })
  console.log(`${key}: ${played(report, started)}, ${report.faults.length} faults`)
  showFaults(key, report)
}

async function compareBots(key: GameKey) {
  for (const sides of rivals) {
    const started = performance.now()
    // Each seed is played twice, with the sides exchanged.
    const report = await shareOut({ key, seed, matches: Math.ceil(matches / 2), sides })
    const share = ((100 * report.firstSideWins) / report.matches).toFixed(1)
    console.log(`${key}: ${sides.join(' beats ')} in ${share}% (${played(report, started)})`)
    showFaults(key, report)
  }
}

function played({ matches, steps, sizes }: ShiftReport, started: number) {
  const seconds = (performance.now() - started) / 1000
  const tables = Object.entries(sizes).map(([players, count]) => `${count} of ${players}`)
  return (
    `${matches} matches (players: ${tables.join(', ')}), ${steps} steps in ${seconds.toFixed(1)} s, ` +
    `${Math.round(matches / seconds)} matches/s`
  )
}

function showFaults(key: GameKey, { faults }: ShiftReport) {
  const mode = values.versus ? ' --versus' : ''
  for (const fault of faults.slice(0, MOST_FAULTS_SHOWN)) {
    console.log(`  ${fault.message}\n    again: npm run simulate -- ${key} 1 --seed ${fault.seed}${mode}`)
  }
  if (faults.length > 0) process.exitCode = 1
}
