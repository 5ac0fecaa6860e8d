// How large a photo is sewn. Its height always follows from its width, the part that is used and its outline.
import { fitScaleInHoop, HOOP_FILL_FRACTION } from '../../shared/document/hoop-fit'
import type { HoopSize } from '../../shared/document/hoop-size'
import type { Size } from '../../shared/geometry/size'
import { type PhotoStitchSettings, PHOTO_STITCH_RANGES as ranges } from '../../shared/photo-stitch/settings'

export type SewnSize = Pick<PhotoStitchSettings, 'widthMm' | 'heightMm'>

type Framing = Pick<PhotoStitchSettings, 'crop' | 'shape'>

/** Width for a height of 1. */
function proportion(photo: Size, { crop, shape }: Framing): number {
  return shape === 'circle' ? 1 : Math.max(1, photo.width * crop.w) / Math.max(1, photo.height * crop.h)
}

/** In tenths of a millimetre; the height of a very wide photo may lie under the least width. */
const sideLength = (mm: number) => Math.max(1, Math.round(mm * 10)) / 10

/** A tall part of a photo gets narrower where its height would leave the range. */
export function sizeOfWidth(widthMm: number, photo: Size, framing: Framing): SewnSize {
  const shape = proportion(photo, framing)
  const width = Math.min(widthMm, ranges.sizeMm.max * shape)
  return { widthMm: sideLength(width), heightMm: sideLength(width / shape) }
}

/** The largest size that the hoop holds, with a margin. The longer side is a number of half millimetres. */
export function sizeInHoop(photo: Size, framing: Framing, hoop: HoopSize): SewnSize {
  const shape = proportion(photo, framing)
  const scale = scaleInHoop({ widthMm: shape, heightMm: 1 }, framing, hoop) * HOOP_FILL_FRACTION
  const longer = Math.round(Math.max(shape, 1) * scale * 2) / 2
  return sizeOfWidth(longer * Math.min(shape, 1), photo, framing)
}

/** Of a photo that was resized on the hoop. */
export function sizeScaled(
  { widthMm, heightMm }: SewnSize,
  { scaleX, scaleY }: { readonly scaleX: number; readonly scaleY: number },
): SewnSize {
  const [width, height] = [widthMm * scaleX, heightMm * scaleY]
  const fitting = Math.min(1, ranges.sizeMm.max / Math.max(width, height))
  return { widthMm: sideLength(width * fitting), heightMm: sideLength(height * fitting) }
}

export const isLargerThanHoop = (settings: SewnSize & Framing, hoop: HoopSize): boolean =>
  scaleInHoop(settings, settings, hoop) < 1 - 1e-9

/** A round photo has no corners that a round hoop would have to hold. */
function scaleInHoop({ widthMm, heightMm }: SewnSize, { shape }: Framing, hoop: HoopSize): number {
  const isRound = shape === 'oval' || shape === 'circle'
  return fitScaleInHoop(widthMm, heightMm, isRound ? { ...hoop, shape: 'rect' } : hoop)
}
