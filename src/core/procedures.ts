import { backendClient } from './backendClient'
import { throwIfError } from './errors'

type Options = {
  signal?: AbortSignal
  /** The error's message when the backend gives none. */
  failure?: string
  /** Calls as the player to whom this token was given, instead of the one who is signed in. */
  accessToken?: string
}

/** Calls a remote procedure of the hosted backend. Gives its answer unchecked, or throws an `AppError`. */
export async function callProcedure(
  name: string,
  args: object = {},
  { signal, failure, accessToken }: Options = {},
): Promise<unknown> {
  const request = backendClient.rpc(name, args)
  if (accessToken) request.setHeader('Authorization', `Bearer ${accessToken}`)
  const { data, error } = await (signal ? request.abortSignal(signal) : request)
  throwIfError(error, failure)
  return data
}

/** A procedure that returns rows answers with a list, also when there is only ever one. */
export const firstRow = <Row>(answer: unknown): Row | undefined =>
  Array.isArray(answer) ? answer[0] : undefined

export type CallProcedure = typeof callProcedure
