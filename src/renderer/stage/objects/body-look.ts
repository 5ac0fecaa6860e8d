// How an object is drawn as geometry: filled in the solid look, as its outline in the others.
import { LEGACY_BORDER_WIDTH_MM } from '../../../shared/document/settings/border-attributes'
import { isAppliqueShape, type Shape } from '../../../shared/document/shape'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { shadedRgb, threadRgb } from '../../../shared/thread-look/shade'
import { rgbToHex } from '../../../shared/threads/colour'
import { isFlat, type ViewMode } from '../looks'
import { isClosedRegion } from './outline'

const EDGE_SHADE = 0.62

export interface BodyLook {
  readonly fill?: string
  readonly stroke: string
  /** The width of a border that runs along the outline, in document units; 0 for a plain line. */
  readonly ribbonWidth: number
  readonly opacity: number
}

const coverWidth = ({ appliqueAttributes }: Shape) =>
  appliqueAttributes?.enabled ? appliqueAttributes.coverWidthMm * UNITS_PER_MM : 0

function borderWidth({ borderAttributes: border }: Shape): number {
  const isBand = border?.enabled && (border.sewType === 'satin' || border.sewType === 'zigzag')
  return isBand ? (border.widthMm ?? LEGACY_BORDER_WIDTH_MM) * UNITS_PER_MM : 0
}

/** The width of a satin border or of an appliqué's cover, in document units; 0 without one. */
export const ribbonWidth = (shape: Shape): number => Math.max(borderWidth(shape), coverWidth(shape))

/** Null where the object's stitches stand for it. */
export function bodyLook(shape: Shape, mode: ViewMode, hasStitches: boolean): BodyLook | null {
  const hasGeometry = isFlat(mode) && !shape.manualStitches
  if (!hasGeometry && hasStitches) return null
  const isSolid = mode === 'solid' && isClosedRegion(shape)
  const isSewn = !isAppliqueShape(shape) && shape.sewAttributes.sewType !== 'notSewn'
  const isFilled = isSolid && isSewn
  return {
    fill: isFilled ? shape.color : undefined,
    // A darker edge sets an area off. Where there is none, the edge alone shows the thread's colour.
    stroke: isFilled ? rgbToHex(shadedRgb(threadRgb(shape.color), EDGE_SHADE)) : shape.color,
    ribbonWidth: isSolid ? ribbonWidth(shape) : 0,
    opacity: hasGeometry || !shape.closed ? 1 : 0.25,
  }
}
