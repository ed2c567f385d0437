import type { Bundle } from './bundle'
import type { Report } from './scriptThread'

export type Problems = ReturnType<typeof collectProblems>

const isCall = (line: string) => /^\s+at /.test(line)

/** What has gone wrong on the phones of one journey, each thing once, with its place in the sources. */
export function collectProblems(bundle: Bundle) {
  const found = new Map<string, string>()

  const report: Report = (problem, error) => {
    const { message = error, stack = '' } = Object(error)
    const text = error === undefined ? problem : `${problem}: ${message}`
    if (!found.has(text)) found.set(text, stack)
  }

  function describe([text, stack]: [string, string]) {
    const lines = bundle.withSources(`${text}\n${stack.replace(/^(?!\s+at ).*\n?/gm, '')}`).split('\n')
    // Of a call stack, the first call and the application's own say where.
    const first = lines.findIndex(line => isCall(line) && !line.includes('e2e/phone'))
    return lines.filter((line, at) => !isCall(line) || at === first || /[ (]src\//.test(line)).join('\n')
  }

  return {
    report,
    throwIfAny() {
      if (found.size === 0) return
      const all = [...found].map(describe).join('\n\n')
      found.clear()
      throw new Error(`On ${bundle.system}:\n${all}`)
    },
  }
}
