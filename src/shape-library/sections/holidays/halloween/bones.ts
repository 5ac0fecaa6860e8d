// Skulls, bones and graves.
import {
  both,
  design,
  figure,
  fused,
  half,
  joined,
  k,
  layered,
  oval,
  type Piece,
  rect,
  rhomb,
  S,
  slot,
  stacked,
  stroke,
  together,
  within,
  without,
} from '../../../drawing'
import { bone } from '../../../kits/bones'

/** With its lower jaw, about the origin. */
const skull = (): Piece[] => [
  half`0 -52, 28 -47, 44 -24, 42 0, 30 14, 26 24 c, 0 24 c`.holed(
    both(k`8 -10, 14 -20, 28 -20, 34 -8, 26 4, 12 2`),
    k`0 4 c, 6 15 c, -6 15 c`,
  ),
  half`0 30 c, 24 30 c, 22 46, 12 52, 0 52`.holed([-10, 0, 10].map((x) => slot(k`${x} 34, ${x} 43`, 3.6))),
]

/** Bones between knuckles, one after another; the first starts on the origin and points up. */
const boneRow = (width: number, ...lengths: readonly number[]): Piece[] =>
  lengths.map((length, i) => {
    // Each bone begins where the ones before it end, with a gap of 3 after each. For lengths 30,
    // 20, 14, 10 the starts are 0, 33, 56 and 73. With i at 0 the slice is empty and the sum stays
    // 0, which keeps the first bone on the origin.
    const start = lengths.slice(0, i).reduce((sum, before) => sum + before + 3, 0)
    // The outline below is half of a bone, so the knuckle is half the given width. The waist is
    // 0.34 of the full width on each side: width 11 gives 5.5 at the knuckles and 3.74 at the
    // waist.
    const [knuckle, waist] = [width / 2, 0.34 * width]
    // The points run from the tip down to the foot and match about the middle of the bone. A
    // length of 30 has its tip at -30, knuckle corners at -27, -23.4, -6.6 and -3, and its waist
    // at -15. The foot lies on 0, so moving up by the start alone puts the bone in its place in
    // the row.
    return half`0 ${-length}, ${knuckle} ${-0.9 * length}, ${knuckle} ${-0.78 * length},
      ${waist} ${-length / 2}, ${knuckle} ${-0.22 * length}, ${knuckle} ${-0.1 * length}, 0 0`.at(0, -start)
  })

/**
 * In this list the `design` drawings use coordinates in the tens, while the `figure` drawings stay
 * within about one unit of the centre, so numbers can't be carried from one kind to the other. The
 * skeleton hand sets its bone rows by their feet: fingers start near y 22, just above the palm's
 * top edge at 24, and fan out through leans of -14, -4, 6 and 17, with the thumb at -48. A finger
 * of 30, 20, 14, 10 is 83 long, its three gaps included.
 */
export const BONES = [
  design('hwSkull', 'Skull', 'skull, bones', () => skull()),
  design('hwSkullPlain', 'Skull (blank)', 'skull, blank skull', () =>
    half`0 -58, 30 -52, 47 -26, 45 -2, 36 12 c, 32 18, 30 34, 22 50, 10 57, 0 57`.holed(
      both(oval(12, 13.5, 20).at(19, -8)),
      k`0 8 c, 6 21 c, -6 21 c`,
      slot(k`-17 34, 0 38, 17 34`, 3.6),
    ),
  ),
  design('hwCrossbones', 'Skull & crossbones', 'skull, crossbones, pirate, poison', () => {
    // Opposite leans of 24 about the same spot make the cross. That spot, y 34, is below the chin:
    // the jaw's lowest point, 52, comes to 0.8 * 52 - 20 = 21.6 once the skull is scaled and
    // moved.
    const bones = [24, -24].map((lean) => bone().at(0, 34, lean, 0.95))
    // Cranium and jaw go in as one entry through `together`, so they keep their own spacing, while
    // each bone is an entry of its own and gets the gap of 3.2.
    return layered([together(skull(), 0, -20, 0, 0.8), bones[0], bones[1]], { gap: 3.2, least: 60 })
  }),
  design('hwBone', 'Bone', 'bone, dog bone', () => bone()),
  design('hwBonePair', 'Crossed bones', 'crossbones, bones', () =>
    stacked([bone().turned(-36), bone().turned(36)], { gap: 3.4 }),
  ),
  design('hwRibcage', 'Ribcage', 'ribcage, ribs, skeleton, bones', () =>
    fused(
      stroke(9, k`0 -58, 0 58`),
      both(
        stroke(6.5, k`0 -44, 22 -50, 36 -38, 34 -24, 24 -20`),
        stroke(6.5, k`0 -24, 28 -30, 44 -16, 40 0, 27 5`),
        stroke(6.5, k`0 -4, 28 -9, 46 6, 41 22, 27 28`),
        stroke(6.5, k`0 16, 24 12, 40 26, 34 42, 22 46`),
      ),
    ),
  ),
  design('hwSkeletonHand', 'Skeleton hand', 'skeleton hand, bones, hand', () => [
    together(boneRow(11, 30, 20, 14, 10), -17, 22, -14),
    together(boneRow(11, 32, 22, 16, 11), -6, 20, -4),
    together(boneRow(11, 30, 21, 15, 10), 6, 20, 6),
    together(boneRow(11, 27, 17, 12, 9), 17, 23, 17),
    together(boneRow(12, 20, 17, 13), -24, 32, -48),
    k`-24 30, -10 24, 10 24, 22 28, 20 40, 0 44, -18 42`,
    both(k`4 49.5 c, 14 48 c, 13 56, 14 69 c, 4 69 c`),
  ]),
  figure('hwGravestone', 'Gravestone', () => [
    k`-0.56 0.72, -0.56 -0.4, -0.4 -0.74, 0 -0.9, 0.4 -0.74, 0.56 -0.4, 0.56 0.72`.holed(
      joined(rect(0.06, 0.3).at(0, -0.2), rect(0.2, 0.06).at(0, -0.3)),
    ),
    rect(0.9, 0.09).at(0, 0.86),
  ]),
  figure('hwCoffin', 'Coffin', () =>
    k`-0.3 -0.95, 0.3 -0.95, 0.54 -0.4, 0.34 0.95, -0.34 0.95, -0.54 -0.4`.holed(
      joined(rect(0.07, 0.36).at(0, -0.22), rect(0.24, 0.07).at(0, -0.36)),
    ),
  ),
  figure('hwMummy', 'Mummy', () => {
    // The sizes given to `rect` reach from the centre outwards, so the shroud is 1 wide. It serves
    // twice below, as the body and as the limit for the bandages.
    const shroud = rect(0.5, S).chamfered(0.24)
    // Strips lean 8 degrees one way and then the other by even and odd index. The wide step from
    // -0.46 to 0.04 is left for the eyes at -0.2: even with the lean, the upper strip ends near
    // -0.33 and the lower one starts near -0.09, while the eyes take up -0.28 to -0.12.
    const bandages = [-0.72, -0.46, 0.04, 0.3, 0.56, 0.8].map((y, i) =>
      rect(0.5, 0.055).at(0, y, i % 2 ? -8 : 8),
    )
    // The shroud is hollowed to a rim 0.1 wide, and the bandages are trimmed to the full shroud,
    // since their tilted ends would otherwise stick out past its sides and cut corners. Both
    // helpers give lists, hence the spread and the `flatMap`. The eyes stay outside the join as
    // loose pieces in the open gap.
    return [
      joined(
        ...without(shroud, rect(0.4, S - 0.1).chamfered(0.2)),
        ...bandages.flatMap((bandage) => within(bandage, shroud)),
      ),
      both(rhomb(0.07, 0.08).at(0.15, -0.2)),
    ]
  }),
]
