// People at their everyday life, from the side. Each is posed in a frame of their own: they look to the right and stand on
// the line y = 0, the hip at 0 -49, the shoulder at 1.6 -78, the middle of the head at 3 -91.
//
//   const father = person({ x: -32, arms: [k`2 -75, -8 -63, -10 -50`], hands: [{ to: spot, bend: -3 }] })
//   const child = person({ x: 0, size: 0.62, headSize: 1.12, hands: [{ to: spot }] })
//   group([father, child])
import { turnAngle } from '../../../../shared/geometry/angle'
import { type Point, pointBetween, pointDistance } from '../../../../shared/geometry/point'
import { behind, dot, fused, k, type Node, type Piece, smoothed, stroke } from '../../../drawing'

export const HEAD = k`0 -8, 5 -7, 7.4 -3.6, 7.6 -1, 9.6 1.6 c, 8 2.6, 8.2 4.4, 7 7.4 c, 3 7.8, 0 7, -4 5.5, -6.6 2, -7 -2,
  -4.6 -6.6`

const HAIR = {
  short: [],
  long: [k`-2 -8.4, -7.6 -6.4, -10 -1, -10.6 6, -13 14.6 c, -6 13, -3 7, -2 0`],
  cap: [k`-7.4 -2.4 c, -8 -6, -3 -10.2, 3 -9.6, 6.6 -6.6, 13.4 -5 c, 12.8 -2.6 c, 6 -2.6`],
  bun: [dot(-8, -5, 4.4)],
  pony: [stroke((share) => 4.4 + 2.4 * Math.sin(Math.PI * share), k`-5 -5, -11.4 -4, -14.4 4`)],
}

type Way = Iterable<Node>

interface Hand {
  /** A place in the scene, which two people may share. */
  readonly to: Point
  readonly from?: Point
  /** By how far the elbow stands off, as seen in the scene. */
  readonly bend?: number
}

interface Pose {
  readonly x: number
  readonly y?: number
  readonly size?: number
  readonly looksLeft?: true
  readonly head?: Way
  readonly headSize?: number
  readonly nod?: number
  readonly hair?: keyof typeof HAIR
  /** From the head to the shoulders. */
  readonly neck?: Way
  /** From the hip to the shoulder. */
  readonly torso?: Way
  /** From the hip to the ankle; the foot from its heel to its toes. */
  readonly leg?: Way
  readonly foot?: Way | null
  readonly farLeg?: Way | null
  readonly farFoot?: Way | null
  readonly wearsSkirt?: true
  readonly arms?: readonly Way[]
  readonly farArms?: readonly Way[]
  readonly hands?: readonly Hand[]
}

export interface Person {
  readonly near: readonly Piece[]
  /** What is seen behind the body: a leg with its foot, arms. */
  readonly far: readonly Piece[]
}

const ARM = [5.6, 4.8, 5]

/** The same widths at even steps, whatever the length of the bones. */
const passing = (widths: readonly number[]) => (share: number) => {
  const place = share * (widths.length - 1)
  const before = Math.min(widths.length - 2, Math.floor(place))
  return widths[before] + (widths[before + 1] - widths[before]) * (place - before)
}

/** Bends softly, but for joints that turn by 40 degrees or more. */
export function limb(way: Way, widths: readonly number[] = ARM): Piece {
  const points = [...way]
  const joints = points.flatMap((point, i) => {
    const isEnd = i === 0 || i === points.length - 1
    return isEnd || Math.abs(turnAngle(points[i - 1], point, points[i + 1])) >= 40 ? [i] : []
  })
  const bones = joints
    .slice(1)
    .map((end, i) => stroke(passing(widths.slice(joints[i], end + 1)), points.slice(joints[i], end + 1)))
  return fused(bones)
}

/** A shoe with a flat sole, from its heel to its toes. */
function shoe(way: Way): Piece {
  const [heel, toes] = way
  const length = pointDistance(heel, toes)
  return k`-3 2.8 c, -3.2 -1, -1 -3.4, 3 -3, ${length} -1.4, ${length + 3} 0.4, ${length + 3.2} 2.8 c`.at(
    heel.x,
    heel.y,
    (Math.atan2(toes.y - heel.y, toes.x - heel.x) * 180) / Math.PI,
  )
}

export function person({
  x,
  y = 0,
  size = 1,
  looksLeft,
  head = k`3 -91`,
  headSize = 0.9,
  nod = 0,
  hair = 'short',
  neck = k`1.6 -85, 1.6 -76`,
  torso = k`0 -49, 0.6 -63, 1.6 -78`,
  leg = k`1 -49, 7 -27, 11 -5`,
  foot = k`9.6 -2.8, 19 -2.8`,
  farLeg = k`-1 -49, -5 -27, -11 -6`,
  farFoot = k`-13 -4.4, -5 -2.6`,
  wearsSkirt,
  arms = [],
  farArms = [],
  hands = [],
}: Pose): Person {
  const posed = (piece: Piece) => (looksLeft ? piece.mirrored() : piece).at(x, y, 0, size)
  const [middle] = head
  const back = [...torso]
  const [hip, shoulder] = [back[0], back[back.length - 1]]
  const legs = [...leg].slice(1)
  const build = back.map((_, i) => 11.4 + (1.8 * i) / (back.length - 1))
  const waist = pointBetween(hip, shoulder, 0.42)
  const skirt = k`${waist.x - 5.6} ${waist.y} c, ${waist.x + 6.6} ${waist.y} c, ${hip.x + 13} ${hip.y + 23} c,
    ${hip.x - 11} ${hip.y + 23} c`
  const reaching = ({ to, from = { x: 2, y: -75 }, bend = 0 }: Hand): Piece => {
    const facing = looksLeft ? -1 : 1
    const hand = { x: (facing * (to.x - x)) / size, y: (to.y - y) / size }
    if (!bend) return limb([from, hand], [5.6, 5])
    const share = (facing * bend) / size / pointDistance(from, hand)
    const elbow = pointBetween(from, hand, 0.5)
    return limb([
      from,
      { x: elbow.x - share * (hand.y - from.y), y: elbow.y + share * (hand.x - from.x) },
      hand,
    ])
  }
  const near = [
    ...[HEAD, ...HAIR[hair]].map((piece) => piece.at(middle.x, middle.y, nod, headSize)),
    stroke(5.2, neck),
    limb(
      [...back.toReversed(), ...legs],
      [...build.toReversed(), 7.6, 5.6].slice(0, back.length + legs.length),
    ),
    wearsSkirt ? [skirt] : [],
    foot ? [shoe(foot)] : [],
    arms.map((way) => limb(way)),
    hands.map(reaching),
  ].flat()
  const far = [
    farLeg ? [fused(limb(farLeg, [10, 7.4, 5.4]), farFoot ? [shoe(farFoot)] : [])] : [],
    farArms.map((way) => limb(way)),
  ].flat()
  return { near: near.map(posed), far: far.map(posed) }
}

/** People who touch, and what they hold, as one body. */
export const bodyOf = (people: readonly Person[], ...held: readonly Piece[]): Piece =>
  smoothed(
    fused(
      people.flatMap(({ near }) => near),
      held,
    ),
    1,
  )

/** The same, with the limbs that are seen behind it. */
export function group(people: readonly Person[], ...held: readonly Piece[]): Piece[] {
  const body = bodyOf(people, ...held)
  return [
    body,
    ...people.flatMap(({ far }) =>
      far.flatMap((piece) => behind(piece, [body], { gap: 2.7, opening: 0.9, least: 24 })),
    ),
  ]
}

/** Upright, the feet together. */
export const STANDING = {
  leg: k`1 -49, 4 -27, 6 -5`,
  foot: k`4.6 -2.8, 14 -2.8`,
  farLeg: k`-1 -49, -6 -27, -8.4 -6`,
  farFoot: k`-10 -2.8, -2 -2.8`,
}

/** On a seat of that height, the feet on the ground. */
export const seated = (seat = 30) => ({
  y: 49 - seat - 4,
  leg: k`1 -49, 20 -50, 22 -19`,
  foot: k`21 -17.8, 30 -17.8`,
  farLeg: null,
})
