import { corner, fused, k, type Node, type Piece, spot, stroke } from '../../../drawing'
import { type Width, widthAt } from '../../../drawing/lines/stroke'
import { placeOn, pointOff } from '../../../drawing/words/ways'
import { flourishPen } from '../../../kits/pens'

/** The profile of a leaf with three teeth on each side. */
export const serrate = k`0.1 0.55, 0.26 0.95 c, 0.34 0.7, 0.5 1 c, 0.58 0.72, 0.72 0.8 c, 0.8 0.5`

/** The edge of a lobe: how high it is on its way. */
const LOBE = k`0 0.06, 0.06 0.22, 0.18 0.56, 0.3 0.82, 0.38 0.92 c, 0.44 0.7 c, 0.56 0.86, 0.68 1 c,
  0.74 0.62 c, 0.88 0.32, 0.96 0.12`
/** How far the lobes lean forwards, by their height. */
const LEAN = 0.4

interface AcanthusOptions {
  /** How many lobes there are on the left and on the right, and how high they rise there on the way. */
  readonly lobes: readonly [number, number]
  readonly height: readonly [(share: number) => number, (share: number) => number]
}

/** A stem that carries a lobed leaf from one share of its way to another. */
export function acanthus(
  stem: Piece,
  width: Width,
  [from, to]: readonly [number, number],
  { lobes, height }: AcanthusOptions,
): Piece {
  const edge = (side: 0 | 1) =>
    Array.from({ length: lobes[side] }, (_, lobe) =>
      LOBE.nodes.map((node): Node => {
        const share = from + ((lobe + node.x) / lobes[side]) * (to - from)
        const { point, ahead, out } = placeOn(stem.nodes, share)
        const rise = height[side](share) * node.y
        const aside = (0.42 * widthAt(width, share) + rise) * (side === 0 ? 1 : -1)
        return { ...node, ...pointOff(pointOff(point, out, aside), ahead, LEAN * rise) }
      }),
    ).flat()
  const { point, ahead } = placeOn(stem.nodes, 0)
  const root = corner(pointOff(point, ahead, -widthAt(width, 0)))
  return fused(stroke(width, stem, 'point', 'round'), k`${[root]}, ${edge(0)}, ${edge(1).reverse()}`)
}

/** A shell that opens upwards from the origin, with ribs between its scallops. */
export function shell(scallops: number, radius: number, spread: number): Piece {
  const first = -90 - spread / 2
  const step = spread / scallops
  const starts = Array.from({ length: scallops }, (_, i) => first + i * step)
  const place = (share: number, degrees: number) => spot(share * radius, degrees)
  const scallop = (start: number): Piece =>
    k`${[corner(place(0.9, start))]},
      ${[place(1.05, start + step / 4), place(1.1, start + step / 2), place(1.05, start + (3 * step) / 4)]}`
  return k`0 0 c, ${starts.flatMap((start) => scallop(start).nodes)},
    ${[corner(place(0.9, first + spread))]}`.holed(
    starts.slice(1).map((start) => flourishPen.slot([place(0.28, start), place(0.76, start)], 2.6)),
  )
}
