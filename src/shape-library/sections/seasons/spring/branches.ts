// Plants in flower.
import {
  bent,
  blade,
  fringe,
  fused,
  half,
  k,
  type Piece,
  placed,
  slot,
  stacked,
  stroke,
  taper,
  twig,
} from '../../../drawing'
import { blossom as petals } from '../../../kits/blossoms'
import { clump } from '../../../kits/trees'
import { blossom, bud, fourStar, magnolia } from './heads'

export const hyacinth = (): Piece => {
  // The first and last points reappear as the corners on either side of the fringe in the spike, 3
  // -113.2 and 13.5 -63. Change them in both places, or the outline jumps at the ends of the
  // florets.
  const edge = k`3 -113.2, 11 -105, 14.5 -92, 15.5 -78, 13.5 -63`
  const spike = half`0 -116, 3 -113.2 c, ${fringe(edge, 6, 4.6, { style: 'soft' })}, 13.5 -63 c, 10 -58.4, 5.4 -56.2,
    2.6 -55.4 c, 2.6 0 c, 0 0`
  const strap = blade(44, 4.4, k`0.08 0.8, 0.4 1, 0.78 0.82, 0.95 0.35`, { rib: false })
  // Each row holds the foot's x, the lean and the bend. Lean and bend share a sign, so a leaf
  // curves further the way it already leans, and the rows pair up left and right. Bending comes
  // before placing, while the strap still stands upright on the origin.
  const leaves = [
    [-3, -38, -20],
    [-1.6, -13, -8],
    [1.6, 13, 8],
    [3, 38, 20],
  ].map(([x, lean, bend]) => bent(strap, bend).at(x, 0, lean, 1.05))
  const floret = petals(5, 0.44, k`0.8 -0.34, 1 0, 0.8 0.34`).scaled(4.6)
  // Dropping the holes of the fused shape first fills any space enclosed between leaves and stalk,
  // so the six florets are the holes that remain. They alternate down the spike and must stay
  // inside its edge: the one at x 9 reaches 9 + 4.6 = 13.6, where the edge is at about 15.
  return fused(spike, leaves).whole().holed(placed(floret, k`1 -103, -7 -93, 7 -89, -3 -80, 9 -75, -7 -68`))
}

/**
 * The scale acts on the stalk as well as the head: magnolia(6) at 1.4 stands on a stalk of 8.4,
 * and bud(3) at 0.95 on one of about 2.9.
 */
export const magnoliaBranch = (): Piece =>
  twig(
    k`-56 -6, -30 -22, -5 -40, 18 -60, 38 -80`,
    taper(7, 3.6),
    [
      { at: 0.17, side: 1, lean: 62, leaf: bud(3), scale: 0.95 },
      { at: 0.4, side: 1, lean: 50, leaf: magnolia(6), scale: 1.4 },
      { at: 0.55, side: -1, lean: 40, leaf: bud(3, 17, 4.4), scale: 0.95 },
      { at: 0.74, side: 1, lean: 62, leaf: magnolia(5), scale: 1.2 },
    ],
    { top: magnolia(2), topScale: 1.35 },
  )

export const forsythia = (): Piece => {
  const flower = fourStar()
  // Flowers alternate along the twig: from side -1, four places give -1, 1, -1, 1. The cast is
  // needed because negating a literal type yields plain number.
  const spray = (way: Piece, width: readonly [number, number], places: readonly number[], side: 1 | -1) =>
    twig(
      way,
      taper(...width),
      places.map((at, i) => ({
        at,
        side: i % 2 ? (-side as 1 | -1) : side,
        lean: 70,
        leaf: flower,
        scale: 1.4,
      })),
      { top: bud(1, 10, 3.4) },
    )
  // The sprays start at x -34 and -36, and with half widths of 2.6 and 2.4 they overlap at the
  // foot and fuse into one piece.
  return fused(
    spray(k`-34 0, -26 -30, -10 -58, 14 -74, 40 -78, 58 -70`, [5.2, 3.2], [0.24, 0.5, 0.66, 0.82], -1),
    spray(k`-36 0, -44 -28, -42 -56, -32 -84`, [4.8, 3.2], [0.5], 1),
  )
}

export const nestInBlossom = (): Piece[] => {
  const flower = blossom(10.4, 4)
  const left = twig(
    k`-4 -8, -16 -34, -30 -58, -40 -76`,
    taper(5, 3.2),
    [{ at: 0.6, side: 1, lean: 70, leaf: flower }],
    { top: blossom(11, 4) },
  )
  const right = twig(
    k`-4 -8, 22 -21, 46 -34, 60 -54`,
    taper(5.4, 3.4),
    [
      { at: 0.6, side: -1, lean: 66, leaf: bud(2, 11, 3.6) },
      { at: 0.84, side: 1, lean: 70, leaf: flower },
    ],
    { top: blossom(11, 4) },
  )
  // All three paths share the point -4 -8, which makes the fork one piece. The twigs are fused
  // without their holes and both sets are cut afterwards, so no overlapping part can fill a
  // flower's centre.
  const branch = fused(
    stroke(taper(7, 5.4), k`-50 20, -28 6, -4 -8`, 'butt', 'round'),
    left.whole(),
    right.whole(),
  ).holed(left.holes, right.holes)
  const egg = k`0 -7.6, 3.6 -5.4, 5 -1.6, 4.2 3, 0 6.2, -4.2 3, -5 -1.6, -3.6 -5.4`
  const nest =
    k`-22.4 -46 c, 0 -47.4, 22.4 -46 c, 33 -51 c, 25 -41.4 c, 27 -34, 25.6 -24, 18 -16, 8 -12.4, 0 -12,
    -8 -12.4, -18 -16, -25.6 -24, -27 -34, -25 -42 c, -35 -48 c`.holed(
      [-14, -2, 10].map((x) => slot(k`${x - 3} -41, ${x + 3} -36.4`, 2.4)),
      [-9, 2, 13].map((x) => slot(k`${x - 2.8} -24.4, ${x + 2.8} -29.6`, 2.4)),
    )
  // The middle egg overlaps its neighbours, so it is listed after them, and the nest comes last to
  // lie across the side eggs, whose lower ends reach just below the rim.
  return stacked([
    branch,
    egg.at(-12.4, -53, -18, 1.3),
    egg.at(13, -53, 16, 1.3),
    egg.at(0.4, -57, 0, 1.4),
    nest,
  ])
}

/** Petals fall from it. */
export const blossomTree = (): Piece[] => {
  const trunk = k`-11 0 c, -6.6 -6, -5 -16, -5 -30 c, 5 -30 c, 5 -16, 6.6 -6, 11 0 c`
  const limbs = [
    stroke(taper(6, 4), k`-3 -24, -20 -42, -39 -58`),
    stroke(6.4, k`0 -26, 0 -48`),
    stroke(taper(6, 4), k`-1 -46, -10 -66, -17 -88`),
    stroke(taper(6, 4), k`1 -46, 10 -68, 18 -90`),
    stroke(taper(6, 4), k`3 -24, 22 -44, 41 -60`),
  ]
  // One record drives both the clump and the flower cut into it, so they move together. Radius 13
  // gives a clump of 15 and a flower reaching about 6, which leaves a solid rim. The centres lie
  // just beyond the tips of the four outer limbs.
  const crowns = [
    { x: -41, y: -62, radius: 13 },
    { x: -18, y: -92, radius: 14 },
    { x: 19, y: -94, radius: 14 },
    { x: 42, y: -64, radius: 13 },
  ]
  const flower = petals(5, 0.5, k`0.8 -0.36, 1 0, 0.8 0.36`)
  const petal = k`0 -3.6 c, 2.4 0, 1.6 2.8, 0 3.4, -1.6 2.8, -2.4 0`
  return [
    fused(
      trunk,
      limbs,
      crowns.map(({ x, y, radius }) => clump(x, y, radius + 2, radius + 2, 8)),
    ).holed(crowns.map(({ x, y, radius }) => flower.at(x, y, 0, 0.46 * radius))),
    petal.at(-30, -30, 30),
    petal.at(28, -24, -40),
    petal.at(-44, -14, 60),
    petal.at(40, -8, -10),
  ]
}
