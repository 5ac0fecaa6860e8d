// Tools with a cable or a motor.
import { arc, behind, box, dot, fused, k, row, spot, stroke } from '../../../drawing'
import { symmetric } from '../../../kits/workshop'

/**
 * Five loose pieces, not one fused outline, so only their coordinates hold them apart. The body
 * ends at x -24 and the next piece starts at -28, the one after that starts 3 further on from -40,
 * and the grip ends at y -22 with the block below it starting at -18.6. Move an edge and its
 * neighbour has to move too.
 */
export const powerDrill = () => [
  k`-24 -82 c, -16 -88, 36 -88, 44 -82 c, 48 -72, 46 -62, 40 -56 c, 32 -54 c, 34 -40, 38 -22 c, 14 -22 c,
    12 -40, 8 -50 c, -24 -56 c`.holed(
    row(3, 7, stroke(2.8, k`24 -78, 24 -66`, 'butt')),
    stroke(2.8, k`-16 -70, 12 -70`, 'butt'),
  ),
  k`4 -44 c, 8.6 -32 c, 3 -32 c, -2 -47 c`,
  k`6 -18.6 c, 44 -18.6 c, 46 -2 c, 4 -2 c`.holed(stroke(2.8, k`14 -10, 36 -10`, 'butt')),
  k`-28 -80 c, -28 -58 c, -40 -62 c, -40 -76 c`,
  k`-43 -72 c, -43 -66 c, -66 -67.4 c, -70 -69 c, -66 -70.6 c`,
]

export const chainsaw = () => {
  // The roots sit at y -32, 2 inside the bar's edge at -34, so that fusing leaves no seam.
  const teeth = row(6, 11, k`-86 -32 c, -77 -32 c, -79 -39 c, -83 -39 c`)
  // The bar spans y -34 to -10, so -22 is its midline. Flipping there puts the second row's roots
  // at -12, again 2 inside the edge.
  const bar = fused(
    k`-14 -34 c, -86 -34 c, -96 -31, -100 -22, -96 -13, -86 -10 c, -14 -10 c`,
    teeth,
    teeth.map((tooth) => tooth.flipped(-22)),
  ).holed(stroke(4, k`-84 -22, -30 -22`))
  const body = fused(
    k`-10 -44 c, 34 -50 c, 46 -46, 50 -36, 50 0 c, -4 0 c, -10 -6 c`,
    stroke(7, k`0 -42, 0 -62, 6 -68, 30 -68, 38 -62, 40 -46`, 'butt'),
    stroke(8, k`46 -40, 66 -40, 76 -34, 78 -20, 74 -8, 62 -4, 46 -4`, 'butt'),
  ).holed(dot(12, -23, 7), row(2, 9, stroke(3.8, k`29 -34, 29 -12`, 'butt')))
  // Nothing is cut here: the bar stops at x -14 and the body begins at -10, which leaves the gap.
  return [body, bar]
}

export const circularSaw = () => {
  const [x, y] = [12, -42]
  // Each tooth takes 20 degrees, and 18 of them close the circle. The edge climbs from radius 31.6
  // to 36 within 4 degrees, then falls back over the next 16, which gives the teeth their slant.
  // The corner flag keeps both points sharp.
  const teeth = Array.from({ length: 18 }, (_, i) => [
    { ...spot(31.6, 20 * i - 4, x, y), corner: true as const },
    { ...spot(36, 20 * i, x, y), corner: true as const },
  ]).flat()
  const slots = [45, 135, 225, 315].map((degrees) =>
    stroke(2.6, [spot(16, degrees, x, y), spot(24, degrees, x, y)], 'butt'),
  )
  // The guard is 9 wide on radius 40.6, so its inner edge lies at 36.1, just outside the tooth
  // tips at 36.
  const body = fused(
    stroke(9, arc(40.6, 168, 372, 16, x, y), 'butt'),
    stroke(9.4, k`-8 -76, -26 -88, -46 -88, -60 -76, -61 -60, -50 -48`),
    box(-56, -54, -20, -14, 5),
    stroke(6, k`-62 -14, 64 -14`, 'butt'),
  ).holed(stroke(2.6, k`-51 -24, -44 -40`, 'butt'), stroke(2.6, k`-43 -22, -36 -38`, 'butt'))
  // A plain disc of radius 36.4 stands in for the blade when the body is cut, so the gap follows a
  // smooth circle and not the teeth.
  return [behind(body, [dot(x, y, 36.4)]), k`${teeth}`.holed(dot(x, y, 4.6), slots)]
}

/** From below: the disc under its guard, and the side handle. */
export const angleGrinder = () => {
  const [x, y] = [30, -38]
  // The guard's inner edge is at 37 - 4 = 33, which is the disc's radius of 30 plus the gap of 3
  // used below.
  const machine = fused(
    k`-70 -42 c, -70 -34 c, -68 -27, -62 -24 c, -8 -24 c, 30 -28 c, 30 -48 c, -8 -52 c, -62 -52 c, -68 -49`,
    stroke(5, k`-68 -38, -78 -38, -86 -33`, 'butt', 'round'),
    stroke(11, k`22 -66, 15 -100`, 'butt', 'round'),
    stroke(8, arc(37, 100, 290, 12, x, y), 'butt'),
  ).holed(row(3, 8, stroke(3, k`-60 -44, -60 -32`, 'butt')), stroke(4, k`-32 -38, -18 -38`))
  const disc = dot(x, y, 30)
  // The hub of radius 9 sits in a hole of radius 12, so the ring between them matches the gap of 3
  // around the disc.
  return [
    behind(machine, [disc], { gap: 3 }),
    disc.holed(dot(x, y, 12)),
    dot(x, y, 9)
      .holed(dot(x, y, 3))
      .detail(),
  ]
}

export const jigsaw = () =>
  k`-41 -40 c, 17 -40 c, 17 0 c, 21 0 c, 24 -6 c, 24 -40 c, 41 -40 c, 43 -43, 41 -46 c, 31 -46 c, 32.6 -56,
    32.6 -66, 29.4 -74 c, 30 -88, 28 -98, 19 -101 c, -26 -101 c, -36 -96, -39.4 -80, -41.6 -54, -37 -46 c,
    -41 -46 c, -43 -43`.holed(
    k`-31 -86, -24 -92.4, 14 -92.4, 21 -86, 14 -80.4, -24 -80.4`,
    stroke(2.8, k`-30 -51, -22 -71`, 'butt'),
    stroke(2.8, k`-19 -51, -11 -71`, 'butt'),
    stroke(2.8, k`2 -60, 22 -60`, 'butt'),
  )

/**
 * Only the upper half of the iron is written out, and symmetric supplies the rest. The turn comes
 * last, so the grooves can be given for an iron lying level.
 */
export const solderingIron = () =>
  fused(
    symmetric(
      k`-62 -3.4 c, -53 -3.4 c, -53 -4.8 c, -50 -7.2 c, -28 -8.6, -4 -7.6 c, -3 -10.6 c, 1 -10.6 c, 2 -3.4 c,
        33 -3.4 c, 45 -0.9 c`,
    ),
    stroke(4.4, k`-60 0, -72 4, -82 13, -86 26`, 'butt'),
  )
    .holed([-40, -31, -22].map((x) => stroke(2.6, k`${x} -3.6, ${x} 3.6`, 'butt')))
    .turned(-36)
