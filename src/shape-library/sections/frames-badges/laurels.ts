/*
 * Draws wreaths, branches and a wheat stalk from lens-shaped leaves. Laurel, olive and bow wreath
 * describe their twig as data and share one routine that sets leaves in pairs along an arc; the
 * ring wreaths repeat a single leaf around the origin instead. Angles are in degrees and y grows
 * downwards, so 90 is the foot and 270 the top.
 */
import {
  around,
  both,
  design,
  disc,
  hoop,
  layered,
  lens,
  type Piece,
  rect,
  section,
  sector,
  sketch,
  spot,
} from '../../drawing'
import { tiedBow } from '../../kits/ribbons'

interface Twig {
  readonly pairs: number
  readonly radius: number
  readonly from: number
  readonly to: number
  /** How much shorter than the first leaves the last ones are. */
  readonly shrink: number
  readonly leaf: readonly [length: number, width: number]
  /** How far the middle of a leaf is from the twig. */
  readonly aside: (length: number) => number
  /** How far leaves lean away from the twig. */
  readonly lean: number
}

/** Pairs of leaves along an arc about the origin, the outer one of each first. */
const leafPairs = ({ pairs, radius, from, to, shrink, leaf, aside, lean }: Twig): Piece[] =>
  Array.from({ length: pairs }, (_, i) => {
    // Pairs sit in the middle of equal stretches, not at the ends: seven pairs take 1/14, 3/14 and
    // so on to 13/14. With a shrink of 0.45 the scale therefore goes from 0.97 to 0.58.
    const share = (i + 0.5) / pairs
    const scale = 1 - shrink * share
    const degrees = from + (to - from) * share
    return [1, -1].map((side) => {
      // The distance uses the scaled length, so smaller leaves move closer to the twig.
      const { x, y } = spot(radius + side * aside(leaf[0] * scale), degrees)
      // Adding 90 gives the direction of growth along the arc; the lean then tips the outer leaf
      // outwards and the inner one inwards.
      return lens(leaf[0], leaf[1], 10).at(x, y, degrees + 90 - side * lean, scale)
    })
  }).flat()

const leafAtEnd = (degrees: number): Piece => {
  // Six degrees past the end of the twig, close enough for the leaf to overlap it.
  const { x, y } = spot(0.82, degrees + 6)
  return lens(0.26, 0.09, 10).at(x, y, degrees + 96)
}

/**
 * The twig's edges lie evenly about 0.82, the radius on which the leaves are set. Starting at 98
 * keeps the branch left of the axis.
 */
const laurelBranch = (to: number): Piece[] => [
  sector(0.845, 0.795, 98, to, 20),
  ...leafPairs({
    pairs: 7,
    radius: 0.82,
    from: 98,
    to,
    shrink: 0.45,
    leaf: [0.4, 0.12],
    aside: (length) => 0.27 * length + 0.02,
    lean: 35,
  }),
  leafAtEnd(to),
]

const mirrored = (pieces: readonly Piece[]) => pieces.map((piece) => piece.mirrored())

/** Leaves grow out of a ring on both sides. */
const roundWreath = () => [
  hoop(0.79, 0.72, 40),
  around(12, lens(0.36, 0.15, 12).turned(42), { radius: 0.88 }),
  around(12, lens(0.32, 0.14, 12).turned(138), { radius: 0.64, first: -75 }),
]

const wheat = () => {
  // The left grain and its mirror image; the pairs shrink by 0.12 with each step of 0.34 down the
  // stalk.
  const pair = (y: number, scale: number) => both(lens(0.5, 0.2).at(-0.125, y, 58, scale))
  return [
    rect(0.035, 0.775).at(0, 0.225),
    pair(-0.42, 1),
    pair(-0.08, 0.88),
    pair(0.26, 0.76),
    lens(0.5, 0.2).at(0, -0.78, 90),
  ]
}

const oliveBranch = () => {
  const leaves = leafPairs({
    pairs: 5,
    radius: 2.3,
    from: 250,
    to: 290,
    shrink: 0.3,
    leaf: [0.36, 0.13],
    aside: (length) => 0.37 * length,
    lean: 38,
  })
  // The olive sits on the twig two degrees before its end at 290.
  const { x, y } = spot(2.3, 288)
  return [sector(2.32, 2.27, 250, 290, 16), leaves, disc(0.06, 10).at(x, y)]
}

const wreathWithBow = () => {
  // The leaves cover 290 degrees and leave 55 to 125 free at the foot for the bow.
  const leaves = leafPairs({
    pairs: 12,
    radius: 0.68,
    from: 125,
    to: 415,
    shrink: 0,
    leaf: [0.32, 0.14],
    aside: (length) => 0.3 * length,
    lean: 38,
  })
  // Leaves and hoop are drawn about 1 in size and enlarged 60 times to match the bow: the leaf
  // radius becomes 0.68 × 60 = 40.8, close to the bow's height of 42.
  const wreath = [hoop(0.71, 0.65, 40), ...leaves].map((piece) => piece.curved().at(0, 0, 0, 60))
  return layered([tiedBow().at(0, 42, 0, 1.1), wreath])
}

export const shapes = section(
  sketch('laurelWreath', 'Laurel Wreath', () =>
    both(...laurelBranch(232).map((piece) => piece.at(-0.05, 0))),
  ),
  sketch('laurelBranchR', 'Laurel Branch (right)', { fit: 'proportions' }, () => mirrored(laurelBranch(240))),
  sketch('laurelBranchL', 'Laurel Branch (left)', { fit: 'proportions' }, () => laurelBranch(240)),
  sketch('wreathRound', 'Round Wreath', roundWreath),
  sketch('wheat', 'Wheat Stalk', { fit: 'proportions' }, wheat),
  sketch('leafRing', 'Leaf Ring (closed)', () =>
    around(14, lens(0.42, 0.17, 10).turned(68), { radius: 0.8 }),
  ),
  sketch('oliveBranch', 'Olive Branch', { fit: 'proportions' }, oliveBranch),
  design('wreathBow', 'Wreath with Bow', wreathWithBow),
)
