// Boats and ships.
import { both, box, dot, each, fused, k, layered, type Piece, row, stroke, windows } from '../../../drawing'
import { leftward } from '../../../kits/vehicles'

/** The sea under a boat: soft waves of even height. */
const sea = (from: number, to: number, y = 2) => {
  // Rounding whole waves and then doubling gives an even count, so both ends of the sea are at the
  // same height. A span of 120 gives 10 half waves of 12, and one of 88 gives 8 of 11. Below a
  // span of 12 the count is 0, and the division on the next line fails to give a usable step.
  const halfWaves = 2 * Math.round((to - from) / 24)
  const step = (to - from) / halfWaves
  // Points alternate between y + 3 and y, and begin and end on y + 3. One point more than the
  // number of half waves is needed to reach the far end.
  return stroke(
    5,
    Array.from({ length: halfWaves + 1 }, (_, i) => ({ x: from + i * step, y: y + (i % 2 ? 0 : 3) })),
  )
}

export const sailboat = () => [
  k`-2 -108 c, -6 -108 c, -12 -80, -26 -50, -44 -30 c, -2 -30 c`,
  k`5 -100 c, 9 -100 c, 23 -78, 36 -54, 42 -30 c, 22 -34, 12 -33, 5 -30 c`,
  k`-50 -24 c, 54 -24 c, 48 -12, 38 -4 c, -36 -4 c, -44 -10`.holed(stroke(2.8, k`-38 -16, 38 -16`, 'butt')),
]

/**
 * Each deck starts 3 above the one under it: -27 over the hull's -24, and -45 over -42.
 */
export const yacht = () => [
  k`-60 -24 c, 8 -24 c, 40 -27, 68 -33 c, 60 -18, 46 -6 c, -54 -6 c, -60 -12`.holed(
    stroke(2.8, k`-52 -15, 44 -16`, 'butt'),
  ),
  k`-46 -27 c, -42 -42 c, 2 -42 c, 22 -30, 28 -28.6 c, 10 -27 c`.holed(
    k`-36 -38 c, 0 -38 c, 10 -32 c, -36 -32 c`,
  ),
  k`-36 -45 c, -32 -54 c, -10 -54 c, -2 -45 c`,
  stroke(3.4, k`-24 -53, -28 -66`, 'butt'),
  sea(-62, 58),
]

/**
 * The sea stops at 28 because the keel leaves the water at x 26, and the bow rises beyond it to
 * 64.
 */
export const speedboat = () => [
  k`-60 -24 c, -22 -25 c, -16 -22 c, -2 -22 c, 4 -27 c, 34 -32, 64 -40 c, 56 -22, 40 -10, 26 -5 c, -56 -5 c, -61 -14`.holed(
    stroke(2.8, k`-52 -14, 20 -15, 46 -22`, 'butt'),
  ),
  k`6 -30 c, -6 -42 c, -1 -43 c, 22 -33 c`,
  k`-56 -27 c, -54 -37 c, -44 -37 c, -42 -27 c`,
  sea(-60, 28),
]

/**
 * The lower edge of the decks slopes from -29.4 to -32 to follow the rising hull and keep about 3
 * open. Rows of 5, 7 and 8 windows share a pitch of 12 but start further left on each lower deck,
 * as the steps of the outline do. The top row ends at 23, just inside the roof's corner at 24.
 */
export const cruiseShip = () => [
  k`-66 -26 c, 76 -30 c, 68 -16, 58 -4 c, -58 -4 c, -66 -14`.holed(row(9, 12, dot(-48, -16, 2.4))),
  k`-60 -29.4 c, -60 -40 c, -52 -40 c, -52 -50 c, -40 -50 c, -40 -60 c, 24 -60 c, 34 -50 c, 44 -40 c, 54 -32 c`.holed(
    row(5, 12, box(-33, -56, -25, -52)),
    row(7, 12, box(-45, -46.6, -37, -42)),
    row(8, 12, box(-53, -38, -45, -34.4)),
  ),
  k`-22 -63 c, -19 -78 c, -7 -78 c, -6 -63 c`,
  k`4 -63 c, 7 -75 c, 17 -75 c, 18 -63 c`,
  sea(-66, 62),
]

/**
 * Containers are 16 by 11 at steps of 19 and 14, which leaves 3 on each side. Three tiers hold 4,
 * 3 and 2, stacked from the x nearest the deckhouse, so each one rests over another. The lowest
 * tier ends at -26, 3 above the deck.
 */
export const cargoShip = () =>
  leftward(
    k`-66 -28 c, -34 -28 c, -32 -23 c, 48 -23 c, 52 -30 c, 72 -32 c, 64 -14, 56 -4 c, -60 -4 c, -66 -12`.holed(
      stroke(2.8, k`-54 -14, 50 -14`, 'butt'),
    ),
    k`-62 -31 c, -62 -62 c, -40 -62 c, -40 -31 c`.holed(box(-58, -57.6, -44, -51), box(-58, -46, -44, -40)),
    k`-56 -65 c, -54 -76 c, -46 -76 c, -46 -65 c`,
    each([-28, -9, 10, 29], (x) => box(x, -37, x + 16, -26)),
    each([-28, -9, 10], (x) => box(x, -51, x + 16, -40)),
    each([-28, -9], (x) => box(x, -65, x + 16, -54)),
    sea(-64, 60),
  )

/**
 * The foot of the deckhouse bends up from -26 to -29 towards the bow, since the hull rises there.
 * The funnel stands 3 above the low part of the roof and 4 from the taller part.
 */
export const tugboat = () => [
  k`-56 -22 c, -20 -23, 24 -26, 58 -38 c, 54 -20, 42 -4 c, -46 -4 c, -54 -12`.holed(
    stroke(3, k`-46 -14, 10 -15, 44 -22`, 'butt'),
  ),
  k`-34 -26 c, -34 -46 c, -14 -46 c, -14 -62 c, 22 -62 c, 26 -46 c, 26 -29 c, 0 -26.6`.holed(
    box(-9, -57.6, 3, -47, 1),
    k`7 -57.6 c, 18.6 -57.6 c, 21 -47 c, 7 -47 c`,
    dot(-24, -36, 3.4),
    dot(-4, -36, 3.4),
    dot(14, -36, 3.4),
  ),
  k`-31 -49 c, -30 -72 c, -19 -72 c, -18 -49 c`.holed(stroke(2.8, k`-27 -64, -22 -64`, 'butt')),
  sea(-56, 48),
]

/**
 * Mast, boom and stay are fused into one closed triangle, with boom and stay meeting near (-56,
 * -65). The line that hangs from that point is a separate stroke.
 */
export const fishingBoat = () => [
  k`-58 -24 c, 14 -24 c, 36 -28, 60 -38 c, 54 -18, 42 -4 c, -46 -4 c, -54 -10`.holed(
    stroke(3, k`-46 -14, 16 -15, 44 -22`, 'butt'),
  ),
  k`-4 -27 c, -4 -52 c, -8 -52 c, -8 -57 c, 30 -57 c, 30 -52 c, 26 -52 c, 26 -30 c`.holed(
    box(2, -48, 20, -36, 1.4),
  ),
  fused(
    stroke(4, k`-28 -27, -28 -84`, 'butt'),
    stroke(3.8, k`-28 -42, -56 -66`, 'butt'),
    stroke(3.4, k`-29 -80, -56 -65`, 'butt'),
  ),
  stroke(3, k`-56 -64, -58 -40`, 'butt'),
  sea(-58, 48),
]

/**
 * The paddle's shaft ends at 40 and its blades begin at 36, so they overlap and fuse; it is tilted
 * only after that. It is the lower layer, and the torso lies over it. The head's lowest point is
 * -60, which leaves 3 above the shoulders at -57.
 */
export const kayak = () => [
  layered([
    fused(stroke(4.4, k`-40 0, 40 0`), both(k`66 -2, 58 -7, 44 -6, 36 0, 44 6, 58 7, 66 2`)).at(0, -42, 12),
    k`-14 -26 c, -13 -48, -7 -57, 0 -57, 7 -57, 13 -48, 14 -26 c`,
  ]),
  k`-68 -24 c, -40 -19, -18 -22.6, 18 -22.6, 40 -19, 68 -24 c, 54 -8, 30 -2, -30 -2, -54 -8`.holed(
    stroke(2.8, k`-36 -11, 36 -11`, 'butt'),
  ),
  dot(0, -68, 8),
]

/**
 * Three layers from back to front: both shafts, both blades, then the hull. Each group is passed
 * as one list and so counts as one layer. The right oar is the left one mirrored and moved by 2,
 * so an edit to one needs the matching edit to the other.
 */
export const rowboat = () => [
  layered([
    [stroke(3.6, k`-10 -40, -50 -4`), stroke(3.6, k`12 -40, 52 -4`)],
    [k`-50 -6 c, -56 -4, -64 5, -60 8, -54 6, -46 -2 c`, k`52 -6 c, 58 -4, 66 5, 62 8, 56 6, 48 -2 c`],
    k`-60 -36 c, -30 -28, 30 -28, 60 -36 c, 56 -18, 40 -6 c, -40 -6 c, -56 -18`.holed(
      stroke(3, k`-46 -22, 0 -18.6, 46 -22`, 'butt'),
    ),
  ]),
]

/**
 * Hull, tower, periscope and tail are drawn with overlaps, such as the periscope's foot at -60 in
 * a tower that reaches -62. The portholes, 22 apart, and the groove are cut from the finished
 * shape.
 */
export const submarine = () =>
  leftward(
    fused(
      k`-64 -28, -44 -38, -20 -44, 30 -44, 52 -38, 62 -27, 52 -14, 30 -8, -20 -8, -44 -15, -64 -24`,
      k`-14 -42 c, -10 -62 c, 18 -62 c, 24 -42 c`,
      stroke(4.4, k`4 -60, 4 -79, 7 -82, 16 -82`, 'butt'),
      k`-52 -36 c, -66 -46 c, -72 -46 c, -72 -6 c, -66 -6 c, -52 -18 c`,
    ).holed(dot(-14, -27, 5), dot(8, -27, 5), dot(30, -27, 5), stroke(2.8, k`-2 -53, 12 -53`, 'butt')),
  )

export const jetSki = () => [
  k`-56 -22 c, -40 -27, -12 -26, 4 -26 c, 12 -40, 22 -42 c, 36 -36, 58 -24 c, 50 -10, 30 -5 c, -48 -5 c, -57 -12`.holed(
    stroke(2.8, k`-46 -15, 6 -15, 44 -20`, 'butt'),
  ),
  k`-46 -29 c, -44 -37, -30 -39, -18 -36, -2 -35 c, 2 -29 c`,
  stroke(4.6, k`20 -40, 10 -54, 0 -56`),
  sea(-58, 36),
]

/**
 * Each row is centred on x 0, so its start is minus half of its full width. For seven windows 10
 * wide at a pitch of 14 that is (84 + 10) / 2 = 47. A new count or pitch needs a new start. The
 * decks and the funnel are 3 apart.
 */
export const ferry = () => [
  k`-66 -26 c, 66 -26 c, 58 -4 c, -58 -4 c`.holed(
    stroke(2.8, k`-54 -18, 54 -18`, 'butt'),
    row(8, 13, dot(-45.5, -10.6, 2.2)),
  ),
  k`-54 -29 c, -52 -48 c, 52 -48 c, 54 -29 c`.holed(row(7, 14, box(-47, -43.6, -37, -34, 1))),
  k`-30 -51 c, -28 -62 c, 28 -62 c, 30 -51 c`.holed(row(4, 13, box(-24, -59, -15, -54))),
  k`-7 -65 c, -6 -78 c, 6 -78 c, 7 -65 c`,
  sea(-62, 62),
]

/**
 * Each mast is fused with its own sails, which holds the two mainsails together across the 4
 * between them. The round emblem is cut after that fusing, because the mast runs through it at x
 * -8 and would otherwise cross the hole.
 */
export const pirateShip = () => [
  k`-56 -44 c, -34 -44 c, -30 -32 c, 20 -32 c, 26 -40 c, 44 -44 c, 66 -56 c, 68 -52 c, 50 -36 c, 44 -18, 30 -6 c, -40 -6 c, -52 -18,
    -54 -32`.holed(
    each([-34, -16, 2, 20], (x) => box(x - 3, -25, x + 3, -19)),
    stroke(2.8, k`-40 -13.4, 28 -13.4`, 'butt'),
  ),
  fused(
    stroke(4, k`-8 -30, -8 -118`, 'butt'),
    k`-28 -62 c, 12 -62 c, 18 -50, 14 -38 c, -24 -38 c, -22 -50`,
    k`-26 -94 c, 10 -94 c, 15 -80, 11 -66 c, -24 -66 c, -20 -80`,
  ).holed(dot(-5, -80, 7.4)),
  k`-8 -117 c, 2 -120, 8 -113, 18 -116 c, 18 -104 c, 8 -101, 2 -108, -8 -105 c`,
  fused(stroke(3.6, k`32 -39, 32 -94`, 'butt'), k`20 -84 c, 44 -84 c, 48 -72, 45 -56 c, 22 -56 c, 24 -70`),
  fused(
    stroke(3.6, k`-44 -42, -44 -90`, 'butt'),
    k`-56 -82 c, -34 -82 c, -31 -70, -34 -58 c, -55 -58 c, -52 -70`,
  ),
  sea(-58, 46),
]

/**
 * The fan is a hole of radius 8.6 with a separate blade inside it. Both are centred on (-36.6,
 * -50), and the blade reaches 6 each way, so it stays clear of the rim. Move the two together.
 */
export const hovercraft = () => [
  k`-58 -15 c, 56 -15 c, 61 -10, 58 -4, 52 -0.6, -52 -0.6, -60 -4, -61 -10`,
  k`-56 -18 c, 52 -18 c, 58.4 -22, 57 -31, 48 -38, 40 -40.4 c, 38 -40.4 c, 33 -52 c, 12 -52 c, 8 -40.4 c, -21 -40.4 c, -21 -59 c, -25 -63 c,
    -48 -63 c, -52 -59 c, -52 -40.4 c, -58 -34, -59 -25`.holed(
    k`14 -48.6 c, 30.6 -48.6 c, 33 -42 c, 11.8 -42 c`,
    row(4, 14, box(-16, -35.4, -6, -25, 1.4)),
    dot(-36.6, -50, 8.6),
  ),
  stroke(3.6, k`-36.6 -56, -36.6 -44`),
]

export const sternwheeler = () => {
  // The curve starts half a width below the top, which suits a round arch. From -35 to -27 with
  // its top at -27, the sides end at -23 and the crown is at x -31. The sill must lie below that
  // level.
  const arched = (x0: number, x1: number, sill: number, top: number) =>
    k`${x0} ${sill} c, ${x0} ${top + (x1 - x0) / 2}, ${(x0 + x1) / 2} ${top}, ${x1} ${top + (x1 - x0) / 2}, ${x1} ${sill} c`
  const hub = dot(-55, -18, 3.4)
  // Six spokes at steps of 60 degrees, the first at 15. Their length of 10.6 goes past the inner
  // circle of 9 into the rim, so no sliver of opening is left at their ends.
  const spokes = Array.from({ length: 6 }, (_, i) =>
    stroke(3, k`0 0, 10.6 0`, 'butt').at(-55, -18, 15 + 60 * i),
  )
  // The wheel's disc of 12.4 leaves a rim of 3.4 round the openings, which lie between hub and
  // spokes. Its edge at -42.6 keeps 2.6 from the hull at -40.
  return [
    k`-38 -4 c, 48 -4, 62 -15 c, 46 -15 c, 46 -30 c, 34 -30 c, 34 -44 c, 31 -44 c, 31 -66 c, 33.6 -72 c, 23.4 -72 c, 26 -66 c, 26 -44 c,
      16 -44 c, 16 -54 c, 2 -54 c, 2 -44 c, -32 -44 c, -32 -30 c, -40 -30 c, -40 -6 c`.holed(
      row(6, 12.6, arched(-35, -27, -18.4, -27)),
      row(5, 11, arched(-28, -21, -33, -40.8)),
      box(5.4, -51, 12.6, -46.4),
    ),
    dot(-55, -18, 12.4)
      .holed(windows(dot(-55, -18, 9), [hub, ...spokes], 10))
      .detail(),
  ]
}

const hullOfNarrowboat = k`-56 -2 c, 44 -2 c, 54 -5, 61 -14 c, 46 -14 c, 41 -25 c, 35 -26.6 c, 33 -26.6 c, 33 -35 c, 35 -36 c, 35 -39.4 c, 27 -39.4 c,
  27 -36 c, 29 -35 c, 29 -26.6 c, -46.4 -26.6 c, -46.4 -14 c, -57 -14 c, -59 -6`

/**
 * The tiller is fused to the hull first, and then six portholes are cut at a pitch of 12, from -36
 * to 24.
 */
export const narrowboat = () =>
  fused(hullOfNarrowboat, stroke(3.2, k`-55 -11, -60 -27, -53 -29.6`, 'butt', 'round')).holed(
    row(6, 12, dot(-36, -20.4, 2.6)),
  )

export const gondola = () =>
  fused(
    k`-61 -33 c, -55 -21, -40 -12, -10 -11 c, -9 -22 c, -6 -22 c, -4 -16.4 c, 11 -16.4 c, 12 -11 c, 36 -13, 50 -22, 53 -34, 53 -44 c,
      57 -47, 62.6 -45, 62.6 -41 c, 57.4 -41 c, 57.4 -36.8 c, 62 -36.8 c, 62 -33 c, 57.2 -33 c, 57 -28.6 c, 61.6 -28.6 c, 61.6 -25 c,
      56.4 -25 c, 48 -10, 30 -3, 0 -1.6, -30 -3, -52 -11, -66 -28 c`,
    stroke((share) => (share < 0.7 ? 3.4 : 3.4 + 8 * (share - 0.7)), k`-18 -44, -52 0`),
  )

/** A battened sail in panels, its straight edge at the mast. */
const junkSail = (mast: number, top: number, foot: number, width: number, panels: number): Piece[] => {
  // The sail is 0.72 of its width at top and foot and swells to the full width halfway down. With
  // a width of 34 that is about 24.5 at the ends and 34 in the middle.
  const reach = (y: number) => width * (0.72 + 0.28 * Math.sin((Math.PI * (y - top)) / (foot - top)))
  // The free edge lies to the left of the mast and is raised by 0.3 of the reach, so the battens
  // slope upwards away from it.
  const edge = (y: number) => ({ x: mast - reach(y), y: y - 0.3 * reach(y) })
  return Array.from({ length: panels }, (_, i) => {
    // Only inner edges give up 1.3, which leaves 2.6 between panels and keeps the sail's full
    // height. Four panels from -84 to -21 are 15.75 each: the first ends at -69.55 and the second
    // starts at -66.95. A panel must be taller than 2.6.
    const from = top + ((foot - top) * i) / panels + (i > 0 ? 1.3 : 0)
    const to = top + ((foot - top) * (i + 1)) / panels - (i < panels - 1 ? 1.3 : 0)
    // Taken from the bottom upwards, because the outline has just come down the mast and has to
    // return along the free edge.
    const [low, middle, high] = [edge(to), edge((from + to) / 2), edge(from)]
    return k`${mast} ${from} c, ${mast} ${to} c, ${low.x} ${low.y} c, ${middle.x} ${middle.y}, ${high.x} ${high.y} c`
  })
}

/**
 * Panel counts of 4, 3 and 2 go with sail heights of 63, 45 and 25, so the panels come out at
 * similar heights of 15.75, 15 and 12.5. The third sail ends higher, at -37, to clear the stern,
 * which rises to -33.
 */
export const junk = () => [
  k`-50 -6 c, -20 -2, 10 -2, 30 -3.4, 48 -8, 60 -17 c, 40 -15, 20 -14.6, -10 -16, -42 -22 c, -46 -31 c, -60 -33 c, -58 -18`.holed(
    stroke(2.8, k`-44 -13, 0 -8.4, 34 -9.4`, 'butt'),
  ),
  junkSail(10, -84, -21, 34, 4),
  junkSail(46, -66, -21, 24, 3),
  junkSail(-34, -62, -37, 18, 2),
]
