import { spawn } from 'node:child_process'

export type Outcome = { ok: boolean; output: string }

/** Runs one of the project's tools and collects its output. */
export function run(command: string, args: string[], env: Record<string, string> = {}): Promise<Outcome> {
  const child = spawn(command, args, {
    env: { ...process.env, ...quietTools, ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
    shell: process.platform === 'win32',
  })
  const output: Buffer[] = []
  child.stdout.on('data', chunk => output.push(chunk))
  child.stderr.on('data', chunk => output.push(chunk))
  return new Promise((resolve, reject) => {
    child.on('error', reject)
    child.on('close', code => resolve({ ok: code === 0, output: Buffer.concat(output).toString() }))
  })
}

/** The bundler would wait for hosts that it needs for nothing here. */
export const quietTools = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' }
