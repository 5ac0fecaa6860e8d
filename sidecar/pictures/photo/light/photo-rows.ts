// The photo as rows of cells, turned to the angle at which it is sewn. A cell is as high as a row and much shorter than a
// stitch.
import { radians } from '../../../../src/shared/geometry/angle'
import type { Point } from '../../../../src/shared/geometry/point'
import { UNITS_PER_MM } from '../../../../src/shared/geometry/units'
import { seededNoise } from '../../../sewing/seeded-noise'
import type { LightField } from './resampled'

/** No thread: outside the photo. */
export const NO_THREAD = 255

export interface PhotoRows {
  readonly rows: number
  readonly columns: number
  readonly rowMm: number
  readonly cellMm: number
  /** Where each row begins and ends, in millimetres along it; an empty row ends where it begins. */
  readonly starts: Float32Array
  readonly ends: Float32Array
  /** Whether the photo is clear in places, and so has a shape of its own. */
  readonly isCutOut: boolean
  /** 1 for each cell that is sewn. */
  readonly inside: Uint8Array
  /** Red, green and blue of each cell as shares of full light. */
  readonly light: Float32Array
  /** The place on the cloth of a place in the rows, both in millimetres. */
  readonly onCloth: (along: number, across: number) => Point
  readonly inRows: (x: number, y: number) => Point
}

/** Where the middle of a cell lies on the cloth. */
export const cellPlace = ({ columns, cellMm, rowMm, onCloth }: PhotoRows, cell: number): Point =>
  onCloth(((cell % columns) + 0.5) * cellMm, (Math.floor(cell / columns) + 0.5) * rowMm)

/** The cell at a place on the cloth, and at the photo's edge for places beyond it. */
export function cellAt({ inRows, columns, rows, cellMm, rowMm }: PhotoRows, { x, y }: Point): number {
  const place = inRows(x, y)
  const column = Math.max(0, Math.min(columns - 1, Math.floor(place.x / cellMm)))
  return Math.max(0, Math.min(rows - 1, Math.floor(place.y / rowMm))) * columns + column
}

export interface RowSettings {
  readonly widthMm: number
  readonly heightMm: number
  readonly angleDeg: number
  readonly rowMm: number
  readonly cellMm: number
  readonly isFeathered: boolean
}

/** A feathered row stops short by up to so much of the shorter side. */
const FEATHER_SHARE = 0.07
const LONGEST_FEATHER_MM = 6
/** A few clear pixels give a photo no shape of its own. */
const CLEAR_SHARE = 0.005

export const featherMm = (widthMm: number, heightMm: number): number =>
  Math.min(LONGEST_FEATHER_MM, FEATHER_SHARE * Math.min(widthMm, heightMm))

export function photoRows(field: LightField, outline: readonly Point[], settings: RowSettings): PhotoRows {
  const { widthMm, heightMm, cellMm } = settings
  const cos = Math.cos(radians(settings.angleDeg))
  const sin = Math.sin(radians(settings.angleDeg))
  const length = widthMm * Math.abs(cos) + heightMm * Math.abs(sin)
  const breadth = widthMm * Math.abs(sin) + heightMm * Math.abs(cos)
  const rows = Math.max(1, Math.round(breadth / settings.rowMm))
  const columns = Math.max(1, Math.ceil(length / cellMm))
  const { rowMm } = settings
  // A whole number of rows lies in the middle. Machines sew on a grid: rows that lie on it keep their distance.
  const first = Math.round(((breadth - (rows - 1) * rowMm) / 2) * UNITS_PER_MM) / UNITS_PER_MM
  const margin = first - rowMm / 2
  const onCloth = (along: number, across: number): Point => {
    const u = along - length / 2
    const v = across + margin - breadth / 2
    return { x: widthMm / 2 + u * cos - v * sin, y: heightMm / 2 + u * sin + v * cos }
  }
  const inRows = (x: number, y: number): Point => {
    const [dx, dy] = [x - widthMm / 2, y - heightMm / 2]
    return { x: dx * cos + dy * sin + length / 2, y: dy * cos - dx * sin + breadth / 2 - margin }
  }
  const ring = outline.map(({ x, y }) => inRows(x, y))

  const starts = new Float32Array(rows)
  const ends = new Float32Array(rows)
  const feather = featherMm(widthMm, heightMm)
  const chance = seededNoise(rows)
  for (let row = 0; row < rows; row++) {
    const span = crossing(ring, (row + 0.5) * rowMm)
    if (!span) continue
    const [start, end] = settings.isFeathered
      ? [span[0] + feather * chance(2 * row), span[1] - feather * chance(2 * row + 1)]
      : span
    starts[row] = start
    ends[row] = Math.max(start, end)
  }

  const inside = new Uint8Array(rows * columns)
  const light = new Float32Array(rows * columns * 3)
  const pixelMm = widthMm / field.width
  const sample = new Float32Array(4)
  let [sewn, clear] = [0, 0]
  const partCount = Math.max(2, Math.round(rowMm / pixelMm))
  const parts = Array.from({ length: partCount }, (_, i) => (i + 0.5) / partCount)
  for (let row = 0, cell = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++, cell++) {
      const along = (column + 0.5) * cellMm
      if (along < starts[row] || along > ends[row]) continue
      sample.fill(0)
      for (const part of parts) {
        const { x, y } = onCloth(along, (row + part) * rowMm)
        addSample(field, x / pixelMm - 0.5, y / pixelMm - 0.5, sample)
      }
      if (sample[3] < parts.length / 2) {
        clear++
        continue
      }
      sewn++
      inside[cell] = 1
      for (let channel = 0; channel < 3; channel++) light[cell * 3 + channel] = sample[channel] / sample[3]
    }
  }
  return {
    rows,
    columns,
    rowMm,
    cellMm,
    starts,
    ends,
    isCutOut: clear > CLEAR_SHARE * sewn,
    inside,
    light,
    onCloth,
    inRows,
  }
}

/** Where a line across a convex ring enters and leaves it. */
export function crossing(ring: readonly Point[], y: number): [number, number] | null {
  let first = Infinity
  let last = -Infinity
  for (let i = 0; i < ring.length; i++) {
    const a = ring[i]
    const b = ring[(i + 1) % ring.length]
    if (a.y <= y === b.y <= y) continue
    const x = a.x + ((y - a.y) / (b.y - a.y)) * (b.x - a.x)
    first = Math.min(first, x)
    last = Math.max(last, x)
  }
  return first < last ? [first, last] : null
}

function addSample({ width, height, light }: LightField, x: number, y: number, sum: Float32Array): void {
  const left = Math.max(0, Math.min(width - 1, Math.floor(x)))
  const top = Math.max(0, Math.min(height - 1, Math.floor(y)))
  const right = Math.min(width - 1, left + 1)
  const bottom = Math.min(height - 1, top + 1)
  const shareX = Math.max(0, Math.min(1, x - left))
  const shareY = Math.max(0, Math.min(1, y - top))
  for (let channel = 0; channel < 4; channel++) {
    const upper =
      light[(top * width + left) * 4 + channel] * (1 - shareX) +
      light[(top * width + right) * 4 + channel] * shareX
    const lower =
      light[(bottom * width + left) * 4 + channel] * (1 - shareX) +
      light[(bottom * width + right) * 4 + channel] * shareX
    sum[channel] += upper * (1 - shareY) + lower * shareY
  }
}
