// Mammals of the ice age. They face right and stand on the line y = 0.
import { dot, fringe, fused, k, limb, type Piece, slot } from '../../../drawing'
import { catForelegs, catHindLegs } from '../../../kits/animals/big-cats'

/**
 * Six points run down the front, across the foot and up the back, and the animals below pick them
 * by index. slice(1, 4) keeps the front ankle and the two foot corners, which leaves room for hair
 * to start behind the leg. slice(1) drops just the front top, where hair has already arrived.
 * Adding or removing a point here shifts both cuts.
 */
const post = k`7 -24, 6.4 -8, 8 0 c, -7 0 c, -6 -8, -7 -24`

/** Its back falls from a domed head; its tusks rise before it. */
export const mammoth = (): Piece =>
  fused(
    k`56 -58, 58 -40, 57 -24, 60 -14, 68 -10, 64 -3, 54 -3, 48 -10, 46 -24, 44 -34 c, ${fringe(
      k`44 -34,
      38 -24, 32 -16`,
      2,
      5,
      {
        lean: 0.2,
      },
    )}, 32 -16 c, ${post.at(23, 0).nodes.slice(1, 4)}, 14 -13 c, ${fringe(
      k`14 -13,
      -18 -13`,
      5,
      6,
      {
        lean: 0.1,
        belly: 0.5,
      },
    )}, -18 -13 c, ${post.at(-26, 0).nodes.slice(1)}, -40 -24, -44 -40, -38 -56, -24 -66, -6 -71, 10 -74,
      20 -76, 26 -86, 36 -93, 47 -90, 54 -80, 57 -70`,
    limb(k`50 -46, 62 -28, 78 -26, 86 -40, 82 -52`, [7, 7, 6.4, 5.4, 4]),
    limb(k`-36 -54, -49 -45, -52 -32`, 4.4),
  ).holed(dot(47, -66, 2.6), slot(k`31 -76, 25 -64, 32 -52`, 3.4))

/** Its jaws gape for two fangs as long as its face; heavy shoulders and a short tail. */
export const sabretooth = (): Piece =>
  fused(
    k`34 -86 c, 33 -98, 39 -102, 46 -94 c, 56 -94, 66 -90, 79 -88 c, 86 -84, 85 -75 c, 81 -71 c, 80 -46 c,
      77 -45 c, 71 -58, 70 -70 c, 65 -68 c, 63 -49 c, 60 -48 c, 55 -60, 54 -66 c, 50 -59 c, 56 -47, 68 -38 c,
      67 -30, 56 -29, 46 -35, 40 -34, ${catForelegs(32, 12, { tall: 1.15, wide: 1.3 }).nodes.slice(1)}, 2 -33, -12 -35,
      ${catHindLegs(-20, -42, { tall: 1.1, wide: 1.2 })}, -51 -46, -49 -58, -39 -65, -22 -67, -4 -68, 8 -76,
      20 -83`,
    limb(k`-44 -58, -56 -60, -62 -68`, 7.4),
  ).holed(dot(57, -82, 3, 2.4, -10))

/**
 * The outline runs from the muzzle back along the belly, up the rump and forward over the back to
 * the two horns. Both fringes have their end points written again as corners beside them, such as
 * 40 -22 and 30 -12, so a change to one must be made in the other too. The belly hair ends at -20
 * -10, and the hind post follows without its front top. The tail starts at -40 -44, within the
 * body, so that it fuses without a gap.
 */
export const woollyRhino = (): Piece =>
  fused(
    k`68 -27 c, 66 -19, 56 -16, 46 -18, 40 -22 c, ${fringe(k`40 -22, 30 -12`, 2, 5, { lean: 0.1 })}, 30 -12 c,
      ${post.at(21, 0).nodes.slice(1, 4)}, 12 -10 c, ${fringe(
        k`12 -10,
      -20 -10`,
        5,
        6,
        {
          lean: 0.1,
          belly: 0.5,
        },
      )}, -20 -10 c, ${post.at(-28, 0).nodes.slice(1)}, -42 -24, -47 -38, -40 -51, -24 -56, -8 -56, 6 -64,
      18 -68, 28 -62, 36 -55 c, 34 -66, 38 -72 c, 44 -66, 45 -54 c, 48 -50, 51 -48 c, 52 -56, 57 -63 c,
      60 -54, 58 -43 c, 61 -40 c, 68 -50, 72 -64, 72 -78 c, 82 -62, 80 -42, 70 -32 c`,
    limb(k`-40 -44, -50 -36, -51 -24`, 4.6),
  ).holed(dot(48, -39, 2.2))
