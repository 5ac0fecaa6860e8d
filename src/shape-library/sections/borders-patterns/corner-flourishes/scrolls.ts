// Scrolls that stand alone.
import { behind, blade, both, box, fused, half, k, onTwig, stroke, swell, taper } from '../../../drawing'
import { placeOn } from '../../../drawing/words/ways'
import { flourishPen } from '../../../kits/pens'
import { onwards, smooth, walk } from '../../../kits/scrolls'
import { acanthus, serrate, shell } from './acanthus'

const { slot } = flourishPen

/**
 * The first curl opens from 4.5 to 15 and the last closes from 15 to 4.5, so both ends match. All
 * turns have the same sign, which keeps the curve a C.
 */
export const cScroll = () =>
  fused(stroke(swell(3.6, 7, 3.6), walk(0, 0, 150, [-330, 4.5, 15], [-180, 34], [-330, 15, 4.5])))

/**
 * The strokes start 1.6 from the axis, less than half their width of 5.5, so the mirrored halves
 * overlap; the box ties them together.
 */
export const sScrollPair = () =>
  fused(
    both(
      stroke(swell(5.5, 6.5, 3.4, 0.35), onwards(k`1.6 4, 6 -14, 16 -30, 30 -34`, [330, 14, 4.4])),
      stroke(swell(5.5, 6, 3.4, 0.35), onwards(k`1.6 4, 4 18, 14 34, 28 38`, [-320, 13, 4.2])),
    ),
    box(-7.5, 0, 7.5, 7),
  )

/**
 * The volutes run at a height of -10 and bridge the space between the upper slab, which ends at
 * -12, and the shaft, which begins at -8.
 */
export const volutePair = () =>
  fused(
    both(stroke(swell(6.4, 5.4, 3.4, 0.3), walk(0, -10, 0, 30, [400, 15, 4.4]))),
    box(-36, -21, 36, -12),
    box(-14, -8, 14, 36),
    box(-17.5, 14, 17.5, 19.5),
  ).holed(slot(k`-6.6 25, -6.6 31`, 3.4), slot(k`6.6 25, 6.6 31`, 3.4))

export const acanthusLeaf = () => {
  const stem = onwards(k`0 44, -1 26, 2 6, 10 -12, 24 -24, 40 -26`, [150, 14], [200, 8, 3.6])
  // The height climbs from `low` to `low + rise` at half of `end` and is back at `low` by `end`.
  // Past that the share is held at 1, so the sine cannot turn negative. With 3, 18 and 0.62 the
  // peak is 21, at 0.31.
  const arched = (low: number, rise: number, end: number) => (share: number) =>
    low + rise * Math.sin(Math.PI * Math.min(1, share / end))
  const leaf = acanthus(stem, taper(13, 3.6), [0, 0.62], {
    lobes: [5, 5],
    height: [arched(3, 18, 0.62), arched(4, 9, 0.5)],
  })
  const last = stem.nodes.length - 1
  // The vein follows the stem's own points from 6 to 46 percent of their count. The + 1 is there
  // because `slice` leaves out its end.
  return leaf.holed(slot(stem.nodes.slice(Math.round(0.06 * last), Math.round(0.46 * last) + 1)))
}

export const filigreeHeart = () =>
  fused(
    both(
      stroke(
        swell(4.4, 5.8, 3.4, 0.45),
        onwards(k`0 50, 16 34, 34 14, 46 -8, 44 -26, 32 -36, 18 -34, 6 -24, 1 -12`, [-300, 11, 4.2]),
      ),
    ),
  )

/**
 * The strings run from -16.4 to 36.4, so they reach into both the crossbar and the foot and
 * everything fuses into one piece.
 */
export const lyreScroll = () =>
  fused(
    both(
      stroke(
        swell(5, 6.5, 3.6, 0.45),
        onwards(k`1 40, 14 32, 22 16, 22 -2, 18 -16, 20 -28`, [300, 7.5, 3.6]),
      ),
    ),
    box(-21, -19, 21, -13.5),
    k`-10 34 c, 10 34 c, 8 44 c, -8 44 c`,
    [-7.5, 0, 7.5].map((x) => box(x - 1.4, -16.4, x + 1.4, 36.4)),
  )

export const filigreeDrop = () =>
  fused(
    both(
      stroke(swell(3.6, 5.4, 4.4, 0.6), k`0 -44, 10 -30, 24 -6, 30 16, 24 34, 12 44, 0 46`),
      stroke(taper(4.6, 3.4), onwards(k`0 44, 0 34, 1 27`, [110, 10], [300, 7.5, 3.5])),
      stroke(3.6, k`0 -42, 5 -50, 7 -58, 0 -64`),
    ),
  )

/**
 * The lower scrolls are the upper ones with height, direction and turns negated.
 */
export const cartouche = () =>
  fused(
    half`0 -36, 12 -35, 22 -31 c, 21 -18, 26 0, 21 18, 22 31 c, 12 35, 0 36`,
    both(
      stroke(taper(5.6, 3.4), walk(20, -29, -110, [60, 10], [300, 9, 3.6])),
      stroke(taper(5.6, 3.4), walk(20, 29, 110, [-60, 10], [-300, 9, 3.6])),
    ),
  ).holed(half`0 -25 c, 7 -21, 13 -11, 15 0, 13 11, 7 21, 0 25 c`)

/**
 * The brace and its curls start on the two bars or right beside them, so that the strokes overlap.
 */
export const scrollBracket = () =>
  fused(
    box(0.8, 0.8, 7.2, 103.2),
    box(0.8, 0.8, 103.2, 7.2),
    stroke(swell(4, 6.5, 4.4), onwards(k`6 86, 16 60, 30 40, 56 22, 88 8`, [-20, 20])),
    stroke(taper(4.6, 3.4), walk(88, 8, 170, [-30, 14], [-300, 9, 3.6])),
    stroke(taper(4.6, 3.4), walk(6, 84, -60, [60, 12], [330, 9, 3.6])),
    stroke(taper(5, 3.4), walk(6, 6, 45, 12, [300, 8, 3.5])),
  )

export const rocaille = () => {
  // The fan is turned once and used twice: whole for the fusing, then for its holes. Cutting the
  // ribs last keeps the scrolls from filling them.
  const fan = shell(6, 40, 130).turned(14)
  return fused(
    fan.whole(),
    stroke(swell(6, 6, 3.5, 0.3), walk(16, -8, 40, [50, 22], [80, 18], [330, 13, 4.2])),
    stroke(taper(5, 3.4), walk(-3, 0, 165, 8, [-70, 12], [-280, 8, 3.5])),
  ).holed(fan.holes)
}

export const ribbonScroll = () => {
  const way = smooth(k`-52 14, -36 2, -18 -8, 0 -6, 18 6, 36 8, 52 -4`)
  // The direction is changed from radians to degrees, which `at` takes.
  const across = (share: number) => {
    const { point, ahead } = placeOn(way.nodes, share)
    return { ...point, degrees: (Math.atan2(ahead.y, ahead.x) * 180) / Math.PI }
  }
  // At share 0 the way points into the ribbon, so that tail needs a turn of 180 to face outwards.
  const swallowTail = (share: number, turn: number) => {
    const { x, y, degrees } = across(share)
    return k`0 -5.6 c, 12 -5.6 c, 7 0 c, 12 5.6 c, 0 5.6 c`.at(x, y, degrees + turn)
  }
  const fold = (share: number, turn: number) => {
    const { x, y, degrees } = across(share)
    return stroke(0.4, k`-9 0, 9 0`.at(x, y, degrees + turn), 'butt')
  }
  // The fold lines only cut: they and the gap around them are taken out of the ribbon. At 18 long
  // and 58 degrees they reach right across its width of 9.6.
  return behind(
    fused(stroke(9.6, way), swallowTail(1, 0), swallowTail(0, 180)),
    [fold(0.34, 58), fold(0.66, -58)],
    { gap: 1.2 },
  )
}

export const rinceau = () => {
  const scroll = onwards(k`0 0, 14 -4, 30 -18`, [-330, 16, 4.6])
  const leaf = onTwig(scroll, {
    at: 0.12,
    side: -1,
    lean: 70,
    leaf: blade(26, 9, serrate, { rib: false }),
    bend: 30,
  })
  // The turned half is reversed to run in towards the origin, and its first point is dropped
  // because both halves share it.
  const stem = stroke(swell(3.6, 6, 3.6), k`${scroll.turned(180).nodes.slice(1).reverse()}, ${scroll}`)
  return fused(stem, leaf, leaf.turned(180))
}
