/*
 * Draws the pictures for Hanukkah and lists them as one section. Each picture has a function
 * without arguments that builds outlines, fuses those that should be one piece, cuts holes and
 * returns the result; the list at the end ties it to an id, a title and search words. Objects
 * stand near y = 0 and rise into negative y. Small makers such as newCandle, dreidel, gelt and
 * plate take positions or sizes and serve the larger drawings. Nothing here changes after loading,
 * so the drawings can be built in any order.
 */
import {
  arc,
  badge,
  behind,
  blade,
  both,
  box,
  design,
  fused,
  half,
  k,
  layered,
  lineArt,
  ngon,
  type Piece,
  pane,
  section,
  slot,
  star,
  strip,
  stroke,
  taper,
  twig,
} from '../../drawing'
import { facetedStar, ruffled, tallFlame } from '../../kits/festive'
import { loopBand, woven } from '../../kits/woven'

/** From the left end to the right; the ninth light, from which the others are lit, stands higher in the middle. */
const EIGHT = [-48, -36, -24, -12, 12, 24, 36, 48]

/**
 * Arms, cups, stem and foot become one piece, with the flames left apart above it. The parts
 * overlap on purpose, since fusing needs shared area to join them.
 */
const menorahLit = () => {
  // Half circles about 0, -62 that sag below it, so one stroke makes the arms on both sides. The
  // radii must match the distances in EIGHT, or cups and flames miss the arm ends.
  const arms = [12, 24, 36, 48].map((radius) =>
    stroke(3.8, k`${-radius} -65, ${arc(radius, 180, 0, 12, 0, -62)}, ${radius} -65`, 'butt'),
  )
  // Its origin is the middle of the rim. Placed at -68.5 it reaches down to -62 and takes in the
  // arm's end at -65.
  const cup = k`-4 0 c, 4 0 c, 2.2 6.5 c, -2.2 6.5 c`
  // The foot rises to -9 and the stem starts at -6, an overlap of 3.
  const foot = k`-22 0 c, 22 0 c, 16 -5 c, 5 -9 c, -5 -9 c, -16 -5 c`
  // Each flame starts 2.5 above its cup: -71 over -68.5, and -83 over -80.5 in the middle.
  return [
    fused(
      arms,
      EIGHT.map((x) => cup.at(x, -68.5)),
      cup.at(0, -80.5),
      stroke(4.6, k`0 -6, 0 -77`, 'butt'),
      foot,
    ),
    EIGHT.map((x) => tallFlame(x, -71, 12.5, 6.2)),
    tallFlame(0, -83, 13, 6.4),
  ]
}

/** A new candle with its wick. */
const newCandle = (x: number, foot: number, top: number, halfWidth = 2.7) => {
  // The height is negative because y grows downwards: a foot at -37.6 and a top at -62 give a tip
  // of -24.4.
  const [side, tip] = [halfWidth, top - foot]
  // The outline is drawn with its foot at 0 and then moved. top is where the wax ends; the wick
  // goes 3.4 further, so a top of -62 ends at -65.4.
  return k`${-side} 0 c, ${-side} ${tip} c, -1.2 ${tip} c, -1.2 ${tip - 3.4} c, 1.2 ${tip - 3.4} c,
    1.2 ${tip} c, ${side} ${tip} c, ${side} 0 c`.at(x, foot)
}

/**
 * All of it is fused into a single piece, as there are no flames to keep apart.
 */
const menorahCandles = () => {
  // Holder, candle and wick, each reaching into the one below. With foot at -39 the holder spans
  // -43 to -37 and sinks 2 into the bar.
  const candle = (x: number, foot: number) => [
    box(x - 4.8, foot - 4, x + 4.8, foot + 2),
    box(x - 3, foot - 24, x + 3, foot),
    box(x - 1.3, foot - 28.6, x + 1.3, foot - 22),
  ]
  // The holders are 9.6 wide and stand 12 apart on each side, leaving 2.4 between them; wider ones
  // would soon run together. The middle candle stands on the stem, 12 higher than the rest.
  return fused(
    k`-56 -39 c, 56 -39 c, 53 -32 c, -53 -32 c`,
    stroke(6, k`0 -52, 0 -7`, 'butt'),
    k`-22 0 c, 22 0 c, 16 -5.4 c, 5 -9.4 c, -5 -9.4 c, -16 -5.4 c`,
    [-49, -37, -25, -13, 13, 25, 37, 49].flatMap((x) => candle(x, -39)),
    candle(0, -51),
  )
}

/**
 * Leaves and olives are placed by at, their share of the way along the stem from lower left to
 * upper right.
 */
const oliveBranch = () => {
  // One leaf and one olive are drawn once and reused; the entries set side, lean and scale.
  const leaf = blade(30, 5.6, k`0.08 0.55, 0.45 1, 0.8 0.6`, { stalk: 2, foot: 2, rib: false })
  // The stalk ends at 0, 0, the point by which the olive is joined to the stem.
  const olive = half`0 -24, 4.4 -22.4, 6.6 -16.5, 5.6 -10.5, 2.2 -7.4, 1.6 -4, 1.6 0 c, 0 0`
  // The second leaf sits 0.05 further on, so a pair at 0.72 has leaves at 0.72 and 0.77. The const
  // assertions keep side as 1 or -1 instead of a plain number.
  const pair = (at: number, scale = 1) => [
    { at, side: 1 as const, leaf, lean: 44, scale },
    { at: at + 0.05, side: -1 as const, leaf, lean: 44, scale },
  ]
  // A lean of 44 points the leaves forward along the stem, while 118 is past a right angle and
  // turns the olives back.
  return twig(
    k`-58 22, -30 6, 0 -10, 30 -28, 58 -50`,
    taper(5, 4),
    [
      ...pair(0.08),
      { at: 0.28, side: 1, leaf, lean: 44 },
      { at: 0.42, side: -1, leaf: olive, lean: 118, scale: 1.1 },
      { at: 0.5, side: 1, leaf, lean: 44 },
      { at: 0.58, side: -1, leaf: olive, lean: 118, scale: 1.1 },
      ...pair(0.72, 0.86),
    ],
    { top: leaf, topScale: 0.8 },
  )
}

/**
 * Centred on the origin so that dreidel can place it anywhere, and fused so that it is cut as one
 * hole.
 */
const SHIN = fused(
  stroke(2.6, k`-5.6 -7, -5.2 1, -3.4 6, 0 7, 3.4 6, 5.2 1, 5.6 -7`, 'butt'),
  stroke(2.6, k`0.4 -7, -0.4 -1, -4 4.4`, 'butt'),
)

/** Two of its sides show, the broader one with its letter. */
const dreidel = (letter: Piece) =>
  half`0 -64, 2.6 -63, 3.8 -60, 3.8 -51 c, 13 -51 c, 15 -49, 15.5 -46, 15.5 -25, 14.5 -22 c, 3.2 -4, 1.6 -1.2,
    0 0`.holed(strip(2.4, k`-8 -47, -8 -23, -1.6 -7.5`).straight(), letter.at(4.2, -35))

/**
 * The tip of the dreidel is at the origin, so turning it by -16 tilts it without moving the point
 * it spins on.
 */
const dreidelSpin = () => {
  // Angles near 180 lie to the left and those near 0 to the right.
  const whirl = (radius: number, from: number, to: number, x: number, y: number) =>
    stroke(3.2, arc(radius, from, to, 6, x, y))
  // On each side the outer line is the shorter: 38 degrees against 50 on the left, 30 against 40
  // on the right. The last arc, flattened to a height of 6, passes below the tip.
  return [
    dreidel(SHIN).at(0, 0, -16),
    whirl(34, 152, 202, -4, -38),
    whirl(42, 158, 196, -4, -38),
    whirl(31, -22, 18, 1, -36),
    whirl(39, -16, 14, 1, -36),
    stroke(3.2, arc(24, 160, 20, 8, 0, 6, 6)),
  ]
}

/** A coin in foil with a star on it. */
const gelt = (radius: number, bumps: number) => {
  // The groove covers 300 of 360 degrees. The open 60 hold the middle to the edge; a full ring
  // would cut it loose.
  const rim = stroke(2.6, arc(0.7 * radius, -40, 260, 10), 'butt')
  // The inner radius is the outer one divided by the root of 3, which lines up the sides of the
  // points as two crossed triangles. A radius of 20 gives 8.4 and about 4.86.
  return ruffled(radius, bumps, 1.8).holed(rim, star(6, 0.42 * radius, 0.243 * radius))
}

/** Two sides and the top of it, its letter on the broad one; coins beside it. */
const dreidelGelt = () => {
  // The strokes share the point 4, 2, so they fuse into one letter.
  const letter = fused(
    stroke(4.4, k`-5 -10, 1 -10, 3 -5, 4 2, 7 11`, 'butt'),
    stroke(4.4, k`4 2, -1 6, -6 11`, 'butt'),
  )
  // The faces are drawn with gaps already between them, such as 10 to 14.4 across the upright
  // edge. All get the same move and turn, which keeps those gaps even.
  const top = [
    k`-26 -46 c, 10 -42 c, 10 -4 c, -26 -8 c`.holed(letter.at(-8, -25)),
    k`14.4 -43 c, 31 -51 c, 31 -15 c, 14.4 -4 c`,
    k`-26 -3.4 c, 10 0.6 c, 3 34 c`,
    k`14.4 0.4 c, 30 -10 c, 8 34 c`,
    fused(k`-22 -50.6 c, -6 -58 c, 28 -55.4 c, 11 -47 c`, stroke(9, k`4 -54, 4 -76`)),
  ].map((piece) => piece.at(-12, 0, 8))
  const coin = (x: number, y: number, radius: number) => ruffled(radius, 14, 2).at(x, y)
  // The list runs from front to back, so the starred coin covers the dreidel and the dreidel
  // covers the small coin. The star repeats 36, 20 because its coin has already been moved.
  return layered([coin(36, 20, 19).holed(star(6, 10, 5.8).at(36, 20)), top, coin(62, 26, 13)], { gap: 3.8 })
}

const candleBox = () => {
  // At 6.8 wide and 10 apart the candles leave gaps of 3.2. Their feet at -37.6 end 2.6 above the
  // box, so they need no cutting.
  const candles = [-40, -30, -20, -10, 0, 10, 20, 30, 40].map((x) => newCandle(x, -37.6, -62, 3.4))
  return [
    candles,
    box(-48, -35, 48, 0).holed(star(6, 12.4, 7.16).at(0, -17.5), both(slot(k`19 -17.5, 41 -17.5`, 3.4))),
  ]
}

/** It lies flat: seen at a slant, with its edge. */
const lyingCoin = (x: number, y: number, across: number, down: number) => {
  // The first and last nodes are left out by the slices below and written by hand as corners, or
  // the curve would round off the sides of the coin.
  const upper = arc(across, 180, 360, 8, 0, 0, down).nodes
  // The same ellipse 4 lower: this is the thickness of the coin.
  const lower = arc(across, 0, 180, 8, 0, 4, down).nodes
  // A groove just inside the near rim parts the face from the edge. For 18 by 6.5 it follows an
  // ellipse of 15 by 5.3.
  const edge = slot(arc(across - 3, 30, 150, 6, 0, 0.4, down - 1.2), 2.3)
  // The path goes over the far rim from left to right, drops by 4 and comes back along the near
  // side.
  return k`${upper[0].x} ${upper[0].y} c, ${upper.slice(1, 8)}, ${across} 0 c, ${across} 4 c,
    ${lower.slice(1, 8)}, ${-across} 4 c`
    .holed(edge)
    .at(x, y)
}

const geltCoins = () => {
  const standing = gelt(20, 16).at(2, -24)
  // Both lying coins are cut with the very piece that is drawn in front, so the gap follows its
  // ruffled outline.
  return [
    standing,
    ...[lyingCoin(-20, -8, 18, 6.5), lyingCoin(20, -9, 17, 6)].flatMap((coin) => behind(coin, [standing])),
  ]
}

const oilJug = () => {
  // The body is the same on both sides; handle and spout, fused on later, make the difference.
  const body = half`0 -64, 8 -64 c, 8 -60.5 c, 5.4 -57, 5.4 -53, 12.5 -47, 19.5 -39, 22.5 -27, 20.5 -15,
    14.5 -5, 11 -2.4 c, 12.5 0 c, 0 0`
  // Both ends lie inside the body, so the fused handle encloses an opening.
  const handle = stroke(4.6, k`-5 -56, -14.5 -59, -22 -51, -22 -40, -18 -34`, 'butt')
  const spout = k`2 -64 c, 8 -65.2, 14.6 -69 c, 16 -66.8 c, 11.6 -61, 7 -56 c, 2 -57 c`
  // The drop below the spout touches nothing and stays a piece of its own.
  return [
    fused(body, handle, spout).holed(slot(k`-15 -40, -5 -43, 7 -43, 16 -40`, 2.6)),
    k`22 -58 c, 24.6 -52, 24.4 -49, 22 -47.2, 19.6 -49, 19.4 -52`,
  ]
}

const oilLamp = () => {
  const body = k`-31 -13, -25 -20, -13 -25, 2 -25, 14 -22, 25 -18, 35 -18.5, 45 -24 c, 50 -15 c, 42 -7, 30 -3,
    17 -1.5 c, 14 4 c, -14 4 c, -17 -1.5 c, -27 -5.5`
  // As on the jug, both ends of the handle are sunk in the body.
  const handle = stroke(4.6, k`-24 -19, -38 -25, -45 -15, -38 -6, -26 -8`, 'butt')
  return [fused(body, handle).holed(slot(k`-14 -17.5, 1 -18.6, 15 -15`, 2.6)), tallFlame(49, -25, 28, 12, 8)]
}

const spiralCandle = () => {
  // The turns start at -72, -61, -50, -39 and -28; the edges and the grooves are all measured from
  // these.
  const turns = [0, 1, 2, 3, 4].map((turn) => 11 * turn - 72)
  const right = turns.map((y) => k`7.4 ${y} c, 9.4 ${y + 3}, 9.4 ${y + 8}`)
  // The outline comes back up on the left, so the turns are taken from the bottom. toReversed
  // makes a copy and leaves turns in order. The bulges sit 5 lower than on the right, which gives
  // the spiral its slant.
  const left = turns.toReversed().map((y) => k`-9.4 ${y + 13}, -9.4 ${y + 8}, -7.4 ${y + 5} c`)
  const candle = k`-7 -77 c, 7 -77 c, ${right.flatMap(({ nodes }) => nodes)}, 7 -13 c, -7 -13 c,
    ${left.flatMap(({ nodes }) => nodes)}`
  // It starts at -16, 3 above the candle's lower end, so that the two fuse.
  const holder = half`0 -16, 22 -16 c, 16 -9 c, 6 -6.5 c, 6 -3 c, 13 0 c, 0 0`
  const grooves = turns.map((y) => slot(k`-4.6 ${y + 4}, 4.6 ${y + 0.8}`, 2.4))
  return [fused(candle, holder).holed(grooves), tallFlame(0, -80, 22, 10.5)]
}

/** Seen from the side. */
const plate = (y: number, across: number) =>
  half`0 0, ${across} 0 c, ${0.8 * across} 4.6, ${0.58 * across} 6.4 c, 0 6.4`.at(0, y)

const sufganiyah = () => {
  // The lower edge of the jam runs down in uneven drips.
  const jam = k`-16 -38, -10.5 -43.5, -5.5 -48, 0 -49.6, 5.5 -48, 10.5 -43.5, 16 -38, 17.6 -32.5, 14.6 -29.6,
    11.4 -32.6, 8 -35, 5.6 -31, 5 -24.6, 1.8 -21.4, -1.4 -24.6, -2.2 -31, -5.4 -34.6, -9 -32, -12.4 -27.6,
    -16.4 -29.6, -17.6 -33.6`
  const dough = half`0 -42, 12 -41, 21.5 -37, 28 -29, 30 -19, 27 -11, 18 -6.5, 0 -5.6`.holed(
    slot(k`-22 -17, -17 -20`, 2.6),
    slot(k`-9 -11, -3.6 -13`, 2.6),
    slot(k`10 -17, 15 -15`, 2.6),
    slot(k`19 -24, 23 -21`, 2.6),
  )
  // The dough is cut away around the jam before the jam is drawn. The plate starts at -3, 2.6
  // below the dough.
  return [behind(dough, [jam]), jam, plate(-3, 40)]
}

/** Fried in shreds, with ragged edges, under a spoonful of sour cream. */
const latkes = () => {
  // Drawn about the origin and used three times, changed a little each time.
  const latke = k`-24 -2, -21 -5.4, -11 -7.4, 1 -6.8, 12 -7.6, 21 -5.4, 24.6 -1.8, 22.8 0.6 c, 25 3, 20.6 6.2,
    9 7.6, -2 6.8, -12 7.8, -21 5.6, -25 2.6, -22.8 0.2 c`
  // The shreds are cut after the move, so they are given where they appear in the picture.
  const top = latke.at(-1, -36, -2, 0.94).holed(slot(k`-17 -35, -10 -32.6`, 2.4), slot(k`8 -33, 15 -36`, 2.4))
  const cream = k`-11 -40, -10 -44, -5 -46.6, -1 -51, 3 -52.6, 4 -49, 8 -46, 11.6 -42.6, 11 -38.6, 5 -36.6,
    -1 -37.4, -7 -36.8`
  // From front to back: cream first, bottom latke last. The middle one is mirrored so that its
  // ragged edge differs from its neighbours'.
  return [layered([cream, top, latke.mirrored().at(2, -23.5), latke.at(-1, -11, 0, 1.06)]), plate(-0.2, 38)]
}

/** Two triangles, each of which passes over the other and under it in turn. */
const interlaced = (width: number) => {
  const triangle = ngon(3, 60)
  // The angle is counted in steps of 60 degrees, one for each crossing, and even steps go over. At
  // 60 degrees it is 7, under; at 120 it is 8, over. The two ends of the range, 180 and -180, give
  // 9 and 3, both odd, so they agree.
  const isOver = ({ x, y }: { x: number; y: number }) =>
    Math.round((Math.atan2(y, x) * 3) / Math.PI + 6) % 2 === 0
  return woven([loopBand(triangle, width), loopBand(triangle.turned(180), width)], isOver, 3)
}

const geoStarInterlaced = () => interlaced(7.4)

const geoStarRing = () => {
  // The ring is cut with solid triangles, not bands, so none of it shows inside the star. They
  // must keep the size used in interlaced. The points reach 60, past the ring's 54.
  const triangle = ngon(3, 60)
  const ring = ngon(60, 54).holed(ngon(60, 47.5))
  return [interlaced(7), behind(ring, [triangle, triangle.turned(180)], { gap: 3 })]
}

/**
 * 34.64 is 60 divided by the root of 3, as in the star on the coins.
 */
const geoStarFaceted = () => facetedStar(6, 60, 34.64, { rim: 4.2, wall: 4.6 })

const geoDreidel = () => {
  const outline = half`0 -70, 3.6 -70, 3.6 -56.3, 17 -52, 17 -24, 0 2`
  // The ! sets aside the empty result that the type of pane allows. Anyone changing these points
  // should check that a pane still comes back.
  const side = pane([...k`0 -45, 17 -52, 17 -24, 0 -17`], 3.2)!
  const foot = pane([...k`0 -17, 17 -24, 0 2`], 3)!
  // Mirroring the two panes gives four windows, with the middle line as a bar between them.
  return outline.straight().holed(both(side, foot))
}

/**
 * The functions are handed over, not called. Line art and badge name their design by its id, so a
 * renamed id must be changed there too.
 */
export const shapes = section(
  design(
    'hnkMenorahLit',
    'Hanukkiah alight',
    'hanukkiah, menorah, nine branches, candles, hanukkah',
    menorahLit,
  ),
  design(
    'hnkMenorahCandles',
    'Hanukkiah with candles (unlit)',
    'hanukkiah, menorah, candles, unlit, hanukkah',
    menorahCandles,
  ),
  design(
    'hnkOliveBranch',
    'Olive branch with olives',
    'olive branch, olives, olive oil, leaves, hanukkah',
    oliveBranch,
  ),
  design(
    'hnkDreidelSpin',
    'Dreidel spinning',
    'dreidel, spinning top, game, spinning, hanukkah',
    dreidelSpin,
  ),
  design('hnkDreidelGelt', 'Dreidel and gelt', 'dreidel, gelt, coins, game, hanukkah', dreidelGelt),
  design(
    'hnkCandleBox',
    'Box of Hanukkah candles',
    'candles, candle box, box, festival of lights, hanukkah',
    candleBox,
  ),
  design('hnkGelt', 'Gelt coins', 'gelt, coins, chocolate coins, foil, hanukkah', geltCoins),
  design('hnkOilJug', 'Oil jug (cruse)', 'oil jug, cruse, oil, jug, hanukkah', oilJug),
  design('hnkOilLamp', 'Clay oil lamp alight', 'oil lamp, clay lamp, flame, ancient, hanukkah', oilLamp),
  design(
    'hnkSpiralCandle',
    'Spiral candle alight',
    'candle, spiral candle, flame, candlelight, hanukkah',
    spiralCandle,
  ),
  design(
    'hnkSufganiyah',
    'Sufganiyah (jam doughnut)',
    'sufganiyah, doughnut, jam, treat, hanukkah',
    sufganiyah,
  ),
  design('hnkLatkes', 'Stack of latkes on a plate', 'latkes, potato pancakes, plate, food, hanukkah', latkes),
  design(
    'hnkGeoStarInterlaced',
    'Star of David (interlaced)',
    'star of david, hexagram, interlaced, geometric, hanukkah',
    geoStarInterlaced,
  ),
  design(
    'hnkGeoStarRing',
    'Star of David in a ring',
    'star of david, ring, hexagram, geometric, hanukkah',
    geoStarRing,
  ),
  design(
    'hnkGeoStarFaceted',
    'Faceted Star of David',
    'star of david, faceted, hexagram, geometric, hanukkah',
    geoStarFaceted,
  ),
  design('hnkGeoDreidel', 'Dreidel (geometric)', 'dreidel, faceted, top, geometric, hanukkah', geoDreidel),
  lineArt('hnkSufganiyahLine', 'Sufganiyah (line art)', 'hnkSufganiyah'),
  badge('hnkOilJugBadge', 'Oil jug badge', 'hnkOilJug', { scale: 0.6 }),
)
