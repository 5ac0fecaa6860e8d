/*
 * Replaces an outline that is nearly a basic figure with that exact figure. For each block,
 * bestFigure builds a circle, an oval, a square and a rectangle from the outline's area and
 * spread, measures how far each lies from the outline, and picks one. The repair then sorts the
 * results: too far off is refused, close enough to be exact already is left alone, and the rest
 * are snapped. Distances are in document units until they are told in millimetres.
 */
import type { Shape } from '../../../src/shared/document/shape'
import { isBlockType } from '../../../src/shared/document/shape-types'
import { angleVector } from '../../../src/shared/geometry/angle'
import { convexHull, smallestRectangle } from '../../../src/shared/geometry/hull'
import type { Point } from '../../../src/shared/geometry/point'
import { polylineNearest, polylineResampled } from '../../../src/shared/geometry/polyline'
import { ringArea, ringCentroid } from '../../../src/shared/geometry/ring'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { sewnOutline } from '../../../src/shared/outlines/shape-outline'
import type { ChangeOf } from '../../../src/shared/repairs/change'
import type { Repair } from '../repair'
import { applied, refused, say, told } from '../say'

type Name = 'circle' | 'oval' | 'square' | 'rectangle'

interface Figure {
  readonly what: Name
  readonly ring: readonly Point[]
  /** How far the outline lies from it at most, in document units. */
  readonly off: number
}

/** Farther off, as a share of its size, the outline is something else. */
const LIKE = 0.04
/**
 * The cap takes over for large shapes: at 20 mm the limit is 4 percent, 0.8 mm, but at 50 mm it is
 * 1.5 mm instead of 2.
 */
const LIKE_MM = 1.5
/** A round outline of straight edges is as exact as one can be. */
const EXACT = 1.2
const OVAL_NODES = 16
const SAMPLES = 160

/** An outline that is nearly a circle, an oval, a square or a rectangle becomes one. */
export const perfectShapeSnap: Repair = ({ targets }) => {
  // The area has to be above zero because spread divides by it.
  const blocks = targets.filter(
    (shape) => isBlockType(shape.type) && !shape.manualStitches && ringArea(sewnOutline(shape)) > 0,
  )
  if (!blocks.length) return refused(say('selectShapeToSnap'))
  const fits = blocks.map((shape) => ({ shape, ...bestFigure(sewnOutline(shape)) }))
  const like = fits.filter(({ isLike }) => isLike)
  const off = like.filter(({ figure }) => figure.off > EXACT)
  if (!off.length) {
    if (like.length)
      return refused(say('alreadyExactShape', { what: say(`clauses.figures.${like[0].figure.what}`) }))
    // The first fit speaks for the selection only when it is the sole one.
    const [{ figure }] = fits
    const nearest = say(`nearestShape.${figure.what}`, { mm: told(figure.off / UNITS_PER_MM) })
    return refused(fits.length === 1 ? nearest : say('notCloseToBasicShape'))
  }
  const names = [...new Set(off.map(({ figure }) => figure.what))]
  return applied(
    off.map(({ shape, figure }) => snapped(shape, figure)),
    say('snappedToBasicShape', {
      count: off.length,
      what: names.map((name) => say(`clauses.figures.${name}`)),
      mm: told(Math.max(...off.map(({ figure }) => figure.off)) / UNITS_PER_MM),
    }),
  )
}

function snapped({ id }: Shape, { what, ring }: Figure): ChangeOf<'geometry'> {
  const isRound = what === 'circle' || what === 'oval'
  // The ring was measured with 96 points; every sixth is kept, which leaves 16 nodes. Its length
  // must stay a multiple of OVAL_NODES for this to pick evenly.
  const points = isRound ? ring.filter((_, i) => i % (ring.length / OVAL_NODES) === 0) : ring
  return {
    kind: 'geometry',
    shapeId: id,
    points,
    type: isRound ? 'curvedBlock' : 'straightBlock',
    cornerNodes: [],
    ...(isRound && { cornersExplicit: true }),
  }
}

/** A simpler figure is taken unless the other one fits much better. */
const CLEARLY_BETTER = 0.6

function bestFigure(outline: readonly Point[]): { figure: Figure; isLike: boolean } {
  const { centre, angle, long, short } = spread(outline)
  const box = smallestRectangle(convexHull(outline))
  const boxAngle = box ? box.angle : angle
  const round = (along: number, across: number) =>
    Array.from({ length: OVAL_NODES * 6 }, (_, i) => {
      const way = angleVector((360 * i) / (OVAL_NODES * 6))
      return placed(centre, angle, way.x * along, way.y * across)
    })
  const corners = (width: number, height: number) =>
    [
      [-1, -1],
      [1, -1],
      [1, 1],
      [-1, 1],
    ].map(([x, y]) => placed(box?.centre ?? centre, boxAngle, (x * width) / 2, (y * height) / 2))
  const [width, height] = sides(outline, box)
  // The circle gets the same area as the outline, as the square and the rectangle do.
  const radius = Math.sqrt(ringArea(outline) / Math.PI)
  const figure = (what: Name, ring: readonly Point[]): Figure => ({
    what,
    ring,
    off: distanceOff(outline, ring),
  })
  // If the simple figure is 10 units off, the other must be under 0.6 * 10 - 1.2 = 4.8 to win. Up
  // to 2 units off, the simple one stays whatever the other measures.
  const pick = (simple: Figure, other: Figure) =>
    other.off < CLEARLY_BETTER * simple.off - EXACT ? other : simple
  // In a filled ellipse the spread along an axis is half the semi-axis, so doubling it gives the
  // semi-axis back.
  const oval = pick(figure('circle', round(radius, radius)), figure('oval', round(2 * long, 2 * short)))
  const side = Math.sqrt(width * height)
  const angular = pick(figure('square', corners(side, side)), figure('rectangle', corners(width, height)))
  const best = oval.off < angular.off ? oval : angular
  const size = Math.max(width, height)
  return { figure: best, isLike: best.off <= Math.min(LIKE * size, LIKE_MM * UNITS_PER_MM) }
}

/**
 * Takes a place from the figure's own axes to the document: along follows the angle, across is at
 * right angles to it.
 */
const placed = ({ x, y }: Point, angle: number, along: number, across: number): Point => {
  const way = angleVector(angle)
  return { x: x + way.x * along - way.y * across, y: y + way.y * along + way.x * across }
}

/** The sides of the rectangle that has the outline's area: a wobbly one reaches beyond it here and there. */
function sides(outline: readonly Point[], box: ReturnType<typeof smallestRectangle>): [number, number] {
  if (!box) return [0, 0]
  // Both sides shrink by the same factor, so the proportions stay. A 20 by 10 box around an area
  // of 180 is scaled by about 0.95, to roughly 19 by 9.5.
  const scale = Math.sqrt(ringArea(outline) / (box.longSide * box.shortSide))
  return [box.longSide * scale, box.shortSide * scale]
}

/** The middle of an area, the direction in which it spreads most, and how far it spreads along and across it. */
function spread(ring: readonly Point[]) {
  const centre = ringCentroid(ring)
  let [xx, xy, yy, area] = [0, 0, 0, 0]
  ring.forEach((point, i) => {
    const next = ring[(i + 1) % ring.length]
    const [ax, ay, bx, by] = [point.x - centre.x, point.y - centre.y, next.x - centre.x, next.y - centre.y]
    // Twice the signed area of the triangle between the centre and this edge. The sums add up the
    // second moments of these triangles.
    const cross = ax * by - ay * bx
    area += cross / 2
    xx += (cross * (ax * ax + ax * bx + bx * bx)) / 12
    yy += (cross * (ay * ay + ay * by + by * by)) / 12
    xy += (cross * (ax * by + 2 * ax * ay + 2 * bx * by + bx * ay)) / 24
  })
  // The area carries the same sign as the sums, so the direction in which the ring runs cancels
  // out.
  const [sx, sy, sxy] = [xx / area, yy / area, xy / area]
  const middle = (sx + sy) / 2
  // Middle plus and minus this are the variances along the two main axes. For a flat outline the
  // smaller can round to just below zero, so it is held at 0 before the root.
  const apart = Math.hypot((sx - sy) / 2, sxy)
  return {
    centre,
    angle: (Math.atan2(2 * sxy, sx - sy) * 90) / Math.PI,
    long: Math.sqrt(middle + apart),
    short: Math.sqrt(Math.max(0, middle - apart)),
  }
}

/** The farthest that either ring strays from the other. */
function distanceOff(one: readonly Point[], other: readonly Point[]): number {
  const farthest = (from: readonly Point[], to: readonly Point[]) =>
    Math.max(
      ...polylineResampled([...from, from[0]], SAMPLES).map(
        (point) => polylineNearest(to, point, true)!.distance,
      ),
    )
  // Measured both ways, since one way alone would miss a corner of the figure that the outline
  // never reaches.
  return Math.max(farthest(one, other), farthest(other, one))
}
