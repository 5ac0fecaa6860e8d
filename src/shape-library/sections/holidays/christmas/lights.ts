// A lantern, bells and a warm drink.
import { arc, box, dot, fused, half, k, type Piece, slot, spot, stacked, stroke } from '../../../drawing'
import { flame } from '../../../kits/fire'

export const sleighBells = (): Piece[] => {
  // Everything is measured from the ball's centre, so a bell moves as one. The loop rises 26 above
  // that centre: for the middle bell at y -21 it ends at -47, right on the strap's line.
  const bell = (x: number, y: number) =>
    fused(dot(x, y, 14), box(x - 5, y - 26, x + 5, y - 10)).holed(
      slot(k`${x - 10} ${y - 2}, ${x + 10} ${y - 2}`, 2.6),
      fused(
        stroke(2.6, k`${x - 6} ${y + 5.6}, ${x + 6} ${y + 5.6}`),
        dot(x - 6.4, y + 5.6, 2.4),
        dot(x + 6.4, y + 5.6, 2.4),
      ),
    )
  // The strap comes after the bells whose loops it crosses. Its holes at x -31, 0 and 31 sit over
  // those loops, so a bell that moves needs its hole moved too. The holes are cut after strap and
  // buckle are fused, in final coordinates.
  return stacked(
    [
      bell(-31, -26),
      bell(0, -21),
      bell(31, -26),
      fused(
        stroke(9, k`-50 -60, -28 -51, 0 -47, 28 -51, 58 -62`, 'butt', 'point'),
        box(-64, -69, -49, -49),
      ).holed(
        box(-60, -65, -53, -61),
        box(-60, -57, -53, -53),
        dot(43, -56, 2),
        dot(-31, -51.6, 2),
        dot(0, -47, 2),
        dot(31, -51.6, 2),
      ),
    ],
    { gap: 2.8 },
  )
}

/**
 * The half outlines begin and end on x 0, where their mirror image closes them. Candle and flame
 * stand free inside the window: it ends at -26 and the candle at -30, so 4 units stay open below.
 */
export const lanternWithCandle = (): Piece[] => [
  half`0 -110, 4.6 -110 c, 4.6 -97 c, 14 -96 c, 24 -86 c, 20 -84 c, 20 -20 c, 24 -16 c, 24 -9 c, 0 -9`.holed(
    half`0 -79, 9 -77, 15 -70 c, 15 -26 c, 0 -26`,
    box(-1.6, -107, 1.6, -101),
  ),
  k`-5 -30 c, 5 -30 c, 5 -50 c, 1 -52.5, -5 -51 c`,
  flame(8).at(0, -63),
]

/**
 * The wine keeps about 3.2 units from the mug's opening at either side, -17.2 against -20.4 on the
 * left, so it reads as a separate piece. The orange is the upper half of a circle round 15 -75.
 * Its two segments span turn + 14 to turn + 76, that is 194 to 256 and 284 to 346, which leaves a
 * rib of 28 degrees between them.
 */
export const mulledWine = (): Piece[] =>
  stacked([
    fused(
      k`-24 -70 c, 20 -70 c, 18 -8, 16 0 c, -22 0 c, -23.5 -8`,
      stroke(5.4, k`-23 -60, -35 -57, -38 -40, -33 -30, -22 -28`),
    ).holed(k`-20.4 -64 c, 16.4 -64 c, 15 -10 c, -19.6 -10 c`),
    k`-17.2 -52 c, 13.2 -52 c, 11.9 -13.4 c, -16.4 -13.4 c`,
    stroke(8.4, k`-3 -38, -9 -66, -15 -94`, 'butt').holed(slot(k`-8.4 -62, -12.6 -82`, 2.6)),
    k`1 -75 c, ${arc(15, 195, 345, 8, 15, -75)}, 29 -75 c`.holed(
      [180, 270].map(
        (turn) =>
          k`${[
            spot(5, turn + 24, 15, -75),
            spot(11, turn + 14, 15, -75),
            spot(11.6, turn + 45, 15, -75),
            spot(11, turn + 76, 15, -75),
            spot(5, turn + 66, 15, -75),
          ]}`,
      ),
    ),
  ])
