// Santa, his reindeer and his clothes.
import {
  band,
  both,
  box,
  design,
  disc,
  dot,
  figure,
  fused,
  half,
  k,
  layered,
  oval,
  type Piece,
  rect,
  slot,
  star,
  strip,
  together,
} from '../../../drawing'
import { REINDEER_ANTLER } from '../../../kits/animals/antlers'
import { deerForelegs, deerHindLegs, REINDEER } from '../../../kits/animals/deer'
import { santaHat } from '../../../kits/clothes'
import { bow } from '../../../kits/holidays'

/** It drives to the right. */
const sleigh = () => [
  k`-0.9 -0.56, -0.62 -0.5, -0.5 -0.1, 0.1 -0.06, 0.4 -0.3, 0.74 -0.34, 0.86 -0.2, 0.62 -0.1, 0.5 0.3,
    -0.6 0.3, -0.78 -0.1`,
  strip(0.09, k`-0.9 0.62, 0.56 0.62, 0.84 0.5, 0.92 0.2`),
  rect(0.05, 0.18).at(-0.4, 0.44),
  rect(0.05, 0.18).at(0.3, 0.44),
]

/**
 * This is the right antler alone, and callers mirror it with both. Its foot at y -0.16 reaches
 * 0.04 into the reindeer's head, which starts at -0.2. On the bare antlers it is scaled by 1.1 and
 * lowered by 0.3, so the foot lands at 0.124, just within the bar that spans 0.11 to 0.29.
 */
const antler = () =>
  k`0.08 -0.16, 0.16 -0.5, 0.1 -0.86, 0.2 -0.9, 0.28 -0.6, 0.44 -0.68, 0.46 -0.95, 0.57 -0.95, 0.56 -0.7,
    0.78 -0.84, 0.84 -0.74, 0.56 -0.52, 0.3 -0.42, 0.22 -0.16`

/** Its bright nose stands before it. */
const reindeerLookingBack = (): Piece[] => {
  // The head is flipped before it is placed, so 14 -92 is its final position. The eye below is cut
  // at that very point and has to follow if the head moves.
  const head = REINDEER.mirrored().at(14, -92, 0, 1)
  // Only the head's outline nodes go into the fuse, and the eye is cut from the joined shape
  // afterwards. The legs are spliced into the body's outline in drawing order, the forelegs
  // without their first node, so the points on either side must still meet them. The nose stays
  // outside the fuse as a piece of its own.
  return [
    fused(
      k`${head.nodes}`,
      k`20 -104, 34 -100, 42 -84, 44 -66, 40 -50, ${deerForelegs(32, 18, { wide: 1.3 }).nodes.slice(1)}, 8 -38, -8 -38, ${deerHindLegs(-22, -37, { wide: 1.2 })}, -46 -50, -54 -48, -56 -58, -46 -68, -28 -72, -6 -70, 8 -72, 16 -80`,
      REINDEER_ANTLER.mirrored().at(22, -102, 10),
    ).holed(dot(14, -92, 2.8)),
    dot(-11, -83, 5),
  ]
}

/**
 * Santa's face is listed from front to back: the nose lies wholly inside the face's outline and
 * comes before it, so the face has to make way. Keep that order when adding parts. The loaded
 * sleigh shrinks the plain one to 0.95 and lowers it by 0.3, while its gifts are given in final
 * coordinates. The seat then lies between about 0.21 and 0.24, and the two gifts end at 0.15 and
 * 0.16, just above it. A change to the sleigh's placing therefore means placing the load again.
 * The belt's pin runs from 0 to 0.32 and so overlaps the buckle's inner edge at 0.26.
 */
export const SANTA = [
  figure('xmasHat', 'Santa hat', () => santaHat()),
  design('xmasSantaFace', 'Santa', 'santa, father christmas, face, beard', () =>
    layered(
      [
        disc(6, 14).at(0, 1),
        both(k`0 9 c, 10 3, 24 7, 34 17 c, 22 23, 8 21, 0 13 c`),
        half`0 24, 14 28, 30 22, 38 -12 c, 46 -8, 48 18, 34 44, 0 64 c`,
        box(-42, -31, 42, -17, 7),
        half`0 -14 c, 34 -14 c, 30 18 c, 0 22 c`.holed(dot(-16, -4, 3.4), dot(16, -4, 3.4)),
        k`-34 -34 c, -26 -56, -4 -66, 24 -62, 44 -46, 50 -28 c, 42 -28 c, 34 -42, 30 -34 c`,
        disc(9, 16).at(49, -20),
      ],
      { gap: 3.2 },
    ),
  ),
  design('xmasBoot', 'Santa boot', 'santa boot, boot, christmas', () => [
    box(-36, -58, 14, -40, 8),
    k`-30 -35 c, 9 -35 c, 8 -2, 16 12, 40 20, 50 32, 50 42 c, -31 42 c, -28 10`.holed(
      slot(k`-21 -4, 1 -4`, 5),
    ),
    k`-32 47 c, 50 47 c, 50 56 c, 0 56 c, -6 52 c, -14 60 c, -32 60 c`,
  ]),
  figure('xmasBelt', 'Santa belt', () => [
    both(rect(0.24, 0.24).at(0.71, 0)),
    band(0.12, rect(0.38, 0.44).chamfered(0.08)),
    rect(0.16, 0.05).at(0.16, 0),
  ]),
  figure('xmasSack', 'Santa sack', { soft: true }, () => [
    k`-0.2 -0.34, 0.2 -0.34, 0.6 0, 0.8 0.46, 0.66 0.86, -0.66 0.86, -0.8 0.46, -0.6 0`.holed(
      star(5, 0.32).at(0, 0.34),
    ),
    k`-0.24 -0.52, -0.44 -0.9, -0.16 -0.8, 0 -0.96, 0.16 -0.8, 0.44 -0.9, 0.24 -0.52`,
  ]),
  figure('xmasSleigh', 'Sleigh', { soft: true }, () => sleigh()),
  figure('xmasSleighGifts', 'Loaded sleigh', { soft: true }, () => [
    together(sleigh(), 0, 0.3, 0, 0.95),
    rect(0.17, 0.17).at(-0.26, -0.02),
    rect(0.13, 0.26).at(0.16, -0.1),
    bow(-0.26, -0.26, 0.17),
    star(5, 0.15).at(0.16, -0.5),
  ]),
  figure('xmasReindeer', 'Reindeer head', { soft: true }, () => [
    k`-0.3 -0.2, 0.3 -0.2, 0.24 0.3, 0.2 0.62, 0 0.74, -0.2 0.62, -0.24 0.3`.holed(
      both(disc(0.05, 7).at(0.13, 0.02)),
      oval(0.1, 0.08, 9).at(0, 0.5),
    ),
    both(k`0.24 -0.12, 0.5 -0.26, 0.74 -0.18, 0.54 0, 0.22 0.04`, antler()),
  ]),
  figure('xmasAntlers', 'Antlers', { soft: true }, () => [
    both(antler().at(0, 0.3, 0, 1.1)),
    rect(0.5, 0.09).chamfered(0.04).at(0, 0.2),
  ]),
  design(
    'xmasRudolph',
    'Reindeer looking back',
    'reindeer, bright nose, christmas, antlers, looking back',
    reindeerLookingBack,
  ),
]
