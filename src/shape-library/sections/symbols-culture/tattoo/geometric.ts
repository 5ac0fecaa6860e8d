// Dice, cards, gems and blades of straight edges.
import { type Point, pointBetween } from '../../../../shared/geometry/point'
import { vectorBetween } from '../../../../shared/geometry/vector'
import {
  behind,
  box,
  half,
  k,
  lowPoly,
  ngon,
  type Piece,
  paned,
  places,
  rhomb,
  spot,
  strip,
} from '../../../drawing'

/** A face of a die by its corner and the two next to it, with its pips at shares of both edges. */
const face = (origin: Point, right: Point, down: Point, pips: Piece): Piece => {
  // The two edges serve as axes, so a pip at 0.5 0.5 lands in the middle of the slanted face. The
  // fourth corner is never passed in; it follows as origin + a + b.
  const [a, b] = [vectorBetween(origin, right), vectorBetween(origin, down)]
  const onFace = ({ x, y }: Point) => ({ x: origin.x + x * a.x + y * b.x, y: origin.y + x * a.y + y * b.y })
  // Pips are punched while the face is still a unit square, so they slant with it afterwards.
  const square = box(0, 0, 1, 1).holed(pips.nodes.map(({ x, y }) => ngon(8, 0.12, 22.5).at(x, y)))
  const middle = onFace({ x: 0.5, y: 0.5 })
  // Drawing each node in to 0.9 of its distance from the middle leaves a gap between neighbouring
  // faces.
  return square
    .moved(onFace)
    .moved((node) => pointBetween(middle, node, 0.9))
    .straight()
}

const die = (x: number, y: number, edge: number, [top, right, left]: readonly Piece[]): Piece[] => {
  // Six corners of a hexagon, clockwise from the top. With edge 30 about -26 6, T lies at -26 -24.
  const [T, UR, LR, B, LL, UL] = [0, 1, 2, 3, 4, 5].map((i) => spot(edge, 60 * i - 90, x, y))
  const middle = { x, y }
  if (!LR || !LL) return []
  return [face(UL, T, middle, top), face(middle, UR, B, right), face(UL, middle, LL, left)]
}

/**
 * Pips come in the order top, right, left: the first die shows 1, 2 and 3.
 */
export const dice = (): Piece[] => [
  ...die(-26, 6, 30, [k`0.5 0.5`, k`0.27 0.27, 0.73 0.73`, k`0.27 0.27, 0.5 0.5, 0.73 0.73`]),
  ...die(30, -10, 25, [k`0.28 0.28, 0.72 0.72, 0.28 0.72, 0.72 0.28`, k`0.5 0.5`, k`0.28 0.28, 0.72 0.72`]),
]

/**
 * Drawn upright about x = 0, which half needs, and turned last. At y = 34 the blade is still about
 * 4.2 wide to each side, so the groove of 1.4 stays inside it.
 */
export const angularDagger = (): Piece =>
  paned(
    half`0 -66, 7 -57, 3.6 -49, 3.6 -36, 16 -36, 26 -31, 16 -26, 8.6 -26, 2.4 58, 0 58`,
    box(-1.4, -18, 1.4, 34),
    rhomb(3, 3.6).at(0, -57),
    rhomb(3.2, 2.2).at(0, -31),
  ).turned(34)

export const bolt = (): Piece =>
  paned(
    k`-4 -62, 26 -62, 12 -18, 30 -18, -20 62, -4 4, -24 4`,
    strip(3.2, k`11.6 -55, 0.6 -24`),
    strip(3.2, k`8 -2, -3 28`),
  )

/**
 * G1, G0 and G2 lie on the line from GL to GR, so the two lower facets can run straight to G0
 * without leaving a gap.
 */
export const diamond = (): Piece =>
  lowPoly(
    places`GL -56 -10, TL -28 -36, TM 0 -36, TR 28 -36, GR 56 -10, B 0 56, G1 -28 -10, G0 0 -10, G2 28 -10`,
    'GL TL TM TR GR B',
    'GL TL G1, TL TM G1, TM G0 G1, TM TR G2, TM G2 G0, TR GR G2, GL G0 B, G0 GR B',
    { rim: 3.4, wall: 2.8 },
  )

/** Three cards that fan out from their feet, each with its pip. */
export const cards = (): Piece[] => {
  const card = box(-23, -31, 23, 31).chamfered(4)
  const heart = half`0 -5, 5 -11, 11 -10, 14 -4, 11 4, 0 14`
  const pips = [rhomb(6, 9).at(-12, -16), half`0 -10, 8 -1, 7 4, 2 4, 4 9, 0 9`.at(12, -16)]
  const front = card.holed(heart).straight()
  // The turn is about 0 34, just under the card's foot at y = 31. Each pip sits in the upper
  // corner on the side its card leans to, where the front card leaves it in view.
  const back = pips.map((pip, i) =>
    card
      .holed(pip)
      .straight()
      .turned(i ? 32 : -32, 0, 34),
  )
  // Cutting by the front card alone is enough: the back cards overlap each other only within about
  // 18 of the middle, between y -10 and 31, and the front card covers that.
  return [
    ...back.flatMap((each) => behind(each, [front], { gap: 2.6 })).map((each) => each.straight()),
    front,
  ]
}

/**
 * Facet names are parted by single spaces, so the line break inside the long list is folded into
 * one space first. A new point needs its place as well as its facets.
 */
export const gemHeart = (): Piece =>
  lowPoly(
    places`D 0 -16, L1 -16 -34, L2 -34 -30, L3 -44 -12, L4 -34 12, B 0 46, R4 34 12, R3 44 -12, R2 34 -30, R1 16 -34,
      Lm -22 -12, Rm 22 -12, O 0 8`,
    'D L1 L2 L3 L4 B R4 R3 R2 R1',
    `D L1 Lm, L1 L2 Lm, L2 L3 Lm, L3 L4 Lm, Lm L4 O, L4 B O, D Lm O, D Rm R1, R1 Rm R2, R2 Rm R3, R3 Rm R4, Rm O R4,
      R4 O B, D O Rm`.replace(/\s+/g, ' '),
    { rim: 3.2, wall: 2.8 },
  )
