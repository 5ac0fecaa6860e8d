// Things found in the woods.
import {
  arc,
  both,
  design,
  disc,
  dot,
  figure,
  fringe,
  fused,
  half,
  joined,
  k,
  layered,
  oval,
  type Piece,
  placed,
  rect,
  slot,
  stacked,
  strip,
  stroke,
  taper,
  together,
  trapezoid,
} from '../../../drawing'
import { toadstool } from '../../../kits/harvest'
import { leaf } from '../../../kits/plants'

/**
 * The spines come from a fringe whose path starts at -38 -9 and ends at 18 -32, the same two
 * corners that stand on either side of it in the outline. Move one of these points and its twin
 * has to follow, or the body gets a step where the spines begin or stop.
 */
const hedgehog = (): Piece[] => [
  k`56 -10 c, 57 -5, 50 -4, 40 -6, 33 -5, 34 0 c, 20 0 c, 19 -5, -16 -5, -15 0 c, -29 0 c, -30 -6, -38 -9 c, ${fringe(k`-38 -9, -43 -26, -34 -42, -16 -50, 4 -46, 18 -32`, 9, 9, { lean: 0.25, belly: 0.15 })}, 18 -32 c, 28 -31, 38 -24, 47 -16`.holed(
    dot(33, -20, 2.8),
    slot(k`16 -28, 12 -18, 17 -10`, 3.2),
  ),
  ...stacked(
    [
      k`70 0 c, 72 -10, 72 -18 c, 82 -18 c, 82 -10, 85 0 c`,
      k`60 -20 c, 61 -34, 69 -42, 78 -42, 88 -41, 95 -33, 96 -20 c, 84 -17, 71 -17`.holed(
        dot(71, -30, 3),
        dot(84, -31, 3.2),
        dot(78, -23.6, 2.2),
      ),
    ],
    { gap: 3.2 },
  ),
]

/**
 * Units differ between entries: the stump and the autumn tree use fractions of about one, while
 * the drawings written out through design run to tens, so coordinates can't be copied across
 * without scaling. Builders are handed over as functions, hence hedgehog without parentheses.
 */
export const WOOD = [
  figure('autToadstool', 'Toadstool', { soft: true }, () => toadstool()),
  design('autMushrooms', 'Mushrooms', 'mushrooms, fungi, woodland', () => {
    // Cap and stem stay two pieces. On the centre line the cap ends at y 9 and the stem starts at
    // 14.6, which leaves a gap of 5.6, or about 3.6 in the copy scaled by 0.64.
    const mushroom = [
      half`0 -40, 22 -36, 38 -20, 43 0 c, 24 7, 0 9`.holed(slot(k`-27 -10, -20 -22, -8 -28`, 3.6)),
      half`0 14.6, 13 13.6 c, 12 26, 17 42, 16 52 c, 0 54`,
    ]
    // The smaller mushroom is lowered so that both feet stand level: 20 + 0.64 × 54 is about 54.6,
    // against 54 for the big one, before their slight tilts. The ground line follows outside the
    // layering, at y 59 to 62.
    return [
      ...layered([together(mushroom, -14, 0, -4), together(mushroom, 43, 20, 8, 0.64)], { gap: 4.4 }),
      stroke(5.4, k`-58 62, -20 59, 20 61, 66 59`),
    ]
  }),
  design('autFairyRing', 'Fairy ring', 'fairy ring, mushrooms, toadstools, circle', () => {
    // The stem starts at y 5, above the cap's lower edge at 6 to 7, so the two overlap and fuse
    // into one piece. The spots are cut afterwards and can therefore be uneven from left to right.
    const mushroom = fused(half`0 -17, 13 -13, 20 2 c, 14 6, 0 7`, k`-5 5 c, 5 5 c, 7 24 c, -7 24 c`).holed(
      dot(-8, -5, 3),
      dot(4, -9, 3),
      dot(10, -1, 2.6),
    )
    return placed(mushroom, k`0 -46, 44 -26, 26 18, -26 18, -44 -26`)
  }),
  figure('autTreeStump', 'Tree stump', { soft: true }, () => [
    k`-0.5 -0.3, 0.5 -0.3, 0.54 0.3, 0.9 0.72, 0.4 0.62, 0.14 0.78, -0.16 0.62, -0.44 0.74, -0.9 0.72,
      -0.54 0.3`.holed(rect(0.045, 0.2).at(-0.22, 0.2), rect(0.045, 0.2).at(0.2, 0.24)),
    oval(0.52, 0.2, 18)
      .at(0, -0.36)
      .holed(oval(0.3, 0.08, 12).at(0, -0.38)),
    strip(0.1, k`0.46 0, 0.84 -0.34`),
    leaf(0.36, 0.22).at(0.76, -0.28, 30),
  ]),
  design('autLogPile', 'Log pile', 'logs, firewood, log pile, wood', () => {
    const log = disc(20, 32).holed(slot(arc(11.6, 30, 300, 14), 3.4), dot(0, 0, 2.6))
    // Each centre becomes a log turned 70 degrees further than the last, from 0 to 350, and the
    // unclosed ring makes that turn visible. Radius 20 with centres 44 apart leaves 4 between
    // neighbours; rows 38 apart and shifted by 22 leave nearly the same on the slant.
    return [
      k`-44 40, 0 40, 44 40, -22 2, 22 2, 0 -36`.nodes.map(({ x, y }, i) => log.at(x, y, 70 * i)),
      fused(stroke(6, k`-74 67, 74 67`), both(stroke(6, k`72 67, 72 6`))),
    ]
  }),
  design('autBracketFungus', 'Bracket fungus', 'bracket fungus, polypore, tree trunk', () => {
    const bracket = k`-4 -12, 10 -16, 32 -10, 42 4, 40 10 c, -4 12 c`.holed(slot(k`5 -2, 20 -3, 31 3`, 4))
    // The three brackets form one nested entry, ahead of the trunk. The left one is mirrored
    // before it is placed, because mirroring swaps sides about x 0 and would otherwise carry it
    // from -16 over to 16.
    return layered(
      [
        [bracket.at(16, -34), bracket.at(18, 34, 0, 1.1), bracket.mirrored().at(-16, 2, 0, 1.05)],
        k`-24 -66 c, 22 -66 c, 19 -20, 20 20, 32 64 c, -34 64 c, -22 20, -20 -20`.holed(
          slot(k`-6 -54, -8 -38, -4 -22`, 4),
          slot(k`5 -8, 7 8, 4 22`, 4),
          slot(k`-8 30, -8 42, -12 54`, 4),
        ),
      ],
      { gap: 3.4 },
    )
  }),
  figure('autAutumnTree', 'Autumn tree', () => [
    trapezoid(0.11, 0.24, 0.32).at(0, 0.62),
    joined(
      ...placed(disc(0.34, 12), k`-0.44 -0.1, 0.44 -0.1`),
      ...placed(disc(0.4, 12), k`0 -0.44`),
      ...placed(disc(0.36, 12), k`0 0.1`),
      ...placed(disc(0.28, 12), k`-0.24 0.24, 0.24 0.24`),
    ),
    rect(0.62, 0.06).chamfered(0.02).at(0, 0.9),
  ]),
  design('autBareBranch', 'Bare branch', 'bare branch, twig, winter branch', () =>
    fused(
      stroke(taper(11, 5), k`-62 34, -20 14, 20 4, 62 -22`),
      stroke(taper(7, 4.5), k`-28 18, -30 -10, -46 -34`),
      stroke(5, k`-31 -8, -18 -30`),
      stroke(taper(7, 4.5), k`10 6, 14 -20, 4 -46`),
      stroke(5, k`14 -18, 30 -42`),
      stroke(taper(7, 4.5), k`-8 10, 18 26, 44 26`),
      stroke(5, k`20 27, 32 44`),
    ),
  ),
  design(
    'autHedgehog',
    'Hedgehog snuffling a toadstool',
    'hedgehog, toadstool, autumn, woodland, snuffling',
    hedgehog,
  ),
]
