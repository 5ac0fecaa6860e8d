// Finished work put into the design: pasted and duplicated objects, photo stitches and monograms.
import type { DesignDocument } from '../../../shared/document/design-document'
import { shapeMoved, textMoved } from '../../../shared/document/edits/moved'
import { redrawn } from '../../../shared/document/edits/shadows'
import { type PlacedRecords, recordsCopied } from '../../../shared/document/placed-records'
import type { Shape } from '../../../shared/document/shape'
import { copiesOnFoam } from '../../../shared/puff/order'
import { medianStepMm } from '../../../shared/stitches/median-step'
import { type CommandHandlers, withShapesAdded } from './handler'
import { withPartsKept } from './kept-parts'
import { stitchBlockShapes } from './new-shape'
import { sewnAsBefore } from './sewn-as-before'

/** The records whose ids are new to a list, each id once. */
function withNewIds<T extends { readonly id: string }>(present: readonly T[], added: readonly T[]): T[] {
  const taken = new Set(present.map(({ id }) => id))
  return added.filter(({ id }) => !taken.has(id) && taken.add(id))
}

/** Puts the objects where the replaced ones sewed, or where new ones do. */
function groupPlaced(
  doc: DesignDocument,
  shapes: readonly Shape[],
  replaced: readonly Shape[],
): DesignDocument {
  if (!replaced.length) return withShapesAdded(doc, shapes)
  return { ...doc, shapes: redrawn(doc.shapes, replaced, () => shapes) }
}

/** What is placed replaces its own group too: placed twice, as by a double click, it is there once. */
const inGroups =
  (...groups: (string | undefined)[]) =>
  ({ groupId }: Shape): boolean =>
    groupId !== undefined && groups.includes(groupId)

/** The records with a new one, which takes the place of the replaced group's and of any of its own group. */
const recordPlaced = <T extends { readonly groupId: string }>(
  records: readonly T[] = [],
  record: T,
  replaces?: string,
): T[] => [...records.filter(({ groupId }) => groupId !== replaces && groupId !== record.groupId), record]

/** The records with those of copies. */
function recordsAdded(doc: DesignDocument, { photoStitches, monograms }: PlacedRecords): PlacedRecords {
  const all = <T extends { readonly groupId: string }>(
    present: readonly T[] = [],
    added: readonly T[] = [],
  ) => {
    const taken = new Set(present.map(({ groupId }) => groupId))
    const records = [...present, ...added.filter(({ groupId }) => !taken.has(groupId))]
    return records.length ? records : undefined
  }
  return {
    photoStitches: all(doc.photoStitches, photoStitches),
    monograms: all(doc.monograms, monograms),
  }
}

export const placingCommands: CommandHandlers<
  'PasteShapes' | 'DuplicateShapes' | 'PlacePhotoStitch' | 'PlaceMonogram'
> = {
  PasteShapes: (doc, { shapes, textObjects = [], details = [], ...placed }) => ({
    ...withShapesAdded(doc, withNewIds(doc.shapes, shapes), details),
    ...recordsAdded(doc, placed),
    textObjects: [...doc.textObjects, ...withNewIds(doc.textObjects, textObjects)],
  }),

  DuplicateShapes(doc, payload) {
    const { shapeIds, newIds, dx, dy, provenance = 'user' } = payload
    const idsOfCopies = new Map(shapeIds.map((id, i) => [id, newIds[i]]))
    const groups = new Map(Object.entries(payload.newGroupIds ?? {}))
    const words = new Map(Object.entries(payload.newTextIds ?? {}))
    const links = new Map(Object.entries(payload.retagTextGroupIds ?? {}))
    const copiedWords = new Set<string>()

    const copies = doc.shapes.flatMap((shape): Shape[] => {
      const id = idsOfCopies.get(shape.id)
      if (id === undefined) return []
      const { groupId, textGroupId = '' } = shape
      const word = words.get(textGroupId)
      if (word !== undefined) copiedWords.add(textGroupId)
      const link = word ?? links.get(textGroupId)
      // a letter that leaves its word stays in one movable group with the others
      const group = groupId ?? (word === undefined ? textGroupId : '')
      return [
        {
          ...shapeMoved(shape, dx, dy),
          id,
          provenance,
          textGroupId: link,
          glyphIndex: link === undefined ? undefined : shape.glyphIndex,
          groupId: groups.get(group),
          branch: groups.has(group) ? shape.branch : undefined,
        },
      ]
    })
    return {
      ...withShapesAdded(doc, copies, copiesOnFoam(doc.shapes, shapeIds, newIds)),
      // A shadow says what its letters say, and isn't edited by itself.
      ...(!payload.retagTextGroupIds &&
        recordsAdded(doc, recordsCopied(doc, doc.shapes, idsOfCopies, groups))),
      textObjects: [
        ...doc.textObjects,
        ...doc.textObjects
          .filter(({ id }) => copiedWords.has(id))
          .map((text) => ({ ...textMoved(text, dx, dy), id: words.get(text.id)! })),
      ],
    }
  },

  PlacePhotoStitch(doc, { blocks, border, record, replaces }) {
    const { groupId } = record
    const stitches = stitchBlockShapes(blocks, 'auto').map((shape, i) => ({
      ...shape,
      thread: blocks[i].thread,
      groupId,
      // The median of its blocks leaves out ties and cuts. The window looks at every step for whether they were scaled.
      importedStitchLenMm: medianStepMm(shape.points) ?? undefined,
    }))
    const shapes = border ? [...stitches, { ...border, groupId }] : stitches
    return {
      ...groupPlaced(doc, shapes, doc.shapes.filter(inGroups(replaces, groupId))),
      photoStitches: recordPlaced(doc.photoStitches, record, replaces),
    }
  },

  PlaceMonogram(doc, { shapes, textObjects, record, replaces }) {
    const replaced = doc.shapes.filter(inGroups(replaces, record.groupId))
    const placed = sewnAsBefore(shapes, replaced)
    const replacedWords = new Set(replaced.map(({ textGroupId }) => textGroupId))
    const words = doc.textObjects.filter(({ id }) => !replacedWords.has(id))
    return {
      ...groupPlaced(doc, withPartsKept(placed, replaced) ?? placed, replaced),
      textObjects: [...words, ...textObjects],
      monograms: recordPlaced(doc.monograms, record, replaces),
    }
  },
}
