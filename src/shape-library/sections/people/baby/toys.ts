// Soft animals and the first toys.
import {
  arc,
  band,
  both,
  design,
  disc,
  dot,
  figure,
  fused,
  half,
  heart,
  joined,
  k,
  layered,
  limb,
  oval,
  type Piece,
  placed,
  rect,
  S,
  sector,
  slot,
  smoothed,
  star,
  strip,
  stroke,
  together,
  trapezoid,
} from '../../../drawing'
import { smile } from '../../../kits/playthings'
import { bluntStar } from '../../../kits/signs'
import { dummy } from './care'

/** A soft toy that sits under its head, a heart on its chest. */
const sitting = (head: Piece): Piece[] =>
  layered(
    [
      head,
      fused(
        half`0 -6, 18 -4, 27 14, 26 34, 14 48, 0 50`,
        both(limb(k`20 6, 34 14, 44 24`, [17, 17, 18]), disc(17, 36).at(29, 44)),
      ).holed(both(dot(29, 44, 8)), heart().at(0, 22, 0, 10)),
    ],
    { gap: 3.4 },
  )

/**
 * The bear and the rabbit hand just a head to sitting, which supplies the body, so a new head must
 * end near y = -6, where that body begins; the bear's ends at -7. The stacking rings step down by
 * 0.32 with a half height of 0.13, leaving 0.06 between them: centres at -0.46, -0.14, 0.18 and
 * 0.5. The base starts at 0.69, the same 0.06 below the last ring. The dummy chain's beads lead to
 * the ring of the borrowed dummy, so their last position depends on how that dummy is turned and
 * scaled.
 */
export const TOYS = [
  design('babyTeddy', 'Teddy bear', 'teddy bear, teddy, soft toy', () =>
    sitting(
      fused(oval(34, 29, 44).at(0, -36), both(disc(14, 32).at(27, -58))).holed(
        both(dot(12, -40, 3.8), dot(27.6, -58.6, 6)),
        half`0 -33, 6 -32, 5 -27, 0 -24`,
        slot(k`-7 -17, 0 -14.4, 7 -17`, 2.8),
      ),
    ),
  ),
  design('babyBunnySoft', 'Bunny', 'bunny, rabbit, soft toy', () =>
    sitting(
      fused(
        oval(30, 26, 44).at(0, -32),
        both(k`4 -50 c, 2 -80, 8 -104, 18 -106, 27 -100, 28 -76, 22 -44 c`),
      ).holed(
        both(dot(11, -36, 3.8), k`12 -62 c, 11 -80, 14 -94, 18 -96, 21 -90, 21 -76, 17 -61 c`),
        half`0 -29, 5 -28, 0 -22`,
        slot(k`-7 -16, 0 -13.4, 7 -16`, 3.4),
      ),
    ),
  ),
  figure('babyElephantSoft', 'Elephant', { soft: true }, () => [
    k`0.1 -0.5, 0.4 -0.62, 0.7 -0.52, 0.84 -0.24, 0.86 0.2, 0.98 0.36, 0.86 0.5, 0.7 0.4, 0.64 0.08,
      0.54 0.16, 0.5 0.3, 0.5 0.8, 0.22 0.8, 0.2 0.5, -0.28 0.5, -0.3 0.8, -0.58 0.8, -0.62 0.3,
      -0.7 0.04, -0.56 -0.28, -0.26 -0.42`.holed(
      disc(0.05, 8).at(0.6, -0.28),
      k`0.16 -0.36, 0.38 -0.34, 0.42 -0.14, 0.3 0.08, 0.16 0.02, 0.1 -0.2`,
    ),
    strip(0.08, k`-0.64 -0.06, -0.84 0.1, -0.86 0.34`),
  ]),
  design('babyDuckToy', 'Duckling', 'duckling, baby duck, toy', () => {
    // The body is an outline of its own without the head, whose disc of radius 22 about 16 -36
    // overlaps its upper edge.
    const body = k`-52 0 c, -42 4, -28 0, -14 -10, 4 -22, 24 -20, 36 -2, 36 16, 24 34, 2 40, -22 36, -40 24`
    // One leg is drawn around x = 0 and used twice. Its top at 34 lies above the body's lowest
    // point at 40, so both copies join the body.
    const leg = k`-3 34 c, 3 34 c, 4 50 c, 19 56, 21 60 c, -9 60 c, -2 50 c`
    // Head and body are fused and smoothed first, which rounds the corner where they meet. Beak,
    // tufts and legs are fused on afterwards and so are not touched by that smoothing; moving them
    // inside the inner call would soften the beak and the feet as well. Eye and wing are cut last,
    // from the finished shape.
    return fused(
      smoothed(fused(disc(22, 44).at(16, -36), body), 7),
      k`34 -42 c, 46 -44, 57 -38, 58 -32, 48 -28, 34 -27 c`,
      stroke(4.4, k`12 -54, 8 -66, 14 -72`),
      stroke(4.4, k`16 -54, 18 -64, 25 -67`),
      placed(leg, k`-5 0, 17 0`),
    ).holed(dot(22, -40, 4), slot(k`-24 8, -14 22, 4 22, 16 8`, 4))
  }),
  figure('babyStackRings', 'Stacking rings', () => [
    disc(0.17, 12).at(0, -0.8),
    [0.34, 0.47, 0.6, 0.73].map((across, i) =>
      rect(across, 0.13)
        .chamfered(0.12)
        .at(0, 0.32 * i - 0.46),
    ),
    trapezoid(0.7, 0.84, 0.09).at(0, 0.78),
  ]),
  figure('babyRattleBell', 'Rattle bell', { soft: true }, () => [
    disc(0.44, 16)
      .at(0, -0.46)
      .holed(
        joined(rect(0.26, 0.045).at(0, -0.34), disc(0.08, 8).at(-0.26, -0.34), disc(0.08, 8).at(0.26, -0.34)),
      ),
    trapezoid(0.08, 0.12, 0.36).at(0, 0.28),
    band(0.1, disc(0.22, 12).at(0, 0.74)),
  ]),
  figure('babyDummyChain', 'Dummy chain', { soft: true }, () => [
    rect(0.15, 0.18).chamfered(0.05).at(-0.8, -0.66).holed(disc(0.06, 8).at(-0.8, -0.66)),
    placed(disc(0.115, 9), k`-0.72 -0.38, -0.6 -0.14, -0.42 0.06, -0.18 0.16, 0.08 0.12, 0.28 -0.04`),
    together(dummy(), 0.48, 0.3, 180, 0.62),
  ]),
  design('babyBallSoft', 'Soft ball', 'soft ball, baby ball, star', () =>
    disc(54, 40)
      .holed(
        slot(k`-46 -15, -24 -24, 0 -27, 24 -24, 46 -15`, 4.4),
        slot(k`-46 15, -24 24, 0 27, 24 24, 46 15`, 4.4),
        star(5, 18, 8.6, { first: -76 }).at(0, 1),
      )
      .turned(-18),
  ),
  figure('babySoftBook', 'Soft book', () => {
    // This is the right page, starting at x = 0.05. Its mirror image starts at -0.05, so a spine
    // of 0.1 stays open between the two.
    const page = k`0.05 -0.5, 0.3 -0.6, 0.92 -0.56, 0.92 0.56, 0.3 0.52, 0.05 0.62`
    // Mirroring comes before cutting, which lets each page carry its own picture: the star is
    // placed at -0.5 and the heart at 0.5, both in final coordinates. The same page is used for
    // both sides, so mirrored must not alter it.
    return [page.mirrored().holed(bluntStar(0.24).at(-0.5, 0)), page.holed(heart(18).scaled(0.2).at(0.5, 0))]
  }),
  figure('babyStarSoft', 'Soft star', { regular: true }, () =>
    star(5, S, 0.5, { flat: 0.26 }).holed(together(smile(0.48), 0, 0.06)),
  ),
  figure('babyMoonSoft', 'Soft moon', { soft: true }, () => [
    k`${arc(0.9, 62, 298, 20)}, ${arc(0.78, 276, 84, 14, 0.34)}`.holed(
      disc(0.06, 8).at(-0.6, -0.2),
      sector(0.19, 0.11, 10, 130, 8).at(-0.68, 0.06),
    ),
    bluntStar(0.22).at(0.34, 0),
  ]),
]
