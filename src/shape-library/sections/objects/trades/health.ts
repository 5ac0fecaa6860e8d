// Doctors, pharmacists, vets and dentists.
import {
  behind,
  both,
  box,
  dot,
  fused,
  half,
  k,
  type Node,
  type Piece,
  slot,
  strip,
  stroke,
} from '../../../drawing'

/**
 * The two ear tubes meet at 0 -64, and the single tube starts 2 above that to overlap them. Its
 * other end lies about 10.8 from the chest piece's centre, between the hole's radius of 6.4 and
 * the rim's 13.
 */
export const stethoscope = () =>
  fused(
    both(stroke(4.4, k`-17 -104, -19.6 -91, -15 -77, -5 -67, 0 -64`, 'butt'), dot(-17, -106, 4.2)),
    stroke(5, k`0 -66, 0 -50, 4 -32, 16 -20, 32 -18, 44 -28, 46 -42, 40 -54`, 'butt'),
    dot(36, -64, 13),
  ).holed(dot(36, -64, 6.4))

/** One snake winds up a staff: in front of it, behind it, in front again. */
export const rodOfAsclepius = () => {
  // The sine crosses the staff's axis at shares 2/7, 4/7 and 6/7. At share 1 it reaches x -17, y
  // -92, which is where the head is attached; changing the 3.5 moves both the crossings and the
  // neck.
  const on = (share: number): Node => ({ x: 17 * Math.sin(3.5 * Math.PI * share), y: -8 - 84 * share })
  const way = Array.from({ length: 29 }, (_, i) => on(0.06 + (0.94 * i) / 28))
  // The body thickens from 3.4 at the tail to 6.8, reached after about 42 percent of its length.
  // The head's outline is 6.8 wide at the neck to match.
  const snake = fused(
    stroke((share) => 3.4 + 3.4 * Math.min(1, 2.4 * share), way, 'round', 'butt'),
    k`-13.6 -90, -20.4 -90, -22 -98, -19.6 -105, -15 -110 c, -11 -105, -9.6 -98`,
  ).holed(dot(-15.4, -102, 1.8))
  // A short stretch of the snake around one crossing, used only to cut the staff.
  const coil = (share: number) => stroke(6.8, [on(share - 0.05), on(share), on(share + 0.05)], 'butt')
  // The staff is interrupted at the first and last crossings. At 4/7 the snake is at y -56, so
  // there it is cut instead, by a piece of staff from -47 to -65.
  return [
    behind(stroke(7.4, k`0 4, 0 -112`), [coil(2 / 7), coil(6 / 7)], { gap: 2.6 }),
    behind(snake, [stroke(7.4, k`0 -47, 0 -65`, 'butt')], { gap: 2.6 }),
  ]
}

/**
 * The trace stops at x -35 and 35, well inside the outline, so the heart stays in one piece.
 */
export const heartPulse = () =>
  half`0 -78 c, 10 -90, 26 -95, 42 -89, 50 -72, 46 -52, 32 -32, 16 -18, 0 -4 c`.holed(
    strip(3, k`-35 -60, -17 -57, -9 -70, 1 -39, 10 -65, 17 -54, 35 -58`).cornered(),
  )

/**
 * The lower tablet rests on y 0 like the bottle, and the upper one is placed about 4 clear of it.
 */
export const pillBottle = () => [
  box(-20, -70, 20, 0, 4).holed(box(-14, -54, 14, -20, 2)),
  box(-23, -94, 23, -75).holed([-11, 0, 11].map((x) => slot(k`${x} -89, ${x} -80`))),
  dot(38, -8.4, 8.4).detail(),
  dot(33, -27.6, 7.4).detail(),
]

/** The pad of a paw, and its four toes in a fan. */
const paw = (): Piece[] => {
  const toe = half`0 -9.6, 5.4 -5.4, 6.4 1, 4.6 7 c, 0 7 c`
  return [
    half`0 -20, 12 -16, 20 -4, 18 8, 8 12, 0 9`,
    toe.at(-26, -26, -26),
    toe.at(-9.4, -38, -8),
    toe.at(9.4, -38, 8),
    toe.at(26, -26, 26),
  ]
}

/**
 * All five pads get the same move and scale, so the fan keeps its shape inside the curve of the
 * tube.
 */
export const vetPaw = () => [
  fused(
    stroke(5, k`-37 -100, -46 -86, -50 -62, -44 -36, -28 -18, -6 -12, 12 -15, 22 -17`, 'butt'),
    stroke(4.4, k`-37 -102, -44 -110, -50 -118`),
    stroke(4.4, k`-37 -102, -29 -112, -23 -120`),
    dot(28, -18, 12),
    dot(-51, -119, 3.8),
    dot(-22, -121, 3.8),
  ).holed(dot(28, -18, 5.6)),
  paw().map((piece) => piece.at(4, -66, 0, 1.05)),
]

export const molarBrush = () => {
  const tooth = half`0 -86 c, 10 -94, 22 -98, 32 -90, 34 -74, 30 -58, 26 -40, 22 -22, 16 -12 c, 11 -14, 8 -32,
    4 -42, 0 -44 c`
  // The handle narrows from 7 at its ends to 5.4 in the middle. The turn is centred on the
  // handle's own line, at y -56, so it still passes through that point behind the tooth.
  const brush = fused(
    stroke((share) => 7 - 1.6 * Math.sin(Math.PI * share), k`-74 -56, 52 -56`, 'round', 'butt'),
    k`50 -59.4 c, 74 -59.4, 78 -57, 74 -53 c, 50 -53 c`,
    k`52 -58 c, 52 -76 c, 57.4 -76 c, 58.4 -66 c, 61 -66 c, 62 -76 c, 65 -76 c, 66 -66 c, 68.6 -66 c,
      69.6 -76 c, 75 -76 c, 75 -58 c`,
  ).turned(-40, 0, -56)
  return [behind(brush, [tooth]), tooth]
}
