// A process of its own for each share of a long run: takes one shift and answers with its report.
import { playShift, type Shift } from './shift'

process.once('message', async (shift: Shift) => {
  process.send?.(await playShift(shift), () => process.disconnect())
})
