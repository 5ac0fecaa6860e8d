// Fruit from trees with a stone or a core.
import { arc, half, k, layered, type Node, type Piece, spot, stroke } from '../../../drawing'
import { dimpled, leaf, pip, stalk } from '../../../kits/food'
import { foodPen } from '../../../kits/pens'

const { slot, dot } = foodPen

/**
 * Runs from the dip at the top down the right side to the base at y 0, with up as negative y;
 * `half` supplies the left side. Three drawings share it, but `bittenApple` takes only its left
 * nodes, so a change here must be matched in the right side typed out there.
 */
export const APPLE = half`0 -76 c, 8 -84, 22 -89, 36 -84, 45 -70, 48 -52, 45 -32, 37 -14, 25 -3, 12 0, 0 0`
export const PEAR = half`0 -97 c, 5 -100, 10 -96, 13 -85, 15 -71, 21 -57, 31 -43, 36 -26, 32 -10, 20 -1, 0 0`

/**
 * Lies wholly on the left, the side that the bite leaves untouched, so the whole and the bitten
 * apple can share it.
 */
const shine = () => slot(k`-33 -68, -37 -58, -38.5 -47`, 3)

export const redApple = (): Piece[] => [
  APPLE.holed(shine()),
  stalk(k`0 -78, 1.5 -89, 4.5 -100`, 3.4, leaf(36, 11, 9).at(2.6, -92, 42)),
]

export const bittenApple = (): Piece[] => {
  // The strict test drops the two nodes on the centre line, which the new outline types out itself
  // as its first and last right-hand nodes. The kept nodes must stay in their order, from base to
  // top, to close the outline.
  const left = APPLE.nodes.filter(({ x }) => x < 0)
  return [
    k`0 -76 c, 8 -84, 22 -89, 36 -84, 44 -71, 46.6 -63 c, 37 -57, 34.5 -49 c, 31 -42, 34.5 -35 c, 37 -28,
      41 -21 c, 34 -11, 24 -2.4, 12 0, 0 0, ${left}`.holed(shine()),
    stalk(k`0 -78, 1 -88, 3.5 -97`, 3.4),
  ]
}

/**
 * The core is a hole, so the seeds can't be cut from the flesh: they are pieces of their own, set
 * inside the opening.
 */
export const appleHalf = (): Piece[] => {
  const seed = half`0 -5.2 c, 2.3 -2.4, 2.5 1, 1.3 3.2, 0 3.7`.detail()
  return [
    APPLE.holed(half`0 -60 c, 6 -56, 10.5 -47, 10.5 -38, 6.5 -30, 0 -26 c`),
    seed.at(-3.9, -37, 30),
    seed.at(4.4, -45, 30),
    stalk(k`0 -78, -1.2 -89, -4 -99`, 3.4, leaf(34, 10.5, -9).at(-3, -93, -42)),
  ]
}

/**
 * Fruit and stalk get the same turn after being placed, which keeps the stalk over the top of the
 * pear.
 */
export const pearWithLeaf = (): Piece[] =>
  [
    PEAR.holed(slot(k`-24 -40, -28 -28, -28 -17`, 3)),
    stalk(k`0 -98, 0.5 -108, 4.5 -117`, 3.4, leaf(36, 13, -9).at(1.4, -110, -52)),
  ].map((piece) => piece.turned(7))

export const pearHalf = (): Piece[] => [
  PEAR.holed(half`0 -46 c, 6 -41, 10 -32, 9 -22, 5 -16, 0 -13 c`),
  pip(7.6).at(-3.8, -29, -24).detail(),
  pip(7.6).at(4, -33, 24).detail(),
  stalk(k`0 -98, 1 -108, 5 -116`, 3.4),
]

/**
 * The two stalks share their last three nodes, so they merge into one towards the top. Change
 * those nodes in both lists or the stalks come apart.
 */
export const cherryPair = (): Piece[] => [
  dimpled(17.5).at(-18, -18),
  dimpled(16.5).at(20, -22),
  stalk(
    k`-18 -31, -16 -50, -1 -70, 4 -80, 5.4 -86, 7 -92`,
    3.3,
    stroke(3.3, k`20 -34.4, 19 -54, 8 -71, 4 -80, 5.4 -86, 7 -92`, 'butt'),
    leaf(34, 10, 14).at(6.4, -90, 62),
  ),
]

export const peachWithLeaf = (): Piece[] => [
  half`0 -74 c, 10 -82, 25 -83, 38 -75, 45.5 -59, 45 -40, 37 -22, 25 -7, 10 -1, 0 1.6`.holed(
    slot(k`-5 -64, -14 -50, -16 -33, -10 -15`, 3),
  ),
  stalk(k`0 -76, -1 -85, -3 -91`, 3.6, leaf(36, 11.5, 9).at(-1.6, -88, 36)),
]

export const plumPair = (): Piece[] => {
  // Drawn about its own origin so that one outline serves both plums, each with its own place and
  // turn.
  const plum = k`0 -36 c, 10 -39, 22 -33, 28 -18, 28 0, 22 18, 10 27, -4 28, -17 22, -25 8, -26 -10, -20 -27,
    -9 -37`.holed(slot(k`2 -30, 9 -18, 11 -2, 7 14`, 2.4))
  return [
    ...layered([plum.at(-12, -32, -8), plum.at(22, -50, 18)], { dropsCutHoles: true }),
    stalk(k`-13 -66, -11 -76, -7 -84`, 3.4, leaf(30, 9.5, -12).at(-9, -80, -62)),
  ]
}

/**
 * Skin, gap and flesh are nested outlines: near their widest they reach 34, 26.5 and 20.5 from the
 * centre, so the flesh floats 6 inside the hole in the skin. The pips come in mirrored pairs, with
 * x and turn both changing sign.
 */
export const figCut = (): Piece[] => [
  half`0 -98, 3.4 -98 c, 3.4 -91 c, 6 -85, 14 -73, 26 -57, 34 -39, 33.5 -21, 25 -7, 12 -0.5, 0 0`.holed(
    half`0 -78, 7 -71, 17 -57, 26.5 -39, 26.5 -22, 19.5 -11, 10 -6.5, 0 -6`,
  ),
  half`0 -70 c, 5 -64, 13 -52, 20.5 -37, 20.5 -24, 15 -15.5, 7.5 -11.5, 0 -11`.holed(
    half`0 -48 c, 3 -42, 3.6 -32, 0 -26`,
    [
      [-9.5, -46, -24],
      [9.5, -46, 24],
      [-13, -30, -70],
      [13, -30, 70],
      [-6, -18, -140],
      [6, -18, 140],
    ].map(([x, y, turn]) => pip(6.4).at(x, y, turn)),
  ),
]

/**
 * The body runs clockwise round a circle of 40 about (0, -40), from -58 to 238 degrees. Both ends
 * lie 148 degrees from the bottom at 90, which leaves an even opening of 64 degrees at the top for
 * the crown.
 */
export const pomegranate = (): Piece =>
  k`-9 -78 c, -11.5 -86, -14 -94 c, -7 -88 c, -4 -97 c, 0 -89 c, 4 -97 c, 7 -88 c, 14 -94 c, 11.5 -86,
    9 -78 c,
    ${[-58, -34, -10, 14, 38, 62, 90, 118, 142, 166, 190, 214, 238].map((turn): Node => spot(40, turn, 0, -40))}`.holed(
    slot(arc(30, 196, 232, 2, 0, -40), 3),
  )

export const avocadoHalf = (): Piece[] => {
  const skin = slot(k`-10 -82, -14 -71, -19.6 -58, -25 -45`, 3)
  // Hole and stone share the centre (0, -31); sizes 15.5 and 12.6 leave a ring of 2.9 between
  // them. Move both together.
  return [
    half`0 -98, 8 -97, 14 -90, 18 -76, 24 -60, 31 -44, 33 -27, 28 -10, 16 -1, 0 0`.holed(
      dot(0, -31, 15.5),
      skin,
      skin.mirrored(),
    ),
    dot(0, -31, 12.6).holed(slot(k`-4.6 -36.6, -6 -31, -4.6 -25.4`, 3)).detail(),
  ]
}
