// Where the cells of a photo lie in an open eye and round it.
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import type { Lab } from '../../../src/shared/threads/colour'
import type { OpenEye } from './drawn-eyes'
import { closed, distanceFrom } from './face-areas'
import { labOfLight } from './lab-of-light'
import type { PhotoRows } from './photo-rows'
import type { LightField } from './resampled'

export interface EyeCell {
  readonly cell: number
  /** In the photo, and in the rows that lie below its lines. */
  readonly own: Lab
  readonly below: Lab
  /** How far it is from the lids, less than 0 within, from the brow, and from the line through the iris from corner to corner: in sizes of the face. */
  readonly lids: number
  readonly brow: number
  readonly axis: number
  /** How far from the middle of the iris, in its radii. */
  readonly iris: number
}

/** Those up to so many sizes of the face from the lids. */
export function eyeCells(
  rows: PhotoRows,
  photo: LightField,
  pixelMm: number,
  { ring, brow, iris, radius, size }: OpenEye,
  reach: number,
): EyeCell[] {
  const [left, right] = [ring[0], ring[3]]
  const wide = pointDistance(left, right)
  const lids = closed(ring)
  const pixel = (mm: number, count: number) => Math.max(0, Math.min(count - 1, Math.floor(mm / pixelMm)))
  const lab = (light: Float32Array, at: number) => labOfLight(light[at], light[at + 1], light[at + 2])
  return places(rows).flatMap(({ cell, place }) => {
    const [x, y] = [place.x - iris.x, place.y - iris.y]
    const off = Math.hypot(x, y)
    if (off > wide + reach * size) return []
    const fromLids = distanceFrom(lids, place) / size
    if (fromLids > reach) return []
    const at = pixel(place.y, photo.height) * photo.width + pixel(place.x, photo.width)
    return [
      {
        cell,
        own: lab(photo.light, at * 4),
        below: lab(rows.light, cell * 3),
        lids: fromLids,
        brow: distanceFrom(brow, place) / size,
        axis: Math.abs(x * (right.y - left.y) - y * (right.x - left.x)) / wide / size,
        iris: off / radius,
      },
    ]
  })
}

/** So far within an eye ends the line of its lid, in sizes of the face. */
const LID_LINE = 0.02

/** 1 for each cell of an iris: rows sew it, and lines would cover its colour and the light that it catches. */
export function irisCells(photo: PhotoRows, eyes: readonly OpenEye[]): Uint8Array {
  const cells = new Uint8Array(photo.inside.length)
  if (!eyes.length) return cells
  for (const { cell, place } of places(photo)) {
    const isIris = eyes.some(
      ({ ring, iris, radius, size }) =>
        pointDistance(place, iris) < radius && distanceFrom(closed(ring), place) < -LID_LINE * size,
    )
    if (isIris) cells[cell] = 1
  }
  return cells
}

function places({ inside, columns, cellMm, rowMm, onCloth }: PhotoRows): { cell: number; place: Point }[] {
  const found: { cell: number; place: Point }[] = []
  inside.forEach((isInside, cell) => {
    if (!isInside) return
    const place = onCloth(((cell % columns) + 0.5) * cellMm, (Math.floor(cell / columns) + 0.5) * rowMm)
    found.push({ cell, place })
  })
  return found
}
