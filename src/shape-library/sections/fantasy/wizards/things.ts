// What a wizard wears and carries, and himself.
import { dot, fused, half, k, layered, oval, slot, spot, star, stroke, taper } from '../../../drawing'
import { head } from '../../../kits/athletes'
import { sparkle } from '../../../kits/festive'
import { crescentMoon } from '../../../kits/moons'

/**
 * y grows downward, so the tip lies near -109. The cone's straight foot at y = -14 is inside the
 * brim, whose upper edge reaches -25 in the middle; this overlap leaves no gap where they meet.
 */
export const hat = () =>
  layered([
    k`-62 -12 c, -34 -22, 0 -25, 34 -22, 62 -12 c, 34 -2, 0 1, -34 -2`,
    k`-38 -14 c, -31 -44, -20 -76, -2 -100, 16 -109, 34 -102, 48 -82 c, 34 -89, 22 -84, 24 -62, 32 -38,
      38 -14 c`.holed(star(5, 10, 4.4).at(3, -42), crescentMoon(2, -74, 9.4, { towards: 20, open: 66 })),
  ])

/**
 * Drawn lying along the x axis, holes included, and tilted by 38 degrees last, so the slots turn
 * with the bristles. The handle runs on to x = 10 while the bristles start at 2, which lets them
 * fuse.
 */
export const broom = () =>
  fused(
    stroke(taper(6, 7), k`-84 0, 10 0`),
    dot(-84, 0, 5),
    k`2 -8 c, 14 -9, 26 -21, 42 -25, 62 -22, 82 -22 c, 72 -11 c, 92 0 c, 72 11 c, 82 22 c, 62 22, 42 25,
      26 21, 14 9, 2 8 c`,
  )
    .holed(slot(k`19 -5, 19 5`, 3), slot(k`29 -8, 46 -12, 64 -11`, 3), slot(k`29 8, 46 12, 64 11`, 3))
    .at(22, -30, 38)

/**
 * The prongs start at y = -80 and the shaft ends at -84, so the three strokes fuse. The stone and
 * sparkles are only listed, not layered: they must be placed clear of the fork by hand.
 */
export const staff = () => [
  fused(
    stroke(taper(9, 10), k`0 -5, -2 -30, 2 -56, 0 -84`),
    stroke(taper(7, 3.4), k`0 -80, -14 -90, -18 -106, -11 -120`, 'round', 'point'),
    stroke(taper(7, 3.4), k`0 -80, 14 -90, 18 -106, 11 -120`, 'round', 'point'),
  ),
  k`0 -140 c, 9 -126 c, 9 -106 c, 0 -94 c, -9 -106 c, -9 -126 c`.holed(slot(k`-2 -126, -2 -106`, 3)),
  sparkle(-28, -132, 9),
  sparkle(28, -124, 8),
]

/**
 * One silhouette, so inner detail can come only from the holes cut after fusing. The hand, a dot
 * of radius 6 at x = 37, bridges the sleeve that ends at 33 and the staff at 40; without it they
 * would come apart.
 */
export const wizard = () =>
  fused(
    k`-14 -118 c, -14 -131, -20 -143, -36 -150 c, -14 -155, 5 -145, 17 -121 c`,
    stroke(5, k`-19 -115, 3 -118, 24 -122`),
    head(0, 0).at(3, -108, 0, 1.3),
    k`-2 -102 c, 13 -100 c, 21 -92, 26 -80, 25 -66 c, 14 -72, 2 -84`,
    k`-4 -102, -13 -92, -16 -74, -20 -44, -31 0 c, 25 0 c, 17 -30, 10 -56, 7 -84, 4 -98`,
    k`-8 -84 c, 4 -70, 18 -58, 33 -56 c, 30 -35 c, 12 -40, -6 -56`,
    dot(37, -50, 6),
    stroke(taper(5.4, 6), k`40 0, 40 -124`, 'butt', 'round'),
    k`40 -144 c, 49 -130 c, 40 -116 c, 31 -130 c`,
  ).holed(slot(k`-15 -48, -4 -46, 5 -48`, 3), star(5, 8, 3.4).at(-5, -29), slot(k`8 -30, 13 -10`, 3))

export const mirror = () => {
  // The glass reaches from y = -95 to -29. The small hole at -106 fits in the crest above it, and
  // the sparkles stand free in the opening.
  const glass = oval(24, 33, 28).at(0, -62)
  return [
    half`0 -120 c, 6 -110, 14 -106 c, 29 -90, 35 -64, 29 -38, 9 -20 c, 8 -13, 14 -8, 26 -6, 28 0 c, 0 0`.holed(
      glass,
      dot(0, -106, 2.6),
    ),
    sparkle(-6, -70, 13),
    sparkle(9, -46, 8),
  ]
}

export const runeStone = () => {
  // 41 points make one and a quarter turns while the radius grows from 6 to 16: i = 20 gives
  // radius 11 at 225 degrees. The stone is about 27 wide to each side here, so the slot keeps off
  // its edge.
  const spiral = Array.from({ length: 41 }, (_, i) => spot(6 + i / 4, (i / 40) * 450, 0, -54))
  return layered([
    k`-48 0 c, -40 -8, -28 -13, -12 -10, 2 -8, 16 -14, 32 -11, 44 0 c`,
    k`-27 0 c, -33 -28 c, -27 -58, -27 -82 c, -14 -93 c, 0 -106 c, 17 -96 c, 20 -70, 28 -52 c, 27 -28,
      34 0 c`.holed(slot(spiral, 3.4)),
  ])
}

export const amulet = () => {
  // The star stays outside the layering, in the mouth of the moon. The diamond hole is centred on
  // x = -22, in the moon's thick side, so moving the moon means moving both.
  const moon = crescentMoon(-2, -30, 28, { shift: 0.42, open: 58 })
  return [
    layered([
      fused(
        stroke(4, k`-36 -112, -22 -84, 0 -70`),
        stroke(4, k`36 -112, 22 -84, 0 -70`),
        k`0 -79 c, 8 -71 c, 0 -63 c, -8 -71 c`,
        stroke(5, k`0 -68, 0 -58`, 'butt'),
      ),
      moon.holed(k`-22 -38 c, -17.6 -30 c, -22 -22 c, -26.4 -30 c`),
    ]),
    star(5, 10, 4.4).at(14, -30),
  ]
}
