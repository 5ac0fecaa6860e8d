// Flowers and leaves of straight edges.
import { both, each, joined, k, ngon, type Piece, single, spot, strip } from '../../../drawing'

/** A pointed leaf from a place. */
const leaf = (x: number, y: number, degrees: number, length: number, width: number): Piece =>
  k`0 -1.5, ${0.42 * length} ${-width / 2}, ${length} 0, ${0.42 * length} ${width / 2}, 0 1.5`.at(
    x,
    y,
    degrees,
  )

/** Flat-topped petals between deep dips. */
const flower = (petals: number, radius: number, first = -90): Piece => {
  const span = 360 / petals
  return k`${Array.from({ length: petals }, (_, i) => {
    const from = first + span * (i - 0.5)
    return [
      spot(0.38 * radius, from),
      spot(0.66 * radius, from + 0.13 * span),
      spot(radius, from + 0.27 * span),
      spot(radius, from + 0.73 * span),
      spot(0.66 * radius, from + 0.87 * span),
    ]
  }).flat()}`.holed(ngon(petals, 0.15 * radius, first))
}

/** An arm along the upper edge with leaves on both sides, and its mirror image down the left one. */
const arms = (leaves: number, length: number, from: number): Piece[] => {
  const arm = [
    strip(3.6, k`10 9, 108 9`),
    ...Array.from({ length: leaves }, (_, i) =>
      leaf(
        from + ((100 - from) * i) / (leaves - 1),
        9,
        i % 2 ? 48 : -48,
        length * (1 - (0.18 * i) / leaves),
        11,
      ),
    ),
    leaf(106, 9, 0, 16, 9),
  ]
  return [...arm, ...arm.map((piece) => piece.flipped().turned(90))]
}

export const starCorner = (): Piece => joinedFlowers([flower(6, 26, 45).at(20, 20)], ...arms(5, 21, 40))

export const tulipCorner = (): Piece => {
  const slit = k`8 3.4, 25 5.8, 25 8.2, 8 5.6`
  const cup = k`0 -2.5, 6 -9, 20 -12.4, 36 -10, 30 -4, 38 0, 30 4, 36 10, 20 12.4, 6 9, 0 2.5`.holed(
    slit,
    slit.flipped(),
  )
  return single(joined(...arms(4, 22, 52), strip(4, k`6 6, 24 24`), cup.at(22, 22, 45, 1.3)))
}

/** Flowers and what bears them, in one piece. */
const joinedFlowers = (flowers: readonly Piece[], ...others: readonly Piece[]): Piece =>
  single(joined(...others, ...flowers.map((each) => each.whole()))).holed(
    flowers.flatMap(({ holes }) => holes),
  )

export const facetSwag = (): Piece =>
  joinedFlowers(
    [flower(5, 25).at(0, 32), ...both(flower(5, 20).at(60, 0))],
    strip(4, k`-60 0, -30 22, 0 30, 30 22, 60 0`),
    ...both(leaf(38, 16, 92, 19, 10), leaf(38, 16, -160, 19, 10)),
  )

export const facetCrown = (): Piece => {
  const on = (degrees: number, across = 50, down = 22) => {
    const way = spot(1, degrees)
    return { x: across * way.x, y: down * way.y }
  }
  const ring = (across: number, down: number) =>
    k`${Array.from({ length: 14 }, (_, i) => on((360 * i) / 14, across, down))}`
  const flowers = each([90, 46, 134], (degrees) => {
    const { x, y } = on(degrees)
    return flower(5, degrees === 90 ? 16 : 14).at(x, y)
  })
  const leaves = each([-30, -62, -118, -150], (degrees) => {
    const { x, y } = on(degrees)
    return leaf(x, y, degrees + (degrees >= -90 ? -70 : 70), 20, 11)
  })
  return joinedFlowers(flowers, ring(52, 24).holed(ring(48, 20)), ...leaves)
}
