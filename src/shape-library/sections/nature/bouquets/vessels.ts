// Flowers in vases, jars, bowls and baskets, which stand on the ground line.
import { each, fused, half, k, type Piece } from '../../../drawing'
import { gardenPen } from '../../../kits/pens'
import { tiedBow } from '../../../kits/ribbons'
import { daisy, fivePetals, hydrangea, peony, rose, roseCup, tulip } from './heads'
import { arranged, leaf, stem } from './ties'

const { slot } = gardenPen

export const vaseRoses = (): Piece[] => {
  // The order matters twice: later roses lie before earlier ones, and the index sets the stem feet
  // and the rose turns.
  const heads = k`0 -152, -29 -131, 29 -129, -14 -105, 15 -101`.nodes
  return arranged(
    fused(
      heads.map(({ x, y }, i) => {
        // Spreads the feet from -5 to 5 by place in the list, not by x, so they all fit behind the
        // vase's neck.
        const aside = i - 2
        // The second stem runs -2.5 -44, -14.25 -87.5, -29 -131. The feet at -44 are below the
        // vase's mouth and are cut away behind it.
        return stem(k`${2.5 * aside} -44, ${0.45 * x + 1.2 * aside} ${(y - 44) / 2}, ${x} ${y}`)
      }),
      leaf(-5, -74, -158, 30, 9),
      leaf(5, -72, -20, 30, 9),
    ),
    heads.map(({ x, y }, i) => rose(i < 3 ? 19 : 20, -85 + 17 * i).at(x, y)),
    half`0 -66, 15 -66 c, 15 -61 c, 11.5 -59 c, 11 -53, 13.4 -42, 17.4 -29, 19 -15, 17.6 -6, 14 0 c, 0 0`,
  )
}

export const tulipJug = (): Piece[] => {
  // Rows of x, y, scale and turn, from left to right, so that the feet below do not cross.
  const heads = [
    [-33, -112, 0.33, -25],
    [-10, -136, 0.34, -7],
    [16, -130, 0.34, 11],
    [37, -104, 0.32, 29],
  ]
  // Spout and handle make the jug lopsided, so its outline is given in full instead of as a half;
  // the hole is the opening of the handle.
  return arranged(
    fused(
      heads.map(([x, y], i) => {
        const aside = i - 1.5
        // Only 0.12 of x enters the middle point, which keeps the stems steep through the mouth
        // before they bend out. The first one runs -4.5 -44, -12.96 -82, -33 -109.
        return stem(k`${3 * aside} -44, ${0.12 * x + 6 * aside} ${(y - 44) / 2 - 4}, ${x} ${y + 3}`)
      }),
      leaf(-3, -52, -160, 52, 7, { widest: 0.35 }),
      leaf(3, -52, -22, 48, 6.5, { widest: 0.35 }),
    ),
    heads.map(([x, y, scale, turn]) => tulip(scale).at(x, y, turn)),
    k`-28 -66 c, -21 -62, -15 -60.5 c, 0 -60, 16 -61 c, 25 -60.5, 32 -56.6, 35.6 -49, 35.4 -39, 31 -28, 24 -17 c, 21 -7, 16 0 c,
      -16 0 c, -22 -7, -24 -17, -21.4 -28, -17.4 -38, -16 -47, -17 -55 c, -23 -59`.holed(
      k`21 -44, 24 -50, 28.6 -49, 30.5 -42, 28.4 -33, 24 -25.5, 22 -34`,
    ),
  )
}

/**
 * The stem ends 2 above the foot of the rose and is cut away behind it.
 */
export const budVase = (): Piece[] =>
  arranged(
    fused(
      stem(k`0 -44, -2.5 -84, -1 -112, 3 -128`, 4.2),
      leaf(-2.5, -86, -152, 24, 8, { stalk: 4 }),
      leaf(-1.5, -104, -28, 22, 7.5, { stalk: 4 }),
    ),
    roseCup(0.78).at(3, -126, 6),
    half`0 -62, 6 -62 c, 6 -57.5 c, 4.4 -56 c, 4.4 -48, 4.6 -40, 9 -30, 14.6 -22, 16.5 -14, 14.8 -5, 11 0 c, 0 0`,
  )

export const masonJar = (): Piece[] => {
  const heads = k`-26 -106, 1 -140, 27 -104`.nodes
  // The bow comes last so that it lies across the jar's neck, between -64 and -54.
  return arranged(
    fused(
      heads.map(({ x, y }, i) => stem(k`${1.5 * (i - 1)} -44, ${0.5 * x} ${(y - 44) / 2}, ${x} ${y}`)),
      leaf(0, -70, -132, 28, 4.6, { widest: 0.55 }),
      leaf(0.5, -84, -50, 28, 4.6, { widest: 0.55 }),
    ),
    heads.map(({ x, y }, i) => daisy(i < 2 ? 18.5 : 18, -86 + 9 * i).at(x, y)),
    half`0 -64, 15.5 -64 c, 15.5 -55.5 c, 13.5 -54 c, 14 -51, 19 -46.6, 20.5 -40, 20.5 -25, 20.5 -10, 19.4 -3.4, 16.5 0 c, 0 0`.holed(
      slot(k`-13 -36, -13 -16`, 3),
    ),
    tiedBow(false).at(0, -59, 0, 0.62),
  )
}

/**
 * A peony is a list of two layers, so both are moved by the same amount; each is a local name
 * here, not the imported helper. The upper flower comes last, so the gap is taken from the two
 * beside it.
 */
export const peonyBowl = (): Piece[] =>
  arranged(
    fused(
      stem(k`-32 -40, 0 -34, 32 -40`, 4),
      stem(k`0 -34, 0 -70`, 5),
      leaf(-30, -40, -170, 32, 9),
      leaf(30, -40, -10, 32, 9),
    ),
    peony(24, -100).map((each) => each.at(-31, -56)),
    peony(24, -80).map((each) => each.at(31, -56)),
    peony(25).map((each) => each.at(0, -94)),
    half`0 -36, 40 -36 c, 40 -31 c, 37 -29 c, 34 -20, 26 -12.4, 13 -8 c, 12.6 -4, 15 0 c, 0 0`,
  )

/**
 * The short thick bar at y = -12 joins the feet of branch and leaves into one piece, behind the
 * dish's rim. The three blossoms on the branch are under 12 in radius and have no eye; the one of
 * 14 has.
 */
export const ikebana = (): Piece[] =>
  arranged(
    fused(
      stem(k`-8 -12, 13 -12`, 6),
      stem(k`-6 -12, -14 -50, -8 -84, -28 -118, -44 -128`, 4.4),
      stem(k`-11 -70, 0 -86, 12 -100`),
      leaf(6, -12, -82, 84, 4.6, { widest: 0.3 }),
      leaf(10, -12, -64, 62, 4.2, { widest: 0.3 }),
    ),
    fivePetals(11, -53, 'round').at(-44, -129),
    fivePetals(10.5, -73, 'round').at(13, -102),
    fivePetals(10, -63, 'round').at(-21, -95),
    fivePetals(14, -90, 'round').at(-26, -34),
    half`0 -16, 50 -16 c, 50 -12 c, 42 -7, 30 -4 c, 30 0 c, 0 0`,
  )

/**
 * The handle comes first and passes behind everything, its ends hidden by the rim. The weave is
 * two rows of slots with opposite slants, the lower three set midway between the upper four.
 */
export const basket = (): Piece[] =>
  arranged(
    stem(k`-40 -48, -38 -100, 0 -132, 38 -100, 40 -48`, 5),
    fused(
      stem(k`-40 -54, 0 -60, 40 -54`, 5),
      stem(k`0 -56, 2 -86`, 4),
      leaf(-40, -54, -170, 26, 8),
      leaf(40, -54, -10, 26, 8),
    ),
    tulip(0.3).at(2, -84),
    daisy(12, -84, 9).at(-42, -63),
    daisy(12, -74, 9).at(42, -65),
    rose(16, -94).at(-18, -69),
    rose(16, -64).at(18, -73),
    half`0 -52, 48 -52 c, 48 -44 c, 44 -42 c, 38.6 -20, 31 0 c, 0 0`.holed(
      each([-30, -10, 10, 30], (x) => slot(k`${x - 4} -26, ${x + 4} -36`)),
      each([-20, 0, 20], (x) => slot(k`${x - 4} -18, ${x + 4} -10`)),
    ),
  )

/**
 * There are no stems, and the leaves come after the heads so as to lie before them. The lower two
 * heads just touch at x = 0 and cover part of the upper one.
 */
export const hydrangeas = (): Piece[] =>
  arranged(
    hydrangea(31).at(0, -118),
    hydrangea(31).at(-31, -80, 12),
    hydrangea(31).at(31, -80, -12),
    leaf(-22, -56, -172, 40, 12),
    leaf(22, -56, -8, 40, 12),
    half`0 -58, 31 -58 c, 31 -52 c, 28 -51 c, 24 -4 c, 25 0 c, 0 0`,
  )
