// The split of a design over several hoopings. The pieces are worked out from this record; the design is never cut.
import * as z from 'zod'
import { commandText } from './command-texts'
import { HoopShapeSchema } from './hoop-size'
import type { Immutable } from './immutable'
import { msg } from './message'
import { MULTI_HOOP_LIMITS } from './multi-hoop-limits'

const within = ({ min, max }: { min: number; max: number }) => z.number().min(min).max(max)
const gridCount = z.int().min(MULTI_HOOP_LIMITS.cells.min).max(MULTI_HOOP_LIMITS.cells.max)
const fieldSide = z.number().positive().max(2000)
const FieldSizeSchema = z.object({ width: fieldSide, height: fieldSide })

/** Where the hoop lies for one sewing: the top-left corner of its field in document units, and its cell. */
const HoopingSchema = z.object({
  x: z.number(),
  y: z.number(),
  row: z.int().min(0),
  col: z.int().min(0),
  position: z.int().min(0).optional(),
  rotated180: z.literal(true).optional(),
})
export type Hooping = z.infer<typeof HoopingSchema>

/** A frame that holds the fabric while the machine moves it from one position to the next. */
const MultiPositionSpecSchema = z.object({
  field: FieldSizeSchema,
  count: gridCount,
  axis: z.enum(['vertical', 'horizontal']),
  stepMm: z.number().min(0).max(2000),
  /** The second position sews with the frame turned half round. */
  rotating: z.boolean().optional(),
  /** The step is assumed: no spacing is published for the frame. */
  inferred: z.boolean().optional(),
})
export type MultiPositionSpec = z.infer<typeof MultiPositionSpecSchema>

const LayoutFieldsSchema = z.object({
  kind: z.enum(['rehoop', 'multiPosition']),
  hoop: FieldSizeSchema.extend({ name: z.string().max(80).optional() }),
  /** A quarter turn: the field is then height by width. */
  turned: z.boolean(),
  rows: gridCount,
  cols: gridCount,
  /** In the order in which they are sewn and numbered. */
  hoopings: z.array(HoopingSchema).min(1).max(100),
  /** Where neighbouring columns and rows meet. */
  joinX: z.array(z.number()),
  joinY: z.array(z.number()),
  minOverlapMm: within(MULTI_HOOP_LIMITS.minOverlapMm),
  /** Kept clear inside each field's edge. */
  marginMm: within(MULTI_HOOP_LIMITS.marginMm),
  /** How far the first-sewn piece of a cut object runs under the later one. */
  pieceOverlapMm: within(MULTI_HOOP_LIMITS.pieceOverlapMm),
  marks: z.boolean(),
  markSizeMm: within(MULTI_HOOP_LIMITS.markSizeMm),
  basting: z.boolean(),
  /** Joins follow gaps and thin stitching instead of running straight. */
  routeJoins: z.boolean(),
  frameId: z.string().max(200).optional(),
  positions: MultiPositionSpecSchema.optional(),
  /** How far each frame position really lies from its specified place, in millimetres. */
  corrections: z
    .array(z.object({ dx: z.number(), dy: z.number() }))
    .max(10)
    .optional(),
  /** The design is a calibration sew-out. */
  calibration: z.literal(true).optional(),
  /** The frame that comes back when the layout is taken off. */
  previousFrame: FieldSizeSchema.extend({
    shape: HoopShapeSchema.optional(),
    name: z.string().max(80).optional(),
  }).optional(),
})

export type MultiHoopLayout = Immutable<z.infer<typeof LayoutFieldsSchema>>

export const MultiHoopLayoutSchema = LayoutFieldsSchema.superRefine((layout, context) => {
  for (const message of layoutFaults(layout)) context.addIssue({ code: 'custom', message })
})

/** What is wrong with the layout as a whole. */
function layoutFaults({ kind, rows, cols, hoopings, joinX, joinY, positions }: MultiHoopLayout): string[] {
  const faults: string[] = []
  const fault = (...[key, values]: Parameters<typeof commandText>) => faults.push(commandText(key, values))

  if (joinX.length !== cols - 1) {
    fault('layoutJoinX', {
      cols,
      expected: cols - 1,
      got: joinX.length,
    })
  }
  if (joinY.length !== rows - 1) {
    fault('layoutJoinY', {
      rows,
      expected: rows - 1,
      got: joinY.length,
    })
  }

  const taken = new Set<string>()
  for (const hooping of hoopings) {
    const row = hooping.row + 1
    const col = hooping.col + 1
    const cell = `${row}:${col}`
    if (row > rows || col > cols) {
      fault('hoopingOutsideGrid', { row, col, rows, cols })
    } else if (taken.has(cell)) {
      fault('hoopingDuplicate', { row, col })
    }
    taken.add(cell)
  }

  if (kind === 'rehoop' && hoopings.length !== rows * cols) {
    fault('gridHoopingCount', {
      rows,
      cols,
      expected: rows * cols,
      got: hoopings.length,
    })
  }
  if (kind === 'multiPosition' && !positions) {
    fault('layoutNeedsPositions')
  }
  return faults
}

const correction = within(MULTI_HOOP_LIMITS.correctionMm)

const CorrectionsSchema = z.array(z.object({ dx: correction, dy: correction })).max(10)

/** The request for a calibration sew-out of a multi-position frame. */
export const MultiHoopCalibrationSchema = z.object({
  frameId: z.string().max(200).optional(),
  name: z.string().min(1).max(80),
  frame: FieldSizeSchema,
  spec: MultiPositionSpecSchema.refine((spec) => spec.count >= 2, msg('calibrationMin2')),
  corrections: CorrectionsSchema.optional(),
})

export type MultiHoopCalibration = z.infer<typeof MultiHoopCalibrationSchema>
