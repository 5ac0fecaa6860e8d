import type { Shape } from '../../../shared/document/shape'
import { hasKind } from '../../../shared/sewing/stitch-kinds'
import { getKindFilter } from '../../document/kind-filter'
import { getDesign } from '../../document/open-designs'

type Kin = (shape: Shape, other: Shape) => boolean

const isInGroup: Kin = ({ groupId }, other) => other.groupId === groupId
const isInWord: Kin = ({ textGroupId }, other) => !other.groupId && other.textGroupId === textGroupId
const isOfGlyph: Kin = ({ textGroupId, glyphIndex }, other) =>
  other.textGroupId === textGroupId && other.glyphIndex === glyphIndex

/** Hidden ones, too: a border that stayed behind would sew beside its object. A filter means only what it leaves. */
function kinOfObject(id: string, kinOf: (shape: Shape) => Kin | null): readonly string[] {
  const { shapes } = getDesign()
  const shape = shapes.find((one) => one.id === id)
  const isKin = shape && kinOf(shape)
  if (!isKin) return [id]
  const kind = getKindFilter()
  const isMeant = (other: Shape) => isKin(shape, other) && (!kind || hasKind(other, kind))
  return shapes.flatMap((other) => (other === shape || isMeant(other) ? [other.id] : []))
}

/** The object with the rest of its group, or of its word: they are selected and moved together. */
export const objectsTogether = (id: string): readonly string[] =>
  kinOfObject(id, ({ groupId, textGroupId }) => (groupId ? isInGroup : textGroupId ? isInWord : null))

/** The strokes of the object's letter; of any other object, the object alone. */
export const letterStrokes = (id: string): readonly string[] =>
  kinOfObject(id, ({ textGroupId, glyphIndex }) =>
    textGroupId && glyphIndex !== undefined ? isOfGlyph : null,
  )
