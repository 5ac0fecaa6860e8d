// Leaves, twigs and clusters. A leaf stands on the origin and points up; its ribs are slots.
import { vectorAngle } from '../../../shared/geometry/angle'
import type { Point } from '../../../shared/geometry/point'
import { splineWay } from '../lines/spline'
import type { Cap, Width } from '../lines/stroke'
import { corner, type Node } from '../node'
import { Piece } from '../piece'
import { fused } from './layers'
import { stroke, slot as usualSlot } from './pen'
import { disc, k } from './polygons'
import { placeOn } from './ways'

/** How wide a leaf is on its way up: at each share of its length a share of its half width. "c" marks a corner. */
export type Profile = Piece

/** Bends what stands on the ground line so that its tip turns by so many degrees to the right; its foot stays. */
export function bent(piece: Piece, degrees: number): Piece {
  const length = Math.max(1, -Math.min(...piece.nodes.map(({ y }) => y)))
  const turn = (degrees * Math.PI) / 180
  if (Math.abs(turn) < 1e-9) return piece
  const radius = length / turn
  return piece.moved(({ x, y }) => {
    const at = (turn * -y) / length
    return {
      x: radius * (1 - Math.cos(at)) + x * Math.cos(at),
      y: -radius * Math.sin(at) + x * Math.sin(at),
    }
  })
}

interface BladeOptions {
  /** The length of its stalk, and half the width of its foot. */
  readonly stalk?: number
  readonly foot?: number
  /** The profile of its right side, when that differs. */
  readonly right?: Profile
  readonly tip?: 'point' | 'round'
  /** Corners where the stalk ends. */
  readonly sharpStalk?: boolean
  /** From where to where on the blade its middle rib runs. */
  readonly rib?: readonly [number, number] | false
  /** Where pairs of side veins leave the rib, and how they run. */
  readonly veins?: readonly number[]
  readonly veinRise?: number
  readonly veinReach?: number
  readonly veinStart?: number
  readonly slot?: typeof usualSlot
}

export function blade(
  length: number,
  halfWidth: number,
  profile: Profile,
  options: BladeOptions = {},
): Piece {
  const { stalk = 0, foot = 1.7, right = profile, tip = 'point', sharpStalk, rib = [0.07, 0.82] } = options
  const { veins = [], veinRise = 0.13, veinReach = 0.62, veinStart = 7, slot = usualSlot } = options
  const up = (share: number) => -(stalk + share * length)
  const isSeen = ({ x }: Node) => stalk > 0 || x >= 0.03
  const edge = (nodes: Profile, side: 1 | -1) =>
    nodes.nodes.filter(isSeen).map((node): Node => ({ ...node, x: side * node.y * halfWidth, y: up(node.x) }))
  const neck = (side: 1 | -1): Node[] => {
    const node = { x: side * foot, y: -stalk }
    return stalk > 0 ? [sharpStalk ? corner(node) : node] : []
  }
  const top = { x: 0, y: up(1) }
  const outline = [
    corner({ x: -foot, y: 0 }),
    ...neck(-1),
    ...edge(profile, -1),
    tip === 'point' ? corner(top) : top,
    ...edge(right, 1).reverse(),
    ...neck(1),
    corner({ x: foot, y: 0 }),
  ]
  const vein = (at: number, side: 1 | -1) => {
    const end = at + veinRise
    const reach = veinReach * halfWidth * widthOn(side < 0 ? profile : right, end)
    return slot(k`${side * veinStart} ${up(at)}, ${side * reach} ${up(end)}`)
  }
  return new Piece(outline).holed(
    rib ? [slot(k`0 ${up(rib[0])}, 0 ${up(rib[1])}`)] : [],
    veins.flatMap((at) => [vein(at, -1), vein(at, 1)]),
  )
}

/** How wide a profile is at a share of the length. */
export function widthOn(profile: Profile, share: number): number {
  const nodes = [{ x: 0, y: profile.nodes[0].y }, ...profile.nodes, { x: 1, y: 0 }]
  const next = nodes.findIndex(({ x }, i) => i > 0 && x >= share)
  if (next < 0) return 0
  const [a, b] = [nodes[next - 1], nodes[next]]
  return b.x > a.x ? a.y + ((b.y - a.y) * (share - a.x)) / (b.x - a.x) : b.y
}

/** A leaf on a twig: where, on which side, and by how many degrees it leans off. */
export interface TwigLeaf {
  readonly at: number
  readonly side: 1 | -1
  readonly leaf: Piece
  readonly lean: number
  readonly scale?: number
  readonly bend?: number
}

interface TwigOptions {
  /** How the twig ends; a leaf ends it too. */
  readonly top?: Cap | Piece
  readonly topScale?: number
  readonly topBend?: number
}

/** A twig with its leaves, in one piece. Side 1 is to the left of someone who walks up. */
export function twig(
  way: Iterable<Node>,
  width: Width,
  leaves: readonly TwigLeaf[],
  { top = 'round', topScale = 1, topBend = 0 }: TwigOptions = {},
): Piece {
  const line = splineWay(way, 0.5)
  const all = leaves.map((leaf) => grownOn(line, leaf))
  if (typeof top === 'object') {
    // it reaches into the twig: two pieces that only touch would part again
    const leaf = top.at(0, 1)
    all.push(grownOn(line, { at: 1, side: 1, lean: 0, leaf, scale: topScale, bend: -topBend }))
  }
  return grownTogether(stroke(width, way, 'butt', typeof top === 'string' ? top : 'butt'), all)
}

/** A leaf as it grows on a twig, or a flower on its stalk: what stands on the origin goes there. */
export const onTwig = (way: Iterable<Node>, leaf: TwigLeaf): Piece => grownOn(splineWay(way, 0.5), leaf)

function grownOn(line: readonly Point[], { at, side, leaf, lean, scale = 1, bend = 0 }: TwigLeaf): Piece {
  const { point, ahead } = placeOn(line, at)
  return bent(leaf, -side * bend).at(point.x, point.y, vectorAngle(ahead) - side * lean + 90, scale)
}

interface Spoke {
  readonly degrees: number
  readonly leaf: Piece
  readonly scale?: number
  readonly bend?: number
}

/** Leaves that spread from a small knot at the origin, in one piece. */
export const leafCluster = (spokes: readonly Spoke[], knot = 4): Piece =>
  grownTogether(
    disc(knot, 12),
    spokes.map(({ leaf, degrees, scale = 1, bend = 0 }) => bent(leaf, bend).at(0, 0, degrees + 90, scale)),
  )

/** A stem and its leaves in one piece. The ribs of the leaves stay slots. */
export const grownTogether = (stem: Piece, leaves: readonly Piece[]): Piece =>
  fused(
    stem,
    leaves.map((leaf) => leaf.whole()),
  ).holed(leaves.flatMap(({ holes }) => holes))
