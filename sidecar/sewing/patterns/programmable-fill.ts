// A closed fill whose needle points draw a pattern: where rows break at the same places, the cloth of thread shows a line.
import type { PATTERNS } from '../../../src/shared/document/settings/sew-types'
import type { Body } from '../body'
import type { RowBreaks } from '../rows/back-and-forth'
import { coverRows } from '../rows/cover-rows'
import { fillDirection, sewFill, sewTatami } from '../rows/fill'
import { patternMiddle } from './pattern-middle'

/** Tells the needle points of a row at a height, from one place along it on; both are measured from the pattern's middle. */
type DrawnBreaks = (height: number, from: number, to: number) => number[]

const BRICK = 50
const COURSE = 25
const DIAMOND = 40
const TOOTH = 40

/** All numbers k for which `at + k × step` lies between two places, as those places. */
function repeated(step: number, at: number, from: number, to: number): number[] {
  const places: number[] = []
  for (let k = Math.ceil((from - at) / step); at + k * step <= to; k++) places.push(at + k * step)
  return places
}

type DrawnPattern = Exclude<(typeof PATTERNS.fillPatterns)[number], 'standard'>

const patterns: Readonly<Record<DrawnPattern, (pitch: number) => DrawnBreaks>> = {
  /** A wall: joints between the bricks, and a row of short stitches between the courses. */
  brick: (pitch) => (height, from, to) => {
    const course = Math.floor(height / COURSE + 0.5)
    const joint = (course % 2) * (BRICK / 2)
    const mortar = Math.abs(height - (course + 0.5) * COURSE) < pitch / 2
    return repeated(mortar ? BRICK / 4 : BRICK, joint, from, to)
  },
  diamond: () => (height, from, to) =>
    [...repeated(DIAMOND, height, from, to), ...repeated(DIAMOND, -height, from, to)].sort((a, b) => a - b),
  /** Squares that lack two opposite corners, staggered: short stitches in them, long ones between. */
  houndstooth: () => (height, from, to) => {
    const course = Math.floor(height / TOOTH + 0.5)
    const low = height / TOOTH - course + 0.5
    const left = Math.max(0, 0.5 - low) * TOOTH
    const right = Math.min(1, 1.5 - low) * TOOTH
    const shift = (course % 2) * TOOTH - TOOTH / 2
    const figure = [left, ...repeated(TOOTH / 4, 0, left + NEAREST, right - NEAREST), right]
    return repeated(2 * TOOTH, shift, from - TOOTH, to + TOOTH).flatMap((at) =>
      figure.map((place) => at + place),
    )
  },
}

/** Needle points keep this far from each other and from the ends of their row. */
const NEAREST = 8

export function sewProgrammableFill(body: Body): void {
  const { settings } = body
  const pattern = patterns[settings.patternId as DrawnPattern]?.(settings.pitch)
  if (!pattern) {
    sewFill(body)
    return
  }
  const direction = fillDirection(body)
  const cover = coverRows(body, direction)
  const middle = patternMiddle(body.region, direction)
  const breaks: RowBreaks = (row, from, to, into) => {
    let count = 0
    let last = from
    for (const place of pattern(cover.rows.v[row] - middle.v, from - middle.u, to - middle.u)) {
      const at = place + middle.u
      if (at < last + NEAREST || at > to - NEAREST) continue
      into[count++] = at
      last = at
    }
    return count
  }
  sewTatami(body, cover, undefined, breaks)
}
