// The engine method "clickRegionBoolean": a clicked area added to a block, or cut out of it.
import { isBlockType } from '../../../src/shared/document/shape-types'
import { regionsGrown } from '../../../src/shared/geometry/regions/offset'
import type { TracedRing } from '../../../src/shared/geometry/regions/overlay'
import { type Region, regionArea } from '../../../src/shared/geometry/regions/region'
import {
  plainRegions,
  regionsDifference,
  regionsIntersection,
  regionsRings,
  ringRegions,
} from '../../../src/shared/geometry/regions/region-operations'
import { ringArea } from '../../../src/shared/geometry/ring'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { ringRedrawer } from '../../../src/shared/outlines/areas/drawn-lines'
import { plainRings, regionsOverlaid, shapeRegions } from '../../../src/shared/outlines/areas/shape-regions'
import { sewnHoles, sewnOutline } from '../../../src/shared/outlines/shape-outline'
import type {
  ClickBooleanAnswer,
  ClickBooleanRequest,
  ClickedOutline,
} from '../../../src/shared/tracing/clicked-area'
import { plainNodes } from './plain-nodes'

/** Thinner rims and slivers are left over where an area was grown; nobody wants them as pieces. */
const THINNEST = 0.3 * UNITS_PER_MM
const SMALLEST_AREA = 0.3 * UNITS_PER_MM ** 2

/** As near as curves are fitted to a picture. */
const CURVES_WITHIN = 0.1 * UNITS_PER_MM

const refused = (reason: string): ClickBooleanAnswer => ({ ok: false, reason })

export function clickRegionBoolean({ op, shape, region }: ClickBooleanRequest): ClickBooleanAnswer {
  if (!isBlockType(shape.type) || !shape.closed || shape.points.length < 3) return refused('not-a-block')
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

  const rims = op === 'add' ? [] : rimsLeft(block, clicked)
  const { lines, trace } = regionsOverlaid([...layers, plainRings(regionsRings(rims))])
  const redrawn = ringRedrawer(lines, CURVES_WITHIN)
  const before = [sewnOutline(shape), ...sewnHoles(shape)]
  const redraw = (ring: TracedRing) => plainNodes(redrawn(ring), before)
  const left = trace((windings, at) =>
    op === 'add'
      ? windings[at] > 0 || windings[at + 1] > 0
      : windings[at] > 0 && windings[at + 1] <= 0 && windings[at + 2] <= 0,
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

/** Smaller ones are only the corners of what is left, in square units. */
const SMALLEST_RIM = 4
/** What is shrunk and grown again is off by less than this. */
const ROUNDING = 0.2
/** Rims overlap what they are cut from a little, so that nothing of them stays. */
const BESIDE_RIM = 0.05

/** A block is a little larger than its area: along its edge a cut leaves a rim that hangs on to the rest. */
function rimsLeft(block: readonly Region[], cut: readonly Region[]): Region[] {
  const left = regionsDifference(block, cut)
  const broad = regionsGrown(regionsGrown(left, -THINNEST / 2), THINNEST / 2 + ROUNDING, 'pointed')
  const beside = regionsGrown(cut, BESIDE_RIM)
  const rims = regionsDifference(left, broad).filter(
    (rim) => regionArea(rim) >= SMALLEST_RIM && regionsIntersection([rim], beside).length > 0,
  )
  return regionsGrown(rims, BESIDE_RIM, 'pointed')
}

const areaOf = (regions: readonly Region[]): number =>
  regions.reduce((sum, region) => sum + regionArea(region), 0)

/** What is worth sewing of regions: nothing of what is thinner than thread. */
const solid = (regions: readonly Region[]): Region[] =>
  regionsGrown(regions, -THINNEST / 2).filter((region) => regionArea(region) > 0.01)
