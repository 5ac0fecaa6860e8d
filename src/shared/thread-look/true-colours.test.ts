import { expect, it } from 'vitest'
import { THREAD_WIDTH_BODY } from '../threads/thread-width'
import { layThread } from './laid-thread'
import { photograph } from './photograph'
import { SENT_BACK, SHOWN } from './true-colours'

const ROOM = 60
const DIRECTIONS = [0, 45, 90, 135]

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

function meanOfSwatch(colour: number[], scale: number, rows: readonly number[]): number[] {
  const sums = [0, 0, 0]
  let pixelsSeen = 0
  const side = Math.round(ROOM * 0.5 * scale)
  for (const row of rows) {
    for (let column = 0; column < DIRECTIONS.length; column++) {
      const left = (column + 0.25) * ROOM
      const top = (row + 0.25) * ROOM
      const pixels = photograph(swatch, colour, { left, top, scale, width: side, height: side })
      for (let at = 0; at < pixels.length; at += 4) {
        for (let channel = 0; channel < 3; channel++) sums[channel] += pixels[at + channel]
        pixelsSeen++
      }
    }
  }
  return sums.map((sum) => sum / pixelsSeen)
}

it.each([
  ['nearBy', 1.5, [0, 1]],
  ['fromAfar', 0.3, [1]],
] as const)(
  'knows how bright a swatch of thread looks %s: where the light was changed, these figures take the place of the old',
  (seen, scale, rows) => {
    const shown: number[] = []
    for (let i = 0; i < SENT_BACK.length; i += 3) {
      shown.push(...meanOfSwatch(SENT_BACK.slice(i, i + 3), scale, rows))
    }
    shown.forEach((value, i) => {
      expect(Math.abs(value - SHOWN[seen][i]), shown.map((each) => each.toFixed(1)).join(', ')).toBeLessThan(
        1,
      )
    })
  },
)
