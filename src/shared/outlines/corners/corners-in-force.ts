// Which corner setting holds where: the node's own, the shape's, or the one that its border implies.
import type { Immutable } from '../../document/immutable'
import type { BorderSewAttributes } from '../../document/settings/border-attributes'
import {
  CORNER_RADIUS_MAX_MM,
  CORNER_RADIUS_MIN_MM,
  CORNER_SHAPES,
  CORNER_STYLES,
  type CornerSettings,
  type CornerShape,
  type NodeCornerSettings,
} from '../../document/settings/corner-settings'
import { fancyBorder, isBandBorder } from '../../document/settings/sew-types'
import { isBlockType } from '../../document/shape-types'

/** What decides a shape's corners. Whole shapes have these fields, and so have the records of covering shapes. */
export interface CorneredShape {
  readonly type: string
  readonly corners?: Immutable<CornerSettings>
  readonly cornersAt?: Immutable<NodeCornerSettings[]>
  readonly borderAttributes?: Immutable<
    Pick<BorderSewAttributes, 'enabled' | 'sewType' | 'cornerStyle' | 'widthMm' | 'underBand'>
  > | null
  readonly directionLines?: readonly unknown[]
  readonly appliqueAttributes?: { readonly enabled: boolean }
}

/** The setting of a satin column whose rails are paired when it is made, and of a letter's column that turns a corner. */
export const NEW_COLUMN_CORNERS: CornerSettings = { shape: 'sharp', radiusMm: null, style: 'auto' }

/** What the corner controls start from when Auto has no band to follow. */
export const DEFAULT_CORNER_RADIUS_MM = 2

const isCornerShape = (value: unknown): value is CornerShape =>
  (CORNER_SHAPES as readonly unknown[]).includes(value)

/** A stored radius as it holds: null is Auto. */
export const cornerRadius = (value: unknown): number | null =>
  typeof value === 'number' && Number.isFinite(value) && value > 0
    ? Math.min(CORNER_RADIUS_MAX_MM, Math.max(CORNER_RADIUS_MIN_MM, value))
    : null

export const hasOwnCorners = (shape: Pick<CorneredShape, 'cornersAt'>): boolean =>
  Boolean(shape.cornersAt?.length)

/** Whether a band tells how corners turn: the border itself, or the one that is to cover it. */
export const hasBandBorder = ({ borderAttributes }: Pick<CorneredShape, 'borderAttributes'>): boolean =>
  borderAttributes?.enabled === true &&
  (isBandBorder(borderAttributes.sewType) || borderAttributes.underBand === true)

/** Whether an Auto radius has a band to follow. */
export const autoHasBand = (shape: Pick<CorneredShape, 'type' | 'borderAttributes'>): boolean =>
  shape.type === 'satinColumn' || hasBandBorder(shape)

/** The setting of the whole shape. */
export function effectiveCorners(shape: CorneredShape): CornerSettings {
  const { corners, borderAttributes: border } = shape
  if (corners && isCornerShape(corners.shape)) return settingsCleaned(corners)
  if (!border || !hasBandBorder(shape)) return { shape: 'sharp', radiusMm: null }
  const typical = fancyBorder(border.sewType)?.corner ?? 'rounded'
  return { shape: (border.cornerStyle ?? typical) === 'rounded' ? 'round' : 'sharp', radiusMm: null }
}

export const ownCornerAt = (
  shape: Pick<CorneredShape, 'cornersAt'>,
  node: number,
): Immutable<NodeCornerSettings> | null => shape.cornersAt?.find((entry) => entry.node === node) ?? null

export function cornerSettingsAt(shape: CorneredShape, node: number): CornerSettings {
  const own = ownCornerAt(shape, node)
  return own && isCornerShape(own.shape) ? settingsCleaned(own) : effectiveCorners(shape)
}

const settingsCleaned = ({ shape, radiusMm, style }: Immutable<CornerSettings>): CornerSettings => ({
  shape,
  radiusMm: cornerRadius(radiusMm),
  ...(style && CORNER_STYLES.includes(style) && { style }),
})

/** Whether the body is shaped with the rounded corners of its band. */
export const bodyFollowsBand = (shape: CorneredShape): boolean =>
  !shape.corners &&
  isBlockType(shape.type) &&
  !shape.directionLines?.length &&
  !shape.appliqueAttributes?.enabled &&
  hasBandBorder(shape) &&
  effectiveCorners(shape).shape === 'round'

/** The border's own corner style that comes nearest to a setting. */
export const legacyCornerStyle = (settings: Pick<CornerSettings, 'shape'>): 'rounded' | 'sharp' =>
  settings.shape === 'round' ? 'rounded' : 'sharp'
