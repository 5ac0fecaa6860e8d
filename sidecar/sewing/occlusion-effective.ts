// The engine method "occlusionEffective": whether the objects above one change its stitches at all.
import { LEGACY_BORDER_WIDTH_MM } from '../../src/shared/document/settings/border-attributes'
import { isBlockType } from '../../src/shared/document/shape-types'
import type { AnswerOf, ParamsOf } from '../../src/shared/engine-methods'
import { boxExpanded, boxRing, pointsBox } from '../../src/shared/geometry/box'
import { ringRegions } from '../../src/shared/geometry/regions/region-operations'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import { coveredParts } from '../../src/shared/outlines/areas/occlusion'
import { sewnOutline } from '../../src/shared/outlines/shape-outline'
import { recordParam } from '../protocol/params'

/** False promises the same stitches with and without the objects above. */
export function occlusionEffective(params: ParamsOf<'occlusionEffective'>): AnswerOf<'occlusionEffective'> {
  const shape = recordParam(params, 'shape')
  const { occluders, borderAttributes: border, points } = shape
  if (!occluders?.length || !isBlockType(shape.type) || shape.manualStitches || points.length < 3) {
    return { effective: false }
  }
  // A border reaches out of the outline: its whole box counts.
  const outline = sewnOutline(shape)
  const reach = border?.enabled ? (border.widthMm ?? LEGACY_BORDER_WIDTH_MM) * UNITS_PER_MM : 0
  const ground = reach > 0 ? boxRing(boxExpanded(pointsBox(outline)!, reach)) : outline
  return { effective: coveredParts(ringRegions(ground), occluders).length > 0 }
}
