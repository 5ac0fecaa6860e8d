// Lips are sewn with one thread and teeth with the lightest: chosen cell by cell, a mouth would break into flecks.
import { type Lab, labDistance } from '../../../src/shared/threads/colour'
import type { SewnThread } from './chosen-threads'
import { filledFromBeside } from './lines-over-rows'
import { lipThread } from './lip-thread'
import { lightHalfLab, meanLab } from './mean-lab'
import { nearestThread } from './missed-threads'
import { mouthCells, SURE } from './mouth-cells'
import type { PhotoRows } from './photo-rows'
import type { KnownFace } from './retouched'
import { nearestToTeeth } from './teeth-thread'

const MOST = 0.5
/** Of teeth. */
const WHITE = { L: 96, a: 0, b: 3 }
/** The thread for teeth is so much lighter than that of the lips, or they stay as they are. */
const LIGHTER = 15
/** By how much that of lips may be lighter than skin. */
const LIGHTEST = 3

export interface WholeMouths {
  readonly photo: PhotoRows
  /** The cells that each thread sews. */
  readonly lips: ReadonlyMap<SewnThread, readonly number[]>
  readonly teeth: ReadonlyMap<SewnThread, readonly number[]>
}

/** Threads that sew nothing but lips or teeth. */
export interface OwnThreads {
  readonly lips?: SewnThread
  readonly teeth?: SewnThread
}

/** What their own threads are looked for by; null where there are none. */
export function mouthTones(photo: PhotoRows, mouths: PhotoRows): { lips: Lab | null; teeth: Lab | null } {
  const toneOf = (part: number, sure: number) => {
    const cells = [...photo.inside.keys()].filter(
      (cell) => photo.inside[cell] && mouths.light[cell * 3 + part] > sure,
    )
    return cells.length > 0 ? lightHalfLab(photo, cells) : null
  }
  const teeth = toneOf(1, MOST)
  return { lips: toneOf(0, SURE), teeth: teeth && cleanTeeth(teeth) }
}

/** Half as far from white as they are. */
const cleanTeeth = ({ L, a, b }: Lab): Lab => ({
  L: (L + WHITE.L) / 2,
  a: (a + WHITE.a) / 2,
  b: (b + WHITE.b) / 2,
})

/**
 * `mouths` tells how much of each cell is lips and teeth, in place of red and green; `skin`, how much is skin. `before` is the photo
 * without stronger features.
 */
export function wholeMouths(
  photo: PhotoRows,
  before: PhotoRows,
  mouths: PhotoRows,
  faces: readonly KnownFace[],
  threads: readonly SewnThread[],
  skin: Float32Array,
  own: OwnThreads = {},
): WholeMouths {
  const usual = skinThread(threads, before, skin)
  const forLips = threads.filter((thread) => thread !== usual && thread.lab.L < usual.lab.L + LIGHTEST)
  if (own.lips) forLips.push(own.lips)
  const forTeeth = own.teeth ? [...threads, own.teeth] : threads
  const [lips, teeth] = [new Map<SewnThread, readonly number[]>(), new Map<SewnThread, readonly number[]>()]
  const isOver = new Uint8Array(photo.inside.length)
  for (const face of faces) {
    const cells = mouthCells(before, mouths, face)
    const tone = cells.sure.length > 0 ? meanLab(before, cells.sure) : null
    const lip = tone && forLips.length > 0 && lipThread(forLips, tone, usual, cells.teeth.length === 0)
    if (lip) {
      lips.set(lip, [...(lips.get(lip) ?? []), ...cells.lips])
      for (const cell of [...cells.lips, ...cells.shine]) isOver[cell] = 1
    }
    if (!cells.teeth.length) continue
    const tooth = nearestToTeeth(forTeeth, cleanTeeth(lightHalfLab(before, cells.teeth)))
    if (tooth !== own.teeth && tooth.lab.L < (tone ? tone.L + LIGHTER : usual.lab.L)) continue
    teeth.set(tooth, [...(teeth.get(tooth) ?? []), ...cells.teeth])
  }
  const { light } = filledFromBeside(photo, isOver)
  for (const [thread, cells] of [...lips, ...teeth])
    for (const cell of cells) light.set(thread.light, cell * 3)
  return { photo: { ...photo, light }, lips, teeth }
}

/** Which one sews it: the lighter half tells, for the rest are shades, beards and hair. */
function skinThread(threads: readonly SewnThread[], photo: PhotoRows, skin: Float32Array): SewnThread {
  const cells = [...skin.keys()].filter((cell) => skin[cell] > MOST)
  return threads[nearestThread(threads, lightHalfLab(photo, cells), labDistance).thread]
}
