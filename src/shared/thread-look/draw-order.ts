// The order in which the stitches of one run lie over one another. A fill that is sewn over another at a new angle, as
// a cover over its under-sewing, lies wholly above it.
import { FILL_ROW_STITCHES, PARALLEL, type StitchRow } from './row-plan'

/** So many parallel rows of a fill show that a new phase has begun. */
const PHASE_ROWS = 4
const MAX_GROUPS = 48

interface Phase {
  firstStitch: number
  minX: number
  minY: number
  maxX: number
  maxY: number
  group: number
}

/** For each stitch, the number of its group: a higher one lies above. `margin` is how far thread reaches round its line. */
export function planDrawOrder(needles: Float64Array, rows: readonly StitchRow[], margin: number): Uint8Array {
  const groups = new Uint8Array(needles.length / 2)
  const starts = phaseStarts(needles, rows)
  if (starts.length === 1) return groups
  const phases = starts.map((firstStitch) => ({
    firstStitch,
    minX: Infinity,
    minY: Infinity,
    maxX: -Infinity,
    maxY: -Infinity,
    group: 0,
  }))
  const phaseAfter = (at: number) => phases[at + 1]?.firstStitch ?? needles.length / 2

  let at = 0
  for (const { first, last } of rows) {
    for (let i = first; i <= last; i++) {
      while (i >= phaseAfter(at)) at++
      grow(phases[at], needles, i - 1)
      grow(phases[at], needles, i)
    }
  }

  phases.forEach((phase, number) => {
    for (const earlier of phases.slice(0, number)) {
      if (meets(earlier, phase, margin)) phase.group = Math.max(phase.group, earlier.group + 1)
    }
    phase.group = Math.min(phase.group, MAX_GROUPS - 1)
    groups.fill(phase.group, phase.firstStitch, phaseAfter(number))
  })
  return groups
}

function phaseStarts(needles: Float64Array, rows: readonly StitchRow[]): number[] {
  const starts = [1]
  let phaseWay: Way | null = null
  let block: { way: Way; last: Way; firstStitch: number; rows: number } | null = null
  for (const { first, stitches, isFill } of rows) {
    if (!isFill || stitches < FILL_ROW_STITCHES) continue
    const way = wayOf(needles, first)
    if (block && isParallel(way, block.last)) {
      block.rows++
      block.last = way
    } else block = { way, last: way, firstStitch: first, rows: 1 }
    if (block.rows !== PHASE_ROWS || (phaseWay && isParallel(block.way, phaseWay))) continue
    phaseWay = block.way
    if (block.firstStitch > starts[starts.length - 1]) starts.push(block.firstStitch)
  }
  return starts
}

interface Way {
  x: number
  y: number
}

function wayOf(needles: Float64Array, stitch: number): Way {
  const x = needles[stitch * 2] - needles[stitch * 2 - 2]
  const y = needles[stitch * 2 + 1] - needles[stitch * 2 - 1]
  const length = Math.sqrt(x * x + y * y) || 1
  return { x: x / length, y: y / length }
}

const isParallel = (a: Way, b: Way) => Math.abs(a.x * b.x + a.y * b.y) >= PARALLEL

function grow(phase: Phase, needles: Float64Array, point: number): void {
  const x = needles[point * 2]
  const y = needles[point * 2 + 1]
  if (x < phase.minX) phase.minX = x
  if (x > phase.maxX) phase.maxX = x
  if (y < phase.minY) phase.minY = y
  if (y > phase.maxY) phase.maxY = y
}

const meets = (a: Phase, b: Phase, margin: number) =>
  a.minX - margin <= b.maxX + margin &&
  b.minX - margin <= a.maxX + margin &&
  a.minY - margin <= b.maxY + margin &&
  b.minY - margin <= a.maxY + margin
