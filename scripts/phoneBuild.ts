import { rmSync } from 'node:fs'
import { run } from './command'

export const SYSTEMS = ['android', 'ios'] as const
export type System = (typeof SYSTEMS)[number]

export const PHONE_BUILD = 'dist/phones'

/** The servers' address in the checks' bundles. A played phone puts its stand-in's in its place. */
export const BUILT_FOR = 'https://stand-in.test'

async function exportForPhones(folder: string, ...options: string[]) {
  rmSync(folder, { recursive: true, force: true })
  const platforms = SYSTEMS.flatMap(system => ['--platform', system])
  const { ok, output } = await run('expo', ['export', ...platforms, '--output-dir', folder, ...options], {
    EXPO_PUBLIC_BACKEND_URL: BUILT_FOR,
    EXPO_PUBLIC_SITE_URL: BUILT_FOR,
    EXPO_PUBLIC_API_URL: BUILT_FOR,
  })
  if (!ok) throw new Error(`The phones' bundles could not be built.\n${output.replace(/\n +at .*/g, '')}`)
}

/** The release bundles as text, which Node.js can run, with the names and places that an error needs. */
export const buildPhoneScripts = () =>
  exportForPhones(PHONE_BUILD, '--no-bytecode', '--no-minify', '--source-maps')

/** The same as phones get them. Only their engine's compiler can say that it takes every line. */
export const buildPhoneBytecode = () => exportForPhones('dist/bytecode')
