// The stitches of objects in the form in which they are painted. As long as nothing about an object changes it keeps its
// record, and with it its picture.
import type { StitchFileView } from '../../../bridge/machine-files'
import type { ConnectorRuns } from '../../../shared/connectors/from-stitches'
import { appliqueFabricColor } from '../../../shared/document/applique-attributes'
import { isAppliqueShape, type Shape } from '../../../shared/document/shape'
import { isPuffShape } from '../../../shared/puff/eligibility'
import { remembered } from '../../../shared/remembered'
import { entryDrawable, type StitchEntry } from '../../stitches/stitch-entry'
import { sewnRings } from '../objects/outline'
import type { SewnObject } from './sewn-object'

type Runs = Readonly<Record<string, ConnectorRuns>> | null

const fabricOf = remembered((shape: Shape): SewnObject['fabric'] => {
  const { color, appliqueAttributes: applique } = shape
  if (!isAppliqueShape(shape) || shape.points.length < 3) return undefined
  const [outline, ...holes] = sewnRings(shape)
  const rings = [outline, ...(applique!.traceHoles ? holes : [])]
  return { colour: appliqueFabricColor(color, applique!), rings }
})

const FIELDS = ['color', 'foamMm', 'fabric', 'before', 'after'] as const
const made = new WeakMap<StitchEntry, SewnObject>()

function sewnObject(shape: Shape, stitches: StitchEntry, runs: Runs, showsFabric: boolean): SewnObject {
  const object: SewnObject = {
    color: shape.color,
    stitches,
    foamMm: isPuffShape(shape) ? shape.puffAttributes!.foamMm : undefined,
    fabric: showsFabric ? fabricOf(shape) : undefined,
    ...runs?.[shape.id],
  }
  const last = made.get(stitches)
  if (last && FIELDS.every((field) => last[field] === object[field])) return last
  made.set(stitches, object)
  return object
}

/** Stitches that were made for another outline would lie in the wrong place: they are left out. */
export const sewnObjects = (
  shapes: readonly Shape[],
  entryOf: (id: string) => StitchEntry | undefined,
  runs: Runs,
  showsFabric: boolean,
): SewnObject[] =>
  shapes.flatMap((shape) => {
    const entry = entryOf(shape.id)
    return entryDrawable(entry, shape) ? [sewnObject(shape, entry, runs, showsFabric)] : []
  })

const NOTHING = new Float64Array(0)

/** A machine file that is looked at, run by run. */
export const sewnFile = remembered(({ stitches, runs }: StitchFileView): readonly SewnObject[] =>
  runs.map(({ color, start, count }) => ({
    color,
    stitches: {
      stitches: stitches.subarray(start * 2, (start + count) * 2),
      underlayCount: 0,
      borderStitches: NOTHING,
    },
  })),
)

/** The player sews everything, what the cover will hide too. */
export const playedObject = remembered(
  (object: SewnObject): SewnObject => ({ ...object, stitches: { ...object.stitches, underlayCount: 0 } }),
)
