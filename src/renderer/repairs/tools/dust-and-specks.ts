/*
 * Finds selected objects too small to sew and answers with a delete change for each. Lettering,
 * manual stitches and objects with an enabled border are passed over before size is looked at.
 * Lines are judged by length, regions by thickness and area, and the report adds up the area of
 * the regions removed.
 */
import type { Shape } from '../../../shared/document/shape'
import { isRegionShape } from '../../../shared/document/shape-types'
import { boxHeight, boxWidth, pointsBox } from '../../../shared/geometry/box'
import { polylineLength } from '../../../shared/geometry/polyline'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { withDecimals } from '../../../shared/localisation'
import { sewnOutline } from '../../../shared/outlines/shape-outline'
import { MIN_REGION_AREA_MM2 } from '../../../shared/preflight/limits'
import { applied, refused } from '../../../shared/repairs/change'
import { inLetteringSet } from '../../../shared/repairs/lettering-sets'
import { shapeAreaMm2 } from '../../../shared/repairs/shape-measures'
import type { OwnRepair } from '../own-repair'
import { text } from '../words'

/** A thinner region holds no stitch. */
const MIN_THICKNESS_MM = 0.6
/**
 * Compared with the length of the whole polyline, not with the distance between its ends.
 */
const MIN_LINE_MM = 1

/** Deletes what is too small to sew. Dots of letters are small on purpose, and a border may be all that an object is for. */
export const dustAndSpeckPurge: OwnRepair = ({ targets }) => {
  const specks = targets.filter(
    (shape) =>
      !inLetteringSet(shape) && !shape.manualStitches && !shape.borderAttributes?.enabled && isSpeck(shape),
  )
  if (!specks.length) {
    // Lettering in the selection gets its own refusal, so the user learns why small dots were
    // left.
    const count = targets.filter(inLetteringSet).length
    return refused(
      count
        ? text('purge.nothingLettering', { count })
        : text('purge.nothing', { area: MIN_REGION_AREA_MM2, thin: MIN_THICKNESS_MM }),
    )
  }
  // Lines are deleted too but have no area to report; if only they go, the sum stays 0 and the
  // shorter message is used.
  const area = specks
    .filter(({ type }) => isRegionShape(type))
    .reduce((sum, shape) => sum + shapeAreaMm2(shape), 0)
  const count = specks.length
  return applied(
    specks.map(({ id }) => ({ kind: 'delete', shapeId: id })),
    area > 0
      ? text('purge.removedArea', { count, area: withDecimals(area, 2) })
      : text('purge.removed', { count }),
  )
}

function isSpeck(shape: Shape): boolean {
  if (!isRegionShape(shape.type)) return polylineLength(shape.points) < MIN_LINE_MM * UNITS_PER_MM
  // This comes before the box and the area, since fewer than three points enclose nothing.
  if (shape.points.length < 3) return true
  const box = pointsBox(sewnOutline(shape))!
  // Thickness is the shorter side of the upright box around the sewn outline, so it is measured
  // along the axes. Either limit alone is enough: a strip 0.5 mm high is a speck however long it
  // is.
  const thickness = Math.min(boxWidth(box), boxHeight(box))
  return thickness < MIN_THICKNESS_MM * UNITS_PER_MM || shapeAreaMm2(shape) < MIN_REGION_AREA_MM2
}
