// Easter in straight edges.
import { blunted, both, box, fused, half, k, layered, ngon, type Piece, strip } from '../../../drawing'

/**
 * Takes the corner points of a triangle, blunts them and joins the result with straight sides.
 */
const pane = (corners: Piece): Piece => k`${blunted(corners.nodes)}`.straight()

/**
 * The outline is made straight before the holes are added, and the holes are made straight one by
 * one. A new hole needs its own call to keep the angular look.
 */
export const hare = (): Piece =>
  k`51 -38, 50 -33, 42 -30, 38 -24, 58 -19, 58 -15, 50 -15, 32 -19, 16 -20, 2 -22, -14 -22, -26 -20, -40 -12,
    -54 -8, -58 -12, -48 -18, -40 -26, -46 -30, -46 -38, -38 -40, -34 -46, -18 -52, 4 -50, 20 -50, 28 -54,
    10 -58, -2 -67, 16 -66, 32 -60, 38 -53, 46 -48`
    .straight()
    .holed(
      [k`-38 -20, -34 -33, -20 -40, -8 -36`, k`22 -30, 28 -41`].map((way) => strip(3, way).straight()),
      k`39 -46, 43 -44, 40 -40`.straight(),
    )

/**
 * Parts overlap so that they fuse: the stem starts at -62, 2 above the bottom of the head, and the
 * leaves begin within its width of 2.4 to either side. The right pane mirrors the left one with
 * its last two corners swapped, which keeps both running round the same way.
 */
export const tulip = (): Piece =>
  fused(
    k`0 -60, 15 -78, 16 -92, 13 -104, 6 -92, 0 -108, -6 -92, -13 -104, -16 -92, -15 -78`.cornered(),
    box(-2.4, -62, 2.4, 0),
    k`-2 -12, -16 -28, -25 -47.5, -22.5 -51, -10 -42, -2 -30`.cornered(),
    k`2 -22, 10 -42, 21.5 -59, 24.5 -56.5, 18 -30, 2 -12.5`.cornered(),
  ).holed(pane(k`-11 -88, -3 -86, -5 -72`), pane(k`11 -88, 5 -72, 3 -86`))

/** Angular curls are cut into its fleece. */
export const lamb = (): Piece[] => {
  // The tops at -30 are above the belly line at -22, so the legs join the body.
  const leg = (x: number) => k`${x - 6} -30, ${x + 6} -30, ${x + 5} 0, ${x - 5} 0`.cornered()
  const face = half`0 -25, 8 -24, 14 -17, 15 -8, 32 -11, 37 -1, 28 8, 15 4, 10 20, 5 24, 0 24`
    .straight()
    .holed(both(ngon(6, 3).at(6.4, 0)), k`-4.4 11, 4.4 11, 0 16.4`)
  // Body, tail and legs become one piece, so no gap is cut between them.
  const fleece = fused(
    k`-38 -22, -48 -30, -50 -46, -42 -60, -26 -68, -8 -70, 12 -70, 30 -62, 36 -44, 30 -28, 18 -22`.cornered(),
    k`-44 -56, -56 -54, -60 -44, -54 -38, -44 -40`.cornered(),
    [22, 6, -16, -32].map(leg),
  )
  const curl = strip(4.8, k`12 0, 8 -9, -4 -11, -11 -3, -8 7, 1 8, 3 1`)
  // The face leads, which puts it in front of the fleece with a gap of 4.8 round it. The curls are
  // holes in the fleece, placed in its coordinates.
  return layered([face.at(38, -66), fleece.holed(curl.at(-27, -44, 0, 0.9), curl.at(1, -41, 10, 0.9))], {
    gap: 4.8,
  })
}

/**
 * Drawn upright and turned by 30 degrees as the last step, so the notches and leaves turn with the
 * root. Coordinates inside are those of the upright carrot.
 */
export const carrot = (): Piece => {
  // The root of the frond is at the origin, so the three leans fan out from one spot. Placed at
  // -58, its base reaches down to about -54, inside the carrot's top at -60.
  const frond = k`-3 4, -8 -20, 0 -44, 8 -20, 3 4`.cornered()
  return fused(
    k`-17 -50, -9 -60, 9 -60, 17 -50, 12 -24, 2.4 6, -2.4 6, -12 -24`.cornered(),
    [-38, 0, 38].map((lean) => frond.at(0, -58, lean)),
  )
    .holed([k`-10 -44, 3 -47`, k`-3 -29, 8 -32`, k`-5 -14, 2.6 -16`].map((way) => strip(3.2, way).straight()))
    .turned(30)
}
