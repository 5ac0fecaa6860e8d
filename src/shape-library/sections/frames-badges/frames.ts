/*
 * Draws the picture frames and exports them as one section, put together from eight lists. Walls
 * are made in two main ways: the first list cuts a smaller copy of an outline out of itself, and
 * the later ones mostly lay a band of fixed width along the inside of an outline. Other frames are
 * built from loose parts such as brackets, posts, rules and rays. The lists are filled when the
 * module loads, but each entry carries a function that draws, so small helpers with defaults can
 * be shared by many entries.
 */
import { DEFAULT_ROUNDING } from '../../../shared/geometry/figures'
import {
  arc,
  archway,
  around,
  band,
  cross,
  disc,
  gear,
  grid,
  half,
  heart,
  heraldShield,
  k,
  kite,
  ngon,
  oval,
  type Piece,
  rect,
  rhomb,
  roundedRect,
  S,
  section,
  shape,
  solo,
  stadium,
  star,
  strip,
  trapezoid,
  twin,
  ziggurat,
} from '../../drawing'
import {
  brackets,
  laurel,
  mitredFrame,
  post,
  quartered,
  rays,
  rules,
  shield,
  swallowtail,
} from '../../kits/emblems'
import { cloud } from '../../kits/motifs'
import { cog, plaque, scalloped, ticket } from '../../kits/plates'

/**
 * A flag is either true or left out; false does not fit the type.
 */
type Flags = { readonly wide?: true; readonly regular?: true }

/** Its window is the outline drawn smaller: the wall is broader where the frame is long or pointed. */
const windowed = (id: string, label: string, flags: Flags, window: number, draw: () => Piece) =>
  solo(id, label, flags, () => {
    // Drawn once and used both as the wall's outer edge and, smaller, as its opening. The copy
    // shrinks towards the origin, so the outline has to lie round the origin or the opening would
    // drift to one side.
    const outline = draw()
    // A circle of radius 1 with window 0.68 has a wall of 0.32 all round. The ellipse, 1 by 0.72
    // with window 0.75, has 0.25 at its ends but only 0.18 above and below.
    return outline.holed(outline.scaled(window))
  })

/**
 * This and the ellipse are named directly in the list below, which reads them while the module
 * loads, so they must be declared before it.
 */
const circle = () => disc(1, 40).curved()
const ellipse = () => circle().scaled(1, 0.72)

/**
 * The number is the share of the outline that is opened, so a larger one means a thinner wall:
 * 0.68 leaves 0.32 of the ring, 0.84 only 0.16. The star shows how uneven this gets: at 0.6 the
 * wall is 0.4 at the points but 0.18 in the notches, where the radius is 0.45.
 */
const WINDOWED = [
  windowed('ring', 'Ring', { regular: true }, 0.68, circle),
  windowed('ringThin', 'Ring (thin)', { regular: true }, 0.84, circle),
  windowed('ovalFrame', 'Oval Frame', { wide: true }, 0.75, ellipse),
  windowed('ovalFrameThin', 'Oval Frame (thin)', { wide: true }, 0.87, ellipse),
  windowed('squareFrame', 'Square Frame', { regular: true }, 0.7, () => rect(1)),
  windowed('roundedRectFrame', 'Rounded Frame', { wide: true }, 0.72, () =>
    roundedRect(1, 1, DEFAULT_ROUNDING, 5).curved(),
  ),
  windowed('rectFrame', 'Rectangle Frame', { wide: true }, 0.75, () => rect(1)),
  windowed('triangleFrame', 'Triangle Frame', {}, 0.62, () => ngon(3, 1)),
  windowed('pentagonFrame', 'Pentagon Frame', {}, 0.7, () => ngon(5, 1)),
  windowed('hexagonFrame', 'Hexagon Frame', {}, 0.72, () => ngon(6, 1, 0)),
  windowed('octagonFrame', 'Octagon Frame', {}, 0.72, () => ngon(8, 1, 22.5)),
  windowed('diamondFrame', 'Diamond Frame', {}, 0.65, () => rhomb(1)),
  windowed('heartFrame', 'Heart Frame', {}, 0.68, () => heart().curved()),
  windowed('starFrame', 'Star Frame', {}, 0.6, () => star(5, 1, 0.45)),
  windowed('burstFrame', 'Burst Frame', {}, 0.68, () => star(12, 1, 0.8)),
  windowed('shieldFrame', 'Shield Frame', {}, 0.7, heraldShield),
  windowed('scallopFrame', 'Scallop Frame', {}, 0.66, () => scalloped(16, 0.09).curved()),
  windowed('crossFrame', 'Cross Frame', {}, 0.55, cross),
  windowed('capsuleFrame', 'Capsule Frame', { wide: true }, 0.68, () => stadium().curved()),
  windowed('archFrame', 'Arch Frame', {}, 0.68, () => archway().curved()),
  windowed('cloudFrame', 'Cloud Frame', { wide: true }, 0.6, () => cloud().curved()),
  windowed('gearFrame', 'Gear Frame', {}, 0.62, () => cog(16, 0.86)),
  windowed('plaqueFrame', 'Plaque Frame', { wide: true }, 0.7, () => plaque().curved()),
  windowed('ticketFrame', 'Ticket Frame', { wide: true }, 0.72, () => ticket().curved()),
]

/**
 * Only the right half is written, from the dip at the top round to the point at the foot.
 */
const angularHeart = () => half`0 -0.52, 0.3 -0.92, 0.68 -0.92, 1 -0.5, 0.9 0.02, 0 1`
/**
 * Chamfering has to come first. It turns four edges into eight, and 3 and 7 are opposite edges
 * among those eight; the plain rectangle has edges 0 to 3 only.
 */
const angularTicket = () => rect(1).chamfered(0.26).notched([3, 7], { width: 0.5, depth: 0.26 })

/** The same with a wall that is as wide all round. */
const EVEN = [
  solo('frmHeartMitre', 'Heart Frame (angular)', () => band(0.17, angularHeart())),
  solo('frmTicketMitre', 'Ticket Frame (angular)', { wide: true }, () => band(0.15, angularTicket())),
  solo('frmCrossMitre', 'Cross Frame (angular)', () => band(0.15, cross())),
  solo('frmTriangleMitre', 'Triangle Frame (angular)', () => band(0.17, ngon(3, 1))),
  solo('frmCloudFacet', 'Cloud Frame (angular)', { wide: true }, () => band(0.15, cloud().faceted(40))),
  solo('frmStarMitre', 'Star Frame (angular)', () => band(0.13, star(5, 1, 0.45))),
]

const square = (size = S) => rect(size)
const ring = (radius = S) => disc(radius, 32)
/**
 * Starting at -67.5, which is 22.5 degrees from straight up, puts a flat side on top instead of a
 * corner.
 */
const octagon = () => ngon(8, S, -67.5)
const facetedOval = (across: number, down: number, facets = 22) => oval(across, down, 48).faceted(facets)
/**
 * Measured inwards from the outline, the outer rule ends at 0.09, the inner one begins at 0.17 and
 * ends at 0.225. The outline therefore needs more room than that towards its middle.
 */
const ruled = (outline: Piece) => twin(outline, { outer: 0.09, gap: 0.08, inner: 0.055 })

/**
 * The third number given to band is how far in from the outline the band begins. In the triple
 * ring the first rule ends at 0.075 and the second begins at 0.135; that one ends at 0.1875 and
 * the third begins at 0.2475. Both gaps are thus 0.06, and a change to one width or start shifts
 * them.
 */
const RINGS = [
  shape('frmRingFacet', 'Ring (faceted)', { regular: true }, () => band(0.14, ring())),
  shape('frmRingTwin', 'Ring (twin rule)', { regular: true }, () => ruled(ring())),
  shape('frmRingTriple', 'Ring (triple rule)', { regular: true }, () => [
    band(0.075, ring()),
    band(0.0525, ring(), 0.135),
    band(0.0525, ring(), 0.2475),
  ]),
  shape('frmOvalMitre', 'Oval frame (true offset)', { wide: true }, () => band(0.12, facetedOval(S, 0.6))),
  shape('frmOvalTwin', 'Oval frame (twin rule)', { wide: true }, () => ruled(facetedOval(S, 0.6))),
  shape('frmOvalTall', 'Tall oval frame', () => band(0.12, facetedOval(0.6, S))),
  shape('frmSquareMitre', 'Square frame (mitred)', { regular: true }, () => mitredFrame(square(), 0.14)),
  shape('frmRectMitre', 'Rectangle frame (mitred)', { wide: true }, () => mitredFrame(rect(S, 0.62), 0.12)),
  shape('frmHexMitre', 'Hex frame (mitred)', { regular: true }, () => band(0.13, ngon(6))),
  shape('frmOctMitre', 'Octagon frame (mitred)', { regular: true }, () => band(0.13, octagon())),
  shape('frmPentMitre', 'Pentagon frame (mitred)', () => band(0.13, ngon(5))),
  shape('frmDiamondMitre', 'Diamond frame (mitred)', { regular: true }, () => band(0.13, rhomb(S))),
]

/**
 * The first number given to chamfered is the size of the cut, and those after it pick the corners,
 * counted from 0; with none given, all corners are cut. On a square 0 and 1 are the upper two and
 * 0 and 2 lie across from each other, while on the octagon 0, 2, 4 and 6 are every other corner.
 */
const CHAMFERED = [
  shape('frmChamferSquare', 'Chamfer frame', { regular: true }, () => band(0.13, square().chamfered(0.26))),
  shape('frmChamferRect', 'Chamfer frame (wide)', { wide: true }, () =>
    band(0.12, rect(S, 0.62).chamfered(0.2)),
  ),
  shape('frmChamferTwin', 'Chamfer frame (twin)', { regular: true }, () => ruled(square().chamfered(0.26))),
  shape('frmCutTopFrame', 'Cut-top frame', { regular: true }, () =>
    band(0.12, square().chamfered(0.34, 0, 1)),
  ),
  shape('frmCutCornerFrame', 'One-cut frame', { regular: true }, () =>
    band(0.12, square().chamfered(0.5, 1)),
  ),
  shape('frmCutOppositeFrame', 'Two-cut frame', { regular: true }, () =>
    band(0.12, square().chamfered(0.4, 0, 2)),
  ),
  shape('frmBevelPlate', 'Bevelled plate frame', { wide: true }, () => {
    const plate = rect(S, 0.68).chamfered(0.18)
    // Both bands follow the same plate, the second from 0.14 inwards, which leaves an even gap of
    // 0.065. A plate scaled down instead would leave a wider gap at the ends than above and below,
    // since it is not square.
    return [band(0.075, plate), band(0.075, plate, 0.14)]
  }),
  shape('frmChamferHex', 'Chamfered hex frame', { regular: true }, () => band(0.12, ngon(6).chamfered(0.24))),
  shape('frmChamferOct', 'Chamfered octagon frame', { regular: true }, () =>
    band(0.12, octagon().chamfered(0.22, 0, 2, 4, 6)),
  ),
  shape('frmChamferDiamond', 'Chamfered diamond frame', { regular: true }, () =>
    band(0.12, rhomb(S).chamfered(0.24)),
  ),
  shape('frmChamferShield', 'Chamfered shield frame', () => band(0.12, shield().chamfered(0.16))),
  shape('frmChamferTri', 'Chamfered triangle frame', () => band(0.13, ngon(3).chamfered(0.22))),
]

/**
 * The edges of a four-sided outline: 0 is the top, 2 the foot, and 1 and 3 are the sides.
 */
const ALL_SIDES = [0, 1, 2, 3]

/**
 * A depth above zero cuts into the edge, and one below zero makes a tab that stands out. That is
 * why the tabbed frame starts from a smaller square: 0.86 plus a tab of 0.09 reaches 0.95. Where a
 * band is laid along a notched outline, the opening repeats the notches; the battlement frame cuts
 * a plain rectangle instead, so its opening stays straight. On the oval of 16 facets, edges 0 and
 * 8 are half a turn apart, so a changed number of facets needs a new pair.
 */
const NOTCHED = [
  shape('frmNotchFrame', 'Notched frame', { regular: true }, () =>
    band(0.12, square().notched(ALL_SIDES, { width: 0.3, depth: 0.14 })),
  ),
  shape('frmNotchTopBottom', 'Notched frame (top & foot)', { regular: true }, () =>
    band(0.12, square().notched([0, 2], { width: 0.34, depth: 0.16 })),
  ),
  // the joints are on the opening: in the outer edge the under-sewing would run out of room
  shape('frmDovetailFrame', 'Dovetail frame', { regular: true }, () =>
    square().holed(square(0.72).notched([1, 3], { shape: 'dovetail', width: 0.4, depth: 0.11 })),
  ),
  shape('frmTabFrame', 'Tabbed frame', { regular: true }, () =>
    band(0.11, square(0.86).notched(ALL_SIDES, { shape: 'square', width: 0.34, depth: -0.09 })),
  ),
  shape('frmTicketFrame', 'Ticket frame', { wide: true }, () =>
    band(0.11, rect(S, 0.62).notched([1, 3], { shape: 'square', width: 0.24, depth: 0.13 })),
  ),
  shape('frmBattlementFrame', 'Battlement frame', { regular: true }, () =>
    square()
      .notched(0, { shape: 'square', count: 5, width: 0.45, depth: 0.17 })
      .holed(rect(0.68, 0.62).at(0, -0.06)),
  ),
  shape('frmSawFrame', 'Sawtooth frame', { regular: true }, () =>
    band(0.11, square().notched(ALL_SIDES, { count: 6, width: 0.55, depth: 0.1 })),
  ),
  shape('frmPinkedFrame', 'Pinked frame', { regular: true }, () => band(0.13, star(28, S, 0.88))),
  shape('frmToothedRing', 'Toothed ring', { regular: true }, () => band(0.14, gear(24, S, 0.86))),
  shape('frmNotchOval', 'Notched oval frame', { wide: true }, () =>
    band(0.11, facetedOval(S, 0.62, 16).notched([0, 8], { width: 0.5, depth: 0.11 })),
  ),
  shape('frmJigsawFrame', 'Jigsaw frame', { regular: true }, () =>
    band(0.14, square(0.84).notched([0, 2], { shape: 'dovetail', width: 0.28, depth: 0.1 })),
  ),
  shape('frmZipFrame', 'Zip frame', { regular: true }, () => [
    band(0.1, square()),
    grid([9, 2], [0.2, 1.8], rect(0.03, 0.055)),
  ]),
]

const greekKeys = () => {
  // An open path drawn round the origin, so that flipping it leaves it in its place and only the
  // later move decides where it stands.
  const hook = strip(0.075, k`-0.14 0.11, 0.14 0.11, 0.14 -0.11, -0.03 -0.11`)
  // Three hooks in each row, 0.6 apart. The lower row is flipped before it is moved, so that it
  // mirrors the upper one.
  return [grid([3, 1], [0.6, 0], hook.at(0, -0.72)), grid([3, 1], [0.6, 0], hook.flipped().at(0, 0.72))]
}

/** Half a sun with its rays, on the upper edge. */
const sun = () => [
  arc(0.2, 180, 360, 10, 0, -0.43),
  rays(7, { tip: 0.07, foot: 0.07, length: 0.2 }, { radius: 0.3, from: -168, to: -12, y: -0.46 }),
]

/**
 * Parts are set by hand against the frame's edges, so moving a frame means moving its ornament. In
 * the sunrise frame the upper edge is at 0.29 - 0.66 = -0.37 and the sun's flat side at -0.43,
 * which leaves 0.06 between them. Rays from -168 to -12 degrees are centred on -90, straight up,
 * and stop 12 degrees short of level on both sides. The lattice bars, turned by 45 degrees, reach
 * about 0.26 sideways, just over half their spacing of 0.5, so that neighbours meet.
 */
const DECO = [
  shape('frmStepFrame', 'Stepped frame', { regular: true }, () => [
    band(0.075, square()),
    band(0.065, square(0.8)),
    band(0.055, square(0.62)),
  ]),
  shape('frmDecoFrame', 'Deco frame', { regular: true }, () => [
    band(0.09, square().chamfered(0.3, 0, 2)),
    band(0.06, square(0.74).chamfered(0.24, 0, 2)),
  ]),
  shape('frmZigguratFrame', 'Ziggurat frame', { regular: true }, () => band(0.12, ziggurat(S, S, 4, 0.4))),
  shape('frmArchFrame', 'Arch frame', () =>
    band(0.12, k`${-S} ${S}, ${arc(S, 180, 360, 12, 0, -0.2, 0.8 * S)}, ${S} ${S}`),
  ),
  shape('frmGothicFrame', 'Gothic frame', () =>
    band(0.12, half`0 ${-S}, 0.62 -0.56, ${S} -0.1, ${S} ${S}, 0 ${S}`),
  ),
  shape('frmKeystoneFrame', 'Keystone frame', { regular: true }, () => [
    band(0.11, rect(S, 0.86).at(0, 0.06)),
    trapezoid(0.18, 0.11, 0.12).at(0, -0.86),
  ]),
  shape('frmPillarFrame', 'Pillared frame', { regular: true }, () => [
    band(0.1, rect(0.74, S)),
    post(-0.88, 0.86, 0.075),
    post(0.88, 0.86, 0.075),
  ]),
  shape('frmCorniceFrame', 'Cornice frame', { regular: true }, () => [
    band(0.1, square(0.86).at(0, 0.06)),
    rect(S, 0.07).chamfered(0.05).at(0, -0.88),
    rect(0.94, 0.05).chamfered(0.04).at(0, 0.9),
  ]),
  shape('frmDecoFan', 'Deco fan frame', { regular: true }, () => [
    band(0.11, rect(S, 0.7).at(0, 0.25)),
    rays(7, { tip: 0.2, foot: 0.05, length: 0.34 }, { radius: 0.2, from: -168, to: -12, y: -0.52 }),
  ]),
  shape('frmSunriseFrame', 'Sunrise frame', { wide: true }, () => [
    band(0.1, rect(S, 0.66).at(0, 0.29)),
    sun(),
  ]),
  shape('frmLatticeFrame', 'Lattice frame', { regular: true }, () => [
    band(0.09, square()),
    [45, -45].map((degrees) => grid([3, 3], [0.5, 0.5], rect(0.37, 0.032).turned(degrees))),
  ]),
  shape('frmGreekFrame', 'Greek-key frame', { regular: true }, () => [band(0.09, square()), greekKeys()]),
]

/**
 * Most of these frames are open, so their parts only suggest the outline. The half frame is one
 * strip along an open path, which stops at 0.1, just past the middle of the foot. The cross frame
 * divides its arm by S before scaling by S, so the arm stays 0.34 wide whatever S is, while the
 * cross still reaches S.
 */
const CORNERS = [
  shape('frmCornersSquare', 'Corner frame', { regular: true }, () => brackets(S, S, 0.4, 0.09)),
  shape('frmCornersWide', 'Corner frame (wide)', { wide: true }, () => brackets(S, 0.62, 0.36, 0.085)),
  shape('frmCornersMitred', 'Mitred corners', { regular: true }, () => [
    brackets(S, S, 0.34, 0.08),
    quartered(rhomb(0.06), 0.71),
  ]),
  shape('frmCornersDouble', 'Double corners', { regular: true }, () => [
    brackets(S, S, 0.4, 0.07),
    brackets(0.78, 0.78, 0.28, 0.05),
  ]),
  shape('frmBracketFrame', 'Bracket frame', { regular: true }, () => [
    band(0.06, rect(0.1, S).at(-0.84, 0)),
    band(0.06, rect(0.1, S).at(0.84, 0)),
    rules(0.9, 0.42, 0.05),
  ]),
  shape('frmRuleFrame', 'Rule frame', { wide: true }, () => rules(0.86, S, 0.06)),
  shape('frmRuleFrameDouble', 'Double rule frame', { wide: true }, () => [
    rules(0.9, S, 0.05),
    rules(0.74, S, 0.03),
  ]),
  shape('frmSideRules', 'Side rules', { regular: true }, () => [post(-0.88, S, 0.055), post(0.88, S, 0.055)]),
  shape('frmHalfFrame', 'Half frame', { regular: true }, () =>
    strip(0.11, k`${S} ${-S}, ${-S} ${-S}, ${-S} ${S}, 0.1 ${S}`),
  ),
  shape('frmCornerFlourishSet', 'Corner flourish set', { regular: true }, () => [
    brackets(S, S, 0.3, 0.07),
    quartered(kite(0.06, 0.13, 0.09).turned(45), 0.62),
  ]),
  shape('frmOpenCornersRound', 'Open ring corners', { regular: true }, () => {
    // Two straight outer edges closed by a hollow arc. The arc runs backwards, from 65.5 to 24.5
    // degrees, because the outline arrives at its lower end: 0.87 times the cosine of 65.5 degrees
    // is about 0.36, the x of the point before it. With radius 0.87 it keeps 0.11 clear of the
    // ring, whose outer edge is at 0.76.
    const corner = k`${S} 0.36, ${S} ${S}, 0.36 ${S}, ${arc(0.87, 65.5, 24.5, 8)}`
    // The one corner lies at lower right, and quarter turns about the origin give the other three.
    return [band(0.1, ring(0.76)), [0, 90, 180, 270].map((degrees) => corner.turned(degrees))]
  }),
  shape('frmCrossFrame', 'Cross frame', { regular: true }, () => band(0.11, cross(0.34 / S).scaled(S))),
]

/**
 * Inner figures are sized to fit the opening of the outer one. The square in the ring has only
 * 0.55 as its half side because, turned by 45 degrees, its corners reach about 0.78. Parts beside
 * a frame are placed from its edge: the frame with the banner ends at 0.72 - 0.15 = 0.57 and the
 * banner starts at 0.78 - 0.14 = 0.64, while the crest's foot, at -0.74 + 0.18 = -0.56, rests
 * exactly on the frame's upper edge at 0.16 - 0.72.
 */
const COMPOUND = [
  shape('frmRingInSquare', 'Ring in square', { regular: true }, () => [
    band(0.09, square()),
    band(0.09, ring(0.66)),
  ]),
  shape('frmSquareInRing', 'Square in ring', { regular: true }, () => [
    band(0.09, ring()),
    band(0.08, square(0.55).turned(45)),
  ]),
  shape('frmHexInRing', 'Hex in ring', { regular: true }, () => [
    band(0.09, ring()),
    band(0.08, ngon(6, 0.66, 0)),
  ]),
  shape('frmDiamondInSquare', 'Diamond in square', { regular: true }, () => [
    band(0.09, square()),
    band(0.08, rhomb(0.66)),
  ]),
  shape('frmStarInRing', 'Star in ring', { regular: true }, () => [
    band(0.09, ring()),
    band(0.075, star(5, 0.68)),
  ]),
  shape('frmFrameWithBanner', 'Frame & banner', { wide: true }, () => [
    band(0.1, rect(S, 0.72).at(0, -0.15)),
    swallowtail(0.86, 0.14, 0.55, 0.12).at(0, 0.78),
  ]),
  shape('frmFrameWithTab', 'Frame & tab', { regular: true }, () => [
    band(0.1, rect(S, 0.8).at(0, 0.08)),
    rect(0.4, 0.1).chamfered(0.05).at(0, -0.83),
  ]),
  shape('frmFrameWithCrest', 'Frame & crest', { regular: true }, () => [
    band(0.1, rect(0.86, 0.72).at(0, 0.16)),
    trapezoid(0.4, 0.62, 0.18).at(0, -0.74),
  ]),
  shape('frmLaurelFrame', 'Laurel frame', { regular: true, fit: 'proportions' }, () => [
    band(0.09, ring(0.6)),
    laurel(6, 0.84),
  ]),
  shape('frmWreathFrame', 'Angular wreath frame', { regular: true }, () => [
    around(14, kite(0.075, 0.15, 0.1), { radius: 0.78 }),
    band(0.06, ring(0.56)),
  ]),
]

/**
 * A new list of frames has to be spread in here to become part of the section. Ids in the first
 * list have no prefix, while those in the others begin with frm, which keeps similar frames apart:
 * 'squareFrame' has a scaled opening and 'frmSquareMitre' is the mitred one.
 */
export const shapes = section(
  ...WINDOWED,
  ...EVEN,
  ...RINGS,
  ...CHAMFERED,
  ...NOTCHED,
  ...DECO,
  ...CORNERS,
  ...COMPOUND,
)
