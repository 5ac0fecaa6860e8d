// What dragons are put together from. They look to the right; grown up they are some 130 long.
import { vectorAngle } from '../../shared/geometry/angle'
import { type Point, pointBetween } from '../../shared/geometry/point'
import { vectorBetween } from '../../shared/geometry/vector'
import { corner, dot, fused, k, limb, type Node, type Piece, slot, stroke, taper, thorn } from '../drawing'
import { placeOn, pointOff } from '../drawing/words/ways'

const BROW = k`-7 -7, -1 -9.6, 5 -11.4, 10 -12.4 c, 13 -8.6, 18 -6.4, 23 -7, 28 -8.6, 32 -5.6, 32.6 -1`
const JAWS = k`${BROW}, 31.6 4.6 c, 28 1.4, 21 1.2, 14 2.4 c, 20 5.4, 27 7.6 c, 25.4 11, 18 11.4, 10 11.4,
  5 15 c, 1 10, -7 8`
const GAPING_JAWS = k`${BROW}, 31.6 5 c, 28.4 1.6, 25 1.4 c, 23.4 6 c, 20.6 1.6, 12 2 c, 15.4 8, 20 10.6 c,
  22 7.4 c, 23.4 11.6, 27 13.6 c, 25 18, 18 17.6, 10 14, 5 17 c, 0 11.4, -7 8`

interface HeadOptions {
  readonly scale?: number
  readonly roars?: true
  readonly horn?: false
}

/** A head by the place where the neck meets the skull. Its eye and nostril are holes. */
export function dragonHead(x: number, y: number, degrees = 0, options: HeadOptions = {}): Piece {
  const { scale = 1, roars, horn = true } = options
  const skull = roars ? GAPING_JAWS : JAWS
  const horns = [
    stroke(taper(7, 3.8), k`4 -8, -5 -13, -16 -14.6, -25 -11.6`, 'round'),
    stroke(taper(6, 3.8), k`7 -9, 1 -18, -9 -25`, 'round'),
  ]
  return (horn ? fused(skull, horns) : skull)
    .holed(dot(11.4, -4.8, 2.5, 2, 20), scale > 1.6 ? [dot(27.6, -4, 1.4, 1, 30)] : [])
    .at(x, y, degrees, scale)
}

/** Between layers, so that it stays open when a dragon is sewn small. */
export const APART = { gap: 3.2 }

/** Pieces joined with a head, whose eye stays open. */
export const creature = (head: Piece, ...pieces: readonly (Piece | readonly Piece[])[]): Piece =>
  fused(head.whole(), ...pieces).holed(head.holes)

/** A wing of skin by its root, its wrist, the tips of its fingers and the end of its root. */
export function batWing(way: Iterable<Node>, sag = 0.36): Piece {
  const [root, wrist, ...rest] = way
  const end = rest[rest.length - 1]
  const tips = rest.slice(0, -1)
  const skin = rest.slice(1).map((next, i) => {
    const middle = pointBetween(tips[i], next, 0.5)
    return pointBetween(middle, wrist, i === tips.length - 1 ? sag / 2 : sag)
  })
  const arm = pointBetween(root, wrist, 0.5)
  const lead = pointBetween(wrist, tips[0], 0.5)
  return k`${[corner(root), arm, corner(wrist), lead]}, ${tips.flatMap((tip, i) => [corner(tip), skin[i]])},
    ${[corner(end)]}`.holed(
    tips.slice(1).map((tip) => slot([pointBetween(wrist, tip, 0.2), pointBetween(wrist, tip, 0.72)], 3.4)),
  )
}

/** Spines along a way, on its left; they lean back. */
export const spines = (way: Piece, count: number, height: number, { lean = 0.6, foot = 7 } = {}): Piece[] =>
  Array.from({ length: count }, (_, i) => {
    const { point, ahead, out } = placeOn(way.nodes, (i + 0.5) / count)
    return thorn(
      pointOff(pointOff(point, out, height), ahead, -lean * height),
      pointOff(point, out, -2),
      foot,
    )
  })

const SPADE = k`-3 -2.2 c, 1 -9 c, 10 -5.4, 18 0 c, 10 5.4, 1 9 c, -3 2.2 c`

/** The point of a tail, at the end of its way. */
export function spade(way: Iterable<Point>, scale = 1): Piece {
  const line = [...way]
  const end = line[line.length - 1]
  return SPADE.at(end.x, end.y, vectorAngle(vectorBetween(line[line.length - 2], end)), scale)
}

const FOOT = k`-4 -10, -5 -5, -11 0 c, 0 -1.6 c, 6 0 c, 9 -2.4 c, 20 0 c, 13 -6, 4 -10`

/** A leg that stands: by its hip, its joints and its ankle, which is some 8 above the ground. */
export function clawedLeg(way: Piece, widths: readonly number[], ground = 0): Piece[] {
  const { x } = way.nodes[way.nodes.length - 1]
  return [limb(way, widths), FOOT.at(x, ground)]
}

/** Three claws at the end of a leg that is held up. */
export const claws = (x: number, y: number, degrees: number): Piece[] =>
  [-38, 0, 38].map((spread) => stroke(taper(6, 4.4), k`-1 0, 10 0`).at(x, y, degrees + spread))
