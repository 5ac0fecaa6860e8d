// What shows the way: maps, globes, papers, a compass; and ways through the air.
import {
  arc,
  around,
  both,
  box,
  dot,
  fused,
  half,
  k,
  layered,
  rhomb,
  slot,
  stroke,
  windows,
} from '../../../drawing'

/** The land on a globe of radius 30, as holes. */
const lands = [
  k`-22 -12, -17 -20, -7 -24, 2 -22, 1 -15, -6 -11, -7 -5, -13 -3, -19 -5`,
  k`-9 3, -1 4, 3 10, -1 17, -5 23, -9 14`,
  k`10 -18, 20 -15, 24 -6, 22 5, 16 14, 12 6, 7 -1, 7 -11`,
]

/**
 * The emblem is drawn around the origin, moved to the cover's hole at (0, -45) and only then given
 * the cover's own turn of -8. Its radius of 12 leaves a ring of 3 in that hole.
 */
export const passport = () => [
  layered([
    box(-26, -78, 26, 0, 4)
      .holed(dot(0, -45, 15), box(-13, -17, 13, -12.6, 1.4))
      .turned(-8),
    box(-12, -96, 12, -40, 2)
      .holed(box(-8, -89, 8, -85))
      .at(14, 0, 14),
  ]),
  dot(0, 0, 12)
    .holed(both(k`2 -8.6, 6 -6, 8.4 -1.6 c, 2 -1.6 c`, k`2 8.6, 6 6, 8.4 1.6 c, 2 1.6 c`))
    .at(0, -45)
    .turned(-8)
    .detail(),
]

/**
 * The lands fit a radius of 30, so they are cut first and the whole globe is then scaled by 25 /
 * 30. At 25 it clears the inner edge of the ring, 28.4, by 3.4.
 */
export const globeStand = () => [
  fused(
    stroke(4, arc(30.4, 88, 300, 12, 0, -82)),
    half`0 -53, 3 -53 c, 4 -46, 3 -42, 5 -36, 3.4 -29 c, 0 -29`,
    both(stroke(4, k`0 -32, 12 -16, 30 -2`)),
    stroke(4, k`0 -32, 0 -2`, 'butt', 'round'),
  ),
  dot(0, 0, 30)
    .holed(lands)
    .at(0, -82, 0, 25 / 30)
    .detail(),
]

export const pinMap = () => {
  const panel = (from: number, rises: boolean) => {
    // Only inner edges give up 1.3, which opens 2.6 at each fold, while the outer edges stay at
    // -56 and 56. The first panel runs from -56 to -29.3.
    const [left, right] = [from + (from > -56 ? 1.3 : 0), from + 28 - (from < 28 ? 1.3 : 0)]
    // Neighbours have to alternate: a falling panel ends at 2, where the rising one begins, and
    // that one ends at -4, where the next begins.
    const [start, end] = rises ? [2, -4] : [-4, 2]
    return k`${left} ${start - 46} c, ${right} ${end - 46} c, ${right} ${end} c, ${left} ${start} c`
  }
  return layered([
    k`4 -24 c, -5 -42, -11 -55, -10 -67, -5 -76, 4 -79, 13 -76, 18 -67, 19 -55, 13 -42`.holed(
      dot(4, -62, 6.4),
    ),
    [
      panel(-56, false).holed(slot(k`-50 -16, -40 -28`, 3)),
      panel(-28, true),
      panel(0, false),
      panel(28, true).holed(slot(k`36 -30, 48 -18`, 3)),
    ],
  ])
}

export const pocketCompass = () => {
  // Ticks run out to 21, past the face's radius of 20, so they stay joined to the rim when the
  // face is cut out around them.
  const ticks = around(4, stroke(3.4, k`15.4 0, 21 0`, 'butt')).map((tick) => tick.at(0, -30))
  return [
    fused(dot(0, -30, 27), dot(0, -78, 27, 14), box(-8, -66, 8, -54, 2)).holed(
      windows(dot(0, -30, 20), ticks),
      dot(0, -78, 20, 7.6),
      box(-3.4, -63, 3.4, -58.4, 0.8),
    ),
    rhomb(5.4, 17)
      .holed(dot(0, 0, 1.8))
      .at(0, -30, 38),
  ]
}

/** From above, flying upwards. */
const airliner = half`0 -12, 2 -8, 2 -4 c, 12 4 c, 12 7 c, 2 4 c, 1.8 9 c, 6.4 12.4 c, 6.4 15 c, 0 13.4 c`

/**
 * The plane's centre lies on the trail's own circle, 46 from (0, -50), about 26 degrees beyond its
 * end at 287. Its turn of 132 points the nose along that circle, so moving it means working out
 * the angle anew.
 */
export const planeGlobe = () => [
  dot(0, 0, 30).holed(lands).at(0, -50).detail(),
  stroke(3.6, arc(46, 150, 287, 10, 0, -50)),
  airliner.at(31.4, -83.6, 132, 1.3),
]

export const balloonHills = () => {
  // The ropes end at -51, just inside the basket's top at -52, and begin at -65, 3 units below the
  // balloon.
  const basket = fused(box(-9, -52, 9, -38, 2), both(stroke(3.5, k`7.8 -65, 7 -51`, 'butt')))
  return [
    half`0 -129.4, 3.4 -124, 7.7 -116, 9.7 -106, 9.8 -96, 8.6 -86, 5.6 -76, 2.2 -68 c, 0 -68`,
    both(
      k`6.2 -124.6 c, 15 -122, 23 -115, 27.6 -106, 28 -96, 25 -86, 17.6 -76, 9 -68 c, 5 -68 c, 8.5 -76, 11.4 -86, 12.6 -96,
        12.5 -106, 10.5 -116`,
    ),
    basket.holed(box(-5.6, -48.4, 5.6, -43.4, 1)),
    layered(
      [
        k`-20 0 c, -4 -10, 16 -21, 38 -24, 52 -19, 62 -12 c, 62 0 c`,
        k`-62 0 c, -62 -18 c, -54 -26, -44 -28, -26 -24, 0 -12, 24 0 c`,
      ],
      { gap: 2.7 },
    ),
  ]
}
