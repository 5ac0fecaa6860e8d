// Where the canvas gets the stitches of the open design from.
import { type SewEnds, sewnEnds } from '../../../shared/connectors/sewn-block'
import type { Shape } from '../../../shared/document/shape'
import type { FlatPoints } from '../../../shared/geometry/flat-points'
import { pointTransformed, type Transform } from '../../../shared/geometry/transform'
import { type GeneratedStitches, needlePointCount } from '../../../shared/stitches/object-stitches'
import type { StitchesOf } from '../../stage/objects/sewn-objects'
import { getStitches, stitchVersion, useStitches } from '../../stitches/stitch-cache'
import { entryDrawable, type StitchEntry } from '../../stitches/stitch-entry'
import { outlineChange } from './outline-change'

/** The object as it was when the stitches were sewn for it. */
const sewnFor = new WeakMap<StitchEntry, Shape>()

/** The stitches of an earlier state that an object wears until its own have come. */
const adaptions = new WeakMap<Shape, { of: StitchEntry; stitches: GeneratedStitches }>()

/** Stitches that were made for another outline would lie in the wrong place: they are left out. */
export const drawnStitches: StitchesOf = (shape) => {
  const stitches = getStitches(shape.id)
  if (!entryDrawable(stitches, shape)) return undefined
  sewnFor.set(stitches, shape)
  // Otherwise every state of an object would hold the one before it, for as long as the design is open.
  adaptions.delete(shape)
  return stitches
}

/** The same; until an object with another outline is sewn anew, it keeps the look that it had. */
export const lastingStitches: StitchesOf = (shape) => {
  const drawn = drawnStitches(shape)
  const stitches = getStitches(shape.id)
  if (drawn || !stitches || !shape.closed) return drawn
  const before = sewnFor.get(stitches)
  return before && adapted(stitches, before, shape)
}

const knownEnds = new WeakMap<Shape, { of: StitchEntry; ends: SewEnds }>()

/** The first and the last needle point. They go along with the outline until the object is sewn anew. */
export function drawnEnds(shape: Shape): SewEnds | undefined {
  const of = getStitches(shape.id)
  const known = knownEnds.get(shape)
  if (known && known.of === of) return known.ends
  const ends = endsNow(shape)
  if (ends && of) knownEnds.set(shape, { of, ends })
  return ends
}

function endsNow(shape: Shape): SewEnds | undefined {
  // This notes for which outline they were sewn.
  drawnStitches(shape)
  const stitches = getStitches(shape.id)
  const before = stitches && sewnFor.get(stitches)
  if (!before || !shape.closed || needlePointCount(stitches) === 0) return undefined
  const ends = sewnEnds({ body: stitches.stitches, border: stitches.borderStitches })
  const change = before === shape ? null : outlineChange(before.points, shape.points)
  if (!change) return ends
  return { entry: pointTransformed(ends.entry, change), exit: pointTransformed(ends.exit, change) }
}

/** They go along with an outline that was scaled or turned, and stay where they are when only a part of it changed. */
function adapted(of: StitchEntry, before: Shape, now: Shape): GeneratedStitches {
  const known = adaptions.get(now)
  if (known?.of === of) return known.stitches
  const change = outlineChange(before.points, now.points)
  const stitches = {
    ...of,
    ...(change && {
      stitches: transformed(of.stitches, change),
      borderStitches: transformed(of.borderStitches, change),
    }),
  }
  adaptions.set(now, { of, stitches })
  return stitches
}

const transformed = (points: FlatPoints, { a, b, c, d, e, f }: Transform): FlatPoints =>
  points.map((value, i) => (i % 2 ? b * points[i - 1] + d * value + f : a * value + c * points[i + 1] + e))

/** Another number whenever stitches came or went. */
export const useStitchVersion = (): number => useStitches(stitchVersion)
