// Twigs, fronds and trails. Side 1 is to the left of someone who walks up the stem.
import { blade, each, fused, half, k, type Piece, stroke, taper, twig } from '../../../drawing'
import { spiral } from '../../../kits/blossoms'
import { ivyLeaf, leafProfiles, lobedEdge, mapleLeafOutline } from '../../../kits/foliage'
import { foliagePen } from '../../../kits/pens'
import { ginkgoLeaf } from './leaves'
import {
  bambooLeaf,
  basilLeaf,
  coinLeaf,
  LEAFLET,
  mintLeaf,
  olive,
  oliveLeaf,
  PINNA,
  plainLeaf,
  vineLeaf,
  willowLeaf,
} from './profiles'

const { slot } = foliagePen

/**
 * The const assertion keeps the literal types 1 and -1; as plain numbers they would not fit the
 * side that draw expects.
 */
const SIDES = [1, -1] as const
/**
 * Taken from twig's own signature, so the lists built here follow it when it changes.
 */
type Leaves = Parameters<typeof twig>[2]

/** The same leaf on both sides, at each height. */
const pairs = (
  leaf: (length: number) => Piece,
  heights: readonly (readonly [at: number, lean: number, length: number, bend: number])[],
): Leaves =>
  heights.flatMap(([at, lean, length, bend]) =>
    SIDES.map((side) => ({ at, side, leaf: leaf(length), lean, bend })),
  )

/** Parts of a frond in turn to the left and the right. */
const frond = (count: number, draw: (share: number, side: 1 | -1, index: number) => Leaves[number]): Leaves =>
  Array.from({ length: count }, (_, i) => SIDES.map((side) => draw(i / (count - 1), side, i))).flat()

const toothedPinna = (length: number, halfWidth: number): Piece => {
  // Each tooth is a notch and then a tip 0.144 further up, with the notch at 0.66 of the tip's
  // width. The tips shrink from 1 to 0.83 and 0.67, and the last stands at 0.724, below the 0.9
  // where the plain end of the profile begins.
  const teeth = each([0, 1, 2], (i) => {
    const size = 1 - i / 6
    return k`${0.1 + 0.24 * i} ${0.66 * size} c, ${0.1 + 0.24 * (i + 0.6)} ${size} c`.nodes
  }).flat()
  return blade(length, halfWidth, k`${teeth}, 0.9 0.36, 0.97 0.14`, { rib: false, foot: 0.72 * halfWidth })
}

export const curvingFern = (): Piece =>
  twig(
    k`-40 46, -38 10, -26 -26, -2 -52, 30 -64, 58 -56`,
    taper(4.8, 4),
    frond(8, (share, side, i) => {
      // Share runs from 0 to 1, so the length falls from 38 to 8 and the half width from 5.6 to
      // 3.4. The power above 1 makes the parts shorten slowly at first and faster towards the tip.
      const [length, halfWidth] = [38 - 30 * share ** 1.15, 5.6 - 2.2 * share]
      // Steps are 0.1 apart and the right side sits 0.05 higher, so the parts alternate. Only the
      // four lowest on each side are big enough to carry teeth.
      return {
        at: 0.12 + 0.1 * i + (side > 0 ? 0 : 0.05),
        side,
        lean: 64 - 12 * share,
        bend: side > 0 ? 22 : 8,
        leaf:
          i < 4
            ? toothedPinna(length, halfWidth)
            : plainLeaf(length, Math.max(3, halfWidth), PINNA, Math.max(2.4, 0.85 * halfWidth)),
      }
    }),
    { top: plainLeaf(10, 3, PINNA, 1.5) },
  )

export const palmFrond = (): Piece =>
  twig(
    k`-56 48, -40 6, -14 -28, 22 -44, 58 -36`,
    taper(4.8, 4),
    frond(9, (share, side, i) => {
      // The last term shortens just the lowest three, whose share is under 0.3: the first is 41
      // long instead of 44, the third 37.5 instead of 38. The topmost comes to 20.
      const length = 44 - 24 * share - 10 * Math.max(0, 0.3 - share)
      // Dividing by 9 although i stops at 8 keeps the last pair below the tip, at about 0.84 on
      // the left and 0.88 on the right, which leaves room for the top leaflet.
      const at = 0.16 + (0.76 * i) / 9
      return side > 0
        ? { at, side, lean: 52, bend: 30, leaf: plainLeaf(length, 3.1, LEAFLET, 2.7) }
        : { at: at + 0.04, side, lean: 58, bend: -6, leaf: plainLeaf(0.94 * length, 3.1, LEAFLET, 2.7) }
    }),
    { top: plainLeaf(14, 2.4, LEAFLET, 1.3) },
  )

/**
 * The right side is half a step of 0.08 higher than the left. Needles shorten from 22 to 13, and
 * the top one, at 11, carries that on.
 */
export const rosemary = (): Piece =>
  twig(
    k`0 0, 6 -40, 8 -80, 4 -122`,
    taper(4.4, 3.2),
    frond(10, (share, side, i) => ({
      at: 0.12 + 0.08 * i + (side > 0 ? 0 : 0.04),
      side,
      lean: 44,
      bend: 6,
      leaf: plainLeaf(22 - 9 * share, 2.4, leafProfiles.lance, 2.2),
    })),
    { top: plainLeaf(11, 2.4, leafProfiles.lance, 1.6) },
  ).turned(6)

/**
 * Veins are turned off, as the slots would not shrink with fans of about half the full radius.
 */
export const ginkgoSprig = (): Piece =>
  twig(
    k`0 0, 8 -30, 14 -54`,
    taper(5, 4),
    [
      { at: 0.88, side: 1, lean: 58, leaf: ginkgoLeaf(34, 30, 2, false), bend: 8 },
      { at: 0.94, side: -1, lean: 52, leaf: ginkgoLeaf(30, 28, 2, false), bend: 6 },
    ],
    { top: ginkgoLeaf(36, 32, 2.2, false) },
  )

export const eucalyptus = (): Piece =>
  twig(
    k`0 0, 4 -40, 2 -84, -6 -124`,
    taper(4.4, 3.2),
    pairs(coinLeaf, [
      [0.2, 78, 32, 6],
      [0.48, 72, 28, 6],
      [0.74, 66, 22, 6],
      [0.95, 64, 14, 6],
    ]),
  ).turned(-12)

/**
 * Two olives take the right side where the first leaves stand on the left. A lean of 118 is more
 * than a right angle, so that olive points back down the twig.
 */
export const oliveSprig = (): Piece =>
  twig(
    k`0 0, 16 -28, 38 -52, 66 -70, 96 -80`,
    taper(4.4, 3.2),
    [
      { at: 0.14, side: 1, lean: 42, leaf: oliveLeaf(38), bend: 8 },
      { at: 0.36, side: 1, lean: 40, leaf: oliveLeaf(38), bend: 8 },
      { at: 0.4, side: -1, lean: 118, leaf: olive(9) },
      { at: 0.52, side: -1, lean: 86, leaf: olive(8) },
      { at: 0.56, side: 1, lean: 42, leaf: oliveLeaf(34), bend: 8 },
      { at: 0.66, side: -1, lean: 46, leaf: oliveLeaf(32), bend: 8 },
      { at: 0.76, side: 1, lean: 40, leaf: oliveLeaf(28), bend: 6 },
      { at: 0.84, side: -1, lean: 44, leaf: oliveLeaf(26), bend: 6 },
    ],
    { top: oliveLeaf(22) },
  )

/**
 * Drawn with its stalk's end in the origin, where the twig takes hold of it. The slot between nut
 * and cup stops at 3.4 either side of the middle, while the shape is 10.4 wide there, so the two
 * stay joined.
 */
const acorn = (): Piece =>
  half`0 -39 c, 2.2 -36.6, 5.8 -34, 8.2 -29.5, 8.6 -24, 7 -19 c, 10.4 -18 c, 10.4 -14, 8.6 -10.4, 5 -8,
    1.5 -6.8 c, 1.5 0 c, 0 0`.holed(slot(k`-3.4 -17.8, 0 -18.6, 3.4 -17.8`, 2.2))

const oakLeaf = (size: number): Piece => {
  // The edge is written from top to bottom as if on the right; mirrored() moves it to the left and
  // also turns its order round, so that the outline climbs this side and descends the other. The
  // two sides have different heights and lobe sizes on purpose of an uneven leaf.
  const left = lobedEdge(k`10 -58, 12 -40, 10 -21, 5 -7`, [23, 22, 15]).mirrored()
  const right = lobedEdge(k`10 -62, 12 -44, 11 -25, 5 -8`, [22, 24, 17])
  // The stalk ends at y 8, and the shift by -8 brings that end to the origin. Scaling has to come
  // afterwards, so that the foot stays put at whatever size.
  return k`-2 8 c, -2 -3 c, ${left}, -13 -65, -12.5 -73, -7 -79, 0 -81, 7 -79, 13 -74, 13 -68,
    ${right}, 2 -3 c, 2 8 c`
    .at(0, -8)
    .scaled(size)
}

export const oakSprig = (): Piece =>
  twig(
    k`0 0, 8 -30, 14 -60, 26 -92`,
    taper(5.8, 4.8),
    [
      { at: 0.15, side: -1, lean: 126, leaf: acorn(), scale: 1.3 },
      { at: 0.27, side: 1, lean: 118, leaf: acorn(), scale: 1.22 },
      { at: 0.47, side: 1, lean: 56, leaf: oakLeaf(0.8), bend: 10 },
      { at: 0.66, side: -1, lean: 52, leaf: oakLeaf(0.76), bend: 10 },
    ],
    { top: oakLeaf(0.72) },
  ).turned(6)

/** One wing with its seed, which hangs from the joint. */
const KEY = k`-5.2 -3.6, -6.4 -8, -6 -13, -7 -20, -9.4 -28, -10.6 -36, -9.4 -43, -6.4 -47, -3.4 -48, -0.4 -45,
  1.6 -38, 3 -29, 4 -20, 4.6 -13`

const keys = (spread: number, veins: readonly Piece[], width: number): Piece => {
  // The wing is turned about its own joint first and then lifted to the top of the stalk. The
  // veins are written in the same untilted frame as KEY, so they need the same turn and shift to
  // stay inside it.
  const wing = KEY.turned(-spread).at(0, -12)
  return k`-1.5 0 c, -1.5 -10 c, ${wing}, 0 -20.5 c, ${wing.mirrored()}, 1.5 -10 c, 1.5 0 c`.holed(
    veins
      .map((way) => slot(way, width).turned(-spread).at(0, -12))
      .flatMap((vein) => [vein, vein.mirrored()]),
  )
}

export const sycamoreKeys = (): Piece =>
  keys(44, [k`0 -21, -5 -33`, k`1.2 -31, -3.6 -41`], 2.2).at(0, 30, -18)

/**
 * The stalk runs to 32 while the outline is raised by 30, both times size. That overlap lets the
 * two fuse into one piece.
 */
const mapleLeaf = (size: number): Piece =>
  fused(mapleLeafOutline().at(0, -30).scaled(size), stroke(4.8, k`0 0, 0 ${-32 * size}`, 'butt'))

export const mapleTwig = (): Piece => {
  const hanging = keys(36, [k`-1 -17, -3 -37`], 3.2).at(28, 12, 176, 1.16)
  // The keys go in without their holes, and these are cut again after the fusing. The holes come
  // from the already placed keys, so they land in the right spot.
  return fused(
    mapleLeaf(0.9).at(0, 8, -6),
    stroke(taper(6.4, 5), k`-34 76, -22 46, -8 22, 0 4`, 'butt'),
    stroke(4.4, k`-9 22, 8 10, 22 8, 28 16`),
    hanging.whole(),
  ).holed(hanging.holes)
}

/**
 * Slots are handed to the three lower leaves only, and whole() closes those of the third again,
 * which leaves the upper ones plain.
 */
export const ivyTrail = (): Piece =>
  twig(
    k`-58 40, -34 18, -20 14, 0 -2, 18 -20, 34 -24, 56 -44`,
    taper(4.8, 3.8),
    [
      { at: 0.12, side: 1, lean: 66, leaf: ivyLeaf(34, 12, 2, slot), bend: 10 },
      { at: 0.3, side: -1, lean: 62, leaf: ivyLeaf(32, 12, 2, slot), bend: 6 },
      { at: 0.5, side: 1, lean: 60, leaf: ivyLeaf(30, 11, 2, slot).whole(), bend: 8 },
      { at: 0.7, side: -1, lean: 60, leaf: ivyLeaf(26, 10, 1.9), bend: 6 },
      { at: 0.86, side: 1, lean: 56, leaf: ivyLeaf(20, 8, 1.9), bend: 6 },
    ],
    { top: ivyLeaf(16, 6, 1.5) },
  ).turned(6)

export const bamboo = (): Piece => {
  // A small twig that starts in the origin, so that the cane can bear it like a leaf. outer flips
  // the stem's curve, the side of its leaves and the bend of its top together; flipping only one
  // would break the mirror image.
  const side = (outer: 1 | -1) =>
    twig(
      k`0 0, ${-2 * outer} -12, ${-3 * outer} -24`,
      3.8,
      [
        { at: 0.4, side: outer, lean: 72, leaf: bambooLeaf(42), bend: 14 },
        { at: 0.78, side: outer, lean: 40, leaf: bambooLeaf(46), bend: 12 },
      ],
      { top: bambooLeaf(44), topBend: -10 * outer },
    )
  const cane = k`-24 56, 22 -76`
  const joints = each([0.18, 0.47, 0.75], (at) => {
    // This repeats the cane's line: 46 and -132 are the differences between its ends, so 0.47
    // gives -2.38 and -6.04. Move the cane and these numbers must follow. The slots are far
    // shorter than the cane's width of 10, so they do not cut it apart.
    const [x, y] = [-24 + 46 * at, 56 - 132 * at]
    return slot(k`${x - 1.2} ${y - 0.4}, ${x + 1.2} ${y + 0.4}`, 2.8)
  })
  return twig(
    cane,
    10,
    [
      { at: 0.42, side: -1, lean: 58, leaf: side(-1) },
      { at: 0.7, side: 1, lean: 58, leaf: side(1) },
    ],
    { top: 'butt' },
  ).holed(joints)
}

/**
 * The twig arches over and then drops. On the right side the lean falls from 96 to 32 as the stem
 * itself turns downwards, so the leaves keep hanging.
 */
export const willowTwig = (): Piece =>
  twig(
    k`-50 -36, -34 -58, -8 -66, 14 -56, 26 -30, 30 0, 28 30`,
    taper(5.6, 3.2),
    each(
      [
        [0.2, -1, 96, 40],
        [0.36, -1, 72, 44],
        [0.42, 1, 12, 42],
        [0.52, -1, 46, 44],
        [0.57, 1, 30, 42],
        [0.68, -1, 36, 42],
        [0.72, 1, 34, 40],
        [0.84, -1, 32, 38],
        [0.88, 1, 32, 34],
      ] as const,
      ([at, side, lean, length]) => ({ at, side, lean, leaf: willowLeaf(length), bend: 8 }),
    ),
    { top: willowLeaf(32) },
  )

/**
 * Lengths fall past the limits in mintLeaf: the two lower pairs have five teeth and a rib, the
 * upper pair and the top have four teeth and no rib.
 */
export const mint = (): Piece =>
  twig(
    k`0 0, -3 -50, 0 -104`,
    taper(4.8, 3.6),
    pairs(mintLeaf, [
      [0.22, 56, 42, 6],
      [0.57, 46, 33, 5],
      [0.86, 42, 22, 6],
    ]),
    {
      top: mintLeaf(18),
    },
  )

/**
 * Only the two lower pairs are longer than 24 and so get a rib; those of 19 and 15 stay plain.
 */
export const basil = (): Piece =>
  twig(
    k`0 0, 2 -56, 0 -112`,
    taper(5, 3.8),
    pairs(basilLeaf, [
      [0.2, 60, 46, 4],
      [0.57, 54, 32, 4],
      [0.9, 48, 19, 6],
    ]),
    {
      top: basilLeaf(15),
    },
  ).turned(6)

export const vine = (): Piece => {
  const leaf = (at: number, side: 1 | -1, length: number, lean = 66) => ({
    at,
    side,
    lean,
    leaf: vineLeaf(length),
    bend: 4,
  })
  // The spiral starts at 180 degrees with radius 8, so centring it at 8 puts its first point at 0
  // -12, in line with the two before it. The tendril begins in the origin, as a leaf does, and
  // twig can bear it in the same way.
  const tendril = stroke(4.6, k`0 0, 0 -6, ${spiral(8, 3.6, 180, 0.85, 14).at(8, -12)}`).mirrored()
  return twig(
    k`-84 8, -58 -6, -30 6, 0 -6, 30 6, 58 -6, 84 4`,
    5.2,
    [
      leaf(0.04, -1, 26, 64),
      leaf(0.16, 1, 30),
      leaf(0.34, -1, 30),
      leaf(0.5, 1, 30),
      { at: 0.6, side: 1, lean: 50, leaf: tendril },
      leaf(0.67, -1, 30),
      leaf(0.84, 1, 26, 64),
    ],
    { top: vineLeaf(20) },
  )
}
