import type { Procedure } from './call'
import { leaseProcedures } from './procedures/leases'
import { practiceProcedures } from './procedures/practice'
import { progressProcedures } from './procedures/progress'

/** Every procedure of the hosted backend. A feature's procedures are a file in the folder and a line here. */
export const procedures: Record<string, Procedure> = {
  ...leaseProcedures,
  ...practiceProcedures,
  ...progressProcedures,
}
