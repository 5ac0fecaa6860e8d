// Drums, seen a little from above.
import {
  arc,
  box,
  corner,
  dot,
  fused,
  half,
  k,
  type Piece,
  slot,
  spot,
  stroke,
  taper,
} from '../../../drawing'

/** Its head is an oval about a place, its shell so high and so wide at the foot. */
const drum = (x: number, y: number, across: number, down: number, height: number, foot = across): Piece => {
  // A shell that narrows or widens gets a flatter foot: the larger bongo has a foot of 14 under a
  // head of 21, so its curve drops 0.8 of 6.4, or 5.12. A straight shell keeps the curve of its
  // head.
  const near = foot === across ? down : 0.8 * down
  // Runs over the far edge of the head, down the right side, back along the near edge of the foot
  // and up the left. The near edge of the head is not part of it; lip cuts that in.
  return k`${-across} 0 c, ${arc(across, 202.5, 337.5, 6, 0, 0, down)}, ${across} 0 c, ${foot} ${height} c,
    ${arc(foot, 22.5, 157.5, 6, 0, height, near)}, ${-foot} ${height} c`.at(x, y)
}

/** The near edge of a drum's head. */
const lip = (x: number, y: number, across: number, down: number, width = 2.4): Piece =>
  slot(
    k`${-0.78 * across} ${0.36 * down}, ${-0.4 * across} ${0.78 * down}, 0 ${0.9 * down},
      ${0.4 * across} ${0.78 * down}, ${0.78 * across} ${0.36 * down}`,
    width,
  ).at(x, y)

/** A cymbal and its rod. */
const cymbal = (x: number, y: number, radius: number, lean: number, rod: number): Piece =>
  fused(
    k`${-radius} 0.8 c, ${-radius / 2} -1.4, -3.4 -2.2, -2.8 -4.6, 0 -5.6, 2.8 -4.6, 3.4 -2.2,
      ${radius / 2} -1.4, ${radius} 0.8 c, ${radius / 2} 2.6, 0 3.2, ${-radius / 2} 2.6`.turned(lean),
    stroke(3, k`0 2, 0 ${rod}`, 'butt'),
  ).at(x, y)

const leg = (way: Piece): Piece => stroke(3, way, 'butt')

/**
 * Draws the bass drum from a computed rim and the other drums from drum and lip, with legs fused
 * on before the holes are cut.
 */
export const drumKit = (): Piece[] => {
  // the lugs that hold its head stand out, but for those near the floor
  const rim = Array.from({ length: 16 }, (_, i) => {
    // Starts at the top and goes round in sixteenths, so i = 8 is the bottom.
    const degrees = -90 + 22.5 * i
    // Even steps are plain points on the rim. Of the odd ones, 7 and 9 lie at 67.5 and 112.5
    // degrees, to either side of the bottom, and stay plain too, which leaves six lugs reaching
    // from 25.6 out to 27.8.
    if (i % 2 === 0 || i === 7 || i === 9) return [spot(25.6, degrees)]
    return [
      spot(25.6, degrees - 3.6),
      spot(27.8, degrees - 3.6),
      spot(27.8, degrees + 3.6),
      spot(25.6, degrees + 3.6),
    ].map(corner)
  }).flat()
  // Drawn once in the middle and placed twice below. There each copy is moved first and then
  // turned, as the pivots at -14 and 14 are given for the moved drum.
  const tom = drum(0, -73.6, 11, 3.6, 12).holed(lip(0, -73.6, 9.4, 3.6, 2.8))
  return [
    fused(k`${rim}`.at(0, -30), leg(k`-14 -10, -24 0`), leg(k`14 -10, 24 0`)).holed(dot(8, -22, 5.6)),
    tom.at(-14, 0).turned(-10, -14, -66),
    tom.at(14, 0).turned(10, 14, -66),
    fused(drum(45, -44, 12, 4, 26), leg(k`36 -18, 33 0`), leg(k`54 -18, 57 0`)).holed(lip(45, -44, 12, 4)),
    fused(
      drum(-44, -42, 12, 3.8, 9),
      leg(k`-44 -30, -44 -12`),
      leg(k`-44 -13, -53 0`),
      leg(k`-44 -13, -35 0`),
    ).holed(lip(-44, -42, 12, 3.8)),
    cymbal(-46, -64, 13, -6, 16),
    cymbal(46, -78, 15, 8, 24),
  ]
}

export const snareWithSticks = (): Piece[] => {
  // The tip is fused to the shaft so that the mirrored copy carries both, and the crossed pair
  // then becomes one piece.
  const stick = fused(stroke(taper(4.4, 3), k`-30 -40, 30 -96`, 'round', 'butt'), dot(30.7, -96.7, 2.8))
  return [
    drum(0, -30, 30, 9, 24).holed(
      lip(0, -30, 30, 9),
      slot(k`-25 -10.2, -13 -6.2, 0 -4.8, 13 -6.2, 25 -10.2`, 2.6),
      [-17, -6.2, 6.2, 17].map((x) => {
        // The inner marks sit 1 lower than the outer ones, at -13.4 against -14.4, to follow the
        // curve of the near edge.
        const y = Math.abs(x) > 10 ? -14.4 : -13.4
        return stroke(3, k`${x} ${y - 2}, ${x} ${y + 2}`)
      }),
    ),
    fused(stick, stick.mirrored()),
  ]
}

/**
 * The box reaches into both shells, which joins the drums into one piece.
 */
export const bongos = (): Piece =>
  fused(drum(-22, -52, 21, 6.4, 40, 14), drum(22, -48, 17, 5.4, 36, 11.4), box(-8, -42, 11, -28)).holed(
    lip(-22, -52, 21, 6.4),
    lip(22, -48, 17, 5.4),
    [k`-34 -38, -33 -26`, k`-12 -38, -12.4 -26`, k`31.6 -35, 30.8 -25`].map((way) => stroke(3, way)),
  )

/**
 * The outline is mirrored but the holes are not, so the three slanting cuts all lean the same way.
 * Each is 9 wide and starts at the x where the one before it ends.
 */
export const djembe = (): Piece =>
  half`0 -87, 12 -86, 20 -83.6, 24 -80 c, 23.4 -70, 20.6 -58, 15.4 -47, 11 -38.6, 10 -33, 10 -28, 11.4 -19,
    14 -8, 16 0 c, 0 0`.holed(
    slot(k`-19 -78.4, -10 -76, 0 -75.2, 10 -76, 19 -78.4`, 2.4),
    [-14, -5, 4].map((x) => slot(k`${x} -55, ${x + 9} -70`, 2.8)),
    slot(k`-7.4 -43.4, 7.4 -43.4`, 2.4),
  )
