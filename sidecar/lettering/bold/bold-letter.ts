// One letter with strokes of a thickness of its own, as large initials need them.
import { type Point, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { regionsGrown } from '../../../src/shared/geometry/regions/offset'
import type { Region } from '../../../src/shared/geometry/regions/region'
import type { Letter, Stroke } from '../letter'
import { hasNarrowGaps } from './narrow-gaps'

export interface BoldLetter {
  outline: Region[]
  /** Thinner than asked where gaps needed the room. */
  thickness: number
  crowded: boolean
}

/** Strokes are never drawn thinner than this share of what was asked, and not even so thin when that opens no gaps. */
const THINNEST = 0.5
const COMPROMISE = 0.75
const TRIES = 6

/** All lengths in document units, `scale` of them a unit of the letter. */
export function boldLetter(letter: Letter, scale: number, thickness: number, leastGap: number): BoldLetter {
  const sized = (points: readonly Point[]) => points.map(({ x, y }) => ({ x: x * scale, y: y * scale }))
  const outline = letter.outline.map(({ points, holes }) => ({
    points: sized(points),
    holes: holes.map(sized),
  }))
  const strokes = letter.strokes.map(({ railA, railB }) => ({ railA: sized(railA), railB: sized(railB) }))
  const natural = mainWidth(strokes) || thickness
  // thin strokes grow by as much as thick ones, so that the letter keeps its look
  const drawn = (thickness: number) => regionsGrown(outline, (thickness - natural) / 2)

  let bold = drawn(thickness)
  if (!hasNarrowGaps(bold, leastGap)) return { outline: bold, thickness, crowded: false }
  // the thickest strokes that leave the gaps open
  let fits: BoldLetter | null = null
  let [low, high] = [THINNEST * thickness, thickness]
  for (let i = 0; i < TRIES; i++) {
    const tried = i === 0 ? low : (low + high) / 2
    bold = drawn(tried)
    if (!hasNarrowGaps(bold, leastGap)) {
      fits = { outline: bold, thickness: tried, crowded: false }
      low = tried
    } else if (i === 0) break
    else high = tried
  }
  if (fits) return fits
  const compromise = Math.min(thickness, Math.max(COMPROMISE * thickness, natural))
  return { outline: drawn(compromise), thickness: compromise, crowded: true }
}

type Rails = Pick<Stroke, 'railA' | 'railB'>

/** The width of the thicker strokes: three fifths of their length are no wider, without the serifs. */
function mainWidth(strokes: readonly Rails[]): number {
  const steps = strokes.flatMap(({ railA, railB }) =>
    railA.slice(1).map((point, i) => ({
      width: (pointDistance(railA[i], railB[i]) + pointDistance(point, railB[i + 1])) / 2,
      length: pointDistance(pointMiddle(railA[i], railB[i]), pointMiddle(point, railB[i + 1])),
    })),
  )
  steps.sort((a, b) => a.width - b.width)
  const whole = steps.reduce((sum, { length }) => sum + length, 0)
  let walked = 0
  for (const { width, length } of steps) {
    walked += length
    if (walked >= 0.6 * whole) return width
  }
  return 0
}
