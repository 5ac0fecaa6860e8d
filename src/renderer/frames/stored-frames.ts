// The frame library in the window's own storage. What is unsound there goes alone; the rest stays.
import './no-code-from-text'
import * as z from 'zod'
import { HOOP_SHAPES } from '../../shared/document/hoop-size'
import { OWN_BRAND } from '../../shared/frames/frame'
import { FRAME_SIDE_MAX_MM } from '../../shared/preferences/new-design-frame'
import { storedChoice } from '../preferences/stored-choice'
import { EMPTY_FRAME_LIBRARY, type FrameLibrary } from './frame-library'
import { POSITIONS_MAX, POSITIONS_MIN } from './positions-frames'

const side = z.number().positive().max(FRAME_SIDE_MAX_MM)

const PositionsSchema = z.object({
  field: z.object({ width: side, height: side }),
  count: z.int().min(POSITIONS_MIN).max(POSITIONS_MAX),
  axis: z.enum(['vertical', 'horizontal']),
  stepMm: side,
  rotating: z.literal(true).optional().catch(undefined),
})

/** A frame whose positions are unsound stays as a plain one. */
const FrameSchema = z
  .object({
    id: z.string(),
    name: z.string(),
    width: side,
    height: side,
    shape: z.enum(HOOP_SHAPES),
    positions: PositionsSchema.optional().catch(undefined),
  })
  .transform(({ positions, ...frame }) => ({
    ...frame,
    brand: OWN_BRAND,
    ...(positions && { positions }),
  }))

const CalibrationSchema = z.object({
  corrections: z.array(z.object({ dx: z.number(), dy: z.number() })).max(POSITIONS_MAX),
  at: z.string(),
})

const soundOnes = <T>(schema: z.ZodType<T>, stored: unknown): T[] =>
  Array.isArray(stored) ? stored.flatMap((one) => schema.safeParse(one).data ?? []) : []

function soundCalibrations(stored: unknown): FrameLibrary['calibrations'] {
  if (!stored || typeof stored !== 'object') return {}
  const entries = Object.entries(stored).map(([id, one]) => [id, CalibrationSchema.safeParse(one).data])
  return Object.fromEntries(entries.filter(([, calibration]) => calibration))
}

export function readFrameLibrary(text: string | null): FrameLibrary {
  try {
    const { custom, hidden, calibrations } = JSON.parse(text || '{}')
    return {
      custom: soundOnes(FrameSchema, custom),
      hidden: soundOnes(z.string(), hidden),
      calibrations: soundCalibrations(calibrations),
    }
  } catch {
    return EMPTY_FRAME_LIBRARY
  }
}

/** Brands are made anew when it is read. */
export function writtenFrameLibrary({ custom, hidden, calibrations }: FrameLibrary): string {
  const frames = custom.map(({ brand: _brand, ...frame }) => frame)
  const isCalibrated = Object.keys(calibrations).length > 0
  return JSON.stringify({ custom: frames, hidden, ...(isCalibrated && { calibrations }) })
}

/** Every view of the frames shares it, so that none writes over what another has changed. */
export const frameLibrary = storedChoice('korvex.frames.v1', readFrameLibrary, writtenFrameLibrary)
