import type { Procedure } from '../state/call'
import { cafeProcedures } from './cafes'
import { characterProcedures } from './characters'
import { launchProcedures } from './launches'
import { leaseProcedures } from './leases'
import { matchProcedures } from './matches'
import { matchmakingProcedures } from './matchmaking'
import { orderProcedures } from './orders'
import { practiceProcedures } from './practice'
import { progressProcedures } from './progress'
import { pushDeviceProcedures } from './pushDevices'
import { rankingProcedures } from './ranking'
import { roomProcedures } from './rooms'
import { socialProcedures } from './social'
import { spectatorProcedures } from './spectators'

/** Every procedure of the hosted backend. A feature's procedures are a file in the folder and a line here. */
export const procedures: Record<string, Procedure> = {
  ...cafeProcedures,
  ...characterProcedures,
  ...launchProcedures,
  ...leaseProcedures,
  ...matchProcedures,
  ...matchmakingProcedures,
  ...orderProcedures,
  ...practiceProcedures,
  ...progressProcedures,
  ...rankingProcedures,
  ...pushDeviceProcedures,
  ...roomProcedures,
  ...socialProcedures,
  ...spectatorProcedures,
}
