const appErrorCodes = [
  'UNAUTHORIZED',
  'FORBIDDEN',
  'NETWORK_ERROR',
  'INVALID_INPUT',
  'CONFIGURATION_ERROR',
  'ROOM_NOT_FOUND',
  'ROOM_FULL',
  'ROOM_NOT_FULL',
  'SEAT_TAKEN',
  'INVALID_SEAT',
  'INVALID_RULES',
  'INVALID_PLAYER_COUNT',
  'INVALID_ROOM_NAME',
  'GAME_UNAVAILABLE',
  'ALREADY_IN_ROOM',
  'ROOM_NOT_WAITING',
  'ROOM_NOT_PLAYING',
  'ROOM_ALREADY_STARTED',
  'NOT_ROOM_MEMBER',
  'NOT_ROOM_OWNER',
  'INVITE_NOT_FOUND',
  'INVITE_EXPIRED',
  'NOT_FRIENDS',
  'USERNAME_TAKEN',
  'MATCH_NOT_FOUND',
  'STALE_MATCH',
  'INVALID_GAME_ACTION',
  'SPECTATING_UNAVAILABLE',
  'SPECTATE_EXPIRED',
  'INSUFFICIENT_GAME_POINTS',
  'INVITEE_INSUFFICIENT_GAME_POINTS',
  'INVALID_STAKE',
  'STAKE_REQUIRED',
  'AD_DAILY_LIMIT',
  'AD_RATE_LIMITED',
  'AD_TICKET_INVALID',
  'INVALID_GIFT',
  'INVALID_GIFT_TARGET',
  'CONVERSION_CLOSED',
  'UNKNOWN',
] as const

export type AppErrorCode = (typeof appErrorCodes)[number]

/** A failure of the hosted backend or of the application's data code. Screens choose their words by its code. */
export class AppError extends Error {
  override readonly name = 'AppError'

  constructor(
    readonly code: AppErrorCode,
    message: string,
    override readonly cause?: unknown,
  ) {
    super(message)
  }
}

/**
 * The wording by which failures without a code are known, in order: an expired token must not read as an expired
 * invitation, nor an expired request to watch. A line counts when the text holds all of its patterns.
 */
const wordings: [AppErrorCode, ...RegExp[]][] = [
  ['ALREADY_IN_ROOM', /leave your active table/],
  ['UNAUTHORIZED', /not authenticated/],
  ['NOT_ROOM_OWNER', /only the host can/],
  ['NOT_ROOM_MEMBER', /not seated at this table/],
  ['GAME_UNAVAILABLE', /pick a valid game/],
  ['INVALID_PLAYER_COUNT', /valid player count|requires [a-z ]+ players/],
  ['INVALID_ROOM_NAME', /table name must have/],
  ['INVALID_RULES', /rules must be a json object|invalid [a-z0-9]+ rules|requires two decks/],
  ['UNAUTHORIZED', /jwt|unauthorized/],
  ['ALREADY_IN_ROOM', /already/, /room/],
  ['ROOM_NOT_FOUND', /no table found/],
  ['ROOM_NOT_FOUND', /room/, /unavailable/],
  ['ROOM_FULL', /room/, /full/],
  ['ROOM_NOT_WAITING', /not waiting/],
  ['SPECTATE_EXPIRED', /spectat/, /expired/],
  ['INVITE_EXPIRED', /expired/],
  ['NOT_FRIENDS', /not friends|friendship/],
  ['SPECTATING_UNAVAILABLE', /spectating_unavailable/],
  ['STALE_MATCH', /stale/],
  ['NETWORK_ERROR', /fetch|network|no answer from the server/],
]

/** Turns anything that was thrown or answered into an `AppError`. */
export function normalizeError(error: unknown, fallback = 'Something went wrong.'): AppError {
  if (error instanceof AppError) return error
  const { code, message, details, hint } = readFailure(error)
  const words = [message, details, hint].filter(Boolean).join(' ').toLowerCase()
  return new AppError(
    namedCode(code) ?? namedCode(message.trim()) ?? codeOfWording(words),
    message || fallback,
    error,
  )
}

/** Throws the error of a backend answer, if it has one, as an `AppError`. */
export function throwIfError(error: unknown, fallback?: string) {
  if (error) throw normalizeError(error, fallback)
}

/** The code that the backend itself gave for a failure. Empty when it did not answer. */
export const backendCode = (error: unknown) =>
  readFailure(error instanceof AppError ? error.cause : error).code

/** The backend has no such procedure: its REST layer says so with the one code, its database with the other. */
export const isMissingRpc = (error: unknown) => ['PGRST202', '42883'].includes(backendCode(error))

function readFailure(error: unknown) {
  const record = typeof error === 'object' && error !== null ? (error as Record<string, unknown>) : {}
  const text = (field: string) => (typeof record[field] === 'string' ? record[field] : '')
  return { code: text('code'), message: text('message'), details: text('details'), hint: text('hint') }
}

const namedCode = (text: string) => appErrorCodes.find(code => code === text.toUpperCase())

const codeOfWording = (words: string) =>
  wordings.find(([, ...patterns]) => patterns.every(pattern => pattern.test(words)))?.[0] ?? 'UNKNOWN'
