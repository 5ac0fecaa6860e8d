// Which objects lie over which. Where overlaps are removed, an object isn't sewn where a later one covers it.
import type { OverlapSettings } from '../document/settings/overlap-settings'
import { isSeeThrough } from '../document/settings/sew-types'
import { isAppliqueShape, type Shape } from '../document/shape'
import { isBlockType, isRegionShape } from '../document/shape-types'
import { type Box, pointsBox } from '../geometry/box'
import { BoxGrid } from '../geometry/box-grid'
import { sewnOutline } from '../outlines/shape-outline'
import { isPuffShape } from '../puff/eligibility'
import { remembered } from '../remembered'
import { isHidden } from './hidden'

const isRegion = ({ type, closed, points, textGroupId, knockdown }: Shape): boolean =>
  isRegionShape(type) && closed && points.length >= 3 && !textGroupId && !knockdown

/** Whether the object may hide those sewn before it. The fabric of an appliqué does, whatever its stitches are. */
const isOccluder = (shape: Shape): boolean => {
  const { sewType } = shape.sewAttributes
  return isRegion(shape) && (isAppliqueShape(shape) || (sewType !== 'notSewn' && !isSeeThrough(sewType)))
}

/** Whether the object leaves out what later ones cover. */
const isClipped = (shape: Shape): boolean =>
  isRegion(shape) &&
  isBlockType(shape.type) &&
  shape.sewAttributes.sewType !== 'notSewn' &&
  !isAppliqueShape(shape)

/** A column is never cut: it is sewn whole, or not at all where nothing of it shows. Foam under others is meant. */
const isLeftOut = (shape: Shape): boolean =>
  isRegion(shape) &&
  shape.type === 'satinColumn' &&
  shape.sewAttributes.sewType !== 'notSewn' &&
  !isPuffShape(shape)

const shapeBox = remembered((shape: Shape): Box | null => pointsBox(sewnOutline(shape)))

/** Where the covering objects of a list lie. */
const coverGrid = remembered((shapes: readonly Shape[]) =>
  BoxGrid.of(shapes.map((shape) => (isOccluder(shape) ? shapeBox(shape) : null))),
)

/**
 * The later objects that may cover the one at the place, in sewing order: those whose boxes meet its own. A satin column has
 * some only where they hide all of it.
 */
export function coveringShapes(
  shapes: readonly Shape[],
  place: number,
  { autoRemoveOverlap }: OverlapSettings,
): Shape[] {
  const shape = shapes[place]
  if (!autoRemoveOverlap || !shape) return []
  const [isCut, isWhole] = [isClipped(shape), isLeftOut(shape)]
  const box = isCut || isWhole ? shapeBox(shape) : null
  if (!box) return []
  const covering = coverGrid(shapes)
    .meeting(box)
    .filter((other) => other > place)
    .map((other) => shapes[other])
  return isCut || isHidden(shape, covering) ? covering : []
}
