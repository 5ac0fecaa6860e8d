/*
 * Draws the motifs for New Year, from fireworks and drinks to clocks and party things, and exports
 * them as one section. Each drawing is a function without arguments that returns pieces, often in
 * nested lists, and it is handed to its entry uncalled, with an id, a title and search words.
 * Small helpers build the parts that repeat, such as rays, clock marks and glitter, mostly round
 * the origin, and the drawing then turns and moves them into place. y grows downward, so -90
 * degrees points up. The last entries don't draw anew but name an earlier design by its id.
 */
import { pointDistance } from '../../../shared/geometry/point'
import {
  around,
  badge,
  bent,
  blade,
  both,
  box,
  corner,
  design,
  disc,
  dot,
  fringe,
  fused,
  half,
  k,
  lineArt,
  type Node,
  ngon,
  type Piece,
  pane,
  rhomb,
  section,
  slot,
  spot,
  star,
  strip,
  stroke,
  taper,
} from '../../drawing'
import { burst, confetti, FLUTE, smallStar, sparkle, streamer } from '../../kits/festive'

/**
 * The ray bends as it goes out, because the extra angle grows with the square of t: 0.65 degrees
 * at 0.33, 2.7 at 0.67 and 6 at the tip. From 13 to 52 the second point lies at radius 25.9.
 */
const ray = (degrees: number, from: number, to: number, end: number) => {
  const way = [0, 0.33, 0.67, 1].map((t) => spot(from + (to - from) * t, degrees + 6 * t * t))
  return stroke(taper(2.7, end), way)
}

const fireworkBurst = () => [
  star(8, 7.5, 3.6, { first: -67.5 }),
  Array.from({ length: 12 }, (_, i) => {
    // Even rays are long and odd ones short. A short ray ends at radius 36, and its sparkle sits
    // at 45, turned 9 degrees to carry on the bend past the 6 degrees of the tip.
    const degrees = 30 * i - 90
    if (i % 2 === 0) return ray(degrees, 13, 52, 4.6)
    const { x, y } = spot(45, degrees + 9)
    return [ray(degrees, 15, 36, 3.8), sparkle(x, y, 5.2, degrees + 9)]
  }),
]

const peonyShell = () => {
  // One drop is drawn to the right and copied round the centre. The inner heads end at about 23 +
  // 3.2 = 26.2, just short of the outer drops, which start at 29; a larger inner head would close
  // that gap.
  const drop = (from: number, to: number, head: number) =>
    stroke(taper(2.7, head), [spot(from, 0), spot((from + to) / 2, 2), spot(to, 3)], 'point', 'round')
  return [
    sparkle(0, 0, 7.5, 0, 0.38),
    around(6, drop(11, 23, 6.4)),
    around(10, drop(29, 47, 8), { first: -72 }),
  ]
}

/**
 * Four trails are drawn on the right and mirrored, which makes eight. The ninth hangs straight
 * down on the axis and is its own mirror image, so it stands outside the mirrored list.
 */
const willowShell = () => [
  sparkle(0, 0, 6.5, 0, 0.38),
  [
    k`3.6 -11, 6 -24, 10 -36, 17 -40, 23 -37, 26.5 -29`,
    k`9 -7.5, 17 -16, 27 -23, 36 -20.5, 42 -12, 44.5 -2`,
    k`11.5 0, 22 -2.5, 36 -0.5, 46 6.5, 51 17`,
    k`8.5 8, 16 12.5, 26 19.5, 33 29, 36 39`,
  ].map((trail) => both(stroke(taper(4.4, 2.8), trail))),
  stroke(taper(3.8, 2.8), k`0 11.5, 0 18, 0 25`),
]

/**
 * The rocket is drawn upright and then turned by 34 degrees, which brings the middle of its tail
 * to about (17.5, -45.4). The trail ends at (12.6, -38), about 9 behind it on the same axis.
 * Changing the angle or the place of the rocket means moving that last node too.
 */
const rocketTrail = () => [
  half`0 -44 c, 2.6 -39, 4.6 -33, 5.8 -27 c, 5.8 -18, 5.8 -10 c, 13 2 c, 13 8 c, 5.8 3.6 c, 4 8 c, 0 8`
    .holed(dot(0, -20, 2.6))
    .at(22, -52, 34),
  stroke(taper(2.7, 6.3), k`-52 30, -38 18, -22 4, -6 -12, 6 -27, 12.6 -38`),
  sparkle(-30, -22, 6.5),
  sparkle(-6, 12, 5),
  sparkle(-48, 4, 4.4, 15),
]

const skylineFireworks = () => {
  // Only x and y of these nodes are used, each as the place of one window. A window reaches from
  // 0.4 left of and above its node to 3.4 right and 4.8 below, so that whole box has to fit inside
  // its tower.
  const windows = k`-56 -24, -43.5 -38, -43.5 -28, -19 -48, -19 -38, -19 -28, -6 -28, 7.5 -34, 33.5 -36, 33.5 -26, 48 -15`
  return [
    k`-60 0 c, -60 -30 c, -47 -30 c, -47 -44 c, -37 -44 c, -37 -26 c, -24 -26 c, -24 -56 c, -20.5 -56 c,
      -17.5 -73 c, -14.5 -56 c, -11 -56 c, -11 -36 c, 3 -36 c, 3 -42 c, 4.2 -46.5, 8 -50.6, 10 -51.3, 12 -50.6,
      15.8 -46.5, 17 -42 c, 17 -28 c, 29 -28 c, 29 -42 c, 41 -42 c, 41 -22 c, 60 -22 c, 60 0 c`.holed(
      [...windows].map(({ x, y }) => box(-0.4, -0.4, 3.4, 4.8).at(x, y)),
    ),
    burst(-32, -104, { rays: 8, from: 8, to: 21, widths: [2.7, 4.4] }),
    burst(30, -94, { rays: 8, from: 7.6, to: 16, widths: [2.6, 3.8], degrees: 22.5 }),
    sparkle(5, -78, 5.5),
  ]
}

/**
 * Both glasses are the same piece, leaned towards each other by 12 degrees. The second is turned
 * and not mirrored, so the bubbles keep their sides in each glass.
 */
const flutesToast = () => {
  const empty = k`-5 -61.4 c, 5 -61.4 c, 5.2 -55 c, -5.2 -55 c`
  const flute = FLUTE.holed(empty, dot(-1.6, -45, 1.5), dot(1.8, -36, 1.4))
  return [flute.at(-23.5, 0, 12), flute.at(23.5, 0, -12), sparkle(0, -76, 7)]
}

const bottlePop = () => {
  const label = half`0 -40, 6.4 -39.4 c, 7.6 -30, 6.6 -18.6 c, 0 -18`
  // A jet is drawn along the x axis from its foot, so x and y name where it starts and degrees
  // where it flies. The bottle's mouth ends up near (21.5, -63.5) after its turn of 32 degrees,
  // and the jets start round that point; they don't follow when the bottle is moved.
  const spray = (x: number, y: number, degrees: number, length: number, head: number) =>
    stroke(taper(2.6, head), k`0 0, ${length / 2} 0, ${length} 0`, 'point', 'round').at(x, y, degrees)
  return [
    half`0 -82, 3.9 -82 c, 4.5 -78 c, 4.5 -63, 6.6 -55, 10.2 -47, 11.4 -38, 11.5 -20, 11.5 -3 c, 10 0 c, 0 0`
      .holed(label)
      .at(-22, 6, 32),
    half`0 -9, 4.6 -8.6, 6.2 -6.4, 6.4 -4 c, 3.8 -3.4 c, 3.4 2.6 c, 0 2.6`.at(42, -100, 50),
    spray(26, -72, -60, 12, 5.6),
    spray(31, -64, -22, 13, 5.8),
    spray(22, -84, -98, 10, 5),
    sparkle(48, -76, 5.4),
  ]
}

/** Both hands of a clock at midnight. */
const hands = (length: number) =>
  half`0 ${-length} c, 1.5 ${-0.62 * length}, 3.5 ${-0.5 * length} c, 1.9 ${-0.3 * length} c, 3.4 -2.2, 3.6 0.8,
    2.1 3.3, 0 4`

/** The marks of 12, 3, 6 and 9 o'clock. */
const hourMarks = (inner: number, outer: number, width: number) => {
  // The box is the mark for 12 and serves only in its three turned copies. At the top a wedge
  // takes its place, pointing inward, with a base of 1.6 times the width: 4.8 for a width of 3.
  const mark = box(-width / 2, -outer, width / 2, -inner)
  return [
    k`${-0.8 * width} ${-outer} c, ${0.8 * width} ${-outer} c, 0 ${-inner} c`,
    ...[90, 180, 270].map((degrees) => mark.turned(degrees)),
  ]
}

/**
 * Clock parts are drawn round the origin, so that they can be turned about the centre of the dial,
 * and are shifted together at the end.
 */
const dial = (y: number, ...pieces: readonly Piece[]) => pieces.map((piece) => piece.at(0, y))

const alarmClock = () => {
  const foot = (degrees: number, lean: number) =>
    stroke(5.4, [spot(26, degrees), spot(42, degrees + lean)], 'round', 'butt')
  const bell = half`0 -13, 7 -11.8, 11.6 -7.4, 13.4 -2, 14 0 c, 0 0`.at(0, -37.5)
  const hammer = [stroke(3.2, k`0 -28, 0 -43`, 'butt'), disc(3.6, 10).at(0, -45)]
  // The round start of a foot reaches in to radius 26 - 2.7 = 23.3, past the edge of the hole at
  // 25.5. Cutting the hole after the fusing trims it flush.
  const body = fused(disc(32), foot(50, -6), foot(130, 6), hammer).holed(disc(25.5))
  // The radii have to stay in this order: hand to 17.5, marks from 19.6 to 23.2, hole at 25.5. The
  // bells stand at 37.5, clear of the case at 32, and are turned about the centre of the dial.
  return dial(-42, body, bell.turned(-42), bell.turned(42), hands(17.5), ...hourMarks(19.6, 23.2, 3))
}

const pocketWatch = () => {
  const crown = k`-6.5 -32 c, 6.5 -32 c, 6.5 -39 c, 3.2 -40.6 c, 0 -39.4 c, -3.2 -40.6 c, -6.5 -39 c`
  const chain = stroke(3.4, k`10 -52, 24 -54, 38 -46, 46 -30, 47 -12, 44 4`, 'round', 'butt')
  // The neck box overlaps both the case and the crown and so joins them. The ring's hole is cut
  // last, at the same centre as its disc; the chain stays a separate piece that ends in a bar.
  return dial(
    -34,
    fused(disc(28), box(-3.4, -33, 3.4, -25), crown, disc(8.6, 14).at(0, -46.5))
      .whole()
      .holed(disc(22), disc(4.6, 10).at(0, -46.5)),
    fused(chain, box(37.5, 3, 50.5, 6.6)),
    hands(14.5),
    ...hourMarks(16.4, 19.6, 2.8),
  )
}

/**
 * The glass is at most 18.6 wide on each side and the opening of the frame 21.4, so the two never
 * touch. The holes in the glass are its empty parts, and what stays solid is the sand. The lower
 * hole rises from -22 at the side to -30.5 on the axis, which leaves a heap.
 */
const hourglass = () => [
  half`0 -101, 30 -101 c, 33 -98.5, 33 -94.5, 30 -92 c, 26 -92 c, 26 -56 c, 28.6 -53.6, 28.6 -47.4, 26 -45 c, 26 -8 c,
    30 -8 c, 33 -5.5, 33 -1.5, 30 1 c, 0 1`.holed(box(-21.4, -92, 21.4, -8)),
  half`0 -89, 14.6 -89 c, 17.8 -82, 18.6 -72, 16 -62, 9 -54.4, 3 -50.6, 3 -49.4, 9 -45.6, 16 -38, 18.6 -28, 17.8 -18,
    14.6 -11 c, 0 -11`.holed(
    half`0 -86.2, 11.8 -86.2 c, 14.8 -80, 15.8 -72, 14.6 -67 c, 0 -67`,
    half`0 -41.6, 7 -40, 12.6 -35, 15.6 -28, 15.6 -22 c, 6 -27, 0 -30.5`,
  ),
]

/**
 * After its turn of 40 degrees the cone's mouth lies near (-9, 9). The streamers start just beyond
 * it, so they have to be moved with the cone.
 */
const partyPopper = () => [
  half`0 -48.6, 7 -48.2, 13.8 -46.4 c, 7.2 -24, 1.6 -3, 0 -1.4`
    .holed(slot(k`-5 -29, 5.4 -31.2`), slot(k`-8.4 -40, 8.6 -43.6`))
    .at(-40, 46, 40),
  streamer(-6, -1, -100, 46),
  streamer(1, 1, -45, 52),
  streamer(4, 9, -6, 48),
  confetti(-20, -30, 20),
  confetti(26, -54, -30),
  confetti(50, -18, 64),
  confetti(-2, -52, -12),
  smallStar(30, -24, 5.6, 12),
  sparkle(-24, -6, 5),
]

const confettiStreamers = () => [
  streamer(-56, -46, 22, 52),
  streamer(4, -58, 62, 44, { waves: 1.5 }),
  streamer(-54, 14, -18, 50),
  streamer(10, 6, 30, 48),
  confetti(-34, -14, 30),
  confetti(30, -44, -25),
  confetti(-10, 36, 70),
  confetti(46, -10, 15),
  confetti(-48, 40, -40),
  confetti(-14, -56, 55),
  smallStar(-2, -16, 6.2, 10),
  smallStar(40, 40, 5.6, -12),
  sparkle(-40, -42, 5.2),
  sparkle(18, 46, 5),
]

const partyHatBlower = () => {
  // The brim runs from right to left because the outline comes down the right side first. Its two
  // end nodes are written again in the hat as corners.
  const brim = fringe(k`17.5 -2, -17.5 -2`, 5, 3, { style: 'soft' })
  const hat = k`0 -58 c, 6 -40, 12 -20, 17.5 -2 c, ${brim}, -17.5 -2 c, -12 -20, -6 -40`
  const pompom = disc(5, 12).nodes
  // The coil winds inward over 1.3 turns, its radius falling from 14 to 4.4 about (38, 2). Its
  // first point is (38, 16), level with the straight tube before it, so the tube runs in without a
  // kink.
  const coil = Array.from({ length: 14 }, (_, i) => {
    const turns = (1.3 * i) / 13
    return spot(14 - 7.4 * turns, 90 - 360 * turns, 38, 2)
  })
  const mouthpiece = k`3 13.2 c, 11 13.6 c, 11 18.4 c, 3 18.8 c`
  // The pompom is first set above the tip in the hat's own coordinates and then gets the same
  // place and turn as the hat. The two final calls must stay equal.
  return [
    hat.holed(dot(-4, -16, 2.3), dot(5, -30, 2.3), dot(-1.4, -42, 2.3), dot(8, -10, 2.3)).at(-22, 30, -14),
    k`${[corner(pompom[0])]}, ${fringe([...pompom, pompom[0]], 6, 2.2, { style: 'soft' })}`
      .at(0, -66.5)
      .at(-22, 30, -14),
    fused(stroke(3.4, k`10 16, 24 16, ${coil}`, 'butt', 'round'), mouthpiece),
  ]
}

/**
 * The band is cut as a box 11.2 wide on each side, inside a crown of about 13.5. The narrow walls
 * that remain hold the top of the hat to its brim.
 */
const topHatBowTie = () => [
  half`0 -64, 15.4 -64 c, 14.6 -48, 13.6 -30, 13.4 -11 c, 22 -9.6, 27.4 -12.4, 30.4 -10.2 c, 29 -5, 22 -1.8, 12 -0.6,
    0 -0.4`
    .holed(box(-11.2, -21.6, 11.2, -16))
    .at(-16, 18, -10),
  half`0 -4.4, 4 -5 c, 10 -8.8, 16.2 -9.8 c, 17.8 -2, 16.2 7.6 c, 10 7.2, 4 4.6 c, 0 4.4`
    .holed(both(slot(k`-4.2 -2.4, -3.8 2.4`, 2.4)))
    .at(34, 10, 6, 1.25),
]

const sparkler = () => {
  // The bare wire is 2.8 wide up to share 0.4. Then the coating swells it to 3.6 at 0.45 and to
  // 4.4 from 0.5 on, where the inner limit of 0.1 stops the growth.
  const coated = (share: number) => 2.8 + 16 * Math.min(0.1, Math.max(0, share - 0.4))
  const flame = burst(5, -12, { rays: 10, from: 8, to: 23, widths: [2.7, 4.2], degrees: 21 })
  // The wire ends about 7.8 from the centre of the burst, where the rays begin at 8.
  return [
    fused(stroke(coated, k`-50 56, -24 24, 0 -6`, 'round', 'butt'), flame),
    sparkle(-24, -36, 5.6),
    sparkle(40, -44, 5),
    sparkle(42, 14, 5.4),
    sparkle(10, -52, 4.4, 20),
    sparkle(-20, 0, 4.2, 15),
  ]
}

const lanternRelease = () => {
  const flame = k`0 -17.6, 1.5 -15, 2.8 -11, 2.6 -7.4, 0 -5.4, -2.6 -7.4, -2.8 -11, -1.5 -15`
  const lantern = half`0 -38, 7 -37.6, 11.4 -35.4, 13.2 -30, 12.6 -18, 10.6 -7, 9.2 -1.5 c, 0 -1.5`.holed(
    flame,
  )
  // The higher a lantern hangs, the smaller it is. The scale works on the flame hole too, which is
  // 5.6 wide as drawn and about 4.8 in the smallest.
  return [
    lantern.at(-24, 30, -8, 1.45),
    lantern.at(26, 4, 10, 1.1),
    lantern.at(-10, -48, 5, 0.85),
    sparkle(34, -48, 5),
    sparkle(-42, -30, 4.6),
  ]
}

const masqueradeMask = () => {
  const mask = half`0 -14, 10 -16.6, 22 -20.4, 32 -25.6, 41 -32.5 c, 38 -21, 34.4 -11, 28 -3, 18 1, 9 0.2, 4 -3, 0 -6 c`
  const eye = k`7.4 -10 c, 14 -14.6, 22 -13.2, 26.4 -9.6 c, 19 -6.2, 11.4 -6.6`
  const feather = blade(46, 8.4, k`0.08 0.45, 0.35 0.95, 0.7 0.8, 0.9 0.38`, { stalk: 12, rib: [0.04, 0.84] })
  const plume = bent(feather, -32).at(-30, -18, -22)
  const handle = stroke(3.8, k`30 -6, 42 18, 50 40`, 'butt', 'round')
  // The plume goes in without its rib, and its holes are cut again after the fusing. Both come
  // from the same placed plume, so they stay aligned when it moves.
  return fused(mask, plume.whole(), handle).holed(both(eye), plume.holes)
}

const bellsRinging = () => {
  const loop = disc(4.6, 10).at(0, -38.6)
  const bell = fused(
    half`0 -35, 5 -34.2, 8.6 -30.4, 10.2 -22, 11 -12.4, 13.2 -5.4, 16.8 -1.6, 17.6 0 c, 0 0`,
    loop,
  ).holed(dot(0, -38.6, 2))
  // The clapper is shifted before the bell is turned, to the side on which the mouth swings out:
  // for 22 degrees by -2.64. Its top lies at 6.6 - 3.6 = 3 below the rim, so it stays a separate
  // piece.
  const swung = (x: number, degrees: number) =>
    [
      bell,
      disc(3.6, 10)
        .at(-0.12 * degrees, 6.6)
        .detail(),
    ].map((piece) => piece.at(x, -18, degrees))
  const bow = half`0 -75, 3.6 -75.6 c, 9 -81, 16 -82.4, 20.6 -78, 19.2 -71.4, 11 -69.2, 3.6 -69.2 c, 0 -68.6`
  const mark = (way: Piece) => stroke(3, way)
  return [
    swung(-20.6, 22),
    swung(20.6, -22),
    bow.holed(both(k`7.6 -75.8, 13.8 -78.2, 16.6 -75.8, 12.4 -73`)),
    both(mark(k`37 -46, 43 -40, 45 -31`), mark(k`44 -54, 52 -45, 54 -33`)),
  ]
}

/** Tiles at the edge of the ball are too narrow to sew. */
const isWhole = (tile: readonly Node[]) =>
  tile.every(({ x, y }) => Math.hypot(x, y) < 36.2) &&
  Math.min(pointDistance(tile[0], tile[1]), pointDistance(tile[1], tile[2])) > 3

const geoDiscoBall = () => {
  const radius = 40
  // Looks at a sphere from the front: the latitude gives the height and the radius of its ring,
  // the longitude the place along that ring. Latitude 13 and longitude 26 give a ring of 39, y = 9
  // and x = 17.1.
  const place = (latitude: number, longitude: number) => {
    const { x: ring, y } = spot(radius, latitude)
    return { x: ring * Math.sin((longitude * Math.PI) / 180), y }
  }
  const latitudes = [-62, -38, -13, 13, 38, 62]
  const longitudes = [-78, -52, -26, 0, 26, 52, 78]
  const tiles = latitudes.slice(1).flatMap((lower, row) =>
    longitudes.slice(1).flatMap((right, column) => {
      const [upper, left] = [latitudes[row], longitudes[column]]
      // After slice(1), row and column index the line before, so these four corners enclose one
      // cell of the grid. Their order matters, since isWhole measures the first two sides, the
      // upper and the right one. The result is tested before it is used because there may be no
      // pane.
      const tile = pane(
        [place(upper, left), place(upper, right), place(lower, right), place(lower, left)],
        1.35,
      )
      return tile && isWhole([...tile]) ? [tile] : []
    }),
  )
  // The first vertex is left out and the four points of the cap take its place. They run from left
  // to right to carry on the way round the rim.
  const rim = [...ngon(24, radius)].slice(1)
  const cap = k`-6 -39.4, -6 -47, 6 -47, 6 -39.4`
  return [
    k`${rim}, ${cap}`.straight().holed(tiles, box(-2.6, -44.6, 2.6, -42.2)),
    star(4, 8, 2.6).at(48, -38).straight(),
    star(4, 6.5, 2.1).at(-48, 34).straight(),
  ]
}

const glitterDiamond = (x: number, y: number, height: number) =>
  rhomb(0.55 * height, height)
    .at(x, y)
    .straight()

const geoGlitterStar = () => [
  star(5, 50, 23).at(0, -48).straight(),
  glitterDiamond(46, -94, 7),
  glitterDiamond(-50, -2, 6),
  glitterDiamond(52, 2, 5.4),
]

/** The lowest ray is the trail on which it rose. */
const geoFirework = () => [
  star(8, 8, 4.2, { first: -67.5 }).straight(),
  Array.from({ length: 11 }, (_, i) => {
    // The rays stand at 120, 150 and so on to 420 degrees, which leaves out 90, straight down, for
    // the trail. Even ones are short, reaching 38.9 and not 54, so both neighbours of the trail
    // are short.
    const reach = i % 2 === 0 ? 0.72 : 1
    const ray = k`${15 * reach} 0, ${40 * reach} -3.4, ${54 * reach} 0, ${40 * reach} 3.4`
    return ray.turned(30 * i + 120).straight()
  }),
  k`-2.4 18, 2.4 18, 2 80, -2 80`.straight(),
]

const geoCoupe = () => {
  const glass = half`0 -64, 36 -64, 31 -51, 13 -38.6, 2.6 -35, 2.6 -6, 17 -2.6, 17 0, 0 0`
  const wine = k`-26.8 -57.6, 26.8 -57.6, 25.9 -55, -25.9 -55`
  return [
    glass.straight().holed(wine, both(strip(2.6, k`18 -50.5, 5 -41`))),
    star(4, 8, 2.6).at(30, -84).straight(),
  ]
}

/**
 * The ids nyrAlarmClock, nyrMasqueradeMask and nyrFlutesToast are used twice, by their own designs
 * and by the variants at the end. Rename them in both places.
 */
export const shapes = section(
  design(
    'nyrFireworkBurst',
    'Firework burst',
    'firework, burst, new year, celebration, fireworks',
    fireworkBurst,
  ),
  design(
    'nyrPeonyShell',
    'Peony firework',
    'firework, peony shell, new year, fireworks, celebration',
    peonyShell,
  ),
  design(
    'nyrWillowShell',
    'Willow firework',
    'firework, willow shell, new year, fireworks, drooping',
    willowShell,
  ),
  design(
    'nyrRocketTrail',
    'Firework rocket on its trail',
    'firework rocket, rocket, trail, fireworks, new year',
    rocketTrail,
  ),
  design(
    'nyrSkylineFireworks',
    'City skyline with fireworks',
    'skyline, city, fireworks, new year, midnight',
    skylineFireworks,
  ),
  design(
    'nyrFlutesToast',
    'Champagne flutes toasting',
    'champagne, flutes, toast, cheers, new year',
    flutesToast,
  ),
  design('nyrBottlePop', 'Champagne bottle popping', 'champagne, bottle, cork, pop, new year', bottlePop),
  design(
    'nyrAlarmClock',
    'Alarm clock at midnight',
    'alarm clock, clock, midnight, countdown, new year',
    alarmClock,
  ),
  design(
    'nyrPocketWatch',
    'Pocket watch at midnight',
    'pocket watch, watch, midnight, chain, new year',
    pocketWatch,
  ),
  design(
    'nyrHourglass',
    'Hourglass in a turned frame',
    'hourglass, sand timer, time, countdown, new year',
    hourglass,
  ),
  design(
    'nyrPartyPopper',
    'Party popper going off',
    'party popper, streamers, confetti, party, new year',
    partyPopper,
  ),
  design(
    'nyrConfettiStreamers',
    'Confetti and streamers',
    'confetti, streamers, party, celebration, new year',
    confettiStreamers,
  ),
  design(
    'nyrPartyHatBlower',
    'Party hat and blowout horn',
    'party hat, blowout, noisemaker, party horn, new year',
    partyHatBlower,
  ),
  design(
    'nyrTopHatBowTie',
    'Top hat and bow tie',
    'top hat, bow tie, formal, black tie, new year',
    topHatBowTie,
  ),
  design('nyrSparkler', 'Sparkler alight', 'sparkler, sparks, fireworks, celebration, new year', sparkler),
  design(
    'nyrLanternRelease',
    'Sky lantern release',
    'sky lanterns, lantern release, wish lanterns, night, new year',
    lanternRelease,
  ),
  design(
    'nyrMasqueradeMask',
    'Masquerade mask with plume',
    'masquerade, mask, feather, ball, new year',
    masqueradeMask,
  ),
  design(
    'nyrBellsRinging',
    'Bells ringing in the new year',
    'bells, ringing, bow, midnight, new year',
    bellsRinging,
  ),
  design(
    'nyrGeoDiscoBall',
    'Disco ball (geometric)',
    'disco ball, mirror ball, party, geometric, new year',
    geoDiscoBall,
  ),
  design(
    'nyrGeoGlitterStar',
    'Faceted glitter star',
    'star, glitter, faceted, geometric, new year',
    geoGlitterStar,
  ),
  design('nyrGeoFirework', 'Faceted firework', 'firework, burst, faceted, geometric, new year', geoFirework),
  design(
    'nyrGeoCoupe',
    'Faceted champagne coupe',
    'champagne coupe, glass, crystal, faceted, new year',
    geoCoupe,
  ),
  lineArt('nyrAlarmClockLine', 'Alarm clock (line art)', 'nyrAlarmClock', { wall: 0.05 }),
  lineArt('nyrMaskLine', 'Masquerade mask (line art)', 'nyrMasqueradeMask', { wall: 0.045 }),
  badge('nyrFlutesBadge', 'Champagne toast badge', 'nyrFlutesToast', { scale: 0.62 }),
)
