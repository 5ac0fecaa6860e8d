// Round motifs that several sections use.
import { arc, k, type Piece, spot } from '../drawing'

/** Three lobes on a flat foot. */
export const cloud = (): Piece =>
  k`-0.72 0.46, ${arc(0.34, 155, 262, 8, -0.45, 0.16)}, ${arc(0.42, 218, 322, 10, 0, -0.1)},
    ${arc(0.34, 278, 385, 8, 0.45, 0.16)}, 0.72 0.46`.fitted()

/** A holly leaf with two spikes on each side. */
export const hollyLeaf = (): Piece => {
  const width = (share: number) => {
    const spikes = Math.abs(Math.cos(3 * Math.PI * share)) ** 0.55
    return 0.62 * Math.sin(Math.PI * share) * (0.45 + 0.55 * spikes)
  }
  const edge = (side: 1 | -1) => (_: unknown, i: number) => ({
    x: side * width(i / 36),
    y: side * (i / 18 - 1),
  })
  return k`${Array.from({ length: 36 }, edge(1))}, ${Array.from({ length: 36 }, edge(-1))}`.fitted()
}

/** A band that winds outwards one and a half times. */
export const swirl = (): Piece => {
  const edge = (aside: number) =>
    Array.from({ length: 41 }, (_, i) => spot(0.18 + (0.78 * i) / 40 + aside, 13.5 * i - 90))
  return k`${edge(0.07)}, ${edge(-0.07).reverse()}`.fitted()
}

/** A drop whose tip curls over to the right. */
export const paisleyDrop = k`0 11, -5.2 9.4, -8.6 5, -9.6 -0.6, -8.2 -6.6, -4.8 -11.6, -0.6 -15.4, 4 -18.8,
  8.4 -20.4, 10.8 -19.6, 11 -17.6, 9.6 -14.2 c, 6.8 -10.6, 7.4 -5.6, 9.4 -1.4, 9.6 3.6, 5.8 9.2`
