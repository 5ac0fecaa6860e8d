// Lips and teeth are too small to get a thread by their size. When none comes near to them, they get one that sews nothing else.
import type { SewnThread } from './chosen-threads'
import { nearestToLips, ownLipThread } from './lip-thread'
import type { PhotoRows } from './photo-rows'
import { nearestToTeeth, teethOff, teethThread } from './teeth-thread'
import { mouthTones, type OwnThreads } from './whole-mouths'

/** Teeth that are further from all threads are lost: white ones are worth more than red lips. */
const LOST = 20

export interface MouthThreads {
  readonly own: OwnThreads
  /** The threads in whose place they come. */
  readonly missed: ReadonlySet<SewnThread>
}

/**
 * `mouths` tells how much of each cell is lips and teeth, in place of red and green, and `counts` how much each cell does. Threads
 * that are `kept` stay.
 */
export function mouthThreads(
  threads: readonly SewnThread[],
  free: readonly SewnThread[],
  photo: PhotoRows,
  mouths: PhotoRows,
  counts: Float32Array,
  kept: readonly SewnThread[],
): MouthThreads {
  const tones = mouthTones(photo, mouths)
  const forTeeth = tones.teeth ? [nearestToTeeth(threads, tones.teeth)] : []
  const lips =
    tones.lips && ownLipThread(threads, free, photo, tones.lips, counts, new Set([...kept, ...forTeeth]))
  const others = threads.filter((thread) => thread !== lips?.missed)
  const forLips = tones.lips && !lips ? [nearestToLips(threads, tones.lips)] : []
  const ownTeeth = (stay: readonly SewnThread[]) =>
    tones.teeth && teethThread(others, free, photo, tones.teeth, counts, new Set([...kept, ...stay]))
  const isLost = tones.teeth !== null && teethOff(others, tones.teeth) > LOST
  const teeth = ownTeeth(forLips) ?? (isLost ? ownTeeth([]) : null)
  return {
    own: { lips: lips?.thread, teeth: teeth?.thread },
    missed: new Set([lips, teeth].flatMap((own) => (own ? [own.missed] : []))),
  }
}
