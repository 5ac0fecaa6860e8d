// The engine method "clickRegionBoolean": a clicked area added to a block, or cut out of it.
import { isRegionShape } from '../../../src/shared/document/shape-types'
import { regionsGrown } from '../../../src/shared/geometry/regions/offset'
import { type Region, regionArea } from '../../../src/shared/geometry/regions/region'
import {
  plainRegions,
  regionsDifference,
  regionsIntersection,
  ringRegions,
} from '../../../src/shared/geometry/regions/region-operations'
import { ringArea } from '../../../src/shared/geometry/ring'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { ringRedrawer } from '../../../src/shared/outlines/areas/drawn-lines'
import { regionsOverlaid, shapeRegions } from '../../../src/shared/outlines/areas/shape-regions'
import type {
  ClickBooleanAnswer,
  ClickBooleanRequest,
  ClickedOutline,
} from '../../../src/shared/tracing/clicked-area'

/** Thinner rims and slivers are left over where an area was grown; nobody wants them as pieces. */
const THINNEST = 0.3 * UNITS_PER_MM
const SMALLEST_AREA = 0.3 * UNITS_PER_MM ** 2

const refused = (reason: string): ClickBooleanAnswer => ({ ok: false, reason })

export function clickRegionBoolean({ op, shape, region }: ClickBooleanRequest): ClickBooleanAnswer {
  if (!isRegionShape(shape.type) || shape.points.length < 3) return refused('not-a-block')
  const area = {
    ...region,
    type: 'curvedBlock',
    cornersExplicit: region.cornerNodes ? true : undefined,
  } as const
  const layers = [shapeRegions(shape), shapeRegions(area)]
  const [block, clicked] = layers.map(({ regions }) => plainRegions(regions))
  if (clicked.length === 0) return refused('empty')
  if (areaOf(clicked) < SMALLEST_AREA) return refused('too small')

  const common = regionsIntersection(block, clicked)
  if (op === 'add') {
    if (common.length === 0) return refused('not-touching')
    if (solid(regionsDifference(clicked, block)).length === 0) return refused('already-in')
  } else {
    if (solid(common).length === 0) return refused('not-inside')
    if (solid(regionsDifference(block, clicked)).length === 0) return refused('nothing-left')
  }

  const { lines, trace } = regionsOverlaid(layers)
  const redraw = ringRedrawer(lines)
  const left = trace((windings, at) =>
    op === 'add' ? windings[at] > 0 || windings[at + 1] > 0 : windings[at] > 0 && windings[at + 1] <= 0,
  )
  const pieces = left
    .filter((part) => solid(plainRegions([part])).length > 0)
    .sort((a, b) => ringArea(b.points) - ringArea(a.points))
    .map((part): ClickedOutline => {
      const outline = redraw(part)
      const holes = part.holes.filter((hole) => solid(ringRegions(hole.points)).length > 0).map(redraw)
      return {
        points: outline.points,
        cornerNodes: outline.cornerNodes,
        holes: holes.map(({ points }) => points),
        holeCornerNodes: holes.map(({ cornerNodes }) => cornerNodes),
      }
    })
  return { ok: true, pieces }
}

const areaOf = (regions: readonly Region[]): number =>
  regions.reduce((sum, region) => sum + regionArea(region), 0)

/** What is worth sewing of regions: nothing of what is thinner than thread. */
const solid = (regions: readonly Region[]): Region[] =>
  regionsGrown(regions, -THINNEST / 2).filter((region) => regionArea(region) > 0.01)
