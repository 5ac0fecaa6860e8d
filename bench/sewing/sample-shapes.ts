// Sample shapes as design objects, with the settings that a new object of their type has.
import {
  type AppliqueAttributes,
  defaultAppliqueAttributes,
} from '../../src/shared/document/settings/applique-attributes'
import { defaultBorderSewAttributes } from '../../src/shared/document/settings/border-attributes'
import type { CornerStyle } from '../../src/shared/document/settings/corner-settings'
import { COMMERCIAL_DENSITY } from '../../src/shared/document/settings/densities'
import { defaultPuffAttributes } from '../../src/shared/document/settings/puff-attributes'
import { defaultSewAttributes } from '../../src/shared/document/settings/sew-attributes'
import { satinSwitchDefaults, spiralSwitchDefaults } from '../../src/shared/document/settings/sew-type-switch'
import {
  type BorderSewType,
  borderDensity,
  fancyBorder,
  type SewType,
} from '../../src/shared/document/settings/sew-types'
import type { Shape } from '../../src/shared/document/shape'
import type { ShapeType } from '../../src/shared/document/shape-types'
import type { SampleColumn, SampleLine, SampleOutline } from './samples'

function sampleObject(type: ShapeType, points: Shape['points'], more: Partial<Shape> = {}): Shape {
  return {
    id: 'sample',
    type,
    points,
    closed: true,
    color: '#b22234',
    sewAttributes: defaultSewAttributes(type),
    borderAttributes: null,
    provenance: 'user',
    ...more,
  }
}

/** The settings that an object has after its sew type was switched from the first one. */
function sewAttributes(type: ShapeType, sewType: SewType): Shape['sewAttributes'] {
  const first = defaultSewAttributes(type)
  return {
    ...first,
    ...spiralSwitchDefaults(first, sewType),
    ...satinSwitchDefaults(first, sewType),
    sewType,
  }
}

export const sampleBlock = ({ points, holes }: SampleOutline, sewType: SewType): Shape =>
  sampleObject('straightBlock', points, {
    sewAttributes: sewAttributes('straightBlock', sewType),
    ...(holes && { holes }),
  })

export const sampleColumn = (column: SampleColumn, style?: CornerStyle): Shape =>
  sampleObject('satinColumn', column.points, {
    railSplit: column.railSplit,
    railsPaired: true,
    ...(style && { corners: { shape: 'sharp', radiusMm: null, style } }),
  })

export function sampleLine({ points, curved }: SampleLine, sewType: SewType): Shape {
  const steil = sewType === 'steil'
  return sampleObject('runningPattern', points, {
    sewAttributes: {
      ...sewAttributes('runningPattern', sewType),
      ...(sewType === 'triple' && { density: COMMERCIAL_DENSITY.TRIPLE }),
      ...(steil && { density: COMMERCIAL_DENSITY.SATIN_BORDER, underSew: true, underSewPattern: 'center' }),
    },
    ...(curved && { curved }),
  })
}

/** A filled block with a border that is wide enough to show its pattern. */
export const sampleBorder = (outline: SampleOutline, sewType: BorderSewType): Shape => ({
  ...sampleBlock(outline, 'fill'),
  borderAttributes: {
    ...defaultBorderSewAttributes(),
    enabled: true,
    sewType,
    density: borderDensity(sewType),
    widthMm: 3,
    cornerStyle: fancyBorder(sewType)?.corner ?? 'rounded',
  },
})

export const sampleApplique = (
  outline: SampleOutline,
  applique: Partial<AppliqueAttributes> = {},
): Shape => ({
  ...sampleBlock(outline, 'fill'),
  appliqueAttributes: { ...defaultAppliqueAttributes(), traceHoles: true, ...applique },
})

export const samplePuff = (shape: Shape): Shape => ({
  ...shape,
  puffAttributes: { ...defaultPuffAttributes(), perforate: true },
})
