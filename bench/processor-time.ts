import { readdirSync, readFileSync } from 'node:fs'

/** Linux counts the time of processors in hundredths of a second. */
const TICKS = 100

interface Process {
  readonly id: number
  readonly parent: number
  /** Seconds, with those of the processes that it started and that have ended. */
  readonly time: number
}

function readProcess(id: number): Process[] {
  try {
    // The name before the last bracket may hold anything.
    const [, fields] = /.*\) (.*)/s.exec(readFileSync(`/proc/${id}/stat`, 'utf8'))!
    const [, parent, ...others] = fields.split(' ').map(Number)
    return [{ id, parent, time: others.slice(9, 13).reduce((sum, ticks) => sum + ticks) / TICKS }]
  } catch {
    // It has ended meanwhile.
    return []
  }
}

/** How many seconds a program and all that it has started have kept processors busy. Only Linux tells it. */
export function processorTime(program: number): number {
  const all = readdirSync('/proc')
    .filter(Number)
    .flatMap((name) => readProcess(Number(name)))
  const timeOf = (id: number): number =>
    all.reduce(
      (sum, one) => sum + (one.id === id ? one.time : 0) + (one.parent === id ? timeOf(one.id) : 0),
      0,
    )
  return timeOf(program)
}
