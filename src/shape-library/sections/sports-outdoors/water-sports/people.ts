// In the water and on it.
import { behind, both, dot, fused, k, type Piece, slot, stroke, taper } from '../../../drawing'
import { arm, athlete, head, leg, PONYTAIL, TOUSLED } from '../../../kits/athletes'
import { swell } from './water'

export const surfer = (): Piece[] => {
  // The fourth power keeps the board nearly full width for most of its length and thins it at the
  // nose: 6.8 at the tail, about 6.6 halfway, 3.8 at the tip.
  const board = stroke((share) => 6.8 - 3 * share ** 4, k`-44 0, 0 -1, 30 -5, 48 -13`, 'round')
  const wave = k`-70 26 c, -70 13 c, -50 11, -30 10, 0 11, 26 10, 46 2, 58 -13, 74 -18, 80 -8 c, 72 -10,
    66 -4, 68 8, 76 26 c`
  // The board is handed over with one leg, though both feet stand above it. Moving the board means
  // moving the ends of both legs.
  return [
    ...athlete({
      trunk: k`4 -70, -6 -40`,
      head: head(12, -88, 8, TOUSLED),
      far: [
        arm(k`4 -70, 24 -62, 46 -70`),
        leg(k`-6 -40, -28 -30, -22 -8, -12 -8`, board),
        leg(k`-6 -40, 20 -36, 14 -9, 24 -11`),
        arm(k`4 -70, -18 -74, -36 -88`),
      ],
    }),
    wave.holed(slot(k`-52 18, -24 17, 4 18`, 3.1), slot(k`22 18, 42 13, 55 2`, 3.1)),
  ]
}

export const swimmer = (): Piece[] => {
  const water = swell(66, { top: -13, swing: 6, foot: 8 })
  const body = athlete({
    trunk: k`6 -22, -14 -20, -34 -12`,
    head: head(25, -26, -14),
    far: [leg(k`-34 -12, -50 -12, -64 -20, -74 -22`), arm(k`6 -22, 28 -48, 54 -26`)],
  })
  // Each piece of the body is cut back where the water covers it, and one piece may come back as a
  // list, hence the flatMap. The cut uses the water before its slots are made, so the slots don't
  // count as places where the body shows.
  return [
    ...body.flatMap((piece) => behind(piece, [water], { gap: 2.8 })),
    water.holed(slot(k`-52 0, -38 1, -24 0`, 2.9), slot(k`14 0, 30 1, 46 0`, 2.9)),
  ]
}

/**
 * The head is made at the origin so that mirroring and the turn of 166 degrees act about its own
 * place, and is then moved below the shoulders. The hips, at y -108, are the highest point of the
 * pike. The jets of the splash start at y 0 and 3 or 8 from the middle, inside the water, so they
 * fuse with it.
 */
export const diver = (): Piece[] => [
  ...athlete({
    trunk: k`-22 -74, -24 -92, -12 -108`,
    head: head(0, 0).mirrored().at(-20, -53, 166),
    far: [leg(k`-12 -108, 16 -94, 42 -80, 52 -75`)],
    near: [arm(k`-21 -74, 4 -72, 32 -74`)],
  }),
  fused(
    swell(52, { top: -6, swing: 4, foot: 4 }),
    both(
      stroke(taper(8, 4), k`8 0, 11 -15, 20 -25, 31 -25, 37 -17`),
      stroke(taper(7, 4), k`3 0, 4 -18, 9 -32`),
    ),
  ),
  ...both(dot(45, -22, 2.8)),
]

export const kayaker = (): Piece[] => {
  const blade = k`-3 0 c, -5.4 -9, -4.6 -18, 0 -24 c, 4.6 -18, 5.4 -9, 3 0 c`
  // The shaft falls 48 over 82, about 30 degrees, so blades drawn upright fit it at -60 and 120,
  // half a turn apart. Each is set 2 units in from the shaft's end to overlap it.
  const paddle = fused(
    stroke(3.4, k`-38 -66, 44 -18`, 'butt'),
    blade.at(-36, -65, -60),
    blade.at(42, -19, 120),
  )
  const hull = k`-64 -14 c, -40 -13, -16 -15 c, 18 -15 c, 40 -13, 64 -14 c, 50 -5, 30 -1, -30 -1, -50 -5`
  // The hull goes in among the limbs, as its own piece and joint, so the athlete is fitted to it.
  // The trunk ends at y -14, within the hull. The water starts at y 3, below the hull's lowest
  // edge at -1, so nothing has to be cut behind it.
  return [
    ...athlete({
      trunk: k`-2 -50, -4 -14`,
      head: head(4, -70, 4, PONYTAIL),
      far: [{ piece: hull, joint: hull }],
      near: [arm(k`-2 -50, 2 -30, 20 -32`, paddle)],
    }),
    swell(66, { top: 3, swing: 5, foot: 14, crests: 5 }),
  ]
}
