// Who wears a mortarboard.
import { both, dot, half, k, layered, placed, rhomb, slot, stroke } from '../../../drawing'
import { PROFILE } from '../../../kits/people'
import { mortarboard } from './caps'

export const owlCap = () => {
  const claws = k`16 -6 c, 16 2 c, 11 2 c, 10.5 -2, 10 2 c, 5 2 c, 4 -5 c`
  const owl = half`0 -80, 12 -84, 28 -96 c, 30 -84, 31 -72, 33 -54, 31 -32, 24 -14, ${claws}, 0 -5`.holed(
    both(dot(12, -59, 8.4)),
    rhomb(3.6, 5.4).at(0, -48),
    placed(slot(k`-5 -3, 0 0, 5 -3`, 2.8), k`0 -30, -11 -21, 11 -21`),
  )
  return [
    layered([...mortarboard(0, -98, -6, 0.68), owl], { opening: 1.2, least: 30 }),
    both(dot(11, -59, 4.2)).map((pupil) => pupil.detail()),
    stroke(6, k`-48 8, -20 7, 10 7.6, 44 6`),
  ]
}

/** A gown with a wide sleeve; the diploma lies in the raised hand. */
export const graduateProfile = () => {
  const roll = k`-3.4 -15 c, 3.4 -15 c, 4.4 0, 3.4 15 c, -3.4 15 c, -4.4 0`.at(34, -71, 58)
  const graduate = k`${PROFILE.at(2, -99, 0, 1.45)}, 7 -84, 13 -79, 22 -76, 31 -72 c, 29 -64 c, 24 -63 c,
    21 -53, 13 -44 c, 15 -26, 21 0 c, -24 0 c, -19 -26, -17 -50, -17 -68, -13 -78, -5 -86`
  return layered([...mortarboard(0, -121, -6, 0.6), roll, graduate.holed(slot(k`-2 -74, 3 -62, 9 -54`, 2.8))])
}
