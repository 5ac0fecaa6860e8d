// The points of a drawing, and how they are written: k`0 -64, 7.6 -64 c, 7.9 -54` with "c" for a corner.
import type { Point } from '../../shared/geometry/point'

/** A place that a line passes: smoothly, or with a corner. */
export interface Node extends Point {
  readonly corner?: true
}

export const corner = ({ x, y }: Point): Node => ({ x, y, corner: true })

const sameNodePlace = (a: Point, b: Point): boolean =>
  Math.abs(a.x - b.x) < 1e-9 && Math.abs(a.y - b.y) < 1e-9

/** Other nodes stand for themselves in the text, in their place. */
export function readNodes(texts: readonly string[], values: readonly (number | Iterable<Point>)[]): Node[] {
  const nodes: Node[] = []
  let text = texts[0]
  values.forEach((value, i) => {
    if (typeof value === 'number') text += value
    else {
      nodes.push(...nodesOf(text), ...value)
      text = ''
    }
    text += texts[i + 1]
  })
  return [...nodes, ...nodesOf(text)]
}

const nodesOf = (text: string): Node[] =>
  text.split(',').flatMap((entry) => {
    const words = entry.trim().split(/\s+/)
    if (words[0] === '') return []
    const [x, y] = words.map(Number)
    const isCorner = words[2] === 'c'
    if (!Number.isFinite(x) || !Number.isFinite(y) || words.length !== (isCorner ? 3 : 2)) {
      throw new Error(`"${entry.trim()}" is no point: write "x y", or "x y c" for a corner`)
    }
    return isCorner ? { x, y, corner: true } : { x, y }
  })

/** Without nodes that repeat the one before them; where one of two is a corner, the corner stays. */
export function distinctRing(ring: readonly Node[]): Node[] {
  const kept = distinctWay(ring)
  while (kept.length > 2 && sameNodePlace(kept[kept.length - 1], kept[0])) {
    const last = kept.pop()!
    if (last.corner) kept[0] = last
  }
  return kept
}

export function distinctWay(way: Iterable<Node>): Node[] {
  const kept: Node[] = []
  for (const node of way) {
    const last = kept[kept.length - 1]
    if (!last || !sameNodePlace(last, node)) kept.push(node)
    else if (node.corner) kept[kept.length - 1] = node
  }
  return kept
}
