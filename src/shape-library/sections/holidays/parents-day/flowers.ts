// Flowers to give, in the hand and in a cup.
import {
  around,
  behind,
  blade,
  disc,
  dot,
  fringe,
  fused,
  half,
  k,
  layered,
  type Pieces,
  slot,
  stroke,
  twig,
} from '../../../drawing'
import { plumpHeart } from '../../../kits/festive'
import { tiedBow } from '../../../kits/ribbons'

/**
 * Pairs of a share of the length and a share of the half width. For a leaf of 26 by 3.8 the widest
 * point lies 7.8 from the foot, and at 24.2 only 0.95 is left on each side.
 */
const LANCE = k`0.1 0.8, 0.3 1, 0.55 0.9, 0.78 0.6, 0.93 0.25`
const lanceLeaf = (length: number, halfWidth: number) => blade(length, halfWidth, LANCE, { rib: false })

const FRILL = k`-15 -21, -20.4 -27, -20 -34.6, -15 -41, -8 -44.6, 0 -45.6, 8 -44.6, 15 -41, 20 -34.6,
  20.4 -27, 15 -21`
/**
 * The flower stands on the origin and grows upward, so it can be set on the end of a stem. At the
 * scale of 1.45 its foot is 4.9 wide and covers the stem of 3.8, and the slots widen from 1.8 to
 * 2.6.
 */
const CARNATION = k`-1.7 0 c, -2.2 -3, -4.8 -7, -5 -15.6 c, -9 -16.6, -15 -21 c,
  ${fringe(FRILL, 11, 3.8, { style: 'mane', lean: 0.12, belly: 0.4 })}, 15 -21 c, 9 -16.6, 5 -15.6 c, 4.8 -7,
  2.2 -3, 1.7 0 c`.holed(
  slot(k`-4.6 -21, -9.6 -26, -12.6 -33`, 1.8),
  slot(k`0 -23, 0 -37`, 1.8),
  slot(k`4.6 -21, 9.6 -26, 12.6 -33`, 1.8),
)

const BUD = k`-1.6 0 c, -2.2 -4, -3.8 -10.6, -3 -15.6 c, -1.4 -14.6 c, 0 -19.4 c, 1.4 -14.6 c, 3 -15.6 c,
  3.8 -10.6, 2.2 -4, 1.6 0 c`

export const carnation = () =>
  twig(
    k`0 0, 1.4 -30, -1 -62`,
    3.8,
    [
      { at: 0.26, side: 1, leaf: lanceLeaf(26, 3.8), lean: 42, bend: 14 },
      { at: 0.4, side: -1, leaf: lanceLeaf(26, 3.8), lean: 46, bend: 14 },
      { at: 0.62, side: -1, leaf: BUD, lean: 34, scale: 1.25 },
    ],
    { top: CARNATION, topScale: 1.45 },
  )

const TULIP = k`-1.7 0 c, -2.2 -4, -6.6 -8.4, -9.6 -17, -8.6 -25 c, -4.6 -19.4 c, 0 -27 c, 4.6 -19.4 c,
  8.6 -25 c, 9.6 -17, 6.6 -8.4, 2.2 -4, 1.7 0 c`

export const tulipBunch = (): Pieces => {
  const leaf = { at: 0.55, leaf: lanceLeaf(40, 6), lean: 55 }
  // At y = 4 the outer stems pass 1.2 from the axis. At a width of 4.3 all three overlap there and
  // fuse into one bunch, which the bow hides at 14.
  const stems = fused(
    twig(k`-3.4 54, -1.2 4, -24 -46`, 4.3, [{ ...leaf, side: 1 }], { top: TULIP, topScale: 1.5 }),
    twig(k`0 56, 0 0, 1 -60`, 4.3, [], { top: TULIP, topScale: 1.6 }),
    twig(k`3.4 54, 1.2 4, 24 -44`, 4.3, [{ ...leaf, side: -1 }], { top: TULIP, topScale: 1.5 }),
  )
  const front = fused(
    tiedBow().at(0, 14, 0, 0.95),
    stroke(3, k`4 17, 12 28, 17 38`, 'butt'),
    plumpHeart(20, 43, 20, -8),
  ).holed(dot(19.2, 41, 2.2))
  return [behind(stems, [front]), front]
}

export const teacupFlowers = () => {
  const cup = half`0 -46, 25 -46 c, 24 -32, 19 -21, 10.4 -14.6 c, 12.4 -13 c, 12.4 -11 c, 0 -11`
  const handle = stroke(5.2, k`21 -40, 31 -40, 36 -32, 31 -24, 19.6 -23`, 'butt')
  const saucer = half`0 -8.4, 36 -9.2 c, 39.4 -7.4, 35 -3, 21 -0.6, 0 0`
  // The radius is the full reach of the flower: petals of 0.4 centred at 0.6 end at 1. The middle
  // disc of 0.5 overlaps them from 0.2 on and holds them together.
  const daisy = (x: number, y: number, radius: number) =>
    fused(disc(0.5 * radius), around(5, disc(0.4 * radius), { radius: 0.6 * radius, first: -90 }))
      .holed(disc(0.25 * radius, 14))
      .at(x, y)
  // The order of the layered list decides how overlaps are settled. The saucer needs no place in
  // it, as the cup ends at -11 and the saucer starts at about -8.4.
  return [
    layered([
      fused(cup, handle),
      [daisy(-20, -59, 15), daisy(20, -59, 15)],
      daisy(0, -82, 17),
      lanceLeaf(30, 7).at(-14, -65, -32),
      lanceLeaf(30, 7).at(14, -65, 32),
    ]),
    saucer,
  ]
}
