// Sprigs, flowers and fruit that are strewn over cloth.
import {
  blade,
  fused,
  half,
  k,
  leafCluster,
  type Piece,
  slot,
  spot,
  stroke,
  taper,
  twig,
} from '../../../drawing'
import { blossom } from '../../../kits/blossoms'
import { leafProfiles } from '../../../kits/foliage'
import { motifPen } from '../../../kits/pens'

/**
 * motifPen's slot is renamed because the general slot from the drawing module is imported too;
 * cloverCross cuts its line with that one, the rest of the plants use vein.
 */
const { slot: vein, dot } = motifPen
const { ovate, lance } = leafProfiles

/**
 * The caller's options are spread last, so they win over the sharp stalk and the vein pen set
 * here.
 */
const leaf = (length: number, halfWidth: number, profile: Piece, options: Parameters<typeof blade>[3] = {}) =>
  blade(length, halfWidth, profile, { sharpStalk: true, slot: vein, ...options })

export const toileSprig = () => {
  // The bud stands on the origin and grows to y -19, since up is negative. It is handed to twig()
  // as the top of the stem, so its foot has to stay at 0 0.
  const rosebud =
    k`-1.6 0 c, -4 -2.6 c, -6 -6.4, -6 -11, -3.4 -15.4, 0 -19 c, 3.4 -15.4, 6 -11, 6 -6.4, 4 -2.6 c,
    1.6 0 c`.holed(vein(k`-1.2 -7, 0.6 -13`))
  // Without "as const" the rib would widen from a fixed pair to a plain array of numbers.
  const ribbed = { stalk: 3, foot: 1.6, rib: [0.14, 0.72] } as const
  const plain = { stalk: 3, foot: 1.5, rib: false } as const
  return twig(
    k`-6 44, -2 24, 4 4, 6 -16, 2 -30`,
    taper(3.8, 3),
    [
      { at: 0.22, side: 1, lean: 54, leaf: leaf(20, 7.4, ovate, ribbed), bend: 12 },
      { at: 0.38, side: -1, lean: 54, leaf: leaf(19, 7, ovate, ribbed), bend: 10 },
      { at: 0.58, side: 1, lean: 52, leaf: leaf(15, 6, ovate, plain), bend: 8 },
      { at: 0.7, side: -1, lean: 52, leaf: leaf(13, 5.2, ovate, plain), bend: 8 },
    ],
    { top: rosebud },
  )
}

export const ditsySprig = () => {
  const ribbed = { stalk: 2, foot: 1.4, rib: [0.3, 0.7] } as const
  const stem = twig(k`2 44, 0 30, -1 14, 0 -2, 0 -14`, taper(3.4, 2.9), [
    { at: 0.24, side: 1, lean: 56, leaf: leaf(17, 6, lance, ribbed), bend: 12 },
    { at: 0.34, side: -1, lean: 56, leaf: leaf(16, 5.6, lance, ribbed), bend: 12 },
  ])
  // Flowers and eyes are both made from this table, so a head that moves takes its eye along. The
  // side stalks are not: their ends at -21 -1 and 20 6 repeat the centres and must be changed by
  // hand.
  const heads = [
    { x: 0, y: -20, radius: 12.5, degrees: 0 },
    { x: -21, y: -1, radius: 10, degrees: 12 },
    { x: 20, y: 6, radius: 9, degrees: 7 },
  ]
  // Drawn in units of the head's radius, because at() scales the blossom by that radius
  // afterwards. The eyes are drawn at full size instead: 0.2 of 12.5 gives 2.5.
  const petal = k`${[spot(0.92, -22), spot(1, 0), spot(0.92, 22)]}`
  const flowers = heads.map(({ x, y, radius, degrees }) =>
    blossom(5, 0.56, petal, degrees - 90).at(x, y, 0, radius),
  )
  const eyes = heads.map(({ x, y, radius }) => dot(x, y, 0.2 * radius))
  return fused(stem.whole(), stroke(3, k`-0.6 14, -21 -1`), stroke(3, k`-0.4 10, 20 6`), flowers).holed(
    eyes,
    stem.holes,
  )
}

export const pomegranate = () => {
  // The left side from foot to crown; its mirror image completes the fruit beyond the tip at 0
  // -45. The "side" inside the map below is another variable, a plain 1 or -1.
  const side = k`-1.8 0 c, -7 -1.4, -12.6 -5.6, -15.8 -12.6, -16.4 -21, -13.4 -28, -6.4 -33.4 c, -10.6 -39.4 c,
    -5 -37.4 c, -4.6 -43 c, -1.6 -38.6 c`
  const seam = k`-6.4 -28, -9.4 -20, -8.6 -11, -5.6 -6`
  const fruit = k`${side}, 0 -45 c, ${side.mirrored()}`.holed(vein(seam), vein(seam.scaled(-1, 1)))
  const grown = leaf(18, 6.4, ovate, { stalk: 2, foot: 1.5, rib: [0.3, 0.72] })
  return twig(
    k`0 44, 0.6 34, 0 22`,
    3.6,
    ([1, -1] as const).map((side) => ({ at: 0.35, side, lean: 62, leaf: grown, bend: 14 })),
    { top: fruit },
  )
}

/**
 * Leaves shrink with their place on the stem: at 0.24 a leaf is 20.08 long and 5.92 in half width,
 * at 0.8 it is 15.6 and 4.8. The test on 0.6 yields either the rib's pair or false, so the upper
 * two go without a rib.
 */
export const leafSprig = () =>
  twig(
    k`0 46, -1 20, 1 -10, 0 -34`,
    taper(3.8, 3),
    [0.24, 0.32, 0.5, 0.58, 0.74, 0.8].map((at, i) => ({
      at,
      side: i % 2 ? -1 : 1,
      lean: 50,
      leaf: leaf(22 - 8 * at, 6.4 - 2 * at, lance, { stalk: 3, foot: 1.5, rib: at < 0.6 && [0.26, 0.7] }),
      bend: 10,
    })),
    { top: leaf(14, 5, lance, { foot: 1.5, rib: false }) },
  )

export const cloverCross = () => {
  const heart = half`0 -28.6 c, 6.6 -34.6, 14 -35.4, 19.2 -31, 18.6 -23, 10.8 -14, 3.6 -5, 0 0`.holed(
    slot(k`0 -10.2, 0 -20.4`),
  )
  return leafCluster(
    [-45, 45, 135, 225].map((degrees) => ({ degrees, leaf: heart })),
    6.6,
  )
}

/**
 * Scaling by 1.9 makes the cup 37.05 high, with a foot about 16 wide that covers the end of the
 * stem, which is 5 wide.
 */
export const tulipMotif = () => {
  const cup =
    k`-4.2 0 c, -7.8 -4.4, -9 -11, -8.4 -17 c, -4.2 -13.8 c, 0 -19.5 c, 4.2 -13.8 c, 8.4 -17 c, 9 -11,
    7.8 -4.4, 4.2 0 c`.scaled(1.9)
  const side = leaf(30, 7.4, lance, { stalk: 3, foot: 1.7, rib: [0.14, 0.7] })
  return twig(
    k`0 46, 0 20, 0 -6`,
    5,
    [
      { at: 0.14, side: 1, lean: 52, leaf: side, bend: 14 },
      { at: 0.22, side: -1, lean: 52, leaf: side, bend: 14 },
    ],
    { top: cup },
  )
}
