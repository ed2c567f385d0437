/** Starts the stand-in and the development server side by side; both take up changes of the code at once. */
import { spawn } from 'node:child_process'
import { createServer } from 'node:http'
import { listen } from '../server/http/http'
import { quietTools } from './command'
import { checkSettings } from './settings'

/**
 * Lets a throwaway server listen, notes the port it was given and closes it again, so that a child
 * process can take that port. The port may differ from the wanted one, so callers must use the
 * returned number.
 */
async function freePort(wanted: number) {
  const probe = createServer()
  const port = await listen(probe, wanted)
  probe.close()
  if (port !== wanted) console.log(`Port ${wanted} is taken by another program, so ${port} is used.`)
  return port
}

checkSettings('development')
/**
 * Both ports are settled before anything starts, because the server is told the application's port
 * and the bundler gets the server's address in its environment.
 */
const backendPort = await freePort(4600)
const appPort = await freePort(8081)
const backend = `http://localhost:${backendPort}`

/**
 * Later entries win, so these three addresses replace any that the shell has set.
 */
const env = {
  ...process.env,
  ...quietTools,
  EXPO_PUBLIC_BACKEND_URL: backend,
  EXPO_PUBLIC_SITE_URL: backend,
  EXPO_PUBLIC_API_URL: backend,
}
const options = { env, stdio: 'inherit', shell: process.platform === 'win32' } as const
const children = [
  spawn(
    'tsx',
    [
      'watch',
      '--clear-screen=false',
      'server/main.ts',
      `--port=${backendPort}`,
      `--app=http://localhost:${appPort}`,
    ],
    options,
  ),
  spawn('expo', ['start', '--web', '--port', String(appPort)], options),
]
for (const child of children) {
  // Neither process is of use alone, so the end of one ends the other. A child that a signal ended
  // has a null code, which counts as 0.
  child.on('exit', code => {
    for (const other of children) other.kill()
    process.exitCode = code ?? 0
  })
}
