import type { LibraryShapeDef } from '../model'
import type { GroupId, SectionsOf } from '../taxonomy'

/** Brings in the drawings of each section of a group. */
export type SectionLoaders<Group extends GroupId = GroupId> = Readonly<
  Record<SectionsOf<Group>, () => Promise<{ readonly shapes: readonly LibraryShapeDef[] }>>
>
