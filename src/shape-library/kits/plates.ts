// Plates with round and toothed edges, as badges and as frames. They fill the frame from -1 to 1.
import {
  arc,
  around,
  disc,
  k,
  type Node,
  type Piece,
  placed,
  rosette,
  single,
  spot,
  strip,
  together,
  triangle,
  without,
} from '../drawing'
import { bannerRibbon } from './banner-ribbons'

/** Its corners are bitten out. */
export const plaque = (): Piece =>
  k`${arc(0.3, 90, 0, 5, -0.94, -0.66)}, ${arc(0.3, 180, 90, 5, 0.94, -0.66)}, ${arc(0.3, 270, 180, 5, 0.94, 0.66)},
    ${arc(0.3, 0, -90, 5, -0.94, 0.66)}`.fitted()

/** Round corners, and a bite in both ends. */
export const ticket = (): Piece =>
  k`${arc(0.18, 180, 270, 4, -0.82, -0.44)}, ${arc(0.18, -90, 0, 4, 0.82, -0.44)}, ${arc(0.24, -90, -270, 8, 1)},
    ${arc(0.18, 0, 90, 4, 0.82, 0.44)}, ${arc(0.18, 90, 180, 4, -0.82, 0.44)}, ${arc(0.24, 90, -90, 8, -1)}`.fitted()

export const scalloped = (scallops: number, swing: number): Piece =>
  rosette(scallops, 1 - swing, swing).fitted()

/** A disc with so many round bites in its edge, the first at the top. */
export const bitten = (bites: number, radius: number, bite: number): Piece =>
  single(without(disc(radius, 96), ...around(bites, disc(bite, 24), { radius })))

/** A gear with round tooth tops and roots. */
export const cog = (teeth: number, root: number): Piece => {
  const pitch = 360 / teeth
  const tooth = [0, 1 / 6, 1 / 3, 1 / 2, 0.58, 0.75, 0.92].map((share) =>
    spot(share > 0.5 ? 1 : root, (share - 0.75) * pitch - 90),
  )
  return k`${Array.from({ length: teeth }, (_, i) => [...k`${tooth}`.turned(i * pitch)]).flat()}`.fitted()
}

/** An open ribbon with folded ends. */
export const bannerFrame = (): Piece[] =>
  together(bannerRibbon({ across: 46, down: 21, drop: 11, tail: 16, edge: 6 }), 0, 0, 0, 1 / 66)

/** Five flags on a string that sags. */
export const bunting = (flag = triangle(0.16, 0.34).flipped()): Piece[] => [
  strip(0.07, k`-0.95 -0.62, 0 -0.3, 0.95 -0.62`),
  ...placed(flag, k`-0.72 -0.2, -0.36 -0.1, 0 0, 0.36 -0.1, 0.72 -0.2`),
]

/** Tabs on two sides, and the room for others on the two opposite ones; by half its width and the size of a tab. */
export const jigsawPiece = (half = 0.56, size = 1): Piece => {
  const tab =
    k`-0.11 0, -0.11 -0.08, -0.2 -0.17, -0.2 -0.29, -0.11 -0.38, 0.11 -0.38, 0.2 -0.29, 0.2 -0.17, 0.11 -0.08,
    0.11 0`.scaled(size)
  const [out, inwards] = [tab.nodes, tab.nodes.toReversed()]
  const at = (nodes: readonly Node[], degrees: number) => k`${nodes}`.at(0, -half).turned(degrees)
  return k`${-half} ${-half}, ${at(out, 0)}, ${half} ${-half}, ${at(out, 90)}, ${half} ${half},
    ${k`${inwards}`.at(0, half)}, ${-half} ${half}, ${k`${inwards}`.at(0, half).turned(90)}`
}
