// From the way through the rows to needle points, in millimetres on the cloth.
import { type Point, pointBetween, pointDistance } from '../../../../src/shared/geometry/point'
import type { PhotoRows } from '../light/photo-rows'
import type { RowRun } from '../threads/row-runs'
import type { LineRun, Sewn } from './needle-way'

/** Machines lose count of shorter stitches, and the thread breaks. The rest is for the rounding to the machine's grid. */
export const SHORTEST_MM = 0.57
/** Each row's points lie further on than those of the row before by this share of a stitch, so that no lines are seen across. */
const STAGGER = 0.382
/** Rows lie nearer to one another than a stitch is long: one ends further out, and the next begins further in. */
const TURN_OUT_MM = 0.16
/** How far a run reaches below a thread that is sewn later, whose rows begin further in after each turn: no cloth shines through. */
const UNDER_MM = 0.3
const TIE_MM = 0.8

export interface NeedlePoint extends Point {
  /** Here the needle is only on its way, or holds the cloth: where nothing lies over it, it has no business. */
  readonly isBeneath?: true
}

/** Thread between two cuts. */
export type ThreadPiece = NeedlePoint[]

export interface StitchSettings {
  readonly stitchMm: number
  readonly costs: Float32Array
  /** Whether a later thread is sewn over a cell. */
  readonly isCovered: (cell: number) => boolean
}

export function needlePoints(
  photo: PhotoRows,
  runs: readonly Sewn<RowRun | LineRun>[],
  settings: StitchSettings,
): ThreadPiece[] {
  const pieces: ThreadPiece[] = []
  let piece: ThreadPiece = []
  for (const [i, run] of runs.entries()) {
    if (!run.way) {
      piece = []
      pieces.push(piece)
    }
    if ('path' in run) {
      const path = run.isBackwards ? run.path.toReversed() : run.path
      if (run.way) addWay(photo, run.way, piece, path[0], settings)
      addLine(piece, path)
      continue
    }
    const ends = runEnds(photo, run, settings)
    const across = (run.row + 0.5) * photo.rowMm
    const [start, end] = run.isBackwards ? [ends[1], ends[0]] : ends
    const forward = run.isBackwards ? -1 : 1
    const next = runs[i + 1]
    const turns = next?.way && 'row' in next && Math.abs(next.row - run.row) === 1
    const last = end + (turns ? TURN_OUT_MM * forward : 0)
    if (run.way) addWay(photo, run.way, piece, { x: start, y: across }, settings)

    const first = firstPoint(piece.at(-1), start, across, forward)
    if ((last - first) * forward < SHORTEST_MM) {
      addPoint(piece, { x: last, y: across })
      continue
    }
    addPoint(piece, { x: first, y: across })
    const phase = (run.row * STAGGER * settings.stitchMm) % settings.stitchMm
    const place = (along: number) => (along - phase) / settings.stitchMm
    const steps = forward > 0 ? Math.floor(place(first)) + 1 : Math.ceil(place(first)) - 1
    for (let step = steps; ; step += forward) {
      const along = step * settings.stitchMm + phase
      if ((last - along) * forward < SHORTEST_MM) break
      if ((along - first) * forward >= SHORTEST_MM) piece.push({ x: along, y: across })
    }
    piece.push({ x: last, y: across })
  }
  return tiedPieces(photo, pieces)
}

/** As they lie on the cloth. */
export const tiedPieces = (photo: PhotoRows, pieces: readonly ThreadPiece[]): ThreadPiece[] =>
  pieces
    .filter((points) => points.length > 1)
    .map((points) => tied(points).map(({ x, y, ...how }) => ({ ...photo.onCloth(x, y), ...how })))

/** In millimetres along the row. The ends of the row itself are exact. */
function runEnds(
  { starts, ends, cellMm, columns, inside }: PhotoRows,
  { row, from, to }: RowRun,
  { isCovered }: StitchSettings,
): [number, number] {
  const isFirst = from === 0 || !inside[row * columns + from - 1]
  const isLast = to === columns - 1 || !inside[row * columns + to + 1]
  const under = (cell: number) => (isCovered(cell) ? UNDER_MM : 0)
  const start = from * cellMm - (isFirst ? 0 : under(row * columns + from - 1))
  const end = (to + 1) * cellMm + (isLast ? 0 : under(row * columns + to + 1))
  return [
    isFirst && Math.abs(start - starts[row]) < cellMm ? starts[row] : start,
    isLast && Math.abs(end - ends[row]) < cellMm ? ends[row] : end,
  ]
}

/** As far into the row as makes a whole stitch of the step from the row before. */
function firstPoint(before: Point | undefined, start: number, across: number, forward: number): number {
  if (!before) return start
  const off = across - before.y
  if (Math.abs(off) >= SHORTEST_MM) return start
  const needed = before.x + forward * Math.sqrt(SHORTEST_MM ** 2 - off ** 2) * 1.001
  return Math.hypot(start - before.x, off) >= SHORTEST_MM ? start : needed
}

function addPoint(piece: ThreadPiece, point: NeedlePoint): void {
  const before = piece.at(-1)
  if (!before || pointDistance(before, point) >= SHORTEST_MM) piece.push(point)
}

/** Stitches along a line leave its path by no more than this. */
const LINE_OFF_MM = 0.08
const LONGEST_LINE_STITCH_MM = 1.8

function addLine(piece: ThreadPiece, path: readonly Point[]): void {
  addPoint(piece, path[0])
  const end = path[path.length - 1]
  for (let from = 0; from < path.length - 1; ) {
    let next = from + 1
    for (let to = next; to < path.length; to++) {
      const isLong = pointDistance(path[from], path[next]) >= SHORTEST_MM
      if (pointDistance(path[from], path[to]) > LONGEST_LINE_STITCH_MM) break
      if (isLong && bend(path, from, to) > LINE_OFF_MM) break
      next = to
    }
    from = pointDistance(path[next], end) < SHORTEST_MM ? path.length - 1 : next
    addPoint(piece, path[from])
  }
}

/** How far a path strays from the straight stitch between two of its points. */
function bend(path: readonly Point[], from: number, to: number): number {
  const [a, b] = [path[from], path[to]]
  const length = pointDistance(a, b)
  let most = 0
  for (let i = from + 1; i < to; i++) {
    const off = (b.x - a.x) * (path[i].y - a.y) - (b.y - a.y) * (path[i].x - a.x)
    most = Math.max(most, Math.abs(off) / length)
  }
  return most
}

/** Stitches along a way of the needle, straight where that costs no more. */
function addWay(
  photo: PhotoRows,
  way: readonly number[],
  piece: ThreadPiece,
  target: Point,
  settings: StitchSettings,
): void {
  const { columns, rowMm, cellMm } = photo
  const places: NeedlePoint[] = way.map((cell) => ({
    x: ((cell % columns) + 0.5) * cellMm,
    y: (Math.floor(cell / columns) + 0.5) * rowMm,
    ...(settings.isCovered(cell) && { isBeneath: true }),
  }))
  places[places.length - 1] = target
  let at = 0
  while (at < places.length - 1) {
    const before = piece.at(-1) ?? places[at]
    let dearest = 0
    let next = at + 1
    for (let i = at + 1; i < places.length; i++) {
      dearest = Math.max(dearest, settings.costs[way[i]])
      if (pointDistance(before, places[i]) > settings.stitchMm) break
      if (dearestBetween(photo, before, places[i], settings.costs) <= dearest) next = i
    }
    at = next
    if (at < places.length - 1 && pointDistance(places[at], target) >= SHORTEST_MM)
      addPoint(piece, places[at])
  }
}

function dearestBetween(
  { rows, columns, rowMm, cellMm }: PhotoRows,
  a: Point,
  b: Point,
  costs: Float32Array,
): number {
  const steps = Math.ceil(pointDistance(a, b) / cellMm)
  let dearest = 0
  for (let i = 1; i < steps; i++) {
    const { x, y } = pointBetween(a, b, i / steps)
    const row = Math.max(0, Math.min(rows - 1, Math.floor(y / rowMm)))
    const column = Math.max(0, Math.min(columns - 1, Math.floor(x / cellMm)))
    dearest = Math.max(dearest, costs[row * columns + column])
  }
  return dearest
}

/** The thread is held at both ends by going there and back along its own first and last stitch. */
function tied(points: ThreadPiece): ThreadPiece {
  const start = tie(points[0], points[1])
  const end = tie(points[points.length - 1], points[points.length - 2])
  return [points[0], start, ...points, end, points[points.length - 1]]
}

function tie(end: Point, next: Point): Point {
  const length = pointDistance(end, next)
  return length <= TIE_MM + SHORTEST_MM ? next : pointBetween(end, next, TIE_MM / length)
}
