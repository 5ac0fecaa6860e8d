// Surrounds for initials and names. Their middle stays free for the lettering.
import {
  around,
  band,
  both,
  design,
  disc,
  figure,
  fused,
  grid,
  half,
  inset,
  k,
  ngon,
  oval,
  type Piece,
  rect,
  rhomb,
  S,
  section,
  shape,
  star,
  trapezoid,
  twin,
  without,
  ziggurat,
} from '../../drawing'
import { bannerRibbon, parchment } from '../../kits/banner-ribbons'
import { brackets, gate, pennant, post, quartered, rule, rules, shield } from '../../kits/emblems'

const ring = (radius = S) => disc(radius, 32).curved()
const square = () => rect(S)
const octagon = (radius = S) => ngon(8, radius, -67.5)
const ALL_SIDES = [0, 1, 2, 3]

/** A band with a finer line inside it. */
const lined = (outline: Piece) => [band(0.09, outline), band(0.06, outline, 0.16)]

const SINGLE = [
  shape('monoPlateOct', 'Octagon plate', { regular: true }, () => {
    const plate = octagon(0.92)
    return [band(0.1, plate), band(0.05, plate, 0.19)]
  }),
  shape('monoNameTape', 'Name tape', { wide: true }, () => {
    const tape = rect(0.92, 0.38).chamfered(0.14)
    return [band(0.08, tape), band(0.06, tape, 0.16)]
  }),
  figure('monoCircle', 'Circle surround', { regular: true }, () => band(0.12, ring())),
  figure('monoSquare', 'Square surround', { regular: true }, () => band(0.12, square())),
  figure('monoDiamond', 'Diamond surround', { regular: true }, () => band(0.12, rhomb(S))),
  figure('monoHex', 'Hex surround', { regular: true }, () => band(0.12, ngon(6))),
  figure('monoOctagon', 'Octagon surround', { regular: true }, () => band(0.12, octagon())),
  figure('monoTriangle', 'Triangle surround', () => band(0.13, ngon(3))),
  figure('monoShield', 'Shield surround', () => band(0.12, shield())),
  figure('monoChamferSquare', 'Chamfer surround', { regular: true }, () =>
    band(0.12, square().chamfered(0.24)),
  ),
  figure('monoNotchSquare', 'Notched surround', { regular: true }, () =>
    band(0.11, square().notched([0, 2], { width: 0.3, depth: 0.14 })),
  ),
  figure('monoStepSquare', 'Stepped surround', { regular: true }, () =>
    band(0.12, square().chamfered(0.3, 0, 2)),
  ),
  figure('monoDoubleCircle', 'Double circle', { regular: true }, () => lined(ring())),
  figure('monoDoubleSquare', 'Double square', { regular: true }, () => lined(square())),
  figure('monoDoubleHex', 'Double hex', { regular: true }, () => lined(ngon(6))),
  figure('monoRayCircle', 'Rayed circle', { regular: true }, () => [
    band(0.11, ring(0.72)),
    around(20, trapezoid(0.065, 0.045, 0.09).turned(90), { radius: 0.86 }),
  ]),
  figure('monoStudSquare', 'Studded square', { regular: true }, () => [
    band(0.1, square()),
    quartered(rhomb(0.09), 0.7),
  ]),
  figure('monoScallopRing', 'Scalloped ring', { regular: true }, () =>
    band(0.13, star(14, S, 0.86, { flat: 0.4 })),
  ),
  figure('monoKeyCircle', 'Keyed circle', { regular: true, fit: 'proportions' }, () => [
    band(0.1, ring()),
    rules(0.93, 0.12, 0.11),
  ]),
  figure('monoKeySquare', 'Keyed square', { regular: true }, () => [
    band(0.1, square()),
    both(post(-S, 0.14, 0.11)),
  ]),
  figure('monoBarCircle', 'Barred circle', { regular: true }, () => [
    band(0.1, ring()),
    rules(0.58, 0.62, 0.045),
  ]),
  figure('monoBarSquare', 'Barred square', { regular: true }, () => [
    band(0.1, square()),
    rules(0.58, 0.72, 0.05),
  ]),
  figure('monoCornerSquare', 'Cornered square', { regular: true }, () => [
    band(0.1, square()),
    [0, 90, 180, 270].map((degrees) => k`-0.78 -0.78, -0.5 -0.78, -0.78 -0.5`.turned(degrees)),
  ]),
  figure('monoBracketSquare', 'Bracketed letter', { regular: true }, () => brackets(S, S, 0.42, 0.09)),
]

const bar = (across: number, down: number, degrees: number) => rect(across, down).turned(degrees)
const facetedOval = (down: number, nodes: number, facets: number) => oval(S, down, nodes).faceted(facets)

const SEVERAL = [
  figure('monoDuoOval', 'Two-letter oval', () => band(0.11, facetedOval(0.6, 40, 18))),
  figure('monoDuoRect', 'Two-letter plate', () => band(0.11, rect(S, 0.6))),
  figure('monoDuoHexPair', 'Twin hex', () => both(band(0.1, ngon(6, 0.48).at(-0.47, 0)))),
  figure('monoDuoDiamond', 'Twin diamond', () => both(band(0.12, rhomb(0.46, 0.8).at(-0.48, 0)))),
  figure('monoTrioBar', 'Three-letter bar', () => [band(0.09, rect(S, 0.42)), both(post(-0.31, 0.3, 0.03))]),
  figure('monoTrioArch', 'Three-letter arch', () => [
    band(0.1, gate(S, 0.34)),
    both(post(-0.3, 0.26).at(0, 0.06)),
  ]),
  figure('monoTrioPanel', 'Three-letter panel', () => [
    band(0.09, rect(S, 0.52).chamfered(0.16)),
    both(post(-0.32, 0.34, 0.03)),
  ]),
  figure('monoDuoSplit', 'Split pair', () => [band(0.1, rect(S, 0.6)), bar(0.7, 0.035, -58)]),
  figure('monoTrioSplit', 'Split trio', () => [
    band(0.09, rect(S, 0.52).chamfered(0.14)),
    [-0.32, 0.32].map((x) => bar(0.4, 0.035, -68).at(x, 0)),
  ]),
  figure('monoDuoRoundel', 'Two-letter roundel', { regular: true }, () => [
    twin(ring(), { outer: 0.09, gap: 0.08, inner: 0.06 }),
    bar(0.56, 0.03, -62),
  ]),
  figure('monoTrioRoundel', 'Three-letter roundel', { regular: true }, () => [
    band(0.1, ring()),
    rules(0.34, 0.68, 0.04),
  ]),
  figure('monoDuoChamfer', 'Two-letter chamfer', () => band(0.11, rect(S, 0.58).chamfered(0.2))),
  figure('monoTrioChamfer', 'Three-letter chamfer', () => [
    band(0.1, rect(S, 0.46).chamfered(0.22, 0, 2)),
    both(rhomb(0.075).at(-0.31, 0)),
  ]),
  figure('monoDuoStack', 'Stacked pair', { regular: true }, () =>
    [-0.46, 0.46].map((y) => band(0.09, rect(0.8, 0.4).at(0, y))),
  ),
]

const tape = (down = 0.34) => rect(S, down)

const TAPES = [
  figure('monoTapePlain', 'Name tape', () => band(0.075, tape())),
  figure('monoTapeChamfer', 'Name tape (chamfer)', () => band(0.075, tape().chamfered(0.13))),
  figure('monoTapeNotch', 'Name tape (notched)', () =>
    band(0.075, tape().notched([1, 3], { width: 0.4, depth: 0.13 })),
  ),
  figure('monoTapeDouble', 'Name tape (double)', () => [
    band(0.06, tape(0.34)),
    band(0.05, tape(0.34), 0.11),
  ]),
  figure('monoTapeTabs', 'Name tape (tabs)', () => [
    band(0.08, rect(0.76, 0.34)),
    both(rect(0.06, 0.2).at(-0.89, 0)),
  ]),
  figure('monoTapeArrow', 'Name tape (arrow)', () => band(0.075, pennant(S, 0.3).mirrored())),
  figure('monoTapePoint', 'Name tape (pointed)', () =>
    band(0.075, k`${-S} -0.02, -0.7 -0.32, 0.7 -0.32, ${S} -0.02, 0.7 0.28, -0.7 0.28`),
  ),
  figure('monoTapeStep', 'Name tape (stepped)', () => band(0.075, tape(0.32).chamfered(0.2, 0, 2))),
  figure('monoTapeRules', 'Name rules', () => rules(0.24, S, 0.055)),
  figure('monoTapeBracket', 'Bracketed tape', () => [brackets(S, 0.4, 0.28, 0.09), rule(0.355, 0.5, 0.045)]),
  design('monoTapeRibbon', 'Ribbon tape', () => bannerRibbon({ edge: 5, down: 14, hang: 18 })),
  figure('monoTapeCorner', 'Cornered tape', () => [
    band(0.08, tape().chamfered(0.12)),
    both(rhomb(0.075).at(-0.74, 0)),
  ]),
]

const ruled = (outline: Piece) => twin(outline, { outer: 0.09, gap: 0.075, inner: 0.06 })
const cartouche = () => facetedOval(0.68, 44, 20)

const CARTOUCHES = [
  shape('monoCartOval', 'Oval cartouche', { wide: true }, () => ruled(cartouche())),
  shape('monoCartShield', 'Shield cartouche', () => ruled(shield())),
  design('monoCartScroll', 'Scroll cartouche', () => parchment(30, 46, 5).map((piece) => piece.turned(90))),
  shape('monoCartLozenge', 'Lozenge cartouche', { wide: true }, () => ruled(rhomb(S, 0.72))),
  design('monoCartOgee', 'Ogee cartouche', () => {
    const outline = fused(half`0 -58 c, 6 -46, 24 -40, 40 -30, 46 -8, 40 16, 22 32, 6 44, 0 58 c`)
    return [band(5.4, outline), band(3.6, outline, 9.6)]
  }),
  shape('monoCartTablet', 'Tablet cartouche', () => ruled(gate(S, 0.5))),
  shape('monoCartHex', 'Long hex cartouche', { wide: true }, () =>
    ruled(k`${-S} 0, -0.62 -0.5, 0.62 -0.5, ${S} 0, 0.62 0.5, -0.62 0.5`),
  ),
  shape('monoCartOct', 'Long octagon cartouche', { wide: true }, () => ruled(rect(S, 0.6).chamfered(0.24))),
  shape('monoCartStepped', 'Stepped cartouche', { wide: true }, () => band(0.1, ziggurat(S, 0.62, 3, 0.56))),
  shape('monoCartNotched', 'Notched cartouche', { wide: true }, () =>
    band(0.09, rect(S, 0.6).notched(ALL_SIDES, { width: 0.28, depth: 0.12 })),
  ),
  figure('monoCartDouble', 'Double cartouche', () => {
    const stud = rhomb(0.12, 0.1).at(0, -0.62)
    const line = band(0.08, cartouche())
    return [
      stud,
      stud.flipped(),
      ...without(line, inset(stud, -0.05), inset(stud.flipped(), -0.05)),
      band(0.055, cartouche(), 0.15),
    ]
  }),
  shape('monoCartPointed', 'Pointed cartouche', () => band(0.1, half`0 ${-S}, 0.66 -0.4, 0.66 0.4, 0 ${S}`)),
]

const plaque = (down = 0.68) => rect(S, down)

const PLAQUES = [
  shape('monoPlaqueRect', 'Rectangular plaque', { wide: true }, () => [
    band(0.085, plaque()),
    band(0.05, plaque(), 0.135),
  ]),
  shape('monoPlaqueChamfer', 'Chamfer plaque', { wide: true }, () => {
    const cut = plaque().chamfered(0.2)
    return [band(0.085, cut), band(0.05, cut, 0.135)]
  }),
  shape('monoPlaqueStep', 'Stepped plaque', { wide: true }, () => [
    band(0.08, plaque(0.7)),
    band(0.06, rect(0.78, 0.52).chamfered(0.16)),
  ]),
  shape('monoPlaqueCorners', 'Cornered plaque', { wide: true }, () => [
    band(0.08, plaque()),
    quartered(rhomb(0.1), 0.72, 0.44),
  ]),
  shape('monoPlaqueBrackets', 'Bracketed plaque', { wide: true }, () => [
    band(0.07, plaque()),
    brackets(0.76, 0.5, 0.24, 0.06),
  ]),
  shape('monoPlaqueRules', 'Ruled plaque', { wide: true }, () => [
    band(0.08, plaque(0.7)),
    rules(0.42, 0.72, 0.035),
  ]),
  shape('monoPlaqueStud', 'Studded plaque', { wide: true }, () => [
    band(0.08, plaque().chamfered(0.16)),
    grid([4, 2], [0.5, 0.92], rhomb(0.075)),
  ]),
  shape('monoPlaquePeak', 'Peaked plaque', { wide: true }, () => [
    band(0.09, k`0 -0.66, ${S} -0.22, ${S} 0.6, ${-S} 0.6, ${-S} -0.22`),
    rule(0.4, 0.7, 0.04),
  ]),
]

export const shapes = section(...SINGLE, ...SEVERAL, ...TAPES, ...CARTOUCHES, ...PLAQUES)
