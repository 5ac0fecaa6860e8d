// The one rule for travels: whether a way between two objects stays unseen, and if not, which detour does.
import type { Point } from '../geometry/point'

/** Lengths are in document units. */
export interface CoverQuery {
  /**
   * Whether the straight travel in a colour, sewn right after block `after`, is hidden. It may cross a
   * little bare cloth, where the thread isn't seen, or as much as `bareUnits`.
   */
  hidden(from: Point, to: Point, after: number, color: string, bareUnits?: number): boolean
  /** The corners after `from` of a hidden detour of at most `maxUnits`, the last one being `to`; null without one. */
  route(
    from: Point,
    to: Point,
    after: number,
    color: string,
    maxUnits: number,
    bareUnits?: number,
  ): readonly Point[] | null
  /** How much cloth a travel shows along its corners. */
  bareLength(from: Point, corners: readonly Point[], after: number, color: string): number
  /**
   * A route in place of a travel that shows more than `bareUnits` of cloth. It is looked for longer: also beneath what is
   * hardly wider than a thread, and out from among finished rows.
   */
  detour(
    from: Point,
    to: Point,
    after: number,
    color: string,
    maxUnits: number,
    bareUnits: number,
  ): readonly Point[] | null
}

/** Nothing is covered: every gap is trimmed. */
export const NO_COVER: CoverQuery = {
  hidden: () => false,
  route: () => null,
  bareLength: () => 0,
  detour: () => null,
}
