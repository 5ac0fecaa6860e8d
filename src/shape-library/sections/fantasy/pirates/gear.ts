// What pirates wear, wield and keep.
import {
  behind,
  both,
  box,
  dot,
  fused,
  half,
  k,
  layered,
  limb,
  type Piece,
  slot,
  stroke,
  taper,
} from '../../../drawing'
import { head } from '../../../kits/athletes'

/** Upright over its pommel, its edge to the right. */
const cutlass = fused(
  k`-4 -30 c, 5 -30 c, 12 -62, 20 -90, 26 -116 c, 18 -112 c, 4 -88, -4 -60`,
  k`-10 -28 c, -10 -34 c, 12 -34 c, 12 -28 c`,
  stroke(taper(5, 5.6), k`0 -28, 0 -6`, 'butt'),
  k`0 -31 c, 10 -30, 15.4 -22, 14 -10, 2 -1.6 c, 3 -8 c, 9 -14, 9.6 -22, 4 -27 c`,
  dot(0, -3, 4),
)

export const cutlasses = () => {
  // Only one sword is placed by hand; the other is its mirror image, cut back by behind so that a
  // gap of 3 keeps the crossing legible.
  const front = cutlass.at(-34, 0, 34)
  return [front, behind(front.mirrored(), [front], { gap: 3 })]
}

export const flag = () => {
  // A shaft with two knobs at its right end, which both repeats at the left. It is built about the
  // origin and turned before it goes to (45, -84), so the bones at 32 and -32 degrees cross at
  // that point.
  const bone = (degrees: number) =>
    fused(stroke(5, k`-24 0, 24 0`, 'butt'), both([-2.8, 2.8].map((y) => dot(24, y, 3.6)))).at(
      45,
      -84,
      degrees,
    )
  // half mirrors about x = 0, so the skull is completed there and only then moved to the middle of
  // the cloth.
  const skull = half`0 -14, 8 -12, 13 -4, 12.4 2, 8.4 5 c, 7 6 c, 7 13, 0 14`.at(45, -86)
  // Skull and bones are fused first and cut from the flag as a single hole. The eyes are then laid
  // into that hole as separate details at x 40 and 50; they have to follow the skull if it moves.
  return [
    fused(
      k`0 -116 c, 30 -112, 60 -118, 90 -114 c, 87 -82, 90 -50 c, 60 -54, 30 -48, 0 -52 c`,
      stroke(5, k`-2 0, -2 -118`, 'butt'),
      dot(-2, -121, 4.4),
    ).holed(fused(skull, bone(32), bone(-32))),
    [-5, 5].map((x) => dot(45 + x, -87, 3.6, 3.2).detail()),
  ]
}

/**
 * Bird and perch form one outline. The post runs from y -37 to -3, the heights of the crossbar and
 * the foot, so it meets both, and the crossbar passes through the bird's body.
 */
export const parrot = () =>
  fused(
    k`6 -104, 18 -103, 25 -97 c, 35 -97, 40 -87, 35 -74 c, 30 -81, 23 -82 c, 24 -70, 20 -52, 8 -40, -4 -30,
      -20 2 c, -32 4 c, -27 -26, -19 -48, -14 -68, -10 -92`,
    stroke(5.4, k`-33 -37, 33 -37`),
    stroke(5, k`4 -37, 4 -3`, 'butt'),
    stroke(5.4, k`-10 -3, 18 -3`),
  ).holed(dot(14, -92, 2.6), slot(k`-4 -80, -8 -66, -5 -54, 4 -44`, 3), slot(k`-15 -34, -23 -8`, 2.8))

/** Its brim is turned up to three corners, one of them in front; a plume on its crown. */
export const tricorn = () => {
  const brim = half`0 -30 c, 20 -40, 44 -52, 68 -62 c, 67 -38, 44 -12, 20 -2, 0 2`.holed(
    both(slot(k`6 -20, 30 -31, 56 -46`, 3.8)),
  )
  const plume = k`24 -60 c, 26 -84, 40 -102, 62 -106, 74 -100, 78 -90 c, 66 -90 c, 72 -80 c, 60 -79 c, 62 -70 c, 48 -68, 38 -54 c`
  // From front to back: brim, crown, plume. The crown reaches down to y -16, behind a brim whose
  // upper edge dips to -30 in the middle, and the plume's root starts inside the crown, so neither
  // lower end shows.
  return layered([brim, half`0 -84, 20 -81, 32 -68, 36 -48, 0 -16`, plume], { gap: 3.8, opening: 1.4 })
}

/** Tied behind a skull. */
export const bandana = () => [
  fused(
    k`-40 -44 c, -38 -68, -22 -84, 2 -86, 26 -83, 40 -66, 42 -44 c, 20 -50, -18 -50`,
    dot(-44, -48, 8),
    stroke(taper(14, 9), k`-44 -48, -52 -34, -54 -18`),
    stroke(taper(14, 9), k`-44 -48, -60 -46, -72 -36`),
  ).holed(k`-18 -62, 2 -68, 22 -62`.nodes.map(({ x, y }) => dot(x, y, 4.4))),
  half`0 -40, 20 -39, 36 -35 c, 36 -20, 28 -10, 18 -6 c, 18 8, 14 12, 0 12`
    .at(1, 0)
    .holed(dot(-14, -22, 8.4), dot(16, -22, 8.4), half`0 -12 c, 4.4 -3 c, 0 -3`.at(1, 0)),
]

export const anchor = () => {
  // The outer edge of a link seen from the front; its opening is cut below at the same height,
  // which leaves a wall about 4 thick.
  const link = (y: number) => dot(0, y, 6.4, 9.4)
  // The short strokes at y -95 and -120 are the links seen edge-on. The first runs from -89 to
  // -101, from the ring's rim into the wall of the link at -107, and stops just before its opening
  // at -101.8. The second joins the two open links in the same way. Changing the spacing means
  // changing the strokes, the links and the openings together.
  return fused(
    stroke(7, k`0 -80, 0 -6`, 'butt', 'round'),
    stroke(5.6, k`-22 -68, 22 -68`),
    stroke(7, k`-30 -30, -26 -16, -14 -7, 0 -4, 14 -7, 26 -16, 30 -30`, 'butt'),
    both(k`20 -28 c, 33 -44 c, 40 -24 c`),
    dot(0, -84, 7.4),
    [-95, -120].map((y) => stroke(4.4, k`0 ${y + 6}, 0 ${y - 6}`, 'butt')),
    link(-107),
    link(-132),
  ).holed(
    dot(0, -84, 3.2),
    [-107, -132].map((y) => dot(0, y, 2.4, 5.2)),
  )
}

/** A boot with a folded cuff, and a peg under its leather cup. */
export const pegLeg = () => [
  k`-56 -88 c, -46 -92, -28 -92, -18 -88 c, -15 -76, -17 -64 c, -28 -59, -46 -59, -57 -64 c, -59 -76`.holed(
    k`-50 -86.4 c, -43 -88.6, -31 -88.6, -24 -86.4 c, -31 -83.4, -43 -83.4`,
  ),
  k`-51 -57 c, -42 -54.4, -32 -54.4, -23 -57 c, -24 -42, -23 -30, -16 -22, -4 -18, 8 -14, 10 -4, 8 0 c, -24 0 c,
    -29 -6 c, -33 -6 c, -35 0 c, -51 0 c, -53 -20, -50 -40`.holed(
    slot(k`-46 -27, -24 -24`, 3),
    box(-39, -31, -30, -21),
  ),
  k`22 -88 c, 31 -92, 47 -92, 56 -88 c, 56 -74, 50 -56 c, 28 -56 c, 22 -74`.holed(
    k`28 -86.4 c, 34 -88.6, 44 -88.6, 50 -86.4 c, 44 -83.4, 34 -83.4`,
    slot(k`28 -70, 39 -67, 50 -70`, 3),
  ),
  k`25 -52.6 c, 53 -52.6 c, 52 -45 c, 26 -45 c`,
  k`31 -41.8 c, 47 -41.8 c, 45 -30, 42.4 -10 c, 35.6 -10 c, 33 -30`,
  k`33 -7 c, 45 -7 c, 44 0 c, 34 0 c`,
]

/**
 * The hook's square start at x 2 is buried in the socket, whose front face at x 7 is 8 tall, like
 * the hook's width at its start. From there it thins out to a point.
 */
export const hookHand = () =>
  fused(
    k`-56 -34 c, -26 -38 c, -26 -42 c, -10 -42 c, -10 2 c, -26 2 c, -26 -2 c, -56 -6 c`,
    k`-12 -32 c, 2 -28, 7 -24 c, 7 -16 c, 2 -12, -12 -8 c`,
    stroke(taper(8, 3.6), k`2 -20, 20 -20, 36 -22, 46 -34, 42 -50, 28 -56, 14 -48`, 'butt', 'point'),
  ).holed(slot(k`-21 -36, -21 -4`, 3), dot(-15, -28, 2.6), dot(-15, -12, 2.6), slot(k`-2 -25, -2 -15`, 2.6))

export const barrel = () => {
  // y grows downward, so a positive sag lowers the middle: the top hoop has its ends at y -72 and
  // its middle at -66. The reach stays short of the barrel's side, which is about 26 out at that
  // height, so the staves remain joined at the edges.
  const hoop = (top: number, reach: number, sag: number) =>
    slot(k`${-reach} ${top}, 0 ${top + sag}, ${reach} ${top}`, 3)
  // The tap starts at x 26, inside the barrel's wall, so it fuses with it.
  return fused(
    half`0 -84, 24 -84 c, 28 -62, 30 -42, 28 -18, 24 0 c, 0 0`,
    stroke(5, k`26 -16, 41 -16`, 'butt'),
    stroke(5, k`40 -18, 40 -7`, 'butt'),
    stroke(4.4, k`35 -14, 35 -25`, 'butt'),
    stroke(4.4, k`30 -25, 40 -25`),
  ).holed(hoop(-72, 21.6, 6), hoop(-61, 24, 6), hoop(-22, 24, 6), hoop(-11.4, 21.6, 5))
}

/** A boot with a wide cuff, by its ankle; its toes point to the right. */
const boot = (x: number): Piece[] => [
  stroke(8, k`${x} -4, ${x + 12} -4`),
  k`${x - 8} -26 c, ${x + 8} -26 c, ${x + 5.4} -16 c, ${x + 4.6} -4 c, ${x - 4.6} -4 c, ${x - 5.4} -16 c`,
]

export const pirate = () => {
  // Everything but the far leg becomes one piece. The near leg ends at y -20, inside a boot whose
  // cuff begins at -26, which hides the joint. The cutlass is mirrored so that its edge faces
  // left, then shrunk to 0.66 with its grip at the raised hand near (46, -92).
  const body = fused(
    head(0, 0).at(9, -103, 0, 1.2),
    k`4 -96 c, 17 -93 c, 16 -82 c, 8 -83, 2 -90`,
    k`-18 -116 c, 0 -109, 18 -109, 36 -114 c, 26 -120, 21 -130 c, 12 -127, 4 -134, -6 -128 c, -10 -121`,
    stroke(taper(8, 3), k`-4 -122, -18 -130, -30 -124, -34 -112`, 'round', 'point'),
    stroke(8, k`6 -92, 4 -82`, 'butt'),
    k`-8 -86 c, 12 -87 c, 15 -76, 12 -58, 12 -44 c, 2 -42 c, -8 -38, -24 -24 c, -20 -44, -12 -66`,
    limb(k`4 -50, 20 -36, 22 -20`, [15, 12, 9]),
    boot(22),
    limb(k`6 -80, 30 -76, 46 -92`, [11, 8, 7]),
    limb(k`-4 -80, -20 -70, -8 -56`, [10, 8, 7]),
    cutlass.mirrored().at(48, -86, 4, 0.66),
  ).holed(dot(6, -70, 2.2), dot(6, -59, 2.2))
  // Kept apart from the body so that it alone is cut back: its thigh starts behind the coat, and
  // the gap of 3 separates it from the parts in front.
  const farLeg = fused(limb(k`-2 -48, -12 -34, -24 -20`, [14, 11, 9]), boot(-25))
  return [body, behind(farLeg, [body], { gap: 3 })]
}
