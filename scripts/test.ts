/**
 * Checks everything. The last line says how many checks and tests have passed and failed.
 * `npm test -- phone` runs the phone journeys alone; `--bytecode` also compiles the phones' bundles.
 */
import { mkdirSync, readFileSync, rmSync } from 'node:fs'
import { parseArgs, styleText } from 'node:util'
import { provideBrowser } from './browser'
import { run } from './command'
import { buildPhoneBytecode, buildPhoneScripts } from './phoneBuild'
import { checkSettings } from './settings'
import { buildGallery, buildWeb } from './webBuild'

type Count = { passed: number; failed: number }

const REPORTS = '.cache/tests'
const total: Count = { passed: 0, failed: 0 }

/** Runs one step and counts its result: one for a whole tool, or each test that it ran. True if it passed. */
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
  return !failed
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

const build = (name: string, work: () => Promise<void>) =>
  step(name, () => work().then(() => ({ output: '', passed: 1, failed: 0 })))

const buildPhones = () => build('Phone bundles', buildPhoneScripts)
const playPhones = () => vitest('Phone journeys', 'e2e/phone/vitest.config.ts')

/** One after the other, since each takes every processor. */
async function buildAll({ bytecode }: { bytecode: boolean }) {
  await build('Browser build', buildWeb)
  await build('Gallery build', buildGallery)
  if (bytecode) await build('Phone bytecode', buildPhoneBytecode)
  return buildPhones()
}

async function checkAll(options: { bytecode: boolean }) {
  const [phonesAreBuilt] = await Promise.all([
    buildAll(options),
    tool('Format', 'oxfmt', '--check'),
    tool('Lint', 'oxlint'),
    tool('Types', 'tsc', '--noEmit'),
    vitest('Tests', 'vitest.config.ts'),
  ])
  // Journeys wait for things that take real time, so nothing else runs beside them.
  if (phonesAreBuilt) await playPhones()
  await step('Browser', async () => {
    provideBrowser()
    return { output: '', passed: 0, failed: 0 }
  })
  await vitest('Browser journeys', 'e2e/vitest.config.ts')
}

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { bytecode: { type: 'boolean', default: false } },
})
checkSettings('production')
mkdirSync(REPORTS, { recursive: true })

if (!positionals.includes('phone')) await checkAll(values)
else if (await buildPhones()) await playPhones()

console.log(`${total.passed} passed, ${total.failed} failed`)
process.exitCode = total.failed ? 1 : 0
