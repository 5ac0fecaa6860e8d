// How each stitch of an object lies on the cloth. Worked out once; a picture at any zoom is painted from it.
import { planDrawOrder } from './draw-order'
import { hash01, spatialNoise } from './noise'
import { planOutline } from './row-ends'
import { planRows, type ThreadRow } from './row-plan'
import { JUMP_BREAK, type ThreadRun } from './thread-run'

/** The numbers kept for a stitch, one after another in one array. Lengths are document units. */
export const STITCH = {
  /** Where it begins, which way it runs, and how long it is. */
  x: 0,
  y: 1,
  wayX: 2,
  wayY: 3,
  length: 4,
  radius: 5,
  /** Thread of a higher layer lies over thread of a lower one. */
  layer: 6,
  /** How high its middle stands above its ends. */
  arch: 7,
  /** How far the ends run aslant, for each unit to the right of the stitch. */
  startSlant: 8,
  endSlant: 9,
  /** 1 for the long free stitches of a satin, 0 for those of a fill, which lie in the cloth. */
  isFree: 10,
  /** Darker or brighter than its neighbours, and how far round its plies begin. */
  tone: 11,
  turn: 12,
  /** The needle point that it leads to, counted through the whole object. */
  needle: 13,
  fields: 14,
} as const

export interface LaidThread {
  readonly stitches: Float32Array
  readonly layers: number
}

/** Thread is never quite straight, nor quite like its neighbour. */
const JITTER = 0.16
const TONE = 0.16
const MOTTLE = 0.08
/** How far a stitch that is cut along the outline may reach beyond its end, in thread widths. */
const MOST_SLANT = 2.5
const MOST_FOAM = 6
/** Thread is soft: it spreads where it lies, most of all in the flat rows of a fill. */
const SPREAD = { free: 1.07, fill: 1.22 }

export function layThread(runs: readonly ThreadRun[]): LaidThread {
  const stitches = new Float32Array(
    runs.reduce((sum, { needles }) => sum + needles.length / 2 - 1, 0) * STITCH.fields,
  )
  let at = 0
  let layers = 0
  for (const run of runs) {
    const { needles, width } = run
    const rows = planRows(needles)
    const ends = planOutline(needles, rows)
    const groups = planDrawOrder(needles, rows, width * MOST_SLANT)
    let top = 0
    for (const row of rows) {
      const slants = ends.get(row)
      for (let i = row.first; i <= row.last; i++) {
        const isLaid = layStitch(stitches, at, run, row, i)
        if (!isLaid) continue
        stitches[at + STITCH.layer] = layers + groups[i]
        if (slants && i === row.first) stitches[at + STITCH.startSlant] = held(slants.start)
        if (slants && i === row.last) stitches[at + STITCH.endSlant] = held(slants.end)
        top = Math.max(top, groups[i])
        at += STITCH.fields
      }
    }
    layers += top + 1
  }
  return { stitches: stitches.slice(0, at), layers }
}

const held = (slant: number) => Math.min(MOST_SLANT, Math.max(-MOST_SLANT, slant))

function layStitch(stitches: Float32Array, at: number, run: ThreadRun, row: ThreadRow, i: number): boolean {
  const { needles, width, foamMm, first } = run
  const fromX = needles[i * 2 - 2]
  const fromY = needles[i * 2 - 1]
  const dx = needles[i * 2] - fromX
  const dy = needles[i * 2 + 1] - fromY
  const length = Math.sqrt(dx * dx + dy * dy)
  if (length < 1e-6 || length > JUMP_BREAK) return false
  const wayX = dx / length
  const wayY = dy / length
  const aside = (hash01(11 * i + 3) - 0.5) * JITTER * width

  stitches[at + STITCH.x] = fromX - wayY * aside
  stitches[at + STITCH.y] = fromY + wayX * aside
  stitches[at + STITCH.wayX] = wayX
  stitches[at + STITCH.wayY] = wayY
  stitches[at + STITCH.length] = length
  stitches[at + STITCH.radius] = (width / 2) * (row.isFill ? SPREAD.fill : SPREAD.free)
  const foam = Math.min(foamMm, MOST_FOAM) * 1.5 * Math.min(1, length / 30)
  stitches[at + STITCH.arch] = row.isFill ? Math.min(0.03 * length, 0.7) : Math.min(0.12 * length, 7) + foam
  stitches[at + STITCH.isFree] = row.isFill ? 0 : 1
  stitches[at + STITCH.tone] =
    (hash01(row.first) - 0.5) * TONE + spatialNoise(fromX + dx / 2, fromY + dy / 2) * MOTTLE
  stitches[at + STITCH.turn] = hash01(7 * i + 1)
  stitches[at + STITCH.needle] = first + i
  return true
}
