// Shades beside a nose are small and soft. Sewn with a thread that is much darker or greyer than they are, they look like smudges: they
// take one that lies nearer to the skin round them. What is as dark as its thread stays, for a nose is known by it.
import { type Lab, labDistance } from '../../../src/shared/threads/colour'
import { connectedParts } from '../connected-parts'
import type { SewnThread } from './chosen-threads'
import { faceAreas, partCells } from './face-areas'
import { labsOfLight } from './lab-of-light'
import { meanOfLabs } from './mean-lab'
import { nearestThread } from './missed-threads'
import { NO_THREAD, type PhotoRows } from './photo-rows'
import type { KnownFace } from './retouched'

/** So many steps from the thread that most of the skin has, another one is no usual shade of it. */
const STRANGE = 29
/** The least and the most that a smudge covers, in squares of a face's size: smaller ones draw the nose. */
const AREA = [0.015, 0.2]
/** So much of it lies beside the nose. */
const BESIDE = 0.6
/** By how many steps it's lighter in the photo than its thread. */
const LIGHTER = 4
/** Its colour differs from the skin round it by at most so many steps: red cheeks and glasses are no shades. */
const COLOURED = 9
/** How far soft edges take it towards the skin round it; nostrils go half as far. */
const SOFT = 0.5
/** The other thread is off by at most so much of what its own is. */
const NEARER = 0.65

export function withoutSmudges(
  labels: Uint8Array,
  photo: PhotoRows,
  faces: readonly KnownFace[],
  threads: readonly SewnThread[],
): void {
  const labs = labsOfLight(photo.light)
  for (const face of faces) {
    if (!face.parts) continue
    const area = faceAreas(face.parts).size ** 2 / (photo.cellMm * photo.rowMm)
    const beside = partCells(photo, [face], 'besideNose')
    const nostrils = partCells(photo, [face], 'nostrils')
    const features = partCells(photo, [face], 'eyes', 'brows', 'lips')
    lightenSmudges(labels, photo.columns, labs, { area, beside, nostrils, features }, threads)
  }
}

interface FaceCells {
  /** In cells, of a square as wide as the face's size. */
  readonly area: number
  /** How much of each cell is which part. */
  readonly beside: Float32Array
  readonly nostrils: Float32Array
  readonly features: Float32Array
}

function lightenSmudges(
  labels: Uint8Array,
  columns: number,
  labs: readonly Lab[],
  { area, beside, nostrils, features }: FaceCells,
  threads: readonly SewnThread[],
): void {
  const sewn = (cell: number) => threads[labels[cell]].lab
  const isSkin = (cell: number) => features[cell] === 0 && labels[cell] !== NO_THREAD
  const isStrange = strangeThreads(labels, beside, threads)
  const strange = labels.map((label, cell) => Number(isSkin(cell) && isStrange[label]))
  for (const cells of patches(columns, strange, AREA[0] * area, AREA[1] * area)) {
    if (shareOf(beside, cells) < BESIDE) continue
    const round = cells
      .flatMap((cell) => [cell - 1, cell + 1, cell - columns, cell + columns])
      .filter((cell) => isSkin(cell) && !strange[cell])
    const [own, shade, skin] = [cells.map(sewn), cells.map((cell) => labs[cell]), round.map(sewn)].map(
      meanOfLabs,
    )
    if (!round.length || shade.L < own.L + LIGHTER) continue
    if (Math.hypot(shade.a - skin.a, shade.b - skin.b) > COLOURED) continue
    const seen = mixed(shade, skin, SOFT * (1 - shareOf(nostrils, cells) / 2))
    const { thread, off } = nearestThread(threads, seen, labDistance)
    if (threads[thread].lab.L <= own.L || off > NEARER * labDistance(own, seen)) continue
    for (const cell of cells) labels[cell] = thread
  }
}

const mixed = (one: Lab, other: Lab, share: number): Lab => ({
  L: one.L + share * (other.L - one.L),
  a: one.a + share * (other.a - one.a),
  b: one.b + share * (other.b - one.b),
})

/** Whether each thread is much darker or greyer than the one that most of the skin has. */
function strangeThreads(
  labels: Uint8Array,
  skin: Float32Array,
  threads: readonly SewnThread[],
): readonly boolean[] {
  const counts = threads.map(() => 0)
  labels.forEach((label, cell) => {
    if (label !== NO_THREAD) counts[label] += skin[cell]
  })
  const usual = threads[counts.indexOf(Math.max(...counts))].lab
  return threads.map(({ lab }) => lab.L < usual.L && labDistance(lab, usual) >= STRANGE)
}

/** The cells of each connected part of what is marked. */
function patches(columns: number, marked: Uint8Array, least: number, most: number): number[][] {
  const { parts, sizes } = connectedParts(columns, marked)
  const cells = new Map<number, number[]>()
  for (const [cell, part] of parts.entries()) {
    if (!marked[cell] || sizes[part] < least || sizes[part] > most) continue
    const own = cells.get(part)
    if (own) own.push(cell)
    else cells.set(part, [cell])
  }
  return [...cells.values()]
}

const shareOf = (part: Float32Array, cells: readonly number[]) =>
  cells.reduce((sum, cell) => sum + part[cell], 0) / cells.length
