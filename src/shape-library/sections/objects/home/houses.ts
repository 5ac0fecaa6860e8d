// Where one comes home to: doors, small houses, a window, the keys.
import {
  arc,
  both,
  box,
  dot,
  each,
  fused,
  half,
  k,
  layered,
  type Piece,
  slot,
  stroke,
  taper,
} from '../../../drawing'
import { archedDoor as doorway, panes } from '../../../kits/houses'

/**
 * Posts and door stop at -10.6 and the step begins at -8, which leaves 2.6 between them. The knob
 * hole spans -40.6 to -37.4, so it fits in the rail between the panels that end at -42 and start
 * at -36.
 */
export const porchDoor = () => [
  fused(half`0 -122 c, 50 -88 c, 43 -83 c, 0 -113 c`, both(box(33.3, -94, 38.7, -10.6))),
  box(-20, -82, 20, -10.6).holed(
    k`-15 -69 c, -12 -74, 0 -77, 12 -74, 15 -69 c`,
    both(box(3.4, -64, 15, -42, 1.4), box(3.4, -36, 15, -16, 1.4)),
    dot(12, -39, 1.6),
  ),
  half`0 -8, 42 -8 c, 42 -4.4 c, 47 -4.4 c, 47 0 c, 0 0`,
]

/**
 * The planks follow a circle of radius 30 and the inside of the stone arch one of radius 33, both
 * centred at 0, -78, so the gap over the door is an even 3.
 */
export const archedDoor = () => {
  // Gives the height of that circle at x: -108 in the middle and -78 at either side. Beyond 30 to
  // the left or right the root is of a negative number and gives NaN, so planks must stay within
  // -30 to 30.
  const roundTop = (x: number) => -78 - Math.sqrt(900 - x * x)
  const plank = (from: number, to: number) => {
    // Five samples, to match the five names taken apart below. For -13.7 to -1.3 they are -13.7,
    // -10.6, -7.5, -4.4 and -1.3.
    const top = [0, 0.25, 0.5, 0.75, 1].map((share) => from + share * (to - from))
    const [left, a, b, c, right] = top.map((x) => ({ x, y: roundTop(x) }))
    // The two slots are inset 3.7 from the plank's edges. That also keeps the upper one, at -84,
    // inside the outer planks: at x -26.3 their top is already at about -92.4.
    return k`${from} 0 c, ${from} ${left.y} c, ${[a, b, c]}, ${to} ${right.y} c, ${to} 0 c`.holed(
      [-84, -26].map((y) => box(from + 3.7, y, to - 3.7, y + 4.4)),
    )
  }
  // The frame is one closed band: up the left leg, over at radius 39, down the right leg, then
  // back at radius 33 with the angles reversed.
  return [
    k`-39 0 c, -39 -78 c, ${arc(39, 180, 360, 12, 0, -78)}, 39 -78 c, 39 0 c, 33 0 c, 33 -78 c,
      ${arc(33, 360, 180, 12, 0, -78)}, -33 -78 c, -33 0 c`,
    plank(-30, -16.3),
    plank(-13.7, -1.3),
    plank(1.3, 13.7).holed(dot(8.7, -50, 2.2)),
    plank(16.3, 30),
  ]
}

/**
 * The roof falls 42 over 56, so it lies at about -99.3 under the chimney's right edge. The chimney
 * reaches down to -98 to meet it there without a notch.
 */
export const cottageSmoke = () => [
  fused(half`0 -124 c, 56 -82 c, 48 -78 c, 0 -78`, box(-44, -82, 44, 0, 1), box(22, -122, 33, -98, 1)).holed(
    doorway(0, 9, -36, -4.4),
    panes(-37, -67, 22, 24, 4.2),
    panes(15, -67, 22, 24, 4.2),
  ),
  stroke(taper(8, 5), k`28 -129, 23 -137, 28 -146, 38 -148, 46 -151, 47 -159`),
]

export const picketHouse = () => {
  // Thirteen pickets, 6 wide and 10 apart, stand from -60 to 60 with 4 open between them; the
  // rails run 2 beyond the outer centres.
  const pickets = Array.from({ length: 13 }, (_, i) =>
    k`-3 0 c, -3 -30 c, 0 -36 c, 3 -30 c, 3 0 c`.at(-60 + 10 * i, 0),
  )
  return layered(
    [
      fused(pickets, box(-62, -27, 62, -21.6, 1), box(-62, -13, 62, -7.6, 1)),
      fused(k`-46 -90 c, 0 -124 c, 46 -90 c`, box(-36, -94, 36, -14, 1)).holed(
        panes(-28, -86, 18, 16, 3.4),
        panes(10, -86, 18, 16, 3.4),
        panes(-28, -62, 16, 16, 3.4),
        panes(12, -62, 16, 16, 3.4),
        box(-6, -64, 6, -42, 1.4),
        dot(0, -104, 5),
      ),
    ],
    { gap: 2.7 },
  )
}

export const sashWindow = () => {
  // Drawn for the right side only, then mirrored together with the knob of the rod.
  const curtain = k`28 -113 c, 56 -113 c, 54 -90, 46 -62 c, 51 -36, 52 -6 c, 29 -6 c, 30 -14, 36 -40, 40 -62 c, 37 -70,
    30 -96`
  return layered(
    [
      fused(stroke(4, k`-60 -114, 60 -114`), both(dot(60, -114, 4), curtain)).holed(
        both(slot(k`46 -100, 40 -80`, 3.4), slot(k`43.6 -42, 41 -18`, 3)),
      ),
      fused(box(-30, -104, 30, -21, 1), box(-37, -22, 37, -15, 1.6)).holed(
        panes(-24, -98, 48, 33.4, 3.4),
        panes(-24, -60.6, 48, 32.6, 3.4),
      ),
    ],
    { gap: 2.7 },
  )
}

/** It hangs down from the middle of its bow. */
const key = (length: number): Piece =>
  k`${arc(10, 120, 420, 10)}, 3 9 c, 3 ${length - 16} c, 9 ${length - 16} c, 9 ${length - 10} c, 5.4 ${length - 10} c,
    5.4 ${length - 6} c, 9 ${length - 6} c, 9 ${length} c, -3 ${length} c, -3 9 c`.holed(
    box(-4, -4.4, 4, 4.4, 3.6),
  )

/**
 * A key's origin is the centre of its bow. It is first moved 27 down and only then turned about
 * the ring's centre, so the keys fan out around the ring. The bow's near edge is 17 from that
 * centre and the ring's outer edge 15, which leaves 2 between them at each angle.
 */
export const keyRing = () => [
  dot(0, -96, 15)
    .holed(dot(0, -96, 10.4))
    .detail(),
  each(
    [
      [52, -52],
      [62, 0],
      [48, 52],
    ],
    ([length, degrees]) => key(length).at(0, 27).at(0, -96, degrees),
  ),
]
