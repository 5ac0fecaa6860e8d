// What the stitch engine reads from an SVG file, in the units of the drawing.

type Pair = readonly [x: number, y: number]

export interface DrawnRegion {
  readonly points: readonly Pair[]
  readonly holes?: readonly (readonly Pair[])[]
  /** A line is left as a line. */
  readonly kind?: 'region' | 'outline'
  /** Of a line: its ends don't meet. */
  readonly open?: true
  readonly fill?: string
  readonly stroke?: string
}

export interface TracedDrawing {
  /** In the order of the drawing, the lowest first. */
  readonly regions: readonly DrawnRegion[]
  /** Sentences for the user: what was left out. */
  readonly warnings?: readonly string[]
}
