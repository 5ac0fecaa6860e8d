// Poultry. It faces right and stands on the line y = 0.
import { angleVector } from '../../../../shared/geometry/angle'
import {
  both,
  crease,
  dot,
  fanned,
  fused,
  half,
  k,
  layered,
  type Node,
  type Piece,
  type Pieces,
  slot,
  stacked,
  stroke,
} from '../../../drawing'
import { DUCKLING_BACK, DUCKLING_FRONT, web } from '../../../kits/animals/ducks'
import { HEN_COMB, HEN_FACE } from '../../../kits/animals/hens'

/**
 * Starts at the top right, goes out to the toe at 10, 0 and comes back up the left side, so a
 * front foot must be listed before a rear one.
 */
const foot = k`3.4 -17, 2.3 -12, 2.3 -5, 9 -2.8, 10 0 c, -4 0 c, -4 -3, -2.3 -5, -2.3 -12, -3.4 -17`
/**
 * The soles span 8 to 22 and -9 to 5, which leaves 3 units between the feet. Moving the feet
 * closer than 14 apart would make them overlap.
 */
const HEN_FEET = k`${foot.at(12, 0)}, ${foot.at(-5, 0)}`

/**
 * The face opens the outline and the comb closes it. Both are placed at the eye, 34, -70, so the
 * three have to move together.
 */
export const hen = (): Piece =>
  k`${HEN_FACE.at(34, -70)}, 38 -46, 36 -30, 26 -20, 15 -16, ${HEN_FEET}, -14 -17, -25 -25, -33 -37, -39 -46, -48 -54 c,
    -40 -58, -46 -68 c, -37 -68, -37 -78 c, -26 -74, -19 -62, -10 -55, 2 -52, 14 -55, 21 -60, ${HEN_COMB.at(
      34,
      -70,
    )}`.holed(dot(34, -70, 2.4), crease(k`-20 -40, -8 -29, 10 -29, 21 -42`, 4.4))

/**
 * Hen and nest are one outline: below the breast it turns out along the rim of the nest, round its
 * base at y = -1 and back up to the tail. The three slots near the bottom mark the straw.
 */
export const henOnNest = (): Piece =>
  k`${HEN_FACE.at(33, -68)}, 36 -46, 35 -36 c, 46 -40 c, 44 -32, 52 -30 c, 44 -26, 38 -14, 28 -5, 18 -1 c, -18 -1 c,
    -28 -5, -38 -14, -43 -25, -52 -29 c, -44 -32, -46 -40 c, -36 -37, -34 -44, -43 -52 c, -36 -56, -41 -66 c, -33 -66,
    -33 -75 c, -22 -71, -16 -60, -9 -54, 0 -52, 13 -54, 20 -58, ${HEN_COMB.at(33, -68)}`.holed(
    dot(33, -68, 2.4),
    crease(k`-18 -49, -7 -41, 10 -41, 21 -50`, 3.8),
    slot(k`-32 -31, 0 -27, 31 -31`, 3),
    slot(k`-24 -18, -2 -13`, 3),
    slot(k`4 -19, 25 -16`, 3),
  )

/** From the breast round the legs and the sickle feathers to the back. */
const ROOSTER_BODY = k`36 -52, 34 -40, 26 -28, 18 -21, ${foot.at(12, 0)}, ${foot.at(-5, 0)}, -14 -22, -19 -32,
  -25 -26, -32 -24, -38 -27 c, -33 -32, -30 -37 c, -38 -33, -46 -34, -51 -41 c, -43 -44, -38 -50 c, -46 -49,
  -53 -53, -56 -62 c, -47 -62, -41 -66 c, -47 -69, -51 -76, -49 -86 c, -36 -87, -23 -80, -16 -68, -10 -58,
  -1 -56, 8 -60`
/**
 * Written in the same fixed coordinates as the body, so both roosters can cut it as it stands.
 * Moving the body means moving the wing.
 */
const ROOSTER_WING = crease(k`-15 -43, -5 -34, 11 -34, 23 -48`, 4.4)

/**
 * Only the head belongs to this bird. The run before the body must lead to 36, -52 and the run
 * after it must carry on from 8, -60, the two ends of the shared part.
 */
export const rooster = (): Piece =>
  k`50 -79 c, 42 -75, 44 -68, 41 -61, 36 -60, 34 -66, ${ROOSTER_BODY}, 16 -70, 22 -80, 24 -86 c, 20 -92,
    23 -97, 28 -91 c, 28 -100, 34 -101, 35 -92 c, 38 -99, 43 -96, 41 -89 c, 46 -91, 47 -86, 43 -83`.holed(
    dot(34, -79, 2),
    ROOSTER_WING,
  )

/**
 * The same body with the head raised: the beak tip goes from -79 to -98. The beak gapes 13 units,
 * with tips at 50, -98 and 50, -85 and its corner at 41, -90 between them.
 */
export const roosterCrowing = (): Piece =>
  k`50 -98 c, 43 -92, 41 -90 c, 50 -85 c, 43 -82, 44 -75, 40 -70, 36 -73, 38 -63, ${ROOSTER_BODY}, 12 -74,
    15 -86, 18 -93 c, 11 -96, 12 -102, 19 -100 c, 16 -108, 22 -111, 26 -104 c, 26 -111, 32 -112, 33 -105 c,
    38 -109, 42 -104, 39 -99`.holed(dot(31, -92, 2), ROOSTER_WING)

/**
 * End nodes of the feet are left out where the neighbouring nodes of the belly and rump, such as
 * -13, -13, carry the outline on.
 */
const GOOSE_LEGS = k`${web.at(12, 0).nodes.slice(1)}, ${web.at(-5, 0).nodes.slice(1, -1)}`
/** The rump, to the tip of the tail. */
const GOOSE_RUMP = k`-13 -13, -26 -19, -36 -28, -46 -40 c`

/**
 * Shares feet and rump with the honking goose. Both outlines reach the feet from 20, -12 and leave
 * the tail towards -32, -42, so a change to the shared runs has to suit both.
 */
export const goose = (): Piece =>
  k`56 -79 c, 53 -75, 44 -74, 39 -72, 36 -62, 34 -52, 38 -42, 39 -30, 32 -18, 20 -12, ${GOOSE_LEGS},
    ${GOOSE_RUMP}, -32 -42, -16 -46, 2 -45, 14 -47, 21 -54, 24 -66, 27 -80, 34 -90, 41 -88, 45 -83 c`.holed(
    dot(37, -82, 2.3),
    crease(k`-30 -33, -12 -23, 10 -23, 25 -35`, 4.4),
  )

/** It stretches its neck and scolds. */
export const gooseHonking = (): Piece[] => [
  k`80 -88 c, 67 -80, 61 -78 c, 76 -70 c, 62 -67, 52 -67, 46 -60, 41 -44, 35 -24, 20 -12, ${GOOSE_LEGS}, ${GOOSE_RUMP},
    -32 -42, -16 -47, 2 -48, 14 -53, 26 -66, 34 -84, 44 -95, 55 -95, 64 -89 c`.holed(
    dot(53, -84, 2.7),
    crease(k`-30 -33, -12 -23, 8 -23, 22 -36`, 4.4),
  ),
  stroke(5, k`88 -92, 100 -97`),
  stroke(5, k`88 -78, 102 -77`),
  stroke(5, k`86 -65, 98 -59`),
]

/** The scalloped rim of a tail that is spread round a place. */
function fan(x: number, y: number, radius: number, from: number, to: number, count: number): Node[] {
  // `at` counts scallops along the arc, and a half lies in the middle of one. The division by
  // `count` means that it must be at least 1.
  const spot = (at: number, reach: number) => {
    const way = angleVector(from + ((to - from) * at) / count, reach)
    return { x: x + way.x, y: y + way.y }
  }
  // Even nodes are corners on the radius and odd ones bulge 4 beyond it, so the rim starts and
  // ends on a corner. The turkey's 10 scallops give 21 nodes over an arc of 162, or 16.2 for each
  // scallop.
  return Array.from(
    { length: 2 * count + 1 },
    (_, i): Node => (i % 2 ? spot(i / 2, radius + 4) : { ...spot(i / 2, radius), corner: true }),
  )
}

/**
 * Same tracing order as the other foot, but with square toes 2.4 thick. The sole is 14 wide, so
 * legs at 12 and -5 stand 3 apart.
 */
const shank = k`2.2 -15, 2.2 -10, 2.2 -5, 9 -2.4 c, 9 0 c, -5 0 c, -5 -2.4 c, -2.2 -5, -2.2 -10, -2.2 -15`

/**
 * The fan is part of the outline. Its arc runs from low behind the rump, near -48, -23, over the
 * top to about 19, -78 behind the neck, and so follows the direction of the nodes around it.
 */
export const turkey = (): Piece =>
  k`47 -62 c, 41 -59, 42 -50, 38 -45, 35 -50, 36 -42, 37 -30, 28 -18, 18 -14, ${shank.at(12, 0)},
    ${shank.at(-5, 0)}, -14 -17, -26 -24, -40 -26, ${fan(-10, -45, 44, -210, -48, 10)}, 17 -64, 22 -56,
    26 -58, 28 -66, 34 -70, 40 -68`.holed(
    dot(35, -63, 2.3),
    slot(k`-29 -30, -30 -46, -20 -58, -4 -62, 10 -56`, 2.6),
    slot(k`-12 -38, 0 -29, 14 -29, 24 -38`, 2.6),
  )

export const turkeyFanned = (): Pieces => {
  const bird = half`0 -84, 8 -81, 10 -73, 7 -64, 8 -56, 21 -48, 27 -34, 22 -18, 10 -11, 0 -10`.holed(
    both(dot(4.4, -75, 2.2)),
    k`-3 -70 c, 3 -70 c, 0 -63 c`,
    slot(k`-12 -30, 0 -23, 12 -30`, 3),
    slot(k`-8 -40, 0 -35, 8 -40`, 3),
  )
  // Lies along the x axis and begins 16 away from the origin, so the fanned feathers leave the
  // middle open where the bird stands.
  const feather = k`16 -3 c, 44 -9, 54 -8, 59 0, 54 8, 44 9, 16 3 c`.holed(slot(k`46 -5, 51 0, 46 5`, 3))
  const leg = fused(stroke(4.4, k`9 -14, 9 -2`), stroke(4.4, k`2 0, 9 -4, 16 0`))
  // The feathers are fanned about the origin first and then moved to 0, -42; the bird is already
  // in its final place. The legs stay outside the layering, so its gap of 3 does not apply to
  // them.
  return [
    layered([bird, fanned(9, feather, 0, -184, 4).map((each) => each.at(0, -42))], { gap: 3 }),
    both(leg),
  ]
}

/** Its shell has cracked all round. */
export const chickHatching = (): Piece[] =>
  stacked(
    [
      k`27 -60, 28 -46, 24 -32, 0 -26, -24 -32, -28 -46, -27 -60, -20 -73, -8 -80, -6 -89 c, 1 -87, 3 -84 c, 8 -89,
        12 -88 c,
        12 -83, 11 -79 c, 21 -72`.holed(
        dot(12, -62, 3.2),
        dot(-12, -62, 3.2),
        k`-7 -56 c, 0 -58, 7 -56 c, 0 -46 c`,
      ),
      k`-32 -40 c, -22 -31 c, -13 -42 c, -4 -31 c, 5 -42 c, 14 -31 c, 23 -42 c, 32 -35 c, 33 -20, 22 -3, 0 3, -22 -3,
        -33 -22`,
    ],
    { gap: 4 },
  )

export const ducklings = (): Piece[] => {
  // Front and back come from the duckling kit. The nodes between them draw a smooth belly without
  // feet, and its lowest point is at y = -12.
  const swimming =
    k`${DUCKLING_FRONT}, 31 -30, 29 -20, 20 -13, 4 -12, -10 -13, -19 -20, ${DUCKLING_BACK}`.holed(
      dot(21, -52, 2.6),
    )
  // Three copies at 0.6 of full size, set at -50, -7, then 0, 3, then 50, 13: each stands 50
  // further right and 10 lower than the one before.
  return [0, 1, 2].map((i) => swimming.at(-50 + 50 * i, -7 + 10 * i, 0, 0.6))
}
