// Bands along outlines and ways with straight edges.
import { pointDistance } from '../../../shared/geometry/point'
import { ringArea } from '../../../shared/geometry/ring'
import { vectorBetween, vectorDot, vectorRight, vectorSum, vectorUnit } from '../../../shared/geometry/vector'
import { straightArea } from '../finished'
import { areaGrown } from '../lines/areas'
import { distinctWay, type Node } from '../node'
import { Piece } from '../piece'

/** The outline moved inwards, or outwards by a negative distance, with its corners kept; of several pieces the largest. */
export function inset(piece: Piece, distance: number): Piece {
  const [first, ...others] = areaGrown(straightArea(piece.whole()), -distance)
  if (!first) throw new Error(`Nothing is left of the outline ${distance} further in`)
  const largest = others.reduce(
    (most, area) => (ringArea(area.outline) > ringArea(most.outline) ? area : most),
    first,
  )
  return new Piece(largest.outline, piece.whole())
}

/** A band of even width along the inside of an outline, or at a distance inside it. */
export function band(width: number, outline: Piece, distance = 0): Piece {
  const outer = distance > 0 ? inset(outline, distance) : outline.whole()
  return outer.holed(inset(outer, width))
}

interface TwinWidths {
  readonly outer?: number
  readonly gap?: number
  readonly inner?: number
}

/** Two bands, one inside the other. */
export const twin = (
  outline: Piece,
  { outer = 0.11, gap = 0.075, inner = 0.085 }: TwinWidths = {},
): Piece[] => [band(outer, outline), band(inner, outline, outer + gap)]

/** How far the corner of a strip may reach out, in half widths; a sharper one is cut off. */
const LONGEST_MITRE = 4

/** A band of even width along a way with corners; "square" ends reach on by half the width. */
export function strip(width: number, way: Iterable<Node>, ends: 'butt' | 'square' | 'point' = 'butt'): Piece {
  const nodes = distinctWay(way)
  const last = nodes.length - 1
  if (last < 1) throw new Error('A strip needs a way of at least 2 points')
  const heading = nodes.slice(1).map((node, i) => vectorUnit(vectorBetween(nodes[i], node)))
  if (ends === 'square') {
    const longer = ({ x, y }: Node, by: Node, side: 1 | -1) => ({
      x: x + (side * by.x * width) / 2,
      y: y + (side * by.y * width) / 2,
    })
    nodes[0] = longer(nodes[0], heading[0], -1)
    nodes[last] = longer(nodes[last], heading[last - 1], 1)
  }
  const edge = (side: 1 | -1) =>
    nodes.flatMap((node, i) => {
      const into = vectorRight(heading[Math.max(0, i - 1)])
      const out = vectorRight(heading[Math.min(last - 1, i)])
      const spot = ({ x, y }: Node, reach = 1) => ({
        x: node.x + (side * reach * x * width) / 2,
        y: node.y + (side * reach * y * width) / 2,
      })
      const dot = vectorDot(into, out)
      const isMitred = Math.sqrt(2 / (1 + dot)) <= LONGEST_MITRE
      return isMitred ? [spot(vectorSum(into, out), 1 / (1 + dot))] : [spot(into), spot(out)]
    })
  const [left, right] = [edge(-1), edge(1).reverse()]
  return ends === 'point'
    ? new Piece([nodes[0], ...left.slice(1, -1), nodes[last], ...right.slice(1, -1)])
    : new Piece([...left, ...right])
}

/** A level way that turns up and down between -across and across. */
export const zigzag = (across: number, swing: number, steps: number): Piece =>
  new Piece(
    Array.from({ length: steps + 1 }, (_, i) => ({
      x: across * ((2 * i) / steps - 1),
      y: i % 2 ? swing : -swing,
    })),
  )

/** A staircase from one point towards another: each tread lies `rise` further to the right-hand side. */
export function treads(from: Node, to: Node, steps: number, rise: number): Piece {
  const along = vectorUnit(vectorBetween(from, to))
  const aside = vectorRight(along)
  const length = pointDistance(from, to) / steps
  const spot = (step: number, tread: number) => ({
    x: from.x + along.x * length * step + aside.x * rise * tread,
    y: from.y + along.y * length * step + aside.y * rise * tread,
  })
  return new Piece(Array.from({ length: steps }, (_, i) => [spot(i, i + 1), spot(i + 1, i + 1)]).flat())
}
