// Dividers of pen strokes that curl.
import {
  both,
  fused,
  half,
  k,
  layered,
  type Piece,
  rhomb,
  star,
  stroke,
  swell,
  taper,
} from '../../../drawing'
import { fleurDeLis, loops, offshoot, onwards, walk } from '../../../kits/scrolls'

/** A stroke that runs out into a curl, upwards or downwards, and a smaller curl that leaves it on the other side. */
function swash(x: number, y: number, degrees: number, length: number, radius: number, up = true): Piece[] {
  // Flips the sign of every turn below. As y grows downwards, -1 curls the end of the run upwards,
  // and the offshoot, whose signs are opposite, goes down.
  const side = up ? -1 : 1
  const run = walk(x, y, degrees, [-14 * side, 50], length, [34 * side, 26])
  return [
    stroke(swell(5, 5.4, 3.4, 0.3), onwards(run, [330 * side, radius, 3.6])),
    stroke(taper(4.2, 3.4), offshoot(run, 0.42, -42 * side, 6, [-300 * side, 0.72 * radius, 3.5])),
  ]
}

export const diamondSwash = () => fused(rhomb(11, 13), both(swash(8, 0, 0, 14, 9))).holed(rhomb(5.5, 6.5))

/**
 * Index 0 takes the main stroke and leaves the smaller curl out.
 */
export const fleurDivider = () => fused(fleurDeLis().scaled(0.52), both(swash(8, 3, 0, 12, 8.5, false)[0]))

export const heartDivider = () =>
  layered([half`0 -5 c, 4 -10, 10 -12, 15 -7, 14 1, 8 8, 0 15 c`, both(fused(swash(12, -2, -10, 12, 8.5)))])

export const starSwash = () =>
  fused(star(5, 15, 7).cornered(), both(swash(7, -3, -18, 12, 8)[0], swash(7, 4, 18, 12, 8, false)[0]))

export const scrollDivider = () => {
  const right = walk(0, 0, 14, 10, [-50, 48], [-300, 14, 5.5])
  // The left half is the right one after half a turn, reversed so that the line runs from tip to
  // tip. Its first node is the middle, which the right half brings again, so slice drops it.
  return stroke(swell(4.4, 6.4, 4.4), k`${right.turned(180).nodes.slice(1).reverse()}, ${right}`)
}

/**
 * The first function gives 3.4 up to a share of 0.19, 6.6 near 0.58, and 3.4 again from 0.96. The
 * clamp keeps the sine from going negative, where the power 1.3 would give NaN.
 */
export const calligraphicSwash = () =>
  loops(
    (share) => 3.4 + 3.2 * Math.sin(Math.PI * Math.min(1, Math.max(0, 1.3 * share - 0.25))) ** 1.3,
    walk(-44, 37, -90, 25, [-270, 13], 30, [-14, 60], 22, [28, 30], [-330, 8, 3.6]),
    6,
  )

export const flourishUnderline = () =>
  loops(
    (share) => 3.4 + 2.8 * Math.sin(Math.PI * share),
    k`-58 6, -36 6, -14 4, 2 -2, 12 -12, 10 -22, 2 -24, -3 -16, 0 -4, 8 4, 24 6, 44 6, 58 4`,
    4,
  )

export const waveDivider = () => {
  const base = walk(0, 8, 0, 48)
  const wave = (share: number, radius: number) =>
    stroke(swell(4.8, 5.2, 3.4, 0.3), offshoot(base, share, -30, [-40, 18], 2, [-280, radius, 3.5]))
  return fused(both(stroke(4.6, base), wave(0.16, 10.5), wave(0.62, 9.5)))
}

export const moustacheDivider = () =>
  fused(
    both(stroke(swell(8, 7, 3.6, 0.25), walk(0, 1, 8, [-12, 40], 18, [-50, 16], [-280, 8.5, 3.8]))),
    k`0 -6 c, 5 0, 0 7 c, -5 0`,
  )

export const tendrilDivider = () => {
  // A rolling curve. Its swing of 12 outweighs the advance of 4.8 per radian, so it runs back on
  // itself and makes loops. Dividing by 56 puts the last of the 57 points exactly at 2.7π.
  const coil = Array.from({ length: 57 }, (_, i) => {
    const turn = (2.7 * Math.PI * i) / 56
    return { x: -1 + 4.8 * turn + 12 * Math.sin(turn), y: 4 - 12 * Math.cos(turn) }
  })
  const petal = k`-3 0 c, -6 -8, -4 -14, 0 -18 c, 4 -14, 6 -8, 3 0 c`
  return fused(both(loops((share) => 4.4 - share, coil, 4)), petal.at(0, -6), both(petal.at(0, -6, 45, 0.8)))
}
