// Golf, bowling, billiards and darts.
import { behind, box, dot, fused, half, k, oval, type Piece, slot, spot, stroke } from '../../../drawing'
import { ball, golfBall } from './balls'

export const golfTee = () => [golfBall(0, -62, 26), half`0 -32, 12 -32 c, 8 -27, 3.2 -22 c, 2.6 -6 c, 0 0 c`]

/** The collar at the grip's end, the grip and the shaft. */
const clubWidth = (share: number) => {
  // The share runs from the start of the path, so a club has to be drawn from its grip towards its
  // head.
  if (share < 0.03) return 7.4
  if (share < 0.3) return 6.4 - 2 * share
  // Just past the grip the width falls from 5.8 to 3.2 between shares 0.3 and 0.35, then stays
  // there. The grip also ends at 5.8, so there is no step between them.
  return 5.8 - 2.6 * Math.min(1, (share - 0.3) / 0.05)
}

const shaft = (way: Piece) => stroke(clubWidth, way, 'butt')

export const golfClubs = () => {
  const driver = fused(
    shaft(k`-38 -112, 26 -20`),
    k`19 -20 c, 24 -27, 36 -27, 47 -22, 50.6 -13, 46 -6.4, 28 -6, 20 -10`,
  )
  const iron = fused(
    shaft(k`38 -112, -26 -20`),
    k`-19 -22 c, -24 -26, -46 -24 c, -48 -12, -45 -4 c, -30 -5,
    -19 -12 c`,
  )
  return [...behind(iron, [driver]), driver, ball(0, -9, 7.4)]
}

export const putterGreen = () => [
  k`-58 -14, -40 -26, -14 -29, 14 -28.6, 42 -25, 60 -14, 48 -3, 16 2, -20 1, -48 -4`.holed(
    oval(8, 3.6, 24).at(30, -15),
  ),
  fused(shaft(k`-42 -116, -24 -40`), box(-32, -41, -6, -34)),
  ball(6, -38, 6.4),
]

const PIN = half`0 -70, 4.6 -69, 6.8 -64, 6 -56, 4.4 -50, 4.2 -46, 5.4 -40, 9.6 -30, 12.6 -20, 11.4 -10,
  7.6 -3, 5 0 c, 0 0 c`

export const bowlingStrike = () => {
  // A plain disc the size of the ball, used to cut back the pins behind it; the ball itself has
  // finger holes.
  const roll = dot(-22, -18, 18)
  const [middle, left, right] = [PIN.at(16, 0), PIN.at(-4, -6, 0, 0.9), PIN.at(36, -6, 0, 0.9)]
  return [
    ...behind(left, [middle, roll]),
    ...behind(right, [middle]),
    ...behind(middle, [roll]),
    ball(-22, -18, 18, dot(-27, -26, 2.8), dot(-19.4, -27.4, 2.8), dot(-21, -16, 3.2)),
  ]
}

const cueWidth = (share: number) => {
  if (share < 0.05) return 8.6
  if (share < 0.3) return 7.6
  // The taper goes from 7.6 down to 3.6 at share 0.95; the drop to 2.8 sets off the tip.
  return share < 0.95 ? 7.6 - (4 * (share - 0.3)) / 0.65 : 2.8
}

/** The numbers on the balls are spots. */
export const cueBalls = () => [
  stroke(cueWidth, k`-58 -98, 17 -30`, 'butt'),
  ...k`32 -18, 57 -18, 44.5 -39.6`.nodes.map(({ x, y }) => ball(x, y, 11, dot(x, y - 1.6, 3.4))),
]

/** By the places along it and half its width there; its point at the origin, its flight to the right. */
const dart = (...stations: readonly (readonly [x: number, half: number])[]): Piece => {
  // The upper side is taken whole and the lower one backwards without its two ends. The first and
  // last stations therefore need a half width of 0, or the outline would lose a corner there.
  const side = (sign: 1 | -1) => stations.map(([x, half]) => ({ x, y: sign * half }))
  return k`${side(-1)}, ${side(1).slice(1, -1).reverse()}`.cornered()
}

const DART = dart(
  [0, 0],
  [6, 1.6],
  [9, 3.4],
  [24, 3.4],
  [25.6, 1.6],
  [36, 1.6],
  [44, 10.4],
  [53, 10.4],
  [48, 1.6],
  [50, 0],
)
/** The room that it needs in a board. */
const DART_ROOM = dart(
  [-3.4, 0],
  [5.4, 4.2],
  [8, 6],
  [25, 6],
  [27, 4.2],
  [34.4, 4.2],
  [42.4, 13],
  [57, 13],
  [51.4, 4],
  [53.4, 0],
)

export const dartboard = () => {
  // The six wires are 45 degrees apart. Those that would come at 292.5 and 337.5 are left out,
  // because the dart lies between them, at -47, that is 313 degrees.
  const wires = [22.5, 67.5, 112.5, 157.5, 202.5, 247.5].map((degrees) =>
    slot([spot(15, degrees, 0, -50), spot(33, degrees, 0, -50)], 3),
  )
  // The gap is 0 because `DART_ROOM` already carries the margin, 2.6 on each half width before
  // scaling. It must be placed exactly like the dart below, with the same point, turn and size.
  const [board] = behind(dot(0, -50, 44), [DART_ROOM.at(3.4, -53, -47, 1.1)], { gap: 0, least: 1000 })
  return [board.holed(wires), DART.at(3.4, -53, -47, 1.1)]
}

/**
 * The turns are -114, -90 and -66 degrees, so the points are at the bottom and the flights fan out
 * above.
 */
export const threeDarts = () => [-12, 0, 12].map((x, i) => DART.at(x, 0, -114 + 24 * i, 1.5))
