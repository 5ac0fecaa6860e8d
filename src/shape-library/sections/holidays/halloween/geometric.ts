// Halloween in straight edges.
import { arc, around, box, half, k, type Piece, spot } from '../../../drawing'

export const key = (): Piece =>
  k`0 -112, 12 -100, 16 -88, 12 -78, 5 -74, 5 -70, 9 -70, 9 -65, 5 -65, 5 -20, 18 -20, 18 -14, 12 -14, 12 -9,
    18 -9, 18 0, -5 0, -5 -65, -9 -65, -9 -70, -5 -70, -5 -74, -12 -78, -16 -88, -12 -100`
    .holed(k`0 -103, 7 -92, 0 -81, -7 -92`)
    .straight()

export const hatAndMoon = (): Piece[] => {
  const bite = arc(17, 246.3, 73.7, 7, 11, -4).nodes.slice(1, -1)
  return [
    k`-17 -99, -6 -96, 6 -86, 14 -66, 22 -48, 46 -42, 50 -36, -34 -36, -30 -42, -8 -48, 0 -70, -4 -84,
      -11 -91.5`.holed(k`-1.2 -58, 8 -58, 8 -52, -3.4 -52`, k`12.6 -58, 14.9 -58, 17 -52, 12.6 -52`),
    k`${arc(20, 38, 282, 7)}, ${bite}`.at(-38, -82),
  ].map((piece) => piece.straight())
}

/** A cobweb is its window. */
export const webLantern = (): Piece => {
  const clear = (radius: number) => (Math.asin(1.25 / radius) * 180) / Math.PI
  const pane = (inner: number, outer: number) =>
    k`${[
      spot(inner, clear(inner)),
      spot(outer, clear(outer)),
      spot(outer, 60 - clear(outer)),
      spot(inner, 60 - clear(inner)),
    ]}`
  const web = [...around(6, pane(5, 10)), ...around(6, pane(12.5, 19))]
  return half`0 -110, 5 -110, 5 -98, 16 -92, 27 -84, 22 -80, 22 -24, 27 -20, 27 -13, 0 -13`
    .holed(
      box(-2.2, -107, 2.2, -102),
      web.map((piece) => piece.at(0, -52)),
    )
    .straight()
}
