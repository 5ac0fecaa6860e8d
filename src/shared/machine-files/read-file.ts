// What the stitch engine tells of a machine file that it has read. Places are document units.
import type { HaltTask } from '../document/halt-record'
import type { StitchBreak, StitchLeadKind } from '../document/shape'
import type { Point } from '../geometry/point'

/** In bytes: far more than the largest design needs, in any format. */
export const LARGEST_MACHINE_FILE = 16 * 1024 * 1024

export interface MachineFileFacts {
  readonly stitchCount: number
  readonly colorCount: number
  readonly widthMm: number
  readonly heightMm: number
}

export interface ReadRun {
  readonly color: string
  readonly stitches: readonly Point[]
  /** The machine halts before it, for another thread or for the user. */
  readonly startsStep?: true
}

/** A file to be looked at. */
export interface MachineFileView extends MachineFileFacts {
  readonly fileName: string
  readonly colourChanges: number
  readonly trims: number
  /** Between two runs the needle moves without sewing, or the machine halts. */
  readonly blocks: readonly ReadRun[]
  /** The file has more stitches than can be shown. */
  readonly truncated?: true
  /** The file holds no thread colours: those that are shown only tell the threads apart. */
  readonly standInColours?: true
  /** The file may break off before its design ends, or have lost something within. */
  readonly mayBeDamaged?: true
}

type SewKind = 'fill' | 'satin' | 'running'

/** An object of raw stitches. All objects of a file together sew exactly what the file sews. */
export interface RawStitchObject {
  readonly color: string
  readonly points: readonly Point[]
  /** A trim behind the last point cuts the thread before the machine stops. */
  readonly breaks: readonly StitchBreak[]
  readonly leadKind: StitchLeadKind
  /** With "stop": what it is for. */
  readonly halt?: HaltTask
  /** The first of the lock stitches at the end; the number of points when there are none. */
  readonly bodyEnd: number
  readonly medianStitchMm: number
  readonly sewKind: SewKind
  readonly stitchCount: number
}

/** An object that sews anew what some stitches of a file showed. */
export interface RebuiltObject {
  readonly kind: 'satinColumn' | 'line' | 'region'
  /** The points are nodes of a smooth outline with corners. */
  readonly fitted?: true
  readonly color: string
  /** What the user did before it while the machine waited. */
  readonly halt?: HaltTask
  /** A column: its first rail, then the second one backwards. */
  readonly points: readonly Point[]
  readonly holes?: readonly (readonly Point[])[]
  readonly cornerNodes?: readonly number[]
  readonly holeCornerNodes?: readonly (readonly number[])[]
  readonly railSplit?: number
  /** A line that is sewn to and fro over this width. */
  readonly widthMm?: number
  readonly density: number
  readonly angleDeg?: number
  readonly sewKind: SewKind
  readonly confidence: 'low' | 'medium' | 'high'
  /** The stitches of the file that it stands for, what lay hidden under them included. */
  readonly stitchCount: number
}
