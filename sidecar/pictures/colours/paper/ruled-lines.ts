// The lines of ruled and squared paper are printed on it and no part of the drawing. They are faint and fine, and run through all of
// the sheet, where a drawing has its strokes in some places.
import { median } from '../../../../src/shared/median'

/** How much ink lies on each pixel: 0 for bare paper. */
export interface Ink {
  readonly width: number
  readonly height: number
  readonly levels: Uint8Array
  /** 1 for each pixel of the sheet, which may lie on a table. */
  readonly sheet: Uint8Array
}

/** Of 255 levels. Less is the grain of a photo. */
const LEAST_INK = 16
/** A pencil leaves more. */
const MOST_INK = 110
/** So wide is a line at most, as a share of the picture's longer side: a millimetre and a half on a sheet of A4. */
const WIDEST = 0.005
/** In a picture that has so many blocks along its longer side, each is larger than the distance of two lines, and the drawing hides them in some. */
const BLOCKS = 8
const RULED_BLOCKS = 0.7
/** All of a line is seen where it runs through a block, but for some grain. */
const SEEN = 0.9
/** Where two of them cross, and where the picture is sharper, there is more ink than elsewhere on them. */
const DARKER = 1.6

/** 1 for each pixel on such a line; null where the paper has none. */
export function ruledLines(ink: Ink): Uint8Array | null {
  const darkest = DARKER * linesInk(ink)
  if (!darkest) return null
  const { width, height, levels } = ink
  const widest = Math.ceil(WIDEST * Math.max(width, height))
  /** Whether only faint ink lies between this pixel and bare paper on both sides. */
  const isFine = (pixel: number, step: number) => {
    let [from, to] = [pixel, pixel]
    while (to - from <= widest * step && levels[from] >= LEAST_INK && levels[from] <= darkest) from -= step
    while (to - from <= widest * step && levels[to] >= LEAST_INK && levels[to] <= darkest) to += step
    // beyond the border of the picture there is none, either
    return !(levels[from] >= LEAST_INK || levels[to] >= LEAST_INK)
  }
  const steps = [1, width, width + 1, width - 1]
  return levels.map((level, pixel) =>
    level >= LEAST_INK && level <= darkest && steps.some((step) => isFine(pixel, step)) ? 1 : 0,
  )
}

/** How much ink the lines have; 0 where there are none. */
function linesInk({ width, height, levels, sheet }: Ink): number {
  const side = Math.ceil(Math.max(width, height) / BLOCKS)
  const corners = [0, side - 1, (side - 1) * width, (side - 1) * (width + 1)]
  const found: number[] = []
  let blocks = 0
  for (let top = 0; top + side <= height; top += side) {
    for (let left = 0; left + side <= width; left += side) {
      const first = top * width + left
      if (!corners.every((corner) => sheet[first + corner])) continue
      const lines = [faintestLine(levels, first, 1, width, side), faintestLine(levels, first, width, 1, side)]
      blocks++
      if (Math.min(...lines) <= MOST_INK) found.push(Math.min(...lines))
    }
  }
  return found.length > RULED_BLOCKS * blocks ? median(found) : 0
}

/** The ink of the faintest line that runs through a block. It may rise and fall, but no steeper than it's long. */
function faintestLine(
  levels: Uint8Array,
  first: number,
  along: number,
  across: number,
  side: number,
): number {
  let before = new Float32Array(side)
  let inkBefore = new Float32Array(side)
  for (let step = 0; step < side; step++) {
    const seen = new Float32Array(side)
    const ink = new Float32Array(side)
    for (let place = 1; place < side - 1; place++) {
      const at = first + step * along + place * across
      let from = place
      if (before[place - 1] > before[from]) from = place - 1
      if (before[place + 1] > before[from]) from = place + 1
      const isOnLine =
        levels[at] >= LEAST_INK && levels[at] >= levels[at - across] && levels[at] >= levels[at + across]
      seen[place] = before[from] + (isOnLine ? 1 : 0)
      ink[place] = inkBefore[from] + (isOnLine ? levels[at] : 0)
    }
    before = seen
    inkBefore = ink
  }
  let faintest = Infinity
  for (const [place, seen] of before.entries())
    if (seen >= SEEN * side) faintest = Math.min(faintest, inkBefore[place] / seen)
  return faintest
}
