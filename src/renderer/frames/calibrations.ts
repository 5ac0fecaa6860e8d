// How far the positions of a frame really lie from where its size puts them, as its sew-outs have shown.
import type { FrameCalibration, FrameLibrary } from './frame-library'

type Corrections = FrameCalibration['corrections']
export type Offset = Corrections[number]

const NONE: Offset = { dx: 0, dy: 0 }

/**
 * The corrections after another sew-out. What it misses is measured from each position to the one before, and adds to the
 * corrections that it was sewn with.
 */
export function correctedBy(known: Corrections = [], misses: Corrections, count: number): Offset[] {
  const toHundredth = (mm: number) => Math.round(mm * 100) / 100
  let { dx, dy } = NONE
  return Array.from({ length: count }, (_, position) => {
    const miss = (position && misses[position]) || NONE
    const before = known[position] ?? NONE
    dx += miss.dx
    dy += miss.dy
    return { dx: toHundredth(before.dx + dx), dy: toHundredth(before.dy + dy) }
  })
}

export const isCalibrated = (corrections: Corrections = []): boolean =>
  corrections.some(({ dx, dy }) => dx !== 0 || dy !== 0)

export const sameCorrections = (a: Corrections = [], b: Corrections = []): boolean =>
  Array.from({ length: Math.max(a.length, b.length) }).every((_, position) => {
    const [one, other] = [a[position] ?? NONE, b[position] ?? NONE]
    return Math.abs(one.dx - other.dx) <= 1e-9 && Math.abs(one.dy - other.dy) <= 1e-9
  })

/** Null forgets what was measured of the frame. */
export function withCalibration(
  library: FrameLibrary,
  frameId: string,
  calibration: FrameCalibration | null,
): FrameLibrary {
  const { [frameId]: _old, ...others } = library.calibrations
  return { ...library, calibrations: calibration ? { ...others, [frameId]: calibration } : others }
}
