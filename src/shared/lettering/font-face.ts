// The faces that lettering can be set in: our own embroidery faces, and those of the fonts installed on the computer.
import type { FontKind } from './font-kinds'

/** Our own faces are named by "quendle://QDL-Block#Plain" when they were drawn for thread, else by "qdlo:crew". */
const BUILT_IN = /^(quendle:\/\/|qdlo:)/

export const isBuiltInFontPath = (path: string): boolean => BUILT_IN.test(path)

export const DEFAULT_FONT_FAMILY = 'QDL-Block'
export const DEFAULT_FONT_PATH = `quendle://${DEFAULT_FONT_FAMILY}#Plain`

/** A face of the font list. */
export interface FontFace {
  readonly family: string
  readonly style: string
  /** The font's file, or the name of one of our own faces. */
  readonly path: string
  /** Which face of the file it is, from 0 on. */
  readonly faceIndex: number
  /** It has signs in place of letters: nobody could read a name in it. */
  readonly hasSigns?: true
  /** One of our own faces. */
  readonly builtin?: true
  /** The kind of letters of one of our own families. */
  readonly category?: FontKind
  /** The heights at which the face sews well, in words; the range that they state may have one end only. */
  readonly sizeNote?: string
  readonly sizeMinMm?: number
  readonly sizeMaxMm?: number
  /** In a few words, how the face sews. */
  readonly screenVerdict?: string
  /** Per cent of the letters that sew cleanly at the large judging size, and at 8 mm. */
  readonly screenScore?: number
  readonly screenScoreSmall?: number
  /** The large judging size where it isn't 20 mm. */
  readonly screenScoreAtMm?: number
  /** The family's name in its own letters, for one of our own faces: no browser has them. */
  readonly nameDrawing?: NameDrawing
}

/** The letter heights at which faces are judged, in millimetres. */
export const JUDGED_MM = { small: 8, large: 20 }

/** An outline to fill by the non-zero rule, as joined letters overlap, in a view box that begins at 0, 0. */
export interface NameDrawing {
  readonly width: number
  readonly height: number
  /** As the `d` of an SVG path. */
  readonly path: string
}

/** A font as lettering remembers it. */
export interface SavedFont {
  readonly fontFamily: string
  readonly fontStyle?: string
  readonly fontPath: string
  readonly faceIndex: number
}

/** Where the font of a lettering is on this computer. */
export type FontLink =
  /** Where it was. `face` is its entry in the font list, when it has one. */
  | { readonly kind: 'here'; readonly face?: FontFace }
  /** In another folder, or as another file with the same names. */
  | { readonly kind: 'moved' | 'named'; readonly face: FontFace }
  | { readonly kind: 'missing'; readonly name: string }
