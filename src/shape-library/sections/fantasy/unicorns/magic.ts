// Horns, wands, flowers and what is seen in the sky.
import {
  arc,
  dot,
  fringe,
  fused,
  k,
  layered,
  type Piece,
  placed,
  slot,
  spot,
  star,
  stroke,
  swell,
  taper,
} from '../../../drawing'
import { ruffled, sparkle } from '../../../kits/festive'

/**
 * The two shares add up to the radius, so a bloom of 15 is made from 8.7 and 6.3 and keeps its
 * proportions at any size.
 */
const bloom = (x: number, y: number, radius: number, degrees = 0): Piece =>
  ruffled(0.58 * radius, 5, 0.42 * radius, -54).at(x, y, degrees)

/**
 * The way has to run from root to tip, since the start is cut flat and the end drawn to a point.
 */
const leaf = (way: Piece, width: number): Piece => stroke(swell(3, width, 0, 0.5), way, 'butt', 'point')

/**
 * The horn's flat foot, 24 wide at y = -14, sits behind the middle flower.
 */
export const hornInFlowers = (): Piece[] => {
  // It climbs by 6 from left to right. The half width has to stay well below the horn's own at
  // that height, or the slot would cut through its edge: near y = -47 the horn is about 8 to each
  // side and the groove 4.4.
  const groove = (y: number, half: number) => slot(k`${-half} ${y + 3}, ${half} ${y - 3}`, 2.6)
  // The eye is cut after the bloom has been placed, so it needs the same x and y again.
  const flower = (x: number, y: number, radius: number, degrees: number) =>
    bloom(x, y, radius, degrees).holed(dot(x, y, 3))
  // Pieces that share a depth share an inner list: the two side flowers, and the four leaves.
  return layered(
    [
      flower(0, -6, 15, 0),
      [flower(-23, -14, 13, -10), flower(23, -14, 13, 10)],
      k`-12 -14 c, 12 -14 c, 8 -48, 1.6 -112 c, -1.6 -112 c, -8 -48`.holed(
        groove(-32, 5.6),
        groove(-47, 4.4),
        groove(-62, 3.2),
        groove(-77, 2),
      ),
      [
        leaf(k`-22 -12, -38 -22, -56 -20`, 14),
        leaf(k`22 -12, 38 -22, 56 -20`, 14),
        leaf(k`-16 -6, -28 4, -42 6`, 11),
        leaf(k`16 -6, 28 4, 42 6`, 11),
      ],
    ],
    { gap: 2.6 },
  )
}

/**
 * Star and hole share a centre and a first angle, so their points line up and the rim stays even.
 * The stick ends at 5 -58, about 12 from the centre, which is inside the star yet clear of the
 * hole of radius 10.
 */
export const wand = (): Piece[] => [
  fused(
    star(5, 24, 10.4, { first: -100 }).at(12, -68),
    stroke(taper(6.4, 6), k`-44 -2, 5 -58`, 'round', 'butt'),
  ).holed(star(5, 10, 4.6, { first: -100 }).at(12, -68)),
  sparkle(46, -96, 9),
  sparkle(-18, -78, 7),
  sparkle(40, -34, 7.6),
]

/** From the front and above, its ribbons trailing. */
export const flowerCrown = (): Piece => {
  // Gives the band and its notched end as two pieces. The end is placed by hand at the last point
  // of the way, so x, y and degrees must follow when the way changes.
  const ribbon = (way: Piece, x: number, y: number, degrees: number) => [
    stroke(5.4, way, 'butt'),
    k`-3.2 -2 c, 3.2 -2 c, 4.6 8 c, 0 3.6 c, -4.6 8 c`.at(x, y, degrees),
  ]
  // The ring is an ellipse of 44 by 15 about 0 -60, so its front lies at y = -45, where the middle
  // bloom sits. The eyes are cut last and repeat the centres of the three front blooms; the small
  // ones at the sides have none.
  return fused(
    stroke(6, arc(44, 0, 360, 40, 0, -60, 15), 'butt'),
    ribbon(k`-43 -56, -50 -40, -44 -24, -51 -6`, -51.4, -5, 18),
    ribbon(k`-41 -56, -36 -42, -33 -28, -36 -12`, -36.4, -11, 12),
    leaf(k`-12 -46, -18 -36, -20 -27`, 9),
    leaf(k`12 -46, 18 -36, 20 -27`, 9),
    bloom(-26, -49, 13, -10),
    bloom(0, -45, 14.4),
    bloom(26, -49, 13, 10),
    bloom(-43, -62, 9.6),
    bloom(43, -62, 9.6),
  ).holed(placed(dot(0, 0, 2.8), k`-26 -49, 0 -45, 26 -49`))
}

/** Soft bumps on a straight foot. */
const cloud = (x: number, width: number, height: number): Piece => {
  // Twelve steps give thirteen nodes, which is why the last one is taken with slice(12) below;
  // change both together. For a cloud 46 wide and 28 high the radii are 23 and 19.2.
  const top = arc(width / 2, -165.6, -14.4, 12, 0, -4, 0.8 * (height - 4)).nodes
  // The corners at y = 0 close the flat foot, and the bumps run only between the first and last
  // node of the arc.
  return k`${-width / 2} 0 c, ${top.slice(0, 1)}, ${fringe(top, 4, 0.3 * height, { style: 'soft' })},
    ${top.slice(12)}, ${width / 2} 0 c`.at(x, 0)
}

/**
 * Radii 12 apart with bands 9 wide leave 3 between them, the same as the gap between layers. The
 * bands end flat at y = -10, inside the clouds, which span x 21 to 67 on each side.
 */
export const rainbow = (): Piece[] =>
  layered(
    [
      [cloud(-44, 46, 28), cloud(44, 46, 28)],
      ...[58, 46, 34].map((radius) => stroke(9, arc(radius, 180, 360, 18, 0, -10), 'butt')),
    ],
    { gap: 3 },
  )

/**
 * Each star is drawn from its centre and radius alone.
 */
export const shootingStars = (): Piece[] =>
  [
    { x: 36, y: -96, radius: 17 },
    { x: 10, y: -54, radius: 13 },
    { x: -20, y: -18, radius: 10 },
  ].map(({ x, y, radius }) => {
    // One of two parallel tails, set off to either side of the star's middle.
    const trail = (side: 1 | -1) => {
      // Measured in radii, because at() below scales the way by the radius. The offset is almost
      // square to the tail's direction.
      const [dx, dy] = [0.14 * side, 0.24 * side]
      // With radius 17 and side 1 it runs from about 35 -88.5 to -2.4 -68.1. The far width stays 3
      // whatever the radius, while the near one grows with it, here to 6.1.
      return stroke(
        taper(0.36 * radius, 3),
        k`${dx - 0.2} ${dy + 0.2}, ${dx - 2.4} ${dy + 1.4}`.at(x, y, 0, radius),
        'butt',
        'round',
      )
    }
    // The tails start within the star, so fusing makes one shape of the three.
    return fused(star(5, radius, 0.44 * radius, { first: -78 }).at(x, y), trail(1), trail(-1))
  })

/**
 * The highlight is a hole in the drop; the veins are slots in the leaf.
 */
export const dewdrop = (): Piece[] => {
  // Side veins leave the midrib at 42 degrees to either side of -30, roughly its own direction, so
  // they point to 12 or -72 degrees.
  const vein = (x: number, y: number, side: 1 | -1) => slot([{ x, y }, spot(13, -30 + 42 * side, x, y)], 2.4)
  return layered(
    [
      k`2 -80 c, 7 -70, 12.6 -62, 12 -53, 6 -47, -2 -47, -8 -53, -8.6 -62, -3 -70`.holed(
        dot(-2, -57, 2.2, 3.2, 20),
      ),
      fused(
        k`-46 -14 c, -36 -38, -8 -60, 24 -68, 56 -70 c, 44 -40, 20 -14, -14 -6`,
        stroke(taper(4.6, 4.2), k`-42 -16, -60 -6.4`),
      ).holed(
        slot(k`-36 -18, 4 -38, 40 -60`, 2.6),
        vein(-18, -24, 1),
        vein(4, -33, 1),
        vein(22, -44, 1),
        vein(-22, -30, -1),
        vein(22, -54, -1),
      ),
    ],
    { dropsCutHoles: true },
  )
}
