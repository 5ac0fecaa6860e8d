// A letter as a digitizer lays it: strokes with two rails, in the order in which they are written. Faces drawn for thread
// hold their letters so, and the outlines of installed fonts are taken apart into the same record; from here on both go
// one way, from strokes to a plan at a size.
import type { Point } from '../../src/shared/geometry/point'
import type { Region } from '../../src/shared/geometry/regions/region'
import type { LetterPatch, Stroke } from '../strokes/stroke'

/** Letters are held at so many units an em: x to the right from the pen, y downward from the baseline. */
export const EM = 1000

export interface Letter {
  /** The letter as it is drawn, without crossings. Nothing is sewn of a letter without an outline. */
  outline: readonly Region[]
  /** In writing order: each starts near the end of the one before. */
  strokes: readonly Stroke[]
  patches: readonly LetterPatch[]
  /** Only in faces sewn with a running stitch, in place of strokes: each way of the needle, as legs without a corner. */
  runs?: readonly (readonly (readonly Point[])[])[]
}

/** A letter in the form that it takes beside its neighbours, with its marks; or several as one ligature. */
export interface ShapedLetter {
  /** The code points of the run that it is drawn for. */
  from: number
  to: number
  /** Null when the face has nothing of it. */
  letter: Letter | null
  advance: number
  /** Those of the code points that the face lacks. */
  missing: readonly number[]
}

/** What a line of lettering needs to know of a face, whether it was drawn for thread or read from a font file. */
export interface LetterFace {
  /** The letter of a character; null when the face lacks it, an empty outline for a blank. */
  letter(codePoint: number): Letter | null
  /** How far the pen moves on, in units. A character that the face lacks takes some room too. */
  advance(codePoint: number): number
  /** What is added to the advance of a letter when another one follows. */
  kerning(codePoint: number, next: number): number
  /**
   * The letters for code points in their order of reading, from left to right as they are seen; null when the face has no
   * forms of them but the single ones.
   */
  shaped?(codePoints: readonly number[]): ShapedLetter[] | null
  /** How high capitals stand above the baseline, in units; null when the face has none. */
  capHeight: number | null
  /** Set for small satin faces, which tie their thread on the letter's own stitches. */
  lockOnStitch?: boolean
}
