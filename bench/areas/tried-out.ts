// An object as somebody leaves it who tries out everything: each setting by chance within its range, with lines and guides
// laid across.
import {
  COVER_TYPES,
  defaultAppliqueAttributes,
  TACKDOWN_TYPES,
} from '../../src/shared/document/settings/applique-attributes'
import {
  defaultBorderSewAttributes,
  MIN_USER_BORDER_WIDTH_MM,
} from '../../src/shared/document/settings/border-attributes'
import { CORNER_SHAPES } from '../../src/shared/document/settings/corner-settings'
import { DENSITY_MIN } from '../../src/shared/document/settings/densities'
import { defaultPuffAttributes } from '../../src/shared/document/settings/puff-attributes'
import { JaggedSidesSchema, UNDERLAY_PATTERNS } from '../../src/shared/document/settings/sew-attributes'
import {
  BORDER_SEW_TYPES,
  type BorderSewType,
  borderDensity,
  opensUp,
  PATTERNS,
  patternFamily,
  takesDirection,
  takesJags,
} from '../../src/shared/document/settings/sew-types'
import type { Shape } from '../../src/shared/document/shape'
import { angleVector, vectorAngle } from '../../src/shared/geometry/angle'
import { boxDiagonal, pointsBox } from '../../src/shared/geometry/box'
import { type Point, pointBetween } from '../../src/shared/geometry/point'
import { vectorBetween, vectorScaled, vectorSum } from '../../src/shared/geometry/vector'
import { sewnOutline } from '../../src/shared/outlines/shape-outline'
import type { Chance } from './rough-outlines'

/** Rows this far apart show the cloth, and whatever thread crosses it. */
const OPEN_DENSITY = 1.2
/** Degrees by which a line across an edge leans. */
const LEAN = 40

export function triedOut(shape: Shape, chance: Chance): Shape {
  const outline = sewnOutline(shape)
  const size = boxDiagonal(pointsBox(outline)!)
  const one = <T>(list: readonly T[]): T => list[Math.floor(chance() * list.length)]
  const between = (low: number, high: number) => low + (high - low) * chance()
  const sometimes = <T extends object>(share: number, change: () => T): Partial<T> =>
    chance() < share ? change() : {}
  /** From one side of the object to the other, or nearly so. */
  const lineAcross = (): [Point, Point] => {
    const at = Math.floor(chance() * outline.length)
    const [a, b] = [outline[at], outline[(at + 1) % outline.length]]
    // The object lies on either side.
    const way = angleVector(vectorAngle(vectorBetween(a, b)) + one([90, -90]) + between(-LEAN, LEAN))
    const middle = pointBetween(a, b, 0.5)
    return [
      vectorSum(middle, vectorScaled(way, -0.05 * size)),
      vectorSum(middle, vectorScaled(way, between(0.1, 0.8) * size)),
    ]
  }
  const { sewType, density } = shape.sewAttributes
  const family = patternFamily(sewType)
  const pin = () => Math.floor(chance() * shape.points.length)
  const lines = () =>
    Array.from({ length: 1 + Math.floor(3 * chance()) }, lineAcross).map(([a, b]) => ({ a, b }))
  const border = (type: BorderSewType) => ({
    ...defaultBorderSewAttributes(),
    enabled: true,
    sewType: type,
    density: borderDensity(type) * between(0.7, 1.3),
    widthMm: between(MIN_USER_BORDER_WIDTH_MM, 7),
    ...sometimes(0.5, () => ({ holeBorders: true })),
  })
  const applique = () => ({
    ...defaultAppliqueAttributes(),
    tackdownType: one(TACKDOWN_TYPES),
    coverType: one(COVER_TYPES),
    coverWidthMm: between(1, 5),
    traceHoles: chance() < 0.5,
  })
  return {
    ...shape,
    sewAttributes: {
      ...shape.sewAttributes,
      ...sometimes(0.5, () => ({ density: density * between(0.5, 1.5) })),
      ...sometimes(0.2, () => ({ density: between(DENSITY_MIN, OPEN_DENSITY) })),
      ...sometimes(0.5, () => ({ direction: Math.floor(between(0, 360)) })),
      ...sometimes(0.5, () => ({ pullCompensation: between(0, 0.6) })),
      ...sometimes(0.2, () => ({ underSew: false })),
      ...sometimes(0.8, () => ({ underSewPattern: one(UNDERLAY_PATTERNS) })),
      ...sometimes(0.4, () => ({ maxStitchLengthMm: one([0, 2, 4, 7, 12]) })),
      ...sometimes(0.4, () => ({ fillStitchLengthMm: between(2, 7) })),
      ...sometimes(0.2, () => (opensUp(sewType) ? { gradation: true } : {})),
      ...sometimes(0.1, () => (takesJags(sewType) ? { featheredEdge: true } : {})),
      ...sometimes(0.1, () =>
        takesJags(sewType)
          ? { jaggedSides: one(JaggedSidesSchema.options), jaggedDepthMm: between(0.2, 5) }
          : {},
      ),
      ...sometimes(0.5, () => (family ? { patternId: one(PATTERNS[family]) } : {})),
      ...sometimes(0.5, () => ({ gradientStart: between(5, 100), gradientEnd: between(5, 100) })),
    },
    ...sometimes(0.3, () => ({ borderAttributes: border(one(BORDER_SEW_TYPES)) })),
    ...sometimes(0.05, () => ({ appliqueAttributes: applique() })),
    ...sometimes(0.05, () => ({ puffAttributes: { ...defaultPuffAttributes(), perforate: true } })),
    ...sometimes(0.2, () => ({ corners: { shape: one(CORNER_SHAPES), radiusMm: between(0.5, 5) } })),
    ...sometimes(0.25, () => ({ entryPointIndex: pin() })),
    ...sometimes(0.25, () => ({ exitPointIndex: pin() })),
    ...sometimes(0.3, () => (takesDirection(sewType) ? { directionLines: lines() } : {})),
    ...sometimes(0.3, () => (sewType === 'fill' ? { angleGuides: [lineAcross(), lineAcross()] } : {})),
  }
}
