import { type MachineDesign, stopsAsThreadChanges } from '../../src/shared/machine-files/machine-design'
import { namedColour, unlikeness } from './colour-likeness'
import { shadesOf } from './thread-row'

/**
 * The design for a format that has no code to stop. Its machines halt where the thread changes, and some only where the colour
 * does, so that steps of one thread are told apart by shades of it. The last of them is seen, and keeps its own colour.
 */
export function stopsAsChanges(design: MachineDesign): MachineDesign {
  const changed = stopsAsThreadChanges(design)
  const threads = [...changed.threads]
  for (let step = threads.length - 2; step >= 0; step--) {
    const { color } = threads[step]
    if (color !== threads[step + 1].color) continue
    const beside = [color, threads[step - 1]?.color ?? color].map(namedColour)
    const apart = (shade: string) => Math.min(...beside.map((one) => unlikeness(one, namedColour(shade))))
    const [shade] = shadesOf(color).sort((a, b) => apart(b) - apart(a))
    threads[step] = { ...threads[step], color: shade, standsIn: true }
  }
  return { ...changed, threads }
}
