// Works through all cells of some rows with one unbroken thread, whatever is sewn in them.
import { type Point, pointBetween, pointDistance } from '../../../src/shared/geometry/point'
import { segmentDistance } from '../../../src/shared/geometry/segment'
import { HIDDEN_STITCH } from '../run-stitches'
import type { Thread } from '../thread'
import { type Cell, type CellEnd, rowCells } from './cells'
import { edgeWay, gapBanks, groovedWay, held, hiddenWay, placeUnder, rowNear } from './hidden-way'
import { cutCell, keptCells, linkCells, withoutSmallParts } from './linked-cells'
import { cellRoute, type Leg, otherEnd, type Passage, type RouteEnds } from './route'
import type { RowPlace, RowSpace } from './row-space'
import type { Rows } from './rows'

export interface CellWork {
  /** Ways from cell to cell follow the edge, because the rows are too far apart to hide them. */
  open?: boolean
  /** Such ways lead from one edge to another along these rows. */
  isSewn?: (row: number) => boolean
  /** They follow it only where they cross the rows. */
  grooved?: boolean
  /** Rows that bend lie so far apart that a way can't be told from them: it is looked for on the ground. */
  sparse?: boolean
  /** Where runs may lie between cells that don't touch; without it they run straight. */
  ground?: { runTo(thread: Thread, x: number, y: number): void }
  /** Whether a cell is worth a visit. */
  wanted(cell: Cell): boolean
  /**
   * What is sewn is seen, and so would be a thread in the seam between a finished cell and the next one: it leads on under the
   * rows of the next.
   */
  isCover?: boolean
  /** Where it may end instead of at its exit: from each of these places the thread finds on unseen. */
  ends?: readonly RowPlace[]
  /** Where the work on a cell begins. Its end should lie `onward`, where there is such a place. */
  begin(cell: Cell, start: CellEnd, at: RowPlace | null, onward: Stretch | null): RowPlace
  /** Sews a cell and answers where it stops. */
  sew(cell: Cell, start: CellEnd, begin: RowPlace): RowPlace
}

/** A part of a row. */
interface Stretch {
  from: number
  to: number
}

/** A way that leads less far along a seam stays in it. */
const SHORT_WAY = 20
/** A hidden run goes straight across a gap up to this wide. */
const NARROW_GAP = 10
/** From farther away than this, in document units, the thread comes to the rows by a way of its own. */
const FAR = 14
/** How far it may run beside its line, and a run in sight beside its edge. */
const HIDDEN_WITHIN = 2
const SEEN_WITHIN = 1.5

/**
 * Begins where the thread is and ends at `exit` when one is given. The ways from cell to cell lead through cells whose
 * turn is still to come.
 */
export function joinCells(thread: Thread, rows: Rows, work: CellWork, exit?: { x: number; y: number }): void {
  const cells = prunedCells(withoutSmallParts(rowCells(rows), rows), work)
  if (cells.length === 0) return
  linkCells(cells, rows)

  const { ground } = work
  const ends: RouteEnds = {}
  let at: RowPlace | null = null
  if (thread.count > 0) {
    at = placeInRows(rows.space, thread)
    const begin = ground && reachOf(rows, cells, at, thread)
    if (begin) {
      rows.space.place(begin.u, begin.v)
      ground.runTo(thread, rows.space.x, rows.space.y)
      at = begin
    }
    ends.entry = entryOf(rows, cells, at)
  }
  const goal = exit && placeInRows(rows.space, exit)
  const goalReached = goal && ground && reachOf(rows, cells, goal, exit)
  const finishes = work.ends?.length ? work.ends : goal ? [goalReached ?? goal] : []
  if (finishes.length) {
    const cutAt = (place: RowPlace) => {
      const { cell, index } = nearestRow(rows, cells, place)
      return { cell, end: cutCell(cells, cell, index) }
    }
    finishes.forEach(cutAt)
    // Each is at an end of its cell now.
    ends.exits = finishes.map(cutAt)
    // The cell of the entry may have been one that was cut.
    if (at) ends.entry = entryOf(rows, cells, at)
  }

  const wayOf = (way: readonly Passage[], from: RowPlace, to: RowPlace): number[] =>
    work.open
      ? edgeWay(rows, cells, way, from, to, undefined, work.isSewn)
      : (work.grooved ? groovedWay : hiddenWay)(rows, cells, way, from, to)
  /** Before a wide gap and beyond it the thread stays under stitches still to come. */
  const run = (way: readonly Passage[], from: RowPlace, to: RowPlace): void => {
    if (work.sparse && work.ground) {
      rows.space.place(to.u, to.v)
      work.ground.runTo(thread, rows.space.x, rows.space.y)
      return
    }
    const gap = work.ground ? way.findIndex((passage) => passage.gap! > NARROW_GAP) : -1
    if (gap < 0) {
      const line = wayOf(way, from, to)
      runInRowSpace(thread, rows.space, from, line, work.open ? SEEN_WITHIN : HIDDEN_WITHIN)
      return
    }
    const { near, far } = gapBanks(rows, cells, way, gap, from)
    if (gap > 0) run(way.slice(0, gap), from, near)
    rows.space.place(far.u, far.v)
    work.ground!.runTo(thread, rows.space.x, rows.space.y)
    run([{ ...way[gap], gap: undefined }, ...way.slice(gap + 1)], far, to)
  }
  const dip = (passage: Passage, from: RowPlace, to: RowPlace): void =>
    runInRowSpace(thread, rows.space, from, hiddenWay(rows, cells, [passage], from, to))
  /** Down under the rows of the next cell at once, and up again only where the work goes on. */
  const runUnder = (way: readonly Passage[], start: CellEnd, from: RowPlace, to: RowPlace): void => {
    const first = way[0]
    const last = way[way.length - 1]
    const into = placeUnder(rows, cells[first.cell], first.enter, from.u)
    const outOf = placeUnder(rows, cells[last.cell], start, to.u)
    const dives = first.gap === undefined && (way.length > 1 || Math.abs(into.u - to.u) > SHORT_WAY)
    const rises = Math.abs(placeUnder(rows, cells[last.cell], start, from.u).u - to.u) > SHORT_WAY
    if (dives) dip({ ...first, leave: first.enter }, from, into)
    run(way, dives ? into : from, rises ? outOf : to)
    if (rises) dip({ cell: last.cell, enter: start, leave: start }, outOf, to)
  }
  /** The row at which a way enters its first cell. */
  const entered = ({ cell, enter }: Passage): Stretch => {
    const { spans } = cells[cell]
    const span = spans[enter === 'first' ? 0 : spans.length - 1]
    return { from: rows.from[span], to: rows.to[span] }
  }
  const isHiding = work.isCover && !work.open
  /** Beside the next cell a way lies on the finished row. */
  const besideWay = (from: Passage, to: Passage): number => {
    const [row, next] = [entered(from), entered(to)]
    return Math.max(0, Math.min(next.from - row.from, row.to - next.to))
  }
  const { legs, exit: taken } = cellRoute(cells, ends, isHiding ? besideWay : undefined)
  const goals = finishes.filter((_, i) => {
    const { cell, end } = ends.exits![i]
    return cell === taken?.cell && end === taken.end
  })
  for (let i = 0; i < legs.length; i++) {
    const { start } = legs[i]
    const cell = cells[legs[i].cell]
    const way = at && i > 0 ? [...restOfCell(rows, cells, legs[i - 1], at), ...legs[i].way] : legs[i].way
    if (work.wanted(cell)) {
      const next = isHiding ? legs[i + 1]?.way[0] : undefined
      const isLast = i === legs.length - 1
      const onward = next ? entered(next) : isLast && goals.length ? stretchOf(goals) : null
      const begin = work.begin(cell, start, at, onward)
      if (at && i > 0 && isHiding) runUnder(way, start, at, begin)
      else if (at) run(way, at, begin)
      at = work.sew(cell, start, begin)
    } else if (at) {
      // Nothing to do here, but the thread has to come to the other end.
      const end = cellEndMiddle(rows, cell, otherEnd(start))
      const through = [...way.slice(0, -1), { ...way[way.length - 1], leave: otherEnd(start) }]
      run(through, at, end)
      at = end
    }
  }
  if (exit && at && goals.length) {
    const { u } = at
    const { u: toU, v: toV } = goals.reduce((a, b) => (Math.abs(b.u - u) < Math.abs(a.u - u) ? b : a))
    if (!work.ends?.length) {
      runInRowSpace(thread, rows.space, at, [toU, toV])
      if (goalReached) ground!.runTo(thread, exit.x, exit.y)
      else thread.to(exit.x, exit.y)
    } else if (Math.abs(toU - u) > SHORT_WAY) runInRowSpace(thread, rows.space, at, [toU, toV])
  }
}

const stretchOf = (places: readonly RowPlace[]): Stretch => {
  const along = places.map(({ u }) => u)
  return { from: Math.min(...along), to: Math.max(...along) }
}

/** From the last stitch in a cell to its end, where rows are left out there. */
function restOfCell(rows: Rows, cells: readonly Cell[], { cell, start }: Leg, at: RowPlace): Passage[] {
  const leave = otherEnd(start)
  const end = leave === 'first' ? 0 : cells[cell].spans.length - 1
  return rowNear(rows, cells[cell], at.v) === end ? [] : [{ cell, enter: start, leave }]
}

function cellEndMiddle({ v, from, to }: Rows, { row, spans }: Cell, end: CellEnd): RowPlace {
  const index = end === 'first' ? 0 : spans.length - 1
  return { u: (from[spans[index]] + to[spans[index]]) / 2, v: v[row + index] }
}

/** The cells without those at the rim in which there is nothing to do. */
function prunedCells(cells: Cell[], work: CellWork): Cell[] {
  const idle = cells.map((cell) => !work.wanted(cell))
  if (!idle.includes(true)) return cells
  const neighbours = cells.map((cell) => cell.links.length)
  const rim = cells.flatMap((_, i) => (idle[i] && neighbours[i] < 2 ? [i] : []))
  const gone = new Set<number>()
  for (const cell of rim) {
    gone.add(cell)
    for (const link of cells[cell].links) {
      if (--neighbours[link.cell] < 2 && idle[link.cell] && !gone.has(link.cell)) rim.push(link.cell)
    }
  }
  return keptCells(cells, (cell) => !gone.has(cell))
}

export function placeInRows(space: RowSpace, { x, y }: { x: number; y: number }): RowPlace {
  const [u, v] = space.ringInRows(Float64Array.of(x, y))
  return { u, v }
}

/** The cell and the row in it that lie nearest to a place. */
export function nearestRow(
  rows: Rows,
  cells: readonly Cell[],
  { u, v }: RowPlace,
): { cell: number; index: number } {
  let nearest = { cell: 0, index: 0 }
  let least = Infinity
  for (let cell = 0; cell < cells.length; cell++) {
    const { row, spans } = cells[cell]
    for (let index = 0; index < spans.length; index++) {
      const across = rows.v[row + index] - v
      const along = Math.max(0, rows.from[spans[index]] - u, u - rows.to[spans[index]])
      const distance = across * across + along * along
      if (distance < least) {
        least = distance
        nearest = { cell, index }
      }
    }
  }
  return nearest
}

/**
 * Where the rows come nearest to a place that lies far from all of them, as under a later object; null for others. The way
 * there is no matter of the rows. The place on the cloth comes along: rows that turn have none for what lies beside them.
 */
function reachOf(rows: Rows, cells: readonly Cell[], place: RowPlace, { x, y }: Point): RowPlace | null {
  const { cell, index } = nearestRow(rows, cells, place)
  const { row, spans } = cells[cell]
  const near = { u: held(place.u, rows, spans[index]), v: rows.v[row + index] }
  rows.space.place(near.u, near.v)
  return Math.hypot(rows.space.x - x, rows.space.y - y) > FAR ? near : null
}

function entryOf(rows: Rows, cells: readonly Cell[], at: RowPlace): RouteEnds['entry'] {
  const { cell, index } = nearestRow(rows, cells, at)
  return { cell, nearer: index * 2 < cells[cell].spans.length ? 'first' : 'last' }
}

/**
 * A running stitch along a line in row space. Where the line turns in steps shorter than a stitch it needs no needle point at
 * each: these would pierce small objects to pieces.
 * @param within how far a stitch may pass beside the turns
 */
export function runInRowSpace(
  thread: Thread,
  space: RowSpace,
  from: RowPlace,
  line: readonly number[],
  within = HIDDEN_WITHIN,
): void {
  const stitch = space.bendStitch ?? HIDDEN_STITCH
  let at = { x: from.u, y: from.v }
  for (let i = 0; i < line.length; i += 2) {
    i = straightUntil(line, i, at, within)
    const to = { x: line[i], y: line[i + 1] }
    const parts = Math.max(1, Math.round(pointDistance(at, to) / stitch))
    for (let k = 1; k <= parts; k++) {
      const place = pointBetween(at, to, k / parts)
      space.place(place.x, place.y)
      thread.to(space.x, space.y)
    }
    at = to
  }
}

/** The farthest turn of a line to which a stitch leads past those before it; these lie less than a hidden stitch away. */
function straightUntil(line: readonly number[], first: number, from: Point, within: number): number {
  const passed: Point[] = []
  let last = first
  for (let i = first; i + 2 < line.length; i += 2) {
    const turn = { x: line[i], y: line[i + 1] }
    if (pointDistance(from, turn) >= HIDDEN_STITCH) break
    passed.push(turn)
    const next = { x: line[i + 2], y: line[i + 3] }
    if (passed.every((point) => segmentDistance(from, next, point) < within)) last = i + 2
  }
  return last
}
