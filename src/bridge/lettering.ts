// Lettering is built in the main process: the window says what a word should be, and the letters come with the next update of
// the design, before the answer. Requests name the tab they are meant for, so that none goes to another design when the user
// changes tabs; null means the design in front. A failure that the user can do something about is an answer, not a rejection.
import type { TextSewStyle } from '../shared/document/text-object'
import type { Point } from '../shared/geometry/point'
import type { FontFace, FontLink, SavedFont } from '../shared/lettering/font-face'
import type { NewText, TextChanges } from '../shared/lettering/text-request'
import { push, request } from './operation'

export type TextRefusal = { readonly ok: false; readonly error: string }

export interface TextBuilt {
  readonly ok: true
  /** The letters are the objects with this `textGroupId`. */
  readonly textId: string
  /** Lower than satin letters can be sewn cleanly. */
  readonly belowMinHeight: boolean
  /** Characters that the face doesn't have; nothing is sewn for them. */
  readonly missingChars: readonly string[]
  /** How far the wording runs past its arc or its line; 0 when it fits, and absent for lettering without one. */
  readonly arcOverrunDeg?: number
  readonly pathOverrunMm?: number
}

export type TextAnswer = TextBuilt | TextRefusal

/** An object of a letter as it will sew, in document units. */
export interface PreviewShape {
  readonly points: readonly Point[]
  /** With holes, the area is filled by the even-odd rule, else by the non-zero rule. */
  readonly holes?: readonly (readonly Point[])[]
  /** A run of stitches: a line to draw, not an area to fill. */
  readonly open?: true
}

export interface TextPreview {
  readonly ok: true
  readonly shapes: readonly PreviewShape[]
  /** For each line of the wording, the places on its baseline before each character and after the last. */
  readonly carets: readonly (readonly Point[])[]
}

/** Lettering along a line that was drawn on the canvas, which it replaces. */
export interface TextOnLine {
  readonly shapeId: string
  readonly heightMm: number
  readonly font: Pick<FontFace, 'family' | 'path' | 'faceIndex'> & { readonly style?: string }
  /** Satin columns unless said otherwise. */
  readonly sewStyle?: TextSewStyle
  /** "Lettering" unless said otherwise, for the user to type over. */
  readonly text?: string
  /** The line's own colour unless said otherwise. */
  readonly color?: string
}

export const letteringOperations = {
  /** The letters of a word that is being typed; the design stays as it is. A newer preview takes the place of one that waits. */
  previewText: request<(text: NewText, tabId: string | null) => TextPreview | TextRefusal>(),
  /** One undo step, or a part of the step of the undo group. */
  addText: request<(text: NewText, tabId: string | null, undoGroup?: string) => TextAnswer>(),
  /**
   * Builds a lettering anew. Only what is to change is sent: everything else, such as where the word stands by then, comes
   * from its newest record. The edits of one lettering are carried out in the order in which they were sent.
   */
  editText:
    request<(textId: string, changes: TextChanges, tabId: string | null, undoGroup?: string) => TextAnswer>(),
  putTextOnLine: request<(wishes: TextOnLine, tabId: string | null) => TextAnswer>(),

  /** All faces that lettering can be set in. `refresh` reads the computer's fonts again. */
  enumerateFonts: request<(wishes?: { refresh?: boolean }) => { readonly fonts: readonly FontFace[] }>(),
  /** Where the font of a lettering is on this computer. `text` says that it is nowhere, and what can be done. */
  linkTextFont: request<(font: SavedFont) => FontLink & { readonly text?: string }>(),
  /** How high the capitals of a face are sewn at an em height, or null when that can't be told. */
  measureCapHeight:
    request<(font: Pick<SavedFont, 'fontPath' | 'faceIndex'>, heightMm: number) => number | null>(),
  /** A design was opened whose lettering is set in fonts that this computer doesn't have. */
  onMissingFonts: push<(text: string, tabId: string) => void>(),
}
