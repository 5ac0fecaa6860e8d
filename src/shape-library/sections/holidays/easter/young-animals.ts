// Chicks, ducklings and lambs.
import {
  both,
  crease,
  design,
  dot,
  fused,
  half,
  k,
  layered,
  type Piece,
  petals,
  stacked,
  stroke,
  taper,
} from '../../../drawing'
import { DUCKLING_BACK, DUCKLING_FRONT } from '../../../kits/animals/ducks'
import { HEN_COMB, HEN_FACE } from '../../../kits/animals/hens'
import { woollyLamb } from '../../../kits/animals/lambs'
import { pompom } from '../../../kits/animals/wool'
import { leg } from '../../../kits/birds'
import { chickPecking } from '../../../kits/chicks'

/**
 * The rim is a zigzag: its teeth stand at y -36 to -38 and its valleys at -26 and -27, while the
 * bowl curves down to 0. The body in hatching runs on to y -14, well past those valleys, so the
 * chick still fills the notches. Raise that lower edge above -27 and a gap opens between bird and
 * shell.
 */
const cup = k`-32 -36 c, -22 -26 c, -13 -38 c, -4 -27 c, 5 -38 c, 14 -27 c, 23 -38 c, 32 -30 c, 32 -18, 22 -3, 0 2,
  -22 -3, -33 -20`

/** It still wears the top of its shell. */
const hatching = (): Piece[] =>
  stacked(
    [
      fused(
        k`22 -64 c, 35 -57 c, 22 -51 c, 26 -38, 24 -20, 0 -14, -24 -20, -26 -38, -22 -50, -20 -66, -8 -78, 8 -78,
          18 -72`,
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
      k`25 -51 c, 38 -45 c, 25 -39 c, 26 -20, 0 -14, -22 -20, -24 -42, -22 -54, -13 -65, -2 -67, 0 -76 c, 6 -73,
        7 -70 c, 12 -75, 15 -74 c, 15 -69, 14 -66 c, 22 -60`.holed(dot(11, -48, 3.2)),
      k`-32 -30 c, -22 -22 c, -13 -34 c, -4 -23 c, 5 -34 c, 14 -23 c, 23 -34 c, 32 -26 c, 34 -14, 26 -2, 18 0 c,
        -18 0 c, -28 -4, -34 -16`,
    ],
    { gap: 3.2 },
  ),
  k`-42 0 c, -60 -2, -66 -16, -60 -30 c, -52 -28 c, -54 -20 c, -45 -19 c, -47 -10 c, -38 -8 c`,
]

/** One webbed foot in the air, the other on the ground. */
const waddling = (): Piece =>
  fused(
    k`${DUCKLING_FRONT}, 31 -32, 29 -20, 19 -10, -4 -9, -17 -17, ${DUCKLING_BACK}`,
    stroke(5, k`-4 -12, -4 -4`),
    k`-8 0 c, -7 -4, -2 -5, 4 -3, 9 0 c`,
    stroke(5, k`12 -12, 21 -8`),
    k`18 -12 c, 24 -12, 30 -16, 34 -18 c, 33 -11, 28 -4, 21 -4 c`,
  ).holed(dot(20, -57, 2.9), crease(k`-16 -33, -6 -22, 6 -22, 14 -32`, 4))

/**
 * One leg outline is copied to four x positions. Its foot is at y 0 and its top at -27, which
 * reaches up into the wool, whose middle hangs down to about -20, so no leg looks detached. The
 * flower's stalk ends at y 0 as well, which puts lamb and daisy on the same ground.
 */
const lambSniffing = (): Piece[] => {
  // The flower is made about its own middle, so moving it to 78, -33 puts that middle exactly
  // where the round hole is cut later. The hole has radius 4.6 and ends at y -28.4, and the stalk
  // starts at -28, just below it.
  const flower = petals(8, 10, 2.6).scaled(15)
  return [
    ...woollyLamb(
      { x: 31, y: -47, degrees: 8 },
      pompom(34, 22, 11).at(-10, -42),
      [17, 2, -20, -34].map((x) => k`-5 -27, 5 -27, 3.8 -14, 3.6 -7, 5.4 0 c, -4.4 0 c, -3.8 -8`.at(x, 0)),
      k`-38 -50, -48 -56, -53 -48, -51 -38, -46 -34, -40 -38`,
    ),
    fused(
      flower.at(78, -33),
      stroke(4.8, k`78 -28, 76 0`, 'butt'),
      k`76 -3 c, 83 -16, 96 -18 c, 92 -5, 81 0 c`,
    ).holed(dot(78, -33, 4.6)),
  ]
}

/**
 * Only the right half of the face is written out, from the brow at 0 -26 round the ear to the chin
 * at 0 35. The wool is centred at y -32 and reaches down to about -12, so it overlaps the brow.
 * The face comes first in the list and therefore lies in front, with a gap of 3.4 kept between the
 * two.
 */
const lambPortrait = () =>
  layered(
    [
      half`0 -26, 12 -25, 19 -16 c, 32 -26, 50 -23, 59 -10 c, 46 3, 32 2, 21 -3 c, 20 14, 14 28, 8 34, 0 35`.holed(
        both(dot(10.4, -3, 3.2, 4)),
        k`-6.4 16 c, 6.4 16 c, 0 23 c`,
        crease(k`-7 27, 0 29.4, 7 27`, 3.4),
      ),
      pompom(29, 20, 9).at(0, -32),
    ],
    { gap: 3.4 },
  )

/** Her beak is in the ground, one foot kicks back. */
const hen = (): Piece[] => [
  fused(
    k`${HEN_FACE.at(50, -27, 44, 1.2)}, 30 -16, 18 -13, 0 -13, -18 -18, -30 -30, -36 -42, -46 -48 c, -41 -54, -50 -62 c,
      -42 -64, -44 -74 c, -32 -74, -22 -66, -10 -61, 6 -60, 20 -56, 31 -50, ${HEN_COMB.at(50, -27, 44, 1.2)}`,
    leg(14, -16, { toes: 10, wide: 4.6 }),
    stroke(4.8, k`-8 -18, -18 -9, -30 -6`),
    stroke(taper(4.8, 3.4), k`-29 -6, -38 -11`),
    stroke(taper(4.8, 3.4), k`-29 -6, -39 -2`),
  ).holed(dot(50, -27, 2.8), crease(k`-20 -44, -12 -30, 6 -28, 18 -38`, 4.6)),
  dot(-52, -14, 3.2),
  dot(-58, -3, 3.2),
]

/**
 * The list also holds the duckling, the lambs and the hen, despite its name. It is a plain array,
 * not wrapped in a section as the Eid shapes are. Drawing functions are handed over uncalled, and
 * they may return a single piece, as waddling does, or a list.
 */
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
