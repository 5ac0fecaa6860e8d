// Eagles, hawks and falcons: hooked bills, strong feet.
import {
  behind,
  both,
  crease,
  dot,
  fused,
  half,
  k,
  layered,
  type Piece,
  slot,
  stroke,
  taper,
} from '../../../drawing'
import { inFlight, RAISED_WING, SPREAD_WING } from '../../../kits/birds'

/** Three claws that reach forwards, from the ankle. */
const talons = (x: number, y: number, degrees: number): Piece[] =>
  [
    stroke(taper(5.4, 4), k`0 0, 10 -6, 17 0`),
    stroke(taper(5.4, 4), k`0 0, 11 1, 15 8`),
    stroke(taper(5.4, 4), k`0 0, 5 7, 5 14`),
  ].map((claw) => claw.at(x, y, degrees))

/**
 * Draws a limb that narrows from 10 at the start of its way to 7 at the end. The ways in use run
 * from left to right, so the thick end lies on the left; a way written in reverse would swap the
 * ends.
 */
const branch = (way = k`-50 8, -14 5, 20 4, 56 0`) => stroke(taper(10, 7), way)

/** Heads about their eye, from the nape over a flat crown and the hooked bill to the throat. */
const HAWK = k`-21 13, -21 -2, -12 -12, 0 -14, 9 -10, 17 -9, 24 -4, 26 5, 23 13 c, 19 7 c, 12 7 c, 9 12, 12 20`
/**
 * Shares its frame with HAWK: the eye lies near the origin, and the points run from the nape over
 * the crown to the throat. PERCHED goes on from the breast and ends at the nape, so either head
 * can come before it in one outline. In reverse order the outline would cross itself. The bill is
 * shorter here, reaching 21 forwards where HAWK reaches 26.
 */
const FALCON = k`-21 13, -21 -2, -13 -13, 0 -15, 10 -10, 16 -6, 21 0, 21 9 c, 15 6 c, 10 7, 10 14, 13 21`

/** A perched bird of prey below its throat, round its legs and its tail to the nape; its eye is at 24 -89. */
const PERCHED = k`44 -56, 47 -42, 43 -26, 36 -13, 34 0 c, 22 0 c, 20 -8, 17 -11, 14 -8, 13 0 c, 0 0 c, -9 4, -13 34 c,
  -32 32 c, -33 4, -31 -20, -24 -44, -11 -63`
/**
 * Drawn in the same fixed place as PERCHED and not about an origin of its own, so it can be cut
 * without being moved. If PERCHED shifts, this has to shift with it.
 */
const FOLDED_WING = crease(k`8 -62, 14 -42, 6 -22, -12 -8`, 4.6)
/**
 * Each foot is 11 long and lies under one leg of PERCHED: for 8 it runs from x 3 to 14, below the
 * leg between 0 and 13, and for 28 from 23 to 34, below the leg between 22 and 34. Being 8 thick,
 * it overlaps both the leg that ends at y 0 and the perch beneath, which joins them when they are
 * fused.
 */
const feet = [8, 28].map((x) => stroke(8, k`${x - 5} 1, ${x + 6} 0`))

/** Its white head stands apart from its dark body. */
export const eaglePerched = (): Piece[] => {
  // After the hawk's head, enlarged to 1.16, the outline returns from breast to nape as a ragged
  // collar. Its points at y -56, -54 and -56 are the tips of feathers, with the notches between
  // them at about -65.
  const head = k`${HAWK.at(25, -92, 0, 1.16)}, 44 -62 c, 37 -66, 33 -56 c, 27 -65, 20 -54 c, 15 -64, 7 -56 c, 4 -64,
    -2 -62 c`
  // The shoulders go up to y -76, well above the collar's lowest tips at -54, so that body lies
  // beneath the whole collar. The gap then follows the feathers; shoulders that stopped lower
  // would leave a wide blank under the notches.
  const body = fused(k`30 -76, ${PERCHED}, 4 -76`, branch(k`-54 8, -14 5, 20 4, 58 0`), feet)
  // The first in the list lies in front and keeps its shape, while the body is cut back to 3.8
  // from it. Swapping the two would trim the collar instead. Both have their own holes by then, so
  // the eye and the wing line belong to one layer each.
  return layered(
    [
      head.holed(dot(27, -93, 3, 2.3, 15), crease(k`39 -88, 44 -86, 49 -86`, 3.4)),
      body.holed(crease(k`13 -44, 12 -30, 2 -16, -12 -8`, 4.6)),
    ],
    {
      gap: 3.8,
    },
  )
}

/** In profile, with its neck feathers. */
export const eagleHead = (): Piece =>
  k`14 -16, 28 -20, 44 -14, 54 0, 56 18, 50 28 c, 46 16, 36 12, 24 14 c, 20 18, 22 26 c, 30 44, 28 58 c,
    18 52 c, 14 64 c, 4 54 c, -2 68 c, -12 56 c, -22 68 c, -28 54 c, -42 60 c, -44 44 c, -56 42 c, -52 26,
    -46 4, -34 -14, -16 -26, 2 -26`.holed(
    dot(4, -2, 3.4),
    slot(k`-4 -11, 6 -11, 16 -6`, 3.2),
    slot(k`18 6, 30 3, 42 7`, 3),
    slot(k`-30 8, -36 30`, 3),
    slot(k`-14 18, -18 42`, 3),
    slot(k`4 26, 4 42`, 3),
  )

/** Its talons come first. */
export const eagleDiving = (): Piece[] =>
  inFlight(
    fused(
      k`${HAWK.at(66, -14, 16, 1.02).nodes.slice(1)}, 56 14, 36 16, 14 12, -8 2, -30 -6, -76 -4 c, -80 -18 c,
        -74 -30 c, -30 -28, 0 -30, 24 -32`,
      stroke(taper(13, 7), k`14 4, 30 20, 48 26`),
      stroke(taper(13, 7), k`0 0, 10 22, 24 34`),
      talons(48, 26, 8),
      talons(24, 34, 20),
    ).holed(dot(68, -15, 2.8, 2.2, 30), crease(k`48 -26, 46 -12, 50 0`, 4)),
    RAISED_WING.at(6, -16, -24, 1.2),
    RAISED_WING.at(30, -24, 12, 1),
  )

/** Both wings up, feet to the branch. */
export const eagleLanding = (): Piece => {
  // The wings, legs and front tufts of the body are drawn on one side and mirrored about x 0, but
  // the head is in profile, so it and its single eye stay out of both(). Its neck goes down to y
  // -46, past the top of the body at -60, to leave no seam. The holes come after the fusing,
  // because an overlapping part would otherwise fill them again.
  return fused(
    both(SPREAD_WING.at(1, -38, 15)),
    half`0 -60, 14 -52, 18 -34, 15 -18, 12 -8, 17 -2, 0 16`,
    k`${HAWK.at(1, -82, 0, 0.92)}, 13 -46 c, -15 -46 c`,
    k`-9 -10 c, 9 -10 c, 18 32 c, 0 38, -18 32 c`,
    both(stroke(8, k`10 -18, 17 0`), stroke(6.4, k`11 3, 26 3`)),
    branch(k`-56 12, -14 9, 20 8, 58 4`),
  ).holed(dot(3, -83, 2.6, 2.1), both(crease(k`28 -44, 46 -54, 62 -64`, 4.4)))
}

/** From below: broad wings with open fingers, a fan of a tail. */
export const hawkSoaring = (): Piece =>
  fused(
    half`0 -32 c, 6 -28, 10 -20, 12 -8, 12 8, 20 32 c, 10 36, 0 37`,
    both(
      k`6 -18 c, 24 -26, 44 -26, 58 -20 c, 60 0 c, 40 8, 22 8, 6 6 c`,
      [
        [-34, 34],
        [-16, 40],
        [2, 40],
        [20, 34],
        [42, 26],
      ].map(([degrees, length], i) =>
        k`-6 -4.4 c, ${0.7 * length} -4, ${length} 0, ${0.7 * length} 4, -6 4.4 c`.at(
          57 - i,
          -16 + 5 * i,
          degrees,
        ),
      ),
    ),
  )

/** A streaked belly and a broad tail. */
export const redTailedHawk = (): Piece =>
  fused(k`${HAWK.at(24, -89)}, ${PERCHED}`, branch(k`-54 8, -14 5, 20 4, 58 0`), feet).holed(
    dot(25, -90, 2.8, 2.2, 15),
    FOLDED_WING,
    [k`24 -56, 25 -47`, k`34 -54, 35 -45`, k`24 -38, 25 -29`, k`34 -36, 34 -28`].map((way) => crease(way, 4)),
    crease(k`-28 18, -18 19`, 4),
  )

/** Wings in a V, a long tail. */
export const harrier = (): Piece[] =>
  inFlight(
    k`${HAWK.at(60, -10, 6, 0.66).nodes.slice(1)}, 54 8, 38 16, 12 19, -16 17, -44 19, -76 25 c, -82 12 c, -44 0,
      -12 -9, 16 -16, 34 -18`.holed(dot(61, -11, 2.3, 2, 15)),
    RAISED_WING.scaled(0.8, 1.26).at(6, -7, -34),
    RAISED_WING.scaled(0.72, 1.12).at(30, -13, 30),
  )

/** It stands in the air and looks at us, its tail spread. */
export const kestrel = (): Piece =>
  fused(
    half`0 -55, 10 -53, 16 -44, 15 -33, 11 -20, 0 -18`,
    half`0 -26, 12 -25, 22 -32, 40 -44, 62 -46, 84 -34, 102 -12 c, 88 -17, 84 -18 c, 84 -6 c, 72 -12, 68 -13 c,
      66 0 c, 55 -7, 51 -8 c, 47 4 c, 38 -2, 34 -3 c, 28 7 c, 21 8, 18 18, 12 32, 18 50, 22 66 c, 12 71, 0 72`,
  ).holed(
    both(dot(6.6, -43, 3)),
    k`-3.4 -37 c, 3.4 -37 c, 0 -28 c`,
    half`0 59, 8 59, 15 57 c, 16 62 c, 8 64, 0 64`,
    [
      [0, -14],
      [-6, -4],
      [6, -4],
      [0, 7],
    ].map(([x, y]) => dot(x, y, 2.6)),
  )

/** It drops head first, its pointed wings swept back. */
export const peregrineStooping = (): Piece =>
  fused(
    k`${FALCON.at(40, -6, 6, 1.1)}, 46 20, 22 24, -8 22, -40 18, -92 22 c, -90 8 c, -96 -2 c, -50 -6, -14 -16, 18 -18`,
    k`26 -14 c, 16 -34, -8 -45, -38 -44, -76 -32 c, -50 -24, -30 -14, -18 -4 c`,
    k`22 16 c, 10 36, -12 46, -40 45, -74 36 c, -50 30, -32 24, -22 14 c`,
  )
    .holed(
      dot(42, -8, 3.4),
      k`25 -6 c, 31 -2, 32 8, 27 14 c, 19 8, 19 0`,
      crease(k`8 -24, -14 -35, -42 -36`, 4.4),
      [-4, -20, -36].map((x) => crease(k`${x} 0, ${x - 5} 6, ${x} 12`, 4)),
    )
    .turned(54)

/** A dark moustache between its white cheek and throat. */
export const peregrinePerched = (): Piece =>
  fused(
    k`${FALCON.at(24, -89)}, ${PERCHED}`,
    k`-24 2 c, -6 -2, 30 -3, 44 4 c, 54 16, 50 28 c, 60 44 c, -8 44 c, -4 28, -12 16 c`,
    feet,
  ).holed(
    dot(26, -92, 3),
    k`10 -86 c, 17 -83, 19 -72, 14 -64 c, 6 -70, 6 -79`,
    [-48, -36, -24].map((y) => crease(k`22 ${y}, 29 ${y + 4}, 36 ${y}`, 4)),
    crease(k`2 -58, 10 -42, 3 -22, -13 -8`, 4.6),
    crease(k`14 16, 24 22, 20 34`, 4.4),
  )

/** Hooded, on the falconer's glove. */
export const falconOnGlove = (): Piece =>
  fused(
    k`42 -80 c, 36 -83, 32 -79 c, 34 -64, 34 -48, 28 -30, 20 -18, 6 -14, -6 -18, -24 14 c, -34 10 c, -28 -24,
      -22 -46, -12 -64, -2 -84, 10 -95, 24 -97, 37 -92`,
    stroke(taper(4, 4), k`16 -94, 12 -104, 4 -108`),
    k`-10 -6 c, 4 -8, 24 -8, 34 -4, 50 -2, 54 6, 46 10 c, 30 12, 24 16 c, 10 26, -14 36 c, -10 44 c, -44 56 c,
      -56 24 c, -26 14 c`,
    [6, 18].map((x) => stroke(6, k`${x - 1} -18, ${x} -2`)),
  ).holed(
    slot(k`6 -82, 16 -74, 30 -72`, 3.2),
    slot(k`22 -92, 23 -83, 20 -78`, 3),
    slot(k`2 -62, 8 -44, 0 -30, -12 -18`, 3.2),
    slot(k`-36 24, -26 44`, 3),
  )

/** It carries its fish head first. */
export const osprey = (): Piece[] => {
  // Its eye is near the right end, at 42 28, and its forked tail at the left, with the notch at
  // -42 30 between tips at y 14 and 46. It therefore points the same way as the bird, whose head
  // lies at x 60.
  const fish = k`56 30 c, 42 19, 20 16, -4 20, -28 27, -46 14 c, -42 30, -48 46 c, -28 36, -4 42, 20 44, 42 41`
  // One flat list of four strokes: two legs, then the toes of each. The toes for 20 run from x 13
  // to 27 and cross the end of the first leg at 20 18. The list is used twice below, fused with
  // the bird and again to cut the fish, so the grip and its gap stay in step.
  const legs = [
    [stroke(7, k`16 -4, 20 18`), stroke(7, k`-4 -4, -2 20`)],
    [20, -2].map((x) => stroke(6, k`${x - 7} 22, ${x} 19, ${x + 7} 22`)),
  ].flat()
  // The fish is cut back to 3.4 from the legs and toes, which may leave it in several pieces, so
  // the result is spread into the list. Legs are all it is measured against: a body or wing moved
  // down onto the fish would overlap it without a gap.
  return [
    ...inFlight(
      fused(
        k`${HAWK.at(60, -22, 4, 0.9).nodes.slice(1)}, 46 4, 28 9, 6 6, -24 4, -58 12 c, -62 -2 c, -32 -12, -4 -20,
          20 -24, 36 -28`,
        legs,
      ).holed(dot(61, -23, 2.5, 2, 15), crease(k`48 -26, 46 -16, 40 -10`, 4)),
      RAISED_WING.at(6, -12, -24, 1.1),
      RAISED_WING.at(30, -18, 22, 0.9),
    ),
    ...behind(fish.holed(dot(42, 28, 2.4), crease(k`30 23, 27 30, 30 37`, 3.8)), legs, { gap: 3.4 }),
  ]
}

/** Hunched, with a bare neck. */
export const vulture = (): Piece =>
  fused(
    k`58 -66, 60 -56, 55 -48 c, 51 -56, 43 -58 c, 34 -60, 28 -54 c, 30 -40, 26 -22, 18 -10, 4 -2, -14 0,
      -32 26 c, -44 20 c, -40 -18, -38 -54, -24 -78, -4 -88, 12 -82, 22 -72, 34 -76, 44 -77, 52 -74`,
    k`-28 2 c, -6 -4, 24 -6, 42 0 c, 52 14, 66 24 c, 74 46 c, -22 46 c, -16 24, -30 12 c`,
    [4, 18].map((x) => stroke(6, k`${x - 1} -12, ${x} 0`)),
  ).holed(
    dot(45, -68, 2.4),
    slot(k`14 -72, 20 -60, 26 -52`, 3.2),
    slot(k`-4 -64, 6 -42, -4 -20, -20 -6`, 3.2),
    slot(k`12 14, 26 22, 20 36`, 3),
  )

/** All down and hunger, behind the rim of its nest. */
export const eaglet = (): Piece[] => {
  // The lower edge at y -20 is not meant to be seen. It lies just below the rim of the nest, which
  // passes y -21 at x -30 and 30, so the cut along the rim makes the visible bottom. Raising the
  // chick by more than a little would bring this edge into view.
  const chick =
    k`-32 -20 c, -35 -38, -28 -52, -19 -62, -21 -78, -12 -92, 4 -98, 20 -94, 28 -84 c, 40 -82, 48 -73, 46 -59 c,
    39 -66, 31 -66 c, 25 -60, 33 -46, 35 -20 c`.holed(
      dot(12, -80, 4.4),
      crease(k`38 -73, 30 -73, 22 -70`, 3.4),
      crease(k`-16 -48, -13 -36, -2 -32`, 4.2),
    )
  // The loose twigs start inside the nest, at x 48 and 46, and stick out to 70 and 66; a start
  // beyond the side would leave them floating. The three creases are cut after the fusing, through
  // the finished shape.
  const nest = fused(
    k`-60 -28 c, -30 -21, 30 -21, 60 -28 c, 56 -10, 38 5, 16 11, -16 11, -38 5, -56 -10`,
    both(stroke(5.4, k`48 -18, 70 -27`), stroke(5.4, k`46 -5, 66 -6`)),
  ).holed(
    crease(k`-42 -14, -20 -9, 20 -9, 42 -14`, 4.9),
    crease(k`-26 -1, -4 2`, 4),
    crease(k`6 1, 28 -2`, 4),
  )
  // The nest comes first and so lies in front: it stays whole, and the chick ends 3.6 above the
  // rim.
  return layered([nest, chick], { gap: 3.6 })
}

/** The head and both halves of the beak, a facet each. */
export const eagleHeadGeometric = (): Piece[] => [
  k`-34 -44, -8 -62, 24 -62, 41 -50, 33 12, 24 22, 36 50, 14 44, 4 64, -14 46, -34 62, -40 38, -60 40, -50 -8`
    .straight()
    .holed(k`-2 -40, 31 -28, 11 -19`),
  k`46 -49, 68 -46, 86 -30, 92 -4, 84 20, 76 -2, 64 -10, 41 -12`.straight(),
  k`40.4 -7, 62 -5.4, 69 2, 60 11, 38 12`.straight(),
]

/**
 * The outline is given for the right side from 0 -34 to 0 42, both on the axis, and half mirrors
 * it. The two triangles in each wing are mirrored as well, which makes four holes. The one in the
 * tail is already even about x 0 and stays outside both(), or it would be cut twice.
 */
export const hawkGeometric = (): Piece =>
  half`0 -34, 7 -28, 11 -16, 30 -26, 56 -24, 84 -34, 74 -22, 90 -18, 76 -10, 88 -2, 70 0, 76 12, 54 8, 30 12,
    13 10, 22 36, 0 42`
    .straight()
    .holed(both(k`18 -14, 38 -18, 26 -2`, k`44 -16, 66 -18, 52 -2`), k`-6 30, 0 14, 6 30`)
