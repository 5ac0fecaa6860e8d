// What a navigator looks through and at, and what a rower holds.
import { behind, corner, disc, k, type Node, type Piece, spot } from '../../../drawing'
import { animalPen } from '../../../kits/pens'
import { offCircle, onCircle } from './rays'

/**
 * Draws each instrument as outlines in plain numbers, with y growing downwards. The spyglass, oars
 * and paddle give one long edge and add its flipped copy, so both sides stay alike when a number
 * changes; the sextant and compass take their round parts from onCircle and offCircle. Where parts
 * overlap, behind cuts the rear one by those in front, so all of them must already stand in their
 * final places.
 */
const { slot, dot } = animalPen

export function spyglass(): Piece {
  const top = k`-56 -3.2 c, -56 -4.2 c, -22 -4.2 c, -22 -6.6 c, -17 -6.6 c, -17 -5.6 c, 14 -5.6 c, 14 -8.2 c,
    19 -8.2 c, 19 -7.2 c, 52 -7.2 c, 52 -8.4 c, 62 -9.4 c`
  // The stretch comes before the slots and widens the tube alone: 7.2 becomes 9.36, and the first
  // two slots, given in stretched measures, reach half of that, 4.68. The turn comes last and
  // takes the slots along.
  return k`${top}, ${top.flipped()}, -61.5 2.6, -63 0, -61.5 -2.6`
    .scaled(1, 1.3)
    .holed(slot(k`28 -4.68, 28 4.68`, 2.4), slot(k`44 -4.68, 44 4.68`, 2.4), slot(k`56 -6.5, 56 6.5`, 2.4))
    .turned(-24)
}

/** About its pivot, on top. */
export function sextant(): Piece[] {
  const ray = (degrees: number, out: number, aside: number): Node =>
    corner(k`${out} ${aside}`.turned(degrees).nodes[0])
  // Each leg is 7.2 wide. At 60 degrees an aside of -3.6 is the outer side and 3.6 the inner; at
  // 120 degrees the signs swap. The holes leave a crossbar from 50 to 57.5, and the lower one's
  // last arc runs back from 104 to 76 so that its outline does not cross itself.
  const frame = k`${onCircle(9.5, 140, 180, 225, 270, 315, 360)}, ${[ray(60, 12, -3.6), ray(60, 96, -3.6)]},
    ${onCircle(96, 66, 78, 90, 102, 114)}, ${[ray(120, 96, 3.6), ray(120, 12, 3.6)]}`.holed(
    k`${[ray(60, 17, 3.6), ray(60, 50, 3.6)]}, ${onCircle(50, 76, 90, 104)},
      ${[ray(120, 50, -3.6), ray(120, 17, -3.6)]}, ${onCircle(14, 90)}`,
    k`${[ray(60, 57.5, 3.6), ray(60, 85.5, 3.6)]}, ${onCircle(85.5, 76, 90, 104)},
      ${[ray(120, 85.5, -3.6), ray(120, 57.5, -3.6)]}, ${onCircle(57.5, 104, 90, 76)}`,
  )
  const arm =
    k`-7 -19 c, 7 -19 c, 7 -6, 7.6 0, 6.2 4.6, 3.4 7.5 c, 3.4 84 c, 7 84 c, 7 99.5 c, -7 99.5 c, -7 84 c,
    -3.4 84 c, -3.4 7.5 c, -6.2 4.6, -7.6 0, -7 -6`
      .holed(dot(0, 0, 2.6))
      .at(0, -100, -6)
  const telescope = k`-58 -69 c, -50 -69 c, -50 -70.5 c, -17 -70.5 c, -17 -72 c, -10.5 -72 c, -10.5 -60 c, -17 -60 c,
    -17 -61.5 c, -50 -61.5 c, -50 -63 c, -58 -63 c`
  return [arm, telescope, ...behind(frame.at(0, -100), [arm, telescope])]
}

export function compass(): Piece[] {
  const bowl = k`${onCircle(50, -90, -60, -30)}, ${offCircle(50, -8)}, 55 -5 c, 57.5 -6, 60 -4, 60.8 0, 60 4, 57.5 6,
    55 5 c, ${offCircle(50, 8)}, ${onCircle(50, 30, 60, 90, 120, 150)}, ${offCircle(50, 172)}, -55 5 c, -57.5 6,
    -60 4, -60.8 0, -60 -4, -57.5 -6, -55 -5 c, ${offCircle(50, -172)}, ${onCircle(50, -150, -120)}`
  // Reaches of the star's points, clockwise from the top, which is the longest; the odd places are
  // the short diagonals.
  const points = [36.5, 23, 34, 23, 34, 23, 34, 23]
  // Just the number of points counts here: a screw stands 22.5 degrees past each, midway to the
  // next.
  const screws = points.map((_, i) => spot(45, 22.5 + 45 * i))
  return [
    bowl.holed(
      disc(40, 44),
      screws.map(({ x, y }) => dot(x, y, 1.8)),
    ),
    k`${points.flatMap((reach, i) => [spot(reach, -90 + 45 * i), spot(8.5, -67.5 + 45 * i)])}`
      .cornered()
      .holed(dot(0, 0, 3.6)),
  ]
}

export function oars(): Piece[] {
  const top = k`-61.5 -3.9, -59 -2.8 c, -52 -3.4, -46 -3.4 c, -44 -2.4 c, 18 -2.4 c, 26 -5.2, 36 -7.2, 46 -7.6,
    56 -7, 62 -4.6`
  const front = k`-64.5 0, -63.6 -3, ${top}, 64.5 0, ${top.flipped()}, -63.6 3`
    .holed(slot(k`27 0, 54 0`, 2.4))
    .turned(-52)
  // Mirrored after its turn, the second oar leans the other way and crosses the first.
  return [front, ...behind(front.mirrored(), [front])]
}

export function paddle(): Piece {
  const top = k`-64 -8.4 c, -63.4 -9.9, -62 -10.4 c, -60 -10.4 c, -58.6 -9.9, -58 -8.4 c, -58 -2.7 c, 14 -2.7 c,
    23 -7.4, 35 -10.5, 48 -11.2, 58 -9.2, 64 -4.8`
  return k`${top}, 65.5 0, ${top.flipped()}`.holed(slot(k`22 0, 57 0`, 2.4)).turned(38)
}
