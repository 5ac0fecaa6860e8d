// Frames with notches and teeth along their edge. Their wall is as wide all round.
import {
  band,
  disc,
  figure,
  gear,
  grid,
  oval,
  type Piece,
  rect,
  S,
  shape,
  single,
  star,
  without,
} from '../../../drawing'
import { jigsawPiece } from '../../../kits/plates'

/**
 * Side numbers of a rectangle: 0 and 2 are the top and foot, 1 and 3 the flanks.
 */
const ALL_SIDES = [0, 1, 2, 3]

/**
 * The notches are cut into the outline before the band is taken, so the wall follows them inwards.
 * Banding first would leave a plain window behind notched edges.
 */
const notched = (sides: readonly number[], notch: Parameters<Piece['notched']>[1], width = 0.12) =>
  band(width, rect(S).notched(sides, notch))

/** A round bite at each end of both axes. */
const bittenOval = (): Piece =>
  single(
    without(
      oval(S, 0.66, 96),
      ...[-0.68, 0.68].map((y) => disc(0.15, 24).at(0, y)),
      ...[-S, S].map((x) => disc(0.15, 24).at(x, 0)),
    ),
  )

/**
 * A negative depth turns a notch into a tab that stands out: the tabbed frame starts from 0.86 and
 * reaches 0.86 + 0.09 = 0.95. The battlement frame has a plain window instead of a band. That
 * window is 0.72 half high and sits 0.1 low, so it runs from -0.62 to 0.82, and the extra wall at
 * the top takes the 0.18 deep notches.
 */
export const NOTCHED = [
  shape('frmNotchFrame', 'Notched frame', { regular: true }, () =>
    notched(ALL_SIDES, { width: 0.3, depth: 0.14 }),
  ),
  shape('frmNotchTopBottom', 'Notched frame (top & foot)', { regular: true }, () =>
    notched([0, 2], { width: 0.34, depth: 0.16 }),
  ),
  shape('frmDovetailFrame', 'Dovetail frame', { regular: true }, () =>
    notched(ALL_SIDES, { shape: 'dovetail', width: 0.15, depth: 0.15 }),
  ),
  shape('frmTabFrame', 'Tabbed frame', { regular: true }, () =>
    band(0.11, rect(0.86).notched(ALL_SIDES, { shape: 'square', width: 0.34, depth: -0.09 })),
  ),
  shape('frmTicketFrame', 'Ticket frame', { wide: true }, () =>
    band(0.11, rect(S, 0.62).notched([1, 3], { shape: 'square', width: 0.24, depth: 0.13 })),
  ),
  shape('frmBattlementFrame', 'Battlement frame', { regular: true }, () =>
    rect(S)
      .notched(0, { shape: 'square', count: 5, width: 0.45, depth: 0.18 })
      .holed(rect(0.82, 0.72).at(0, 0.1)),
  ),
  shape('frmSawFrame', 'Sawtooth frame', { regular: true }, () =>
    notched(ALL_SIDES, { count: 6, width: 0.55, depth: 0.1 }, 0.11),
  ),
  shape('frmPinkedFrame', 'Pinked frame', { regular: true }, () => band(0.13, star(28, S, 0.88))),
  shape('frmToothedRing', 'Toothed ring', { regular: true }, () => band(0.14, gear(24, S, 0.86))),
  figure('frmNotchOval', 'Notched oval frame', () => band(0.11, bittenOval())),
  figure('frmJigsawFrame', 'Jigsaw frame', { regular: true }, () => band(0.13, jigsawPiece(0.76, 0.5))),
  shape('frmZipFrame', 'Zip frame', { regular: true }, () => [
    band(0.1, rect(S)),
    grid([8, 2], [0.19, 1.36], rect(0.055, 0.09)),
  ]),
]
