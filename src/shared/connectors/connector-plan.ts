// What the connector planner is given and what it answers. Places and lengths are in document units.
import type { StitchLeadKind } from '../document/shape'
import type { Point } from '../geometry/point'
import type { ThreadEnds } from './ties'

/** One object in sewing order, by its needle points where something can be joined to it. */
export interface ConnectorBlock extends ThreadEnds {
  /** The first and the last needle point as it is sewn. */
  readonly entry: Point
  readonly exit: Point
  readonly color: string
  /** Its ties are beans on its own thread. */
  readonly lockOnStitch?: true
  /** Stitches of a machine file, sewn as they are. */
  readonly manual?: true
  /** The needle points before the entry and after the exit, as far as the thread ran on there. */
  readonly uncutThread?: { readonly from?: Point; readonly to?: Point }
  /** The needle points carry ties of their own. */
  readonly ownLocks?: true
  /** Stitches of a machine file that were tied in already: their thread came from nowhere. */
  readonly tiedIn?: true
  /** How the needle comes to an object of a machine file; "trim" for any other one is the user's wish. */
  readonly leadKind?: StitchLeadKind
  /** Sewn over raised foam. */
  readonly onFoam?: true
  /** The same for all strokes of one letter. */
  readonly letter?: string
  /** From the last body stitch to the first border stitch. */
  readonly inner?: ThreadGap
  /** Trims among the stitches of the body, which has its own ties there. */
  readonly ownTrims?: number
  readonly borderCuts?: readonly BorderCut[]
}

/** Where one thread of an object ends and the next one starts, with the needle points before that and after it. */
export interface ThreadGap extends ThreadEnds {
  readonly from: Point
  readonly to: Point
}

/** The border is cut between the needle point before `index` and the one at it. */
export interface BorderCut extends ThreadGap {
  readonly index: number
}

/** A cut thread: tied off before it and tied in after it. */
export interface CutTies {
  readonly tieOff: readonly Point[]
  readonly tieIn: readonly Point[]
}

/** How the machine comes to a block from the one before. */
export type LeadIn =
  | { readonly kind: 'none' | 'jump' | 'continue' }
  | { readonly kind: 'stop'; readonly cut?: true }
  | { readonly kind: 'trim'; readonly colorChange: boolean; readonly stop?: true }
  | { readonly kind: 'travel'; readonly stitches: readonly Point[]; readonly routed?: true }

/** Without stitches a travel is one direct stitch. */
export type InnerJoinPlan =
  ({ readonly kind: 'trim' } & CutTies) | { readonly kind: 'travel'; readonly stitches: readonly Point[] }

export type BorderCutPlan = { readonly index: number } & CutTies

export interface BlockConnectors {
  readonly leadIn: LeadIn
  /** Sewn right before the entry. */
  readonly tieIn: readonly Point[]
  /** Sewn right after the exit. */
  readonly tieOff: readonly Point[]
  readonly inner?: InnerJoinPlan
  readonly borderCuts?: readonly BorderCutPlan[]
}

export interface ConnectorSummary {
  readonly tieStitches: number
  readonly travelStitches: number
  readonly connectorStitchTotal: number
  readonly trimCount: number
  /** Trims that no order of the objects could turn into a hidden travel; absent when there are none. */
  readonly bareTrims?: number
  /** Travels that take a detour; absent when there are none. */
  readonly routedTravels?: number
}

export interface ConnectorPlan {
  readonly perBlock: readonly BlockConnectors[]
  readonly summary: ConnectorSummary
}
