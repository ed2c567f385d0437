import { z } from 'zod'
import { AppError } from '@/core/errors'
import type { CallProcedure } from '@/core/procedures'
import { teams } from '@/model/teams'

/** A number, also when it is sent as text. Anything else makes the snapshot unreadable. */
export const wireNumber = z.union([z.number(), z.string().trim().min(1).transform(Number).pipe(z.number())])

export const matchVersion = wireNumber.pipe(z.int().min(1))

/** Fields that a table can do without: a wrong value reads as none. */
export const lenient = {
  text: z.string().catch(''),
  textOrNull: z.string().nullable().catch(null),
  numberOrNull: z.number().nullable().catch(null),
  team: z.enum(teams).nullable().catch(null),
  /** How many cards each seat holds, where the cards themselves are hidden. */
  handCounts: z.record(z.string(), z.int().min(0)).optional().catch(undefined),
}

/** A part that the server may leave out while the match has none. */
export const orNull = <Part extends z.ZodType>(part: Part) => part.nullable().default(null)

const everyMatch = {
  id: lenient.text,
  roomId: lenient.text,
  roundNumber: wireNumber,
  dealerSeat: wireNumber,
  turnExpiresAt: lenient.textOrNull,
  updatedAt: lenient.text,
}

/**
 * Checks a match with the fields of its game, in both forms that the server sends: reads and pushes name the outer
 * fields in snake case, the answers to moves in camel case.
 */
export const liveMatchSchema = <Shape extends z.ZodRawShape>(gameFields: Shape) =>
  z
    .record(z.string(), z.unknown())
    .transform((row): unknown => camelCaseFields(row))
    .pipe(z.object({ ...everyMatch, ...gameFields }))

const camelCaseFields = (row: object) =>
  Object.fromEntries(
    Object.entries(row).map(([name, value]) => [
      name.replace(/_(.)/g, (_, letter: string) => letter.toUpperCase()),
      value,
    ]),
  )

type MatchRead = { procedure: string; args: object; failure: string }

/** Calls a game's read procedure. Null says that there is no match; one that can't be read is a failure. */
export async function fetchLiveMatch<Snapshot>(
  { callProcedure, signal }: { callProcedure: CallProcedure; signal: AbortSignal },
  { procedure, args, failure }: MatchRead,
  readSnapshot: (raw: unknown) => Snapshot | null,
): Promise<Snapshot | null> {
  const raw = await callProcedure(procedure, args, { signal, failure })
  if (raw === null || raw === undefined) return null
  const snapshot = readSnapshot(raw)
  if (!snapshot) throw new AppError('UNKNOWN', failure)
  return snapshot
}
