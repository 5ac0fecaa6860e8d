// Shells and a starfish of straight edges.
import { k, layered, ngon, type Piece, spot } from '../../../drawing'

export function cushionStar(): Piece {
  const edge = Array.from({ length: 10 }, (_, i) => spot(i % 2 ? 38 : 58, -90 + 36 * i))
  const window = k`${[spot(22, 0), spot(30, 9), spot(41, 0), spot(30, -9)]}`.straight()
  return k`${edge}`.straight().holed(
    ngon(5, 9, 90).straight(),
    [-90, -18, 54, 126, 198].map((arm) => window.turned(arm)),
  )
}

/** Ribs spread from its tip; it clings to a rock. */
export function limpet(): Piece[] {
  const shell = k`-12 -66, 8 -68, 26 -58, 42 -42, 54 -20, 60 2, 48 8, 42 2, 32 14, 24 8, 12 18, 2 11, -10 18, -20 8, -32 13, -40 2,
    -52 6, -60 0, -52 -24, -38 -46, -26 -58`
  const ribs = [
    k`-21 -46, -17 -43, -38 -10, -44 -14`,
    k`-9 -45, -4 -45, -12 0, -20 -1`,
    k`5 -45, 10 -45, 20 -1, 12 0`,
    k`18 -44, 22 -47, 46 -14, 39 -10`,
  ]
  return layered([shell.holed(ribs).straight(), k`-86 52, -80 14, -62 -6, 62 -6, 78 10, 86 52`.straight()], {
    gap: 4,
  }).map((piece) => piece.straight())
}

/** Five broad ribs over two small ears. */
export function clam(): Piece {
  const at = (radius: number, degrees: number) => spot(radius, degrees - 90, 0, 4)
  const step = 30
  const ribs = [-2, -1, 0, 1, 2].map((i) => i * step)
  const rim = ribs.flatMap((rib) => [at(64, rib - step / 2), at(72, rib - 8), at(72, rib + 8)])
  const groove = (degrees: number) =>
    k`${[at(20, degrees - 3.6), at(56, degrees - 2), at(56, degrees + 2), at(20, degrees + 3.6)]}`.straight()
  return k`-20 10, -24 0, -13 -5, ${rim}, ${[at(64, 2.5 * step)]}, 13 -5, 24 0, 20 10`
    .straight()
    .holed(ribs.slice(1).map((rib) => groove(rib - step / 2)))
}
