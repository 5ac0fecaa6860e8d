// An object as the machine sews it, the way it goes to the engine for a machine file.
import type { HaltTask } from '../document/halt-record'
import type { StitchBreak } from '../document/shape'
import type { Point } from '../geometry/point'

/** @template Needles how the needle points are written: as points for the engine, flat where nothing leaves the process */
export interface ExportStitchBlock<Needles = Point[]> {
  /** The body in sewing order. */
  stitches: Needles
  /** A machine-file object: its stitches are laid point by point, repeated ones too. */
  manual?: true
  /** Only with `manual`. */
  breaks?: StitchBreak[]
  border_stitches: Needles
  color: string
  /** The matched thread, with its chart's display name. */
  thread?: { chart: string; code: string; name: string }
  /** The steps of an appliqué, sewn in place of `stitches`. */
  segments?: { stitches: Needles; stop_before: boolean; cut_before?: true }[]
  tie_in: Point[]
  tie_off: Point[]
  lead_in: BlockLeadIn
  /** The machine stops before this block, so that the foam can be laid. */
  foam_stop?: true
  /** What else the user does before it. */
  tasks?: HaltTask[]
  /** From the last body stitch to the first border stitch. */
  inner?: ({ kind: 'trim' } & BlockTies) | { kind: 'travel'; stitches: Point[] }
  /** Before the border point at `index`: tied off, cut, and tied in again. */
  border_cuts?: ({ index: number } & BlockTies)[]
}

export interface BlockTies {
  tie_off: Point[]
  tie_in: Point[]
}

/** How the machine comes to a block from the one before. */
export type BlockLeadIn =
  | { kind: 'none' }
  | { kind: 'travel'; stitches: Point[] }
  | { kind: 'trim'; color_change: boolean; stop?: true }
  | { kind: 'jump' }
  | { kind: 'continue' }
  | { kind: 'stop'; cut?: true }
