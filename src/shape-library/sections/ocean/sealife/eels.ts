// Eels: swimming, in a rock and in the sand.
import { crease, fused, k, layered, limb, type Piece, placed, taper } from '../../../drawing'
import { placeOn } from '../../../drawing/words/ways'
import { wandering } from '../../../kits/limb-ways'
import { animalPen } from '../../../kits/pens'

/**
 * Draws eels in three ways: the swimming one as a single hand-set outline, the moray as fused
 * parts layered with a rock, and the garden eels as limbs that grow out of one strip of sand. The
 * garden eels' ways come from gardenEel and are used twice, for the bodies and for placing the
 * eyes.
 */
const { slot, dot } = animalPen

export const eel = (): Piece =>
  k`71 -43, 70 -39, 58 -35, 46 -31, 37 -24, 28 -12, 16 -4, 3 -3, -10 -10, -20 -22, -30 -28, -40 -24, -50 -12, -62 -2,
    -74 -1, -80 -8, -76 -18, -64 -32, -50 -46, -34 -54, -18 -49, -6 -36, 4 -26, 11 -27, 19 -40, 29 -55 c, 34 -53 c, 46 -59,
    60 -56`.holed(
    dot(55, -49, 1.9),
    slot(k`64 -42.6, 52 -41`, 3.1),
    slot(k`29 -45, 22 -33, 12 -20, 3 -19, -8 -28, -18 -39, -31 -45, -44 -39, -56 -27`, 3.1),
  )

/** It looks out of its hole with open jaws. */
export function moray(): Piece[] {
  // The two teeth start at -48, a little above the jaw's edge at about -46, so they overlap the
  // head and fuse with it.
  const eel = fused(
    k`-44 10 c, -46 -24, -34 -52, -8 -68, 18 -74, 40 -72, 60 -63, 74 -56 c, 75 -50, 70 -46 c, 54 -46, 36 -44 c, 50 -36, 66 -28 c, 64 -20, 48 -17,
      26 -20, 8 -16, 0 -2, 2 14 c`,
    k`66 -48 c, 60 -37 c, 55 -48 c`,
    k`52 -48 c, 47 -39 c, 42 -48 c`,
  ).holed(
    dot(38, -60, 3.6),
    crease(k`-34 -12, -30 -36, -12 -53, 10 -60`, 4.6),
    placed(dot(0, 0, 2.8), k`-14 -26, -2 -38, 12 -32, -16 -8`),
  )
  const rock = k`-76 34 c, -74 8, -58 -4, -46 2, -30 -8, -10 0, 6 -8, 24 2, 40 2, 52 18, 56 34 c`.holed(
    crease(k`-50 18, -36 14, -22 18`, 4.4),
    crease(k`4 20, 18 16, 32 20`, 4.4),
  )
  return layered([rock, eel], { gap: 3.8 })
}

/** It sways, and its head is bowed over. */
const gardenEel = (x: number, steps: number, lean: number) =>
  wandering({ x, y: -8 }, lean - 90, steps, 6, (i) => {
    // The last four steps turn by 32 each, 128 degrees in all, which bows the head. Before them
    // the sway turns one way and then back: with 10 steps, three of 3.2 and three of -3.2 cancel
    // out.
    if (i >= steps - 4) return 32
    return i < (steps - 4) / 2 ? 3.2 : -3.2
  })

export function gardenEels(): Piece {
  const eels = [gardenEel(-45, 10, 4), gardenEel(-15, 14, 2), gardenEel(15, 12, 5), gardenEel(45, 9, 4)]
  // All eels join one outline, so they must be listed from left to right. Each after the first is
  // preceded by a node on the sand 15 to its left, which is midway because they stand 30 apart.
  const runs = eels.flatMap((way, i) => [
    ...(i > 0 ? k`${way[0].x - 15} -8`.nodes : []),
    ...limb(way, taper(7.8, 7.2)),
  ])
  return k`-60 0 c, -62.5 -4, -60 -7.6, -54 -8, ${runs}, 56 -8, 62 -7.6, 64.5 -4, 62 0 c`.holed(
    eels.map((way) => {
      // The eye sits 89 percent along the way, within the bowed part, and so follows any change of
      // steps or lean.
      const { x, y } = placeOn(way, 0.89).point
      return dot(x, y - 0.4, 1.35)
    }),
  )
}
