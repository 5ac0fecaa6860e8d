// What comes of an object's settings when it is given another sew type.
import type { Immutable } from '../document/immutable'
import { COMMERCIAL_DENSITY } from '../document/settings/densities'
import { type SewAttributes, STEIL_DEFAULT_WIDTH_MM } from '../document/settings/sew-attributes'
import { satinSwitchDefaults, spiralSwitchDefaults } from '../document/settings/sew-type-switch'
import { type SewType, showsItsLie } from '../document/settings/sew-types'
import type { Shape } from '../document/shape'
import { isRegionShape } from '../document/shape-types'
import { satinSwitchUnderlay } from './satin-fit'

/** A steil is a satin along a line: it has a satin border's density, a width and a run under it. */
function steilDefaults(
  { sewType: old, widthMm = STEIL_DEFAULT_WIDTH_MM }: Immutable<SewAttributes>,
  sewType: SewType,
): Partial<SewAttributes> {
  if (sewType === old) return {}
  if (sewType === 'steil') {
    return {
      density: COMMERCIAL_DENSITY.SATIN_BORDER,
      widthMm,
      underSew: true,
      underSewPattern: 'center',
    }
  }
  if (old !== 'steil') return {}
  const density = sewType === 'triple' ? COMMERCIAL_DENSITY.TRIPLE : COMMERCIAL_DENSITY.RUNNING
  return { density, underSew: false }
}

/** The object's settings with another sew type, and with what goes with that type. */
export function withSewType(shape: Shape, sewType: SewType): SewAttributes {
  const { sewAttributes, type } = shape
  return {
    ...sewAttributes,
    sewType,
    ...steilDefaults(sewAttributes, sewType),
    ...spiralSwitchDefaults(sewAttributes, sewType),
    ...satinSwitchDefaults(sewAttributes, sewType),
    ...satinSwitchUnderlay(sewAttributes, sewType, type, shape),
  }
}

/**
 * What gives objects another sew type. Those that get one together are one drawing: a pattern lies alike in all of them, though
 * the rows that each was sewn in had directions of their own.
 */
export function sewTypeSteps(shapes: readonly Shape[], sewType: SewType) {
  const directed = shapes.filter(({ directionLines }) => directionLines?.length)
  const directions = new Set(shapes.map(({ sewAttributes }) => sewAttributes.direction))
  const isScattered = shapes.length > 1 && directed.length + directions.size > 1
  const isLaidAnew = showsItsLie(sewType) && isScattered
  const updates = shapes.map((shape) => ({
    shapeId: shape.id,
    sewAttributes: { ...withSewType(shape, sewType), ...(isLaidAnew && { direction: null }) },
  }))
  return [
    { type: 'SetSewAttributesBatch' as const, payload: { updates } },
    ...(isLaidAnew ? directed : []).map(({ id: shapeId }) => ({
      type: 'SetDirectionLines' as const,
      payload: { shapeId, directionLines: null },
    })),
  ]
}

/** Areas and lines have sew types of their own, and a column is always sewn satin: the rows of a fill would bury it. */
const takesTypeOf = (shape: Shape, { type, sewAttributes }: Shape): boolean =>
  shape.type === 'satinColumn'
    ? sewAttributes.sewType === 'satin'
    : isRegionShape(shape.type) === isRegionShape(type)

/** The settings of one object for another, which keeps its type, its density and its under-sew when it must. */
export function withSewingOf(shape: Shape, source: Shape): SewAttributes {
  const { sewType, density, underSew, underSewPattern } = shape.sewAttributes
  const kept = takesTypeOf(shape, source) ? {} : { sewType, density, underSew, underSewPattern }
  return { ...source.sewAttributes, ...kept }
}
