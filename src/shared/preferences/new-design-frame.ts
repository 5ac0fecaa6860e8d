// The hoop that a new design begins with.
import { DEFAULT_HOOP_SIZE, FRAME_NAME_MAX_CHARS, type HoopSize } from '../document/hoop-size'
import { isRecord } from '../document/is-record'
import { trimMm } from '../geometry/units'

export const FRAME_SIDE_MIN_MM = 1
export const FRAME_SIDE_MAX_MM = 2000

export const isFrameSide = (value: unknown): value is number =>
  typeof value === 'number' && value >= FRAME_SIDE_MIN_MM && value <= FRAME_SIDE_MAX_MM

/** The frame without what it can't be; the default one when its size is no size. A rectangle names no shape. */
export function sanitizeFrame(raw: unknown): HoopSize {
  if (!isRecord(raw) || !isFrameSide(raw.width) || !isFrameSide(raw.height)) return { ...DEFAULT_HOOP_SIZE }
  const { shape } = raw
  const name = typeof raw.name === 'string' ? raw.name.trim().slice(0, FRAME_NAME_MAX_CHARS).trimEnd() : ''
  return {
    width: trimMm(raw.width),
    height: trimMm(raw.height),
    ...((shape === 'circle' || shape === 'oval') && { shape }),
    ...(name && { name }),
  }
}
