// A line of lettering fitted between two angles of a circle.
import type { TextArc } from '../document/text-object'
import { angleWithin, degrees, radians } from '../geometry/angle'
import { bentDirection, type CurvedGlyph, gapsBefore, type HeldPair } from './curved-glyph'
import { type GlyphMap, ringsMapped } from './glyph-map'
import { inkedPairs } from './inked-pairs'
import { clearanceRings, exitSegments, LETTER_CLEARANCE_MM } from './letter-clearance'
import { ringSetClearance } from './ring-clearance'
import type { TextLine } from './text-block'
import { isJoined } from './text-plan'

/** By how much every step from one letter to the next may be shortened before letters come too near. */
export function arcSqueezeLimit({ glyphs, shifts }: TextLine, asColumns: boolean): number {
  const rings = glyphs.map((glyph) => clearanceRings(glyph, asColumns))
  const gaps = gapsBefore(glyphs)
  const room = inkedPairs(glyphs, rings)
    .filter(({ join }) => !join?.contact)
    .map(({ left, right, blank, join }) => {
      const joined = isJoined(join)
      const gap = ringSetClearance(
        rings[left],
        rings[right],
        shifts[right] - shifts[left],
        Infinity,
        joined ? exitSegments(glyphs[left], asColumns) : undefined,
      )
      return Math.max(0, gap - (joined ? 0 : LETTER_CLEARANCE_MM + blank)) / (gaps[right] - gaps[left])
    })
  return room.length > 0 ? Math.min(...room) : 0
}

/** On a smaller circle, letters pile up in its middle. */
export const leastRadius = (heightMm: number): number => heightMm / 2

/** The circle of each line: on the outside, later lines lie further in. */
export function lineRadius(
  { radiusMm, side }: TextArc,
  line: number,
  lineStep: number,
  heightMm: number,
): number {
  if (side === 'inside') return radiusMm + line * lineStep
  return Math.max(radiusMm - line * lineStep, Math.min(radiusMm, leastRadius(heightMm)))
}

export interface ArcFit {
  arc: TextArc
  radius: number
  squeezeLimit: number
  mirrored: boolean
  pairs: readonly HeldPair[]
}

/** A wording round a whole circle that was turned has its ends apart by a rounding error. */
const SAME_DEG = 1e-6

/** The step from letter to letter is found to this, in millimetres. */
const STEP_TOLERANCE = 0.02

/** Between the letters of a line as wide as this, with so many steps from one to the next. */
function meanGap(glyphs: readonly CurvedGlyph[], width: number, steps: number): number {
  const inked = glyphs.reduce((sum, { ink }) => sum + (ink ? ink[1] - ink[0] : 0), 0)
  return Math.max(0, width - inked) / Math.max(1, steps)
}

/** The steps between the letters open or close until the wording fills the span, as far as the letters stay clear. */
export function arcLayout(
  glyphs: readonly CurvedGlyph[],
  { arc, radius, squeezeLimit, mirrored, pairs }: ArcFit,
): { maps: GlyphMap[]; overrunDeg: number } {
  const first = glyphs.findIndex(({ ink }) => ink)
  const last = glyphs.findLastIndex(({ ink }) => ink)
  if (first < 0) return { maps: glyphs.map(() => (point) => point), overrunDeg: 0 }
  const isOutside = arc.side === 'outside'
  const sense = isOutside !== mirrored ? 1 : -1
  const between = angleWithin(sense * (arc.endDeg - arc.startDeg))
  const span = Math.min(between, 360 - between) < SAME_DEG ? 360 : between
  const target = radians(span) * radius
  const start = glyphs[first].ink![0] + glyphs[first].shift
  const width = glyphs[last].ink![1] + glyphs[last].shift - start
  const steps = glyphs[last].gapsBefore - glyphs[first].gapsBefore
  // The last letter keeps off the first one, too. Round a whole circle their gap opens like the others, with the blanks at the ends of
  // the line in it.
  const roomAround = 2 * Math.PI * radius - width - meanGap(glyphs, width, steps)
  const endSteps = span === 360 ? glyphs.at(-1)!.gapsBefore - steps + 1 : 0
  const overrunOf = (fit: number) => width + fit * steps - target

  const letterWidth = width / glyphs.length

  const mapsFor = (fit: number) =>
    glyphs.map(({ ink, shift, gapsBefore, strokes }): GlyphMap => {
      const moved = shift + fit * Math.min(Math.max(0, gapsBefore - glyphs[first].gapsBefore), steps)
      const anchor = (ink ? (ink[0] + ink[1]) / 2 : 0) + moved
      const placeAt = (along: number) => {
        const angle = radians(arc.startDeg) + (sense * (along - start - overrunOf(fit) / 2)) / radius
        const x0 = arc.centerX + radius * Math.sin(angle)
        const y0 = arc.centerY - radius * Math.cos(angle)
        const turn = isOutside ? angle : angle - Math.PI
        return { x0, y0, direction: { x: Math.cos(turn), y: Math.sin(turn) } }
      }
      const middle = placeAt(anchor)
      if (strokes.length > 0) {
        return ([x, y]) => {
          const { x0, y0, direction } = placeAt(x + moved)
          const upright = bentDirection(direction, middle.direction, { y, strokes, letterWidth })
          return [x0 - y * upright.y, y0 + y * upright.x]
        }
      }
      const { x0, y0, direction } = middle
      return ([x, y]) => {
        const along = mirrored ? anchor - x - moved : x + moved - anchor
        return [x0 + along * direction.x - y * direction.y, y0 + along * direction.y + y * direction.x]
      }
    })
  // Inside a circle, letters lean their heads together.
  const isClear = (fit: number) => {
    const maps = mapsFor(fit)
    const placed = glyphs.map(({ rings }, i) => ringsMapped(rings, maps[i]))
    return pairs.every(
      ({ left, right, target }) => ringSetClearance(placed[left], placed[right], 0, target) >= target - 1e-4,
    )
  }

  const widest = Math.min((target - width) / steps, roomAround / (steps + endSteps))
  let fit = steps > 0 ? Math.max(-squeezeLimit, widest) : 0
  if (steps > 0 && !isClear(fit)) {
    let tooNear = fit
    let step = 0.5
    while (!isClear(fit + step) && step < radius) {
      tooNear = fit + step
      step *= 2
    }
    let clear = fit + step
    while (clear - tooNear > STEP_TOLERANCE) {
      const middle = (tooNear + clear) / 2
      if (isClear(middle)) clear = middle
      else tooNear = middle
    }
    fit = clear
  }
  return { maps: mapsFor(fit), overrunDeg: Math.max(0, degrees(overrunOf(fit) / radius)) }
}
