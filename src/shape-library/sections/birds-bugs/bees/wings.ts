// The wings of bees: a way from root to tip, and how wide they are along it.
import { k, type Piece, slot } from '../../../drawing'

export interface Wing {
  /** Its outline, to be fused with the body. */
  readonly outline: Piece
  /** A window between the veins, by places along the wing and shares of half its width there. */
  readonly cell: (...places: readonly (readonly [along: number, aside: number])[]) => Piece
  /** The edge where it lies over the hind wing, as far as the two overlap. */
  readonly overlap: (until: number) => Piece
}

const STATIONS = [0.12, 0.3, 0.5, 0.7, 0.86, 0.95]

/** It starts at its root; seen from there its edges lie aside by -1 and 1. */
export function wing(
  [rootX, rootY]: readonly [number, number],
  [tipX, tipY]: readonly [number, number],
  width: number,
): Wing {
  const [across, down] = [tipX - rootX, tipY - rootY]
  const length = Math.hypot(across, down)
  const place = (along: number, aside: number) => {
    const out = (aside * width * Math.sin(Math.PI * Math.min(1, 0.16 + 0.84 * along)) ** 0.62) / length
    return { x: rootX + across * along - down * out, y: rootY + down * along + across * out }
  }
  const edge = (side: number) => STATIONS.map((along) => place(along, along > 0.9 ? 0.9 * side : side))
  return {
    outline: k`${[place(0, -1)]}, ${edge(-1)}, ${tipX} ${tipY}, ${edge(1).reverse()}, ${[place(0, 1)]}`,
    cell: (...places) => k`${places.map(([along, aside]) => place(along, aside))}`,
    overlap: (until) =>
      slot(
        [0, 1, 2, 3].map((i) => place(0.17 + ((until - 0.245) * i) / 3, -1)),
        2.2,
      ),
  }
}
