// What the cook holds: spoons, knives, whisks, rolling pins.
import {
  behind,
  both,
  box,
  disc,
  fused,
  half,
  k,
  layered,
  oval,
  type Piece,
  placed,
  stroke,
  taper,
} from '../../../drawing'
import { foodPen } from '../../../kits/pens'

const { slot, dot } = foodPen

/**
 * The three openings and the hanging hole are cut while the whisk is upright, so their coordinates
 * ignore the final tilt of 20 degrees.
 */
export const balloonWhisk = (): Piece => {
  const beside = k`6.2 -60 c, 10.4 -76, 11.2 -94, 8.4 -114.5 c, 17.6 -108, 22 -94, 18.6 -76, 9.6 -60 c`
  // The wire head ends at y -42 and the handle starts at y -50, so the 8 shared units let them
  // fuse into one outline.
  return fused(
    half`0 -124, 15 -120, 24.4 -106, 26 -90, 21 -70, 9 -52, 5 -42 c, 0 -42`,
    stroke(10, k`0 -50, 0 22`, 'butt', 'round'),
  )
    .holed(half`0 -114, 4.6 -106, 7.2 -90, 5.4 -70, 0 -54`, beside, beside.mirrored(), dot(0, 13, 2.4))
    .turned(20, 0, -50)
}

export const rollingPinOnDough = (): Piece[] => {
  // The thin shaft runs to x 56 and the end grips start at x 52; that overlap of 4 joins the grips
  // to the pin on either side.
  const pin = fused(box(-42, -13, 42, 13, 5), box(-56, -4, 56, 4), both(box(52, -6.4, 72, 6.4, 6))).turned(
    -28,
  )
  return layered([pin, disc(46, 60)], { gap: 3.4 })
}

export const crossedSpoonAndFork = (): Piece[] => {
  // Both handles end at the origin and only the top differs. Each top must lie inside its head:
  // the spoon bowl ends at y -81 and its handle reaches -84.
  const handle = (top: number) => stroke(taper(6, 7.4), k`0 ${top}, 0 0`, 'butt', 'round')
  const fork = fused(
    k`-3.6 -64, -9 -76, -11 -90, -11 -122 c, -6.6 -122 c, -6.6 -100 c, -2.2 -100 c, -2.2 -124 c, 2.2 -124 c,
      2.2 -100 c, 6.6 -100 c, 6.6 -122 c, 11 -122 c, 11 -90, 9 -76, 3.6 -64`,
    handle(-70),
  )
  const spoon = fused(oval(13, 19, 12).at(0, -100), handle(-84))
  // Equal and opposite turns about the same point, 0 -62, make the handles cross there.
  return layered([fork.turned(-32, 0, -62), spoon.turned(32, 0, -62)])
}

/**
 * The flat opening is 39.2 wide in a rim 49.2 wide, which leaves 5 units of metal at each end.
 */
export const ladle = (): Piece =>
  fused(
    k`-54.6 -29, -48 -34.4, -30 -36, -12 -34.4, -5.4 -29, -8 -14, -18 -3.4, -30 0, -42 -3.4, -52 -14`,
    stroke(6, k`-9 -30, 12 -62, 26 -98, 31 -116, 38 -126, 46 -124, 48 -114`, 'butt', 'round'),
  ).holed(dot(-30, -29, 19.6, 4.2))

/**
 * Blade, neck and grip overlap by 4 units at each joint. The slots are 4.4 wide and 9 apart,
 * leaving bars of 4.6 between them.
 */
export const slottedTurner = (): Piece =>
  fused(
    k`-21 -125 c, 21 -125 c, 16 -84 c, -16 -84 c`,
    stroke(5.6, k`0 -88, 0 -58`, 'butt'),
    stroke(11, k`0 -62, 0 4`, 'butt', 'round'),
  )
    .holed(placed(box(-2.2, -118, 2.2, -92), k`-9 0, 0 0, 9 0`), dot(0, -4, 2.6))
    .turned(22, 0, -60)

/** It lies with its tip to the right. */
const KNIFE = k`-8 -46 c, 22 -46, 50 -46, 73 -41.6, 88 -34 c, 74 -26, 56 -21, 30 -19, -8 -19 c, -12 -27 c,
  -38 -27.6, -60 -25.6, -67 -31, -63 -40, -40 -41, -12 -41 c`
/**
 * Shared by both knives; it parts the blade on the right from the handle and its rivets on the
 * left.
 */
const BOLSTER = slot(k`-17 -38.4, -17 -29.6`, 2.6)

export const chefsKnife = (): Piece =>
  KNIFE.holed(BOLSTER, placed(dot(0, 0, 1.9), k`-28 -34, -42 -34, -55 -34`)).turned(-18, 10, -34)

export const knifeOnBoard = (): Piece[] =>
  layered(
    [
      KNIFE.holed(BOLSTER, slot(k`-30 -36, -30 -32`, 2.4), slot(k`-48 -36, -48 -32`, 2.4)).at(
        -12,
        -6,
        -14,
        0.8,
      ),
      k`-49 -64 c, 29 -64 c, 34 -62, 36 -57 c, 36 -44 c, 54 -42, 58 -30, 54 -18, 36 -16 c, 36 -7 c, 34 -2,
        29 0 c, -49 0 c, -54 -2, -56 -7 c, -56 -57 c, -54 -62`.holed(dot(50, -30, 3.6)),
    ],
    { gap: 2.8 },
  )

export const measuringSpoons = (): Piece[] => {
  // The hollow shrinks by 3.4 and sits 0.15 of the radius further out, so the rim is 3.4 thick at
  // the sides and the far end for any radius, and thicker towards the handle.
  const spoon = (turn: number, radius: number, length: number) =>
    fused(
      oval(0.9 * radius, 1.2 * radius, 12).at(0, -length - 1.1 * radius),
      stroke(7, k`0 4, 0 ${-length - 4}`, 'round', 'butt'),
    )
      .holed(oval(0.9 * radius - 3.4, 1.05 * radius - 3.4, 12).at(0, -length - 1.25 * radius))
      .turned(turn)
  const [first, ...others] = [spoon(0, 15, 50), spoon(-34, 12, 46), spoon(34, 10, 46)]
  // Later spoons are cut by the ones before them: the second by the first, the third by both. The
  // first is passed there without its hanging hole, so the hole does not shape the spoons behind.
  return [
    first.holed(dot(0, 0, 2.2)),
    ...others.flatMap((other, i) => behind(other, [first, ...others.slice(0, i)])),
  ]
}
