// Sews a region patch by patch with one thread. The patches hang together as a tree, and each is sewn before the one that
// it hangs from: so every way between two of them lies under patches still to come.
import { boxCentre, pointsBox } from '../../../src/shared/geometry/box'
import { type Point, pointBetween, pointDistance } from '../../../src/shared/geometry/point'
import { polylineNearest } from '../../../src/shared/geometry/polyline'
import { segmentNearestPoint } from '../../../src/shared/geometry/segment'
import type { Body } from '../body'
import { ringPoints } from '../flat-region'
import { Ground } from '../ground'
import { FOLDED_TURN, type RowStyle } from '../rows/back-and-forth'
import { fillDirection } from '../rows/fill'
import { rowReach, widenedEnds } from '../rows/row-ends'
import { type RowSpace, StraightRows } from '../rows/row-space'
import { cutRows, evenRows, type RegionInRows, type RowEnds, type Rows, regionInRows } from '../rows/rows'
import { sewRows } from '../rows/sew-rows'
import { HIDDEN_STITCH } from '../run-stitches'
import { ContourIndex } from './contour-index'
import type { Gate, Patch, PatchLink } from './patches'

/** From so many rows on, one more makes no difference to the eye. */
const MANY_ROWS = 8
/** How much worse a way over a patch that is sewn is than one beneath a patch to come. */
const IN_SIGHT = 10
/** Further than this no way on leads straight over a patch that is sewn. */
const FAR_FROM_GATE = 15
/** So near to an edge the thread may as well cross it where it is. */
const NEAR_GATE = 7
const SHORTEST_ROW = 5
/** Rows that end so near to the edge of the region end there, and not beside another patch. */
const AT_EDGE = 0.5

export function sewPatches(body: Body, patches: readonly Patch[]): void {
  if (patches.length === 0) return
  const { thread, exit } = body
  const last = exit && nearestPatch(patches, exit)
  const { order, parents } = patchOrder(patches, thread.count > 0 ? thread : undefined, last?.patch)
  const grounds = patches.map(({ region }) => new Ground(region))
  const edge = new ContourIndex(body.region.outlines.map(ringPoints))
  const opening = body.settings.gradation ? gradation(body) : null
  let before = -1
  for (const patch of order) {
    if (before < 0) {
      if (thread.count > 0) {
        const [x, y] = patches[patch].region.outlines[0]
        body.ground.runTo(thread, x, y)
      }
    } else {
      for (const { through, gates, beyond } of wayBetween(parents, before, patch)) {
        if (beyond) {
          body.ground.runTo(thread, beyond.x, beyond.y)
          continue
        }
        const gate = throughGate(gates, thread)
        const distance = pointDistance(gate, thread)
        if (distance > FAR_FROM_GATE) grounds[through].runTo(thread, gate.x, gate.y)
        else if (distance > NEAR_GATE) thread.to(gate.x, gate.y)
      }
    }
    const up = parents[patch]
    const leave = up?.apart ? up.gates[0][1] : last?.place
    const towards = up && !up.apart ? up.gates : leave && [[leave, leave] as const]
    sewPatch(body, edge, patches[patch], grounds[patch], towards, opening)
    before = patch
  }
  if (exit) body.ground.runTo(thread, exit.x, exit.y)
}

/** Where a way from a place leads to the next patch: by the shortest way that keeps off the ends of their edge. */
function throughGate(gates: readonly Gate[], from: Point): Point {
  let nearest = from
  let least = Infinity
  for (const [a, b] of gates) {
    const margin = Math.min(0.4, 8 / Math.max(1e-9, pointDistance(a, b)))
    const place = segmentNearestPoint(pointBetween(a, b, margin), pointBetween(a, b, 1 - margin), from)
    if (pointDistance(place, from) >= least) continue
    least = pointDistance(place, from)
    nearest = place
  }
  return nearest
}

/** The patch whose edge comes nearest to a place, and where it does. */
function nearestPatch(patches: readonly Patch[], target: Point): { patch: number; place: Point } {
  let nearest = { patch: 0, place: target }
  let least = Infinity
  patches.forEach(({ region }, patch) => {
    for (const outline of region.outlines) {
      const { point, distance } = polylineNearest(ringPoints(outline), target, true)!
      if (distance >= least) continue
      least = distance
      nearest = { patch, place: point }
    }
  })
  return nearest
}

/** For each patch its link to the one that it hangs from. */
type Parents = readonly (PatchLink | null)[]

function patchOrder(
  patches: readonly Patch[],
  entry: Point | undefined,
  last: number | undefined,
): { order: number[]; parents: Parents } {
  const places = patches.map(({ region: { outlines } }) => ({ x: outlines[0][0], y: outlines[0][1] }))
  const nearest = (place: Point, sign = 1) =>
    places.reduce(
      (best, at, i) =>
        sign * pointDistance(at, place) < sign * pointDistance(places[best], place) ? i : best,
      0,
    )
  const first = entry ? nearest(entry) : 0
  const parents: (PatchLink | null)[] = patches.map(() => null)
  const seen = new Uint8Array(patches.length)
  const order: number[] = []
  const roots = [last ?? nearest(places[first], -1), ...patches.keys()]
  for (const root of roots) {
    if (seen[root]) continue
    seen[root] = 1
    const part: number[] = []
    const stack = [{ patch: root, links: onward(patches[root], null) }]
    while (stack.length > 0) {
      const { patch, links } = stack[stack.length - 1]
      const link = links.pop()
      if (!link) {
        part.push(patch)
        stack.pop()
      } else if (!seen[link.patch]) {
        seen[link.patch] = 1
        parents[link.patch] = { ...link, patch }
        stack.push({ patch: link.patch, links: onward(patches[link.patch], link) })
      }
    }
    // What hangs apart is sewn first, so that the exit comes last.
    order.unshift(...part)
  }
  return { order, parents }
}

/** The links of a patch, the best to follow last: along the row of tiles, then to the next row. */
const onward = ({ links }: Patch, came: PatchLink | null): PatchLink[] =>
  links.toSorted((a, b) => Number(a.along) - Number(b.along) || Number(came === b) - Number(came === a))

interface Passage {
  through: number
  gates: readonly Gate[]
  /** Where the next patch begins if it hangs apart. */
  beyond?: Point
}

/** The way from a patch that is sewn to the next one, through those that both hang from. */
function wayBetween(parents: Parents, from: number, to: number): Passage[] {
  const up = parents[from]!
  const way: Passage[] = []
  for (let at = to; at !== up.patch; ) {
    const { patch, gates, apart } = parents[at]!
    way.push({ through: patch, gates, ...(apart && { beyond: gates[0][1] }) })
    at = patch
  }
  return [{ through: from, gates: up.gates, ...(up.apart && { beyond: up.gates[0][0] }) }, ...way.reverse()]
}

/** Jagged and feathered edges are those of the whole region. */
function edgeReach(body: Body, edge: ContourIndex, rows: Rows): RowStyle['reach'] {
  const reach = rowReach(body, rows)
  if (!reach) return undefined
  const { space, v, first, from, to } = rows
  const isAtEdge = (u: number, row: number) => {
    space.place(u, v[row])
    return edge.isNear(space, AT_EDGE)
  }
  const lows = new Uint8Array(from.length)
  const highs = new Uint8Array(to.length)
  for (let row = 0; row < v.length; row++) {
    for (let span = first[row]; span < first[row + 1]; span++) {
      lows[span] = Number(isAtEdge(from[span], row))
      highs[span] = Number(isAtEdge(to[span], row))
    }
  }
  return (turn, low, span) => ((low ? lows : highs)[span] ? reach(turn, low, span) : 0)
}

function sewPatch(
  body: Body,
  edge: ContourIndex,
  { region, direction }: Patch,
  ground: Ground,
  towards: readonly Gate[] | undefined,
  opening: Opening | null,
): void {
  const { settings, thread } = body
  const inRows = regionInRows(region, new StraightRows(direction))
  const range = inRows.highest - inRows.lowest
  const count = Math.max(1, Math.floor(range / settings.pitch))
  const choices = (count < MANY_ROWS ? [count] : [count, count + 1]).map((number) => {
    const pitch = range / number
    const rows = rowsOfStitches(
      inRows,
      opening ? openingRows(inRows, pitch, opening) : evenRows(inRows, pitch),
    )
    return { rows, ends: widenedEnds(rows, settings.pull) }
  })
  let best: ((typeof choices)[number] & { start: Point; end: Point }) | null = null
  let least = Infinity
  for (const { rows, ends } of choices) {
    for (const fromFirst of [true, false]) {
      for (const low of [true, false]) {
        const start = rowEnd(rows, ends, fromFirst, low)
        const end = rowEnd(rows, ends, !fromFirst, low === (rows.v.length % 2 === 0))
        if (!start || !end) continue
        const way =
          (thread.count > 0 ? pointDistance(thread, start) : 0) +
          (towards ? IN_SIGHT * pointDistance(end, throughGate(towards, end)) : 0)
        if (way >= least) continue
        least = way
        best = { rows, ends, start, end }
      }
    }
  }
  if (!best) return
  const { rows, ends, start, end } = best
  const reach = edgeReach(body, edge, rows)
  const style = { ends, foldedTurn: FOLDED_TURN, edgeStitch: HIDDEN_STITCH, ground, reach }
  if (thread.count > 0) thread.meet(start.x, start.y)
  // Where the way on begins beside the rows, they are sewn towards it from both sides. Rows that are cut end to end are
  // sewn part by part.
  const leave = towards && throughGate(towards, end)
  const isBeside = leave !== undefined && pointDistance(leave, end) > FAR_FROM_GATE
  if (isBeside || rows.from.length > rows.v.length) {
    sewRows(thread, rows, style, isBeside ? leave : end)
    return
  }
  ground.runTo(thread, start.x, start.y)
  sewRows(thread, rows, style)
}

/** The share of the density at a place. */
type Opening = (place: Point) => number

/** The density of the whole region falls to half across it. */
function gradation({ region, shape, settings }: Body): Opening {
  const { space, lowest, highest } = regionInRows(
    region,
    new StraightRows(fillDirection({ shape, settings })),
  )
  return ({ x, y }) => 1 - Math.min(1, Math.max(0, (rowPlace(space, x, y) - lowest) / (highest - lowest))) / 2
}

const rowPlace = (space: RowSpace, x: number, y: number): number => space.ringInRows(Float64Array.of(x, y))[1]

function openingRows(inRows: RegionInRows, pitch: number, opening: Opening): Float64Array {
  const { space, outlines, lowest, highest } = inRows
  const { x: middle } = boxCentre(pointsBox(outlines.flatMap(ringPoints))!)
  const gaps: number[] = []
  let reached = 0
  while (reached < highest - lowest) {
    space.place(middle, lowest + reached)
    gaps.push(pitch / opening(space))
    reached += gaps[gaps.length - 1]
  }
  const stretch = (highest - lowest) / reached
  let at = lowest
  return Float64Array.from(gaps, (gap) => {
    at += gap * stretch
    return at - (gap * stretch) / 2
  })
}

/** Rows without the first and the last one where these lie in a corner and are too short for a stitch. */
function rowsOfStitches(inRows: RegionInRows, v: Float64Array): Rows {
  const rows = cutRows(inRows, v)
  const isShort = (row: number) => {
    const [span, end] = [rows.first[row], rows.first[row + 1]]
    return span === end || (end === span + 1 && rows.to[span] - rows.from[span] < SHORTEST_ROW)
  }
  const first = v.length > 2 && isShort(0) ? 1 : 0
  const last = v.length > 2 && isShort(v.length - 1) ? v.length - 2 : v.length - 1
  return last - first + 1 === v.length ? rows : cutRows(inRows, v.subarray(first, last + 1))
}

function rowEnd(
  { space, v, first }: Rows,
  { from, to }: RowEnds,
  firstRow: boolean,
  low: boolean,
): Point | null {
  const row = firstRow ? 0 : v.length - 1
  if (first[row] === first[row + 1]) return null
  space.place(low ? from[first[row]] : to[first[row + 1] - 1], v[row])
  return { x: space.x, y: space.y }
}
