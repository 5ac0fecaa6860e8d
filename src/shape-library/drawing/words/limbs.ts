// Runs of nodes for limbs, tails and antlers. They start and end at the root, so that they fit into a longer outline:
// k`0 0 c, ${limb(way, 8)}, 20 0 c`.
import { vectorAngle } from '../../../shared/geometry/angle'
import type { Point } from '../../../shared/geometry/point'
import { polylineStations } from '../../../shared/geometry/polyline'
import { vectorBetween, vectorUnit } from '../../../shared/geometry/vector'
import { type Width, widthAt } from '../lines/stroke'
import { corner, type Node } from '../node'
import { Piece } from '../piece'
import { fringe } from './fringes'
import { fused } from './layers'
import { stroke } from './pen'
import { thorn } from './polygons'
import { leftOf, placeOn, pointOff } from './ways'

interface LimbOptions {
  readonly tip?: 'round' | 'point'
  /** The limb bends into the outline without a corner. */
  readonly softRoot?: boolean
  /** The side of the way on which the run begins: left, or right for -1. */
  readonly side?: 1 | -1
}

/** A limb along its middle line. Its width is one number, a list with one for each point, or follows the way. */
export function limb(
  way: Iterable<Point>,
  width: Width | readonly number[],
  { tip = 'round', softRoot, side = 1 }: LimbOptions = {},
): Piece {
  const line = [...way]
  const last = line.length - 1
  if (last < 1) throw new Error('A limb needs a way of at least 2 points')
  const stations = polylineStations(line)
  const half = line.map(
    (_, i) =>
      (typeof width === 'object' ? width[i] : widthAt(width, stations[i] / (stations[last] || 1))) / 2,
  )
  const edge = (of: 1 | -1) =>
    line.map((point, i): Node => {
      const ahead = vectorUnit(vectorBetween(line[Math.max(0, i - 1)], line[Math.min(last, i + 1)]))
      return pointOff(point, leftOf(ahead), of * side * half[i])
    })
  const ahead = vectorUnit(vectorBetween(line[last - 1], line[last]))
  const aside = leftOf(ahead)
  const end = (forward: number, out: number) =>
    pointOff(pointOff(line[last], ahead, forward * half[last]), aside, out * side * half[last])
  const tipNodes = tip === 'point' ? [corner(end(2, 0))] : [end(0.72, 0.72), end(1, 0), end(0.72, -0.72)]
  const nodes = [...edge(1), ...tipNodes, ...edge(-1).reverse()]
  return new Piece(
    softRoot ? nodes : nodes.map((node, i) => (i === 0 || i === nodes.length - 1 ? corner(node) : node)),
  )
}

interface Tine {
  /** Where on the beam it grows. */
  readonly at: number
  readonly side: 1 | -1
  readonly width: number
  /** Its tip from the edge of the beam: straight out, or by x and y. */
  readonly length?: number
  readonly tip?: Point
}

/** A beam with its tines, in one piece; fuse it with the head. */
export const antler = (way: Iterable<Point>, width: Width, tines: readonly Tine[]): Piece => {
  const line = [...way]
  const grown = tines.map(({ at, side, width: foot, length = 0, tip = { x: 0, y: 0 } }) => {
    const { point, out } = placeOn(line, at)
    const edge = pointOff(point, out, side * (widthAt(width, at) / 2 + length))
    return thorn({ x: edge.x + tip.x, y: edge.y + tip.y }, point, foot)
  })
  return fused(stroke(width, line, 'butt', 'point'), grown)
}

/** A pointed flipper whose front edge carries soft knobs. */
export function knobbyFlipper(way: Iterable<Point>, width: Width, knobs = 4, height = 1.7): Piece {
  const line = [...way]
  const { nodes } = limb(line, width, { tip: 'point' })
  const lead = nodes.slice(0, line.length)
  const { point } = placeOn(lead, 0.8)
  return new Piece([
    nodes[0],
    ...fringe([...lead.slice(0, Math.ceil(0.8 * (lead.length - 1))), point], knobs, height, {
      style: 'soft',
    }),
    corner(point),
    ...nodes.slice(line.length - 1),
  ])
}

/** A tail that ends in a fin, drawn with its root at the origin and pointing right. */
export function tailFin(way: Iterable<Point>, width: Width, fin: Piece, scale = 1): Piece {
  const line = [...way]
  const { nodes } = limb(line, width, { tip: 'point', softRoot: true })
  const end = line[line.length - 1]
  const degrees = vectorAngle(vectorBetween(line[line.length - 2], end))
  return new Piece([
    ...nodes.slice(0, line.length),
    ...fin.at(end.x, end.y, degrees, scale),
    ...nodes.slice(line.length + 1),
  ])
}
