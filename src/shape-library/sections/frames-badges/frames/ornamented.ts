// Frames with an ornament on their line or in their middle, and frames of several outlines.
import {
  arc,
  around,
  band,
  both,
  box,
  design,
  disc,
  joined,
  k,
  kite,
  ngon,
  rect,
  rhomb,
  S,
  shape,
  star,
  together,
  trapezoid,
  within,
  ziggurat,
} from '../../../drawing'
import { bannerRibbon } from '../../../kits/banner-ribbons'
import { laurel, onLine, pillar, rays, shield } from '../../../kits/emblems'
import { bar, keyWay } from '../../../kits/woven'

/**
 * Sizes are measured from the middle to a side, so a square of 0.8 is 1.6 across.
 */
const square = (size = S) => rect(size)
/**
 * The 32 nodes only carry the curve; without the last call the ring would keep straight facets.
 */
const ring = (radius = S) => disc(radius, 32).curved()

/** Half a sun with its rays, on the upper edge. */
const sun = () => [
  arc(0.2, 180, 360, 10, 0, -0.43),
  rays(7, { tip: 0.07, foot: 0.07, length: 0.2 }, { radius: 0.3, from: -168, to: -12, y: -0.46 }),
]

/**
 * Three places along the middle line, each with a slat in both slanting directions, give six
 * slats. Neighbours cross halfway, at x = ±0.36 and y = ±0.36.
 */
const lattice = () => {
  // A slat is 1.6 half long, so at 45 degrees the middle one reaches 1.6 × 0.707 = 1.13, past the
  // edge of the frame. The length has to be too great, so that the slats set to one side still
  // cross the whole window.
  const slats = [-0.72, 0, 0.72].flatMap((x) =>
    [45, -45].map((degrees) => rect(1.6, 0.035).at(x, 0, degrees)),
  )
  // Each slat is cut to the 0.88 square before the union; otherwise its ends would stick out of
  // the frame.
  return joined(band(0.1, square()), ...slats.flatMap((slat) => within(slat, square(0.88))))
}

/** Keys that grow inwards from the line, and a stud in each corner. */
const greekKeys = () => {
  // The key is placed at the upper edge, and the later moves add to this one.
  const key = bar(0.065, keyWay(-0.13, 'd2 r2 u1 l1', 0.13)).at(0, -0.88)
  // These moves only shift sideways, so the three keys stay on the upper edge until the whole side
  // is turned.
  const side = [-0.38, 0, 0.38].map((x) => key.at(x, 0))
  // Three keys on four sides make twelve, all merged with the band into one outline. The studs
  // touch nothing and are left out of the union.
  return [
    ...joined(
      band(0.09, square()),
      ...[0, 90, 180, 270].flatMap((degrees) => side.map((each) => each.turned(degrees))),
    ),
    ...[-0.7, 0.7].flatMap((x) => [-0.7, 0.7].map((y) => rect(0.07).at(x, y))),
  ]
}

/**
 * One flank is calculated and the other is its mirror image, so both always meet at the top.
 */
const gothicArch = () => {
  // The centre and the first angle belong together: -0.45 + 1.4 × cos 71.25° = 0 puts the first
  // node on the axis, at a height of about -1.03. The last node is at (0.95, 0.3). Change the
  // radius or the centre and the angle must be worked out anew.
  const side = arc(1.4, -71.25, 0, 10, -0.45, 0.3).nodes
  // The outline runs from the tip down the right, along the foot and up the left. The mirrored
  // nodes are therefore reversed, and the tip is dropped from them so that it does not occur
  // twice.
  return k`${side}, ${S} ${S}, ${-S} ${S}, ${side
    .slice(1)
    .map(({ x, y }) => ({ x: -x, y }))
    .reverse()}`
}

/**
 * Frames with something on top are shorter and moved down to make room. The keystone frame is 0.86
 * half high at 0.09, so it runs from -0.77 to 0.95; the fan and sunrise frames also end at 0.95.
 */
export const DECO = [
  shape('frmStepFrame', 'Stepped frame', { regular: true }, () => [
    band(0.075, square()),
    band(0.065, square(0.8)),
    band(0.055, square(0.62)),
  ]),
  shape('frmDecoFrame', 'Deco frame', { regular: true }, () => [
    band(0.09, square().chamfered(0.3, 0, 2)),
    band(0.06, square(0.74).chamfered(0.24, 0, 2)),
  ]),
  shape('frmZigguratFrame', 'Ziggurat frame', { regular: true }, () => band(0.12, ziggurat(S, S, 4, 0.4))),
  shape('frmArchFrame', 'Arch frame', { bends: true }, () =>
    band(0.12, k`${-S} ${S}, ${arc(S, 180, 360, 16, 0, -0.2, 0.8 * S)}, ${S} ${S}`),
  ),
  shape('frmGothicFrame', 'Gothic frame', { bends: true }, () => band(0.12, gothicArch())),
  shape('frmKeystoneFrame', 'Keystone frame', { regular: true }, () =>
    onLine(band(0.12, rect(S, 0.86).at(0, 0.09)), trapezoid(0.22, 0.14, 0.17).at(0, -0.74)),
  ),
  shape('frmPillarFrame', 'Pillared frame', { regular: true }, () => [
    band(0.1, rect(0.64, 0.86)),
    both(pillar(0.84, 0, S)),
  ]),
  shape('frmCorniceFrame', 'Cornice frame', { regular: true }, () => [
    band(0.11, rect(0.78, 0.7).at(0, 0.02)),
    trapezoid(S, 0.8, 0.08).at(0, -0.82),
    trapezoid(0.8, S, 0.08).at(0, 0.86),
  ]),
  shape('frmDecoFan', 'Deco fan frame', { regular: true }, () => [
    band(0.11, rect(S, 0.7).at(0, 0.25)),
    rays(7, { tip: 0.2, foot: 0.05, length: 0.34 }, { radius: 0.2, from: -168, to: -12, y: -0.52 }),
  ]),
  shape('frmSunriseFrame', 'Sunrise frame', { wide: true }, () => [
    band(0.1, rect(S, 0.66).at(0, 0.29)),
    sun(),
  ]),
  shape('frmLatticeFrame', 'Lattice frame', { regular: true }, lattice),
  shape('frmGreekFrame', 'Greek-key frame', { regular: true }, greekKeys),
]

/**
 * Inner outlines must clear the band around them. The square in the ring is 0.55 to a side, but
 * its corners reach 0.55 × 1.414 = 0.78. The banner frame is drawn in hundredths, which is why its
 * band is 7 wide and not 0.07.
 */
export const COMPOUND = [
  shape('frmRingInSquare', 'Ring in square', { regular: true }, () => [
    band(0.09, square()),
    band(0.09, ring(0.66)),
  ]),
  shape('frmSquareInRing', 'Square in ring', { regular: true }, () => [
    band(0.09, ring()),
    band(0.08, square(0.55).turned(45)),
  ]),
  shape('frmHexInRing', 'Hex in ring', { regular: true }, () => [
    band(0.09, ring()),
    band(0.08, ngon(6, 0.66, 0)),
  ]),
  shape('frmDiamondInSquare', 'Diamond in square', { regular: true }, () => [
    band(0.09, square()),
    band(0.08, rhomb(0.66)),
  ]),
  shape('frmStarInRing', 'Star in ring', { regular: true }, () => [
    band(0.09, ring()),
    band(0.075, star(5, 0.68)),
  ]),
  design('frmFrameWithBanner', 'Frame & banner', () => [
    band(7, box(-55, -46, 55, 21).straight()),
    together(bannerRibbon({ across: 40, down: 10, drop: 8, tail: 15, notch: 8 }), 0, 35),
  ]),
  shape('frmFrameWithTab', 'Frame & tab', { regular: true }, () =>
    onLine(band(0.11, rect(S, 0.84).at(0, 0.1)), rect(0.42, 0.15).chamfered(0.08).at(0, -0.7)),
  ),
  shape('frmFrameWithCrest', 'Frame & crest', { regular: true }, () =>
    onLine(band(0.11, rect(S, 0.78).at(0, 0.16)), shield(0.24, 0.28, 0.12).at(0, -0.62)),
  ),
  shape('frmLaurelFrame', 'Laurel frame', { regular: true, fit: 'proportions' }, () => [
    band(0.09, ring(0.68)),
    laurel(8, 1.02),
  ]),
  shape('frmWreathFrame', 'Angular wreath frame', { regular: true }, () => [
    around(14, kite(0.08, 0.2, 0.16, 0.5).turned(18), { radius: 0.79 }),
    band(0.07, ring(0.56)),
  ]),
]
