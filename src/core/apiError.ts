export const NO_CONNECTION = 'No connection to Tarvelo. Check your network and try again.'

/** The JSON body of every answer of the web API. */
export type ApiEnvelope =
  | { ok: true; data?: unknown }
  | { ok: false; error?: { code: string; message: string; messageKey?: string; fieldErrors?: FieldErrors } }

export type FieldErrors = Record<string, string>

type Failure = {
  code: string
  message: string
  /** The HTTP status of the answer, 0 when none came. */
  status: number
  messageKey?: string
  fieldErrors?: FieldErrors
}

/** A request to the web API that failed. */
export class ApiError extends Error {
  override readonly name = 'ApiError'
  readonly code: string
  readonly status: number
  readonly messageKey?: string
  readonly fieldErrors?: FieldErrors

  constructor({ code, message, status, messageKey, fieldErrors }: Failure) {
    super(message)
    this.code = code
    this.status = status
    this.messageKey = messageKey
    this.fieldErrors = fieldErrors
  }
}
