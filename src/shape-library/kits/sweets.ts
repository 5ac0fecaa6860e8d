// What cakes, ices and sweet drinks share: icing that runs down, cherries, whipped cream, layers seen from above.
import { arc, corner, disc, fused, k, type Node, type Piece, stroke } from '../drawing'

/** A drop that hangs from an edge: its middle, its length, half its width. They are written from right to left. */
type Drop = readonly [x: number, length: number, across: number]

/** The lower edge of icing, from the right to the left end; `edge` answers how low it lies there. */
export function drips(reach: number, edge: (x: number) => number, drops: readonly Drop[]): Node[] {
  const onEdge = (x: number): Node => ({ x, y: edge(x) })
  const hanging = drops.flatMap(([x, length, across], i) => {
    const y = edge(x)
    const last = drops[i - 1]
    const notch = last ? [corner(onEdge((last[0] - last[2] + x + across) / 2))] : []
    return [
      ...notch,
      ...k`${x + across} ${y + 0.3 * length}, ${x + 0.86 * across} ${y + 0.78 * length}, ${x} ${y + length},
        ${x - 0.86 * across} ${y + 0.78 * length}, ${x - across} ${y + 0.3 * length}`,
    ]
  })
  return [onEdge(reach), ...hanging, onEdge(-reach)]
}

/** The front edge of something round that is seen from above, for `drips`. */
export const roundEdge =
  (across: number, down: number, y = 0) =>
  (x: number): number =>
    y + down * Math.sqrt(Math.max(0, 1 - (x / across) ** 2))

/** Icing, syrup or a scoop: a dome about the origin whose lower edge is given from the right to the left. */
export const poured = (across: number, down: number, edge: Iterable<Node>, side = 3): Piece =>
  k`${arc(across, 180, 360, 12, 0, 0, down)}, ${across} ${side}, ${edge}, ${-across} ${side}`

/** A scoop of ice cream that melts; its edge is on the origin. */
export const scoop = (across: number, high: number, drops: readonly Drop[]): Piece =>
  poured(
    across,
    high,
    drips(across - 3, () => 4, drops),
  ).at(0, -4)

/** A disc from above with its side: what it rests on is as wide as its top. */
export const drum = (across: number, top: number, foot: number, down: number): Piece =>
  k`${arc(across, 180, 360, 12, 0, top, down)}, ${across} ${(top + foot) / 2},
    ${arc(across, 0, 180, 12, 0, foot, down)}, ${-across} ${(top + foot) / 2}`

/** Only the side of a round layer: both edges sag towards who looks at it. */
export function layerSide(across: number, top: number, foot: number, footSag = 9, topSag = footSag): Piece {
  const edge = (from: number, y: number, sag: number) => {
    const nodes = [...arc(across, from, 180 - from, 8, 0, y, sag)]
    return nodes.map((node, i) => (i % 8 === 0 ? corner(node) : node))
  }
  return k`${edge(180, top, topSag)}, ${edge(0, foot, footSag)}`
}

/** A cherry about its middle; its stalk leans to the right, or with -1 to the left. */
export const cherry = (radius: number, lean: 1 | -1 = 1): Piece =>
  fused(
    disc(radius, 14).scaled(1, 0.96),
    stroke(
      3.4,
      k`0 ${-0.6 * radius}, ${2 * lean} ${-radius - 5}, ${7 * lean} ${-radius - 11}`,
      'butt',
      'round',
    ),
  )
