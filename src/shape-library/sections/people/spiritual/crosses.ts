// The crosses of the churches.
import {
  around,
  band,
  both,
  box,
  design,
  disc,
  figure,
  fused,
  joined,
  k,
  rect,
  S,
  single,
  solo,
  together,
  trapezoid,
} from '../../../drawing'
import { quartered } from '../../../kits/emblems'
import { longCross } from '../../../kits/signs'

/** A cross whose four arms are alike. */
const evenCross = (width: number, reach: number) => longCross(width, reach, reach, reach)

/**
 * Each entry pairs an id and a label with a function, so a shape is drawn only when that function
 * is called. Entries made with solo return one piece, and those with several parts use figure. The
 * coordinates mostly stay within about 1 of the centre, but the Fleury cross is drawn in tens, so
 * numbers can't be carried over between them unscaled.
 */
export const CROSSES = [
  solo('spirCrossLatin', 'Latin cross', () => longCross(0.28, 0.56, 0.78, 0.95).at(0, -0.16)),
  figure('spirCrossCeltic', 'Celtic cross', () => [
    longCross(0.26, 0.6, 0.7, 1.15).at(0, -0.2),
    band(0.12, disc(0.46, 18).at(0, -0.2)),
  ]),
  figure('spirCrossOrthodox', 'Orthodox cross', () => [
    rect(0.11, 0.95),
    rect(0.28, 0.09).at(0, -0.64),
    rect(0.54, 0.1).at(0, -0.3),
    rect(0.34, 0.09).at(0, 0.42, 24),
  ]),
  solo(
    'spirCrossTau',
    'Tau cross',
    () => k`-0.72 -0.87, 0.72 -0.87, 0.72 -0.57, 0.15 -0.57, 0.15 0.94, -0.15 0.94, -0.15 -0.57, -0.72 -0.57`,
  ),
  figure('spirCrossAnkh', 'Ankh', () => [
    band(0.14, k`0 0.02, -0.28 -0.3, -0.36 -0.6, -0.24 -0.86, 0 -0.95, 0.24 -0.86, 0.36 -0.6, 0.28 -0.3`),
    trapezoid(0.09, 0.14, 0.5).at(0, 0.45),
    both(k`0 -0.08, 0.56 -0.15, 0.56 0.15, 0 0.08`),
  ]),
  solo('spirCrossBudded', 'Budded cross', { bends: true }, () => {
    // Three overlapping discs for the end of the right arm, the other ends being turned copies.
    const bud = [disc(0.12, 12).at(0.6, 0), disc(0.12, 12).at(0.48, -0.15), disc(0.12, 12).at(0.48, 0.15)]
    // The turns give the right, left and upper ends, whose arms all reach 0.56. The lower arm
    // reaches 0.8, so its bud is turned by 90 and also moved down by the difference, 0.24. A
    // change to either reach must change that number too.
    const buds = [0, 180, 270].flatMap((turn) => together(bud, 0, 0, turn))
    return single(joined(longCross(0.22, 0.56, 0.56, 0.8), ...buds, ...together(bud, 0, 0.24, 90))).at(
      0,
      -0.1,
    )
  }),
  design('spirCrossFleury', 'Fleury cross', 'cross, fleury, lily cross', () => {
    // Drawn pointing up, with its foot at y 2 and its tip at -34. Turned by 90 it points right,
    // ready to be repeated round the centre.
    const lily = k`-5 2 c, -6 -8, -16 -7, -19 -14, -17 -21, -10 -21 c, -6 -16, -7 -24, 0 -34 c, 7 -24, 6 -16, 10 -21 c,
      17 -21, 19 -14, 16 -7, 6 -8, 5 2 c`
    // The beam reaches 30, while the lilies, set out by 26, have their feet at 26 - 2 = 24. The
    // overlap of 6 lets them fuse, and the beam's half width of 5.4 just covers a foot's 5.
    const beam = box(-30, -5.4, 30, 5.4)
    return fused(around(4, lily.turned(90), { radius: 26 }), beam, beam.turned(90))
  }),
  figure('spirCrossJerusalem', 'Jerusalem cross', { regular: true }, () => [
    single(joined(evenCross(0.2, S), ...around(4, rect(0.09, 0.3), { radius: 0.86 }))),
    quartered(evenCross(0.14, 0.2), 0.46),
  ]),
  solo('spirCrossPattee', 'Cross pattee', { regular: true }, () => {
    // Four corners are enough for an arm, because its last, 0.12 -0.12, is also the inner corner
    // from which the next arm sets out.
    const arm = k`-0.4 -0.95, 0.4 -0.95, 0.24 -0.5, 0.12 -0.12`
    // The four arms become a single outline, so the turns must follow one another in the direction
    // in which the corners run.
    return k`${[0, 90, 180, 270].flatMap((turn) => [...arm.turned(turn)])}`
  }),
  figure('spirCrossRadiant', 'Radiant cross', { regular: true }, () => [
    longCross(0.24, 0.62, 0.7, 0.95),
    [24, 45, 66].map((first) => around(4, k`0.5 -0.06, 0.92 -0.03, 0.92 0.03, 0.5 0.06`, { first })),
  ]),
  figure('spirCrossCalvary', 'Calvary cross', () => [
    longCross(0.24, 0.46, 0.5, 1.06).at(0, -0.44),
    [0.34, 0.55, 0.76].map((across, i) => rect(across, 0.1).at(0, 0.55 + 0.19 * i)),
  ]),
  solo('spirCrossLorraine', 'Cross of Lorraine', () =>
    single(joined(rect(0.12, 0.95), rect(0.38, 0.11).at(0, -0.5), rect(0.56, 0.11).at(0, -0.08))),
  ),
  figure('spirCrossOutline', 'Cross (outline)', () => band(0.12, longCross(0.46, 0.66, 0.66, 1.04))),
  figure('spirCrossCrown', 'Cross & crown', () => [
    longCross(0.2, 0.4, 0.44, 0.8).at(0, -0.5),
    k`-0.72 0.08, -0.36 0.36, 0 0.02, 0.36 0.36, 0.72 0.08, 0.6 0.68, -0.6 0.68`,
    rect(0.62, 0.1).chamfered(0.04).at(0, 0.86),
  ]),
]
