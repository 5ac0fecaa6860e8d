// Straight-edged: balls, courts, posts and pins.
import { around, box, half, k, ngon, type Piece, paned, rect, spot } from '../../../drawing'

export const geoSoccer = () =>
  paned(ngon(8, 40, -67.5), ngon(5, 10.8), around(5, ngon(5, 7.2, 0), { radius: 24, first: -54 }))

export const geoRugbyPosts = () => [
  half`0 -40, 24 -40 c, 24 -126 c, 30 -126 c, 30 -24 c, 34 -24 c, 34 0 c, 20 0 c, 20 -24 c, 24 -24 c,
    24 -34 c, 0 -34`.straight(),
  k`12 0, 7 6, 0 7.6, -7 6, -12 0, -7 -6, 0 -7.6, 7 -6`.straight().at(0, -80, -35),
]

export const geoDiamond = () => [
  paned(
    k`0 0, ${[225, 240, 255, 270, 285, 300, 315].map((degrees) => spot(96, degrees))}`,
    k`0 -9, 33 -42, 0 -75, -33 -42`,
  ),
  ngon(8, 5.4, -67.5).straight().at(0, -42),
]

export const geoRack = () => {
  const corners = [-90, 30, 150].map((degrees) => spot(49, degrees, 0, -46.9))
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

export const geoStumps = () => [
  k`-20 -84, 20 -84, 20 -79, 16.5 -79, 16.5 0, 11.5 0, 11.5 -79, 2.5 -79, 2.5 0, -2.5 0, -2.5 -79, -11.5 -79,
    -11.5 0, -16.5 0, -16.5 -79, -20 -79`.straight(),
  ngon(8, 10, -67.5).straight().at(32, -10),
]

/** From above, with the lines that the windows leave. */
export const geoCourt = () => {
  const quarter = [box(2, -26.5, 58.5, -22.5), box(2, -19.5, 30.5, -1.5)]
  const upper = [...quarter, ...quarter.map((window) => window.mirrored())]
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
  const width = (108 - 7 * 3) / 8
  const meshes = Array.from({ length: 8 }, (_, i) => -54 + i * (width + 3)).flatMap((x) =>
    [-72, -59].map((y) => box(x, y, x + width, y + 10)),
  )
  return paned(k`-63 -84, 63 -84, 63 0, 57 0, 57 -46, -57 -46, -57 0, -63 0`, meshes)
}

export const geoShuttle = () => {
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
  const pin = half`0 -70, 4 -70, 6.6 -60, 4.4 -48, 12.4 -16, 8 0, 0 0`.straight()
  return [pin.at(-28, 0, 0, 0.86), pin, pin.at(28, 0, 0, 0.86)]
}
