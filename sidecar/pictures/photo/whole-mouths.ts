// Lips are sewn with one thread and teeth with the lightest: chosen cell by cell, a mouth would break into flecks.
import type { SewnThread } from './chosen-threads'
import { partCells } from './face-areas'
import { labOfLight } from './lab-of-light'
import type { PhotoRows } from './photo-rows'
import type { KnownFace } from './retouched'
import { nearestToTeeth } from './teeth-thread'

/** So much of a cell is lips or teeth, and so much of that teeth: they are small, and it is what one looks at. */
const MOST = 0.5
const TEETH = 0.3
/** The tone of lips is told where so much is lips. */
const SURE = 0.8
/** What is so many steps darker than lips lies between them. */
const DARK = 12
/** Shining places and edges that are up to so wide, in millimetres along and across the rows, belong to what lies round them. */
const GAP_MM = [1.2, 1]
/** Upper and lower teeth that are so near, in heights of a face, almost meet. */
const ALMOST_MEET = 0.035
/** Teeth are one area; smaller ones beside it, in shares of it, shine on lips. */
const SMALL = 0.4
/** Of teeth. */
const WHITE = { L: 96, a: 0, b: 3 }
/** What another colour counts against another lightness, and too much red. */
const COLOURED = 1.5
const TOO_RED = 2
/** The thread for teeth is so much lighter than that of the lips, or they stay as they are. */
const LIGHTER = 15
/** Steps of colour from the lips to their thread, and by how much they may be lighter than skin. */
const MOST_OFF = 16
const LIGHTEST = 3
/** Lips are so many steps redder than skin. Paler ones are told by the line between them: a dull thread would make them a smudge. */
const REDDER = 4
/** What is so many steps darker than skin is a beard over them. */
const BEARD = 20

type Lab = SewnThread['lab']
const [NONE, LIP, TOOTH_CELL] = [0, 1, 2]

export interface WholeMouths {
  readonly photo: PhotoRows
  /** 1 for each cell that is teeth. */
  readonly teeth: Uint8Array
  /** What lips and teeth are sewn with. */
  readonly threads: ReadonlySet<SewnThread>
}

/** The mean colour of what is teeth for sure; null when there are none. */
export function teethTone(photo: PhotoRows, mouths: PhotoRows): Lab | null {
  const teeth = [...photo.inside.keys()].filter(
    (cell) => photo.inside[cell] && mouths.light[cell * 3 + 1] > MOST,
  )
  return teeth.length ? cleanTeeth(meanLab(photo, teeth)) : null
}

/** Half as far from white as they are. */
const cleanTeeth = ({ L, a, b }: Lab): Lab => ({
  L: (L + WHITE.L) / 2,
  a: (a + WHITE.a) / 2,
  b: (b + WHITE.b) / 2,
})

/**
 * `mouths` tells how much of each cell is lips and teeth, in place of red and green; `skin`, how much is skin. `before` is the photo
 * without stronger features. Teeth may have a thread of their own that isn't among the `threads`.
 */
export function wholeMouths(
  photo: PhotoRows,
  before: PhotoRows,
  mouths: PhotoRows,
  faces: readonly KnownFace[],
  threads: readonly SewnThread[],
  skin: Float32Array,
  hasOwn = false,
): WholeMouths {
  const light = Float32Array.from(photo.light)
  const skinCells = [...skin.keys()].filter((cell) => skin[cell] > MOST)
  const usual = nearestThread(threads, meanLab(before, skinCells))
  const forLips = threads.filter((thread) => thread !== usual && thread.lab.L < usual.lab.L + LIGHTEST)
  const teeth = new Uint8Array(photo.inside.length)
  const sewn = new Set<SewnThread>()
  const sew = (thread: SewnThread, cells: readonly number[]) => {
    sewn.add(thread)
    for (const cell of cells) light.set(thread.light, cell * 3)
  }
  for (const face of faces) {
    const kinds = mouthCells(before, mouths, face)
    const of = (kind: number) => [...kinds.keys()].filter((cell) => kinds[cell] === kind)
    const told = of(LIP).filter((cell) => mouths.light[cell * 3] > SURE)
    const tone = meanLab(before, told)
    const shown = of(TOOTH_CELL)
    if (told.length > 0 && forLips.length > 0) {
      const lip = lipThread(forLips, tone, usual, shown.length === 0)
      if (lip) sew(lip, of(LIP))
    }
    if (!shown.length) continue
    const tooth = nearestToTeeth(threads, cleanTeeth(meanLab(before, shown)))
    if (!hasOwn && tooth.lab.L < (told.length > 0 ? tone.L + LIGHTER : usual.lab.L)) continue
    sew(tooth, shown)
    for (const cell of shown) teeth[cell] = 1
  }
  return { photo: { ...photo, light }, teeth, threads: sewn }
}

/**
 * Null when none would do. Lips may be much lighter than they are, as long as their thread is nearer to them than that of the skin;
 * closed ones without a thread are told by the line between them.
 */
function lipThread(
  threads: readonly SewnThread[],
  tone: Lab,
  skin: SewnThread,
  isClosed: boolean,
): SewnThread | null {
  const nearest = threads.reduce((best, thread) =>
    fromLips(thread, tone) < fromLips(best, tone) ? thread : best,
  )
  const off = fromLips(nearest, tone)
  const isRed = ({ a }: Lab) => a >= skin.lab.a + REDDER
  const toldByLine = isClosed && tone.L > skin.lab.L - BEARD ? skin : null
  if (off < MOST_OFF) return (!isRed(tone) && !isRed(nearest.lab) && toldByLine) || nearest
  return isRed(nearest.lab) && nearest.lab.L > tone.L && off < fromLips(skin, tone) ? nearest : toldByLine
}

/** Which cells are lips and which are teeth. */
function mouthCells(photo: PhotoRows, mouths: PhotoRows, face: KnownFace): Uint8Array {
  const near = partCells(photo, [face], 'lips')
  const kinds = Uint8Array.from(near, (share, cell) => {
    const [lip, tooth] = mouths.light.subarray(cell * 3)
    if (share === 0 || !photo.inside[cell] || lip + tooth < MOST) return NONE
    return tooth > TEETH * (lip + tooth) ? TOOTH_CELL : LIP
  })
  fillTeeth(kinds, 1, Math.round(GAP_MM[0] / photo.cellMm))
  fillTeeth(kinds, photo.columns, Math.round((ALMOST_MEET * face.height) / photo.rowMm))
  onlyLargest(kinds, photo.columns)
  const lips = [...kinds.keys()].filter((cell) => kinds[cell] === LIP)
  if (!lips.length) return kinds
  return withoutGaps(photo, kinds, near, meanLab(photo, lips).L - DARK)
}

/** What lies between two cells of a mouth belongs to it, unless it is darker than that. */
function withoutGaps(photo: PhotoRows, kinds: Uint8Array, near: Float32Array, darkest: number): Uint8Array {
  const { columns, cellMm, rowMm, inside } = photo
  const firstBeside = (cell: number, step: number, reach: number) => {
    for (let i = 1; i <= reach; i++) if (kinds[cell + i * step]) return kinds[cell + i * step]
    return NONE
  }
  const ways = [
    [1, Math.round(GAP_MM[0] / cellMm)],
    [columns, Math.round(GAP_MM[1] / rowMm)],
  ]
  return kinds.map((kind, cell) => {
    if (kind !== NONE || near[cell] === 0 || !inside[cell] || meanLab(photo, [cell]).L < darkest) return kind
    const between = ways.map(([step, reach]) => {
      const [one, other] = [firstBeside(cell, -step, reach), firstBeside(cell, step, reach)]
      return one && other ? Math.min(one, other) : NONE
    })
    return Math.max(...between)
  })
}

/** Teeth have no gaps, and upper and lower ones that almost meet are one area. `step` leads from each cell to the one beside it. */
function fillTeeth(kinds: Uint8Array, step: number, reach: number): void {
  for (let first = 0; first < step; first++) {
    let last = -Infinity
    for (let cell = first; cell < kinds.length; cell += step) {
      if (kinds[cell] !== TOOTH_CELL) continue
      if (cell - last <= reach * step) for (let gap = last; gap < cell; gap += step) kinds[gap] = TOOTH_CELL
      last = cell
    }
  }
}

/** Other areas of teeth become lips. */
function onlyLargest(kinds: Uint8Array, columns: number): void {
  const isSeen = new Uint8Array(kinds.length)
  const areas: number[][] = []
  kinds.forEach((kind, first) => {
    if (kind !== TOOTH_CELL || isSeen[first]) return
    const area = [first]
    isSeen[first] = 1
    for (const cell of area) {
      const below = [cell - columns, cell + columns].flatMap((beside) => [beside - 1, beside, beside + 1])
      for (const beside of [cell - 1, cell + 1, ...below]) {
        if (kinds[beside] !== TOOTH_CELL || isSeen[beside]) continue
        isSeen[beside] = 1
        area.push(beside)
      }
    }
    areas.push(area)
  })
  const largest = Math.max(...areas.map(({ length }) => length))
  for (const area of areas) if (area.length < SMALL * largest) for (const cell of area) kinds[cell] = LIP
}

const distance = (one: Lab, other: Lab) => Math.hypot(one.L - other.L, one.a - other.a, one.b - other.b)
/** Another colour is worse than another lightness, and lips that are too light and red look painted. */
const fromLips = ({ lab }: SewnThread, tone: Lab) => {
  const [lighter, redder] = [lab.L - tone.L, lab.a - tone.a]
  const light = lighter > 0 ? COLOURED * lighter : lighter
  return Math.hypot(light, (redder > 0 ? TOO_RED : COLOURED) * redder, COLOURED * (lab.b - tone.b))
}
const nearestThread = (threads: readonly SewnThread[], tone: Lab): SewnThread =>
  threads.reduce((best, thread) => (distance(thread.lab, tone) < distance(best.lab, tone) ? thread : best))

function meanLab({ light }: PhotoRows, cells: readonly number[]): Lab {
  const sum: [number, number, number] = [0, 0, 0]
  for (const cell of cells) {
    for (let channel = 0; channel < 3; channel++) sum[channel] += light[cell * 3 + channel] / cells.length
  }
  return labOfLight(...sum)
}
