// What the payloads of several command families are made of.
import * as z from 'zod'
import { CHART_IDS, isThreadChartId } from '../../threads/charts'
import { commandText } from '../command-texts'
import { HaltTaskSchema } from '../halt-record'
import { msg } from '../message'
import { NodeListSchema, PointSchema } from '../point-schemas'
import { SewAttributesSchema } from '../settings/sew-attributes'
import { type Shape, StitchBreakSchema, StitchLeadKindSchema } from '../shape'
import { SHAPE_TYPES } from '../shape-types'
import { type TextObject, TextObjectFieldsSchema } from '../text-object'

type CheckText = ReturnType<typeof msg>

export const idText = () => z.string().min(1)

export const ShapeIdSchema = z.string().min(1, msg('shapeIdEmpty'))

export const ColorSchema = z.string().min(1, msg('colorEmpty'))

/** A list of ids that must hold some. */
export const idList = (atLeast: number, text: CheckText) => z.array(idText()).min(atLeast, text)

export const shapeIdList = () => idList(1, msg('shapeIdsMin1'))

/** One side of a satin column, in stitching order. */
export const SatinColumnRailSchema = z.array(PointSchema).min(2, msg('satinRailMin2'))

/** One object of a machine stitch file, needle point by needle point. */
export const StitchBlockSchema = z.object({
  id: ShapeIdSchema,
  color: ColorSchema,
  points: z.array(PointSchema).min(1, msg('stitchBlockMin1')),
  breaks: z.array(StitchBreakSchema).optional(),
  /** The points that only lead beneath other thread, or hold the cloth there. */
  beneath: NodeListSchema.optional(),
  /** How the needle reaches the first point from the block before. */
  leadKind: StitchLeadKindSchema.optional(),
  /** What the user does while the machine waits before it. */
  halt: HaltTaskSchema.optional(),
  /** Where the block's tail begins. */
  bodyEnd: z.int().min(1).optional(),
  medianStitchMm: z.number().min(0).optional(),
  name: z.string().optional(),
})
export type StitchBlock = z.infer<typeof StitchBlockSchema>

export const InstalledChartIdSchema = z
  .string()
  .min(1, { abort: true })
  .refine(isThreadChartId, {
    error: ({ input }) =>
      commandText('chartNotInstalled', { chart: String(input), charts: CHART_IDS.join(', ') }),
  })

/** A whole object, such as a clipboard holds: every field it has is kept, looked at here or not. */
export const PastedShapeSchema = z
  .looseObject({
    id: ShapeIdSchema,
    type: z.enum(SHAPE_TYPES),
    points: z.array(PointSchema),
    closed: z.boolean(),
    color: ColorSchema,
    sewAttributes: z.looseObject(SewAttributesSchema.shape),
  })
  .refine(({ points }) => points.length, msg('shapeMin1')) as unknown as z.ZodType<Shape, Shape>

/** A whole lettering object; every field it has is kept. */
export const PastedTextSchema = z.looseObject({
  ...TextObjectFieldsSchema.shape,
  id: idText(),
}) as unknown as z.ZodType<TextObject, TextObject>
