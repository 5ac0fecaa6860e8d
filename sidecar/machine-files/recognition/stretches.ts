import { radians } from '../../../src/shared/geometry/angle'
import { pointDistance } from '../../../src/shared/geometry/point'
import { lead, type MachineDesign } from '../../../src/shared/machine-files/machine-design'
import { lieAlike, lieOf, lieOfPairs, type Surface } from './lie'
import { type Row, rowMiddle, rowsOf } from './rows'
import { satinRows } from './satin-rows'

/** A part of an unbroken run that is sewn in one manner; it begins where the one before it ended. */
interface Part {
  from: number
  /** Its last needle point. */
  to: number
}

export interface RunningStretch extends Part {
  kind: 'running'
}

/** Its rows are without the short stitches between them. */
export interface SurfaceStretch extends Part, Surface {
  kind: 'satin' | 'fill'
}

export type Stretch = RunningStretch | SurfaceStretch

/** Fewer rows than this are no surface. */
const FEWEST_ROWS = 5
/** Between two rows there may be a stitch along the edge, up to this long. */
const LONGEST_TURN = 12
/** Rows lie at most so far apart. */
const WIDEST_PITCH = 30
/** Rows that come back this far over earlier ones begin another layer. */
const BACK = 10
/** A distance that changes by this factor from one row to the next belongs to another surface. */
const UNEVEN = 2.5
/**
 * Rows that hardly get on are one line, sewn to and fro: files keep places to the tenth of a millimetre. Those of a satin lie
 * closer together where they cross its column aslant.
 */
const LEAST_PITCH = { fill: 1, satin: 0.6 }
/** The needle points of a level row lie at most so far beside one another, for the same reason. */
const LEVEL = 1.2

/** The rows of a straight surface lie this evenly. */
const PARALLEL = 0.97
/** A satin stitch is split from this length on. */
const SPLIT_SATIN = 62
/** Rows that turn away from a fill, by more than so many degrees in the middle of so many rows, are a satin that follows it. */
const TURNED = 15
const TURNED_ROWS = 8
/** A band has gone round when it was so many widths away and its middle is back at its start, to this share of them. */
const AWAY = 2
const BACK_AT_START = 0.2
/** What follows a round is another when it has this share of its rows. */
const LEAST_ROUND = 0.4

export function stretchesOf(design: MachineDesign, from: number, to: number): Stretch[] {
  const surfaces = surfacesIn(design, from, to)
  // Where a fill is so narrow that one stitch makes a row, it only looks like a satin.
  const fills = surfaces.filter(({ kind }) => kind === 'fill')
  for (const surface of surfaces) {
    const straight = surface.kind === 'satin' && lieOfPairs(surface.rows).evenness > PARALLEL
    if (straight && fills.some((fill) => lieAlike(fill, surface))) surface.kind = 'fill'
  }
  return withRunning(surfaces, from, to - 1)
}

/** The surfaces, and what is sewn before, between and after them. */
export function withRunning(surfaces: readonly SurfaceStretch[], from: number, to: number): Stretch[] {
  const stretches: Stretch[] = []
  let done = from
  for (const surface of surfaces) {
    if (surface.from > done) stretches.push({ kind: 'running', from: done, to: surface.from })
    stretches.push(surface)
    done = surface.to
  }
  if (done < to || !stretches.length) stretches.push({ kind: 'running', from: done, to })
  return stretches
}

/** Rows side by side in an unbroken run of stitches, from the needle point `from` up to, not including, `to`. */
export function surfacesIn(
  design: MachineDesign,
  from: number,
  to: number,
  fewestRows = FEWEST_ROWS,
): SurfaceStretch[] {
  const rows = rowsOf(design, from, to)
  const surfaces: SurfaceStretch[] = []
  for (let first = 0; first < rows.length; ) {
    const side = inOneRound(design, inOneManner(sideBySide(design, rows, first)))
    const surface = side.length >= fewestRows ? surfaceOf(design, side, fewestRows) : null
    if (!surface) {
      first += side.length >= fewestRows ? side.length : 1
      continue
    }
    surfaces.push(surface)
    while (first < rows.length && rows[first].from < surface.to) first++
  }
  return surfaces
}

/** The rows from `first` on that are sewn to and fro beside one another, in one layer and evenly spaced. */
function sideBySide(design: MachineDesign, rows: Row[], first: number): Row[] {
  const side = [rows[first]]
  let reached = 0
  let farthest = 0
  let atFarthest = 1
  let usual = 0
  for (let next = first + 1; next < rows.length; next++) {
    const row = side[side.length - 1]
    let step = stepAcross(design, row, rows[next])
    if (step === null && rows[next].length <= LONGEST_TURN && next + 1 < rows.length) {
      step = stepAcross(design, row, rows[++next])
    }
    if (step === null) break
    const size = Math.abs(step)
    if (side.length > 1 && (size > UNEVEN * usual + 3 || usual > UNEVEN * size + 3)) break
    usual += (size - usual) / Math.min(side.length, 5)
    // Seen from every other row the same way round, all steps of a layer go to one side.
    reached += side.length % 2 ? step : -step
    side.push(rows[next])
    if (Math.abs(reached) >= Math.abs(farthest)) {
      farthest = reached
      atFarthest = side.length
    } else if (Math.abs(farthest - reached) > BACK || side.length - atFarthest > BACK) break
  }
  return side.slice(0, atFarthest)
}

/** How far the next row lies to the side of this one; null when it doesn't run back beside it. */
function stepAcross({ x, y }: MachineDesign, row: Row, next: Row): number | null {
  const shorter = Math.min(row.length, next.length)
  const longer = Math.max(row.length, next.length)
  if (longer > 3 * shorter + WIDEST_PITCH) return null
  if (row.alongX * next.alongX + row.alongY * next.alongY > -0.5) return null
  const dx = (x[next.from] + x[next.to] - x[row.from] - x[row.to]) / 2
  const dy = (y[next.from] + y[next.to] - y[row.from] - y[row.to]) / 2
  const across = row.alongX * dy - row.alongY * dx
  const along = row.alongX * dx + row.alongY * dy
  const beside = Math.abs(along) <= longer / 2 + LONGEST_TURN
  return beside && Math.abs(across) <= WIDEST_PITCH ? across : null
}

function surfaceOf(design: MachineDesign, side: Row[], fewestRows: number): SurfaceStretch | null {
  const kind = isFill(side) ? 'fill' : 'satin'
  const rows = kind === 'satin' ? satinRows(design, side) : side
  if (rows.length < fewestRows) return null
  const [first, last] = [rows[0], rows[rows.length - 1]]
  const steps = rows.slice(1).map((row, i) => Math.abs(stepAcross(design, rows[i], row) ?? 0))
  const pitch = kind === 'fill' ? (pitchOfTwo(design, rows) ?? mean(inTheMiddle(steps))) : mean(steps)
  if (pitch < LEAST_PITCH[kind]) return null
  return {
    kind,
    from: first.from,
    to: last.to,
    rows,
    pitch,
    lie: lieOf(rows),
  }
}

/**
 * Two level rows that meet in one needle point, halfway between them, seem half as far apart as they are. The points within
 * them say how far that is; null for all other rows.
 */
function pitchOfTwo({ x, y }: MachineDesign, rows: readonly Row[]): number | null {
  if (rows.length !== 2 || rows[0].to !== rows[1].from) return null
  const angle = radians(lieOf(rows).angle)
  const [first, second] = rows.map(({ from, to }) =>
    Array.from(
      { length: to - from - 1 },
      (_, i) => y[from + 1 + i] * Math.cos(angle) - x[from + 1 + i] * Math.sin(angle),
    ),
  )
  const isLevel = (places: readonly number[]) =>
    places.length > 0 && Math.max(...places) - Math.min(...places) <= LEVEL
  return isLevel(first) && isLevel(second) ? Math.abs(mean(first) - mean(second)) : null
}

const mean = (numbers: readonly number[]) => numbers.reduce((sum, one) => sum + one, 0) / numbers.length

/** Without the quarter of the least and that of the greatest: some rows only lead from one part of a fill to another. */
const inTheMiddle = (numbers: readonly number[]): number[] => {
  const cut = Math.floor(numbers.length / 4)
  return numbers.toSorted((a, b) => a - b).slice(cut, numbers.length - cut)
}

/** The rows of a fill have more needle points than a satin needs where it is too wide for one stitch. */
const isFillRow = ({ length, from, to }: Row) => to - from > Math.ceil(length / SPLIT_SATIN)

function isFill(rows: Row[]): boolean {
  let whole = 0
  let filled = 0
  for (const row of rows) {
    whole += row.length
    if (isFillRow(row)) filled += row.length
  }
  return filled > whole / 2
}

/** The thread may go on from the tip of a fill to its border as if that were more rows: they end where they turn away. */
function inOneManner(rows: Row[]): Row[] {
  const [start, end] = filledPart(rows)
  const { angle, evenness } = lieOf(rows.slice(start, end))
  if (end - start < FEWEST_ROWS || evenness < PARALLEL) return rows
  const isTurned = (from: number) => {
    const turn = Math.abs(lieOf(rows.slice(from, from + TURNED_ROWS)).angle - angle)
    return Math.min(turn, 180 - turn) > TURNED
  }
  for (let i = start - TURNED_ROWS; i >= 0; i--) if (isTurned(i)) return rows.slice(0, i + TURNED_ROWS)
  for (let i = end; i + TURNED_ROWS <= rows.length; i++) if (isTurned(i)) return rows.slice(0, i)
  return rows
}

/** A band round a shape may be sewn twice without a cut, such as an under-sew and its satin: each round is a layer. */
function inOneRound(design: MachineDesign, rows: Row[]): Row[] {
  const start = rowMiddle(design, rows[0])
  let isAway = false
  for (let i = 1; i < rows.length; i++) {
    const away = pointDistance(rowMiddle(design, rows[i]), start)
    const width = Math.max(rows[0].length, rows[i].length)
    if (away > AWAY * width) isAway = true
    else if (isAway && away < BACK_AT_START * width) {
      // Ends overlap a little.
      return rows.length - i > LEAST_ROUND * i ? rows.slice(0, i) : rows
    }
  }
  return rows
}

/** From where to where most rows are those of a fill. */
function filledPart(rows: readonly Row[]): [start: number, end: number] {
  let best: [number, number] = [0, 0]
  let [most, sum, start] = [0, 0, 0]
  for (const [i, row] of rows.entries()) {
    if (sum <= 0) [sum, start] = [0, i]
    sum += isFillRow(row) ? 1 : -1
    if (sum > most) [most, best] = [sum, [start, i + 1]]
  }
  return best
}

/** The unbroken runs of a design: a run ends where the needle goes on without sewing. */
export function sewnRuns({ count, leads }: MachineDesign): { from: number; to: number }[] {
  const runs: { from: number; to: number }[] = []
  let from = 0
  for (let i = 1; i <= count; i++) {
    if (i < count && leads[i] === lead.sewn) continue
    runs.push({ from, to: i })
    from = i
  }
  return runs
}
