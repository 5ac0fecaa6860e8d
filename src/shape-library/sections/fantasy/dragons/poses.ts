// Dragons that fly, sit, rear and prowl.
import { both, dot, fringe, fused, half, k, layered, limb, placed, slot } from '../../../drawing'
import { APART, batWing, clawedLeg, claws, creature, dragonHead, spade, spines } from '../../../kits/dragons'

export const flying = () => {
  // From head to tail tip, with one width for each of the ten nodes in limb() below. The head sits
  // near the first node and the spade follows the last.
  const spine = k`50 -66, 40 -58, 27 -52, 10 -48, -10 -46, -28 -44, -43 -37, -55 -29, -67 -32, -70 -45`
  // From near to far: the near wing, the body, then the far wing, which is trimmed by what lies
  // before it. The far wing is taken whole, without its holes, since little of it shows. Each
  // leg's claws repeat the point where its limb ends, such as 15 -23.
  return layered(
    [
      batWing(k`4 -54, -14 -92, -28 -134, -62 -122, -84 -92, -72 -62, -16 -50`),
      creature(
        dragonHead(50, -69, -4, { scale: 1.2 }),
        limb(spine, [12, 13, 17, 25, 22, 16, 10, 7, 5.4, 4.6]),
        spade(spine),
        limb(k`12 -44, 22 -33, 15 -23`, [13, 8, 5.6]),
        claws(15, -23, 100),
        limb(k`-24 -42, -22 -28, -36 -22`, [15, 9, 5.6]),
        claws(-36, -22, 170),
      ),
      batWing(k`22 -54, 16 -96, 40 -134, 14 -134, -14 -122, 2 -60`).whole(),
    ],
    APART,
  )
}

/** Upright like a cat, its wing folded on its back. */
export const sitting = () => {
  const spine = k`28 -100, 17 -98, 9 -88, 11 -72, 10 -54, 0 -36, -10 -20`
  // A line of its own, because the spine ends in the haunch. It starts at -14 -9, inside the
  // haunch's ellipse, so the joint is hidden once the parts are fused.
  const tail = k`-14 -9, -34 -6, -50 -6, -66 -8, -78 -18, -80 -30`
  // The curved slot that marks the thigh is cut after creature() has joined the parts; it runs
  // across several of them. The far foreleg comes last, so the near one overlaps it.
  return layered(
    [
      batWing(k`0 -62, -14 -94, -56 -82, -66 -46, -44 -20, -12 -40`, 0.24),
      creature(
        dragonHead(28, -104, 8, { scale: 1.2 }),
        limb(spine, [12, 13, 14, 24, 28, 32, 28]),
        spines(k`2 -80, 3 -90, 12 -104`, 2, 8),
        dot(-8, -17, 21, 17),
        clawedLeg(k`14 -58, 19 -36, 17 -8`, [18, 10, 8]),
        k`0 -34 c, 16 -34 c, 16 0 c, -26 0 c, -20 -16`,
        limb(tail, [16, 10, 8, 6.4, 5.4, 4.6]),
        spade(tail),
      ).holed(slot(k`-16 -22, -8 -27, 2 -23, 6 -14, 4 -6`, 3.4)),
      fused(clawedLeg(k`20 -56, 33 -34, 36 -8`, [12, 8, 7])),
    ],
    APART,
  )
}

export const rearing = () => {
  const spine = k`24 -112, 14 -106, 9 -94, 11 -78, 6 -60, -3 -45, -15 -32, -31 -19, -46 -10, -60 -10, -66 -22`
  // Near limbs belong to the creature and merge with the body; the far foreleg and hind leg are
  // layers of their own after it, so a gap sets them off. Fusing the raised foreleg with its claws
  // makes them one layer, without a gap between them.
  return layered(
    [
      batWing(k`2 -74, -16 -108, -32 -142, -62 -124, -76 -90, -58 -58, -8 -56`),
      creature(
        dragonHead(24, -116, -18, { scale: 1.15, roars: true }),
        limb(spine, [12, 12, 14, 22, 26, 26, 20, 12, 8, 6, 4.6]),
        spade(spine),
        limb(k`12 -78, 28 -70, 38 -82`, [13, 8, 6]),
        claws(38, -82, -50),
        clawedLeg(k`-4 -42, 14 -30, 2 -16, 6 -8`, [24, 16, 9, 8]),
      ),
      fused(limb(k`10 -70, 24 -56, 38 -58`, [10, 8, 6]), claws(38, -58, -10)),
      fused(clawedLeg(k`-10 -38, -8 -24, -22 -14, -20 -8`, [20, 14, 9, 8])),
    ],
    APART,
  )
}

export const prowling = () => {
  // The first node is also the place of the head, 56 -42, below the level of the shoulders; move
  // both together.
  const spine = k`56 -42, 46 -44, 36 -50, 22 -52, 4 -48, -16 -50, -32 -46, -46 -35, -58 -24, -72 -24, -76 -38`
  return layered(
    [
      batWing(k`22 -56, 6 -96, -12 -132, -50 -118, -70 -84, -62 -60, -10 -54`),
      creature(
        dragonHead(56, -42, 14, { scale: 1.15 }),
        limb(spine, [12, 13, 16, 25, 25, 24, 16, 9, 7, 5.6, 4.6]),
        spade(spine),
        clawedLeg(k`24 -48, 18 -28, 28 -8`, [18, 10, 8]),
        clawedLeg(k`-20 -44, -10 -26, -26 -16, -24 -8`, [24, 15, 9, 8]),
      ),
      fused(clawedLeg(k`28 -46, 44 -28, 50 -8`, [16, 9, 8])),
      fused(clawedLeg(k`-30 -42, -34 -26, -50 -16, -48 -8`, [18, 13, 8, 8])),
    ],
    APART,
  )
}

/** Seen from below, the same on both sides. */
export const soaring = () => {
  // Only the right wing is built. Its filled shape joins the body first and the holes are cut from
  // the finished union, so that no overlapping part closes them again.
  const wing = batWing(k`8 -84, 30 -104, 74 -112, 80 -74, 62 -48, 36 -36, 9 -52`)
  const tail = k`0 -40, 0 -10, 0 6`
  return fused(
    half`0 -140, 4 -139 c, 6 -132, 6.4 -126, 11 -120, 11 -114, 6 -106, 7 -94, 14 -80, 13 -62, 8 -46, 4 -30,
      0 -24`,
    both(wing.whole()),
    both(limb(k`7 -117, 18 -114, 24 -104`, [6, 5, 3.4])),
    both(limb(k`6 -52, 20 -38, 20 -26`, [12, 8, 5]), claws(20, -26, 90)),
    limb(tail, [10, 6, 5]),
    spade(tail, 1.2),
  ).holed(both(wing.holes))
}

/** It lies behind a heap of coins; its head looks back over them. */
export const hoard = () => {
  // Starts at the right end of the coil, not at the head: the neck is a second limb that leaves
  // the body at 54 -30 and ends under the skull. Both lines have one width per node, ten and five.
  const spine = k`58 -8, 56 -34, 40 -52, 14 -58, -16 -54, -42 -40, -56 -22, -68 -10, -80 -14, -80 -30`
  // The coins come first and so hide the body behind them. Mirroring the head about x 34, its own
  // position, turns it to the left without moving it off the neck.
  return layered(
    [
      k`-50 0 c, ${fringe(k`-50 0, -36 -20, -12 -40, 8 -42, 30 -32, 52 0`, 7, 4, { style: 'soft' })},
        52 0 c`.holed(placed(dot(0, 0, 6, 3.8), k`-30 -9, -12 -19, 9 -9, 0 -32, 25 -20, 38 -7`)),
      batWing(k`16 -62, -2 -98, -38 -116, -64 -90, -56 -62, -8 -60`, 0.3),
      creature(
        dragonHead(34, -100, -16, { scale: 1.25 }).mirrored(34),
        limb(spine, [24, 26, 26, 26, 24, 20, 13, 8, 6, 4.6]),
        spade(spine),
        limb(k`54 -30, 66 -56, 62 -82, 48 -95, 32 -97`, [24, 20, 15, 13, 12]),
        clawedLeg(k`58 -34, 66 -20, 60 -8`, [22, 13, 10]),
      ),
    ],
    APART,
  )
}
