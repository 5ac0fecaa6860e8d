// At the pond and in the garden.
import {
  box,
  corner,
  dot,
  fused,
  half,
  k,
  type Node,
  type Piece,
  spot,
  stacked,
  stroke,
} from '../../../drawing'
import { seasonPen } from '../../../kits/pens'

/**
 * Draws a dragonfly over reeds, a punnet of strawberries and a barbecue, standing on y = 0 with y
 * growing downward. Small local functions turn a few numbers into repeated parts such as
 * bulrushes, berries and sausages. These are then fused or stacked from back to front, so the
 * order of the lists decides what covers what.
 */
const { slot: line } = seasonPen

export const dragonfly = (): Piece[] => {
  const insect =
    half`0 -57, 4 -55.6, 5.6 -51, 4.2 -46.4 c, 4.8 -43.6 c, 16 -47.6, 32 -49, 44 -47, 46.4 -44, 42 -40,
    28 -37.6, 14 -36.8, 5.6 -37.6 c, 16 -34, 30 -31.6, 42 -29.4, 45 -25.6, 40 -22, 26 -22, 14 -25, 4.8 -30 c,
    3.4 -20, 2.6 0, 2.4 28, 0 31`.holed(dot(0, -51, 1.7))
  // For 12, 56, 16 the stem ends at 28 -56 and the head runs from about 24.5 -37 to 27.2 -50.4,
  // which leaves a bare tip.
  const bulrush = ([x, high, lean]: readonly [number, number, number]) => [
    stroke(3.2, k`${0.3 * x} 0, ${x + 0.5 * lean} ${-0.6 * high}, ${x + lean} ${-high}`, 'butt', 'round'),
    stroke(7, k`${x + 0.78 * lean} ${-0.66 * high}, ${x + 0.95 * lean} ${-0.9 * high}`),
  ]
  // The as const keeps the triples as tuples, as bulrush requires; plain arrays of numbers would
  // not type-check.
  const reeds = [[-8, 60, -14] as const, [2, 74, 2] as const, [12, 56, 16] as const].flatMap(bulrush)
  return [
    insect.at(0, -92, 70),
    fused(reeds, k`-2 0 c, -14 -26, -26 -46 c, -12 -28, 3 0 c`, k`4 0 c, 16 -24, 30 -40 c, 22 -18, 10 0 c`),
  ]
}

export const strawberries = (): Piece[] => {
  const body = half`0 1.6, 5 -0.4, 10.6 1, 13.8 6.4, 13 13, 9.6 20, 5 26.4, 0 29`
  // Angles and lengths are symmetrical about 90 degrees, which points down the berry.
  const sepals = [-16, 36, 90, 144, 196].map((degrees, i) => ({
    degrees,
    length: [10.4, 9, 7.4, 9, 10.4][i],
  }))
  // A sepal adds an inner corner, an edge point, the tip and the other edge point. Inner corners
  // lie halfway between neighbours: 10 degrees for -16 and 36. The first sepal has no neighbour
  // before it, so it uses -50, matched by the closing corner at 230.
  const calyx = k`-1.7 -2.6 c, -1.5 -10 c, 1.9 -10.8 c, 1.7 -2.6 c, ${sepals.flatMap(
    ({ degrees, length }, i): Node[] => [
      corner(spot(3.2, i ? (degrees + sepals[i - 1].degrees) / 2 : -50)),
      spot(0.6 * length, degrees - 11),
      corner(spot(length, degrees)),
      spot(0.6 * length, degrees + 11),
    ],
  )}, ${[corner(spot(3.2, 230))]}`
  const seeds = k`-5.4 9.6, 5.4 10.6, -0.4 16.6, 3.4 22.4, -6.2 17`
  // Seeds are moved first and filtered by their final height. In the berry at -11 -51, turned by
  // 62, the seed -0.4 16.6 lands near y = -42 and stays, while 3.4 22.4 lands near -35 and goes.
  // Their size is set after the move, so the scale of 1.2 doesn't affect it.
  const berry = (x: number, y: number, degrees: number) => {
    // those that the punnet hides are left out
    const shown = seeds.at(x, y, degrees, 1.2).nodes.filter((seed) => seed.y < -40)
    return [
      body.at(x, y, degrees, 1.2).holed(shown.map((seed) => dot(seed.x, seed.y, 1.4, 2.1, degrees))),
      calyx.at(x, y, degrees, 1.2),
    ]
  }
  const punnet = k`-33 -32 c, 33 -32 c, 33 -27 c, 28 0 c, -28 0 c, -33 -27 c`.holed(
    box(-23.4, -22, -15, -14),
    box(-11.4, -22, -3, -14),
    box(1.2, -22, 9.6, -14),
    box(13.8, -22, 22.2, -14),
    box(-22.4, -10, -15, -3.6),
    box(-11.4, -10, -3, -3.6),
    box(1.2, -10, 9.6, -3.6),
    box(13.8, -10, 21.2, -3.6),
  )
  // The punnet must come last, as it covers the lower berries.
  return stacked([...berry(0, -84, 0), ...berry(-11, -51, 62), ...berry(12, -51, -62), punnet])
}

export const barbecue = (): Piece[] => {
  const handle = stroke(3.6, k`30 -36, 40 -36, 40 -30`, 'butt', 'round')
  const foot = k`30 0.4 c, 28 -3.6 c, 21 -3.6 c, 19 0.4 c`
  const kettle = fused(
    k`-32 -40 c, 32 -40 c, 28 -28, 16 -18.6, 0 -15.6, -16 -18.6, -28 -28`,
    handle,
    handle.mirrored(),
    stroke(4, k`-14 -20, -25.4 -1.6`, 'butt'),
    stroke(4, k`14 -20, 25.4 -1.6`, 'butt'),
    stroke(4, k`0 -18, 0 0`, 'butt'),
    foot,
    foot.mirrored(),
  ).holed(line(k`-16 -33, -8 -24`, 2.6), line(k`-4 -34, 4 -22`, 2.6))
  // The middle stays at y = -50.4 while the ends shift in opposite directions: a tilt of -1.4 puts
  // the left end at -49.4 and the right at -46.6.
  const sausage = (from: number, to: number, tilt: number) =>
    stroke(7, k`${from} ${-48 + tilt}, ${(from + to) / 2} -50.4, ${to} ${-48 - tilt}`)
  return [
    ...stacked([kettle, sausage(-25, -11, -1.4), sausage(-3, 8, 1.2), sausage(16, 27, -1)]),
    stroke(3.6, k`-8 -60, -13 -68, -6 -78, -11 -90`),
    stroke(3.6, k`9 -60, 4 -69, 11 -79, 6 -91`),
  ]
}
