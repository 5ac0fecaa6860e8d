// The line between closed lips: one from corner to corner, where the photo is darkest near the marks of the mouth.
import { type Point, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import type { FaceParts } from './face-parts'
import type { FineLine } from './fine-lines'
import { labOfLight } from './lab-of-light'
import type { PhotoRows } from './photo-rows'
import type { LightField } from './resampled'

const STEP_MM = 0.2
/** How far the line is looked for, in widths of the mouth, and what each width away from the marks costs in steps of lightness. */
const REACH = 0.1
const AWAY = 60
/** Steps to either side over which it is smoothed. */
const SMOOTH = 5
/** Corners end a little before the marks. */
const SHORTER = 0.06

/** Null for a mouth that lies partly outside of what is sewn. */
export function mouthLine(
  field: LightField,
  pixelMm: number,
  photo: PhotoRows,
  { mouth }: FaceParts,
): FineLine | null {
  const marks = [mouth[0], ...[1, 2, 3].map((i) => pointMiddle(mouth[i], mouth[8 - i])), mouth[4]]
  const width = pointDistance(mouth[0], mouth[4])
  const across = { x: -(mouth[4].y - mouth[0].y) / width, y: (mouth[4].x - mouth[0].x) / width }
  const count = Math.max(4, Math.round(width / STEP_MM))
  const along = Array.from({ length: count + 1 }, (_, i) =>
    placeAlong(marks, SHORTER + ((1 - 2 * SHORTER) * i) / count),
  )
  const reach = Math.ceil((REACH * width) / STEP_MM)
  const offs = along.map((place) => {
    let [best, least] = [0, Infinity]
    for (let i = -reach; i <= reach; i++) {
      const off = i * STEP_MM
      const light = lightAt(field, pixelMm, { x: place.x + off * across.x, y: place.y + off * across.y })
      const price = labOfLight(...light).L + (AWAY * Math.abs(off)) / width
      if (price < least) [best, least] = [off, price]
    }
    return best
  })
  const path = along.map(({ x, y }, i) => {
    const near = offs.slice(Math.max(0, i - SMOOTH), i + SMOOTH + 1)
    const off = near.reduce((sum, value) => sum + value, 0) / near.length
    return { x: x + off * across.x, y: y + off * across.y }
  })
  const line = path.map(({ x, y }) => photo.inRows(x, y))
  if (!line.every((place) => isSewn(photo, place))) return null
  const light: [number, number, number] = [0, 0, 0]
  for (const place of path) {
    lightAt(field, pixelMm, place).forEach((value, channel) => {
      light[channel] += value / path.length
    })
  }
  return { path: line, light }
}

function isSewn({ inside, rows, columns, rowMm, cellMm }: PhotoRows, { x, y }: Point): boolean {
  const [row, column] = [Math.floor(y / rowMm), Math.floor(x / cellMm)]
  return row >= 0 && row < rows && column >= 0 && column < columns && inside[row * columns + column] === 1
}

function placeAlong(marks: readonly Point[], share: number): Point {
  const at = Math.min(marks.length - 2, Math.floor(share * (marks.length - 1)))
  const rest = share * (marks.length - 1) - at
  const [from, to] = [marks[at], marks[at + 1]]
  return { x: from.x + rest * (to.x - from.x), y: from.y + rest * (to.y - from.y) }
}

function lightAt(
  { width, height, light }: LightField,
  pixelMm: number,
  { x, y }: Point,
): [number, number, number] {
  const column = Math.max(0, Math.min(width - 1, Math.floor(x / pixelMm)))
  const row = Math.max(0, Math.min(height - 1, Math.floor(y / pixelMm)))
  const at = (row * width + column) * 4
  return [light[at], light[at + 1], light[at + 2]]
}
