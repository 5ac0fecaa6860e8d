// Garden tools.
import {
  band,
  both,
  box,
  design,
  disc,
  dot,
  figure,
  fused,
  heart,
  k,
  layered,
  placed,
  rect,
  row,
  slot,
  strip,
  stroke,
  taper,
  trapezoid,
} from '../../../drawing'
import { handFork, wateringCan } from '../../../kits/garden-tools'
import { openHand } from '../../../kits/hands'
import { drop } from '../../../kits/weather'

/** The D-shaped end of a long handle. */
const grip = () => band(0.1, trapezoid(0.2, 0.24, 0.19)).at(0, -0.74)

export const TOOLS = [
  figure('gdnSpade', 'Spade', { soft: true }, () => [
    k`-0.34 0.24, 0.34 0.24, 0.3 0.66, 0.12 0.92, -0.12 0.92, -0.3 0.66`,
    rect(0.08, 0.42).at(0, -0.16),
    grip(),
  ]),
  figure('gdnFork', 'Garden fork', () => [
    rect(0.32, 0.08).at(0, 0.36),
    row(4, 0.18, rect(0.05, 0.28).at(-0.27, 0.66)),
    rect(0.08, 0.46).at(0, -0.12),
    grip(),
  ]),
  figure('gdnRake', 'Rake', () => [
    rect(0.62, 0.08).at(0, 0.56),
    row(6, 0.228, rect(0.05, 0.16).at(-0.57, 0.76)),
    rect(0.07, 0.74).at(0, -0.2),
  ]),
  figure('gdnHoe', 'Hoe', () => [
    k`-0.6 0.5, 0 0.34, 0.06 0.56, -0.5 0.86`,
    strip(0.1, k`-0.1 0.5, 0.14 0.2, 0.5 -0.95`),
  ]),
  design('gdnShears', 'Shears', 'shears, hedge shears, hedge clippers', () => [
    fused(
      both(
        k`-7 8 c, 6 10 c, 12 -10, 24 -62 c, 16 -62 c, 2 -20`,
        stroke(6, k`-1 2, 12 18, 18 28`),
        stroke(13, k`20 30, 32 56`),
      ),
    ).holed(dot(0, 0, 3.2)),
  ]),
  design('gdnSecateurs', 'Secateurs', 'secateurs, pruners, pruning shears', () => {
    const front = fused(
      k`-8 6 c, -18 -18, -14 -42, 4 -62 c, 8 -44, 8 -20, 10 2 c`,
      stroke(12, k`3 0, 18 18, 25 38, 22 60`),
    )
    const back = fused(
      stroke(taper(13, 5), k`6 2, 24 -14, 30 -34, 22 -54`),
      stroke(12, k`6 2, -14 18, -23 38, -20 60`),
    )
    return layered([front.holed(dot(0, -2, 3.4)), back], { gap: 3.4 })
  }),
  figure('gdnWateringCan', 'Watering can', { soft: true }, () => wateringCan()),
  figure('gdnHandFork', 'Hand fork', { soft: true }, () => handFork()),
  figure('gdnWheelbarrow', 'Wheelbarrow', { soft: true }, () => [
    k`-0.7 -0.46, 0.5 -0.46, 0.3 0.14, -0.36 0.14`,
    strip(0.1, k`0.95 -0.42, 0.62 -0.3, 0.2 0.3, -0.5 0.56`),
    disc(0.3, 15).at(-0.56, 0.56).holed(disc(0.12, 9).at(-0.56, 0.56)),
    strip(0.1, k`0.24 0.24, 0.4 0.84, 0.56 0.84`),
  ]),
  design('gdnMower', 'Lawnmower', 'lawnmower, mower, grass', () => [
    fused(
      k`-62 24 c, -56 8, -40 2 c, 18 2 c, 28 24 c`,
      box(-38, -14, -4, 6, 3),
      box(-29, -23, -13, -10),
    ).holed(slot(k`-30 -5, -12 -5`, 4)),
    disc(15, 22).at(-42, 36).holed(disc(5, 12).at(-42, 36)),
    disc(18, 22).at(14, 33).holed(disc(6, 12).at(14, 33)),
    stroke(6, k`12 8, 50 -54 c, 64 -56`),
    k`30 0 c, 40 -18 c, 62 -10, 66 12, 54 30, 38 28 c`,
  ]),
  figure('gdnSprinkler', 'Sprinkler', { soft: true }, () => [
    trapezoid(0.14, 0.42, 0.2).at(0, 0.7),
    rect(0.07, 0.16).at(0, 0.36),
    rect(0.46, 0.09).chamfered(0.04).at(0, 0.14),
    both(
      drop(0.17, 0.1).at(0.24, -0.2, 20),
      drop(0.17, 0.1).at(0.62, -0.16, 44),
      drop(0.17, 0.1).at(0.42, -0.62, 28),
      drop(0.17, 0.1).at(0.84, -0.52, 50),
    ),
    drop(0.17, 0.1).at(0, -0.5),
  ]),
  figure('gdnHoseReel', 'Hose reel', { soft: true }, () => [
    band(0.13, disc(0.72).at(0, -0.1)),
    band(0.12, disc(0.46, 16).at(0, -0.1)),
    disc(0.18, 9).at(0, -0.1),
    strip(0.1, k`0.5 0.4, 0.8 0.66, 0.5 0.86, -0.1 0.8`),
    rect(0.2, 0.08).at(-0.28, 0.8),
  ]),
  design('gdnGloves', 'Garden gloves', 'gardening gloves, gloves', () =>
    both(
      fused(openHand().at(39, 18, 0, 0.66), k`26 0 c, 52 0 c, 52 20 c, 26 20 c`).holed(
        heart().at(39, 2, 0, 8),
      ),
      box(20, 24, 56, 37, 4),
    ),
  ),
  design('gdnDibber', 'Dibber & twine', 'dibber, dibble, twine, string, planting', () => [
    fused(
      box(-66, -66, -18, -53, 6),
      k`-49 -56 c, -35 -56 c, -34 -20, -33 10 c, -42 56 c, -51 10 c, -50 -20`,
    ).holed(placed(slot(k`-3.4 0, 3.4 0`, 3), k`-42 -36, -42 -22, -42 -8, -42 6`)),
    fused(disc(27, 48).at(22, 24), stroke(4.6, k`26 48, 44 55, 60 52, 66 42, 60 34`)).holed(
      [
        k`-20 -10, -4 -17, 12 -18`,
        k`-22 0, -4 -8, 19 -10`,
        k`-21 9, -4 1, 21 -2`,
        k`-10 18, 0 8`,
        k`0 21, 9 6`,
        k`11 18, 17 6`,
      ].map((thread) => slot(thread, 3).at(22, 24)),
    ),
  ]),
]
