// How an object is drawn as geometry: filled in the solid look, as its outline in the others.
import { LEGACY_BORDER_WIDTH_MM } from '../../../shared/document/settings/border-attributes'
import { isAppliqueShape, type Shape } from '../../../shared/document/shape'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { effectiveCorners } from '../../../shared/outlines/corners/corners-in-force'
import { shadeHex } from '../../../shared/thread-look/shade'
import { isFlat, type ViewMode } from '../looks'
import { isClosedRegion } from './outline'

const EDGE_SHADE = 0.62

export interface BodyLook {
  readonly fill?: string
  readonly stroke: string
  /** The width of a border that runs along the outline, in document units; 0 for a plain line. */
  readonly ribbonWidth: number
  /** It runs along the bands that the engine has laid round shaped corners. */
  readonly isBanded: boolean
  readonly isRound: boolean
  readonly opacity: number
}

const coverWidth = ({ appliqueAttributes }: Shape) =>
  appliqueAttributes?.enabled ? appliqueAttributes.coverWidthMm * UNITS_PER_MM : 0

function borderWidth({ borderAttributes: border }: Shape): number {
  const isBand = border?.enabled && (border.sewType === 'satin' || border.sewType === 'zigzag')
  return isBand ? (border.widthMm ?? LEGACY_BORDER_WIDTH_MM) * UNITS_PER_MM : 0
}

/** Whether what runs round the outline runs round the holes too. */
export const bordersHoles = ({ holes, borderAttributes, appliqueAttributes }: Shape): boolean =>
  !holes?.length ||
  !!(appliqueAttributes?.enabled ? appliqueAttributes.traceHoles : borderAttributes?.holeBorders)

/** Null where the object's stitches stand for it. `hasBands`: the engine has laid its border round shaped corners. */
export function bodyLook(
  shape: Shape,
  mode: ViewMode,
  hasStitches: boolean,
  hasBands: boolean,
): BodyLook | null {
  const hasGeometry = isFlat(mode) && !shape.manualStitches
  if (!hasGeometry && hasStitches) return null
  const isSolid = mode === 'solid' && isClosedRegion(shape)
  const isSewn = !isAppliqueShape(shape) && shape.sewAttributes.sewType !== 'notSewn'
  const border = isSolid ? borderWidth(shape) : 0
  const ribbon = Math.max(border, isSolid ? coverWidth(shape) : 0)
  return {
    fill: isSolid && isSewn ? shape.color : undefined,
    stroke: isSolid ? shadeHex(shape.color, EDGE_SHADE) : shape.color,
    ribbonWidth: ribbon,
    isBanded: border > 0 && hasBands,
    isRound: ribbon > 0 && effectiveCorners(shape).shape === 'round',
    opacity: hasGeometry || !shape.closed ? 1 : 0.25,
  }
}
