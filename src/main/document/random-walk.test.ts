// Long random edits with every command there is: whatever the user does, undo and redo bring back exactly what was, and no
// list of an object points at nodes that it doesn't have. Every state comes back from a file as it was, and whoever is told
// of the changes alone has the same design.
import { mkdtempSync, rmSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { afterAll, expect, it } from 'vitest'
import {
  COMMAND_TYPES,
  type Command,
  type CommandPayload,
  type CommandType,
} from '../../shared/document/commands'
import { type DesignDocument, emptyDocument } from '../../shared/document/design-document'
import { sampleShape, sampleText } from '../../shared/document/design-fixtures'
import { designUpdate, updatedDesign } from '../../shared/document/edits/design-update'
import { sameRecord } from '../../shared/document/edits/same-record'
import { LineTaskSchema } from '../../shared/document/halt-record'
import { encodeSatinColumn } from '../../shared/document/satin-column'
import { cornerNodeCount } from '../../shared/document/settings/node-settings'
import { defaultSewAttributes, SewAttributesSchema } from '../../shared/document/settings/sew-attributes'
import { type Shape, StitchLeadKindSchema } from '../../shared/document/shape'
import type { Point } from '../../shared/geometry/point'
import { loadQndl, saveQndl } from '../design-file/design-file'
import { QNDL_FORMAT_VERSION } from '../design-file/format-version'
import { designFromStored } from '../design-file/stored-design'
import { CommandBus } from './command-bus'

const STEPS = 400

/** A repeatable row of random choices over a design. */
class Dice {
  #state: number
  #ids = 0

  constructor(
    seed: number,
    public doc: DesignDocument,
  ) {
    this.#state = seed * 2654435761
  }

  below(limit: number): number {
    this.#state = (Math.imul(this.#state, 1664525) + 1013904223) >>> 0
    return Math.floor((this.#state / 2 ** 32) * limit)
  }

  odds = (one: number) => this.below(one) === 0
  one = <T>(options: readonly T[]): T => options[this.below(options.length)]
  some = <T>(count: number, make: () => T): T[] => Array.from({ length: count }, make)
  maybe = <T>(value: T): T | undefined => (this.odds(2) ? value : undefined)

  fresh = (kind = 'shape') => `${kind}-${++this.#ids}`
  shape = (): string => (this.doc.shapes.length ? this.one(this.doc.shapes).id : 'gone')
  shapes = (atLeast = 1): string[] => this.some(atLeast + this.below(4), this.shape)
  group = () => `group-${this.below(4)}`
  word = (): string => (this.doc.textObjects.length ? this.one(this.doc.textObjects).id : 'gone')
  colour = () => this.one(['#ff0000', '#00AA44', '#123456', '#ffffff'])
  number = () => this.below(2000) / 2 - 300
  point = (): Point => ({ x: this.number(), y: this.number() })
  points = (atLeast: number) => this.some(atLeast + this.below(6), this.point)
  nodes = () => this.some(this.below(4), () => this.below(9))
  holes = () => this.some(this.below(3), () => this.points(3))
  lines = () => this.some(this.below(3), () => ({ a: this.point(), b: this.point() }))
  guides = () => this.some(this.below(3), () => this.points(2))
  corners = () =>
    this.one([null, { shape: 'round', radiusMm: 2 }, { shape: 'sharp', radiusMm: null }] as const)
  order = () => {
    const ids = this.doc.shapes.map(({ id }) => id)
    return ids.length
      ? [...ids.slice(this.below(ids.length)), ...ids].filter((id, i, all) => all.indexOf(id) === i)
      : ['gone']
  }
  sewAttributes = () => ({
    ...defaultSewAttributes('straightBlock'),
    sewType: this.one(['fill', 'satin', 'notSewn', 'steil'] as const),
    direction: this.one([null, 0, 359, 12.5]),
  })
  border = () =>
    this.maybe({
      enabled: this.odds(2),
      sewType: this.one(['satin', 'running', 'braid'] as const),
      density: 1.6,
      pullCompensation: 0,
    }) ?? null
  drawn = () => this.one(['straightBlock', 'curvedBlock', 'runningPattern', 'feedPattern'] as const)
  rawStitches = () => {
    const points = this.points(4)
    return {
      id: this.fresh(),
      color: this.colour(),
      points,
      breaks: this.one([
        undefined,
        [{ index: 1 + this.below(3), kind: 'trim' as const }],
        [{ index: points.length, kind: 'stop' as const }],
      ]),
      bodyEnd: this.maybe(2),
      leadKind: this.one([undefined, ...StitchLeadKindSchema.options]),
    }
  }
  letter = () => ({
    id: this.fresh(),
    type: 'satinColumn' as const,
    ...encodeSatinColumn(this.some(3, this.point), this.some(3, this.point)),
    railsPaired: this.odds(2),
    color: this.colour(),
    sewAttributes: defaultSewAttributes('satinColumn'),
    borderAttributes: null,
    glyphIndex: this.below(3),
  })
  text = () => {
    const { id: _, ...text } = sampleText({ color: this.colour(), position: this.point() })
    return text
  }
}

const layout = {
  kind: 'rehoop' as const,
  hoop: { width: 100, height: 100 },
  turned: false,
  rows: 1,
  cols: 1,
  hoopings: [{ x: 0, y: 0, row: 0, col: 0 }],
  joinX: [],
  joinY: [],
  minOverlapMm: 15,
  marginMm: 3,
  pieceOverlapMm: 1,
  marks: true,
  markSizeMm: 8,
  basting: true,
  routeJoins: true,
}
const thread = { chart: 'janomeJef', code: '002', name: 'Black', rgb: '#000000', deltaE: 0 }

const PAYLOADS: { [T in CommandType]: (dice: Dice) => CommandPayload<T> } = {
  SetDocumentName: (dice) => ({ name: dice.fresh('name') }),
  AddPlaceholderItem: (dice) => ({ id: dice.fresh('item'), label: 'Item' }),
  RemovePlaceholderItem: (dice) => ({ id: `item-${dice.below(99)}` }),
  SetSourceImage: (dice) => ({
    imageData: dice.maybe(`data:image/png;base64,${'AAAA'.repeat(2000 + dice.below(3))}`) ?? null,
  }),
  SetGuideImage: (dice) => ({
    guideImage: dice.one([
      null,
      { x: dice.number(), width: 5, height: 5 },
      dice.doc.guideImage ? { locked: true } : null,
    ]),
  }),
  SetDesignNotes: (dice) => ({ notes: { text: dice.one(['', 'Note']), inPdf: dice.maybe(true) } }),
  SetHoopSize: (dice) => ({ width: 50 + dice.below(200), height: 90, recenter: dice.odds(2) }),
  ResizeDesign: (dice) => ({ scaleFactor: dice.one([0.5, 2]) }),
  CenterDesign: (dice) => ({ target: dice.one(['hoop', 'page']) }),
  SetThreadChart: (dice) => ({
    settings: { chartId: dice.one(['brotherPec', 'janomeJef']), autoMatch: dice.odds(2) },
  }),
  MatchColorsToChart: (dice) => ({ chartId: 'quendleUniversal', shapeIds: dice.maybe(dice.shapes()) }),
  SetConnectorSettings: (dice) => ({ settings: { tieStitchCount: 1 + dice.below(8) } }),
  SetOverlapSettings: (dice) => ({ settings: { autoMerge: dice.odds(2) } }),
  SetMultiHoop: (dice) => ({ layout: dice.one([null, layout]) }),
  OptimizeSewingOrder: () => ({}),
  ReorderShapes: (dice) => ({ order: dice.order() }),
  ApplySewPath: (dice) => ({
    order: dice.order(),
    ends: { [dice.shape()]: { entryPointIndex: dice.below(6), exitPointIndex: null } },
    branches: [{ groupId: dice.group(), shapeIds: dice.shapes(2) }],
  }),
  CompositeEdit: (dice) => ({
    label: 'Several',
    commands: dice.some(1 + dice.below(3), () => {
      const type = dice.one(COMMAND_TYPES.filter((step) => step !== 'CompositeEdit'))
      return { type, payload: PAYLOADS[type](dice) }
    }),
  }),

  CreateShape: (dice) => ({
    id: dice.fresh(),
    type: dice.drawn(),
    color: dice.colour(),
    curved: dice.odds(2),
  }),
  CreateShapeWithPoints: (dice) => ({
    id: dice.fresh(),
    type: dice.drawn(),
    color: dice.colour(),
    points: dice.points(3),
    closed: true,
    holes: dice.holes(),
    cornerNodes: dice.nodes(),
    cornersExplicit: dice.maybe(true),
    holeCornerNodes: [dice.nodes()],
    directionLines: dice.lines(),
    borderAttributes: dice.border(),
  }),
  CreateShapesWithPoints: (dice) => ({
    shapes: [
      { id: dice.fresh(), type: 'curvedBlock', color: dice.colour(), closed: true, points: dice.points(5) },
      {
        id: dice.fresh(),
        type: 'satinColumn',
        color: dice.colour(),
        closed: true,
        railA: dice.points(2),
        railB: dice.points(2),
        railsPaired: true,
      },
    ],
  }),
  CreateSatinColumn: (dice) => ({
    id: dice.fresh(),
    railA: dice.some(4, dice.point),
    railB: dice.some(4, dice.point),
    color: dice.colour(),
    railsPaired: dice.odds(2),
  }),
  CreateApplique: (dice) => ({
    id: dice.fresh(),
    points: dice.points(3),
    color: dice.colour(),
    appliqueAttributes: {},
  }),
  ImportStitchBlocks: (dice) => ({ blocks: dice.some(1 + dice.below(3), dice.rawStitches) }),
  ImportDigitizedShapes: (dice) => ({
    shapes: [
      { id: dice.fresh(), type: 'straightBlock', color: dice.colour(), points: dice.points(3), closed: true },
    ],
    disableAutoRemoveOverlap: dice.odds(2),
  }),
  PasteShapes: (dice) => ({
    shapes: [sampleShape({ id: dice.fresh(), points: dice.points(3), groupId: dice.group() })],
  }),
  DuplicateShapes: (dice) => {
    const shapeIds = dice.shapes()
    return {
      shapeIds,
      newIds: shapeIds.map(() => dice.fresh()),
      dx: 20,
      dy: 20,
      newGroupIds: { [dice.group()]: dice.group() },
      newTextIds: dice.maybe({ [dice.word()]: dice.fresh('text') }),
    }
  },
  PlacePhotoStitch: (dice) => ({
    blocks: [{ ...dice.rawStitches(), thread }],
    record: {
      groupId: dice.group(),
      image: `data:image/png;base64,${'B'.repeat(5000)}`,
      imageName: 'photo.png',
      settings: {},
      chartId: 'janomeJef',
      fabric: 'cotton',
      excluded: [],
    },
    replaces: dice.maybe(dice.group()),
  }),
  PlaceMonogram: (dice) => ({
    shapes: [sampleShape({ id: dice.fresh(), groupId: 'group-0' })],
    textObjects: [],
    record: { groupId: 'group-0', settings: { size: dice.below(3) } },
    replaces: dice.maybe(dice.group()),
  }),

  AddPointToShape: (dice) => ({ shapeId: dice.shape(), ...dice.point(), corner: dice.odds(2) }),
  AddPointsToShape: (dice) => ({ shapeId: dice.shape(), points: dice.points(1) }),
  MovePoint: (dice) => ({ shapeId: dice.shape(), pointIndex: dice.below(9), ...dice.point() }),
  InsertPoint: (dice) => ({ shapeId: dice.shape(), afterIndex: dice.below(9) - 1, ...dice.point() }),
  DeletePoint: (dice) => ({ shapeId: dice.shape(), pointIndex: dice.below(9) }),
  CloseShape: (dice) => ({ shapeId: dice.shape() }),
  CloseOpenLine: (dice) => ({ shapeId: dice.shape() }),
  SetShapeGeometry: (dice) => ({
    shapeId: dice.shape(),
    type: dice.one(['straightBlock', 'curvedBlock']),
    cornerNodes: dice.nodes(),
    cornersExplicit: dice.odds(2),
  }),
  ReplaceShapeGeometry: (dice) => ({
    shapeId: dice.shape(),
    points: dice.points(2),
    holes: dice.maybe(dice.holes()),
    cornerNodes: dice.maybe(dice.nodes()),
    holeCornerNodes: dice.maybe([dice.nodes()]),
    cornersExplicit: dice.maybe(dice.odds(2)),
    curved: dice.maybe(dice.odds(2)),
    entryPointIndex: dice.maybe(dice.below(9)),
  }),
  SetSatinColumnRails: (dice) => ({ shapeId: dice.shape(), railA: dice.points(2), railB: dice.points(2) }),
  AddHoleToShape: (dice) => ({ shapeId: dice.shape(), hole: dice.points(3) }),
  RemoveHole: (dice) => ({ shapeId: dice.shape(), holeIndex: dice.below(3) }),
  AssignShapeAsHole: (dice) => {
    const outerShapeId = dice.shape()
    return {
      outerShapeId,
      innerShapeId: dice.doc.shapes.find(({ id }) => id !== outerShapeId)?.id ?? 'other',
    }
  },
  SliceShapes: (dice) => {
    const cut = dice.doc.shapes.find(
      ({ type, manualStitches }) => type === 'straightBlock' && !manualStitches,
    )
    const piece = () => ({ id: dice.fresh(), points: dice.points(3), directionLines: dice.lines() })
    return { cuts: [{ shapeId: cut?.id ?? 'gone', pieces: [piece(), piece()] }] }
  },
  MergeShapes: (dice) => ({
    shapeIds: dice.shapes(2),
    newIds: [dice.fresh()],
    contours: [{ type: 'curvedBlock', points: dice.some(9, dice.point), cornerNodes: dice.nodes() }],
  }),
  BakeOverlapClip: (dice) => ({ clips: [{ shapeId: dice.shape(), holes: dice.holes() }] }),
  SetNodeCorner: (dice) => ({ shapeId: dice.shape(), pointIndex: dice.below(6), corner: dice.odds(2) }),
  SetCorners: (dice) => ({ shapeIds: dice.shapes(), corners: dice.corners() }),
  SetCornersAt: (dice) => ({ shapeId: dice.shape(), nodes: [dice.below(6)], corners: dice.corners() }),
  SetDirectionLines: (dice) => ({ shapeId: dice.shape(), directionLines: dice.maybe(dice.lines()) ?? null }),
  SetAngleGuides: (dice) => ({ shapeId: dice.shape(), angleGuides: dice.maybe(dice.guides()) ?? null }),

  TranslateShapes: (dice) => ({ shapeIds: dice.shapes(), dx: dice.number(), dy: dice.number() }),
  ScaleShapes: (dice) => ({ shapeIds: dice.shapes(), anchorX: 0, anchorY: 0, scaleX: 0.8, scaleY: 1.2 }),
  RotateShapes: (dice) => ({ shapeIds: dice.shapes(), degrees: dice.number(), pivotX: 50, pivotY: 50 }),
  FlipShapes: (dice) => ({
    shapeIds: dice.shapes(),
    axis: dice.one(['horizontal', 'vertical']),
    pivotX: 50,
    pivotY: 50,
  }),
  AlignShapes: (dice) => ({ shapeIds: dice.shapes(2), mode: dice.one(['alignLeft', 'distributeVertical']) }),
  DeleteShape: (dice) => ({ shapeId: dice.shape() }),
  GroupShapes: (dice) => ({ shapeIds: dice.shapes(2), groupId: dice.group() }),
  UngroupShapes: (dice) => ({ shapeIds: dice.shapes() }),
  SetHalt: (dice) => ({ shapeIds: dice.shapes(), haltAfter: dice.one([null, ...LineTaskSchema.options]) }),
  SetShapeName: (dice) => ({ shapeId: dice.shape(), name: dice.one(['', 'Leaf']) }),
  SetShapeColor: (dice) => ({ shapeIds: dice.shapes(), color: dice.colour(), thread: dice.maybe(thread) }),
  SetSewAttributes: (dice) => ({ shapeId: dice.shape(), sewAttributes: dice.sewAttributes() }),
  SetSewAttributesBatch: (dice) => ({
    updates: dice.shapes().map((shapeId) => ({ shapeId, sewAttributes: dice.sewAttributes() })),
  }),
  SetBorderAttributes: (dice) => ({ shapeId: dice.shape(), borderAttributes: dice.border() }),
  SetAppliqueAttributes: (dice) => ({
    shapeId: dice.shape(),
    appliqueAttributes: dice.one([null, { enabled: false }]),
  }),
  SetPuffAttributes: (dice) => ({ shapeIds: dice.shapes(), puffAttributes: dice.one([null, { foamMm: 4 }]) }),
  SetEntryExit: (dice) => ({
    shapeId: dice.shape(),
    entryPointIndex: dice.below(9),
    exitPointIndex: dice.maybe(null),
  }),
  SetStitchLead: (dice) => ({ shapeId: dice.shape(), leadKind: dice.one([null, 'trim', 'jump']) }),
  SetStitchBreakKind: (dice) => ({ shapeId: dice.shape(), index: 1, breakKind: 'stop' }),

  AddText: (dice) => ({ ...dice.text(), id: dice.fresh('text'), shapes: dice.some(3, dice.letter) }),
  EditText: (dice) => ({ ...dice.text(), id: dice.word(), shapes: dice.some(2, dice.letter) }),
  SetTextPlacement: (dice) => ({
    id: dice.word(),
    position: dice.point(),
    rotateDeg: dice.below(360),
    mirrored: dice.odds(2),
  }),
}

/** What of an object points at nodes that it doesn't have, or could not be edited again. */
function faults(shape: Shape): string[] {
  const { points, holes = [], railSplit, entryPointIndex: entry, exitPointIndex: exit } = shape
  const count = points.length
  const rightOnes = {
    cornerNodes: (shape.cornerNodes ?? []).every((node) => node < count),
    holeCornerNodes: (shape.holeCornerNodes ?? []).every(
      (nodes, i) => i < holes.length && nodes.every((node) => node < holes[i].length),
    ),
    cornersAt: (shape.cornersAt ?? []).every(({ node }) => node < cornerNodeCount(shape)),
    ends: [entry, exit].every((index) => index === undefined || index < count),
    autoEnds: !shape.autoEnds || entry !== undefined || exit !== undefined,
    railSplit:
      shape.type !== 'satinColumn' || (railSplit !== undefined && railSplit >= 2 && count - railSplit >= 2),
    railsPaired: !shape.railsPaired || railSplit === count / 2,
    stitchBreaks: (shape.stitchBreaks ?? []).every(({ index }) => index >= 1 && index <= count),
    stitchBodyEnd: (shape.stitchBodyEnd ?? 1) >= 1 && (shape.stitchBodyEnd ?? 0) < Math.max(1, count),
    sewAttributes: SewAttributesSchema.safeParse(shape.sewAttributes).success,
    flags: Object.values(shape).every((value) => value !== undefined),
  }
  return Object.entries(rightOnes).flatMap(([field, right]) => (right ? [] : [`${shape.id} ${field}`]))
}

const folder = mkdtempSync(path.join(os.tmpdir(), 'walk-'))
afterAll(() => rmSync(folder, { recursive: true }))

/** A design comes back from its file as it was, but for pictures and settings whose objects are gone. */
async function expectSaved(doc: DesignDocument) {
  const file = path.join(folder, 'walk.qndl')
  await saveQndl(file, doc)
  const { design, damage } = await loadQndl(file)
  const groups = new Set(doc.shapes.map(({ groupId }) => groupId))
  const used = <T extends { groupId: string }>(records?: readonly T[]) =>
    records?.filter(({ groupId }) => groups.has(groupId))
  expect(design).toEqual({
    ...doc,
    photoStitches: used(doc.photoStitches),
    monograms: used(doc.monograms),
    threadChart: doc.threadChart && { ...doc.threadChart, autoMatch: true },
  })
  expect(damage).toBeNull()
}

/** The objects and settings alone; pictures and what else a file does are seen now and then. */
function isKept(state: string, doc: DesignDocument): boolean {
  const stored = designFromStored(JSON.parse(state), QNDL_FORMAT_VERSION)
  return stored !== null && stored.damage === null && sameRecord(stored.design, doc)
}

it.each([1, 2, 3, 4, 5])('walk %i', async (seed) => {
  const bus = new CommandBus()
  bus.setHistoryLimits({ maxSteps: 10 * STEPS })
  const dice = new Dice(seed, bus.getState())
  const deck: CommandType[] = []
  const states = [JSON.stringify(bus.getState())]
  let told = bus.getState()
  for (let step = 0; step < STEPS; step++) {
    if (deck.length === 0) deck.push(...COMMAND_TYPES)
    const [type] = deck.splice(dice.below(deck.length), 1)
    // As the window's commands arrive, without fields that hold nothing.
    const command: Command = JSON.parse(JSON.stringify({ type, payload: PAYLOADS[type](dice) }))
    const result = bus.dispatch(command)
    expect(result, JSON.stringify(command)).toMatchObject({ ok: true })
    const before = dice.doc
    dice.doc = bus.getState()
    expect(dice.doc.shapes.flatMap(faults), JSON.stringify(command)).toEqual([])
    states.push(JSON.stringify(dice.doc))
    told = updatedDesign(told, JSON.parse(JSON.stringify(designUpdate(before, dice.doc))))
    expect(sameRecord(told, dice.doc), JSON.stringify(command)).toBe(true)
    expect(isKept(states[states.length - 1], dice.doc), JSON.stringify(command)).toBe(true)
    if (step % 40 === 0) await expectSaved(dice.doc)
  }

  for (const state of states.slice(0, -1).reverse()) expect(JSON.stringify(bus.undo())).toBe(state)
  expect(bus.undo()).toBeNull()
  expect(bus.isDirty()).toBe(false)
  for (const state of states.slice(1)) expect(JSON.stringify(bus.redo())).toBe(state)
  expect(bus.redo()).toBeNull()

  // nothing is left in memory of a history that is forgotten
  bus.loadDocument(emptyDocument())
  expect(bus.historyBytes()).toBe(new CommandBus().historyBytes())
})
