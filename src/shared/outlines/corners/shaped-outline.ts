// The outline of a design object as it is sewn, with its corners in the shape that their settings give them.
import { LEGACY_BORDER_WIDTH_MM } from '../../document/settings/border-attributes'
import type { CornerSettings } from '../../document/settings/corner-settings'
import { fancyBorder } from '../../document/settings/sew-types'
import { isBlockType, isRegionShape } from '../../document/shape-types'
import { type OutlineCorner, outlineCorners } from '../../geometry/corners/outline-corners'
import { cornersShaped } from '../../geometry/corners/shaped-corners'
import { distinctNodes } from '../../geometry/curve-corners'
import type { Point } from '../../geometry/point'
import { UNITS_PER_MM } from '../../geometry/units'
import { type OutlineRecord, sewnOutline, sewnPath } from '../shape-outline'
import {
  bodyFollowsBand,
  type CorneredShape,
  cornerSettingsAt,
  hasBandBorder,
  ownCornerAt,
} from './corners-in-force'

/** Auto leaves the point of a sharper corner, and all three of an equilateral triangle that was drawn on a coarse grid. */
const AUTO_SHARPEST_DEG = 60.5
/** An Auto radius, in halves of the band's width. */
export const AUTO_RADIUS_IN_HALF_WIDTHS = 1.5

export type OutlinedShape = OutlineRecord & CorneredShape

/** A corner of the sewn outline with its setting and the points of the outline that it became. */
export interface SewnCorner extends OutlineCorner {
  settings: CornerSettings
  first: number
  last: number
}

export interface SewnOutline {
  points: readonly Point[]
  corners: SewnCorner[]
  /** the smallest radius that was possible, where a set radius was held back by sides that are too short */
  reducedToMm: number | null
}

/** The outline that the body of a block fills, or the path of a line. */
export const bodyOutline = (shape: OutlinedShape): SewnOutline => shapedOutline(shape, bodyCornerAt)

/** The outline that the border runs along. */
export const borderOutline = (shape: OutlinedShape): SewnOutline => shapedOutline(shape, cornerSettingsAt)

/** The holes, each as a shape of its own. Settings of single nodes belong to the outline alone. */
export const holesAsShapes = <S extends OutlinedShape>(shape: S): S[] =>
  (shape.holes ?? []).flatMap((points, i) => {
    if (points.length < 3) return []
    const cornerNodes = shape.cornersExplicit ? shape.holeCornerNodes?.[i] : undefined
    return [{ ...shape, points, cornerNodes, cornersAt: undefined, holes: undefined }]
  })

/** The setting that shapes a corner of the body: its border's only when the body follows it. */
export function bodyCornerAt(shape: CorneredShape, node: number): CornerSettings {
  const turnedByLines = isBlockType(shape.type) && shape.directionLines?.length
  const shaped = !turnedByLines && (ownCornerAt(shape, node) || shape.corners || bodyFollowsBand(shape))
  return shaped ? cornerSettingsAt(shape, node) : { shape: 'sharp', radiusMm: null }
}

/** The radius that a setting asks for, in document units; 0 leaves the corner as drawn. */
export function cornerRadiusAsked(
  settings: CornerSettings,
  turn: number,
  bandWidthMm: number | null,
): number {
  if (settings.shape === 'sharp') return 0
  if (settings.radiusMm !== null) return settings.radiusMm * UNITS_PER_MM
  if (bandWidthMm === null || 180 - turn < AUTO_SHARPEST_DEG) return 0
  return ((AUTO_RADIUS_IN_HALF_WIDTHS * bandWidthMm) / 2) * UNITS_PER_MM
}

/** The width of a band border as it is sewn; null without one. */
function bandWidthMm(shape: Pick<CorneredShape, 'borderAttributes'>): number | null {
  const border = shape.borderAttributes
  if (!border || !hasBandBorder(shape)) return null
  return Math.max(border.widthMm ?? LEGACY_BORDER_WIDTH_MM, fancyBorder(border.sewType)?.leastWidthMm ?? 0)
}

function shapedOutline(shape: OutlinedShape, settingsAt: typeof cornerSettingsAt): SewnOutline {
  const closed = isRegionShape(shape.type)
  const drawn = closed ? sewnOutline(shape) : sewnPath(shape)
  const outline = distinctNodes(drawn, closed).map((index) => drawn[index])
  const found = outlineCorners(outline, shape.points, closed)
  const settings = found.map(({ node }) => settingsAt(shape, node))
  const asked = found.map(({ turn }, i) => cornerRadiusAsked(settings[i], turn, bandWidthMm(shape)))
  const shaped = cornersShaped(
    outline,
    closed,
    found.map(({ index }, i) => ({ index, shape: settings[i].shape, radius: asked[i] })),
  )
  return {
    points: shaped.points,
    corners: found.map(({ index, node, turn }, i) => {
      const { first, last } = shaped.corners[i]
      return { index, node, turn, settings: settings[i], first, last }
    }),
    reducedToMm: radiusReducedTo(
      settings,
      asked,
      shaped.corners.map(({ radius }) => radius),
    ),
  }
}

/** The smallest radius given, in millimetres, among the corners whose set radius was held back. */
export function radiusReducedTo(
  settings: readonly CornerSettings[],
  asked: readonly number[],
  given: readonly number[],
): number | null {
  const reduced = given.filter((radius, i) => settings[i].radiusMm !== null && radius < asked[i] - 1e-6)
  return reduced.length > 0 ? Math.min(...reduced) / UNITS_PER_MM : null
}
