// Tiles with straight edges.
import {
  blunted,
  cross,
  k,
  lowPoly,
  ngon,
  type Piece,
  placed,
  places,
  rect,
  rhomb,
  star,
} from '../../../drawing'
import { barredWindow, lattice } from '../../../kits/woven'

export const moroccanStar = () => {
  // The hole is the same star at 0.7, so its points reach 23.8 and the small octagon of radius 9.4
  // stands free within it.
  const outline = star(8, 34).straight()
  return [outline.holed(outline.scaled(0.7)), ngon(8, 9.4, -67.5).straight()]
}

export const starTile = () =>
  rect(30)
    .straight()
    .holed(k`${blunted(star(4, 22, 8.4).nodes)}`, placed(rect(2.8), rect(23)))

export const trellisCross = () =>
  cross(10 / 32)
    .scaled(32)
    .straight()
    .holed(rhomb(6.4), placed(rect(3.8), k`0 -21, 21 0, 0 21, -21 0`))

export const hexagonFloret = () =>
  lowPoly(
    places`o 0 0, a 0 -33, b 28.58 -16.5, c 28.58 16.5, d 0 33, e -28.58 16.5, f -28.58 -16.5`,
    'a b c d e f',
    'o a b, o b c, o c d, o d e, o e f, o f a',
    { rim: 4, wall: 2.2 },
  )

export const diamondLattice = () => {
  // This window fills the right quarter and "below" the lower one; mirroring and flipping them
  // gives the other two. The four meet at the origin, so their corners there must stay at 0 0.
  const right = barredWindow(k`0 0, 14 -18, 28 0, 14 18`, 1.6, 3.4, 3.4, 1.6)
  const below = barredWindow(k`0 0, 14 18, 0 36, -14 18`, 1.6, 3.4, 3.4, 1.6)
  return rhomb(28, 36).straight().holed(right, right.mirrored(), below, below.flipped())
}

export const steppedDiamond = () => {
  /** Rows of bars; each is 6 narrower on either side than its neighbour nearer to the middle. */
  const stepped = (widest: number, rows: number): Piece =>
    lattice(
      Array.from({ length: 2 * rows + 1 }, (_, i) =>
        rect(widest - 6 * Math.abs(i - rows), 3.05).at(0, 6 * (i - rows)),
      ),
    )
  // The bars are 6.1 high at steps of 6, so neighbours overlap by 0.1 and join. In the middle row
  // the half widths are 30, 21 for the hole and 9 for the core.
  return [stepped(30, 4).holed(stepped(21, 2)), stepped(9, 1)]
}
