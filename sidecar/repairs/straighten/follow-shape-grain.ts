/*
 * Turns the rows of filled areas along the bend of the area, by giving each one a guide made from
 * its own middle line. The repair narrows the targets to fills and asks grainOf about each, which
 * answers with either a guide or a reason for having none. The answers with a guide become
 * changes. A fill's own reason is shown only when it was the single fill among the targets;
 * several fills without a guide share one general message.
 */
import type { Shape } from '../../../src/shared/document/shape'
import { turnAngle } from '../../../src/shared/geometry/angle'
import { boxCentre, pointsBox } from '../../../src/shared/geometry/box'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { polylineSimplified } from '../../../src/shared/geometry/polyline-simplified'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import type { QuotedText } from '../../../src/shared/localisation'
import { median } from '../../../src/shared/median'
import { bodyOf } from '../../../src/shared/sewing/body-kind'
import type { Repair } from '../repair'
import { applied, leftNote, refused, say } from '../say'
import { evenLine, smoothedLine } from '../smoothing'
import { areaStroke } from '../stroke'

/** A shape that is shorter, in widths, has no length to follow. */
const LONG = 1.5
/** What a column leaves bare, and where it is much narrower than elsewhere, is no stroke. */
const BARE = 0.05
/**
 * Stations under half the median width count as narrow, and more than a fifth of them rules the
 * area out. At a median of 4 mm, those are the stations under 2 mm.
 */
const UNEVEN = 0.5
const MOST_NARROW = 0.2
const LEAST_SWING_DEG = 20
/** A bend with a smaller radius, in widths, folds the rows over one another. */
const TIGHTEST = 0.5
/** Steps along the guide, and how far it may cut its corners, in document units. */
const STEP = 10
const ON_MIDDLE = 0.5

type Grain =
  | { readonly guide: readonly Point[]; readonly swing: number; readonly lengthMm: number }
  | { readonly refusal: QuotedText }

/** The rows of a bent fill follow its bend. */
export const followShapeGrain: Repair = ({ targets }) => {
  if (targets.length === 1 && targets[0].knockdown) return refused(say('knockdownMeshGrain'))
  const fills = targets.filter((shape) => bodyOf(shape) === 'fill')
  if (!fills.length) {
    const isRegion = targets.some(({ type, manualStitches }) => !manualStitches && !type.endsWith('Pattern'))
    return refused(say(isRegion ? 'onlyFillFollowsGuide' : 'selectFillForGrain'))
  }
  const grains = fills.map((shape) => ({ shape, grain: grainOf(shape) }))
  const found = grains.flatMap(({ shape, grain }) => ('guide' in grain ? { shape, ...grain } : []))
  if (!found.length) {
    const [{ grain }] = grains
    return refused(grains.length === 1 && 'refusal' in grain ? grain.refusal : say('noCurvingCentreline'))
  }
  const swings = found.map(({ swing }) => Math.round(swing))
  return applied(
    found.map(({ shape, guide }) => ({ kind: 'angleGuides', shapeId: shape.id, angleGuides: [guide] })),
    found.length === 1
      ? say('grainFollowsShape', { deg: swings[0], mm: Math.round(found[0].lengthMm) })
      : say('fillsFollowShapes', { count: found.length, lo: Math.min(...swings), hi: Math.max(...swings) }),
    leftNote(targets.length - found.length),
  )
}

function grainOf(shape: Shape): Grain {
  if (shape.angleGuides?.length) return { refusal: say('alreadyFollowsGuide') }
  if (shape.holes?.length) return { refusal: say('fillIsRing') }
  const stroke = areaStroke(shape)
  if (!stroke) return { refusal: say('noCurvingCentreline') }
  const { lengthMm, widthsMm } = stroke
  const width = median(widthsMm)
  const narrow = widthsMm.filter((one) => one < UNEVEN * width).length
  if (stroke.bare > BARE || narrow > MOST_NARROW * widthsMm.length)
    return { refusal: say('noCurvingCentreline') }
  if (lengthMm < LONG * width) return { refusal: say('fillHasNoLength') }

  const even = evenLine(stroke.middle, false, STEP)
  // Both the smoothing reach and the trimmed ends are half the median width, so they grow with the
  // fill.
  const middle = withoutEnds(smoothedLine(even, false, (width * UNITS_PER_MM) / 2), width / 2)
  // The turn at index i belongs to the point middle[i + 1], hence the offset when the place is
  // looked up below.
  const turns = middle.slice(1, -1).map((point, i) => turnAngle(middle[i], point, middle[i + 2]))
  // The swing is the whole range of headings, with the start at 0. Turns of +30 and then -60 give
  // headings 30 and -30, so a swing of 60.
  let [heading, least, most] = [0, 0, 0]
  for (const turn of turns) {
    heading += turn
    least = Math.min(least, heading)
    most = Math.max(most, heading)
  }
  const swing = most - least
  if (swing < LEAST_SWING_DEG) return { refusal: say('grainAlreadyStraight', { deg: Math.round(swing) }) }
  // A line without inner points has a swing of 0 and has returned by now, so there is a turn here
  // and the sharpest one is not zero.
  const tightest = turns.reduce((best, turn, i) => (Math.abs(turn) > Math.abs(turns[best]) ? i : best), 0)
  // Arc length divided by the angle in radians. A step of 1 mm that turns 10 degrees has a radius
  // of about 5.7 mm, too tight for a fill 12 mm wide, which needs 6.
  const radius = (lengthMm / (middle.length - 1)) * (180 / Math.PI / Math.abs(turns[tightest]))
  if (radius < TIGHTEST * width) {
    return {
      refusal: say('fillBendsTooTightly', {
        where: say(`clauses.sides.${sideOf(shape, middle[tightest + 1])}`),
      }),
    }
  }
  return { guide: polylineSimplified(middle, ON_MIDDLE), swing, lengthMm }
}

/** At its ends the middle line turns to the corners of the shape: there it goes straight on instead. */
function withoutEnds(line: readonly Point[], endMm: number): Point[] {
  const cut = Math.max(1, Math.round((endMm * UNITS_PER_MM) / STEP))
  const inner = line.slice(cut, -cut)
  // With fewer than 4 points left there is no reliable direction to go on in, so the line stays
  // whole.
  if (inner.length < 4) return [...line]
  const onward = (from: Point, to: Point, way: number) => {
    const length = pointDistance(from, to) || 1
    return { x: to.x + ((to.x - from.x) / length) * way, y: to.y + ((to.y - from.y) / length) * way }
  }
  const last = inner.length - 1
  // As much length as was cut off is put back as one straight piece at each end.
  const way = cut * pointDistance(inner[0], inner[1])
  return [onward(inner[2], inner[0], way), ...inner, onward(inner[last - 2], inner[last], way)]
}

/** Where in a shape a place lies. */
function sideOf({ points }: Shape, { x, y }: Point): 'left' | 'right' | 'top' | 'bottom' {
  const middle = boxCentre(pointsBox(points)!)
  // The larger offset from the centre of the box decides: 8 to the left and 3 down is left. Equal
  // offsets count as top or bottom.
  if (Math.abs(x - middle.x) > Math.abs(y - middle.y)) return x < middle.x ? 'left' : 'right'
  return y < middle.y ? 'top' : 'bottom'
}
