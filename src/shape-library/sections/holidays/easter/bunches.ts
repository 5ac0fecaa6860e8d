// Tulips, catkins and a tree hung with eggs.
import { fused, half, k, type Piece, placed, rect, stacked, stroke, taper } from '../../../drawing'
import { egg } from '../../../kits/eggs'
import { tiedBow } from '../../../kits/ribbons'

/** The head of a tulip, over the origin. */
const tulip = half`0 -23 c, 4.8 -15.5 c, 8.6 -21 c, 10 -12, 8.4 -4, 4 0.4, 0 1`

/** A tulip and the way of its stem. */
const stem = (x: number, y: number, lean: number, scale: number, way: Piece): Piece[] => [
  tulip.at(x, y, lean, scale),
  stroke(3.4, k`${x} ${y}, ${way}`),
]

/**
 * Flowers, handle, basket and bow share one set of coordinates, with y growing downwards and the
 * foot of the basket at 0.
 */
export const basketOfTulips = (): Piece[] => {
  // The slits sit in three rows, 11 apart, of four, three and four. The middle row is shifted by
  // 7, half the pitch of 14, which gives the woven look.
  const slit = rect(5, 2.3)
  // Pieces go from back to front, so the basket must follow the stems and the handle. The stems
  // end at -30 and the handle at -40, both below the rim's top at -47, where the basket hides
  // their ends. The bow sits at 0 -112, the crown of the handle.
  return stacked(
    [
      fused(
        stem(-20, -61, -24, 1.1, k`-8 -50, -1 -30`),
        stem(0, -75, 0, 1.1, k`0.5 -52, 0 -30`),
        stem(20, -61, 24, 1.1, k`8 -50, 1 -30`),
      ),
      stroke(4.6, k`-34 -40, -34 -76, -21 -104, 0 -112, 21 -104, 34 -76, 34 -40`),
      k`-38 -47 c, 38 -47 c, 38 -41 c, 34 -41 c, 27 0 c, -27 0 c, -34 -41 c, -38 -41 c`.holed(
        placed(
          slit.cornered(),
          k`-21 -33, -7 -33, 7 -33, 21 -33, -14 -22, 0 -22, 14 -22, -21 -11, -7 -11, 7 -11, 21 -11`,
        ),
      ),
      tiedBow(false).at(0, -112, 0, 0.96),
    ],
    { gap: 2.8 },
  )
}

export const tulipBunch = (): Piece[] => {
  // Four stems run from their heads to one shared point at 0 -26. The bend is at half the height
  // but 0.55 of the way out, so a stem bows slightly outwards: the head at -27 -82 gets a bend at
  // -14.85 -54, where a straight line would pass -13.5.
  const grown = [
    [-27, -82, -26],
    [-11, -101, -8],
    [11, -101, 8],
    [27, -82, 26],
  ].flatMap(([x, y, lean]) => stem(x, y, lean, 0.9, k`${0.55 * x} ${(y - 26) / 2}, 0 -26`))
  // The sheaf of stem ends spans -34 to 0 and so swallows the meeting point at -26. The wrap comes
  // last, to lie in front, and its bow is centred at -43, midway between the band's edges at -52
  // and -34.
  return stacked(
    [
      fused(grown, k`-4.5 -34 c, 4.5 -34 c, 6 0 c, 2 -2.5 c, -2 0 c, -6 -2.5 c`),
      fused(k`-8.5 -52 c, 8.5 -52 c, 7.5 -34 c, -7.5 -34 c`, tiedBow().at(0, -43, 0, 0.9)),
    ],
    { gap: 2.8 },
  )
}

export const pussyWillow = (): Piece => {
  // The origin is near the catkin's base, not its middle, so a lean swings the tip while the base
  // stays on the twig.
  const catkin = half`0 -13, 3 -11, 4.4 -6, 3.4 -1.6, 1.6 1.5, 0 1.5`
  return fused(
    stroke(taper(4, 3.2), k`0 0, 2 -30, -1 -60, 2 -90, 0 -110`, 'butt', 'round'),
    stroke(taper(3.6, 3), k`1.5 -38, 14 -60, 26 -82, 33 -94`),
    [
      [-0.5, -22, -40],
      [-0.5, -48, -30],
      [0, -74, -30],
      [1, -98, -30],
      [2, -12, 30],
      [0.5, -61, 30],
      [1.5, -86, 30],
      [0, -110, 0],
      [20, -71, 60],
      [24, -78, 0],
      [33, -94, 30],
    ].map(([x, y, lean]) => catkin.at(x, y, lean)),
  ).whole()
}

export const easterTree = (): Piece[] => {
  // Rows hold x, the height of the branch there, the height of the egg and its lean. The branch
  // height is worked out by hand from the strokes below: between -20 -62 and -44 -70 the branch at
  // x -36 is near -67.3, and the row says -67.5. Bend a branch and these numbers must follow, or
  // the string floats or pokes through. The string runs to y - 7, inside the egg, so that the two
  // fuse.
  const hanging = [
    [-36, -67.5, -50, -6],
    [36, -66.6, -49, 6],
    [-22, -92.5, -79.5, -4],
    [20, -96, -82, 5],
  ].flatMap(([x, branch, y, lean]) => [
    stroke(3, k`${x} ${branch}, ${x} ${y - 7}`, 'butt'),
    egg(x, y, 8.5, lean),
  ])
  // The trunk starts at -26, below the pot's top edge at -36, so its square end is hidden by the
  // pot, which comes last and lies in front.
  return stacked([
    fused(
      stroke(taper(6, 3.4), k`0 -26, 0 -70, -2 -116`, 'butt', 'round'),
      stroke(taper(4.6, 3.4), k`0 -48, -20 -62, -44 -70`),
      stroke(taper(4.6, 3.4), k`0 -52, 22 -64, 44 -68`),
      stroke(taper(4.2, 3.4), k`0 -66, -14 -84, -30 -100`),
      stroke(taper(4.2, 3.4), k`0 -72, 12 -88, 28 -104`),
      hanging,
    ),
    k`-22 -36 c, 22 -36 c, 22 -29 c, 17 -29 c, 14 0 c, -14 0 c, -17 -29 c, -22 -29 c`,
  ])
}
