// The part of a photo that is sewn, in shares of the photo's sides.
import type { Point } from '../../../shared/geometry/point'
import type { Size } from '../../../shared/geometry/size'
import type { PhotoCrop } from '../../../shared/photo-stitch/settings'

export const WHOLE_PHOTO: PhotoCrop = { x: 0, y: 0, w: 1, h: 1 }

/** A shorter drag is a click. */
const LEAST_SHARE = 0.03

/** The largest square within a part, round its middle. */
export function squareCrop({ x, y, w, h }: PhotoCrop, photo: Size): PhotoCrop {
  const side = Math.min(w * photo.width, h * photo.height)
  const square = { w: side / photo.width, h: side / photo.height }
  return { x: x + (w - square.w) / 2, y: y + (h - square.h) / 2, ...square }
}

/** The part between two points of a photo. A square grows with the longer way, as far as the photo reaches. */
export function draggedCrop(from: Point, to: Point, photo: Size, isSquare: boolean): PhotoCrop {
  const way = { x: to.x - from.x, y: to.y - from.y }
  if (isSquare) {
    const room = {
      x: (way.x < 0 ? from.x : 1 - from.x) * photo.width,
      y: (way.y < 0 ? from.y : 1 - from.y) * photo.height,
    }
    const longer = Math.max(Math.abs(way.x) * photo.width, Math.abs(way.y) * photo.height)
    const side = Math.min(longer, room.x, room.y)
    way.x = ((way.x < 0 ? -1 : 1) * side) / photo.width
    way.y = ((way.y < 0 ? -1 : 1) * side) / photo.height
  }
  return {
    x: Math.min(from.x, from.x + way.x),
    y: Math.min(from.y, from.y + way.y),
    w: Math.abs(way.x),
    h: Math.abs(way.y),
  }
}

export const isMeantAsCrop = ({ w, h }: PhotoCrop): boolean => w > LEAST_SHARE && h > LEAST_SHARE
