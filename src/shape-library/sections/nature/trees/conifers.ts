// Trees with needles.
import { both, box, each, fringe, fused, half, k, type Piece, stroke, taper } from '../../../drawing'
import { treePen } from '../../../kits/pens'
import { clump, cushion, steps } from '../../../kits/trees'

const { slot } = treePen

/**
 * Each limb ends 3 or 4 units above the level given for its cushion, as 30 -64 does for the
 * cushion at 31 -60, so move the two together. The short stroke to -9 -45 is a bare stub without
 * one.
 */
export const scotsPine = (): Piece =>
  fused(
    stroke(taper(11, 6), k`-3 -6, 0 -30, 5 -60, -1 -104`, 'butt'),
    k`8 0 c, -16 0 c, -9 -6, -6 -14, 4 -14, 3 -6`,
    stroke(taper(6, 4), k`4 -52, 16 -60, 30 -64`),
    stroke(taper(6, 4), k`4 -66, -12 -74, -28 -76`),
    stroke(taper(5.6, 4), k`3 -78, 14 -88, 24 -90`),
    stroke(4.4, k`2 -40, -9 -45`),
    cushion(31, -60, 19, 12, 5),
    cushion(-28, -73, 23, 14, 6),
    cushion(24, -87, 21, 13, 5),
    cushion(-5, -100, 25, 17, 6),
  )

export const stonePine = (): Piece =>
  fused(
    k`12 0 c, -10 0 c, -4 -6, -3 -24, -4 -46, 6 -46, 6 -24, 6 -6`,
    stroke(taper(6.4, 4.4), k`0 -42, -12 -58, -34 -74`),
    stroke(taper(6.4, 4.4), k`2 -42, 14 -58, 36 -74`),
    stroke(taper(6, 4.4), k`1 -42, 1 -78`),
    cushion(0, -70, 58, 34, 11, 0.24),
  )

export const cypress = (): Piece => {
  // One height for each of the 8 teeth asked of fringe below; a larger count there would read past
  // the end of this list.
  const heights = [2.6, 3.4, 2.8, 3.8, 3, 3.6, 2.8, 3.2]
  // The first and last points are repeated in the outline, where the fringe takes the place of the
  // plain edge between them.
  const edge = k`3 -116, 6 -102, 9 -84, 12.6 -64, 14 -44, 12.6 -28, 9.4 -16`
  // Only the right half is written. The lean is applied to the finished tree, moving the tip at
  // -126 about 4.4 to the right while the foot at 0 stays put.
  return half`0 -126 c, 3 -116,
    ${fringe(edge, 8, (i) => heights[i], { style: 'mane', lean: 0.75, belly: 0.4 })}, 9.4 -16, 5.4 -12 c,
    3.6 -10 c, 3.8 -3, 6.4 0 c, 0 0`.moved(({ x, y }) => ({ x: x - 0.035 * y, y }))
}

/** Drooping boughs, each with its tip outside and below its root. */
export const spruce = (): Piece => {
  const boughs = each(steps(0, 6, 6), (i) => {
    // The boughs widen by 6 and drop by 15 each time, from 13 at -100 to 49 at -10.
    const [out, foot] = [13 + 6 * i, -100 + 15 * i]
    // Each bough ends where the next one begins, at half its own width; the last turns in to x 5
    // to meet the trunk.
    const next = i === 6 ? k`5 ${foot - 1} c` : k`${0.5 * out} ${foot - 2} c`
    return k`${0.8 * out} ${foot - 5}, ${out} ${foot} c, ${0.78 * out} ${foot + 0.6}, ${next}`.nodes
  }).flat()
  return half`0 -126 c, 5 -112, ${boughs}, 4.8 -2, 8 8 c, 0 8`
}

/** Layers that flare out, each with a hem of needles. */
export const fir = (): Piece => {
  const tiers = each(steps(0, 5, 5), (i) => {
    const y = -94 + 16 * i
    // The value of next equals the neck of the following tier, as 4 + 5(i + 1) is 9 + 5i, so the
    // tiers join without a sideways jump. The last tier uses 6, the x of the trunk point that
    // follows.
    const [out, neck, next] = [14 + 9 * i, 4 + 5 * i, i < 5 ? 9 + 5 * i : 6]
    // Gives 2, 2, 3, 4, 4 and 5 teeth from top to bottom. It never falls below 2, so the steps
    // that build the hem have at least one interval.
    const teeth = Math.round(1.5 + 0.7 * i)
    const place = (share: number) => out - 1 - share * (out - 1 - next)
    // The hem runs inward from the tip of the tier. Each tooth hangs to y + 7.4 and a notch at y +
    // 3 parts it from the next; the last tooth has no notch, since the next tier or the trunk
    // closes it.
    const hem = each(steps(0, teeth - 1, teeth - 1), (j) => [
      ...k`${place((j + 0.4) / teeth)} ${y + 7.4} c`,
      ...(j < teeth - 1 ? k`${place((j + 1) / teeth)} ${y + 3} c` : []),
    ]).flat()
    return k`${neck} ${y - 8} c, ${neck + 0.5 * (out - neck)} ${y - 3}, ${out} ${y - 1} c, ${hem}`.nodes
  }).flat()
  return half`0 -122 c, ${tiers}, 6 -11 c, 5 -2, 8 8 c, 0 8`
}

/**
 * Six limbs reach out left and right by turns, each to a point just above the level of its
 * cushion. The seventh cushion needs none, as the trunk itself runs up into it.
 */
export const cedar = (): Piece =>
  fused(
    k`12 0 c, -12 0 c, -7.5 -5, -6.4 -14, -4 -60, -2.6 -104, 2.6 -104, 4 -60, 6.4 -14, 7.5 -5`,
    cushion(-33, -26, 29, 9, 6, 0.2),
    cushion(34, -36, 28, 9, 6, 0.2),
    cushion(-27, -48, 26, 9, 5, 0.2),
    cushion(25, -59, 25, 9, 5, 0.2),
    cushion(-19, -71, 20, 9, 4, 0.2),
    cushion(17, -82, 19, 9, 4, 0.2),
    cushion(-1, -98, 24, 11, 5, 0.2),
    stroke(5, k`0 -20, -30 -28`),
    stroke(5, k`0 -30, 30 -38`),
    stroke(4.6, k`0 -44, -26 -51`),
    stroke(4.6, k`0 -54, 26 -62`),
    stroke(4.4, k`0 -68, -18 -74`),
    stroke(4.4, k`0 -78, 18 -85`),
  )

export const sequoia = (): Piece =>
  fused(
    k`22 0 c, -22 0 c, -15 -6, -12.5 -22, -10 -60, -4 -122, 4 -122, 10 -60, 12.5 -22, 15 -6`,
    cushion(-17, -54, 11, 9, 4),
    cushion(17, -63, 12, 9, 4),
    cushion(-14, -73, 12, 9, 4),
    cushion(13, -83, 12, 9, 4),
    cushion(-10, -92, 12, 9, 4),
    cushion(8, -102, 11, 9, 4),
    clump(0, -118, 10, 13, 7),
  ).holed(slot(k`-3 -10, -2 -30`), slot(k`2 -38, 1.4 -62`))

const pine = (x: number, high: number, across: number, tiers: number): Piece => {
  // The tiers share the height that is left after 13 units: 64 high with 5 tiers gives 10.2 each.
  const pitch = (high - 13) / tiers
  const side = (of: 1 | 2) =>
    each(steps(0, tiers - 1, tiers - 1), (i) => {
      // The reach grows with each tier, and a wobble of -0.8, 0 or 0.8 depends on the side, so
      // left and right differ. Across 10 with 5 tiers, the lowest reaches 10.8 for side 1 and 9.2
      // for side 2. The topmost works out near 2 and is raised to 4.4.
      const reach = (tier: number) =>
        Math.max(4.4, (across * (tier + 1)) / tiers + 0.8 * (((tier + of) % 3) - 1))
      const [root, tip] = [3 - high + pitch * i, 3 - high + pitch * (i + 0.82)]
      // The lowest tier ends at -6, inside the ground strip of the forest, which reaches up to -8;
      // ending higher than that would leave the tree floating.
      const end = i === tiers - 1 ? k`${reach(i) - 1} -6 c` : k`${reach(i) - 2.6} ${tip + 1.2}`
      return k`${i ? reach(i - 1) / 2 : 1.2} ${root} c, ${0.55 * reach(i)} ${root + 0.4 * (tip - root)},
        ${reach(i)} ${tip} c, ${end}`.nodes
    }).flat()
  // The outline climbs the left side, passes the top and comes down the right. Each side is
  // written from the top down, so this relies on mirrored() turning the order round as well.
  return k`${k`${side(2)}`.mirrored()}, 0 ${-high} c, ${side(1)}`.at(x, 0)
}

export const pineForest = (): Piece =>
  fused(
    box(-62, -8, 62, 0),
    pine(-48, 64, 10, 5),
    pine(-24, 92, 10.5, 7),
    pine(0, 56, 10, 5),
    pine(24, 100, 10.5, 7),
    pine(48, 74, 10, 6),
  )

/** Everything on it grows away from the wind. */
export const cliffPine = (): Piece =>
  fused(
    k`-1 0 c, -62 0 c, -62 -50 c, -52 -53 c, -44 -58 c, -36 -57 c, -27 -61 c, -8 -61 c, -5 -48 c, -10 -38 c,
      -4.5 -26 c, -9 -14 c`,
    stroke(taper(10, 5), k`-20 -58, -12 -72, 2 -84, 22 -96`),
    stroke(taper(5.4, 4), k`-10 -75, -14 -82, -22 -85`),
    stroke(taper(6, 4), k`-4 -78, 14 -76, 30 -72`),
    cushion(-21, -82, 15, 9, 5),
    cushion(28, -69, 19, 10, 5),
    cushion(24, -92, 20, 15, 5),
    cushion(42, -95, 21, 12, 5),
  ).holed(
    slot(k`-48 -49, -38 -38`),
    slot(k`-30 -32, -22 -19`),
    slot(k`-52 -22, -44 -11`),
    slot(k`-34 -52, -24 -46`),
  )

export const joshuaTree = (): Piece => {
  // Twelve spikes stand 30 degrees apart, stopping at 330 because 360 would repeat the first. All
  // share a base on the centre, which fuses them into one star.
  const tuft = (x: number, y: number) =>
    each(steps(0, 330, 11), (degrees) => k`0 -2.6 c, 11 0 c, 0 2.6 c`.at(x, y, degrees))
  return fused(
    k`9 0 c, -9 0 c, -5 -6, -5 -34, 5 -34, 5 -6`,
    both(
      stroke(6, k`0 -32, 10 -42, 15 -54, 17 -84`),
      stroke(6, k`14 -50, 26 -54, 43 -67`),
      tuft(17, -86),
      tuft(43, -69),
    ),
  )
}
