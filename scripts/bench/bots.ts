/*
 * Bundles each game's simulation into one script, runs it in both engines as a child process and
 * reads the figures it prints as JSON. `bundle` makes the script and `report` prints the result,
 * with a failing exit code when the phone's engine is over a limit. The scripts lie in a temporary
 * folder that is removed even when a run throws.
 */
import { execFileSync } from 'node:child_process'
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'
import { transformAsync } from '@babel/core'
import { build } from 'esbuild'
import type { GameKey } from '@/model/games'
import type { Measured } from '../simulate/measure'

const MEDIAN_LIMIT_MS = 10
const P99_LIMIT_MS = 50

/** The build of the phone's engine that runs here is older than the phones': it has no classes, nor these. */
const missingMethods = `
  if (![].at) Array.prototype.at = function (place) { return this[place < 0 ? this.length + place : place] };
  if (![].toSorted) Array.prototype.toSorted = function (compare) { return this.slice().sort(compare) };
  if (![].toReversed) Array.prototype.toReversed = function () { return this.slice().reverse() };
`

/**
 * Times the hard bots and whole matches, in Node.js and in the phone's own script engine, which interprets and so
 * shows costs that Node.js hides.
 */
export async function benchBots(games: GameKey[]) {
  // Each engine is its program followed by its options; the script's path is added last.
  const engines = { node: [process.execPath], hermes: [hermesProgram(), '-O'] }
  const bundles = mkdtempSync(join(tmpdir(), 'bench-'))
  try {
    for (const key of games) {
      const script = join(bundles, `${key}.js`)
      writeFileSync(script, await bundle(key))
      for (const [engine, [program, ...options]] of Object.entries(engines)) {
        // The call blocks, so no two runs compete for the processor. The script may print nothing
        // but its JSON, or the parse fails.
        report(key, engine, JSON.parse(execFileSync(program, [...options, script], { encoding: 'utf8' })))
      }
    }
  } finally {
    rmSync(bundles, { recursive: true })
  }
}

async function bundle(key: GameKey) {
  const { outputFiles } = await build({
    stdin: {
      contents: `
        import game from './${key}'
        import { measure } from './measure'
        const write = typeof print === 'function' ? print : console.log
        write(JSON.stringify(measure('${key}', game)))`,
      resolveDir: join(import.meta.dirname, '../simulate'),
    },
    bundle: true,
    target: 'es2015',
    // The phone's engine knows object spread itself; the longer form would slow every game.
    supported: { 'object-rest-spread': true },
    write: false,
    logLevel: 'error',
  })
  // The es2015 target leaves classes standing, so a second pass turns them into functions.
  const plugins = ['@babel/plugin-transform-classes']
  const older = await transformAsync(outputFiles[0].text, { plugins, compact: true, configFile: false })
  // The methods come first, since they must exist before any bundled code runs.
  return missingMethods + older?.code
}

function report(key: GameKey, engine: string, { matchesPerSecond, decisions }: Measured) {
  console.log(`${key} in ${engine}: ${matchesPerSecond.toFixed(1)} matches/s`)
  for (const { players, medianMs, p99Ms } of decisions) {
    const slow = engine === 'hermes' && (medianMs > MEDIAN_LIMIT_MS || p99Ms > P99_LIMIT_MS)
    // Only the exit code is set, so the remaining games are still measured and printed.
    if (slow) process.exitCode = 1
    console.log(
      `  ${players} players: a hard bot decides in ${medianMs.toFixed(3)} ms, 99 of 100 within ` +
        `${p99Ms.toFixed(3)} ms${slow ? '  TOO SLOW' : ''}`,
    )
  }
}

function hermesProgram() {
  const engine = dirname(createRequire(import.meta.url).resolve('hermes-engine-cli/package.json'))
  const folders = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' } as const
  // On a platform without an entry the folder is undefined, and `join` throws.
  return join(engine, folders[process.platform as keyof typeof folders], 'hermes')
}
