// Children, what they dress up as and what they dream of.
import {
  arc,
  around,
  beneath,
  both,
  design,
  disc,
  dot,
  each,
  figure,
  fused,
  half,
  heart,
  joined,
  k,
  layered,
  placed,
  rect,
  rhomb,
  S,
  slot,
  strip,
  together,
  triangle,
} from '../../../drawing'
import { digit, straightDigit } from '../../../kits/hands'
import { footprint, smile, softCloud } from '../../../kits/playthings'
import { bluntStar } from '../../../kits/signs'

/**
 * The boy and the girl use this same pair, so a change here moves the feet in both drawings. The
 * sole runs from y = 0.82 to y = 0.95, and the leg block is centred at 0.72 so that it links the
 * clothes above with the sole below.
 */
const shoes = both(rect(0.1, 0.12).at(0.13, 0.72), k`0.04 0.82, 0.24 0.82, 0.32 0.95, 0.04 0.95`)

/** The right hand, with a heart in its palm. */
const handprint = () =>
  fused(
    k`-26 -10, -22 -24, 0 -29, 20 -24, 27 -10, 26 12, 16 28, 0 33, -16 29, -26 14`,
    straightDigit(-19, -14, -24, 42, 15),
    straightDigit(-6, -20, -8, 48, 15.6),
    straightDigit(8, -20, 8, 46, 15.6),
    straightDigit(20, -14, 24, 37, 14),
    digit(k`-14 16, -34 8, -48 -8`, 16),
  )
    .mirrored()
    .holed(heart().at(0, 2, 0, 13))

/**
 * Used as a cut-out in the head. Both children place it at y = -0.44, which is 0.08 below the
 * centre of the head arc at y = -0.52.
 */
const face = (x: number, y: number) => together(smile(0.3), x, y)

/**
 * Entries made with figure use coordinates between about -1 and 1, while those made with design
 * run to several tens, so an outline can't move between the two without rescaling. Y grows
 * downwards. In the boy and girl, the head arc ends near y = -0.56 and the hair arc starts near y
 * = -0.60 with a larger radius, which leaves a sliver between skin and hair. The dinosaur's spikes
 * are lifted by 0.06 before they are placed and leaned, so the lift turns with each spike and
 * keeps its foot the same distance from the back.
 */
export const CHARACTERS = [
  figure('childBoy', 'Boy', () => [
    k`${arc(0.32, -8, 188, 12, 0, -0.52)}, -0.2 -0.68, 0 -0.62, 0.2 -0.7`.holed(face(0, -0.44)),
    k`${arc(0.36, 186, 354, 10, 0, -0.56)}, 0.2 -0.78, 0 -0.7, -0.2 -0.76`,
    half`0 -0.14, 0.2 -0.14, 0.36 -0.04, 0.62 0.26, 0.48 0.38, 0.3 0.2, 0.3 0.44, 0 0.44`,
    half`0 0.5, 0.29 0.5, 0.3 0.68, 0.04 0.68, 0 0.6`,
    shoes,
  ]),
  figure('childGirl', 'Girl', () => [
    k`${arc(0.32, -8, 188, 12, 0, -0.52)}, -0.2 -0.7, 0.06 -0.7, 0.22 -0.62`.holed(face(0, -0.44)),
    k`${arc(0.36, 186, 354, 10, 0, -0.56)}, 0.1 -0.77, -0.2 -0.77`,
    both(k`0.36 -0.66, 0.54 -0.74, 0.68 -0.56, 0.66 -0.26, 0.56 -0.14, 0.46 -0.34`),
    half`0 -0.14, 0.18 -0.14, 0.34 -0.04, 0.6 0.24, 0.46 0.36, 0.28 0.16, 0.48 0.62, 0 0.62`,
    shoes,
  ]),
  design('childHandprint', 'Handprint', 'handprint, hand, heart, keepsake', handprint),
  figure('childFootprint', 'Footprint', footprint),
  figure('childCrown', 'Crown', () => [
    half`0 -0.6, 0.32 -0.02, 0.86 -0.46, 0.72 0.42, 0 0.42`.holed(rhomb(0.12, 0.15).at(0, 0.16)),
    rect(0.74, 0.12).at(0, 0.62),
    placed(disc(0.12, 9), k`-0.86 -0.52, 0 -0.66, 0.86 -0.52`),
  ]),
  figure('childPirateHat', 'Pirate hat', { soft: true }, () =>
    half`0 -0.62, 0.34 -0.5, 0.56 -0.16, 0.95 0.3, 0.86 0.5, 0.46 0.36, 0 0.32`.holed(
      half`0 -0.4, 0.13 -0.38, 0.2 -0.24, 0.14 -0.1, 0.08 -0.02, 0 -0.02`,
      joined(strip(0.07, k`-0.26 0.04, 0.26 0.22`), strip(0.07, k`0.26 0.04, -0.26 0.22`)),
    ),
  ),
  figure('childCape', 'Superhero cape', { soft: true }, () => [
    half`0 -0.62, 0.36 -0.66, 0.7 0.3, 0.95 0.86, 0.6 0.74, 0.3 0.92, 0 0.76`.holed(
      bluntStar(0.28).at(0, 0.08),
    ),
    half`0 -0.72, 0.3 -0.76, 0.46 -0.95, 0.2 -0.86, 0 -0.84`,
  ]),
  design('childUnicorn', 'Unicorn', 'unicorn, horn, mane, magic', () =>
    layered(
      [
        fused(
          k`-8 -34, 6 -38, 16 -30, 28 -12, 44 6, 50 16, 48 27, 38 32, 28 28, 16 26, 8 30, 6 42, 12 58 c, -36 58 c,
            -38 30, -34 -6, -24 -26`,
          k`-12 -30 c, -12 -48, -4 -58 c, 6 -46, 6 -34 c`,
        ).holed(slot(k`10 -8, 17 -4, 24 -7`, 3.4), dot(42, 17, 2.4), slot(k`34 26, 41 24`, 2.8)),
        k`8 -42 c, 20 -35 c, 42 -78 c`,
        k`-10 -44 c, -26 -48, -38 -38, -36 -26 c, -50 -24, -56 -10, -48 0 c, -60 6, -62 22, -50 30 c, -58 38,
          -56 54, -42 58 c, -20 58 c, -20 0`,
      ],
      { gap: 3.2 },
    ),
  ),
  figure('childDinosaur', 'Dinosaur', { soft: true }, () => [
    k`0.95 -0.62, 0.82 -0.84, 0.56 -0.9, 0.38 -0.76, 0.34 -0.36, 0.16 -0.14, -0.2 -0.135, -0.48 0.05,
      -0.72 0.3, -0.97 0.36, -0.72 0.52, -0.46 0.44, -0.46 0.86, -0.2 0.86, -0.16 0.54,
      0.16 0.54, 0.2 0.86, 0.46 0.86, 0.5 0.3, 0.62 -0.04, 0.62 -0.46, 0.84 -0.48`.holed(
      disc(0.05, 8).at(0.64, -0.7),
    ),
    each(
      [
        { x: 0.34, y: -0.6, lean: -84 },
        { x: 0.2, y: -0.24, lean: -46 },
        { x: -0.06, y: -0.18, lean: 0 },
        { x: -0.33, y: -0.09, lean: -36 },
        { x: -0.62, y: 0.18, lean: -44 },
      ],
      ({ x, y, lean }) => triangle(0.13, 0.11).at(0, -0.06).at(x, y, lean),
    ),
  ]),
  figure('childRocket', 'Rocket', { soft: true }, () => [
    half`0 -0.95, 0.2 -0.66, 0.3 -0.26, 0.24 0.4, 0 0.4`.holed(disc(0.13, 10).at(0, -0.22)),
    both(k`0.32 0, 0.6 0.34, 0.62 0.68, 0.28 0.44`),
    half`0 0.47, 0.17 0.47, 0.2 0.64, 0.1 0.72, 0 0.95`,
  ]),
  figure('childCloudChild', 'Cloud & sun', () => {
    // Put in its final place first, because the sun is trimmed against it there.
    const cloud = softCloud().at(0.12, 0.3)
    // Eight rays are 45 degrees apart. Starting at -67.5 gives -22.5, 22.5 and so on, so no ray
    // points straight up, down or sideways. A ray begins at 0.4 and the disc ends at 0.32, which
    // leaves a gap of 0.08.
    const sun = [disc(0.32, 14), ...around(8, k`0.4 -0.06, 0.6 -0.03, 0.6 0.03, 0.4 0.06`, { first: -67.5 })]
    // Each piece is moved before it is trimmed, since the cloud is already in position. Trimming
    // first would cut the wrong part. The results are flattened so that one piece of sun may give
    // several pieces or none.
    return [cloud, sun.flatMap((piece) => beneath(piece.at(-0.4, -0.36), cloud))]
  }),
  figure('childSmileFace', 'Smiley', { soft: true, regular: true }, () => disc(S, 28).holed(smile(S))),
]
