import type { z } from 'zod'
import type { KeyValueStore } from '@/platform/keyValueStore'

/** A record of the device's store. One that is missing, unreadable or of another form is none. */
export const readStoredJson = <Value>(storage: KeyValueStore, key: string, schema: z.ZodType<Value>) =>
  storage
    .getItem(key)
    .then(text => schema.parse(JSON.parse(text ?? 'null')))
    .catch(() => null)
