// Makes the objects of a monogram. It is laid out round the origin, in millimetres, and then put where it belongs.
import type { DesignDocument } from '../../shared/document/design-document'
import type { MonogramRecord } from '../../shared/document/placed-records'
import type { Shape } from '../../shared/document/shape'
import { type Box, boxCentre, boxHeight, boxUnion, boxWidth, pointsBox } from '../../shared/geometry/box'
import type { Point } from '../../shared/geometry/point'
import { trimMm, UNITS_PER_MM } from '../../shared/geometry/units'
import { vectorBetween, vectorScaled, vectorSum } from '../../shared/geometry/vector'
import { resolveMonogram } from '../../shared/monogram/resolved-monogram'
import type { MonogramSettings } from '../../shared/monogram/settings'
import { letterShape } from '../document/commands/lettering-commands'
import type { BuiltWord } from '../lettering/build-word'
import { mainT } from '../localisation'
import { boldLetter } from './bold-letter'
import { type LetterSource, type MonogramBuilder, type MonogramPart, NOTHING } from './builder'
import { monogramFrame } from './frame'
import { laurelParts } from './laurel'
import { monogramName } from './names'
import { partShape, sewAfterLetters, sewBeforeLetters } from './part-shapes'
import { satinLetters } from './satin-letters'
import { inkBox, wordMovedMm } from './word'

/**
 * Empty lists and sizes of 0 mean that nothing was laid out; the record is there even then.
 */
export interface BuiltMonogram {
  /** In sewing order. */
  readonly shapes: readonly Shape[]
  /**
   * The initials, then the name. The letters among the shapes refer to these by id.
   */
  readonly textObjects: DesignDocument['textObjects']
  readonly record: MonogramRecord
  /**
   * Of outlines and ink, not of thread, which may reach further.
   */
  readonly widthMm: number
  readonly heightMm: number
  /** Sentences for the user. */
  readonly notes: readonly string[]
}

export interface MonogramPlace {
  readonly groupId: string
  /** Of the whole monogram, in document units. */
  readonly centre: Point
  /** How much of the room that its size gives it may take; otherwise all. */
  readonly room?: number
}

/** Without any objects when there is nothing to sew: the notes tell why, unless nothing was typed. */
export async function buildMonogram(
  settings: MonogramSettings,
  { groupId, centre, room = 1 }: MonogramPlace,
  source: LetterSource,
): Promise<BuiltMonogram> {
  const resolved = resolveMonogram(settings)
  const { w, h } = resolved.box
  // Only the box shrinks: with a room of 0.5, 90 by 90 mm become 45 by 45, and the steps below fit
  // themselves into that.
  const monogram = { ...resolved, box: { w: w * room, h: h * room } }
  const notes = new Set<string>()
  let ids = 0
  const builder: MonogramBuilder = {
    monogram,
    letters: source,
    // One count for all kinds keeps ids apart within the group: after "mono-t1" comes "mono-obj2".
    newId: (kind) => `${groupId}-${kind}${++ids}`,
    note: (key, values) => notes.add(mainT(`monogram.notes.${key}`, values)),
    noteText: (text) => notes.add(text),
  }

  const { notInitials } = monogram
  if (notInitials.length)
    builder.note('notInitials', { chars: notInitials.join(' '), count: notInitials.length })
  // The order matters: satin letters are laid out to suit the frame, and the name needs the frame,
  // the box of the letters and the band of a split one.
  const frame = monogramFrame(monogram)
  const [initial] = monogram.initials
  const isBold = monogram.letters.style !== 'satin'
  const bold = initial && isBold ? await boldLetter(builder, initial) : null
  // A bold letter that the font lacks gives an empty layout, not null, so satin letters do not
  // take its place.
  const letters = bold ?? (initial ? await satinLetters(builder, frame) : NOTHING)
  const around = { frame, letters: letters.box, band: bold?.band ?? null }
  const { name, ground } = monogram.nameText ? await monogramName(builder, around) : { name: null }
  const laurel = monogram.ornaments.includes('laurel') ? laurelParts(monogram, letters.box) : []

  const parts = [...(frame?.parts ?? []), ...letters.parts, ...(ground ? [ground] : []), ...laurel]
  const names = name ? [name] : []
  const whole = boxUnion([
    ...parts.map(({ ring }) => pointsBox(ring)),
    ...[...letters.words, ...names].map(inkBox),
  ])
  const record = { groupId, settings: { ...settings } }
  // Null only if there is neither a part nor a word; a ring without initials still comes out as
  // its frame.
  if (!whole) return { shapes: [], textObjects: [], record, widthMm: 0, heightMm: 0, notes: [...notes] }

  // The centre comes in document units, the layout is in millimetres: (500, 700) is (50, 70) mm. A
  // layout whose middle is at (0, 3) therefore moves by (50, 67).
  const way = vectorBetween(boxCentre(whole), vectorScaled(centre, 1 / UNITS_PER_MM))
  const shapesOf = (some: readonly MonogramPart[]) =>
    some.map((part) =>
      partShape(partMoved(part, way), builder.newId(part.kind === 'leaf' ? 'leaf' : 'obj'), groupId),
    )
  const moved = (words: readonly BuiltWord[]) => words.map((word) => wordMovedMm(word, way))
  const initials = moved(letters.words)
  const placedNames = moved(names)
  // What comes later is sewn on top. The name is last, so that it lies on its banner or plate.
  return {
    shapes: [
      ...shapesOf(sewBeforeLetters(parts)),
      ...initials.flatMap((word) => letterObjects(word, groupId)),
      ...shapesOf(sewAfterLetters(parts)),
      ...placedNames.flatMap((word) => letterObjects(word, groupId)),
    ],
    textObjects: [...initials, ...placedNames].map(({ word }) => word),
    record,
    ...sizeOf(whole),
    notes: [...notes],
  }
}

/**
 * Ties each letter to its word by the word's id, and to the whole monogram by the group.
 */
const letterObjects = ({ word, shapes }: BuiltWord, groupId: string): Shape[] =>
  shapes.map((letter) => ({ ...letterShape(letter, word.id, 'user'), groupId }))

const sizeOf = (box: Box) => ({ widthMm: trimMm(boxWidth(box)), heightMm: trimMm(boxHeight(box)) })

/**
 * Gives a moved copy. Holes go the same way as the outline, or the counters would stay behind at
 * the origin.
 */
function partMoved(part: MonogramPart, way: Point): MonogramPart {
  const moved = (ring: readonly Point[]) => ring.map((point) => vectorSum(point, way))
  return { ...part, ring: moved(part.ring), holes: part.holes?.map(moved) }
}
