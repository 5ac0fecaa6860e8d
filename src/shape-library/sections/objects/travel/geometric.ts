// Travels in straight edges.
import { both, half, k, ngon, type Piece, paned } from '../../../drawing'

const rectangle = (x0: number, y0: number, x1: number, y1: number): Piece =>
  k`${x0} ${y0}, ${x1} ${y0}, ${x1} ${y1}, ${x0} ${y1}`
const octagon = (x: number, y: number, radius: number) => ngon(8, radius, 22.5).at(x, y)

export const mapPin = () => [
  paned(half`0 -68, 6 -68, 15 -61, 18 -46, 13 -30, 0 -6`, octagon(0, -48, 7.4)),
  k`-12 -3, 12 -3, 22 2, 12 7, -12 7, -22 2`.straight(),
]

export const boardingPass = () => [
  paned(
    k`-60 -60, 30 -60, 30 -56, 27 -53, 27 -17, 30 -14, 30 -10, -60 -10`,
    half`0 -14, 2.4 -10, 2.4 -4, 13 4, 13 8, 2.4 4, 2.4 8.6, 7 12, 7 14.4, 0 14.4`.at(-27, -35, 90),
    rectangle(-4, -48, 20, -43.4),
    rectangle(-4, -36, 14, -31.4),
  ),
  paned(
    k`33 -60, 60 -60, 60 -10, 33 -10, 33 -12.6, 30.4 -15.4, 30.4 -54.6, 33 -57.4`,
    rectangle(40, -48, 52, -40),
  ),
]

export const roadSign = () => [
  paned(half`0 -110, 40 -70, 3 -33, 3 0, 0 0`, k`0 -102, 32 -70, 0 -38, -32 -70`),
  k`-8 -53, -8 -80, 6 -80, 6 -86, 17 -77, 6 -68, 6 -74, -2 -74, -2 -53`.straight(),
]

export const postcard = () => [
  paned(
    rectangle(-60, -80, 60, -6),
    rectangle(-2, -72, 2, -14),
    rectangle(8, -40, 40, -36),
    rectangle(8, -30, 48, -26),
    rectangle(8, -20, 44, -16),
    rectangle(34, -74, 54, -50),
    k`-52 -18, -38 -46, -27 -30, -20 -42, -8 -18`,
    octagon(-38, -62, 5.4),
  ),
  paned(rectangle(36.6, -71.4, 51.4, -52.6), k`44 -66, 48 -56, 40 -56`),
]

export const latticeTower = () => {
  const leg = (y: number) => 30 + 0.24 * y
  const levels = [0, -28, -52, -72, -92]
  const storeys = levels.slice(1).flatMap((upper, i) => {
    const [foot, top] = [levels[i] - (i ? 1.7 : 3.4), upper + 1.7]
    const [wide, narrow] = [leg(foot) - 4, leg(top) - 4]
    const panes = [
      k`${5 - wide} ${foot}, ${wide} ${foot}, ${narrow} ${top + 4}`,
      k`${-wide} ${foot - 4}, ${narrow - 5} ${top}, ${-narrow} ${top}`,
    ]
    return i % 2 ? panes.map((pane) => pane.mirrored()) : panes
  })
  return paned(half`0 -124, 1.6 -124, 2 -98, 12 -98, 12 -92, ${leg(-92)} -92, 30 0, 0 0`, storeys)
}

export const obelisk = () => [
  k`-12 -12, -12 -15.4, -8.6 -17, -6 -96, 0 -111, 6 -96, -1.2 -96, -1.2 -12`.straight(),
  k`1.2 -93.4, 6 -93.4, 8.6 -17, 12 -15.4, 12 -12, 1.2 -12`.straight(),
  half`0 -9.4, 16 -9.4, 16 -4, 22 -4, 22 0, 0 0`.straight(),
]

export const balloon = () => [
  half`0 -121, 4.4 -112, 8.8 -100, 10 -86, 7.6 -72, 2.8 -60, 0 -60`.straight(),
  both(k`6.8 -112, 14 -112, 25 -100, 28 -86, 22 -72, 10 -60, 5.2 -60, 10 -72, 12.4 -86, 11.2 -100`).map(
    (gore) => gore.straight(),
  ),
  half`0 -44, 5 -44, 6.4 -57.4, 9 -57.4, 8 -44, 8 -32, 0 -32`.straight(),
]

export const suitcase = () =>
  paned(
    half`0 -74, 10 -74, 14 -70, 14 -62, 50 -62, 54 -58, 54 -10, 50 -6, 0 -6`,
    half`0 -70.4, 7 -70.4, 9 -68.4, 9 -64.6, 0 -64.6`,
    rectangle(-34, -56, -27, -50),
    rectangle(27, -56, 34, -50),
    octagon(-28, -28, 9),
    k`16 -40, 40 -44, 42 -22, 18 -18`,
  )
