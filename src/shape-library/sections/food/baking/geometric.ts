// Baking in straight edges.
import { k, ngon, type Piece, paned, placed, spot, star, strip } from '../../../drawing'
import { facetedDisc } from '../../../kits/motifs'

/**
 * The muffin and the loaf use this width; facetedDoughnut has its own bar, slightly wider.
 */
const bar = (way: Piece): Piece => strip(3, way)

export const facetedDoughnut = (): Piece[] => {
  const bar = (way: Piece) => strip(3.2, way)
  // The opening and the icing are stars with the same nine points, so the gap between them stays
  // about the same all round: 42 to 38.4 at the points, 37.6 to 34 in the notches.
  return [
    paned(facetedDisc(50, 18), star(9, 42, 37.6)),
    paned(
      star(9, 38.4, 34),
      facetedDisc(14, 12),
      bar(k`-24 -14, -17 -21`),
      bar(k`18 -20, 25 -13`),
      bar(k`-25 10, -19 18`),
      bar(k`14 22, 23 18`),
      bar(k`-4 -26, 4 -24`),
      bar(k`-4 24, 0 28`),
    ),
  ]
}

export const facetedCroissant = (): Piece[] => {
  // The inner edge has radius 18 at turn -90, straight up, and nears 45 towards both ends. With
  // the outside at 50 or more, the croissant is thick in the middle and thin at its tips.
  const inside = (turn: number) => spot(45 - 27 * Math.cos((0.84 * Math.PI * (turn + 90)) / 180), turn)
  // Six cuts bound five segments. They lie evenly about -90, as inside() does; shift one alone and
  // the halves no longer match.
  const cuts = [-196, -158, -116, -64, -22, 16]
  return cuts.slice(1).map((cut, i) => {
    // Each segment gives up 2.8 degrees at both ends: the first goes from -193.2 to -160.8. The
    // gap is an angle, so it is wider outside than inside.
    const [from, to] = [cuts[i] + 2.8, cut - 2.8]
    const bulge = [50, 54, 55, 54, 50].map((radius, step) => spot(radius, from + ((to - from) * step) / 4))
    return k`${[inside(from)]}, ${bulge}, ${[inside(to), inside((from + to) / 2)]}`.straight()
  })
}

export const facetedPieSlice = (): Piece[] => {
  /** A place on a pie that lies on the table, by its distance from the middle and its direction. */
  const onPie = (radius: number, turn: number, y = 0) => {
    const place = spot(radius, turn, -66)
    // Wrapped as a one-point path only to borrow turned().
    const turned = k`${[place]}`.turned(-38).nodes[0]
    // The squash by 0.62 lays the pie flat. y is added after it, so it is a plain drop on the
    // page: the same place with 0 and 15 gives two points straight above each other.
    return { x: turned.x, y: 0.62 * turned.y - 40 + y }
  }
  // Nine points from 23 to -23 degrees, in turn at 112 and 105. Both ends are at 112, so the first
  // lies straight above the corner written before it.
  const scallops = Array.from({ length: 9 }, (_, i) => onPie(i % 2 ? 105 : 112, 23 - (46 * i) / 8, -6))
  return [
    paned(k`${[onPie(0, 0), onPie(88, -21), onPie(90, -7), onPie(90, 7), onPie(88, 21)]}`),
    paned(k`${[onPie(0, 0, 3.4), onPie(88, 21, 3.4), onPie(88, 21, 15), onPie(0, 0, 15)]}`),
    paned(
      k`${[onPie(94, -22, -6), onPie(96, -7, -6), onPie(96, 7, -6), onPie(94, 22, -6), onPie(94, 22, 15), onPie(112, 23, 15)]},
        ${scallops}`,
    ),
  ]
}

export const facetedMuffin = (): Piece[] => [
  paned(
    k`-41 -40, -37 -58, -21 -71, 0 -75, 21 -71, 37 -58, 41 -40`,
    ...placed(ngon(6, 4.4), k`-21 -52, 3 -61, 20 -49`),
  ),
  paned(
    k`-32 -36, 32 -36, 24 0, -24 0`,
    bar(k`-15.5 -32, -11.5 -4`),
    bar(k`0 -32, 0 -4`),
    bar(k`15.5 -32, 11.5 -4`),
  ),
]

export const facetedLoaf = (): Piece[] => [
  paned(k`-56 0, -16 0, -16 -34, -12 -37, -18 -58, -36 -66, -54 -58, -60 -37, -56 -34`),
  paned(
    k`-12 -1.2, 36 -15, 36 -48, 40 -52, 33 -72, 14 -80, -20 -75, -31 -70.5, -13.5 -62, -7.5 -37.5, -12 -30`,
    bar(k`-4 -40, 32 -50.5`),
  ),
]

export const facetedMacaron = (): Piece[] => {
  // Thirteen points from x = 42 to -42. An odd count puts both ends at y = -3, so the shell stays
  // symmetrical.
  const ruffle = Array.from({ length: 13 }, (_, i) => ({ x: 42 - 7 * i, y: i % 2 ? -7 : -3 }))
  const shell = k`-46 -12, -43 -22, -35 -30, -22 -36, -8 -38, 8 -38, 22 -36, 35 -30, 43 -22, 46 -12, 49 -8,
    47 -4, ${ruffle}, -47 -4, -49 -8`
  // The lower shell is flipped first and then moved down by 5, the counterpart of the upper one's
  // move up. The other order would flip the move as well.
  return [
    paned(shell.at(0, -5), k`-34 -26, -26 -33, -16 -36, -15 -32, -24 -29, -31 -23`.at(0, -3)),
    paned(k`-44 -4, 44 -4, 44 4, -44 4`),
    paned(shell.flipped().at(0, 5)),
  ].map((piece) => piece.turned(-14))
}
