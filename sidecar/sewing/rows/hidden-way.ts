// The line of a hidden run through cells that are still to be sewn: as short as it can be without coming near the
// edges, where the cover might leave it in sight.
import type { Cell, CellEnd } from './cells'
import type { Passage } from './route'
import type { RowPlace } from './row-space'
import type { Rows } from './rows'

/** Runs stay this far inside the edge, or in the middle third where there is less room. In document units. */
const EDGE_MARGIN = 6

/** Runs along the edge lie just inside the row ends, and further in where little but the edge itself would hide them. */
const EDGE_INSET = 2
const GROOVE_INSET = 4

/** To a gate farther aside than this a run leads along its row before it crosses any. */
const ALONG = 15

/** Rows so many times further apart than those beside them leave a gap in which a run would show. */
const GAP = 1.5

/** A thread lies on the row that it is this near to, in document units: it ends on the grid of the machine, beside it. */
const SAME_ROW = 1

/** How deep a run that only passes from one neighbour of a cell to another dips into the cell. */
const DIP = 8

/**
 * The same way along the edge that is nearer to its end: for rows so far apart that they would not hide a run between
 * them.
 */
export function edgeWay(
  rows: Rows,
  cells: readonly Cell[],
  way: readonly Passage[],
  from: RowPlace,
  to: RowPlace,
  edgeInset = EDGE_INSET,
  isSewn?: (row: number) => boolean,
): number[] {
  const { gates, gateRows } = waysGates(rows, cells, way, from, to, false)
  const line: number[] = []
  let { u, v } = from
  gates.forEach((span, i) => {
    const inset = Math.min(edgeInset, (rows.to[span] - rows.from[span]) / 3)
    const low = rows.from[span] + inset
    const high = rows.to[span] - inset
    const inside = Math.min(high, Math.max(low, u))
    const edge = Math.abs(low - u) <= Math.abs(high - u) ? low : high
    const isFar = isSewn !== undefined && Math.abs(edge - inside) > ALONG
    // A long way aside leads along a row, and not slanting from one to the next.
    if (isSewn && Math.abs(inside - u) > ALONG) line.push(inside, v)
    v = rows.v[gateRows[i]]
    // Where the way turns back across the rows it only passes by; else it keeps to the nearer edge.
    const passing =
      (gateRows[i + 1] ?? gateRows[i] + 1) > gateRows[i] !==
      gateRows[i] > (gateRows[i - 1] ?? gateRows[i] - 1)
    if (passing) {
      const next = gates[i + 1] ?? span
      line.push(inside, v)
      u = Math.min(high, Math.max(low, Math.min(rows.to[next], Math.max(rows.from[next], u))))
    } else if (isFar) {
      line.push(inside, v)
      u = i < gates.length - 1 && isSewn(gateRows[i]) ? edge : inside
    } else {
      u = edge
    }
    line.push(u, v)
  })
  line.push(to.u, to.v)
  return line
}

/**
 * The same way where grooves run between the rows: it crosses them along the edge, and leads along the rows only under some of
 * them, not beside the first or the last.
 */
export function groovedWay(
  rows: Rows,
  cells: readonly Cell[],
  way: readonly Passage[],
  from: RowPlace,
  to: RowPlace,
): number[] {
  const line: number[] = []
  let at = from
  way.forEach((passage, i) => {
    const cell = cells[passage.cell]
    const onward = i + 1 < way.length ? gapBanks(rows, cells, way, i + 1, at) : null
    const end = onward ? placeUnder(rows, cell, passage.leave, onward.near.u) : to
    if (rowNear(rows, cell, at.v) === rowNear(rows, cell, end.v)) line.push(end.u, end.v)
    else line.push(...edgeWay(rows, cells, [passage], at, end, GROOVE_INSET))
    if (!onward) return
    const { near, far } = onward
    const next = way[i + 1]
    at = placeUnder(rows, cells[next.cell], next.enter, far.u)
    line.push(...hiddenWay(rows, cells, [passage], end, near), far.u, far.v)
    line.push(...hiddenWay(rows, cells, [next], far, at))
  })
  return line
}

/** From one place to another in row space: the places where the line turns, its last one included. u0, v0, u1, v1 … */
export function hiddenWay(
  rows: Rows,
  cells: readonly Cell[],
  way: readonly Passage[],
  from: RowPlace,
  to: RowPlace,
): number[] {
  const line = tautWay(rows, cells, way, from, to)
  // A long way aside begins on a row of the first cell: on a slant it would leave the object beside the cell before.
  const { row, spans } = cells[way[0].cell]
  const index = rowNear(rows, cells[way[0].cell], from.v)
  const entered = rows.v[row + index]
  const isFar = Math.abs(line[0] - from.u) > ALONG && Math.abs(line[1] - entered) < 1e-9
  const u = held(from.u, rows, spans[index])
  if (isFar && entered !== from.v && Math.abs(u - from.u) < ALONG) line.unshift(u, entered)
  return line
}

function tautWay(
  rows: Rows,
  cells: readonly Cell[],
  way: readonly Passage[],
  from: RowPlace,
  to: RowPlace,
): number[] {
  const { gates, gateRows } = waysGates(rows, cells, way, from, to, true)
  const line: number[] = []
  let { u, v } = from
  let begin = 0
  while (begin < gates.length) {
    // A stretch ends where the way turns back across the rows.
    const forward = rows.v[gateRows[begin]] >= v
    let end = begin + 1
    while (end < gates.length && gateRows[end] > gateRows[end - 1] === forward) end++
    if (end === gates.length) {
      straighten(line, rows, gates, gateRows, begin, end, u, v, to.u, to.v)
      return line
    }
    // There it comes in by the shortest way, runs along that row and leaves towards the next one.
    const turn = gates[end - 1]
    const turnV = rows.v[gateRows[end - 1]]
    const inside = gates.slice(begin, end).reduce((at, gate) => held(at, rows, gate), u)
    straighten(line, rows, gates, gateRows, begin, end - 1, u, v, inside, turnV)
    u = held(held(inside, rows, gates[end]), rows, turn)
    v = turnV
    line.push(u, v)
    begin = end
  }
  line.push(to.u, to.v)
  return line
}

/**
 * All spans that a way passes, in order, from the row where it begins to the row where it ends.
 * @param isHidden it has to stay inside of all of them, not only of those along which it runs
 */
function waysGates(
  rows: Rows,
  cells: readonly Cell[],
  way: readonly Passage[],
  from: RowPlace,
  to: RowPlace,
  isHidden: boolean,
): { gates: number[]; gateRows: number[] } {
  const gates: number[] = []
  const gateRows: number[] = []
  const pass = (cell: Cell, index: number) => {
    gates.push(cell.spans[index])
    gateRows.push(cell.row + index)
  }
  for (let i = 0; i < way.length; i++) {
    const { enter, leave } = way[i]
    const cell = cells[way[i].cell]
    const last = cell.spans.length - 1
    const leaveAt = i === way.length - 1 ? rowNear(rows, cell, to.v) : leave === 'first' ? 0 : last
    const enterAt = i === 0 ? rowNear(rows, cell, from.v) : enter === 'first' ? 0 : last
    if (enterAt !== leaveAt) {
      const step = enterAt < leaveAt ? 1 : -1
      for (let k = enterAt; k !== leaveAt + step; k += step) pass(cell, k)
    } else if (i < way.length - 1) {
      // Across a gap the way leads straight from one row to the other where they come nearest.
      if (way[i].gap !== undefined) pass(cell, leaveAt)
      const deepest = way[i + 1].gap === undefined ? dipRow(rows, cell, leave) : leaveAt
      const step = Math.sign(deepest - leaveAt)
      if (isHidden) for (let k = leaveAt; k !== deepest; k += step) pass(cell, k)
      pass(cell, deepest)
      if (isHidden) for (let k = deepest; k !== leaveAt; k -= step) pass(cell, k - step)
    } else if (i > 0) {
      pass(cell, leaveAt)
    }
  }
  return { gates, gateRows }
}

/** Where a way leaves one cell and enters the next one across the gap between them. */
export function gapBanks(
  rows: Rows,
  cells: readonly Cell[],
  way: readonly Passage[],
  gap: number,
  from: RowPlace,
): { near: RowPlace; far: RowPlace } {
  const edge = (passage: Passage, end: CellEnd) => {
    const { row, spans } = cells[passage.cell]
    const index = end === 'first' ? 0 : spans.length - 1
    return { span: spans[index], v: rows.v[row + index] }
  }
  const beyond = edge(way[gap], way[gap].enter)
  const before = gap > 0 ? edge(way[gap - 1], way[gap - 1].leave) : null
  const near = before ? { u: held(held(from.u, rows, beyond.span), rows, before.span), v: before.v } : from
  return { near, far: { u: held(near.u, rows, beyond.span), v: beyond.v } }
}

/** A place along the rows, moved into a gate. */
export function held(u: number, rows: Rows, span: number): number {
  const [low, high] = gateWidth(rows, span)
  return Math.min(high, Math.max(low, u))
}

/** The row of a cell that lies nearest to a place across the rows. */
export function rowNear({ v }: Rows, { row, spans }: Cell, place: number): number {
  let low = 0
  let high = spans.length - 1
  while (low < high) {
    const middle = (low + high) >> 1
    if (v[row + middle] + v[row + middle + 1] < 2 * place) low = middle + 1
    else high = middle
  }
  return low
}

/** A place in a cell that the rows at one of its ends will cover. */
export function placeUnder(rows: Rows, cell: Cell, end: CellEnd, u: number): RowPlace {
  const index = dipRow(rows, cell, end)
  return { u: held(u, rows, cell.spans[index]), v: rows.v[cell.row + index] }
}

/** The row on which a run lies well under those at an end of its cell. */
function dipRow(rows: Rows, cell: Cell, end: CellEnd): number {
  const last = cell.spans.length - 1
  const step = end === 'first' ? 1 : -1
  let index = end === 'first' ? 0 : last
  const edge = rows.v[cell.row + index]
  while (index + step >= 0 && index + step <= last && Math.abs(rows.v[cell.row + index] - edge) < DIP) {
    index += step
  }
  while (index + step > 0 && index + step < last && liesAtGap(rows.v, cell.row + index)) index += step
  return index
}

/** Whether the rows leave a gap on one side of this one. */
function liesAtGap(v: Float64Array, row: number): boolean {
  const before = v[row] - v[row - 1]
  const after = v[row + 1] - v[row]
  return Math.max(before, after) > GAP * Math.min(before, after)
}

/** Whether the row at a place ends before another place along it. */
function isCutOff({ v, first, from, to }: Rows, u: number, place: number, other: number): boolean {
  const row = v.findIndex((at) => Math.abs(at - place) < SAME_ROW)
  if (row < 0) return false
  for (let span = first[row]; span < first[row + 1]; span++)
    if (from[span] <= Math.min(u, other) && to[span] >= Math.max(u, other)) return false
  return true
}

function gateWidth({ from, to }: Rows, span: number): [low: number, high: number] {
  const margin = Math.min(EDGE_MARGIN, (to[span] - from[span]) / 3)
  return [from[span] + margin, to[span] - margin]
}

/** Pulls the line taut between the gates begin … end − 1, all of which lie on one side of the start. */
function straighten(
  line: number[],
  rows: Rows,
  gates: readonly number[],
  gateRows: readonly number[],
  begin: number,
  end: number,
  fromU: number,
  fromV: number,
  toU: number,
  toV: number,
): void {
  /**
   * Where the next row is much narrower, as beside the tip of a hole, or lies aside of this one, the line is there, or as near as it
   * gets, before it leaves. From a much narrower one it comes straight.
   */
  const widthAt = (gate: number): [low: number, high: number] => {
    let [low, high] = gateWidth(rows, gates[gate])
    for (const beside of [gate - 1, gate + 1]) {
      if (beside < begin || beside >= end) continue
      const [from, to] = [rows.from[gates[beside]], rows.to[gates[beside]]]
      if (from > low + ALONG) low = Math.min(from, high)
      if (to < high - ALONG) high = Math.max(to, low)
    }
    return [low, high]
  }
  let u = fromU
  let v = fromV
  let start = begin
  if (begin < end) {
    const [low, high] = widthAt(begin)
    const inside = Math.min(high, Math.max(low, u))
    if (Math.abs(inside - u) > ALONG) {
      u = inside
      // A way may begin on the last row of the cell before, which a hole may cut off from there.
      if (begin === 0 && isCutOff(rows, fromU, fromV, inside)) v = rows.v[gateRows[0]]
      line.push(u, v)
    }
  }
  for (;;) {
    // The slopes that pass all gates so far, and the gate ends that bound them.
    let lowest = -Infinity
    let highest = Infinity
    let lowGate = start
    let highGate = start
    let turn = -1
    let turnU = 0
    for (let i = start; i <= end; i++) {
      const atV = i < end ? rows.v[gateRows[i]] : toV
      const rise = Math.abs(atV - v)
      if (rise < 1e-9) continue
      const [low, high] = i < end ? widthAt(i) : [toU, toU]
      const lowSlope = (low - u) / rise
      const highSlope = (high - u) / rise
      if (highSlope < lowest) {
        turn = lowGate
        turnU = widthAt(turn)[0]
        break
      }
      if (lowSlope > highest) {
        turn = highGate
        turnU = widthAt(turn)[1]
        break
      }
      if (lowSlope > lowest) {
        lowest = lowSlope
        lowGate = i
      }
      if (highSlope < highest) {
        highest = highSlope
        highGate = i
      }
    }
    if (turn < 0) break
    u = turnU
    v = rows.v[gateRows[turn]]
    line.push(u, v)
    start = turn + 1
  }
  line.push(toU, toV)
}
