// Sacred geometry of straight bars.
import { ringArea } from '../../../../shared/geometry/ring'
import {
  around,
  blunted,
  both,
  joined,
  k,
  type Node,
  ngon,
  type Piece,
  pane,
  paned,
  rect,
  spot,
  star,
  strip,
} from '../../../drawing'

/** Bars along the sides of a polygon, with a knot at each corner. */
const frame = (width: number, { nodes }: Piece): Piece[] =>
  nodes.flatMap((node, i) => [
    strip(width, [node, nodes[(i + 1) % nodes.length]]),
    ngon(8, 0.57 * width, -67.5).at(node.x, node.y),
  ])

/** What bars and frames make together. Slivers between them are closed, sharp corners cut off. */
const lattice = (...pieces: readonly (Piece | readonly Piece[])[]): Piece[] =>
  joined(...pieces.flat()).map((piece) =>
    piece
      .whole()
      .holed(
        piece.holes
          .filter(({ nodes }) => ringArea(nodes) > 30)
          .map(({ nodes }) => k`${blunted(nodes, 42, 3.2)}`.straight()),
      ),
  )

/** A triangle with its middle cut out, and the middles of the three that stay. */
export const sierpinski = () => {
  const [top, right, left] = k`0 -60, 64 51, -64 51`
  // Halfway between two corners. With the corners below, the side from 0 -60 to 64 51 has its
  // middle at 32 -4.5.
  const between = (a: Node, b: Node): Node => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 })
  const opening = ([a, b, c]: readonly Node[], wall: number) =>
    pane([between(a, b), between(b, c), between(c, a)], wall)!
  const [ab, bc, ca] = [between(top, right), between(right, left), between(left, top)]
  // The big opening joins the middles of the three sides. Each of the three triangles that stay
  // then gets the same cut, with a thinner wall of 2.6.
  return paned(
    k`${[top, right, left]}`,
    opening([top, right, left], 3.4),
    [
      [top, ab, ca],
      [ab, right, bc],
      [ca, bc, left],
    ].map((corners) => opening(corners, 2.6)),
  )
}

/**
 * The radii hang together: an equilateral triangle's sides pass its centre at half its corner
 * radius, so the hexagon of 25.8 has its corners on the sides of the triangle of 51.6.
 */
export const nestedPolygons = () =>
  lattice(
    frame(4, ngon(6, 60)),
    frame(3.2, ngon(6, 51.6)),
    frame(3.2, ngon(3, 51.6)),
    frame(3.2, ngon(6, 25.8)),
    frame(3.2, ngon(3, 18.8, 90)),
  )

/**
 * A triangle repeats every 120 degrees, so starts 40 degrees apart give nine even points. The
 * nine-sided frame has radius 31, half of 62, and starts at -70, which puts its corners on the
 * middles of the triangles' sides.
 */
export const ninePointStar = () =>
  lattice(
    [-90, -50, -10].flatMap((first) => frame(4.2, ngon(3, 62, first))),
    frame(3, ngon(9, 31, -70)),
    star(9, 24, 11),
  )

/**
 * The four diagonal bars run from the sixteen-sided frame at 44 to the outer frame's corners: 81.7
 * along the diagonal is about 57.8 across and 57.8 down, close to 58.
 */
export const squareMandala = () =>
  lattice(
    frame(4.4, rect(58)),
    frame(3, rect(50)),
    frame(3, ngon(16, 44)),
    star(8, 30, 13),
    around(4, strip(3.4, k`44 0, 81.7 0`), { first: 45 }),
  )

export const octagram = () =>
  lattice(
    frame(4.2, ngon(4, 62)),
    frame(4.2, ngon(4, 62, -45)),
    frame(3.2, ngon(8, 36, -67.5)),
    star(8, 24, 10),
  )

/**
 * The sides of both triangles pass the centre at 31, half of 62. The first three bars run from the
 * centre to the middles of one triangle's sides, the other three from the middles of the other's
 * sides out to the far corners.
 */
export const merkaba = () =>
  lattice(
    frame(4.4, ngon(3, 62)),
    frame(4.4, ngon(3, 62, 90)),
    around(3, strip(3.3, k`31 0, 0 0`)),
    around(3, strip(3.3, k`31 0, 62 0`), { first: -30 }),
    ngon(8, 4, -67.5),
  )

export const star12 = () => {
  // Twelve points stand 30 degrees apart, so the valleys lie 15 degrees to either side of a tip.
  // The 38 and the 62 must match those given to the star below, or the panes no longer follow its
  // edge.
  const valley = (side: 1 | -1) => spot(38, 15 * side)
  const tip = pane([valley(-1), { x: 62, y: 0 }, valley(1)], 3.4)!
  // The wedge spans 16 degrees inside and 22 outside, so the bars between neighbours stay nearly
  // even: about 3.4 wide at radius 14 and 4.3 at 31. Starting at -75 sets the wedges half a step
  // from the tips.
  const wedge = k`${[spot(14, -8), spot(31, -11), spot(31, 11), spot(14, 8)]}`
  return paned(star(12, 62, 38), around(12, tip), around(12, wedge, { first: -75 }))
}

/**
 * A square repeats every 90 degrees, so starts 30 degrees apart give twelve even corners. The
 * squares' sides pass the centre at about 43.8, where the twelve-sided frame of 44 meets their
 * middles.
 */
export const turnedSquares = () =>
  lattice(
    [-45, -15, 15].flatMap((first) => frame(3.6, ngon(4, 62, first))),
    frame(3, ngon(12, 44)),
    star(12, 26, 12),
  )

export const hexRosette = () => {
  const tile = ngon(6, 18.5, 0)
    .holed(ngon(6, 8, 0))
    .straight()
  // Tiles stay upright so that flat sides face each other. A side lies 16 from its tile's middle,
  // so a spacing of 36 leaves a gap of 4.
  return [tile, ...around(6, tile, { radius: 36, upright: true })]
}

/** Five petals, each folded along its middle, the light from above. */
export const facetLotus = () => {
  const petal = (length: number, width: number, lean: number) => {
    // Only the right half gets a pane; the left half stays solid, and that makes the fold. The
    // petal is turned after the cut, so on a petal leaning left the open half is the upper one,
    // and the mirrored petal matches it.
    const lit = k`0 ${-length}, ${width} ${-0.54 * length}, 0 -10`
    const outline = k`3 -12, ${width} ${-0.54 * length}, 1.6 ${3 - length}, -1.6 ${3 - length},
      ${-width} ${-0.54 * length}, -3 -12`
    return paned(outline, pane(lit.nodes, 3.2)!).turned(-lean)
  }
  // The leans keep the petals apart. The upright one reaches about 19.4 degrees to a side and its
  // neighbour 19.1, together 38.5 of the 43 between them; a wider petal needs more lean.
  return [petal(84, 16, 0), both(petal(80, 15, 43), petal(72, 13, 84))]
}
