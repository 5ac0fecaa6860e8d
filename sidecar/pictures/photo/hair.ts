// Hair and beards in a face: they differ from cheeks in colour, as blond, grey and ginger ones do, or are darker and have strands.
import { blurred } from './blurred'
import { between } from './face-colours'
import { type FaceView, quantile, softly, toneOf } from './face-view'

/** How far round a place it is looked at, in sizes of a face. */
const NEAR = 0.06
/** How much the lightness of hair differs from pixel to pixel. */
const STRANDS = [0.8, 1.6]
/**
 * By how much more its colour differs from that of cheeks than theirs does in the light that falls on them, in shares of it: none, and
 * all of it. What has strands needs less.
 */
const COLOUR = [0.25, 0.4]
const STRANDS_SAY = 0.12
/** Less colour can't be told from none: in shares of lightness. */
const LEAST_COLOUR = 0.15

/** How much of each place is hair of another colour than skin. On cheeks and noses it's paint or light. */
export function colouredHair(view: FaceView): Float32Array {
  const { a, b, skin, cheeks, reach } = view
  const soft = softly(view, reach(NEAR), skin)
  const [red, yellow] = [a, b].map((plane) => soft(toneOf(plane, view)))
  const [usualRed, usualYellow] = [red, yellow].map((tone) => quantile(tone, cheeks, 0.5))
  const usual = Math.max(LEAST_COLOUR, Math.hypot(usualRed, usualYellow))
  const off = red.map((tone, at) => Math.hypot(tone - usualRed, yellow[at] - usualYellow) / usual)
  const inLight = quantile(off, cheeks, 0.9)
  return strandsOf(view, soft).map(
    (strands, at) =>
      (1 - cheeks[at]) * between(off[at] - inLight + STRANDS_SAY * strands, COLOUR[0], COLOUR[1]),
  )
}

/** How much each place looks like strands: light and dark from pixel to pixel. */
export function strandsOf(
  { L, width, height }: FaceView,
  soft: (values: Float32Array) => Float32Array,
): Float32Array {
  const smooth = blurred(L, width, height, 1, 1)
  return soft(L.map((own, at) => Math.abs(own - smooth[at]))).map((value) =>
    between(value, STRANDS[0], STRANDS[1]),
  )
}
