// What the build does with a section: it draws the shapes, and packs them for the window.
import { shapeSections } from '../shared/shape-library/section-texts'
import type { LibraryShapeDef } from './model'
import { type PackedShape, packedParts } from './packed'
import { shapeWords } from './shape-words'
import type { SectionId } from './taxonomy'

export interface PackedSection {
  readonly shapes: readonly PackedShape[]
  readonly numbers: Int16Array
}

export function packedSection(id: SectionId, shapes: readonly LibraryShapeDef[]): PackedSection {
  const drawn = shapes.map(drawing)
  return {
    shapes: shapes.map((shape, i) => {
      const { id: shapeId, label, wide, regular, open, rounded } = shape
      const words = shapeWords(shape, shapeSections.sections[id])
      return { id: shapeId, label, words, wide, regular, open, rounded, length: drawn[i].length }
    }),
    numbers: Int16Array.from(drawn.flat()),
  }
}

function drawing(shape: LibraryShapeDef): number[] {
  try {
    return packedParts(shape.parts)
  } catch (error) {
    throw new Error(`The shape "${shape.id}" can't be drawn.`, { cause: error })
  }
}
