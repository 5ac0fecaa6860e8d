// What painters work with beside their brushes.
import {
  arc,
  behind,
  box,
  dot,
  fused,
  half,
  k,
  type Piece,
  slot,
  spot,
  stroke,
  taper,
} from '../../../drawing'

export const palette = (): Piece[] => {
  // Each dab is a function of its margin, so one uneven shape serves both as the hole and as the
  // paint inside it. Six shares scale a radius of 7 at steps of 60 degrees: a share of 1 gives 7
  // for the paint and 9.6 for a hole with margin 2.6.
  const dabs = [
    { x: -6, y: -63, turn: 10, shape: [1, 0.82, 1.08, 0.86, 1.04, 0.9] },
    { x: 17, y: -66, turn: 40, shape: [0.9, 1.06, 0.84, 1.08, 0.88, 1] },
    { x: 37, y: -54, turn: 0, shape: [1.06, 0.86, 1, 0.82, 1.08, 0.9] },
    { x: 41, y: -31, turn: 25, shape: [0.88, 1.04, 0.92, 1.08, 0.84, 1] },
    { x: 24, y: -14, turn: 50, shape: [1, 0.86, 1.08, 0.9, 1.02, 0.82] },
  ].map(
    ({ x, y, turn, shape }) =>
      (margin: number) =>
        k`${shape.map((share, i) => spot(7 * share + margin, turn + 60 * i, x, y))}`,
  )
  // The holes use margin 2.6 and the paint 0, which leaves an even ring around each dab.
  return [
    k`-28 -77, 0 -82, 30 -78, 50 -62, 56 -38, 50 -16, 32 -2, 6 1, -22 -1, -46 -8, -55 -17, -50 -26, -41 -30,
      -38 -36, -42 -43, -50 -49, -52 -60, -44 -70`.holed(
      dot(-22, -36, 6.4, 5.4, 30),
      dabs.map((dab) => dab(2.6)),
    ),
    ...dabs.map((dab) => dab(0)),
  ]
}

export const easel = (): Piece[] => {
  // The hills and the sun are holes in the canvas, not pieces of their own.
  const canvas = box(-34, -114, 34, -60.4, 1.4).holed(
    k`-28 -66 c, -14 -88 c, -6 -78 c, 6 -96 c, 28 -66 c`,
    dot(18, -102, 5),
  )
  // Three legs meeting near the top and the ledge become one piece, so they are cut as one behind
  // the canvas.
  const legs = fused(
    [k`0 -126, -40 0`, k`0 -126, 40 0`, k`0 -124, 0 0`].map((leg) => stroke(4.4, leg, 'round', 'butt')),
    box(-42, -57.4, 42, -52, 1.2),
  )
  // The ledge starts 3 below the canvas, just more than the gap of 2.8, so it keeps its full
  // thickness.
  return [...behind(legs, [canvas], { gap: 2.8 }), canvas]
}

/**
 * Crimp, tube and paint are separate pieces with gaps of about 3, at -50.6 to -47.6 and 43.6 to
 * 46.4. The curl thins from 8.6 at the nozzle to 5 at its tip.
 */
export const squeezedTube = (): Piece[] => [
  box(-60, -18, -50.6, 18, 1.4),
  k`-47.6 -17 c, -32 -13.6, -18 -11.4, -4 -14, 10 -16.6, 24 -16, 34 -6.6 c, 43.6 -6.6 c, 43.6 6.6 c, 34 6.6 c,
    24 16, 10 16.6, -4 14, -18 11.4, -32 13.6, -47.6 17 c`.holed(
    slot(k`-32 -6, -25 4`, 2.8),
    slot(k`-15 -5, -8 5`, 2.8),
  ),
  stroke(taper(8.6, 5), k`46.4 0, 56 -2, 65 -9, 66 -20, 59 -27, 51 -23, 52 -15`, 'butt', 'round'),
]

/**
 * Can, shoulder and nozzle are parted by gaps of 2.4. Only the drops of mist are marked as detail.
 */
export const sprayCan = (): Piece[] => [
  box(-18, -70, 18, 0, 3),
  half`0 -85.6, 5 -85.6 c, 13 -80, 18 -72.4 c, 0 -72.4`,
  box(-5, -96, 5, -88, 1.4),
  ...[dot(16, -96, 3), dot(24, -102, 3.4), dot(24, -90, 3), dot(34, -98, 3.6), dot(33, -111, 3)].map((drop) =>
    drop.detail(),
  ),
]

/** The brush that paints it hangs at its right end. */
export const rainbowStroke = (): Piece[] => [
  ...[36, 47.2, 58.4].map((radius) => stroke(8, arc(radius, 180, 352, 20), 'round', 'butt')),
  ...[
    k`-15 3 c, 15 3 c, 14 18 c, -14 18 c`,
    box(-13, 21, 13, 32),
    half`0 35, 10 35 c, 8 44, 4 52, 5 78, 3 92, 0 94`,
  ].map((piece) => piece.at(46, -7, -8)),
]
