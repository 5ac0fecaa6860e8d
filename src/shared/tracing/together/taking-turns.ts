// Areas reach far beneath the strokes beside them, which then have to be sewn later. Where that asks for one change of thread after
// another, they end there instead, and each colour can have its turn.
import type { CommandPayload } from '../../document/commands'
import type { Shape } from '../../document/shape'
import { isBlockType } from '../../document/shape-types'
import { ringSimplified } from '../../geometry/polyline-simplified'
import { regionsGrown } from '../../geometry/regions/offset'
import { type Region, regionArea, regionRings } from '../../geometry/regions/region'
import { regionsDifference, regionsIntersection, ringRegions } from '../../geometry/regions/region-operations'
import { UNITS_PER_MM } from '../../geometry/units'
import { sewnHoles, sewnOutline } from '../../outlines/shape-outline'
import { MIN_REGION_AREA_MM2 } from '../../preflight/limits'
import { remembered } from '../../remembered'
import { coverageConstraints } from '../../sewing-order/coverage'
import { areaSewing, hasNoRows } from '../regions/suggested-sewing'
import { TRAP_GROW_UNITS } from '../traced/trapping'

type Steps = CommandPayload<'CompositeEdit'>['commands'][number][]

// Lengths are document units.
/** What two areas share in a broader place is more than the edge of one beneath the other. */
const BROADEST_EDGE = 10
/** Where the new edge strays less from its nodes, nobody sees it. */
const NODES_WITHIN = 0.3

const regionsOf = remembered((shape: Shape) => ringRegions(sewnOutline(shape), sewnHoles(shape)))

const isLargeEnough = (region: Region): boolean =>
  regionArea(region) >= MIN_REGION_AREA_MM2 * UNITS_PER_MM ** 2

/** What draws back the edges that reach far beneath later areas. `shapes` are in the order in which they are sewn. */
export function edgesDrawnBack(shapes: readonly Shape[]): Steps {
  const over = new Map<Shape, Region[]>()
  for (const { lower, upper } of coverageConstraints(shapes)) {
    const [area, later] = [shapes[lower], shapes[upper]]
    if (!isBlockType(area.type) || !isBlockType(later.type) || area.color === later.color) continue
    const shared = regionsIntersection(regionsOf(area), regionsOf(later))
    if (shared.length && !regionsGrown(shared, -BROADEST_EDGE / 2).length)
      over.set(area, [...(over.get(area) ?? []), ...regionsOf(later)])
  }
  return [...over].flatMap(([area, later]) => {
    const covered = regionsGrown(later, -TRAP_GROW_UNITS, 'pointed')
    const left = regionsDifference(regionsOf(area), covered).filter(isLargeEnough)
    if (left.length !== 1) return []
    const [points, ...holes] = regionRings(left[0])
      .map((ring) => ringSimplified(ring, NODES_WITHIN))
      .filter(({ length }) => length > 2)
    if (hasNoRows(points, holes)) return []
    const { id: shapeId, sewAttributes } = area
    const steps: Steps = [
      { type: 'ReplaceShapeGeometry', payload: { shapeId, type: 'straightBlock', points, holes } },
    ]
    if (sewAttributes.sewType !== 'fill') return steps
    const { sewType, direction } = areaSewing(points, holes)
    const payload = { shapeId, sewAttributes: { ...sewAttributes, sewType, direction } }
    return [...steps, { type: 'SetSewAttributes', payload }]
  })
}
