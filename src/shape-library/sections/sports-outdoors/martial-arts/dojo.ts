// Belts, jackets, shields and foils.
import { behind, box, dot, fused, k, type Piece, slot, stroke } from '../../../drawing'

export const tiedBelt = () => {
  // Kept solid for cutting back the belt; the slot is cut only in the returned knot. Both hanging
  // ends start at -46, hidden behind it.
  const knot = k`-10 -61 c, 10 -61 c, 11 -40 c, -11 -40 c`
  const belt = fused(
    stroke(10, k`-58 -50, 58 -50`, 'butt'),
    stroke(10, k`-3 -46, -24 -8`, 'butt'),
    stroke(10, k`3 -46, 26 -10`, 'butt'),
  )
  return [knot.holed(slot(k`-6 -56, 5 -45`, 2.8)), ...behind(belt, [knot])]
}

export const jacket = () => {
  // The band and its knot, solid here so that the jacket is cut back around the whole belt.
  const belt = fused(box(-27, -34, 27, -24), box(-7, -37, 7, -21))
  const top = k`12 -77 c, 24 -74, 34 -68, 63 -38 c, 53 -26 c, 27 -47 c, 24 0 c, -24 0 c, -27 -47 c, -53 -26 c,
    -63 -38 c, -34 -68, -24 -74, -12 -77 c, 0 -58 c`
  return [
    ...behind(top.holed(slot(k`3 -52.5, -13 -41`, 2.8)), [belt]),
    belt.holed(slot(k`-3 -32, 3 -26`, 2.4)),
  ]
}

export const kickShield = () => {
  // A loop 14 high on the left side. Both ends lie at x = -21, where they reach the shield's edge
  // and fuse with it.
  const handle = (y: number) => stroke(3.8, k`-21 ${y}, -34 ${y - 2}, -36 ${y + 8}, -21 ${y + 14}`, 'butt')
  return fused(
    k`-20 0 c, 20 0 c, 24 -20, 25 -46, 24 -72, 20 -92 c, -20 -92 c, -22.6 -60, -22.6 -30`,
    handle(-72),
    handle(-34),
  ).holed(dot(2, -46, 11), slot(k`-14 -82, -4 -86`), slot(k`8 -12, 18 -8`))
}

/** Upright, its pommel at the origin. */
export const foil: Piece = fused(
  k`-3.4 0 c, 3.4 0 c, 3 -6 c, -3 -6 c`,
  stroke((share) => 4.6 - 0.8 * share, k`0 -4, 0 -24`, 'butt'),
  k`-12 -21 c, 12 -21 c, 9 -26, 4 -28.6 c, -4 -28.6 c, -9 -26`,
  stroke(3.4, k`0 -27, 0 -116`, 'butt', 'round'),
)

export const crossedFoils = () => {
  // The pommels stand 34 to either side and the foils lean 33 degrees inwards, so the blades cross
  // at about 0 -52.
  const front = foil.at(-34, 0, 33)
  return [front, ...behind(foil.at(34, 0, -33), [front])]
}
