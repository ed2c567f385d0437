import type { z } from 'zod'
import type { KeyValueStore } from './keyValueStore'

/** A stored text as JSON, not yet checked. Null when it is missing or no JSON. */
export function parseJson(text: string | null): unknown {
  try {
    return JSON.parse(text ?? 'null')
  } catch {
    return null
  }
}

/** A stored text as the record that the schema describes. Null when it is missing or anything else. */
export const parseStoredJson = <Value>(text: string | null, schema: z.ZodType<Value>): Value | null =>
  schema.safeParse(parseJson(text)).data ?? null

/** Reads a record from one of the device's stores. Null also when the store fails. */
export const readStoredJson = <Value>(storage: KeyValueStore, key: string, schema: z.ZodType<Value>) =>
  storage.getItem(key).then(
    text => parseStoredJson(text, schema),
    () => null,
  )

/** For the browser's layer: reads a record at once. Null also when the browser withholds its storage. */
export function readLocalJson<Value>(key: string, schema: z.ZodType<Value>): Value | null {
  try {
    return parseStoredJson(localStorage.getItem(key), schema)
  } catch {
    return null
  }
}
