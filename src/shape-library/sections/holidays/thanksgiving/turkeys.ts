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
  type Piece,
  slot,
  strip,
  stroke,
  taper,
} from '../../../drawing'
import { leg } from '../../../kits/birds'
import { roastTurkey } from '../../../kits/harvest'
import { turkeyPortrait } from './pilgrims'

/** Seven feathers behind a body. */
export const displayingTurkey = () => {
  // Drawn upright from its foot at y 0 to the tip at y -64, so that a turn swings it about the
  // foot. Y grows downwards here.
  const feather = k`-5 0 c, -12 -46, -8 -60, 0 -64, 8 -60, 12 -46, 5 0 c`
  const body = k`0 -34, 16 -28, 23 -10, 18 10, 0 18, -18 10, -23 -10, -16 -28`
  // The eyes and beak are cut after the circle and neck are fused. The circle ends at y -32.5 and
  // the beak hole at -32, so the hole runs through both shapes and has to be cut from their union.
  const head = fused(dot(0, -42, 9.5), k`-6 -40 c, 6 -40 c, 9 -20, -9 -20`).holed(
    dot(-3.6, -44, 1.7),
    dot(3.6, -44, 1.7),
    k`-3 -38 c, 3 -38 c, 0 -32 c`,
  )
  // The leans are 26 degrees apart and even about 0, so the fan matches on both sides. Changing
  // one means changing its opposite.
  const feathers = [-78, -52, -26, 0, 26, 52, 78].map((lean) => feather.at(0, -4, lean, 1.15))
  // The list runs from front to back: head, body, then feathers. The legs stay outside the
  // layering and start at y 20, just below the body's lowest given point at 18.
  return [...layered([head, body, feathers], { gap: 3 }), ...both(stroke(3.6, k`7 20, 7 32 c, 14 34`))]
}

/**
 * Both legs start at y -18, slightly inside the belly outline, so that fusing leaves no seam. The
 * holes come last and cut through the finished silhouette.
 */
const turkeyWalking = (): Piece =>
  fused(
    k`70 -101 c, 58 -95, 57 -90, 62 -82, 60 -74, 55 -72, 57 -64, 54 -58, 56 -46, 50 -30, 36 -19, 14 -15, -10 -17, -26 -26,
    -36 -22 c, -50 -12, -62 -16 c, -60 -22 c, -70 -24, -75 -32 c, -70 -37 c, -79 -42, -80 -52 c, -72 -54 c, -76 -62, -70 -68 c, -52 -72, -36 -70, -16 -74, 6 -74, 26 -70, 38 -72, 44 -84, 45 -98, 52 -107, 61 -106`,
    stroke(4.8, k`60 -103, 69 -94, 69 -82`),
    stroke(4.6, k`52 -46, 60 -32`),
    leg(24, -18, { toes: 11, wide: 4.8, lean: 4 }),
    leg(2, -18, { toes: 11, wide: 4.8, lean: -4 }),
  ).holed(
    dot(54, -99, 2.6),
    slot(k`32 -58, 24 -38, 2 -34, -18 -42`, 3.2),
    slot(k`-56 -28, -36 -40`, 3),
    slot(k`-64 -44, -40 -51`, 3),
    slot(k`-60 -60, -40 -61`, 3),
  )

/**
 * The badge finds its drawing through the id 'tgTurkey', so the two strings must change together.
 * In the feather trio a lean of 0 counts as false: the middle feather gets scale 1.1 and shift -6,
 * while a lean of -36 gives 0.94, x -32.4 and y 4.
 */
export const TURKEY = [
  design('tgTurkey', 'Turkey walking', 'turkey, walking, thanksgiving, gobbler, bird', turkeyWalking),
  design(
    'tgTurkeyHead',
    'Turkey head and snood',
    'turkey, head, snood, wattle, thanksgiving',
    turkeyPortrait,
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
