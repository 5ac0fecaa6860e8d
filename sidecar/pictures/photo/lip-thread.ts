// Which thread sews lips. A face whose lips have the thread of its skin is hardly known, nor is one with brown lips that are red.
import type { Lab } from '../../../src/shared/threads/colour'
import type { SewnThread } from './chosen-threads'
import { inPlaceOfMissed, type OwnThread } from './own-thread'
import type { PhotoRows } from './photo-rows'

/** What another colour counts against another lightness, and too much red. */
const COLOURED = 1.5
const TOO_RED = 2
/** Steps of colour from the lips to their thread. */
const MOST_OFF = 16
/** Round teeth one that is further off will do when it is so much nearer to them than the skin's, and hardly less red. */
const CLEARLY_NEARER = 0.65
const DULLER = 5
/** Lips are so many steps redder than skin. Paler ones are told by the line between them: a dull thread would make them a smudge. */
const REDDER = 4
/** What is so many steps darker than skin is a beard over them. */
const BEARD = 20
/** On darker lips the line between them is hardly seen. */
const DARK = 50

/** Another colour is worse than another lightness, and lips that are too light and red look painted. */
const fromLips = ({ lab }: SewnThread, tone: Lab): number => {
  const [lighter, redder] = [lab.L - tone.L, lab.a - tone.a]
  const light = lighter > 0 ? COLOURED * lighter : lighter
  return Math.hypot(light, (redder > 0 ? TOO_RED : COLOURED) * redder, COLOURED * (lab.b - tone.b))
}

export const nearestToLips = (threads: readonly SewnThread[], tone: Lab): SewnThread =>
  threads.reduce((best, thread) => (fromLips(thread, tone) < fromLips(best, tone) ? thread : best))

/**
 * Null when none would do. Lips may be much lighter than they are, as long as their thread is nearer to them than that of the skin;
 * closed ones without a thread are told by the line between them.
 */
export function lipThread(
  threads: readonly SewnThread[],
  tone: Lab,
  skin: SewnThread,
  isClosed: boolean,
): SewnThread | null {
  const nearest = nearestToLips(threads, tone)
  const off = fromLips(nearest, tone)
  const isRed = ({ a }: Lab) => a >= skin.lab.a + REDDER
  const toldByLine = isClosed && tone.L > Math.max(DARK, skin.lab.L - BEARD) ? skin : null
  if (off < MOST_OFF) return (!isRed(tone) && !isRed(nearest.lab) && toldByLine) || nearest
  const nearer = off / fromLips(skin, tone)
  if (isRed(nearest.lab) && nearest.lab.L > tone.L && nearer < 1) return nearest
  const isDull = nearest.lab.a < skin.lab.a - DULLER
  return isClosed || isDull || nearer > CLEARLY_NEARER ? toldByLine : nearest
}

/** Steps of colour from lips to a thread that will do, and to one that is taken for them alone. */
const WILL_DO = 14
const NEAR = 9
/** How much another one may be missed for it, in steps of colour over the whole photo. */
const MISSED = 0.5

/** A thread for lips alone in place of the one that is missed least, when none comes near to them; or else null. */
export function ownLipThread(
  threads: readonly SewnThread[],
  free: readonly SewnThread[],
  photo: PhotoRows,
  lips: Lab,
  counts: Float32Array,
  kept: ReadonlySet<SewnThread>,
): OwnThread | null {
  if (fromLips(nearestToLips(threads, lips), lips) < WILL_DO) return null
  const thread = nearestToLips(free, lips)
  return fromLips(thread, lips) < NEAR ? inPlaceOfMissed(thread, threads, photo, counts, MISSED, kept) : null
}
