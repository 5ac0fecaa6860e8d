// The shapes of the library as they are written, in the order of the panel. The window gets them as the build has drawn them.
import type { LibraryShapeDef } from '../../src/shape-library/model'
import { SECTIONS } from '../../src/shape-library/sections'
import { GROUPS, type SectionId } from '../../src/shape-library/taxonomy'

export interface WrittenSection {
  readonly id: SectionId
  readonly shapes: readonly LibraryShapeDef[]
}

export function loadSections(): Promise<WrittenSection[]> {
  const ids = GROUPS.flatMap(({ sections }) => sections)
  return Promise.all(ids.map(async (id) => ({ id, shapes: (await SECTIONS[id]()).shapes })))
}

export const loadShapes = async (): Promise<LibraryShapeDef[]> =>
  (await loadSections()).flatMap(({ shapes }) => shapes)

export const loadShapesById = async (): Promise<ReadonlyMap<string, LibraryShapeDef>> =>
  new Map((await loadShapes()).map((shape) => [shape.id, shape]))
