// Owls: faces like discs, eyes in front.
import { both, crease, dot, fused, half, k, type Piece, slot, strip, stroke, taper } from '../../../drawing'
import { openWing } from '../../../kits/birds'

/**
 * A unit kite, one wide and one high about the origin, with its widest point a little above the
 * middle. It is scaled before it is moved, so wide and high are its final size and x and y its
 * middle: bill(0, -66, 6, 11) reaches from x -3 to 3 and from y -71.5 to -60.5.
 */
const bill = (x: number, y: number, wide: number, high: number): Piece =>
  k`0 -0.5 c, 0.5 -0.1, 0 0.5 c, -0.5 -0.1`.scaled(wide, high).at(x, y)

/**
 * A finished piece in a fixed place, shared by the owls that stand with their feet near y 0.
 * Moving it would part it from their toes.
 */
const branch = stroke(taper(9, 7), k`-54 5, -14 4, 20 4, 56 1`)
/**
 * One stroke from x 6 to 15 and its mirror image. They lie across y 0, where they touch both the
 * legs above and the branch below.
 */
const toes = both(stroke(6, k`6 -1, 15 -1`))

/** A light face like a heart, long legs. */
export const barnOwl = (): Piece[] =>
  [
    fused(
      half`0 -103, 16 -104, 29 -95, 32 -78, 27 -60, 30 -44, 26 -24, 15 -10, 13 0 c, 5 0 c, 4 -8 c, 0 12`,
      branch,
      toes,
    ).holed(
      half`0 -86 c, 6 -95, 18 -96, 25 -86, 23 -72, 13 -60, 0 -53 c`,
      both(crease(k`20 -46, 19 -30, 10 -16`, 4.4)),
    ),
    both(dot(11, -80, 3.8, 4.2)),
    bill(0, -66, 6, 11),
  ].flat()

/**
 * The arc round each eye, the eye and the wing line are mirrored, while the bill and the three
 * chevrons lie across the axis and are cut once. The chevrons come every 12 down the breast and
 * shrink from 10 to 9 to 7 on either side. The tail is a separate outline below the branch,
 * starting at y 0 so that it joins on.
 */
export const greatHornedOwl = (): Piece =>
  fused(
    half`0 -90, 10 -92, 18 -100, 28 -112 c, 30 -92, 30 -78, 27 -66, 34 -48, 32 -24, 20 -6, 0 0`,
    branch,
    toes,
    k`-9 0 c, 9 0 c, 8 22 c, 0 25, -8 22 c`,
  ).holed(
    both(
      slot(k`4 -82, 14 -85, 21.6 -78, 19 -66, 8 -61`, 3),
      dot(11, -76, 4.4),
      slot(k`23 -50, 22 -30, 13 -12`, 3),
    ),
    bill(0, -69, 4.4, 10),
    slot(k`-10 -46, 0 -42, 10 -46`, 3),
    slot(k`-9 -34, 0 -30, 9 -34`, 3),
    slot(k`-7 -22, 0 -18, 7 -22`, 3),
  )

/** Small, flat-headed, with stern brows. */
export const littleOwl = (): Piece[] => [
  half`0 -82, 14 -84, 27 -78, 33 -64, 29 -52, 35 -36, 31 -16, 20 -3, 19 2 c, 8 2 c, 6 -2, 0 -2`.holed(
    half`0 -62, 5 -70, 24 -75, 28 -63, 23 -51, 12 -47, 4 -52, 0 -56`,
    [-12, 0, 12].map((x) => dot(x, -33, 2.6, 3.2)),
    [-7, 7].map((x) => dot(x, -21, 2.6, 3.2)),
    both(crease(k`24 -40, 23 -24, 15 -12`, 4)),
  ),
  ...both(dot(14, -61, 6.2).holed(dot(16, -63.4, 2))),
  bill(0, -49, 6, 11),
  k`-26 6 c, 26 6 c, 24 48 c, -24 48 c`.holed(crease(k`-9 14, -10 40`, 4), crease(k`8 18, 9 42`, 4)),
]

/** Its head is tilted. */
export const tawnyOwl = (): Piece => {
  // Tilts a piece by 8 degrees about 0 -80, the middle of the head. The outline and every mark on
  // the face must go through it, or the eyes would slip out of place.
  const face = (piece: Piece) => piece.turned(8, 0, -80)
  // The marks of the face are written out for left and right, because both() round a tilted mark
  // would mirror the tilt as well. The body stays upright, so its wing lines can use it. The head
  // reaches down to y -56 and the body up to -70, which hides the join.
  return fused(
    face(half`0 -108, 16 -106, 28 -94, 29 -78, 22 -62, 0 -56`),
    half`0 -70, 22 -66, 31 -48, 29 -26, 17 -8, 0 -4`,
    stroke(taper(10, 7), k`-60 4, -20 2, 20 -6, 62 -22`),
    k`-8 -4 c, 10 -8 c, 8 22 c, -6 24 c`,
    k`44 -18 c, 38 -36, 46 -50, 58 -58 c, 66 -42, 62 -26, 50 -18 c`,
  ).holed(
    [
      slot(k`4 -98, 15 -99, 22 -88, 19 -74, 9 -69`, 3),
      slot(k`-4 -98, -15 -99, -22 -88, -19 -74, -9 -69`, 3),
      dot(10, -85, 4.4),
      dot(-10, -85, 4.4),
      bill(0, -77, 4.4, 9),
    ].map(face),
    both(slot(k`21 -50, 20 -32, 12 -16`, 3)),
    slot(k`-5 -46, -5 -34`, 3),
    slot(k`5 -40, 5 -28`, 3),
  )
}

/** It comes straight at you. */
export const snowyOwl = (): Piece =>
  fused(
    half`0 -56, 17 -55, 29 -45, 31 -29, 25 -13, 21 8, 13 24, 0 31`,
    both(
      openWing({
        arm: k`16 -10, 40 -30, 66 -38`,
        thick: 19,
        feathers: 7,
        wide: 16,
        first: [30, 84],
        last: [26, 6],
      }),
    ),
    both(stroke(7, k`7 22, 9 37`)),
  ).holed(
    both(dot(12, -34, 5.4), slot(k`34 -14, 50 -26`, 3.8)),
    bill(0, -24, 6, 12),
    slot(k`-10 -4, 0 1, 10 -4`, 3.8),
    slot(k`-8 10, 0 14, 8 10`, 3.8),
  )

/** Its heart-shaped face turned to us, its wings up. */
export const owlFlying = (): Piece[] => [
  fused(
    half`0 -58, 18 -58, 31 -46, 32 -28, 24 -14, 20 6, 13 22, 0 30`,
    both(
      openWing({
        arm: k`16 -6, 42 -24, 60 -58`,
        thick: 18,
        feathers: 7,
        wide: 15,
        first: [24, 74],
        last: [34, -58],
      }),
      k`4 20 c, 16 18 c, 20 40 c, 12 44, 5 42 c`,
    ),
  ).holed(
    half`0 -43 c, 8 -50, 20 -49, 25 -39, 22 -27, 10 -17, 0 -13`,
    both(slot(k`38 -12, 52 -36`, 3.8)),
    slot(k`-9 0, 0 4, 9 0`, 3.8),
    slot(k`-6 11, 0 14, 6 11`, 3.8),
  ),
  ...both(dot(10.4, -35, 4.6, 5)),
  half`0 -31, 3.4 -27, 0 -19 c`,
]

/** Large eyes, and a body of down. */
export const owlet = (): Piece[] =>
  [
    fused(
      half`0 -88, 14 -90, 27 -100 c, 32 -84, 34 -70, 34 -56, 36 -36, 30 -14, 14 -4, 0 -4`,
      both(k`6 -6 c, 22 -8 c, 24 -2, 18 0, 9 0, 5 -2`),
    ).holed(
      both(dot(13.4, -64, 9.4), slot(k`25 -44, 26 -28, 18 -14`, 3)),
      bill(0, -51, 5.4, 10),
      slot(k`-6 -32, 0 -28, 6 -32`, 3),
    ),
    both(dot(12.6, -63, 4.6).detail()),
  ].flat()

export const babyOwls = (): Piece => {
  // Drawn about x 0 with its feet near y 0, so the same outline can be placed twice.
  const baby = fused(half`0 -62, 8 -61, 17 -70 c, 20 -56, 21 -44, 18 -36, 22 -22, 18 -6, 12 2, 0 2`)
  // Given in the baby's own frame, so they have to be cut before it is placed; they then move and
  // shrink along with it.
  const marks = [
    dot(8.4, -46, 5),
    dot(-8.4, -46, 5),
    bill(0, -37, 3.8, 7),
    slot(k`14 -27, 12.6 -18, 8 -10`, 3),
    slot(k`-14 -27, -12.6 -18, -8 -10`, 3),
  ]
  // The second baby is smaller: at 0.9 its eyes go from a radius of 5 to 4.5. The two bodies stand
  // about 5 apart, from x -2 to 3.2, and are joined by the branch alone.
  return fused(
    baby.holed(marks).at(-24, 0),
    baby.holed(marks).at(23, 0, 0, 0.9),
    stroke(8, k`-58 4, -20 3.4, 20 3.4, 58 4`),
  )
}

/**
 * The chevrons narrow as they go down: i widens nothing but takes 3 off each side, giving 12, 9
 * and 6. The diamonds at x -17 and 17 are pieces of their own inside the eye holes, so they must
 * stay smaller than those.
 */
export const owlGeometric = (): Piece[] => [
  fused(
    half`0 -82, 14 -90, 38 -106, 37 -76, 34 -58, 40 -40, 36 -18, 22 -2, 12 0, 12 20, 0 28`.straight(),
    k`-58 -4 c, 58 -4 c, 54 6 c, -54 6 c`.straight(),
  ).holed(
    both(k`4 -68, 11 -78, 26 -80, 31 -70, 26 -56, 12 -54`.straight(), strip(3.4, k`31 -42, 28 -22, 16 -10`)),
    k`-4 -53, 4 -53, 0 -43`.straight(),
    [-36, -25, -14].map((y, i) => strip(3.4, k`${3 * i - 12} ${y}, 0 ${y + 6}, ${12 - 3 * i} ${y}`)),
  ),
  ...[-17, 17].map((x) => k`0 -5.4, 5 0, 0 5.4, -5 0`.straight().at(x, -68).detail()),
]
