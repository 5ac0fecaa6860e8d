// A finished embroidery as a machine sews it, whatever the format of its file: needle points in sewing order, and
// what the machine does before each of them.
import type { Box } from '../geometry/box'

/** How the needle comes to a point from the one before. The bits add up: the thread may be cut, then changed. */
export const lead = {
  sewn: 0,
  /** moved without sewing, the thread uncut */
  jump: 1,
  trim: 2,
  /** the machine waits for the user */
  stop: 4,
  threadChange: 8,
} as const

export interface MachineThread {
  /** "#rrggbb" */
  color: string
  /** The maker's name, its number for the thread, and the thread's name. */
  chart?: string
  code?: string
  name?: string
  /** Its file names no colour for it: this one only tells it from the others. */
  standsIn?: true
}

/** Positions are tenths of a millimetre from the centre of the machine's hoop, x to the right and y downward. */
export interface MachineDesign {
  count: number
  x: Int32Array
  y: Int32Array
  /** The first point has nothing before it: 0. */
  leads: Uint8Array
  /** One for each thread step: the first, and one more at each thread change. Neighbours may be the same thread. */
  threads: MachineThread[]
}

/** A part of a design that is sewn with one thread: its points `from` up to, not including, `to`. */
export interface ThreadSpan {
  thread: MachineThread
  from: number
  to: number
}

export function threadSteps({ count, leads, threads }: MachineDesign): ThreadSpan[] {
  const steps: ThreadSpan[] = []
  let from = 0
  for (let i = 1; i <= count; i++) {
    if (i < count && !(leads[i] & lead.threadChange)) continue
    steps.push({ thread: threads[steps.length], from, to: i })
    from = i
  }
  return steps
}

/** A thread that comes back counts once. */
export const colourCount = (threads: readonly MachineThread[]): number =>
  new Set(threads.map(({ color }) => color)).size

/** Cuts of the thread, those at a change of colour too. */
export const trimCount = ({ count, leads }: MachineDesign): number =>
  leads.subarray(0, count).reduce((trims, how) => trims + (how & lead.trim ? 1 : 0), 0)

/** The box round all needle points. */
export function designBox({ count, x, y }: Pick<MachineDesign, 'count' | 'x' | 'y'>): Box {
  const box = { minX: x[0], minY: y[0], maxX: x[0], maxY: y[0] }
  for (let i = 1; i < count; i++) {
    if (x[i] < box.minX) box.minX = x[i]
    else if (x[i] > box.maxX) box.maxX = x[i]
    if (y[i] < box.minY) box.minY = y[i]
    else if (y[i] > box.maxY) box.maxY = y[i]
  }
  return box
}

/**
 * The design for a format that has no code to stop. Its machines halt at a change of thread, so each stop becomes a
 * change to the same thread; a stop just before a real change is already in that one.
 */
export function stopsAsThreadChanges(design: MachineDesign): MachineDesign {
  const leads = design.leads.slice(0, design.count)
  const threads = [design.threads[0]]
  let step = 0
  for (let i = 1; i < leads.length; i++) {
    if (!(leads[i] & (lead.stop | lead.threadChange))) continue
    if (leads[i] & lead.threadChange) step++
    threads.push(design.threads[step])
    leads[i] = (leads[i] & ~lead.stop) | lead.threadChange
  }
  return { ...design, leads, threads }
}
