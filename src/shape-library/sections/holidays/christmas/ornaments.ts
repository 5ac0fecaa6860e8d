// Baubles, bells and stars.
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
  type Piece,
  placed,
  rect,
  S,
  slot,
  star,
  strip,
  stroke,
  together,
  trapezoid,
  without,
  zigzag,
} from '../../../drawing'
import { smallStar } from '../../../kits/festive'
import { baubleCap, bow, stripes } from '../../../kits/holidays'
import { dropBauble, facetedBauble } from './finery'

/** Of curves, with its clapper. */
const bell = (): Piece[] =>
  [
    fused(
      half`0 -54, 6 -52, 7 -44, 20 -36, 28 -14, 31 12, 46 30 c, 46 35 c, 0 35`.holed(
        slot(k`-17 -14, -20 4, -22 18`, 4.4),
      ),
    ),
    fused(k`-12 40 c, 12 40 c, 9 50, 0 54, -9 50`),
  ].map((piece) => piece.scaled(1 / 60))

/**
 * Half the length goes into both size and position, so each icicle hangs from -0.74 whatever its
 * length. At 1.1 the centre lies at -0.19 and the point at 0.36. The bar above reaches down to
 * -0.71, so every icicle starts slightly inside it.
 */
const icicle = (x: number, length: number) => trapezoid(0.13, 0.035, length / 2).at(x, length / 2 - 0.74)

/**
 * In the trio each thread is drawn before its bauble moves, so the shift is taken off beforehand:
 * for y 14 it goes to -64 and for y 34 to -84, and both end at -50 after the move, inside the rail
 * that spans -56 to -49. The bell is drawn in units of about 60 and comes already scaled by 1/60,
 * so the figures here place it in units near one. The drum's zigzag is cut out of its body, and
 * both carry the same 0.3 shift.
 */
export const ORNAMENTS = [
  design('xmasBaubleFacet', 'Bauble (faceted)', 'bauble, ornament, faceted, christmas', facetedBauble),
  design('xmasBaubleDrop', 'Teardrop bauble', 'bauble, ornament, teardrop, christmas', dropBauble),
  figure('xmasBaubleStripe', 'Striped bauble', { regular: true }, () => [
    together(stripes(disc(0.76, 20), 5, 0.8, 0.7), 0, 0.14),
    baubleCap(),
  ]),
  design('xmasBaubleTrio', 'Three baubles', 'baubles, ornaments, hanging, christmas', () => [
    box(-58, -56, 58, -49, 2),
    each(
      [
        [-38, 14],
        [0, 34],
        [38, 14],
      ],
      ([x, y]) =>
        fused(disc(18, 30), box(-5, -23, 5, -15), stroke(4.4, k`0 -20, 0 ${-50 - y}`))
          .holed(smallStar(0, 0, 9))
          .at(x, y),
    ),
  ]),
  figure('xmasBaubleStar', 'Star bauble', { soft: true, regular: true }, () => [
    disc(0.78, 18).at(0, 0.14).holed(star(5, 0.46).at(0, 0.16)),
    baubleCap(),
  ]),
  figure('xmasBell', 'Bell', () => bell()),
  figure('xmasBellPair', 'Two bells', () => [
    both(together(bell(), 0.5, 0.16, -14, 0.6)),
    bow(0, -0.56, 0.44),
  ]),
  figure('xmasBellBow', 'Bell with bow', () => [together(bell(), 0, 0.16, 0, 0.9), bow(0, -0.72, 0.5)]),
  figure('xmasIcicle', 'Icicles', () => [
    rect(S, 0.09).at(0, -0.8),
    icicle(-0.76, 0.7),
    icicle(-0.38, 1.1),
    icicle(0, 0.8),
    icicle(0.38, 1.3),
    icicle(0.76, 0.6),
  ]),
  figure('xmasStarOrn', 'Star ornament', { regular: true }, () => [
    star(6, 0.8, 0.44)
      .at(0, 0.14)
      .holed(star(6, 0.38, 0.2).at(0, 0.14)),
    rect(0.1, 0.09).at(0, -0.76),
  ]),
  figure('xmasDrum', 'Drum', () => [
    without(rect(0.74, 0.34).at(0, 0.3), strip(0.08, zigzag(0.74, 0.28, 6).at(0, 0.3))),
    rect(0.82, 0.08).at(0, -0.16),
    rect(0.82, 0.08).at(0, 0.76),
    both(strip(0.08, k`0.1 -0.3, 0.6 -0.8`), disc(0.1, 8).at(0.62, -0.82)),
  ]),
  design('xmasTinsel', 'Tinsel garland', 'tinsel, garland, baubles', () => {
    const way = k`-70 -28, -48 -4, -24 2, 0 -14, 24 2, 48 -4, 70 -28`
    // The 13 stars stand 11 apart from x -66 to 66, and the list of heights is set by hand to
    // follow the garland. It needs one height for each star, since an index past its end gives
    // undefined. Index 6 is the middle, at x 0, and the heights mirror round it. Reshaping the
    // garland means setting them anew.
    return [
      stroke(6, way),
      Array.from({ length: 13 }, (_, i) =>
        star(8, 9.5, 5).at(-66 + 11 * i, [-24, -12, -5, 0, 1, -7, -13, -7, 1, 0, -5, -12, -24][i]),
      ),
      placed(fused(disc(11, 18), stroke(5, k`0 -20, 0 -8`)), k`-36 24, 0 10, 36 24`),
    ]
  }),
]
