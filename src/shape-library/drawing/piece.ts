import { angleVector } from '../../shared/geometry/angle'
import { boxCentre, boxHeight, boxWidth, pointsBox } from '../../shared/geometry/box'
import type { Point } from '../../shared/geometry/point'
import { chamfered, faceted, type Notch, notched } from './lines/edges'
import { corner, type Node } from './node'
import { CURVE, POLYGON, type Trace } from './trace'

export type PartRole = 'detail' | 'frame'

interface Features {
  readonly trace?: Trace
  readonly holes?: readonly Piece[]
  readonly size?: number
  readonly role?: PartRole
}

/**
 * One area of a drawing, by the nodes of its outline, with its holes. Each word answers a new piece and takes the holes
 * along, so that drawings read in the order in which they are made: `rect(0.4, 0.3).chamfered(0.1).at(-0.5, 0)`.
 */
export class Piece implements Iterable<Node> {
  readonly nodes: readonly Node[]
  /** How the pen follows the nodes; the shape says it where the piece doesn't. */
  readonly trace?: Trace
  readonly holes: readonly Piece[]
  /** By how much the piece was enlarged since it was drawn. */
  readonly size: number
  readonly role?: PartRole

  constructor(nodes: Iterable<Node>, { trace, holes = [], size = 1, role }: Features = {}) {
    this.nodes = [...nodes]
    this.trace = trace
    this.holes = holes
    this.size = size
    this.role = role
  }

  [Symbol.iterator](): Iterator<Node> {
    return this.nodes[Symbol.iterator]()
  }

  /** Puts the drawing's origin there, turned clockwise and enlarged about it first. */
  at(x: number, y: number, degrees = 0, scale = 1): Piece {
    const along = angleVector(degrees, scale)
    return this.moved(
      (node) => ({ x: x + node.x * along.x - node.y * along.y, y: y + node.x * along.y + node.y * along.x }),
      scale,
    )
  }

  /** Turns it clockwise on screen, about the origin or another place. */
  turned(degrees: number, x = 0, y = 0): Piece {
    return this.at(-x, -y).at(x, y, degrees)
  }

  scaled(x: number, y = x): Piece {
    return this.moved((node) => ({ x: node.x * x, y: node.y * y }), Math.sqrt(Math.abs(x * y)))
  }

  /** Its mirror image to the left of the upright axis. */
  mirrored(axis = 0): Piece {
    const image = this.moved(({ x, y }) => ({ x: 2 * axis - x, y }))
    return image.reversed()
  }

  /** Its mirror image above the level axis. */
  flipped(axis = 0): Piece {
    return this.moved(({ x, y }) => ({ x, y: 2 * axis - y })).reversed()
  }

  /** Fills a box about the origin: stretched, or by its proportions to the tighter side. */
  fitted(halfWidth = 1, halfHeight = halfWidth, keepsProportions = false): Piece {
    const box = pointsBox(this.nodes)!
    const centre = boxCentre(box)
    const across = (2 * halfWidth) / (boxWidth(box) || 2)
    const down = (2 * halfHeight) / (boxHeight(box) || 2)
    const both = Math.min(across, down)
    const piece = this.at(-centre.x, -centre.y)
    return keepsProportions ? piece.scaled(both) : piece.scaled(across, down)
  }

  /** Puts every node where `place` says. */
  moved(place: (node: Point) => Point, scale = 1): Piece {
    const nodes = this.nodes.map((node): Node => ({ ...node, ...place(node) }))
    const holes = this.holes.map((hole) => hole.moved(place, scale))
    return new Piece(nodes, { ...this, holes, size: this.size * scale })
  }

  private reversed(): Piece {
    const holes = this.holes.map((hole) => hole.reversed())
    return new Piece(this.trace?.open ? this.nodes : this.nodes.toReversed(), { ...this, holes })
  }

  /** Cuts holes. */
  holed(...holes: readonly (Piece | readonly Piece[])[]): Piece {
    return new Piece(this.nodes, { ...this, holes: [...this.holes, ...holes.flat()] })
  }

  /** Fills its holes. */
  whole(): Piece {
    return new Piece(this.nodes, { ...this, holes: [] })
  }

  /** A polygon, also in a drawing of curves. */
  straight(): Piece {
    return new Piece(this.nodes, { ...this, trace: POLYGON })
  }

  /** A smooth line through its nodes, also among polygons. Sharp turns stay corners. */
  curved(): Piece {
    return new Piece(this.nodes, { ...this, trace: CURVE })
  }

  /** Every node is a corner. */
  cornered(): Piece {
    return new Piece(this.nodes.map(corner), this)
  }

  /** A small thing on top. */
  detail(): Piece {
    return new Piece(this.nodes, { ...this, role: 'detail' })
  }

  /** Cuts off its corners, or those at some nodes only; a rectangle counts 0 to 3 from the top left, clockwise. */
  chamfered(cut: number, ...corners: readonly number[]): Piece {
    return new Piece(chamfered(this.nodes, cut, corners), this)
  }

  /** Cuts notches into its sides; side 0 runs from node 0 to node 1, the top of a rectangle. */
  notched(sides: number | readonly number[], notch: Notch): Piece {
    return new Piece(notched(this.nodes, [sides].flat(), notch), this)
  }

  /** The same outline in so many straight steps, all of one length. */
  faceted(count: number, jitter = 0, seed = 1): Piece {
    return new Piece(faceted(this.nodes, count, jitter, seed), this)
  }
}
