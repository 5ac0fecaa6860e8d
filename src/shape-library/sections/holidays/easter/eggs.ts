// Painted eggs.
import {
  band,
  beneath,
  design,
  dot,
  figure,
  half,
  k,
  layered,
  placed,
  rect,
  rhomb,
  S,
  shape,
  slot,
  solo,
  strip,
  twin,
  within,
  without,
  zigzag,
} from '../../../drawing'
import { bow, paintedEgg } from '../../../kits/holidays'
import { lowPolyEgg } from './breakfast'

/**
 * Two scales are mixed here. Entries made with figure, solo and shape are drawn within about one
 * unit of the centre, while the design entries use tens of units, so coordinates can't be copied
 * from one kind to the other. In the chevron egg the strips run out to 0.7 although the inner egg
 * is made with 0.52: they are meant to overshoot, and within trims them to the curve of the egg.
 */
export const EGGS = [
  solo('easEgg', 'Egg', { bends: true }, () => paintedEgg(0.7, S, 22)),
  design('easEggPoly', 'Egg (low-poly)', 'egg, low poly, faceted, easter', lowPolyEgg),
  figure('easEggFrame', 'Egg frame', () => band(0.13, paintedEgg(0.7, S, 24))),
  figure('easEggTwin', 'Egg (twin rule)', () => twin(paintedEgg(0.7, S, 24))),
  figure('easEggStripe', 'Striped egg', () =>
    without(
      paintedEgg(0.7, S, 28),
      ...placed(rect(1.4, 0.06).turned(-24), k`0 -0.56, 0 -0.2, 0 0.16, 0 0.52`),
    ),
  ),
  figure('easEggChevron', 'Chevron egg', () => [
    band(0.1, paintedEgg(0.7, S, 26)),
    within(
      paintedEgg(0.52, 0.76, 26),
      strip(0.1, k`-0.7 -0.18, 0 -0.32, 0.7 -0.18`),
      strip(0.1, k`-0.7 0.16, 0 0.02, 0.7 0.16`),
      strip(0.1, k`-0.7 0.5, 0 0.36, 0.7 0.5`),
    ),
  ]),
  figure('easEggZigzag', 'Zigzag egg', () => [
    band(0.1, paintedEgg(0.7, S, 26)),
    within(
      paintedEgg(0.52, 0.76, 26),
      strip(0.095, zigzag(0.7, 0.09, 6).at(0, -0.26)),
      strip(0.095, zigzag(0.7, 0.09, 6).at(0, 0.12)),
      strip(0.095, zigzag(0.7, 0.09, 6).at(0, 0.5)),
    ),
  ]),
  figure('easEggDots', 'Dotted egg', () =>
    paintedEgg(0.7, S, 24).holed(
      placed(
        rhomb(0.09, 0.1),
        k`0 -0.6, -0.26 -0.28, 0.26 -0.28, 0 0.02, -0.4 0.12, 0.4 0.12, -0.22 0.42, 0.22 0.42, 0 0.7`,
      ),
    ),
  ),
  figure('easEggBanded', 'Banded egg', () =>
    without(paintedEgg(0.7, S, 24), ...placed(rect(1, 0.045), k`0 -0.3, 0 -0.08, 0 0.28, 0 0.5`)),
  ),
  figure('easEggCrack', 'Cracked egg', () =>
    without(paintedEgg(0.7, S, 26), strip(0.09, zigzag(0.72, 0.13, 6).at(0, 0.02), 'square')),
  ),
  figure(
    'easEggShell',
    'Empty shell',
    { soft: true },
    () =>
      k`-0.66 0, -0.44 0.24, -0.22 -0.04, 0 0.24, 0.22 -0.04, 0.44 0.24, 0.66 0, 0.62 0.44, 0.42 0.8,
        0.16 0.95, -0.16 0.95, -0.42 0.8, -0.62 0.44`,
  ),
  shape('easEggPair', 'Egg pair', { wide: true, bends: true }, () => [
    paintedEgg(0.44, 0.8, 20).at(-0.46, 0.08),
    paintedEgg(0.44, 0.8, 20).at(0.46, -0.08),
  ]),
  design('easEggTrio', 'Three eggs', () => {
    // Just the right side is given, starting and ending on x 0. The egg is 67 tall, from -34 to
    // 33, and 50 wide at its broadest, at y 0.
    const egg = half`0 -34, 15 -24, 25 0, 22 20, 11 31, 0 33`
    // Here layered takes the front first: the middle egg leads, and the two outer ones share the
    // layer behind it, nested in one array. Their markings are cut after the eggs are placed, so
    // the holes are written in the coordinates of the whole drawing and do not follow an egg that
    // is moved. Shift the left egg from -36 and its five dots must be shifted by hand as well.
    return layered(
      [
        egg
          .at(0, 12, 0, 1.06)
          .holed(
            slot(k`-19 4, -10 -4, 0 5, 10 -4, 19 4`, 4),
            slot(k`-18 22, 0 27, 18 22`, 4),
            dot(0, -9, 3.4),
          ),
        [
          egg.at(-36, -2, -16).holed(
            [
              [-40, -18],
              [-29, -6],
              [-48, -4],
              [-38, 8],
              [-48, 16],
            ].map(([x, y]) => dot(x, y, 3.4)),
          ),
          egg
            .at(36, -2, 16)
            .holed(
              slot(k`28 -15, 38 -16, 50 -10`, 4),
              slot(k`32 -2, 42 -1, 53 4`, 4),
              slot(k`34 12, 42 14, 50 18`, 4),
            ),
        ],
      ],
      { gap: 3.4 },
    )
  }),
  figure('easEggBow', 'Egg with bow', () => {
    // The ribbon serves twice, as pieces to show and as the shape that clears room in the egg. The
    // level cut at y 0 is made in the egg's pieces alone, so it seems to pass behind the knot at
    // the same height and leaves the bow whole.
    const ribbon = bow(0, 0, 0.5)
    return [
      ribbon,
      beneath(paintedEgg(0.7, S, 24), ...ribbon).flatMap((piece) => without(piece, rect(1, 0.05))),
    ]
  }),
]
