// What is baked, tied, sent and shot for the day, in curves.
import { both, box, fused, half, k, layered, type Piece, slot, stacked, stroke } from '../../../drawing'
import { softHeart } from '../../../kits/holidays'
import { smallBow } from '../../../kits/ribbons'

/** Icing in three rounds, with a heart on top. */
export const cupcake = (): Piece[] =>
  layered(
    [
      softHeart(12).at(0, -60),
      half`0 -50, 11 -48, 18 -40, 17 -32, 28 -30, 34 -22, 31 -13, 42 -10, 48 0, 44 10, 34 14 c, 0 14`.holed(
        slot(k`-19 -29, -2 -27, 11 -32`, 3.2),
        slot(k`-33 -10, -2 -7, 25 -14`, 3.2),
      ),
      half`0 17.6, 36.2 17.6 c, 29 56 c, 0 56`.holed(
        slot(k`0 24, 0 50`, 3.2),
        both(slot(k`12.5 24, 10.6 50`, 3.2), slot(k`25 24, 21 50`, 3.2)),
      ),
    ],
    { gap: 3.4 },
  )

/** A heart with its knot, and a string from there. */
const balloon = (x: number, y: number, radius: number, turn: number, string: Piece): Piece =>
  fused(
    [softHeart(radius), k`0 -5 c, 5 4 c, -5 4 c`.at(0, radius)].map((piece) => piece.at(x, y, turn)),
    stroke(4, string),
  ).holed(slot(k`-0.62 -0.06, -0.7 -0.28, -0.66 -0.48, -0.48 -0.62`.scaled(radius).at(x, y, turn), 3.2))

export const heartBalloon = (): Piece => balloon(0, -30, 35, 8, k`-5 6, -4 20, 8 32, -6 46, 4 62`)

/** Their strings cross. */
export const balloonPair = (): Piece[] =>
  stacked(
    [
      balloon(30, -24, 27, 12, k`24.4 4, 20 18, 7 30, -6 42, -10 60`),
      balloon(-30, -36, 30, -12, k`-23.6 -6, -16 14, -2 28, 8 42, 12 60`),
    ],
    { gap: 3.2 },
  )

/** Hearts on stalks in a cone of paper. */
export const posy = (): Piece[] =>
  layered(
    [
      smallBow.at(0, 36, 0, 1.1),
      k`-36 -8 c, -18 2, 0 5, 18 2, 36 -8 c, 7 36, 16 64 c, -16 64 c, -7 36`,
      softHeart(21).at(0, -26),
      both(softHeart(18).at(29, -20, 24)),
      both(k`10 -38 c, 12 -54, 24 -62 c, 31 -50, 26 -36 c`),
    ],
    { gap: 3.2 },
  )

/** Its flap stands open behind the letter. */
export const openEnvelope = (): Piece[] =>
  layered(
    [
      k`-56 -6 c, 0 30 c, 56 -6 c, 56 54 c, -56 54 c`,
      box(-48, -38, 48, 30, 3).holed(softHeart(18).at(0, -14)),
      k`-56 -10 c, 0 -66 c, 56 -10 c`,
    ],
    { gap: 3.8 },
  )

/** Bent, with the arrow on its string. */
export const bowAndArrow = (): Piece[] => {
  const limb = (share: number) => 4.4 + 5.6 * Math.sin(Math.PI * share)
  return stacked(
    [
      fused(
        stroke(limb, k`-24 -66, -14 -58, 6 -46, 20 -24, 23 0, 20 24, 6 46, -14 58, -24 66`),
        stroke(3.6, k`-15 -59, -46 0`),
        stroke(3.6, k`-15 59, -46 0`),
      ),
      fused(
        stroke(5, k`-58 0, 58 0`, 'butt'),
        softHeart(14).at(60, 0, -90),
        k`-66 -11 c, -53 -11 c, -42 0 c, -53 11 c, -66 11 c, -57 0 c`,
      ),
    ],
    { gap: 3.2 },
  ).map((piece) => piece.turned(-40))
}
