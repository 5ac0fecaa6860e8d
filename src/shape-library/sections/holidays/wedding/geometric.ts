// A diamond, hearts, a bell, a cake and a ring of facets.
import { behind, box, fused, k, lowPoly, ngon, places, rhomb, row, star } from '../../../drawing'

const WALL = { wall: 3.4 }

/**
 * Named points come first, then the outline, then the facets, both spelled with those names, so
 * moving a point moves every edge that meets in it. M1, M0 and M2 lie inside and occur in the
 * facets alone.
 */
export const geoDiamond = () => [
  lowPoly(
    places`T1 -20 -76, T2 20 -76, G1 -44 -56, G2 44 -56, Cu 0 0, M1 -24 -56, M0 0 -56, M2 24 -56`,
    'T1 T2 G2 Cu G1',
    'T1 M1 G1, T1 M0 M1, T1 T2 M0, T2 M2 M0, T2 G2 M2, G1 M1 Cu, M1 M0 Cu, M0 M2 Cu, M2 G2 Cu',
    { wall: 3.4, sharpest: 14 },
  ),
  star(4, 8, 2.6).at(44, -86).straight(),
  star(4, 6, 2).at(-46, -18).straight(),
]

export const geoHearts = () => {
  // The points are scaled, not the finished shape, so both hearts get walls of 3.4. Scaling the
  // small one afterwards would thin its walls to about 2.1.
  const faceted = (scale: number) =>
    lowPoly(
      Object.fromEntries(
        Object.entries(
          places`D 0 -16, A -14 -28, B -30 -22, E -32 -6, F -18 14, P 0 30, G 18 14, H 32 -6, I 30 -22, J 14 -28, O 0 2`,
        ).map(([name, { x, y }]) => [name, { x: x * scale, y: y * scale }]),
      ),
      'D J I H G P F E B A',
      'D A O, A B E, A E O, E F O, F P O, D O J, J H I, J O H, O G H, O P G',
      WALL,
    )
  // The hearts just miss each other. At y -35.6 the large one's edge is at about x 15.5, where the
  // small one has its corner at 17.4.
  return [faceted(1.25).at(-12, -46), faceted(0.62).at(36, -22)]
}

export const geoBell = () => [
  lowPoly(
    places`A -8 -88, B 8 -88, C -18 -74, D 18 -74, E -22 -44, F 22 -44, G -38 -14, H 38 -14, O 0 -56, P 0 -26`,
    'A B D F H G E C',
    'A B O, B D O, A O C, C O E, D F O, E O P, O F P, E P G, F H P',
    { wall: 4.2 },
  ),
  rhomb(7, 6).at(0, -6).straight(),
  box(-4, -98, 4, -91).straight(),
]

export const geoWeddingCake = () => {
  /** Pennants of icing hang under its edge. */
  const tier = (across: number, foot: number, pennants: number) => {
    // The distance from one pennant to the next; 3.4 of it stays solid. The widest tier has (92 -
    // 5) / 5 = 17.4.
    const step = (2 * across - 5) / pennants
    // A triangle drawn to the left of the origin, 13 deep. With a step of 17.4 it runs from -14 to
    // 0 and has its tip at -7.
    const pennant = k`${3.4 - step} 0, 0 0, ${(3.4 - step) / 2} 13`
    // The first pennant is placed so that the row is centred: on the widest tier it starts at
    // -41.8 and the last ends at 41.8, which leaves 4.2 at either side.
    return box(-across, foot - 25, across, foot).holed(
      row(pennants, step, pennant.at(step - across + 0.8, foot - 20)),
    )
  }
  // Tiers are 25 high and stand 28 apart, so 3 stays open between them. The board keeps the same
  // distance below.
  return [
    tier(46, 0, 5),
    tier(33, -28, 4),
    tier(19, -56, 2),
    k`0 -83.6, 13 -96, 13 -102, 7 -107, 0 -101.4, -7 -107, -13 -102, -13 -96`,
    box(-54, 3, 54, 9),
  ].map((piece) => piece.straight())
}

export const geoRing = () => {
  const stone = lowPoly(
    places`T1 -14 -102, T2 14 -102, G1 -26 -88, G2 26 -88, Cu 0 -63, M1 -9 -88, M2 9 -88`,
    'T1 T2 G2 Cu G1',
    'G1 M1 Cu, M1 M2 Cu, M2 G2 Cu, T1 T2 M2 M1',
    { rim: 3.2, wall: 3.2, sharpest: 24 },
  )
  // Turning the octagon by 22.5 degrees, half of one side's angle, lays a flat side on top for the
  // setting. The opening is turned likewise, so the ring is equally thick all round.
  const ring = fused(
    ngon(8, 35, 22.5).at(0, -34).cornered(),
    k`-13 -62, 13 -62, 20.4 -74.6, -20.4 -74.6`.cornered(),
  ).holed(ngon(8, 26, 22.5).at(0, -34).cornered())
  // The ring is cut back around the stone with a gap of 2.8, because the stone's lowest point at
  // -63 dips into the setting, which begins at -62.
  return [behind(ring, [stone.whole()], { gap: 2.8 }), stone]
}
