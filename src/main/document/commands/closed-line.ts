// A running line whose ends are joined: a region that sews nothing inside, with the line's stitch as its border.
import { withNodeDeleted } from '../../../shared/document/edits/node-edits'
import type { BorderSewAttributes } from '../../../shared/document/settings/border-attributes'
import { BAND_CROSSINGS, COMMERCIAL_DENSITY, DENSITY_MIN } from '../../../shared/document/settings/densities'
import {
  defaultSewAttributes,
  type SewAttributes,
  STEIL_DEFAULT_WIDTH_MM,
} from '../../../shared/document/settings/sew-attributes'
import { BORDER_SEW_TYPES, type BorderSewType } from '../../../shared/document/settings/sew-types'
import type { Shape } from '../../../shared/document/shape'
import { effectiveCornerNodes, SAME_NODE } from '../../../shared/geometry/curve-corners'
import { pointDistance } from '../../../shared/geometry/point'

/** The width of a line sewn zigzag. */
const ZIGZAG_LINE_WIDTH_MM = 2

/** The border that looks like the line did. */
function borderLike(line: SewAttributes): BorderSewAttributes {
  const { sewType, density, pullCompensation, jaggedSides, jaggedDepthMm } = line
  const border = { enabled: true, pullCompensation }
  if (sewType === 'steil') {
    const widthMm = line.widthMm ?? STEIL_DEFAULT_WIDTH_MM
    return { ...border, sewType: 'satin', density, widthMm, jaggedSides, jaggedDepthMm }
  }
  if (sewType === 'zigzag') {
    const crossings = Math.max(DENSITY_MIN, density / BAND_CROSSINGS)
    return { ...border, sewType, density: crossings, widthMm: ZIGZAG_LINE_WIDTH_MM }
  }
  return sewType !== 'satin' && (BORDER_SEW_TYPES as readonly string[]).includes(sewType)
    ? { ...border, sewType: sewType as BorderSewType, density }
    : { ...border, sewType: 'running', density: COMMERCIAL_DENSITY.RUNNING }
}

export function lineClosed(line: Shape): Shape {
  const { points } = line
  if (line.type !== 'runningPattern' || line.manualStitches || points.length < 3) return line
  const ring =
    points.length > 3 && pointDistance(points[0], points[points.length - 1]) <= SAME_NODE
      ? withNodeDeleted(line, points.length - 1)
      : line

  // a curve keeps its course: where it was sharp it stays sharp, at its old ends too
  const curve: Partial<Shape> = line.curved
    ? {
        type: 'curvedBlock',
        cornersExplicit: true,
        cornerNodes: effectiveCornerNodes(
          ring.points,
          false,
          ring.cornerNodes,
          line.cornersExplicit === true,
        ),
      }
    : { type: 'straightBlock', cornersExplicit: undefined }
  return {
    ...ring,
    ...curve,
    curved: undefined,
    // The border is laid along the outline, also where a font had placed each stitch of the line.
    needlePoints: undefined,
    closed: true,
    sewAttributes: { ...defaultSewAttributes('straightBlock'), sewType: 'notSewn' },
    borderAttributes: borderLike(line.sewAttributes),
  }
}
