// Shells and a starfish of straight edges.
import { k, ngon, type Piece, spot } from '../../../drawing'

export function cushionStar(): Piece {
  const edge = Array.from({ length: 10 }, (_, i) => spot(i % 2 ? 38 : 58, -90 + 36 * i))
  const window = k`${[spot(22, 0), spot(30, 9), spot(41, 0), spot(30, -9)]}`.straight()
  return k`${edge}`.straight().holed(
    ngon(5, 9, 90).straight(),
    [-90, -18, 54, 126, 198].map((arm) => window.turned(arm)),
  )
}

/** A ribbed cone, its tip off the middle, that clings to a rock. */
export function limpet(): Piece[] {
  const apex = { x: -8, y: -66 }
  const rib = (x: number) => {
    const at = (share: number, aside: number) => ({
      x: apex.x + share * (x - apex.x) + aside,
      y: apex.y + share * (-22 - apex.y),
    })
    return k`${[at(0.4, 1.9), at(1, 3.4), at(1, -3.4), at(0.4, -1.9)]}`.straight()
  }
  return [
    k`-15 -70, -2 -71, 20 -58, 44 -38, 64 -14, 52 -8, 39 -14, 26 -8, 13 -14, 0 -8, -13 -14, -26 -8, -39 -14,
      -52 -8, -64 -14, -50 -38, -32 -58`
      .straight()
      .holed([-43, -16, 13, 41].map(rib)),
    k`-80 18, -74 4, -58 -3, 60 -3, 74 2, 82 18`.straight(),
  ]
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
