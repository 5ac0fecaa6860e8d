// Mandalas that are something: a heart, a moon, a butterfly, a snowflake, and patterns of circles.
import {
  around,
  both,
  box,
  disc,
  fanned,
  fused,
  half,
  hoop,
  k,
  ngon,
  type Piece,
  sector,
  slot,
  stroke,
} from '../../../drawing'
import { crescentMoon } from '../../../kits/moons'
import { mandalaPen } from '../../../kits/pens'
import { flower, lobes, middle, petal, petals } from './petals'

const { dot } = mandalaPen

const ring = (radius: number, width: number): Piece => hoop(radius + width / 2, radius - width / 2, 48)

export const eggOfLife = () => fused(ring(14, 3.6), around(6, ring(14, 3.6), { radius: 26 }))

/** Seven circles of one size, each through the middle of its neighbours, in a scalloped ring. */
export const seedRing = () => [
  fused(ring(17, 3.4), around(6, ring(17, 3.4), { radius: 17 })),
  lobes(12, 45, { to: 50, isRound: true }).holed(disc(40.4, 36)),
]

/** Two circles through each other's middles; the lens between them is full. */
export const vesica = () =>
  fused(
    ring(30, 3.6).at(-15, 0),
    ring(30, 3.6).at(15, 0),
    half`0 -26 c, 5 -16, 7 -8, 7.6 0, 7 8, 5 16, 0 26 c`,
  )

export const heart = () =>
  half`0 -30 c, 7 -42, 20 -48, 34 -46, 45 -36, 48 -22, 44 -6, 32 12, 16 28, 0 42 c`.holed(
    flower(0, -8, 8, [12, 6], 3),
    both(petal(14, 8).at(24, -26, -60), dot(27, 4, 2.4), dot(13, 19, 2.2)),
    dot(0, 30, 2.2),
  )

export const crescent = () =>
  crescentMoon(0, 0, 60, { shift: 26 / 60, open: 60 }).holed(
    flower(-43, 0, 6, [8.6, 5.4], 2.6),
    [1, -1].flatMap((side) => [dot(-24.5, 41.7 * side, 4.4), dot(-1.5, 54.2 * side, 2.8)]),
  )

export const butterfly = () =>
  half`0 -22, 3 -22 c, 5 -34, 9 -44, 14 -49, 19 -53, 21 -47, 17 -44 c, 12 -40, 9 -32, 8 -24 c, 18 -38, 34 -49,
    52 -52 c, 59 -44, 60 -30, 54 -16, 42 -3, 22 2 c, 36 8, 44 18, 42 32, 32 50 c, 20 50, 10 38, 5 20, 3 34,
    0 38`.holed(
    both(
      petal(30, 12).at(14, -14, -36),
      dot(46, -36, 2.6),
      dot(34, -8, 2.4),
      dot(32, 26, 5),
      dot(19, 38, 2.4),
      slot(k`17 0, 7 2`, 2.4),
    ),
  )

/** Its point is up. */
export const pendant = () =>
  half`0 -62 c, 6 -44, 20 -24, 34 -6, 42 14, 38 32, 24 47, 0 52`.holed(
    flower(0, 14, 6, [10, 5.6], 3),
    petals(10, 22, 9, 5.6)
      .slice(1)
      .map((piece) => piece.at(0, 14)),
    dot(0, -20, 3.4),
    dot(0, -36, 2.6),
    dot(0, -48, 2),
  )

/** It stands on its straight side. */
export const halfMandala = () => {
  const outer = k`35 -4.8 c, 45 -6.8, 54 -5.4, 62 0 c, 54 5.4, 45 6.8, 35 4.8 c`.holed(petal(13, 5).at(41, 0))
  const inner = k`11 -3.6 c, 17 -6.4, 21.4 -4.8, 25 0 c, 21.4 4.8, 17 6.4, 11 3.6 c`
  return [
    fanned(9, outer, 0, 190, 350),
    sector(32.4, 27.6, 180, 360, 30),
    fanned(3, inner, 0, 212, 328),
    sector(8, 0, 180, 360, 12),
    box(-62, 3, 62, 8),
  ]
}

/** A hub with what grows out of it, and the same small in the hub. */
const rosette = (hub: number, around: readonly Piece[], ...holes: readonly Piece[]): Piece =>
  fused(disc(hub, 24), around).holed(holes, middle(5))

/** It stands on its soft foot; its tip bends to the right. */
const PAISLEY = k`0 2, -8 0, -13.6 -7, -14.6 -17, -11 -27, -4 -35, 3 -42, 4 -47, 3 -52 c, 11 -46, 14.6 -35,
  14.6 -22, 13 -9, 8 -1`.turned(90)

export const paisleyWheel = () =>
  rosette(
    21,
    around(6, PAISLEY.scaled(0.86), { radius: 13 }),
    ...around(6, PAISLEY.scaled(0.42), { radius: 22 }),
  )

const HEART = half`0 -31 c, 6 -36.6, 13 -36.4, 18 -28, 15 -16, 0 0 c`.turned(90)

export const hearts = () =>
  rosette(20, around(6, HEART.scaled(0.98), { radius: 15 }), ...around(6, HEART.scaled(0.38), { radius: 27 }))

const LEAF = half`0 -48 c, 5 -36, 9 -24, 6 -9, 0 0 c`.turned(90)

export const leaves = () =>
  rosette(
    15,
    around(8, LEAF, { radius: 11, first: -78.75 }),
    ...around(8, petal(27, 4.6), { radius: 22, first: -78.75 }),
  )

export const snowflake = () => {
  const twigs = [1, -1].flatMap((side) => [
    stroke(4.4, [
      { x: 24, y: 0 },
      { x: 37, y: 13 * side },
    ]),
    stroke(3.8, [
      { x: 42, y: 0 },
      { x: 51, y: 9 * side },
    ]),
  ])
  const arm = fused(stroke(5.6, k`8 0, 58 0`), twigs)
  return fused(ngon(6, 15), around(6, arm)).holed(ngon(6, 7))
}
