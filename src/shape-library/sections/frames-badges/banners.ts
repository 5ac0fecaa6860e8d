import type { Point } from '../../../shared/geometry/point'
import {
  arc,
  bend,
  both,
  box,
  capsule,
  design,
  disc,
  each,
  fused,
  k,
  layered,
  lens,
  oval,
  rect,
  section,
  sector,
  shape,
  sketch,
  solo,
  spot,
  stroke,
  thorn,
} from '../../drawing'

/** The end of a ribbon to the right, with a notch. */
const tail = (x0: number, x1: number, notch: number, y0: number, y1: number) =>
  k`${x0} ${y0}, ${x1} ${y0}, ${notch} ${(y0 + y1) / 2}, ${x1} ${y1}, ${x0} ${y1}`.cornered()

const tails = (...places: Parameters<typeof tail>) => [tail(...places).mirrored(), tail(...places)]

const archedBanner = () => sector(3.75, 3.3, 242, 298, 24).fitted().curved()

/** Cloth as high as it says, whose middle line answers a height for each place from -1 to 1. */
const wavingCloth = (steps: number, half: number, middle: (x: number) => number) => {
  const line = Array.from({ length: steps + 1 }, (_, i) => (2 * i) / steps - 1)
  const edge = (aside: number): Point[] => line.map((x) => ({ x, y: middle(x) + aside }))
  return k`${edge(-half)}, ${edge(half).reverse()}`.fitted().curved()
}

const angledRibbon = () => {
  const end = k`0.6 -0.12, 1 -0.28, 0.99 0.34, 0.94 0.42, 0.86 0.2, 0.6 0.24`
  return [end.mirrored(), end, box(-0.68, -0.34, 0.68, 0.3)]
}

const bunting = () => {
  const hang = (x: number) => -0.3 * x * x - 0.55
  const string = Array.from({ length: 21 }, (_, i) => ({ x: i / 10 - 1, y: hang(i / 10 - 1) }))
  return [
    k`${string}, ${string.map(({ x, y }) => ({ x, y: y + 0.07 })).reverse()}`,
    each([-0.62, 0, 0.62], (x) => thorn({ x, y: hang(x) + 0.78 }, { x, y: hang(x) + 0.05 }, 0.48, 0.2)),
  ]
}

const bow = () => {
  const streamer = k`0.06 -0.04, 0.72 0.62, 0.5 0.68, 0.45 0.95, -0.04 0.1`.cornered()
  const loop = lens(1, 0.5).at(0.5, -0.15, 12)
  return [loop, loop.mirrored(), streamer, streamer.mirrored(), oval(0.18, 0.2, 14).at(0, -0.12)]
}

/** Its ends hang down on either side. */
const curvedRibbon = () => {
  const { x, y } = spot(3.5, 296, 0, 3.1)
  const end = k`-0.12 -0.22, 0.38 -0.05, 0.25 0.22, 0.42 0.5, -0.1 0.36`.cornered().at(x, y)
  return [sector(3.72, 3.28, 244, 296, 22).at(0, 3.1), end.mirrored(), end]
}

const flagOnPole = () => {
  const [hoist, fly, foot, back] = k`-0.75 -0.85, 0.85 -0.8, 0.85 -0.28, -0.75 -0.32`
  return [
    capsule(1.9, 0.035, 90).at(-0.82, 0.05),
    disc(0.07).at(-0.82, -0.95),
    k`${bend(hoist, { x: 0.15, y: -1 }, fly)}, ${bend(fly, { x: 0.8, y: -0.55 }, foot, 8)},
      ${bend(foot, { x: 0.15, y: -0.48 }, back)}`,
  ]
}

const roundPennant = () => {
  const tip = arc(0.62, -62, 62, 14, 0.62).moved(({ x, y }) => ({ x: 0.72 * x + 0.28, y: 0.85 * y }))
  return k`-1 -0.55, ${tip}, -1 0.55`.fitted().curved()
}

const crossedFlags = () => {
  const pole = stroke(5, k`-34 50, 32 -62`)
  const cloth = k`31 -61 c, 48 -62, 62 -45, 80 -45 c, 64 -13 c, 46 -13, 32 -31, 13 -30 c`
  return layered([fused(pole, cloth), fused(pole.mirrored(), cloth.mirrored())])
}

export const shapes = section(
  shape('ribbonFlat', 'Ribbon (forked tails)', { wide: true }, () => [
    tails(0.66, 1, 0.85, -0.2, 0.36),
    box(-0.72, -0.36, 0.72, 0.28),
  ]),
  shape('ribbonAngled', 'Ribbon (angled tails)', { wide: true }, angledRibbon),
  shape('ribbonStacked', 'Ribbon (two-tier)', { wide: true }, () => [
    tails(0.6, 1, 0.86, 0.02, 0.66),
    box(-0.66, -0.05, 0.66, 0.72),
    box(-0.78, -0.66, 0.78, -0.12),
  ]),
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
  solo('bannerVertical', 'Wall Banner', () => k`-0.62 -1, 0.62 -1, 0.62 1, 0 0.68, -0.62 1`),
  solo('bookmark', 'Bookmark', () => k`-0.5 -1, 0.5 -1, 0.5 1, 0 0.72, -0.5 1`),
  solo('cornerRibbon', 'Corner Ribbon', () => k`-1 -0.35, -0.35 -1, 0.1 -1, -1 0.1`),
  sketch('bunting', 'Bunting', { wide: true }, bunting),
  sketch('scrollBanner', 'Scroll Banner', { wide: true }, () => [
    both(oval(0.16, 0.22, 20).at(-0.88, 0.16)),
    box(-0.86, -0.38, 0.86, 0.28),
  ]),
  sketch('ribbonBow', 'Ribbon Bow', { wide: true }, bow),
  sketch('ribbonCurvedUp', 'Curved Ribbon (arched)', { wide: true }, curvedRibbon),
  sketch('ribbonCurvedDown', 'Curved Ribbon (bowl)', { wide: true }, () =>
    curvedRibbon().map((piece) => piece.flipped()),
  ),
  shape('ribbonThreeTier', 'Ribbon (three-tier)', { wide: true }, () => [
    tails(0.49, 0.85, 0.73, -0.69, -0.41),
    tails(0.49, 0.85, 0.73, 0.41, 0.69),
    box(-0.62, -0.72, 0.62, -0.38),
    rect(0.78, 0.2),
    box(-0.62, 0.38, 0.62, 0.72),
  ]),
  sketch('flagOnPole', 'Flag on Pole', flagOnPole),
  solo('pennantRounded', 'Pennant (round tip)', { wide: true }, roundPennant),
  solo(
    'bannerSquareTails',
    'Banner (split tails)',
    { wide: true },
    () =>
      k`-1 -0.55, 1 -0.55, 1 0.55, 0.55 0.55, 0.35 0.25, 0.15 0.55, -0.15 0.55, -0.35 0.25, -0.55 0.55, -1 0.55`,
  ),
  solo('sashDiagonal', 'Sash (diagonal)', { wide: true }, () => k`-1 -0.35, -0.62 -0.72, 1 0.35, 0.62 0.72`),
  sketch('bannerScrollVertical', 'Scroll (vertical)', () => [
    oval(0.45, 0.12, 20).at(0.02, -0.88),
    oval(0.45, 0.12, 20).at(0.02, 0.88),
    rect(0.38, 0.85),
  ]),
  design('crossedFlags', 'Crossed Flags', crossedFlags),
)
