// How large a monogram is made.
import type { HoopSize } from '../document/hoop-size'
import { trimMm } from '../geometry/units'

interface SizePreset {
  /** The room that the monogram fills, in millimetres. */
  readonly box: MonogramBox
  /** The hoop of a new design that begins with the monogram. */
  readonly hoop: HoopSize
}

export interface MonogramBox {
  readonly w: number
  readonly h: number
}

export const MONOGRAM_SIZE_PRESETS = {
  '4x4': {
    box: { w: 89, h: 89 },
    hoop: { width: 100, height: 100, name: '4×4" (100 × 100 mm)' },
  },
  '5x7': {
    box: { w: 114, h: 165 },
    hoop: { width: 130, height: 180, name: '5×7" (130 × 180 mm)' },
  },
  '6x10': {
    box: { w: 140, h: 230 },
    hoop: { width: 160, height: 260, name: '6×10" (160 × 260 mm)' },
  },
} as const satisfies Readonly<Record<string, SizePreset>>

export const MONOGRAM_SIZES = ['4x4', '5x7', '6x10', 'custom'] as const
export type MonogramSize = (typeof MONOGRAM_SIZES)[number]

/** Undefined for a width that the user types. */
export const sizePreset = (size: MonogramSize): SizePreset | undefined =>
  size === 'custom' ? undefined : MONOGRAM_SIZE_PRESETS[size]

export const MONOGRAM_MIN_WIDTH_MM = 40
export const MONOGRAM_MAX_WIDTH_MM = 300
const WIDTH_OF_NONE_MM = 100
const HEIGHT_OF_WIDTH = 1.6

export function monogramSizeBox(size: MonogramSize, widthMm: number): MonogramBox {
  const preset = sizePreset(size)
  if (preset) return preset.box
  const w = Math.min(MONOGRAM_MAX_WIDTH_MM, Math.max(MONOGRAM_MIN_WIDTH_MM, widthMm || WIDTH_OF_NONE_MM))
  return { w, h: HEIGHT_OF_WIDTH * w }
}

/** What a hoop needs to have beyond a preset's room: satin reaches over the outline of a frame. */
const ROUND_ROOM_MM = 8
/** What a typed width leaves free of a hoop. */
const ROUND_THREAD_MM = 6

/** The largest monogram that a hoop takes, and the width that the user finds when typing one. */
export function largestSize({ width, height }: HoopSize): { size: MonogramSize; widthMm: number } {
  const fits = (size: MonogramSize) => {
    const box = sizePreset(size)?.box
    return box && box.w + ROUND_ROOM_MM <= width && box.h + ROUND_ROOM_MM <= height
  }
  const widest = Math.floor(Math.min(width, height) - ROUND_THREAD_MM)
  return {
    size: MONOGRAM_SIZES.findLast(fits) ?? 'custom',
    widthMm: Math.min(MONOGRAM_MAX_WIDTH_MM, Math.max(MONOGRAM_MIN_WIDTH_MM, widest)),
  }
}

/** How wide the satin is that covers the edge of a frame, by the frame's smaller side. */
export const coverWidthMm = (frameSizeMm: number): number =>
  trimMm(Math.min(4.5, Math.max(2.5, 3.2 + (frameSizeMm - 89) / 51)))
