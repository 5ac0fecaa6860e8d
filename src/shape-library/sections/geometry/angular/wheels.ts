// Stars, blades that turn, and toothed wheels.
import { around, disc, gear, k, ngon, rect, S, shape, solo, spot, star } from '../../../drawing'

/** Four or more blades that all lean one way, round a hole. */
const shuriken = () =>
  k`${[0, 90, 180, 270].flatMap((degrees) => [
    spot(S, degrees - 90),
    spot(0.6, degrees - 66),
    spot(0.36, degrees - 32),
  ])}`.holed(ngon(8, 0.15))

/**
 * Each blade of the shuriken has three points, at 0, 24 and 58 degrees past its tip, with radii S,
 * 0.6 and 0.36. The uneven steps make it lean. In the compass rose the smaller star is turned by
 * 45 degrees, half the spacing of four points, so that its points show between the larger ones.
 * The hole of the starburst ring starts at -75, which is half a 30-degree step from the top and
 * puts a flat side there.
 */
export const STARS = [
  solo('angStar5Flat', 'Straight-flank star', { regular: true }, () => star(5)),
  solo('angStar6Flat', 'Straight-flank star 6', { regular: true }, () => star(6)),
  solo('angStar7Flat', 'Straight-flank star 7', { regular: true }, () => star(7)),
  solo('angStar8Flat', 'Straight-flank star 8', { regular: true }, () => star(8, S, 0, { flank: 3 })),
  solo('angStar12Flat', 'Straight-flank star 12', { regular: true }, () => star(12, S, 0, { flank: 4 })),
  solo('angSheriffBadge', 'Sheriff badge', { regular: true }, () => star(5, S, 0.5, { flat: 0.22 })),
  solo('angBluntStar6', 'Blunt star 6', { regular: true }, () => star(6, S, 0.52, { flat: 0.2 })),
  shape('angCompassRose', 'Compass rose', { regular: true }, () => [
    star(4, S, 0.2),
    star(4, 0.62 * S, 0.16).turned(45),
  ]),
  solo('angSunburstAngular', 'Angular sunburst', { regular: true }, () => star(16, S, 0.6, { flat: 0.12 })),
  solo('angSpark4', 'Spark', { regular: true }, () => star(4, S, 0.2, { flat: 0.1 })),
  shape('angShuriken', 'Shuriken', { regular: true }, shuriken),
  shape('angPinwheel', 'Pinwheel', { regular: true }, () => around(4, k`0.1 0.05, ${S} 0.05, 0.5 0.62`)),
  shape('angStarburstRing', 'Starburst ring', { regular: true }, () =>
    star(12, S, 0.68, { flat: 0.14 }).holed(ngon(12, 0.4, -75)),
  ),
  shape('angStarPlate', 'Star plate', { regular: true }, () => rect(S).chamfered(0.26).holed(star(5, 0.66))),
]

/**
 * The more teeth a plain gear has, the shallower they are: the root radius rises from 0.66 for 8
 * teeth to 0.84 for 24. The spokes, centred at 0.38, run from 0.19 to 0.57 and so just overlap
 * both the hub of 0.22 and the rim, whose hole is 0.56; shorten them and the gear falls apart. The
 * ratchet alternates root and tip every 30 degrees. Tip i and root i + 1 share an angle, such as
 * -60 for the first pair, which gives each tooth one radial face and one long slope.
 */
export const GEARS = [
  solo('angGear8', 'Gear 8', { regular: true }, () => gear(8, S, 0.66)),
  solo('angGear12', 'Gear 12', { regular: true }, () => gear(12, S, 0.72)),
  solo('angGear16', 'Gear 16', { regular: true }, () => gear(16, S, 0.78, { tooth: 0.48 })),
  solo('angGear24', 'Gear 24', { regular: true }, () => gear(24, S, 0.84, { tooth: 0.46 })),
  shape('angGearHub', 'Gear with hub', { regular: true }, () => gear(12, S, 0.72).holed(ngon(12, 0.26, -75))),
  shape('angGearSpokes', 'Spoked gear', { regular: true }, () => [
    gear(10, S, 0.7).holed(ngon(10, 0.56, -72)),
    ngon(6, 0.22),
    around(5, rect(0.19, 0.055), { radius: 0.38 }),
  ]),
  solo('angSprocket', 'Sprocket', { regular: true }, () =>
    gear(14, S, 0.74, { tooth: 0.32, flank: 0.9 }).holed(disc(0.34, 16)),
  ),
  solo(
    'angRatchet',
    'Ratchet',
    { regular: true },
    () => k`${Array.from({ length: 12 }, (_, i) => [spot(0.62, 30 * i - 90), spot(S, 30 * i - 60)]).flat()}`,
  ),
]
