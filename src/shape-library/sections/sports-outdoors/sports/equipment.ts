// Balls, bats and what else a sport is played with.
import {
  arc,
  around,
  behind,
  both,
  box,
  disc,
  dot,
  fused,
  half,
  k,
  ngon,
  type Piece,
  spot,
  star,
  stroke,
  taper,
  windows,
  within,
} from '../../../drawing'

/**
 * Bowl, collar and base are separate pieces, parted by gaps of 3 and 3.4. Closing a gap would make
 * them touch.
 */
export const trophy = () => [
  fused(
    half`0 -112, 27 -112 c, 27 -86, 22 -68, 10 -58, 5 -50 c, 5 -38 c, 0 -38`,
    both(stroke(5.4, k`22 -104, 42 -106, 46 -92, 38 -76, 19 -70`)),
  ).holed(star(5, 11, 4.8).at(0, -88)),
  k`-13 -35 c, 13 -35 c, 17 -26 c, -17 -26 c`,
  box(-25, -22.6, 25, 0, 2).holed(stroke(3, k`-14 -11, 14 -11`, 'butt')),
]

/**
 * The long lace and its four stitches are fused first, so that they cut one hole although they
 * cross.
 */
export const football = () =>
  k`-60 0 c, -44 -20, -22 -32, 0 -35, 22 -32, 44 -20, 60 0 c, 44 20, 22 32, 0 35, -22 32, -44 20`.holed(
    both(stroke(3.4, k`38 -18, 42 0, 38 18`, 'butt')),
    fused(
      stroke(3.4, k`-22 0, 22 0`, 'butt'),
      ...[-15, -5, 5, 15].map((x) => stroke(3.4, k`${x} -8, ${x} 8`, 'butt')),
    ),
  )

/**
 * The two neck stripes are simply the gaps of 3.4 between three pieces, at y -84 to -80.6 and -73
 * to -69.6.
 */
export const bowlingPin = () => [
  half`0 -120, 9 -117, 13 -107, 11 -95, 8 -84 c, 0 -84`,
  half`0 -80.6, 7.6 -80.6 c, 9 -73 c, 0 -73`,
  half`0 -69.6, 9.6 -69.6 c, 15 -56, 22 -42, 24 -26, 19 -8, 14 0 c, 0 0`,
]

/**
 * Neighbouring parts overlap by a unit or more, as with 37 and 36, so they fuse. The cut at x 36.6
 * then marks the joint between the plates, but is shorter than they are and leaves them attached.
 */
export const dumbbell = () =>
  fused(
    box(-30, -4.6, 30, 4.6),
    both(box(24, -32, 37, 32, 4)),
    both(box(36, -24, 49, 24, 4)),
    both(box(47, -7, 60, 7, 3)),
  ).holed(both(stroke(3, k`36.6 -17, 36.6 17`, 'butt')))

/** Each ring passes once over the other. */
export const linkedRings = () => {
  const ring = (x: number) => dot(x, 0, 36).holed(dot(x, 0, 27))
  // The rings cross above and below y 0, with outer edges meeting near y -28.5 and 28.5, so each
  // box holds one crossing.
  const [upper, lower] = [box(-16, -44, 16, 0), box(-16, 0, 16, 44)]
  // Only the part of the other ring inside the given crossing acts as an obstacle, so this ring is
  // cut there and nowhere else.
  const gap = (ring: Piece, x: number, crossing: Piece) =>
    behind(ring, within(dot(x, 0, 36).holed(dot(x, 0, 27)), crossing), { gap: 2.6 })
  // The left ring yields above and the right one below, which links them. With the same box twice,
  // both would be cut at one crossing and merge at the other.
  return [gap(ring(-22), 22, upper), gap(ring(22), -22, lower)]
}

export const compassRose = () => {
  // The inner edge stays 1.4 from the axis, so a facet and its mirror image leave a split of 2.8
  // along each point.
  const facet = (length: number, width: number, foot: number) =>
    k`1.4 ${-length} c, 3 ${-length} c, ${width} ${-foot} c, 1.4 -3.4 c`
  return [0, 90, 180, 270].flatMap((degrees) => [
    both(facet(60, 13, 14)).map((piece) => piece.turned(degrees)),
    k`0 -43 c, 7.4 -27 c, 0 -22.6 c, -7.4 -27 c`.turned(degrees + 45),
  ])
}

export const soccerBall = () => {
  const patch = ngon(5, 14, 180)
  // Degrees 17 to 55 are centred on 36, half of the 72 between two patches, so five turned copies
  // leave equal space at both ends.
  const seam = stroke(3.6, [spot(41, 17), spot(41, 55)], 'butt')
  return fused(
    dot(0, 0, 56).holed(dot(0, 0, 50)),
    ngon(5, 19),
    around(5, patch, { radius: 43 }),
    around(5, stroke(3.6, k`16 0, 31 0`, 'butt')),
    around(5, seam),
  )
}

export const basketball = () => {
  // The seams overshoot the ball's radius of 56 on purpose: the straight ones reach 58, and the
  // curved ones end about 64 from the centre. Shorter ones would leave the panels connected at the
  // rim.
  const seams = [
    stroke(3.4, k`0 -58, 0 58`, 'butt'),
    stroke(3.4, k`-58 0, 58 0`, 'butt'),
    ...both(stroke(3.4, arc(44, 110, 250, 10, 64), 'butt')),
  ]
  return windows(disc(56, 60), seams)
}

export const baseball = () => {
  // The order of moves matters: out to radius 46, turned about the origin, then shifted to the
  // seam's centre at x 70. The stitch at 180 degrees thus lands at x 24, on the seam.
  const stitch = (degrees: number) => stroke(3, k`-5.4 0, 5.4 0`, 'butt').at(46, 0).turned(degrees).at(70, 0)
  // Stitches stop 6 degrees before either end of the arc, and the arc ends inside the ball, so the
  // cover stays in one piece.
  const seam = fused(
    stroke(3.4, arc(46, 138, 222, 10, 70), 'butt'),
    [144, 156, 168, 180, 192, 204, 216].map(stitch),
  )
  return dot(0, 0, 56).holed(both(seam))
}

export const tennisRacket = () => {
  // Strings run past the opening, which spans x -26 to 26 and y -117.6 to -57.4, so that they
  // reach the frame from edge to edge.
  const strings = [
    ...[-18, -6, 6, 18].map((x) => stroke(3, k`${x} -124, ${x} -50`, 'butt')),
    ...[-106, -94, -82, -70].map((y) => stroke(3, k`-32 ${y}, 32 ${y}`, 'butt')),
  ]
  const head = half`0 -124, 20 -119, 32 -102, 32 -82, 22 -62, 8 -46, 5 -36 c, 0 -36`
  const inside = half`0 -117.6, 16 -113, 26 -100, 26 -83, 17 -66, 8 -59, 0 -57.4`
  // Head and grip are tilted separately but by the same angle about the same point, which keeps
  // them in line; the ball is not tilted.
  return [
    fused(head.holed(windows(inside, strings, 12)), box(-5, -40, 5, -30)).turned(28, 0, -60),
    box(-6, -26.6, 6, 4, 2.4)
      .holed(...[-20, -12, -4].map((y) => stroke(2.8, k`-3 ${y}, 3 ${y - 3}`, 'butt')))
      .turned(28, 0, -60),
    dot(42, -22, 9).holed(stroke(2.8, k`37 -27, 42 -22, 41 -15`, 'butt')),
  ]
}

/**
 * Only the bat is tilted; the ball is placed in final coordinates, clear of it.
 */
export const baseballBat = () => [
  k`-5.6 0 c, 5.6 0 c, 5.6 -5 c, 3.4 -8 c, 4 -40, 8 -70, 10 -96, 9 -116, 0 -122, -9 -116, -10 -96, -8 -70,
    -4 -40, -3.4 -8 c, -5.6 -5 c`.turned(48, 0, -60),
  dot(42, -22, 13).holed(
    stroke(3, k`36 -30, 40 -22, 36 -14`, 'butt'),
    stroke(3, k`48 -30, 44 -22, 48 -14`, 'butt'),
  ),
]

/**
 * The pole stops at y -16.6, 2.6 above the green's top, so flag and green stay separate pieces.
 */
export const golfFlag = () => [
  fused(
    stroke(4.4, k`0 -16.6, 0 -112`, 'butt'),
    k`0 -112 c, 16 -109, 28 -100, 46 -92 c, 30 -84, 16 -78, 0 -74 c`,
  ),
  k`-50 -4, -26 -12, 0 -14, 26 -12, 50 -4, 26 5, 0 7, -26 5`.holed(k`-10 -3.4, 0 -6.4, 10 -3.4, 0 -0.4`),
  dot(-24, -20, 6),
]

/**
 * Hand and cuff are parted by the gap from y -36 to -32.6.
 */
export const boxingGlove = () => [
  k`-16 -36 c, -28 -40, -41 -50, -46 -64, -40 -74, -29 -73 c, -28 -90, -14 -105, 10 -107, 32 -97, 40 -76,
    34 -52, 26 -36 c`.holed(
    stroke(3.6, k`-24 -70, -18 -60, -6 -56, 4 -62`),
    stroke(3.6, k`-12 -90, 4 -95, 18 -91`),
  ),
  k`-18 -32.6 c, 28 -32.6 c, 31 -8 c, -17 -8 c`.holed(stroke(3, k`-8 -20, 20 -20`, 'butt')),
]

/**
 * The mirrored pair of sound strokes is made about x 0 and then moved by -4, because the middle
 * stroke stands at x -4.
 */
export const whistle = () => [
  k`-60 -52 c, 14 -52 c, 34 -48, 46 -32, 44 -12, 28 4, 6 5, -12 -6, -18 -24 c, -60 -30 c`.holed(
    dot(14, -22, 11),
    k`-30 -47 c, -16 -47 c, -20 -38 c, -30 -38 c`,
  ),
  fused(dot(50, -54, 9).holed(dot(50, -54, 4.4)), stroke(4, k`38 -42, 45 -50`, 'butt')),
  both(stroke(taper(3.4, 5), k`10 -62, 15 -76`)).map((piece) => piece.at(-4, 0)),
  stroke(taper(3.4, 5), k`-4 -64, -4 -80`),
]

/**
 * The marks are turned about the origin before they move to the dial's centre at y -42; the other
 * order would swing them off the dial. Hand and marks are separate pieces inside the hole of 33.4.
 */
export const stopwatch = () => [
  fused(
    dot(0, -42, 42),
    stroke(9, k`0 -80, 0 -98`, 'butt'),
    box(-11, -106, 11, -96, 2),
    both(stroke(8, k`28 -70, 36 -79`, 'butt')),
  ).holed(dot(0, -42, 33.4)),

  fused(stroke(taper(5, 3), k`0 -42, 14 -62`), dot(0, -42, 5)),
  [0, 90, 180, 270].map((degrees) => stroke(3.4, k`0 -29, 0 -22`, 'butt').turned(degrees).at(0, -42)),
]

/**
 * Steps are 60, 40 and 30 high with gaps of 3 between them. Each numeral's strokes are fused to
 * cut a single hole.
 */
export const podium = () => [
  k`-19 -60 c, 19 -60 c, 19 0 c, -19 0 c`.holed(
    k`-5 -42 c, 3.4 -48 c, 3.4 -18 c, -2.4 -18 c, -2.4 -38 c, -5 -36.6 c`,
  ),
  k`-60 -40 c, -22 -40 c, -22 0 c, -60 0 c`.holed(
    fused(stroke(4, k`-47 -26, -41 -31, -35.4 -26, -46 -11`), stroke(4, k`-46 -11, -35 -11`)),
  ),
  k`22 -30 c, 60 -30 c, 60 0 c, 22 0 c`.holed(
    fused(stroke(4, k`37 -23, 43 -25, 46 -20.6, 41 -16`), stroke(4, k`41 -16, 47 -12, 43 -6.6, 36 -8`)),
  ),
  star(5, 11, 4.8).at(0, -77),
]
