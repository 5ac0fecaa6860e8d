// Beasts and an oak, as they stand on shields and above helmets.
import { both, dot, fused, half, k, slot, smoothed, stroke, taper } from '../../../drawing'
import { HEAD, headAt } from '../../../kits/animals/horse-rig'

/** From the front, without a neck. */
export const stagCaboshed = () => {
  // One side only; the mirrored copy comes with both below. The tines begin on or close to the
  // first stroke, the beam, so that fusing joins them: whoever moves the beam must move their
  // first points too.
  const antler = [
    stroke(taper(7.6, 5), k`7 -9, 18 -16, 31 -27, 37 -42, 33 -58`),
    stroke(taper(6, 4.2), k`14 -14, 8 -25, 9 -36`),
    stroke(taper(6, 4.2), k`29 -25, 42 -28, 50 -38`),
    stroke(taper(5.6, 4.2), k`35 -36, 24 -46, 21 -58`),
    stroke(taper(5.6, 4.2), k`37 -44, 46 -50, 49 -60`),
  ]
  // The eyes and nostrils are cut after fusing, from the finished head.
  return fused(
    half`0 -19, 7 -18, 10.6 -11, 12 -6 c, 20 -13, 30 -14, 36 -9 c, 30 -1, 20 3, 13 2 c, 12 10, 9 20, 9.6 26, 6 32, 0 33.4`,
    both(antler),
  ).holed(both(dot(8, 2, 2.2, 3, 20), dot(3.9, 26.6, 1.8)))
}

/** Wings, legs and tail spread, the head turned aside. */
export const eagleDisplayed = () => {
  // Lies along the x axis with the middle of its root at the origin, so that placing it sets the
  // root and turning it swings the tip. The tip is off the axis by a fifth of the width, which
  // makes the feather lopsided.
  const feather = (length: number, wide: number) =>
    k`0 ${-wide / 2} c, ${0.5 * length} ${-0.48 * wide}, ${0.84 * length} ${-0.34 * wide}, ${length} ${0.2 * wide} c,
      ${0.8 * length} ${0.42 * wide}, ${0.5 * length} ${wide / 2}, 0 ${wide / 2} c`
  // Each row is root x, root y, length and angle. Angles grow clockwise from -84, almost straight
  // up, to 58, down and outwards.
  const quills = [
    [33, -48, 24, -84],
    [35, -46, 32, -54],
    [35, -42, 36, -28],
    [33, -35, 38, -5],
    [29, -28, 38, 17],
    [24, -21, 36, 38],
    [18, -15, 31, 58],
  ].map(([x, y, length, degrees]) => feather(length, 10.4).at(x, y, degrees))
  const wing = fused(k`4 -22 c, 14 -26, 22 -38, 30 -52 c, 40 -48, 40 -32, 32 -18, 18 -6, 4 0 c`, quills)
  // Three toes spread from 28, 31, about the middle of the leg's cut end between 31 29 and 26 33.
  const claw = [-20, 32, 84].map((degrees) => k`0 -3 c, 9 -3.6, 16 1.6 c, 8 3.2, 0 3 c`.at(28, 31, degrees))
  const leg = fused(k`4 6 c, 16 8, 24 16, 31 29 c, 26 33 c, 18 26, 10 22, 3 17 c`, claw)
  const tail = [58, 90].map((degrees) => feather(degrees === 90 ? 40 : 37, 13).at(0, 24, degrees))
  // Wings and legs are mirrored, but the neck and head are drawn once because they differ from
  // side to side. Smoothing comes before the holes, so it does not touch the eye or the slots in
  // the wings.
  return smoothed(
    fused(
      half`0 -30, 8 -26, 14 -13, 12 2, 7 15, 5 24, 0 26`,
      both(wing, leg, tail[0]),
      k`-6.5 20 c, -7 44, 0 66 c, 7 44, 6.5 20 c`,
      k`8 -20, 9 -36, 8 -52, 0 -60, -9 -59 c, -15 -57, -22 -54, -23 -45 c, -18 -48, -14 -47, -10 -45 c, -13 -40 c, -8 -38,
        -8 -28, -8 -20`,
    ),
    0.7,
  ).holed(dot(-6, -52.4, 2.3), both(slot(k`17 -10, 26 -24, 31 -40`, 2.8)))
}

/** Cut off straight, with a flowing mane. */
export const horseHead = () => {
  const head = headAt(HEAD, 0, 0, 54, 2.5)
  // One outline runs along the rig's under side, down the written neck to the cut at y 70, up the
  // mane and back along the rig's top. The last node of the one list and the first of the other
  // are dropped, as the written points take their place.
  return k`${head.under.nodes.slice(0, -1)}, 0 34, 1 46, 6 58, 12 70 c, -46 70 c, -43 62, -56 60, -62 64 c, -56 54, -50 46 c, -58 44,
    -64 47 c, -56 36, -45 30 c, -52 26, -58 28 c, -48 16, -34 12 c, -40 7, -46 7 c, -34 -2, -22 -3 c, -24 -8, -28 -10 c,
    -16 -12, -6 -8, ${head.top.nodes.slice(1)}`.holed(
    head.eye,
    head.nostril,
    slot(k`-6 4, -20 18, -29 38, -32 60`, 2.8),
  )
}

/** Torn out of the ground with its roots. */
export const oakTree = () =>
  half`0 -58, 10 -58, 15 -50 c, 26 -54, 33 -44, 28 -36 c, 40 -36, 43 -24, 34 -18 c, 40 -10, 32 -1, 22 -4 c,
    18 4, 9 4, 7 -1 c, 6.4 12, 8 24, 14 31, 23 33, 33 41 c, 22 40, 15 39 c, 17 45, 23 52 c, 12 48, 6 41 c, 4 50, 0 58 c`.holed(
    both(slot(k`6 -12, 14 -18, 20 -28`, 2.6)),
    slot(k`0 -8, 0 -38`, 2.6),
  )
