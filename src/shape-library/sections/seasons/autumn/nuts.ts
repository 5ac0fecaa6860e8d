// Nuts, cones and keys.
import {
  both,
  crease,
  design,
  disc,
  figure,
  fringe,
  fused,
  half,
  k,
  layered,
  type Piece,
  placed,
  slot,
  strip,
  stroke,
  together,
} from '../../../drawing'
import { acorn, pineCone } from '../../../kits/harvest'
import { leaf, leafFrom, oakLeaf } from '../../../kits/plants'

/** It hangs in a ragged husk. */
const hazelnut = (): Piece[] =>
  layered(
    [
      half`0 -34, 16 -28, 28 -8, 32 10 c, 21 2 c, 12 12 c, 0 2 c`,
      half`0 -16, 20 -12, 27 8, 20 32, 6 44, 0 48 c`,
    ],
    { gap: 3 },
  )

/**
 * Figures use coordinates near -1 to 1 and designs use tens of units, so `hazelnut`, drawn in the
 * larger space, fits a design as it is. The conker's pale patch repeats the fruit's lower points
 * (32, 39), (0, 46) and (-32, 39) so that both share one outline there. The spiny case runs its
 * fringe from (46, -8) round the bottom to (-46, -8), the two ends of its open edge; the conker
 * reaches down to y = 34, past that edge's middle at 14, and so sits in the husk.
 */
export const NUTS = [
  figure('autAcornPair', 'Acorn pair', () => [
    together(acorn(), -0.44, 0.16, 14, 0.7),
    together(acorn(), 0.46, 0.2, -14, 0.66),
  ]),
  figure('autAcornSprig', 'Acorn sprig', () => [
    together(acorn(), -0.36, 0.3, 10, 0.62),
    together(acorn(), 0.34, 0.36, -10, 0.56),
    strip(0.1, k`-0.8 -0.5, -0.26 -0.36, 0.3 -0.22, 0.26 -0.1`),
    strip(0.09, k`-0.28 -0.4, -0.26 -0.2`),
    oakLeaf(0.3, 0.44).at(0.5, -0.56, 48),
  ]),
  design('autConker', 'Conker', 'conker, horse chestnut, chestnut', () =>
    layered([
      k`-47 20 c, -24 11, 0 9, 24 11, 47 20 c, 32 39, 0 46, -32 39`.holed(
        placed(disc(2.6, 10), k`-24 25, -9 22, 8 23, 23 25, -14 33, 2 33, 16 33`),
      ),
      half`0 -54 c, 8 -44, 34 -32, 51 -6, 49 20, 32 39, 0 46`.holed(slot(k`-36 -2, -31 -14, -19 -25`, 6)),
    ]),
  ),
  design('autConkerCase', 'Conker in its case', 'conker, horse chestnut, husk, spiny', () =>
    layered([
      k`-46 -8 c, -30 8, -14 4, 0 14, 14 4, 30 8, 46 -8 c, ${fringe(
        k`46 -8, 46 20, 28 42, 0 50, -28 42,
        -46 20, -46 -8`,
        13,
        11,
        { lean: 0.05 },
      )}`,
      half`0 -48 c, 6 -42, 26 -34, 38 -14, 36 10, 20 30, 0 34`.holed(slot(k`-25 -10, -21 -20, -12 -27`, 5)),
    ]),
  ),
  figure('autPineCone', 'Pine cone', () => [pineCone(), strip(0.11, k`0 -0.86, 0.08 -1.1`)]),
  design('autWalnut', 'Walnut', 'walnut, nut, half shell, kernel', () => {
    // Only the right half of the kernel, kept at x = 3 or more. Its mirror image then leaves a
    // groove of 6 between the halves, or 5.4 once scaled by 0.9.
    const lobe = fused(k`3 -24, 12 -26, 19 -18, 17 -10, 22 -2, 17 6, 19 16, 11 24, 3 20`)
    // The shell's hollow is cut before the move, so it travels with the shell to (24, 16). The
    // lobes go to the same point and must be mirrored first: flipping them after the move would
    // send the left one to x = -24. At 0.9 they reach 19.8 from the middle, inside the hollow's
    // 26.
    return [
      layered(
        [
          half`0 -40, 18 -34, 31 -16, 32 8, 20 30, 0 38`
            .holed(half`0 -33, 14 -28, 25 -13, 26 7, 16 25, 0 31`)
            .at(24, 16),
          k`-24 -62, -18 -54, 2 -46, 16 -26, 18 2, 8 26, -20 38, -48 28, -62 4, -60 -26, -42 -48,
            -28 -54`.holed(
            slot(k`-25 -46, -27 -10, -24 29`, 3.4),
            slot(k`-16 -46, -17 -20, -16 -4`, 3.4),
            slot(k`-40 -34, -36 -24, -42 -14`, 3.4),
            slot(k`-52 -8, -42 -2, -40 10`, 3.4),
            slot(k`-5 -36, -2 -28`, 3.4),
          ),
        ],
        { gap: 3.4 },
      ),
      [lobe, lobe.mirrored()].map((each) => each.at(24, 16, 0, 0.9)),
    ]
  }),
  design('autHazelnuts', 'Hazelnuts', 'hazelnuts, cobnuts, nuts', () => [
    together(hazelnut(), -34, 14, 14),
    together(hazelnut(), 34, 14, -14),
    stroke(6, k`-26 -14, 0 -36, 26 -14`),
    stroke(6, k`0 -34, 3 -54`),
    leafFrom(4, -38, -20, 58, 28).holed(slot(k`18 -43, 48 -54`, 3)),
  ]),
  design('autSycamoreKey', 'Sycamore key', 'sycamore key, maple seed, winged seed, helicopter', () => [
    stroke(5.5, k`-3 -56, 0 -44, 0 -26`),
    both(
      fused(disc(14, 20).at(12, -20), k`16 -31 c, 40 -24, 66 2, 74 26, 64 38, 48 30, 30 8, 18 -10 c`).holed(
        slot(k`33 -14, 50 4, 62 24`, 3),
        slot(k`32 -4, 42 10, 54 24`, 3),
      ),
    ),
  ]),
  design('autSeedPod', 'Seed pod', 'seed pod, seeds, pod', () => [
    half`0 -56 c, 16 -36, 22 0, 16 36, 0 56 c`.holed(half`0 -40, 9 -24, 13 0, 9 26, 0 42`).at(0, 4, 20),
    placed(disc(7, 16), k`0 -22, 0 -2, 0 18`).map((seed) => seed.at(0, 4, 20)),
    stroke(6, k`18 -48, 24 -60, 20 -70`),
  ]),
  design('autBeechMast', 'Beech mast', 'beech mast, beechnuts, husk, nuts', () => {
    // The crease is cut on the upright husk, so it turns with the husk when the mirrored pair is
    // splayed by 48 degrees.
    const husk = leaf(110, 42, 0.56).holed(crease(k`0 -30, 0 -84`, 5))
    // The husks and their stalk share one nested array, so they form a single entry beside the nut
    // rather than three.
    return layered(
      [
        half`0 -70, 3 -68, 9 -50, 22 -22, 26 8, 18 26, 0 30`.holed(crease(k`0 -40, 0 18`, 5)),
        [...both(husk.at(10, 56, 48)), stroke(9, k`0 50, 0 90`, 'butt')],
      ],
      { gap: 4 },
    )
  }),
]
