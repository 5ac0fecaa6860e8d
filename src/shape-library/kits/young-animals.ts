// Chicks, ducklings, lambs and small birds in curves. They face right and stand on the line y = 0.
import { dot, fused, k, layered, type Piece, slot, stroke } from '../drawing'

/**
 * Each leg starts at y = -14, inside the bodies it is fused with, so no seam shows. The foot's
 * middle line ends at -1.8, half the stroke's width of 3.6, which puts its sole on y = 0.
 */
const legs = (...places: readonly number[]): Piece[] =>
  places.map((x) => stroke(3.6, k`${x} -14, ${x} -2 c, ${x + 8} -1.8`))

/**
 * Eye and wing are cut after fusing, so they open the merged outline.
 */
export const chick = (): Piece =>
  fused(
    k`2 -62, 14 -58, 19 -47, 15 -36, 18 -22, 10 -10, -6 -7, -22 -12, -30 -24, -40 -32 c, -28 -34, -16 -33,
      -10 -40, -10 -52`,
    k`16 -52 c, 30 -45 c, 15 -41 c`,
    legs(-10, 4),
  ).holed(dot(8, -50, 2.4), slot(k`-20 -26, -8 -18, 2 -22, 3 -29`))

/** With a flat bill. */
export const duckling = (): Piece =>
  fused(
    k`4 -68, 16 -64, 20 -54, 15 -43, 18 -28, 12 -12, -6 -7, -26 -11, -36 -24, -44 -36 c, -30 -34, -16 -33,
      -9 -42, -9 -58`,
    k`16 -60, 24 -56, 34 -56, 35 -51, 24 -48, 15 -49`,
    legs(-12, 2),
  ).holed(dot(9, -57, 2.4), slot(k`-24 -28, -10 -18, 2 -22, 4 -30`))

/** The wool of a body round the origin. */
export const wool = (across: number, down: number, locks = 11): Piece =>
  k`${Array.from({ length: locks }, (_, i) => {
    const spot = (share: number, reach: number) => {
      const turn = (2 * Math.PI * (i + share)) / locks
      return { x: reach * across * Math.cos(turn), y: reach * down * Math.sin(turn) }
    }
    return [{ ...spot(0, 0.9), corner: true as const }, spot(0.25, 1.02), spot(0.5, 1.06), spot(0.75, 1.02)]
  }).flat()}`

const lambFace = (): Piece => k`-11 -6, -2 -12, 8 -9, 15 1, 21 11, 17 18, 7 17, -4 10, -10 4`
/**
 * Its right end lies inside the face, whose edge is at x = -11, so the two fuse into one.
 */
const lambEar = (): Piece => k`-4 -6, -14 -9, -26 -4, -27 2, -16 5, -5 3`

export const lamb = (): Piece[] => {
  // The eye is cut after the move and so is given in final coordinates: x = 40 is 4 right of the
  // face's origin.
  const head = fused(lambFace(), lambEar())
    .at(36, -54)
    .holed(dot(40, -54, 2.4))
  // Tapers from 9 wide to 6.8 at the ground; its top at -30 is hidden in the wool.
  const limb = (x: number) => k`${x - 4.5} -30 c, ${x + 4.5} -30 c, ${x + 3.4} 0 c, ${x - 3.4} 0 c`
  const tail = k`-34 -50, -46 -50, -50 -40, -42 -32, -32 -36`
  const body = fused(wool(33, 21, 10).at(-4, -42), limb(-26), limb(-13), limb(7), limb(19), tail)
  // These overlap: the ear reaches back to x = 9, the wool forward to about 29.
  return layered([wool(9, 6.5, 7).at(31, -70), head, body], { gap: 3 })
}

/** A round songbird on its perch. */
export const songbird = (): Piece =>
  k`8 -44, 20 -40, 26 -33 c, 35 -29 c, 26 -26 c, 24 -12, 12 -1, -4 1, -18 -4, -30 -2, -48 4 c, -50 -3 c,
    -30 -14, -20 -28, -6 -40`.holed(dot(15, -33, 2.3), slot(k`-20 -12, -8 -8, 2 -14, 3 -24`))
