import {
  type MachineDesign,
  stopsAsThreadChanges,
  threadSteps,
} from '../../src/shared/machine-files/machine-design'
import { namedColour, unlikeness } from './colour-likeness'
import { shadesOf } from './thread-row'

/** Enough to be another colour of a machine's table, and still called the same by who threads it. */
const SHADE = 0.3

/**
 * The design for a format that has no code to stop. Its machines halt where the thread changes, and some only where the colour
 * does, so that steps of one thread are told apart by shades of it. Of two neighbours the larger keeps its own colour.
 */
export function stopsAsChanges(design: MachineDesign): MachineDesign {
  const changed = stopsAsThreadChanges(design)
  const threads = [...changed.threads]
  const smallestFirst = threadSteps(changed)
    .map(({ from, to }, step) => ({ step, size: to - from }))
    .sort((a, b) => a.size - b.size)
  for (const { step } of smallestFirst) {
    const { color } = threads[step]
    const beside = [threads[step - 1], threads[step + 1]].flatMap((thread) => thread?.color ?? [])
    if (!beside.includes(color)) continue
    const colours = beside.map(namedColour)
    const apart = (shade: string) => Math.min(...colours.map((one) => unlikeness(one, namedColour(shade))))
    const [shade] = shadesOf(color, SHADE).sort((a, b) => apart(b) - apart(a))
    threads[step] = { ...threads[step], color: shade, standsIn: true }
  }
  return { ...changed, threads }
}
