// Shells and a starfish of straight edges.
import { k, layered, ngon, type Piece, spot, strip } from '../../../drawing'

export function cushionStar(): Piece {
  const edge = Array.from({ length: 10 }, (_, i) => spot(i % 2 ? 38 : 58, -90 + 36 * i))
  const window = k`${[spot(22, 0), spot(30, 9), spot(41, 0), spot(30, -9)]}`.straight()
  return k`${edge}`.straight().holed(
    ngon(5, 9, 90).straight(),
    [-90, -18, 54, 126, 198].map((arm) => window.turned(arm)),
  )
}

/** Ribs spread from its tip to a wavy rim; it clings to a rock. */
export function limpet(): Piece[] {
  const rim = [-64, -40, -16, 8, 32, 56].flatMap((x, i) => {
    const sag = [0, 10, 15, 16, 12, 4][i]
    return k`${x + 3} ${sag + 2}, ${x + 15} ${sag + 6}, ${x + 24} ${[10, 15, 16, 12, 4, -2][i]}`.nodes
  })
  const shell = k`-66 -2, -56 -26, -38 -50, -14 -66, 6 -68, 30 -56, 56 -34, 74 -10, 80 -2, ${rim.toReversed()}`
  const ribs = [k`-15 -52, -46 -6`, k`-9 -50, -22 4`, k`-2 -50, 4 6`, k`5 -50, 30 2`, k`12 -51, 55 -7`].map(
    (way) => strip(4.8, way).straight(),
  )
  return layered([shell.holed(ribs).straight(), k`-92 44, -84 16, -70 -8, 82 -10, 92 12, 98 44`.straight()], {
    gap: 4.4,
    opening: 1.5,
  })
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
