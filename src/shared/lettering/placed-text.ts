import type { GlyphMap } from './glyph-map'
import type { PlanPoint, TextPlanGlyph } from './text-plan'

/** A glyph and where it stands, in millimetres: from the lettering's position, or in the hoop on an arc or a line. */
export interface PlacedGlyph {
  glyph: TextPlanGlyph
  place: GlyphMap
}

/** The lines of a lettering, and what the user should know about how they lie. */
export interface PlacedText {
  lines: PlacedGlyph[][]
  /** How far the wording runs past the ends of its arc or its line. */
  arcOverrunDeg?: number
  pathOverrunMm?: number
  /** Pairs of neighbours that the transform bends into contact. */
  touches?: string[]
  /** Straight lettering: for each line, the places on its baseline before each character and after the last. */
  carets?: PlanPoint[][]
  /** The point about which straight lettering turns. */
  pivot?: PlanPoint
}
