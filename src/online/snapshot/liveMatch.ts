import { z } from 'zod'
import type { CallProcedure } from '@/core/procedures'
import { teams } from '@/model/teams'

/** Odd values beside the cards have a stand-in. One odd card, and the whole snapshot is left out. */
export const lenient = {
  text: z.string().catch(''),
  textOrNull: z.string().nullable().catch(null),
  number: z.preprocess(Number, z.number().catch(NaN)),
  numberOrNull: z.number().nullable().catch(null),
  team: z.enum(teams).nullable().catch(null),
  /** How many cards each seat holds, where the cards themselves are hidden. */
  handCounts: z.record(z.string(), z.int().min(0)).optional().catch(undefined),
}

/** A part that the server may leave out while the match has none. */
export const orNull = <Part extends z.ZodType>(part: Part) => part.nullable().default(null)

const everyMatch = {
  id: lenient.text,
  room_id: lenient.text,
  round_number: lenient.number,
  dealer_seat: lenient.number,
  turn_expires_at: lenient.textOrNull,
  updated_at: lenient.text,
}

/** Checks a match as the server sends it, with the fields of its game, and gives them the application's names. */
export const liveMatchSchema = <Shape extends z.ZodRawShape>(gameFields: Shape) =>
  z.object({ ...everyMatch, ...gameFields }).transform(camelCaseFields)

type CamelCase<Name> = Name extends `${infer Head}_${infer Tail}`
  ? `${Head}${Capitalize<CamelCase<Tail> & string>}`
  : Name

function camelCaseFields<Row extends object>(row: Row) {
  const fields = Object.entries(row).map(([name, value]) => [
    name.replace(/_(.)/g, (_, letter: string) => letter.toUpperCase()),
    value,
  ])
  return Object.fromEntries(fields) as { [Name in keyof Row as CamelCase<Name>]: Row[Name] }
}

type MatchRead = { procedure: string; args: object; failure: string }

/** The answer of a game's read procedure, not yet checked. */
export const fetchLiveMatch = (
  { callProcedure, signal }: { callProcedure: CallProcedure; signal: AbortSignal },
  { procedure, args, failure }: MatchRead,
) => callProcedure(procedure, args, { signal, failure })
