// Corners of leaves, vines and shells.
import { bent, blade, fused, grownTogether, k, stroke, swell, taper, twig } from '../../../drawing'
import { flourishPen } from '../../../kits/pens'
import { mitred, onwards, walk } from '../../../kits/scrolls'
import { acanthus, serrate, shell } from './acanthus'

const { slot } = flourishPen

export const acanthusCorner = () => {
  const stem = onwards(k`10 10, 30 8, 56 9, 78 13`, [120, 12], [210, 7, 3.6])
  // The lobes rise from 4 at share 0.1 to 15 at 0.31 and sink to 4 again at 0.52. These numbers
  // follow the range given to `acanthus`, so change them together.
  const height = (share: number) => 4 + 11 * Math.sin(Math.PI * Math.min(1, (share - 0.1) / 0.42))
  // A height of 0 keeps the lobes of the first side within the stroke, so only the other side
  // looks leafy.
  const arm = acanthus(stem, taper(10, 3.6), [0.1, 0.52], { lobes: [4, 4], height: [() => 0, height] })
  const leaf = blade(30, 9, serrate, { rib: [0.2, 0.6], slot })
  // The triangle fills the joint between the two arms. A turn of 135 points the upright leaf along
  // the diagonal into the frame.
  return grownTogether(fused(mitred(arm), k`-4 -4 c, 24 3 c, 3 24 c`), [leaf.at(14, 14, 135)])
}

/**
 * The corner is not symmetrical about its diagonal, so a quarter turn cannot make the right one
 * from the left one; it takes a mirrored copy. The result is a function, like the other corners.
 */
const whiplash = (mirrored: boolean) => () => {
  const bud = k`-3.4 0 c, -5.6 -7, -5.8 -14, 0 -24 c, 5.8 -14, 5.6 -7, 3.4 0 c`
  const leaf = blade(34, 6.4, k`0.1 0.6, 0.4 1, 0.75 0.6`, { rib: [0.16, 0.6], slot })
  const corner = grownTogether(
    fused(
      stroke(
        swell(3.6, 6, 3.6, 0.4),
        onwards(k`8 100, 7 70, 7 40, 9 20, 17 10, 36 7, 70 7, 98 8`, [250, 6.5, 3.6]),
      ),
      stroke(3.8, walk(8, 98, 90, 4, [-250, 6.5, 3.6])),
      stroke(
        swell(3.6, 6, 3.6, 0.4),
        onwards(k`86 8, 71 16, 58 27, 50 41, 48 55, 52 65, 60 69`, [-250, 6.5, 3.6]),
      ),
      stroke(3.6, k`12 12, 18 18, 25 25`),
      bud.at(24, 24, 135, 0.8),
    ),
    [bent(leaf, -24).at(8, 40, 150)],
  )
  return mirrored ? corner.mirrored() : corner
}

export const nouveauCornerLeft = whiplash(false)
export const nouveauCornerRight = whiplash(true)

export const vineCorner = () => {
  const leaf = blade(22, 7.5, k`0.1 0.6, 0.45 1, 0.8 0.55`, { rib: false, foot: 2 })
  // The vine starts at 16 16, on the diagonal, where its mirror image meets it; the petals cover
  // that joint. `as const` keeps each side as the literal 1 or -1 instead of a plain number.
  const vine = twig(
    k`16 16, 26 8, 50 7, 76 12, 100 8, 112 2`,
    taper(4.4, 3.8),
    (
      [
        [0.38, -1, 1],
        [0.5, 1, 0.95],
        [0.8, -1, 0.95],
        [0.84, 1, 0.9],
      ] as const
    ).map(([at, side, scale]) => ({ at, side, scale, leaf, lean: 62, bend: 15 })),
    { top: leaf, topScale: 0.95 },
  )
  const petal = k`-3 0 c, -6 -10, -4 -18, 0 -22 c, 4 -18, 6 -10, 3 0 c`
  // The outer petals stand 38 degrees to either side of the diagonal one at 135.
  return fused(
    mitred(vine, stroke(3.7, walk(64, 11, 80, 9, [-20, 14], [-320, 8.5, 4]))),
    petal.at(14, 14, 135),
    petal.at(14, 14, 97, 0.9),
    petal.at(14, 14, 173, 0.9),
  )
}

export const rococoCorner = () =>
  fused(
    shell(5, 34, 118).whole().at(12, 12, 135),
    mitred(stroke(swell(5.4, 5, 3.4, 0.2), walk(11, 10, -10, [-2, 50], 26, [24, 40], [-400, 13, 4.4]))),
  ).holed(shell(5, 34, 118).at(12, 12, 135).holes)
