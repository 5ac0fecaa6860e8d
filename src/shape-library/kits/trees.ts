// What trees are made of, some 120 units high: lobed foliage, limbs, windows of sky. They stand on the ground line.
import type { Point } from '../../shared/geometry/point'
import { vectorBetween, vectorUnit } from '../../shared/geometry/vector'
import { corner, disc, fused, half, k, type Node, type Piece, stroke, taper } from '../drawing'
import { leftOf, pointOff } from '../drawing/words/ways'
import { treePen } from './pens'

const { slot } = treePen

/** One lobe of leaves from each node of a way to the next, on its left; its height is a share of its length. */
export function lobes(way: Iterable<Point>, height: number | readonly number[] = 0.36): Piece {
  const line = [...way]
  const between = line.slice(1).flatMap((next, i): Node[] => {
    const from = line[i]
    const step = vectorBetween(from, next)
    const high = (typeof height === 'number' ? height : (height[i] ?? 0.36)) * Math.hypot(step.x, step.y)
    const node = (share: number, out: number) =>
      pointOff(pointOff(from, step, share), leftOf(vectorUnit(step)), out * high)
    return [corner(from), node(0.14, 0.66), node(0.5, 1), node(0.86, 0.66)]
  })
  return k`${between}, ${[corner(line[line.length - 1])]}`
}

/** Places on the uneven rim of a crown, from one angle to another in so many steps; 270 is its top. */
export const crownRim = (
  [x, y]: readonly [number, number],
  [across, down]: readonly [number, number],
  angles: readonly number[],
): Point[] =>
  angles.map((degrees, i) => {
    const isEnd = i === 0 || i === angles.length - 1
    const reach = isEnd ? 1 : [0.97, 1.03, 0.95, 1.01][i % 4]
    const turn = (degrees * Math.PI) / 180
    return { x: x + across * reach * Math.cos(turn), y: y + down * reach * Math.sin(turn) }
  })

export const steps = (from: number, to: number, count: number): number[] =>
  Array.from({ length: count + 1 }, (_, i) => from + ((to - from) * i) / count)

/** A ball of leaves. */
export const clump = (x: number, y: number, across: number, down: number, count = 9, height = 0.3): Piece => {
  const rim = crownRim([x, y], [across, down], steps(100, 460, count)).slice(0, -1)
  return k`${lobes([...rim, rim[0]], height).nodes.slice(0, -1)}`
}

/** A flat cushion of leaves or needles: domed above, nearly level below. */
export const cushion = (
  x: number,
  y: number,
  across: number,
  high: number,
  count = 6,
  height = 0.26,
): Piece => {
  const top = steps(180, 360, count).map((degrees) => {
    const turn = (degrees * Math.PI) / 180
    return {
      x: across * Math.sign(Math.cos(turn)) * Math.abs(Math.cos(turn)) ** 0.8,
      y: high * Math.sin(turn),
    }
  })
  const under = steps(across, -across, Math.max(2, count - 2)).map((along) => ({ x: along, y: 0 }))
  const heights = [...top.slice(1).map(() => height), ...under.map(() => 0.2)]
  return k`${lobes([...top, ...under.slice(1)], heights).nodes.slice(0, -1)}`.at(x, y)
}

/** Sky where a limb forks inside the crown: a drop on its point. */
export const forkHole = (x: number, y: number, width: number, height: number, lean = 0): Piece =>
  k`0 0.5 c, 0.32 0.1, 0.5 -0.24, 0.3 -0.46, 0 -0.5, -0.3 -0.46, -0.5 -0.24, -0.32 0.1`
    .scaled(width, height)
    .at(x, y, lean)

/** Sky on both sides of the middle one of three limbs, which fork there. */
export const limbWindows = (x: number, y: number, size = 1): Piece[] => {
  const leaves = lobes(k`18 -14, 10.5 -19, 2.4 -20`, 0.3).nodes.slice(1, -1)
  const window = k`2.2 0 c, 9.5 -6, 17 -12, ${leaves}, 2.2 -17, 2.1 -9`
  return [window, window.mirrored()].map((each) => each.at(x, y, 0, size))
}

/** A round crown on a trunk that forks. */
export const roundTree = (): Piece =>
  k`13 0 c, -13 0 c, -7.4 -5, -6 -16, -6.6 -30, ${lobes(
    k`-10 -37, -24 -39, ${crownRim([0, -74], [43, 41], steps(140, 400, 12))}, 24 -39,
    10 -37`,
    0.3,
  )}, 6.6 -30, 6 -16, 7.4 -5`.holed(limbWindows(0, -46, 1.35), forkHole(-7, -90, 11, 12, -8))

/** Two seed leaves on a stem that has just come out of its mound. */
export const sprout = (): Piece => {
  const leaf = k`0 0 c, 12 -14, 30 -18, 48 -13, 66 2 c, 50 14, 30 18, 12 12`.holed(slot(k`16 0, 46 1`))
  const leaves = [leaf.at(-1, -54, -34), leaf.mirrored().scaled(0.86).at(1, -52, 26)]
  return fused(
    half`0 -13, 18 -11, 34 -4, 42 4 c, 0 4`,
    stroke(taper(7, 5.4), k`0 -6, 2 -30, 0 -56`),
    leaves.map((each) => each.whole()),
    disc(4, 12).at(0, -54),
  ).holed(leaves.flatMap(({ holes }) => holes))
}
