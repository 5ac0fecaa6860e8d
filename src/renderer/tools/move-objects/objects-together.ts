import type { Shape } from '../../../shared/document/shape'
import { getDesign } from '../../document/open-designs'
import { shownObjects } from '../../view/shown-objects'

type Kin = (shape: Shape, other: Shape) => boolean

const isInGroup: Kin = ({ groupId }, other) => other.groupId === groupId
const isInWord: Kin = ({ textGroupId }, other) => !other.groupId && other.textGroupId === textGroupId
const isOfGlyph: Kin = ({ textGroupId, glyphIndex }, other) =>
  other.textGroupId === textGroupId && other.glyphIndex === glyphIndex

function shownKin(id: string, kinOf: (shape: Shape) => Kin | null): readonly string[] {
  const { shapes } = getDesign()
  const shape = shapes.find((one) => one.id === id)
  const isKin = shape && kinOf(shape)
  if (!isKin) return [id]
  const shown = new Set(shownObjects())
  return shapes.flatMap((other) =>
    other === shape || (isKin(shape, other) && shown.has(other)) ? [other.id] : [],
  )
}

/** The object with the rest of its group, or of its word: they are selected and moved together. */
export const objectsTogether = (id: string): readonly string[] =>
  shownKin(id, ({ groupId, textGroupId }) => (groupId ? isInGroup : textGroupId ? isInWord : null))

/** The strokes of the object's letter; of any other object, the object alone. */
export const letterStrokes = (id: string): readonly string[] =>
  shownKin(id, ({ textGroupId, glyphIndex }) => (textGroupId && glyphIndex !== undefined ? isOfGlyph : null))
