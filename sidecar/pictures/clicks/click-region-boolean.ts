// The engine method "clickRegionBoolean": a clicked area added to a block, or cut out of it.
import { isBlockType } from '../../../src/shared/document/shape-types'
import type { TracedRing } from '../../../src/shared/geometry/regions/overlay'
import type { Region } from '../../../src/shared/geometry/regions/region'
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
import { areaOf } from '../../../src/shared/overlap/thread-areas'
import { MIN_REGION_AREA_MM2 } from '../../../src/shared/preflight/limits'
import type {
  AreaRefusal,
  ClickBooleanAnswer,
  ClickBooleanRequest,
  ClickedOutline,
} from '../../../src/shared/tracing/traced/clicked-area'
import { NODE_FIT_MM_DEFAULT } from '../../../src/shared/tracing/traced/trace-fields'
import { plainNodes } from './plain-nodes'
import { rimsLeft, solidParts } from './rims'

const refused = (reason: AreaRefusal): ClickBooleanAnswer => ({ ok: false, reason })

/**
 * Adds a clicked area to a block or cuts it out, in this order: refuse what can't work, overlay
 * the outlines, trace what is left, then tidy each ring. The checks come first, so the tracing
 * below can count on two areas that meet.
 */
export function clickRegionBoolean({ op, shape, region }: ClickBooleanRequest): ClickBooleanAnswer {
  if (!isBlockType(shape.type) || !shape.closed || shape.points.length < 3) return refused('not-a-block')
  const area = {
    ...region,
    type: 'curvedBlock',
    cornersExplicit: region.cornerNodes ? true : undefined,
  } as const
  // The order counts: the tracing below reads the block at `at`, the clicked area at `at + 1` and
  // the rims at `at + 2`.
  const layers = [shapeRegions(shape), shapeRegions(area)]
  const [block, clicked] = layers.map(({ regions }) => plainRegions(regions))
  if (clicked.length === 0) return refused('empty')
  if (areaOf(clicked) < MIN_REGION_AREA_MM2 * UNITS_PER_MM ** 2) return refused('too small')

  const refusal = op === 'add' ? addingRefused(block, clicked) : cuttingRefused(block, clicked)
  if (refusal) return refused(refusal)

  // Adding leaves no rims, but an empty third layer still goes into the overlay.
  const rims = op === 'add' ? [] : rimsLeft(block, clicked)
  const { lines, trace } = regionsOverlaid([...layers, plainRings(regionsRings(rims))])
  const redrawn = ringRedrawer(lines, NODE_FIT_MM_DEFAULT * UNITS_PER_MM)
  // Nodes of the block's own rings are handed on so that plainNodes keeps them where they are, and
  // only the nodes that the overlay brings in may go.
  const before = [sewnOutline(shape), ...sewnHoles(shape)]
  const redraw = (ring: TracedRing) => plainNodes(redrawn(ring), before)
  const left = trace((windings, at) =>
    op === 'add'
      ? windings[at] > 0 || windings[at + 1] > 0
      : windings[at] > 0 && windings[at + 1] <= 0 && windings[at + 2] <= 0,
  )
  // Slivers thinner than thread are dropped, and the piece with the largest outer ring comes
  // first, its holes not taken off.
  const pieces = left
    .filter((part) => solidParts(plainRegions([part])).length > 0)
    .sort((a, b) => ringArea(b.points) - ringArea(a.points))
    .map((part): ClickedOutline => {
      const outline = redraw(part)
      // A hole too narrow to show in thread is left out, which fills it.
      const holes = part.holes.filter((hole) => solidParts(ringRegions(hole.points)).length > 0).map(redraw)
      return {
        points: outline.points,
        cornerNodes: outline.cornerNodes,
        holes: holes.map(({ points }) => points),
        holeCornerNodes: holes.map(({ cornerNodes }) => cornerNodes),
      }
    })
  return { ok: true, pieces }
}

/**
 * Any overlap counts as touching, however thin. But what the area would add must be thicker than
 * thread, or the block has it already.
 */
function addingRefused(block: readonly Region[], clicked: readonly Region[]): AreaRefusal | null {
  if (regionsIntersection(block, clicked).length === 0) return 'not-touching'
  return solidParts(regionsDifference(clicked, block)).length === 0 ? 'already-in' : null
}

/**
 * Neighbours overlap by a thin rim, so an overlap counts only where it is solid. In the same way,
 * a block of which just a rim would stay has nothing left.
 */
function cuttingRefused(block: readonly Region[], clicked: readonly Region[]): AreaRefusal | null {
  if (solidParts(regionsIntersection(block, clicked)).length === 0) return 'not-inside'
  return solidParts(regionsDifference(block, clicked)).length === 0 ? 'nothing-left' : null
}
