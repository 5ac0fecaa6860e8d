// Where fairies live. Houses stand on the line y = 0.
import { box, dot, fused, k, layered, type Piece, slot, stroke } from '../../../drawing'

/** A door or its opening: upright sides and a round arch. */
const door = (x: number, y: number, width: number, height: number): Piece =>
  k`-0.5 0 c, -0.5 -0.62, -0.3 -0.9, 0 -1, 0.3 -0.9, 0.5 -0.62, 0.5 0 c`.scaled(width, height).at(x, y)

/**
 * The cap's lower edge bows down to about y = -49, while the stem starts at -54, so the two
 * overlap by a few units and layered has no bare strip between them. The door stands at y = -4,
 * not on the ground: it fills x -14 to 2 and y -32 to -4, which keeps a sill of 4 under the hole
 * and the stem's outline whole.
 */
export const toadstoolHouse = (): Piece[] =>
  layered([
    k`-52 -54 c, -50 -70, -36 -88, -16 -97, 0 -98, 16 -97, 36 -88, 50 -70, 52 -54 c, 28 -49, -28 -49`.holed(
      dot(-28, -72, 5.4, 5, -30),
      dot(-4, -84, 5.6, 4.6),
      dot(4, -64, 4.6, 4),
      dot(24, -78, 4.6, 4, 30),
      dot(34, -62, 4, 3.4, 30),
    ),
    k`-22 -54 c, 22 -54 c, 23 -36, 29 -14, 29 0 c, -29 0 c, -29 -14, -23 -36`.holed(
      door(-6, -4, 16, 28),
      dot(13, -28, 4.8),
    ),
  ])

/** Its roof leans, as if it were a hat. */
export const stumpHouse = (): Piece[] => {
  // The chimney's box ends at y = -68, where the slope is already further right than the box, so
  // its foot is inside the roof and both fuse into one outline.
  const roof = fused(
    k`-2 -112 c, 6 -96, 20 -76, 36 -58 c, 18 -53, -18 -53, -36 -58 c, -24 -74, -10 -94`,
    box(13, -96, 22, -68),
  )
  // The stump's foot rises to y = -4 between its roots, so the door is set at -9 to keep wood
  // beneath it.
  return layered([
    roof,
    k`-26 -54 c, 26 -54 c, 25 -34, 28 -16, 36 -6, 46 0 c, 17 0 c, 10 -4, -4 -4, -11 0 c, -44 0 c, -34 -6, -28 -16,
      -25 -34`.holed(
      door(2, -9, 15, 27),
      dot(-14, -36, 4.2),
      dot(17, -37, 4.2),
      slot(k`-19 -25, -21 -12`, 2.6),
    ),
  ])
}

/**
 * The opening measures 26 by 40 from y = -6, and the door set into it 20.6 by 34.4 from y = -8.6.
 * That leaves 2.7 at each side, 3 above and 2.6 below, so a change to one needs the same change to
 * the other.
 */
export const rootDoor = (): Piece[] => [
  ...layered([
    fused(
      k`33 -16 c, 35 -24, 44 -28, 53 -24, 55 -16 c, 48 -14, 40 -14`,
      k`40 -17 c, 48 -17 c, 49 0 c, 39 0 c`,
    ),
    k`-22 -100 c, 22 -100 c, 20 -70, 22 -40, 30 -16, 42 -6, 60 0 c, 22 0 c, 12 -2, -12 -2, -22 0 c, -60 0 c, -42 -6,
      -30 -16, -22 -40, -20 -70`.holed(
      door(0, -6, 26, 40),
      dot(-2, -62, 5.4, 6.4),
      slot(k`-12 -92, -11 -74`, 2.8),
      slot(k`11 -84, 11.6 -62`, 2.8),
    ),
  ]),
  door(0, -8.6, 20.6, 34.4).holed(dot(5.4, -22, 1.8)),
]

/** A lamp on a leafy twig, its flame behind the pane. */
export const lantern = (): Piece[] => {
  // Drawn with its root at the origin and its tip at x = 27, so that at() can put the root on the
  // twig and turn the leaf about it.
  const leaf = k`0 0 c, 8 -6, 18 -6, 27 0 c, 18 5, 8 5`
  return [
    fused(
      stroke((t) => 5.6 - 2 * t, k`-58 -112, -30 -118, 6 -117, 44 -126`),
      leaf.at(-36, -116, -42),
      leaf.at(22, -119, -60, 0.9),
      leaf.at(-26, -116, 48, 0.8),
      box(-1.6, -117, 1.6, -94),
      k`0 -98 c, 8 -96, 16 -90, 20 -82 c, 16 -80 c, 19 -66, 19 -54, 14 -40 c, 17 -38 c, 17 -32 c, -17 -32 c, -17 -38 c,
        -14 -40 c, -19 -54, -19 -66, -16 -80 c, -20 -82 c, -16 -90, -8 -96`,
    ).holed(k`-11 -77 c, 11 -77 c, 13 -64, 13 -55, 10 -44 c, -10 -44 c, -13 -55, -13 -64`),
    k`0 -73 c, 3 -66, 5.6 -60, 4.6 -52, 0 -48.6, -4.6 -52, -5.6 -60, -3 -66`,
  ]
}
