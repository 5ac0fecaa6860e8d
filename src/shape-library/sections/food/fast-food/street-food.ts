// What is wrapped, rolled or put on a stick.
import {
  arc,
  behind,
  corner,
  fringe,
  half,
  k,
  layered,
  type Piece,
  spot,
  strip,
  stroke,
} from '../../../drawing'
import { foodPen } from '../../../kits/pens'

const { slot, dot } = foodPen

export const taco = (): Piece[] => {
  // Shell and lettuce share this centre, so radii of 54 and 63 let the lettuce show 9 beyond the
  // shell, plus its fringe.
  const dome = (radius: number) => arc(radius, 180, 360, 12, 0, 0)
  return layered([
    k`-52 4, ${dome(54)}, 52 4, 44 7, 0 8, -44 7`.holed(
      dot(-24, -22, 2.8),
      dot(-4, -36, 2.4),
      dot(18, -16, 2.8),
      dot(30, -30, 2.4),
      dot(-8, -8, 2.4),
    ),
    [-140, -90, -40].map((turn) => {
      // A slice of radius 10 at distance 58 reaches from 48 to 68. It is partly covered by the
      // shell and stands out above the lettuce, hence its place between them.
      const { x, y } = spot(58, turn)
      return dot(x, y, 10)
    }),
    k`-58 0 c, ${fringe(dome(63), 13, 5.4, { style: 'soft' })}, 58 0 c, 0 4`,
  ]).map((piece) => piece.turned(-10))
}

export const burrito = (): Piece[] => {
  // Both halves of the wrap use this zigzag. The right one reads it backwards to keep its outline
  // going round, and the left one shifts it by 4.4, so the tear is equally wide all along.
  const tear = k`-8 -23, -14 -15, -8 -7, -14 1, -8 9, -14 17, -8 24`.cornered()
  // Points from the top round the right side to the bottom, closed by 0 1 into half an oval with a
  // straight left side.
  const filling = Array.from({ length: 8 }, (_, i) => [
    corner(spot(1, 22.5 * i - 90)),
    spot(1.12, 22.5 * i - 78.75),
  ]).flat()
  return [
    k`${tear.nodes.toReversed()}, 14 -24, 41 -23 c, 45 -12, 46 0, 45 12, 41 24 c, 14 25`.holed(
      slot(k`4 -14, 26 6`, 2.6),
    ),
    k`${filling}, 0 1 c`
      .scaled(12, 18.6)
      .at(48, 0)
      .holed(dot(54, -6, 2.3), dot(54.5, 7, 2.1)),
    k`${tear.at(-4.4, 0)}, -30 24, -50 18, -60 0, -50 -18, -30 -23`.holed(
      slot(k`-44 -10, -30 2`, 2.6),
      slot(k`-36 12, -24 4`, 2.4),
    ),
  ].map((piece) => piece.turned(-32))
}

export const kebab = (): Piece[] => {
  const meat = k`-10 -11 c, -3 -12.5, 4 -11.5, 10 -12 c, 11.5 -4, 10.5 4, 10 12 c, 2 12.5, -5 11.5, -10 12 c,
    -11.5 3, -10.5 -5`.holed(slot(k`-2.5 5, 2.5 -5`))
  const pieces = [
    meat.at(-44, 0),
    k`-26 -10 c, -8 -10 c, -6 0, -8 10 c, -26 10 c, -28 0`,
    k`-3 -13 c, 5 -8, 8.5 0, 5 8, -3 13 c, -1 6, 0 0, -1 -6`,
    k`30 -12, 37 -10, 42 -3, 41 5, 35 11, 28 12, 20 9, 17 2, 18 -6, 23 -11`,
    meat.at(57, 0),
  ]
  // The pieces do not touch one another, so just the skewer has to be cut; it shows in the gaps
  // between them and at both ends.
  return [...pieces, ...behind(stroke(4.8, k`-76 0, 86 0`, 'round', 'point'), pieces)].map((piece) =>
    piece.turned(-40),
  )
}

export const cornDog = (): Piece[] => {
  const mustard = strip(2.4, k`-1 -104, 6 -96, -6 -86, 6 -76, -6 -66, 6 -56, -1 -48`)
  // The stick starts at -40, 6 inside the coating that ends at -34, so no gap opens where they
  // meet.
  return layered([
    half`0 -116, 9 -113, 15 -102, 17.5 -84, 17 -62, 14 -44, 8 -36, 0 -34`.holed(mustard.cornered()),
    stroke(5.6, k`0 -40, 0 2`, 'butt', 'round'),
  ]).map((piece) => piece.turned(14, 0, -60))
}
