// Teeth are too small to get a thread by their size, and a smile without them is a grimace.
import type { SewnThread } from './chosen-threads'
import { inPlaceOfMissed, type OwnThread } from './own-thread'
import type { PhotoRows } from './photo-rows'

type Lab = SewnThread['lab']

/** Teeth may be whiter than they are, but not darker, redder or bluer: what each step counts. */
const WHITER = 0.5
const DARKER = 1.5
const REDDER = 2
const YELLOWER = 1.5
const BLUE = 3.5
/** A thread that is so near to them sews them. */
const NEAR = 13
/** How much another one may be missed for it, in steps of colour over the whole photo. */
const MISSED = 0.9

const fromTeeth = ({ lab: { L, a, b } }: SewnThread, teeth: Lab) =>
  Math.hypot(
    (L > teeth.L ? WHITER : DARKER) * (L - teeth.L),
    (a > teeth.a ? REDDER : WHITER) * (a - teeth.a),
    (b > teeth.b ? YELLOWER : WHITER) * (b - teeth.b) + BLUE * Math.min(0, b),
  )

export const nearestToTeeth = (threads: readonly SewnThread[], teeth: Lab): SewnThread =>
  threads.reduce((best, one) => (fromTeeth(one, teeth) < fromTeeth(best, teeth) ? one : best))

/** How far they are from the nearest thread. */
export const teethOff = (threads: readonly SewnThread[], teeth: Lab): number =>
  fromTeeth(nearestToTeeth(threads, teeth), teeth)

/**
 * A thread for teeth alone in place of the one that is missed least, when none is near to them; or else null. One of `free` may
 * be taken if it is, and none that is `kept`. `counts` tells how much each cell does.
 */
export function teethThread(
  threads: readonly SewnThread[],
  free: readonly SewnThread[],
  photo: PhotoRows,
  teeth: Lab,
  counts: Float32Array,
  kept?: ReadonlySet<SewnThread>,
): OwnThread | null {
  if (teethOff(threads, teeth) < NEAR) return null
  const thread = nearestToTeeth(free, teeth)
  return fromTeeth(thread, teeth) < NEAR
    ? inPlaceOfMissed(thread, threads, photo, counts, MISSED, kept)
    : null
}
