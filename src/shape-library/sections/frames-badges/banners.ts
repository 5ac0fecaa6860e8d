/*
 * Builds ribbons, flags, scrolls and hanging cloth, and lists them as one section. Small functions
 * work out the outlines that need arithmetic, mirroring or layers, and the list calls them or
 * holds plain outlines itself. Heights grow downwards. Entries made with solo stay within about -1
 * to 1, while those made with design use tens of units, where gaps between pieces are real
 * distances.
 */
import type { Point } from '../../../shared/geometry/point'
import {
  arc,
  both,
  box,
  design,
  disc,
  fused,
  k,
  layered,
  type Piece,
  section,
  sector,
  solo,
  stroke,
  together,
} from '../../drawing'
import { bannerRibbon, parchment } from '../../kits/banner-ribbons'

/**
 * The angles lie 28 degrees either side of 270, the top of the circle, which makes the arch rise.
 * The downward banner is this one flipped, so both change together.
 */
const archedBanner = () => sector(3.75, 3.3, 242, 298, 24).fitted().curved()

/** Cloth as high as it says, whose middle line answers a height for each place from -1 to 1. */
const wavingCloth = (steps: number, half: number, middle: (x: number) => number) => {
  // One more point than steps, so that both -1 and 1 are included.
  const line = Array.from({ length: steps + 1 }, (_, i) => (2 * i) / steps - 1)
  const edge = (aside: number): Point[] => line.map((x) => ({ x, y: middle(x) + aside }))
  // The lower edge is reversed so that the outline returns from right to left; otherwise it would
  // cross itself.
  return k`${edge(-half)}, ${edge(half).reverse()}`.fitted().curved()
}

/** Ribbons below one another, by their heights and half their widths. */
const tiers = (down: number, ...rows: readonly (readonly [y: number, across: number])[]) =>
  rows.map(([y, across]) =>
    together(bannerRibbon({ across, down, drop: 0.9 * down, tail: 15, notch: 8 }), 0, y),
  )

/** Its ends are folded back over the two edges of a corner. */
const cornerRibbon = () => {
  const fold = k`30 -48 c, 30 -26 c, 8 -26 c`
  // Swapping x and y mirrors the fold across the corner's diagonal, taking 30 -48 to -48 30. The
  // strip is even about the same line, so the second fold fits its other end.
  const across = ({ x, y }: Point) => ({ x: y, y: x })
  return layered([k`-8 -50 c, 30 -50 c, -50 30 c, -50 -8 c`, [fold, fold.moved(across)]], { least: 8 })
}

const bunting = () => {
  const [radius, flag] = [120, k`-10.5 -1 c, 10.5 -1 c, 0 27 c`]
  // The cord hangs as the lowest part of a circle, from 118 to 62 degrees. Each flag is first
  // moved out to the radius and then turned about the centre, so it follows the cord; the other
  // order would leave the flags upright in one place. A flag covers about 10 degrees, so steps of
  // 11 leave a narrow gap.
  return fused(
    stroke(4, arc(radius, 118, 62, 14)),
    [-22, -11, 0, 11, 22].map((degrees) => flag.at(0, radius).turned(degrees)),
  )
}

const bow = () => {
  const loop = k`4 -5 c, 16 -20, 36 -30, 53 -27, 60 -12, 54 4, 36 8, 18 6, 4 4 c`
  const tail = k`1 4 c, 10 2 c, 20 14, 32 24, 50 34 c, 41 38 c, 42 48 c, 24 40, 8 24`
  // Layers run from front to back. The loops start at 4 and the tails at 1, both under the knot,
  // which reaches 8, so their inner ends are hidden.
  return layered([
    k`-7 -7, 0 -8, 7 -7, 8 0, 7 7, 0 8, -7 7, -8 0`,
    both(loop.holed(k`17 -5, 30 -14, 44 -18, 50 -12, 45 -4, 32 -2`)),
    both(tail),
  ])
}

/**
 * The pole's edge is at -45 + 2.5 = -42.5 and the cloth starts at -38, which leaves 4.5 open
 * without layering.
 */
const flagOnPole = () => [
  fused(stroke(5, k`-45 -54, -45 56`, 'butt'), disc(5.5, 18).at(-45, -57)),
  k`-38 -50 c, -20 -55, -4 -52, 12 -46, 28 -43, 46 -47 c, 46 -5 c, 28 -1, 12 -4, -4 -10, -20 -13, -38 -8 c`,
]

/** Cloth that hangs from a rod with a knob at either end. */
const hung = (across: number, cloth: Piece) => [
  fused(stroke(5, k`${-across} -7, ${across} -7`, 'butt'), both(disc(4.6, 14).at(across, -7))),
  cloth,
]

const crossedFlags = () => {
  const pole = stroke(5, k`-34 50, 32 -62`)
  // The two ends at 31 -61 and 13 -30 lie on the middle of the pole, so the cloth overlaps it and
  // fuses.
  const cloth = k`31 -61 c, 48 -62, 62 -45, 80 -45 c, 64 -13 c, 46 -13, 32 -31, 13 -30 c`
  // Pole and cloth are fused before layering, so each flag passes over or under the other as a
  // whole.
  return layered([fused(pole, cloth), fused(pole.mirrored(), cloth.mirrored())])
}

export const shapes = section(
  design('ribbonFlat', 'Ribbon (forked tails)', () => bannerRibbon()),
  design('ribbonAngled', 'Ribbon (angled tails)', () => bannerRibbon({ tail: 15, drop: 14, hang: 18 })),
  design('ribbonStacked', 'Ribbon (two-tier)', () => tiers(12, [-18, 48], [18, 34])),
  solo('bannerArcUp', 'Arched Banner', { wide: true }, archedBanner),
  solo('bannerArcDown', 'Arched Banner (down)', { wide: true }, () => archedBanner().flipped()),
  solo('bannerWave', 'Wave Banner', { wide: true }, () =>
    wavingCloth(24, 0.34, (x) => 0.3 * Math.sin(0.9 * Math.PI * x)),
  ),
  solo('flagWavy', 'Waving Flag', { wide: true }, () =>
    wavingCloth(20, 0.62, (x) => 0.16 * Math.sin((x + 1) * Math.PI)),
  ),
  solo('pennant', 'Pennant', { wide: true }, () => k`-1 -0.62, 1 0, -1 0.62`),
  solo(
    'pennantSwallow',
    'Pennant (swallowtail)',
    { wide: true },
    () => k`-1 -0.62, 1 -0.62, 0.45 0, 1 0.62, -1 0.62`,
  ),
  design('bannerVertical', 'Wall Banner', () => hung(38, k`-30 0 c, 30 0 c, 30 94 c, 0 75 c, -30 94 c`)),
  solo('bookmark', 'Bookmark', () => k`-0.5 -1, 0.5 -1, 0.5 1, 0 0.72, -0.5 1`),
  design('cornerRibbon', 'Corner Ribbon', cornerRibbon),
  design('bunting', 'Bunting', bunting),
  design('scrollBanner', 'Scroll Banner', () => parchment(42, 20)),
  design('ribbonBow', 'Ribbon Bow', bow),
  design('ribbonCurvedUp', 'Curved Ribbon (arched)', () => bannerRibbon({ arch: 70 })),
  design('ribbonCurvedDown', 'Curved Ribbon (bowl)', () => bannerRibbon({ arch: -70, drop: -12 })),
  design('ribbonThreeTier', 'Ribbon (three-tier)', () => tiers(10, [-34, 34], [0, 48], [34, 34])),
  design('flagOnPole', 'Flag on Pole', flagOnPole),
  design('pennantRounded', 'Pennant (round tip)', () => [
    box(-60, -30, -52, 30),
    k`-48 -29 c, 40 -13, 51 -8, 55 0, 51 8, 40 13, -48 29 c`,
  ]),
  design('bannerSquareTails', 'Banner (split tails)', () =>
    hung(58, k`-50 0 c, 50 0 c, 50 65 c, 33 49 c, 17 65 c, 0 49 c, -17 65 c, -33 49 c, -50 65 c`),
  ),
  design('sashDiagonal', 'Sash (diagonal)', () =>
    k`-62 -12 c, 62 -12 c, 51 0 c, 62 12 c, -62 12 c, -51 0 c`.turned(34),
  ),
  design('bannerScrollVertical', 'Scroll (vertical)', () =>
    parchment(42, 29).map((piece) => piece.turned(90)),
  ),
  design('crossedFlags', 'Crossed Flags', crossedFlags),
)
