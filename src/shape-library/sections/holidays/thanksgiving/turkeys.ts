// Turkeys and their feathers.
import {
  badge,
  both,
  design,
  dot,
  each,
  figure,
  fused,
  half,
  k,
  layered,
  slot,
  strip,
  stroke,
  taper,
} from '../../../drawing'
import { roastTurkey } from '../../../kits/harvest'

/** Seven feathers behind a body. */
export const displayingTurkey = () => {
  const feather = k`-5 0 c, -12 -46, -8 -60, 0 -64, 8 -60, 12 -46, 5 0 c`
  const body = k`0 -34, 16 -28, 23 -10, 18 10, 0 18, -18 10, -23 -10, -16 -28`
  const head = fused(dot(0, -42, 9.5), k`-6 -40 c, 6 -40 c, 9 -20, -9 -20`).holed(
    dot(-3.6, -44, 1.7),
    dot(3.6, -44, 1.7),
    k`-3 -38 c, 3 -38 c, 0 -32 c`,
  )
  const feathers = [-78, -52, -26, 0, 26, 52, 78].map((lean) => feather.at(0, -4, lean, 1.15))
  return [...layered([head, body, feathers], { gap: 3 }), ...both(stroke(3.6, k`7 20, 7 32 c, 14 34`))]
}

const walkingTurkey = () =>
  fused(
    k`30 -84, 38 -80, 38 -72, 33 -66, 32 -50, 30 -28, 16 -14, -8 -12, -30 -20, -52 -12 c, -62 -22, -58 -34 c,
      -40 -44, -20 -56, 4 -54, 20 -58, 25 -70, 24 -80`,
    k`37 -80 c, 49 -73 c, 37 -71 c`,
    stroke(5.6, k`40 -76, 43 -66, 41 -60`),
    stroke(5, k`-6 -14, -12 -2 c, -1 -1.8`),
    stroke(5, k`8 -14, 16 -2 c, 27 -1.8`),
  ).holed(dot(31, -77, 2.2), slot(k`-32 -28, -12 -25, 6 -30, 13 -42`, 4), slot(k`-32 -39, -14 -40, 0 -44`, 4))

export const TURKEY = [
  design('tgTurkey', 'Turkey walking', 'turkey, walking, thanksgiving, gobbler, bird', walkingTurkey),
  design('tgTurkeyHead', 'Turkey head and snood', 'turkey, head, snood, wattle, gobbler', () =>
    layered(
      [
        k`-44 58 c, -34 30, -26 8, -26 -16, -20 -40, 0 -50, 18 -44, 26 -30 c, 62 -16 c, 62 -9 c, 26 -6 c, 12 0,
          6 12, 10 34, 22 58 c`.holed(
          dot(6, -29, 4.4),
          slot(k`32 -16, 48 -13`, 3.6),
          [
            [-8, 6],
            [-12, 20],
            [-2, 30],
            [-16, 36],
            [-4, 46],
          ].map(([x, y]) => dot(x, y, 3)),
        ),
        k`10 -50, 24 -58, 38 -48, 44 -28, 47 0, 48 24, 42 34, 35 24, 33 0, 26 -24`,
        k`10 2, 26 4, 30 20, 24 38, 12 38, 6 24`,
      ],
      { gap: 3.2 },
    ),
  ),
  badge('tgTurkeyBadge', 'Walking turkey badge', 'tgTurkey', { scale: 0.72 }),
  figure('tgRoast', 'Roast turkey', () => [roastTurkey(), k`-0.95 0.5, 0.95 0.5, 0.7 0.72, -0.7 0.72`]),
  figure('tgDrumstick', 'Drumstick', { soft: true }, () => [
    k`-0.1 -0.9, 0.3 -0.86, 0.6 -0.6, 0.62 -0.2, 0.36 0.08, 0 0.26, -0.16 0.34, -0.3 0.2, -0.4 -0.1,
      -0.42 -0.5`.holed(strip(0.07, k`-0.2 -0.36, -0.06 -0.62, 0.18 -0.7`)),
    k`-0.22 0.42, -0.36 0.3, -0.62 0.56, -0.84 0.56, -0.88 0.74, -0.7 0.78, -0.66 0.94, -0.48 0.9,
      -0.46 0.68`,
  ]),
  design('tgWishbone', 'Wishbone', 'wishbone, turkey bone, luck', () =>
    fused(
      both(stroke(taper(9, 12), k`0 -38, 14 -26, 26 0, 30 26, 26 52`)),
      half`0 -62, 8 -58, 9 -44, 6 -32, 0 -30`,
    ),
  ),
  design('tgFeather', 'Feather', 'feather, quill, turkey feather', () =>
    k`4 -62 c, 18 -44, 22 -16, 16 8 c, 9 8 c, 13 18 c, 3 30 c, 3 60 c, -3 60 c, -3 30 c, -14 20, -19 2 c,
      -12 -2 c, -20 -10 c, -18 -36, -8 -52`
      .holed(slot(k`1 -42, 0 22`, 3.8))
      .turned(16),
  ),
  design('tgFeatherTrio', 'Three feathers', 'feathers, turkey feathers', () =>
    each([-36, 0, 36], (lean) =>
      half`0 -62, 9 -56, 14 -40, 15 -24 c, 10 -22 c, 15 -16 c, 13 0, 3 12 c, 3 44 c, 0 44`
        .holed(slot(k`0 -46, 0 2`, 3.2))
        .at(0, 10, lean, lean ? 0.94 : 1.1)
        .at(0.9 * lean, lean ? 4 : -6),
    ),
  ),
]
