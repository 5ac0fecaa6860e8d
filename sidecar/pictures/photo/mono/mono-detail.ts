// One thread shows as much of a photo's small tones as the user wants: less of them makes long even lines, more sets them off.
import { PHOTO_STITCH_DEFAULTS, PHOTO_STITCH_RANGES } from '../../../../src/shared/photo-stitch/settings'
import { blurred } from '../light/blurred'
import type { PhotoRows } from '../light/photo-rows'

/** What is larger than this is no detail. */
const DETAIL_MM = 1

/** From -1, none, over 0, what the photo has, to 1, twice of it. */
export const detailShare = (detail: number): number =>
  (detail - PHOTO_STITCH_DEFAULTS.detail) / (PHOTO_STITCH_RANGES.detail.max - PHOTO_STITCH_DEFAULTS.detail)

/** The cover that is wanted in each cell, with its details at that strength. */
export function withDetail(photo: PhotoRows, cover: Float32Array, share: number): Float32Array {
  if (share === 0) return cover
  const { columns, rows, cellMm, rowMm, inside } = photo
  const soft = (values: Float32Array) =>
    blurred(values, columns, rows, Math.round(DETAIL_MM / cellMm), Math.round(DETAIL_MM / rowMm))
  const around = soft(cover)
  const held = soft(Float32Array.from(inside))
  return cover.map((wanted, cell) => {
    if (!inside[cell]) return 0
    const even = around[cell] / held[cell]
    return Math.max(0, Math.min(1, wanted + share * (wanted - even)))
  })
}
