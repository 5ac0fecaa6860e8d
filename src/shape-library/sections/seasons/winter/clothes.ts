// Warm clothes.
import {
  both,
  box,
  design,
  disc,
  each,
  figure,
  half,
  k,
  layered,
  type Piece,
  placed,
  rect,
  rhomb,
  slot,
  stroke,
  together,
} from '../../../drawing'
import { bobbleHat, mitten, woundScarf } from '../../../kits/clothes'

/** A knitted cap whose sides hang down over the ears, with cords. */
const earflapHat = (): Piece[] => [
  disc(10, 16).at(0, -58),
  half`0 -46, 26 -40, 42 -18, 44 12, 40 32, 30 42, 22 32, 16 12 c, 0 10 c`.holed(
    k`-34 -8 c, -22 -20 c, -11 -8 c, 0 -20 c, 11 -8 c, 22 -20 c, 34 -8 c, 34 0 c, 22 -11 c, 11 0 c, 0 -11 c,
      -11 0 c, -22 -11 c, -34 0 c`,
  ),
  ...both(stroke(6, k`31 40, 34 54`), disc(7, 12).at(35, 62)),
]

/** A knitted sock with heel and toe patches. */
const woolSock = (): Piece[] =>
  layered(
    [
      box(-32, -60, 12, -42, 5).holed([-22, -10, 2].map((x) => slot(k`${x} -55, ${x} -47`, 4))),
      k`24 16 c, 42 24, 50 40, 40 54, 20 57 c, 30 40, 30 28`,
      k`-30 14 c, -14 20, -4 34, -4 56 c, -24 52, -36 36`,
      k`-28 -40 c, 8 -40 c, 8 0, 26 16, 44 28, 44 56, 10 57, -20 50, -30 20`.holed(
        slot(k`-21 -28, 1 -28`, 5),
        slot(k`-21 -15, 1 -15`, 5),
        slot(k`-21 -2, 2 -2`, 5),
      ),
    ],
    { gap: 3.2 },
  )

/**
 * The mitten pair is shifted, turned and shrunk through `together` before `both` mirrors it, so
 * each mitten keeps to its own side. On the beanie the middle slot lies on x 0 and stays outside
 * `both`, which would only double it. The coat halves start at x 0.05, so mirroring leaves a front
 * opening of 0.1. The boot's sole begins 5 below the upper, and its outline steps up from 57 to 52
 * three times to form the tread.
 */
export const WEAR = [
  figure('winMittenPair', 'Mittens', () => both(together(mitten(), 0.56, 0, 8, 0.76))),
  design('winScarf', 'Scarf', 'scarf, woolly scarf, winter', () =>
    woundScarf([slot(k`-9 -10, 9 -10`, 5), slot(k`-9 2, 9 2`, 5)]),
  ),
  design('winScarfKnot', 'Knotted scarf', 'scarf, knot, woolly scarf, winter', () => {
    // One tail, hanging straight down from y 0, serves for both sides. The fringe starts at y 50,
    // 2 above the hem at 52, so it has no gap to the cloth.
    const end = [
      k`-10 0 c, 10 0 c, 15 52 c, -15 52 c`.holed(slot(k`-8 36, 8 36`, 4.4)),
      ...[-10, 0, 10].map((x) => stroke(5, k`${x} 50, ${x} 64`)),
    ]
    // Front to back: the knot, the loop, the tails. The tails start at y 0, inside the knot's span
    // of -18 to 8, which covers their tops. The left one turns by 16 and the right by -16, so they
    // spread: the middle of the left hem, (0, 52), lands near (-23, 50). They share one nested
    // list, so the gap of 3.2 is kept to the other layers and not between the two.
    return layered(
      [
        box(-14, -18, 14, 8, 7),
        k`0 -56, 34 -50, 52 -34, 40 -14, 0 -4, -40 -14, -52 -34, -34 -50`.holed(
          k`0 -45, 24 -42, 36 -33, 26 -25, 0 -21, -26 -25, -36 -33, -24 -42`,
        ),
        [...together(end, -9, 0, 16), ...together(end, 9, 0, -16)],
      ],
      { gap: 3.2 },
    )
  }),
  figure('winBobbleHat', 'Bobble hat', () => bobbleHat()),
  design('winBeanie', 'Beanie', 'beanie, knitted hat, woolly hat', () => [
    half`0 -54, 28 -47, 45 -20, 48 14 c, 0 14 c`.holed(
      slot(k`0 -40, 0 5`, 4),
      both(slot(k`14 -36, 21 -14, 22 5`, 4)),
    ),
    box(-55, 19, 55, 48, 9).holed(each([-36, -18, 0, 18, 36], (x) => slot(k`${x} 26, ${x} 41`, 4))),
  ]),
  design('winEarflapHat', 'Earflap hat', 'earflap hat, woolly hat, winter', earflapHat),
  design('winWoolSock', 'Wool sock', 'wool sock, sock, knitted', woolSock),
  design('winSnowBoot', 'Snow boot', 'snow boot, winter boot, fur', () => [
    k`-36 -38, -40 -48, -34 -58, -10 -60, 12 -58, 18 -48, 14 -38, -10 -36`,
    k`-31 -31 c, 10 -31 c, 10 0, 20 12, 42 20, 50 32, 49 40 c, -32 40 c, -30 10`.holed(
      [-20, -6, 8].map((y) => slot(k`-11 ${y}, 2 ${y}`, 4.4)),
    ),
    k`-33 45 c, 50 45 c, 50 57 c, 40 57 c, 40 52 c, 30 52 c, 30 57 c, 14 57 c, 14 52 c, 4 52 c, 4 57 c, -12 57 c,
      -12 52 c, -22 52 c, -22 57 c, -33 57 c`,
  ]),
  figure('winCoat', 'Winter coat', () => [
    both(
      k`0.05 -0.5, 0.26 -0.62, 0.52 -0.52, 0.92 0.3, 0.68 0.44, 0.5 0.08, 0.56 0.92, 0.05 0.92`.holed(
        rect(0.13, 0.04).at(0.3, 0.36),
      ),
    ),
    k`-0.34 -0.74, -0.2 -0.95, 0.2 -0.95, 0.34 -0.74, 0 -0.58`,
  ]),
  figure('winJumper', 'Knitted jumper', { soft: true }, () => [
    k`-0.46 -0.62, -0.2 -0.62, 0 -0.46, 0.2 -0.62, 0.46 -0.62, 0.92 -0.1, 0.92 0.42, 0.66 0.42, 0.66 0.1,
      0.48 -0.12, 0.5 0.6, -0.5 0.6, -0.48 -0.12, -0.66 0.1, -0.66 0.42, -0.92 0.42, -0.92 -0.1`.holed(
      placed(rhomb(0.1, 0.15), k`-0.27 0.08, 0 0.08, 0.27 0.08`),
    ),
    rect(0.5, 0.1).at(0, 0.8),
    both(rect(0.13, 0.08).at(0.79, 0.58)),
  ]),
  figure('winGlove', 'Glove', { soft: true }, () => [
    k`-0.4 0.4, -0.42 0.14, -0.78 -0.12, -0.82 -0.3, -0.68 -0.4, -0.42 -0.26, -0.42 -0.72, -0.34 -0.8,
      -0.24 -0.74, -0.2 -0.36, -0.15 -0.36, -0.15 -0.86, -0.05 -0.95, 0.06 -0.86, 0.07 -0.36, 0.12 -0.36,
      0.14 -0.82, 0.24 -0.9, 0.34 -0.8, 0.33 -0.32, 0.38 -0.3, 0.42 -0.6, 0.52 -0.66, 0.6 -0.56, 0.54 0,
      0.44 0.4`,
    rect(0.46, 0.2).chamfered(0.07).at(0.02, 0.77),
  ]),
  design('winHatScarfSet', 'Hat & scarf', 'bobble hat, scarf, woolly hat, winter', () => {
    // Drawn around its own origin, so the shift by (-34, -30) below can place it without changing
    // these points. The cuff starts at 17, 5 below the crown.
    const hat = [
      disc(11, 18).at(0, -50),
      k`-36 12 c, -35 -12, -22 -36, 0 -42, 22 -36, 35 -12, 36 12 c`.holed(
        slot(k`-11 -26, -14 3`, 4),
        slot(k`11 -26, 14 3`, 4),
      ),
      box(-42, 17, 42, 36, 7),
    ]
    // Hat and scarf are each one layer, with the hat in front. The gap of 4 therefore runs between
    // the two garments, while the parts within each keep the spacing they were drawn with.
    return layered(
      [together(hat, -34, -30), together(woundScarf([slot(k`-8 -4, 8 -4`, 5)]), 30, 34, 0, 0.95)],
      { gap: 4 },
    )
  }),
]
