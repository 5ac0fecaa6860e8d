// What the tool in hand has gathered and not yet made an object of: the canvas draws it, hints and Close Shape read it.

import type { LibraryShapeDef } from '../../shape-library/model'
import type { Point } from '../../shared/geometry/point'
import type { Corner } from './corners/corner-radius'

/** A click of the satin column and punch tools, which lay straight and curved nodes side by side. */
export interface ToolClick {
  readonly p: Point
  readonly curved: boolean
}

export type Draft =
  /** The object is in the design already, not closed, with these nodes. */
  | { readonly kind: 'outline'; readonly shapeId: string; readonly nodes: readonly Point[] }
  /** Rail A is empty until it is finished; `rail` is the one being placed. */
  | {
      readonly kind: 'satinColumn'
      readonly railA: readonly ToolClick[]
      readonly rail: readonly ToolClick[]
      /** The next clicks are smooth. */
      readonly curve: boolean
    }
  /** Side A and side B in turn. */
  | { readonly kind: 'punch'; readonly clicks: readonly ToolClick[] }
  | { readonly kind: 'slice'; readonly cut: readonly Point[] }
  | {
      readonly kind: 'stitchDirection'
      readonly shapeId: string | null
      /** Where the line starts whose end is still to come. */
      readonly lineStart: Point | null
      readonly selectedLine: number | null
    }
  | { readonly kind: 'corners'; readonly picked: readonly Corner[] }
  | { readonly kind: 'angleGuide'; readonly shapeId: string; readonly points: readonly Point[] }
  /** With a preset, holes are dragged out and not clicked. */
  | {
      readonly kind: 'hole'
      readonly shapeId: string
      readonly points: readonly Point[]
      readonly preset: string | null
    }
  /** The next drag or click places it. */
  | { readonly kind: 'presetShape'; readonly shape: LibraryShapeDef }
  | { readonly kind: 'applique'; readonly points: readonly Point[] }
