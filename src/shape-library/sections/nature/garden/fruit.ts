// Fruit and what it grows on.
import {
  both,
  box,
  design,
  disc,
  each,
  figure,
  fringe,
  fused,
  half,
  k,
  layered,
  oval,
  type Piece,
  placed,
  slot,
  strip,
  stroke,
  together,
} from '../../../drawing'
import { bramble, leaf, leafFrom } from '../../../kits/plants'

/** A stick with its crinkled leaf. */
const rhubarbStick = (): Piece[] => [
  k`-6 -10 c, 6 -10 c, 8 58 c, -8 58 c`.holed(slot(k`0 6, 0 50`, 3.4)),
  k`0 -4 c, ${fringe(k`0 -4, -22 -8, -24 -30, -10 -52, 0 -60, 10 -52, 24 -30, 22 -8, 0 -4`, 11, 4, { style: 'soft' })}`.holed(
    slot(k`0 -12, 0 -46`, 3),
    slot(k`4 -16, 13 -28`, 3),
    slot(k`-4 -16, -13 -28`, 3),
  ),
]

/**
 * The design entries draw in tens of units and the figure entries within about one unit of the
 * centre, so numbers cannot be carried from one kind to the other. In both, y grows downwards. An
 * outline written with half starts and ends on x 0 and gives the right side alone. Each drawing
 * sits in a function, so its pieces are built when that function is called.
 */
export const FRUIT = [
  design('gdnStrawberry', 'Strawberry', 'strawberry, berry', () => [
    half`0 -24, 24 -32, 44 -18, 38 16, 16 48, 0 58`.holed(
      placed(oval(2.8, 4.4, 12), k`-24 -2, -8 4, 8 4, 24 -2, -16 20, 0 22, 16 20, -7 38, 7 38`),
    ),
    each([-170, -130, -50, -10], (degrees) => leafFrom(0, -32, degrees, 34, 15)),
    stroke(6, k`0 -30, 2 -46, 10 -58`),
  ]),
  design('gdnRaspberry', 'Raspberry', 'raspberry, berry', () => bramble([4, 5, 4, 3, 2])),
  design('gdnRhubarb', 'Rhubarb', 'rhubarb, sticks of rhubarb', () =>
    layered(
      [rhubarbStick(), together(rhubarbStick(), -28, 6, -22, 0.9), together(rhubarbStick(), 28, 6, 22, 0.9)],
      { gap: 3.2 },
    ),
  ),
  figure('gdnCurrants', 'Currants', () => [
    strip(0.09, k`-0.2 -0.95, 0 -0.4, 0 0.6`),
    placed(disc(0.2, 11), k`-0.3 -0.3, 0.3 -0.14, -0.3 0.16, 0.3 0.32, 0 0.72`),
    both(strip(0.07, k`0 -0.34, 0.26 -0.2`), strip(0.07, k`0 0.12, 0.26 0.26`)),
    leaf(0.5, 0.34).at(-0.14, -0.8, 74),
  ]),
  design('gdnGooseberry', 'Gooseberries', 'gooseberries, berries', () => {
    // The two numbers of the oval are half-widths, which leaves room for a middle slit 60 high.
    // The side slit is written once at x 19, leaning -15, and both adds its mirror image.
    const berry = oval(42, 46, 26).holed(
      box(-4.5, -30, 4.5, 30, 4),
      both(box(-4, -22, 4, 22, 3.6).at(19, 0, -15)),
    )
    // The stalk starts at y -44, just inside the berry's top at -46, so that the two fuse into one
    // piece.
    const hanging = fused(berry, stroke(6, k`0 -44, 6 -70`))
    // The front layer comes first, and the two rear berries share the second. They are 42 wide to
    // each side but only 40 from the middle, so they overlap around x 0 from about y 2 to 30. The
    // front berry reaches down to 26 and its gap of 4 covers the rest; moving it up would bare
    // that overlap.
    return layered([hanging.at(0, -20), [hanging.at(-40, 16), hanging.at(40, 16)]], {
      gap: 4,
      dropsCutHoles: true,
    })
  }),
  design('gdnAppleTree', 'Apple tree', 'apple tree, tree, orchard', () => {
    // Drawn around the origin, so each point given to placed below is the centre of an apple.
    const apple = half`0 -5, 4 -7, 8 -3, 7 4, 3 8, 0 7`
    // The five discs must overlap to fuse into one crown before the apples are cut out of it. The
    // lowest discs end at y 20 and the trunk starts at 22, which keeps the trunk a separate piece.
    return [
      fused(both(disc(24, 40).at(26, -16), disc(20, 36).at(12, 0)), disc(29, 48).at(0, -36)).holed(
        placed(apple, k`-28 -18, 0 -42, 26 -22, -9 -12, 12 1`),
      ),
      half`0 22 c, 7 23 c, 7 40, 14 54, 22 58 c, 0 58 c`,
    ]
  }),
  design('gdnBerryBasket', 'Berry basket', 'strawberries, berries, punnet, basket', () => {
    const berry = half`0 -16, 15 -20, 24 -8, 18 14, 0 30`.holed(
      placed(oval(2.6, 3.6, 10), k`-11 -4, 0 0, 11 -4, -6 10, 6 10`),
    )
    // It shares the berry's origin. Its lower edge at y -12 lies over the berry's top at -16, so
    // the two overlap wherever they are put.
    const crown = half`0 -12, 6 -12 c, 17 -17 c, 8 -24, 3 -24 c, 4 -32 c, 0 -32`
    // Four openings stand 24 apart, and the three below are shifted by 12 to sit between them, as
    // the sides slope inwards.
    const basket = k`-58 12 c, 58 12 c, 44 60 c, -44 60 c`.holed(
      placed(box(-9, -5, 9, 5), k`-36 27, -12 27, 12 27, 36 27, -24 45, 0 45, 24 45`),
    )
    // The crown comes before its berry because layered counts from the front; both take the same
    // place and lean to stay together.
    const fruit = (x: number, y: number, lean: number) => [crown.at(x, y, lean), berry.at(x, y, lean)]
    // Flattening gives every crown and berry a layer of its own. Left nested, a pair would count
    // as one layer and the crown would get no gap against its berry.
    return layered([basket, fruit(0, -14, 4), fruit(-34, -4, -14), fruit(34, -4, 16)].flat(), { gap: 3 })
  }),
  design('gdnGrapeVine', 'Grape vine', 'grapes, vine, vineyard, wine', () => {
    // The veins are cut before the leaf is moved, turned and enlarged, so they are written in the
    // leaf's own coordinates, with the stalk end at the origin.
    const leaf = half`0 33, 11 37 c, 14 29, 20 24, 31 21 c, 24 14, 20 7, 25 -2 c, 16 -7, 6 -6, 0 0 c`
      .holed(slot(k`0 9, 0 23`, 3), slot(k`-4 10, -15 19`, 3), slot(k`4 10, 15 19`, 3))
      .at(35, -42, -8, 1.05)
    // The grapes stand in rows of 4, 3, 2 and 1. Neighbours are 17.4 apart and each is 16.4
    // across, which leaves a gap of 1; each row is shifted by half a step, 8.7.
    return [
      layered(
        [
          leaf,
          fused(
            stroke(6, k`-62 -44, -34 -50, -4 -44, 26 -50, 62 -42`),
            stroke(5, k`-14 -44, -14 -10`),
            stroke(4.6, k`-44 -48, -52 -32, -42 -24, -48 -14`),
          ),
        ],
        { gap: 3, opening: 1.8, least: 90 },
      ),
      placed(
        disc(8.2, 24),
        k`-40 1, -22.6 1, -5.2 1, 12.2 1, -31.3 16.6, -13.9 16.6, 3.5 16.6, -22.6 32.2, -5.2 32.2, -13.9 47.8`,
      ),
    ]
  }),
]
