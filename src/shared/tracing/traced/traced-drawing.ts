// What the stitch engine reads from an SVG file, in the units of the drawing.
import type { Pair } from '../../geometry/point'
import type { FileWarnings } from '../../machine-files/written-file'

export interface DrawnRegion {
  readonly points: readonly Pair[]
  readonly holes?: readonly (readonly Pair[])[]
  /** A line is left as a line. */
  readonly kind?: 'region' | 'outline'
  /** Of a line: its ends don't meet. */
  readonly open?: true
  /** Of a line: that of its stroke. */
  readonly width?: number
  readonly fill?: string
  readonly stroke?: string
}

/** The warnings tell what was left out. */
export interface TracedDrawing extends FileWarnings {
  /** In the order of the drawing, the lowest first. */
  readonly regions: readonly DrawnRegion[]
}
