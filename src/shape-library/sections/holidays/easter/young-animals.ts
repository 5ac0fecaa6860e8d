// Chicks, ducklings and lambs.
import {
  both,
  design,
  dot,
  fused,
  half,
  k,
  layered,
  limb,
  type Piece,
  petals,
  slot,
  stacked,
  stroke,
} from '../../../drawing'
import { DUCKLING_BACK, DUCKLING_FRONT } from '../../../kits/animals/ducks'
import { pompom } from '../../../kits/animals/wool'
import { leg } from '../../../kits/birds'
import { chickPecking } from '../../../kits/chicks'

const cup = k`-32 -36 c, -22 -26 c, -13 -38 c, -4 -27 c, 5 -38 c, 14 -27 c, 23 -38 c, 32 -30 c, 32 -18, 22 -3, 0 2, -22 -3, -33 -20`

/** It still wears the top of its shell. */
const hatching = (): Piece[] =>
  stacked(
    [
      fused(
        k`22 -64 c, 35 -57 c, 22 -51 c, 26 -38, 24 -20, 0 -14, -24 -20, -26 -38, -22 -50, -20 -66, -8 -78, 8 -78, 18 -72`,
        k`-18 -40 c, -32 -44, -42 -56, -36 -60, -26 -56, -16 -50 c`,
      ).holed(dot(9, -60, 3)),
      cup,
      k`-21 -72 c, -19 -88, -6 -98, 8 -96, 19 -88, 23 -76 c, 14 -82 c, 7 -70 c, -2 -79 c, -10 -68 c`,
    ],
    { gap: 3.2 },
  )

/** The top of its shell lies behind it. */
const peeking = (): Piece[] => [
  ...stacked(
    [
      k`25 -51 c, 38 -45 c, 25 -39 c, 26 -20, 0 -14, -22 -20, -24 -42, -20 -54, -12 -60, -14 -70 c, -6 -65, -2 -72 c, 2 -65, 14 -63, 22 -57`.holed(
        dot(11, -48, 3.2),
      ),
      k`-32 -30 c, -22 -22 c, -13 -34 c, -4 -23 c, 5 -34 c, 14 -23 c, 23 -34 c, 32 -26 c, 34 -14, 26 -2, 18 0 c, -18 0 c, -28 -4, -34 -16`,
    ],
    { gap: 3.2 },
  ),
  k`-42 0 c, -60 -2, -66 -16, -60 -30 c, -52 -28 c, -54 -20 c, -45 -19 c, -47 -10 c, -38 -8 c`,
]

const waddling = (): Piece =>
  fused(
    k`${DUCKLING_FRONT}, 30 -28, 27 -17, 18 -9, -8 -9, -17 -15, ${DUCKLING_BACK}`,
    limb(k`2 -32, -6 -38, -13 -41`, [14, 11, 8]),
    stroke(5, k`-6 -12, -6 -3`),
    k`-10 -4 c, -6 -6, 6 -3, 8 0 c, -10 0 c`,
    stroke(5, k`12 -12, 20 -6`),
    k`16 -8 c, 24 -11, 31 -11 c, 27 -3, 20 1 c`,
  ).holed(dot(21, -52, 3))

const lambSniffing = (): Piece[] => {
  const flower = petals(8, 10, 2.6).scaled(13)
  const hoof = (x: number) => stroke(8.4, k`${x} -28, ${x} 0`, 'butt')
  return [
    ...layered(
      [
        fused(
          k`24 -64, 36 -66, 46 -58, 54 -44, 58 -33, 52 -26, 43 -28, 32 -38, 23 -50`,
          k`30 -60 c, 18 -58, 6 -46, 8 -38, 18 -40, 30 -50 c`,
        ).holed(dot(42, -48, 2.8)),
        pompom(12, 9, 7).at(29, -70),
        fused(pompom(35, 25, 12).at(-12, -46), pompom(8, 8, 6).at(-47, -54)),
        [-34, -19, -3, 12].map(hoof),
      ],
      { gap: 3, opening: 2 },
    ),
    fused(
      flower.at(74, -32),
      stroke(4.4, k`74 -28, 73 0`, 'butt'),
      k`73 -4 c, 80 -16, 92 -18 c, 88 -6, 78 -1`,
    ).holed(dot(74, -32, 4)),
  ]
}

const lambPortrait = () => {
  const face = half`0 -34, 17 -30, 23 -12, 18 14, 11 30, 0 34`.holed(
    ...both(dot(10, -4, 2.8)),
    k`-5 14 c, 5 14 c, 0 20 c`,
  )
  const ear = k`16 -22, 34 -30, 54 -26, 60 -15, 44 -7, 20 -8`
  return layered([pompom(25, 16, 9).at(0, -42), face, both(ear)], { gap: 3 })
}

/** One foot kicks back. */
const hen = (): Piece =>
  fused(
    k`52 -44 c, 53 -30 c, 43 -35 c, 42 -24, 36 -24, 34 -32 c, 32 -22, 24 -14, 8 -11, -10 -12, -24 -20, -32 -34, -38 -46,
    -46 -56 c, -37 -58, -41 -70 c, -30 -68, -28 -78 c, -16 -68, -10 -56, 0 -52, 12 -52, 22 -56, 30 -60 c, 29 -68, 35 -69, 37 -62 c, 41 -69, 47 -66, 45 -59 c, 52 -62, 55 -56, 50 -51 c`,
    leg(12, -14, { toes: 10, wide: 4.4 }),
    stroke(4.6, k`-6 -16, -14 -8 c, -28 -4`),
    stroke(4, k`-24 -9, -32 -1`),
  ).holed(dot(42, -48, 2.6), slot(k`-20 -36, -8 -26, 8 -26, 18 -38`, 3.2))

export const CHICKS = [
  design('easChick', 'Chick pecking', 'chick, pecking, baby chicken, easter, cute', chickPecking),
  design(
    'easChickShell',
    'Chick breaking out of its shell',
    'chick, hatching, egg shell, easter, baby chicken',
    hatching,
  ),
  design(
    'easChickEgg',
    'Chick peeking from its shell',
    'chick, egg shell, peeking, easter, hatched',
    peeking,
  ),
  design('easDuckling', 'Duckling waddling', 'duckling, waddling, baby duck, easter, cute', waddling),
  design('easLamb', 'Lamb sniffing a daisy', 'lamb, daisy, spring flowers, easter, cute', lambSniffing),
  design('easLambHead', 'Lamb head with its ear out', 'lamb, head, wool, easter, portrait', lambPortrait),
  design('easHen', 'Hen scratching the ground', 'hen, scratching, chicken, easter, farmyard', hen),
]
