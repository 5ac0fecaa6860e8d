// One object with the stitches that the engine made for it, and what they tell the connector planner.
import { isSectioned } from '../document/settings/sew-types'
import { isAppliqueShape, type Shape } from '../document/shape'
import { isRegionShape } from '../document/shape-types'
import { type FlatPoints, flatPointAt } from '../geometry/flat-points'
import type { Point } from '../geometry/point'
import { isPuffShape } from '../puff/eligibility'
import { borderCutIndices, borderRuns } from './border-cuts'
import type { ConnectorBlock } from './connector-plan'
import { leadNeedles, type ThreadEnds, tailNeedles } from './ties'

/** The border is sewn after the body; at least one of them has stitches. */
export interface SewnBlock {
  readonly shape: Shape
  readonly body: FlatPoints
  readonly border: FlatPoints
  /** Needle points before which the body is cut, and is tied by its own stitches. */
  readonly bodyBreaks?: readonly number[]
  /** Needle points before which the border is cut. */
  readonly borderBreaks?: readonly number[]
}

/** The first and the last needle point as a block is sewn. */
export interface SewEnds {
  readonly entry: Point
  readonly exit: Point
}

/** Sewn forward; the other way round the two swap. */
export function sewnEnds({ body, border }: Pick<SewnBlock, 'body' | 'border'>): SewEnds {
  const first = body.length > 0 ? body : border
  const last = border.length > 0 ? border : body
  return { entry: flatPointAt(first, 0), exit: flatPointAt(last, last.length / 2 - 1) }
}

export const reversedEnds = ({ entry, exit }: SewEnds): SewEnds => ({ entry: exit, exit: entry })

/** Whether the stitches lay the same thread when they are sewn from the last to the first. */
export function isReversibleBlock({ shape, body, border }: SewnBlock): boolean {
  const { type, sewAttributes, entryPointIndex, exitPointIndex, manualStitches } = shape
  if (body.length < 4 || border.length > 0) return false
  if (manualStitches || isAppliqueShape(shape) || isPuffShape(shape)) return false
  if (entryPointIndex !== undefined || exitPointIndex !== undefined) return false
  const { underSew, sewType } = sewAttributes
  const isLayered = underSew || (type !== 'satinColumn' && isSectioned(sewType))
  return !isRegionShape(type) || !isLayered
}

/** Whether a direction that saves the trim before the object is worth nothing. */
export const isForcedTrim = (shape: Shape): boolean =>
  shape.stitchLeadKind === 'stop' ||
  (!shape.manualStitches && (shape.stitchLeadKind === 'trim' || isPuffShape(shape)))

/** The needle points next to the ends of the first and the last thread, none of them beyond a cut. */
export function threadEnds(
  { body, border, bodyBreaks, borderBreaks }: SewnBlock,
  reversed: boolean,
): ThreadEnds {
  const bodies = borderRuns(body, bodyBreaks)
  const borders = borderRuns(border, borderBreaks)
  if (reversed) bodies.reverse()
  return {
    lead: leadNeedles(body.length > 0 ? bodies[0] : borders[0], reversed),
    tail: tailNeedles(bodies[bodies.length - 1], borders[borders.length - 1], reversed),
  }
}

/** The joins, trims and cuts among an object's own stitches. */
export function innerFields({
  shape,
  body,
  border,
  bodyBreaks = [],
  borderBreaks,
}: SewnBlock): Pick<ConnectorBlock, 'inner' | 'ownTrims' | 'borderCuts'> {
  const ownTrims = ownTrimCount(shape, body.length / 2) + bodyBreaks.length
  const cuts = borderCutIndices(borderBreaks, border.length / 2)
  const runs = borderRuns(border, borderBreaks)
  return {
    ...(body.length > 0 &&
      border.length > 0 && {
        inner: {
          from: flatPointAt(body, body.length / 2 - 1),
          to: flatPointAt(border, 0),
          tail: leadNeedles(body, true),
          lead: leadNeedles(border, false),
        },
      }),
    ...(ownTrims > 0 && { ownTrims }),
    ...(cuts.length > 0 && {
      borderCuts: cuts.map((index, i) => ({
        index,
        from: flatPointAt(border, index - 1),
        to: flatPointAt(border, index),
        tail: leadNeedles(runs[i], true),
        lead: leadNeedles(runs[i + 1], false),
      })),
    }),
  }
}

/** The trims inside the stitches of a machine file. Of several breaks at one place the last counts. */
export function ownTrimCount(
  { manualStitches, stitchBreaks = [] }: Pick<Shape, 'manualStitches' | 'stitchBreaks'>,
  bodyLength: number,
): number {
  if (!manualStitches) return 0
  const kinds = new Map(stitchBreaks.map(({ index, kind }) => [index, kind]))
  let trims = 0
  for (const [index, kind] of kinds) if (kind === 'trim' && index > 0 && index < bodyLength) trims++
  return trims
}
