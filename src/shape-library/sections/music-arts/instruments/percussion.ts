// What is shaken, and what is struck without a skin.
import {
  arc,
  behind,
  box,
  dot,
  fused,
  half,
  k,
  type Piece,
  slot,
  spot,
  strip,
  stroke,
} from '../../../drawing'

/**
 * One closed outline goes over the back rim, down the right side, along the front edge with its
 * jingles and up the left side. The angle 90 points down the page, so the places must ascend from
 * 42 to 138 to run from right to left.
 */
export const tambourine = (): Piece => {
  const shell = 13
  // A point on the lower front ellipse, pushed outward by so many units. At 90 degrees it is (0,
  // -23), and with 3.4 outward (0, -19.6).
  const rim = (degrees: number, out: number) => {
    const way = spot(1, degrees)
    return { x: way.x * (36 + out), y: -50 + shell + way.y * (14 + out) }
  }
  const places = [42, 66, 90, 114, 138]
  const jingles = places.flatMap((degrees) => {
    const [from, to, top] = [rim(degrees - 6, 0), rim(degrees + 6, 0), rim(degrees, 3.4)]
    // A step along the rim that flattens the bulge. At 90 degrees it is (-2.6, 0), so the bulge
    // passes x 2.6 before -2.6, in the direction of the outline.
    const along = spot(2.6, degrees + 90)
    return k`${from.x} ${from.y} c, ${top.x - along.x} ${top.y - along.y},
      ${top.x + along.x} ${top.y + along.y}, ${to.x} ${to.y} c`.nodes
  })
  return k`-36 -50 c, ${arc(36, 198, 342, 8, 0, -50, 14)}, 36 -50 c, 36 ${shell - 50} c, ${jingles},
    -36 ${shell - 50} c`
    .holed(
      slot(arc(36, 24, 156, 10, 0, -50, 14), 2.4),
      places.map((degrees) => slot(arc(36, degrees - 5, degrees + 5, 2, 0, -43, 14), 3.4)),
    )
    .turned(-16, 0, -45)
}

export const maracas = (): Piece[] => {
  const maraca = half`0 -96, 8.6 -94, 14.4 -87.4, 16.4 -78, 14.6 -68, 10 -59.6, 5.4 -53.6, 3 -49 c, 3 -15 c,
    4.6 -12, 4.2 -7, 0 -5`.holed(strip(2.8, k`-12 -75, -7 -66, -2 -75, 3 -66, 8 -75, 12.2 -67.6`).cornered())
  const front = maraca.turned(24, 0, -18)
  return [...behind(maraca.turned(-24, 0, -18), [front]), front]
}

export const xylophone = (): Piece[] => {
  // The head sits on the second node, so a mallet's path has to start at the handle.
  const mallet = (way: Piece) =>
    fused(stroke(3, way, 'round', 'butt'), dot(way.nodes[1].x, way.nodes[1].y, 4.4))
  const mallets = [mallet(k`-36 6, 30 -58`), mallet(k`-8 8, 52 -40`)]
  const bars = Array.from({ length: 7 }, (_, i) => {
    // Half the length of a bar, from 33 for the first down to 16.8 for the seventh. The two holes
    // keep 7 units from the ends whatever the length.
    const reach = 33 - 2.7 * i
    return box(-4.8, -reach, 4.8, reach)
      .holed(dot(0, 7 - reach, 1.5), dot(0, reach - 7, 1.5))
      .at(-42 + 13 * i, -44 + 1.2 * i)
  })
  return [...bars.flatMap((bar) => behind(bar, mallets, { dropsCutHoles: true })), ...mallets]
}

/**
 * The first side starts at (-31, -28) and the last ends at (-38, -31.6), which leaves the corner
 * open.
 */
export const triangle = (): Piece[] => [
  fused(
    [k`-31 -28, 38 -28`, k`38 -28, 0 -94`, k`0 -94, -38 -31.6`].map((side) => stroke(4, side)),
    stroke(3, k`-2.6 -92, -6 -98, -5.2 -106, 0 -110, 5.2 -106, 6 -98, 2.6 -92`),
  ),
  fused(stroke(3, k`50 -24, 70 -78`), k`44 -14.6 c, 50.8 -17.2 c, 56.4 -32.4 c, 49.8 -34.8 c`),
]

/**
 * The cords start at y -74, just within the disc, whose edge lies near -74.4 at x 9, so that they
 * fuse with it.
 */
export const gong = (): Piece =>
  fused(
    dot(0, -50, 26),
    [-1, 1].flatMap((side) => [
      stroke(3, k`${9 * side} -74, ${14 * side} -99`, 'butt'),
      stroke(5, k`${38 * side} -2, ${38 * side} -101`, 'butt'),
      box(38 * side - 9, -3.6, 38 * side + 9, 0),
    ]),
    k`-50 -110 c, -45 -103.6 c, 45 -103.6 c, 50 -110 c, 49 -98.6 c, -49 -98.6 c`,
  ).holed(dot(0, -50, 6.4))
