// Makes a design of what a design file holds: brings old files up to date and leaves out what is damaged. Fields that
// nobody here knows stay, so that a design loses nothing that a later version put in.
import * as z from 'zod'
import { storedDirection } from '../../shared/document/angles'
import { ConnectorSettingsSchema } from '../../shared/document/connector-settings'
import { type DesignDocument, emptyDocument } from '../../shared/document/design-document'
import { DEFAULT_DOCUMENT_NAME } from '../../shared/document/design-name'
import { DesignNotesSchema } from '../../shared/document/design-notes'
import { GuideImageSchema } from '../../shared/document/guide-image'
import { HoopSizeSchema } from '../../shared/document/hoop-size'
import { isRecord } from '../../shared/document/is-record'
import { MultiHoopLayoutSchema } from '../../shared/document/multi-hoop-layout'
import { cornerNodeCount } from '../../shared/document/node-settings'
import { OverlapSettingsSchema } from '../../shared/document/overlap-settings'
import { highestShapeNumber } from '../../shared/document/paste'
import { MonogramRecordSchema, PhotoStitchRecordSchema } from '../../shared/document/placed-records'
import { type Shape, ShapeSchema } from '../../shared/document/shape'
import { TextObjectFieldsSchema } from '../../shared/document/text-object'
import { ThreadChartSettingsSchema } from '../../shared/document/thread-chart-settings'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { type FittingRules, fitted } from './fitted-record'

/** Files of earlier versions hold pull compensation in document units. */
export const PULL_COMP_MM_VERSION = 2

/** What a file has lost. */
export interface DesignDamage {
  objectsLeftOut: number
  settingsReplaced: boolean
}

/** 100 km: what lies farther off is no outline, and lets the sums of a computer overflow. */
const FARTHEST_UNITS = 1e9
const coordinate = z.number().min(-FARTHEST_UNITS).max(FARTHEST_UNITS)
const outline = z.array(z.object({ x: coordinate, y: coordinate }))

const StoredShapeSchema = ShapeSchema.extend({
  points: outline,
  holes: z.array(outline).optional(),
}).superRefine((shape, context) => {
  for (const field of listsOfMissingNodes(shape))
    context.addIssue({ code: 'custom', path: [field], message: 'names nodes that there are not' })
})

const SHAPE_RULES: FittingRules<Shape> = {
  defaults: { borderAttributes: null, provenance: 'user' },
  essentials: ['points', 'holes', 'sewAttributes'],
}

const StoredTextSchema = TextObjectFieldsSchema.extend({ id: z.string().min(1) })

const SETTINGS = {
  hoopSize: HoopSizeSchema,
  multiHoop: MultiHoopLayoutSchema,
  connectorSettings: ConnectorSettingsSchema,
  overlapSettings: OverlapSettingsSchema,
  threadChart: ThreadChartSettingsSchema,
  guideImage: GuideImageSchema,
  notes: DesignNotesSchema,
} satisfies { [K in keyof DesignDocument]?: z.ZodType }

const LISTS = {
  items: z.object({ id: z.string(), label: z.string() }),
  textObjects: StoredTextSchema,
  photoStitches: PhotoStitchRecordSchema,
  monograms: MonogramRecordSchema,
} satisfies { [K in keyof DesignDocument]?: z.ZodType }

/** The design of a manifest whose pictures are back in their places; null when none of its objects can be read. */
export function designFromStored(
  stored: Record<string, unknown>,
  formatVersion: number,
): { design: DesignDocument; damage: DesignDamage | null } | null {
  const storedShapes = stored.shapes as unknown[]
  const shapes = fittedAll<Shape>(
    StoredShapeSchema,
    storedShapes.map((shape) => upToDate(shape, formatVersion)),
    SHAPE_RULES,
  )
  if (storedShapes.length && !shapes.records.length) return null

  const design: Record<string, unknown> = { ...emptyDocument(), shapes: withIdsOfTheirOwn(shapes.records) }
  let settingsReplaced = !shapes.areWhole
  for (const [field, value] of Object.entries(stored)) {
    if (value === null || field === 'shapes' || field === '__proto__') continue
    if (isField(SETTINGS, field)) {
      const settings = isRecord(value) ? fitted(SETTINGS[field], value) : null
      if (settings) design[field] = settings.record
      settingsReplaced ||= !settings?.isWhole
    } else if (isField(LISTS, field)) {
      const list = fittedAll(LISTS[field], Array.isArray(value) ? value : [])
      design[field] = list.records
      settingsReplaced ||= !list.areWhole || list.records.length < (value as unknown[]).length
    } else design[field] = value
  }
  if (typeof design.name !== 'string') design.name = DEFAULT_DOCUMENT_NAME

  const objectsLeftOut = storedShapes.length - shapes.records.length
  const damage = objectsLeftOut || settingsReplaced ? { objectsLeftOut, settingsReplaced } : null
  return { design: design as unknown as DesignDocument, damage }
}

const isField = <T extends object>(table: T, field: string): field is keyof T & string =>
  Object.hasOwn(table, field)

function fittedAll<T extends object>(schema: z.ZodType, stored: readonly unknown[], rules?: FittingRules<T>) {
  const found = stored.flatMap((record) => (isRecord(record) ? (fitted(schema, record, rules) ?? []) : []))
  return { records: found.map(({ record }) => record), areWhole: found.every(({ isWhole }) => isWhole) }
}

/** An object as this version writes it. */
function upToDate(shape: unknown, formatVersion: number): unknown {
  if (!isRecord(shape) || !isRecord(shape.sewAttributes)) return shape
  const { sewAttributes } = shape
  const { direction } = sewAttributes
  const turned = {
    ...shape,
    sewAttributes: {
      ...sewAttributes,
      ...(typeof direction === 'number' && { direction: storedDirection(direction) }),
    },
  }
  return formatVersion < PULL_COMP_MM_VERSION ? migratePullCompensation(turned) : turned
}

export function migratePullCompensation(shape: Record<string, unknown>): Record<string, unknown> {
  const migrated = { ...shape }
  for (const field of ['sewAttributes', 'borderAttributes']) {
    const attributes = shape[field]
    if (!isRecord(attributes) || typeof attributes.pullCompensation !== 'number') continue
    migrated[field] = { ...attributes, pullCompensation: attributes.pullCompensation / UNITS_PER_MM }
  }
  return migrated
}

/** Commands find objects by their ids: of two with the same one, the second gets another. */
function withIdsOfTheirOwn(shapes: readonly Shape[]): Shape[] {
  const taken = new Set<string>()
  let highest = highestShapeNumber(shapes)
  return shapes.map((shape) => {
    const id = taken.has(shape.id) ? `shape-${++highest}` : shape.id
    taken.add(id)
    return id === shape.id ? shape : { ...shape, id }
  })
}

/** The fields of an object that tell of nodes which it doesn't have. */
function listsOfMissingNodes(shape: z.output<typeof ShapeSchema>): string[] {
  const { points, holes = [], entryPointIndex: entry = 0, exitPointIndex: exit = 0 } = shape
  const count = points.length
  const isRight: Partial<Record<keyof Shape, boolean>> = {
    cornerNodes: (shape.cornerNodes ?? []).every((node) => node < count),
    holeCornerNodes: (shape.holeCornerNodes ?? []).every((nodes, i) =>
      nodes.every((node) => node < (holes[i]?.length ?? 0)),
    ),
    cornersAt: (shape.cornersAt ?? []).every(({ node }) => node < cornerNodeCount(shape)),
    entryPointIndex: !entry || entry < count,
    exitPointIndex: !exit || exit < count,
    stitchBreaks: (shape.stitchBreaks ?? []).every(({ index }) => index < count),
    stitchBodyEnd: (shape.stitchBodyEnd ?? 0) <= count,
  }
  return Object.entries(isRight).flatMap(([field, right]) => (right ? [] : [field]))
}
