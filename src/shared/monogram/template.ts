// What a monogram template says. A monogram keeps only the id of its template and what the user changed about it.
import type { FrameParams, FrameShapeId } from './frames/frame-shapes'

/** A face of the font list. */
export interface FontRef {
  readonly family: string
  readonly path: string
  readonly faceIndex: number
}

/** How many initials a layout takes. */
export const LAYOUT_LETTERS = { single: 1, trio: 3, trioEven: 3, stacked: 3, pair: 2, none: 0 } as const
export type MonogramLayout = keyof typeof LAYOUT_LETTERS

/** Satin columns, one bold letter with a satin edge, a letter cut from fabric, or a bold one that is cut by a band. */
type LetterStyle = 'satin' | 'fat' | 'applique' | 'split'

export interface TemplateLetters {
  readonly layout: MonogramLayout
  readonly font: FontRef
  readonly style: LetterStyle
  /** The most that the letters are high: a share of the frame's height, or without a frame of the room. */
  readonly scale: number
  /** The height of the smaller letters, as a share of the main one's. */
  readonly sideRatio?: number
  /** Between letters, as a share of the main letter's height. Below 0 they overlap. */
  readonly gap?: number
}

export const FRAME_STYLES = ['satin', 'applique'] as const
export type FrameStyle = (typeof FRAME_STYLES)[number]

export interface TemplateFrame {
  readonly shape: FrameShapeId
  readonly style: FrameStyle
  /** Width by height; the shape's own when absent. */
  readonly aspect?: number
  readonly params?: FrameParams
  /** A second, narrower ring inside; only satin circles and ovals have it. */
  readonly innerRing?: boolean
  /** A band of satin beads. */
  readonly beads?: boolean
}

export interface TemplateName {
  readonly mode: 'across' | 'arcTop' | 'banner' | 'band' | 'plate'
  readonly font: FontRef
  /** The name's height, as a share of what it is set against. */
  readonly scale: number
}

export const MONOGRAM_COLOURS = ['letters', 'frame', 'name', 'ornament'] as const
export type MonogramColour = (typeof MONOGRAM_COLOURS)[number]
export type MonogramColours = Readonly<Record<MonogramColour, string>>

/** In the order of the gallery's tabs. */
export const MONOGRAM_GROUPS = ['classic', 'framed', 'applique', 'names'] as const
export type MonogramGroupId = (typeof MONOGRAM_GROUPS)[number]

export interface MonogramTemplate {
  readonly id: string
  readonly group: MonogramGroupId
  readonly letters: TemplateLetters
  readonly ornaments?: readonly ('pairDiamond' | 'laurel')[]
  readonly frame?: TemplateFrame
  readonly name?: TemplateName
  readonly colors: MonogramColours
  /** The texts that a new monogram starts with. */
  readonly sample: { readonly initials: string; readonly name?: string }
}
