// Surrounds for initials and names. Their middle stays free for the lettering.
import {
  around,
  band,
  both,
  disc,
  grid,
  half,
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
  ziggurat,
} from '../../drawing'
import { brackets, gate, pennant, post, quartered, rule, rules, shield } from '../../kits/emblems'

const ring = (radius = S) => disc(radius, 32)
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
  shape('monoCircle', 'Circle surround', { regular: true }, () => band(0.12, ring())),
  shape('monoSquare', 'Square surround', { regular: true }, () => band(0.12, square())),
  shape('monoDiamond', 'Diamond surround', { regular: true }, () => band(0.12, rhomb(S))),
  shape('monoHex', 'Hex surround', { regular: true }, () => band(0.12, ngon(6))),
  shape('monoOctagon', 'Octagon surround', { regular: true }, () => band(0.12, octagon())),
  shape('monoTriangle', 'Triangle surround', () => band(0.13, ngon(3))),
  shape('monoShield', 'Shield surround', () => band(0.12, shield())),
  shape('monoChamferSquare', 'Chamfer surround', { regular: true }, () =>
    band(0.12, square().chamfered(0.24)),
  ),
  shape('monoNotchSquare', 'Notched surround', { regular: true }, () =>
    band(0.11, square().notched([0, 2], { width: 0.3, depth: 0.14 })),
  ),
  shape('monoStepSquare', 'Stepped surround', { regular: true }, () =>
    band(0.12, square().chamfered(0.3, 0, 2)),
  ),
  shape('monoDoubleCircle', 'Double circle', { regular: true }, () => lined(ring())),
  shape('monoDoubleSquare', 'Double square', { regular: true }, () => lined(square())),
  shape('monoDoubleHex', 'Double hex', { regular: true }, () => lined(ngon(6))),
  shape('monoRayCircle', 'Rayed circle', { regular: true }, () => [
    band(0.11, ring(0.72)),
    around(20, trapezoid(0.022, 0.05, 0.09), { radius: 0.85 }),
  ]),
  shape('monoStudSquare', 'Studded square', { regular: true }, () => [
    band(0.1, square()),
    quartered(rhomb(0.055), 0.75),
  ]),
  shape('monoScallopRing', 'Scalloped ring', { regular: true }, () =>
    band(0.13, star(14, S, 0.86, { flat: 0.4 })),
  ),
  shape('monoKeyCircle', 'Keyed circle', { regular: true, fit: 'proportions' }, () => [
    band(0.1, ring()),
    rules(0.93, 0.12, 0.11),
  ]),
  shape('monoKeySquare', 'Keyed square', { regular: true }, () => [
    band(0.1, square()),
    both(post(-S, 0.14, 0.11)),
  ]),
  shape('monoBarCircle', 'Barred circle', { regular: true }, () => [
    band(0.1, ring()),
    rules(0.58, 0.62, 0.045),
  ]),
  shape('monoBarSquare', 'Barred square', { regular: true }, () => [
    band(0.1, square()),
    rules(0.58, 0.72, 0.05),
  ]),
  shape('monoCornerSquare', 'Cornered square', { regular: true }, () => [
    band(0.09, square()),
    quartered(rhomb(0.075), 0.86),
  ]),
  shape('monoBracketSquare', 'Bracketed letter', { regular: true }, () => brackets(S, S, 0.42, 0.09)),
]

const bar = (across: number, down: number, degrees: number) => rect(across, down).turned(degrees)
const facetedOval = (down: number, nodes: number, facets: number) => oval(S, down, nodes).faceted(facets)

const SEVERAL = [
  shape('monoDuoOval', 'Two-letter oval', { wide: true }, () => band(0.11, facetedOval(0.6, 40, 18))),
  shape('monoDuoRect', 'Two-letter plate', { wide: true }, () => band(0.11, rect(S, 0.6))),
  shape('monoDuoHexPair', 'Twin hex', { wide: true }, () => both(band(0.1, ngon(6, 0.48).at(-0.47, 0)))),
  shape('monoDuoDiamond', 'Twin diamond', { wide: true }, () =>
    both(band(0.12, rhomb(0.46, 0.8).at(-0.48, 0))),
  ),
  shape('monoTrioBar', 'Three-letter bar', { wide: true }, () => [
    band(0.09, rect(S, 0.42)),
    both(post(-0.31, 0.3, 0.03)),
  ]),
  shape('monoTrioArch', 'Three-letter arch', { wide: true }, () => [
    band(0.1, gate(S, 0.34)),
    both(post(-0.3, 0.26).at(0, 0.06)),
  ]),
  shape('monoTrioPanel', 'Three-letter panel', { wide: true }, () => [
    band(0.09, rect(S, 0.52).chamfered(0.16)),
    both(post(-0.32, 0.34, 0.03)),
  ]),
  shape('monoDuoSplit', 'Split pair', { wide: true }, () => [band(0.1, rect(S, 0.6)), bar(0.7, 0.035, -58)]),
  shape('monoTrioSplit', 'Split trio', { wide: true }, () => [
    band(0.09, rect(S, 0.52).chamfered(0.14)),
    [-0.32, 0.32].map((x) => bar(0.4, 0.035, -68).at(x, 0)),
  ]),
  shape('monoDuoRoundel', 'Two-letter roundel', { regular: true }, () => [
    twin(ring(), { outer: 0.09, gap: 0.08, inner: 0.06 }),
    bar(0.56, 0.03, -62),
  ]),
  shape('monoTrioRoundel', 'Three-letter roundel', { regular: true }, () => [
    band(0.1, ring()),
    rules(0.34, 0.68, 0.04),
  ]),
  shape('monoDuoChamfer', 'Two-letter chamfer', { wide: true }, () =>
    band(0.11, rect(S, 0.58).chamfered(0.2)),
  ),
  shape('monoTrioChamfer', 'Three-letter chamfer', { wide: true }, () => [
    band(0.09, rect(S, 0.46).chamfered(0.22, 0, 2)),
    both(rhomb(0.075, 0.038).at(-0.32, 0)),
  ]),
  shape('monoDuoStack', 'Stacked pair', { regular: true }, () =>
    [-0.46, 0.46].map((y) => band(0.09, rect(0.8, 0.4).at(0, y))),
  ),
]

const tape = (down = 0.3) => rect(S, down)

const TAPES = [
  shape('monoTapePlain', 'Name tape', { wide: true }, () => band(0.075, tape())),
  shape('monoTapeChamfer', 'Name tape (chamfer)', { wide: true }, () => band(0.075, tape().chamfered(0.13))),
  shape('monoTapeNotch', 'Name tape (notched)', { wide: true }, () =>
    band(0.075, tape().notched([1, 3], { width: 0.4, depth: 0.13 })),
  ),
  shape('monoTapeDouble', 'Name tape (double)', { wide: true }, () => [
    band(0.06, tape(0.34)),
    band(0.05, tape(0.34), 0.11),
  ]),
  shape('monoTapeTabs', 'Name tape (tabs)', { wide: true }, () => [
    band(0.075, rect(0.84, 0.3)),
    both(post(-0.9, 0.16, 0.07)),
  ]),
  shape('monoTapeArrow', 'Name tape (arrow)', { wide: true }, () => band(0.075, pennant(S, 0.3).mirrored())),
  shape('monoTapePoint', 'Name tape (pointed)', { wide: true }, () =>
    band(0.075, k`${-S} -0.02, -0.7 -0.32, 0.7 -0.32, ${S} -0.02, 0.7 0.28, -0.7 0.28`),
  ),
  shape('monoTapeStep', 'Name tape (stepped)', { wide: true }, () =>
    band(0.075, tape(0.32).chamfered(0.2, 0, 2)),
  ),
  shape('monoTapeRules', 'Name rules', { wide: true }, () => rules(0.24, S, 0.055)),
  shape('monoTapeBracket', 'Bracketed tape', { wide: true }, () => [
    brackets(S, 0.34, 0.28, 0.065),
    rule(0, 0.62, 0.03),
  ]),
  shape('monoTapeRibbon', 'Ribbon tape', { wide: true }, () => [
    band(0.075, rect(0.72, 0.3)),
    both(trapezoid(0.18, 0.09, 0.2).at(-0.78, 0)),
  ]),
  shape('monoTapeCorner', 'Cornered tape', { wide: true }, () => [
    band(0.07, tape().chamfered(0.12)),
    both(rhomb(0.055, 0.018).at(-0.8, 0)),
  ]),
]

const ruled = (outline: Piece) => twin(outline, { outer: 0.09, gap: 0.075, inner: 0.06 })
const cartouche = () => facetedOval(0.68, 44, 20)

const CARTOUCHES = [
  shape('monoCartOval', 'Oval cartouche', { wide: true }, () => ruled(cartouche())),
  shape('monoCartShield', 'Shield cartouche', () => ruled(shield())),
  shape('monoCartScroll', 'Scroll cartouche', { wide: true }, () => [
    band(0.09, rect(0.72, 0.5).chamfered(0.14)),
    both(rect(0.16, 0.34).chamfered(0.14, 1, 2).at(-0.85, 0.1)),
  ]),
  shape('monoCartLozenge', 'Lozenge cartouche', { wide: true }, () => ruled(rhomb(S, 0.72))),
  shape('monoCartOgee', 'Ogee cartouche', () =>
    ruled(half`0 ${-S}, 0.46 -0.6, 0.72 -0.16, 0.46 0.6, 0 ${S}`),
  ),
  shape('monoCartTablet', 'Tablet cartouche', () => ruled(gate(S, 0.5))),
  shape('monoCartHex', 'Long hex cartouche', { wide: true }, () =>
    ruled(k`${-S} 0, -0.62 -0.5, 0.62 -0.5, ${S} 0, 0.62 0.5, -0.62 0.5`),
  ),
  shape('monoCartOct', 'Long octagon cartouche', { wide: true }, () => ruled(rect(S, 0.6).chamfered(0.24))),
  shape('monoCartStepped', 'Stepped cartouche', { wide: true }, () => band(0.1, ziggurat(S, 0.62, 3, 0.56))),
  shape('monoCartNotched', 'Notched cartouche', { wide: true }, () =>
    band(0.09, rect(S, 0.6).notched(ALL_SIDES, { width: 0.28, depth: 0.12 })),
  ),
  shape('monoCartDouble', 'Double cartouche', { wide: true }, () => [
    band(0.08, cartouche()),
    band(0.05, cartouche(), 0.13),
    [-0.68, 0.68].map((y) => rhomb(0.07, 0.06).at(0, y)),
  ]),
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
    quartered(rhomb(0.07), 0.75, 0.48),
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
    grid([4, 2], [0.5, 0.98], rhomb(0.05)),
  ]),
  shape('monoPlaquePeak', 'Peaked plaque', { wide: true }, () => [
    band(0.09, k`0 -0.66, ${S} -0.22, ${S} 0.6, ${-S} 0.6, ${-S} -0.22`),
    rule(0.4, 0.7, 0.04),
  ]),
]

export const shapes = section(...SINGLE, ...SEVERAL, ...TAPES, ...CARTOUCHES, ...PLAQUES)
