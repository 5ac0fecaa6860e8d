import type { LibraryShapeDef } from '../model'
import type { Variant } from './variants'

/** The shapes of a section in the order in which it shows them. Variants are made from shapes that stand before them. */
export function section(...rows: readonly (LibraryShapeDef | Variant)[]): readonly LibraryShapeDef[] {
  const shapes = new Map<string, LibraryShapeDef>()
  for (const row of rows) {
    const base = 'madeFrom' in row ? shapes.get(row.of) : null
    if (base === undefined) throw new Error(`There is no shape "${(row as Variant).of}" before "${row.id}"`)
    shapes.set(row.id, 'madeFrom' in row ? row.madeFrom(base!) : row)
  }
  return [...shapes.values()]
}
