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
  const { inside, columns } = photo
  const light = Float32Array.from(photo.light)
  const isDrawn = new Uint8Array(inside.length)
  for (const line of lines) for (const cell of cellsNear(photo, line, REACH_MM)) isDrawn[cell] = 1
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
/** Away from eyes, no line is sewn that would be too dark by more than so many times what the rows are too light. */
const MOST_TOO_DARK = 2
/** Thread is narrower than what it draws: in eyes it is darker by this share of the line's own contrast. */
const EYES_DARKER = 0.7
/** A colour counts a little less than lightness, but a blue line in a brown face counts for more: colours this far apart. */
const COLOUR_SHARE = 0.8
const STRANGE = 33
const STRANGE_PRICE = 3
/** Nostrils don't take the red of a dress: each step that a thread is more colourful. */
const BRIGHTER_PRICE = 2.5

/** The thread of each line; `NO_THREAD` where the rows come as near. None is sewn for lines alone. */
export function lineThreads(
  photo: PhotoRows,
  labels: Uint8Array,
  threads: readonly SewnThread[],
  lines: readonly FineLine[],
  eyes: Float32Array,
): number[] {
  const isUsed = threads.map((_, thread) => labels.includes(thread))
  return lines.map((line) => {
    const cells = [...cellsNear(photo, line, REACH_MM)].filter((cell) => labels[cell] !== NO_THREAD)
    if (!cells.length) return NO_THREAD
    const under = cells.map((cell) => labels[cell]).sort((a, b) => a - b)
    const latest = under[Math.floor((under.length - 1) * (1 - HIDDEN_SHARE))]
    const below = under.reduce((sum, label) => sum + threads[label].lab.L, 0) / under.length
    const wanted = labOfLight(...line.light)
    const eyeShare = cells.reduce((sum, cell) => sum + eyes[cell], 0) / cells.length
    const lightness = wanted.L - EYES_DARKER * eyeShare * Math.max(0, below - wanted.L)
    let best = NO_THREAD
    let least = Infinity
    for (let i = latest; i < threads.length; i++) {
      const { lab } = threads[i]
      if (!isUsed[i] || below - lab.L < LEAST_DARKER) continue
      const colour = Math.hypot(lab.a - wanted.a, lab.b - wanted.b)
      const brighter = Math.max(0, Math.hypot(lab.a, lab.b) - Math.hypot(wanted.a, wanted.b))
      const off =
        Math.abs(lab.L - lightness) +
        COLOUR_SHARE * colour +
        BRIGHTER_PRICE * brighter +
        STRANGE_PRICE * Math.max(0, colour - STRANGE)
      if (off < least) [best, least] = [i, off]
    }
    if (best === NO_THREAD) return best
    const tooDark = lightness - threads[best].lab.L
    return (1 - eyeShare) * tooDark > MOST_TOO_DARK * (below - lightness) ? NO_THREAD : best
  })
}
