// Lotus blossoms, mandalas and what helps to be still.
import {
  arc,
  around,
  band,
  beneath,
  both,
  design,
  disc,
  figure,
  half,
  hoop,
  k,
  lens,
  oval,
  type Piece,
  rhomb,
  S,
  slot,
  star,
  strip,
  stroke,
  taper,
  together,
} from '../../../drawing'
import { plume } from '../../../kits/plumes'
import { plate } from '../../../kits/signs'

/**
 * A lotus that stands on the origin: its middle petal, then pairs of petals by how far they lean and how long they are, each
 * behind the one before it.
 */
export const lotus = (
  length: number,
  ...pairs: readonly (readonly [lean: number, length: number])[]
): Piece[] => {
  // A plume points to the right, so 90 is taken off to let a lean of 0 stand upright. The width
  // comes from length, the middle petal's, and not from size: shorter petals stay as broad as the
  // middle one.
  const petal = (lean: number, size: number) => plume(size, 0.42 * length, { foot: 0.3 }).turned(lean - 90)
  // The order is that of sight, front to back. Pairs have to be passed from the inside outwards,
  // or an outer petal would cover an inner one.
  const right = [petal(0, length), ...pairs.map(([lean, size]) => petal(lean, size))]
  // Each petal after the first is trimmed by the whole outlines of those before it. With [36, 0.9]
  // and [66, 0.8], the petal at 66 yields to the one at 36 and to the middle one. The result may
  // be several pieces or none, hence flatMap. Index 0 gives nothing here because the middle petal
  // is added below. Left petals are not compared, so a right one must not reach past the middle
  // petal to the left.
  const seen = right.flatMap((each, i) => (i ? beneath(each, ...right.slice(0, i)) : []))
  // The middle petal is put in once, outside both, since mirroring it would lay a second copy on
  // the first. Without pairs it is the whole blossom.
  return [right[0], ...both(...seen)]
}

/**
 * A lotus grows upwards from the origin, so the drawings that frame one move it down with
 * together, by 0.42 in the ring. The balanced stones keep a gap of 0.06: the lowest begins at 0.74
 * - 0.19 = 0.55 and the next ends at 0.31 + 0.18 = 0.49, and so on up the pile. Whoever changes a
 * stone's height must move those above it. The beads are just as close: 14 of them at 0.66 stand
 * about 0.294 apart and are 0.27 wide.
 */
export const LOTUS = [
  figure('spirLotusBloom', 'Lotus bloom', () => lotus(0.95, [36, 0.9], [66, 0.8])),
  figure('spirLotusRing', 'Lotus ring', { regular: true }, () => [
    hoop(S, 0.83, 44).curved(),
    together(lotus(0.8, [36, 0.76], [68, 0.68]), 0, 0.42),
  ]),
  figure('spirLotusPad', 'Lotus on water', { soft: true }, () => [
    together(lotus(0.9, [38, 0.86], [72, 0.76]), 0, 0.3),
    oval(0.95, 0.16, 36).at(0, 0.54).holed(strip(0.06, k`-0.5 0.55, 0 0.58, 0.5 0.55`)),
    both(strip(0.07, k`0.2 0.86, 0.46 0.82, 0.74 0.86`)),
  ]),
  figure('spirMandala8', 'Mandala (8)', { regular: true }, () => [
    band(0.1, disc(S, 26)),
    around(8, lens(0.42, 0.26), { radius: 0.58 }),
    band(0.1, disc(0.32, 14)),
    disc(0.12, 9),
  ]),
  figure('spirMandala12', 'Mandala (12)', { regular: true }, () => [
    plate(star(12, S, 0.78, { flat: 0.3 })),
    around(12, rhomb(0.15, 0.07), { radius: 0.42 }),
    disc(0.18, 12),
  ]),
  figure('spirMandalaRing', 'Mandala ring', { regular: true }, () => [
    band(0.11, disc(S, 28)),
    around(12, disc(0.11, 9), { radius: 0.66 }),
    band(0.1, disc(0.46, 15)),
    around(8, k`0.1 -0.04, 0.26 -0.06, 0.26 0.06, 0.1 0.04`),
  ]),
  figure('spirMandalaStar', 'Mandala star', { regular: true }, () => [
    band(0.11, star(16, S, 0.8, { flat: 0.3 })),
    band(0.1, star(8, 0.66, 0.42)),
    disc(0.2, 10),
  ]),
  figure('spirChakraWheel', 'Chakra', { regular: true }, () => [
    band(0.11, disc(S, 28)),
    around(6, lens(0.44, 0.36), { radius: 0.55 }),
    band(0.09, disc(0.32, 14)),
    rhomb(0.12),
  ]),
  figure('spirMeditator', 'Meditation', { soft: true }, () => [
    disc(0.2, 12).at(0, -0.7),
    half`0 -0.42, 0.18 -0.42, 0.34 -0.28, 0.24 0.06, 0.24 0.36, 0 0.36`,
    both(strip(0.12, k`0.26 -0.26, 0.5 0.06, 0.66 0.42`)),
    half`0 0.44, 0.26 0.34, 0.7 0.4, 0.95 0.62, 0.84 0.8, 0 0.8`,
  ]),
  design('spirIncense', 'Incense', 'incense stick, smoke, scent', () => [
    half`0 44 c, 46 44 c, 44 54, 30 60 c, 0 60 c`,
    stroke(5, k`-22 40, 6 -8`, 'butt'),
    stroke(5.6, k`9 -17, 17 -27, 12 -39, 4 -51, 10 -64, 18 -76`),
    stroke(4.8, k`26 -14, 33 -23, 29 -33, 33 -43`),
  ]),
  design('spirSingingBowl', 'Singing bowl', 'singing bowl, meditation, sound', () => [
    half`0 4 c, 50 4 c, 48 24, 34 42, 18 46 c, 0 46 c`.holed(slot(k`-38 15, 0 18, 38 15`, 3.4)),
    k`-40 51 c, 40 51 c, 48 56, 40 62, -40 62, -48 56`,
    stroke(taper(11, 7), k`10 -8, 50 -48`),
    [12, 23, 34].map((radius) => stroke(4.6, arc(radius, 195, 285, 10, -14, -2))),
  ]),
  figure('spirPrayerBeads', 'Prayer beads', { soft: true }, () => [
    together(around(14, disc(0.135, 9), { radius: 0.66 }), 0, -0.24),
    disc(0.17, 10).at(0, 0.66),
    k`-0.07 0.78, 0.07 0.78, 0.16 1.16, -0.16 1.16`,
  ]),
  figure('spirZenStones', 'Balanced stones', { soft: true }, () => [
    oval(0.72, 0.19, 14).at(0, 0.74),
    oval(0.54, 0.18, 13).at(0.05, 0.31),
    oval(0.38, 0.16, 12).at(-0.05, -0.09),
    oval(0.26, 0.14, 11).at(0.02, -0.45),
    oval(0.14, 0.11, 10).at(-0.02, -0.76),
  ]),
]
