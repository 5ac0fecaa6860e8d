// Stems and leaves, and what holds them together.
import { fused, k, type Node, type Piece, spot, stacked, stroke, trapezoid } from '../../../drawing'
import { lyingLeaf } from '../../../kits/foliage'
import { gardenPen } from '../../../kits/pens'

const { slot } = gardenPen

const arrangedWith =
  (gap: number) =>
  (...pieces: readonly (Piece | readonly Piece[])[]): Piece[] =>
    stacked(pieces.flat(), { dropsCutHoles: true, gap })

/** Pieces from the back forwards. What lies behind a flower or a vessel is cut away there. */
export const arranged = arrangedWith(2.8)

/** The same with wider gaps: few large flowers can be sewn smaller than many small ones. */
export const arrangedAiry = arrangedWith(3.8)

export const stem = (way: Iterable<Node>, width = 4): Piece => stroke(width, way)

/** A leaf that grows from a place; -90 degrees point up. */
export const leaf = (
  x: number,
  y: number,
  degrees: number,
  length: number,
  halfWidth: number,
  shape?: Parameters<typeof lyingLeaf>[2],
): Piece => lyingLeaf(length, halfWidth, shape).at(x, y, degrees)

/** The ends of the stems below the ribbon that ties them. */
export const stemEnds = (top: number, foot: number, x = 0): Piece => {
  const cut = slot(k`3 ${top + 0.42 * (foot - top)}, 5.4 ${foot - 6.5}`)
  return k`-6 ${top} c, 6 ${top} c, 11 ${foot} c, -11 ${foot} c`.holed(cut, cut.mirrored()).at(x, 0)
}

/** Stems, leaves and what else grows, tied at the height of the bow. */
export const tied = (...growing: readonly (Piece | readonly Piece[])[]): Piece => {
  const ends = stemEnds(-22, 18)
  return fused(...growing, ends.whole()).holed(ends.holes)
}

/** A stem from the ribbon to a flower. */
export const tiedStem = (x: number, y: number, width = 4): Piece =>
  stem(k`0 -20, ${x / 2} ${(y - 20) / 2}, ${x} ${y}`, width)

/** A handle wrapped with ribbon. */
export function wrapped(top: number, foot: number, halfWidth: number, step = 11): Piece {
  const reach = 0.8 * halfWidth - 1.6
  const turns = Array.from({ length: 9 }, (_, i) => top + (i + 0.8) * step).filter(
    (y) => y < foot - 0.6 * step,
  )
  return trapezoid(halfWidth, 0.85 * halfWidth, (foot - top) / 2)
    .at(0, (top + foot) / 2)
    .holed(turns.map((y) => slot(k`${-reach} ${y + 2.4}, ${reach} ${y - 2.4}`)))
}

/** A pin from its head to its point. */
export const pin = (from: readonly [number, number], to: readonly [number, number], head: number): Piece =>
  fused(
    stem(k`${from[0]} ${from[1]}, ${to[0]} ${to[1]}`, 3.4),
    k`${Array.from({ length: 14 }, (_, i) => spot(head, (360 * i) / 14))}`.at(from[0], from[1]),
  )
