// Flowers of warm countries and of ponds.
import {
  arc,
  around,
  behind,
  disc,
  fringe,
  fused,
  half,
  k,
  layered,
  type Piece,
  stroke,
  taper,
} from '../../../drawing'
import {
  blossom,
  evenPetals,
  petal,
  radial,
  sectorPetals,
  sectorProfiles,
  stamen,
} from '../../../kits/blossoms'
import { lyingLeaf } from '../../../kits/foliage'
import { flowerPen } from '../../../kits/pens'

/**
 * Draws tropical and water flowers, from single outlines with holes to lists of parts that keep a
 * gap between them. Flowers seen from the front are built round the origin with distances and
 * angles, while side views are written as outlines, with half for the symmetrical ones. Parts in
 * front are finished first, since behind and layered need them to cut back what lies at the rear.
 */
const { slot, dot } = flowerPen

/**
 * Takes the line and its width and makes both slots itself; elsewhere a both imported from the
 * drawing module takes a finished piece. The line has to be given for one side only, since the
 * second slot is its mirror image across x = 0.
 */
const both = (way: Piece, width: number) => [slot(way, width), slot(way.scaled(-1, 1), width)]

export const lotus = () =>
  half`0 -102 c, 7 -90, 12 -76, 13 -63 c, 17 -77, 25 -90 c, 32 -77, 35 -64, 35 -52 c, 43 -62, 55 -70 c, 55 -56,
    52 -43, 47 -33 c, 59 -39, 73 -40 c, 64 -22, 48 -7, 28 2, 14 4, 5 4 c, 5 18 c, 0 18`.holed(
    both(k`11 -60, 17 -42, 18 -24, 13 -9`, 3),
    both(k`33 -47, 34 -34, 29 -21, 21 -10`, 3),
  )

export const blmWaterLily = () => {
  const bloom =
    half`0 -86 c, 6 -76, 9 -68, 9 -62 c, 11 -70, 16 -78 c, 22 -68, 25 -60, 25 -52 c, 30 -58, 38 -62 c,
    39 -50, 37 -42, 34 -36 c, 42 -37, 50 -34 c, 43 -28, 35 -25, 26 -24 c, 14 -20, 0 -18 c`.holed(
      both(k`26 -48, 20 -40, 12 -34`, 2.6),
      both(k`9 -60, 6 -48, 3 -38`, 2.6),
    )
  // The rim runs from 74 to 406 degrees, which is 332, so 28 degrees stay open. The corner at 2
  // -10 draws that opening in to the notch of the pad.
  const pad = k`2 -10 c, ${arc(62, 74, 406, 18, 0, -12, 17)}`
  return [bloom, behind(pad, [bloom], { gap: 2.6 })]
}

export const flwLily = () => {
  // The tip lies at 64 4, off the axis, so all six petals curl the same way round.
  const drawn = k`22 -7.4, 35 -12, 47 -10, 57 -4, 64 4 c, 55 9.5, 44 12, 32 10.5, 21 7.4`
  return blossom(6, 14, drawn).holed(
    dot(0, 0, 3.4),
    around(6, stamen(radial(k`9 0, 24 1.5, 37 2`), 2.7, 5.2)),
    around(6, dot(45, -5, 2.4)),
  )
}

/** Three blooms like moths hang from an arching stem, buds at its end. */
export const flwOrchid = () => {
  const bloom =
    half`0 -34, 7 -31, 10 -21, 8 -12 c, 20 -24, 34 -21, 38 -6, 30 8, 12 5 c, 20 14, 21 26, 13 29, 6 20 c, 5 26, 0 28`.holed(
      half`0 -3 c, 4.4 3, 4 10, 0 13`,
    )
  const blooms = [bloom.at(-22, -66, -6), bloom.at(36, -48, 6, 0.84)]
  const plant = fused(
    stroke(6, k`-50 64, -60 30, -62 -10, -56 -52, -36 -84, -4 -98, 30 -92, 58 -74, 74 -48, 78 -20`, 'butt'),
    half`0 -11, 6 -5, 6 5, 0 12`.at(74, -16, 6, 1.2),
    half`0 -11, 6 -5, 6 5, 0 12`.at(66, 10, 10, 0.9),
    stroke(4.6, k`78 -40, 74 -16, 67 6`),
    lyingLeaf(60, 14, { widest: 0.55, blunt: true }).at(-46, 58, -158),
    lyingLeaf(72, 16, { widest: 0.55, blunt: true }).at(-54, 60, -14),
  )
  // The blooms come first and so stay in front; the stem, buds and leaves are cut back round them
  // by 3.4.
  return layered([...blooms, plant], { gap: 3.4, least: 60 })
}

export const flwHibiscus = () => {
  const vein = slot(radial(k`22 -9, 33 -1, 43 9`), 3)
  // Petals stand at -120, -48, 24, 96 and 168 degrees. The veins go on three of them, leaving out
  // the one at -48, where the column lies.
  const petals = blossom(5, 19, petal(19, 56, 24, { widest: 0.62, root: 11 }), -120).holed(
    [-120, 24, 168].map((degrees) => vein.turned(degrees)),
  )
  // The point 34 -50 is the end of the column's stroke and has to move with it. The three angles
  // fan out by 64 degrees on either side of -66.
  const stigma = (degrees: number) => stamen(k`0 0, 8 0`, 3, 4.6).at(34, -50, degrees)
  const column = fused(stroke(taper(5.6, 4.2), k`0 0, 15 -12, 27 -28, 34 -50`), [-130, -66, -2].map(stigma))
  return [behind(petals, [column]), column]
}

export const blmFrangipani = () =>
  sectorPetals(evenPetals(5, 19, 58, sectorProfiles.pinwheel, -100)).holed(
    dot(0, 0, 3.8),
    around(5, slot(radial(k`16 -1, 12 -12, 9 -30`)), { first: -100 }),
  )

export const blmPassionFlower = () => {
  // The spread comes first so that the new outer distance replaces the one from evenPetals: 66 for
  // even petals and 61 for odd ones.
  const tepals = evenPetals(10, 40, 66, sectorProfiles.lance).map((sector, i) => ({
    ...sector,
    outer: i % 2 ? 61 : 66,
  }))
  // One arm along 0 degrees, whose first point lies near -60 degrees, halfway to its neighbour.
  // Three copies 120 degrees apart therefore link up into a single outline when their nodes are
  // strung together below.
  const arm = k`1.3 -2.3 c, 5 -1.4 c, 6.6 -2.8, 9 -2.2, 10.4 0, 9 2.2, 6.6 2.8, 5 1.4 c`
  const anther = k`12 -1.3 c, 14.4 -1.3 c, 15 -4, 17 -5.2, 18.4 -3, 18.6 0, 18.4 3, 17 5.2, 15 4, 14.4 1.3 c,
    12 1.3 c`
  return [
    sectorPetals(tepals).holed(disc(21, 24), around(16, slot(radial(k`26.5 0, 37 4`)), { first: -78.75 })),
    k`${around(3, arm, { first: -30 }).flatMap(({ nodes }) => nodes)}`,
    around(5, anther),
  ]
}

export const blmCallaLily = () => {
  const spathe = k`-3.6 0 c, -4 -20, -6 -38, -13 -56, -22 -76, -29 -100, -28 -124, -33 -146 c, -16 -141, 6 -136,
    28 -125, 46 -107, 56 -88, 57 -74, 50 -65 c, 40 -60, 28 -52, 17 -38, 9 -22, 4.4 -10, 3.6 0 c`
  const way = k`7 -88, 13 -97, 18 -107, 20 -118`
  // The width along the spadix, for a share from 0 to 1: 4.8 at the foot, 7.2 at 0.625 and about
  // 6.2 at the tip.
  const thick = (share: number) => 4.8 + 2.4 * Math.sin(0.8 * Math.PI * share)
  // The hole follows the same way with 6 more in width, which leaves about 3 free on each side of
  // the spadix.
  return [
    spathe.holed(
      slot(k`-20 -128, -18 -108, -8 -88, 8 -76, 28 -72, 47 -78`, 3),
      stroke((share) => thick(share) + 6, way),
    ),
    stroke(thick, way),
  ]
}

export const blmBirdOfParadise = () =>
  k`-26 0 c, -28 -24, -30 -46, -33 -68, -40 -82 c, -32 -88, -20 -93, -8 -96 c, -15 -112, -23 -132, -27 -152 c,
    -16 -140, -8 -126, -4 -110 c, -5 -128, -6 -144, -4 -160 c, 3 -146, 7 -130, 7.5 -108 c, 12 -126, 14 -140, 20 -154 c,
    22 -138, 21 -122, 16 -106 c, 28 -110, 42 -116, 54 -126 c, 48 -112, 38 -101, 26 -93 c, 42 -88, 60 -80, 78 -70 c,
    58 -68, 36 -66, 14 -62, -4 -58, -18 -50, -21 -28, -20 0 c`.holed(slot(k`-30 -82, -14 -82, 4 -80`, 3.2))

export const blmProtea = () => {
  // Runs from the top at 0 -114 to 12 -101, the points that stand before and after it in the
  // outline. Only the right side is needed, because half mirrors it.
  const fur = fringe(k`0 -114, 7 -111, 12 -101`, 3, 2.4, { style: 'soft' })
  return half`0 -114, ${fur}, 12 -101 c, 17 -110, 21 -117 c, 25 -108, 26 -100 c, 32 -112 c, 36 -102, 36 -94 c,
    45 -102 c, 46 -92, 44 -82 c, 54 -88 c, 52 -70, 42 -50, 26 -36, 14 -30, 7 -27 c, 7 -20 c, 18 -27, 32 -30, 44 -28 c,
    34 -17, 20 -11, 7 -10 c, 6 0 c, 0 0`.holed(
    both(k`21 -90, 17.5 -79, 13 -68`, 2.6),
    both(k`31.5 -84, 27 -72, 21 -61`, 2.6),
    both(k`40.5 -74, 35 -62, 28 -52`, 2.6),
    slot(k`-11 -98, -5 -94, 0 -93, 5 -94, 11 -98`, 2.4),
  )
}
