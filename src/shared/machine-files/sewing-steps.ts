// The steps in which a machine sews a design. Every sheet, guide and screen tells them from here, and most formats number
// them alike: a step ends where the machine halts, for another thread or for something that is to be done.
import type { HaltTask } from '../document/halt-record'
import { sameHex } from '../threads/colour'
import type { LaidDesign } from './lay-blocks'
import { type MachineThread, stopsAsThreadChanges, threadSteps } from './machine-design'

export interface SewingStep extends MachineThread {
  /** The thread of the step before it stays on the machine. */
  readonly keepsThread?: true
  /** What the user does before it. */
  readonly tasks?: readonly HaltTask[]
  /** Its first needle point, and how many there are. */
  readonly from: number
  readonly stitches: number
  /** The first of the blocks that are sewn in it, if only in part, and how many there are. */
  readonly firstBlock: number
  readonly blocks: number
}

export function sewingSteps(design: LaidDesign): SewingStep[] {
  const { count, starts, halts } = design
  if (!count) return []
  const tasks = new Map(halts.map((halt) => [halt.at, halt.tasks]))
  let block = 0
  return threadSteps(stopsAsThreadChanges(design)).map(({ thread, from, to }, i, steps) => {
    while (starts[block + 1] <= from) block++
    const firstBlock = block
    while (starts[block + 1] < to) block++
    return {
      ...thread,
      ...(i && sameHex(thread.color, steps[i - 1].thread.color) && { keepsThread: true as const }),
      ...(tasks.has(from) && { tasks: tasks.get(from) }),
      ...{ from, stitches: to - from, firstBlock, blocks: block + 1 - firstBlock },
    }
  })
}
