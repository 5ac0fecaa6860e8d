// Bunches tied with a bow, in paper and in a hand.
import { box, fused, half, k, type Piece } from '../../../drawing'
import { fist } from '../../../kits/hands'
import { gardenPen } from '../../../kits/pens'
import { tiedBow } from '../../../kits/ribbons'
import { cornflower, daisy, ear, fivePetals, lily, poppy, rose, sunflower, tulip } from './heads'
import { arranged, arrangedAiry, leaf, stem, stemEnds, tied, tiedStem } from './ties'

/**
 * This slot comes from the garden pen; the drawing module exports another of the same name.
 */
const { slot } = gardenPen

export const roseCone = (): Piece[] => {
  // One list places both stems and roses. The table of rose turns below goes by index, so a fifth
  // head would read undefined there and fall back to the default turn of -90.
  const heads = k`0 -141, -32 -117, 32 -116, 0 -92`.nodes
  const ends = stemEnds(-22, 30, 1)
  // Back paper, growth, roses, front paper, bow: this order puts the roses inside the cone, as
  // each later piece cuts those behind it.
  return arrangedAiry(
    k`-2 -52 c, -32 -88, -60 -128 c, -44 -150, -24 -166 c, 0 -158, 22 -164 c, 48 -148, 66 -126 c, 38 -88, 6 -52 c`,
    fused(
      heads.map(({ x, y }) => tiedStem(x, y)),
      leaf(-14, -84, -168, 26, 8),
      leaf(14, -82, -6, 26, 8),
      ends.whole(),
    ).holed(ends.holes),
    heads.map(({ x, y }, i) => rose(22, [-77, -64, -15, 16][i]).at(x, y)),
    k`-48 -82 c, -24 -69, 3 -64, 30 -68, 54 -80 c, 32 -50, 9 -18 c, -5 -18 c, -28 -50`.holed(
      slot(k`-33 -70, -8 -30`, 2.6),
    ),
    tiedBow(false).at(2, -15, 0, 0.85),
  )
}

export const mixed = (): Piece[] => {
  // Kept apart so that the ends can be fused in whole and their slits cut from the finished shape,
  // where no stem can cover them.
  const ends = stemEnds(-20, 28)
  // The lily comes before the smaller flowers because they overlap it: its centre is about 39 from
  // that of the left rose, while their radii add up to 49. The small wedge among the stems closes
  // the slivers where they converge on the knot.
  return arranged(
    fused(
      stem(k`0 -18, -6 -70, -8 -128`),
      stem(k`0 -18, -14 -60, -30 -98`),
      stem(k`0 -18, 14 -62, 32 -110`),
      stem(k`0 -18, 4 -56, 8 -78`),
      leaf(-4, -54, -150, 30, 8),
      leaf(4, -50, -28, 30, 8),
      k`-5 -20 c, -2.5 -56 c, 2.5 -56 c, 5 -20 c`,
      ends.whole(),
    ).holed(ends.holes),
    lily(30, -80).at(-8, -128),
    daisy(18, -78).at(32, -110),
    rose(19, -70).at(-31, -96),
    rose(20, -100).at(8, -78),
    tiedBow(false).at(0, -20, 0, 0.85),
  )
}

export const tulipBunch = (): Piece[] => {
  // Each row holds x, y, scale and turn of one tulip, whose foot stands at x, y.
  const heads = [
    [-30, -98, 0.29, -16],
    [-13, -122, 0.3, -6],
    [6, -132, 0.3, 4],
    [24, -114, 0.3, 12],
    [38, -90, 0.27, 22],
  ]
  // The feet fan out by index about the middle one, so i - 2 assumes five heads. The first stem
  // runs -2.4 -20, -15 -59, -30 -95 and stops 3 below its flower's foot at -98.
  return arranged(
    tied(
      heads.map(([x, y], i) => stem(k`${1.2 * (i - 2)} -20, ${0.5 * x} ${(y - 20) / 2}, ${x} ${y + 3}`)),
      leaf(-2, -30, -114, 64, 7, { widest: 0.3 }),
      leaf(2, -30, -62, 60, 6.5, { widest: 0.3 }),
    ),
    heads.map(([x, y, scale, turn]) => tulip(scale).at(x, y, turn)),
    tiedBow(false).at(0, -22, 0, 0.85),
  )
}

/**
 * Stems run up to the flower centres and are cut away behind the petals, so a stem and its flower
 * have to be moved together.
 */
export const sunflowers = (): Piece[] =>
  arranged(
    tied(
      tiedStem(0, -142, 4.4),
      tiedStem(-32, -96, 4.4),
      tiedStem(32, -92, 4.4),
      leaf(-2, -42, -160, 34, 11, { widest: 0.35 }),
      leaf(2, -40, -20, 34, 11, { widest: 0.35 }),
    ),
    sunflower(28, -87).at(0, -142),
    sunflower(26, -77).at(-32, -96),
    sunflower(26, -97).at(32, -92),
    tiedBow(false).at(0, -22, 0, 0.85),
  )

/**
 * The ears are fused with the stems instead of lying before them: each stem ends 4 above its ear's
 * foot, so the two overlap and join.
 */
export const wildflowers = (): Piece[] =>
  arranged(
    tied(
      tiedStem(-25, -108),
      tiedStem(23, -92),
      tiedStem(3, -122),
      tiedStem(36, -122),
      tiedStem(-15, -144),
      tiedStem(15, -148),
      ear(30, 5.4, 4).at(-15, -140, -9),
      ear(30, 5.4, 4).at(15, -144, 9),
      leaf(-2, -46, -125, 28, 4.6, { widest: 0.5 }),
      leaf(2, -50, -55, 28, 4.6, { widest: 0.5 }),
    ),
    poppy(18.5, -48).at(-25, -108),
    poppy(17.5, -28).at(24, -91),
    cornflower(15, -88).at(3, -124),
    daisy(14, -88, 8).at(37, -124),
    tiedBow(false).at(0, -22, 0, 0.85),
  )

export const primrosePosy = (): Piece[] => {
  const heads = k`0 -116, -34 -98, 34 -98, -19 -66, 19 -66`.nodes
  // Where the stems end below the band. The height 18 - 0.02 * x * x gives 17.28 at x = 6 but
  // 12.22 at x = 17, which rounds off the cut ends.
  const feet = [-17, -6, 6, 17]
  return arrangedAiry(
    fused(
      heads.map(({ x, y }) => stem(k`0 -24, ${x / 3} -50, ${x} ${y}`, 4.6)),
      feet.map((x) => stem(k`${0.2 * x} -24, ${0.5 * x} -4, ${x} ${18 - 0.02 * x * x}`, 4.6)),
      [-168, -12].map((degrees) => leaf(0, -34, degrees, 62, 16, { widest: 0.64 })),
    ),
    heads.map(({ x, y }, i) => fivePetals(19, -90 + 13 * i).at(x, y)),
    box(-10, -32, 10, -18, 3),
  )
}

export const lavender = (): Piece[] => {
  // These are the feet of the flower spikes, not of the stems.
  const feet = k`-36 -94, -22 -110, -8 -120, 9 -119, 24 -109, 38 -93`.nodes
  return arranged(
    tied(
      feet.flatMap(({ x, y }) => {
        // The direction of the stem's last leg, from its middle point x / 2, (y - 20) / 2 to x, y,
        // measured in degrees from upright. For -36 -94 that is atan2(-18, 37), about -26. It must
        // follow any change to the middle point in tiedStem.
        const turn = (Math.atan2(0.5 * x, -(y + 20) / 2) * 180) / Math.PI
        // The stem goes 3 past the foot of the ear so that they fuse.
        return [tiedStem(x, y - 3), ear(36, 5.2, 4).at(x, y, turn)]
      }),
      k`-5 -22 c, -2.5 -56 c, 2.5 -56 c, 5 -22 c`,
    ),
    tiedBow().at(0, -22, 0, 0.85),
  )
}

export const inHand = (): Piece[] => {
  const heads = [
    [-34, -117, 25],
    [6, -146, 25],
    [41, -108, 25],
  ]
  // All stems leave from 0 -50, where the solid grip below takes over and runs down into the fist;
  // the last outline lies before the fist.
  return arrangedAiry(
    fused(
      heads.map(([x, y]) => stem(k`0 -50, ${0.3 * x - 4} ${(y - 54) / 2}, ${x} ${y}`, 5)),
      leaf(-6, -76, -176, 38, 11),
      leaf(6, -76, -4, 38, 11),
      k`-8 -50 c, 5 -50 c, -5 3 c, -20 0 c`,
    ),
    heads.map(([x, y, radius], i) => rose(radius, -66 + 40 * i).at(x, y)),
    fist(),
    k`3 -9 c, 27 -9 c, 29 8 c, 2 8 c`,
  )
}

export const heartTag = (): Piece[] =>
  arranged(
    tied(
      tiedStem(0, -130),
      tiedStem(-21, -102),
      tiedStem(21, -98),
      stem(k`0 -20, -16 -48, -38 -72`),
      stem(k`0 -20, 16 -48, 38 -70`),
      leaf(-4, -40, -168, 28, 8),
      leaf(4, -40, -12, 28, 8),
    ),
    tulip(0.3).at(-37, -70, -36),
    tulip(0.3).at(37, -68, 36),
    rose(19, -130).at(0, -132),
    rose(18, -97).at(-21, -102),
    rose(18, -64).at(21, -98),
    fused(stem(k`2 -20, 17 -17, 29 1`, 2.8), half`0 -7 c, 6 -12, 13 -9.6, 13 -2, 8 6, 0 13 c`.at(30, 6, -14)),
    tiedBow(false).at(0, -22, 0, 0.85),
  )
