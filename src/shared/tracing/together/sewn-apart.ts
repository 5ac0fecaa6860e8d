// What the checks can still find in objects made of an artwork, once they are sewn: a place where too many of them meet. Each mend
// is so small that nobody sees it.
import type { CommandPayload } from '../../document/commands'
import { shapesNamed } from '../../document/named-shapes'
import type { Shape } from '../../document/shape'
import { isRegionShape } from '../../document/shape-types'
import { boxDistance, boxHeight, boxIsUpright, boxWidth, pointsBox } from '../../geometry/box'
import { type Point, pointBetween, pointDistance } from '../../geometry/point'
import { polylineLength, polylineNearest, polylineResampled } from '../../geometry/polyline'
import { ringContains } from '../../geometry/ring'
import { UNITS_PER_MM } from '../../geometry/units'
import type { PreflightFinding } from '../../preflight/findings'
import { CELL_MM } from '../../preflight/thread-layers'

type Steps = CommandPayload<'CompositeEdit'>['commands'][number][]

// Lengths are document units.
/** Nodes so near to a worn hole make the needle go through it. */
const AT_HOLE = 5
/** They make way by so much, towards what the object has within this distance, and by less where that is too much for it. */
const WAYS = [4, 2]
const OWN_PART = 25
const LOOK = 3
/** A larger object goes through the hole with a stitch of its rows, and lies on cloth elsewhere. */
const LARGE = 200

/** What may mend a finding; `trial` counts what was tried at the same place before. */
export function sewnApart(finding: PreflightFinding, shapes: readonly Shape[], trial: number): Steps {
  const { code, message, place, shapeIds } = finding
  if (!place) return []
  if (code === 'density-overload')
    return lessThread(
      shapes.filter((shape) => liesAt(shape, place)),
      trial,
    )
  const named = shapesNamed(shapes, shapeIds)
  if (message === 'wornHole') return nodesApart(named, place, trial)
  return message === 'clusteredHoles' ? rowsTurned(named, trial) : []
}

function liesAt({ type, points }: Shape, place: Point): boolean {
  const reach = CELL_MM * UNITS_PER_MM
  if (boxDistance(pointsBox(points)!, place) >= reach) return false
  const isRegion = isRegionShape(type)
  if (isRegion && ringContains(points, place)) return true
  return pointDistance(polylineNearest(points, place, isRegion)!.point, place) < reach
}

const sizeOf = ({ points }: Shape): number => {
  const box = pointsBox(points)!
  return Math.max(boxWidth(box), boxHeight(box))
}

/** Every other of the objects that meet there ends a little before it, and the rest of them when that isn't enough. */
function nodesApart(shapes: readonly Shape[], hole: Point, trial: number): Steps {
  const small = shapes.filter((shape) => sizeOf(shape) < LARGE).sort((a, b) => sizeOf(a) - sizeOf(b))
  const way = WAYS[Math.floor(trial / 2) % WAYS.length]
  return small
    .filter((_, i) => i % 2 === trial % 2)
    .flatMap(({ id: shapeId, type, points }) => {
      const edge = isRegionShape(type) ? [...points, points[0]] : points
      const looks = polylineResampled(edge, Math.ceil(polylineLength(edge) / LOOK) + 2)
      const own = looks.filter((point) => pointDistance(point, hole) < OWN_PART)
      if (!own.length) return []
      const middle = {
        x: own.reduce((sum, { x }) => sum + x, 0) / own.length,
        y: own.reduce((sum, { y }) => sum + y, 0) / own.length,
      }
      return points.flatMap((point, pointIndex) => {
        const room = pointDistance(point, middle)
        if (pointDistance(point, hole) > AT_HOLE || room < 1) return []
        const { x, y } = pointBetween(point, middle, Math.min(0.5, way / room))
        return { type: 'MovePoint', payload: { shapeId, pointIndex, x, y } }
      })
    })
}

/** Where rows are cut short by what lies on them, they end elsewhere in another direction. */
const TURNS = [5, -5, 10, -10]

const rowsTurned = (shapes: readonly Shape[], trial: number): Steps =>
  shapes.flatMap(({ id: shapeId, points, sewAttributes }) => {
    if (trial >= TURNS.length || sewAttributes.sewType !== 'fill') return []
    const before = TURNS[trial - 1] ?? 0
    const now = sewAttributes.direction ?? (boxIsUpright(pointsBox(points)!) ? 90 : 0)
    const direction = (now - before + TURNS[trial] + 180) % 180
    return { type: 'SetSewAttributes', payload: { shapeId, sewAttributes: { ...sewAttributes, direction } } }
  })

/** Thread on thread needs nothing beneath it, and covers with fewer rows. */
const LIGHTER = [1, 0.9, 0.9]
const LIGHTEST = { satin: 2.2, fill: 3.6 }

/** Among so many others nobody misses a few lines that are shorter than this. A single one may be somebody's smile. */
const MANY_LINES = 8
const MOST_LINES = 3
const SHORT_LINE = 50

function lessThread(shapes: readonly Shape[], trial: number): Steps {
  if (trial >= LIGHTER.length) {
    const lengths = shapes
      .filter(({ type }) => !isRegionShape(type))
      .map(({ id: shapeId, points }) => ({ shapeId, length: polylineLength(points) }))
      .sort((a, b) => a.length - b.length)
    const [shortest] = lengths
    const isMissed =
      trial >= LIGHTER.length + MOST_LINES || lengths.length < MANY_LINES || shortest.length > SHORT_LINE
    return isMissed ? [] : [{ type: 'DeleteShape', payload: { shapeId: shortest.shapeId } }]
  }
  return shapes.flatMap((shape) => {
    const { id: shapeId, sewAttributes } = shape
    const { sewType, density } = sewAttributes
    if (sewType !== 'satin' && sewType !== 'fill') return []
    const lighter = {
      ...sewAttributes,
      underSew: sewAttributes.underSew && (sewType === 'fill' || sizeOf(shape) > LARGE),
      density: Math.min(density, Math.max(LIGHTEST[sewType], density * LIGHTER[trial])),
    }
    return { type: 'SetSewAttributes', payload: { shapeId, sewAttributes: lighter } }
  })
}
