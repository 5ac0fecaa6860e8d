// Corners, and the lines and guides that steer the stitches across an area.
import { cornerNodeCount, cornersAtSet } from '../../../shared/document/settings/node-settings'
import { isBlockType, isRegionShape } from '../../../shared/document/shape-types'
import { cornersRefusal } from '../../../shared/outlines/corners/corner-texts'
import { setNodeCornerPatch } from '../../../shared/outlines/corners/node-kind'
import { type CommandHandlers, withShape, withShapes } from './handler'

export const cornerCommands: CommandHandlers<
  'SetNodeCorner' | 'SetCorners' | 'SetCornersAt' | 'SetDirectionLines' | 'SetAngleGuides'
> = {
  SetNodeCorner: (doc, { shapeId, pointIndex, corner }) =>
    withShape(doc, shapeId, (shape) => {
      const patch = setNodeCornerPatch(shape, pointIndex, corner)
      if (!patch) return shape
      // An empty corner list in the patch is stored as undefined. A patch that names no
      // cornerNodes leaves the object's own in place.
      return { ...shape, ...patch, ...(patch.cornerNodes?.length === 0 && { cornerNodes: undefined }) }
    }),

  // Null clears the setting. An object that cornersRefusal has a reason against stays as it was,
  // while the others in the list still change.
  SetCorners: (doc, { shapeIds, corners }) =>
    withShapes(doc, shapeIds, (shape) =>
      cornersRefusal(shape) === null ? { ...shape, corners: corners ?? undefined } : shape,
    ),

  SetCornersAt: (doc, { shapeId, nodes, corners }) =>
    withShape(doc, shapeId, (shape) => {
      if (cornersRefusal(shape) !== null) return shape
      // Nodes that the object doesn't have are dropped: with a count of four, 1, 3 and 4 become 1
      // and 3.
      const present = nodes.filter((node) => node < cornerNodeCount(shape))
      return { ...shape, cornersAt: cornersAtSet(shape.cornersAt, present, corners) }
    }),

  /** Lines and guides would contradict each other, so the ones set last stay alone. */
  SetDirectionLines: (doc, { shapeId, directionLines }) =>
    withShape(doc, shapeId, (shape) => {
      if (!isBlockType(shape.type)) return shape
      // Only a list with entries clears the guides. An empty or missing one takes away the
      // direction lines and leaves the guides alone.
      return directionLines?.length
        ? { ...shape, directionLines, angleGuides: undefined }
        : { ...shape, directionLines: undefined }
    }),

  SetAngleGuides: (doc, { shapeId, angleGuides }) =>
    withShape(doc, shapeId, (shape) => {
      if (!isRegionShape(shape.type)) return shape
      return angleGuides?.length
        ? { ...shape, angleGuides, directionLines: undefined }
        : { ...shape, angleGuides: undefined }
    }),
}
