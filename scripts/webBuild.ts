import { createHash } from 'node:crypto'
import { existsSync, globSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { run } from './command'

/** Where the built application lies. The setting lets the journeys run against a build that is kept elsewhere. */
export const WEB_BUILD = process.env.WEB_BUILD ?? 'dist/web'
export const GALLERY_BUILD = 'dist/gallery'
const MARK = 'sources.txt'

const sources = [
  'src/**/*',
  'assets/**/*',
  'public/**/*',
  'app.config.ts',
  'metro.config.cjs',
  'package-lock.json',
  '.env.production',
]

/** Builds the application for the browser, unless the last build was made from the same sources. */
export async function buildWeb() {
  const fingerprint = readFingerprint()
  const mark = `${WEB_BUILD}/${MARK}`
  if (existsSync(mark) && readFileSync(mark, 'utf8') === fingerprint) return

  console.log('Building the application for the browser. This takes half a minute.')
  // The old build is served until the new one is whole.
  const fresh = `${WEB_BUILD}-${process.pid}`
  const { ok, output } = await run('expo', ['export', '--platform', 'web', '--output-dir', fresh])
  if (!ok) {
    rmSync(fresh, { recursive: true, force: true })
    // The bundler's own call stack says nothing about the file at fault.
    throw new Error(`The application could not be built.\n${output.replace(/\n +at .*/g, '')}`)
  }
  compileEntryEarly(fresh)
  writeFileSync(`${fresh}/files.json`, JSON.stringify(listLastingFiles(fresh)))
  writeFileSync(`${fresh}/${MARK}`, fingerprint)
  rmSync(WEB_BUILD, { recursive: true, force: true })
  renameSync(fresh, WEB_BUILD)
}

/** Builds the gallery of components and previews for its journey. Nothing else serves this build. */
export async function buildGallery() {
  const { ok, output } = await run('expo', ['export', '--platform', 'web', '--output-dir', GALLERY_BUILD], {
    BUILD_GALLERY: '1',
  })
  if (!ok) throw new Error(`The gallery could not be built.\n${output}`)
}

/** Asks the browser to compile the entry on another thread while it loads, not function by function as it runs. */
function compileEntryEarly(build: string) {
  const [entry] = globSync(`${build}/_expo/static/js/web/entry-*.js`)
  writeFileSync(entry, `//# allFunctionsCalledOnLoad\n${readFileSync(entry, 'utf8')}`)
}

/** The addresses of the scripts, pictures and sounds, for `fetchOwnFiles`. */
function listLastingFiles(build: string) {
  return globSync(['_expo/static/**/*.js', 'assets/**/*.{png,webp,wav,mp3}'], { cwd: build }).map(
    file => `/${file.replaceAll('\\', '/')}`,
  )
}

function readFingerprint() {
  const hash = createHash('sha256')
  const files = globSync(sources, { exclude: ['**/*.test.*', 'src/{dev,gallery}/**'] })
  for (const file of files.toSorted()) {
    if (statSync(file).isFile()) hash.update(file).update(readFileSync(file))
  }
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  return hash.update(JSON.stringify(settings.toSorted())).digest('hex')
}
