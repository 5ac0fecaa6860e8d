// A travel may lead along the seam where two parts of a fill meet. There it lies among their rows and looks like one of them,
// unless both are sewn after it and cover it.
import { flatPointsBox } from '../geometry/flat-points'
import { PARALLEL } from './row-plan'

/** Squares of this side, in document units, know the stitch that was sewn there last. */
const SQUARE = 2
/** How far aside the next row may lie, and where along the stitch it is looked for. */
const ASIDE = [3, 5]
const PLACES = [0.25, 0.5, 0.75]

/** Tells of a stitch whether it lies in a seam. */
export function seamStitches(needles: Float64Array): (stitch: number) => boolean {
  const { minX, minY, maxX, maxY } = flatPointsBox([needles])!
  const width = Math.floor((maxX - minX) / SQUARE) + 1
  const sewn = new Int32Array(width * (Math.floor((maxY - minY) / SQUARE) + 1))
  const squareAt = (x: number, y: number) =>
    Math.floor((y - minY) / SQUARE) * width + Math.floor((x - minX) / SQUARE)
  const isInside = (x: number, y: number) => x >= minX && x <= maxX && y >= minY && y <= maxY

  for (let i = 1; i < needles.length / 2; i++) {
    const x = needles[i * 2 - 2]
    const y = needles[i * 2 - 1]
    const dx = needles[i * 2] - x
    const dy = needles[i * 2 + 1] - y
    const steps = Math.ceil(Math.max(Math.abs(dx), Math.abs(dy), 1) / SQUARE)
    for (let step = 0; step <= steps; step++) {
      sewn[squareAt(x + (dx * step) / steps, y + (dy * step) / steps)] = i
    }
  }

  return (stitch) => {
    const x = needles[stitch * 2 - 2]
    const y = needles[stitch * 2 - 1]
    const dx = needles[stitch * 2] - x
    const dy = needles[stitch * 2 + 1] - y
    const length = Math.sqrt(dx * dx + dy * dy)
    const isRow = (other: number) => {
      if (Math.abs(other - stitch) < 2) return false
      const otherX = needles[other * 2] - needles[other * 2 - 2]
      const otherY = needles[other * 2 + 1] - needles[other * 2 - 1]
      return Math.abs(dx * otherX + dy * otherY) >= PARALLEL * length * Math.hypot(otherX, otherY)
    }
    const rowAside = (share: number, side: number) => {
      for (const aside of ASIDE) {
        const away = (aside * side) / length
        const placeX = x + dx * share - dy * away
        const placeY = y + dy * share + dx * away
        const other = isInside(placeX, placeY) ? sewn[squareAt(placeX, placeY)] : 0
        if (other > 0 && isRow(other)) return other
      }
      return Infinity
    }
    return PLACES.every((share) => {
      const one = rowAside(share, 1)
      const other = rowAside(share, -1)
      return one < Infinity && other < Infinity && Math.min(one, other) < stitch
    })
  }
}
