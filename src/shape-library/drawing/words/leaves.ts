// Leaves, twigs and clusters. A leaf stands on the origin and points up; its ribs are slots.
import { vectorAngle } from '../../../shared/geometry/angle'
import { type Point, pointDistance } from '../../../shared/geometry/point'
import { polylineLength } from '../../../shared/geometry/polyline'
import { vectorBetween, vectorCross } from '../../../shared/geometry/vector'
import { splineWay } from '../lines/spline'
import { corner, type Node } from '../node'
import { Piece } from '../piece'
import { slot as usualSlot } from './pen'
import { k } from './polygons'
import { placeOn, pointOff } from './ways'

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

function widthOn(profile: Profile, share: number): number {
  const nodes = [{ x: 0, y: profile.nodes[0].y }, ...profile.nodes, { x: 1, y: 0 }]
  const next = nodes.findIndex(({ x }, i) => i > 0 && x >= share)
  if (next < 0) return 0
  const [a, b] = [nodes[next - 1], nodes[next]]
  return b.x > a.x ? a.y + ((b.y - a.y) * (share - a.x)) / (b.x - a.x) : b.y
}

/** A leaf on a twig: where, on which side, and by how many degrees it leans off. */
interface TwigLeaf {
  readonly at: number
  readonly side: 1 | -1
  readonly leaf: Piece
  readonly lean: number
  readonly scale?: number
  readonly bend?: number
}

interface TwigOptions {
  /** How the twig ends; a leaf ends it too. */
  readonly top?: 'butt' | 'round' | 'point' | Piece
  readonly topScale?: number
  readonly topBend?: number
  /** How far the edge of the twig keeps off the foot of a leaf. */
  readonly clear?: number
}

/** A twig with its leaves, in one outline. */
export function twig(
  way: Iterable<Node>,
  width: (share: number) => number,
  leaves: readonly TwigLeaf[],
  { top = 'round', topScale = 1, topBend = 0, clear = 2.2 }: TwigOptions = {},
): Piece {
  const line = splineWay(way, 0.5)
  const length = polylineLength(line)
  const place = (share: number, side: number) => {
    const { point, ahead, out } = placeOn(line, share)
    return { point: pointOff(point, out, (side * width(share)) / 2), ahead }
  }
  const grown = leaves.map(({ at, side, leaf, lean, scale = 1, bend = 0 }) => {
    const { point, ahead } = place(at, side)
    const degrees = vectorAngle(ahead) - side * lean + 90
    const placed = bent(leaf, -side * bend).at(point.x, point.y, degrees, scale)
    const { nodes, holes } = placed
    const last = nodes.length - 1
    // the foot of the leaf sits exactly on the edge of the twig
    const feet = [
      footOn(nodes[0], nodes[1], point, ahead),
      footOn(nodes[last], nodes[last - 1], point, ahead),
    ]
    const root = Math.max(...feet.map((foot) => pointDistance(foot, point))) + clear
    return { at, side, root, nodes: [feet[0], ...nodes.slice(1, last), feet[1]], holes }
  })
  const steps = Math.max(2, Math.round(length / 6))
  const edge = (side: 1 | -1) => {
    const own = grown.filter((leaf) => leaf.side === side)
    const free = Array.from({ length: steps - 1 }, (_, i) => (i + 1) / steps).filter((share) =>
      own.every(({ at, root }) => Math.abs(at - share) * length >= root),
    )
    const stem = free.map((share) => ({ at: share, nodes: [place(share, side).point as Node] }))
    const all = [...stem, ...own].sort((a, b) => side * (a.at - b.at))
    return all.flatMap(({ nodes }) => nodes)
  }
  const [left, right] = [place(1, 1).point, place(1, -1).point]
  const { point: end, ahead } = placeOn(line, 1)
  const half = width(1) / 2
  const crown =
    typeof top === 'object' ? bent(top, topBend).at(end.x, end.y, vectorAngle(ahead) + 90, topScale) : null
  const ends = {
    butt: [corner(left), corner(right)],
    round: [left, pointOff(end, ahead, half), right],
    point: [left, corner(pointOff(end, ahead, 1.6 * half)), right],
  }
  const topNodes =
    typeof top === 'string' ? ends[top] : [corner(left), ...crown!.nodes.slice(1, -1), corner(right)]
  return new Piece([
    corner(place(0, 1).point),
    ...edge(1),
    ...topNodes,
    ...edge(-1),
    corner(place(0, -1).point),
  ]).holed(
    grown.flatMap(({ holes }) => holes),
    crown?.holes ?? [],
  )
}

/** Where the line from a leaf's second node through its foot meets the edge of the twig. */
function footOn(foot: Node, next: Node, edge: Point, ahead: Point): Node {
  const way = vectorBetween(next, foot)
  const across = vectorCross(way, ahead)
  if (Math.abs(across) < 1e-9) return corner(foot)
  const share = vectorCross(vectorBetween(next, edge), ahead) / across
  return corner({ x: next.x + way.x * share, y: next.y + way.y * share })
}

interface Spoke {
  readonly degrees: number
  readonly leaf: Piece
  readonly scale?: number
  readonly bend?: number
}

/** Leaves that spread from one place, with sharp notches between them so far from it. */
export function leafCluster(spokes: readonly Spoke[], notch: number): Piece {
  const order = spokes.toSorted((a, b) => a.degrees - b.degrees)
  const leaves = order.map(({ leaf, degrees, bend = 0, scale = 1 }) =>
    bent(leaf, bend).at(0, 0, degrees + 90, scale),
  )
  const nodes = leaves.flatMap((leaf, i) => {
    const next = order[i + 1]?.degrees ?? order[0].degrees + 360
    const middle = ((order[i].degrees + next) / 2 / 180) * Math.PI
    const outer = leaf.nodes.filter(({ x, y }) => Math.hypot(x, y) > 1.35 * notch)
    return [...outer, corner({ x: notch * Math.cos(middle), y: notch * Math.sin(middle) })]
  })
  return new Piece(nodes).holed(leaves.flatMap(({ holes }) => holes))
}
