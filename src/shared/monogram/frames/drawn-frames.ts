// Frames that are pictures of something: a heart and a speech bubble.
import { radians } from '../../geometry/angle'
import { heartSpot } from '../../geometry/figures'
import { type Point, pointBetween } from '../../geometry/point'
import { polylineLength, polylineResampled } from '../../geometry/polyline'
import { ellipseLength } from './round-frames'

/** The length of a step, in a drawing 32 wide. */
const HEART_STEP = 0.3

/** Both halves begin or end in the notch and in the tip, so that these stay sharp. */
export function heartRing(): Point[] {
  const half = Array.from({ length: 1201 }, (_, i) => heartSpot((180 * i) / 1200))
  const right = polylineResampled(half, Math.round(polylineLength(half) / HEART_STEP) + 1)
  const left = right.slice(1, -1).reverse()
  return [...right, ...left.map(({ x, y }) => ({ x: -x, y }))]
}

export const BUBBLE_CENTRE: Point = { x: 0, y: -8 }
const BUBBLE = { a: 56, b: 40, gapFrom: 42, gapTo: 68, tip: { x: 40, y: 52 } }

/** An ellipse with a bent tail at its lower right. */
export function bubbleRing(): Point[] {
  const { a, b, gapFrom, gapTo, tip } = BUBBLE
  const span = 360 - (gapTo - gapFrom)
  const count = Math.ceil((ellipseLength(a, b) * span) / 360)
  const body = Array.from({ length: count + 1 }, (_, i) => {
    const angle = radians(gapTo + (span * i) / count)
    return { x: BUBBLE_CENTRE.x + a * Math.cos(angle), y: BUBBLE_CENTRE.y + b * Math.sin(angle) }
  })
  return [...body, ...bowed(body.at(-1)!, tip, -2), tip, ...bowed(tip, body[0], -3)]
}

/** The inner points of a line that is bent sideways. */
const bowed = (from: Point, to: Point, bow: number): Point[] =>
  Array.from({ length: 11 }, (_, i) => {
    const share = (i + 1) / 12
    const { x, y } = pointBetween(from, to, share)
    return { x: x + bow * Math.sin(Math.PI * share), y }
  })
