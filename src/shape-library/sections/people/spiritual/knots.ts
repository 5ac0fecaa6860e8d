// Knots, spirals and figures of circles.
import {
  arc,
  around,
  band,
  behind,
  both,
  box,
  design,
  disc,
  figure,
  fused,
  half,
  hoop,
  k,
  layered,
  lens,
  type Piece,
  rect,
  rope,
  S,
  sector,
  spot,
  star,
  strip,
  stroke,
  together,
} from '../../../drawing'
import { plume } from '../../../kits/plumes'

/**
 * The interlaced knots hand their centre lines to rope, which is given the width and, for some,
 * the gap; the other drawings are built from finished shapes. In the labyrinth the walls
 * alternate: even ones run from -70 to 250 degrees and leave 40 degrees open at the top, odd ones
 * from 110 to 430 and leave the same opening at the bottom. The three small bars lie between
 * neighbouring walls, so their distances 0.78, 0.55 and 0.32 depend on the list of radii.
 */
export const KNOTS = [
  figure('spirTreeOfLife', 'Tree of life', () => [
    band(0.1, disc(S, 26)),
    half`0 -0.3, 0.06 -0.3, 0.08 0.24, 0.2 0.5, 0.46 0.64, 0 0.6`,
    both(strip(0.09, k`0 0.16, 0.22 -0.04, 0.42 -0.12`), strip(0.09, k`0 0, 0.16 -0.24, 0.24 -0.42`)),
    [-175, -148, -119, -90, -61, -32, -5].map((turn) =>
      plume(0.26, 0.2).at(0, -0.02).at(0.42, 0).turned(turn),
    ),
  ]),
  figure('spirTriquetra', 'Triquetra', { regular: true }, () => rope(threeLeaves(), { width: 11 })),
  figure('spirTrinityKnot', 'Trinity knot', { regular: true }, () =>
    rope([...threeLeaves(), arc(60, 0, 360, 36)], { width: 9 }),
  ),
  figure('spirInfinity', 'Infinity', () => rope([eight()], { width: 15, gap: 5.5 })),
  figure('spirCelticKnot', 'Celtic knot', { regular: true }, () => {
    // One closed round in 72 steps of 5 degrees; the last point is at 355, so the first is not
    // repeated.
    const quatrefoil = Array.from({ length: 72 }, (_, i) => {
      // A point on a circle of 52 carries a second one of 36 that turns three times as fast.
      const [once, thrice] = [spot(52, 5 * i), spot(36, 15 * i)]
      // Subtracting y makes the second circle turn the other way. The two line up every 90 degrees
      // and reach 52 + 36 = 88; halfway between, at 45 degrees for example, they oppose and leave
      // 52 - 36 = 16. With a plus there would be two lobes instead of four.
      return { x: once.x + thrice.x, y: once.y - thrice.y }
    })
    // The ring's radius of 52 lies midway between 16 and 88, so it crosses the sides of the four
    // lobes.
    return rope([quatrefoil, arc(52, 0, 360, 36)], { width: 11, gap: 3.4 })
  }),
  figure('spirTripleSpiral', 'Triple spiral', { regular: true }, () => {
    // The radius grows from 6 to 36 while the angle runs through 24 * 24 = 576 degrees, or 1.6
    // turns.
    const spiral = Array.from({ length: 25 }, (_, i) => spot(6 + 1.25 * i, 24 * i))
    // Moving comes before turning, so the turn carries the spirals round the middle to three
    // places 120 degrees apart. The other way round, they would lie on top of one another at (40,
    // 0).
    return [-90, 30, 150].map((turn) => stroke(8, spiral).at(40, 0).turned(turn))
  }),
  figure('spirLabyrinth', 'Labyrinth', { regular: true }, () => [
    [S, 0.72, 0.49, 0.26].map((radius, i) =>
      sector(radius, radius - 0.11, i % 2 ? 110 : -70, i % 2 ? 430 : 250, 27),
    ),
    rect(0.1, 0.055).at(0.78, 0, 0).turned(-62),
    rect(0.1, 0.055).at(0.55, 0).turned(118),
    rect(0.1, 0.055).at(0.32, 0).turned(-62),
  ]),
  figure('spirSeedOfLife', 'Seed of life', { regular: true }, () => {
    // The distance of 49 used below is close to the middle of this ring's rim, between 46.5 and
    // 52. So the outer rings pass through the centre of the middle one, and through the centres of
    // their neighbours, which are 49 apart too.
    const circle = hoop(52, 46.5, 60)
    return fused(circle, around(6, circle, { radius: 49 }))
  }),
  figure('spirFlowerOfLife', 'Flower of life', { regular: true }, () => {
    // Moved by 0.22, half of 0.44, so that the petal lies between the centre and the next crossing
    // point.
    const petal = lens(0.34, 0.12).at(0.22, 0)
    // Petals that start from the crossing point at 0.44. The leans 180 and -120 are left out on
    // purpose: the first would repeat the petal from the centre, the second the one that the
    // neighbouring crossing point draws with its lean of 120.
    const outwards = [-60, 0, 60, 120].map((lean) => petal.at(0.44, 0, lean))
    const around6 = [0, 60, 120, 180, 240, 300]
    // Five petals in six turns make 30 holes, none of them twice.
    return disc(S, 44).holed(around6.flatMap((turn) => together([petal, ...outwards], 0, 0, turn)))
  }),
  figure('spirVesica', 'Vesica', () => [both(band(0.1, disc(0.64, 24).at(0.34, 0))), star(6, 0.16, 0.08)]),
  design('spirMountainSun', 'Mountain & sun', 'mountain, sun, peak, sunrise', () => {
    // The line runs from x -70 to 30, past both slopes of the left mountain, so it parts the snowy
    // peak from the rest.
    const snowLine = stroke(4, k`-70 -8 c, -44 -6 c, -32 2 c, -22 -7 c, -12 3 c, 30 -8 c`, 'butt')
    // Drawn for a sun about the origin: it starts at 22, which leaves 5 to the disc of 17. Disc
    // and rays are moved to (31, -37) together afterwards, since around turns about the origin.
    const ray = k`22 -2.6 c, 31 -2.2 c, 31 2.2 c, 22 2.6 c`
    return [
      layered(
        [
          behind(k`-22 -34 c, 22 34 c, -66 34 c`, [snowLine], { gap: 0 }),
          k`24 -14 c, 66 34 c, -18 34 c`,
          [disc(17, 36), ...around(12, ray)].map((piece) => piece.at(31, -37)),
        ],
        { gap: 3.4, least: 45 },
      ),
      box(-66, 39, 66, 45, 2),
    ]
  }),
]

/** The three strands of a triquetra; each runs from tip to tip. */
function threeLeaves(): Piece[] {
  // Radius 78 and the shift of -45 belong together: they put the ends of an arc at (-45, -78) and
  // (-45, 78), 90 from the middle and at -120 and 120 degrees. Turned in steps of 120 degrees, the
  // three arcs therefore share three tips, two strands at each. Change one number alone and the
  // tips come apart.
  return [-90, 30, 150].map((turn) => arc(78, -90, 90, 16, -45).turned(turn))
}

/** A figure of eight that lies on its side. */
function eight(): Piece {
  // A lemniscate, made 1.15 times as high. The angle starts at 90 degrees, where the cosine is 0,
  // so the line begins in the crossing at the origin. It reaches x = -95 at i = 12, the crossing
  // again at 24, x = 95 at 36, and ends where it began at 48. Both loops thus get the same number
  // of points.
  return k`${Array.from({ length: 49 }, (_, i) => {
    const turn = (Math.PI * (7.5 * i + 90)) / 180
    const reach = 95 / (1 + Math.sin(turn) ** 2)
    return { x: reach * Math.cos(turn), y: 1.15 * reach * Math.sin(turn) * Math.cos(turn) }
  })}`
}
