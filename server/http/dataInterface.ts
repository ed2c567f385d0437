/*
 * Answers the data calls under `/rest/v1/`. A name that starts with `rpc/` leads to a procedure,
 * and other names are tables, read by GET and written by POST. Refusals and other expected errors
 * thrown on the way are turned into error records in one place, and the rest are thrown on to the
 * caller.
 */
import type { Player } from '../accounts/sessions'
import { procedures } from '../procedures/procedures'
import type { Realtime } from '../realtime/realtime'
import { Refusal } from '../state/call'
import type { Database } from '../state/database'
import { perform } from '../state/perform'
import { readTable, Unsupported, upsertRow } from '../state/tableAccess'

/** An error record, in the form in which the hosted backend gives it. */
export const errorRecord = (status: number, code: string, message: string) =>
  Response.json({ code, message, details: null, hint: null }, { status })

type Services = { db: Database; realtime: Realtime; player: Player | null; origin: string }

/** Table reads, the one kind of write, and remote procedures. */
export async function answerData(request: Request, services: Services): Promise<Response> {
  const url = new URL(request.url)
  const name = url.pathname.replace('/rest/v1/', '')
  try {
    // The await matters: without it a rejected call would leave the try block before the catch
    // could turn it into a record.
    if (name.startsWith('rpc/')) return await callProcedure(name.slice(4), request, services)
    if (request.method === 'GET')
      return Response.json(readTable(name, url.searchParams, request.headers, services))
    if (request.method === 'POST') {
      upsertRow(name, url.searchParams, await request.json(), services)
      return new Response(null, { status: 201 })
    }
    throw new Unsupported(`${request.method} on a table`)
  } catch (error) {
    if (error instanceof Refusal) return errorRecord(400, 'P0001', error.message)
    if (error instanceof Unsupported)
      return errorRecord(501, '0A000', `Not on this server: ${error.message}.`)
    // This is how a body that is not JSON shows itself.
    if (error instanceof SyntaxError) return errorRecord(400, '22023', 'INVALID_INPUT')
    if (isUniqueFailure(error)) return errorRecord(409, '23505', 'This value is taken.')
    throw error
  }
}

async function callProcedure(name: string, request: Request, services: Services) {
  // A call by another method than POST, or with the body null, counts as one without arguments.
  const given = (request.method === 'POST' && (await request.json())) || {}
  // Looking only at own keys keeps a name such as `toString` from finding an inherited member.
  const procedure = Object.hasOwn(procedures, name) ? procedures[name] : undefined
  const asked = `${name}(${Object.keys(given).join(', ')})`
  // Names are checked before values. An argument may be left out only if its schema accepts
  // undefined.
  if (!procedure || !takes(procedure.args.shape, given)) {
    return errorRecord(501, 'PGRST202', `Not on this server: the procedure ${asked}.`)
  }
  const args = procedure.args.safeParse(given)
  if (!args.success) return errorRecord(400, '22023', 'INVALID_INPUT')

  const answer = perform(services, call => procedure.run(call, args.data as never))
  // JSON has no undefined, so a procedure without a result answers null.
  return Response.json(answer ?? null)
}

/** Procedures are told apart by the names of their arguments, as in the hosted database. */
const takes = (
  shape: Record<string, { safeParse: (value: unknown) => { success: boolean } }>,
  given: object,
) =>
  Object.keys(given).every(name => Object.hasOwn(shape, name)) &&
  Object.entries(shape).every(([name, type]) => name in given || type.safeParse(undefined).success)

/**
 * SQLite's message text is the only sign used here, so it must keep this beginning.
 */
const isUniqueFailure = (error: unknown) =>
  error instanceof Error && error.message.startsWith('UNIQUE constraint failed')
