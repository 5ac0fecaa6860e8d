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
  heart,
  joined,
  k,
  oval,
  type Piece,
  placed,
  rect,
  S,
  sector,
  single,
  slot,
  star,
  strip,
  stroke,
  together,
  trapezoid,
} from '../../../drawing'
import { smile } from '../../../kits/playthings'
import { plume } from '../../../kits/plumes'
import { bluntStar } from '../../../kits/signs'
import { dummy } from './care'

const eyes = both(disc(0.05, 8).at(0.13, -0.04))

/** It sits and looks at you: its head, then its body with paws and feet. */
const sitting = (head: Piece): Piece[] => {
  const [paws, feet] = [both(oval(0.14, 0.28, 12).at(0.4, 0.32, -46)), both(disc(0.19, 12).at(0.32, 0.78))]
  return [head, single(joined(oval(0.34, 0.36, 16).at(0, 0.48), ...paws, ...feet))]
}

export const TOYS = [
  figure('babyTeddy', 'Teddy bear', { soft: true }, () =>
    sitting(
      single(joined(oval(0.44, 0.38, 18).at(0, -0.34), ...both(disc(0.19, 12).at(0.34, -0.66)))).holed(
        together([...eyes, k`-0.08 0.1, 0.08 0.1, 0 0.19`], 0, -0.38),
      ),
    ),
  ),
  figure('babyBunnySoft', 'Bunny', { soft: true }, () =>
    sitting(
      single(
        joined(
          oval(0.36, 0.32, 18).at(0, -0.26),
          ...both(plume(0.64, 0.24, { waist: 0.6, foot: 0.7 }).at(0.14, -0.46, -78)),
        ),
      ).holed(together([...eyes, k`-0.06 0.08, 0.06 0.08, 0 0.15`], 0, -0.3)),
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
  design('babyDuckToy', 'Duckling', 'duckling, baby duck, toy', () => [
    fused(
      k`-50 4 c, -34 6, -16 0, -4 -10, -8 -28, 0 -48, 20 -54, 36 -44, 40 -28, 34 -14, 34 6, 22 30, 0 38,
        -24 34, -42 22`,
      k`36 -38 c, 52 -40, 60 -32, 54 -26, 38 -24 c`,
      stroke(5.4, k`-8 34, -8 56 c, 6 57`),
      stroke(5.4, k`12 32, 14 56 c, 28 57`),
    ).holed(dot(20, -34, 3.6), slot(k`-22 8, -10 20, 6 18, 14 4`, 4.4)),
  ]),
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
    const page = k`0.05 -0.5, 0.3 -0.6, 0.92 -0.56, 0.92 0.56, 0.3 0.52, 0.05 0.62`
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
