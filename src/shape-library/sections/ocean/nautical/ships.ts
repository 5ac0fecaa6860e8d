// Ships with square sails, and a paddle steamer.
import { arc, behind, box, k, type Piece, stroke } from '../../../drawing'
import { animalPen } from '../../../kits/pens'
import { besideRay, onCircle } from './rays'
import { sea } from './sea'

/**
 * Draws two sailing ships and a steamer, each with a strip of sea. Hull and masts form one
 * outline, and the sails are separate pieces from squareSail that lie over the masts. The function
 * behind cuts the hull by the pieces in front of it, but those are not cut by one another, so they
 * have to be placed without overlapping. The steamer needs no such cut: its wheel is made of holes
 * in the hull.
 */
const { dot } = animalPen

/** Its foot is wider than its head, and bellies. */
const squareSail = (x: number, top: number, foot: number, across: number, flare = 1.4): Piece =>
  k`${x - across} ${top} c, ${x + across} ${top} c, ${x + across + flare} ${foot} c, ${x} ${foot + 2.2},
    ${x - across - flare} ${foot} c`

export function tallShip(): Piece[] {
  // Nodes up one side and down the other, from right to left, because the hull's outline runs that
  // way along the deck at -22. The middle mast is written out in place, as it carries a pennant.
  const mast = (x: number, top: number) =>
    k`${x + 1.6} -22 c, ${x + 1.6} ${top} c, ${x - 1.6} ${top} c, ${x - 1.6} -22 c`
  const hull = k`-58 -34 c, -56 -22 c, -50 -9, -32 -2, 0 0, 26 -2, 42 -9, 50 -22 c, 76.4 -35.7 c, 78.2 -37.6,
    74.8 -38.5 c, 43.8 -22 c, ${mast(27, -108)}, 1.6 -22 c, 1.6 -106 c, 13 -108.5 c, 8.5 -110.5 c, 13 -112.5 c,
    1.6 -115 c, 1.6 -120 c, -1.6 -120 c, -1.6 -22 c, ${mast(-30, -100)}, -40 -22 c, -40 -30 c`.holed(
    [-34, -21, -8, 5, 18, 31].map((x) => box(x - 2.2, -14.5, x + 2.2, -10)),
  )
  // Each mast has its place and a factor for the heights, while the lowest foot stays at -28.5.
  // The extra 1.1 leaves room for the belly, which hangs 2.2 below a foot: at factor 1 the middle
  // sail's foot is -54.6, its belly -52.4, and the sail below starts at -50.
  const sails = [
    [-30, 1],
    [0, 1.12],
    [27, 1.05],
  ].flatMap(([x, size]) => [
    squareSail(x, -50 * size, -28.5, 10.5),
    squareSail(x, -71 * size, -53.5 * size - 1.1, 9.3),
    squareSail(x, -90 * size, -74.5 * size - 1.1, 7.8),
  ])
  // The sea belongs to the fronts, so its crests at -3 hide the keel, which reaches 0.
  const fronts = [...sails, k`44.5 -84 c, 70 -40.5 c, 43.5 -35 c`, sea(-62, 66, -3, 6)]
  return [...behind(hull, fronts), ...fronts]
}

export function inBottle(): Piece[] {
  const bottle =
    k`-46 -64, -10 -64, 14 -63, 28 -57, 35 -48, 40 -41 c, 49 -41 c, 50 -42.5 c, 54 -42.5 c, 54 -21.5 c,
    50 -21.5 c, 49 -23 c, 40 -23 c, 35 -16, 28 -7, 14 -1, -10 0, -46 0, -56 -5, -60 -16, -60 -48, -56 -59`.holed(
      k`-46 -60.5, -10 -60.5, 13 -59.5, 26 -54, 32.4 -45.4, 37.5 -37.5 c, 50.5 -37.5 c, 50.5 -26.5 c, 37.5 -26.5 c,
      32.4 -18.6, 26 -10, 13 -4.5, -10 -3.5, -46 -3.5, -53.6 -7.4, -56.5 -17, -56.5 -47, -53.6 -56.6`,
    )
  const hull = k`-37 -27 c, -32 -20.6, -22 -18.2, 0 -18.2, 9 -20, 16 -25 c, 12 -23 c, 1.3 -23 c, 1.3 -55 c, -1.3 -55 c,
    -1.3 -23 c, -15.7 -23 c, -15.7 -50 c, -18.3 -50 c, -18.3 -23 c, -28 -23 c, -28 -27 c`
  const sails = [
    squareSail(0, -39, -28.2, 6.5, 0.8),
    squareSail(0, -52, -43.4, 5.4, 0.6),
    squareSail(-17, -37, -28.2, 6, 0.8),
    squareSail(-17, -47.5, -41.4, 5, 0.6),
  ]
  // The sea is not among the pieces that cut the hull: the keel at -18.2 stays 2.8 above the
  // crests at -15.4.
  return [
    bottle,
    k`56.4 -38 c, 64 -39.5 c, 65.8 -37.5, 66.3 -32, 65.8 -26.5, 64 -24.5 c, 56.4 -26 c`,
    stroke(3, k`-42 -53, -30 -55.5, -16 -56`),
    sea(-48, 18, -15.4, 4, { height: 2, depth: 3 }),
    ...behind(hull, sails),
    ...sails,
  ]
}

export function paddleSteamer(): Piece[] {
  const wheel = { x: 0, y: -15 }
  /** Where the paddle box meets the roofs of the deckhouses. */
  const roof = Math.sqrt(429)
  const outline = k`-60 -18 c, -58.6 -8, -50 -1 c, 44 0 c, 54 -6, 61 -17 c, 59.6 -20 c, 47 -15 c, 45 -15 c, 45 -25 c,
    31 -25 c, 31 -78 c, 32.6 -81 c, 22.4 -81 c, 24 -78 c, 24 -25 c, ${roof} -25 c,
    ${arc(23, 320, 220, 5, wheel.x, wheel.y)}, ${-roof} -25 c, -24 -25 c, -24 -78 c, -22.4 -81 c, -32.6 -81 c,
    -31 -78 c, -31 -25 c, -46 -25 c, -46 -15 c`
  // Six openings of 30 degrees cover the upper half of the wheel, from 180 to 360. Each stays 1.8
  // beside its rays, leaving spokes 3.6 wide between radius 8 and 19.
  const spokes = Array.from({ length: 6 }, (_, i) => {
    const [from, to] = [180 + 30 * i, 210 + 30 * i]
    return k`${[besideRay(19, from, 1.8)]}, ${onCircle(19, from + 15)},
      ${[besideRay(19, to, -1.8), besideRay(8, to, -1.8), besideRay(8, from, 1.8)]}`.at(wheel.x, wheel.y)
  })
  return [
    outline.holed(
      spokes,
      dot(wheel.x, wheel.y, 3),
      [-42, -35, 28, 35].map((x) => box(x, -22, x + 4.4, -17.6)),
      [-48, -38, -28, 28, 38, 48].map((x) => dot(x, -7.5, 1.9)),
    ),
    sea(-68, 68, 4.5, 6, { depth: 5 }),
  ]
}
