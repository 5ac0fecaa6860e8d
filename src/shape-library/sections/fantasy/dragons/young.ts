// Eggs and what hatches from them.
import { both, dot, fringe, fused, half, k, layered, limb, placed, slot, stroke } from '../../../drawing'
import { APART, batWing, spade } from '../../../kits/dragons'

/** A round head with a short snout, about its middle. */
const babyHead = (x: number, y: number) =>
  fused(
    k`-19 6, -21 -7, -13 -19, 1 -22, 14 -16, 20 -7, 28 -6, 34 0, 32 9, 22 15, 8 18, -8 17`,
    k`-10 -18 c, -17 -27, -18 -34 c, -6 -29, -1 -20 c`,
    k`2 -20 c, 1 -30, 5 -37 c, 11 -28, 12 -16 c`,
    k`-16 -12 c, -28 -14 c, -20 -3 c, -30 2 c, -18 9 c`,
  )
    .holed(dot(8, -3, 4.2, 5.2), dot(27, 0, 1.7), slot(k`15 9, 22 9, 28 6`, 2.6))
    .at(x, y)

/**
 * The list given to layered runs from front to back: shell, then the baby, then its wing. The
 * shell's teeth rise to y -44 and its notches drop to -32, so the body's square end at y -36 comes
 * down among them. The head is fused without its holes, and head.holes are cut from the joined
 * shape.
 */
export const hatchling = () => {
  // The move carries the holes along: the eye at (8, -3) lands on (10, -79). The chin comes to y
  // -58, below the neck's start at -64, so the two overlap and fuse.
  const head = babyHead(2, -76)
  return layered(
    [
      k`-34 -42 c, -24 -32 c, -14 -44 c, -3 -32 c, 8 -44 c, 19 -32 c, 31 -43 c, 36 -28, 32 -12, 20 0, -20 0,
        -34 -12, -38 -28`.holed(slot(k`-20 -24, -14 -16, -18 -8`, 2.8), slot(k`16 -24, 11 -15, 17 -8`, 2.8)),
      fused(
        head.whole(),
        stroke(22, k`0 -64, -2 -36`, 'butt'),
        both(limb(k`8 -52, 20 -50, 24 -38`, [9, 8, 7])),
      ).holed(head.holes),
      batWing(k`-10 -50, -38 -66, -66 -58, -54 -38, -12 -40`, 0.3).whole(),
    ],
    APART,
  )
}

export const eggInNest = () => {
  // Drawn about the origin, to be repeated at seven points in rows of two, three and two. The
  // widest row reaches 13.4 + 5 = 18.4 from the middle, where the egg is about 26 wide to each
  // side.
  const scale = slot(k`-5 -4, -4 0, 0 2, 4 0, 5 -4`, 2.8)
  // The nest comes first because it is in front: its rim, at y -12 in the middle, hides the egg's
  // foot at y -6.
  return layered(
    [
      k`-42 0 c, -44 -8 c, ${fringe(k`-44 -8, -22 -11, 0 -12, 22 -11, 44 -8`, 5, 6, { style: 'soft' })},
        44 -8 c, 42 0 c`.holed(slot(k`-18 -12, -15 -4`, 2.8), slot(k`13 -13, 17 -4`, 2.8)),
      half`0 -98, 8 -94, 17 -82, 24 -65, 27.4 -47, 26 -31, 19 -17, 9 -8, 0 -6`.holed(
        placed(scale, k`-7 -70, 7 -70, -13.4 -54, 0 -54, 13.4 -54, -7 -38, 7 -38`),
      ),
    ],
    APART,
  )
}

export const baby = () => {
  const head = babyHead(4, -70)
  // The tail's limb and its spade both follow this path, so the tip moves with the tail. The limb
  // takes one width for each point; a new point needs a fifth width.
  const tail = k`-14 -12, -36 -6, -52 -12, -56 -26`
  return layered(
    [
      fused(
        head.whole(),
        k`-8 -58 c, 10 -58 c, 20 -42, 24 -24, 20 0 c, -24 0 c, -28 -16, -20 -40`,
        limb(k`12 -46, 24 -40, 32 -44`, [9, 8, 7]),
        k`4 0 c, 6 -10, 18 -13, 30 -10, 34 0 c`,
        limb(tail, [16, 10, 7, 5.4]),
        spade(tail, 1.1),
      ).holed(head.holes, slot(k`6 -42, 11 -28, 9 -15`, 2.8)),
      batWing(k`-10 -48, -34 -80, -66 -84, -68 -54, -46 -36, -18 -30`, 0.3).whole(),
    ],
    APART,
  )
}
