import { z } from 'zod'
import { type AppErrorCode, normalizeError } from '@/core/errors'
import type { MessageKey } from '@/messages'
import type { GameRuleSet } from '@/model/gameRoom'
import { gameCatalog, type GameKey } from '@/model/games'
import { getPlayerCountOptions } from '@/model/launchDefaults'
import { isStakeTier } from '@/model/points/economy'
import { isValidRoomName, normalizeRoomName } from '@/model/roomName'
import { normalizeGameRules } from '@/model/roomRules'
import type { CafeAttribution } from '../cafeAttribution'

export type LaunchChoices = {
  game: GameKey
  name: string
  /** One for each wizard, so that a retry is idempotent: the server opens one table for it. */
  requestId: string
  targetPlayers: number
  /** Null for a player who can pay none. */
  stake: number | null
  rules: GameRuleSet
  cafe: CafeAttribution | null
}

/** What the server is asked for. */
export type LaunchInput = {
  game: GameKey
  mode: 'friends'
  name: string
  rules: GameRuleSet
  targetPlayers: number
  visibility: 'private'
  stake: number
} & Partial<CafeAttribution>

const invalidChoices = {
  name: 'launch.nameInvalid',
  targetPlayers: 'launch.playersInvalid',
  stake: 'points.invalidStake',
  rules: 'launch.rulesInvalid',
} as const satisfies Record<string, MessageKey>

type LaunchField = keyof typeof invalidChoices
export type LaunchFieldErrors = { [field in LaunchField]?: MessageKey }

/** Why no table was opened: errors of single fields, and the message in the footer. */
export type LaunchFailure = { fieldErrors?: LaunchFieldErrors; messageKey?: MessageKey }

const invalid = (...fields: LaunchField[]) => ({
  fieldErrors: Object.fromEntries(fields.map(field => [field, invalidChoices[field]])) as LaunchFieldErrors,
  messageKey: 'launch.invalid' as const,
})

const launchRoomSchema = z.object({
  game: z.enum(gameCatalog.map(({ id }) => id)),
  name: z.string().transform(normalizeRoomName).refine(isValidRoomName),
  requestId: z.uuid(),
  targetPlayers: z.int(),
  stake: z.int().refine(isStakeTier),
})

export type LaunchPlan =
  | { ok: true; requestId: string; input: LaunchInput }
  | ({ ok: false } & Required<LaunchFailure>)

/** Checks the choices and puts them into the form in which the server takes them. */
export function planLaunch({ rules, cafe, ...choices }: LaunchChoices): LaunchPlan {
  const checked = launchRoomSchema.safeParse(choices)
  if (!checked.success) {
    const failed = new Set(checked.error.issues.map(({ path }) => path[0]))
    const fields = (['name', 'targetPlayers', 'stake'] as const).filter(field => failed.has(field))
    return { ok: false, ...invalid(...fields) }
  }
  const { game, name, requestId, targetPlayers, stake } = checked.data
  if (!getPlayerCountOptions(game).includes(targetPlayers)) return { ok: false, ...invalid('targetPlayers') }

  let houseRules: GameRuleSet
  try {
    houseRules = normalizeGameRules(game, { ...rules, players: targetPlayers })
  } catch {
    return { ok: false, ...invalid('rules') }
  }
  return {
    ok: true,
    requestId,
    input: {
      game,
      mode: 'friends',
      name,
      rules: houseRules,
      targetPlayers,
      visibility: 'private',
      stake,
      ...cafe,
    },
  }
}

const refusals: { [code in AppErrorCode]?: LaunchFailure } = {
  INSUFFICIENT_GAME_POINTS: { fieldErrors: { stake: 'points.launchInsufficient' } },
  INVALID_STAKE: invalid('stake'),
  STAKE_REQUIRED: invalid('stake'),
  INVALID_ROOM_NAME: invalid('name'),
  INVALID_PLAYER_COUNT: invalid('targetPlayers'),
  INVALID_RULES: invalid('rules'),
  ALREADY_IN_ROOM: { messageKey: 'launch.alreadyInRoom' },
  GAME_UNAVAILABLE: { messageKey: 'launch.gameUnavailable' },
  UNAUTHORIZED: { messageKey: 'common.signInToContinue' },
}

/** Maps the server's refusal to the wizard's field errors and message. */
export const launchFailure = (error: unknown): LaunchFailure =>
  refusals[normalizeError(error).code] ?? { messageKey: 'launch.failed' }

export type LaunchStep = 'table' | 'rules'

/** The step on which the first of the errors stands. */
export function stepForLaunchErrors({
  name,
  targetPlayers,
  stake,
  rules,
}: LaunchFieldErrors): LaunchStep | null {
  if (name || targetPlayers || stake) return 'table'
  return rules ? 'rules' : null
}
