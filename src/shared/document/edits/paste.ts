// The clipboard, and how its objects become new ones: with ids of their own, moved, and linked among themselves only.
import type { CommandPayload } from '../commands'
import { type PlacedRecords, recordsCopied } from '../placed-records'
import type { Shape } from '../shape'
import type { TextObject } from '../text-object'
import { shapeMoved, textMoved } from './moved'
import { copyIds, copyWordId, withShadows } from './shadows'
import { TRACED_GROUP_ID_PREFIX } from './smart-trace'
import { wholeWordIds } from './words'

export interface Clipboard extends PlacedRecords {
  readonly shapes: readonly Shape[]
  /** Only of words whose letters are all there. */
  readonly textObjects: readonly TextObject[]
}

/** What was outlined together stays so as a copy. */
const groupIdPrefix = (group = '') =>
  group.startsWith(TRACED_GROUP_ID_PREFIX) ? TRACED_GROUP_ID_PREFIX : 'grp-'

/** The ids under which whole words are duplicated, by the ids of the words. */
export function wholeWordCloneIds(
  shapes: readonly Shape[],
  ids: Iterable<string>,
  stamp: number,
): Record<string, string> {
  const copies = new Map(wholeWordIds(shapes, ids).map((word, i) => [word, `text-${stamp}-d${i}`]))
  return Object.fromEntries([...copies.keys()].map((word) => [word, copyWordId(word, copies)!]))
}

/**
 * New groups for the copies of grouped objects, by the ids of the old ones. Letters whose word isn't copied with them,
 * under an id of `newWords`, become a group.
 */
export function groupCloneIds(
  shapes: readonly Shape[],
  ids: Iterable<string>,
  seed: string | number,
  newWords: Readonly<Record<string, string>> = {},
): Record<string, string> {
  const copied = new Set(ids)
  const groups: Record<string, string> = {}
  for (const { id, groupId, textGroupId = '' } of shapes) {
    const group = groupId ?? (textGroupId in newWords ? '' : textGroupId)
    if (group && copied.has(id))
      groups[group] ??= `${groupIdPrefix(group)}${seed}-${Object.keys(groups).length}`
  }
  return groups
}

/** The selected objects with their shadows, and the words that were selected whole. Records never change, so none is copied. */
export function copySelection(
  shapes: readonly Shape[],
  textObjects: readonly TextObject[],
  ids: Iterable<string>,
  placed: PlacedRecords = {},
): Clipboard {
  const selected = new Set(withShadows(shapes, ids))
  const words = new Set(wholeWordIds(shapes, selected))
  const taken = new Map([...selected].map((id) => [id, id]))
  const groups = new Map(
    shapes.flatMap(({ id, groupId }) => (groupId && selected.has(id) ? [[groupId, groupId]] : [])),
  )
  return {
    ...recordsCopied(placed, shapes, taken, groups),
    shapes: shapes.filter(({ id }) => selected.has(id)),
    textObjects: textObjects.filter(({ id }) => words.has(id)),
  }
}

/** What "PasteShapes" takes, and the ids of the new objects in their order. */
export type PastePlan = Required<Omit<CommandPayload<'PasteShapes'>, 'details'>> & {
  readonly newIds: readonly string[]
}

/** The stamp, the time in milliseconds, makes the ids new: no two plans may have the same. */
export function buildPaste(clip: Clipboard, stamp: number, dx: number, dy: number): PastePlan {
  const { photoStitches = [], monograms = [] } = clip
  const words = new Map(clip.textObjects.map(({ id }, i) => [id, `text-${stamp}-p${i}`]))

  // letters that come without their word stay together as a group; a group of one is none, unless it can be opened again
  const groupOf = ({ groupId, textGroupId }: Shape) =>
    groupId ?? (copyWordId(textGroupId, words) === undefined ? textGroupId : undefined)
  const sizes = new Map<string | undefined, number>()
  for (const shape of clip.shapes) sizes.set(groupOf(shape), (sizes.get(groupOf(shape)) ?? 0) + 1)
  const placed = new Set([...photoStitches, ...monograms].map(({ groupId }) => groupId))
  const groups = new Map(
    [...sizes]
      .filter(([group, size]) => group !== undefined && (size >= 2 || placed.has(group)))
      .map(([group], i) => [group, `${groupIdPrefix(group)}${stamp}-p${i}`]),
  )

  const newIds = copyIds(
    clip.shapes.map(({ id }) => id),
    stamp,
  )
  const shapes = clip.shapes.map((shape, i): Shape => {
    const { groupId, textGroupId, glyphIndex, ...rest } = shapeMoved(shape, dx, dy)
    const word = copyWordId(textGroupId, words)
    const group = groups.get(groupOf(shape))
    return {
      ...rest,
      id: newIds[i],
      provenance: 'user',
      ...(word !== undefined && { textGroupId: word, glyphIndex }),
      ...(group !== undefined && { groupId: group }),
    }
  })
  return {
    shapes,
    textObjects: clip.textObjects.map((text) => ({
      ...textMoved(text, dx, dy),
      id: words.get(text.id)!,
    })),
    ...recordsCopied(clip, clip.shapes, new Map(clip.shapes.map(({ id }, i) => [id, newIds[i]])), groups),
    newIds,
  }
}

/**
 * The highest number among the ids that the drawing tools give, "shape-" and digits; 0 when there is none. A shadow keeps the
 * number of what threw it: a new object of that number would get the shadow of a deleted one.
 */
export function highestShapeNumber(shapes: readonly Pick<Shape, 'id'>[]): number {
  let highest = 0
  for (const { id } of shapes) {
    const digits = /^(?:shadow-.+-)?shape-(\d+)$/.exec(id)?.[1]
    if (digits) highest = Math.max(highest, Number(digits))
  }
  return highest
}
