/*
 * Runs the React Compiler over the sources of the application and fails if it gives up on
 * anything. The compiler is told not to throw, so its log events are gathered as lines with file,
 * line number and reason. One test feeds it a hook that it must refuse, which proves that the
 * gathering works; the other expects an empty list for the whole of src.
 */
import { globSync, readFileSync } from 'node:fs'
import { transformSync } from '@babel/core'
import reactCompiler, { type Logger } from 'babel-plugin-react-compiler'
import { expect, test } from 'vitest'

/** The build says nothing of a function that the compiler gives up on: it is only redrawn at every render. */
function findUncompiled(file: string, source: string): string[] {
  const found: string[] = []
  const logger: Logger = {
    logEvent(_file, event) {
      // The two kinds of event carry their explanation in different fields.
      if (event.kind === 'CompileError')
        found.push(`${file}:${event.fnLoc?.start.line}: ${event.detail.reason}`)
      if (event.kind === 'PipelineError') found.push(`${file}:${event.fnLoc?.start.line}: ${event.data}`)
    },
  }
  // The transform is synchronous, so the list is complete when it returns. Its code is of no
  // interest and is not generated.
  transformSync(source, {
    filename: file,
    configFile: false,
    code: false,
    parserOpts: { plugins: file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
    plugins: [[reactCompiler, { target: '19', panicThreshold: 'none', logger }]],
  })
  return found
}

test('a hook that the compiler gives up on is named', () => {
  // Reading and changing a ref while rendering breaks the rules that the compiler relies on.
  const source = 'function useCount() {\n  const count = useRef(0)\n  return count.current++\n}'
  expect(findUncompiled('useCount.ts', source)[0]).toMatch(/^useCount\.ts:1: .*refs/)
})

test('the React Compiler compiles every component and hook of the application', { timeout: 300_000 }, () => {
  const files = globSync('src/**/*.{ts,tsx}', { exclude: ['**/*.{test,d}.ts'] })
  // One joined list lets a single failed run name the faults of many files.
  expect(files.flatMap(file => findUncompiled(file, readFileSync(file, 'utf8')))).toEqual([])
})
