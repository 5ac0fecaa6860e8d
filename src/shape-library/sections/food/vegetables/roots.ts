// Roots and bulbs.
import {
  blade,
  both,
  fused,
  grownTogether,
  half,
  k,
  layered,
  oval,
  type Piece,
  spot,
  stroke,
  taper,
} from '../../../drawing'
import { dimpled, leaning } from '../../../kits/food'
import { foodPen } from '../../../kits/pens'

const { slot } = foodPen

export const carrot = (): Piece[] => {
  // The half width drops to 0.3 of its full value at 0.27, 0.49 and 0.7 of the length, and these
  // notches split the frond into lobes.
  const frond = blade(
    44,
    10.5,
    k`0.06 0.24 c, 0.14 0.7, 0.25 1, 0.27 0.3 c, 0.36 0.7, 0.47 1, 0.49 0.3 c, 0.58 0.66, 0.68 0.86,
      0.7 0.3 c, 0.84 0.56`,
    { stalk: 16, foot: 1.8, rib: false },
  )
  // Root and fronds stay two pieces, with the fronds starting at y -76 above the crown at -73.4,
  // and both take the same tilt.
  return [
    half`0 -73.4, 10 -71, 14.5 -62, 13 -48, 10 -32, 6.5 -16, 3 -4, 0 0 c`.holed(
      slot(k`-12 -58, -4 -55`),
      slot(k`11.6 -46, 4 -43`),
      slot(k`-8.2 -37, -1.6 -34.6`),
      slot(k`5 -25, -0.4 -23`),
    ),
    fused([-36, 0, 36].map((turn) => frond.at(0, -76, turn))),
  ].map((piece) => piece.turned(28))
}

export const radishBunch = (): Piece[] => {
  // The angle down gives the direction of the thin root, 90 being straight down, so 112 and 68
  // splay the outer two. The root starts at 0.6 of the radius, inside the body, so that it fuses;
  // for radius 16 its points lie 9.6, 24 and 36 from the centre, the last bent by 6 degrees.
  const radish = (x: number, y: number, radius: number, down: number) =>
    fused(
      dimpled(radius).at(x, y),
      stroke(
        taper(6.4, 2.8),
        [spot(0.6 * radius, down, x, y), spot(radius + 8, down, x, y), spot(radius + 20, down + 6, x, y)],
        'butt',
        'point',
      ),
    )
  const leaf = blade(48, 11, k`0.08 0.35, 0.2 0.6, 0.3 0.36 c, 0.46 0.86, 0.54 0.6 c, 0.7 1, 0.87 0.7`, {
    rib: [0.42, 0.7],
    slot,
  })
  const stem = (way: Piece) => stroke(4, way, 'butt', 'round')
  const leaves = [
    [-52, -12],
    [-18, -3],
    [18, 3],
    [52, 12],
  ].map(([turn, aside]) => leaning(leaf, aside).at(0, -66, turn))
  // The three stems meet at 0 -68, a little above the foot of the leaves at y -66, so leaves and
  // stems overlap where they join.
  const top = fused(stem(k`-19 -50, -8 -60, 0 -68`), stem(k`0 -42, 0 -68`), stem(k`19 -50, 8 -60, 0 -68`))
  return layered([
    radish(0, -30, 16, 92),
    radish(-19, -40, 15, 112),
    radish(19, -40, 15, 68),
    grownTogether(top, leaves),
  ])
}

export const garlic = (): Piece[] => {
  const line = slot(k`-6 -72, -14 -54, -16 -34, -12 -16`)
  // Nothing is layered here, so the clove has to stand clear by its position: it is moved 52 to
  // the right, while the bulb reaches only to x 35.
  return [
    half`0 -96 c, 3 -92, 4.5 -84, 12 -70, 26 -53, 35 -30, 30 -12, 17 -4, 6 -2 c, 9 5 c, 4 1 c, 0 6 c`.holed(
      line,
      line.mirrored(),
    ),
    k`0 -30 c, 5 -22, 9 -13, 10 -4, 6 2, 0 3, -6 2, -9 -5, -6 -18`
      .holed(slot(k`1 -20, 3 -10, 2 -2`, 2.6))
      .at(52, -2, 18),
  ]
}

export const springOnions = (): Piece[] => {
  // The way must start at the bulb, because the width peaks near its start and the two rootlets
  // hang from its first point. The width is about 13 at the very end, 16.6 at 6 percent of the
  // length, and close to a plain 6.6 from a quarter on.
  const onion = (way: Piece, leaf: Piece) =>
    fused(
      stroke((share) => 6.6 + 10 * Math.exp(-(((share - 0.06) / 0.09) ** 2)), way, 'round', 'point'),
      stroke(taper(6, 4.4), leaf, 'round', 'point'),
      [-18, 18].map((lean) => stroke(3, k`0 0, 0 13`).at(way.nodes[0].x, way.nodes[0].y, lean)),
    )
  const side = onion(k`19 -7, 9 -38, 15 -74, 30 -108`, k`10 -48, 22 -70, 42 -88`)
  // The tie lies in front, then the middle onion, then the outer pair at one depth.
  return layered([
    stroke(6, k`-17 -38, 0 -35, 17 -38`),
    onion(k`0 -2, 0 -38, -1 -76, -4 -116`, k`0 -50, 3 -76, 13 -106`),
    [side, side.mirrored()],
  ])
}

/** Layers round a heart, and fronds as fine as feathers. */
export const fennel = (): Piece => {
  // The feather is drawn upright at the origin and then moved to the last point of the stalk, so a
  // way has to end where the feather begins. Only the feather gets the turn, which should follow
  // the stalk's direction.
  const frond = (way: Piece, turn: number) => {
    const top = way.nodes[way.nodes.length - 1]
    // Three pairs of threads shorten towards the tip: 18, 14 and 10 long.
    const threads = [-6, -17, -28].flatMap((y, i) =>
      [-42, 42].map((lean) => stroke(4.4, k`0 0, 0 ${4 * i - 18}`).at(0, y, lean)),
    )
    return [
      stroke(taper(14, 7), way),
      ...[stroke(4.6, k`0 4, 0 -40`), ...threads].map((piece) => piece.at(top.x, top.y, turn)),
    ]
  }
  // The middle frond is added once, while the slanted one is doubled to the other side together
  // with its stalk.
  return fused(
    half`0 -52, 12 -56, 26 -52, 38 -38, 42 -20, 34 -4, 18 3, 0 4`,
    frond(k`0 -48, 0 -70, 0 -86`, 0),
    both(...frond(k`16 -46, 26 -64, 38 -78`, 34)),
  ).holed(both(slot(k`9 -4, 23 -20, 20 -44`, 4)))
}

/** Its stalks grow out of the side of the bulb. */
export const kohlrabi = (): Piece => {
  const leaf = half`0 -50, 7 -44, 15 -28, 15 -16, 9 -4, 3 0, 0 0`.holed(slot(k`0 -36, 0 -12`, 3.4))
  // The degrees follow the slant of the stalk's last stretch, so change them together with the
  // way.
  const stalks = [
    { way: k`-26 -42, -44 -54, -56 -70`, degrees: -34 },
    { way: k`-10 -50, -18 -66, -21 -84`, degrees: -9 },
    { way: k`10 -50, 18 -66, 21 -80`, degrees: 11 },
    { way: k`26 -42, 44 -52, 56 -66`, degrees: 38 },
  ]
  return grownTogether(
    fused(
      oval(38, 32, 14).at(0, -26),
      stroke(taper(11, 6), k`0 2, 1 18`),
      stalks.map(({ way }) => stroke(taper(9, 6), way)),
    ).holed(slot(k`-25 -34, -10 -28, 6 -29`, 3.4), slot(k`-4 -13, 12 -13, 25 -21`, 3.4)),
    stalks.map(({ way, degrees }) => {
      // The third point is the stalk's end, so every way needs three points. The leaf is set 2
      // lower to overlap the stalk.
      const { x, y } = way.nodes[2]
      return leaf.at(x, y + 2, degrees)
    }),
  )
}

export const turnip = (): Piece => {
  const leaf = blade(46, 12, k`0.06 0.32, 0.18 0.6, 0.27 0.3 c, 0.4 0.75, 0.49 0.4 c, 0.66 1, 0.86 0.72`, {
    stalk: 16,
    foot: 2,
    rib: [0.5, 0.85],
    slot,
  })
  // The thin root starts at y -18, inside the body that ends at -11, and the leaves start at -64,
  // below its top at -68; these overlaps hold the plant together.
  return grownTogether(
    fused(
      half`0 -68, 16 -69, 34 -61, 43 -43, 36 -26, 20 -16, 0 -11`.holed(
        slot(k`-34 -47, -18 -41, 0 -39, 18 -41, 34 -47`),
      ),
      stroke(taper(9, 3), k`0 -18, 1 -4, 5 8, 11 16`, 'butt', 'point'),
    ),
    [leaning(leaf, -14).at(0, -64, -34), leaning(leaf, 4).at(0, -64, 2), leaning(leaf, 14).at(0, -64, 36)],
  )
}
