// Teeth are drawn as one light form: as wide as they are seen, with smooth edges, and ending before the corners of the mouth.
import type { Point } from '../../../src/shared/geometry/point'
import { median } from '../../../src/shared/repairs/shape-measures'
import { type MouthFrame, mouthFrame } from './mouth-frame'

/** Lengths along the mouth at which teeth are looked for, and how many to either side smooth their edges. */
const COLUMNS = 60
const SMOOTH = 9
/** Corners lie in the shade: teeth end such a share of the mouth's width before them. */
const CORNER = 0.07
/** How far beyond the marks they may be seen, in widths of the mouth: marks may be a little off. */
const BEYOND = 0.08
/** Upper and lower ones that are so near, in widths of the mouth, are one form. */
const ALMOST_MEET = 0.05
const SEEN = 0.5
/** In pixels. */
const STEP = 0.5

/** How much of a place is what is asked for. */
type Share = (place: Point) => number
/** Shares of the way between the lips. */
type Edges = readonly [upper: number, lower: number]

/**
 * `marks` go round the inside of a mouth, in pixels. Beside the `teeth` that are seen, they go on as far as it `isLight`. Null when
 * there are none.
 */
export function teethForm(marks: readonly Point[], teeth: Share, isLight: Share): Share | null {
  const frame = mouthFrame(marks)
  const { width, inside, outside } = frame
  const columns = Array.from(
    { length: COLUMNS },
    (_, i) => (CORNER + ((1 - 2 * CORNER) * (i + 0.5)) / COLUMNS) * width,
  )
  const seen = columns.map((x) => seenEdges(frame, x, teeth))
  const known = [...seen.keys()].filter((i) => seen[i])
  if (!known.length) return null
  const goesOn = (i: number) => {
    const x = columns[i]
    return seen[i] !== null || isLight(outside({ x, y: (frame.upper(x) + frame.lower(x)) / 2 })) >= SEEN
  }
  let [first, last] = [known[0], known[known.length - 1]]
  while (first > 0 && goesOn(first - 1)) first--
  while (last < COLUMNS - 1 && goesOn(last + 1)) last++
  const edges = columns.map((x, i) => {
    const near = known.filter((other) => Math.abs(other - i) <= SMOOTH)
    const beside = near.length > 0 ? near : [i < known[0] ? known[0] : known[known.length - 1]]
    const [upper, lower] = [0, 1].map((edge) => median(beside.map((other) => seen[other]?.[edge] ?? 0)))
    return [heightOf(frame, x, upper), heightOf(frame, x, lower)]
  })
  const smooth = edges.map((_, i) => {
    const near = edges.slice(Math.max(0, i - SMOOTH), i + SMOOTH + 1)
    return [0, 1].map((edge) => near.reduce((sum, one) => sum + one[edge], 0) / near.length)
  })
  return (place) => {
    const { x, y } = inside(place)
    const column = Math.floor(((x / width - CORNER) / (1 - 2 * CORNER)) * COLUMNS)
    if (column < first || column > last) return 0
    const [upper, lower] = smooth[column]
    return Math.max(0, Math.min(1, y - upper + 0.5, lower - y + 0.5))
  }
}

function heightOf({ upper, lower, width }: MouthFrame, x: number, share: number): number {
  return upper(x) + share * (lower(x) - upper(x) + BEYOND * width)
}

/** Of the tallest row of teeth that far along the mouth. */
function seenEdges(frame: MouthFrame, x: number, teeth: Share): Edges | null {
  const { width, upper, lower, outside } = frame
  const beyond = BEYOND * width
  let [longest, first, last] = [null as Edges | null, 0, -Infinity]
  for (let y = upper(x) - beyond; y <= lower(x) + beyond; y += STEP) {
    if (teeth(outside({ x, y })) < SEEN) continue
    if (y - last > ALMOST_MEET * width) first = y
    last = y
    if (!longest || last - first > longest[1] - longest[0]) longest = [first, last]
  }
  if (!longest) return null
  const way = lower(x) - upper(x) + beyond
  return [(longest[0] - upper(x)) / way, (longest[1] - upper(x)) / way]
}
