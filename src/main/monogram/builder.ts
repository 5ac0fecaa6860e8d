// What the steps of a monogram's build share.
import type { Box } from '../../shared/geometry/box'
import type { Point } from '../../shared/geometry/point'
import type { BoldLetter } from '../../shared/lettering/bold-letter'
import type { BoldLetterRequest } from '../../shared/lettering/letter-requests'
import type { TextSettings } from '../../shared/lettering/text-request'
import type { TextValues } from '../../shared/localisation'
import type { ResolvedMonogram } from '../../shared/monogram/resolved-monogram'
import type { BuiltWord } from '../lettering/build-word'
import type { TextFailure } from '../lettering/plan-lines'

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
