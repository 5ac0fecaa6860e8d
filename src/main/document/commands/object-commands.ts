// Deleting, grouping and naming objects.
import { normalDeg } from '../../../shared/document/settings/angles'
import type { Shape } from '../../../shared/document/shape'
import { type CommandHandlers, withShape, withShapes } from './handler'

export const objectCommands: CommandHandlers<
  'DeleteShape' | 'GroupShapes' | 'UngroupShapes' | 'SetShapeName' | 'SetHalt'
> = {
  DeleteShape: (doc, { shapeId }) => ({ ...doc, shapes: doc.shapes.filter(({ id }) => id !== shapeId) }),

  GroupShapes: (doc, { shapeIds, groupId }) =>
    withShapes(doc, shapeIds, (shape) => ({ ...shape, groupId, branch: undefined })),

  /** Dissolves the listed objects' groups, and the words of letters that were in no group. */
  UngroupShapes(doc, { shapeIds }) {
    const listed = new Set(shapeIds)
    const groups = new Set<string>()
    const words = new Set<string>()
    for (const { id, groupId, textGroupId } of doc.shapes) {
      if (!listed.has(id)) continue
      if (groupId !== undefined) groups.add(groupId)
      else if (textGroupId !== undefined) words.add(textGroupId)
    }

    const letterOf = ({ textGroupId, glyphIndex }: Shape) => `${textGroupId}:g${glyphIndex}`
    const strokes = new Map<string, number>()
    for (const shape of doc.shapes) {
      if (shape.textGroupId === undefined || !words.has(shape.textGroupId)) continue
      strokes.set(letterOf(shape), (strokes.get(letterOf(shape)) ?? 0) + 1)
    }
    const rotations = new Map(doc.textObjects.map(({ id, rotateDeg }) => [id, rotateDeg]))

    return {
      ...doc,
      shapes: doc.shapes.map((shape) => {
        const { groupId, textGroupId } = shape
        const loose =
          groupId !== undefined && groups.has(groupId)
            ? { ...shape, groupId: undefined, branch: undefined }
            : shape
        if (textGroupId === undefined || !words.has(textGroupId)) return loose
        // a letter of several strokes still moves as one
        const letter = letterOf(shape)
        const rotation = rotations.get(textGroupId)
        return {
          ...loose,
          groupId: strokes.get(letter)! > 1 ? letter : loose.groupId,
          rotationDeg: rotation ? normalDeg(rotation) || undefined : shape.rotationDeg,
          textGroupId: undefined,
          glyphIndex: undefined,
        }
      }),
      textObjects: doc.textObjects.filter(({ id }) => !words.has(id)),
    }
  },

  SetHalt: (doc, { shapeIds, haltAfter }) =>
    withShapes(doc, shapeIds, (shape) => ({ ...shape, haltAfter: haltAfter ?? undefined })),

  SetShapeName: (doc, { shapeId, name }) => withShape(doc, shapeId, (shape) => ({ ...shape, name })),
}
