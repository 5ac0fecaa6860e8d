// Camping in straight edges.
import { both, box, joined, k, type Piece, pane, paned, single, strip } from '../../../drawing'
import { facetedDisc } from '../../../kits/motifs'

/**
 * Outline and door are symmetric about x = 0 and are written out in full, with the ground line at
 * y 0. The inner shapes stop at y -5, which leaves a strip of solid colour above the ground.
 */
export const facetedTent = (): Piece => {
  // Only the right stripe is spelled out; the left one is its mirror image, so an edit here
  // changes both.
  const stripe = k`9.6 -49, 14.6 -49, 44 -5, 35 -5`
  return paned(
    k`-3 -77, 3 -77, 3 -70, 54 0, -54 0, -3 -70`,
    k`0 -46, 15 -5, 0 -14, -15 -5`,
    stripe,
    stripe.mirrored(),
  )
}

/** The right side of each peak lies in the shade. */
export const facetedPeaks = (): Piece => {
  // The first two points of each shade repeat corners of the outline below, such as -34 -48 and
  // -18 -22, and the third lies straight under the summit at y -4. Move a peak in both places.
  const shades = [k`-34 -48, -18 -22, -34 -4`, k`2 -76, 23 -38, 2 -4`, k`36 -56, 62 0, 36 -4`]
  return paned(
    k`-62 0, -34 -48, -18 -22, 2 -76, 23 -38, 36 -56, 62 0`,
    shades.map((shade) => pane(shade.nodes, 3.3)!),
  )
}

/** Folded along its middle. */
export const facetedFir = (): Piece[] => {
  // Starting at x 1.5 leaves a fold 3 wide between this half and its mirror image. The trunk
  // begins at y -10.6, 3.4 below the branches.
  const right = k`1.5 -106, 22 -76, 12 -76, 33 -46, 20 -46, 44 -14, 1.5 -14`.straight()
  return [...both(right), box(-6, -10.6, 6, 4).straight()]
}

export const facetedCampfire = (): Piece => {
  const flames = k`-18 -10, -25 -22, -22 -42, -14 -32, -8 -50, 0 -64, 7 -46, 12 -36, 20 -46, 25 -24, 18 -10`
  // The logs cross at x = 0, y about -10.2, right on the base line of the flames, so all three
  // overlap and can be joined into a single outline.
  const logs = [strip(9, k`-36 -2, 34 -18`), strip(9, k`-34 -18, 36 -2`)]
  return paned(single(joined(flames, ...logs)), k`0 -44, 8 -28, 6 -20, -6 -20, -8 -28`)
}

/**
 * The flame is a separate piece because it stands in the lantern's window: it runs from y -51 to
 * -27 inside an opening from -56 to -22.
 */
export const facetedLantern = (): Piece[] => [
  paned(
    k`-8 -94, 8 -94, 14 -86, 14 -70, 18 -62, 22 -52, 22 -28, 18 -18, 26 -14, 26 0, -26 0, -26 -14, -18 -18,
      -22 -28, -22 -52, -18 -62, -14 -70, -14 -86`,
    k`-9 -56, 9 -56, 16 -48, 16 -30, 9 -22, -9 -22, -16 -30, -16 -48`,
    k`-5 -88.6, 5 -88.6, 8.6 -84, 8.6 -74, -8.6 -74, -8.6 -84`,
    box(-20, -9, 20, -6),
  ),
  paned(k`0 -51, 6 -38, 0 -27, -6 -38`),
]

/**
 * The needle's halves end at y -1.6 and 1.6, a gap of 3.2, and need the same turn of 28 to stay in
 * line.
 */
export const facetedCompass = (): Piece[] => [
  paned(facetedDisc(48, 8), facetedDisc(39, 8)),
  paned(k`0 -33.6, 9 -1.6, -9 -1.6`).turned(28),
  paned(k`0 33.6, 9 1.6, -9 1.6`, k`0 24.6, 4 5.6, -4 5.6`).turned(28),
]

/**
 * Drawn upright, then tilted as a whole, so the cuts keep their place in blade and handle.
 */
export const beardedAxe = (): Piece =>
  paned(
    k`-6 0, -6 -76, -16 -78, -16 -92, -5 -94, -4 -104, 4 -104, 5 -95, 20 -97, 32 -105, 34 -88, 30 -67, 20 -78,
      6 -78, 6 0`,
    k`17.6 -91, 25.6 -93, 25.6 -81.6, 17.6 -83.6`,
    box(-2.4, -18, 2.4, -9),
  ).turned(32, 0, -50)
