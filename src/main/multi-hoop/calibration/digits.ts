// Numbers as single strokes, to be sewn as running stitches.
import type { Point } from '../../../shared/geometry/point'
import { MARK_STITCH_UNITS, runAlong } from '../../../shared/multi-hoop/stitches'
import { locked } from './locked-run'

/** Of the height of a digit. */
const WIDTH = 0.6
const GAP = 0.3

type Stroke = readonly (readonly [x: number, y: number])[]

/** Of the 3 and the 5. */
const BOWL: Stroke = [
  [0.6, 0.55],
  [0.6, 0.85],
  [0.45, 1],
  [0.15, 1],
  [0, 0.85],
]

const SIX: Stroke = [
  [0.5, 0],
  [0.2, 0.15],
  [0, 0.5],
  [0, 0.85],
  [0.15, 1],
  [0.45, 1],
  [0.6, 0.85],
  [0.6, 0.6],
  [0.45, 0.45],
  [0.15, 0.45],
  [0, 0.6],
]

/** In a box as high as 1, y downward. */
const DIGITS: readonly Stroke[] = [
  [
    [0.3, 0],
    [0.15, 0],
    [0, 0.15],
    [0, 0.85],
    [0.15, 1],
    [0.45, 1],
    [0.6, 0.85],
    [0.6, 0.15],
    [0.45, 0],
    [0.3, 0],
  ],
  [
    [0.1, 0.2],
    [0.3, 0],
    [0.3, 1],
    [0.1, 1],
    [0.5, 1],
  ],
  [
    [0, 0.15],
    [0.15, 0],
    [0.45, 0],
    [0.6, 0.15],
    [0.6, 0.4],
    [0, 1],
    [0.6, 1],
  ],
  [[0, 0], [0.6, 0], [0.3, 0.4], [0.45, 0.4], ...BOWL],
  [
    [0.45, 1],
    [0.45, 0],
    [0, 0.7],
    [0.6, 0.7],
  ],
  [[0.6, 0], [0, 0], [0, 0.45], [0.45, 0.4], ...BOWL],
  SIX,
  [
    [0, 0],
    [0.6, 0],
    [0.2, 1],
  ],
  [
    [0.3, 0.45],
    [0.05, 0.3],
    [0.05, 0.15],
    [0.2, 0],
    [0.4, 0],
    [0.55, 0.15],
    [0.55, 0.3],
    [0.3, 0.45],
    [0.6, 0.65],
    [0.6, 0.85],
    [0.45, 1],
    [0.15, 1],
    [0, 0.85],
    [0, 0.65],
    [0.3, 0.45],
  ],
  SIX.map(([x, y]) => [WIDTH - x, 1 - y]),
]

/** The needle points of each digit of a number, which stands round a place. */
export function numberStitches(number: number, centre: Point, height: number): (readonly Point[])[] {
  const digits = [...String(number)].map((digit) => DIGITS[Number(digit)])
  const width = digits.length * WIDTH + (digits.length - 1) * GAP
  return digits.map((stroke, i) => {
    const left = centre.x + (i * (WIDTH + GAP) - width / 2) * height
    const top = centre.y - height / 2
    const path = stroke.map(([x, y]) => ({ x: left + x * height, y: top + y * height }))
    return locked(runAlong(path, MARK_STITCH_UNITS))
  })
}
