// What stands and lies on a desk.
import { arc, behind, box, dot, fused, k, type Piece, slot, spot, stroke, taper } from '../../../drawing'

export const laptop = () => {
  /** Seven keys in a row that grows wider towards us. */
  const keys = (top: number, far: number, bottom: number, near: number) =>
    Array.from({ length: 7 }, (_, i) => {
      // Finds a dividing line between keys, for a row reaching half to either side, and shifts it
      // by inner. With half 40 the first key runs from -40 + 1.6 = -38.4 to -28.6 - 1.6, about
      // -30.2, so 3.2 stays between keys.
      const x = (half: number, at: number, inner: number) => half * ((2 * at) / 7 - 1) + inner
      return k`${x(far, i, 1.6)} ${top} c, ${x(far, i + 1, -1.6)} ${top} c,
        ${x(near, i + 1, -1.6)} ${bottom} c, ${x(near, i, 1.6)} ${bottom} c`
    })
  // The second row starts wider than the first one ends, 44.4 after 43, so the keys keep following
  // the slanting sides of the base.
  return [
    box(-45, -100, 45, -39.4, 4).holed(box(-39, -94, 39, -45.4, 1.6)),
    k`-46 -36 c, 46 -36 c, 60 -6 c, 60 -2, 57 0 c, -57 0 c, -60 -2, -60 -6 c`.holed(
      keys(-31.4, 40, -25.4, 43),
      keys(-22, 44.4, -16, 47),
      k`-13 -12.4 c, 13 -12.4 c, 14 -5 c, -14 -5 c`,
    ),
  ]
}

/**
 * The shade is drawn facing right from its own origin, then turned 52 degrees downwards at the
 * arm's end. The pivot hole comes after fusing, so it goes through arm and joint together.
 */
export const deskLamp = () =>
  fused(
    k`-54 0 c, -52 -6, -42 -10, -24 -10, -14 -6, -12 0 c`,
    stroke(5, k`-33 -8, -42 -60`, 'butt'),
    stroke(5, k`-42 -60, 20 -84`, 'butt'),
    dot(-42, -60, 5.4),
    dot(-33, -10, 5),
    dot(20, -84, 5),
    k`0 -6 c, 10 -9, 30 -18 c, 32 0, 30 18 c, 10 9, 0 6 c, -4 0`.at(22, -84, 52),
  ).holed(dot(-42, -60, 1.8))

/**
 * The rings of the screw narrow by 1 a side at each step: half widths 10, 9 and 8. The rays share
 * the centre of the round part, at -74, and start 5 beyond its top.
 */
export const ideaBulb = () => [
  k`-9 -38 c, -12 -50, -22 -60, -24 -74, -18 -92, 0 -102, 18 -92, 24 -74, 22 -60, 12 -50, 9 -38 c`.holed(
    slot(k`-6 -44, -6 -60, 0 -68, 6 -60, 6 -44`),
  ),
  [-35.6, -27.6, -19.6].map((y, i) => box(i - 10, y, 10 - i, y + 5.4, 1.6)),
  k`-6 -11.6 c, 6 -11.6 c, 4 -7, 0 -5, -4 -7`,
  [-160, -125, -90, -55, -20].map((degrees) =>
    stroke(taper(5, 3.4), [spot(33, degrees, 0, -74), spot(48, degrees, 0, -74)]),
  ),
]

/** One wire in three bends. */
export const paperClip = () =>
  stroke(
    5,
    k`10 -40, ${arc(6, 0, -180, 5, 4, -92)}, ${arc(12, 180, 0, 8, 10, -24)}, ${arc(19, 0, -180, 9, 3, -102)},
      -16 -34`,
  ).turned(28, 3, -62)

/** Its jaw is open; the cap lies over the magazine. */
export const stapler = () => {
  // Drawn level, as a run of points from the rear along the underside to the front and back over
  // the top. The outline below takes it in once it is turned.
  const arm = k`-30 -17 c, 53 -17 c, 53 -25 c, 60 -25 c, 59 -34, 50 -38, 10 -42, -34 -42, -54 -34`
  // Base and arm are one outline. The slot is turned by the same -7 degrees about the same point
  // as the arm, which keeps it parallel; change both together.
  return k`-58 0 c, 60 0 c, 60 -5 c, 54 -8 c, 42 -8 c, 38 -5.6 c, -22 -5.6 c, -32 -9,
    ${arm.turned(-7, -47, -23)}, -60 -24, -58 -12 c`.holed(
    dot(-46, -23, 2.8),
    slot(k`-32 -27, 44 -27`, 2.8).turned(-7, -47, -23),
  )
}

export const printingCalculator = () => {
  const key = (column: number, row: number): Piece => {
    // Each lower row draws in towards the middle of the four columns, at 1.5. The last column
    // stands at 19.2 in row 0 and at 16.5 in row 3.
    const [x, y] = [-30 + 16.4 * column - 0.6 * row * (column - 1.5), -52 + 12.4 * row]
    return box(x - 5.6, y - 4, x + 5.6, y + 4, 1.4)
  }
  const body = k`-40 -88 c, 40 -88 c, 43 -50, 46 -4, 44 0 c, -44 0 c, -46 -4, -43 -50`
  const roll = box(-34, -100, 34, -84, 5)
  const tape = k`-20 -96 c, -20 -128 c, -13 -124 c, -6.5 -128 c, 0 -124 c, 6.5 -128 c, 13 -124 c, 20 -128 c,
    20 -96 c`
  // From back to front come tape, roll and body, each cut back by the one before it with a gap of
  // 2.8. They have to overlap for this: the roll reaches down to -84, past the body's top at -88.
  return [
    behind(tape.holed(slot(k`-12 -116, 12 -116`, 3), slot(k`-12 -108, 4 -108`, 3)), [roll], { gap: 2.8 }),
    behind(roll, [body], { gap: 2.8 }),
    body.holed(
      box(-32, -80, 32, -64, 2),
      [0, 1, 2, 3].flatMap((row) => [0, 1, 2, 3].map((column) => key(column, row))),
    ),
  ]
}

/** A drawing pin from the side. */
export const pushPin = () =>
  k`-30 -112, 30 -112, 30 -104, 16 -98, 16 -66, 34 -56, 34 -48, 4.8 -48, 1.6 0, -1.6 0, -4.8 -48, -34 -48,
    -34 -56, -16 -66, -16 -98, -30 -104`
    .straight()
    .holed(box(-10, -94, -4, -70))
