// Screens, storage and what is worn.
import { arc, box, dot, fused, inset, k, slot, stroke } from '../../../drawing'

/**
 * The side buttons start at x 26, inside the edge at 28, so that they fuse with the body and stand
 * out by 2.4.
 */
export const smartphone = () =>
  fused(box(-28, -114, 28, 0, 9), box(26, -90, 30.4, -76, 1.4), box(26, -70, 30.4, -62, 1.4)).holed(
    box(-22, -102, 22, -12, 3),
    box(-7, -109.9, 7, -106.1, 1.8),
  )

export const tablet = () => [
  box(-50, -112, 26, 0, 7).holed(box(-43, -103, 19, -12, 2), dot(-12, -6, 2)),
  k`-5 -100 c, -3 -104, 3 -104, 5 -100 c, 5 -24 c, 1.6 -8 c, -1.6 -8 c, -5 -24 c`
    .turned(12, 0, -56)
    .at(46, 0),
]

export const webcam = () => [
  fused(box(-48, -92, 48, -54, 17), box(-8, -56, 8, -43, 1.6)).holed(
    dot(0, -73, 14),
    dot(-32, -73, 2.8),
    dot(32, -73, 2.8),
  ),
  dot(0, -73, 10.6).holed(dot(3.4, -76.4, 2.8)),
  k`-16 -40 c, 16 -40 c, 20 -26, 34 -8, 34 0 c, -34 0 c, -34 -8, -20 -26`.holed(
    slot(k`-18 -10, 18 -10`, 3.4),
  ),
]

/** Goggles in their rim, with a strap over the head. */
export const vrHeadset = () => {
  // This one outline serves three times: as the rim, as the opening inset by 4.4, and as the
  // goggles inset by 7. The gap between rim and goggles is thus 2.6 all round, whatever the
  // outline becomes.
  const visor = fused(
    k`-40 -78 c, 40 -78 c, 50 -74, 54 -64, 54 -44, 50 -35, 40 -32 c, 24 -32, 16 -33, 8 -41, 0 -44, -8 -41,
      -16 -33, -24 -32, -40 -32 c, -50 -35, -54 -44, -54 -64, -50 -74`,
  )
  // The opening is cut after the strap is fused on, so strap ends that reach into the goggles are
  // removed with it.
  return [
    fused(visor, stroke(7, arc(44, 196, 344, 10, 0, -60), 'butt')).holed(inset(visor, 4.4)),
    inset(visor, 7),
  ]
}

export const smartwatch = () => [
  fused(box(-22, -80, 22, -30, 9), box(20, -62, 26, -48, 1.6)).holed(box(-16, -74, 16, -36, 5)),
  k`-15 -83 c, -14 -114, -10 -118 c, 10 -118 c, 14 -114, 15 -83 c`,
  k`-15 -27 c, 15 -27 c, 14 2, 10 6 c, -10 6 c, -14 2`.holed(dot(0, -12, 2.2), dot(0, -2, 2.2)),
]

/**
 * Both pieces turn about the same point, (0, -60), which keeps the cap in line with the plug and
 * the gap of 6 between x 36 and 42 unchanged.
 */
export const memoryStick = () =>
  [
    fused(box(-46, -74, 14, -46, 7), box(12, -70, 36, -50)).holed(
      box(-40, -63, -32, -57, 2.6),
      box(21, -66, 27, -62, 0.6),
      box(21, -58, 27, -54, 0.6),
    ),
    box(42, -76, 70, -44, 6),
  ].map((piece) => piece.turned(-30, 0, -60))

/**
 * The shutter is a piece of its own, lying in the upper opening with about 2.5 of space around it.
 */
export const floppy = () => [
  k`-45 -104 c, 38 -104 c, 48 -94 c, 48 -3 c, 47 -1, 45 0 c, -45 0 c, -47 -1, -48 -3 c, -48 -101 c,
    -47 -103`.holed(box(-28, -99.4, 24, -66, 2), box(-36, -50, 36, -6, 3)),
  box(-25.4, -97, 21.4, -68.6, 1.4).holed(box(4, -92, 14, -74, 1.4)),
]
