// Teeth are too small to get a thread by their size, and a smile without them is a grimace.
import { labDistance } from '../../../src/shared/threads/colour'
import type { SewnThread } from './chosen-threads'
import { labOfLight } from './lab-of-light'
import { missedThreads } from './missed-threads'
import type { PhotoRows } from './photo-rows'

type Lab = SewnThread['lab']

/** Teeth may be whiter than they are, but not darker, redder or bluer: what each step counts. */
const WHITER = 0.5
const DARKER = 1.5
const REDDER = 2
const YELLOWER = 1.5
const BLUE = 3.5
/** A thread that is so near to them sews them. */
const NEAR = 20
/** How much another thread may be missed for it, in steps of colour over the whole photo. One cell of so many tells. */
const MISSED = 0.5
const LOOKED_AT = 5

const fromTeeth = ({ lab: { L, a, b } }: SewnThread, teeth: Lab) =>
  Math.hypot(
    (L > teeth.L ? WHITER : DARKER) * (L - teeth.L),
    (a > teeth.a ? REDDER : WHITER) * (a - teeth.a),
    (b > teeth.b ? YELLOWER : WHITER) * (b - teeth.b) + BLUE * Math.min(0, b),
  )

export const nearestToTeeth = (threads: readonly SewnThread[], teeth: Lab): SewnThread =>
  threads.reduce((best, one) => (fromTeeth(one, teeth) < fromTeeth(best, teeth) ? one : best))

export interface TeethThread {
  readonly thread: SewnThread
  /** It takes the place of this one. */
  readonly missed: SewnThread
}

/**
 * A thread for teeth alone in place of the one that is missed least, when none is near to them; or else null. One of `free` may
 * be taken if it is, and `counts` tells how much each cell does.
 */
export function teethThread(
  threads: readonly SewnThread[],
  free: readonly SewnThread[],
  { inside, light }: PhotoRows,
  teeth: Lab,
  counts: Float32Array,
): TeethThread | null {
  if (fromTeeth(nearestToTeeth(threads, teeth), teeth) < NEAR) return null
  const thread = nearestToTeeth(free, teeth)
  if (fromTeeth(thread, teeth) >= NEAR) return null
  const colours = [...inside.keys()]
    .filter((cell) => cell % LOOKED_AT === 0 && inside[cell])
    .map((cell) => ({
      lab: labOfLight(light[cell * 3], light[cell * 3 + 1], light[cell * 3 + 2]),
      counts: Math.max(1, counts[cell]),
    }))
  const missed = missedThreads(threads, colours, labDistance)
  const steps = threads.map(({ isLocked }, i) => (isLocked ? Infinity : missed[i]))
  const least = Math.min(...steps)
  if (!(least < MISSED)) return null
  return { thread, missed: threads[steps.indexOf(least)] }
}
