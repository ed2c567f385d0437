import type { Procedure } from './call'
import { cafeProcedures } from './procedures/cafes'
import { characterProcedures } from './procedures/characters'
import { launchProcedures } from './procedures/launches'
import { leaseProcedures } from './procedures/leases'
import { matchProcedures } from './procedures/matches'
import { matchmakingProcedures } from './procedures/matchmaking'
import { orderProcedures } from './procedures/orders'
import { practiceProcedures } from './procedures/practice'
import { progressProcedures } from './procedures/progress'
import { rankingProcedures } from './procedures/ranking'
import { pushDeviceProcedures } from './procedures/pushDevices'
import { roomProcedures } from './procedures/rooms'
import { socialProcedures } from './procedures/social'
import { spectatorProcedures } from './procedures/spectators'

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
