// Models, experiments and machines.
import {
  band,
  both,
  disc,
  each,
  figure,
  gear,
  half,
  hoop,
  k,
  rect,
  sector,
  strip,
  together,
  trapezoid,
} from '../../../drawing'

/**
 * Shapes sit about the origin with y growing downwards, and rect takes half sizes. A hole cut
 * after at() must use the moved position, as with the robot's eyes. The engine's wheels share one
 * ground line: 0.6 + 0.29 and 0.71 + 0.18 both give 0.89. The microscope's tube parts are lined up
 * upright first, then get the same 24 degree tilt. The chip turns one row of three pins four
 * times, giving twelve. The gears' centres are about 1.03 apart and their outer radii add up to
 * 1.04, so moving either one spoils the meeting of the teeth.
 */
export const MAKING = [
  figure('hobRobot', 'Robot', { soft: true }, () => [
    rect(0.42, 0.3)
      .chamfered(0.09)
      .at(0, -0.4)
      .holed(both(disc(0.1, 8).at(0.18, -0.46)), rect(0.2, 0.035).at(0, -0.24)),
    rect(0.04, 0.12).at(0, -0.76),
    disc(0.09, 8).at(0, -0.9),
    rect(0.44, 0.34).chamfered(0.06).at(0, 0.3).holed(rect(0.22, 0.1).at(0, 0.24)),
    both(
      rect(0.12, 0.28).chamfered(0.05).at(0.66, 0.26),
      rect(0.2, 0.06).at(0.46, 0.1),
      rect(0.15, 0.16).chamfered(0.04).at(0.22, 0.78),
    ),
  ]),
  figure('hobModelRocket', 'Model rocket', { soft: true }, () =>
    together(
      [
        half`0 -1, 0.18 -0.72, 0.26 -0.34, 0.26 0.56, 0 0.56`.holed(disc(0.12, 10).at(0, -0.26)),
        ...both(k`0.24 0.04, 0.6 0.5, 0.6 0.82, 0.24 0.56`),
        k`-0.18 0.64, 0.18 0.64, 0.1 0.82, 0 1, -0.1 0.82`,
      ],
      0,
      0,
      32,
    ),
  ),
  figure('hobModelPlane', 'Model plane', { soft: true }, () =>
    together(
      [
        half`0 -0.8, 0.13 -0.66, 0.13 0.1, 0.07 0.82, 0 0.82`,
        k`-0.95 -0.28, 0.95 -0.28, 0.95 -0.1, 0.1 0.06, -0.1 0.06, -0.95 -0.1`,
        k`-0.38 0.62, 0.38 0.62, 0.36 0.78, -0.36 0.78`,
        rect(0.36, 0.045).at(0, -0.81),
      ],
      0,
      0,
      32,
    ),
  ),
  figure('hobModelTrain', 'Model engine', () => [
    rect(0.56, 0.25).chamfered(0.06, 0, 3).at(-0.3, 0.08),
    rect(0.34, 0.52).at(0.54, -0.18).holed(rect(0.18, 0.14).at(0.54, -0.38)),
    rect(0.44, 0.06).at(0.54, -0.72),
    trapezoid(0.16, 0.09, 0.18).at(-0.6, -0.3),
    rect(0.1, 0.09).at(-0.2, -0.22),
    rect(0.86, 0.07).at(0.02, 0.36),
    k`-0.78 0.3, -0.78 0.74, -1 0.74`,
    hoop(0.29, 0.17, 24).at(0.54, 0.6),
    [-0.52, -0.08].map((x) => hoop(0.18, 0.08, 20).at(x, 0.71)),
  ]),
  figure('hobMicroscope', 'Microscope', () => [
    rect(0.62, 0.09).chamfered(0.05).at(0, 0.86),
    sector(0.66, 0.5, -62, 84, 14).at(-0.04, 0.18),
    [rect(0.13, 0.34), rect(0.17, 0.06).at(0, -0.4), rect(0.08, 0.12).at(0, 0.42)].map((piece) =>
      piece.at(-0.06, -0.32, 24),
    ),
    rect(0.36, 0.06).at(-0.26, 0.38),
  ]),
  figure('hobTelescope', 'Telescope', () => [
    together(
      [
        k`-0.12 -0.6, 0.12 -0.6, 0.12 -0.2, -0.12 -0.2`,
        rect(0.16, 0.25).at(0, -0.02),
        rect(0.21, 0.28).at(0, 0.44),
      ],
      0.02,
      -0.36,
      -118,
    ),
    strip(0.09, k`0 -0.2, 0 0.9`),
    both(strip(0.09, k`0 -0.16, 0.46 0.95`)),
  ]),
  figure('hobFlask', 'Conical flask', { soft: true }, () => [
    half`0 -0.8, 0.15 -0.8, 0.15 -0.28, 0.7 0.74, 0.6 0.9, 0 0.9`.holed(
      half`0 -0.22, 0.05 -0.22, 0.24 0.16, 0 0.16`,
      disc(0.09, 8).at(0.16, 0.5),
      disc(0.07, 8).at(-0.2, 0.62),
    ),
    rect(0.24, 0.07).chamfered(0.03).at(0, -0.85),
  ]),
  figure('hobChip', 'Microchip', { regular: true }, () => [
    rect(0.6).chamfered(0.2, 0).holed(rect(0.28).at(0.06, 0.06)),
    [0, 90, 180, 270].map((turn) => each([-0.36, 0, 0.36], (y) => rect(0.2, 0.075).at(0.76, y).turned(turn))),
  ]),
  figure('hobGears', 'Gears', () => [
    gear(10, 0.6, 0.44, { tooth: 0.45 }).holed(disc(0.2, 12)).at(-0.34, -0.28),
    gear(8, 0.44, 0.3, { tooth: 0.45, first: -68 }).holed(disc(0.14, 10)).at(0.42, 0.42),
  ]),
  figure('hobMagnifier', 'Magnifying glass', { soft: true }, () => [
    band(0.14, disc(0.58, 20).at(-0.2, -0.24)),
    strip(0.2, k`0.2 0.18, 0.78 0.82`),
  ]),
]
