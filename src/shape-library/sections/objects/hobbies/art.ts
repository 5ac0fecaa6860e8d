// What painters and paper crafters work with.
import {
  around,
  band,
  both,
  box,
  design,
  disc,
  each,
  figure,
  half,
  k,
  oval,
  rect,
  sector,
  strip,
  stroke,
  taper,
  teardrop,
  together,
  trapezoid,
} from '../../../drawing'
import { plume } from '../../../kits/plumes'
import { plate } from '../../../kits/signs'

/** A palette with a thumb hole and four wells. */
export const palette = () =>
  oval(0.9, 0.62, 15).holed(
    oval(0.2, 0.14, 12).at(-0.38, 0.2),
    each(
      [
        { x: 0.02, y: -0.34 },
        { x: 0.42, y: -0.26 },
        { x: 0.6, y: 0.08 },
        { x: 0.2, y: 0.26 },
      ],
      ({ x, y }) => disc(0.11, 12).at(x, y),
    ),
  )

/**
 * Two scales are in use: the figures are drawn in a space of about -1 to 1, the designs in tens of
 * units, so parts cannot be copied between them unscaled. Sizes given to rect are half sizes: the
 * pencil's shaft, 0.58 at 0.04, runs from -0.54 to 0.62. Long tools are drawn upright along x = 0
 * and turned 32 degrees as a whole at the end, which keeps their parts in line. In the pencil pot,
 * point and shaft get the same lean and the same shift of lean / 40, here 0.325 to either side, so
 * that they stay together.
 */
export const ART = [
  figure('hobBrush', 'Paintbrush', () =>
    together(
      [
        k`0 -0.95, 0.14 -0.72, 0.18 -0.46, 0.14 -0.34, -0.14 -0.34, -0.18 -0.46, -0.12 -0.7`,
        rect(0.15, 0.14).at(0, -0.16),
        trapezoid(0.13, 0.05, 0.46).at(0, 0.49),
      ],
      0,
      0,
      32,
    ),
  ),
  figure('hobPencil', 'Pencil', () =>
    together(
      [
        trapezoid(0.03, 0.16, 0.17).at(0, -0.78),
        rect(0.16, 0.58).at(0, 0.04),
        rect(0.16, 0.12).chamfered(0.05).at(0, 0.82),
      ],
      0,
      0,
      32,
    ),
  ),
  figure('hobPencilCup', 'Pencil pot', () => [
    [-13, 0, 13].map((lean) =>
      [rect(0.09, 0.5).at(0, -0.14), trapezoid(0.02, 0.09, 0.13).at(0, -0.76)].map((piece) =>
        piece.at(lean / 40, 0.1, lean),
      ),
    ),
    trapezoid(0.44, 0.36, 0.36).at(0, 0.58),
    rect(0.5, 0.09).chamfered(0.04).at(0, 0.16),
  ]),
  figure('hobEasel', 'Easel', () => [
    band(0.1, rect(0.62, 0.46).at(0, -0.28)),
    both(strip(0.1, k`0.4 0.24, 0.66 0.95`)),
    rect(0.74, 0.08).at(0, 0.24),
    rect(0.055, 0.3).at(0, 0.58),
    rect(0.055, 0.14).at(0, -0.82),
  ]),
  figure('hobCanvas', 'Canvas', () => [
    plate(rect(0.9, 0.78)),
    together(around(5, disc(0.12, 10), { radius: 0.16 }), 0, -0.14),
    strip(0.09, k`0 0, 0 0.42`),
    both(plume(0.28, 0.14).at(0.02, 0.36, -30)),
  ]),
  design('hobPaintTube', 'Paint tube', () => {
    // Drawn upright with the nozzle at the bottom, in three pieces with 3 to 4 between them.
    // Keeping them in one list lets a single call move and turn them all without changing those
    // gaps.
    const tube = [
      box(-29, -66, 29, -56),
      k`-27 -52 c, 27 -52 c, 20 16 c, 9 28 c, -9 28 c, -20 16 c`.holed(
        k`-15 -36 c, 15 -36 c, 12 -6 c, -12 -6 c`,
      ),
      box(-8, 31, 8, 40),
    ]
    // After the turn the nozzle ends at about (-19, 24), and the squeezed paint starts a little
    // beyond it in the same direction. The paint is written in final positions, so it does not
    // follow when the tube is moved or turned.
    return [
      together(tube, 6, -8, 38),
      stroke(taper(10, 13), k`-28 33, -40 46, -32 60, -12 56, 4 48, 18 54, 40 58`),
    ]
  }),
  figure('hobPaintCan', 'Paint pot', { soft: true }, () => [
    trapezoid(0.5, 0.5, 0.5)
      .at(0, 0.3)
      .holed(k`-0.34 0, -0.14 0, -0.14 0.26, -0.2 0.32, -0.28 0.32, -0.34 0.26`),
    rect(0.56, 0.1).chamfered(0.05).at(0, -0.26),
    sector(0.5, 0.41, 180, 360, 14).at(0, -0.24),
  ]),
  design('hobInkBottle', 'Ink bottle', 'ink bottle, ink, inkwell', () => [
    box(-17, -56, 17, -40, 3),
    half`0 -36 c, 13 -36 c, 14 -26, 40 -16, 44 -4 c, 44 34 c, 42 42, 34 44 c, 0 44 c`.holed(
      teardrop().scaled(13, 19).at(0, 14),
    ),
  ]),
  figure('hobScissors', 'Scissors', () => [
    both(k`-0.03 -0.95, 0.06 -0.6, 0.1 0.12, -0.09 0.12`.turned(14, 0, 0.1)),
    both(band(0.1, oval(0.22, 0.28, 14).at(0.28, 0.66, -18))),
    both(strip(0.12, k`-0.04 0.06, 0.19 0.46`)),
  ]),
  figure('hobCraftKnife', 'Craft knife', () =>
    together(
      [
        k`0.12 -0.95, 0.12 -0.34, -0.12 -0.34, -0.12 -0.64`,
        rect(0.16, 0.54).chamfered(0.05).at(0, 0.16).holed(rect(0.05, 0.2).at(0, 0)),
        trapezoid(0.16, 0.1, 0.14).at(0, 0.8),
      ],
      0,
      0,
      32,
    ),
  ),
  figure('hobPaletteKnife', 'Palette & brush', () => [
    palette().at(0, 0.24),
    k`0.56 -0.98, 0.68 -0.86, 0.66 -0.72, 0.46 -0.78, 0.46 -0.9`,
    strip(0.09, k`0.56 -0.8, 0.4 -0.24`),
  ]),
]
