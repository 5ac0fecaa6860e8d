// Bees from the side and from above. Those from the side look to the right, their waist near the origin.
import { both, disc, dot, fused, half, k, limb, type Piece, pen, stroke } from '../../../drawing'
import { wing } from './wings'

/**
 * The same tool as slot, but from a pen with round ends, under a name of its own. The honey
 * drawings import it too, so another setting here would change their lines as well as the stripes
 * of the bees.
 */
export const { slot: stripe } = pen({ ends: 'round' })

/** A stripe round the body: its ends, and how far it bulges towards the tail. */
const belt = (x: number, from: number, to: number, bulge: number, width: number, lean = 0): Piece =>
  stripe(
    [0, 0.25, 0.5, 0.75, 1].map((t) => ({
      x: x + lean * t - 4 * bulge * t * (1 - t),
      y: from + (to - from) * t,
    })),
    width,
  )

/** A feeler that ends in a club. */
const feeler = (way: Piece): Piece => limb(way, [3.4, 3.2, 3.2, 6.4])

/**
 * Body, wings, feelers and legs become one silhouette first; stripes, eye and wing cells are then
 * cut out of it. A stripe stops short of the outline so that a rim holds the body together. For
 * belt(-24, -10, 17, 2.6, 6.4, -2) the ends lie at x = -24 and -26, and the middle at -24 - 1 -
 * 2.6 = -27.6, bent towards the tail on the left.
 */
export const honeybeeFlying = (): Piece => {
  // The first point of each wing lies within the thorax, so the wing grows out of the body when
  // fused; the second is out in the air, behind for the hind wing and almost straight above for
  // the fore wing. The cells are asked of the same wing objects, so they are built from the same
  // points as the outlines.
  const [hind, fore] = [wing([2, -14], [-34, -52], 11), wing([12, -16], [0, -74], 14)]
  return fused(
    k`-62 16 c, -56 2, -44 -10, -28 -16, -12 -17, -2 -12 c, 4 -20, 16 -23, 27 -18, 31 -12 c, 38 -18, 49 -16,
      55 -7, 54 4, 46 11, 36 9, 31 4 c, 26 12, 14 15, 2 11 c, -8 20, -24 26, -40 24, -52 18`,
    hind.outline,
    fore.outline,
    limb(k`46 -12, 52 -24, 60 -31, 70 -32`, [4, 3.8, 3.8, 7]),
    limb(k`24 8, 30 20, 26 30`, 4.4),
    limb(k`12 10, 14 24, 8 33`, 4.4),
  ).holed(
    belt(-10, -10, 12, 2.4, 6.4, -2),
    belt(-24, -10, 17, 2.6, 6.4, -2),
    belt(-38, -4, 17, 2, 6, -2),
    dot(44, -4, 4, 5.4, 15),
    fore.cell([0.34, 0], [0.46, -0.5], [0.7, -0.5], [0.84, 0], [0.7, 0.5], [0.46, 0.45]),
    hind.cell([0.42, -0.1], [0.54, -0.55], [0.74, -0.45], [0.82, 0], [0.7, 0.35], [0.54, 0.25]),
  )
}

/** From above, with a long body and a crown. */
export const queen = (): Piece[] => {
  // Only the wings on the right are described. Their outlines and their cells both go through
  // both(), and a cell left out of it would be missing on the left.
  const [hind, fore] = [wing([9, -12], [42, 12], 8), wing([9, -20], [56, -26], 12)]
  // The stripes get shorter with the taper of the body: half a stripe is 10 - i, so 10, 9, 8 and
  // 7. The third one (i = 2, y = 38) runs from -8 36 through 0 39 to 8 36. The crown is a piece of
  // its own, ending at -52 while the head begins at -44.
  return [
    fused(
      half`0 -44, 7 -43, 12 -38, 12 -32, 9 -27, 12 -20, 13 -12, 10 -5, 8 0, 13 6, 17 20, 16 36, 11 54,
        4 70, 0 74`,
      both(hind.outline, fore.outline, limb(k`6 -40, 14 -48, 22 -52, 30 -50`, [4.2, 4, 4, 7])),
    ).holed(
      [12, 25, 38, 50].map((y, i) => stripe(k`${i - 10} ${y - 2}, 0 ${y + 1}, ${10 - i} ${y - 2}`, 5)),
      both(
        fore.cell([0.3, -0.05], [0.45, 0.5], [0.72, 0.4], [0.76, -0.1], [0.55, -0.45], [0.38, -0.35]),
        hind.cell([0.42, 0.05], [0.56, 0.42], [0.76, 0.34], [0.78, -0.05], [0.6, -0.3]),
      ),
    ),
    half`0 -80 c, 6 -66 c, 18 -78 c, 14 -52 c, 0 -52 c`,
  ]
}

/**
 * Both are optional, and so is the whole argument. Giving stripes does more than replace the rows:
 * it also picks the plainer wings and another rule for the stripe width. An empty array counts as
 * given and leaves the body without stripes.
 */
interface FromAbove {
  /** How small it is drawn: its feelers and stripes get wider by as much. */
  readonly scale?: number
  /** Stripes, by their height, half their length and how far they sag; few cells in its wings then. */
  readonly stripes?: readonly (readonly [y: number, reach: number, sag: number])[]
}

/** Its head is up, its wings are spread. */
export const honeybeeFromAbove = ({ scale = 1, stripes }: FromAbove = {}): Piece => {
  const [hind, fore] = [wing([9, -14], [44, -9], 7.5), wing([9, -22], [55, -53], 11)]
  // Dividing by the scale makes up for the later shrinking: at 0.5 the feeler is 6.8 wide here and
  // 3.4 once drawn at half size. At 2 the quotient would be 1.7, and the floor of 3 takes over.
  // The scale must be above zero.
  const antenna = stroke(Math.max(3, 3.4 / scale), k`4 -40, 5.6 -46, 9.6 -53, 14.6 -58, 20 -61`)
  // With stripes of the caller's own, a single cell in the fore wing is left and none in the hind
  // wing; otherwise there are two and one. These are the cells of the right side, mirrored further
  // down.
  const cells = stripes
    ? [fore.cell([0.3, -0.05], [0.45, 0.5], [0.72, 0.4], [0.76, -0.1], [0.55, -0.45], [0.38, -0.35])]
    : [
        fore.cell([0.28, -0.1], [0.42, 0.6], [0.64, 0.5], [0.68, -0.1], [0.5, -0.55], [0.34, -0.45]),
        fore.cell([0.74, -0.15], [0.77, 0.5], [0.88, 0.2], [0.87, -0.35]),
        hind.cell([0.45, 0.05], [0.56, 0.45], [0.76, 0.38], [0.78, -0.05], [0.6, -0.3]),
      ]
  // For given stripes the floor of 4.6 holds until the scale drops below about 0.65; at 0.5 the
  // width is 6. The bee's own three rows are 4.2 wide.
  const width = stripes ? Math.max(4.6, 3 / scale) : 4.2
  // Each row is read as y, reach and sag. The middle one, 20, 9.5, 3, has its centre at 0 20 and
  // its ends at x = -9.5 and 9.5, y = 17, since the sag is taken off by the square of t. A reach
  // has to stay below half the body's width at that height, here about 15.5, or the stripe would
  // cut through the edge.
  const rows = stripes ?? [
    [8, 6.5, 1.8],
    [20, 9.5, 3],
    [32, 6, 2.2],
  ]
  // The rows already span both sides and so stay outside both(), unlike the wings, the feeler and
  // the cells.
  return fused(
    half`0 -44.6, 5 -43.8, 10 -40, 11.4 -34, 5 -27.5 c, 9.5 -25.5 c, 13 -18, 12 -11, 8 -7, 5 -3.5 c, 10 1,
      14.4 9, 15.5 19, 13.6 30, 8 41, 0 50 c`,
    both(hind.outline, fore.outline, antenna),
  ).holed(
    rows.map(([y, reach, sag]) =>
      stripe(
        [-1, -0.5, 0, 0.5, 1].map((t) => ({ x: t * reach, y: y - sag * t * t })),
        width,
      ),
    ),
    both(cells),
  )
}

/** It stands on the line y = 26. */
export const bumblebee = (): Piece => {
  // Both wings point backwards from roots inside the back, the hind one lower than the fore one.
  const [hind, fore] = [wing([10, -22], [-22, -38], 6.2), wing([17, -24], [-12, -48], 8)]
  // The points at the tail step out and in again (-38.8, -42.6, -40.8, -43, -39), which gives a
  // ragged, furry edge. All three legs end at y = 26. The rear one swells to 7 at its third point;
  // a limb here has one width for each point, so a point added to a leg needs a width too.
  return fused(
    k`5.5 13, -10 20.5, -22 20.5, -32 16.5, -36.5 12, -39.6 11, -38.8 5, -42.6 2, -40.8 -4, -43 -8, -39 -12,
      -38.6 -18, -33 -20, -29 -25, -18 -27, -6 -25.5, 6 -24.6, 22 -24.5, 29 -20.4, 31.5 -13 c, 39 -18.5,
      46 -15.6, 50 -9, 49.6 -1, 46 4.5 c, 39 5, 32.5 1.5 c, 30 5, 25.5 8, 15 11.5`,
    hind.outline,
    fore.outline,
    stroke(4, k`42 -10, 46 -12.5, 50 -18, 54.4 -22.6, 58.6 -25.4, 63 -26.5`),
    limb(k`30 -1, 35.6 13, 36 26`, [4.4, 4.2, 4]),
    limb(k`20.5 5, 21.6 17, 18 26`, [4.4, 4.2, 4]),
    limb(k`11.5 7, 10.5 17, 7.5 21.5, 6 26`, [4.4, 4.6, 7, 4]),
  ).holed(
    belt(25.5, -16, 0, 2.4, 5.6, -1),
    belt(-10, -19, 15, 2.75, 6.4, -1.5),
    belt(-27, -15, 10, 2.3, 5.6, -1.5),
    dot(42, -8, 3.2, 4.6, 15),
    fore.cell([0.3, 0.1], [0.42, -0.6], [0.66, -0.45], [0.7, 0.1], [0.5, 0.5]),
  )
}

/** It stands on the line y = 0. Its pupil comes apart. */
export const babyBee = (): Piece =>
  fused(
    k`-34 -21 c, -30 -27, -24 -31.5, -12 -36, 1.8 -45.2 c, 6 -48.4, 11 -49.3, 19 -48, 27 -41.6, 31 -31,
      29.4 -21, 22 -13, 11 -10.2, 0.5 -10.4, -12.5 -9.6, -25 -13`,
    wing([-16, -33], [-31, -56], 7).outline,
    wing([-7, -37], [-7.5, -64], 8).outline,
    limb(k`7 -45, 7.6 -54, 10.6 -60.4, 14.5 -65.5`, [4, 4, 4, 6.6]),
    limb(k`15 -45, 20 -52.6, 25.4 -57, 31 -60`, [4, 4, 4, 6.6]),
    stroke(5, k`6 -14, 6.8 -4.5, 6.5 0`, 'butt'),
    stroke(5, k`-4.5 -13, -5.5 -4, -6 0`, 'butt'),
  ).holed(
    dot(13.5, -31, 6.4),
    stripe(k`12.5 -19.8, 17 -17, 21.5 -19.8`, 2.8),
    belt(-12.5, -29.5, -15.5, 2.4, 4.4, -1),
    belt(-21.5, -25.8, -17.5, 1.6, 4.4, -1),
  )

/**
 * The pupil is a second piece lying in the eye hole. Its centre is about 2.2 from the eye's and
 * its radius is 3.3, so it reaches 5.5 of the 7.2 and stays free all round. Move the eye and the
 * pupil together, or the two will touch.
 */
export const roundBee = (): Piece[] => [
  fused(
    k`-41 6 c, -38 -8, -31 -18.6, -20 -26, -6 -31.6, 9 -33, 19 -31.4, 29 -18, 35 -6, 36 6, 32 19, 24.6 26.6,
      16 29.5, 3 34, -10 33, -23 27, -33 17`,
    wing([-12, -27], [-34, -60], 9).outline,
    wing([-2, -29], [-3, -67], 10).outline,
    feeler(k`12 -29, 14.6 -39.6, 18.6 -47, 24 -53.5`),
    feeler(k`20 -25, 25.6 -33.6, 31 -38.6, 37 -42`),
    limb(k`10 28, 13 36, 17 38.5`, 5.2),
    limb(k`-3 30, -3 38.5, 1 41`, 5.2),
  ).holed(
    belt(-11.5, -20.5, 25, 2.75, 7, 0.5),
    belt(-25.5, -11, 14.5, 2.8, 6.5),
    dot(16, -6, 7.2),
    stripe(k`20 12.6, 24.2 15, 28.5 12.6`, 3),
  ),
  disc(3.3, 18).at(18, -5).detail(),
]

/** It leaves a dashed trail. */
export const flyingBee = (): Piece[] => [
  fused(
    k`-47 18 c, -43 8, -34 -1.4, -22 -7.5, -8 -14, 4 -25.5 c, 10 -29, 18.5 -28.6, 30.5 -22, 38.4 -12, 39.4 -1,
      33.6 8.4, 24.6 12.6, 14 12.4, 6 9 c, 0 13.5, -8.5 18.5, -20 22.6, -31 24, -41 22`,
    wing([-15, -7], [-37, -41], 8.5).outline,
    wing([-5, -10], [-8, -50], 9.5).outline,
    feeler(k`12 -25, 14.6 -34, 18.6 -41, 23.5 -46.5`),
    feeler(k`22 -23, 27.4 -32, 33 -36.6, 39.5 -39.5`),
    limb(k`-3 12, -2.5 21, 1 24.5`, 4.8),
    limb(k`-14 16, -14.5 25, -11.5 28.5`, 4.8),
  ).holed(
    belt(-16, -4, 16, 2.75, 6, -1.5),
    belt(-28.5, 3.5, 16.5, 1.9, 5.4, -1.5),
    dot(22, -9, 6.6),
    stripe(k`20.5 3, 25.5 5.8, 30.5 3`, 2.5),
  ),
  disc(3, 18).at(23.6, -8).detail(),
  stroke(3.4, k`-55 26, -59 28.6, -63.5 29.8`),
  stroke(3.4, k`-71.5 30.2, -76 29.6, -80.5 27.6`),
  stroke(3.4, k`-87 23.4, -90.5 19.8, -93 15.4`),
]

/** A small one that flies round other things. */
export const smallBee = (): Piece =>
  fused(
    k`-18 2.5 c, -15 -4.6, -10 -8.5, 0 -10.6, 6.5 -8.8 c, 10 -10.4, 14.5 -9.5, 18.4 -5, 18 1, 14 6, 8.5 6.8 c,
      2 9.6, -7 9.4, -15.5 5.8`,
    wing([-5, -6], [-17, -20], 5).outline,
    wing([1.5, -7], [0, -26.5], 6).outline,
    stroke(3, k`13 -7, 17 -14.5, 21.5 -16.5`),
  ).holed(belt(-3.2, -4.2, 5, 1.4, 3.2), belt(-10.8, -2.8, 3.6, 1.2, 3), dot(12, -3.6, 2.2))
