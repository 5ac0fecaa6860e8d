// People at their sport, from jointed limbs. Grown up they stand some 110 high on the line y = 0 and look to the right;
// `.mirrored()` turns them round.
//
//   athlete({
//     trunk: k`4 -84, 0 -56`,
//     head: head(8, -104),
//     far: [leg(k`0 -56, -14 -32, -34 -22, -36 -14`), arm(k`4 -84, 16 -70, 30 -78`)],
//     near: [leg(k`0 -56, 16 -38, 8 -12, 16 -8`), arm(k`2 -84, -14 -74, -8 -58`)],
//   })
import { vectorAngle } from '../../shared/geometry/angle'
import { type Point, pointBetween } from '../../shared/geometry/point'
import { ringArea } from '../../shared/geometry/ring'
import { type Vector, vectorBetween, vectorUnit } from '../../shared/geometry/vector'
import { behind, dot, fused, k, type Node, type Piece, smoothed, stroke, swell, taper } from '../drawing'

const pointOn = ({ x, y }: Point, ahead: Vector, reach: number): Point => ({
  x: x + reach * ahead.x,
  y: y + reach * ahead.y,
})

/** An arm or a leg with what it holds or wears. Where it crosses the body a slot parts them, but for its joint. */
export interface Limb {
  readonly piece: Piece
  readonly joint: Piece
}

/** By shoulder, elbow and hand. What the hand holds is given with it. */
export function arm(way: Iterable<Node>, ...held: readonly Piece[]): Limb {
  const [shoulder, elbow, hand] = way
  const ahead = vectorUnit(vectorBetween(elbow, hand))
  const [wrist, knuckles] = [-1, 3].map((reach) => pointOn(hand, ahead, reach))
  const bones = fused(
    stroke(taper(9, 7.4), [shoulder, elbow]),
    stroke(taper(7.4, 5.4), [elbow, hand]),
    stroke(swell(5.4, 7.6, 5.6), [wrist, knuckles]),
  )
  return { piece: fused(smoothed(bones, 2.4), held), joint: dot(shoulder.x, shoulder.y, 9.4) }
}

/** The same in a short sleeve, whose hem stands off. */
export const sleevedArm = (way: Iterable<Node>, ...held: readonly Piece[]): Limb => {
  const [shoulder, elbow] = way
  return arm(way, stroke(taper(10, 12), [shoulder, pointBetween(shoulder, elbow, 0.62)], 'butt'), ...held)
}

const calf = (share: number) => (share < 0.35 ? 8.8 + 2 * share : 9.5 - 6.2 * (share - 0.35))

/** By hip, knee, ankle and the way the toes point. */
export function leg(way: Iterable<Node>, ...worn: readonly Piece[]): Limb {
  const [hip, knee, ankle, toes] = way
  const bones = fused(
    stroke(taper(14.6, 9.4), [hip, knee]),
    stroke(calf, [knee, ankle]),
    shoe(knee, ankle, toes),
  )
  return { piece: fused(smoothed(bones, 2.4), worn), joint: dot(hip.x, hip.y, 10.4) }
}

/** The same in shorts. */
export const legInShorts = (way: Iterable<Node>, ...worn: readonly Piece[]): Limb => {
  const [hip, knee] = way
  return leg(way, stroke(taper(15, 16.4), [hip, pointBetween(hip, knee, 0.66)], 'butt'), ...worn)
}

const SHOE = k`-3 -3.4 c, 3 -3.4 c, 6 -0.4, 10.6 0.8, 13 3, 12.8 5 c, -4.4 5 c, -4.8 1`

/** About the ankle, its sole away from the knee. */
function shoe(knee: Point, ankle: Point, toes: Point): Piece {
  const ahead = vectorBetween(ankle, toes)
  const up = vectorBetween(ankle, knee)
  const isUpright = ahead.x * up.y - ahead.y * up.x < 0
  return (isUpright ? SHOE : SHOE.flipped()).at(ankle.x, ankle.y, vectorAngle(ahead))
}

const HEAD = k`-5.4 6.6, -7.4 1.6, -6.8 -4, -2.6 -7.8, 2.6 -8, 6 -5.6, 7 -2.6, 7 -0.8, 9.4 2 c, 8.8 3 c, 7.4 3.6,
  7.8 5.2, 6.8 8 c, 3 9.4, -1 9`

/** In profile, about its middle, with what is worn on it. */
export const head = (x: number, y: number, degrees = 0, ...worn: readonly Piece[]): Piece =>
  (worn.length > 0 ? fused(HEAD, ...worn) : HEAD).at(x, y, degrees)

/** What heads wear, about their middle. */
export const PONYTAIL = stroke(swell(3.6, 6.4, 2.4), k`-5 -4, -12 -6, -16 0, -18 8`)
export const TOUSLED = k`-7.6 2 c, -8.6 -4, -7 -9 c, -3.6 -9.2, 0 -11.6 c, 3 -10.4, 8.6 -10.6 c, 7.6 -7, 6.4 -4.4 c,
  0 -3`
export const CAP = k`-7.8 -0.8 c, -8.2 -6, -4 -10.2, 2 -10, 6.4 -7, 7.6 -4.2, 15.4 -2.4 c, 14.8 0 c, 6 -1 c`
export const HELMET = k`-8.6 5 c, -10.4 -1, -8 -8.4, -1.4 -11.4, 6 -9.8, 9.8 -4 c, 9 -1.4 c, 2 -1.4, 0 4 c`

/** From the front, without a face. */
export const faceOn = (x: number, y: number): Piece =>
  k`0 -8.8, 5 -7, 7 -1.6, 5.6 5, 2.6 8.8, -2.6 8.8, -5.6 5, -7 -1.6, -5 -7`.at(x, y)

export interface Pose {
  /** From between the shoulders to the hips; a point between them bends the back. */
  readonly trunk: Iterable<Node>
  /** Seen from the front or from behind. */
  readonly isBroad?: boolean
  readonly head: Piece
  /** Limbs behind the body, then those before it, from the back forwards. */
  readonly far?: readonly Limb[]
  readonly near?: readonly Limb[]
}

const broadBuild = (share: number) =>
  share < 0.12 ? 15 + 80 * share : share < 0.7 ? 24.6 - 13 * (share - 0.12) : 17 + 14 * (share - 0.7)

const build = (share: number) =>
  share < 0.3 ? 16 + 8 * share : share < 0.7 ? 18.4 - 10 * (share - 0.3) : 14.4 + 4 * (share - 0.7)

/** The body, and what of its far limbs is seen apart from it. */
export function athlete({ trunk, isBroad, head, far = [], near = [] }: Pose): Piece[] {
  const way = [...trunk]
  const skull = head.nodes.reduce((sum, { x, y }) => ({ x: sum.x + x, y: sum.y + y }), { x: 0, y: 0 })
  const middle = { x: skull.x / head.nodes.length, y: skull.y / head.nodes.length }
  const neck = stroke(7, [middle, way[0]], 'butt')
  const torso = smoothed(fused(stroke(isBroad ? broadBuild : build, way), neck), 3)
  const body = fused(torso, head, ...far.map(({ piece }) => piece))
  return near.reduce(([front, ...others], limb) => [...inFront(limb, front), ...others], [body])
}

/** Joined at its joint, parted from the body elsewhere. */
function inFront({ piece, joint }: Limb, body: Piece): Piece[] {
  const free = behind(piece, [joint], { gap: 0 })
  const [rest, ...apart] = behind(body, free).sort((a, b) => ringArea(b.nodes) - ringArea(a.nodes))
  return [fused(rest, piece), ...apart]
}
