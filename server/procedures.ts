import type { Procedure } from './call'
import { launchProcedures } from './procedures/launches'
import { leaseProcedures } from './procedures/leases'
import { practiceProcedures } from './procedures/practice'
import { progressProcedures } from './procedures/progress'
import { roomProcedures } from './procedures/rooms'

/** Every procedure of the hosted backend. A feature's procedures are a file in the folder and a line here. */
export const procedures: Record<string, Procedure> = {
  ...launchProcedures,
  ...leaseProcedures,
  ...practiceProcedures,
  ...progressProcedures,
  ...roomProcedures,
}
