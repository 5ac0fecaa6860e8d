import type { MachineThread } from '../../src/shared/machine-files/machine-design'

/**
 * The needle of each thread step, from 0. A thread that comes back is still on its needle; where there are more threads than
 * needles, each step takes the next one.
 */
export function needleNumbers(threads: readonly MachineThread[], needles: number): number[] {
  const colours = [...new Set(threads.map(({ color }) => color))]
  return threads.map(({ color }, step) =>
    colours.length <= needles ? colours.indexOf(color) : step % needles,
  )
}
