// Leaves that fall.
import {
  along,
  band,
  both,
  corner,
  design,
  disc,
  each,
  figure,
  fringe,
  half,
  k,
  type Piece,
  rect,
  S,
  slot,
  strip,
  stroke,
  taper,
} from '../../../drawing'
import { splineWay } from '../../../drawing/lines/spline'
import { birchLeaf, leaf, leafFrom, mapleLeaf, oakLeaf } from '../../../kits/plants'
import { sea } from '../../../kits/weather'

/** A leaf with its middle rib and pairs of veins at these heights, cut out. */
export const veinedLeaf = (outline: Piece, veins: readonly number[]): Piece =>
  outline.holed(
    slot(k`0 -38, 0 26`, 3.6),
    veins.flatMap((y) => both(slot(k`5.4 ${y + 2}, 18 ${y - 9}`, 3.4))),
  )

/** By its right edge, from the tip to the stalk; its teeth point to the tip. */
const toothedLeaf = (edge: Piece, teeth: number, depth: number): Piece => {
  // The teeth are set along this line of points rather than on the few knots that describe the
  // edge.
  const line = splineWay(edge, 1)
  // The edge must run from the tip down. For the birch that gives a tip of (0, -60) and a foot of
  // (3, 33); given the other way round, the stalk would be joined to the tip.
  const [tip, foot] = [line[0], line[line.length - 1]]
  // Tip and foot are put back as corners so that both stay sharp beside the fringe. The stalk then
  // drops from the foot to y = 62 at x = 3. Both edges used here end at x = 3, which keeps its
  // side upright, and mirroring makes it 6 wide.
  return half`${[corner(tip)]}, ${fringe(line, teeth, depth, { lean: 0.3 })}, ${[corner(foot)]}, 3 62 c, 0 62`
}

/**
 * A vein height y cuts a mirrored pair of slots from (5.4, y + 2) to (18, y - 9), so -10 runs from
 * (5.4, -8) to (18, -19). The middle rib is fixed from -38 to 26, which any new outline has to
 * enclose. In the leaf spray each step of i moves a pair by 22 across and 24 up, to follow the
 * rising twig.
 */
export const LEAVES = [
  figure('autMaple', 'Maple leaf', () => [mapleLeaf(S).at(0, -0.12), strip(0.1, k`0 0.4, 0.06 0.95`)]),
  figure('autOak', 'Oak leaf', () => oakLeaf(0.7, S).holed(rect(0.035, 0.5).at(0, 0.02))),
  design('autBirch', 'Birch leaf', 'birch leaf, autumn leaf', () =>
    veinedLeaf(toothedLeaf(k`0 -60, 10 -40, 24 -16, 34 6, 32 20, 18 30, 3 33`, 8, 4), [-10, 4, 18]).turned(
      20,
    ),
  ),
  design('autPoplar', 'Poplar leaf', 'poplar leaf, aspen leaf, autumn leaf', () =>
    veinedLeaf(half`0 -50 c, 9 -36, 32 -18, 45 6, 38 26, 18 32, 4 26 c, 4 66 c, 0 66`, [-10, 6, 20]).turned(
      20,
    ),
  ),
  design('autElm', 'Elm leaf', 'elm leaf, autumn leaf', () =>
    veinedLeaf(toothedLeaf(k`0 -62, 16 -48, 28 -28, 32 -4, 27 18, 16 32, 3 38`, 9, 4), [-18, -3, 12]).turned(
      20,
    ),
  ),
  design('autChestnutLeaf', 'Chestnut leaf', 'horse chestnut leaf, autumn leaf', () => {
    // Drawn upright with its foot at zero and its tip at -length. The width is a half width,
    // reached 0.64 of the way up: leaflet(72, 15) is widest at (15, -46.08), and its rib runs from
    // -17.28 to -57.6, short of both ends.
    const leaflet = (length: number, width: number) =>
      half`0 ${-length} c, ${0.55 * width} ${-0.86 * length}, ${width} ${-0.64 * length},
        ${0.5 * width} ${-0.28 * length}, 3 0 c, 0 0`.holed(
        slot(k`0 ${-0.24 * length}, 0 ${-0.8 * length}`, 3.4),
      )
    // One upright leaflet and two mirrored pairs, at 46 and 92 degrees, make five. They shrink
    // from 72 to 66 to 50 as they spread, and the stalk starts where they meet.
    return [
      leaflet(72, 15),
      both(leaflet(66, 14).at(2, 2, 46), leaflet(50, 12).at(3, 5, 92)),
      stroke(taper(6, 8), k`0 0, 3 28, 0 56`),
    ]
  }),
  figure('autAshLeaf', 'Ash leaf', () => [
    strip(0.08, k`0 0.95, 0 -0.5`),
    leaf(0.46, 0.24).at(0, -0.46),
    each([-0.36, -0.04, 0.28, 0.6], (y) => both(leaf(0.5, 0.23).at(0.02, y, 60))),
  ]),
  figure('autLeafPair', 'Two leaves', () => [
    mapleLeaf(0.58).at(-0.36, -0.36, -18),
    strip(0.09, k`-0.26 -0.06, -0.1 0.36`),
    oakLeaf(0.4, 0.62).at(0.48, 0.34, 20),
  ]),
  figure('autLeafFall', 'Falling leaves', () => [
    mapleLeaf(0.38).at(-0.52, -0.56, 26),
    oakLeaf(0.26, 0.36).at(0.2, -0.3, -34),
    birchLeaf(0.2, 0.36).at(0.66, 0.1, 52),
    mapleLeaf(0.34).at(-0.22, 0.3, -14),
    sea(S, 0.13, 3, 0.12).at(0, 0.82),
  ]),
  figure('autLeafRing', 'Leaf ring', { regular: true }, () => [
    band(0.1, disc(S, 22)),
    along(6, mapleLeaf(0.22), disc(0.58, 18)),
  ]),
  design('autLeafSpray', 'Leaf spray', 'leaf spray, twig, autumn leaves', () => [
    stroke(taper(6, 4.5), k`-46 56, -22 16, 8 -18, 44 -44`),
    leafFrom(38, -40, -38, 34, 19),
    each([0, 1, 2], (i) => [
      leafFrom(-30 + 22 * i, 28 - 24 * i, -100, 40, 20),
      leafFrom(-24 + 22 * i, 22 - 24 * i, 8, 40, 20),
    ]),
  ]),
  figure('autLeafPile', 'Leaf pile', { soft: true }, () => [
    k`${-S} 0.9, -0.82 0.56, -0.6 0.46, -0.46 0.2, -0.2 0.16, 0 -0.04, 0.24 0.14, 0.5 0.2, 0.6 0.44,
      0.84 0.56, ${S} 0.9`.holed(
      mapleLeaf(0.2).at(-0.4, 0.62, 20),
      mapleLeaf(0.2).at(0.36, 0.56, -24),
      leaf(0.36, 0.2).at(-0.06, 0.5, 10),
    ),
    mapleLeaf(0.26).at(-0.5, -0.34, -20),
    leaf(0.46, 0.26).at(0.36, -0.3, 30),
  ]),
]
