/*
 * Builds the catalogue of straight-edged shapes, from chamfered plates, stars and gears to
 * tilings, chevrons and cut-outs. Small helpers supply the common outlines and the nested bands,
 * and themed lists hold the entries, which the last statement joins into one section. Entries made
 * with solo return a single outline without holes; those made with shape may also return holed
 * pieces or lists, nested or flat. Coordinates are measured from the centre, y grows downwards,
 * and angles are degrees with -90 at the top.
 */
import {
  around,
  band,
  disc,
  gear,
  grid,
  half,
  heart,
  joined,
  k,
  kite,
  ngon,
  oval,
  type Piece,
  polar,
  rect,
  rhomb,
  S,
  section,
  shape,
  solo,
  spot,
  star,
  strip,
  trapezoid,
  treads,
  without,
  ziggurat,
} from '../../drawing'
import { mitredFrame, shield } from '../../kits/emblems'

/**
 * The size is half a side, so square(0.24) is 0.48 wide. Grid steps have to be compared with that
 * full width.
 */
const square = (size = S) => rect(size)
/**
 * Left at the default start angle, the hexagon stands on a point; frames and bands made from it
 * take over that stance.
 */
const hexagon = () => ngon(6)
/**
 * Corners are 45 degrees apart, so a start at -67.5 puts the neighbour at -112.5. The two straddle
 * -90, which gives a flat top edge in place of a point.
 */
const octagon = (radius = S) => ngon(8, radius, -67.5)

/** A full piece with a band that lies on it. */
const lined = (outline: Piece, distance: number, width: number) => [outline, band(width, outline, distance)]

/** Bands inside one another. */
const concentric = (outline: Piece, count: number, width: number, gap: number) =>
  Array.from({ length: count }, (_, i) => band(width, outline, i * (width + gap)))

/**
 * A disc of 32 steps cut down to a few facets. The facet panel calls it twice with nine facets and
 * different radii, so its inner band matches the plate; change one count and the edges no longer
 * run alike.
 */
const lowPolyDisc = (facets: number, radius = S) => disc(radius, 32).faceted(facets)

/**
 * The first number is the size of the cut, and those after it choose the corners. With none given
 * all corners are cut; 1 takes a single corner, 0 and 2 two opposite ones, and 0 and 1 two
 * neighbours.
 */
const CHAMFERED = [
  solo('angChamferSquare', 'Chamfered square', { regular: true }, () => square().chamfered(0.28)),
  solo('angChamferPlate', 'Chamfered plate', { wide: true }, () => rect(S, 0.58).chamfered(0.22)),
  solo('angChamferTriangle', 'Chamfered triangle', () => ngon(3).chamfered(0.3)),
  solo('angChamferHex', 'Chamfered hex', { regular: true }, () => hexagon().chamfered(0.24)),
  solo('angChamferDiamond', 'Chamfered diamond', { regular: true }, () => rhomb(S).chamfered(0.28)),
  solo('angCutCorner', 'Cut-corner square', { regular: true }, () => square().chamfered(0.6, 1)),
  solo('angCutOpposite', 'Two-cut square', { regular: true }, () => square().chamfered(0.55, 0, 2)),
  solo('angCutTab', 'Cut tab', { wide: true }, () => rect(S, 0.5).chamfered(0.4, 0, 1)),
]

/**
 * The second argument goes down with the room inside the outline: the square takes 0.24, the plate
 * with a half depth of 0.6 and the triangle take 0.2.
 */
const MITRED = [
  shape('angMitreSquare', 'Mitred square', { regular: true }, () => mitredFrame(square(), 0.24)),
  shape('angMitrePlate', 'Mitred plate', { wide: true }, () => mitredFrame(rect(S, 0.6), 0.2)),
  shape('angMitreHex', 'Mitred hex', { regular: true }, () => mitredFrame(hexagon(), 0.24)),
  shape('angMitreOctagon', 'Mitred octagon', { regular: true }, () => mitredFrame(octagon(), 0.24)),
  shape('angMitreTriangle', 'Mitred triangle', () => mitredFrame(ngon(3), 0.2)),
  shape('angMitreDiamond', 'Mitred diamond', { regular: true }, () => mitredFrame(rhomb(S), 0.22)),
]

/**
 * A keyline given as 0.18 and 0.09 covers the strip from 0.18 to 0.27 inside the edge. Concentric
 * bands start at multiples of width plus gap: for the squares 0, 0.24 and 0.48, with the last one
 * ending at 0.59. That end must stay short of the centre. A triangle has the least room, as its
 * inner radius is half the outer one, and it gets two bands.
 */
const KEYLINES = [
  shape('angKeylineSquare', 'Keyline square', { regular: true }, () => lined(square(), 0.18, 0.09)),
  shape('angKeylineHex', 'Keyline hex', { regular: true }, () => lined(hexagon(), 0.16, 0.09)),
  shape('angKeylineDiamond', 'Keyline diamond', { regular: true }, () => lined(rhomb(S), 0.16, 0.09)),
  shape('angKeylineStar', 'Keyline star', { regular: true }, () => lined(star(6), 0.1, 0.07)),
  shape('angKeylineShield', 'Keyline shield', () => lined(shield(), 0.16, 0.09)),
  shape('angKeylinePlate', 'Keyline plate', { wide: true }, () =>
    lined(rect(S, 0.6).chamfered(0.2), 0.14, 0.08),
  ),
  shape('angConcentricSquares', 'Concentric squares', { regular: true }, () =>
    concentric(square(), 3, 0.11, 0.13),
  ),
  shape('angConcentricHex', 'Concentric hex', { regular: true }, () => concentric(hexagon(), 3, 0.1, 0.12)),
  shape('angConcentricTri', 'Concentric triangles', () => concentric(ngon(3), 2, 0.11, 0.16)),
  shape('angConcentricDiamond', 'Concentric diamonds', { regular: true }, () =>
    concentric(rhomb(S), 3, 0.1, 0.12),
  ),
  shape('angBevelShield', 'Bevel shield', () => lined(shield(), 0.13, 0.08)),
  shape('angDoubleKeyline', 'Double keyline', { regular: true }, () => {
    // Chamfered once and used three times, so both lines run parallel to the cut corners.
    const plate = square().chamfered(0.24)
    // The lines cover 0.12 to 0.18 and 0.26 to 0.32 from the edge, which leaves 0.08 between them.
    return [plate, band(0.06, plate, 0.12), band(0.06, plate, 0.26)]
  }),
]

/**
 * The first argument of notched names the side or sides: on a rectangle 0 is the top, 2 the
 * bottom, 1 and 3 the ends. A positive depth cuts in and a negative one grows a tab outwards. The
 * jigsaw piece uses the same dovetail with 0.25 at the bottom and -0.25 at the top, so tab and
 * socket match. On the notched disc the faceting comes first, so side 0 is one of eleven long
 * facets and not a short step of the 24.
 */
const NOTCHED = [
  solo('angBannerTailV', 'Banner tail', { wide: true }, () =>
    rect(S, 0.55).notched(2, { width: 0.5, depth: 0.55 }),
  ),
  solo('angBannerTailDeep', 'Banner tail (deep)', { wide: true }, () =>
    rect(S, 0.7).notched(2, { width: 0.7, depth: 0.85 }),
  ),
  solo('angBannerTailTwin', 'Twin-tail banner', { wide: true }, () =>
    rect(S, 0.6).notched(2, { count: 2, width: 0.9, depth: 0.5 }),
  ),
  solo('angRibbonEnds', 'Ribbon ends', { wide: true }, () =>
    rect(S, 0.42).notched([1, 3], { width: 0.7, depth: 0.4 }),
  ),
  solo('angTabPlate', 'Tab plate', { wide: true }, () =>
    rect(S, 0.7).notched(0, { shape: 'square', width: 0.34, depth: -0.22 }),
  ),
  solo('angDovetailPlate', 'Dovetail plate', { wide: true }, () =>
    rect(S, 0.7).notched(2, { shape: 'dovetail', width: 0.34, depth: 0.3 }),
  ),
  solo('angJigsawPiece', 'Jigsaw piece', { regular: true }, () =>
    rect(0.84, 0.68)
      .at(0, 0.06)
      .notched(2, { shape: 'dovetail', width: 0.3, depth: 0.25 })
      .notched(0, { shape: 'dovetail', width: 0.3, depth: -0.25 }),
  ),
  solo('angFilmStrip', 'Film strip', { wide: true }, () =>
    rect(S, 0.75).notched([0, 2], { shape: 'square', count: 5, width: 0.42, depth: 0.2 }),
  ),
  solo('angTicketStub', 'Ticket stub', { wide: true }, () =>
    rect(S, 0.55).notched([1, 3], { width: 0.5, depth: 0.22 }),
  ),
  solo('angSprocketBar', 'Sprocket bar', { wide: true }, () =>
    rect(S, 0.4).notched(0, { count: 7, width: 0.9, depth: 0.2 }),
  ),
  solo('angBattlement', 'Battlement', { wide: true }, () =>
    rect(S, 0.6).notched(0, { shape: 'square', count: 4, width: 0.5, depth: 0.42 }),
  ),
  solo('angPennantZig', 'Zig pennant', { wide: true }, () =>
    rect(S, 0.6).notched(2, { count: 4, width: 0.95, depth: 0.34 }),
  ),
  solo('angCrownAngular', 'Angular crown', { wide: true }, () =>
    trapezoid(0.72, S, 0.6).notched(0, { count: 3, width: 0.9, depth: 0.55 }),
  ),
  solo('angNotchedDisc', 'Notched disc', { regular: true }, () =>
    disc(S, 24).faceted(11).notched(0, { width: 0.9, depth: 0.45 }),
  ),
]

/**
 * The leaf takes its radius from the sine of half the angle: 0 at 0 degrees, about 0.78 of S at 90
 * and the full S at 180, which pinches the outline to a tip on one side. Math.abs guards the power
 * of 0.7, since a negative base with a fractional exponent gives NaN. The prism lists its right
 * half alone, from top to bottom, and half supplies the rest.
 */
const FACETED = [
  shape('angGemBrilliant', 'Brilliant gem', { regular: true }, () => [
    star(8, S, 0.86 * S, { flat: 0.5 }),
    octagon(0.5 * S),
  ]),
  shape('angGemEmerald', 'Emerald cut', () => [
    rect(0.72, S).chamfered(0.24),
    rect(0.44, 0.66).chamfered(0.14),
  ]),
  solo(
    'angGemMarquise',
    'Marquise cut',
    { wide: true },
    () => k`${-S} 0, -0.52 -0.34, 0 -0.46, 0.52 -0.34, ${S} 0, 0.52 0.34, 0 0.46, -0.52 0.34`,
  ),
  solo(
    'angCrystalShard',
    'Crystal shard',
    () => k`0 ${-S}, 0.3 -0.5, 0.26 0.56, 0 ${S}, -0.32 0.46, -0.24 -0.6`,
  ),
  shape('angCrystalCluster', 'Crystal cluster', () => [
    k`0 ${-S}, 0.26 -0.56, 0.22 ${S}, -0.24 ${S}, -0.26 -0.48`,
    k`0.56 -0.3, 0.72 0.02, 0.5 ${S}, 0.14 ${S}`,
    k`-0.6 0.02, -0.4 0.24, -0.14 ${S}, -0.5 ${S}`,
  ]),
  solo('angLowPolyCircle', 'Low-poly circle', { regular: true }, () => disc(S, 48).faceted(11)),
  solo('angLowPolyOval', 'Low-poly oval', { wide: true }, () => oval(S, 0.62, 48).faceted(12)),
  solo('angLowPolyHeart', 'Low-poly heart', () => heart(80).scaled(S).faceted(14)),
  solo('angLowPolyLeaf', 'Low-poly leaf', () =>
    polar(48, (degrees) => S * Math.abs(Math.sin((degrees * Math.PI) / 360)) ** 0.7).faceted(11),
  ),
  shape('angGeode', 'Geode', { regular: true, fit: 'proportions' }, () => disc(S, 40).faceted(13, 0.16, 3)),
  solo('angPrism', 'Prism', () => half`0 ${-S}, ${S} 0.34, 0.34 ${S}, 0 ${S}`),
  shape('angFacetPanel', 'Facet panel', { regular: true }, () => [
    lowPolyDisc(9),
    band(0.1, lowPolyDisc(9, 0.58 * S)),
  ]),
]

/**
 * The numbers after the point count are the outer and the inner radius; flat blunts the tips. The
 * compass rose turns its smaller star by 45 degrees, so its points fall between those of the large
 * one. Shuriken and pinwheel draw one blade that already reaches out from the centre, which is why
 * around needs no radius there. The hole of the starburst ring starts at -75 degrees and so has a
 * flat top under the star's upper point.
 */
const STARS = [
  solo('angStar5Flat', 'Straight-flank star', { regular: true }, () => star(5)),
  solo('angStar6Flat', 'Straight-flank star 6', { regular: true }, () => star(6)),
  solo('angStar7Flat', 'Straight-flank star 7', { regular: true }, () => star(7)),
  solo('angStar8Flat', 'Straight-flank star 8', { regular: true }, () => star(8, S, 0, { flank: 3 })),
  solo('angStar12Flat', 'Straight-flank star 12', { regular: true }, () => star(12, S, 0, { flank: 4 })),
  solo('angSheriffBadge', 'Sheriff badge', { regular: true }, () => star(5, S, 0.5, { flat: 0.22 })),
  solo('angBluntStar6', 'Blunt star 6', { regular: true }, () => star(6, S, 0.52, { flat: 0.2 })),
  shape('angCompassRose', 'Compass rose', { regular: true }, () => [
    star(4, S, 0.16),
    star(4, 0.62 * S, 0.12).turned(45),
  ]),
  solo('angSunburstAngular', 'Angular sunburst', { regular: true }, () => star(16, S, 0.6, { flat: 0.12 })),
  solo('angSpark4', 'Spark', { regular: true }, () => star(4, S, 0.14, { flat: 0.12 })),
  shape('angShuriken', 'Shuriken', { regular: true }, () =>
    around(4, k`0.04 -0.2, 0.5 -0.3, ${S} -0.02, 0.3 0.24, 0.04 0.2`),
  ),
  shape('angPinwheel', 'Pinwheel', { regular: true }, () => around(4, k`0 0, ${S} 0.1, 0.5 0.66`)),
  shape('angStarburstRing', 'Starburst ring', { regular: true }, () =>
    star(12, S, 0.68, { flat: 0.14 }).holed(ngon(12, 0.4, -75)),
  ),
  shape('angStarPlate', 'Star plate', { regular: true }, () => square().chamfered(0.26).holed(star(5, 0.6))),
]

/**
 * From 8 to 24 teeth the root radius climbs from 0.66 to 0.84, so finer teeth are also shallower.
 * The spokes are centred on 0.38 with a half length of 0.19 and run from 0.19 to 0.57: they
 * overlap the hub of 0.22 and the rim's hole of 0.56, and a shorter spoke would float. In the
 * ratchet each tooth rises from radius 0.62 at 30i - 90 to S at 30i - 60, and the next one starts
 * at that same angle, which makes the steep face run straight towards the centre.
 */
const GEARS = [
  solo('angGear8', 'Gear 8', { regular: true }, () => gear(8, S, 0.66)),
  solo('angGear12', 'Gear 12', { regular: true }, () => gear(12, S, 0.72)),
  solo('angGear16', 'Gear 16', { regular: true }, () => gear(16, S, 0.78, { tooth: 0.48 })),
  solo('angGear24', 'Gear 24', { regular: true }, () => gear(24, S, 0.84, { tooth: 0.46 })),
  shape('angGearHub', 'Gear with hub', { regular: true }, () => gear(12, S, 0.72).holed(ngon(12, 0.26, -75))),
  shape('angGearSpokes', 'Spoked gear', { regular: true }, () => [
    gear(10, S, 0.7).holed(ngon(10, 0.56, -72)),
    ngon(6, 0.22),
    around(5, rect(0.19, 0.055), { radius: 0.38 }),
  ]),
  solo('angSprocket', 'Sprocket', { regular: true }, () => gear(14, S, 0.74, { tooth: 0.32, flank: 0.9 })),
  solo(
    'angRatchet',
    'Ratchet',
    { regular: true },
    () => k`${Array.from({ length: 12 }, (_, i) => [spot(0.62, 30 * i - 90), spot(S, 30 * i - 60)]).flat()}`,
  ),
]

/**
 * The fan places a blade first, spanning y -0.14 to 0.70, and then turns it about 0 0.74, just
 * below its foot. Seven blades at 25 degrees run from -75 to 75. Turning before placing would
 * swing them about the wrong point. The nested squares of the step frame leave gaps of 0.10 and
 * 0.12.
 */
const STEPS = [
  solo('angZiggurat', 'Ziggurat', () => ziggurat(S, S, 4, 0.34)),
  solo('angStepPyramid', 'Step pyramid', () => ziggurat(S, S, 7, 0.16)),
  solo('angPodium', 'Podium', { wide: true }, () => ziggurat(S, 0.7, 3, 0.5).at(0, 0.2)),
  solo('angDecoArch', 'Deco arch', () => {
    // The right flank of the outside, written from the base upwards; the path below depends on
    // that direction.
    const outer = k`${S} ${S}, ${S} -0.1, 0.78 -0.5, 0.42 -0.78`
    // The right side of the opening, also from the base upwards. At the base the leg is what lies
    // between 0.52 and S.
    const inner = k`0.52 ${S}, 0.52 0.06, 0.42 -0.2, 0.22 -0.42`
    // One continuous path: up the outer left, over the top, down the outer right, then up the
    // inner right and down the inner left. It relies on mirrored returning its nodes in reverse
    // order, hence toReversed on the outer left but not on the inner one. A wrong direction on any
    // stretch makes the outline cross itself. Since toReversed copies, outer can be read twice.
    return k`${outer.mirrored().nodes.toReversed()}, 0 ${-S}, ${outer.nodes.toReversed()}, ${inner}, 0 -0.56,
      ${inner.mirrored()}`
  }),
  solo('angStaircase', 'Staircase', () => {
    // A piece can be taken apart into its nodes; these two are the ends of the base line.
    const [left, right] = k`${-S} ${S}, ${S} ${S}`
    // The template takes lists of nodes, so a single node is wrapped in an array. The same two
    // ends give treads its range and close the outline along the base.
    return k`${[left]}, ${treads(left, right, 5, -0.36)}, ${[right]}`
  }),
  shape('angStepFrame', 'Step frame', { regular: true }, () => [
    square().holed(square(0.72)),
    square(0.62).holed(square(0.42)),
    square(0.3),
  ]),
  shape('angDecoFan', 'Deco fan', { wide: true }, () => [
    Array.from({ length: 7 }, (_, i) =>
      trapezoid(0.06, 0.17, 0.42)
        .at(0, 0.28)
        .turned(25 * i - 75, 0, 0.74),
    ),
    trapezoid(0.22, 0.11, 0.12).at(0, 0.84),
  ]),
  solo(
    'angSkyline',
    'Skyline',
    { wide: true },
    () =>
      k`${-S} ${S}, ${-S} 0.1, -0.62 0.1, -0.62 -0.36, -0.3 -0.36, -0.3 0.24, -0.06 0.24, -0.06 ${-S}, 0.26 ${-S},
      0.26 -0.1, 0.6 -0.1, 0.6 0.34, ${S} 0.34, ${S} ${S}`,
  ),
]

/** Bars that lean one way on one half of a grid, and the other way on the other. */
const herring = (degrees: number, x: number) =>
  grid([2, 2], [0.62, 0.62], rect(0.3, 0.075).turned(degrees)).map((bar) => bar.at(x, 0))

/**
 * The herringbone lays two grids into each other: columns at 0.31 either side, shifted by 0.16,
 * fall on -0.47 and 0.15 for one lean and on -0.15 and 0.47 for the other, so the leans alternate.
 * Chequer squares are 0.48 wide, just the grid step, and touch at the corners; the test on column
 * plus row keeps 8 of the 16 cells. The cross hatch is two one-way grids, whose unused direction
 * has a step of 0.
 */
const QUADS = [
  solo('angRhomb', 'Rhombus', () => rhomb(0.72, S)),
  solo('angKite', 'Kite', () => kite(0.66, S, S, 0.34)),
  solo('angTrapWide', 'Trapezoid', { wide: true }, () => trapezoid(0.52, S, 0.7)),
  solo('angRhomboid', 'Rhomboid', { wide: true }, () => trapezoid(0.68, 0.68, 0.66, 0.3)),
  solo(
    'angChevronQuad',
    'Chevron quad',
    { wide: true },
    () => k`${-S} -0.3, 0 -0.72, ${S} -0.3, ${S} 0.3, 0 0.72, ${-S} 0.3`,
  ),
  shape('angArgyle', 'Argyle', { regular: true }, () => [rhomb(S), band(0.07, rhomb(0.62))]),
  shape('angDiamondLattice', 'Diamond lattice', { regular: true }, () =>
    grid([3, 3], [0.62, 0.62], rhomb(0.26)),
  ),
  shape('angDiamondGrid', 'Diamond grid', { regular: true }, () => grid([4, 4], [0.5, 0.5], rhomb(0.2))),
  shape('angChequer', 'Chequer', { regular: true }, () =>
    grid([4, 4], [0.48, 0.48], square(0.24), (column, row) => (column + row) % 2 === 0),
  ),
  shape('angTileField', 'Tile field', { regular: true }, () =>
    grid([3, 3], [0.62, 0.62], square(0.26).chamfered(0.08)),
  ),
  shape('angCrossHatch', 'Cross hatch', { regular: true }, () => [
    grid([4, 1], [0.5, 0], rect(0.045, S)),
    grid([1, 4], [0, 0.5], rect(S, 0.045)),
  ]),
  shape('angBrickBond', 'Brick bond', { regular: true }, () => {
    // Half measures again: 0.56 wide and 0.26 deep, which leaves joints of 0.06 and 0.05 at the
    // steps used below.
    const brick = rect(0.28, 0.13)
    // The brick gets its height before the grid repeats it sideways. Grids are centred, so three
    // bricks stand at -0.62, 0 and 0.62, and two at -0.31 and 0.31.
    const row = (count: number, y: number) => grid([count, 1], [0.62, 0], brick.at(0, y))
    // Swapping between three and two bricks shifts each row by half a step, which makes the bond
    // without any offset being written.
    return [row(3, -0.62), row(2, -0.31), row(3, 0), row(2, 0.31)]
  }),
  shape('angHerringbone', 'Herringbone', { regular: true }, () => [herring(45, -0.16), herring(-45, 0.16)]),
]

const CHEVRONS = [
  shape('angChevronUp', 'Chevron', { wide: true, fit: 'proportions' }, () =>
    strip(0.3, k`${-S} 0.42, 0 -0.42, ${S} 0.42`),
  ),
  shape('angChevronDouble', 'Double chevron', { wide: true }, () => [
    strip(0.26, k`${-S} 0.16, 0 -0.62, ${S} 0.16`),
    strip(0.26, k`${-S} 0.82, 0 0.04, ${S} 0.82`),
  ]),
  solo('angChevronTriple', 'Triple chevron', { wide: true }, () =>
    strip(0.22, k`${-S} -0.7, -0.2 -0.7, -0.2 0, 0.36 0, 0.36 0.7, ${S} 0.7`),
  ),
  solo(
    'angArrowAngular',
    'Angular arrow',
    { wide: true },
    () => k`${-S} -0.24, 0.22 -0.24, 0.22 -0.66, ${S} 0, 0.22 0.66, 0.22 0.24, ${-S} 0.24`,
  ),
  solo('angArrowBent', 'Bent arrow', { wide: true }, () => strip(0.28, k`-0.78 0.72, -0.78 -0.3, 0.5 -0.3`)),
  solo('angArrowChisel', 'Chisel arrow', () => half`0 ${-S}, ${S} -0.1, 0.3 -0.1, 0.3 ${S}, 0 ${S}`),
  shape('angZigzagBorder', 'Zig-zag border', { wide: true, fit: 'proportions' }, () =>
    strip(0.24, k`${-S} 0.34, -0.5 -0.34, 0 0.34, 0.5 -0.34, ${S} 0.34`),
  ),
  solo(
    'angBoltAngular',
    'Angular bolt',
    () => k`0.14 ${-S}, -0.5 0.08, -0.06 0.08, -0.2 ${S}, 0.5 -0.14, 0.08 -0.14`,
  ),
  solo('angRoadStrip', 'Road strip', () => strip(0.46, k`-0.42 0.8, 0.1 0, -0.16 -0.8`)),
  shape('angTrackLink', 'Track link', { wide: true }, () =>
    rect(S, 0.34).chamfered(0.12).holed(rect(0.16, 0.13).at(-0.42, 0), rect(0.16, 0.13).at(0.42, 0)),
  ),
  shape('angRibbonFold', 'Ribbon fold', { wide: true }, () => {
    // The flap starts at 0.66, inside the panel's edge at 0.72, and the overlap of 0.06 keeps a
    // seam from showing between them.
    const flap = k`0.66 -0.02, ${S} -0.2, ${S} 0.52, 0.66 0.7`
    // The notch is cut in the bottom side. The left flap is the mirrored right one, so the ribbon
    // stays symmetrical when the flap is changed.
    return [rect(0.72, 0.32).at(0, -0.12).notched(2, { width: 0.4, depth: 0.24 }), flap.mirrored(), flap]
  }),
  shape('angBannerRibbon', 'Angular banner', { wide: true }, () => {
    // Unlike the fold above, this flap begins right at the panel's half width of 0.7, so the notch
    // in the panel's end stays visible. Change the two numbers together.
    const flap = k`0.7 -0.3, ${S} -0.62, ${S} 0.1, 0.7 0.34`
    // Sides 1 and 3 are the panel's two ends, so each notch opens towards a flap.
    return [rect(0.7, 0.34).notched([1, 3], { width: 0.6, depth: 0.22 }), flap.mirrored(), flap]
  }),
  shape('angCornerRibbon', 'Corner ribbon', { regular: true }, () => [
    k`${-S} 0.4, 0.4 ${-S}, ${S} ${-S}, ${-S} ${S}`,
    k`${-S} ${S}, ${-S} 0.5, -0.62 0.62`,
  ]),
]

/**
 * In without, the first piece is kept and the others are taken away from it; joined merges all of
 * them. Cutters need to overshoot: the slots of the notched ring run from 0.44 to 1.28, starting
 * inside the hole of radius 0.58, and so part the ring fully. In the cut gear the slot is longer
 * than the hex hole and shows above and below it.
 */
const BOOLEANS = [
  shape('angUnionCross', 'Union cross', { regular: true }, () =>
    joined(rect(S, 0.3), rect(0.3, S), rect(0.86, 0.19).turned(45)),
  ),
  shape('angUnionBadge', 'Union badge', () =>
    joined(ngon(6, 0.8), rect(0.32, 0.5).at(0, 0.42), rhomb(0.36, 0.26).at(0, -0.72)),
  ),
  shape('angKeyhole', 'Keyhole plate', () =>
    without(rect(0.72, S).chamfered(0.22), ngon(10, 0.3, -18), trapezoid(0.12, 0.24, 0.42).at(0, 0.42)),
  ),
  shape('angCutOutStar', 'Star cut-out', { regular: true }, () => without(octagon(), star(5, 0.66))),
  shape('angInterlock', 'Interlock', { wide: true }, () => {
    // The square spans x -0.90 to 0.34 and the cutter -0.37 to 0.73, so the cut breaks through the
    // right side and leaves a bracket shape. The result is a list and the first piece is taken; a
    // cutter that split the square in two would lose the rest.
    const [left] = without(square(0.62).at(-0.28, 0), rect(0.55, 0.28).at(0.18, 0))
    // The mirrored bracket opens to the left, and the two share the range from -0.34 to 0.34,
    // where their arms overlap.
    return [left, left.mirrored()]
  }),
  shape('angNotchedRing', 'Notched ring', { regular: true }, () =>
    without(ngon(16), ngon(16, 0.58), rect(0.13, 0.42).at(0, -0.86), rect(0.13, 0.42).at(0, 0.86)),
  ),
  shape('angSplitPanel', 'Split panel', { regular: true }, () =>
    without(square().chamfered(0.26), rect(1.6, 0.07).turned(-28)),
  ),
  shape('angGearCut', 'Cut gear', { regular: true }, () =>
    without(gear(10, S, 0.68), ngon(6, 0.34), rect(0.09, 0.62)),
  ),
]

/**
 * Flattens the themed lists in this order; an entry takes part through its list, and a new list
 * must be added here to be seen.
 */
export const shapes = section(
  ...CHAMFERED,
  ...MITRED,
  ...KEYLINES,
  ...NOTCHED,
  ...FACETED,
  ...STARS,
  ...GEARS,
  ...STEPS,
  ...QUADS,
  ...CHEVRONS,
  ...BOOLEANS,
)
