// The payloads of the commands that change a design as a whole.
import * as z from 'zod'
import { DESIGN_NAME_MAX_CHARS } from '../design-name'
import { DesignNotesSchema } from '../design-notes'
import { GuideImageSchema } from '../guide-image'
import { HoopSizeSchema } from '../hoop-size'
import { msg } from '../message'
import { MultiHoopLayoutSchema } from '../multi-hoop-layout'
import { PointSchema } from '../point-schemas'
import { ConnectorSettingsSchema } from '../settings/connector-settings'
import { OverlapSettingsSchema } from '../settings/overlap-settings'
import { ThreadChartSettingsSchema } from '../settings/thread-chart-settings'
import { InstalledChartIdSchema, idList, idText } from './elements'

const ItemIdSchema = z.string().min(1, msg('itemIdEmpty'))

const orderOfAll = () => idList(1, msg('orderMin1'))

const nodeOrNone = z.int().min(0).nullable()

/** The first and the last needle point that the stitch engine makes for each object, by id. */
const SewEndpointsSchema = z.record(z.string(), z.object({ entry: PointSchema, exit: PointSchema }))
export type SewEndpoints = z.infer<typeof SewEndpointsSchema>

export const documentPayloads = {
  SetDocumentName: z.object({
    name: z
      .string()
      .min(1, msg('documentNameEmpty'))
      .max(
        DESIGN_NAME_MAX_CHARS,
        msg('designNameMax', {
          max: DESIGN_NAME_MAX_CHARS,
        }),
      ),
  }),
  AddPlaceholderItem: z.object({
    id: ItemIdSchema,
    label: z.string().min(1, msg('itemLabelEmpty')),
  }),
  RemovePlaceholderItem: z.object({ id: ItemIdSchema }),
  /** A picture as a data URL, or null for none. */
  SetSourceImage: z.object({ imageData: z.string().nullable() }),
  /** Laid over the current placement; null removes it. */
  SetGuideImage: z.object({ guideImage: GuideImageSchema.partial().nullable() }),
  SetDesignNotes: z.object({ notes: DesignNotesSchema.partial() }),
  /** `recenter` keeps the design where it sits relative to the frame's centre. */
  SetHoopSize: HoopSizeSchema.extend({ recenter: z.boolean().optional() }),
  ResizeDesign: z.object({
    scaleFactor: z
      .number()
      .positive(msg('scaleFactorPositive'))
      .min(0.01, msg('scaleFactorMin'))
      .max(100, msg('scaleFactorMax')),
  }),
  CenterDesign: z.object({ target: z.enum(['hoop', 'page']) }),
  SetThreadChart: z.object({
    settings: ThreadChartSettingsSchema.extend({ chartId: InstalledChartIdSchema }).partial(),
  }),
  /** Without ids, every object of the design. */
  MatchColorsToChart: z.object({
    chartId: InstalledChartIdSchema,
    shapeIds: idList(1, msg('shapeIdsOptionalMin1')).optional(),
  }),
  SetConnectorSettings: z.object({ settings: ConnectorSettingsSchema.partial() }),
  SetOverlapSettings: z.object({ settings: OverlapSettingsSchema.partial() }),
  SetMultiHoop: z.object({ layout: MultiHoopLayoutSchema.nullable() }),
  OptimizeSewingOrder: z.object({
    endpoints: SewEndpointsSchema.optional(),
    /** Absent: the order with the fewest trims. */
    strategy: z.enum(['centreOut']).optional(),
    /** False skips the search for the fewest colour runs. */
    fewestColours: z.boolean().optional(),
  }),
  ReorderShapes: z.object({ order: orderOfAll() }),
  ApplySewPath: z.object({
    order: orderOfAll(),
    ends: z
      .record(z.string(), z.object({ entryPointIndex: nodeOrNone, exitPointIndex: nodeOrNone }))
      .optional(),
    branches: z
      .array(
        z.object({
          groupId: idText(),
          shapeIds: idList(2, msg('branchMin2')),
        }),
      )
      .optional(),
  }),
}
