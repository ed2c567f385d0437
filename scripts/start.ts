/*
 * Checks the settings, then builds the web application if needed before starting the server.
 */
import { checkSettings } from './settings'
import { buildWeb } from './webBuild'

checkSettings('production')
try {
  // Returns at once when the last build matches the sources.
  await buildWeb()
} catch (error) {
  console.error((error as Error).message)
  process.exit(1)
}
await import('../server/main')
