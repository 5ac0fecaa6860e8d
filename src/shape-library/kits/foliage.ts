// Leaves that several kinds of plants share, and the spines of those that have none.
import { corner, half, k, type Node, type Piece, type Profile, slot, spot } from '../drawing'

/** How wide leaves are on their way up; `blade` and `twig` draw them. */
export const leafProfiles = {
  ovate: k`0 0.3, 0.08 0.62, 0.18 0.88, 0.32 1, 0.48 0.92, 0.66 0.68, 0.82 0.4, 0.93 0.2`,
  lance: k`0 0.35, 0.1 0.78, 0.25 1, 0.44 0.92, 0.64 0.68, 0.82 0.39, 0.94 0.17`,
  elliptic: k`0 0.25, 0.14 0.6, 0.3 0.88, 0.5 1, 0.7 0.86, 0.86 0.54, 0.96 0.22`,
  olive: k`0.04 0.45, 0.18 0.84, 0.4 1, 0.62 0.86, 0.82 0.52, 0.96 0.18`,
} satisfies Record<string, Profile>

interface LyingLeafShape {
  /** Where it is widest, as a share of its length. */
  readonly widest?: number
  readonly stalk?: number
  /** Half the width of the stalk. */
  readonly stalkHalf?: number
  readonly blunt?: boolean
  /** How many teeth each side has, and how far they stand out. */
  readonly teeth?: number
  readonly depth?: number
}

/** A leaf that grows to the right, with the foot of its stalk on the origin. */
export function lyingLeaf(length: number, halfWidth: number, shape: LyingLeafShape = {}): Piece {
  const { widest = 0.4, stalk = 0, stalkHalf = 2.1, blunt, teeth = 0, depth = 2.6 } = shape
  const skew = Math.log(0.5) / Math.log(widest)
  const floor = stalk > 0 ? 1.15 * stalkHalf : 0
  const reach = (share: number) =>
    Math.hypot(halfWidth * Math.sin(Math.PI * share ** skew) ** 0.85, floor * Math.max(0, 1 - 1.6 * share))
  const smooth = [0.1, 0.28, 0.5, 0.72, 0.88].map((share): Node => ({ x: share * length, y: reach(share) }))
  const toothed = Array.from({ length: 2 * teeth + 1 }, (_, i): Node => {
    const notch = 0.14 + (0.4 * i) / teeth
    const tip = notch + 0.125 / teeth
    return corner(i % 2 ? { x: tip * length, y: reach(tip) + depth } : { x: notch * length, y: reach(notch) })
  })
  const side = k`${teeth > 0 ? toothed : smooth}`
  const tip = blunt
    ? k`${length - 1.2} ${-0.18 * halfWidth}, ${length} 0, ${length - 1.2} ${0.18 * halfWidth}`
    : k`${length} 0 c`
  const foot = stalk > 0 ? k`${-stalk} ${stalkHalf} c, ${-stalk} ${-stalkHalf} c, 0 ${-stalkHalf}` : k`0 0 c`
  const neck = stalk > 0 ? k`0 ${stalkHalf}` : []
  return k`${foot}, ${side.scaled(1, -1)}, ${tip}, ${side.nodes.toReversed()}, ${neck}`.at(stalk, 0)
}

/** An ivy leaf on its stalk; it stands on the origin and points up. The longer ones have a midrib. */
export function ivyLeaf(length: number, stalk: number, foot = 1.4, cut = slot): Piece {
  const blade = half`0 -1 c, 0.08 -0.88, 0.15 -0.75, 0.21 -0.64 c, 0.32 -0.635, 0.45 -0.6, 0.56 -0.53 c,
    0.5 -0.44, 0.41 -0.37 c, 0.47 -0.28, 0.48 -0.17 c, 0.38 -0.07, 0.24 -0.02, 0.12 -0.03, 0 0`
  const sides = blade.nodes.filter(({ x, y }) => x !== 0 || y !== 0)
  const tip = sides.findIndex(({ x }) => x < 0)
  const grown = k`${sides.slice(tip)}, ${sides.slice(0, tip)}`.scaled(length).at(0, -stalk)
  const neck = -stalk - 0.04 * length
  const leaf = k`${-foot} 0 c, ${-foot} ${neck} c, ${grown}, ${foot} ${neck} c, ${foot} 0 c`
  return length < 30 ? leaf : leaf.holed(cut(k`0 ${-stalk - 0.14 * length}, 0 ${-stalk - 0.62 * length}`))
}

interface Spines {
  readonly count: number
  readonly height: number
  /** Half their width at the foot, in degrees. */
  readonly halfWidth?: number
}

/** A run of nodes on an oval about the origin, from one angle to another, with spines in even steps. */
export function spinyArc(
  across: number,
  down: number,
  from: number,
  to: number,
  { count, height, halfWidth = 3.2 }: Spines,
): Piece {
  const on = (degrees: number, out = 0): Node => {
    const way = spot(1, degrees)
    return { x: (across + out) * way.x, y: (down + out) * way.y }
  }
  const spines = Array.from({ length: count }, (_, i) => from + ((to - from) * (i + 0.5)) / count)
  const steps = Math.max(2, Math.round((to - from) / 9))
  const isFree = (degrees: number) => spines.every((spine) => Math.abs(degrees - spine) >= halfWidth + 2.5)
  const between = Array.from({ length: steps + 1 }, (_, i) => from + ((to - from) * i) / steps)
    .filter(isFree)
    .map((degrees) => ({ degrees, nodes: [on(degrees)] }))
  const grown = spines.map((degrees) => ({
    degrees,
    nodes: [on(degrees - halfWidth), on(degrees, height), on(degrees + halfWidth)].map(corner),
  }))
  const inOrder = [...between, ...grown].sort((a, b) => a.degrees - b.degrees)
  return k`${inOrder.flatMap(({ nodes }) => nodes)}`
}

/** The outline of a maple leaf on its stalk; the stalk begins at the origin's right and left, 30 below it. */
export const mapleLeafOutline = (): Piece =>
  half`0 -66 c, 4.5 -59, 9 -54, 15 -50 c, 11.5 -43 c, 11 -36, 10 -28, 11 -21 c, 16 -25, 21 -31, 27 -38 c, 32 -33 c,
    39 -35, 46 -37, 54 -40 c, 48 -33, 42 -26 c, 47 -17 c, 40 -13, 34 -9, 29 -7 c, 33 -3, 37 1, 41 5 c,
    30 3, 18 2, 8 3 c, 2 4 c, 2 30 c, 0 30`

/** One edge of an oak leaf from the top down, by its bays and how far the lobe above each later one reaches. */
export const lobedEdge = (bays: Piece, reaches: readonly number[]): Piece => {
  const [first, ...others] = bays.nodes
  const lobes = others.map((bay, i) => {
    const above = bays.nodes[i]
    const reach = reaches[i]
    const down = (share: number) => above.y + share * (bay.y - above.y)
    return k`${above.x + 0.45 * (reach - above.x)} ${down(0.07)}, ${0.93 * reach} ${down(0.26)},
      ${reach} ${down(0.52)}, ${bay.x + 0.6 * (reach - bay.x)} ${down(0.81)}, ${bay.x} ${bay.y} c`
  })
  return k`${[corner(first)]}, ${lobes.flatMap(({ nodes }) => nodes)}`
}

/** The edge of a holly leaf: from spine to spine in bays of a depth, to the right of someone who walks along. */
export const thornyEdge = (tips: Piece, depth: number): Piece =>
  k`${tips.nodes.flatMap((tip, i): Node[] => {
    if (i === 0) return [corner(tip)]
    const last = tips.nodes[i - 1]
    const [x, y] = [tip.x - last.x, tip.y - last.y]
    const length = Math.hypot(x, y)
    const into = (share: number, deep: number) => ({
      x: last.x + share * x - (deep * depth * y) / length,
      y: last.y + share * y + (deep * depth * x) / length,
    })
    return [into(0.28, 0.92), into(0.68, 1), corner(tip)]
  })}`
