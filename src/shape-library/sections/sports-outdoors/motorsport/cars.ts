/*
 * Draws three vehicles in side view, plus a small helmet that other drawings can place and scale.
 * Bodies go through onWheels, which sets them behind plain tyre discs and then adds the detailed
 * wheels. The ground is y = 0 and height is negative.
 */
import { behind, box, dot, fused, k, type Piece, slot, stroke } from '../../../drawing'
import { wheel } from '../../../kits/vehicles'

/** A body behind its two wheels, each by its place and its radius. */
const onWheels = (
  bodies: readonly Piece[],
  ...wheels: readonly (readonly [x: number, radius: number])[]
): Piece[] => {
  // A centre at -radius makes each tyre touch the ground: [-38, 14] gives a disc round (-38, -14)
  // that reaches from -28 to 0. These discs only shape the bodies; the visible wheels come from
  // wheel with the same two numbers.
  const tyres = wheels.map(([x, radius]) => dot(x, -radius, radius))
  return [
    ...bodies.flatMap((body) => behind(body, tyres)),
    ...wheels.flatMap(([x, radius]) => wheel(x, radius)),
  ]
}

export const openWheel = () =>
  onWheels(
    [
      k`-62 -44 c, -44 -44 c, -44 -37 c, -49 -37 c, -46 -25 c, -30 -28, -18 -36, -13 -44 c, -7 -44 c,
        -6 -34 c, -4.4 -38.4, 0 -40, 4.6 -37, 6 -30 c, 10 -26 c, 28 -23, 50 -16, 68 -9 c, 72 -9 c, 72 -2 c,
        54 -2 c, 54 -6 c, -52 -6 c, -55 -37 c, -62 -37 c`,
    ],
    [-38, 14],
    [40, 12],
  )

export const sportsRacer = () =>
  onWheels(
    [
      k`-66 -36 c, -50 -36 c, -50 -30 c, -54 -30 c, -53 -23 c, -40 -26, -26 -33, -4 -36.6, 12 -34, 26 -26,
        46 -20, 60 -13, 67 -6 c, 66 -3.4 c, -62 -3.4 c, -60 -30 c, -66 -30 c`.holed(
        k`-15 -29 c, -4 -32.6, 12 -28.6 c, 18 -25 c, 0 -25 c, -15 -26 c`,
        slot(k`-22 -12, -12 -20`, 2.4),
      ),
    ],
    [-38, 12],
    [40, 12],
  )

/** Of a driver or a rider, about the head. */
export const smallHelmet = (x: number, y: number, scale = 1): Piece =>
  k`8.4 1 c, 7.6 -4, 3 -8, -2 -8.4, -6.4 -5, -7 0, -5 4.6, 2 4 c, 2 1.4 c`.at(x, y, 0, scale)

export const kart = () => {
  const driver = fused(
    stroke(10, k`-14 -16, -10 -38`),
    smallHelmet(-6, -48, 1.25),
    stroke(5, k`-8 -37, -6 -43`, 'butt'),
    stroke(4.8, k`-8 -36, 2 -30, 12 -28`),
    stroke(3, k`12 -29, 16 -16`, 'round', 'butt'),
    stroke(6.4, k`-12 -16, 6 -18, 22 -14`),
  )
  // Seat, floor, nose and rear block become one piece, so the driver and the tyres are each set
  // against a single outline.
  const chassis = fused(
    stroke(4.4, k`-44 -9, 40 -9`, 'butt'),
    k`18 -18 c, 34 -18, 46 -14, 51 -7 c, 24 -7 c`,
    box(-50, -16, -42, -5, 1.6),
    k`-26 -10 c, -25 -28, -22 -33 c, -17 -32 c, -18 -20, -14 -10 c`,
  )
  // The driver is used twice: first as the shape the chassis goes behind, then as a body of his
  // own, so that onWheels sets him behind the tyres too.
  return onWheels([...behind(chassis, [driver]), driver], [-30, 10], [32, 8])
}

export { onWheels }
