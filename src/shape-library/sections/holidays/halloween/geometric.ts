// Halloween in straight edges.
import { around, box, half, k, type Piece, spot } from '../../../drawing'

/**
 * The outline is written in full because the teeth stand on the right side only: the shaft runs
 * from x -5 to 5, and the teeth reach 18 with a notch back to 12 between them. The diamond hole
 * keeps to ±7 within a head that is 16 wide each way.
 */
export const key = (): Piece =>
  k`0 -112, 12 -100, 16 -88, 12 -78, 5 -74, 5 -70, 9 -70, 9 -65, 5 -65, 5 -20, 18 -20, 18 -14, 12 -14, 12 -9,
    18 -9, 18 0, -5 0, -5 -65, -9 -65, -9 -70, -5 -70, -5 -74, -12 -78, -16 -88, -12 -100`
    .holed(k`0 -103, 7 -92, 0 -81, -7 -92`)
    .straight()

/**
 * Brim, band and crown are separate pieces whose spacing is written into the numbers: the band
 * spans y -36 to -17.6, between a crown ending at -40 and a brim starting at -14. The crescent is
 * drawn about its own origin and then moved.
 */
export const hatAndMoon = (): Piece[] => {
  return [
    k`-64 -4, -40 -14, 40 -14, 64 -4, 42 8, -42 8`,
    k`-32 -36, 32 -36, 37 -17.6, -37 -17.6`.holed(box(-8, -31.6, 8, -22)),
    k`-30.6 -40, -14 -64, -4 -92, 18 -112, 44 -104, 52 -90, 32 -92, 24 -82, 26 -62, 30.6 -40`,
    k`10 -30, 10 -25, -2 -18, -8 -6, -6 8, 4 17, 17 17, 21 21, 10 29, -6 30, -20 23, -29 9, -29 -9, -20 -23, -6 -30`.at(
      -48,
      -84,
    ),
  ].map((piece) => piece.straight())
}

/** A cobweb is its window. */
export const webLantern = (): Piece => {
  // Angle in degrees at which a point on this radius lies 1.25 from the spoke's centre line, so
  // spokes stay 2.5 wide at any distance. Radius 5 gives about 14.5 degrees, radius 10 about 7.2.
  // A radius under 1.25 gives NaN.
  const clear = (radius: number) => (Math.asin(1.25 / radius) * 180) / Math.PI
  // One opening in a 60 degree sector, its corners in order around the edge. For 5 and 10 they
  // stand at about 14.5, 7.2, 52.8 and 45.5 degrees. The inner radius must exceed 2.5, or the two
  // inner corners meet or cross.
  const pane = (inner: number, outer: number) =>
    k`${[
      spot(inner, clear(inner)),
      spot(outer, clear(outer)),
      spot(outer, 60 - clear(outer)),
      spot(inner, 60 - clear(inner)),
    ]}`
  // Two rings of six panes. The step from 10 to 12.5 leaves a thread as wide as the spokes, and
  // the middle stays solid out to 5.
  const web = [...around(6, pane(5, 10)), ...around(6, pane(12.5, 19))]
  // The panes are holes, so the web is what remains of the lantern wall. Centred on y -52 with a
  // reach of 19, they keep 3 clear of the sides at ±22.
  return half`0 -110, 5 -110, 5 -98, 16 -92, 27 -84, 22 -80, 22 -24, 27 -20, 27 -13, 0 -13`
    .holed(
      box(-2.2, -107, 2.2, -102),
      web.map((piece) => piece.at(0, -52)),
    )
    .straight()
}
