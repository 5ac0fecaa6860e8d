// Which objects lie over which. Where overlaps are removed, an object isn't sewn where a later one covers it.
import type { OverlapSettings } from '../document/settings/overlap-settings'
import { isSeeThrough } from '../document/settings/sew-types'
import { isAppliqueShape, type Shape } from '../document/shape'
import { isBlockType, isRegionShape } from '../document/shape-types'
import { type Box, pointsBox } from '../geometry/box'
import { BoxGrid } from '../geometry/box-grid'
import { sewnOutline } from '../outlines/shape-outline'
import { remembered } from '../remembered'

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

const shapeBox = remembered((shape: Shape): Box | null => pointsBox(sewnOutline(shape)))

/** Where the covering objects of a list lie. */
const coverGrid = remembered((shapes: readonly Shape[]) =>
  BoxGrid.of(shapes.map((shape) => (isOccluder(shape) ? shapeBox(shape) : null))),
)

/** The later objects that may cover the one at the place, in sewing order: those whose boxes meet its own. */
export function coveringShapes(
  shapes: readonly Shape[],
  place: number,
  { autoRemoveOverlap }: OverlapSettings,
): Shape[] {
  const shape = shapes[place]
  const box = autoRemoveOverlap && shape && isClipped(shape) ? shapeBox(shape) : null
  if (!box) return []
  return coverGrid(shapes)
    .meeting(box)
    .filter((other) => other > place)
    .map((other) => shapes[other])
}
