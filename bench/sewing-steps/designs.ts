// Designs with everything that a machine halts for: threads that change and come back, appliqués, foam, stops of old
// stitches, and more colours than a machine has needles.
import { readStitchFileForEdit } from '../../sidecar/machine-files/read-stitch-file-for-edit'
import { CommandBus } from '../../src/main/document/command-bus'
import { outlineObjects, type TracedOutline } from '../../src/renderer/actions/smart-trace/outlines'
import type { Command } from '../../src/shared/document/commands'
import type { StitchBlock } from '../../src/shared/document/commands/elements'
import type { DesignDocument } from '../../src/shared/document/design-document'
import type { LineTask } from '../../src/shared/document/halt-record'
import { defaultAppliqueAttributes } from '../../src/shared/document/settings/applique-attributes'
import { defaultPuffAttributes } from '../../src/shared/document/settings/puff-attributes'
import type { StitchBreakKind, StitchLeadKind } from '../../src/shared/document/shape'
import { box, oval, Sheet, star } from '../checked-designs/drawing'

const RED = '#c8102e'
const NAVY = '#14213d'
const WHITE = '#ffffff'
const GOLD = '#f2b632'

const applique = (more = {}) => ({ appliqueAttributes: { ...defaultAppliqueAttributes(), ...more } })
const puff = (more = {}) => ({
  sew: { sewType: 'satin' as const, density: 3.9 },
  puffAttributes: { ...defaultPuffAttributes(GOLD), ...more },
})
const [left, middle, right] = [box([8, 30], 20, 16), oval([50, 38], 12), star([82, 38], 5, 12, 6)]
const raised = box([40, 60], 24, 5)

const edited = (design: DesignDocument, ...commands: Command[]): DesignDocument => {
  const bus = new CommandBus()
  bus.loadDocument(design)
  for (const command of commands) {
    const result = bus.dispatch(command)
    if (!result.ok) throw new Error(result.error)
  }
  return bus.getState()
}

/** Zigzag rows as a machine file holds them. */
const oldStitches = (
  number: number,
  color: string,
  leadKind: StitchLeadKind,
  breaks: [index: number, kind: StitchBreakKind][] = [],
): StitchBlock => ({
  id: `old-${number}`,
  color,
  leadKind,
  points: Array.from({ length: 60 }, (_, i) => ({ x: 100 + i * 10, y: 150 + number * 80 + (i % 2) * 40 })),
  ...(breaks.length && { breaks: breaks.map(([index, kind]) => ({ index, kind })) }),
})
const withOld = (...blocks: StitchBlock[]) =>
  edited(new Sheet().design, { type: 'ImportStitchBlocks', payload: { blocks } })

/** Two pieces of fabric in the thread of the fill beside them, each kind of outline round both before the next. */
const outlined = (): DesignDocument => {
  const edges = [left, right].map((edge) => edge.map(([x, y]) => ({ x: x * 10, y: y * 10 })))
  const style = { borderType: 'satin', borderWidthMm: 3 } as const
  const lines = (kind: TracedOutline, stamp: number, haltAfter?: LineTask) =>
    outlineObjects(edges, kind, style, NAVY, stamp).map(
      (payload): Command => ({ type: 'CreateShapeWithPoints', payload: { ...payload, haltAfter } }),
    )
  return edited(
    new Sheet().area(NAVY, middle).design,
    ...lines('cutline', 1, 'layFabric'),
    ...lines('tackdown', 2, 'cutFabric'),
    ...lines('border', 3),
  )
}

const everyStop = () =>
  new Sheet()
    .line('#b4b4b4', [...box([4, 4], 92, 92), [4, 4]])
    .area(RED, left)
    .area(RED, right)
    .area(NAVY, middle, applique({ trimStop: true }))
    .area(GOLD, raised, puff())

export const DESIGNS: Readonly<Record<string, () => DesignDocument>> = {
  'one fill': () => new Sheet().area(RED, left).design,
  'two fills of one thread': () => new Sheet().area(RED, left).area(RED.toUpperCase(), right).design,
  'a thread that comes back': () => new Sheet().area(RED, left).area(NAVY, middle).area(RED, right).design,
  'an appliqué with both stops': () => new Sheet().area(NAVY, middle, applique({ trimStop: true })).design,
  'an appliqué that stops for its edge only': () =>
    new Sheet().area(NAVY, middle, applique({ emitStop: false, trimStop: true })).design,
  'an appliqué without stops': () => new Sheet().area(NAVY, middle, applique({ emitStop: false })).design,
  'an appliqué with a hole, after a fill of its thread': () =>
    new Sheet()
      .area(NAVY, left)
      .area(NAVY, oval([60, 40], 18), { holes: [oval([60, 40], 7)], ...applique({ traceHoles: true }) })
      .design,
  'an appliqué made of outlines': outlined,
  'foam under another thread': () => new Sheet().area(NAVY, left).area(GOLD, raised, puff()).design,
  'foam under the same thread': () => new Sheet().area(GOLD, left).area(GOLD, raised, puff()).design,
  'foam without a stop': () =>
    new Sheet().area(NAVY, left).area(GOLD, raised, puff({ foamStop: false })).design,
  'all foam': () => new Sheet().area(GOLD, raised, puff()).design,
  'flat parts after the foam': () =>
    new Sheet().area(NAVY, left).area(GOLD, raised, puff()).area(RED, right).design,
  'a word in satin and foam': () =>
    new Sheet(200, 100).area(NAVY, box([10, 60], 180, 8)).word(GOLD, 'HELLO', [100, 50], 18, puff()).design,
  'every kind of stop': () => everyStop().design,
  'more navies than needles': () =>
    ['#14213d', '#1f2a44', '#002868', '#0a2342', '#000080', '#191970', '#001f3f', '#14213d'].reduce(
      (sheet, navy, i) => sheet.area(navy, box([6 + i * 11, 20], 9, 30)),
      new Sheet(),
    ).design,
  'old stitches with every lead': () =>
    withOld(
      oldStitches(0, RED, 'trim'),
      oldStitches(1, RED, 'stop'),
      oldStitches(2, RED, 'jump'),
      oldStitches(3, RED, 'continue'),
      oldStitches(4, NAVY, 'trim'),
    ),
  'old stitches with every break': () =>
    withOld(
      oldStitches(0, RED, 'trim', [
        [10, 'jump'],
        [20, 'trim'],
        [30, 'stop'],
        [60, 'stop'],
      ]),
      oldStitches(1, NAVY, 'trim', [[60, 'stop']]),
      oldStitches(2, NAVY, 'continue'),
    ),
  'old stitches that were edited': () =>
    edited(
      withOld(oldStitches(0, RED, 'trim', [[20, 'stop']]), oldStitches(1, RED, 'stop')),
      { type: 'DeletePoint', payload: { shapeId: 'old-0', pointIndex: 20 } },
      { type: 'DeletePoint', payload: { shapeId: 'old-1', pointIndex: 0 } },
      { type: 'InsertPoint', payload: { shapeId: 'old-0', afterIndex: 5, x: 160, y: 200 } },
      { type: 'SetStitchBreakKind', payload: { shapeId: 'old-0', index: 21, breakKind: 'trim' } },
    ),
  'old stitches beside new objects': () =>
    edited(everyStop().design, {
      type: 'ImportStitchBlocks',
      payload: { blocks: [oldStitches(0, GOLD, 'stop'), oldStitches(1, WHITE, 'trim')] },
    }),
}

/** What Edit Stitches makes of a machine file. */
export async function asOldStitches(file: string): Promise<DesignDocument> {
  const { objects } = await readStitchFileForEdit({ file_path: file })
  return withOld(
    ...objects.map(({ color, points, breaks, leadKind, bodyEnd }, i) => ({
      id: `old-${i}`,
      color,
      points: points.map(({ x, y }) => ({ x: x + 500, y: y + 500 })),
      leadKind,
      ...(breaks.length && { breaks: [...breaks] }),
      ...(bodyEnd < points.length && { bodyEnd }),
    })),
  )
}
