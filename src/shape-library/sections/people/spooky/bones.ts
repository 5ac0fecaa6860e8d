// Skulls and bones.
import {
  both,
  design,
  disc,
  each,
  figure,
  fused,
  half,
  joined,
  k,
  type Piece,
  rect,
  sector,
  single,
  slot,
  stroke,
  taper,
  together,
} from '../../../drawing'
import { plume, wing } from '../../../kits/plumes'

/** A skull of curves, seen from the front, about the origin and some 1.5 high. */
export const skull = (): Piece[] =>
  [
    fused(
      half`0 -50, 24 -46, 38 -26, 36 -4, 27 8, 23 16 c, 0 16 c`.holed(
        both(k`7 -10, 13 -20, 24 -20, 29 -9, 22 1, 10 -1`),
        k`0 0 c, 5 9 c, -5 9 c`,
      ),
    ),
    fused(
      half`0 21 c, 21 21 c, 19 34, 11 39, 0 39`.holed([-8, 0, 8].map((x) => slot(k`${x} 25, ${x} 33`, 4))),
    ),
  ].map((piece) => piece.scaled(1 / 60))

/** The same for small plates: without teeth. */
export const smallSkull = (x: number, y: number, size: number): Piece[] => [
  fused(
    half`0 -50, 24 -46, 38 -26, 36 -4, 27 8, 21 14, 19 32, 10 38, 0 38`.holed(
      both(k`6 -10, 13 -22, 26 -22, 30 -9, 22 3, 9 1`),
      k`0 6 c, 6 16 c, -6 16 c`,
    ),
  ).at(x, y, 0, size / 60),
]

/** A bone with two knuckles at each end, as long as it is turned. */
export const bone = (length: number, width: number, degrees = 0): Piece => {
  // rect takes half sizes, so end is both the half length of the shaft and the place of the
  // knuckles. These stick out past it: a bone of 1.7 by 0.28 has knuckles of about 0.185 and
  // measures some 2.07 from tip to tip.
  const [end, knuckle] = [length / 2, 0.66 * width]
  // Four discs, two at each end. They lie 0.72 of their radius off the axis, so the two of a pair
  // overlap and leave a notch between them.
  const knuckles = [-1, 1].flatMap((side) =>
    [-1, 1].map((edge) => disc(knuckle, 10).at(side * end, edge * 0.72 * knuckle)),
  )
  // Joining gives one outline, which lets a bone serve as a hole as well as a piece. The turn
  // comes last and goes about the bone's middle.
  return single(joined(rect(end, width / 2), ...knuckles)).turned(degrees)
}

/** A rose by the slots between its petals. */
const rose = [
  disc(0.36, 14).holed(
    sector(0.27, 0.2, 20, 200, 10),
    sector(0.27, 0.2, 235, 345, 6),
    sector(0.12, 0.05, -60, 150, 8),
  ),
]

/**
 * The skull is already reduced to the small scale, so the drawings made with figure can set it
 * among measures below 1; those made with design use coordinates of up to about 60 and draw their
 * own. Its fourth number in together shrinks it to make room, 0.86 above the crossed bones for
 * example.
 */
export const BONES = [
  figure('spkSkull', 'Skull', skull),
  figure('spkSkullCrossbones', 'Skull & crossbones', () => [
    together(skull(), 0, -0.34, 0, 0.86),
    [22, -22].map((turn) => bone(1.6, 0.19, turn).at(0, 0.62)),
  ]),
  figure('spkSkullHorned', 'Horned skull', { soft: true }, () => [
    together(skull(), 0, 0.2, 0, 0.92),
    both(k`0.42 -0.42, 0.62 -0.46, 0.74 -0.62, 0.74 -0.95, 0.96 -0.6, 0.92 -0.28, 0.74 -0.1, 0.54 -0.04`),
  ]),
  design('spkSkullSide', 'Skull (profile)', 'skull, profile, side, bone', () => [
    k`-52 -14, -44 -42, -14 -60, 20 -54, 42 -32, 44 -14 c, 50 -4 c, 56 8 c, 50 12 c, 53 32 c, 18 33 c, 12 20,
      -6 18, -22 26, -42 12`.holed(
      k`18 -20, 32 -22, 38 -12, 32 0, 20 -2, 15 -10`,
      k`42 0 c, 48 8 c, 41 10 c`,
      each([25, 33, 41], (x) => slot(k`${x} 19, ${x} 28`, 3)),
    ),
    k`-14 27 c, 4 25 c, 13 39, 51 37 c, 49 51, 40 62 c, 12 60, -4 47`.holed(
      each([27, 35], (x) => slot(k`${x} 43, ${x} 50`, 3)),
    ),
  ]),
  figure('spkSkullCrown', 'Crowned skull', () => [
    together(skull(), 0, 0.36, 0, 0.9),
    half`0 -0.95, 0.22 -0.68, 0.54 -0.92, 0.46 -0.5, 0 -0.52`,
  ]),
  figure('spkSkullRose', 'Skull & rose', () => [
    together(skull(), -0.34, -0.12),
    together(rose, 0.5, 0.52),
    plume(0.34, 0.2).at(0.8, 0.56, -6),
    plume(0.34, 0.2).at(0.26, 0.76, 150),
  ]),
  figure('spkBone', 'Bone', { soft: true }, () => bone(1.7, 0.28, -32)),
  figure('spkBonePair', 'Crossed bones', { soft: true }, () => [bone(1.86, 0.22, 34), bone(1.86, 0.22, -34)]),
  design('spkRibcage', 'Ribcage', () =>
    fused(
      stroke(9, k`0 -54, 0 56`),
      [38, 46, 46, 42, 33].flatMap((reach, i) => {
        // Five ribs 20 apart, from -46 to 34, which keeps them within the spine's -54 to 56.
        const y = 20 * i - 46
        // A rib starts at x = 0, inside the spine, so that fused can make one piece of them. It
        // rises by 3, then drops to 15 below its start: the first runs from (0, -46) over (38,
        // -41) to about (36.9, -31).
        return both(
          stroke(
            taper(9, 8.4),
            k`0 ${y}, ${0.55 * reach} ${y - 3}, ${reach} ${y + 5}, ${0.97 * reach} ${y + 15}`,
          ),
        )
      }),
    ),
  ),
  figure('spkSpine', 'Spine', () =>
    [0, 1, 2, 3, 4, 5].map((i) => {
      // From 0.8 at the top to 1.1 at the bottom.
      const size = 0.8 + 0.06 * i
      // The width alone is scaled. A vertebra is 0.26 high and the next follows after 0.32, so the
      // gap stays 0.06 all the way down; scaling the height too would make it uneven.
      return k`-0.2 -0.13, 0.2 -0.13, 0.24 -0.05, 0.5 -0.1, 0.52 0.02, 0.24 0.06, 0.17 0.13, -0.17 0.13,
        -0.24 0.06, -0.52 0.02, -0.5 -0.1, -0.24 -0.05`
        .scaled(size, 1)
        .at(0, 0.32 * i - 0.8)
    }),
  ),
  figure('spkHand', 'Skeleton hand', () => {
    // The shares add up to 1, and 0.23, 0.61 and 0.88 are the middles of those shares, so the two
    // lists must be changed together. Taking 0.02 off each half leaves 0.04 between bones: at
    // length 1 they cover 0.02 to 0.44, 0.48 to 0.74 and 0.78 to 0.98. The first at stacks the
    // bones upwards, the second leans the finger about its root and sets it above the palm.
    const finger = (x: number, lean: number, length: number) =>
      [0.46, 0.3, 0.24].map((share, i) =>
        rect(0.06, (share * length) / 2 - 0.02)
          .chamfered(0.03)
          .at(0, -length * [0.23, 0.61, 0.88][i])
          .at(x, 0.2, lean),
      )
    // The fingers' roots at y 0.2 stay clear of the palm, which begins at 0.3. The thumb has two
    // bones instead of three, so it is built by hand: upright first, then leaned by -58 about its
    // root at (-0.28, 0.5).
    return [
      k`-0.3 0.3, 0.3 0.3, 0.24 0.62, 0.12 0.7, -0.12 0.7, -0.24 0.62`,
      finger(-0.27, -18, 1),
      finger(-0.1, -6, 1.16),
      finger(0.08, 6, 1.1),
      finger(0.25, 18, 0.92),
      [rect(0.065, 0.15).at(0, -0.18), rect(0.06, 0.12).at(0, -0.5)].map((piece) =>
        piece.at(-0.28, 0.5, -58),
      ),
      both(rect(0.06, 0.11).at(0.1, 0.87)),
    ]
  }),
  figure('spkSkullWinged', 'Winged skull', () => [
    smallSkull(0, 0.06, 0.8),
    both(...together(wing(4, 0.74), 0.46, -0.06)),
  ]),
]
