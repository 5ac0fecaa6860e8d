import type { LibraryShapeDef } from '../model'
import type { SectionId } from '../taxonomy'

/** Brings in the drawings of a section. A section without a loader is not drawn yet, and not shown. */
export type SectionLoaders = {
  readonly [Id in SectionId]?: () => Promise<{ readonly shapes: readonly LibraryShapeDef[] }>
}
