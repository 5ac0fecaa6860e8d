// Flowers that grow from a bulb in spring.
import { behind, blade, fused, half, k, type Piece, stroke, swell, taper, twig } from '../../../drawing'
import { blossom, petal } from '../../../kits/blossoms'
import { leafProfiles } from '../../../kits/foliage'
import { flowerPen } from '../../../kits/pens'

/**
 * Draws spring bulb flowers by joining outlines, strokes and leaves into one Piece or a short list
 * of pieces. Height runs towards negative y, and in the blm drawings the stems and leaves begin a
 * few units above y = 0, where the ground or the foot of the stem is. A symmetrical part goes to
 * half as its right side only, beginning and ending on x = 0. fused makes touching parts one
 * shape, while behind cuts a part back round whatever stands in front of it. A hole belongs to the
 * frame of the piece it is cut from, so it has to be cut before that piece is moved, or be given
 * in the new place.
 */
const { slot } = flowerPen

/** A cup of three petals on the ground line. */
const tulipHead = (slotWidth: number): Piece =>
  half`0 -101 c, 7 -92, 11.5 -82, 14 -73 c, 20 -86, 29 -94 c, 34 -76, 37 -56, 33 -33, 19 -9, 3 0 c, 0 1`.holed(
    slot(k`-13 -67, -18 -50, -17 -32, -12 -20`, slotWidth),
    slot(k`13 -67, 18 -50, 17 -32, 12 -20`, slotWidth),
  )

export const tulip = () => fused(tulipHead(3.3), stroke(6, k`0 -4, 0 14`, 'butt'))

/**
 * The head is shrunk to 0.62 and its windows shrink with it, so they are asked for at 6 to come
 * out near 3.7, close to the 3.3 of the plain tulip. The foot of the head lands at about -147.4,
 * and the stem starts at -152 so that it overlaps the head and leaves no seam.
 */
export const tulipStem = () =>
  fused(
    tulipHead(6).at(0, -148, 0, 0.62),
    stroke(5.4, k`0 -152, 0 0`, 'butt'),
    k`-7 0 c, -14 -30, -23 -62, -29 -92, -30 -116 c, -20 -96, -9 -70, -2.1 -44 c, 0 0 c`,
    k`7 0 c, 16 -34, 26 -72, 31 -108, 31 -138 c, 21 -116, 9 -92, 2.1 -66 c, 0 0 c`,
  )

export const daffodil = () => {
  // Squeezing only x shows the round blossom a little from the side: a petal that reaches 50
  // upwards reaches about 39 sideways.
  const petals = blossom(6, 11, petal(11, 50, 13, { tip: 'point', widest: 0.5, root: 8 }), -100).scaled(
    0.78,
    1,
  )
  const neck = stroke(4.4, k`-2 4, -7 26, -11 50, -12 74, -10 98`, 'round', 'butt')
  const trumpet = k`2 -12, 14 -12.5, 28 -14.5, 39 -19 c, 45 -21, 50 -26 c, 54 -14, 55.5 -2, 54 10, 49 21 c, 43 17,
    38 15 c, 27 10, 13 6, 0 2, -2 -5`
  const mouth = k`47 -17, 50 -9, 50 4, 47 13.5, 44.4 4, 44 -9`
  // The petals are cut back by the trumpet before its mouth is opened. With the holed trumpet in
  // front instead, parts of the petals could show inside the mouth.
  return [behind(fused(petals, neck), [trumpet], { gap: 3 }), trumpet.holed(mouth)]
}

export const flwIris = () => {
  const flower = half`0 -117, 9 -113, 17 -104, 18 -94, 11 -86 c, 20 -94, 30 -92, 32 -81, 22 -71 c, 34 -76, 47 -71,
    55 -62, 57 -53, 55 -42, 49 -33 c, 45 -42, 38 -48, 28 -51, 19 -50 c, 22 -41, 21 -31, 15 -21, 8 -15, 0 -13`
  // The leaf is a piece of its own. Its foot starts at x = 8 while half of the 5 wide stem ends at
  // 2.5, so a gap of about 5.5 stays open at the bottom. The two slots are mirror images written
  // out by hand and have to change together.
  return [
    k`8 64 c, 13 30, 21 0, 30 -24 c, 28 8, 22 38, 15 64 c`,
    fused(flower, stroke(5, k`0 -20, 1 20, 0 64`, 'round', 'butt')).holed(
      slot(k`15 -46, 14 -36, 10 -26`, 3.4),
      slot(k`-15 -46, -14 -36, -10 -26`, 3.4),
    ),
  ]
}

/** What the narrow leaves of bulbs do: broad soon, then long and thin. */
const grass = (way: Piece, foot: number, widest: number, at = 0.3): Piece =>
  stroke(swell(foot, widest, 2.6, at), way, 'butt', 'point')

/** The ground from which stems and leaves come. */
const soil = (left: number, right: number): Piece =>
  k`${left} 0 c, ${left + 3} -5, ${(left + right) / 2} -8, ${right - 3} -5, ${right} 0 c`

export const blmCrocus = () => {
  const goblet = half`0 -58.5, 3.4 -53, 4.8 -47, 4.5 -42 c, 5.4 -48, 8 -52, 10.6 -45, 11.5 -36, 10.6 -24, 7 -12,
    2.5 -3, 0 0`
  // The points are written growing downwards and then flipped, so the foot stays at 0 and the tip
  // comes to -32. The window cut later is given in flipped coordinates, with negative y.
  const bud = k`-2 0 c, -5 5, -5.6 10, -4 20, 0 32 c, 4.6 22, 6.5 12, 5.6 5, 2 0 c`.scaled(1, -1)
  // Stems and leaves begin at y = -3, inside the mound of soil, so their blunt feet vanish in it.
  // The main stem ends at -30, some 6 units inside the goblet, whose foot sits at -24.
  return fused(
    soil(-26, 25),
    stroke(5, k`-3 -3, -2 -14, 0 -30`, 'butt'),
    goblet.at(0, -24, 0, 1.4),
    stroke(4, k`8 -3, 14 -14, 20 -23`, 'butt'),
    bud.holed(slot(k`1.4 -8, 1.8 -16, 0.6 -24`)).at(19, -21, 28, 1.2),
    grass(k`-19 -3, -29 -30, -37 -58, -44 -88`, 4.6, 5.4),
    grass(k`-10 -3, -17 -26, -24 -46, -33 -62`, 4.2, 5),
    grass(k`19 -3, 36 -24, 43 -48, 50 -76`, 4.6, 5.4),
  )
}

export const blmBluebell = () => {
  // it grows up, and is turned to hang
  const bell = half`0 -18.2 c, 8.6 -19.5 c, 6 -16, 5.2 -12, 4.8 -7, 3.4 -4 c, 2.6 1 c, 0 1`
  const way = k`0 -6, 1 -40, 3 -72, 10 -94, 24 -106, 42 -107, 58 -96`
  // Each row places a bell at a share of the stem, from 0 at the foot to 1 at the tip. The lean
  // falls from 142 to 70 because the stem itself bends over towards its tip, and a constant lean
  // would swing the last bells too far round.
  const bells = [
    { at: 0.5, scale: 1.1, lean: 142 },
    { at: 0.67, scale: 1.02, lean: 110 },
    { at: 0.83, scale: 0.92, lean: 92 },
    { at: 0.97, scale: 0.78, lean: 70 },
  ]
  return fused(
    twig(
      way,
      taper(4.2, 3),
      bells.map((spot) => ({ side: -1, leaf: bell, ...spot })),
    ),
    soil(-15, 16),
    grass(k`-7 -3.5, -14 -24, -23 -43, -36 -58`, 7, 9),
    grass(k`8.5 -3.5, 12 -16, 15 -30, 23 -42`, 7, 8.5),
  )
}

export const blmSnowdrops = () => {
  const flower = half`0 -38, 4.6 -34, 6 -27, 4 -17 c, 8 -25, 13 -33, 15.6 -29, 13.6 -20, 9 -13, 4.4 -10.5,
    4.6 -7, 2.6 -5 c, 1.7 0 c, 0 0`
  // The flower is the top of a twig without side leaves, so it takes the direction in which the
  // way ends. The last points of each way therefore have to run downwards for the flower to hang.
  // At 1.25 the 38 long flower takes 47.5, so the first one, hung from y = -49, ends just above
  // the ground.
  const nodding = (way: Piece) => twig(way, 3.4, [], { top: flower, topScale: 1.25 })
  return fused(
    soil(-14, 24),
    nodding(k`-8 -2, -12 -26, -18 -50, -30 -64, -40 -65, -45 -58, -46 -49`),
    nodding(k`6.5 -2, 7 -40, 8 -74, 12 -94, 20 -101, 27 -96, 29 -86`),
    grass(k`0 -3.5, -3 -20, -5 -36, -9 -52`, 6, 7.5),
    grass(k`14 -3.5, 19 -14, 24 -25, 32 -34`, 6, 7.5),
  )
}

export const blmLilyOfTheValley = () => {
  const bell = half`0 -20 c, 4.6 -16.8 c, 9.4 -19.4 c, 7.6 -15, 7.4 -10, 5 -6, 1.6 -4.5 c, 1.6 0 c, 0 0`
  const way = k`6 -4, 8 -40, 14 -72, 28 -94, 50 -104, 72 -96, 90 -74`
  // The scales shrink and the leans drop towards the tip, as the way arches over and comes down
  // again. Shares stay below 1, so the last bell still sits on the stem.
  const bells = [
    { at: 0.46, scale: 0.92, lean: 122 },
    { at: 0.61, scale: 0.9, lean: 108 },
    { at: 0.75, scale: 0.84, lean: 90 },
    { at: 0.875, scale: 0.78, lean: 66 },
    { at: 0.985, scale: 0.7, lean: 48 },
  ]
  const stem = fused(
    twig(
      way,
      3.6,
      bells.map((spot) => ({ side: -1, leaf: bell, ...spot })),
    ),
    k`3 0 c, 4 -6, 8 -6, 9 0 c`,
  )
  // The slot is cut while the leaf still stands upright on the origin, so it turns and moves with
  // the leaf. Its width of 2.7 equals the gap left along the stem below.
  const leaf = blade(126, 17, leafProfiles.ovate, { foot: 3, rib: false })
    .holed(slot(k`0 -24, 0 -98`, 2.7))
    .at(-2, -1, -10)
  return [stem, behind(leaf, [stem], { gap: 2.7 })]
}
