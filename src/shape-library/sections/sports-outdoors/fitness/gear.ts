// What goes into the bag, and the bag.
import { arc, behind, dot, fused, half, k, layered, slot, spot, stroke } from '../../../drawing'

/**
 * Upper and sole are separate pieces, with a gap of about 3 between their facing edges. The laces
 * are short slanted slots, each drawn about its own middle point.
 */
export const runningShoe = () => [
  k`-51 -17.4 c, -54 -28, -51 -40, -47 -47.4 c, -41 -46, -37 -40, -26 -38.4, -15 -46 c, -2 -42, 9 -37, 20 -32,
    34 -27.6, 48 -23, 55 -15 c, 20 -16.6, -20 -18.4`.holed(
    k`-4 -31.4, 5 -27.2, 14 -23.4`.nodes.map(({ x, y }) =>
      slot(k`${x - 1.6} ${y - 3.2}, ${x + 1.6} ${y + 3.2}`, 2.8),
    ),
    slot(k`-45 -22, -38 -29, -37 -38`, 2.8),
  ),
  k`-54 -14.6 c, -20 -15, 20 -13.4, 56 -11.8 c, 57 -6, 50 0 c, 14 0 c, 8 -3 c, 0 -3 c, -6 0 c, -48 0 c,
    -55 -6`,
]

export const skippingRope = () => {
  // The first 12% of the handle is a knob, 12 wide; after it the width goes from about 9.6 to 7.8
  // at the rope. The paths therefore start at the outer end. The rope begins 2 inside each handle,
  // so that they fuse.
  const width = (share: number) => (share < 0.12 ? 12 : 9.8 - 2 * share)
  return fused(
    [-1, 1].map((side) => stroke(width, k`${40 * side} -2, ${36 * side} -34`, 'round', 'butt')),
    stroke(3.6, k`-36 -32, -46 -68, -32 -102, 0 -114, 32 -102, 46 -68, 36 -32`, 'butt'),
  )
}

export const waterBottle = () => [
  half`0 -122, 3.8 -122 c, 3.8 -112 c, 11 -110, 14.6 -103 c, 14.6 -92 c, 0 -92`,
  half`0 -88.6, 19.4 -88.6 c, 19.4 -64 c, 18.6 -59, 16 -56, 16 -46, 18.6 -43, 19.4 -38 c, 19.4 -8 c, 18 -2,
    12 0 c, 0 0`.holed(slot(k`-12 -24, 12 -15`, 3)),
]

export const gymBag = () =>
  fused(
    k`-44 -50 c, -54 -44, -58 -26, -54 -8, -44 0 c, 44 0 c, 54 -8, 58 -26, 54 -44, 44 -50 c`,
    stroke(5.4, k`-20 -49, -18 -64, 0 -74, 18 -64, 20 -49`, 'butt'),
  ).holed(
    slot(arc(14, 128, 232, 6, -36, -25), 3.2),
    slot(arc(14, -52, 52, 6, 36, -25), 3.2),
    slot(k`-22 -39, 22 -39`, 2.8),
  )

/** A hollow roll with rows of studs. */
export const foamRoller = () => {
  // A slot 12 long between its end points, and 6 wide. The outer rows are moved 10 to the left of
  // the middle one, which staggers the studs.
  const stud = (x: number, y: number) => slot(k`${x - 6} ${y}, ${x + 6} ${y}`, 6)
  return layered(
    [
      dot(-38, -32, 24, 32).holed(dot(-38, -32, 11, 16)),
      k`-38 -64, 44 -64, 58 -54, 65 -32, 58 -10, 44 0, -38 0`.holed(
        [2, 24, 46].map((x) => stud(x, -32)),
        [-8, 14, 36].map((x) => stud(x, -50)),
        [-8, 14, 36].map((x) => stud(x, -14)),
      ),
    ],
    { gap: 3.8 },
  )
}

export const yogaMat = () => {
  // The 17 points turn through 400 degrees while the radius grows from 6 to 18.4. With half the
  // slot's width that reaches 20, inside the roll's radius of 26.
  const spiral = Array.from({ length: 17 }, (_, i) => spot(6 + (12.4 * i) / 16, -90 + 25 * i, -30, -26))
  return fused(dot(-30, -26, 26), k`-30 -6 c, 45 -6 c, 48 -3, 45 0 c, -30 0 c`).holed(slot(spiral, 3.2))
}

export const heartPulse = () => {
  // Each segment is a stroke of its own, and neighbours share an end point, so the fused line has
  // no breaks. A changed point must be changed in both segments.
  const pulse = fused(
    [
      k`-64 -48, -26 -48`,
      k`-26 -48, -17 -66`,
      k`-17 -66, -6 -24`,
      k`-6 -24, 5 -76`,
      k`5 -76, 14 -48`,
      k`14 -48,
      64 -48`,
    ].map((way) => stroke(4, way)),
  )
  const heart = half`0 -70 c, 8 -82, 24 -88, 40 -80, 46 -60, 35 -34, 0 -2 c`
  // The heart is cut back by 2.6 around the pulse, which runs on past it at both sides.
  return [...behind(heart, [pulse], { gap: 2.6 }), pulse]
}
