// What a figure covers of the drawing: areas for its fill and its broad strokes. Thin strokes stay lines.
import { Path2D, StrokeCap, StrokeJoin } from '@napi-rs/canvas'
import { type Box, boxContainsBox, boxExpanded, boxRing, pointsBox } from '../../../src/shared/geometry/box'
import type { Point } from '../../../src/shared/geometry/point'
import { polylineAtPlace, polylineCrossings } from '../../../src/shared/geometry/polyline'
import { polylineSimplified, ringSimplified } from '../../../src/shared/geometry/polyline-simplified'
import { ringsOverlaid } from '../../../src/shared/geometry/regions/overlay'
import { type Region, regionContains, regionRings } from '../../../src/shared/geometry/regions/region'
import {
  plainRegions,
  regionsDifference,
  regionsIntersection,
  regionsUnion,
} from '../../../src/shared/geometry/regions/region-operations'
import {
  pointsTransformed,
  type Transform,
  transformInverse,
  transformMove,
  transformScale,
  transformSequence,
} from '../../../src/shared/geometry/transform'
import { remembered } from '../../../src/shared/remembered'
import { EngineError } from '../../protocol/engine-error'
import { dashedLine } from './dashed-line'
import type { Clip, Figure } from './figure'
import { type FlatLine, flatLines, mostLength } from './flat-lines'
import { type Colour, isLight } from './paints'
import { WORKING_SIZE } from './working-units'

/** How far a line may run beside its curve, in working units. */
const TOLERANCE = 0.1
/** Points that a line can do without at this tolerance: curves come in many short pieces. */
const IDLE_POINT = 0.15
const SEEN = boxExpanded({ minX: 0, minY: 0, maxX: WORKING_SIZE, maxY: WORKING_SIZE }, 1)
/** A wider stroke covers the whole drawing, too. */
const WIDEST_STROKE = 3 * WORKING_SIZE

export function filledAreas({ path, transform }: Figure, rule: string): Region[] {
  const rings = flatLines(path, transform, TOLERANCE, SEEN)
    .flatMap(({ points }) => (points.length > MANY_POINTS ? loopsOnce(points, rule) : [points]))
    .map((points) => ringSimplified(points, IDLE_POINT))
  const trace = ringsOverlaid([rings.filter((ring) => ring.length > 2)])
  const isInside =
    rule === 'evenodd' ? (winding: number) => winding % 2 !== 0 : (winding: number) => winding !== 0
  return plainRegions(trace((windings, at) => isInside(windings[at])))
}

/** Only a scribble has so many, and comes back to its own points. */
const MANY_POINTS = 1000
/** Fewer may have a meaning where others run the other way round. */
const MANY_ROUNDS = 10

/** The loops of a ring that comes back to its own points. One that runs round and round covers what one round does. */
function loopsOnce(ring: readonly Point[], rule: string): Point[][] {
  const loops = new Map<string, { loop: Point[]; times: number }>()
  const keyOf = ({ x, y }: Point) => `${x} ${y}`
  const places = new Map<string, number>()
  const open: Point[] = []
  const close = (from: number) => {
    const loop = open.splice(from)
    const keys = loop.map(keyOf)
    for (const key of keys) places.delete(key)
    const key = keys.join()
    const known = loops.get(key) ?? { loop, times: 0 }
    known.times++
    loops.set(key, known)
  }
  for (const point of ring) {
    const place = places.get(keyOf(point))
    if (place !== undefined) close(place)
    places.set(keyOf(point), open.length)
    open.push(point)
  }
  close(0)
  if ([...loops.values()].every(({ times }) => times < MANY_ROUNDS)) return [[...ring]]
  return [...loops.values()].flatMap(({ loop, times }) =>
    rule === 'evenodd' && times % 2 === 0 ? [] : [loop],
  )
}

const CAPS: Record<string, StrokeCap> = { round: StrokeCap.Round, square: StrokeCap.Square }
const JOINS: Record<string, StrokeJoin> = { round: StrokeJoin.Round, bevel: StrokeJoin.Bevel }

/** The width of a figure's stroke in working units. */
export const strokeWidth = ({ style, transform }: Figure): number =>
  Math.min(WIDEST_STROKE, (Number.parseFloat(style['stroke-width']) || 0) * scaleOf(transform))

const scaleOf = ({ a, b, c, d }: Transform): number => Math.sqrt(Math.abs(a * d - b * c))

export function strokedAreas(figure: Figure): Region[] {
  const { path, style, transform } = figure
  // at its size in the drawing, so that its round corners are fine enough
  const scale = scaleOf(transform)
  const sized = new Path2D()
  sized.addPath(path, { a: scale, b: 0, c: 0, d: scale, e: 0, f: 0 })
  const unsized = transformSequence(transformScale(1 / scale, 1 / scale), transform)
  const width = strokeWidth(figure)
  const miterLimit = Number.parseFloat(style['stroke-miterlimit']) || 4
  const stroke = plainLine(
    dashedLine(sized, style, scale, width),
    seenBy(unsized, width * miterLimit),
  ).stroke({
    width,
    cap: CAPS[style['stroke-linecap']] ?? StrokeCap.Butt,
    join: JOINS[style['stroke-linejoin']] ?? StrokeJoin.Miter,
    miterLimit,
  })
  return filledAreas({ ...figure, path: stroke, transform: unsized }, 'nonzero')
}

/** The part of a figure's own plane that lies in the drawing or near to it. */
function seenBy(transform: Transform, near: number): Box {
  const corners = pointsTransformed(boxRing(SEEN), transformInverse(transform) ?? transform)
  return boxExpanded(pointsBox(corners) ?? SEEN, Math.min(near, WIDEST_STROKE))
}

/** With more corners a stroke is a scribble that nobody could sew. */
const MOST_CORNERS = 10_000
/** Of longer lines hardly anything is seen. */
const LONG_LINE = 100 * WORKING_SIZE

/**
 * A line as its stroke needs it: straight from corner to corner, each way once, and plain where nobody sees it. A curve without
 * handles would get a stroke with holes.
 */
function plainLine(path: Path2D, seen: Box): Path2D {
  const coarseness = Math.max(1, mostLength(path) / LONG_LINE)
  const plain = new Path2D()
  const drawn = new Set<string>()
  for (const { points, closed } of flatLines(path, transformMove(0, 0), TOLERANCE * coarseness, seen)) {
    const corners = polylineSimplified(closed ? [...points, points[0]] : points, IDLE_POINT * coarseness)
    let isDown = false
    let isWhole = closed
    for (let i = 1; i < corners.length; i++) {
      const ends = [corners[i - 1], corners[i]].map(({ x, y }) => `${x} ${y}`)
      const way = ends.sort().join()
      if (drawn.has(way)) {
        isDown = isWhole = false
        continue
      }
      drawn.add(way)
      if (drawn.size > MOST_CORNERS) throw new EngineError('drawingTooDetailed')
      // from the corner before, so that the two are joined
      const from = isDown ? i : Math.max(0, i - 2)
      if (!isDown) plain.moveTo(corners[from].x, corners[from].y)
      for (const { x, y } of corners.slice(isDown ? i : from + 1, i + 1)) plain.lineTo(x, y)
      isDown = true
    }
    if (isWhole) plain.closePath()
  }
  return plain
}

export const strokedLines = ({ path, transform }: Figure): FlatLine[] =>
  flatLines(path, transform, TOLERANCE, SEEN).map(({ points, closed }) => ({
    points: (closed ? ringSimplified : polylineSimplified)(points, IDLE_POINT),
    closed,
  }))

/** The area in which a clip lets anything be seen. */
const areasOf = remembered(({ figures, isMask, isByOpacity }: Clip): Region[] => {
  if (!isMask)
    return regionsUnion(
      figures.flatMap((figure) => areasClipped(filledAreas(figure, figure.style['clip-rule']), figure.clips)),
    )
  let areas: Region[] = []
  for (const figure of figures) {
    const { fill, stroke, style, clips } = figure
    const light = (colour: Colour, painted: readonly Region[]) => {
      const seen = areasClipped(painted, clips)
      if (isByOpacity ? colour.opacity >= 0.5 : isLight(colour)) areas = regionsUnion([...areas, ...seen])
      else if (colour.opacity >= 0.5) areas = regionsDifference(areas, seen)
    }
    if (fill) light(fill, filledAreas(figure, style['fill-rule']))
    if (stroke) light(stroke, strokedAreas(figure))
  }
  return areas
})

export const areasClipped = (areas: readonly Region[], clips: readonly Clip[]): Region[] =>
  clips.reduce<Region[]>(
    (left, clip) => {
      const inside = areasOf(clip)
      const box = isPlainBox(inside) && pointsBox(inside[0].points)
      const isWhole = ({ points }: Region) => box && boxContainsBox(box, pointsBox(points)!)
      return left.every(isWhole) ? left : regionsIntersection(left, inside)
    },
    [...areas],
  )

const isPlainBox = ([first, ...others]: readonly Region[]): boolean => {
  if (!first || others.length > 0 || first.holes.length > 0 || first.points.length !== 4) return false
  return first.points.every(({ x, y }, i) => {
    const next = first.points[(i + 1) % 4]
    return x === next.x || y === next.y
  })
}

export const linesClipped = (lines: readonly FlatLine[], clips: readonly Clip[]): FlatLine[] =>
  clips.reduce<FlatLine[]>(
    (left, clip) => left.flatMap((line) => lineClipped(line, areasOf(clip))),
    [...lines],
  )

/** The parts of a line that lie inside. */
function lineClipped(line: FlatLine, areas: readonly Region[]): FlatLine[] {
  const points = line.closed ? [...line.points, line.points[0]] : line.points
  const crossings = areas.flatMap(regionRings).flatMap((ring) => polylineCrossings(points, ring, true))
  const places = [0, ...crossings.map(({ alongLine }) => alongLine).sort((a, b) => a - b), points.length - 1]
  const isSeen = (from: number, to: number) => {
    const middle = polylineAtPlace(points, (from + to) / 2)
    return areas.some((area) => regionContains(area, middle))
  }
  if (crossings.length === 0) return isSeen(0, 1) ? [line] : []
  return places.slice(1).flatMap((to, i): FlatLine[] => {
    const from = places[i]
    if (to - from < 1e-9 || !isSeen(from, to)) return []
    const between = points.filter((_, k) => k > from && k < to)
    return [
      { points: [polylineAtPlace(points, from), ...between, polylineAtPlace(points, to)], closed: false },
    ]
  })
}
