// Loaves, rolls and pastry.
import { arc, behind, corner, half, k, layered, type Piece, rhomb, rope } from '../../../drawing'
import { coil } from '../../../kits/limb-ways'
import { foodPen } from '../../../kits/pens'
import { drips } from '../../../kits/sweets'

const { slot } = foodPen

/**
 * half mirrors the outline but not the holes, so each crease is also cut as its mirror image.
 */
export const croissant = (): Piece =>
  half`0 -64, 8 -63, 14 -58 c, 22 -58, 29.5 -53.5, 34 -46 c, 41 -44, 47.5 -37.5, 50.5 -29 c, 56 -23, 59.5 -14,
    59 -4 c, 54 -0.5, 46 -2.5, 32 -9, 16 -14.5, 0 -16.5`.holed(
    [k`13 -53, 9 -31`, k`32 -41.5, 24.5 -22`, k`47.6 -25, 39.5 -11`].flatMap((way) => [
      slot(way, 3.2),
      slot(way, 3.2).mirrored(),
    ]),
  )

/**
 * The end slice is listed first and covers the left part of the loaf, which starts at x = -40
 * behind it.
 */
export const tinLoaf = (): Piece[] =>
  layered([
    k`-58 0 c, -14 0 c, -14 -33 c, -10.5 -35.5, -11 -46, -19 -58, -36 -63.5, -53 -58, -61 -46, -61.5 -35.5,
      -58 -33 c`,
    k`-40 0 c, -14 0 c, 36 -14 c, 36 -47 c, 39.5 -49.5, 38.5 -60, 31 -72, 14 -78, -6 -77, -30 -68,
      -40 -40`.holed(slot(k`-5 -37, 32.5 -48`, 3)),
  ])

export const cobLoaf = (): Piece =>
  half`0 -64, 22 -61, 38 -50, 47.5 -33, 51 -15, 49.5 -5, 43 0 c, 0 0`.holed(
    slot(k`-36 -30, -26 -44, -12 -55`, 3.6),
    slot(k`-22 -14, -8 -32, 10 -46`, 3.6),
    slot(k`-2 -8, 14 -24, 30 -36`, 3.6),
  )

export const baguette = (): Piece => {
  // Upper half of an ellipse, 70 by 11. Beyond 70 the root would be of a negative number; Math.max
  // turns that into height 0.
  const top = (x: number) => -11 * Math.sqrt(Math.max(0, 1 - (x / 70) ** 2))
  // Five bulges, each a corner on the ellipse and then a point 11 further on, raised by 2.6. For x
  // = -4 the raised point is at 7, y about -13.5. The last is pulled in from 51 to 46.5 to leave
  // room for the tip.
  const crust = [-48, -26, -4, 18, 40].flatMap((x, i) => {
    const middle = i === 4 ? 46.5 : x + 11
    return [corner({ x, y: top(x) }), { x: middle, y: top(middle) - 2.6 }]
  })
  // The rise grows with the reach, so all cuts have the same slope: reach 8.5 rises 5, reach 6
  // about 3.5. The first four sit under the middles of their bulges.
  const slash = (x: number, reach: number) =>
    slot(k`${x - reach} -1.5, ${x + reach} ${-1.5 - (5 * reach) / 8.5}`, 3)
  return k`-66 0 c, -61 -5.5, ${crust}, 61 -5.5, 66 0 c, 58 6, 40 10, 0 11.5, -40 10, -58 6`
    .holed(slash(-37, 8.5), slash(-15, 8.5), slash(7, 8.5), slash(29, 8.5), slash(47.5, 6))
    .turned(-20)
}

export const pretzel = (): Piece[] => {
  // One leg crosses the middle at (0, -45) and ends near the foot at (20, -3). The whole line is
  // this leg, a point at the foot and the mirrored leg, which has to go on from (-20, -3).
  const leg = k`-46 0, -30 -18, -15 -33, 0 -45, 15 -56, 30 -64, 45 -60, 54 -46, 52 -28, 40 -12, 20 -3`
  const salt = [
    [-50, -40, 20],
    [50, -42, -25],
    [-38, -63, 60],
    [38, -64, -60],
    [-12, -2, 0],
    [12, -2, 0],
  ].map(([x, y, turn]) => rhomb(2.4).at(x, y, turn))
  // rope() gives separate strands, so each one must find its own salt. A grain counts only if
  // nothing of it is left outside the strand, narrowed by the gap of -2. A grain across an edge
  // would otherwise break the outline.
  return rope([k`${leg}, 0 -1, ${leg.mirrored()}`], { width: 11 }).map((strand) =>
    strand.holed(salt.filter((grain) => behind(grain, [strand], { gap: -2, least: 0 }).length === 0)),
  )
}

export const cinnamonRoll = (): Piece => {
  // One turn widens the radius from 42 to 52, so start and end face the same way with a step of 10
  // between them. Both ends are corners to keep that step sharp.
  const rim = coil({ x: 0, y: 0, from: -60, turns: 1, radii: [42, 52], steps: 24 }).map((node, i) =>
    i % 24 === 0 ? corner(node) : node,
  )
  // 2.2 turns are 792 degrees: from -132 the slot ends at 660, the same direction as -60, where
  // the rim has its step.
  return k`${rim}`.holed(slot(coil({ x: 0, y: 0, from: -132, turns: 2.2, radii: [5, 36], steps: 44 }), 3.2))
}

export const eclair = (): Piece[] => {
  const edge = drips(57, () => -13, [
    [40, 5, 4],
    [18, 6, 4.2],
    [-4, 5, 4],
    [-26, 6, 4.2],
    [-45, 4.5, 4],
  ])
  // The chocolate's ends have radius 16.6 against the dough's 15, so it overhangs by 1.6. Its
  // lower edge is level, which is why drips() gets a constant height.
  return layered([
    k`${arc(16.6, 180, 270, 5, -45, -15)}, 0 -32.6, ${arc(16.6, 270, 360, 5, 45, -15)}, 61.6 -12, ${edge},
      -61.6 -12`,
    k`${arc(15, 90, 270, 6, -45, -15)}, 0 -31, ${arc(15, 270, 450, 6, 45, -15)}, 0 1`,
  ]).map((piece) => piece.turned(-10))
}
