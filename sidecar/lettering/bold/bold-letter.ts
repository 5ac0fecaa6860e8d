// One letter with strokes of a thickness of its own, as large initials need them.
import { type Point, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { regionsGrown } from '../../../src/shared/geometry/regions/offset'
import { type Region, regionArea, regionRings } from '../../../src/shared/geometry/regions/region'
import { ringLength } from '../../../src/shared/geometry/ring'
import type { Stroke } from '../../strokes/stroke'
import type { Letter } from '../letter'
import { hasLostGaps, hasNarrowGaps } from './narrow-gaps'

interface BoldLetter {
  outline: Region[]
  /** Thinner than asked where gaps needed the room. */
  thickness: number
  crowded: boolean
}

/** Strokes are never drawn thinner than this share of what was asked, and not even so thin when that opens no gaps. */
const THINNEST = 0.5
const COMPROMISE = 0.75
/** Where the face draws bolder strokes than are asked for, its thin ones are left so thick, as a share of that. */
const HAIRLINE = 0.65
const TRIES = 6

/**
 * All lengths in document units, `scale` of them a unit of the letter. `stroke` is how wide the face draws its strokes, in
 * units: every initial of a face grows by the same, but for those that are drawn thinner than the others, as an M may be.
 */
export function boldLetter(
  letter: Letter,
  stroke: number,
  scale: number,
  thickness: number,
  leastGap: number,
): BoldLetter {
  const sized = (points: readonly Point[]) => points.map(({ x, y }) => ({ x: x * scale, y: y * scale }))
  const outline = letter.outline.map(({ points, holes }) => ({
    points: sized(points),
    holes: holes.map(sized),
  }))
  const { thickest, thinnest } = usualWidths(letter)
  const natural = Math.min(stroke, thickest) * scale || thickness
  // thin strokes grow by as much as thick ones, so that the letter keeps its look; but they lose no more than they can spare
  const drawn = (thickness: number) => {
    const spare = Math.max(0, thinnest * scale - HAIRLINE * thickness)
    return regionsGrown(outline, Math.max(thickness - natural, -spare) / 2)
  }

  const isTooBold = (bold: readonly Region[]) => hasLostGaps(outline, bold) || hasNarrowGaps(bold, leastGap)

  let bold = drawn(thickness)
  if (!isTooBold(bold)) return { outline: bold, thickness, crowded: false }
  // the thickest strokes that leave the gaps open
  let fits: BoldLetter | null = null
  // a letter that the face draws finer than the others may stay so
  let [low, high] = [THINNEST * thickness - Math.max(0, stroke * scale - natural), thickness]
  for (let i = 0; i < TRIES; i++) {
    const tried = i === 0 ? low : (low + high) / 2
    bold = drawn(tried)
    if (!isTooBold(bold)) {
      fits = { outline: bold, thickness: tried, crowded: false }
      low = tried
    } else if (i === 0) break
    else high = tried
  }
  if (fits) return fits
  const compromise = Math.min(thickness, Math.max(COMPROMISE * thickness, natural))
  return { outline: drawn(compromise), thickness: compromise, crowded: true }
}

/** A stroke with less than this share of the length of all strokes doesn't tell how bold a letter is. */
const COUNTS = 0.2

/** How wide its thickest stroke is, and its thinnest. */
function usualWidths({ strokes }: Letter): { thickest: number; thinnest: number } {
  const found = strokes.map((stroke) => {
    const steps = stepsOf(stroke)
    return { width: widthOver(steps, 0.5), length: steps.reduce((sum, { length }) => sum + length, 0) }
  })
  const whole = found.reduce((sum, { length }) => sum + length, 0)
  const widths = found.flatMap(({ width, length }) => (length >= COUNTS * whole ? width : []))
  if (widths.length === 0) return { thickest: Number.POSITIVE_INFINITY, thinnest: Number.POSITIVE_INFINITY }
  return { thickest: Math.max(...widths), thinnest: Math.min(...widths) }
}

/** A stroke is as wide as half of its length; where it is wider than that by so much, it runs out into a serif. */
const SERIF = 1.3

/** The width of the thicker strokes: three fifths of their length are no wider, without the serifs. */
export function strokeWidth({ strokes, outline }: Letter): number {
  if (strokes.length === 0) {
    const edge = outline.flatMap(regionRings).reduce((sum, ring) => sum + ringLength(ring), 0)
    return edge > 0 ? (2 * outline.reduce((sum, region) => sum + regionArea(region), 0)) / edge : 0
  }
  const steps = strokes.flatMap((stroke) => {
    const own = stepsOf(stroke)
    const usual = widthOver(own, 0.5)
    return own.filter(({ width }) => width <= SERIF * usual)
  })
  return widthOver(steps, 0.6)
}

const stepsOf = ({ railA, railB }: Stroke) =>
  railA.slice(1).map((point, i) => ({
    width: (pointDistance(railA[i], railB[i]) + pointDistance(point, railB[i + 1])) / 2,
    length: pointDistance(pointMiddle(railA[i], railB[i]), pointMiddle(point, railB[i + 1])),
  }))

/** The width that this share of the way doesn't exceed. */
function widthOver(steps: readonly { width: number; length: number }[], share: number): number {
  const whole = steps.reduce((sum, { length }) => sum + length, 0)
  let walked = 0
  for (const { width, length } of steps.toSorted((a, b) => a.width - b.width)) {
    walked += length
    if (walked >= share * whole) return width
  }
  return 0
}
