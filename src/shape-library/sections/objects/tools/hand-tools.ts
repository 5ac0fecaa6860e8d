// Tools that the hand moves.
import { box, dot, fused, k, layered, type Node, type Piece, stroke, taper } from '../../../drawing'

/** A drawing that stands upright, leant over. */
const leant = (degrees: number, ...pieces: readonly Piece[]) =>
  pieces.map((piece) => piece.turned(degrees, 0, -55))

/**
 * Drawn upright and then leant as a whole, so the coordinates can be read as if the hammer stood
 * straight. The neck is fused to the head and ends at y -50; the grip starts at -46.6, which
 * leaves a gap of 3.4 between the two pieces.
 */
export const hammer = () =>
  leant(
    32,
    fused(
      k`-34 -86 c, -26 -104, -12 -109, 6 -109 c, 12 -107 c, 20 -109 c, 32 -110 c, 32 -86 c, 20 -87 c,
        12 -91 c, 4 -90 c, -12 -92, -22 -90, -30 -78 c`,
      k`-4.4 -92 c, 4.4 -92 c, 5 -50 c, -5 -50 c`,
    ),
    k`-5 -46.6 c, 5 -46.6 c, 7.6 -30, 7 -10, 7 -3 c, 0 1, -7 -3 c, -7 -10, -7.6 -30`.holed(
      stroke(2.8, k`0 -38, 0 -8`, 'butt'),
    ),
  )

/**
 * Handle and blade are separate pieces, 3.4 apart at y -68 and -64.6.
 */
export const screwdriver = () =>
  leant(
    38,
    k`-9 -116 c, 0 -119, 9 -116 c, 10 -104, 9 -86, 6 -76, 7 -68 c, -7 -68 c, -6 -76, -9 -86, -10 -104`.holed(
      stroke(2.8, k`-3.4 -110, -3.4 -84`, 'butt'),
      stroke(2.8, k`3.4 -110, 3.4 -84`, 'butt'),
    ),
    k`-3.4 -64.6 c, 3.4 -64.6 c, 3.4 -12 c, 5.6 -8 c, 4 2 c, -4 2 c, -5.6 -8 c, -3.4 -12 c`,
  )

export const adjustableWrench = () =>
  leant(
    34,
    k`-6 -72 c, -7 -30, -9 -8, 0 2, 9 -8, 7 -30, 6 -72 c, 20 -78, 25 -90, 22 -104 c, 14 -112 c, 10 -96 c,
      -7 -94 c, -10 -110 c, -20 -106 c, -24 -92, -18 -78`.holed(
      dot(0, -10, 3.6),
      stroke(2.8, k`0 -62, 0 -24`, 'butt'),
      stroke(2.8, k`-8 -84, 11 -86`, 'butt'),
    ),
  )

/**
 * The order decides what covers what: the pivot is cut out of both arms, and the first arm passes
 * over its mirror image where they cross. With the arms swapped, the other one would lie on top.
 */
export const pliers = () => {
  const arm = k`-1.6 -108 c, -1.6 -76 c, 8 -66, 17 -50, 21 -28, 19 -2 c, 14 1, 9 -2 c, 11 -26, 6 -42, -4 -54,
    -13 -66, -16 -80, -12 -96, -7 -108 c`
  return layered([dot(0, -62, 6).holed(dot(0, -62, 2.2)), arm, arm.mirrored()])
}

export const handsaw = () => {
  // Each step gives the root and the point of one tooth, from (-62, -12) and (-55, -5) to (18, -7)
  // and (25, 0). The half unit of rise per tooth slants the row along the blade. `corner` keeps
  // the teeth sharp, and `as const` keeps its type the literal true through `flat`.
  const teeth: Node[] = Array.from({ length: 11 }, (_, i) => [
    { x: -62 + 8 * i, y: -12 + 0.5 * i, corner: true as const },
    { x: -55 + 8 * i, y: -5 + 0.5 * i, corner: true as const },
  ]).flat()
  return [
    k`${teeth}, 27 -4 c, 34 -40 c, -60 -26 c, -64 -22 c`.holed(dot(-52, -19, 2.2)),
    k`30.6 -2 c, 37.4 -42 c, 50 -44, 60 -38, 62 -30 c, 56 -26, 56 -18, 64 -8 c, 62 0, 50 2`.holed(
      k`43 -34, 50 -35, 49 -22, 52 -12, 46 -7, 40 -10`,
    ),
  ]
}

/**
 * Frame and blade are separate, 3 apart. The blade's outline comes down its right end at x 40, so
 * the teeth are listed from right to left, from x 36 to -56, before it closes at -62. The opposite
 * order would make the outline cross itself.
 */
export const hacksaw = () => [
  fused(
    k`-62 -38 c, -58 -44, 32 -44 c, 44 -42, 50 -36, 58 -22, 62 -8, 60 0, 50 2, 44 -4, 42 -16 c, 34 -16 c,
      34 -37 c, -55 -37 c, -55 -10 c, -62 -10 c`.holed(k`42 -36 c, 48 -30, 54 -16, 54 -8, 50 -8, 47 -20,
        41 -22 c`),
  ),
  k`-62 -7 c, 40 -7 c, 40 -2 c,
    ${Array.from({ length: 12 }, (_, i) => [
      { x: 36 - 8 * i, y: -2, corner: true as const },
      { x: 32 - 8 * i, y: 1.6, corner: true as const },
    ]).flat()}, -62 -2 c`,
]

/**
 * The head is two pieces, one on either side of the handle. They start at 8.4 where the handle's
 * half width is about 5, so the handle seems to pass through.
 */
export const axe = () =>
  leant(
    30,
    k`-5 -100 c, 5 -100 c, 5.4 -60, 4 -30, 8 -6 c, 2 1, -6 -1 c, -4 -30, -5 -60`,
    k`8.4 -112 c, 8.4 -84 c, 20 -82, 32 -72, 38 -66 c, 46 -84, 46 -110, 38 -126 c, 30 -116, 20 -112`,
    k`-8.4 -110 c, -8.4 -86 c, -17 -88 c, -17 -108 c`,
  )

/**
 * The reel has a radius of 16.6 in an opening of 20, and the tape starts 3 beyond the case. These
 * gaps keep the three pieces distinct in one colour.
 */
export const tapeMeasure = () => [
  k`-34 -62, -26 -72, 0 -74, 26 -70, 36 -56, 38 -34, 38 -4 c, -38 -4 c, -40 -34`.holed(dot(-2, -40, 20)),
  dot(-2, -40, 16.6).holed(dot(-2, -40, 5)),
  k`41 -14 c, 70 -14 c, 70 2 c, 64.6 2 c, 64.6 -5 c, 41 -5 c`,
]

/**
 * The bubble keeps 3.4 from the top and bottom of its opening, and the lines in the round vials
 * stop 3.4 short of the edge. One line is upright and the other level, so the two vials differ.
 */
export const spiritLevel = () => [
  box(-64, -28, 64, 0, 4).holed(box(-18, -22, 18, -6, 7.9), dot(-46, -14, 8), dot(46, -14, 8)),
  box(-7, -18.6, 7, -9.4, 4.5),
  stroke(3.4, k`-46 -18.6, -46 -9.4`, 'butt'),
  stroke(3.4, k`41.4 -14, 50.6 -14`, 'butt'),
]

export const paintbrush = () =>
  leant(
    30,
    k`-3.4 -120 c, 0 -122, 3.4 -120 c, 6 -104, 6 -88, 10 -74 c, 20 -66, 21 -58 c, -21 -58 c, -20 -66,
      -10 -74 c, -6 -88, -6 -104`.holed(dot(0, -113, 2.2)),
    box(-21, -55, 21, -43).holed(stroke(2.8, k`-15 -49, 15 -49`, 'butt')),
    k`-21 -40 c, 21 -40 c, 22 -24, 18 -10, 15 2 c, 9 -5 c, 4 4 c, -3 -4 c, -8 3 c, -14 -4 c, -20 -22`.holed(
      stroke(2.8, k`-8 -34, -8 -16`, 'butt'),
      stroke(2.8, k`7 -34, 7 -18`, 'butt'),
    ),
  )

/**
 * The wire runs 2 into the handle's top, from y -48 to -46, which closes the joint although they
 * are separate pieces.
 */
export const paintRoller = () => [
  box(-40, -112, 32, -84, 7).holed(stroke(2.8, k`-32 -92, 24 -92`, 'butt')),
  stroke(4.6, k`32 -98, 46 -98, 48 -94, 48 -74, 44 -71, 6 -67, 2 -63, 2 -46`, 'butt'),
  k`-5 -48 c, 9 -48 c, 11 -30, 10 -10, 9 0 c, 2 3, -5 0 c, -6 -10, -7 -30`.holed(dot(2, -7, 2.4)),
]

/**
 * Drawn point down and then turned almost right over. The tip at (0, -10) lies 45 below the
 * turning point, and -140 degrees brings it to about (29, -89), at the upper right.
 */
export const trowel = () =>
  leant(
    -140,
    k`-24 -68 c, -12 -72, 12 -72, 24 -68 c, 16 -40, 3 -10 c, -3 -10 c, -16 -40`.holed(
      stroke(2.8, k`0 -60, 0 -30`, 'butt'),
    ),
    stroke(4.6, k`0 -68, 0 -80, -10 -84, -10 -92`, 'butt'),
    k`-16 -90 c, -4 -90 c, -2 -104, -4 -120 c, -10 -123, -16 -120 c, -18 -104`,
  )

export const shovel = () =>
  leant(
    28,
    fused(k`-14 -122 c, 14 -122 c, 14 -115 c, 4 -102 c, 3.6 -52 c, -3.6 -52 c, -4 -102 c, -14 -115 c`).holed(
      k`-6.4 -116 c, 6.4 -116 c, 0 -107 c`,
    ),
    k`-18 -48 c, 18 -48 c, 19 -26, 12 -8, 0 4, -12 -8, -19 -26`.holed(stroke(2.8, k`0 -40, 0 -18`, 'butt')),
  )

/**
 * The tines start on the centre line of the crossbar, so they fuse with it. The last factor of
 * 1.04 spreads their tips slightly, from 27.4 to about 28.5 for the outer ones, while the middle
 * one stays straight because its x is 0.
 */
export const rake = () =>
  leant(
    26,
    fused(
      stroke(5, k`0 -124, 0 -26`),
      stroke(6, k`-30 -24, 30 -24`, 'butt'),
      ...[-27.4, -13.7, 0, 13.7, 27.4].map((x) =>
        stroke(taper(5, 3.6), k`${x} -24, ${x} -10, ${x * 1.04} 2`, 'butt'),
      ),
    ),
  )

/**
 * The handle's top stands 3 above the head, at -114 against -111, and is fused with it, so the eye
 * of the head shows in the outline.
 */
export const pickaxe = () =>
  leant(
    28,
    fused(
      k`-56 -78 c, -40 -98, -20 -109, 0 -111, 20 -109, 40 -98, 56 -78 c, 54 -75 c, 36 -90, 18 -98, 0 -99,
        -18 -98, -36 -90, -54 -75 c`,
      k`-7 -114 c, 7 -114 c, 6 -92 c, 4.4 -60 c, 5.6 0 c, -5.6 0 c, -4.4 -60 c, -6 -92 c`,
    ),
  )

/**
 * The screw lies on x -24 in both lower pieces. It is interrupted around the frame's arm, which
 * spans y -42 to -30: the upper part ends at -46 and the lower begins at -26.6, so it seems to
 * pass through.
 */
export const gClamp = () => [
  k`-34 -104 c, -20 -112, 10 -112, 28 -98, 36 -74, 30 -46, 14 -32, -14 -30 c, -30 -30 c, -30 -42 c, -12 -43,
    6 -46, 17 -58, 19 -76, 12 -92, -4 -98, -16 -98 c, -16 -90 c, -34 -90 c`,
  fused(k`-34 -76 c, -14 -76 c, -16 -69 c, -32 -69 c`, stroke(6, k`-24 -72, -24 -46`, 'butt')),
  fused(stroke(6, k`-24 -26.6, -24 -4`, 'butt'), stroke(4.6, k`-40 -4, -8 -4`), dot(-24, -4, 5)),
]

/**
 * Each thread is a slanted stroke, 6 higher at its right end, and gets narrower by 1 on each side
 * as the shank tapers: the first reaches from -13 to 13, the fifth from -9 to 9. The slot in the
 * head is cut after everything is fused.
 */
export const screw = () =>
  leant(
    28,
    fused(
      k`-20 -106 c, -14 -116, 14 -116, 20 -106 c, 8 -94 c, 7 -80 c, 6 -24 c, 1.4 0 c, -1.4 0 c, -6 -24 c,
        -7 -80 c, -8 -94 c`,
      ...[-82, -69, -56, -43, -30].map((y, i) => stroke(4.6, k`${-13 + i} ${y + 3}, ${13 - i} ${y - 3}`)),
    ).holed(stroke(3, k`-10 -107, 10 -107`, 'butt')),
  )

/**
 * Handle, lid and box stand about 3 apart. The catch is a separate piece inside its own opening,
 * with 3 to 3.4 of space around it.
 */
export const toolbox = () => [
  k`-28 -63 c, -28 -78, -20 -84 c, 20 -84 c, 28 -78, 28 -63 c, 20 -63 c, 20 -72, 16 -76 c, -16 -76 c, -20 -72,
    -20 -63 c`,
  box(-60, -60, 60, -38, 3).holed(
    stroke(2.8, k`-50 -49, -18 -49`, 'butt'),
    stroke(2.8, k`18 -49, 50 -49`, 'butt'),
  ),
  box(-56, -34.8, 56, 0, 2).holed(box(-9, -28, 9, -16, 1.6)),
  box(-5.6, -25, 5.6, -19, 1.4).detail(),
]
