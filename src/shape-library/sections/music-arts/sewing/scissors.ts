// Scissors for cloth.
import { box, dot, fused, k, type Piece, slot, stroke } from '../../../drawing'

/**
 * Both blades are one shape lying along the x axis, told apart by the long slot. The turn of -32
 * comes last, so the slot and the pivot hole can be written in level coordinates and still turn
 * with the rest.
 */
export const shears = (): Piece =>
  fused(
    k`-4 -5.6 c, 30 -5.2, 56 -3.4, 72 -0.6 c, 56 3.2, 30 5.4, -4 5.6 c`,
    stroke(5, k`-2 -3, -14 -7`, 'butt'),
    stroke(5.6, k`-2 3, -21 10.6`, 'butt'),
    k`-12.4 -9, -15 -14.4, -22 -16.4, -29 -14, -31.6 -8, -29 -2.4, -22 0.2, -15 -2.6`.holed(
      k`-16.4 -8.4, -18.6 -11.6, -22.4 -12.4, -26.4 -11, -28 -8, -26.2 -4.6, -22.2 -3.6, -18.4 -4.8`,
    ),
    k`-15.6 11, -20 5, -30 3.4, -42 6, -48.6 13, -45 20, -33 22.6, -20 19`.holed(
      k`-20.4 12, -23.4 8.8, -30.6 7.6, -40 9.8, -44.4 13.6, -41.6 17.2, -33 18.4, -23.6 16`,
    ),
  )
    .holed(slot(k`9 0.1, 32 0.1, 52 0`, 2.2), dot(1.4, 0, 1.8))
    .turned(-32)

/** Their teeth meet when they close. */
export const pinkingShears = (): Piece => {
  // Teeth run from the tip back to the pivot, with a pitch of 9.6: the first pair is at x 57.6 and
  // 52.8, the last at 9.6 and 4.8. This order continues the blade's outline after its tip at 66.
  const teeth = [0, 1, 2, 3, 4, 5].map((i) => k`${57.6 - 9.6 * i} 4.4 c, ${52.8 - 9.6 * i} -0.6 c`)
  const blade = k`-4 -6 c, 24 -6.4, 52 -4.6, 66 -1.6 c, ${teeth.flatMap(({ nodes }) => nodes)}, -4 5 c`
  const bow = k`-30 -10, -26 -16, -19 -18, -12.6 -14, -10 -7, -14 -3, -21 -2, -28 -4`.holed(
    k`-26 -9.6, -23.6 -13, -19 -14, -15.4 -12, -14.2 -8, -16.4 -5.8, -20.6 -5.4, -24.6 -6.4`,
  )
  // Blade and bow are drawn once and flipped for the other half, with the opposite turn, so the
  // blades open by 32 degrees. The box overlaps blades and bows at the pivot and ties them
  // together.
  return fused(
    blade.turned(-16),
    blade.flipped().turned(16),
    bow.turned(6),
    bow.flipped().turned(-6),
    box(-12, -6, 4, 6),
  ).holed(dot(0, 0, 2))
}
