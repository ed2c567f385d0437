/** Checks everything. The last line says how many checks and tests have passed and failed. */
import { mkdirSync, readFileSync, rmSync } from 'node:fs'
import { styleText } from 'node:util'
import { provideBrowser } from './browser'
import { run } from './command'
import { checkSettings } from './settings'
import { buildWeb } from './webBuild'

type Count = { passed: number; failed: number }

const REPORTS = '.cache/tests'
const total: Count = { passed: 0, failed: 0 }

/** Runs one step and counts its result: one for a whole tool, or each test that it ran. */
async function step(name: string, work: () => Promise<{ output: string } & Count>) {
  const begun = performance.now()
  const { output, passed, failed } = await work().catch(error => ({
    output: String(error.message),
    passed: 0,
    failed: 1,
  }))
  total.passed += passed
  total.failed += failed
  const seconds = ((performance.now() - begun) / 1000).toFixed(1)
  const mark = failed ? styleText('red', '✗') : styleText('green', '✓')
  console.log(`${mark} ${name} (${seconds} s)${failed ? `\n${output}` : ''}`)
}

const tool = (name: string, command: string, ...args: string[]) =>
  step(name, async () => {
    const { ok, output } = await run(command, args)
    return { output, passed: Number(ok), failed: Number(!ok) }
  })

const vitest = (name: string, config: string) =>
  step(name, async () => {
    const report = `${REPORTS}/${config}.json`
    rmSync(report, { force: true })
    const { ok, output } = await run('vitest', [
      'run',
      `--config=${config}`,
      '--reporter=minimal',
      '--reporter=json',
      `--outputFile.json=${report}`,
    ])
    const { numPassedTests: passed, numFailedTests: failed } = JSON.parse(readFileSync(report, 'utf8'))
    // A file that can't be loaded has no tests that could fail.
    return { output, passed, failed: failed || Number(!ok) }
  })

checkSettings('production')
mkdirSync(REPORTS, { recursive: true })

await Promise.all([
  tool('Format', 'oxfmt', '--check'),
  tool('Lint', 'oxlint'),
  tool('Types', 'tsc', '--noEmit'),
  vitest('Tests', 'vitest.config.ts'),
  step('Browser build', async () => {
    await buildWeb()
    return { output: '', passed: 1, failed: 0 }
  }),
])
await step('Browser', async () => {
  provideBrowser()
  return { output: '', passed: 0, failed: 0 }
})
await vitest('Browser journeys', 'e2e/vitest.config.ts')
if (process.argv.includes('--phones')) {
  await Promise.all(
    ['android', 'ios'].map(platform =>
      tool(
        `Bundle for ${platform}`,
        'expo',
        'export',
        '--platform',
        platform,
        '--output-dir',
        `dist/${platform}`,
      ),
    ),
  )
}

console.log(`${total.passed} passed, ${total.failed} failed`)
process.exitCode = total.failed ? 1 : 0
