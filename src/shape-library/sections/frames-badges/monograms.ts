// Surrounds for initials and names. Their middle stays free for the lettering.
import {
  around,
  band,
  both,
  design,
  figure,
  fused,
  grid,
  half,
  inset,
  k,
  ngon,
  octagon,
  oval,
  rect,
  rhomb,
  S,
  section,
  shape,
  star,
  trapezoid,
  without,
  ziggurat,
} from '../../drawing'
import { bannerRibbon, parchment } from '../../kits/banner-ribbons'
import {
  brackets,
  framed,
  gate,
  heater,
  keyline,
  pennant,
  pip,
  post,
  quartered,
  ring,
  rule,
  ruled,
  rules,
} from '../../kits/emblems'

/**
 * A function, so every call makes a square anew, ready to be chamfered or notched by its entry.
 */
const square = () => rect(S)
/**
 * Side numbers of a four-sided piece, for notching all of them. Sides 0 and 2 are top and bottom,
 * 1 and 3 the two ends; a piece with more corners needs other numbers.
 */
const ALL_SIDES = [0, 1, 2, 3]

/**
 * Surrounds for one letter, so additions stay near the edge. The cornered square draws a single
 * triangle with legs of 0.4 in the upper left corner and turns it about the centre in steps of 90
 * degrees to reach the other three. The keyed square centres its blocks on the side edges
 * themselves, at S, so they stand half in and half out of the outline.
 */
const SINGLE = [
  shape('monoPlateOct', 'Octagon plate', { regular: true }, () => ruled(octagon(0.92))),
  shape('monoNameTape', 'Name tape', { wide: true }, () => ruled(rect(0.92, 0.52).chamfered(0.14))),
  figure('monoCircle', 'Circle surround', { regular: true }, () => framed(ring())),
  figure('monoSquare', 'Square surround', { regular: true }, () => framed(square())),
  figure('monoDiamond', 'Diamond surround', { regular: true }, () => framed(rhomb(S))),
  figure('monoHex', 'Hex surround', { regular: true }, () => framed(ngon(6))),
  figure('monoOctagon', 'Octagon surround', { regular: true }, () => framed(octagon())),
  figure('monoTriangle', 'Triangle surround', () => framed(ngon(3))),
  figure('monoShield', 'Shield surround', () => framed(heater())),
  figure('monoChamferSquare', 'Chamfer surround', { regular: true }, () => framed(square().chamfered(0.24))),
  figure('monoNotchSquare', 'Notched surround', { regular: true }, () =>
    framed(square().notched([0, 2], { width: 0.3, depth: 0.14 })),
  ),
  figure('monoStepSquare', 'Stepped surround', { regular: true }, () =>
    framed(square().chamfered(0.3, 0, 2)),
  ),
  figure('monoDoubleCircle', 'Double circle', { regular: true }, () => ruled(ring())),
  figure('monoDoubleSquare', 'Double square', { regular: true }, () => ruled(square())),
  figure('monoDoubleHex', 'Double hex', { regular: true }, () => ruled(ngon(6))),
  figure('monoRayCircle', 'Rayed circle', { regular: true }, () => [
    framed(ring(0.72)),
    around(16, trapezoid(0.085, 0.06, 0.1).turned(90), { radius: 0.86 }),
  ]),
  figure('monoStudSquare', 'Studded square', { regular: true }, () => [
    framed(square()),
    quartered(pip(0.16), 0.62),
  ]),
  figure('monoScallopRing', 'Scalloped ring', { regular: true }, () =>
    framed(star(14, S, 0.86, { flat: 0.4 })),
  ),
  figure('monoKeyCircle', 'Keyed circle', { regular: true, fit: 'proportions' }, () => [
    framed(ring()),
    rules(0.93, 0.12, 0.11),
  ]),
  figure('monoKeySquare', 'Keyed square', { regular: true }, () => [
    framed(square()),
    both(post(-S, 0.14, 0.11)),
  ]),
  figure('monoBarCircle', 'Barred circle', { regular: true }, () => [framed(ring()), rules(0.58, 0.48)]),
  figure('monoBarSquare', 'Barred square', { regular: true }, () => [framed(square()), rules(0.58, 0.72)]),
  figure('monoCornerSquare', 'Cornered square', { regular: true }, () => [
    framed(square()),
    [0, 90, 180, 270].map((degrees) => k`-0.74 -0.74, -0.34 -0.74, -0.74 -0.34`.turned(degrees)),
  ]),
  figure('monoBracketSquare', 'Bracketed letter', { regular: true }, () => brackets(S, S, 0.42, 0.13)),
]

/**
 * A slanted divider. It is turned about its own centre while still at the origin, so a caller that
 * wants it elsewhere moves it afterwards, as the split trio does. At -58 degrees a half length of
 * 0.46 reaches about 0.24 sideways and 0.39 up and down, which fits a plate with a half depth of
 * 0.6.
 */
const bar = (across: number, down: number, degrees: number) => rect(across, down).turned(degrees)
/**
 * The width is fixed at S and just the half depth varies: 0.6 for the two-letter oval, 0.68 for
 * the cartouches.
 */
const roundOval = (down: number) => oval(S, down, 40).curved()

/**
 * Surrounds with a field for each of two or three letters. A post or pip given to both at about
 * -0.3 is repeated on the right, and the two part the plate into three fields. Twin outlines must
 * stay clear of the middle: a hex of radius 0.48 is about 0.42 wide to each side, so centred on
 * -0.47 it ends near -0.05 and leaves a gap of about 0.11.
 */
const SEVERAL = [
  figure('monoDuoOval', 'Two-letter oval', () => framed(roundOval(0.6))),
  figure('monoDuoRect', 'Two-letter plate', () => framed(rect(S, 0.6))),
  figure('monoDuoHexPair', 'Twin hex', () => both(framed(ngon(6, 0.48).at(-0.47, 0)))),
  figure('monoDuoDiamond', 'Twin diamond', () => both(framed(rhomb(0.46, 0.8).at(-0.48, 0)))),
  figure('monoTrioBar', 'Three-letter bar', () => [framed(rect(S, 0.46)), both(post(-0.31, 0.3))]),
  figure('monoTrioArch', 'Three-letter arch', () => [
    framed(gate(S, 0.34)),
    both(post(-0.3, 0.26).at(0, 0.06)),
  ]),
  figure('monoTrioPanel', 'Three-letter panel', () => [
    framed(rect(S, 0.54).chamfered(0.16)),
    both(post(-0.32, 0.34)),
  ]),
  figure('monoDuoSplit', 'Split pair', () => [framed(rect(S, 0.6)), bar(0.46, 0.045, -58)]),
  figure('monoTrioSplit', 'Split trio', () => [
    framed(rect(S, 0.54).chamfered(0.14)),
    [-0.32, 0.32].map((x) => bar(0.34, 0.045, -68).at(x, 0)),
  ]),
  figure('monoDuoRoundel', 'Two-letter roundel', { regular: true }, () => [
    ruled(ring()),
    bar(0.5, 0.045, -62),
  ]),
  figure('monoTrioRoundel', 'Three-letter roundel', { regular: true }, () => [
    framed(ring()),
    rules(0.34, 0.68),
  ]),
  figure('monoDuoChamfer', 'Two-letter chamfer', () => framed(rect(S, 0.58).chamfered(0.2))),
  figure('monoTrioChamfer', 'Three-letter chamfer', () => [
    framed(rect(S, 0.46).chamfered(0.22, 0, 2)),
    both(pip().at(-0.3, 0)),
  ]),
  figure('monoDuoStack', 'Stacked pair', { regular: true }, () =>
    [-0.46, 0.46].map((y) => band(0.11, rect(0.8, 0.4).at(0, y))),
  ),
]

/**
 * Half the depth of a name tape at full width. The double tape asks for 0.5 and the stepped one
 * for 0.32; the rest keep the default.
 */
const tape = (down = 0.4) => rect(S, down)

/**
 * The tape with tabs is a shorter plate that ends at 0.74; its tabs are centred on 0.9 with a half
 * width of 0.07 and begin at 0.83, which leaves 0.09 clear. The ribbon tape is a design and takes
 * its sizes in the larger units, unlike its neighbours.
 */
const TAPES = [
  figure('monoTapePlain', 'Name tape', () => framed(tape())),
  figure('monoTapeChamfer', 'Name tape (chamfer)', () => framed(tape().chamfered(0.13))),
  figure('monoTapeNotch', 'Name tape (notched)', () =>
    framed(tape().notched([1, 3], { width: 0.4, depth: 0.13 })),
  ),
  figure('monoTapeDouble', 'Name tape (double)', () => ruled(tape(0.5))),
  figure('monoTapeTabs', 'Name tape (tabs)', () => [
    framed(rect(0.74, 0.4)),
    both(rect(0.07, 0.24).at(-0.9, 0)),
  ]),
  figure('monoTapeArrow', 'Name tape (arrow)', () => framed(pennant(S, 0.4).mirrored())),
  figure('monoTapePoint', 'Name tape (pointed)', () =>
    framed(k`${-S} 0, -0.66 -0.38, 0.66 -0.38, ${S} 0, 0.66 0.38, -0.66 0.38`),
  ),
  figure('monoTapeStep', 'Name tape (stepped)', () => framed(tape(0.32).chamfered(0.2, 0, 2))),
  figure('monoTapeRules', 'Name rules', () => rules(0.28, S, 0.06)),
  figure('monoTapeBracket', 'Bracketed tape', () => [brackets(S, 0.44, 0.32, 0.12), rule(0.38, 0.5, 0.06)]),
  design('monoTapeRibbon', 'Ribbon tape', () => bannerRibbon({ edge: 6, down: 17, hang: 18 })),
  figure('monoTapeCorner', 'Cornered tape', () => [
    framed(tape().chamfered(0.12)),
    both(pip(0.14).at(-0.66, 0)),
  ]),
]

/**
 * One source for the oval, so the plain and the double cartouche can't drift apart in size.
 */
const cartouche = () => roundOval(0.68)

/**
 * The scroll is a list of pieces; turning them one by one still keeps them together, since turned
 * works about the common origin and not about the centre of a piece. The arguments 30 and 46
 * describe it before that quarter turn.
 */
const CARTOUCHES = [
  shape('monoCartOval', 'Oval cartouche', { wide: true }, () => ruled(cartouche())),
  shape('monoCartShield', 'Shield cartouche', { bends: true }, () => ruled(heater())),
  design('monoCartScroll', 'Scroll cartouche', () => parchment(30, 46, 6).map((piece) => piece.turned(90))),
  shape('monoCartLozenge', 'Lozenge cartouche', { wide: true }, () => ruled(rhomb(S, 0.8))),
  design('monoCartOgee', 'Ogee cartouche', () => {
    // The right half alone is written, from the top tip to the bottom one, and both ends lie on x
    // 0 where the mirrored half meets them. The c stands on those two tips, not on the points of
    // the flank between them.
    const outline = fused(half`0 -58 c, 6 -46, 24 -40, 40 -30, 46 -8, 40 16, 22 32, 6 44, 0 58 c`)
    // The third argument is the distance from the outline inwards. The outer line takes up the
    // first 6.6 and the inner one starts at 11, so the space between is 4.4, as wide as the inner
    // line.
    return [band(6.6, outline), band(4.4, outline, 11)]
  }),
  shape('monoCartTablet', 'Tablet cartouche', { bends: true }, () => ruled(gate(S, 0.5))),
  shape('monoCartHex', 'Long hex cartouche', { wide: true }, () =>
    ruled(k`${-S} 0, -0.62 -0.5, 0.62 -0.5, ${S} 0, 0.62 0.5, -0.62 0.5`),
  ),
  shape('monoCartOct', 'Long octagon cartouche', { wide: true }, () => ruled(rect(S, 0.6).chamfered(0.24))),
  shape('monoCartStepped', 'Stepped cartouche', { wide: true }, () => framed(ziggurat(S, 0.62, 3, 0.56))),
  shape('monoCartNotched', 'Notched cartouche', { wide: true }, () =>
    framed(rect(S, 0.6).notched(ALL_SIDES, { width: 0.28, depth: 0.12 })),
  ),
  figure('monoCartDouble', 'Double cartouche', () => {
    // Centred on -0.62 with a half depth of 0.15, the stud spans -0.77 to -0.47 and so sits across
    // the oval's upper edge at -0.68.
    const stud = pip(0.17, 0.15).at(0, -0.62)
    // Kept apart from the inner line, because this outer edge is the part that gets cut for the
    // studs.
    const line = framed(cartouche())
    // The cutters are the studs grown by 0.05 through a negative inset, which leaves that much air
    // around them. The inner line is added after the cut and stays whole. Moving the stud moves
    // its gap as well, above and below.
    return [
      stud,
      stud.flipped(),
      ...without(line, inset(stud, -0.05), inset(stud.flipped(), -0.05)),
      keyline(cartouche()),
    ]
  }),
  shape('monoCartPointed', 'Pointed cartouche', () => framed(half`0 ${-S}, 0.66 -0.4, 0.66 0.4, 0 ${S}`)),
]

/**
 * Half the depth, as with the tape; the stepped and the ruled plaque pass 0.7 instead.
 */
const plaque = (down = 0.68) => rect(S, down)

/**
 * The studs are a grid of four columns and two rows around the centre: steps of 0.44 and 0.76 put
 * them at 0.22 and 0.66 to either side and at 0.38 above and below. Widen a step and the outer
 * studs run towards the plaque's edge, since nothing here clips them.
 */
const PLAQUES = [
  shape('monoPlaqueRect', 'Rectangular plaque', { wide: true }, () => ruled(plaque())),
  shape('monoPlaqueChamfer', 'Chamfer plaque', { wide: true }, () => ruled(plaque().chamfered(0.2))),
  shape('monoPlaqueStep', 'Stepped plaque', { wide: true }, () => [
    framed(plaque(0.7)),
    keyline(rect(0.75, 0.5).chamfered(0.2), 0),
  ]),
  shape('monoPlaqueCorners', 'Cornered plaque', { wide: true }, () => [
    framed(plaque()),
    quartered(pip(0.15), 0.62, 0.36),
  ]),
  shape('monoPlaqueBrackets', 'Bracketed plaque', { wide: true }, () => [
    framed(plaque()),
    brackets(0.74, 0.47, 0.3, 0.09),
  ]),
  shape('monoPlaqueRules', 'Ruled plaque', { wide: true }, () => [framed(plaque(0.7)), rules(0.42, 0.72)]),
  shape('monoPlaqueStud', 'Studded plaque', { wide: true }, () => [
    framed(plaque().chamfered(0.16)),
    grid([4, 2], [0.44, 0.76], pip(0.12)),
  ]),
  shape('monoPlaquePeak', 'Peaked plaque', { wide: true }, () => [
    framed(k`0 -0.66, ${S} -0.22, ${S} 0.6, ${-S} 0.6, ${-S} -0.22`),
    rule(0.4, 0.7),
  ]),
]

/**
 * A list shows up in the section just by being spread here, and this order is the one handed on.
 */
export const shapes = section(...SINGLE, ...SEVERAL, ...TAPES, ...CARTOUCHES, ...PLAQUES)
