// What the stitch engine is asked for letters. Lengths are millimetres.

export interface RequestedFace {
  /** The font's file, or the name of one of our own faces. */
  readonly font_path: string
  /** Which face of the file it is, from 0 on. */
  readonly face_index?: number
}

/** One line of lettering. */
export interface TextPlanRequest extends RequestedFace {
  readonly text: string
  readonly height_mm: number
  /** Per cent of the width that the letters have by themselves. */
  readonly width_pct?: number
  readonly letter_spacing_mm?: number
}

/** One letter with bold strokes. */
export interface BoldLetterRequest extends RequestedFace {
  readonly char: string
  readonly height_mm: number
  readonly stroke_mm: number
  /** Gaps between strokes are kept so wide where that can be done. */
  readonly min_gap_mm?: number
  /** From the top of the letter's ink: the letter is cut open between these heights. */
  readonly band?: { readonly y0: number; readonly y1: number }
}
