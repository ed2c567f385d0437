import { globSync, readFileSync } from 'node:fs'
import { SourceMap } from 'node:module'
import { Script } from 'node:vm'
import { BUILT_FOR, PHONE_BUILD, type System } from '../../../scripts/phoneBuild'

export type Bundle = ReturnType<typeof loadBundle>

/** The exported script of one system. Its servers' address is built in, and is replaced by the given one. */
export function loadBundle(system: System, origin: string) {
  const [file] = globSync(`${PHONE_BUILD}/_expo/static/js/${system}/*.js`)
  if (!file) throw new Error(`No bundle for ${system} in ${PHONE_BUILD}. \`npm test -- phone\` builds it.`)
  const source = readFileSync(file, 'utf8').replaceAll(BUILT_FOR, origin)
  let sourceMap: SourceMap | undefined

  function placeInSources(_place: string, line: string, column: string) {
    sourceMap ??= new SourceMap(JSON.parse(readFileSync(`${file}.map`, 'utf8')))
    const found = sourceMap.findOrigin(Number(line), Number(column))
    return 'fileName' in found ? `${found.fileName.replace(/^\//, '')}:${found.lineNumber}` : 'the bundle'
  }

  return {
    system,
    origin,
    script: new Script(source, { filename: 'bundle' }),
    /** Names the source file and line for each place in the bundle that a call stack mentions. */
    withSources: (text: string) => text.replace(/\bbundle:(\d+):(\d+)/g, placeInSources),
  }
}
