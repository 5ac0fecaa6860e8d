// Plates with cut corners, frames of mitred members, plates with a line round them, and plates with notches.
import {
  band,
  disc,
  figure,
  grid,
  half,
  inset,
  k,
  ngon,
  octagon,
  type Piece,
  rect,
  rhomb,
  S,
  shape,
  solo,
  star,
  without,
} from '../../../drawing'
import { mitredFrame, shield } from '../../../kits/emblems'
import { jigsawPiece } from '../../../kits/plates'

const square = (size = S) => rect(size)
const hexagon = () => ngon(6)
/**
 * The first number is the size of the cut; any others pick corners by their index round the
 * outline, and with none given all corners are cut. On a rectangle 0 and 2 are opposite corners,
 * while 0 and 1 share a side, where both cuts must fit.
 */
export const CHAMFERED = [
  solo('angChamferSquare', 'Chamfered square', { regular: true }, () => square().chamfered(0.28)),
  solo('angChamferPlate', 'Chamfered plate', { wide: true }, () => rect(S, 0.58).chamfered(0.22)),
  shape('angChamferTriangle', 'Chamfered triangle', { fit: 'proportions' }, () => ngon(3).chamfered(0.3)),
  solo('angChamferHex', 'Chamfered hex', { regular: true }, () => hexagon().chamfered(0.24)),
  shape('angChamferDiamond', 'Chamfered diamond', { regular: true }, () => rhomb(S).chamfered(0.28)),
  solo('angCutCorner', 'Cut-corner square', { regular: true }, () => square().chamfered(0.6, 1)),
  solo('angCutOpposite', 'Two-cut square', { regular: true }, () => square().chamfered(0.55, 0, 2)),
  solo('angCutTab', 'Cut tab', { wide: true }, () => rect(S, 0.5).chamfered(0.4, 0, 1)),
]

/**
 * No joint width is passed here, so these frames take the default of `mitredFrame`, unlike the cut
 * stones, which pass their own.
 */
export const MITRED = [
  shape('angMitreSquare', 'Mitred square', { regular: true }, () => mitredFrame(square(), 0.3)),
  shape('angMitrePlate', 'Mitred plate', { wide: true }, () => mitredFrame(rect(S, 0.8), 0.24)),
  shape('angMitreHex', 'Mitred hex', { regular: true }, () => mitredFrame(hexagon(), 0.28)),
  shape('angMitreOctagon', 'Mitred octagon', { regular: true }, () => mitredFrame(octagon(), 0.28)),
  shape('angMitreTriangle', 'Mitred triangle', () => mitredFrame(ngon(3), 0.22)),
  shape('angMitreDiamond', 'Mitred diamond', { regular: true }, () => mitredFrame(rhomb(S), 0.26)),
]

/** A full piece with lines round it, each by its distance from the edge and its width. */
const lined = (outline: Piece, ...lines: readonly (readonly [distance: number, width: number])[]) => {
  // The lines are gaps, not pieces, and each end is the depth at which solid material starts
  // again. For the double keyline, [0.11, 0.07] and [0.27, 0.07] give 0.18 and 0.34.
  const ends = lines.map(([distance, width]) => distance + width)
  // Each band fills the space from the end of the previous gap to the start of the next. The
  // double keyline yields a band 0.11 wide at the edge, one of 0.27 - 0.18 = 0.09 starting at
  // 0.18, and the rest from 0.34 inwards. For the first line there is no previous end, so its
  // width counts from 0 and `band` uses its default start. Lines must run from the edge inwards
  // without overlap, or a width turns negative, and there must be at least one, since the last end
  // sets the inset.
  return [
    ...lines.map(([distance], i) => band(distance - (ends[i - 1] ?? 0), outline, ends[i - 1])),
    inset(outline, ends[ends.length - 1]),
  ]
}

/** Bands inside one another. */
const concentric = (outline: Piece, count: number, width: number, gap: number) =>
  Array.from({ length: count }, (_, i) => band(width, outline, i * (width + gap)))

/**
 * Concentric bands start at multiples of width plus gap: the squares at 0, 0.24 and 0.48, with the
 * innermost ending at 0.59. The bevel shield is built like a cut stone instead: a frame 0.24 wide
 * and a centre that starts at 0.3, which leaves 0.06 between them.
 */
export const KEYLINES = [
  shape('angKeylineSquare', 'Keyline square', { regular: true }, () => lined(square(), [0.15, 0.08])),
  shape('angKeylineHex', 'Keyline hex', { regular: true }, () => lined(hexagon(), [0.14, 0.08])),
  shape('angKeylineDiamond', 'Keyline diamond', { regular: true }, () => lined(rhomb(S), [0.13, 0.08])),
  shape('angKeylineStar', 'Keyline star', { regular: true }, () => lined(star(6), [0.1, 0.07])),
  shape('angKeylineShield', 'Keyline shield', () => lined(shield(), [0.14, 0.08])),
  shape('angKeylinePlate', 'Keyline plate', { wide: true }, () =>
    lined(rect(S, 0.8).chamfered(0.24), [0.13, 0.08]),
  ),
  shape('angConcentricSquares', 'Concentric squares', { regular: true }, () =>
    concentric(square(), 3, 0.11, 0.13),
  ),
  shape('angConcentricHex', 'Concentric hex', { regular: true }, () => concentric(hexagon(), 3, 0.1, 0.12)),
  shape('angConcentricTri', 'Concentric triangles', () => concentric(ngon(3), 2, 0.11, 0.16)),
  shape('angConcentricDiamond', 'Concentric diamonds', { regular: true }, () =>
    concentric(rhomb(S), 3, 0.1, 0.12),
  ),
  shape('angBevelShield', 'Bevel shield', () => [...mitredFrame(shield(), 0.24), inset(shield(), 0.3)]),
  shape('angDoubleKeyline', 'Double keyline', { regular: true }, () =>
    lined(square().chamfered(0.26), [0.11, 0.07], [0.27, 0.07]),
  ),
]

/** It is made of two boards, joined by a dovetail. */
const dovetail = () => {
  // The tail widens from a half-height of 0.2 at its root to 0.38 at its end, which is what locks
  // the boards together.
  const tail = k`-0.12 -0.2, 0.24 -0.38, 0.24 0.38, -0.12 0.2`
  // The tail's four points are spliced into the board's edge and run from top to bottom, as that
  // edge does. In the reverse order the outline would cross itself.
  const left = k`${-S} -0.6, -0.12 -0.6, ${tail}, -0.12 0.6, ${-S} 0.6`
  // The right board starts as a plain rectangle from the same seam. The negative inset grows the
  // left board by 0.07, so cutting it away forms the socket and an even gap along the whole joint
  // in one step. A change to the tail therefore carries over to both boards.
  return [left, ...without(k`-0.12 -0.6, ${S} -0.6, ${S} 0.6, -0.12 0.6`, inset(left, -0.07))]
}

/** The bites at four places of a round edge. */
export const bites = (radius: number, depth: number): Piece[] =>
  [0, 90, 180, 270].map((degrees) =>
    k`${radius + 0.1} -0.26, ${radius + 0.1} 0.26, ${radius - depth} 0.07, ${radius - depth} -0.07`.turned(
      degrees,
    ),
  )

/**
 * The headband starts 0.08 below the points, and its sides carry on their inward slope: 0.76, then
 * 0.74 to 0.7.
 */
const crown = () => [
  half`0 -0.72, 0.26 -0.02, 0.56 -0.52, 0.66 -0.02, ${S} -0.44, 0.76 0.36, 0 0.36`,
  k`-0.74 0.44, 0.74 0.44, 0.7 0.68, -0.7 0.68`,
]

/**
 * `notched` takes the index of a side, or several: 1 and 3 are the two ends of the ribbon. A
 * negative depth adds material, so the tab plate gains a tab of 0.22 where others lose a notch. In
 * the film strip the perforations reach 0.63 + 0.075 = 0.705 of a half-height of 0.8, and stay
 * clear of the frames, which end at 0.4. The bites of the notched disc begin 0.1 outside the rim,
 * so that no sliver is left on the flat-sided edge.
 */
export const NOTCHED = [
  solo('angBannerTailV', 'Banner tail', { wide: true }, () =>
    rect(S, 0.7).notched(2, { width: 0.5, depth: 0.55 }),
  ),
  solo('angBannerTailDeep', 'Banner tail (deep)', { wide: true }, () =>
    rect(S, 0.8).notched(2, { width: 0.96, depth: 1 }),
  ),
  solo('angBannerTailTwin', 'Twin-tail banner', { wide: true }, () =>
    rect(S, 0.75).notched(2, { count: 2, width: 0.96, depth: 0.62 }),
  ),
  solo('angRibbonEnds', 'Ribbon ends', { wide: true }, () =>
    rect(S, 0.52).notched([1, 3], { width: 0.96, depth: 0.3 }),
  ),
  solo('angTabPlate', 'Tab plate', { wide: true }, () =>
    rect(S, 0.7).notched(0, { shape: 'square', width: 0.36, depth: -0.22, at: 0.22 }),
  ),
  figure('angDovetailPlate', 'Dovetail plate', dovetail),
  figure('angJigsawPiece', 'Jigsaw piece', jigsawPiece),
  shape('angFilmStrip', 'Film strip', { wide: true }, () =>
    rect(S, 0.8).holed(
      grid([7, 2], [0.26, 1.26], rect(0.07, 0.075)),
      grid([2, 1], [0.9, 0], rect(0.38, 0.4)),
    ),
  ),
  shape('angTicketStub', 'Ticket stub', { wide: true }, () => [
    k`${-S} -0.6, 0.3 -0.6, 0.38 -0.42, 0.38 0.42, 0.3 0.6, ${-S} 0.6, ${-S} 0.2, -0.8 0.2, -0.8 -0.2, ${-S} -0.2`,
    k`0.54 -0.6, ${S} -0.6, ${S} -0.2, 0.8 -0.2, 0.8 0.2, ${S} 0.2, ${S} 0.6, 0.54 0.6, 0.46 0.42, 0.46 -0.42`,
  ]),
  solo('angSprocketBar', 'Sprocket bar', { wide: true }, () =>
    rect(S, 0.55).notched(0, { shape: 'square', count: 6, width: 0.5, depth: 0.34 }),
  ),
  solo('angBattlement', 'Battlement', { wide: true }, () =>
    rect(S, 0.6).notched(0, { shape: 'square', count: 4, width: 0.5, depth: 0.42 }),
  ),
  solo('angPennantZig', 'Zig pennant', { wide: true }, () =>
    rect(S, 0.6).notched(2, { count: 4, width: 0.95, depth: 0.34 }),
  ),
  figure('angCrownAngular', 'Angular crown', crown),
  solo('angNotchedDisc', 'Notched disc', { regular: true }, () => without(disc(S, 24), ...bites(S, 0.3))),
]
