import type { Shape } from '../document/shape'
import { regionArea } from '../geometry/regions/region'
import { ringRegions } from '../geometry/regions/region-operations'
import { UNITS_PER_MM } from '../geometry/units'
import { sewnHoles, sewnOutline } from '../outlines/shape-outline'
import { remembered } from '../remembered'

/** What a region covers, without its holes. The halves of an outline drawn like an 8 add up. */
export const shapeAreaMm2 = remembered(
  (shape: Shape): number =>
    ringRegions(sewnOutline(shape), sewnHoles(shape)).reduce((sum, region) => sum + regionArea(region), 0) /
    UNITS_PER_MM ** 2,
)

/** Letters of live text are as their font has them, and are made anew whenever the text is edited. */
export const isLiveLetter = ({ textGroupId }: Pick<Shape, 'textGroupId'>): boolean =>
  textGroupId !== undefined
