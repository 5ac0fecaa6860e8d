/*
 * Builds the crescents, lanterns, mosque, dates, tableware, beads and straight-edged patterns for
 * Eid and Ramadan, and gathers them into one section at the end. Small helpers make the recurring
 * parts, and each drawing function places them by coordinates in which y grows downwards. Parts
 * that belong together overlap slightly before they are fused, and windows are usually cut
 * afterwards, so that no joined part covers them. The two lantern outlines are shared by several
 * drawings, so a change to one of them shows in each of those.
 */
import { degrees } from '../../../shared/geometry/angle'
import {
  along,
  arc,
  around,
  badge,
  band,
  blade,
  both,
  box,
  corner,
  design,
  disc,
  dot,
  fused,
  half,
  hoop,
  k,
  layered,
  ngon,
  type Piece,
  pane,
  placed,
  rhomb,
  section,
  slot,
  smoothed,
  spot,
  star,
  stroke,
  taper,
  together,
  triangle,
  twig,
  variant,
} from '../../drawing'
import { steam } from '../../kits/cups'
import { facetedStar, sparkle } from '../../kits/festive'

/** A disc less another one that lies off its middle, to which it opens. Its horns end in small flats. */
function crescent(radius: number, x: number, y: number, hollow: number): Piece {
  // The hollow circle is treated as if it lay on the x axis at this distance, and the result is
  // turned at the end. The distance must not be 0, and the two circles must cross, or the arc
  // cosine below has no answer.
  const off = Math.hypot(x, y)
  // The x at which both circles meet. For radius 50, hollow 42 and offset 19, -9, the distance is
  // about 21.02 and this gives (2500 - 1764 + 442) / 42.05, about 28.0.
  const meeting = (radius ** 2 - hollow ** 2 + off ** 2) / (2 * off)
  // The angle of the meeting point seen from the disc's middle, here about 55.9 degrees. The extra
  // 1.6 stops the back short of that point, which leaves the flat at each horn.
  const horn = degrees(Math.acos(meeting / radius)) + 1.6
  // The same point seen from the hollow's middle, about 80.4 degrees in the example before the 1.6
  // is added. Without that addition the inner curve would still run to the very point.
  const inner = degrees(Math.atan2(Math.sqrt(radius ** 2 - meeting ** 2), meeting - off)) + 1.6
  // The remainder is 0 only for the first and the last node, so just the ends of an arc become
  // corners and the rest stays curved.
  const sharp = (way: Piece) => way.nodes.map((node, i, all) => (i % (all.length - 1) ? node : corner(node)))
  // The back runs from horn to horn round the far side, and the front returns in the opposite
  // direction, so that joined together they make one closed outline.
  const [back, front] = [arc(radius, horn, 360 - horn, 24), arc(hollow, 360 - inner, inner, 22, off)]
  return k`${sharp(back)}, ${sharp(front)}`.turned(degrees(Math.atan2(y, x)))
}

/**
 * The inner radius is kept at 0.43 of the outer one, so stars of different sizes look alike: size
 * 17 gives 7.31.
 */
const fiveStar = (x: number, y: number, size: number, lean: number) =>
  star(5, size, 0.43 * size).at(x, y, lean)

const crescentStar = () => [crescent(50, 19, -9, 42), fiveStar(22, -8, 17, 14)]

/**
 * The hole leaves a ring 6.5 wide. Shifted by -3, the crescent's back reaches x -46, which keeps
 * 5.5 clear of the ring's inner edge at -51.5.
 */
const crescentRing = () => [
  disc(58, 40).holed(disc(51.5, 40)),
  crescent(43, 16.5, -6, 36.4).at(-3, 0),
  fiveStar(16, -5, 14, 10),
]

/** An arch with a point, standing on its foot. */
const pointedArch = (x: number, y: number, width: number, height: number) => {
  // The y given is that of the foot, and the arch rises from there. A width of 10 and a height of
  // 13 put the sides at 5, straight up to y -8.06, before they bend in to the point at -13.
  const side = width / 2
  return half`0 ${-height} c, ${0.68 * side} ${-0.86 * height}, ${side} ${-0.62 * height}, ${side} 0 c,
    0 0`.at(x, y)
}

/**
 * Each part sinks a little into the one that carries it, so that fusing gives a single outline:
 * the hall's top is at -22, while the side domes stand at -20 and the minarets at -21. The middle
 * dome stands at -33.5 in a block whose top is at -36. Windows are cut after the fusing, and the
 * crescent and star stay separate.
 */
const mosqueSkyline = () => {
  const dome = [
    half`0 -34, 8 -31.5, 15.5 -25, 19.5 -16, 19 -7, 17 -3 c, 17 0 c, 0 0`,
    stroke(3.2, k`0 -32, 0 -42`, 'butt', 'round'),
  ]
  // Dome and spire are scaled about the dome's foot, so y says where it stands whatever its size.
  const domeAt = (x: number, y: number, size: number) => dome.map((piece) => piece.at(x, y, 0, size))
  const minaret = [
    box(48.2, -51.5, 55.8, -21),
    box(45.5, -54.5, 58.5, -50),
    box(48.8, -67, 55.2, -54),
    k`47.4 -66.5 c, 52 -80 c, 56.6 -66.5 c`,
  ]
  return [
    fused(
      box(-60, -22, 60, 0),
      box(-17, -36, 17, -21),
      domeAt(0, -33.5, 1.05),
      both(domeAt(34, -20, 0.55), minaret),
    ).holed(
      both(pointedArch(26, -5, 6, 11), pointedArch(40, -5, 6, 11), pointedArch(9, -26, 5, 7)),
      pointedArch(0, -3, 10, 13),
    ),
    crescent(15, 6.5, -3, 12.6).at(-30, -94),
    fiveStar(-21, -95, 6.4, 12),
  ]
}

/**
 * Both bodies start at y 12, which leaves room above for the ring at 6.4 and the short neck from
 * 11 to 14 that ties the two together.
 */
const DOMED = half`0 12, 8 13.5, 14.5 18, 18 24, 19 28 c, 24 28 c, 24 33 c, 22 33 c, 15 70 c, 18 70 c,
  18 74 c, 11 84, 4 94, 0 97`
const TALL = half`0 12, 3 16, 8 24, 13 32, 14.5 36 c, 16.5 36 c, 16.5 40 c, 13.5 40 c, 17.5 52, 18.5 67,
  16.5 82, 12.5 90 c, 16.5 90 c, 16.5 94 c, 8 98, 0 100`

/** Lanterns hang from the origin by their ring. */
const lantern = (body: Piece, panes: readonly Piece[]) =>
  fused(body, disc(6.6, 14).at(0, 6.4), stroke(4, k`0 11, 0 14`, 'butt'))
    .whole()
    .holed(dot(0, 6.4, 2.8), panes)

/**
 * The arched pane spans x -6.3 to 6.3, and the side panes begin at 10.4, so a bar of about 4
 * remains between them.
 */
const domedLantern = () =>
  lantern(DOMED, [pointedArch(0, 66, 12.6, 28), ...both(k`10.4 64 c, 13 64 c, 15.8 41 c, 11.4 40 c`)])

/**
 * The side lozenges at y 60 and 75 sit about midway between the middle ones at 52, 67 and 82,
 * which staggers the holes and keeps the bars between them even.
 */
const tallLantern = () =>
  lantern(TALL, [
    rhomb(3.4, 5).at(0, 52),
    rhomb(3.8, 5.6).at(0, 67),
    rhomb(3.4, 4.6).at(0, 82),
    ...both(placed(rhomb(3, 5.4), k`9.5 60, 9.5 75`)),
  ])

/**
 * The crossbars stop short of the outline, at 21 where the body is 24 wide and at 16 where it is
 * 18, so their square ends do not poke out.
 */
const domedLanternLine = () =>
  fused(
    band(3.6, fused(DOMED)),
    hoop(7, 3).at(0, 6.4),
    stroke(3.6, k`-21 31, 21 31`, 'butt'),
    stroke(3.6, k`-16 71.4, 16 71.4`, 'butt'),
    band(3.4, fused(pointedArch(0, 72.4, 18, 34))),
  )

/**
 * The cord would cover the ring's hole if it were simply fused on, so the solid outline is joined
 * first and the lantern's holes are cut again. The cord ends 1 below the lantern's origin: at
 * scale 0.82 the ring's top lies at -0.16 and its hole begins at 2.95, so the end is buried in the
 * metal.
 */
const hung = (piece: Piece, x: number, y: number, size: number, from: number) => {
  const placedPiece = piece.at(x, y, 0, size)
  return fused(placedPiece.whole(), stroke(4, k`${x} ${from}, ${x} ${y + 1}`, 'round', 'butt')).holed(
    placedPiece.holes,
  )
}

/**
 * The two hang at different heights: the domed one ends at about y -8.5 and the tall one at -30.
 */
const lanternPair = () => [
  hung(domedLantern(), -24, -88, 0.82, -122),
  hung(tallLantern(), 24, -110, 0.8, -128),
]

/**
 * Here the lanterns have no rings. The cords start inside the crescent's lower limb and end about
 * 2 below the lantern tops, so everything fuses into one piece. The panes are cut only after that,
 * from the placed copies, which already carry the right position and scale.
 */
const crescentLanterns = () => {
  const domed = DOMED.holed(pointedArch(0, 66, 15, 30)).at(-30, -42, 0, 0.6)
  const tall = TALL.holed(rhomb(5, 7.4).at(0, 54), rhomb(5, 7.4).at(0, 75)).at(3, -34, 0, 0.58)
  const cords = [k`-30 -46, -30 -33`, k`3 -42, 3 -25`].map((way) => stroke(3.4, way, 'butt'))
  return [
    fused(crescent(40, 17, -9, 34).at(-8, -72), domed.whole(), tall.whole(), cords).holed(
      domed.holes,
      tall.holes,
    ),
    fiveStar(20, -86, 11, 12),
    sparkle(40, -60, 6),
  ]
}

const datesBranch = () => {
  const date = half`0 -3, 3.4 -1.6, 7.6 5, 8.6 14, 6.2 23, 0 26.6`.holed(
    slot(k`-2.4 7, -3.2 13, -1.6 18.6`, 2.8),
  )
  // These points are where the dates hang, and they shadow the function of the same name. They
  // pair by index with the leans below, so both lists need the same length.
  const hung = k`-10 -62, 11 -62, -29 -56, 30 -56, 0 -42, -19 -36, 20 -36, 1 -18`.nodes
  const leans = [6, -6, 20, -20, 0, 10, -10, 0]
  // Only the first four points, the upper ones, get a strand; the lower dates follow beneath them.
  // For the point -29, -56 the strand leaves 0, -96 and bends through -26.1, -72. A date's outline
  // starts 3 above its own origin, so the strand's end lies within it.
  const strands = hung
    .slice(0, 4)
    .map(({ x, y }) => stroke(4, k`0 -96, ${0.9 * x} ${(y - 88) / 2}, ${x} ${y}`))
  const leaf = blade(30, 3.8, k`0.2 0.9, 0.5 1, 0.8 0.7`, { rib: false })
  // Above, and below where nothing hangs.
  const above = [0.08, 0.24, 0.4, 0.56, 0.72].map((at) => ({ at, side: 1 as const, leaf, lean: 48 }))
  const below = [0.04, 0.16, 0.84].map((at) => ({ at, side: -1 as const, leaf, lean: 48, scale: 0.8 }))
  const frond = twig(k`-58 -74, -34 -92, 0 -99, 32 -94, 56 -76`, taper(6, 3.8), [...above, ...below], {
    top: leaf,
    topScale: 0.7,
  })
  return layered([hung.map(({ x, y }, i) => date.at(x, y, leans[i])), smoothed(fused(frond, strands), 1.7)])
}

/**
 * The bowl comes first and so lies in front of the fruit. The heap is listed from its bottom row
 * upwards, which puts lower dates before higher ones, and each point takes the lean with the same
 * index.
 */
const datesBowl = () => {
  const bowl = half`0 -26, 38 -26 c, 33 -15 c, 21 -8.5 c, 8 -6.5 c, 8 -3 c, 14 0 c, 0 0`.holed(
    placed(rhomb(2.6, 3.5), k`-16 -18.5, 0 -18.5, 16 -18.5`),
  )
  const date =
    k`-13 -2 c, -10.4 -2.8, -7 -4.6, 0 -5.4, 8 -4.4, 11.6 0, 8 4.4, 0 5.4, -7 4.6, -10.4 2.8, -13 2 c`.holed(
      slot(k`-5 0.4, 0 -0.8, 5 0.4`, 2.2),
    )
  const heap = k`-9 -32, 12 -33, -26 -31, 27 -32, 1 -44, -18 -42, 20 -43, -8 -53, 11 -53.6`.nodes
  const leans = [8, -10, -16, 14, -4, -28, 24, -18, 16]
  return layered([bowl, ...heap.map(({ x, y }, i) => date.at(x, y, leans[i]))], { dropsCutHoles: true })
}

/**
 * Both ends of the handle, and the root of the spout, start inside the body, so their square ends
 * vanish when fused. The lid's spire overlaps the body by 1 and the diamond above it by 3.5.
 */
const dallah = () => {
  const body = half`0 -78, 6 -77, 10 -74, 11.5 -70 c, 8 -69 c, 7 -61, 9.5 -55, 15.5 -47, 16.5 -40, 12.5 -32,
    10.5 -26, 14 -16, 20 -6.5, 22.5 -2.4 c, 22.5 0 c, 0 0`
  return fused(
    body,
    stroke(3.2, k`0 -77, 0 -90`, 'butt'),
    k`0 -97 c, 3.4 -91 c, 0 -86.5 c, -3.4 -91 c`,
    stroke(taper(6.4, 3.6), k`11 -33, 22 -36, 30 -45, 34 -56, 43 -63`, 'butt', 'point'),
    stroke(4.4, k`-4.5 -62, -19 -61.5, -27 -48, -23 -31, -9 -27`, 'butt'),
  )
}

/**
 * A gap of 2.9 separates the glass, which ends at y -8.5, from the saucer at -5.6. The window near
 * the rim leaves a clear band above the tea.
 */
const teaGlass = () => {
  return [
    half`0 -60, 15.5 -60 c, 14 -49, 10 -38, 9 -32, 11 -22, 12.8 -14, 11.4 -8.5 c, 0 -8.5`.holed(
      k`-12.6 -57 c, 12.6 -57 c, 11.6 -50.5 c, -11.6 -50.5 c`,
    ),
    half`0 -5.6, 30 -5.6 c, 24 -0.6 c, 15 1.4 c, 0 1.4`,
    together(steam(2, 38), 0, -66, 0, 0.72),
  ]
}

/** It has 33 beads, a third of the full string. */
const misbaha = () => {
  // The same closed outline guides both string and beads. A stroke needs an explicit return, so
  // the first node is repeated at the end of its path. The knot, cord and tassel below overlap one
  // another by 1 and 2 and hang from the loop's lowest point.
  const loop = fused(half`0 -122, 24 -116, 41 -98, 45 -76, 37 -53, 19 -35, 0 -29`)
  return fused(
    stroke(3.4, [...loop, loop.nodes[0]], 'butt'),
    along(33, disc(3.8, 12), loop),
    half`0 -30, 3 -29 c, 5 -22, 5 -14, 3 -8 c, 0 -8`,
    stroke(4, k`0 -9, 0 -2`, 'butt'),
    half`0 -4, 3.4 -4 c, 4 4, 9.4 24 c, 4.8 20.4 c, 0 25 c`,
  )
}

/**
 * The inner radius 45.92 is 60 × cos 45° / cos 22.5°, which makes the edges line up as two squares
 * turned 45 degrees to each other. A change of the outer radius needs the same ratio.
 */
const geoEightStar = () => [
  facetedStar(8, 60, 45.92, { isOpen: false, rim: 3.6, wall: 3.6 }).holed(ngon(8, 42.2, -67.5)),
  star(8, 22, 12).straight(),
]

const geoRosette = () => {
  // The kite and the wedge share the edge from 44 at -67.5 degrees to 27 at -90, and the inset on
  // each side of it leaves the bar between them. Repeated eight times they fill the star around
  // its middle. By its type pane may give nothing, and the exclamation mark relies on these
  // corners being roomy enough.
  const kite = pane([spot(60, -90), spot(44, -67.5), spot(27, -90), spot(44, -112.5)], 3.1)!
  const wedge = pane([spot(44, -67.5), spot(27, -45), spot(27, -90)], 3)!
  return [
    star(8, 60, 44)
      .straight()
      .holed(around(8, kite, { first: 0 }), around(8, wedge, { first: 0 }), ngon(8, 24.2)),
    star(8, 15.5, 8.5, { first: -67.5 }).straight(),
  ]
}

const geoMashrabiya = () => {
  // Three columns by four rows: index 7 gives x 0 and y -29. The small lozenges further down lie
  // halfway between rows and columns, such as 9, -52.25 between -60 and -44.5, so a changed step
  // must be carried over to them.
  const lights = Array.from({ length: 12 }, (_, i) => ({
    x: 18 * (i % 3) - 18,
    y: 15.5 * Math.floor(i / 3) - 60,
  }))
  return half`0 -112, 20 -98, 30 -84, 34 -70, 34 0, 0 0`
    .straight()
    .holed(
      half`0 -100, 11 -88, 15 -76, 0 -76`,
      placed(rhomb(6.4), lights),
      both(placed(rhomb(3.4), k`9 -52.25, 9 -36.75, 9 -21.25`)),
    )
}

/**
 * Walls are kept at about 3 throughout: the handle is 5.4 wide to each side with a hole of 2.4,
 * and the side panes lean inwards together with the outer edge.
 */
const geoFanous = () =>
  half`0 -119, 5.4 -119, 5.4 -109, 2 -109, 2 -104, 20 -88, 24 -88, 24 -82, 19 -82, 16 -36, 21 -36, 21 -30,
    4 -12, 0 -12`
    .straight()
    .holed(
      box(-2.4, -116, 2.4, -112),
      half`0 -76, 7 -76, 7 -46, 0 -41`,
      both(k`10.5 -76, 15.5 -76, 13.6 -44, 10.5 -44`),
      triangle(9, 3.75).at(0, -96.75),
    )

/**
 * The line-art variant and the badge name their base design by its id, so an id changed above must
 * change there too. The variant brings its own drawing, whereas the badge gives only a scale.
 */
export const shapes = section(
  design('eidCrescentStar', 'Crescent and star', 'crescent, star, moon, ramadan, eid', crescentStar),
  design('eidCrescentRing', 'Crescent in a ring', 'crescent, ring, moon, ramadan, eid', crescentRing),
  design(
    'eidMosqueSkyline',
    'Crescent over domes and minarets',
    'domes, minarets, skyline, crescent, eid',
    mosqueSkyline,
  ),
  design('eidFanousDome', 'Domed lantern (fanous)', 'fanous, lantern, ramadan lantern, dome, ramadan', () =>
    domedLantern(),
  ),
  design('eidFanousTall', 'Tall pierced lantern', 'lantern, pierced lantern, fanous, ramadan, eid', () =>
    tallLantern(),
  ),
  design(
    'eidLanternPair',
    'Pair of hanging lanterns',
    'lanterns, hanging lanterns, fanous, ramadan, eid',
    lanternPair,
  ),
  design(
    'eidCrescentLanterns',
    'Crescent with hanging lanterns',
    'crescent, lanterns, moon, ramadan, eid',
    crescentLanterns,
  ),
  design('eidDatesBranch', 'Dates on the strand', 'dates, date palm, fruit, iftar, ramadan', datesBranch),
  design('eidDatesBowl', 'Bowl of dates', 'dates, bowl, fruit, iftar, ramadan', datesBowl),
  design('eidDallah', 'Dallah coffee pot', 'dallah, coffee pot, arabic coffee, hospitality, eid', dallah),
  design('eidTeaGlass', 'Tea glass on a saucer', 'tea glass, tea, saucer, steam, eid', teaGlass),
  design('eidMisbaha', 'Prayer beads (misbaha)', 'prayer beads, misbaha, beads, tassel, ramadan', misbaha),
  design(
    'eidGeoEightStar',
    'Eight-point star (geometric)',
    'eight point star, star, pattern, geometric, eid',
    geoEightStar,
  ),
  design('eidGeoRosette', 'Geometric rosette', 'rosette, star, pattern, geometric, eid', geoRosette),
  design(
    'eidGeoMashrabiya',
    'Arched lattice window (geometric)',
    'mashrabiya, lattice, arched window, geometric, eid',
    geoMashrabiya,
  ),
  design('eidGeoFanous', 'Faceted lantern', 'lantern, fanous, faceted, geometric, ramadan', geoFanous),
  variant('eidFanousDomeLine', 'Domed lantern (line art)', 'eidFanousDome', domedLanternLine),
  badge('eidDallahBadge', 'Dallah badge', 'eidDallah', { scale: 0.76 }),
)
