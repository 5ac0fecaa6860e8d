// The layer under the cover of a region: it holds the cloth and lifts the stitches above.
import { SATIN_AREA_CROSSINGS } from '../../../src/shared/document/settings/densities'
import type { UnderlayPattern } from '../../../src/shared/document/settings/sew-attributes'
import { ringSimplified } from '../../../src/shared/geometry/polyline-simplified'
import { ringLength } from '../../../src/shared/geometry/ring'
import type { Body } from '../body'
import {
  type FlatRegion,
  type FlatRing,
  flatRegionParts,
  flatRing,
  flatRingDoubleArea,
  regionMeanWidth,
  regionOfParts,
  ringPoints,
} from '../flat-region'
import type { Ground } from '../ground'
import { innerLines } from '../inner-run'
import { ringEvenly } from '../patterns/point-grid'
import { corduroyRibs } from '../patterns/textured-rows'
import type { Cell, CellEnd } from '../rows/cells'
import { closedPart, fillDirection } from '../rows/fill'
import { joinCells } from '../rows/joined-cells'
import { otherEnd } from '../rows/route'
import { type RowPlace, StraightRows } from '../rows/row-space'
import { cutRows, evenRows, type RowEnds, type Rows, regionInRows } from '../rows/rows'
import { satinDirection } from '../rows/satin-region'
import { sewRows } from '../rows/sew-rows'
import { turningRows } from '../rows/turning-rows'
import { UNDER_SEW_INSET } from '../run-stitches'
import type { Thread } from '../thread'

/** Between the legs of a zigzag and the rows of a grid. */
const LEGS_APART = 25
/** Its longest stitch. */
const STITCH = 30
/** Legs of a zigzag meet in one needle point unless their ends lie further apart than this. */
const FOLDED_LEGS = 60
/** The rows that are cut; only some of them are sewn, and between those the thread follows the edge of the others. */
const FINE_PITCH = 5
/** So many of them keep a centre run off the edge at its ends. */
const END_ROWS = 2

/** The rim of a small hole lies this far from it, in stitches of about this length. */
const RIM = 1.5
const RIM_STITCH = 9
/** In square document units: smaller holes are closed by it, larger ones look round without it. */
const LEAST_RIMMED = 150
const MOST_RIMMED = 1500
/** In narrower parts, as in small letters, it would only crowd. */
const ROOMY = 30
/** What a hole has of the area of a circle with its circumference. */
const ROUND = 0.8

/** A run along the middle is all that strokes narrower than this have room for. */
const NARROW = 15

export function sewUnderCover(body: Body, wanted: UnderlayPattern): void {
  const { thread, ground, turned } = body
  const { sewType, pitch } = body.settings
  const satin = sewType === 'satin'
  const coverDirection = satin ? satinDirection(body) : fillDirection(body)
  const region = closedPart(body, coverDirection, satin ? pitch / SATIN_AREA_CROSSINGS : pitch)
  if (!region) return
  const width = regionMeanWidth(region)
  const pattern = width < NARROW ? 'center' : wanted
  const { longest } = thread
  thread.longest = Math.min(longest, STITCH)
  // Under a satin the legs run the same way, beneath rows of stitches they cross them.
  const across = coverDirection + (satin ? 0 : 90)
  const rowsAt = (direction: number): Rows => {
    const inRows = regionInRows(region, new StraightRows(direction))
    return cutRows(inRows, evenRows(inRows, FINE_PITCH))
  }
  const legs = () => (satin && turned ? turningRows(region, turned, FINE_PITCH) : rowsAt(across))
  if (pattern === 'edges') sewEdges(thread, region, ground)
  else if (pattern === 'center') sewCentre(thread, legs(), ground)
  else if (sewType === 'corduroy') {
    // A run beneath each rib lifts it, and none shows in the grooves.
    const rows = rowsAt(coverDirection)
    const ribs = corduroyRibs(regionInRows(region, rows.space), body.settings)
    sewOpenRows(thread, rows, 0, ground, ribs)
  } else if (pattern === 'zigzag') sewOpenRows(thread, legs(), FOLDED_LEGS, ground)
  else {
    sewOpenRows(thread, rowsAt(coverDirection + 45), 0, ground)
    sewOpenRows(thread, rowsAt(coverDirection - 45), 0, ground)
  }
  if (width > ROOMY) sewRims(thread, region, ground)
  if (region !== body.region) runToDensest(body, coverDirection)
  thread.longest = longest
}

/** A cover that opens up goes on from its dense side, so that the way there stays beneath it. */
function runToDensest({ region, settings, thread, ground }: Body, direction: number): void {
  const isReversed = settings.sewType === 'gradientFill' && settings.gradientStart < settings.gradientEnd
  const space = new StraightRows(direction)
  let densest = Infinity
  let end: RowPlace = { u: 0, v: 0 }
  for (const ring of trueEdges(region).outlines.map((outline) => space.ringInRows(outline))) {
    for (let i = 0; i < ring.length; i += 2) {
      const across = isReversed ? -ring[i + 1] : ring[i + 1]
      if (across >= densest) continue
      densest = across
      end = { u: ring[i], v: ring[i + 1] }
    }
  }
  space.place(end.u, end.v)
  ground.runTo(thread, space.x, space.y)
}

/** The region by its true edges: holes may overlap, or reach over the outline. */
const trueEdges = (region: FlatRegion): FlatRegion =>
  region.holes.length ? regionOfParts(flatRegionParts(region)) : region

/** Runs along an edge take no notice of what is smaller: it would only heap up stitches. */
const ROUGHNESS = 2

function sewEdges(thread: Thread, region: FlatRegion, ground: Ground): void {
  const { outlines, holes } = trueEdges(region)
  const smoothed = (ring: FlatRing) => {
    const smooth = flatRing(ringSimplified(ringPoints(ring), ROUGHNESS))
    return smooth.length < 6 ? ring : smooth
  }
  for (const line of innerLines(
    { outlines: outlines.map(smoothed), holes: holes.map(smoothed) },
    UNDER_SEW_INSET,
  )) {
    if (line.length >= 6) runRound(thread, line, ground)
  }
}

/**
 * Rows end in steps at the edge of a small hole, such as an eye: a run round it, which shows between them, makes it look round.
 * The nearest hole comes next.
 */
function sewRims(thread: Thread, region: FlatRegion, ground: Ground): void {
  const isRimmed = (ring: FlatRing) => {
    const area = Math.abs(flatRingDoubleArea(ring)) / 2
    const isSmall = area > LEAST_RIMMED && area < MOST_RIMMED
    return isSmall && (4 * Math.PI * area) / ringLength(ringPoints(ring)) ** 2 > ROUND
  }
  if (!region.holes.some(isRimmed)) return
  const { outlines, holes } = trueEdges(region)
  const left = innerLines({ outlines, holes: holes.filter(isRimmed) }, RIM)
    .slice(outlines.length)
    .map((line) => ringEvenly(line, RIM_STITCH))
  while (left.length > 0) {
    const distances = left.map((line) => Math.hypot(line[0] - thread.x, line[1] - thread.y))
    const [line] = left.splice(distances.indexOf(Math.min(...distances)), 1)
    runRound(thread, line, ground)
  }
}

/** A closed run that begins and ends where the line comes nearest to the thread. */
function runRound(thread: Thread, line: FlatRing, ground: Ground): void {
  const count = line.length / 2
  let nearest = 0
  if (thread.count > 0) {
    let least = Infinity
    for (let i = 0; i < count; i++) {
      const distance = (line[i * 2] - thread.x) ** 2 + (line[i * 2 + 1] - thread.y) ** 2
      if (distance < least) {
        least = distance
        nearest = i
      }
    }
    ground.runTo(thread, line[nearest * 2], line[nearest * 2 + 1])
  }
  for (let i = 0; i <= count; i++) {
    const node = (nearest + i) % count
    thread.to(line[node * 2], line[node * 2 + 1])
  }
}

/** Rows far apart: a zigzag when their turns are folded, else rows joined along the edge. */
function sewOpenRows(
  thread: Thread,
  rows: Rows,
  foldedTurn: number,
  ground: Ground,
  places?: readonly number[],
): void {
  const picked = new Uint8Array(rows.v.length)
  const [first] = rows.v
  const pitch = (rows.v[picked.length - 1] - first) / Math.max(1, picked.length - 1)
  for (const place of places ?? evenLegs(rows)) picked[Math.round((place - first) / (pitch || 1))] = 1
  sewRows(thread, rows, {
    ends: insetEnds(rows),
    foldedTurn,
    edgeStitch: STITCH,
    picked,
    ground,
    grooved: !!places,
  })
}

function evenLegs({ v }: Rows): number[] {
  const legs = Math.max(4, Math.round((v.length * FINE_PITCH) / LEGS_APART))
  return Array.from({ length: legs }, (_, leg) => v[Math.floor(((leg + 0.5) * v.length) / legs)])
}

/** The ends of all spans drawn in, further where the edge runs along the rows. */
function insetEnds({ v, first, from, to }: Rows): RowEnds {
  const inset = { from: from.slice(), to: to.slice() }
  const slope = (ends: Float64Array, row: number, span: number): number => {
    // The neighbours on the rows beside it, where these have as many spans.
    const before = row > 0 && first[row] - first[row - 1] === first[row + 1] - first[row]
    const after = row + 2 < first.length && first[row + 2] - first[row + 1] === first[row + 1] - first[row]
    const low = before ? span - (first[row] - first[row - 1]) : span
    const high = after ? span + (first[row + 1] - first[row]) : span
    const way = v[after ? row + 1 : row] - v[before ? row - 1 : row]
    return way > 0 ? (ends[high] - ends[low]) / way : 0
  }
  for (let row = 0; row < v.length; row++) {
    for (let span = first[row]; span < first[row + 1]; span++) {
      const third = (to[span] - from[span]) / 3
      inset.from[span] += Math.min(third, UNDER_SEW_INSET * Math.hypot(1, slope(from, row, span)))
      inset.to[span] -= Math.min(third, UNDER_SEW_INSET * Math.hypot(1, slope(to, row, span)))
    }
  }
  return inset
}

/** One run through the middle of every part. Its stitches are shorter where the part bends. */
function sewCentre(thread: Thread, rows: Rows, ground: Ground): void {
  const { from, to, v, space } = rows
  // The run keeps off the first row and the last.
  const endOf = ({ spans }: Cell, end: CellEnd): number => {
    const rim = Math.min(END_ROWS, (spans.length - 1) >> 1)
    return end === 'first' ? rim : spans.length - 1 - rim
  }
  const middle = ({ row, spans }: Cell, index: number): RowPlace => ({
    u: (from[spans[index]] + to[spans[index]]) / 2,
    v: v[row + index],
  })
  /** Whether a stitch from one row to another stays inside of those between them. */
  const staysInside = (cell: Cell, one: number, other: number): boolean => {
    const [begin, end] = [middle(cell, one), middle(cell, other)]
    const step = Math.sign(other - one)
    for (let index = one + step; index !== other; index += step) {
      const { u, v } = middle(cell, index)
      const beside = begin.u + ((end.u - begin.u) * (v - begin.v)) / (end.v - begin.v) - u
      if (Math.abs(beside) > (to[cell.spans[index]] - from[cell.spans[index]]) / 2) return false
    }
    return true
  }
  joinCells(thread, rows, {
    ground,
    wanted: (cell) => cell.spans.length * FINE_PITCH > STITCH,
    begin: (cell, start) => middle(cell, endOf(cell, start)),
    sew(cell, start) {
      const last = endOf(cell, otherEnd(start))
      const step = start === 'first' ? 1 : -1
      const rowsInStitch = STITCH / FINE_PITCH
      for (let at = endOf(cell, start); at !== last; ) {
        let next = at + step * Math.min(rowsInStitch, Math.abs(last - at))
        while (next !== at + step && !staysInside(cell, at, next)) next -= step
        at = next
        const { u, v } = middle(cell, at)
        space.place(u, v)
        thread.to(space.x, space.y)
      }
      return middle(cell, last)
    },
  })
}
