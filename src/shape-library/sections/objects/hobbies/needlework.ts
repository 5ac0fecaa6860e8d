// Sewing, knitting and embroidery.
import {
  both,
  disc,
  each,
  figure,
  k,
  oval,
  rect,
  rhomb,
  sector,
  strip,
  together,
  twin,
  within,
} from '../../../drawing'

export const NEEDLEWORK = [
  figure('hobSewingMachine', 'Sewing machine', () => [
    rect(0.92, 0.13).chamfered(0.05).at(0, 0.62),
    rect(0.2, 0.5).at(0.6, 0.04),
    rect(0.8, 0.2).chamfered(0.1).at(0, -0.34),
    rect(0.17, 0.2).at(-0.63, -0.06),
    rect(0.045, 0.2).at(-0.63, 0.24),
    rect(0.07, 0.17).chamfered(0.05).at(0.86, -0.3),
    rect(0.05, 0.12).at(0.2, -0.6),
  ]),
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
  figure('hobPinCushion', 'Pin cushion', { soft: true }, () => [
    oval(0.76, 0.5, 18).at(0, 0.32),
    rect(0.44, 0.12).chamfered(0.05).at(0, 0.78),
    each(
      [
        { x: -0.36, lean: -26 },
        { x: 0.04, lean: 2 },
        { x: 0.42, lean: 26 },
      ],
      ({ x, lean }) => together([rect(0.035, 0.32).at(0, -0.3), disc(0.11, 10).at(0, -0.66)], x, 0, lean),
    ),
  ]),
  figure('hobKnitting', 'Knitting', { soft: true }, () => [
    disc(0.56, 20)
      .at(0, 0.38)
      .holed(each([-0.26, 0, 0.26], (y) => rect(0.3, 0.045).at(0, y + 0.38, -30))),
    both(
      ...[rect(0.04, 0.44).at(0, -0.5), disc(0.1, 10).at(0, -0.94)].map((piece) => piece.turned(30, 0, 0.3)),
    ),
  ]),
  figure('hobYarnBall', 'Ball of yarn', { soft: true }, () => {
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
