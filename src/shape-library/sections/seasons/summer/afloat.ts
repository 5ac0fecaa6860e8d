// On the water. The water line lies near y = 0.
import {
  box,
  disc,
  dot,
  fused,
  half,
  k,
  limb,
  type Node,
  type Piece,
  stacked,
  stroke,
} from '../../../drawing'
import { seasonPen } from '../../../kits/pens'

/**
 * Draws boats, a lighthouse and a paddler, with y growing downward. Solid parts are fused, windows
 * and lines are cut from the result, and stacked lays the parts from back to front. The yacht, the
 * fishing boat and the paddleboarder share sea(), which comes last in their stacks so that the
 * water lies in front. The name line stands for the season pen's slot, used here for fine cuts in
 * sail and deck.
 */
const { slot: line } = seasonPen

/** Water with sharp crests and round troughs. */
const sea = (from: number, to: number, top: number, bottom: number, crests: number): Piece => {
  // From -62 to 64 with 6 crests, a wave is 21 wide: crests fall at -41, -20 and so on up to 64,
  // with troughs halfway between, 3 lower. The count must be whole, as Array.from drops a fraction
  // and the last crest would stop short of the right edge.
  const wide = (to - from) / crests
  const waves = Array.from({ length: crests }, (_, i): Node[] => [
    { x: from + wide * (i + 0.5), y: top + 3 },
    { x: from + wide * (i + 1), y: top, corner: true },
  ])
  return k`${from} ${bottom} c, ${from} ${top + 3} c, ${waves.flat()}, ${to} ${bottom} c`
}

/** It leans away from the wind. */
export const yacht = (): Piece[] => {
  const hull = k`-34 -8 c, 40 -9.6 c, 26 -1, 6 2.6, -18 2, -33.6 -3 c`
  const mainsail = k`-1 -98 c, -1 -16 c, -32 -16 c, -24 -40, -13 -70`
  const jib = k`4.8 -89 c, 8 -88.4 c, 37 -16 c, 9 -16 c, 11 -40, 9.4 -66`
  // Hull and jib turn separately but by the same 15 degrees about the same origin, so the jib
  // keeps its distance from the mast. The sea stays level.
  return stacked([
    fused(hull, stroke(3.4, k`0 -7, 0 -102`, 'butt'), mainsail)
      .holed(line(k`-22 -30, -6 -33`), dot(14, -3.6, 1.9), dot(25, -4.4, 1.9))
      .turned(15),
    jib.turned(15),
    sea(-62, 66, 10.4, 20, 6),
  ])
}

export const lighthouse = (): Piece[] => {
  // The half outline is mirrored, but the openings are given in full. The two bands widen downward
  // with the tower, which leaves about 3 units of wall on either side.
  const tower = half`0 -124, 1.8 -122.4 c, 1.8 -119.6 c, 5.6 -117, 7.4 -111 c, 7.4 -96.6 c, 12.4 -96.6 c,
    12.4 -92 c, 8.6 -92 c, 13.4 -20 c, 0 -20`.holed(
    k`-6.6 -74 c, 6.6 -74 c, 7.4 -62 c, -7.4 -62 c`,
    k`-8.3 -48 c, 8.3 -48 c, 9.1 -40 c, -9.1 -40 c`,
    k`-4 -20.5 c, -4 -29, 0 -33.6, 4 -29, 4 -20.5 c`,
    box(-3.4, -107.6, 3.4, -100),
  )
  const rocks = k`-34 2 c, -28 -12, -18 -17 c, -13 -24, -2 -27, 9 -26, 17 -19 c, 27 -18, 34 -9, 38 2 c`
  const wave = k`-66 2 c, -59 -12, -51 -30, -40 -44, -30 -48, -22 -42, -19 -32 c, -26 -36.6, -32 -34, -33 -26, -30 -15,
    -24 -5, -20 2 c`
  const beam = k`11 -103.6 c, 46 -116 c, 46 -95 c`
  const spray = k`0 -4.6 c, 2.4 0, 1.8 2.8, 0 3.6, -1.8 2.8, -2.4 0`
  // The beams and the spray stand clear of the tower, so they need no place in the stack.
  return [
    ...stacked([rocks, tower, wave]),
    beam,
    beam.mirrored(),
    spray.at(-15, -52, -30),
    spray.at(-22, -62, 10),
    spray.at(-40, -57, 20),
  ]
}

export const kayak = (): Piece[] => {
  const hull = k`-60 0 c, -40 -7.2, -10 -10.6, 24 -9, 46 -5, 62 0 c, 46 5, 24 9, -10 10.6, -40 7.2`.holed(
    k`-18 0, -14 -4.6, -5 -6.4, 4 -4.6, 8.4 0, 4 4.6, -5 6.4, -14 4.6`,
    line(k`24 -4.6, 30 4.6`),
    line(k`35 -4, 41 4`),
  )
  // It starts at x = 34, 2 units inside the shaft's end at 36, so the two fuse. The mirrored copy
  // does the same on the left.
  const blade = k`34 -1.6 c, 40 -4.6, 48 -5.8, 54 -4, 56 0, 54 4, 48 5.8, 40 4.6, 34 1.6 c`
  return stacked([
    hull.turned(-24),
    fused(stroke(3.6, k`-36 0, 36 0`, 'butt'), blade, blade.mirrored()).at(-6, 4, 38),
  ])
}

export const fishingBoat = (): Piece[] =>
  stacked([
    fused(
      k`-46 -14 c, -20 -11.4, 10 -12.6, 30 -18, 46 -27 c, 41 -12, 32 -1, 14 3.6, -28 3.2, -46 -6 c`,
      k`-19 -11 c, -19 -38 c, -22 -38 c, -22 -42 c, 7 -42 c, 7 -38 c, 4 -38 c, 4 -11 c`,
      stroke(3.2, k`-8 -41, -8 -84`, 'butt'),
      stroke(3, k`-8 -70, -24 -48, -40 -13`, 'butt'),
      k`-8 -86 c, 8 -80.6 c, -8 -75 c`,
    ).holed(box(-15.6, -34.6, -9.6, -26), box(-6, -34.6, 0.6, -26), dot(18, -8.6, 2.3), dot(30, -10.6, 2.3)),
    sea(-62, 64, 8.6, 17, 6),
  ])

export const paddleboarder = (): Piece[] => {
  // The board belongs to this outline: the feet end at y = -4, inside it, which joins paddler and
  // board.
  const paddler = fused(
    disc(7.4, 24).at(0, -84),
    limb(k`0 -78, -1 -62, -4 -42`, [8, 15, 12]),
    limb(k`-1 -68, 12 -65, 21 -73`, [8, 6.4, 5.6]),
    limb(k`-1 -66, 10 -54, 27 -51`, [8, 6.4, 5.6]),
    limb(k`-3 -44, 7 -25, 7 -4`, [12, 9, 6.4]),
    limb(k`-4 -44, -9 -25, -13 -4`, [12, 9, 6.4]),
    k`-52 -2, -48 -5 c, 36 -5, 52 -8 c, 46 0, 36 2, -46 2 c`,
  )
  // The shaft runs 20 across and 72 down, a slope of about 15.5 degrees, hence the blade's turn.
  // At the height of the hands it passes x = 22.5 and 28.6, about 1.5 beyond the arms' end points,
  // so a new slope means moving both hands.
  const paddle = fused(
    stroke(3, k`20 -82, 40 -10`, 'butt'),
    stroke(3.4, k`16 -81.4, 24 -83.6`),
    k`-1.8 -2 c, -4.6 6, -4.4 13, 0 19, 4.4 13, 4.6 6, 1.8 -2 c`.at(39.6, -11, -15.5),
  )
  return stacked([paddler, paddle, sea(-60, 62, 9, 17, 5)])
}
