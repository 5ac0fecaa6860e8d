// What is seen at the water line and under it: a tail, a bottle, bubbles.
import {
  arc,
  both,
  corner,
  disc,
  fringe,
  half,
  k,
  type Node,
  type Piece,
  tailFin,
  taper,
} from '../../../drawing'
import { animalPen } from '../../../kits/pens'
import { SOFT_FIN } from './parts'

const { slot } = animalPen

/** Crests between two places on the line y = -5, without its ends. */
const waves = (from: number, to: number, count: number, height: number): Node[] => {
  const step = (to - from) / count
  return Array.from({ length: count }, (_, i): Node[] => {
    // Takes a share of one crest's width and a share of its height. The height is subtracted
    // because y grows downwards: from -60 with step 14 and height 3.8, the first top is at x -53,
    // y -8.8.
    const at = (share: number, up: number) => ({ x: from + (i + share) * step, y: -5 - up * height })
    // Troughs between crests are sharp corners. The one before the first crest is left out, as is
    // the one after the last, because callers write their own end points round the list.
    return [...(i > 0 ? [corner(at(0, 0))] : []), at(0.22, 0.7), at(0.5, 1), at(0.78, 0.7)]
  }).flat()
}

/**
 * The tip points up at 0 degrees; the turn and scale apply about the drop's own origin before it
 * is placed at x, y.
 */
const drop = (x: number, y: number, degrees: number, scale: number): Piece =>
  half`0 -5 c, 1.6 -1.8, 2.9 1.2, 2 3.6, 0 4.3`.at(x, y, degrees, scale)

/**
 * The flukes differ, reaching x -47 on the left and 38 on the right, so the outline is written in
 * full instead of mirrored. It ends flat at y -10.
 */
export const TAIL = k`-12 -10 c, -12.6 -22, -11.6 -34, -9 -46, -7 -58, -7 -68, -9.6 -76, -16 -83, -25 -90, -34 -97.4,
  -41 -104, -47 -111 c, -36 -110.4, -25 -107.4, -14 -101, -3 -92 c, 4 -102, 14 -110, 25 -115, 38 -117 c, 34.6 -108,
  28.4 -99, 21 -91, 13 -84, 7 -77, 4.4 -68, 5.4 -58, 9 -46, 12 -34, 13 -22, 12 -10 c`

/**
 * Between x -18 and 18 the water is level at y -5, which leaves a gap of 5 under the tail's flat
 * end at -10. Crests there would close it.
 */
export const tailInWaves = (): Piece[] => [
  TAIL.holed(
    slot(k`-12 -86, -33 -102.4`, 2.4),
    slot(k`-10 -91.4, -21 -100.6`, 2.4),
    slot(k`8 -87, 28 -108`, 2.4),
    slot(k`5 -93.6, 15 -105`, 2.4),
  ),
  k`-62 -2.5 c, ${waves(-60, -18, 3, 3.8)}, -18 -5 c, 18 -5 c, ${waves(18, 60, 3, 3.8)}, 62 -2.5 c, 52 1.3, 0 1.6,
    -52 1.3`,
  ...both(drop(26, -28, 25, 1.1), drop(34, -17, 35, 0.9)),
]

export function babyTail(): Piece[] {
  const scale = (x: number, y: number, degrees: number, size: number) =>
    slot(k`-3.4 -2.6, -2.2 0.2, 0 1.3, 2.2 0.2, 3.4 -2.6`, 2.2).at(x, y, degrees, size)
  // This is the middle line of the tail. Its width starts at 22, so at (-30, -24) the edges lie
  // near y -13 and -35, the very ends of the fringe that closes the cut. Change one and the other
  // must follow.
  const tail = k`-30 -24, -17 -21.5, -4 -21, 8 -26, 16 -38, 19 -55`
  return [
    k`${tailFin(tail, taper(22, 9), SOFT_FIN, 1.25)},
      ${fringe(k`-30 -13, -30 -24, -30 -35`, 3, 3, { style: 'soft' })}`.holed(
      scale(-22.2, -22.5, 101, 1.15),
      scale(-9.9, -21.2, 92, 1.05),
      scale(2, -23.5, 67, 0.95),
    ),
    drop(-12, -50, -20, 1.15),
    drop(42, -45, 60, 1.2),
    drop(32, -30, 75, 1.1),
  ]
}

/** It floats aslant, with its cork up. */
export function bottle(): Piece[] {
  const letter = k`-6.5 -52 c, 6.5 -52 c, 4.6 -46 c, 4.6 -18 c, 6.5 -12 c, -6.5 -12 c, -4.6 -18 c, -4.6 -46 c`
  const glass =
    half`0 -110 c, 5.4 -110 c, 5 -102.4 c, 8.4 -102.4 c, 8.4 -95.5 c, 6.8 -95.5 c, 6.8 -82, 8.4 -71.6,
    14 -63.6, 18.6 -57, 20 -50, 20 -20, 19.4 -6, 15 -0.8, 0 0`.holed(
      half`0 -60.5, 6.4 -59.6, 12 -54.6, 15.2 -46, 15.2 -20, 14.6 -9, 10.4 -5.4, 0 -5`,
    )
  // Glass and letter take the same two moves, so the letter stays inside. The first brings the
  // middle of the 110 tall bottle to the origin; only then does the turn of 72 degrees swing it
  // about its middle.
  return [
    ...[glass, letter].map((piece) => piece.at(0, 55).at(0, -49, 72)),
    k`-64 -2.5 c, ${waves(-60, 60, 6, 4.2)}, 64 -2.5 c, 52 1.3, 0 1.6, -52 1.3`,
  ]
}

export function bubbles(): Piece[] {
  // The wall is 3 thick whatever the size, so the radius must be above 3.
  const ring = (x: number, y: number, radius: number) =>
    disc(radius, 40)
      .holed(disc(radius - 3, 40))
      .at(x, y)
      .detail()
  const highlight = (x: number, y: number, radius: number) => {
    const outer = arc(radius - 3.5, 190, 270, 5).nodes
    // The way back follows a smaller arc with its centre shifted by 1.4, without its ends, so both
    // arcs meet in the two corners and form a crescent. Callers pass the ring's inner radius: 14
    // for the ring of 17.
    return k`${[corner(outer[0]), ...outer.slice(1, -1), corner(outer[5])]},
      ${arc(radius - 6.2, 262, 198, 5, 1.4, 1.4).nodes.slice(1, -1)}`.at(x, y)
  }
  return [
    ring(0, -18, 17),
    highlight(0, -18, 14),
    ring(9, -53.5, 12.5),
    highlight(9, -53.5, 9.5),
    ring(2, -80, 9),
    disc(6.2, 32).at(10, -99).detail(),
  ]
}
