// What the steps of a monogram's build share.
import type { Box } from '../../shared/geometry/box'
import type { Point } from '../../shared/geometry/point'
import type { TextSettings } from '../../shared/lettering/text-request'
import type { TextValues } from '../../shared/localisation'
import type { ResolvedMonogram } from '../../shared/monogram/resolved-monogram'
import type { FontRef } from '../../shared/monogram/template'
import type { BuiltWord } from '../lettering/build-word'
import type { TextFailure } from '../lettering/plan-lines'

/** A letter to be drawn with bold strokes; lengths in millimetres. */
export interface BoldLetterRequest {
  readonly font: FontRef
  readonly char: string
  readonly heightMm: number
  readonly strokeMm: number
  /** Gaps between strokes are kept so wide where that can be done. */
  readonly minGapMm?: number
  /** From the top of the letter's ink: the letter is cut open between these heights. */
  readonly band?: { readonly y0: number; readonly y1: number }
}

export interface BoldLetter {
  readonly missing: boolean
  /** Left, top, right, bottom. */
  readonly bbox: readonly [number, number, number, number]
  readonly contours: readonly (readonly (readonly [number, number])[])[]
  readonly pieces?: readonly BoldLetter['contours'][]
  /** The thickness drawn, when it is thinner than asked. */
  readonly stroke_mm?: number
  readonly crowded: boolean
}

/** Where letters come from. */
export interface LetterSource {
  word(id: string, settings: TextSettings): Promise<BuiltWord | TextFailure>
  boldLetter(request: BoldLetterRequest): Promise<BoldLetter>
}

export interface MonogramBuilder {
  readonly monogram: ResolvedMonogram
  readonly letters: LetterSource
  newId(kind: string): string
  /** Tells the user; each sentence once. */
  note(key: string, values?: TextValues): void
  noteText(text: string): void
}

/** One piece of a monogram that is no lettering, in millimetres. */
export interface MonogramPart {
  /** A closed outline, or the line of a stem. */
  readonly ring: readonly Point[]
  readonly holes?: readonly (readonly Point[])[]
  readonly color: string
  readonly kind: PartKind
  /** How wide its satin edge or its cover is. */
  readonly bandMm?: number
  /** Shown in the list of objects. */
  readonly name: string
}

export type PartKind =
  | 'appliqueFrame'
  | 'appliqueLetter'
  | 'satinFrame'
  | 'beadFrame'
  | 'innerRing'
  | 'fatLetter'
  | 'stem'
  | 'leaf'
  | 'diamond'
  | 'banner'
  | 'plate'
  | 'bar'

/** What a step has laid out. */
export interface LaidOut {
  readonly parts: readonly MonogramPart[]
  readonly words: readonly BuiltWord[]
  /** Round the letters, in millimetres; null when none was built. */
  readonly box: Box | null
}

export const NOTHING: LaidOut = { parts: [], words: [], box: null }
