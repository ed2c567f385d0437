import { z } from 'zod'
import { parseStoredJson } from '@/platform/storedJson'

/** What leaves the device after a crash. */
export type CrashReport = {
  at: number
  device: DeviceFacts
  fatal: boolean
  message: string
  name: string | null
  previousRun: boolean
  route: string | null
  session: string
  source: string
  stack: string | null
  version: string | null
}

export type DeviceFacts = { model: string | null; osVersion: string | null; memoryMb: number | null }

export type CrashContext = Pick<CrashReport, 'device' | 'route' | 'version'>

export const megabytes = (bytes: number | null) => (bytes && bytes > 0 ? Math.round(bytes / 1_048_576) : null)

/** Named by their route files, screens give away no id of a room or a player. */
export const crashRoute = (segments: string[]) => `/${segments.join('/')}`

const secrets: [RegExp, string][] = [
  [/eyJ[\w-]+\.[\w-]+\.[\w-]*/g, '<jwt>'],
  [/\bBearer\s+[\w.~+/=-]+/gi, 'Bearer <token>'],
  [/((?:refresh_token|token_hash|code_verifier|[?&]code)["']?\s*[=:]\s*["']?)[^\s"'&,}]+/gi, '$1<secret>'],
  [/[\w.+-]+@[\w-]+(?:\.[\w-]+)+/g, '<email>'],
  [/\b[\da-f]{8}(?:-[\da-f]{4}){3}-[\da-f]{12}\b/gi, '<id>'],
  // The codes that players get by mail. A number after a colon is a place in the script.
  [/(?<![:.\d])\b\d{6,8}\b/g, '<code>'],
]

export const scrubCrashText = (text: string) =>
  secrets.reduce((scrubbed, [pattern, mark]) => scrubbed.replace(pattern, mark), text)

type Description = Pick<CrashReport, 'message' | 'name' | 'stack'>

/** Scrubs before it cuts: a cut could leave half a token that no pattern knows. */
export function describeError(error: unknown): Description {
  const { message, name, stack } = error instanceof Error ? readError(error) : readThrown(error)
  return {
    message: scrubCrashText(message).slice(0, 1_000),
    name: name && name.slice(0, 100),
    stack: stack && scrubCrashText(stack).slice(0, 4_096),
  }
}

const readError = ({ message, name, stack }: Error): Description => ({
  message: message || name || 'Error',
  name: name || null,
  stack: typeof stack === 'string' ? stack : null,
})

function readThrown(thrown: unknown): Description {
  const bare = { name: null, stack: null }
  try {
    const text = typeof thrown === 'string' ? thrown : (JSON.stringify(thrown) ?? String(thrown))
    return { ...bare, message: text || 'Unknown error' }
  } catch {
    return { ...bare, message: 'Unknown error' }
  }
}

const storedReportSchema = z.looseObject({ message: z.string(), fatal: z.boolean() })

/** Reads a report that an earlier run has left behind. */
export function parseStoredReport(text: string): CrashReport | null {
  const report = parseStoredJson(text, storedReportSchema)
  return report && ({ ...report, previousRun: true } as CrashReport)
}
