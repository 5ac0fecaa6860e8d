// Spring flowers.
import {
  around,
  both,
  design,
  disc,
  figure,
  fused,
  half,
  k,
  layered,
  type Piece,
  placed,
  slot,
  strip,
  stroke,
  taper,
  together,
} from '../../../drawing'
import { cherryBlossom, flower, leafFrom, tulip } from '../../../kits/plants'

/** Ten round petals about the origin. */
const daisyPetals = (): Piece => fused(disc(16, 20), around(10, stroke(taper(7, 12), k`8 0, 36 0`)))

/**
 * Units belong to the entry, not to the helper: the tulip trio is a figure in fractions of about
 * one, while the blossom and the blossom ring are figures in tens. The string of keywords can be
 * left out, as the posy does. Several entries spread a layered group and then add stems and
 * leaves, which stay outside the gaps cut within that group.
 */
export const FLOWERS = [
  figure('sprBlossom', 'Cherry blossom', { regular: true }, () =>
    cherryBlossom().holed(around(5, fused(stroke(4, k`14 0, 29 0`), disc(3.4, 12).at(30, 0)))),
  ),
  design('sprBlossomSprig', 'Blossom sprig', 'blossom, twig, cherry blossom', () => [
    fused(
      stroke(taper(8, 5), k`-26 64, -14 30, 0 -2, 10 -30`),
      stroke(5, k`-11 22, -28 4, -38 -14`),
      stroke(5, k`-13 28, 12 20, 34 18`),
    ),
    cherryBlossom().at(12, -38, 10, 0.5),
    cherryBlossom().at(-42, -14, -20, 0.44),
    cherryBlossom().at(42, 16, 30, 0.42),
  ]),
  design('sprBlossomBranch', 'Blossom branch', 'blossom, branch, cherry blossom', () => [
    fused(
      stroke(taper(10, 5), k`-66 34, -30 20, 10 16, 64 0`),
      stroke(5, k`-26 20, -32 4, -34 -6`),
      stroke(5, k`20 14, 22 0, 18 -12`),
      stroke(5, k`-6 17, 8 30, 22 34`),
    ),
    cherryBlossom().at(-36, -14, 0, 0.44),
    cherryBlossom().at(16, -22, 24, 0.48),
    cherryBlossom().at(58, -4, -14, 0.38),
    cherryBlossom().at(30, 40, 40, 0.34),
  ]),
  design('sprDaffodil', 'Daffodil', 'daffodil, narcissus, spring flower', () => [
    ...layered(
      [
        disc(15, 24).at(0, -24).holed(disc(7, 16).at(0, -24)),
        around(6, k`8 0 c, 20 -13, 34 -13, 44 0 c, 34 13, 20 13`).map((petal) => petal.at(0, -24)),
      ],
      { gap: 3 },
    ),
    fused(
      stroke(6, k`0 18, 1 40, 0 64`),
      k`-2 66 c, 12 40, 34 16 c, 30 46, 10 66 c`,
      k`2 66 c, -12 46, -28 30 c, -26 52, -10 66 c`,
    ),
  ]),
  design('sprCrocus', 'Crocus', 'crocus, spring flower', () => {
    // The petal's foot is close to the origin and its tip at y -46, so leaning it by 44 or 21
    // degrees fans it out from the foot.
    const petal = half`0 -46 c, 8 -34, 11 -20, 8 -8, 3 0, 0 1`
    // Flattening turns one petal and two mirrored pairs into five separate entries, so the gap of
    // 3.8 is also cut between the two halves of a pair. The order is centre, outer pair, then the
    // pair between them, which is scaled by 1.1. The tube starts at y 5, about 4 below the petals,
    // and so needs no layering.
    const bloom = [
      ...layered([petal, both(petal.at(3, 1, 44)), both(petal.at(2, -2, 21, 1.1))].flat(), { gap: 3.8 }),
      k`-3 5 c, 3 5 c, 4 38 c, -4 38 c`,
    ]
    // Both flowers are the same parts at 1.12 and 0.82. Their tubes end near y 43 and 49, above
    // the ground shape, whose upper edge lies at about 52 to 54. The three leaves have feet at y
    // 48, so they clear the ground too.
    return [
      together(bloom, -24, 0, -6, 1.12),
      together(bloom, 37, 18, 10, 0.82),
      k`-13 48 c, -9 30, -1 14, 10 2 c, 14 5 c, 7 20, 0 34, -2 48 c`,
      k`-38 48 c, -42 34, -52 24, -66 20 c, -68 25 c, -58 32, -52 40, -50 48 c`,
      k`48 48 c, 52 41, 60 36, 70 34 c, 72 40 c, 65 42, 61 45, 60 48 c`,
      k`-66 60 c, -50 52, -20 54, 10 52, 50 53, 70 60 c`,
    ]
  }),
  design('sprBluebell', 'Bluebells', 'bluebells, bluebell, spring', () => {
    // The bell hangs from its origin: the top is at y -3 and the tongue at 33, so the position
    // given on placing is the point where a stalk meets it.
    const bell = half`0 -3, 6 0, 7.4 12, 8 20, 15 23 c, 14 29 c, 6 28 c, 0 33 c`
    // Each side stalk ends 2 below the origin of its bell, for example at 18 -50 for the bell at
    // 18 -52. That is inside the bell's top, so the fuse joins them; a bell moved without its
    // stalk would come loose. The two leaves are left out of the fuse and remain pieces of their
    // own.
    return [
      fused(
        stroke(taper(7, 4.5), k`-10 64, -14 20, -14 -24, -4 -52, 20 -62, 42 -58, 50 -48`),
        bell.at(51, -46, -6, 0.9),
        bell.at(18, -52),
        bell.at(-42, -34, 6),
        bell.at(10, -6, -4, 1.06),
        stroke(4.4, k`18 -60, 18 -50`),
        stroke(4.4, k`-12 -36, -30 -44, -41 -42, -42 -32`),
        stroke(4.4, k`-14 -8, -4 -14, 6 -13, 10 -4`),
      ),
      k`-16 64 c, -20 44, -34 22, -56 12 c, -60 17 c, -44 30, -34 46, -30 64 c`,
      k`-2 64 c, 4 48, 22 36, 46 30 c, 49 35 c, 32 43, 18 52, 12 64 c`,
    ]
  }),
  design('sprSnowdrop', 'Snowdrop', 'snowdrop, spring flower', () => [
    fused(
      stroke(6, k`12 64, 16 10, 14 -34, 0 -54, -18 -52, -24 -42`),
      disc(7.5, 14).at(-25, -36),
      k`10 66 c, 24 30, 46 0 c, 42 38, 24 66 c`,
    ),
    layered([half`0 0 c, 11 14, 10 32, 0 42`, both(k`2 0 c, 16 4, 26 18, 26 36 c, 14 30, 6 18`)], {
      gap: 3.2,
    }).map((petal) => petal.at(-25, -25)),
  ]),
  design('sprPrimrose', 'Primrose', 'primrose, spring flower', () =>
    layered(
      [
        cherryBlossom()
          .holed(around(5, slot(k`15 0, 24 0`, 4)))
          .at(0, -10, 0, 0.86),
        both(k`2 20 c, 26 8, 54 6, 66 20, 56 36, 28 40, 4 28 c`.holed(slot(k`30 26, 54 22`, 3.6))),
        half`0 20, 13 34, 13 52, 0 64`.holed(slot(k`0 44, 0 56`, 3.6)),
      ],
      { gap: 3 },
    ),
  ),
  figure('sprTulipTrio', 'Tulip trio', () => [
    strip(0.09, k`0 -0.3, 0 0.95`),
    strip(0.09, k`-0.56 0, -0.3 0.95`),
    strip(0.09, k`0.56 0, 0.3 0.95`),
    tulip().at(0, -0.26, 0, 0.66),
    tulip().at(-0.62, 0, -14, 0.62),
    tulip().at(0.62, 0, 14, 0.62),
  ]),
  design('sprDaisy', 'Daisy', 'daisy, flower', () => [
    ...layered([disc(12, 20).at(0, -22), daisyPetals().at(0, -22)], { gap: 3 }),
    stroke(6, k`0 20, 2 42, 0 66`),
    leafFrom(1, 54, -28, 36, 15),
    leafFrom(0, 60, -150, 34, 15),
  ]),
  design('sprDaisyChain', 'Daisy chain', 'daisy chain, daisies, garland', () => {
    // The cord below repeats these five points between its two end points, 76 to either side. Move
    // a daisy here and the cord must be changed to match, or it no longer runs through the flower.
    const places = k`-62 -18, -36 12, 0 24, 36 12, 62 -18`
    return layered(
      [
        placed(flower(0, 0, 17, 8), places),
        stroke(5, k`-76 -46, -62 -18, -36 12, 0 24, 36 12, 62 -18, 76 -46`),
      ],
      { gap: 2.6 },
    )
  }),
  design('sprMagnolia', 'Magnolia', 'magnolia, blossom, spring', () => [
    ...layered(
      [
        half`0 -58 c, 14 -40, 17 -14, 8 8, 0 12`,
        both(k`4 12 c, 22 8, 36 -16, 30 -50 c, 14 -40, 8 -20`),
        both(k`8 14 c, 34 16, 60 -4, 66 -30 c, 44 -30, 26 -14`),
      ],
      { gap: 3.4 },
    ),
    fused(
      k`-12 18 c, 12 18 c, 5 30, 0 34 c, -6 30`,
      stroke(taper(7, 10), k`0 28, 2 42, -10 66`),
      stroke(6, k`0 50, 14 44, 26 34`),
      half`0 -16 c, 7 -6, 6 4, 0 8`.at(31, 28, 40, 1.2),
    ),
  ]),
  figure('sprBlossomRing', 'Blossom ring', { regular: true }, () =>
    around(6, cherryBlossom().scaled(0.4), { radius: 43 }),
  ),
  design('sprPosy', 'Posy', () => {
    // Six discs of radius 8 stand 10 from the centre, so the bloom reaches 18. The middle disc is
    // needed to close the small opening they leave, 2 in radius, before the wider eye of 4.6 is
    // cut.
    const bloom = fused(around(6, disc(8, 12), { radius: 10 }), disc(10, 12)).holed(disc(4.6, 12))
    // Blooms, leaves and wrapper are kept apart by layering, but the bow and the tails rely on
    // their coordinates: the wrapper ends at y 20, the bow starts at 25 and ends at 30 beside the
    // middle, and the tails start at 34. The halves of the bow start at x 2, which keeps them 4
    // apart.
    return [
      layered(
        [
          placed(bloom, k`0 -16, -26 -26, 26 -26, -13 -48, 13 -48`),
          both(leafFrom(20, -8, -18, 40, 20)),
          k`-30 -14 c, 30 -14 c, 9 20 c, -9 20 c`,
        ],
        { gap: 3 },
      ),
      both(k`2 25 c, 22 14, 34 20, 32 30, 22 36, 2 30 c`),
      k`-8 34 c, 8 34 c, 24 62 c, 14 65 c, 6 52 c, 4 68 c, -4 68 c, -6 52 c, -14 65 c, -24 62 c`,
    ]
  }),
]
