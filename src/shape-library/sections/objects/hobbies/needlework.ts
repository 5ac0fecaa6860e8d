// Sewing, knitting and embroidery.
import {
  both,
  box,
  design,
  disc,
  each,
  figure,
  fused,
  half,
  k,
  layered,
  rect,
  rhomb,
  sector,
  slot,
  strip,
  stroke,
  together,
  twin,
  within,
} from '../../../drawing'

/**
 * The sewing machine's parts overlap on purpose, such as the column ending at 36 over a base that
 * starts at 32, so that fusing gives one body before the holes are cut. Each groove on the spool
 * slants by 0.18, and the shift of -0.045 centres it on its y: for y 0 the corners run from -0.135
 * to 0.135. The ball's threads in the knitting are laid out about the origin and need the same
 * move of 20 as the ball. The button's holes start 0.24 out on the x axis and are turned about the
 * origin to the four diagonals.
 */
export const NEEDLEWORK = [
  design('hobSewingMachine', 'Sewing machine', 'sewing machine, sewing, dressmaking', () =>
    fused(
      k`-52 -44 c, 40 -44 c, 50 -44, 56 -38, 56 -28 c, 56 36 c, 26 36 c, 26 6, 24 -8, 12 -12 c, -30 -12 c, -30 0 c,
        -52 0 c`,
      box(-20, -56, -14, -42, 1),
      box(-26, -60, -8, -54, 2),
      box(54, -28, 62, -16),
      box(60, -34, 68, -10, 3),
      box(-43.4, -4, -38.6, 18),
      box(-49, 16, -33, 21, 1),
      box(-62, 32, 62, 52, 5),
    ).holed(disc(7, 24).at(41, -22), slot(k`-36 -29, 18 -29`, 4)),
  ),
  figure('hobThreadSpool', 'Thread spool', () => [
    rect(0.62, 0.14).chamfered(0.05).at(0, -0.72),
    rect(0.62, 0.14).chamfered(0.05).at(0, 0.72),
    rect(0.46, 0.64).holed(
      each([-0.32, 0, 0.32], (y) =>
        k`-0.36 ${y + 0.09}, 0.36 ${y - 0.09}, 0.36 ${y}, -0.36 ${y + 0.18}`.at(0, -0.045),
      ),
    ),
  ]),
  figure('hobNeedleThread', 'Needle & thread', { soft: true }, () =>
    together(
      [
        k`-0.1 -0.95, 0.1 -0.95, 0.17 -0.8, 0.17 -0.3, 0 0.95, -0.17 -0.3, -0.17 -0.8`.holed(
          rhomb(0.08, 0.24).at(0, -0.56),
        ),
        strip(
          0.1,
          k`0.1 -0.56, -0.36 -0.64, -0.62 -0.42, -0.6 -0.12, -0.38 0.1, -0.4 0.34, -0.64 0.5, -0.56 0.76,
            -0.26 0.82`,
        ),
      ],
      0,
      0,
      30,
    ),
  ),
  design('hobPinCushion', 'Pin cushion', 'pin cushion, pins, sewing', () => {
    // The point of the pin is near the origin and the head is above it, so at() tilts the pin
    // about its point and then puts that point on the cushion. The shaft ends at -28, inside the
    // head, which reaches down to -24.6, so the two fuse.
    const pin = fused(stroke(4, k`0 -1, 0 -28`), disc(7.4, 22).at(0, -32))
    return [
      half`0 -22, 14 -25, 36 -20, 52 -4, 54 18, 42 38, 20 48, 0 48`.holed(
        slot(k`0 -12, 0 38`, 3.2),
        both(slot(k`8 -12, 24 8, 18 36`, 3.2), slot(k`18 -13, 42 6, 36 30`, 3.2)),
      ),
      pin.at(-24, -24, -20),
      pin.at(4, -27, 6),
      pin.at(30, -22, 30),
    ]
  }),
  design('hobKnitting', 'Knitting', 'knitting, knitting needles, wool, yarn', () => [
    layered(
      [
        fused(disc(36, 56).at(0, 20), stroke(4.8, k`16 48, 34 61, 56 57, 60 42`)).holed(
          [
            k`-26 -6, -8 -20, 14 -24`,
            k`-28 6, -6 -10, 24 -14`,
            k`-26 17, -4 1, 28 -3`,
            k`-14 26, 0 15`,
            k`0 29, 12 12`,
            k`14 25, 22 10`,
          ].map((thread) => slot(thread, 3.4).at(0, 20)),
        ),
        both(fused(stroke(5, k`34 -52, 0 6`), disc(8, 24).at(36, -56))),
      ],
      { gap: 3.2 },
    ),
  ]),
  figure('hobYarnBall', 'Ball of yarn', { soft: true }, () => {
    // A quarter ring 0.09 wide, from straight up to straight right, centred at the lower left of
    // the ball. The three radii step by 0.28, which spaces the threads evenly. Clipping them to a
    // disc of 0.66 inside the ball's 0.8 leaves a solid rim of 0.14, so no thread cuts through the
    // edge.
    const wound = (radius: number) => sector(radius + 0.045, radius - 0.045, -90, 0, 12).at(-0.66, 0.56)
    return [
      disc(0.8, 22)
        .at(0, -0.1)
        .holed(within(disc(0.66, 20).at(0, -0.1), wound(0.55), wound(0.83), wound(1.11))),
      strip(0.09, k`0.36 0.5, 0.66 0.6, 0.74 0.76, 0.56 0.88, 0.1 0.88`),
    ]
  }),
  figure('hobCrochetHook', 'Crochet hook', { soft: true }, () =>
    together(
      [
        strip(0.15, k`0 0.2, 0 -0.82, 0.1 -0.92, 0.24 -0.86, 0.26 -0.66`),
        rect(0.13, 0.42).chamfered(0.05).at(0, 0.54),
      ],
      0,
      0,
      -32,
    ),
  ),
  figure('hobButton', 'Button', { soft: true, regular: true }, () => [
    disc(0.95, 24).holed(disc(0.68, 18)),
    disc(0.56, 16).holed(each([45, 135, 225, 315], (turn) => disc(0.1, 8).at(0.24, 0).turned(turn))),
  ]),
  figure('hobHoop', 'Embroidery hoop', { soft: true }, () => [
    twin(disc(0.84, 26).at(0, 0.1), { outer: 0.13, gap: 0.09, inner: 0.09 }),
    rect(0.19, 0.12).chamfered(0.05).at(0, -0.82),
    both(rect(0.05, 0.08).at(0.1, -0.9)),
  ]),
]
