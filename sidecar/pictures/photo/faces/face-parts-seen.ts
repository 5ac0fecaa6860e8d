// What a square of a photo shows, as the learnt network for the parts of faces sees it.
import type { Point } from '../../../../src/shared/geometry/point'
import type { PhotoRows } from '../light/photo-rows'

/** What adds to the differences that count, so that plain places stay plain. */
const NOISE = 0.03
/** Of a cell that is looked at, at most so many places along each side are. */
const MOST_PLACES = 4

/** How light and how red each cell is, in turns: beside the mean, and in shares of how the light differs. */
export function seenIn(
  photo: PhotoRows,
  onCloth: (u: number, v: number) => Point,
  cells: number,
  cellMm: number,
): Float32Array {
  const seen = new Float32Array(2 * cells ** 2)
  const places = Math.max(1, Math.min(MOST_PLACES, Math.round(cellMm / photo.rowMm)))
  const colour = new Float32Array(3)
  const usual = [0, 0]
  for (let i = 0; i < seen.length; i += 2) {
    const [column, row] = [(i / 2) % cells, Math.floor(i / 2 / cells)]
    colour.fill(0)
    for (let place = 0; place < places ** 2; place++) {
      const u = column + ((place % places) + 0.5) / places
      const v = row + (Math.floor(place / places) + 0.5) / places
      addLight(photo, onCloth((2 * u) / cells - 1, (2 * v) / cells - 1), colour)
    }
    for (let k = 0; k < 3; k++) colour[k] = Math.sqrt(colour[k]) / places
    seen[i] = (colour[0] + 2 * colour[1] + colour[2]) / 4
    seen[i + 1] = 2 * (colour[0] - colour[1])
    for (let k = 0; k < 2; k++) usual[k] += seen[i + k] / cells ** 2
  }
  let differs = 0
  for (let i = 0; i < seen.length; i += 2) differs += (seen[i] - usual[0]) ** 2 / cells ** 2
  return seen.map((value, i) => (value - usual[i % 2]) / (Math.sqrt(differs) + NOISE))
}

/** Beyond the photo it goes on as at its edge. */
function addLight(photo: PhotoRows, at: Point, sum: Float32Array): void {
  const { rows, columns, inside, light } = photo
  const place = photo.inRows(at.x, at.y)
  const column = Math.max(0, Math.min(columns - 1.001, place.x / photo.cellMm - 0.5))
  const row = Math.max(0, Math.min(rows - 1.001, place.y / photo.rowMm - 0.5))
  const [left, top] = [Math.floor(column), Math.floor(row)]
  for (let i = 0; i < 4; i++) {
    const [right, down] = [i % 2, i >> 1]
    const share = (right ? column - left : 1 - column + left) * (down ? row - top : 1 - row + top)
    const cell = (top + down) * columns + left + right
    for (let k = 0; k < 3; k++) sum[k] += share * (inside[cell] ? light[cell * 3 + k] : 1)
  }
}
