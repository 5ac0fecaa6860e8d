// How an object is drawn as geometry: filled in the solid look, as its outline in the others.
import { LEGACY_BORDER_WIDTH_MM } from '../../../shared/document/border-attributes'
import { UNITS_PER_MM } from '../../../shared/document/point'
import { isAppliqueShape, type Shape } from '../../../shared/document/shape'
import { effectiveCorners } from '../../../shared/geometry/corners/corners-in-force'
import { shadeHex } from '../../../shared/thread-look/shade'
import type { ViewMode } from '../../view/view-mode'
import { isClosedRegion } from './outline'

const LINE_WIDTH = 1.5
const APPLIQUE_COVER_MM = 2
const EDGE_SHADE = 0.62

export interface BodyLook {
  readonly fill?: string
  readonly stroke: string
  /** In document units. */
  readonly width: number
  /** The border lies in bands whose corners the engine has shaped; the outline itself is then a thin line. */
  readonly bandWidth: number
  readonly isRound: boolean
  readonly opacity: number
}

const coverWidth = ({ appliqueAttributes }: Shape) =>
  appliqueAttributes?.enabled ? (appliqueAttributes.coverWidthMm ?? APPLIQUE_COVER_MM) * UNITS_PER_MM : 0

function borderWidth({ borderAttributes: border }: Shape): number {
  const isBand = border?.enabled && (border.sewType === 'satin' || border.sewType === 'zigzag')
  return isBand ? (border.widthMm ?? LEGACY_BORDER_WIDTH_MM) * UNITS_PER_MM : 0
}

/** Null where the object's stitches stand for it. `hasBands`: the engine has laid its border round shaped corners. */
export function bodyLook(
  shape: Shape,
  mode: ViewMode,
  hasStitches: boolean,
  hasBands: boolean,
): BodyLook | null {
  const isFlat = (mode === 'solid' || mode === 'wireframe') && !shape.manualStitches
  if (!isFlat && hasStitches) return null
  const isSolid = mode === 'solid' && isClosedRegion(shape)
  const isSewn = !isAppliqueShape(shape) && shape.sewAttributes.sewType !== 'notSewn'
  const border = isSolid ? borderWidth(shape) : 0
  const ribbon = Math.max(border, isSolid ? coverWidth(shape) : 0)
  const bandWidth = border > 0 && hasBands ? ribbon : 0
  return {
    fill: isSolid && isSewn ? shape.color : undefined,
    stroke: isSolid ? shadeHex(shape.color, EDGE_SHADE) : shape.color,
    width: bandWidth || !ribbon ? LINE_WIDTH : ribbon,
    bandWidth,
    isRound: ribbon > 0 && effectiveCorners(shape).shape === 'round',
    opacity: isFlat || !shape.closed ? 1 : 0.25,
  }
}
