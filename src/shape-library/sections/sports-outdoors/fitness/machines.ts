/*
 * Draws three cardio machines seen from the side, each fused from overlapping bars, boxes and
 * discs into one silhouette standing on y = 0. Openings are cut last, after the fusing.
 */
import { box, dot, fused, k, stroke } from '../../../drawing'

/**
 * The ends are cut flat at the given points, so a bar has to reach into its neighbour to join it.
 * The bike's bar to the flywheel ends at x = 15, inside the rim but short of the hole, which
 * starts at 20.6.
 */
const bar = (width: number, x0: number, y0: number, x1: number, y1: number) =>
  stroke(width, k`${x0} ${y0}, ${x1} ${y1}`, 'butt')

export const exerciseBike = () =>
  fused(
    box(-48, -5, -20, 0),
    box(20, -5, 52, 0),
    bar(5, -34, -3, 38, -3),
    bar(6, -26, -4, -16, -62),
    k`-30 -68 c, -18 -70, -2 -66 c, -6 -62, -16 -61, -28 -63`,
    bar(6, -22, -30, 14, -70),
    stroke(5, k`14 -70, 17 -83, 9 -89, 0 -87`, 'butt', 'round'),
    dot(30, -26, 17),
    bar(5, -20, -28, 15, -29),
    bar(14, 30, -11, 30, -2),
    dot(-6, -28, 5.4),
    stroke(4, k`-6 -28, 2 -15`),
    box(-2, -17, 8, -12.6),
  ).holed(dot(30, -26, 9.4))

export const treadmill = () =>
  fused(
    k`-60 -2 c, 38 -2 c, 45 -4, 46 -9, 40 -14 c, -58 -9 c`,
    bar(6, 36, -10, 46, -72),
    k`37 -76 c, 58 -86 c, 62 -79 c, 44 -67 c`,
    stroke(4.6, k`43 -60, 22 -57, 12 -61`, 'butt', 'round'),
    box(-58, -6, -50, 0),
    box(32, -6, 44, 0),
  )

export const rowingMachine = () =>
  fused(
    bar(5.4, -58, -9, 45, -15.6),
    box(-63, -7, -51, 0),
    box(38, -7, 58, 0),
    bar(6, 47, -6, 47, -16),
    dot(47, -27, 15),
    k`-31 -12, -30 -19, -10 -20.6, -9 -14`,
    box(-3, -11, 3, 8).at(21, -24, 24),
    stroke(3.4, k`47 -38, 2 -44`, 'butt'),
    stroke(4.4, k`1 -52, 3 -36`),
  ).holed(dot(47, -27, 5.4))
