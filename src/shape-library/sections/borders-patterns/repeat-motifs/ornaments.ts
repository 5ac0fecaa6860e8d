// Motifs of woven and printed cloth: medallions, lilies, scrolls, shells, knots.
import {
  arc,
  both,
  box,
  corner,
  dot,
  fused,
  half,
  k,
  layered,
  type Node,
  type Piece,
  placed,
  rect,
  rhomb,
  spot,
  star,
  stroke,
  taper,
} from '../../../drawing'
import { motifPen } from '../../../kits/pens'
import { loopBand, woven } from '../../../kits/woven'

const { slot } = motifPen

export const damask = () => {
  // This shape stands off the axis, so it is cut twice, as it is and mirrored. The other holes lie
  // on the axis and are symmetrical in themselves.
  const comma = k`14 -7, 18.4 -5.4, 19.4 -0.4, 16.6 4.6, 11.6 6.6, 13.4 0`
  return half`0 -50 c, 3.6 -46, 4.8 -41, 1.8 -35 c, 8 -36.4, 13.6 -33, 15 -27, 12.6 -20.6 c, 19 -20, 25.6 -13,
    28 -2, 25 5.6, 18 9.4 c, 22 14, 21.4 21, 14 25.4 c, 15.4 32, 11 39.6, 2.6 43.6 c, 3.8 46.4, 2.6 49.2,
    0 51 c`.holed(
    half`0 -15 c, 4.2 -6, 6.2 2, 4.4 8.6, 0 11.6`,
    comma,
    comma.mirrored(),
    k`0 -31 c, 2.8 -27, 0 -22.6 c, -2.8 -27`,
    k`0 18.6 c, 3.4 24, 0 30 c, -3.4 24`,
  )
}

/** Two stamens stand between its petals. */
export const florentineLily = () =>
  fused(
    half`0 -58, 7 -44, 13 -30, 13 -18, 8 -4, 6 10, 0 10`,
    both(
      stroke(taper(10, 7), k`4 12, 14 -6, 24 -22, 36 -28, 46 -22, 47 -10, 39 -5, 33 -10`),
      stroke(3.8, k`5 8, 15 -20, 20 -44`),
      dot(20, -46, 4.4),
    ),
    box(-17, 6, 17, 14, 3),
    half`0 12, 8 12, 10 22, 18 32 c, 8 32, 0 46 c`,
  )

/**
 * The parts of the figure inside overlap, as the bar from y 2 to 7 does with the pieces above and
 * below it. Fusing them first makes one single hole.
 */
export const ogeeTile = () =>
  half`0 -62 c, 4 -50, 13 -39, 24 -26, 32 -12, 34 0, 32 12, 24 26, 13 39, 4 50, 0 62 c`.holed(
    fused(
      half`0 -38, 5 -28, 8 -18, 6 -8, 4 4, 0 4`,
      both(stroke(taper(6, 4.4), k`2 6, 7 -6, 14 -15, 21 -13, 20 -6`)),
      box(-9, 2, 9, 7, 1),
      half`0 6, 4 6, 5 16, 12 23 c, 4 24, 0 34 c`,
    ),
  )

export const quatrefoilTile = () => {
  // One sharp node and the lobe that follows it. The sharp node at the far end, at 45 degrees, is
  // left to the next quarter turn, which starts there.
  const lobe = k`${[corner(spot(9.4, -45))]}, ${arc(10, -70, 70, 4, 11)}`
  const quatrefoil = k`${[0, 90, 180, 270].flatMap((degrees) => [...lobe.turned(degrees)])}`
  return rect(30)
    .cornered()
    .holed(quatrefoil, placed(rhomb(3.4), rect(23.5)))
}

export const heartOfScrolls = () => {
  const scroll = k`0 34, 7 26, 14 17, 19 7, 22 -4, 22 -18, 16.6 -25.4, 8 -27.4, 3.8 -22.4, 4.4 -16, 9 -13.4,
    12.4 -19.4`
  const side = (piece: Piece) => stroke(4.6, piece, 'butt', 'round')
  // The two strokes meet at (0, 34), and the drop from y 27 to 40 covers that join.
  return fused(side(scroll), side(scroll.scaled(-1, 1)), k`0 40 c, 3.6 31, 0 27, -3.6 31`).whole()
}

export const scallopShell = () => {
  // A place on the shell by angle and share of the way out, where 1 is an oval of 34 by 38 round
  // (0, 6).
  const on = (degrees: number, share: number): Node => {
    const way = spot(share, degrees)
    return { x: 34 * way.x, y: 6 + 38 * way.y }
  }
  // Seven lobes share the 148 degrees from 196 to 344, about 21.1 each, evenly to both sides of
  // the top at 270.
  const step = 148 / 7
  const edge = Array.from({ length: 7 }, (_, i) => {
    const from = 196 + i * step
    const lobe = [on(from + 0.2 * step, 0.99), on(from + 0.5 * step, 1.02), on(from + 0.8 * step, 0.99)]
    // Each lobe after the first opens with the notch that parts it from the one before. The first
    // has none, since the outline comes up to it from the hinge.
    return i ? [corner(on(from, 0.92)), ...lobe] : lobe
  })
  // The same angles as the six notches. The grooves end at a share of 0.82, short of the notches
  // at 0.92.
  const ribs = Array.from({ length: 6 }, (_, i) => 196 + (i + 1) * step)
  return k`-5 18 c, -14 18 c, -14.6 10 c, -7 6 c, ${edge.flat()}, 7 6 c, 14.6 10 c, 14 18 c, 5 18 c`.holed(
    ribs.map((degrees) => slot([on(degrees, 0.4), on(degrees, 0.82)])),
  )
}

/** Three waves that overlap like scales. */
export const seigaiha = () => {
  const wave = (x: number, y: number, outer: readonly [number, number], inner: readonly [number, number]) =>
    k`-30 0 c, ${arc(30, 195, 345, 5)}, 30 0 c`
      .holed(slot(arc(21, ...outer, 12), 3.2), slot(arc(12, ...inner, 8), 3.2))
      .at(x, y)
  // The slots of the side waves end early, where the middle wave begins. At 304 degrees the outer
  // one stops near (-18, -32), beyond the middle wave's radius of 30; at 344 it would run on to
  // (-10, -21), well inside it.
  const left = wave(-30, -15, [196, 304], [208, 288])
  return layered([wave(0, 0, [196, 344], [208, 332]), [left, left.mirrored()]])
}

export const arabesque = () => {
  const lens = k`0 -42 c, 11 -27, 16 -8, 16 8, 11 27, 0 42 c, -11 27, -16 8, -16 -8, -11 -27`
  const loops = [lens, lens.turned(90)].map((outline) => loopBand(outline, 4.6))
  // The two loops cross once in each quarter. The sign of x * y changes from one quarter to the
  // next, so the bands go over and under in turn.
  return [woven(loops, ({ x, y }) => x * y > 0), star(4, 7.6, 3.2)]
}

export const celticSquare = () => {
  // Three nodes round off one corner of a square that stands on its tip, and the quarter turns
  // supply the other corners.
  const soft = k`${[0, 90, 180, 270].flatMap((degrees) => [
    ...k`${[spot(6, -135, 38), spot(36.6, 0), spot(6, 135, 38)]}`.turned(degrees),
  ])}`
  const loops = [soft.turned(-45), soft].map((outline) => loopBand(outline, 4.8))
  // the squares cross eight times round the middle, and take turns
  return woven(loops, ({ x, y }) => Math.floor((Math.atan2(y, x) + 2 * Math.PI) / (Math.PI / 4)) % 2 === 0)
}

export const lotusPalmette = () =>
  half`0 -48 c, 6 -37, 8.4 -26, 6 -15 c, 9.6 -25, 14 -34, 19.4 -41 c, 22 -31, 21.4 -20, 16.6 -11 c, 23 -13,
    30 -17, 37 -22 c, 36 -13, 30 -5, 20 0 c, 14 3, 7.6 7, 4.4 13 c, 4.4 19 c, 0 19`

export const paisley = () => {
  const drop = k`0 46, -22 40, -36 22, -37 0, -27 -21, -9 -37, 10 -49, 27 -53, 37 -46, 38 -36, 31 -29 c,
    28 -35, 22 -33, 20 -26, 22 -14, 31 -2, 35 12, 30 30, 17 42`
  // The small copy is holed before it is scaled, so its dot shrinks along with it, from 10 to 4.4.
  return [
    drop.holed(k`0 36, -16 31, -26 17, -26 1, -18 -13, -4 -25, 9 -34 c, 9 -20, 19 -4, 25 12, 21 26, 11 34`),
    drop.holed(dot(-2, 12, 10)).at(-1, 10, 0, 0.44),
  ]
}
