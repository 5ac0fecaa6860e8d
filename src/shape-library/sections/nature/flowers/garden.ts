// Flowers of gardens, and of shrubs and trees there.
import {
  around,
  behind,
  both,
  crease,
  disc,
  fringe,
  fused,
  half,
  k,
  layered,
  type Piece,
  strip,
  stroke,
  taper,
  together,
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
 * Draws garden flowers and flowering shrubs, some seen from the front round the origin and others
 * from the side on a stem or twig. Petal outlines come from blossom or sectorPetals, or are
 * written point by point, and the inner lines are then cut out of them as holes. Points given to
 * radial are a distance and an angle, where 0 degrees points right, -90 up and 90 down. Angles of
 * holes are chosen to fit the petals beneath them, so the two have to change together. Where parts
 * must stay distinct, layered and behind cut the rear ones back and leave a gap.
 */
const { slot, dot } = flowerPen

export const cherryBlossom = () =>
  blossom(
    5,
    19,
    petal(19, 60, 22, { tip: 'notch', root: 11, notch: 13, shoulder: 0.76, widest: 0.64 }),
  ).holed(dot(0, 0, 3.2), around(5, stamen(radial(k`8.5 0, 14 3, 21 2`), 3.1, 5)))

/** The rim of a petal that curls: between two angles, by a distance at its middle and at its ends. */
const ruffle = (middle: number, ends: number, from: number, span: number): Piece =>
  slot(radial(k`${ends} ${from}, ${middle} ${from + span / 2}, ${ends} ${from + span}`), 2.4)

/**
 * Eight petals with uneven tips, covered by three rings of curled rims. Everything inside the
 * outline is a hole, so rims that grow until they touch would cut the flower into loose parts.
 */
export const flwPeony = () => {
  const tips = [64, 59, 63, 58, 65, 60, 62, 58]
  const drawn = (i: number) => petal(43, tips[i], 19, { widest: 0.66, root: 15.5 })
  // These nodes are not positions: x is the distance of a rim from the centre and y the angle at
  // which it starts. The first one, 37 and -104 with a span of 30, runs from -104 to -74, and the
  // next starts at -54, so 20 degrees stay solid.
  const outer = k`37 -104, 36 -54, 37 2, 36 50, 37 100, 36 150, 37 204`.nodes
  // Matched to the nodes above by index, so both lists need the same length.
  const spans = [30, 36, 30, 34, 30, 36, 30]
  // Each row is distance, start angle and span. The first five make a ring about 25 out and the
  // last three a ring at 15.
  const middle = [
    [26, -80, 44],
    [25, -16, 40],
    [26, 50, 46],
    [25, 126, 42],
    [26, 190, 40],
    [15, -50, 70],
    [15, 60, 64],
    [15, 160, 70],
  ]
  return blossom(8, (i) => 43 + (i % 3), drawn).holed(
    outer.map(({ x, y }, i) => ruffle(x, x - 3.5, y, spans[i])),
    middle.map(([distance, from, span]) => ruffle(distance, distance - 3.5, from, span)),
    ruffle(5.5, 4, 0, 140),
  )
}

export const flwCarnation = () => {
  // The teeth are 7 deep except the first and the last, where i % 7 is 0 and the depth is 5.5. The
  // fringe runs between -34 -84 and 34 -84, the same corners the outline below has on both sides
  // of it, so moving one end means moving both.
  const frill = fringe(k`-34 -84, -17 -102, 0 -108, 17 -102, 34 -84`, 8, (i) => (i % 7 ? 7 : 5.5), {
    style: 'mane',
    lean: 0.1,
    belly: 0.25,
  })
  // The leaf lies along the x axis, so -32 and -148 degrees make a mirrored pair, each 58 degrees
  // from upright.
  const narrow = lyingLeaf(30, 4.4)
  const low = lyingLeaf(24, 4.2)
  return fused(
    k`-8.5 -60 c, -18 -66, -28 -74, -34 -84 c, ${frill}, 34 -84 c, 28 -74, 18 -66, 8.5 -60 c, 7.5 -48, 4.5 -36 c,
      -4.5 -36 c, -7.5 -48`,
    stroke(4.2, k`0 -40, 1 0, 0 40`, 'round', 'butt'),
    [narrow.at(0, -6, -148), narrow.at(0, -6, -32), low.at(0, 22, -150), low.at(0, 22, -30)],
  ).holed([k`-8 -70, -17 -84`, k`0 -71, 0 -88`, k`8 -70, 17 -84`].map((way) => slot(way, 2.4)))
}

export const flwFuchsia = () => {
  const sepals = fused(
    half`0 -46, 6 -44, 8 -30, 10 -22 c, 24 -26, 38 -36, 50 -54 c, 52 -36, 42 -16, 16 -8, 0 -6`,
    stroke(5.4, k`0 -42, -2 -66, -16 -82, -40 -86`),
    lyingLeaf(48, 15).at(-10, -78, -30),
    lyingLeaf(40, 13).at(-30, -85, -120),
  )
  const skirt = half`0 -14, 14 -12, 28 6, 36 28 c, 24 40, 12 34 c, 7 43, 0 43`.holed(
    both(crease(k`9 6, 14 24`, 4.6)),
  )
  // The first entry is in front, so the skirt is cut back by 4 round the sepals. The stamens are
  // fused to the skirt first and start above its lower edge, which keeps them joined to it.
  return layered(
    [sepals, fused(skirt, stamen(k`0 38, 0 78`, 4.6, 9), both(stamen(k`9 34, 15 62`, 4.6, 8)))],
    { gap: 4 },
  )
}

export const blmAnemone = () =>
  sectorPetals(evenPetals(6, 38, 60, sectorProfiles.broad)).holed(
    disc(13),
    around(6, slot(radial(k`35 -2, 31 5, 27 12`))),
    around(12, slot(radial(k`17.5 0, 22.5 0`)), { first: -75 }),
  )

export const blmPansy = () => {
  const { wide, round } = sectorProfiles
  // A dark line from the centre along one angle. The rays between 60 and 120 degrees lie on the
  // broad lower petal and run to 29; those on the side petals stop at 23.
  const ray = (degrees: number) => {
    const end = degrees > 60 && degrees < 120 ? 29 : 23
    return stroke(taper(3.2, 4.2), radial(k`14 ${degrees}, ${end} ${degrees}`), 'butt')
  }
  // The five sectors join end to end, and the last one closes the circle at 398, which is 38 +
  // 360. Changing one border means changing the neighbour that shares it.
  return sectorPetals([
    { from: 38, to: 142, inner: 26, outer: 54, profile: wide },
    { from: 142, to: 210, inner: 26, outer: 47, profile: round },
    { from: 210, to: 272, inner: 31, outer: 58, profile: round },
    { from: 272, to: 330, inner: 31, outer: 58, profile: round },
    { from: 330, to: 398, inner: 26, outer: 47, profile: round },
  ]).holed(
    dot(0, 0, 4),
    slot(radial(k`23 332, 19 324, 15 316`), 2.6),
    slot(radial(k`28 208, 23 216, 18 224`), 2.6),
    slot(radial(k`28 271, 23.5 268.5, 19 266`), 2.6),
    [67, 90, 113, -6, 17, 163, 186].map(ray),
  )
}

export const blmDahlia = () => {
  // A V-shaped fold whose point is the middle node. In the outer ring a fold covers 20 of each 30
  // degrees and in the inner ring 30 of each 45, so solid bridges remain between them.
  const fold = (way: Piece) => strip(2.6, radial(way)).straight()
  return sectorPetals(evenPetals(16, 45, 62, sectorProfiles.pointed)).holed(
    dot(0, 0, 6.5),
    around(12, fold(k`29 -10, 40 0, 29 10`), { first: -75 }),
    around(8, fold(k`14 -15, 23 0, 14 15`), { first: -67.5 }),
  )
}

export const blmCamellia = () => {
  // The parameter named half hides the imported half within this function; here it is a number,
  // half the angle of the arch.
  const arch = (inner: number, outer: number, half: number) => {
    // The arch bends at 72 percent of its height. For 26, 32.5 and 16.5 that is 30.68 out at about
    // 9.9 degrees, which gives it round shoulders instead of a point.
    const shoulder = inner + 0.72 * (outer - inner)
    return slot(
      radial(
        k`${inner} ${-half}, ${shoulder} ${-0.6 * half}, ${outer} 0, ${shoulder} ${0.6 * half}, ${inner} ${half}`,
      ),
      3,
    )
  }
  // The leaf is drawn away from the origin, from 40 to 86 out, so turning it swings it round the
  // flower. Its foot lies under petals that reach 54, and the two turns, 67.5 and -112.5, put the
  // leaves exactly opposite each other.
  const leaf = half`0 -86 c, 6 -79, 12 -71, 13 -63, 10 -55, 7 -46 c, 0 -40`.holed(slot(k`0 -57, 0 -76`, 3))
  return fused(
    sectorPetals(evenPetals(8, 37, 54, sectorProfiles.round, -67.5)),
    leaf.turned(67.5),
    leaf.turned(-112.5),
  ).holed(
    dot(0, 0, 5),
    around(8, arch(26, 32.5, 16.5), { first: -45 }),
    around(5, arch(14, 21, 25), { first: -54 }),
  )
}

export const blmHydrangea = () => {
  // from the front backwards: where, how large, and how it is turned
  const florets = [
    [-30, -36, 17, 10],
    [0, -32, 19, -15],
    [30, -38, 17, 20],
    [-48, -56, 16, 0],
    [-17, -59, 19, 30],
    [14, -61, 18, 5],
    [45, -60, 16, -20],
    [-34, -81, 17, 15],
    [-1, -86, 18, -10],
    [31, -83, 17, 40],
    [-18, -104, 14, 60],
    [14, -106, 14, 20],
  ].map(([x, y, radius, degrees]) =>
    sectorPetals(evenPetals(4, 0.46 * radius, radius, sectorProfiles.floret, degrees))
      .holed(dot(0, 0, 2.2))
      .at(x, y),
  )
  const leaf = lyingLeaf(64, 18, { teeth: 6 }).holed(slot(k`14 0, 50 0`))
  const stalk = fused(stroke(6, k`0 -30, 0 12`, 'butt'), leaf.at(0, -8, -6), leaf.at(0, -8, 186))
  // The florets cover one another in list order, with a gap at each overlap. The stalk and its
  // leaves are cut back by the whole florets, not by the trimmed ones.
  return [layered(florets, { least: 35, gap: 2.7 }), behind(stalk, florets)]
}

/** Two blooms with a wide standard over their wings, and tendrils. */
export const blmSweetPea = () => {
  const standard = half`0 -24 c, 5 -33, 15 -38, 26 -36, 36 -28, 41 -15, 38 -2, 28 7, 14 8, 0 8`
  const wings = half`0 -8 c, 6 -17, 17 -17, 21 -8, 18 6, 9 16, 0 23 c`
  // Each row is x, y, angle and scale, and is used twice: for the wings that join the stem and for
  // the standard behind them. Using the same row keeps both halves of a bloom together.
  const blooms = [
    [-8, -100, -8, 1],
    [27, -54, 24, 0.86],
  ] as const
  const stem = fused(
    stroke(5, k`-30 16, -24 -14, -16 -46, -9 -82`, 'butt'),
    stroke(5, k`-18 -40, -2 -28, 14 -28, 22 -38`),
    stroke(4.4, k`-24 -12, -8 -12, 8 -4, 13 10, 4 20, -7 16`),
    stroke(4.4, k`-17 -42, -34 -42, -47 -53, -45 -67, -33 -70`),
    lyingLeaf(44, 11).at(-25, -14, -152),
    blooms.map(([x, y, degrees, scale]) => wings.at(x, y, degrees, scale)),
  )
  // Each standard is cut back by the stem, which includes the wings, so it stands apart from its
  // own flower by 3.5. The standards are not cut by each other, so the rows have to keep them from
  // overlapping.
  return [
    ...blooms.flatMap(([x, y, degrees, scale]) =>
      behind(standard.at(x, y, degrees, scale), [stem], { gap: 3.5 }),
    ),
    stem,
  ]
}

export const blmMorningGlory = () => {
  // Turns a drawing made in a circle of radius 1 into the flower's face, an ellipse of 34 by 26
  // tilted by -14 degrees. Slots are made after this step, because a slot stretched by it would no
  // longer be equally wide everywhere.
  const face = (way: Piece) => way.scaled(34, 26).at(0, 0, -14)
  const rim = blossom(5, 1.04, radial(k`0.97 -18, 0.94 0, 0.97 18`), -54)
  const rays = around(5, k`0.36 0, 0.86 0`).map((way) => slot(face(way), 2.8))
  const trumpet = [
    face(rim).at(16, -58),
    k`-2.6 2 c, -1.6 -12, 1 -24, 1 -40, 24 -40, 20 -33, 12 -22, 6 -11, 2.6 2 c`,
  ]
  const leaf = half`0 -37 c, 6 -28, 13 -17, 16 -6, 11 2, 5 2, 1.8 0 c, 0 0`
  // The rays are cut after everything is fused, so they need the final centre of the face. The rim
  // is at 16 -58 and the trumpet moves by -6 -9, which gives the 10 -67 used for the holes; these
  // three places have to change together.
  return fused(
    stroke(4.6, k`-56 8, -34 -4, -12 -8, 12 -6, 32 -12, 46 -24, 46 -36, 40 -42`),
    stroke(4, k`-46 2, -44 -18, -50 -30`),
    leaf.at(-49, -28, -28),
    together(trumpet, -6, -9),
  ).holed(together([dot(0, 0, 4.4), ...rays], 10, -67))
}

export const blmMagnolia = () => {
  const bloom = k`-1 -45 c, -13 -49, -27 -57, -37 -65, -42 -72 c, -32 -74, -22 -72, -15 -67 c, -21 -80, -25 -95,
    -25 -110 c, -17 -104, -11 -97, -9 -92 c, -8 -103, -5 -111 c, -1 -107, 2 -103 c, 3 -114, 8 -126 c, 13 -115, 14.5 -104 c,
    17 -108, 21 -111 c, 24 -102, 24 -92 c, 31 -102, 41 -110 c, 41 -94, 37 -79, 30 -66 c, 41 -70, 53 -72 c, 44 -61,
    34 -52, 24 -46, 16 -43 c`
  const bud = half`0 -23 c, 4 -17, 6.4 -10, 5 -4, 1.8 0 c, 0 0`
  // The bloom is not moved, so its two slots use the coordinates of its own outline. The bud and
  // the strokes start inside their neighbours, which lets fused join them without a seam.
  return fused(
    stroke(taper(6.4, 4.6), k`-54 20, -42 8, -32 -2, -22 -8, -12 -16, -2 -28, 6 -46`, 'butt'),
    stroke(4.2, k`-32 -2, -37 -8, -41 -17`),
    bud.at(-40.5, -15, -18, 1.15),
    stroke(taper(3.4, 5), k`-14 -14, -4 -16, 5 -13`),
    bloom,
  ).holed(slot(k`2 -96, -2 -78, 2 -60`, 3.1), slot(k`14.6 -96, 18.5 -78, 14 -60`, 3.1))
}
