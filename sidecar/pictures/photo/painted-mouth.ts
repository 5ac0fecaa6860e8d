// Lips are one form in their own red, and teeth one light area.
import type { Point } from '../../../src/shared/geometry/point'
import { blurred } from './blurred'
import { filled } from './extremes'
import { between } from './face-colours'
import { type FaceView, mean, quantile, toneOf } from './face-view'
import { teethForm } from './teeth-form'

/** How much redder than skin lips are painted, against their reddest parts. More would look like lipstick. */
const REDDER = 0.95
/** Shares of lightness by which lips are redder than skin: up to the first they can't be told from it, and aren't painted. */
const RED = [0.02, 0.045]
/** Nor are they when it is as red round them: so much in comparison. */
const RED_ROUND = [0.5, 0.9]
/** What has so much of their red is painted with them, and what has so much is lips for sure. */
const ALIKE = [0.3, 0.7]
const SURE = [0.4, 0.8]
/**
 * Lips are at least so many steps darker than skin, come nearer to it by such a share, and lose so much of their shades. What is
 * darker still lies between them.
 */
const DARKER = 8
const SOFTER = 0.2
const ONE_FORM = 0.5
const BETWEEN_LIPS = [10, 22]

export interface PaintedLips {
  readonly lips: Float32Array
  /** With what lies between and beside them. */
  readonly mouth: Float32Array
}

/** `skin` tells how much of each place is skin in the usual light, and `teeth` how much is teeth. Null when lips can't be told from it. */
export function paintLips(
  view: FaceView,
  skin: Float32Array,
  teeth: Float32Array | null,
): PaintedLips | null {
  const { L, a, b, lips, width, height } = view
  const [red, yellow] = [a, b].map((plane) => blurred(toneOf(plane, view), width, height, 1, 1))
  const usual = mean(red, skin)
  const redder = red.map((tone) => tone - usual)
  const own = quantile(redder, lips, 0.75)
  const round = mean(
    redder,
    lips.map((share) => (share < 1 ? share : 0)),
  )
  const told = between(own, RED[0], RED[1]) * between(round / own, RED_ROUND[1], RED_ROUND[0])
  if (!(told > 0)) return null
  const shares = lips.map(
    (share, at) => told * share * (1 - (teeth?.[at] ?? 0)) * between(redder[at] / own, ALIKE[0], ALIKE[1]),
  )
  const dark = mean(L, shares)
  const lightness = Math.min(dark + SOFTER * Math.max(0, mean(L, skin) - dark), mean(L, skin) - DARKER)
  const yellowness = mean(yellow, shares)
  const sure = shares.map((share, at) => {
    const isLip = between(lightness - L[at], BETWEEN_LIPS[1], BETWEEN_LIPS[0])
    L[at] += ONE_FORM * share * isLip * (lightness - L[at])
    a[at] += share * (Math.max(red[at], usual + REDDER * own) * (L[at] + 16) - a[at])
    b[at] += share * (yellowness * (L[at] + 16) - b[at])
    return share * isLip * between(redder[at] / own, SURE[0], SURE[1])
  })
  return { lips: sure, mouth: lips.map((share) => told * share) }
}

/**
 * A mouth shows teeth when the lips are so far apart, in sizes of a face, and something is so much lighter and less red than they. Its
 * red is at most such a share of theirs: lips that shine are as red as the others.
 */
const OPEN = 0.085
const UNLIKE_LIPS = 8
const LESS_RED = 0.7
/** Teeth are so much lighter than skin, up to white; without colours, lips may be taken for them. */
const WHITER = 15
const WHITE = 94
/** A few spots, in squares of a face's size, are no teeth that thread can show. */
const FEW = 0.015
/** Half as wide as what is seen between teeth, and how much of it and of their colour goes. */
const GAP = 0.04
const CLEAN = 0.75
const COLOURLESS = 0.35
/** On the way from lips to the lightest place, teeth begin and are whole. */
const TOOTH = [0.4, 0.65]
/** In the corners they lie in the shade: lightness tells less than colour in the same light. What is so much darker than lips lies behind. */
const SHADE = 0.4
const SAME_LIGHT = 80
const BEHIND = 10
/** Photos in which skin has less red have no colours. */
const GREY = 0.03

/** Answers how much of each place is teeth; null when there are none. */
export function paintTeeth(view: FaceView, skin: Float32Array): Float32Array | null {
  const { L, a, b, lips, mouth, open, width, height, reach } = view
  if (open < OPEN) return null
  const withoutGaps = filled(L, width, height, [reach(GAP), reach(GAP)])
  const own = quantile(withoutGaps, mouth, 0.85)
  const hasColours = mean(a, skin) / (mean(L, skin) + 16) >= GREY
  const light = hasColours ? Math.max(own, Math.min(WHITE, mean(L, skin) + WHITER)) : own
  const lightest = mouth.map((share, at) => (withoutGaps[at] >= own ? share : 0))
  const round = lips.map((share, at) => share * (1 - mouth[at]))
  const planes = [
    withoutGaps.map((value) => SHADE * value),
    ...[a, b].map((plane) => toneOf(plane, view).map((tone) => SAME_LIGHT * tone)),
  ]
  const lip = planes.map((plane) => mean(plane, round))
  const way = planes.map((plane, i) => mean(plane, lightest) - lip[i])
  if (way[0] - way[1] < UNLIKE_LIPS) return null
  if (hasColours && lip[1] + way[1] > LESS_RED * lip[1]) return null
  const length = Math.hypot(...way)
  const lipLight = mean(L, round)
  const inFront = withoutGaps.map((value) => between(value, lipLight - BEHIND, lipLight))
  const seen = mouth.map((share, at) => {
    if (share === 0) return 0
    const along = planes.reduce((sum, plane, i) => sum + way[i] * (plane[at] - lip[i]), 0) / length ** 2
    return share * inFront[at] * between(along, TOOTH[0], TOOTH[1])
  })
  const shareAt = (values: Float32Array) => (place: Point) =>
    values[Math.round(place.y) * width + Math.round(place.x)] ?? 0
  const form = teethForm(view.mouthMarks, shareAt(seen), shareAt(inFront))
  if (!form) return null
  const teeth = mouth.map((_, at) => form({ x: at % width, y: Math.floor(at / width) }))
  if (teeth.reduce((sum, tooth) => sum + tooth, 0) < FEW * reach(1) ** 2) return null
  teeth.forEach((tooth, at) => {
    L[at] += CLEAN * tooth * (light - L[at])
    a[at] *= 1 - COLOURLESS * tooth
    b[at] *= 1 - COLOURLESS * tooth
  })
  return teeth
}
