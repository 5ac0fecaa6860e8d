// The shapes of the library, brought in section by section.
import { shapeSections } from '../shared/shape-library/section-texts'
import type { LibraryShapeDef } from './model'
import { SECTIONS } from './sections'
import { GROUPS, type GroupId, type SectionId } from './taxonomy'

export interface LibrarySection {
  readonly id: SectionId
  /** In English: the words that shapes are found by. */
  readonly label: string
  readonly shapes: readonly LibraryShapeDef[]
}

export interface LibraryGroup {
  readonly id: GroupId
  readonly label: string
  readonly isOpen?: true
  readonly sections: readonly LibrarySection[]
}

export async function loadGroup(id: GroupId): Promise<LibraryGroup> {
  const { sections, ...group } = GROUPS.find((other) => other.id === id)!
  const loaded = sections.map(async (section): Promise<LibrarySection> => {
    const { shapes } = await SECTIONS[section]()
    return { id: section, label: shapeSections.sections[section], shapes }
  })
  return { ...group, label: shapeSections.groups[id], sections: await Promise.all(loaded) }
}

/** The groups one after another: the first ones are there at once. */
export async function* loadGroups(): AsyncGenerator<LibraryGroup> {
  for (const { id } of GROUPS) yield loadGroup(id)
}

export async function loadLibrary(): Promise<LibraryGroup[]> {
  const groups: LibraryGroup[] = []
  for await (const group of loadGroups()) groups.push(group)
  return groups
}

/** The shapes by their ids, in the order of the panel. */
export function shapesById(groups: readonly LibraryGroup[]): ReadonlyMap<string, LibraryShapeDef> {
  const shapes = new Map<string, LibraryShapeDef>()
  for (const shape of groups.flatMap(({ sections }) => sections.flatMap((section) => section.shapes))) {
    if (shapes.has(shape.id)) throw new Error(`Duplicate library shape id: ${shape.id}`)
    shapes.set(shape.id, shape)
  }
  return shapes
}
