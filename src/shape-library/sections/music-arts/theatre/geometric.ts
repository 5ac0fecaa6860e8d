// The theatre in straight edges.
import {
  behind,
  both,
  box,
  half,
  k,
  octagon,
  type Piece,
  paned,
  placed,
  row,
  star,
  strip,
} from '../../../drawing'

/**
 * Both masks share this outline, and so does the cut that the front mask makes in the rear one.
 */
const face = half`0 -46, 15 -46, 30 -41, 35 -26, 34 -9, 28 8, 16 22, 0 29`.straight()

/**
 * The front mask's placement, (25, -10) turned by 12, is written twice. The two must agree, or the
 * gap in the rear mask would no longer follow the front one.
 */
export const facetedMasks = (): Piece[] => [
  ...behind(
    paned(
      face,
      both(k`7 -16, 13 -23, 21 -24, 27 -18, 20 -17, 13 -13`),
      k`-16 13, -13 4, -5 -1, 5 -1, 13 4, 16 13, 9 9, 3 7, -3 7, -9 9`,
    ).at(-25, 18, -12),
    [face.at(25, -10, 12)],
    { gap: 3 },
  ).map((piece) => piece.straight()),
  paned(
    face,
    both(k`7 -17, 12 -25, 20 -27, 27 -22, 28 -15, 21 -20, 14 -19`),
    k`-20 -4, -10 0, 0 1, 10 0, 20 -4, 16 8, 8 15, 0 17, -8 15, -16 8`,
  ).at(25, -10, 12),
]

export const tickets = (): Piece[] => {
  // The right end runs from top to bottom, and turned by 180 degrees it becomes the left end from
  // bottom to top. The two joined therefore go once round the ticket.
  const right = k`35 -17, 35 -7, 31 -5, 29 0, 31 5, 35 7, 35 17`
  const ticket = paned(
    k`${right}, ${right.turned(180)}`,
    star(5, 9, 3.8).at(-8, 0),
    placed(box(-1.5, -1.5, 1.5, 1.5), k`18 -10.5, 18 -3.5, 18 3.5, 18 10.5`),
  )
  return [ticket.at(-6, -80, -12), ticket.at(6, -30, 8)]
}

/** Swags hang over curtains that are tied back. */
export const stage = (): Piece[] => {
  // A swag is 28 wide and they hang 30 apart, which leaves 2 between them. Their top at -107.6
  // stays 3.4 below the pelmet.
  const swag = k`-14 0, 14 0, 13 7, 8 13, 0 15, -8 13, -13 7`.straight()
  return [
    box(-62, -120, 62, -111).straight(),
    ...[-45, -15, 15, 45].map((x) => swag.at(x, -107.6)),
    ...both(
      k`59 -90, 59 -51, 45 -51, 32 -56, 21 -65, 12 -77, 7 -90`
        .straight()
        .holed(strip(3, k`40 -84, 44 -60`), strip(3, k`25 -84, 32 -67`)),
    ),
    ...both(k`59 -47, 59 -15, 38 -15, 42 -30, 45 -47`.straight()),
    paned(k`-66 -11, 66 -11, 58 2, -58 2`, row(5, 22, box(-47, -7, -41, -2))),
  ]
}

/**
 * Star, knob and lower panel are openings in the door, so they have to stay inside its 60 by 110
 * outline.
 */
export const starDoor = (): Piece =>
  paned(box(-30, -110, 30, 0), star(5, 16, 6.6).at(0, -76), octagon(3).at(20, -50), box(-20, -38, 20, -10))

/**
 * Lamp and beam are drawn level and share one placement, so the beam stays on the lamp's axis;
 * change both together. It starts at x 28.6, 2.6 past the lamp's front. The stand is not turned
 * and is centred on the same x, -24.
 */
export const facetedSpotlight = (): Piece[] => [
  paned(k`-30 -10, 18 -12, 18 -15, 26 -15, 26 15, 18 15, 18 12, -30 10`, octagon(3)).at(-24, -92, 28),
  paned(k`28.6 -12, 86 -30, 86 30, 28.6 12`, box(46, -1.6, 76, 1.6)).at(-24, -92, 28),
  paned(k`-26.2 -78, -21.8 -78, -21.8 -4, -8 -4, -8 0, -40 0, -40 -4, -26.2 -4`),
]
