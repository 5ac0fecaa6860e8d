// Spirals, and what is tied, forged or grown of knotwork.
import { type Point, pointDistance } from '../../../../shared/geometry/point'
import {
  arc,
  around,
  behind,
  both,
  corner,
  disc,
  dot,
  fused,
  half,
  k,
  type Node,
  onTwig,
  type Piece,
  rope,
  slot,
  spot,
  stroke,
  swell,
  windows,
} from '../../../drawing'
import { coil } from '../../../kits/limb-ways'

/** From the middle into a spiral whose eye lies at the right. */
const spiralArm = (eye: number, radii: readonly [number, number], turns: number, lead: Piece): Piece =>
  k`${lead}, ${coil({ x: eye, y: 0, from: -90, turns, radii, steps: Math.round(10 * turns) })}`

/** Thin at the middle and again in the spiral, full as a trumpet between them. */
const trumpet = (share: number): number =>
  3.6 + 7 * Math.sin(Math.PI * Math.min(1, 1.6 * share)) ** 1.5 * (1 - 0.55 * share)

export const trumpetTriskele = () =>
  fused(around(3, stroke(trumpet, spiralArm(24, [16, 4], 1.05, k`0 0, 9 -10`))))

export const doubleSpiral = () => {
  const half = spiralArm(24, [18, 4], 1.25, k`8 -10`)
  return stroke(6.6, k`${half.turned(180).nodes.toReversed()}, ${half}`)
}

/** A disc with soft bumps round its edge. */
const bumped = (count: number, radius: number, height: number): Piece =>
  k`${Array.from({ length: count }, (_, i): Node[] => {
    const [from, step] = [-90 + (360 * i) / count, 360 / count]
    return [
      corner(spot(radius, from)),
      ...[0.25, 0.5, 0.75].map((share, at) =>
        spot(radius + height * (at === 1 ? 1 : 0.7), from + step * share),
      ),
    ]
  }).flat()}`

export const triskeleRing = () => {
  const arms = around(3, stroke(5.4, spiralArm(24, [16, 3.6], 1.15, k`0 0, 10 -9`)))
  return bumped(12, 44, 3.4).holed(windows(disc(38.6, 48), arms, 30))
}

/** Its head looks to the right, its neck is at the origin. */
const SNAKE = k`-4 -2.7 c, 2 -4.6, 8 -6.2, 14 -4.6, 19 -1.6, 19 1.6, 14 4.6, 8 6.2, 2 4.6, -4 2.7 c`

const heading = (nodes: readonly Node[]): number => {
  const [from, to] = [nodes[nodes.length - 4], nodes[nodes.length - 1]]
  return (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI
}

/** A snake in a trefoil knot, its head and its tail on top. */
export const serpentKnot = () => {
  const way = Array.from({ length: 301 }, (_, i) => {
    const turn = 2 * Math.PI * (0.03 + (0.94 * i) / 300)
    return {
      x: 13 * (Math.sin(turn) + 2 * Math.sin(2 * turn)),
      y: -13 * (Math.cos(turn) - 2 * Math.cos(2 * turn)) + 4,
    }
  })
  const end = way[way.length - 1]
  return rope([way], { width: 5.4, isOver: [true, true, false, false, false, true] }).map((run) => {
    const isNear = (place: Point) => run.nodes.some((node) => pointDistance(node, place) < 1)
    if (isNear(way[0])) return stroke((share) => Math.min(5.4, 2.8 + 6.5 * share), run.nodes, 'round', 'butt')
    return isNear(end)
      ? fused(run, SNAKE.at(end.x, end.y, heading(way), 0.92)).holed(
          [3, -3].map((y) => dot(9.4, y, 1.4).at(end.x, end.y, heading(way))),
        )
      : run
  })
}

/** Its breast is to the right. */
const BIRD = fused(
  k`-20 17, -11 24, -9 35, -15 47, -28 52, -42 48, -52 46, -66 50 c, -65 45 c, -58 41 c, -67 39 c, -65 34 c,
    -50 31, -38 24, -29 18`,
  [-20, -34].map((x) => stroke(4, k`${x} 46, ${x} 63 c, ${x + 7} 64`)),
)

/** Its neck comes from below; it looks to the right. */
const BIRD_HEAD = k`-2.7 5 c, -6 0, -5 -6, 0 -8.4, 5 -7, 8 -3.6 c, 19 0 c, 18.6 2 c, 7 2.4, 2.7 5 c`.holed(
  dot(1.6, -3, 1.5),
)

/** Two birds whose necks go round each other. */
export const birdsKnot = () => {
  const neck = k`-20 26, -10 13, 5 5, 15 -7, 11 -21, -5 -31, -19 -40, -25 -51, -23 -62`
  return rope([neck, neck.scaled(-1, 1)], { width: 7 }).map((run) => {
    const [first, last] = [run.nodes[0], run.nodes[run.nodes.length - 1]]
    const facing = (piece: Piece) => (first.x < 0 ? piece : piece.mirrored())
    if (first.y > 25) return fused(run, facing(BIRD)).holed(facing(slot(k`-27 40, -38 40, -50 43`, 3.6)))
    const looking = BIRD_HEAD.scaled(1.35)
    const head = (last.x < 0 ? looking.mirrored() : looking).at(last.x, last.y)
    return fused(run, head.whole()).holed(head.holes)
  })
}

/** Branches that cross above the trunk, and roots that cross below it, all as far as the ring. */
export const treeOfLife = () => {
  const branches = [k`-5 4, 1 -7, 9 -17, 13 -29, 14 -44`, k`4 6, 13 -4, 25 -9, 42 -14`]
  const roots = [k`-4 18, 2 25, 9 32, 13 44`, k`4 17, 14 22, 24 27, 35 34`]
  const trunk = half`0 2, 7 1 c, 5 7, 5 14, 8 21 c, 0 20`
  const leaf = k`0 1 c, 3.4 -3, 3.6 -7, 0 -12 c, -3.6 -7, -3.4 -3`
  const leaves = [
    onTwig(branches[0], { at: 0.55, side: -1, leaf, lean: 50 }),
    onTwig(branches[0], { at: 0.66, side: 1, leaf, lean: 50 }),
    onTwig(branches[1], { at: 0.42, side: 1, leaf, lean: 50 }),
    onTwig(branches[1], { at: 0.5, side: -1, leaf, lean: 50 }),
    onTwig(branches[1], { at: 0.7, side: 1, leaf, lean: 50 }),
  ]
  const strands = rope(
    [...branches, ...roots].flatMap((way) => [way, way.mirrored()]),
    { width: 4.2 },
  )
  return bumped(20, 47.2, 2.5).holed(windows(disc(42.8, 48), [trunk, ...strands, ...both(leaves)], 16))
}

export const brooch = () => {
  const ring = fused(
    stroke(7, arc(30, 112, 424, 26)),
    both(k`8 27 c, 6 33, 9 40, 16 41, 23 37, 23 30, 18 24`),
  ).holed(both(dot(14.6, 32.6, 2.8)))
  const pin = fused(
    stroke((share) => (share < 0.7 ? 4.8 : 4.8 - 8 * (share - 0.7)), k`0 -38, 0 58`),
    k`-6 -39 c, -5 -43, 5 -43, 6 -39 c, 6 -22 c, 4 -20, -4 -20, -6 -22 c`,
  )
  return [behind(ring, [pin]), pin]
}

/** Its twist shows as slanting slots. */
export const torc = () => {
  const bent = (radius: number, degrees: number) => {
    const { x, y } = spot(radius, degrees)
    return { x, y: 0.92 * y + 2 }
  }
  const ring = fused(
    stroke(
      swell(6, 10, 6),
      Array.from({ length: 38 }, (_, i) => bent(36, -58 + 8 * i)),
      'butt',
    ),
    [-58, 238].map((degrees) => disc(7, 14).at(bent(36, degrees).x, bent(36, degrees).y)),
  )
  const grooves = Array.from({ length: 16 }, (_, i) =>
    stroke(0.3, [bent(28, 216 - 16 * i), bent(44, 204 - 16 * i)], 'butt'),
  )
  return behind(ring, grooves, { gap: 1.3 })
}
