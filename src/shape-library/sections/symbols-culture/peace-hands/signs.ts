// Peace signs, olive branches and hearts.
import {
  arc,
  behind,
  blunted,
  both,
  fused,
  hoop,
  joined,
  k,
  lowPoly,
  ngon,
  type Piece,
  paned,
  places,
  rope,
  single,
  spot,
  stroke,
} from '../../../drawing'
import { splineRing, splineWay } from '../../../drawing/lines/spline'
import { placeOn } from '../../../drawing/words/ways'

/** A leaf on its stalk at the origin, its tip to the right. */
const leaf = (length: number, width: number): Piece => {
  // The two half widths differ so that the leaf is fullest near its stalk: for a length of 19 and
  // a width of 8.8 it is 4.4 to each side at 5.7, but about 3.7 at 12.5.
  const [a, b] = [0.5 * width, 0.42 * width]
  return k`0 0 c, ${0.3 * length} ${-a}, ${0.66 * length} ${-b}, ${length} 0 c, ${0.66 * length} ${b},
    ${0.3 * length} ${a}`
}

/**
 * The radius is that of the ring's centre line, so 40 with a width of 6.4 gives a band from 36.8
 * to 43.2. The bars end on that centre line, which hides their flat ends inside the band. As y
 * grows downwards, 45 and 135 degrees are the two lower spokes.
 */
const peaceSign = (radius: number, width: number): Piece =>
  fused(
    hoop(radius + width / 2, radius - width / 2, 48),
    stroke(width, k`0 ${-radius}, 0 ${radius}`, 'butt'),
    [45, 135].map((degrees) => stroke(width, [{ x: 0, y: 0 }, spot(radius, degrees)], 'round', 'butt')),
  )

/** Leaves lean to each other in pairs. */
export const leafyPeace = () =>
  fused(
    peaceSign(40, 6.4),
    Array.from({ length: 12 }, (_, i) =>
      leaf(19, 8.8)
        .at(42.2, 0, i % 2 ? -40 : 40)
        .turned(30 * i - 75),
    ),
  )

export const peaceWreath = () => {
  // Only the right-hand branch is built, from the bottom up. Its leaf pairs sit at 50, 22, -6, -34
  // and -62 degrees, and subtracting 90 from the lean makes both leaves point along the growth,
  // one outwards and one inwards.
  const branch = fused(
    stroke(3.4, arc(50, 88, -80, 14)),
    [1, 2, 3, 4, 5].flatMap((i) =>
      [46, -46].map((lean) =>
        leaf(16, 8)
          .at(0, 0, lean - 90)
          .at(50, 0)
          .turned(78 - 28 * i),
      ),
    ),
  )
  // The short bar from 34 to 51 bridges the space between the sign's ring and the branches at
  // radius 50; without it the wreath would not hang together with the sign.
  return fused(peaceSign(34, 5.4), both(branch), stroke(5.4, k`0 34, 0 51`, 'butt', 'round'))
}

/** One rope; the loop to the right is a heart. */
export const infinityHeart = () => {
  // The node 0 0 is listed twice because the path crosses itself there. The nodes at 46, between
  // lobes that reach 53, are the cleft of the sideways heart.
  const way = splineRing(
    k`-47 0, -42 -15, -28 -22, -13 -14, 0 0, 14 15, 30 27, 45 27, 53 15, 46 1, 46 -1, 53 -15, 45 -27, 30 -27,
      14 -15, 0 0, -13 14, -28 22, -42 15`.nodes,
    0.5,
  )
  // The ring does not repeat its start, so the first node is added again to bring the rope back to
  // where it began.
  return rope([k`${way}, ${[way[0]]}`], { width: 7.4, gap: 2.8 })
}

/** Two branches that meet at the point and at the cleft. */
export const oliveHeart = () => {
  // Each station is x, y and the direction of growth there. The leaves open by 0.72 * 72, about 52
  // degrees, to either side, so 230 gives leaves at roughly 282 and 178.
  const stations = [
    [-29, 12, 230],
    [-44.5, -15, 260],
    [-44, -31, 300],
    [-31, -41, 350],
    [-14, -39, 30],
  ]
  const branch = fused(
    stroke(3.6, k`0 44, -14 28, -29 12, -41 -4, -46 -20, -42 -34, -31 -41, -14 -39, -2 -24`),
    stations.flatMap(([x, y, degrees]) =>
      [72, -72].map((lean) => leaf(15.6, 6.8).at(x, y, degrees + 0.72 * lean)),
    ),
  )
  return [branch, ...behind(branch.mirrored(), [branch])]
}

/** Two leaves that make a circle. */
export const leafYinYang = () => {
  // Three arcs meet at shared points, and the slices keep each point once: 0 0 is written by hand
  // in place of the ends of both small arcs, and the last node of the upper one would repeat the
  // start at 0 -46. The mirroring in x makes the lower arc bulge to the right and the upper one to
  // the left.
  const outline = k`0 -46 c, ${arc(46, -86, 62, 10)}, 12 45.5 c,
    ${arc(23, 140, 270, 6, 0, 23)
      .scaled(-1, 1)
      .nodes.slice(0, -1)}, 0 0, ${arc(23, 90, -90, 6, 0, -23).scaled(-1, 1).nodes.slice(1, -1)}`
  const rib = splineWay(k`-10 -27, 4 -26, 17 -18, 26 -6, 30 8, 29 20`, 0.5)
  const veins = [
    [0.12, 1, 9],
    [0.3, 1, 10],
    [0.48, 1, 10],
    [0.66, 1, 8],
    [0.82, 1, 5],
    [0.21, -1, 8],
    [0.39, -1, 9],
    [0.57, -1, 8],
    [0.75, -1, 6],
  ].map(([share, side, length]) => {
    const { point, ahead, out } = placeOn(rib, share)
    // With ahead and out at right angles and of length one, the factors 0.8 and 0.6 keep the vein
    // at its given length: 10 becomes 8 along the rib and 6 to the side.
    const end = (from: 'x' | 'y') => point[from] + length * (0.8 * ahead[from] - 0.6 * side * out[from])
    return stroke(2.6, [point, { x: end('x'), y: end('y') }])
  })
  const half = outline.holed(fused(stroke(2.6, rib), veins))
  const other = half.turned(180)
  // The second leaf is cut without its rib and veins, which are put back on whatever remains of
  // it.
  const seen = behind(other.whole(), [half], { gap: 1.8, opening: 1.5 })
  return [half, ...seen.map((piece) => piece.holed(other.holes))]
}

export const facetPeace = () => {
  const [radius, bar] = [50, 4.4]
  // Here bar is half the width of a bar. A point that far off a spoke's middle line lies about
  // 49.8 along it if it is to stay on the circle of 50.
  const reach = Math.sqrt(radius ** 2 - bar ** 2)
  const spoke = (side: 1 | -1) => ({
    x: (reach + side * bar) * Math.SQRT1_2,
    y: (reach - side * bar) * Math.SQRT1_2,
  })
  const edge = (from: number, to: number) => arc(radius, from, to, Math.round((to - from) / 11.25))
  const aside = (Math.asin(bar / radius) * 180) / Math.PI
  // The inner corner is where the edge of the upright bar, x = bar, meets the edge of the slanting
  // one: y is bar * (1 - √2), or -0.414 * bar. The lower pane has 1 + √2 in the same way.
  const upper = k`${edge(aside - 90, 45 - aside)}, ${bar} ${-0.414 * bar}`
  // The first node of the edge is the same point as spoke(-1), so it is left out.
  const lower = k`${bar} ${2.414 * bar}, ${[spoke(-1)]}, ${edge(45 + aside, 90 - aside).nodes.slice(1)}`
  return paned(ngon(8, 62, -67.5), both(upper, lower))
}

/**
 * The letters name points that neighbouring triangles share, so moving one point moves all its
 * facets and opens no crack. The second string is the outline; m, n and o lie inside it.
 */
export const facetHeart = () =>
  lowPoly(
    places`a 0 -30, b -16 -46, c -38 -46, d -56 -28, e -54 -6, f -30 26, g 0 52, h 30 26, i 54 -6, j 56 -28, k 38 -46, l 16 -46,
      m -26 -18, n 26 -18, o 0 8`,
    'a b c d e f g h i j k l',
    'a b m, b c m, c d m, d e m, e f m, m f o, f g o, g h o, h n o, a m o, a o n, a n l, l n k, k n j, j n i, i n h',
  )

export const facetOlive = () => {
  const [start, end] = [
    { x: -58, y: 36 },
    { x: 56, y: -30 },
  ]
  const degrees = (Math.atan2(end.y - start.y, end.x - start.x) * 180) / Math.PI
  const length = Math.hypot(end.x - start.x, end.y - start.y)
  const leaves = [
    [0.18, 40, 38],
    [0.18, -40, 38],
    [0.45, 40, 36],
    [0.45, -40, 36],
    [0.71, 40, 31],
    [0.71, -40, 31],
    [0.96, 0, 30],
  ] as const
  // Leaves are first set along a level twig, then turned and moved with it: a share of 0.45 is
  // about 59 of the length of 132. Outlines and panes both pass through here, which keeps each
  // pane inside its leaf.
  const onTwig = (draw: (size: number) => Piece) =>
    leaves.map(([share, lean, size]) =>
      draw(size)
        .at(share * length, 0, lean)
        .at(start.x, start.y, degrees),
    )
  const twig = k`0 -2.6, ${length} -2, ${length + 3} 0, ${length} 2, 0 2.6`.at(start.x, start.y, degrees)
  const outline = onTwig((size) => k`0 0, 0.2 -5, 0.58 -6.6, 1 0, 0.58 6.6, 0.2 5`.scaled(size, 1))
  const panes = onTwig((size) => k`0.36 0, 0.57 -2.4, 0.84 0, 0.57 2.4`.scaled(size, 1))
  // The panes are cut after whole, so they are the only holes in the finished branch.
  return single(joined(twig, ...outline))
    .whole()
    .holed(panes.map(({ nodes }) => k`${blunted(nodes)}`))
    .straight()
}
