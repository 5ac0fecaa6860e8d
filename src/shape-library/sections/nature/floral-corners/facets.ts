// Flowers and leaves of straight edges.
import { around, both, each, joined, k, ngon, type Piece, single, spot, strip } from '../../../drawing'
import { radial } from '../../../kits/blossoms'
import { heaped } from '../../../kits/faceted-roses'

/** A pointed leaf from a place. */
const leaf = (x: number, y: number, degrees: number, length: number, width: number): Piece =>
  k`0 -1.5, ${0.42 * length} ${-width / 2}, ${length} 0, ${0.42 * length} ${width / 2}, 0 1.5`.at(
    x,
    y,
    degrees,
  )

/** Flat-topped petals between deep dips. */
const flower = (petals: number, radius: number, first = -90): Piece => {
  // Each petal adds only the dip at its start, as the next petal brings the one at its end. With
  // five petals the span is 72 degrees, and the flat top runs from 19.4 to 52.6 degrees after the
  // dip.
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

/** A drawing along the upper edge, and its mirror image down the left one. */
const bothEdges = (arm: readonly Piece[]): Piece[] => [
  ...arm,
  ...arm.map((piece) => piece.flipped().turned(90)),
]

/** Broad petals, each with a window on one side of its fold. */
const facetedBloom = (radius: number, first = -90): Piece => {
  // Drawn at radius 1, holes included, and scaled last, so outline and windows keep their
  // proportions. A petal ends at 24 degrees because the dip at 30 is the next one's first point.
  const petals = around(6, k`${radial(k`0.44 -30, 0.74 -24, 1 -10, 1 10, 0.74 24`)}`, { first })
  const folds = around(6, radial(k`0.44 3, 0.86 2, 0.8 13, 0.6 16`).straight(), { first })
  return k`${petals.flatMap(({ nodes }) => nodes)}`
    .straight()
    .holed(folds, ngon(6, 0.2, first).straight())
    .scaled(radius)
}

/**
 * The leaf at 44 44 stays outside bothEdges: it lies on the diagonal, where its mirror image would
 * be the same leaf again.
 */
export const starCorner = (): Piece =>
  joinedFlowers(
    [facetedBloom(34, 45).at(28, 28)],
    ...bothEdges([
      strip(4, k`30 14, 116 14`),
      leaf(66, 14, -44, 25, 14),
      leaf(72, 14, 44, 25, 14),
      leaf(92, 14, -44, 21, 13),
      leaf(98, 14, 44, 21, 13),
      leaf(112, 14, 0, 22, 12),
    ]),
    leaf(44, 44, 45, 34, 18),
  )

/** A tulip in the corner, with its stalks along both edges. */
export const tulipCorner = (): Piece => {
  // Lies wholly on one side of the cup's axis, at 3.6 to 11 from it, so the flipped copy leaves a
  // band at least 7.2 wide between them.
  const slit = k`12 3.6, 33 7, 33 11, 12 7.6`
  const cup = k`0 -4, 9 -15, 28 -19, 50 -16, 41 -8, 52 0, 41 8, 50 16, 28 19, 9 15, 0 4`.holed(
    slit,
    slit.flipped(),
  )
  const bud = k`0 -3, 7 -9, 16 -9, 26 -6, 21 0, 26 6, 16 9, 7 9, 0 3`
  // The cup grows from 40 40 towards the corner, turned by -135 degrees. The stalks start at 38
  // 38, only about 2.8 along its axis, and the slits begin at 12, so joining does not fill them.
  return single(
    joined(
      ...bothEdges([
        strip(4.6, k`38 38, 60 19, 104 13`),
        leaf(60, 18, -52, 22, 13),
        leaf(64, 18, 36, 26, 14),
        leaf(84, 14, -44, 20, 12),
        leaf(88, 14, 44, 20, 12),
        bud.at(100, 13.2, -3),
      ]),
      cup.at(40, 40, -135, 1.06),
    ),
  )
}

/** Flowers and what bears them, in one piece. */
const joinedFlowers = (flowers: readonly Piece[], ...others: readonly Piece[]): Piece =>
  single(joined(...others, ...flowers.map((each) => each.whole()))).holed(
    flowers.flatMap(({ holes }) => holes),
  )

/**
 * The strip runs to 60 0, the very middle of a side flower, and would fill its opening.
 * joinedFlowers therefore joins first and puts the flowers' holes back afterwards.
 */
export const facetSwag = (): Piece =>
  joinedFlowers(
    [flower(5, 25).at(0, 32), ...both(flower(5, 20).at(60, 0))],
    strip(4, k`-60 0, -30 22, 0 30, 30 22, 60 0`),
    ...both(leaf(38, 16, 92, 19, 10), leaf(38, 16, -160, 19, 10)),
  )

export const facetCrown = (): Piece[] => {
  // The degrees are those of a circle before it is flattened, not the direction seen: 50 on the 60
  // by 25 ring gives 38.6 19.2, which lies at about 26 degrees.
  const on = (degrees: number, across: number, down: number) => {
    const way = spot(1, degrees)
    return { x: across * way.x, y: down * way.y }
  }
  const ring = (across: number, down: number) =>
    k`${Array.from({ length: 16 }, (_, i) => on(22.5 * i, across, down))}`
  // Negative degrees are the upper, far side of the ring. The factor 0.7 keeps the leaves more
  // upright: at -24 the leaf points to -43.8.
  const leaves = each([-24, -50, -76, -104, -130, -156], (degrees) => {
    const { x, y } = on(degrees, 60, 25)
    return leaf(x, y, -90 + 0.7 * (degrees + 90), 20, 12)
  })
  // The bloom is made once at radius 1; each flower below scales it and sets it on the near side
  // of the ring.
  const petals = around(5, radial(k`0.46 -36, 0.84 -27, 1 -11, 1 11, 0.84 27`)).flatMap(({ nodes }) => nodes)
  const bloom = k`${petals}`.holed(ngon(5, 0.2, 90))
  const flowers = [
    [8, 14],
    [172, 14],
    [50, 18],
    [130, 18],
    [90, 21],
  ].map(([degrees, radius]) => {
    const { x, y } = on(degrees, 60, 25)
    return bloom.scaled(radius).at(x, y)
  })
  // The ring is 4.6 wide at its sides and at its front. Leaves are joined to it, while the flowers
  // stay pieces of their own for heaped to lay together.
  return heaped([single(joined(ring(62, 27).holed(ring(57.4, 22.4)), ...leaves)), ...flowers], 3)
}
