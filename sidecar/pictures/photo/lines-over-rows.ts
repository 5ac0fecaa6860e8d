// Fine lines and the rows below them: the rows are settled as if the lines weren't there, and each line takes a thread that is
// sewn after them.
import type { SewnThread } from './chosen-threads'
import type { FineLine } from './fine-lines'
import { labOfLight } from './lab-of-light'
import { NO_THREAD, type PhotoRows } from './photo-rows'

/** How far from its middle a line covers the rows, with a little of what it blurs. */
const REACH_MM = 0.27

/** The photo with the colours from beside the lines in their place. */
export function withoutLines(photo: PhotoRows, lines: readonly FineLine[]): PhotoRows {
  const isDrawn = new Uint8Array(photo.inside.length)
  for (const line of lines) for (const cell of cellsNear(photo, line, REACH_MM)) isDrawn[cell] = 1
  return filledFromBeside(photo, isDrawn)
}

/** The photo with these cells filled from their edges. */
export function filledFromBeside(photo: PhotoRows, cells: Uint8Array): PhotoRows {
  const { inside, columns } = photo
  const light = Float32Array.from(photo.light)
  const isDrawn = Uint8Array.from(cells)
  let waiting = [...isDrawn.keys()].filter((cell) => isDrawn[cell] && inside[cell])
  while (waiting.length) {
    const filled = waiting.filter((cell) => {
      const sum = [0, 0, 0]
      let count = 0
      for (const [beside, weight] of [
        [cell - 1, 2],
        [cell + 1, 2],
        [cell - columns, 1],
        [cell + columns, 1],
      ]) {
        if (!inside[beside] || isDrawn[beside]) continue
        for (let channel = 0; channel < 3; channel++) sum[channel] += weight * light[beside * 3 + channel]
        count += weight
      }
      if (count > 0)
        light.set(
          sum.map((value) => value / count),
          cell * 3,
        )
      return count > 0
    })
    if (!filled.length) break
    for (const cell of filled) isDrawn[cell] = 0
    waiting = waiting.filter((cell) => isDrawn[cell])
  }
  return { ...photo, light }
}

function cellsNear(
  { rows, columns, rowMm, cellMm }: PhotoRows,
  { path }: FineLine,
  reachMm: number,
): Set<number> {
  const cells = new Set<number>()
  for (const { x, y } of path) {
    for (let row = Math.floor((y - reachMm) / rowMm); row <= (y + reachMm) / rowMm; row++) {
      for (let column = Math.floor((x - reachMm) / cellMm); column <= (x + reachMm) / cellMm; column++) {
        if (row < 0 || row >= rows || column < 0 || column >= columns) continue
        if (Math.hypot((column + 0.5) * cellMm - x, (row + 0.5) * rowMm - y) <= reachMm) {
          cells.add(row * columns + column)
        }
      }
    }
  }
  return cells
}

/** So much of a line may lie below later rows. */
const HIDDEN_SHARE = 0.12
/** Steps of lightness between a line and the rows below it. */
const LEAST_DARKER = 8
/** Thread is narrower than what it draws: it is darker by this share of the line's own contrast. */
const DARKER = 0.7
/** A colour counts a little less than lightness, but a blue line in a brown face counts for more: colours this far apart. */
const COLOUR_SHARE = 0.8
const STRANGE = 33
const STRANGE_PRICE = 3

/** The thread of each line; `NO_THREAD` where the rows are as dark. None is sewn for lines alone. */
export function lineThreads(
  photo: PhotoRows,
  labels: Uint8Array,
  threads: readonly SewnThread[],
  lines: readonly FineLine[],
): number[] {
  const isUsed = threads.map((_, thread) => labels.includes(thread))
  return lines.map((line) => {
    const cells = [...cellsNear(photo, line, REACH_MM)]
      .map((cell) => labels[cell])
      .filter((label) => label !== NO_THREAD)
    if (!cells.length) return NO_THREAD
    cells.sort((a, b) => a - b)
    const latest = cells[Math.floor((cells.length - 1) * (1 - HIDDEN_SHARE))]
    const below = cells.reduce((sum, label) => sum + threads[label].lab.L, 0) / cells.length
    const wanted = labOfLight(...line.light)
    const lightness = wanted.L - DARKER * Math.max(0, below - wanted.L)
    let best = NO_THREAD
    let least = Infinity
    for (let i = latest; i < threads.length; i++) {
      const { lab } = threads[i]
      if (!isUsed[i] || below - lab.L < LEAST_DARKER) continue
      const colour = Math.hypot(lab.a - wanted.a, lab.b - wanted.b)
      if (colour > (line.strangest ?? Infinity)) continue
      const off =
        Math.abs(lab.L - lightness) + COLOUR_SHARE * colour + STRANGE_PRICE * Math.max(0, colour - STRANGE)
      if (off < least) [best, least] = [i, off]
    }
    return best
  })
}
