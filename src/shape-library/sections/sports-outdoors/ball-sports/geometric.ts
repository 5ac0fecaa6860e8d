// Straight-edged: balls, courts, posts and pins.
import { around, box, half, k, ngon, type Piece, paned, rect, spot, strip } from '../../../drawing'
import { facetedDisc } from '../../../kits/motifs'

/**
 * The five outer patches are one outline, turned by 90 and set out by `around`. Starting at -54 in
 * steps of 72 degrees, they sit at -54, 18, 90, 162 and 234.
 */
export const geoSoccer = () =>
  paned(
    facetedDisc(40, 20),
    ngon(5, 11.4),
    around(5, k`0 -6.6, 7.4 -1.6, 5.4 7, -5.4 7, -7.4 -1.6`.turned(90), { radius: 27.4, first: -54 }),
  )

export const geoRugbyPosts = () => [
  half`0 -40, 24 -40 c, 24 -126 c, 30 -126 c, 30 -24 c, 34 -24 c, 34 0 c, 20 0 c, 20 -24 c, 24 -24 c,
    24 -34 c, 0 -34`.straight(),
  k`12 0, 7 6, 0 7.6, -7 6, -12 0, -7 -6, 0 -7.6, 7 -6`.straight().at(0, -80, -35),
]

/**
 * The fan is swept about home plate at the origin, from 225 to 315 degrees, so its straight sides
 * run at 45 degrees, parallel to the lower sides of the square window. The octagon sits at that
 * window's middle, 0 -42.
 */
export const geoDiamond = () => [
  paned(
    k`0 0, ${[225, 240, 255, 270, 285, 300, 315].map((degrees) => spot(96, degrees))}`,
    k`0 -9, 33 -42, 0 -75, -33 -42`,
  ),
  ngon(8, 5.4, -67.5).straight().at(0, -42),
]

export const geoRack = () => {
  // The centre, -46.9, is the mean height of the six balls, so the rack is centred on them.
  const corners = [-90, 30, 150].map((degrees) => spot(49, degrees, 0, -46.9))
  // A point 8% of the way along a side. Taking one near both ends of each side cuts the corners
  // off: from the top, 0 -95.9, towards corner 1 it gives about 3.4 -90.
  const towards = (from: number, to: number) => ({
    x: corners[from].x + 0.08 * (corners[to].x - corners[from].x),
    y: corners[from].y + 0.08 * (corners[to].y - corners[from].y),
  })
  const places = k`0 -70, -10 -52.7, 10 -52.7, -20 -35.4, 0 -35.4, 20 -35.4`
  return paned(
    k`${[towards(0, 1), towards(1, 0), towards(1, 2), towards(2, 1), towards(2, 0), towards(0, 2)]}`,
    places.nodes.map(({ x, y }) => ngon(8, 8, -67.5).at(x, y)),
  )
}

/** With its two bails, and the ball. */
export const geoStumps = () => [
  paned(k`-24 -76, 24 -76, 24 0, 17 0, 17 -69, 3.5 -69, 3.5 0, -3.5 0, -3.5 -69, -17 -69, -17 0, -24 0`),
  paned(k`-25 -85, -2 -85, -2 -79.4, -25 -79.4`),
  paned(k`2 -85, 25 -85, 25 -79.4, 2 -79.4`),
  paned(facetedDisc(13), strip(2.8, k`-8 -6, 0 -1, 8 6`)).at(42, -13),
]

/** From above, with the lines that the windows leave. */
export const geoCourt = () => {
  const quarter = [box(2, -26.5, 58.5, -22.5), box(2, -19.5, 30.5, -1.5)]
  const upper = [...quarter, ...quarter.map((window) => window.mirrored())]
  // This window spans both halves of the court, so it is kept out of `upper`, where flipping would
  // lay a second copy over it.
  const ends = box(33.5, -19.5, 58.5, 19.5)
  return paned(
    rect(62, 30),
    upper,
    upper.map((window) => window.flipped()),
    ends,
    ends.mirrored(),
  )
}

export const geoVolleyNet = () => {
  // Eight meshes and seven strands of 3 fill 108, which makes each mesh 10.875 wide; the last one
  // ends at 54, matching the start at -54.
  const width = (108 - 7 * 3) / 8
  const meshes = Array.from({ length: 8 }, (_, i) => -54 + i * (width + 3)).flatMap((x) =>
    [-72, -59].map((y) => box(x, y, x + width, y + 10)),
  )
  return paned(k`-63 -84, 63 -84, 63 0, 57 0, 57 -46, -57 -46, -57 0, -63 0`, meshes)
}

export const geoShuttle = () => {
  // Each step adds a valley and a peak; the last valley, 22 -64, is written out in the outline
  // below.
  const teeth = [0, 1, 2, 3, 4].flatMap((i) => k`${-22 + 8.8 * i} -64, ${-17.6 + 8.8 * i} -72`.nodes)
  const slit = (from: number, to: number) =>
    k`${from - 1.4} -24, ${to - 1.4} -56, ${to + 1.4} -56, ${from + 1.4} -24`
  return paned(
    k`0 0, -7 -5, -9 -14, ${teeth}, 22 -64, 9 -14, 7 -5`,
    slit(0, 0),
    slit(-4, -10),
    slit(4, 10),
  ).turned(25)
}

export const geoBowlingPins = (): Piece[] => {
  const pin = [
    half`0 -76, 5 -74, 8 -68, 7.4 -60, 6 -54.4, 0 -54.4`,
    half`0 -51.6, 5.6 -51.6, 6 -47, 0 -47`,
    half`0 -44.2, 6.8 -44.2, 10.4 -34, 13 -23, 12.6 -11, 9 0, 0 0`,
  ].map((piece) => piece.straight())
  // Scaling is about the foot of the pin, so the larger middle pin still stands on the same ground
  // line.
  return [
    [-31, 0.88],
    [0, 1.06],
    [31, 0.88],
  ].flatMap(([x, size]) => pin.map((piece) => piece.at(x, 0, 0, size)))
}
