// Roses: open, as a bud, and with a long stem.
import { around, fused, half, k, type Piece, stroke } from '../../../drawing'
import { openRose, radial, spiral } from '../../../kits/blossoms'
import { lyingLeaf } from '../../../kits/foliage'
import { flowerPen } from '../../../kits/pens'

/**
 * Draws an open rose seen from above, and a bud, a long-stemmed rose and a short one from the
 * side. The side views fuse head, sepals, stem and leaves into one shape and show the folds of the
 * petals as holes. Slots that are cut before a part is placed use the coordinates of that part,
 * and slots cut after fusing use those of the whole drawing.
 */
const { slot } = flowerPen

/**
 * The five petal lines each sweep from 2 to 56 degrees while drawing in from 40 to 33.5. With
 * steps of 72 this leaves 18 degrees solid between them.
 */
export const rose = () =>
  openRose().holed(
    around(5, slot(radial(k`40 2, 37.5 20, 35 40, 33.5 56`), 2.7), { first: -126 }),
    slot(spiral(26, 5, -30, 1.6, 16), 2.7),
  )

/** On the right of a stem; it slants down. */
const THORN = k`-1.5 -3.8 c, 5.2 3.6 c, -1.5 3.4 c`
/**
 * The back of a thorn lies 1.5 on the stem's side of its origin, so placing it near the edge of
 * the stem sinks it in: at x = -2 the back comes to -0.5 and the point to -7.2.
 */
const thornLeft = THORN.mirrored()

export const flwRoseBud = () => {
  const bud = k`2 -116 c, 8 -108, 12.5 -97, 14 -85, 12 -73, 7 -65, 0 -62, -7 -65, -12 -73, -14 -85, -12 -98, -6 -109`
  const sepals = half`0 -70, 6 -69, 11 -73, 17 -80, 25 -88 c, 22 -76, 17 -67, 11 -60, 6 -55, 3 -51, 0 -49.5`
  return fused(
    bud,
    sepals,
    stroke(4.4, k`0 -54, 1.5 -30, 0 0`, 'round', 'butt'),
    lyingLeaf(30, 10, { teeth: 4, stalk: 7, depth: 2.4 }).at(1, -30, -26),
    thornLeft.at(-2, -40),
    THORN.at(2.4, -14),
  ).holed(slot(k`-7 -84, -2 -94, 3 -101`, 3.4))
}

const toothed = (length: number, halfWidth: number): Piece =>
  lyingLeaf(length, halfWidth, { teeth: 3, depth: 2.4 })

export const flwRoseStem = () => {
  const head = half`0 -69, 10 -67, 18 -58, 20 -47 c, 27 -51, 35 -50 c, 34 -36, 28 -20, 18 -7, 9 0, 0 2`
  const calyx = half`0 -8, 10 -4, 18 2, 23 11 c, 13 6, 6 6, 0 10`
  // Lies along the axis of the leaf, so it must be cut before the leaf is placed. The same holds
  // for the two folds in the head.
  const midrib = slot(k`17.5 0, 31 0`, 3)
  // The leaflets start at or just before the end of the side stem, and the thorns inside the main
  // one, so everything stays one shape.
  return fused(
    head
      .holed(
        slot(k`-23 -38, -14 -31, 0 -28, 14 -31, 23 -38`, 3.6),
        slot(k`-12 -54, -6 -61, 2 -61, 8 -56, 7 -49`, 3.4),
      )
      .at(0, -126),
    calyx.at(0, -126),
    stroke(5, k`0 -120, -1.5 -60, 0 0`, 'round', 'butt'),
    lyingLeaf(28, 10, { teeth: 4, stalk: 8, depth: 2.4 }).holed(midrib).at(-1, -72, -164),
    stroke(4.4, k`0 -46, 14 -56, 27 -64`),
    toothed(24, 8.5).at(26, -64, -34),
    toothed(20, 7.5).at(14, -56, -72),
    toothed(20, 7.5).at(15, -55, 18),
    thornLeft.at(-2, -100),
    thornLeft.at(-2.2, -30),
    THORN.at(2.2, -84),
    THORN.at(2.2, -16),
  )
}

export const flwRoseProfile = () => {
  const head = half`0 -80, 8 -79, 14 -70 c, 23 -70, 28 -64, 29 -54 c, 36 -60, 45 -60 c, 46 -52, 43 -43,
    50 -36 c, 49 -24, 42 -12, 31 -3, 18 3, 8 4, 0 4`
  const calyx = half`0 -4, 11 0, 18 5, 24 14 c, 14 10, 6 10, 0 12`
  return fused(head, calyx, stroke(4.6, k`0 6, 1 22, 0 40`, 'round', 'butt')).holed(
    slot(k`-30 -29, -17 -22.5, 0 -20, 17 -22.5, 30 -29`, 3),
    slot(k`-25 -49, -12 -43, 0 -41, 12 -43, 25 -49`, 3),
    slot(k`7 -55, -3 -56, -9 -62, -5 -69, 4 -70`, 2.4),
  )
}
