// What batter is mixed in, and what it becomes: pancakes, waffles, decorations.
import { arc, behind, grid, k, layered, oval, type Piece, rect, stroke, taper } from '../../../drawing'
import { foodPen } from '../../../kits/pens'
import { drips, layerSide, poured, roundEdge } from '../../../kits/sweets'

/**
 * These are the food kit's own slot and dot, not those that drawing exports under the same names.
 */
const { slot, dot } = foodPen

export const batterBowl = (): Piece[] => {
  const spoon = stroke(taper(5.4, 7.6), k`-10 -50, 10 -74, 34 -92, 56 -100`)
  // The arc from 180 to 360 degrees is the far rim, through (0, -66). The opening is cut to 50.5
  // by 12, so some rim is left all round.
  const bowl = k`${arc(56, 180, 360, 12, 0, -50, 16)}, 55 -40, 48 -26, 34 -13, 16 -6 c, 17 0 c, -17 0 c,
    -16 -6 c, -34 -13, -48 -26, -55 -40`.holed(dot(0, -50, 50.5, 12))
  // Smaller than the opening by 3.5 at the sides and 3 above and below, so it never touches the
  // bowl. That is why only the spoon has to be cut out of it in the return. The swirl is cut after
  // the shift, in the bowl's coordinates.
  const batter = oval(47, 9, 24)
    .at(0, -50)
    .holed(slot(arc(12, 200, 340, 6, -22, -50, 4), 2.6))
  return [...layered([spoon, bowl]), ...behind(batter, [spoon])]
}

export const pancakes = (): Piece[] => {
  const side = (x: number, y: number, across: number) => {
    const nodes = layerSide(across, y - 5, y + 5, 6).nodes
    // Adds a bulge 2.5 beyond each end. The split at nine relies on the node order of layerSide:
    // the first nine must end on the right, where the first bulge goes in. For side(3, -38, 48)
    // that bulge is at 50.5, -36.5 before the shift by 3.
    return k`${nodes.slice(0, 9)}, ${across + 2.5} ${y + 1.5}, ${nodes.slice(9)},
      ${-across - 2.5} ${y + 1.5}`.at(x, 0)
  }
  // Drops go from right to left, the direction in which the lower edge is drawn.
  const syrup = drips(37, roundEdge(42, 6, 1.5), [
    [27, 15, 4.4],
    [8, 7, 4.2],
    [-12, 16, 4.6],
    [-30, 8, 4.2],
  ])
  return layered([
    k`-2 -68.5, 10 -69, 13.5 -67, 14 -63, 11 -60.5, -1 -60, -4.5 -62, -5 -66.5`,
    poured(40, 7.6, syrup).at(-1, -57),
    k`${arc(48, 180, 360, 10, -1, -57, 14)}, 49.5 -50.5, ${arc(48, 0, 180, 8, -1, -47, 6)}, -51.5 -50.5`,
    side(3, -38, 48),
    side(0, -24, 50),
    k`${arc(62, 180, 360, 12, 0, -16, 11)}, 62 -13, ${arc(57, 0, 180, 12, 0, -8, 9)}, -62 -13`,
  ])
}

export const waffle = (): Piece[] => {
  // Maps the unit square onto the leaning top: (0, 0) goes to (-48, -54), (1, 0) to (14, -72) and
  // (1, 1) to (56, -46). The pockets are cut before this, so they lean too. The front piece
  // repeats the near edge 3 lower; change the numbers here and it no longer fits.
  const tilted = (piece: Piece) =>
    piece.moved(({ x, y }) => ({ x: 62 * x + 42 * y - 48, y: 26 * y - 18 * x - 54 }))
  const pockets = grid([4, 4], [0.231, 0.225], rect(0.077, 0.0625)).map((pocket) => pocket.at(0.5, 0.5))
  return [
    tilted(k`0 0 c, 1 0 c, 1 1 c, 0 1 c`.holed(pockets)),
    k`-48 -51 c, -6 -25 c, 56 -43 c, 56 -34 c, -6 -16 c, -48 -42 c`,
  ]
}

/**
 * The bag and nozzle are drawn upright, then turned about (0, -14), close to the nozzle's end, so
 * that end stays over the icing. The icing is added after the turn and stays level.
 */
export const pipingBag = (): Piece[] => [
  ...layered([
    k`-8.5 -36 c, 8.5 -36 c, 5.2 -18 c, 5.5 -14 c, 2.8 -16 c, 0 -13 c, -2.8 -16 c, -5.5 -14 c, -5.2 -18 c`,
    k`-9 -106 c, -19 -124 c, -8 -120, -6 -126, 0 -121, 6 -126, 8 -120, 19 -124 c, 9 -106 c, 24 -100, 29 -92,
      27 -84, 7 -30 c, -7 -30 c, -27 -84, -29 -92, -24 -100`.holed(
      slot(k`-7 -99, -13 -86, -5 -52`, 2.6),
      slot(k`8 -99, 12 -84, 4 -56`, 2.6),
    ),
  ]).map((piece) => piece.turned(-32, 0, -14)),
  k`-30 12 c, -31 2, -21 -6, -13 0 c, -10 -7, 8 -9, 12 0 c, 20 -6, 31 2, 30 12 c`,
]
