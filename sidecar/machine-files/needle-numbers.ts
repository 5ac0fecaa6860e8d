import type { MachineThread } from '../../src/shared/machine-files/machine-design'

interface NeedleStep {
  /** From 0. */
  needle: number
  /** Another thread was on it before: the machine has to wait for the user. */
  isRethreaded: boolean
}

/**
 * The needle of each thread step. A thread that comes back is still on its needle; where there are more threads than needles, each
 * step takes the next one.
 */
export function needleSteps(threads: readonly MachineThread[], needles: number): NeedleStep[] {
  const colours = [...new Set(threads.map(({ color }) => color))]
  const held = new Map<number, string>()
  return threads.map(({ color }, step) => {
    const needle = colours.length <= needles ? colours.indexOf(color) : step % needles
    const isRethreaded = (held.get(needle) ?? color) !== color
    held.set(needle, color)
    return { needle, isRethreaded }
  })
}
