// Cut stones, crystals and what else has facets.
import {
  band,
  beneath,
  disc,
  figure,
  half,
  inset,
  k,
  type Node,
  ngon,
  oval,
  type Piece,
  polar,
  rect,
  S,
  shape,
  solo,
  strip,
  without,
} from '../../../drawing'
import { mitredFrame } from '../../../kits/emblems'

/**
 * One width serves every gap between facets. `cutStone` insets the table by wall plus joint, so
 * the gap round the table matches the mitres between the edge facets, and `parted` cuts strips of
 * the same width. For the emerald cut, 0.25 + 0.06 = 0.31 comes off a half-width of 0.72, which
 * leaves a table of 0.41. A wall that comes near the half-width leaves no table.
 */
const JOINT = 0.06

/** Its table, and a facet along each edge. */
const cutStone = (outline: Piece, wall: number) => [
  ...mitredFrame(outline, wall, JOINT),
  inset(outline, wall + JOINT),
]

/** A piece parted along some ways. */
const parted = (piece: Piece, ...ways: readonly Iterable<Node>[]) =>
  without(piece, ...ways.map((way) => strip(JOINT, way)))

/** The facets of a leaf: its ribs are open. */
const leaf = () => {
  const blade = half`0 ${-S}, 0.36 -0.52, 0.52 -0.06, 0.36 0.36, 0 0.6`
  // Each height gives a pair of ways that start on the midrib and climb outwards, since y grows
  // downwards: -0.06 runs to (0.7, -0.56) and (-0.7, -0.56). They end at 0.7, beyond the blade's
  // widest point of 0.52, so that each cut goes right through the edge.
  const ribs = [-0.46, -0.06, 0.32].flatMap((y) => [k`0 ${y}, 0.7 ${y - 0.5}`, k`0 ${y}, -0.7 ${y - 0.5}`])
  // The midrib cut starts at -0.74, below the tip, so the tip stays in one piece. The stalk spans
  // 0.65 to 0.95 and so stands 0.05 clear of the blade's foot at 0.6.
  return [...parted(blade, k`0 -0.74, 0 1`, ...ribs), rect(0.05, 0.15).at(0, 0.8)]
}

const crystals = () => {
  const middle = k`0 ${-S}, 0.28 -0.5, 0.28 0.9, -0.28 0.9, -0.28 -0.5`
  // After the shift its left side is at 0.14, inside the middle crystal, which reaches 0.28. That
  // overlap is meant: `beneath` gives the shared area to the middle one. Both side crystals are
  // set against the whole middle outline, not against its parted facets.
  const right = k`0.5 -0.34, 0.78 -0.06, 0.5 0.9, 0.1 0.9, 0.2 0`.at(0.04, 0)
  const left = k`-0.62 -0.04, -0.32 0.14, -0.1 0.9, -0.5 0.9, -0.86 0.3`
  return [
    parted(middle, k`0.06 -1, 0.06 1`, k`-0.4 -0.58, 0.06 -0.34, 0.4 -0.56`),
    beneath(right, middle),
    beneath(left, middle),
  ]
}

/** A stone cut open: crystals grow inwards from its shell. */
const geode = () => {
  const shell = k`-0.2 -0.92, 0.3 -0.88, 0.72 -0.6, 0.94 -0.12, 0.84 0.4, 0.46 0.82, -0.06 0.92, -0.56 0.78, -0.92 0.36,
    -0.9 -0.2, -0.62 -0.68`
  // Eighteen points stand 20 degrees apart, and the parity of a point's index picks its radius:
  // -70 gives 1 and 0.54, -50 gives 2 and 0.26. Rounding keeps the index whole. The count must
  // stay even, or two neighbours with the same radius would meet where the outline closes.
  const hollow = polar(18, (degrees) => (Math.round((degrees + 90) / 20) % 2 ? 0.54 : 0.26))
  // The shell is 0.13 thick and the crystals start 0.2 in, which leaves a gap of 0.07.
  return [band(0.13, shell), inset(shell, 0.2).holed(hollow)]
}

export const FACETED = [
  shape('angGemBrilliant', 'Brilliant gem', { regular: true }, () => cutStone(ngon(8, S, -67.5), 0.34)),
  figure('angGemEmerald', 'Emerald cut', () => cutStone(rect(0.72, S).chamfered(0.28), 0.25)),
  figure('angGemMarquise', 'Marquise cut', () =>
    cutStone(k`${-S} 0, -0.5 -0.36, 0 -0.48, 0.5 -0.36, ${S} 0, 0.5 0.36, 0 0.48, -0.5 0.36`, 0.2),
  ),
  figure('angCrystalShard', 'Crystal shard', () =>
    parted(
      k`0 ${-S}, 0.36 -0.5, 0.3 0.56, 0 ${S}, -0.36 0.46, -0.3 -0.56`,
      k`0.04 -1, 0.08 -0.36, 0.03 1`,
      k`-0.4 -0.64, 0.08 -0.36, 0.44 -0.56`,
    ),
  ),
  figure('angCrystalCluster', 'Crystal cluster', crystals),
  solo('angLowPolyCircle', 'Low-poly circle', { regular: true }, () => disc(S, 48).faceted(11)),
  solo('angLowPolyOval', 'Low-poly oval', { wide: true }, () => oval(S, 0.62, 48).faceted(12)),
  solo(
    'angLowPolyHeart',
    'Low-poly heart',
    () => half`0 -0.5, 0.34 -0.86, 0.7 -0.84, ${S} -0.42, 0.8 0.1, 0 0.9`,
  ),
  figure('angLowPolyLeaf', 'Low-poly leaf', leaf),
  shape('angGeode', 'Geode', { regular: true, fit: 'proportions' }, geode),
  figure('angPrism', 'Prism', () => [
    k`${-S} 0.62, -0.34 -0.66, 0.26 0.62`,
    k`-0.26 -0.66, 0.5 -0.66, ${S} 0.3, 0.35 0.62`,
  ]),
  shape('angFacetPanel', 'Facet panel', { regular: true }, () => cutStone(rect(S), 0.56)),
]
