/*
 * Draws objects such as crowns, instruments, household things and tools as functions without
 * arguments, each returning one outline or a list of separate pieces. Symmetrical drawings give
 * the right side to `half`, or one piece to `both`, and get the other side by mirroring about x 0.
 * Parts that belong together overlap before they are fused, and parts that should read as separate
 * keep a gap. Anchor, umbrella, peace sign, scissors, balloon and scales are drawn within about 1
 * of the origin, the others in tens of units.
 */
import {
  arc,
  around,
  blob,
  both,
  box,
  capsule,
  disc,
  dot,
  fused,
  half,
  hoop,
  k,
  layered,
  lens,
  oval,
  pen,
  rect,
  stroke,
  thorn,
  trapezoid,
} from '../../../drawing'

const { slot } = pen({ ends: 'round' })

export const crown = () => [
  half`0 -46 c, 18 -8 c, 52 -32 c, 44 20 c, 0 20 c`.holed(
    half`0 -14 c, 7 -3 c, 0 8 c`,
    both(disc(4.6, 18).at(24, 6)),
  ),
  box(-44, 25.4, 44, 38, 2),
]

export const pointedCrown = () =>
  half`0 -52 c, 11 -12 c, 28 -42 c, 33 -6 c, 60 -30 c, 47 40 c, 0 40 c`.holed(
    slot(k`-39 16, 39 16`, 3.4),
    [-28, -14, 0, 14, 28].map((x) => disc(4, 18).at(x, 28)),
  )

/**
 * The orbs come first, so the body is cut back around them and the points seem to carry them
 * without touching.
 */
export const orbCrown = () =>
  layered([
    [dot(-45, -36, 8), dot(0, -48, 8), dot(45, -36, 8)],
    half`0 -44 c, 3 -44 c, 18 -8 c, 41 -32 c, 46 -32 c, 40 34 c, 0 34 c`.holed(stroke(4, k`-30 20, 30 20`)),
  ])

/** One loop runs on in the other. */
export const infinity = () =>
  fused(both(stroke(13, k`0 0, 17 -16, 38 -24, 56 -17, 63 0, 56 17, 38 24, 17 16, 0 0`)))

/**
 * The shaft starts at y -22, inside the metal of the bow, which lies between -31 and -19 there.
 * Any higher than -31 and it would show in the hole.
 */
export const key = () =>
  fused(
    hoop(23, 11, 40).at(0, -42),
    stroke(9.6, k`0 -22, 0 60`, 'butt'),
    box(-9, -20, 9, -12, 2),
    box(0, 30, 22, 40, 2),
    box(0, 48, 17, 60, 2),
  )

/**
 * The shackle's ends go 8 below the top of the body, so the two fuse. The keyhole is fused first
 * as well, since its disc and its flare overlap.
 */
export const padlock = () =>
  fused(
    box(-38, -8, 38, 56, 9),
    stroke(11, k`-23 0 c, -23 -24, -18 -42, 0 -49, 18 -42, 23 -24, 23 0 c`, 'butt'),
  ).holed(fused(disc(8, 24).at(0, 18), k`-3 20 c, 3 20 c, 6 40 c, -6 40 c`))

export const bell = () => [
  fused(
    half`0 -52, 14 -50, 26 -40, 31 -22, 33 4, 40 20, 50 30 c, 50 38 c, 0 38 c`,
    disc(8, 24).at(0, -54),
  ).holed(slot(k`-20 10, -20 -12, -14 -32`, 4)),
  k`-15 43 c, 15 43 c, 12 54, 0 58, -12 54`,
]

/**
 * The flag's left edge is the stem's: 6 less half of 6.6 is 2.7. A change to the stem's width or
 * place has to be carried over to the flag.
 */
export const musicNote = () =>
  fused(
    oval(20, 14.6, 32).at(-10, 44, -22),
    stroke(6.6, k`6 42, 6 -62`, 'butt'),
    k`2.7 -62 c, 9 -62 c, 12 -44, 30 -34, 36 -14, 32 2, 26 12 c, 28 -6, 20 -18, 9 -24 c, 2.7 -24 c`,
  )

export const musicNotes = () =>
  fused(
    oval(15, 11, 20).at(-34, 40, -16),
    oval(15, 11, 20).at(28, 32, -16),
    k`-26 -42 c, 42 -52 c, 42 32 c, 35.4 32 c, 35.4 -31 c, -19.4 -23 c, -19.4 40 c, -26 40 c`,
  )

/**
 * The last piece is one closed outline: along the outer arc, out to a fluke tip, back along the
 * inner arc and out to the other tip. The two arcs run in opposite directions for that reason.
 */
export const anchor = () => [
  hoop(0.18, 0.09, 16).at(0, -0.8),
  rect(0.07, 0.68).at(0, 0.04),
  box(-0.42, -0.32, 0.42, -0.18),
  k`${arc(0.6, 160, 20, 18)}, 0.82 -0.03, ${arc(0.44, 20, 160, 18)}, -0.82 -0.03`.at(0, 0.18),
]

/**
 * The second box overlies the upper part of the first, so the rounding of 11 shows at the foot
 * while the sides run up to the rim. The opening leaves 7 of rim at the sides and 4.4 in front.
 */
export const mug = () =>
  fused(
    oval(35, 9, 48).at(0, -38),
    box(-35, -38, 35, 44, 11),
    box(-35, -38, 35, 0),
    stroke(9.4, k`31 -24, 48 -27, 59 -16, 57 6, 46 17, 31 21`),
  ).holed(oval(28, 4.6, 40).at(0, -38))

export const umbrella = () => {
  // The four scallops run from right to left, because the canopy's arc ends at its right edge, x
  // 1, where the first scallop begins (0.75 + 0.25).
  const hem = [0.75, 0.25, -0.25, -0.75].flatMap((x) => [...arc(0.25, 0, -180, 6, x, 0.1, 0.1375)])
  // The crook's two arcs share a centre at x -0.14, so their ends meet the shaft's sides exactly:
  // -0.14 + 0.19 is 0.05 and -0.14 + 0.09 is -0.05. Shaft and crook are thus both 0.1 thick.
  return [
    k`${arc(1, 180, 360, 24, 0, 0.1, 0.95)}, ${hem}`.fitted().scaled(1, 0.6).at(0, -0.4),
    k`-0.05 0.1, 0.05 0.1, ${arc(0.19, 0, 180, 12, -0.14, 0.72)}, ${arc(0.09, 180, 0, 10, -0.14, 0.72)}`,
  ]
}

export const rocket = () => [
  half`0 -66 c, 13 -52, 20 -34, 21 -12, 17 14, 13 26 c, 0 26 c`.holed(disc(8, 24).at(0, -22)),
  both(k`24.6 -4 c, 38 12, 42 30, 38 46 c, 30 34, 17 27 c, 22 12`),
  half`0 31 c, 10 31 c, 12 44, 4 54, 0 66 c`,
]

/**
 * Glass, the two rings of the cap and the tip stand 5 apart, at 25 to 30, 38 to 43 and 51 to 56.
 */
export const lightbulb = () => [
  half`0 -62, 22 -58, 37 -42, 40 -22, 32 -2, 21 12, 17 25 c, 0 25 c`.holed(
    slot(k`-26 -26, -22 -40, -9 -48`, 4.4),
  ),
  box(-17, 30, 17, 38, 3),
  box(-17, 43, 17, 51, 3),
  half`0 56, 11 56 c, 8 64, 0 65`,
]

export const peaceSign = () => [
  hoop(1, 0.82, 40),
  capsule(1.7, 0.09, 90),
  both(capsule(0.82, 0.09, 135).at(-0.29, 0.5)),
]

/**
 * Blade, shank and ring are placed for one side and flipped about y 0; the disc of the pivot sits
 * on that line and needs no twin.
 */
export const scissors = () => {
  const blade = lens(1.15, 0.2).at(0.31, 0.2, 20)
  const shank = capsule(0.44, 0.07, -143).at(-0.376, -0.095)
  const ring = hoop(0.26, 0.16, 20).at(-0.72, -0.35)
  return [blade, blade.flipped(), shank, shank.flipped(), ring, ring.flipped(), disc(0.09, 10).at(-0.25, 0)]
}

export const giftBox = () => [
  fused(both(stroke(7.4, k`0 -40, 9 -56, 27 -62, 36 -52, 26 -42, 0 -40`)), disc(7, 20).at(0, -41.6)),
  box(-50, -32, 50, -12, 3).holed(box(-6, -27.6, 6, -16.4)),
  box(-43, -7, 43, 56, 3).holed(box(-6, -1, 6, 50)),
]

export const balloon = () => {
  // The string waves through 1.1 periods from y 0.28 to 0.96. Starting at x -0.034 with a width of
  // 0.068 centres its upper end under the knot.
  const string = Array.from({ length: 15 }, (_, i) => ({
    x: 0.07 * Math.sin((2.2 * Math.PI * i) / 14) - 0.034,
    y: 0.28 + (0.68 * i) / 14,
  }))
  return [
    blob([1, 0.95, 0.9, 0.95], 40).scaled(0.55, 0.62).at(0, -0.35),
    thorn({ x: 0, y: 0.12 }, { x: 0, y: 0.35 }, 0.2),
    k`${string}, ${string.map(({ x, y }) => ({ x: x + 0.068, y })).reverse()}`,
  ]
}

export const openBook = () => [
  both(
    k`3 -32 c, 16 -42, 38 -44, 58 -38 c, 58 28 c, 38 22, 16 25, 3 35 c`.holed(
      [0, 15, 30].map((y) => slot(k`14 -22, 30 -28, 47 -26`, 3.6).at(0, y)),
    ),
  ),
  half`0 43 c, 14 33, 36 30, 64 36 c, 64 -26 c, 70 -26 c, 70 44 c, 40 37, 18 40, 0 50 c`,
]

export const phoneHandset = () =>
  half`0 -27, 30 -25, 53 -14, 63 6, 62 17 c, 58 20 c, 34 20 c, 30 17 c, 28 4, 20 -5, 0 -7`.turned(-135)

export const lifebuoy = () => {
  // The bands reach from 27 to 63 while the ring lies between 31 and 58, so they cut right through
  // it and leave four separate arcs.
  const bands = around(4, k`27 -6 c, 63 -13.4 c, 63 13.4 c, 27 6 c`)
  return layered([bands, hoop(58, 31, 60)], { gap: 4 })
}

export const scales = () => {
  const bowl = k`${arc(0.3, 0, 180, 12)}`.scaled(1, 0.7).at(-0.62, -0.14)
  return [
    capsule(1.1, 0.05, 90).at(0, -0.05),
    capsule(1.35, 0.045).at(0, -0.55),
    disc(0.1).at(0, -0.7),
    both(capsule(0.45, 0.03, 90).at(-0.62, -0.35), bowl),
    trapezoid(0.35, 0.45, 0.085).at(0, 0.58),
  ]
}

/**
 * The two holes are the empty parts of the glass; what stays solid reads as sand. The lower hole
 * ends at y 26 in the middle and 32 at the sides, which gives the sand a heaped top.
 */
export const hourglass = () => [
  fused(
    half`0 -52 c, 31 -52 c, 31 -34, 20 -16, 6 0, 20 16, 31 34, 31 52 c, 0 52 c`,
    box(-40, -62, 40, -50, 4),
    box(-40, 50, 40, 62, 4),
  ).holed(half`0 -43 c, 24 -43 c, 22 -32, 15 -22 c, 0 -22 c`, half`0 8, 6 16, 15 24, 21 32 c, 0 26 c`),
]

/** Cut like a brilliant. */
export const gem = () => [
  k`-10 -40 c, 10 -40 c, 21 -17 c, -21 -17 c`,
  k`-20.6 -11 c, 20.6 -11 c, 0 48 c`,
  both(k`35 -40 c, 16 -40 c, 28 -17 c, 59 -17 c`, k`57 -11 c, 27 -11 c, 7 46 c`),
]

/**
 * The chimney's feet lie on the line of the roof: at x 27 the slope from (0, -58) to (62, -2) has
 * come down to about -33.6. The wall's gable runs 8 below the underside of the roof, so a change
 * of pitch concerns both pieces.
 */
export const house = () => [
  k`0 -58 c, 27 -33.6 c, 27 -50 c, 39 -50 c, 39 -23 c, 62 -2 c, 54 7 c, 0 -42 c, -54 7 c, -62 -2 c`,
  half`0 -34 c, 43 5 c, 43 54 c, 13 54 c, 13 20 c, 0 20 c`.holed(disc(8, 24).at(0, -4)),
]

export const envelope = () => [
  k`-56 -38 c, 56 -38 c, 4 6, -4 6`,
  both(k`60 -33 c, 22 1 c, 60 36 c`),
  k`-17.6 5 c, -6 14, 6 14, 17.6 5 c, 56 41 c, -56 41 c`,
]

/**
 * The iris leaves a ring of 6 in its opening. The highlight reaches about 14.9 from the centre,
 * inside the radius of 19, so it stays a closed hole.
 */
export const eye = () => [
  k`-64 0 c, -48 -17, -26 -31, 0 -35.5, 26 -31, 48 -17, 64 0 c, 48 17, 26 31, 0 35.5, -26 31, -48 17`.holed(
    disc(25, 40),
  ),
  disc(19, 36).holed(disc(6.4, 24).at(6, -6)),
]
