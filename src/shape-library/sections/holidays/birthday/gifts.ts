// Presents with their ribbons and bows.
import { behind, box, fused, k, layered, type Piece, star, stroke } from '../../../drawing'
import { plumpHeart, sparkle } from '../../../kits/festive'
import { smallLoops } from '../../../kits/ribbons'

/** Sides of boxes and their ribbons, from the front backwards. */
const sides = (...pieces: readonly Piece[]): Piece[] => layered(pieces).map((piece) => piece.straight())

/** A wrapped box that stands on the origin: its ribbon, its lid, and the box below. */
const wrapped = (across: number, high: number, lid: number, ribbon = 0): Piece[] =>
  sides(
    box(ribbon - 2.6, -high - lid, ribbon + 2.6, 0),
    box(-across - 2.4, -high - lid, across + 2.4, 0.6 - high),
    box(-across, 2 - high, across, 0),
  )

export const presentStack = () => {
  const bow = smallLoops.at(0, -21, 0, 1.1)
  return [
    wrapped(32, 26, 7, -10),
    wrapped(22, 18, 6, 6).map((piece) => piece.at(1, -35.4)),
    [...wrapped(14, 10.6, 5), bow].map((piece) => piece.at(3, -63.6, 6)),
  ]
}

export const giftBag = () => {
  const handle = stroke(3, k`-11 -48, -9.6 -62, 0 -70, 9.6 -62, 11 -48`, 'butt')
  const front = fused(k`-22 -50 c, 22 -50 c, 25.5 0 c, -25.5 0 c`, handle)
  const tissue = k`-20 -44 c, -31 -62 c, -17 -60 c, -15 -82 c, -4 -66 c, 5 -86 c, 11 -64 c, 27 -76 c,
    20 -54 c, 21 -44 c`
  return [front.holed(plumpHeart(0, -24, 20)), behind(tissue, [front])]
}

export const giftOpening = () => {
  const lid = [smallLoops.at(0, -13.6, 0, 1.2), ...sides(box(-2.8, -8, 2.8, 0), box(-28, -8, 28, 0))]
  return [
    sides(box(-2.8, -34, 2.8, 0), box(-26, -34, 26, 0)),
    lid.map((piece) => piece.at(18, -62, 24)),
    star(5, 9, 4.2).at(-14, -54, -10),
    star(5, 6.4, 3).at(-34, -80, 14),
    sparkle(-2, -86, 6.2),
    sparkle(-40, -44, 5.4),
  ]
}
