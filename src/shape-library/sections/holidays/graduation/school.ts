// Things of the classroom.
import {
  behind,
  box,
  disc,
  dot,
  fused,
  half,
  k,
  layered,
  ngon,
  type Piece,
  slot,
  spot,
  stroke,
} from '../../../drawing'

/** Its point is at the origin; the paint ends in a zigzag. */
const pencil = (x: number, y: number, degrees: number): Piece[] =>
  [
    k`-8 -88 c, -6.4 -93.6, 0 -96, 6.4 -93.6, 8 -88 c, 8 -28 c, 4 -24 c, 0 -28 c, -4 -24 c, -8 -28 c`.holed(
      slot(k`-4.8 -83, 4.8 -83`, 3),
    ),
    k`-8 -23.6 c, -4 -19.6 c, 0 -23.6 c, 4 -19.6 c, 8 -23.6 c, 1.4 -2.4, 0 0, -1.4 -2.4`,
  ].map((piece) => piece.at(x, y, degrees))

/**
 * Each pencil turns about its own point, so the points stay close together while the upper ends
 * spread apart.
 */
export const pencilsFanned = () => [pencil(-17, -2, -16), pencil(0, -6, 0), pencil(17, -2, 16)]

export const flask = () => [
  half`0 -86, 9 -86 c, 9 -80 c, 7 -79 c, 7 -60 c, 30 -12, 32 -6, 30 -1, 24 0, 0 0`.holed(
    slot(k`-12.6 -36, -5 -38.6, 4 -34.6, 12.6 -37`, 3),
    dot(-10, -13, 3.6),
    dot(3, -23, 2.8),
    dot(13, -10, 3.2),
  ),
  [dot(4, -96, 3.6), dot(-6, -106, 3), dot(6, -115, 3.2)].map((bubble) => bubble.detail()),
]

export const busStopArm = () => {
  // Half a circle of radius 12 round the wheel's middle, which leaves 2.6 around a wheel of 9.4.
  // It runs from right to left because the body's outline comes back that way along the bottom, so
  // the arch at 39 must come before the one at -37.
  const arch = (x: number) =>
    k`${x + 12} -14 c, ${[-30, -60, -90, -120, -150].map((degrees) => spot(12, degrees, x, -14))},
      ${x - 12} -14 c`
  const body = k`-60 -14 c, -60 -40, -58 -58, -52 -64 c, 36 -64 c, 42 -54, 45 -46, 47 -38 c, 60 -36 c, 64 -28,
    64 -14 c, ${arch(39)}, ${arch(-37)}`.holed(
    [-54, -39, -24, -9, 6].map((x) => box(x, -59, x + 11, -48)),
    k`22 -59 c, 34 -59 c, 39 -48 c, 22 -48 c`,
  )
  /** It swings out on the side of the driver. */
  const sign = fused(ngon(8, 16.6, 22.5).at(1, -26).cornered(), box(14, -30, 25, -24))
  const wheel = (x: number) =>
    dot(x, -14, 9.4)
      .holed(dot(x, -14, 3.4))
      .detail()
  // The body is cut back by 3 around the solid sign, and the sign gets its own slot only
  // afterwards. The final mirroring turns the whole bus round, so the coordinates above describe
  // it facing right.
  return [
    behind(body, [sign], { gap: 3, dropsCutHoles: true }),
    sign.holed(box(-8.4, -28.8, 10.4, -23.2)),
    wheel(39),
    wheel(-37),
  ]
    .flat()
    .map((piece) => piece.mirrored())
}

export const deskGlobe = () => {
  const tilted = (piece: Piece) => piece.at(0, -64, 23)
  const globe = fused(
    disc(30, 24),
    stroke(4.4, k`0 -24, 0 -36`, 'butt', 'round'),
    stroke(4.4, k`0 24, 0 36`, 'butt', 'round'),
  ).holed(
    k`-18 -20, -8 -22, -6 -12, -12 -2, -8 8, -10 20, -16 18, -20 4, -22 -8`,
    k`2 -22, 14 -20, 22 -10, 18 -4, 8 -6, 4 -14`,
    k`10 6, 20 4, 18 16, 12 18`,
  )
  // Nine points from -90 to -270 degrees draw the half ring on the left. Its radius of 36.5 meets
  // the globe's pins, which end at 36, and both get the same tilt.
  const meridian = stroke(
    4.4,
    Array.from({ length: 9 }, (_, i) => spot(36.5, -90 - 22.5 * i)),
  )
  // 113 is 90 plus the tilt of 23, so the stand starts under the lower end of the axis, at about
  // -16.2, -25.8. The radius 41.5 leaves 2.8 beyond the ring's outer edge; a new tilt must be
  // changed here too.
  const foot = spot(41.5, 113, 0, -64)
  return [
    layered([tilted(globe), tilted(meridian)]),
    fused(
      stroke(5, k`${foot.x} ${foot.y}, ${foot.x / 2} ${(foot.y - 8) / 2}, 0 -8`, 'butt'),
      k`-22 0 c, 22 0 c, 18 -6, 6 -9, -6 -9, -18 -6`,
    ),
  ]
}

export const rulerSetSquare = () => {
  // Marks stand 10 apart from -40 to 40, and those with an odd index are shorter, ending at -0.2
  // rather than 2.4.
  const ticks = Array.from({ length: 9 }, (_, i) => {
    const x = 10 * i - 40
    return box(x - 1.2, -4.6, x + 1.2, i % 2 ? -0.2 : 2.4)
  })
  return layered([
    box(-52, -8, 52, 8).holed(ticks).at(15, -37, -26),
    k`-44 -4 c, 30 -4 c, -44 -78 c`.holed(k`-33 -15 c, 2 -15 c, -33 -50 c`),
  ])
}

/**
 * Sixteen keys in steps of 12: index 6 is column 2, row 1, with its corner at 2, -38. The last
 * column ends at 22, flush with the display.
 */
export const calculator = () =>
  k`-26 -84 c, 26 -84 c, 29 -81, 30 -78 c, 30 -6 c, 29 -3, 26 0 c, -26 0 c, -29 -3, -30 -6 c, -30 -78 c,
    -29 -81`.holed(
    box(-22, -76, 22, -60),
    Array.from({ length: 16 }, (_, i) => box(-22, -50, -14, -43).at(12 * (i % 4), 12 * Math.floor(i / 4))),
  )

export const easelBoard = () => {
  const frame = box(-38, -98, 38, -40)
  const tray = k`-42 -38.6 c, -38 -38.6 c, -38 -36 c, 38 -36 c, 38 -38.6 c, 42 -38.6 c, 42 -31.6 c,
    -42 -31.6 c`
  const legs = fused(
    stroke(5, k`-2 -112, -32 0`, 'round', 'butt'),
    stroke(5, k`2 -112, 32 0`, 'round', 'butt'),
    stroke(4.4, k`0 -112, 0 -8`, 'round', 'butt'),
  )
  // The legs are cut against the solid frame, not the one with the opening, so they do not show
  // through around the board.
  return [
    frame.holed(box(-33, -93, 33, -45)),
    box(-30.4, -90.4, 30.4, -47.6),
    tray,
    behind(legs, [frame, tray]),
  ]
}

export const abacus = () => {
  // These heights are the middles of the bars left between the windows: the first window ends at
  // -58 and the next begins at -54, which gives -56. Move one list and the other must follow.
  const rods = [-56, -40, -24]
  // One row for each rod, matched by index. Beads are 7.2 wide, so places 8 apart leave a sliver
  // between neighbours, and the wider gaps show bare rod.
  const beads = [
    [-34, -26, -18, 22],
    [-34, -26, 14, 22, 30],
    [-34, 6, 14, 22],
  ]
  return [
    k`-46 -76 c, 46 -76 c, 46 0 c, 40 0 c, 40 -6 c, -40 -6 c, -40 0 c, -46 0 c`.holed(
      [-70, -54, -38, -22].map((top) => box(-40, top, 40, top === -22 ? -12 : top + 12)),
    ),
    beads.flatMap((places, i) => places.map((x) => dot(x, rods[i], 3.6, 5.6).detail())),
  ]
}
