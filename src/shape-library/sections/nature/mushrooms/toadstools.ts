// Mushrooms that are known by their caps and stems.
import { disc, half, k, layered, lowPoly, type Piece, placed, places, rhomb, strip } from '../../../drawing'
import { gardenPen } from '../../../kits/pens'

const { slot, dot } = gardenPen

/**
 * The cap, skirt and stem are consecutive stretches of one right-hand outline, from the top centre
 * down to the ground. They are kept apart so that `plainAgaric` can put a single point in place of
 * the skirt. Their order in the template matters, since each stretch carries on from the last
 * point before it.
 */
const FLY_CAP = k`0 -106, 15 -104, 30 -97, 41 -85, 47.5 -70, 45 -64 c, 34 -60, 22 -59, 11 -60 c`
const FLY_SKIRT = k`11.5 -54, 15 -48, 20.5 -41 c, 15 -39.5, 10.5 -41 c`
const FLY_STEM = k`10 -30, 11.5 -21, 18 -13, 18 -5, 12 0 c, 0 0`

/**
 * The order counts: `plainAgaric` takes the first five spots, which leaves out the two at 10 -73
 * and 33 -73. The positions fit `FLY_CAP` and have to follow any change to it.
 */
const flySpots = () => [
  dot(-1, -94, 5.6, 4.6, -4),
  dot(17, -87, 4.8, 4, 24),
  dot(-19, -88, 4.6, 3.8, -28),
  dot(-10, -74, 4.6, 3.8, -10),
  dot(-33, -75, 4, 3.4, -48),
  dot(10, -73, 4, 3.4, 8),
  dot(33, -73, 4.2, 3.4, 48),
]

export const flyAgaric = (): Piece => half`${FLY_CAP}, ${FLY_SKIRT}, ${FLY_STEM}`.holed(flySpots())

/** Without the skirt on its stem, for small ones. */
export const plainAgaric = (): Piece => half`${FLY_CAP}, 10.4 -50, ${FLY_STEM}`.holed(flySpots().slice(0, 5))

export const youngAgaric = (): Piece =>
  half`0 -76, 12 -74, 22 -66.5, 28 -55, 29 -46, 27 -42 c, 18 -39.5, 9.5 -40 c, 9.5 -26, 11.5 -15, 15 -8, 13 0 c, 0 0`.holed(
    dot(-1, -66, 4.4, 3.6, 0),
    dot(-14, -58, 3.8, 3.2, -35),
    dot(13, -58, 4, 3.2, 34),
    dot(0, -51, 4, 3.2, 0),
  )

/**
 * The young one is listed first, so it stands in front and the gap is cut from the larger one
 * where they overlap.
 */
export const flyAgaricPair = () =>
  layered([youngAgaric().at(31, 0), flyAgaric().at(-14, 0)], { gap: 2.6, dropsCutHoles: true })

export const parasol = () => {
  // The side flips both the slant of the mark and the points it is placed at. For -1 the first
  // mark is centred at -18 -111.5 and slopes the other way, so the two halves of the cap mirror
  // each other.
  const scale = (side: 1 | -1) =>
    placed(
      slot(k`${-3 * side} -1.3, ${3 * side} 1.3`),
      k`18 -111.5, 33 -105, 46 -98.5, 26 -101`.scaled(side, 1),
    )
  return half`0 -127, 5 -126, 10 -120, 22 -116.5, 40 -108.5, 54 -99.5, 58 -92 c, 40 -91, 22 -93, 6 -95 c, 5.5 -83 c,
    14 -78 c, 13 -73 c, 5.5 -74 c, 5 -40, 7 -16, 11 -6, 9 0 c, 0 0`.holed(
    scale(1),
    scale(-1),
    placed(slot(k`-2.2 1.8, 2.2 -1.8`), k`0 -62, 0 -48, 0 -34`),
  )
}

export const chanterelles = () => {
  // Both mushrooms are made from this one outline, and the ridges are cut separately for each, so
  // the small one can have fewer.
  const funnel = k`-8 0 c, -8 -14, -10.5 -27, -18 -39, -31 -50, -43 -55 c, -44.5 -62, -38 -68, -30 -69, -22 -63,
    -13 -66, -4 -60.5, 5 -61, 13 -66, 22 -63, 30 -69, 39 -68, 45 -62, 43 -55 c, 31 -50, 18 -39, 10.5 -27, 8 -14, 7 0 c`
  const ridges = [
    slot(k`-5 -32, -24 -49`),
    slot(k`-2.5 -28, -9 -54`),
    slot(k`2.5 -28, 9 -54`),
    slot(k`5 -32, 24 -49`),
  ]
  // The small one is scaled by 0.62 and gets two ridges in place of four. They are cut at 3.6
  // before scaling and end up about 2.2 wide, so they don't close up.
  return layered(
    [
      funnel.holed(slot(k`-4 -30, -16 -51`, 3.6), slot(k`4 -30, 16 -51`, 3.6)).at(35, 0, 16, 0.62),
      funnel.holed(ridges).at(-10, 0),
    ],
    { gap: 2.6, dropsCutHoles: true },
  )
}

export const morel = () => {
  const pit = half`0 -7 c, 4.8 -3.4, 4.8 3.4, 0 7 c`
  // The middle pits are 19 apart, and the side columns are shifted by half of that: -95.5 lies
  // midway between -105 and -86. The pits narrow to 0.9 and then 0.7 towards the edge, which makes
  // the cap look round.
  return half`0 -122 c, 6 -117, 10 -108, 15 -103, 18 -94, 22 -88, 22.5 -79, 25 -72, 23 -63, 23 -55, 18 -47, 14 -45 c,
    11 -44 c, 11 -30, 12 -16, 16 -5, 14 0 c, 0 0`.holed(
    placed(pit, k`0 -105, 0 -86, 0 -67`),
    placed(pit.scaled(0.9), k`-8.6 -95.5, 8.6 -95.5, -8.8 -76.5, 8.8 -76.5, -8.8 -57.5, 8.8 -57.5`),
    placed(pit.scaled(0.7, 0.86), k`-16.6 -67, 16.6 -67`),
  )
}

/** A fat stem with a net on it, under a cap with a thick layer of pores. */
export const porcini = () => {
  const cap = half`0 -118, 20 -115, 37 -104, 47 -89, 50 -76, 44 -70 c, 24 -67, 0 -66`.holed(
    slot(k`-33 -84, -27 -96, -16 -104`, 4),
  )
  const pores = half`0 -62.6, 24 -63.6, 39 -66 c, 32 -60, 18 -57, 0 -56`
  const stem = half`0 -52, 20 -53 c, 23 -40, 30 -26, 31 -12, 22 2, 0 4`.holed(
    placed(rhomb(3, 4.8).straight(), k`-11 -43, 0 -43, 11 -43, -6 -33, 6 -33, 0 -23`),
  )
  // Nothing cuts gaps between these three, so their coordinates must keep them apart. On the
  // centre line the cap ends at -66 and the pores start at -62.6; the pores end at -56 and the
  // stem starts at -52.
  return [cap, pores, stem]
}

/**
 * Both sides are written out because the ragged hem is uneven: the left drop reaches up to -43.5
 * and the right one to -42.
 */
export const shaggyInkCap = () =>
  k`-8 0 c, -6 -20, -5.5 -51 c, -10 -52 c, -11.5 -49, -10 -46, -13 -43.5, -16 -46, -14.5 -49, -16 -52 c, -23 -53 c,
    -22.5 -70, -20 -90, -14.5 -110, -7 -123, 0 -127, 7 -123, 14.5 -110, 20 -90, 22.5 -70, 23 -53 c, 18 -52 c, 16.5 -48,
    18 -45, 15 -42, 12 -45, 13.5 -48, 12 -52 c, 5.5 -51 c, 6 -20, 8 0 c`.holed(
    placed(
      strip(2.6, k`-4.4 -2.4, 0 2, 4.4 -2.4`).cornered(),
      k`0 -114, -8.5 -101, 8.5 -101, 0 -88, -10.5 -75, 10.5 -75, 0 -63`,
    ),
  )

/** The larger one is ripe: its spores leave in a cloud. */
export const puffballs = () => {
  // The small ball reuses this outline at 0.64. Its base lands at 34 × 0.64 + 13, about 34.8,
  // close to the large ball's 34, so both stand on the same ground. Only the large one gets the
  // opening at 0 -26, and the cloud starts above its top.
  const ball = k`0 -36, 20 -31, 32 -14, 30 4, 18 17, 13 27, 15 34 c, -15 34 c, -13 27, -18 17, -30 4, -32 -14, -20 -31`
  const warts = placed(dot(0, 0, 2.3), k`-18 -12, -7 -2, 7 -3, 18 -12, 0 10, -15 3, 14 4`)
  return [
    ...layered([ball.holed(warts, dot(0, -26, 9, 3.6)), ball.holed(warts).at(37, 13, 0, 0.64)], { gap: 2.8 }),
    placed(disc(3.6, 16), k`0 -45, -8 -55, 7 -56, -15 -67, 0 -68, 15 -67, -8 -80, 8 -81`),
  ]
}

/**
 * The points are named once, then the outline lists the names in order around the shape, and the
 * faces list them in threes. The four points beginning with P lie inside the cap and appear only
 * in faces. All the faces belong to the cap; the stem has none and carries the two rhombs instead.
 * A renamed point must change in all three strings.
 */
export const lowPolyAgaric = () =>
  lowPoly(
    places`A -48 -60, B -42 -80, C -24 -96, D 0 -102, E 24 -96, F 42 -80, G 48 -60, Hr 16 -56, Sr 9 -56, Kr1 9 -48,
      Kr2 17 -40, Kr3 9 -38, Br1 9 -22, Br2 18 -9, Br3 15 0, Bl3 -15 0, Bl2 -18 -9, Bl1 -9 -22, Kl3 -9 -38, Kl2 -17 -40,
      Kl1 -9 -48, Sl -9 -56, Hl -16 -56, P1 -24 -73, P2 0 -83, P3 24 -73, P4 0 -66`,
    'A B C D E F G Hr Sr Kr1 Kr2 Kr3 Br1 Br2 Br3 Bl3 Bl2 Bl1 Kl3 Kl2 Kl1 Sl Hl',
    `A B P1, B C P1, C D P2, C P2 P1, D E P2, E P3 P2, E F P3, F G P3, G Hr P3, P3 Hr P4, P3 P4 P2, P2 P4 P1, P1 P4 Hl, P1 Hl A`,
    { wall: 3.8, rim: 4, sharpest: 40 },
  ).holed(rhomb(3.6, 6.5).straight().at(0, -28), rhomb(4.2).straight().at(0, -9))
