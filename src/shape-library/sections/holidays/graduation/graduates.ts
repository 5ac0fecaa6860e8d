// Who wears a mortarboard.
import { both, box, dot, fused, half, k, layered, placed, rhomb, slot, stroke } from '../../../drawing'
import { PROFILE } from '../../../kits/people'
import { mortarboard } from './caps'

export const owlCap = () => {
  const claws = k`16 -6 c, 16 2 c, 11 2 c, 10.5 -2, 10 2 c, 5 2 c, 4 -5 c`
  const owl = half`0 -80, 12 -84, 28 -96 c, 30 -84, 31 -72, 33 -54, 31 -32, 24 -14, ${claws}, 0 -5`.holed(
    both(dot(12, -59, 8.4)),
    rhomb(3.6, 5.4).at(0, -48),
    placed(slot(k`-5 -3, 0 0, 5 -3`, 2.8), k`0 -30, -11 -21, 11 -21`),
  )
  // Cap and owl are layered in one go, so the cap is also cut out of the owl's head. The pupils
  // sit at x 11 in eye holes centred on 12, which makes the owl look slightly inwards.
  return [
    layered([...mortarboard(0, -98, -6, 0.68), owl], { opening: 1.2, least: 30 }),
    both(dot(11, -59, 4.2)).map((pupil) => pupil.detail()),
    stroke(6, k`-48 8, -20 7, 10 7.6, 44 6`),
  ]
}

/** A gown with a wide sleeve; the diploma lies in the raised hand. */
export const graduateProfile = () => {
  const cap = fused(
    k`-32 -116 c, 2 -125 c, 36 -114 c, 4 -105 c`,
    k`-15 -114 c, 15 -112 c, 15 -101 c, 0 -104, -15 -100 c`,
    stroke(3.8, k`32 -114, 33 -98`, 'butt'),
    k`30 -101 c, 36 -101 c, 38.4 -86 c, 27.6 -86 c`,
  )
  // Two pieces of one roll, with a gap of 2.8 between them. Both turn about the same point by the
  // hand, so they stay in line.
  const roll = [box(-5, -22, 5, -0.8), box(-5, 2, 5, 20)].map((half) => half.at(43, -62, 18))
  const graduate = k`${PROFILE.at(0, -93, 0, 1.75)}, 7 -76, 16 -72, 28 -68, 40 -67, 45 -62, 41 -57, 35 -57 c,
    35 -43 c, 24 -42, 14 -47, 15 -30, 20 -14, 27 0 c, -27 0 c, -21 -24, -19 -48, -18 -64, -13 -74, -6 -80`
  // The order puts the cap and the roll in front of the figure.
  return layered([cap, roll, graduate.holed(slot(k`-5 -66, 3 -54, 14 -50`, 3.4))], { gap: 3 })
}
