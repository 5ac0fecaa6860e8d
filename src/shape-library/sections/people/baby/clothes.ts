// Clothes for the first year.
import {
  arc,
  both,
  design,
  disc,
  dot,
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

/**
 * The outline is written for the right side, starting at the low point of the neck opening, y =
 * -14, climbing to the shoulder at -60 and ending at the hem at 58. The heart is already cut when
 * callers get the piece, so the starred bib below calls whole() before it cuts its own star. Two
 * more places draw on this shape, the plain bib in index.ts and the bib plate in marks.ts, where
 * scale 0.74 brings the half width of 48 down to about 36, within the plate's inner radius of 46.
 * A wider bib must still fit there.
 */
export const bib = (): Piece =>
  half`0 -14, 14 -18, 22 -32, 20 -48, 14 -58 c, 24 -60 c, 36 -46, 38 -26, 48 -4, 46 32, 26 54, 0 58`.holed(
    heart().at(0, 22, 0, 17),
  )

/**
 * Figures are drawn within about 1 of the origin and designs in tens of units, so numbers can't be
 * carried from one kind to the other. The hat's ribs come from a formula that leans the outer ones
 * inwards and starts them lower: x = 0 gives a top at 0 -0.18, while x = 0.34 gives 0.245 -0.145.
 * The romper's buttons sit 0.22 apart with radius 0.05, leaving 0.12 between them. In the pair of
 * booties the second call is scaled to 0.94 and shifted up and to the left, and layered settles
 * where the two overlap.
 */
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
  design('babyBonnet', 'Bonnet', 'bonnet, baby bonnet, hat', () => [
    k`2 -46 c, -20 -50, -44 -38, -56 -14, -54 12, -38 30, -16 36, 4 34 c, -2 10, -3 -20`.holed(
      slot(k`-44 -6, -28 -20, -12 -32`, 3.2),
      slot(k`-46 2, -30 -4, -12 -10`, 3.2),
      slot(k`-44 10, -28 12, -12 14`, 3.2),
    ),
    k`8 -48 c, 16 -56, 24 -52, 22 -42 c, 30 -38, 30 -28, 22 -26 c, 29 -20, 28 -10, 20 -8 c, 27 -2, 26 8, 19 10 c,
      26 14, 26 24, 19 26 c, 22 34, 18 37, 10 34 c, 4 12, 3 -20`,
    fused(
      both(k`0 0 c, 10 -7, 24 -7, 26 3, 22 13, 8 11`, stroke(6, k`2 5, 10 20, 15 27`, 'butt')),
      disc(6, 20).at(0, 4),
    )
      .holed(both(dot(15, 3, 3.6, 3.2)))
      .at(12, 43),
  ]),
  design('babySock', 'Baby sock', 'baby socks, socks, pair', () => {
    // The cuff is three discs of radius 7 about 11 apart, so neighbours overlap and fuse into one
    // scalloped strip. Its lowest point is at -25 and the foot starts at -23, which keeps a thin
    // line open between the two pieces.
    const sock = [
      fused(placed(disc(7, 14), k`-18 -32, -7 -33, 4 -32`)),
      k`-22 -23 c, 8 -23 c, 8 -2, 24 8, 32 20, 28 34, 6 36, -16 30, -24 14`.holed(
        heart().at(-7, -4, 0, 8),
        slot(k`17 14, 12 28`, 4),
      ),
    ]
    // One array serves both socks, so together must leave its input as it was. The copies differ
    // by 36 across and 32 down, less than a sock's own size, hence the overlap that layered has to
    // part with a gap of 3.6.
    return layered([together(sock, 14, 18), together(sock, -22, -14)], { gap: 3.6 })
  }),
  figure('babyDungarees', 'Dungarees', { soft: true }, () => [
    half`0 -0.4, 0.32 -0.4, 0.36 -0.06, 0.52 0.02, 0.56 0.95, 0.1 0.95, 0.06 0.4, 0 0.36`.holed(
      k`-0.17 -0.24, 0.17 -0.24, 0.17 -0.06, 0.1 0.02, -0.1 0.02, -0.17 -0.06`,
    ),
    both(strip(0.12, k`0.24 -0.36, 0.24 -0.66, 0.14 -0.95`)),
  ]),
  design('babyDress', 'Baby dress', 'dress, frock, baby clothes', () => [
    half`0 -42 c, 12 -46, 16 -58 c, 30 -56, 44 -42, 50 -28 c, 34 -18 c, 24 -26 c, 22 -4 c, 0 -4 c`.holed(
      placed(dot(0, 0, 3), k`0 -32, 0 -18`),
    ),
    half`0 1 c, 23 1 c, 34 20, 50 42, 54 52 c, 46 60, 36 59, 32 52 c, 26 61, 14 61, 11 53 c, 7 59, 3 60, 0 60`.holed(
      placed(dot(0, 0, 3), k`-34 42, -17 45, 0 46, 17 45, 34 42`),
      both(slot(k`12 12, 18 32`, 3)),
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
