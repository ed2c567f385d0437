import { readFileSync } from 'node:fs'
import { parseEnv } from 'node:util'
import { stopAtSettingsFault } from './settingsRules.cjs'

/** Ends the command before anything has started, if the bundler would. The environment comes before the file. */
export function checkSettings(mode: 'development' | 'production') {
  const settings = { ...parseEnv(readFileSync(`.env.${mode}`, 'utf8')), ...process.env }
  stopAtSettingsFault(settings, { mode, platform: 'web' })
}
