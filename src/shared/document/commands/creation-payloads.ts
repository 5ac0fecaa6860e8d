// The payloads of the commands that bring new objects into a design. Their ids are chosen by the caller.
import * as z from 'zod'
import { HaltTaskSchema, LineTaskSchema } from '../halt-record'
import { msg } from '../message'
import { MonogramRecordSchema, PhotoStitchRecordSchema } from '../placed-records'
import { NodeListSchema, PointSchema, RingSchema } from '../point-schemas'
import { AppliqueAttributesSchema } from '../settings/applique-attributes'
import { BorderSewAttributesSchema } from '../settings/border-attributes'
import { SewAttributesSchema } from '../settings/sew-attributes'
import { DirectionLineSchema, ProvenanceSchema } from '../shape'
import { SHAPE_TYPES } from '../shape-types'
import { ThreadInfoSchema } from '../thread-info'
import {
  ColorSchema,
  idList,
  idText,
  PastedShapeSchema,
  PastedTextSchema,
  SatinColumnRailSchema,
  ShapeIdSchema,
  StitchBlockSchema,
  shapeIdList,
} from './elements'

/** Satin columns are made from rails, by commands of their own. */
const DrawnTypeSchema = z.enum(['straightBlock', 'curvedBlock', 'runningPattern', 'feedPattern'])

const outlinePoints = () => z.array(PointSchema).min(1, msg('shapeMin1'))

const columnSide = () => z.array(PointSchema).min(2, msg('railMin2'))

const needShape = msg('needShape')

/** Which nodes of an outline and its holes are corners. */
const cornerLists = {
  cornerNodes: NodeListSchema.optional(),
  cornersExplicit: z.literal(true).optional(),
  holeCornerNodes: z.array(NodeListSchema).optional(),
}

const ShapeEntrySchema = z
  .object({
    id: ShapeIdSchema,
    type: z.enum(SHAPE_TYPES),
    color: ColorSchema,
    points: outlinePoints().optional(),
    railA: columnSide().optional(),
    railB: columnSide().optional(),
    railsPaired: z.boolean().optional(),
    holes: z.array(RingSchema).optional(),
    closed: z.boolean(),
    sewAttributes: SewAttributesSchema.optional(),
    borderAttributes: BorderSewAttributesSchema.nullable().optional(),
    curved: z.boolean().optional(),
    ...cornerLists,
    /** The thread is cut before the object, however near the one before it ends. */
    stitchLeadKind: z.literal('trim').optional(),
    name: z.string().optional(),
    knockdown: z.literal(true).optional(),
  })
  .refine(
    ({ type, points, railA, railB }) => (type === 'satinColumn' ? railA && railB : points),
    msg('entryNeedsPoints'),
  )

const DigitizedEntrySchema = z.object({
  id: ShapeIdSchema,
  type: z.enum(SHAPE_TYPES),
  color: ColorSchema,
  points: outlinePoints(),
  holes: z.array(RingSchema).optional(),
  closed: z.boolean(),
  sewAttributes: SewAttributesSchema.optional(),
  railSplit: z.int().min(1).optional(),
  /** The rails of a column were placed station by station. */
  railsPaired: z.literal(true).optional(),
  /** The machine waits for the user before the object. */
  halt: HaltTaskSchema.optional(),
  ...cornerLists,
  name: z.string().optional(),
})

export const creationPayloads = {
  /** An empty object that a drawing tool then fills point by point. */
  CreateShape: z.object({
    id: ShapeIdSchema,
    type: DrawnTypeSchema,
    color: ColorSchema,
    provenance: ProvenanceSchema.optional(),
    curved: z.boolean().optional(),
    cornersExplicit: z.boolean().optional(),
  }),
  CreateShapeWithPoints: z.object({
    id: ShapeIdSchema,
    type: DrawnTypeSchema,
    color: ColorSchema,
    points: outlinePoints(),
    holes: z.array(RingSchema).optional(),
    closed: z.boolean(),
    provenance: ProvenanceSchema.optional(),
    borderAttributes: BorderSewAttributesSchema.nullable().optional(),
    sewAttributes: SewAttributesSchema.optional(),
    curved: z.boolean().optional(),
    ...cornerLists,
    directionLines: z.array(DirectionLineSchema).optional(),
    punchBlock: z.literal(true).optional(),
    name: z.string().optional(),
    haltAfter: LineTaskSchema.optional(),
  }),
  CreateShapesWithPoints: z.object({
    shapes: z.array(ShapeEntrySchema).min(1, needShape),
    provenance: ProvenanceSchema.optional(),
  }),
  CreateSatinColumn: z.object({
    id: ShapeIdSchema,
    railA: SatinColumnRailSchema,
    railB: SatinColumnRailSchema,
    color: ColorSchema,
    provenance: ProvenanceSchema.optional(),
    /** The rails were placed station by station. */
    railsPaired: z.boolean().optional(),
  }),
  CreateApplique: z.object({
    id: ShapeIdSchema,
    points: z.array(PointSchema).min(3, msg('appliqueMin3')),
    color: ColorSchema,
    appliqueAttributes: AppliqueAttributesSchema.partial().optional(),
    provenance: ProvenanceSchema.optional(),
  }),
  ImportStitchBlocks: z.object({
    blocks: z.array(StitchBlockSchema).min(1, msg('needStitchBlock')),
  }),
  ImportDigitizedShapes: z.object({
    shapes: z.array(DigitizedEntrySchema).min(1, needShape),
    disableAutoRemoveOverlap: z.boolean().optional(),
  }),
  PasteShapes: z.object({
    shapes: z.array(PastedShapeSchema).min(1, msg('nothingToPaste')),
    textObjects: z.array(PastedTextSchema).optional(),
    /** Those of the objects that lie on foam. */
    details: z.array(idText()).optional(),
    photoStitches: z.array(PhotoStitchRecordSchema).optional(),
    monograms: z.array(MonogramRecordSchema).optional(),
  }),
  DuplicateShapes: z
    .object({
      shapeIds: shapeIdList(),
      newIds: idList(1, msg('newIdsMin1')),
      dx: z.number(),
      dy: z.number(),
      provenance: ProvenanceSchema.exclude(['auto']).optional(),
      /** From the copied objects' groups to their copies' groups; a group without an entry isn't copied. */
      newGroupIds: z.record(z.string(), idText()).optional(),
      /** From words copied whole to their copies. */
      newTextIds: z.record(z.string(), idText()).optional(),
      /** From words to links that the copied letters keep without a lettering object. */
      retagTextGroupIds: z.record(z.string(), idText()).optional(),
    })
    .refine(({ shapeIds, newIds }) => newIds.length === shapeIds.length, msg('newIdsLength')),
  PlacePhotoStitch: z.object({
    blocks: z.array(StitchBlockSchema.extend({ thread: ThreadInfoSchema })).min(1, msg('photoStitchMin1')),
    border: PastedShapeSchema.optional(),
    record: PhotoStitchRecordSchema,
    /** The group of the photo stitch whose place this one takes. */
    replaces: idText().optional(),
  }),
  PlaceMonogram: z.object({
    shapes: z.array(PastedShapeSchema).min(1, msg('monogramMin1')),
    textObjects: z.array(PastedTextSchema),
    record: MonogramRecordSchema,
    /** The group of the monogram whose place this one takes. */
    replaces: idText().optional(),
  }),
}
