// Small parts of a face that matter get a thread of their own in place of one that others can stand in for.
import { labDistance } from '../../../src/shared/threads/colour'
import type { SewnThread } from './chosen-threads'
import { labOfLight } from './lab-of-light'
import { missedThreads } from './missed-threads'
import type { PhotoRows } from './photo-rows'

/** One cell of so many tells. */
const LOOKED_AT = 5
/** What each step in a face adds. */
const IN_FACES = 0.2

export interface OwnThread {
  readonly thread: SewnThread
  /** It takes the place of this one. */
  readonly missed: SewnThread
}

/**
 * Null when all others are locked, `kept` or missed by more than `most`, in steps of colour over the whole photo. `faces` tells how
 * much each cell counts as part of one.
 */
export function inPlaceOfMissed(
  thread: SewnThread,
  threads: readonly SewnThread[],
  { inside, light }: PhotoRows,
  faces: Float32Array,
  most: number,
  kept?: ReadonlySet<SewnThread>,
): OwnThread | null {
  const cells = [...inside.keys()].filter((cell) => cell % LOOKED_AT === 0 && inside[cell])
  const colours = cells.map((cell) => labOfLight(light[cell * 3], light[cell * 3 + 1], light[cell * 3 + 2]))
  const missedWhere = (counts: (cell: number) => number) =>
    missedThreads(
      threads,
      colours.map((lab, i) => ({ lab, counts: counts(cells[i]) })),
      labDistance,
    )
  const [everywhere, inFaces] = [
    missedWhere((cell) => Math.max(1, faces[cell])),
    missedWhere((cell) => faces[cell]),
  ]
  const missed = everywhere.map((by, i) => by + IN_FACES * inFaces[i])
  const steps = threads.map((one, i) => (one.isLocked || kept?.has(one) ? Infinity : missed[i]))
  const least = Math.min(...steps)
  return least < most ? { thread, missed: threads[steps.indexOf(least)] } : null
}
