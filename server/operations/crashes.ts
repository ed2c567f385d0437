import { z } from 'zod'
import { operation } from '../state/call'

export const crashOperations = {
  /** Keeps the report for the developer. The reporter reads the bare status, not an envelope. */
  'POST /crash': operation({ message: z.string(), fatal: z.boolean() }, ({ db }, report) => {
    db.insert('crash_reports', { report })
    return new Response(null, { status: 204 })
  }),
}
