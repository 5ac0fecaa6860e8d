// Storks, prints, plates and badges.
import {
  arc,
  band,
  both,
  design,
  disc,
  figure,
  heart,
  hoop,
  joined,
  k,
  oval,
  type Piece,
  placed,
  rect,
  S,
  strip,
  together,
} from '../../../drawing'
import { swallowtail } from '../../../kits/emblems'
import { handprint } from '../../../kits/hands'
import { footprint, smile, softCloud } from '../../../kits/playthings'
import { bluntStar, moon, plate, ribbon, roundArch, seal } from '../../../kits/signs'
import { bib, bootie } from './clothes'
import { pram, rattle } from './nursery'

/** A left and a right foot, one step further on. */
const feet = (size: number): Piece[] => [
  ...together(
    footprint().map((piece) => piece.mirrored()),
    -0.4 * size,
    0.12 * size,
    -8,
    size,
  ),
  ...together(footprint(), 0.4 * size, -0.12 * size, 8, size),
]

/** It looks to the right; its beak ends at 0.95 -0.5. */
const stork = (): Piece[] => [
  k`0.97 -0.55, 0.97 -0.47, 0.5 -0.5, 0.4 -0.5, 0.36 -0.3, 0.28 0, 0.1 0.26, -0.24 0.34, -0.7 0.42,
    -0.92 0.34, -0.6 0.06, -0.3 -0.1, 0.02 -0.12, 0.14 -0.3, 0.16 -0.62, 0.28 -0.78, 0.44 -0.8,
    0.54 -0.7`.holed(disc(0.04, 8).at(0.38, -0.66)),
  strip(0.09, k`-0.08 0.28, -0.08 0.95, 0.1 0.95`),
  strip(0.09, k`0.06 0.22, 0.24 0.5, 0.02 0.62`),
]

/**
 * Borrowed drawings arrive in two scales, and each entry has to bring them together. The pram is
 * unit sized and fits the seal at 0.5. The rattle is drawn in tens, so its plate is scaled by 60
 * instead, turning a half width of 0.8 into 48. In feet, the size drives both scale and spacing:
 * 0.5 puts the prints at 0.2 either side, with 0.06 up or down. The bundle hangs from a knot
 * starting at y = -0.5 between 0.82 and 0.95, exactly where the stork's beak ends, so beak and
 * bundle must move together.
 */
export const MARKS = [
  figure('babyPramBadge', 'Pram badge', { regular: true }, () => [
    seal(16),
    together(pram(), 0, -0.04, 0, 0.5),
  ]),
  figure('babyHeartFeet', 'Heart & feet', () => [band(0.11, heart(36)), together(feet(0.5), 0, -0.06)]),
  figure('babyFootprints', 'Baby footprints', () => feet(1)),
  figure('babyHandprintBaby', 'Baby handprint', handprint),
  figure('babyStork', 'Stork', { soft: true }, stork),
  figure('babyStorkBundle', 'Stork & bundle', { soft: true }, () => [
    stork(),
    k`0.82 -0.5, 0.95 -0.5, 1.08 -0.16, 0.72 -0.16`,
    k`0.66 -0.08, 1.14 -0.08, 1.28 0.14, 1.16 0.36, 0.9 0.44, 0.64 0.36, 0.52 0.14`,
  ]),
  figure('babyCloudStars', 'Cloud & stars', () => [
    softCloud()
      .at(0, 0.26)
      .holed(together(smile(0.34), 0.04, 0.3)),
    bluntStar(0.2).at(-0.62, -0.5),
    bluntStar(0.16).at(-0.2, -0.78),
    bluntStar(0.2).at(0.66, -0.46),
  ]),
  figure('babyMoonStar', 'Moon & star', () => [
    moon(0.86).at(-0.2, 0),
    bluntStar(0.28).at(0.4, -0.26),
    bluntStar(0.18).at(0.5, 0.36),
  ]),
  figure('babyBanner', 'Baby banner', () =>
    swallowtail(S, 0.34, 0.6, 0.18).holed(both(heart(16).scaled(0.15).at(0.42, 0.01)), disc(0.09, 8)),
  ),
  figure('babyPlate', 'Baby plate', () => [
    plate(rect(S, 0.66).chamfered(0.2)),
    both(heart(18).scaled(0.14).at(0.44, 0)),
    bluntStar(0.14),
  ]),
  figure('babyBadge', 'Baby badge', { regular: true }, () => [seal(16), feet(0.44)]),
  figure('babyRibbon', 'Baby ribbon', () => {
    // This relies on ribbon() listing its middle panel first; whatever follows is collected in
    // ends, however many pieces that may be. A different order there would put the hearts on the
    // wrong part.
    const [middle, ...ends] = ribbon()
    // The hearts are cut from the middle panel alone, 0.26 apart, at y = -0.21. The ends go back
    // as a nested list, as feet and pram do in other entries here.
    return [middle.holed(placed(heart(16).scaled(0.12), k`-0.26 -0.21, 0 -0.21, 0.26 -0.21`)), ends]
  }),
  design('babyBibPlate', 'Bib plate', 'bib, baby, plate', () => [
    band(8, k`${arc(54, 180, 360, 24, 0, -14)}, 54 64 c, -54 64 c`.straight()).curved(),
    bib().at(0, 4, 0, 0.74),
  ]),
  figure('babyBootieBadge', 'Bootie badge', { regular: true }, () => [
    hoop(76, 67).curved(),
    together(bootie(), -6, 0, 0, 0.86),
  ]),
  figure('babyRattlePlate', 'Rattle plate', () => [
    plate(rect(0.8, S).chamfered(0.24, 0, 1)).map((piece) => piece.scaled(60)),
    rattle().at(2, -2, 24, 0.54),
  ]),
  figure('babyArch', 'Baby arch', () => [
    plate(roundArch(0.7, S, 0.9)),
    joined(disc(0.3, 20).scaled(1.1, 1).at(0, 0.1), ...both(disc(0.14, 14).at(0.25, -0.18))).map((head) =>
      head.holed(both(disc(0.045, 10).at(0.12, 0.02)), oval(0.09, 0.065, 12).at(0, 0.18)),
    ),
  ]),
]
