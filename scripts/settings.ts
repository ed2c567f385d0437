import { readFileSync } from 'node:fs'
import { parseEnv } from 'node:util'

type Mode = 'development' | 'production'

const isAddress = (value: string) =>
  value === 'same-origin' || (URL.canParse(value) && /^https?:/.test(value))
const address = { test: isAddress, form: 'an address such as https://example.test, or same-origin' }

const rules: Record<string, { test: (value: string) => boolean; form: string }> = {
  EXPO_PUBLIC_BACKEND_URL: address,
  EXPO_PUBLIC_BACKEND_KEY: { test: value => /^[\w.-]+$/.test(value), form: 'the client key of the backend' },
  EXPO_PUBLIC_SITE_URL: address,
  EXPO_PUBLIC_API_URL: address,
  EXPO_PUBLIC_DISTRIBUTION: { test: value => ['apk', 'play'].includes(value), form: 'apk or play' },
}

/** What is wrong with the build settings, in one line, or null. The environment comes before the file. */
export function findSettingsFault(settings: Record<string, string | undefined>, file: string): string | null {
  for (const [name, { test, form }] of Object.entries(rules)) {
    const value = settings[name]?.trim()
    if (!value) return `The build setting ${name} is missing. Set it in ${file}: ${form}.`
    if (!test(value)) return `The build setting ${name} is "${value}". It must be ${form}.`
  }
  return null
}

/** Ends the command when a build setting would give an application that can't work. */
export function checkSettings(mode: Mode) {
  const file = `.env.${mode}`
  const fault = findSettingsFault({ ...parseEnv(readFileSync(file, 'utf8')), ...process.env }, file)
  if (!fault) return
  console.error(fault)
  process.exit(1)
}
