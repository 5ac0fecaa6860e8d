// Toys under the tree. They look to the right.
import { box, disc, dot, fringe, fused, k, limb, type Piece, slot, stroke } from '../../../drawing'
import { HEAD, headAt } from '../../../kits/animals/horse-rig'
import { tiedBow } from '../../../kits/ribbons'

/** A tall hat, a large jaw with a beard, and a plinth. */
export const nutcracker = (): Piece =>
  k`0 -142 c, 7 -136, 5 -129 c, 17 -128 c, 16 -104 c, 26 -103 c, 26 -98.6 c, 17 -98 c, 18 -94, 25 -89 c, 24 -85 c,
    5 -83.6 c, 5 -80 c, 24 -79.6 c, 24 -71 c, 18 -64, 14 -60 c, 19 -56, 20 -48 c, 20 -42 c, 22 -33 c,
    13 -32 c, 13 -9 c, 22 -7, 25 -1 c, 30 -1 c, 30 6 c, -24 6 c, -24 -1 c, -14 -1 c, -14 -32 c, -19 -33 c, -18 -44,
    -22 -54, -22 -62, -14 -69 c, -20 -76, -21 -88, -15 -99 c, -17 -128 c, -5 -129 c, -7 -136`.holed(
    box(-11, -114, 11, -109),
    box(-12, -47, 14, -42.4),
    dot(11, -92, 2.4),
    box(-2, -28, 1.6, -4),
    slot(k`-12 -60, -4 -56, 4 -60`, 3),
  )

/**
 * One closed outline runs from under the head along chest, belly, rump and back, then up the mane
 * to the top of the head. The mane has to end at 20 -92, the point where the head is placed.
 */
export const rockingHorse = (): Piece => {
  const head = headAt(HEAD, 20, -92, 36, 1.3)
  // The feet end between y -8 and -4, inside the thick rocker stroke, so horse and rocker fuse
  // into one shape. Holes are cut after that, through the merged outline.
  return fused(
    k`${head.under}, 28 -66, 31 -56, 30 -44, 22 -37, 2 -35, -18 -36, -34 -40, -42 -48, -40 -57, -30 -61, -10 -58,
      2 -60, ${fringe(k`2 -60, 9 -70, 14 -82, 20 -92`, 4, 6, { lean: 0.4, belly: 0.6 })}, ${head.top}`,
    limb(k`26 -46, 38 -28, 48 -8`, [11, 7, 6]),
    limb(k`18 -42, 25 -24, 30 -4`, [11, 7, 6]),
    limb(k`-22 -42, -25 -24, -28 -4`, [11, 7, 6]),
    limb(k`-34 -46, -42 -28, -50 -8`, [12, 7, 6]),
    limb(k`-38 -55, -52 -54, -60 -40, -58 -28`, [7, 10, 10, 5]),
    stroke(7, k`-68 -14, -34 -2, 0 1, 34 -2, 68 -14`),
  ).holed(head.eye, dot(-28, -51, 3), dot(-16, -47, 2.8), dot(-28, -41.6, 2.6))
}

/**
 * The train stands on y 0, with the engine on the right and a wagon with two parcels on the left.
 */
export const toyTrain = (): Piece => {
  const wheels = [10, 28, 46, -40, -16]
  // Four panes leave a ribbon cross 4 wide and an edge of 3. From -48 to -30 the middle is -39, so
  // the panes span -45 to -41 and -37 to -33. A parcel has to be more than 10 wide and high, or
  // its panes vanish.
  const parcel = (x: number, y: number, toX: number, toY: number) => {
    const [midX, midY] = [(x + toX) / 2, (y + toY) / 2]
    return [
      box(x + 3, y + 3, midX - 2, midY - 2),
      box(midX + 2, y + 3, toX - 3, midY - 2),
      box(x + 3, midY + 2, midX - 2, toY - 3),
      box(midX + 2, midY + 2, toX - 3, toY - 3),
    ]
  }
  // The coupling from x -8 to 4 overlaps the wagon floor, which ends at -6, and the engine floor,
  // which starts at 2. Without it the train would be two shapes.
  return fused(
    box(2, -17, 60, -10),
    k`16 -16 c, 16 -36 c, 52 -36, 56 -30, 56 -22, 52 -16 c`,
    box(2, -52, 20, -16),
    box(-1, -57, 23, -51),
    k`40 -35 c, 41 -48 c, 37 -56 c, 51 -56 c, 47 -48 c, 48 -35 c`,
    k`26 -35 c, 27 -41, 31 -43, 35 -41, 36 -35 c`,
    k`58 -17 c, 69 -2 c, 58 -2 c`,
    wheels.map((x) => disc(7.4, 18).at(x, -7.4)),
    box(-50, -17, -6, -10),
    box(-48, -42, -30, -15),
    box(-25.5, -33, -8, -15),
    stroke(3.6, k`-8 -13, 4 -13`, 'butt'),
    tiedBow(false).whole().at(-39, -43, 0, 0.42),
  ).holed(
    box(6, -47, 16, -38),
    wheels.map((x) => dot(x, -7.4, 2.4)),
    parcel(-48, -42, -30, -16),
    parcel(-25.5, -33, -8, -16),
  )
}
