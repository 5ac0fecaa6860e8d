// Thread in light has bright and dark places. So that it looks like the thread on the chart all the same, the light that
// it must send back is found by taking pictures of a swatch.
import { layThread } from './laid-thread'
import { photograph } from './photograph'
import { THREAD_WIDTH_BODY } from './thread-run'

const ROOM = 60
const SCALE = 1.5
const DIRECTIONS = [0, 45, 90, 135]
/** Shares of light, three to a picture. */
const TRIED = [0, 0.003, 0.01, 0.03, 0.08, 0.16, 0.28, 0.42, 0.58, 0.78, 1, 1.15]

let table: Float32Array | null = null

/** For each sRGB channel of a thread colour, the share of light that thread of that colour sends back. */
export function trueColours(): Float32Array {
  table ??= measured()
  return table
}

function measured(): Float32Array {
  const shown: number[] = []
  for (let i = 0; i < TRIED.length; i += 3) shown.push(...meanOfSwatch(TRIED.slice(i, i + 3)))
  return Float32Array.from({ length: 256 }, (_, channel) => {
    const next = shown.findIndex((value) => value >= channel)
    if (next === 0) return TRIED[0]
    if (next < 0) return TRIED[TRIED.length - 1]
    const share = (channel - shown[next - 1]) / (shown[next] - shown[next - 1])
    return TRIED[next - 1] + (TRIED[next] - TRIED[next - 1]) * share
  })
}

/** Satins and fills in all directions, side by side. */
const swatch = [satin, fill].flatMap((sewn, row) =>
  DIRECTIONS.map((degrees, column) => {
    const angle = (degrees * Math.PI) / 180
    const needles = sewn().map(([x, y]) => [
      (column + 0.5) * ROOM + x * Math.cos(angle) - y * Math.sin(angle),
      (row + 0.5) * ROOM + x * Math.sin(angle) + y * Math.cos(angle),
    ])
    const run = { needles: Float64Array.from(needles.flat()), first: 0, width: THREAD_WIDTH_BODY, foamMm: 0 }
    return { thread: layThread([run]), colour: 0 }
  }),
)

function satin(): number[][] {
  return Array.from({ length: 44 }, (_, i) => [i % 2 ? 20 : -20, -36 + i * 1.67])
}

function fill(): number[][] {
  return Array.from({ length: 34 }, (_, row) => {
    const stitches = [-36, -20, 15, 36].map((x) => [x + (row % 3) * 6, -36 + row * 2.2])
    return row % 2 ? stitches.reverse() : stitches
  }).flat()
}

function meanOfSwatch(colour: number[]): number[] {
  const sums = [0, 0, 0]
  let pixelsSeen = 0
  const side = Math.round(ROOM * 0.5 * SCALE)
  for (let row = 0; row < 2; row++) {
    for (let column = 0; column < DIRECTIONS.length; column++) {
      const left = (column + 0.25) * ROOM
      const top = (row + 0.25) * ROOM
      const pixels = photograph(swatch, colour, { left, top, scale: SCALE, width: side, height: side })
      for (let at = 0; at < pixels.length; at += 4) {
        for (let channel = 0; channel < 3; channel++) sums[channel] += pixels[at + channel]
        pixelsSeen++
      }
    }
  }
  return sums.map((sum) => sum / pixelsSeen)
}
