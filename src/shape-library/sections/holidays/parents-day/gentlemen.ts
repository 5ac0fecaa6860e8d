// Ties and moustaches.
import { both, box, disc, dot, fused, half, k, slot, stroke } from '../../../drawing'
import { curl } from './steam'

export const necktie = () => [
  k`-5.4 -83 c, 5.4 -83 c, 10.6 -48, 15 -14 c, 0 0 c, -15 -14 c, -10.6 -48`.holed(
    slot(k`-5.9 -55.4, 4.3 -66`),
    slot(k`-8.4 -37.4, 7 -48`),
    slot(k`-10.7 -19.4, 9.3 -30`),
  ),
  k`-8.6 -101 c, 8.6 -101 c, 5.6 -86.2 c, -5.6 -86.2 c`,
  both(k`-11.4 -104 c, -30 -104 c, -22 -86 c, -8.4 -84 c`),
]

/**
 * The slots mark the knot but don't cut it off: they run from -4 to 2.6, while the tie there
 * reaches from about -8 to 6.4.
 */
export const bowTie = () =>
  half`0 -7.4, 6.4 -8 c, 16 -16.6, 32 -23 c, 35.4 -8, 32 13 c, 16 9.6, 6.4 6.4 c, 0 6`.holed(
    both(slot(k`6.6 -4, 6.4 2.6`, 2.4), dot(22, -8, 2.8), dot(28, 4, 2.8)),
  )

/**
 * Kept without slots because the mug uses it as a hole. At the scale of 0.43 it reaches 18.1 to
 * each side, within the mug's 22.
 */
const MOUSTACHE = half`0 -14 c, 7 -17, 14 -17, 22 -13.4, 30 -11, 37 -14, 42 -21 c, 41 -12, 34.6 -6, 25 -2.6, 14 -2.4, 6 -4, 0 -7 c`

export const moustache = () =>
  MOUSTACHE.holed(both(slot(k`8 -9.4, 15 -14`, 2.4), slot(k`19 -6.2, 24 -8.8`, 2.4)))

export const mugMoustache = () => [
  fused(
    box(-22, -62, 22, 0),
    stroke(6, k`20 -52, 30 -53, 36.4 -46, 37.4 -36, 33 -24.6, 20 -19`, 'butt'),
  ).holed(MOUSTACHE.at(0, -24, 0, 0.43)),
  curl(-8, -67, 22),
  curl(7, -67, 26),
]

/**
 * The bridge and the side pieces start between the lens radius of 9.4 and the rim's 13, so they
 * join the rim without showing in the lens.
 */
export const glassesMoustache = () => [
  fused(
    both(disc(13, 20).at(17, -50), stroke(3.4, k`27 -54, 40 -60`, 'butt', 'round')),
    stroke(3.4, k`-6 -54, 0 -58, 6 -54`, 'butt'),
  )
    .whole()
    .holed(both(disc(9.4, 18).at(17, -50))),
  moustache(),
]
