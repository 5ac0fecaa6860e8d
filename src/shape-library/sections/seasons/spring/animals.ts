// Small animals and their nests.
import {
  both,
  design,
  disc,
  dot,
  figure,
  fused,
  half,
  k,
  layered,
  oval,
  petals,
  placed,
  rect,
  slot,
  stroke,
  together,
  windows,
} from '../../../drawing'
import { butterfly, nest } from '../../../kits/small-animals'
import { chick, lamb, songbird } from '../../../kits/young-animals'

const bee = () => {
  const body = k`0 -34, 13 -26, 16 -8, 11 14, 0 30 c, -11 14, -16 -8, -13 -26`
  const wing = k`12 -18, 34 -36, 50 -32, 50 -18, 34 -8, 15 -9`
  const stripes = [-4, 9].map((y) => slot(k`-18 ${y}, 0 ${y + 3}, 18 ${y}`, 3))
  return [...windows(body, stripes), dot(0, -43, 9), ...both(wing, stroke(2.8, k`4 -48, 9 -60, 16 -64`))].map(
    (piece) => piece.turned(32),
  )
}

const ladybirdOnGrass = () => {
  const wingCase = k`2 -26 c, 17 -20, 24 0, 17 20, 2 27 c`.holed(
    dot(10, -9, 3.6),
    dot(14, 7, 3.6),
    dot(7, 17, 2.8),
  )
  const beetle = [
    ...both(wingCase, stroke(4.4, k`4 -38, 10 -50, 18 -53`)),
    k`-13 -28, -9 -39, 0 -43, 9 -39, 13 -28, 0 -31`,
  ]
  const blade = k`-30 66 c, -8 34, 10 -10, 30 -66 c, 28 -8, 10 38, -14 66 c`
  return layered([beetle.map((piece) => piece.at(-6, 0, 20)), blade], { gap: 3, least: 60 })
}

const swimmingDuckling = () => [
  fused(
    k`4 -68, 16 -64, 20 -54, 15 -43, 22 -28, 22 -12 c, -32 -12 c, -44 -22, -50 -38 c, -34 -34, -16 -33,
      -9 -42, -9 -58`,
    k`16 -60, 24 -56, 34 -56, 35 -51, 24 -48, 15 -49`,
  ).holed(dot(9, -57, 2.4), slot(k`-28 -26, -12 -18, 4 -22, 8 -30`)),
  stroke(4.4, k`-56 -2, -40 -6, -24 0, -8 -6, 8 0, 24 -6, 42 -1`),
  stroke(4.4, k`-34 10, -20 6, -6 11, 8 6, 22 10`),
]

const birdOnBranch = () => [
  songbird().at(0, -4),
  stroke(6, k`-56 16, -20 5, 20 5, 56 -4`),
  blossom().at(-48, 22),
  blossom().at(44, -14, 0, 0.9),
]
const blossom = () =>
  petals(5, 10, 3)
    .scaled(9)
    .holed(dot(0, 0, 2.4))

const frogOnStone = () => [
  half`0 -52, 7 -54, 12 -64, 22 -66, 28 -57, 27 -46, 33 -36, 27 -26, 36 -20, 42 -6, 34 2 c, 14 2, 12 -8,
    0 -8`.holed(dot(-19, -56, 3.4), dot(19, -56, 3.4), slot(k`-22 -36, -10 -30, 0 -29, 10 -30, 22 -36`)),
  k`-52 22 c, -46 8, -20 6, 20 6, 46 8, 52 22 c`,
]

export const LIFE = [
  figure('sprButterfly', 'Butterfly', () => butterfly()),
  figure('sprButterflyPair', 'Two butterflies', () => [
    together(butterfly(), -0.42, -0.36, -24, 0.68),
    together(butterfly(), 0.46, 0.46, 18, 0.6),
  ]),
  design('sprBee', 'Honeybee buzzing upward', 'honeybee, bee, flying, spring, insect', bee),
  design(
    'sprLadybird',
    'Ladybird climbing a grass blade',
    'ladybird, ladybug, grass, spring, insect',
    ladybirdOnGrass,
  ),
  design('sprChick', 'Chick cheeping', 'chick, cheeping, baby chicken, spring, cute', chick),
  design(
    'sprDuckling',
    'Duckling paddling on the pond',
    'duckling, swimming, pond, spring, cute',
    swimmingDuckling,
  ),
  design('sprLamb', 'Lamb skipping', 'lamb, skipping, frolicking, spring, playful', () =>
    lamb().map((piece) => piece.turned(-14)),
  ),
  figure('sprNest', 'Nest & eggs', () => [
    nest(),
    placed(oval(0.2, 0.27, 12), k`-0.44 -0.12, 0 -0.16, 0.44 -0.12`),
  ]),
  design(
    'sprBirdBranch',
    'Robin on a blossom branch',
    'robin, songbird, blossom, branch, spring',
    birdOnBranch,
  ),
  figure('sprBirdhouse', 'Birdhouse', () => [
    rect(0.46, 0.44).at(0, 0.24).holed(disc(0.19, 12).at(0, 0.14)),
    k`-0.72 -0.2, 0 -0.72, 0.72 -0.2, 0.56 -0.06, 0 -0.48, -0.56 -0.06`,
    rect(0.05, 0.14).at(0, 0.5),
    rect(0.34, 0.09).chamfered(0.04).at(0, 0.76),
    rect(0.06, 0.09).at(0, 0.92),
  ]),
  design('sprFrog', 'Frog croaking on a stone', 'frog, croaking, stone, spring, pond', frogOnStone),
  design('sprTadpoles', 'Tadpoles', 'tadpoles, pond, spring', () => {
    const tadpole = fused(
      oval(23, 18, 28).at(30, 0),
      k`18 -11, 0 -8, -18 -14, -40 -13, -66 0 c, -42 10, -20 12, 0 8, 18 11`,
    ).holed(dot(36, -6, 3.4), slot(k`34 6, 40 8, 46 4`, 3), slot(k`4 0, -18 -2, -40 0`, 3))
    return [
      tadpole.at(10, -34, -14),
      tadpole.mirrored().at(-4, 28, -10, 0.86),
      placed(disc(4.6, 14), k`-56 0, -60 18, 58 8`),
    ]
  }),
]
