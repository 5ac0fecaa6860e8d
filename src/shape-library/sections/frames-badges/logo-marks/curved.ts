// Marks of flowing lines: water, leaves, flames, light. Each is some 90 wide or high, about the origin.
import {
  arc,
  around,
  behind,
  both,
  box,
  dot,
  fused,
  half,
  k,
  type Piece,
  placed,
  slot,
  smoothed,
  spot,
  strip,
  stroke,
  taper,
} from '../../../drawing'

/**
 * Points on a sine wave, a fixed step apart, where the turn is the number of degrees from one
 * point to the next.
 */
const rippled = (from: number, step: number, swing: number, turn: number, count: number): Piece =>
  k`${Array.from({ length: count }, (_, i) => ({
    x: from + step * i,
    y: swing * Math.sin((turn * i * Math.PI) / 180),
  }))}`

/**
 * Thirteen points, 7 apart, run from -42 to 42, and twelve turns of 30 degrees make exactly one
 * wave.
 */
export const waveTrio = () => placed(stroke(7.4, rippled(-42, 7, 7, 30, 13)), k`0 -20, 0 0, 0 20`)

export const waveCurl =
  () => k`-46 13 c, -26 11, -10 4, -3 -8, -5 -19, -12 -24, -20 -19, -25 -5 c, -33 -10, -36 -21,
  -30 -33, -16 -40, 2 -38, 20 -26, 34 -8, 42 6, 46 16 c, 46 22 c, -46 22 c`

export const leafCurl = () => {
  // The vein is cut after leaf and stem are fused, and the final move tilts all of it together.
  const leaf = k`0 0 c, -12 -11, -17 -28, -12 -46, 8 -66 c, 17 -48, 17 -29, 11 -12`
  return fused(leaf, stroke(taper(5.4, 4), k`0 -4, -2 14, -10 22, -20 20, -22 12`, 'butt', 'round'))
    .holed(slot(k`1 -8, 2 -32, 6 -50`))
    .at(6, 10, 20)
}

export const sprout = () => [
  fused(
    stroke(5.6, k`0 24, 0 -6`, 'butt'),
    k`0 -4 c, -14 -2, -28 -10, -38 -30 c, -20 -34, -4 -24`,
    k`0 -6 c, 4 -26, 18 -38, 36 -40 c, 34 -20, 18 -6`,
  ).holed(slot(k`-6 -10, -26 -26`, 2.4), slot(k`11 -14, 25 -27`, 2.4)),
  k`-34 42 c, -20 32, 0 28, 20 32, 34 42 c`,
]

export const flame = () =>
  k`0 44, -18 40, -29 26, -30 8, -22 -10, -9 -26, -2 -48 c, 5 -41, 8 -31, 8 -20 c, 14 -26, 16 -40 c, 26 -24, 30 -4,
    29 18, 18 38`.holed(k`0 34, -9 30, -12.6 20, -9 7, 0 -10 c, 8 4, 12.4 17, 10 29`)

export const flameTrio = () =>
  k`0 44, -20 40, -33 26, -36 6, -32 -12, -40 -40 c, -24 -32, -16 -22, -14 -12 c, -7 -22, -7 -38, -2 -54 c, 9 -40, 13 -26,
    12 -12 c, 20 -18, 22 -30, 38 -40 c, 31 -14, 36 4, 33 26, 20 40`.holed(
    k`0 36, -8 32, -10 22, -6 8, 2 -8 c, 8 6, 10 20, 8 31`,
  )

/**
 * Right side only, with both ends on the axis. Two marks below are built from it, so a change here
 * alters both.
 */
const DROP = half`0 -48 c, 9 -32, 20 -14, 28 8, 25 28, 14 41, 0 46`

/**
 * The wave is not drawn, only cut out of the drop. It runs from -36 to 36, wider than the drop's
 * 28 on either side, so it parts the drop completely.
 */
export const dropWave = () =>
  behind(DROP, [stroke(3, rippled(-36, 9, 5, 60, 9).at(0, 8), 'butt')], { gap: 0.2 })

/**
 * The window is the drop at 0.8 of its size, lowered by 3. It spans -35.4 to 39.8, so the wall is
 * 12.6 at the tip and 6.2 at the foot.
 */
export const leafDrop = () => [
  DROP.holed(DROP.at(0, 3, 0, 0.8)),
  k`0 30 c, -9 20, -12 4, -8 -14, 0 -28 c, 8 -14, 12 4, 9 20`.holed(slot(k`0 22, 0 -14`, 2.4)),
]

export const swirlBloom = () => {
  const petals = around(6, k`0 -6, -9 -14, -15 -27, -12 -40, 0 -46, 13 -42, 20 -30, 17 -16, 8 -8`, {
    first: 0,
  })
  // Radii alternate between 12.6 and 10.6, so 24 nodes make twelve small bumps.
  const centre = k`${Array.from({ length: 24 }, (_, i) => spot(i % 2 ? 12.6 : 10.6, 15 * i))}`
  // Each petal goes behind the next and the last behind the first, which no simple stacking order
  // could give. The cutting petals are the uncut ones, so the result does not depend on the order.
  return [
    centre.holed(dot(0, 0, 4)),
    ...petals.flatMap((petal, i) => behind(petal, [petals[(i + 1) % 6], centre], { gap: 2.6 })),
  ]
}

/**
 * Thirty steps of 24 degrees make two turns, from the top inwards, while the radius falls from 42
 * to 7.5. One turn brings the line in by 17.25, which leaves room beside a stroke of at most 9.
 */
export const spiral = () => [
  stroke(taper(9, 6), k`${Array.from({ length: 31 }, (_, i) => spot(42 - 1.15 * i, 24 * i - 90))}`),
  dot(-0.5, 4.2, 5).detail(),
]

export const bloom5 = () =>
  around(5, k`10 0 c, 22 -9, 34 -12, 48 0 c, 34 12, 22 9`).map((petal) => petal.at(0, 2))

export const ribbonLoop = () => {
  // The strand passes through the origin, where it crosses its mirror image.
  const strand = k`5 -44, -5 -44, -14 -38.6, -17 -28, -12 -14, 0 0, 18 14, 40 30`
  const over = stroke(9, strand, 'butt')
  const under = stroke(9, strand.mirrored(), 'butt')
  // Only the short stretch around the crossing cuts the lower strand. The whole upper strand would
  // also cut it at the top, where the two have to join. The cut must leave exactly two parts, with
  // the loop first.
  const [loop, foot] = behind(under, [stroke(9, k`-12 -14, 0 0, 18 14`, 'butt')], { gap: 2.6 })
  return [fused(loop, over), foot]
}

export const jigsaw = () => {
  // A knob that points to the right. It starts at -6, behind the edge it is set on, so that fusing
  // leaves no seam.
  const tab = k`-6 -6 c, 3 -5.4, 4.6 -9, 11 -11, 17 -7, 18.4 0.4, 17 8, 11 12, 4.6 9.8, 3 6.2, -6 7 c`.scaled(
    0.86,
  )
  const side = box(-52, -25, -2, 25)
  // The same knob serves as tab and as socket: added at the right and upper edges, and cut out at
  // the lower edge, where it points up into the piece.
  const left = behind(fused(side, tab.at(-2, 0), tab.at(-27, -25, -90)), [tab.at(-27, 25, -90)], { gap: 0.2 })
  const right = fused(side.at(54, 0), tab.at(29, 25, 90))
  // The right piece gives way to the left one, tab included, so its socket fits however the tab is
  // shaped. The extra knob cuts a second socket into its upper edge.
  return [...left, ...behind(right, [...left, tab.at(34, -25, 90, 0.9)], { gap: 2.2 })]
}

export const sunFlame = () => [
  k`${Array.from({ length: 16 }, (_, i) => spot(i % 2 ? 17 : 18.6, 22.5 * i))}`.holed(dot(0, 0, 8)),
  ...around(8, k`0 -6.2 c, 9 -7, 18 -3, 25 5 c, 16 4.4, 8 7.6, 0 6.2 c`, { radius: 26 }),
]

/** A road winds up to the snow on its summit. */
export const peakPath = () => {
  const peak = k`-50 38 c, 0 -44 c, 50 38 c`
  // At this height the peak is about 16 wide on either side, so a line out to 30 cuts the summit
  // right off.
  const snow = strip(3, k`-30 -18, -11 -14, -4 -20, 4 -13, 11 -20, 30 -14`)
  // The road begins at 46, below the foot at 38, and ends at the snow line, so no sliver of
  // mountain closes either end.
  const road = stroke(taper(13, 3.2), k`-8 46, -4 34, 12 24, 13 14, -2 7, -5 -1, 0 -8, 0 -17`, 'butt')
  return behind(peak, [snow, road], { gap: 0.2 })
}

export const crescentDot = () => [
  k`30 -30 c, 14 -38, -8 -38, -26 -28, -38 -12, -40 4, -36 22, -22 36, -2 42, 20 38, 36 24 c, 10 26, -10 20, -22 2,
    -12 -18, 8 -28`.at(0, 0, 35),
  dot(12, 10.8, 10).detail(),
]

export const sunRise = () => [
  k`-22 0 c, ${arc(22, -157.5, -22.5, 6)}, 22 0 c`,
  ...[-160, -130, -105, -75, -50, -20].map((degrees) =>
    k`0 -3.4 c, 13 0 c, 0 3.4 c`.at(31, 0).turned(degrees),
  ),
  stroke(6, k`-44 9, -20 7, 0 6.4, 20 7, 44 9`),
  stroke(6, k`-30 20, 0 18.4, 30 20`),
]

/**
 * Eight nodes, a tip and a waist by turns, 45 degrees apart. The tips are marked as corners and
 * stay sharp while the line bends in between; a smaller waist makes the rays thinner.
 */
const sparkAt = (x: number, y: number, reach: number, waist: number): Piece =>
  k`${[0, 1, 2, 3].flatMap((i) => [
    { ...spot(reach, 90 * i - 90, x, y), corner: true as const },
    spot(waist, 90 * i - 45, x, y),
  ])}`

export const spark = () => sparkAt(0, 0, 46, 13)

export const sparkTrio = () => [sparkAt(-8, 6, 38, 11), sparkAt(28, -28, 16, 5.4), sparkAt(30, 26, 11, 4.2)]

export const feather = () =>
  k`-30 40 c, -26 27, -27 12, -20 -8, -8 -28, 8 -43, 24 -52 c, 28 -38, 26 -24, 16 -12 c, 22 -12, 21 0, 6 12 c,
    11 13, 3 24, -16 28, -26 41 c`.holed(slot(k`-20 26, -12 8, 0 -16, 14 -38`))

export const grain = () => {
  const kernel = k`-2.4 0 c, -5 -6, -4 -12, 0 -18 c, 4 -12, 5 -6, 2.4 0 c`
  // Four pairs, 15 apart, each kernel tilted by 46 degrees and then mirrored across the stem.
  const pairs = [16, 1, -14, -29].flatMap((y) => both(kernel.at(1.4, y, 46)))
  return smoothed(fused(stroke(4.4, k`0 46, 0 -40`, 'butt'), pairs, kernel.at(0, -37, 0, 1.2)), 1.3)
}

/**
 * The half starts at x = 2 and not on the axis, so the two leaves stay 4 apart.
 */
export const leafHeart = () =>
  both(
    k`2 42 c, 18 28, 34 10, 40 -12, 35 -30, 24 -38, 12 -36, 2 -28 c`.holed(slot(k`6 32, 22 6, 26 -18`, 2.4)),
  )

export const leafFan = () =>
  [-46, 0, 46].map((degrees) =>
    k`0 0 c, -7 -12, -10 -26, -7 -40, 0 -52 c, 7 -40, 10 -26, 7 -12`
      .holed(slot(k`0 -10, 0 -38`, 2.4))
      .at(degrees / 6, 30, degrees),
  )

export const peakSun = () => {
  const near = k`-46 30 c, -30 0, -14 -26, -6 -28, 4 -14, 22 30 c`
  // The far peak overlaps the near one on purpose; it is cut back behind it with a gap of 2.6.
  const far = k`-10 30 c, 4 0, 16 -22, 24 -24, 34 -10, 46 30 c`
  return [near, ...behind(far, [near], { gap: 2.6 }), dot(28, -40, 9).detail()]
}
