// Flowers of gardens, and of shrubs and trees there.
import {
  around,
  behind,
  disc,
  fringe,
  fused,
  half,
  k,
  layered,
  type Piece,
  strip,
  stroke,
  swell,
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

export const flwPeony = () => {
  const tips = [64, 59, 63, 58, 65, 60, 62, 58]
  const drawn = (i: number) => petal(43, tips[i], 19, { widest: 0.66, root: 15.5 })
  const outer = k`37 -104, 36 -54, 37 2, 36 50, 37 100, 36 150, 37 204`.nodes
  const spans = [30, 36, 30, 34, 30, 36, 30]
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
  const frill = fringe(k`-34 -84, -17 -102, 0 -108, 17 -102, 34 -84`, 8, (i) => (i % 7 ? 7 : 5.5), {
    style: 'mane',
    lean: 0.1,
    belly: 0.25,
  })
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
  const flower = [
    stroke(3.6, k`0 0, 0.5 10, 0 22`),
    k`-3 14, -4.6 22, -4 30, 4 30, 4.6 22, 3 14`,
    lyingLeaf(34, 5.6).at(0, 30, 206),
    lyingLeaf(34, 5.6).at(0, 30, -26),
    k`-7 28, -10 36, -12.5 46, -13 55 c, -6.5 56, 0 58, 6.5 56, 13 55 c, 12.5 46, 10 36, 7 28`,
    stamen(k`0 52, 0 76`, 2.6, 4.6),
    stamen(k`0 52, 11.5 61.6`, 2.6, 4.6),
    stamen(k`0 52, -11.5 61.6`, 2.6, 4.6),
  ]
  return fused(
    together(flower, -34, -66, 0, 1.12),
    together(flower, 38, -68, -8, 0.98),
    stroke(4, k`-60 -44, -42 -62, -12 -72, 22 -72, 48 -64, 58 -58`),
    lyingLeaf(36, 9.5).at(14, -72, -42),
    lyingLeaf(38, 10).at(-6, -73, -118),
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
  const ray = (degrees: number) => {
    const end = degrees > 60 && degrees < 120 ? 29 : 23
    return stroke(taper(3.2, 4.2), radial(k`14 ${degrees}, ${end} ${degrees}`), 'butt')
  }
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
  const fold = (way: Piece) => strip(2.6, radial(way)).straight()
  return sectorPetals(evenPetals(16, 45, 62, sectorProfiles.pointed)).holed(
    dot(0, 0, 6.5),
    around(12, fold(k`29 -10, 40 0, 29 10`), { first: -75 }),
    around(8, fold(k`14 -15, 23 0, 14 15`), { first: -67.5 }),
  )
}

export const blmCamellia = () => {
  const arch = (inner: number, outer: number, half: number) => {
    const shoulder = inner + 0.72 * (outer - inner)
    return slot(
      radial(
        k`${inner} ${-half}, ${shoulder} ${-0.6 * half}, ${outer} 0, ${shoulder} ${0.6 * half}, ${inner} ${half}`,
      ),
      3,
    )
  }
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
  return [layered(florets, { least: 35, gap: 2.7 }), behind(stalk, florets)]
}

export const blmSweetPea = () => {
  const standard = half`0 -27 c, 6 -36, 14 -36, 19 -35, 26 -37, 32 -31, 36 -25, 43 -20, 42 -11, 42 -4, 39 5, 30 8,
    22 13, 10 13, 0 13`
  const wings = half`0 -9 c, 5 -17, 14 -19, 21 -12, 21 0, 13 11, 0 20 c`.holed(slot(k`0 0, 0 12`, 3))
  const bud = k`-1.8 0 c, -5 7, -4 13, 0 18 c, 5 13, 6 7, 1.8 0 c`.scaled(1, -1)
  const stem = fused(
    stroke(taper(5, 4.4), k`-22 0, -16 -26, -8 -50, 1 -70, 8 -92`, 'butt'),
    wings.at(14, -108, 18),
    stroke(swell(4.4, 11.8, 3), k`-13 -35, -30 -36, -39 -43, -48 -50`, 'butt', 'point'),
    stroke(4, k`-15 -27, -10 -23.5, -2 -22, 4.5 -27, 4 -34.5, -2 -36.5, -6 -31.5, -3 -27`),
    stroke(4.2, k`-10 -46, -2 -50, 8 -50`),
    bud.at(7, -50, 80, 1.2),
  )
  return [behind(standard.at(14, -108, 18), [stem], { gap: 3 }), stem]
}

export const blmMorningGlory = () => {
  const face = (way: Piece) => way.scaled(34, 26).at(0, 0, -14)
  const rim = blossom(5, 1.04, radial(k`0.97 -18, 0.94 0, 0.97 18`), -54)
  const rays = around(5, k`0.36 0, 0.86 0`).map((way) => slot(face(way), 2.8))
  const trumpet = [
    face(rim).at(16, -58),
    k`-2.6 2 c, -1.6 -12, 1 -24, 1 -40, 24 -40, 20 -33, 12 -22, 6 -11, 2.6 2 c`,
  ]
  const leaf = half`0 -37 c, 6 -28, 13 -17, 16 -6, 11 2, 5 2, 1.8 0 c, 0 0`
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
  return fused(
    stroke(taper(6.4, 4.6), k`-54 20, -42 8, -32 -2, -22 -8, -12 -16, -2 -28, 6 -46`, 'butt'),
    stroke(4.2, k`-32 -2, -37 -8, -41 -17`),
    bud.at(-40.5, -15, -18, 1.15),
    stroke(taper(3.4, 5), k`-14 -14, -4 -16, 5 -13`),
    bloom,
  ).holed(slot(k`2 -96, -2 -78, 2 -60`, 3.1), slot(k`14.6 -96, 18.5 -78, 14 -60`, 3.1))
}
