// What is sewn of an object. The stitch engine is sent this record, and the key under which its stitches are kept is made
// of it too: whatever changes the stitches changes both.
import type { Shape } from '../document/shape'
import { isHidden } from '../overlap/hidden'
import { type OccluderRecord, occluderRecord } from '../overlap/occluder-record'
import { remembered } from '../remembered'

/** What the needle doesn't ask for. Every other field of an object is sent, also one that is new. */
const UNSEWN = [
  'id',
  'name',
  'color',
  'thread',
  'provenance',
  'groupId',
  'branch',
  'glyphIndex',
  'rotationDeg',
  'punchBlock',
  'autoEnds',
  'stitchBreaks',
  'nodesBeneath',
  'stitchLeadKind',
  'stitchBodyEnd',
  'importedStitchLenMm',
  'uncutThread',
  'multiHoopPosition',
  'haltAfter',
  'onFoam',
  'afterHalts',
] as const satisfies (keyof Shape)[]

const unsewn: ReadonlySet<string> = new Set(UNSEWN)

export interface SewnRecord extends Omit<Shape, (typeof UNSEWN)[number]> {
  /** The later objects that lie over it, where overlaps are removed. */
  readonly occluders?: readonly OccluderRecord[]
}

export function sewnRecord(shape: Shape, covering: readonly Shape[] = []): SewnRecord {
  if (isHidden(shape, covering)) return sewnRecord(withoutThread(shape))
  const sewn = Object.entries(shape).filter(([field]) => !unsewn.has(field))
  if (covering.length) sewn.push(['occluders', covering.map(occluderRecord)])
  return Object.fromEntries(sewn) as unknown as SewnRecord
}

const withoutThread = remembered(
  (shape: Shape): Shape => ({
    ...shape,
    sewAttributes: { ...shape.sewAttributes, sewType: 'notSewn' },
    borderAttributes: null,
  }),
)
