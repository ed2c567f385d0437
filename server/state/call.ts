import { z } from 'zod'
import type { MessageKey } from '@/messages'
import type { Player } from '../accounts/sessions'
import type { Database } from './database'

/** A refusal that the application knows by its code word. All that the call had changed is undone. */
export class Refusal extends Error {}

type Broadcast = { topic: string; event: string; payload: object }

/** What a procedure or an operation works with. */
export class Call {
  readonly broadcasts: Broadcast[] = []

  constructor(
    readonly db: Database,
    readonly caller: Player | null,
    /** The address at which phones reach this server. */
    readonly origin: string,
  ) {}

  /** The signed-in caller. Asking for it refuses a guest. */
  get player(): Player {
    if (!this.caller) throw new Refusal('UNAUTHORIZED')
    return this.caller
  }

  /** Sent after the transaction commits, so that whoever hears of a change can read it. */
  broadcast(topic: string, event: string, payload: object) {
    this.broadcasts.push({ topic, event, payload })
  }
}

/** A procedure of the hosted backend: exactly these arguments, and the answer as the application reads it. */
export type Procedure = { args: z.ZodObject; run: (call: Call, args: never) => unknown }

export const procedure = <Shape extends z.ZodRawShape>(
  shape: Shape,
  run: (call: Call, args: z.infer<z.ZodObject<Shape>>) => unknown,
): Procedure => ({ args: z.object(shape), run })

/** A refusal by the web API. A known message key brings the text in the player's language. */
export class ApiRefusal extends Error {
  constructor(
    readonly code: string,
    message: string,
    readonly messageKey?: MessageKey,
    readonly status = 400,
  ) {
    super(message)
  }
}

type Path = Record<string, string | undefined>

/** An operation of the web API, with the JSON body that it takes and the named parts of its path. */
export type Operation = { body: z.ZodObject; run: (call: Call, body: never, path: Path) => unknown }

export const operation = <Shape extends z.ZodRawShape>(
  shape: Shape,
  run: (call: Call, body: z.infer<z.ZodObject<Shape>>, path: Path) => unknown,
): Operation => ({ body: z.looseObject(shape), run })
