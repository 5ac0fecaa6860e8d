// Flowers of the meadow and the field.
import {
  arc,
  around,
  both,
  disc,
  fringe,
  fused,
  half,
  k,
  oval,
  type Piece,
  strip,
  stroke,
  taper,
  together,
} from '../../../drawing'
import { blossom, petal, radial } from '../../../kits/blossoms'
import { lyingLeaf } from '../../../kits/foliage'
import { flowerPen } from '../../../kits/pens'

/**
 * Draws meadow and field flowers, as a head seen from the front or as a whole plant with its foot
 * near y = 0. Parts are drawn in a simple frame of their own, then placed by at, turned or
 * together and joined by fused. Holes in a flower's middle are cut after the joining, so that a
 * stem running under the head does not fill them. Such holes are given in final coordinates and
 * have to follow when the head moves.
 */
const { slot, dot } = flowerPen

/**
 * The six arcs cover 46 of each 60 degrees, and the 14 that remain hold the seed disc and the
 * petals together.
 */
export const sunflower = () =>
  blossom(18, 33, petal(33, 60, 5.8, { tip: 'point', widest: 0.42, root: 4.4 })).holed(
    around(6, slot(arc(28.5, 0, 46, 4)), { first: -80 }),
    dot(0, 0, 3.4),
    around(7, dot(16, 0, 3.2)),
  )

export const flwSunflowerStem = () => {
  // Shows a round shape from the side and puts it at the end of the bent stem. The petals and the
  // hole in the middle both go through it, so they keep the same tilt and centre.
  const bowed = (piece: Piece) => piece.scaled(0.6, 1).at(40, -134, 28)
  const leaf = { stalk: 9, widest: 0.35, stalkHalf: 2.4 }
  return fused(
    bowed(blossom(12, 25, petal(25, 48, 8.5, { tip: 'point', widest: 0.45, root: 6.2 }))),
    stroke(6, k`36 -140, 30 -154, 18 -160, 6 -150, 2 -130, 0 -100, 2 -40, 0 0`, 'round', 'butt'),
    lyingLeaf(34, 14, { ...leaf, teeth: 4, depth: 2.6 }).at(-2, -78, 160),
    lyingLeaf(32, 13, { ...leaf, teeth: 3, depth: 3 }).at(2, -46, 26),
  ).holed(bowed(disc(16, 10)))
}

export const flwDaisyStem = () =>
  fused(
    blossom(12, 15, petal(15, 37, 4.4, { root: 2.4 })).at(0, -118),
    stroke(4.2, k`0 -94, 0 -64, -2 0`, 'round', 'butt'),
    lyingLeaf(30, 7, { widest: 0.7, blunt: true, stalk: 6, stalkHalf: 2 }).at(0, -12, -150),
    lyingLeaf(34, 7.5, { widest: 0.7, blunt: true, stalk: 6, stalkHalf: 2 }).at(0, -20, -32),
    lyingLeaf(24, 6, { widest: 0.55, stalk: 4 }).at(0, -40, -140),
  ).holed(dot(0, -118, 8))

/** A cosmos with its feathery leaves. */
export const flowerStem = () => {
  const side = lyingLeaf(19, 3.5)
  // The frond lies along the x axis with its foot at the origin, so together can put it on either
  // side of the stem by angle alone.
  const frond = [
    stroke(4, k`0 0, 30 0`),
    lyingLeaf(21, 3.8).at(30, 0, -4),
    side.at(15, 0, -44),
    side.at(15, 0, 44),
  ]
  // Eight petals from -112.5 in steps of 45 leave the upright direction between two petals instead
  // of on one.
  return fused(
    blossom(8, 10, petal(10, 38, 9.5, { tip: 'square', widest: 0.75, root: 4.2 }), -112.5).at(0, -112),
    stroke(4.4, k`0 -106, 0.8 -60, 0 0`, 'round', 'butt'),
    together(frond, 0, -50, -150),
    together(frond, 0, -26, -32),
  ).holed(dot(0, -112, 5.5))
}

export const flwPoppy = () => {
  // One petal pointing right, uneven on its two sides. It starts at x = -2, beyond the centre, so
  // that opposite petals overlap when they are fused.
  const drawn = k`-2 0 c, 6 -12, 21 -25, 32 -31, 42 -30, 51 -25, 57 -13, 56 -3, 58.5 5, 55 16, 45 25, 34 30,
    21 26, 9 16`
  // The smaller petals point up and down and the full ones lie across them. The marks in the holes
  // use the same -4 and 176 degrees as the full petals and would slip off them if only one were
  // changed.
  return fused(
    drawn.at(0, 0, -90, 0.92),
    drawn.at(0, 0, 90, 0.92),
    drawn.turned(-4),
    drawn.turned(176),
  ).holed(
    disc(8.5),
    around(8, dot(16.5, 0, 2.1), { first: 22.5 }),
    [-4, 176].flatMap((degrees) => [
      slot(k`12 17.5, 17 20.5, 22.5 22`, 3).turned(degrees),
      slot(k`12 -17.5, 17 -20.5, 22.5 -22`, 3).turned(degrees),
    ]),
  )
}

export const flwPoppyStem = () => {
  const cup = half`0 -50, 8 -53, 17 -49 c, 23 -44, 24 -36 c, 31 -40, 38 -39, 45 -33 c, 43 -20, 35 -8,
    23 0, 10 2, 0 2`
  // Drawn hanging, with its top near 0 and its tip at 19, so it needs no turning at the end of the
  // drooping side stem.
  const bud = k`0 -3, 6 -1, 9 5, 8 12, 4 17, 0 19 c, -4 17, -8 12, -9 5, -6 -1`
  return fused(
    cup.at(0, -112),
    stroke(4.4, k`0 -114, -2 -60, 1 0`, 'round', 'butt'),
    stroke(4.2, k`-1 -56, 12 -74, 24 -96, 34 -106, 44 -102, 47 -90`),
    bud.at(47, -88),
    lyingLeaf(38, 7.5, { teeth: 4, depth: 3.4, widest: 0.45 }).at(0, -18, -140),
  ).holed(slot(k`-21 -142, -15 -133, -6 -128`, 3.5), slot(k`21 -142, 15 -133, 6 -128`, 3.5))
}

export const flwLavender = () => {
  const spike = (length: number) => {
    // The right edge from tip to foot, as shares of the length. For 50 it runs from 2.2 -49 over 4
    // -27.5 to 4.4 -2, with the tip of the spike at -53.
    const right = k`2.2 ${1 - length}, 4 ${-0.55 * length}, 4.4 -2`
    const scallops = fringe(right, 5, (i) => 2.6 + 0.3 * i, { style: 'soft' })
    return half`0 ${-length - 3}, ${scallops}, 3 0 c, 0 0`
  }
  // Each part is laid out along the x axis first and turned about the origin last, so all stalks
  // meet there. The spike starts one unit before the end of its stalk, which joins the two.
  const grown = (degrees: number, stalk: number, length: number) => [
    stroke(3.8, k`0 0, ${stalk} 0`, 'round', 'butt').turned(degrees),
    spike(length)
      .at(stalk - 1, 0, 90)
      .turned(degrees),
    // one ring of buds stands apart below the others
    both(oval(4, 2.9, 10).at(4, -2, -25)).map((bud) => bud.at(stalk - 9, 0, 90).turned(degrees)),
  ]
  // The band that ties the stalks is spread from -106 to -74 degrees, the angles of the outer
  // stalks, so it has to change with them.
  return fused(
    grown(-106, 66, 44).flat(),
    grown(-90, 76, 50).flat(),
    grown(-74, 62, 42).flat(),
    k`-1.8 2 c, 1.8 2 c, ${radial(k`24 -74 c, 24.5 -90, 24 -106 c`)}`,
    stroke(3.6, k`0 -10, 0 14`, 'round', 'butt'),
    lyingLeaf(34, 3.6).at(0, -6, -146),
    lyingLeaf(34, 3.6).at(0, -10, -34),
  )
}

export const blmFoxglove = () => {
  const bell = k`-1.9 -6 c, 1.9 -6 c, 3 0, 7.4 5, 8.4 14, 9.4 19, 12 23.5 c, 6 26.5, 0 25.5, -7 28.5, -12.4 26 c,
    -9.4 20, -8.4 12, -6 4, -2.6 0`
  const tip = half`0 -24 c, 2.6 -18, 4.6 -14 c, 3.2 -10, 5.2 -7 c, 3.6 -3, 2.6 0 c, 0 0`
  // Each row is a share of the stem, a side and a scale. The first gives x = -1 * 5 * 1.2 + 1 = -5
  // and y = -4 - 128 * 0.33, about -46. A side of -1 also mirrors the bell and turns it by +30,
  // which swings its mouth outwards to the left.
  const bells = [
    [0.33, -1, 1.2],
    [0.46, 1, 1.12],
    [0.58, -1, 1],
    [0.7, 1, 0.88],
    [0.81, -1, 0.74],
    [0.91, 1, 0.6],
  ]
  const leaf = lyingLeaf(50, 8.5, { widest: 0.42 })
  return fused(
    k`-14 0 c, -9 -6, 0 -8, 9 -6, 14 0 c`,
    stroke(taper(5.4, 4.2), k`0 -3, 0 -40, 1 -80, 2.5 -132`, 'butt'),
    tip.at(2.5, -131),
    bells.map(([at, side, scale]) =>
      bell.scaled(side, 1).at(side * 5 * scale + 1, -4 - 128 * at, -30 * side, scale),
    ),
    leaf.at(-6, -4, -160),
    leaf.at(6, -4, -20),
  )
}

export const blmThistle = () => {
  // The right side from the brush down to the stem. Mirrored it climbs the left side, and the
  // brush runs from -25 -108 to 25 -108 between the two, so its ends have to stay on the first
  // point of this edge.
  const side = k`25 -108 c, 20 -99, 11 -90 c, 20 -86 c, 17 -79, 22 -71 c, 15 -66, 16 -61 c, 10 -60, 5 -58 c`
  const brush = fringe(k`-25 -108, -14 -115, 0 -118, 14 -115, 25 -108`, 7, 8, { style: 'mane', lean: 0.15 })
  const leaf = half`0 -54 c, 3 -43 c, 10 -45 c, 4.5 -33 c, 14 -34 c, 5.5 -21 c, 14 -21 c, 4.5 -9 c, 2.5 0 c, 0 0`
  const scale = (way: Piece) => strip(2.4, way)
  return fused(
    k`${side.mirrored()}, ${brush}, ${side}`,
    stroke(5, k`0 0, 0 -60`, 'butt'),
    leaf.at(-1, -27, -52),
    leaf.at(1, -14, 56, 0.9),
  ).holed(
    scale(k`-10 -65.5, -6.2 -70.5, -2.6 -65.5`),
    scale(k`2.6 -65.5, 6.2 -70.5, 10 -65.5`),
    scale(k`-5.4 -74, 0 -78.2, 5.4 -74`),
    [k`-7 -96, -12 -107`, k`0 -95, 0 -109`, k`7 -96, 12 -107`].map((way) => slot(way)),
  )
}
