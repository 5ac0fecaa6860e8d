// Salt, pepper, spices and herbs.
import {
  behind,
  box,
  disc,
  grownTogether,
  half,
  k,
  layered,
  type Piece,
  placed,
  stroke,
  taper,
} from '../../../drawing'
import { leaf } from '../../../kits/food'
import { foodPen } from '../../../kits/pens'

const { slot } = foodPen

export const saltAndPepper = (): Piece[] => {
  // Everything is measured up from the base. Height 62 puts the body's top at -62 and the cap
  // between -66 and -89, a constant gap of 4. `waist` pulls the sides in at 0.55 of the height:
  // 3.4 brings 16 down to 12.6.
  const shaker = (x: number, height: number, waist: number) =>
    [
      half`0 ${-height}, 14 ${-height} c, ${16 - waist} ${-0.55 * height}, 17 -12, 15 -2, 10 0 c, 0 0`,
      half`0 ${-height - 27}, 8 ${-height - 24.6}, 13.6 ${-height - 15}, 15 ${-height - 4} c,
        0 ${-height - 4}`.holed(
        placed(disc(1.7, 18), k`-6 ${-height - 14}, 0 ${-height - 15}, 6 ${-height - 14}`),
      ),
    ].map((piece) => piece.at(x, 0))
  return [...shaker(-22, 62, 0), ...shaker(22, 84, 3.4)]
}

/**
 * The two slots mark the joints but stop short of the outline, so the mill stays one piece.
 */
export const pepperMill = (): Piece =>
  half`0 -128, 5 -126.4, 6.6 -121.6, 4.5 -116 c, 14 -112, 19 -100, 15 -95 c, 11 -93 c, 10.5 -82, 12.6 -58,
    18 -32, 18.6 -24, 15.5 -16 c, 19.4 -12, 20 -1 c, 0 0`.holed(
    slot(k`-7.4 -94, 7.4 -94`),
    slot(k`-11.6 -16, 11.6 -16`),
  )

/**
 * The pestle starts at y -40, below the rim at -52, and is the second layer, so its thick end is
 * lost behind the mortar.
 */
export const mortarAndPestle = (): Piece[] =>
  layered([
    half`0 -52, 46 -52 c, 44 -34, 34 -18, 18 -10 c, 20 0 c, 0 0`,
    stroke(taper(15, 8), k`8 -40, 26 -76, 40 -104`),
  ])

export const basilPot = (): Piece[] => {
  const pot = [box(-32, -50, 32, -40), k`-28 -37 c, 28 -37 c, 20 0 c, -20 0 c`]
  // `side` flips both the lean and the sideways bend, giving two leaves that mirror each other
  // from one height on the stem.
  const pair = (
    y: number,
    lean: number,
    length: number,
    across: number,
    aside: number,
    rib: readonly [number, number] | false,
  ) => [1, -1].map((side) => leaf(length, across, -side * aside, rib).at(0, y, side * lean))
  // Leaves get shorter and more upright towards the top: lengths 33, 30 and 24 with leans of 72,
  // 56 and 21.
  const plant = grownTogether(stroke(3.6, k`0 -44, 0 -100`, 'butt', 'round'), [
    ...pair(-59, 72, 33, 11.4, 6, [0.3, 0.75]),
    ...pair(-80, 56, 30, 10.4, 5, [0.3, 0.75]),
    ...pair(-99, 21, 24, 8, 0, [0.3, 0.75]),
  ])
  // The stem starts at -44, within the pot's rim, which spans -50 to -40. Passing the plant
  // through `behind` settles that overlap in the pot's favour.
  return [...pot, ...behind(plant, pot)]
}
