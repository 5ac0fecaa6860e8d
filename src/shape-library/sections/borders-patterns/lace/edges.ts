// Edges of lace. They come down at given places, and rise to a lobe between each two of them.
import { turnAngle } from '../../../../shared/geometry/angle'
import { corner, k, type Node, type Piece } from '../../../drawing'
import { splineRing } from '../../../drawing/lines/spline'
import { leftOf } from '../../../drawing/words/ways'

/** From one place to the next: at a share of the way, so high outside it. */
type Lobe = Piece

const lobe = (nodes: Piece) => (height: number) => nodes.scaled(1, height)

export const scallop = lobe(k`0.067 0.5, 0.25 0.866, 0.5 1, 0.75 0.866, 0.933 0.5`)
export const pointed = lobe(k`0.1 0.42, 0.28 0.78, 0.5 1 c, 0.72 0.78, 0.9 0.42`)
export const picot = lobe(k`0.1 0.45, 0.26 0.82, 0.4 0.98 c, 0.5 1.18 c, 0.6 0.98 c, 0.74 0.82, 0.9 0.45`)
export const peak = lobe(k`0.1 0.45, 0.26 0.82, 0.4 0.98, 0.5 1.35 c, 0.6 0.98, 0.74 0.82, 0.9 0.45`)
export const tooth = lobe(k`0.5 1 c`)

/** The lobes of an open edge, with the places between them. */
export function lobed(way: Iterable<Node>, lobe: Lobe): Piece {
  const places = [...way]
  return k`${places.slice(1).flatMap((to, i) => [corner(places[i]), ...raised(places[i], to, lobe)])},
    ${[corner(places[places.length - 1])]}`
}

/** An outline, clockwise, with a lobe on each of its edges. They sink where it turns inwards and leaves them no room. */
export function edged(outline: Iterable<Node>, lobe: Lobe | ((edge: number) => Lobe | null)): Piece {
  const places = [...outline]
  const at = (i: number) => places[(i + places.length) % places.length]
  const bay = (i: number) => Math.max(0, -turnAngle(at(i - 1), at(i), at(i + 1)))
  return k`${places.flatMap((from, i) => {
    const drawn = typeof lobe === 'function' ? lobe(i) : lobe
    const bays = [bay(i), bay(i + 1)]
    if (!drawn || Math.max(...bays) > 80) return [corner(from)]
    const roomy = drawn.nodes.flatMap((node) => {
      const [turn, distance] = node.x < 0.5 ? [bays[0], node.x] : [bays[1], 1 - node.x]
      if (turn > 10 && distance < 0.12) return []
      return [{ ...node, y: turn > 30 ? node.y * Math.min(1, 2 * distance) : node.y }]
    })
    return [corner(from), ...raised(from, at(i + 1), k`${roomy}`)]
  })}`
}

function raised(from: Node, to: Node, lobe: Lobe): Node[] {
  const along = { x: to.x - from.x, y: to.y - from.y }
  const out = leftOf(along)
  const length = Math.hypot(along.x, along.y)
  return lobe.moved(({ x, y }) => ({
    x: from.x + along.x * x + (out.x / length) * y,
    y: from.y + along.y * x + (out.y / length) * y,
  })).nodes as Node[]
}

/** The places along an outline in even steps of about this length; its corners are among them. */
export const evenly = (outline: Piece, step: number): Node[] => splineRing(outline.nodes, step)

/** Each side of a polygon in so many steps. */
export const divided = (polygon: Piece, steps: number): Node[] =>
  polygon.nodes.flatMap((from, i, all) => {
    const to = all[(i + 1) % all.length]
    return Array.from({ length: steps }, (_, step) => ({
      x: from.x + ((to.x - from.x) * step) / steps,
      y: from.y + ((to.y - from.y) * step) / steps,
    }))
  })
