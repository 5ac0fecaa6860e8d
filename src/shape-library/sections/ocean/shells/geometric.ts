// Shells and a starfish of straight edges.
import { k, layered, ngon, type Piece, spot, strip } from '../../../drawing'

export function cushionStar(): Piece {
  // Even points are the tips at 58, odd ones the valleys at 38.
  const edge = Array.from({ length: 10 }, (_, i) => spot(i % 2 ? 38 : 58, -90 + 36 * i))
  // Drawn once on the arm at 0 degrees and turned to the five arms below.
  const window = k`${[spot(22, 0), spot(30, 9), spot(41, 0), spot(30, -9)]}`.straight()
  return k`${edge}`.straight().holed(
    ngon(5, 9, 90).straight(),
    [-90, -18, 54, 126, 198].map((arm) => window.turned(arm)),
  )
}

/** From above: ribs run from its tip to the points of the rim. It clings to a rock. */
export function limpet(): Piece[] {
  const tip = { x: 4, y: -8 }
  const ribs = Array.from({ length: 9 }, (_, i) => 40 * i - 90)
  const rim = ribs.flatMap((degrees) => [spot(60, degrees), spot(50, degrees + 20)])
  const shell = k`${rim}`
    .scaled(1, 0.86)
    .straight()
    .holed(
      ribs.map((degrees) => {
        const end = spot(46, degrees)
        // The rim is flattened before the holes are cut, so the strips are not scaled and keep
        // their width of 4. Their ends must therefore be flattened here: straight up, end.y of -46
        // becomes -39.56.
        const on = (share: number) => ({
          x: tip.x + share * (end.x - tip.x),
          y: tip.y + share * (0.86 * end.y - tip.y),
        })
        return strip(4, [on(0.36), on(1)])
      }),
    )
  const rock =
    k`-86 40, -92 6, -74 -30, -50 -62, 14 -70, 60 -56, 86 -18, 90 24, 70 58, 16 66, -50 62`.straight()
  return layered([shell, rock], { gap: 4.4 })
}

/** Five broad ribs over two small ears. */
export function clam(): Piece {
  // Takes 0 as straight up, so the ribs lie at -60 to 60.
  const at = (radius: number, degrees: number) => spot(radius, degrees - 90, 0, 4)
  const step = 30
  const ribs = [-2, -1, 0, 1, 2].map((i) => i * step)
  const rim = ribs.flatMap((rib) => [at(64, rib - step / 2), at(72, rib - 8), at(72, rib + 8)])
  // The angle shrinks outwards, yet the groove widens, from about 2.5 at radius 20 to 3.9 at 56.
  // Skipping the first rib leaves four grooves, at -45, -15, 15 and 45.
  const groove = (degrees: number) =>
    k`${[at(20, degrees - 3.6), at(56, degrees - 2), at(56, degrees + 2), at(20, degrees + 3.6)]}`.straight()
  return k`-20 10, -24 0, -13 -5, ${rim}, ${[at(64, 2.5 * step)]}, 13 -5, 24 0, 20 10`
    .straight()
    .holed(ribs.slice(1).map((rib) => groove(rib - step / 2)))
}
