// What children play with indoors.
import {
  both,
  design,
  disc,
  dot,
  figure,
  fused,
  half,
  heart,
  hoop,
  k,
  layered,
  placed,
  rect,
  sector,
  star,
  strip,
  stroke,
  together,
  trapezoid,
  triangle,
} from '../../../drawing'
import { beachBall, tyre } from '../../../kits/playthings'
import { plume } from '../../../kits/plumes'
import { bluntStar, roundArch } from '../../../kits/signs'

/** A building brick with so many studs on its back. */
const brick = (studs: number, y: number, x = 0) =>
  rect(0.21 * studs, 0.2)
    .notched(0, { shape: 'square', width: 0.5, depth: -0.11, count: studs })
    .at(x, y)

/**
 * Entries made with figure are drawn in small units, mostly within about one either way of the
 * middle, while yo-yo and puppet count in tens, so numbers can't be moved between the two kinds
 * unscaled. The yo-yo's map hollows just the first piece that layered returns: a disc of 23 out of
 * one of 32 leaves a rim of 9, so the front disc must stay first. The xylophone's bars shrink from
 * 0.56 to 0.26 while its two rails close from 0.34 to 0.15 off the middle line, which lets each
 * bar overhang both rails.
 */
export const TOYS = [
  figure('childRockingHorse', 'Rocking horse', { soft: true }, () => [
    k`0.12 -0.42, 0.3 -0.7, 0.34 -0.95, 0.46 -0.76, 0.78 -0.52, 0.74 -0.36, 0.54 -0.34, 0.44 -0.06, 0.48 0.1,
      0.66 0.46, 0.48 0.54, 0.26 0.2, -0.24 0.2,
      -0.48 0.54, -0.66 0.46, -0.46 0.04, -0.5 -0.18, -0.36 -0.3, -0.08 -0.24`.holed(
      disc(0.045, 8).at(0.46, -0.6),
      k`-0.14 -0.1, 0.14 -0.1, 0.06 0.08, -0.06 0.08`,
    ),
    k`-0.44 -0.3, -0.66 -0.36, -0.82 -0.2, -0.84 0.12, -0.7 0.02, -0.5 -0.12`,
    sector(0.98, 0.84, 28, 152, 14).at(0, -0.18),
  ]),
  figure('childSpinTop', 'Spinning top', () => [
    rect(0.07, 0.2).at(0, -0.72),
    rect(0.2, 0.08).chamfered(0.04).at(0, -0.9),
    k`-0.36 -0.56, 0.36 -0.56, 0.74 -0.28, -0.74 -0.28`,
    rect(0.88, 0.1).at(0, -0.12),
    k`-0.8 0.04, 0.8 0.04, 0.46 0.38, -0.46 0.38`,
    k`-0.38 0.45, 0.38 0.45, 0.06 0.78, 0 0.95, -0.06 0.78`,
  ]),
  design('childYoyo', 'Yo-yo', 'yo-yo, yoyo, toy', () => [
    layered([disc(32, 52).at(-6, 30), disc(32, 52).at(8, 24), stroke(4.4, k`10 20, 20 -20, 8 -44, 14 -56`)], {
      gap: 3.2,
    }).map((piece, i) => (i === 0 ? piece.holed(disc(23, 44).at(-6, 30)) : piece)),
    star(5, 14, 6.4).at(-6, 31),
    hoop(9, 4.6, 26).at(15, -66),
  ]),
  figure('childBrickStack', 'Building bricks', () => [
    brick(3, -0.46, 0.12),
    brick(4, 0.02, -0.08),
    brick(4, 0.5, 0.09),
  ]),
  figure('childToyTrain', 'Toy train', { soft: true }, () => [
    rect(0.46, 0.26).chamfered(0.08, 0, 3).at(-0.26, 0.08),
    k`0.24 -0.5, 0.84 -0.5, 0.84 0.34, 0.24 0.34`.holed(rect(0.15, 0.14).at(0.54, -0.22)),
    rect(0.4, 0.06).at(0.54, -0.56),
    trapezoid(0.17, 0.09, 0.18).at(-0.5, -0.32),
    disc(0.1, 8).at(-0.08, -0.2),
    [-0.48, -0.04].map((x) => tyre(x, 0.52, 0.2)),
    tyre(0.54, 0.46, 0.26),
  ]),
  figure('childToyPlane', 'Toy plane', { soft: true }, () => [
    k`-0.86 -0.06, -0.3 -0.18, -0.12 -0.38, 0.22 -0.38, 0.36 -0.18, 0.72 -0.12, 0.78 0.2, 0.6 0.36,
      -0.1 0.34, -0.8 0.12`.holed(
      k`-0.06 -0.28, 0.16 -0.28, 0.22 -0.14, -0.12 -0.14`,
      rect(0.3, 0.06).at(0.1, 0.12),
    ),
    k`-0.95 -0.56, -0.74 -0.56, -0.52 -0.08, -0.84 -0.02`,
    rect(0.05, 0.42).chamfered(0.04).at(0.88, 0.04),
    rect(0.1, 0.07).at(0.8, 0.04),
    together(both(strip(0.08, k`0.14 0.3, 0.16 0.56`), tyre(0.18, 0.62, 0.15)), 0.26, 0),
  ]),
  figure('childToyBoat', 'Toy boat', () => [
    k`-0.9 0.36, 0.9 0.36, 0.66 0.8, -0.66 0.8`.holed(placed(disc(0.08, 8), k`-0.3 0.58, 0 0.58, 0.3 0.58`)),
    rect(0.05, 0.66).at(-0.04, -0.26),
    k`0.08 -0.86, 0.66 0.18, 0.08 0.18`,
    k`-0.16 -0.56, -0.16 0.18, -0.6 0.18`,
  ]),
  figure('childToyCar', 'Toy car', () => [
    k`-0.95 0.06, -0.56 -0.02, -0.36 -0.42, 0.26 -0.42, 0.52 0, 0.88 0.06, 0.95 0.16, 0.95 0.42, -0.95 0.42`.holed(
      k`-0.3 -0.28, -0.06 -0.28, -0.06 -0.04, -0.42 -0.04`,
      k`0.06 -0.28, 0.2 -0.28, 0.34 -0.04, 0.06 -0.04`,
    ),
    both(disc(0.25, 14).holed(disc(0.1, 8)).at(0.52, 0.46)),
  ]),
  figure('childPullDuck', 'Pull-along duck', { soft: true }, () => [
    k`-0.86 -0.2, -0.6 -0.14, -0.3 -0.2, 0.06 -0.18, 0.14 -0.34, 0.1 -0.62, 0.28 -0.84, 0.54 -0.84, 0.7 -0.64,
      0.95 -0.56, 0.9 -0.44, 0.66 -0.4, 0.54 -0.2, 0.6 0.1, 0.44 0.34,
      -0.44 0.34, -0.74 0.12`.holed(disc(0.055, 8).at(0.46, -0.62), plume(0.46, 0.22).at(0.2, 0.06, 180)),
    rect(0.66, 0.08).chamfered(0.04).at(-0.06, 0.4),
    [-0.46, 0.34].map((x) => tyre(x, 0.66, 0.22)),
    strip(0.07, k`0.56 0.44, 0.84 0.4, 0.97 0.16`),
  ]),
  figure('childXylophone', 'Xylophone', () => [
    [0, 1, 2, 3, 4, 5].map((i) =>
      rect(0.115, 0.56 - 0.06 * i)
        .chamfered(0.05)
        .at(0.3 * i - 0.76, 0.34),
    ),
    both(strip(0.075, k`-0.2 -0.3, 0.46 -0.84`), disc(0.12, 9).at(-0.24, -0.28)).map((piece) =>
      piece.at(0.14, 0),
    ),
    [-1, 1].map((side) => strip(0.08, k`-0.9 ${0.34 + 0.34 * side}, 0.9 ${0.34 + 0.15 * side}`)),
  ]),
  figure('childJackInBox', 'Jack-in-the-box', () => [
    rect(0.54, 0.38).at(0, 0.57).holed(bluntStar(0.22).at(0, 0.57)),
    k`-0.54 0.12, -0.84 -0.22, -0.76 -0.3, -0.44 0.06`,
    strip(0.1, k`-0.14 0.2, 0.16 0.08, -0.16 -0.04, 0.16 -0.16, -0.08 -0.28`),
    disc(0.3, 28)
      .at(0, -0.5)
      .holed(
        both(disc(0.045, 10).at(0.11, -0.58)),
        k`-0.16 -0.46, 0.16 -0.46, 0.1 -0.36, 0 -0.32, -0.1 -0.36`,
      ),
    triangle(0.22, 0.19).at(0, -0.92),
    disc(0.08, 12).at(0, -1.1),
  ]),
  design('childPuppet', 'Puppet', 'puppet, marionette, strings, wooden doll', () => [
    fused(stroke(6, k`-46 -62, 46 -62`), stroke(6, k`-14 -70, 14 -54`)),
    both(stroke(4, k`42 -62, 44 -20`)),
    stroke(4, k`0 -60, 0 -44`),
    fused(disc(15, 24).at(0, -28), k`13 -30 c, 30 -25 c, 12 -22 c`).holed(dot(6, -32, 2.6)),
    half`0 -9, 13 -9 c, 17 26 c, 0 26`.holed(dot(0, 0, 2.6), dot(0, 11, 2.6)),
    both(
      stroke(8, k`18 -2, 30 8`),
      stroke(8, k`37 6, 43 -14`),
      stroke(9, k`9 34, 12 46`),
      fused(stroke(9, k`13 57, 14 67`), stroke(9, k`14 67, 25 67`)),
    ),
  ]),
  figure('childRobotToy', 'Toy robot', { soft: true }, () => [
    rect(0.34, 0.26)
      .chamfered(0.06)
      .at(0, -0.46)
      .holed(both(rect(0.08, 0.08).at(0.15, -0.5)), rect(0.16, 0.035).at(0, -0.3)),
    both(strip(0.06, k`0.14 -0.7, 0.26 -0.95`)),
    rect(0.42, 0.36)
      .chamfered(0.06)
      .at(0, 0.22)
      .holed(disc(0.14, 10).at(-0.14, 0.2), rect(0.05, 0.14).at(0.2, 0.2)),
    both(
      strip(0.13, k`0.38 0, 0.66 0.02, 0.7 0.38`),
      rect(0.14, 0.08).at(0.7, 0.42),
      k`0.08 0.64, 0.28 0.64, 0.36 0.95, 0.08 0.95`,
    ),
  ]),
  figure('childDollHouse', 'Doll house', () => [
    k`0 -0.95, 0.95 -0.22, 0.82 -0.1, -0.82 -0.1, -0.95 -0.22`.holed(heart(16).scaled(0.15).at(0, -0.42)),
    rect(0.7, 0.5)
      .at(0, 0.46)
      .holed(
        both(rect(0.14, 0.15).at(0.44, 0.24)),
        rect(0.14, 0.15).at(0.44, 0.68),
        rect(0.14, 0.15).at(-0.44, 0.68),
        roundArch(0.16, 0.4, 0.24).at(0, 0.62),
      ),
  ]),
  design('childBallToy', 'Beach ball', 'beach ball, ball, toy', () => beachBall().mirrored()),
  figure('childToyDrum', 'Toy drum', () => [
    rect(0.62, 0.34).at(0, 0.3).holed(strip(0.07, k`-0.5 0.46, -0.25 0.12, 0 0.46, 0.25 0.12, 0.5 0.46`)),
    [-0.1, 0.7].map((y) => rect(0.7, 0.1).chamfered(0.05).at(0, y)),
    both(strip(0.08, k`0.14 -0.3, 0.6 -0.84`), disc(0.11, 9).at(0.12, -0.28)),
  ]),
]
