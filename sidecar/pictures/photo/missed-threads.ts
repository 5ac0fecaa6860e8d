import type { Lab } from '../../../src/shared/threads/colour'
import type { SewnThread } from './chosen-threads'

/** A colour of the photo, and how much it counts. */
export interface SeenColour {
  readonly lab: Lab
  readonly counts: number
}

/** By how much more these colours would be off without each thread, as a mean. */
export function missedThreads(
  threads: readonly SewnThread[],
  colours: readonly SeenColour[],
  distance: (one: Lab, other: Lab) => number,
): number[] {
  const missed = threads.map(() => 0)
  let all = 0
  for (const { lab, counts } of colours) {
    const { thread, off, next } = nearestThread(threads, lab, distance)
    missed[thread] += counts * (next - off)
    all += counts
  }
  return missed.map((steps) => steps / (all || 1))
}

/** The thread that comes nearest, how far it is off, and how far the next one. */
export function nearestThread(
  threads: readonly SewnThread[],
  lab: Lab,
  distance: (one: Lab, other: Lab) => number,
): { readonly thread: number; readonly off: number; readonly next: number } {
  let [thread, off, next] = [-1, Infinity, Infinity]
  threads.forEach((one, i) => {
    const by = distance(one.lab, lab)
    if (by < off) [thread, off, next] = [i, by, off]
    else if (by < next) next = by
  })
  return { thread, off, next }
}
