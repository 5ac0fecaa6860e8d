// Party hats, and a puppy that wears one. A hat stands on the origin.
import { behind, box, corner, disc, dot, fringe, half, k, type Piece, star } from '../../../drawing'
import { sparkle } from '../../../kits/festive'

export const HAT = half`0 -62 c, 6 -44, 12 -24, 18.4 -4 c, 10 -0.6, 0 0.4`

const stripe = (y: number): Piece => {
  const across = (at: number) => (18.4 * (62 + at)) / 58 - 3.2
  return k`${-across(y + 3)} ${y + 3} c, ${across(y - 3)} ${y - 3} c, ${across(y - 7.4)} ${y - 7.4} c,
    ${-across(y - 1.4)} ${y - 1.4} c`
}

export const pompom = (x: number, y: number, radius: number, bumps = 9): Piece => {
  const ring = disc(radius, 2 * bumps).nodes
  const fluff = fringe([...ring, ring[0]], bumps, 0.26 * radius, { style: 'soft' })
  return k`${[corner(ring[0])]}, ${fluff}`.at(x, y)
}

const striped = HAT.holed(stripe(-36), stripe(-20), stripe(-6))

export const partyHatPompom = () => [
  [striped, pompom(0, -69.4, 6.8, 7)].map((piece) => piece.at(0, 6, 8, 1.25)),
  box(-2.4, -4, 2.4, 4).at(-34, -48, 25),
  box(-2.4, -4, 2.4, 4).at(36, -24, -30),
  sparkle(-32, -12, 6),
  star(5, 6, 2.8).at(34, -66, 10),
]

export const partyHatPair = () => {
  const front = striped.at(16, 4, 14, 1.15)
  const back = HAT.holed(dot(-5, -14, 2.4), dot(5, -26, 2.4), dot(-1.4, -40, 2.4), dot(8, -8, 2.4))
  return [
    front,
    pompom(0, -69, 6.2).at(16, 4, 14, 1.15),
    behind(back.at(-17, 2, -16, 1.1), [front]),
    pompom(0, -69, 6.2).at(-17, 2, -16, 1.1),
  ]
}
