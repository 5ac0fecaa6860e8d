// Clothes for the first year.
import {
  arc,
  both,
  design,
  disc,
  figure,
  fused,
  half,
  heart,
  k,
  layered,
  type Piece,
  placed,
  rect,
  slot,
  star,
  strip,
  stroke,
  together,
} from '../../../drawing'
import { bow } from '../../../kits/holidays'

/** A knitted bootie with its toe to the right, tied with a bow. */
export const bootie = (): Piece[] => [
  ...layered(
    [
      bow(8, -4, 19),
      k`-33 -26 c, 3 -26 c, 4 -8, 10 4, 28 8, 46 18, 50 34, 40 46, -30 46, -39 36, -36 10`.holed(
        slot(k`-28 -4, -18 -4`, 4.4),
        slot(k`-27 34, 36 34`, 4.4),
      ),
    ],
    { gap: 4, least: 90 },
  ),
  fused(placed(disc(8.5, 14), k`-33 -39, -21 -39, -9 -39, 3 -39`)),
]

export const bib = (): Piece =>
  half`0 -14, 14 -18, 22 -32, 20 -48, 14 -58 c, 24 -60 c, 36 -46, 38 -26, 48 -4, 46 32, 26 54, 0 58`.holed(
    heart().at(0, 22, 0, 17),
  )

export const CLOTHES = [
  figure('babyOnesie', 'Onesie', { soft: true }, () =>
    half`0 -0.6, 0.14 -0.66, 0.22 -0.84, 0.46 -0.76, 0.88 -0.4, 0.7 -0.12, 0.46 -0.3, 0.5 0.3, 0.3 0.5,
      0.22 0.86, 0 0.86`.holed(
      heart(16).scaled(0.15).at(0, -0.14),
      placed(disc(0.045, 8), k`-0.13 0.74, 0 0.74, 0.13 0.74`),
    ),
  ),
  figure('babyRomper', 'Romper', { soft: true }, () =>
    half`0 -0.7, 0.14 -0.74, 0.22 -0.9, 0.44 -0.84, 0.9 -0.2, 0.7 -0.02, 0.44 -0.34, 0.46 0.2, 0.6 0.78,
      0.62 0.95, 0.16 0.95, 0.08 0.46, 0 0.42`.holed(
      [-0.5, -0.28, -0.06, 0.16].map((y) => disc(0.05, 8).at(0, y)),
    ),
  ),
  design('babyBibNew', 'Bib & ties', 'bib, ties, baby, star', () => [
    bib()
      .whole()
      .holed(star(5, 16, 7.6).at(0, 22)),
    both(stroke(5, k`19 -56, 34 -66, 48 -60, 58 -66`)),
  ]),
  design('babyBootie', 'Bootie', 'bootie, baby shoe, knitted', () => bootie()),
  design('babyBootiePair', 'Booties', 'booties, baby shoes, knitted, pair', () =>
    layered([together(bootie(), 16, 18), together(bootie(), -26, -20, 0, 0.94)], { gap: 3.4, opening: 1.6 }),
  ),
  figure('babyMitten', 'Baby mitten', { soft: true }, () => [
    k`-0.3 0.34, -0.36 0.12, -0.62 -0.04, -0.66 -0.2, -0.52 -0.3, -0.32 -0.16, -0.34 -0.5, -0.2 -0.78,
      0.06 -0.9, 0.32 -0.78, 0.44 -0.5, 0.4 0.34`.holed(heart(16).scaled(0.15).at(0.06, -0.2)),
    rect(0.42, 0.13).chamfered(0.05).at(0.05, 0.52),
  ]),
  figure('babyHat', 'Baby hat', { soft: true }, () => [
    k`${arc(0.68, 180, 360, 14, 0, 0.26)}`.holed(
      [-0.34, 0, 0.34].map((x) => strip(0.07, k`${x} 0.14, ${0.72 * x} ${-0.18 + 0.3 * x * x}`)),
    ),
    rect(0.78, 0.15).chamfered(0.06).at(0, 0.46),
    disc(0.2, 10).at(0, -0.54),
  ]),
  figure('babyBonnet', 'Bonnet', { soft: true }, () => [
    k`${arc(0.6, 150, 330, 14, -0.06, -0.2)}, 0.34 0.3, -0.3 0.3`,
    k`0.56 -0.62, 0.8 -0.66, 0.72 -0.44, 0.86 -0.28, 0.68 -0.12, 0.76 0.08, 0.56 0.18, 0.56 0.4, 0.42 0.34`,
    strip(0.08, k`0.36 0.3, 0.3 0.56, 0.4 0.92`),
    strip(0.08, k`0.3 0.3, 0.14 0.6, 0.06 0.86`),
  ]),
  design('babySock', 'Baby sock', 'baby socks, socks, pair', () => {
    const sock = [
      fused(placed(disc(7, 14), k`-18 -32, -7 -33, 4 -32`)),
      k`-22 -23 c, 8 -23 c, 8 -2, 24 8, 32 20, 28 34, 6 36, -16 30, -24 14`.holed(
        heart().at(-7, -4, 0, 8),
        slot(k`17 14, 12 28`, 4),
      ),
    ]
    return layered([together(sock, 14, 18), together(sock, -22, -14)], { gap: 3.6 })
  }),
  figure('babyDungarees', 'Dungarees', { soft: true }, () => [
    half`0 -0.4, 0.32 -0.4, 0.36 -0.06, 0.52 0.02, 0.56 0.95, 0.1 0.95, 0.06 0.4, 0 0.36`.holed(
      k`-0.17 -0.24, 0.17 -0.24, 0.17 -0.06, 0.1 0.02, -0.1 0.02, -0.17 -0.06`,
    ),
    both(strip(0.12, k`0.24 -0.36, 0.24 -0.66, 0.14 -0.95`)),
  ]),
  figure('babyDress', 'Baby dress', { soft: true }, () => [
    half`0 -0.66, 0.14 -0.7, 0.2 -0.88, 0.42 -0.82, 0.74 -0.54, 0.58 -0.3, 0.4 -0.42, 0.36 -0.16, 0 -0.16`,
    half`0 -0.03, 0.38 -0.03, 0.84 0.72, 0.68 0.8, 0.56 0.72, 0.42 0.82, 0.28 0.74, 0.14 0.84, 0 0.74`.holed(
      placed(disc(0.06, 8), k`-0.24 0.34, 0 0.24, 0.24 0.34`),
    ),
  ]),
  figure('babyVest', 'Vest', { soft: true }, () =>
    half`0 -0.4, 0.2 -0.5, 0.26 -0.86, 0.42 -0.86, 0.46 -0.46, 0.6 -0.26, 0.6 0.86, 0 0.86`.holed(
      disc(0.05, 8).at(0, -0.22),
      disc(0.05, 8).at(0, 0.04),
      disc(0.05, 8).at(0, 0.3),
    ),
  ),
]
