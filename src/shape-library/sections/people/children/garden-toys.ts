// Toys for the garden and the tea party, drawn with curves. They stand on the line y = 0.
import {
  arc,
  badge,
  both,
  box,
  design,
  disc,
  dot,
  fused,
  half,
  joined,
  k,
  layered,
  oval,
  rosette,
  row,
  single,
  slot,
  star,
  stroke,
  taper,
  together,
  windows,
} from '../../../drawing'
import { heartHole } from '../../../kits/playthings'
import { bar, cycle, saddle } from '../../../kits/vehicles'

/**
 * The wheels have radius 11 and centre y = -11, so they touch the ground line. The second copy is
 * 48 further right, at x = 22. The hub holes repeat the same start and step, so change both rows
 * together. They are cut after fusing, otherwise the body or a bar could fill them again.
 */
const wagon = () =>
  fused(
    k`-41 -40 c, 41 -40 c, 37 -14 c, -37 -14 c`,
    row(2, 48, dot(-26, -11, 11)),
    bar(4, 36, -24, 61, -58),
    bar(7, 57, -60, 66, -54),
  ).holed(row(3, 24, box(-32, -34, -16, -27)), row(2, 48, dot(-26, -11, 4)))

/**
 * The frame bars end on the wheel centres given to cycle, (-30, -16) and (32, -16). With radius 16
 * both wheels reach y = 0. Moving a wheel means moving the bar ends that meet it.
 */
const stabiliserBike = () => {
  // The last bar and dot make the stabiliser: a wheel of radius 7 centred at y = -7, so it rests
  // on the same ground as the big wheels.
  const frame = [
    bar(4.4, 0, -16, -11, -48),
    bar(4.4, -8, -40, 20, -44),
    bar(4.4, 0, -16, 22, -40),
    bar(4.4, 17, -56, 32, -16),
    bar(3.6, -30, -16, 0, -16),
    bar(3.6, -30, -16, -9, -42),
    bar(5, 6, -60, 19, -56),
    saddle(-12, -49),
    bar(3.6, -30, -16, -50, -7),
    dot(-51, -7, 7),
  ]
  // The small hub is cut after the parts are joined, because the stabiliser bar ends inside that
  // wheel and would cover a hole made earlier. It shares the wheel's centre and leaves a ring 4.4
  // wide.
  return cycle(frame, { x: -30, radius: 16, tyre: 4.6 }, { x: 32, radius: 16, tyre: 4.6 }).holed(
    dot(-51, -7, 2.6),
  )
}

/**
 * The spring is one half outline that swings between 12 and 5 wide at every 6 units of height,
 * from y = -62 to y = -26. Neighbouring parts overlap on purpose: the stem runs down to -56,
 * inside the spring, and the lower shaft runs to -6, inside the foot that starts at -9. Without
 * those overlaps the fused stick would fall into separate pieces.
 */
const pogo = () =>
  fused(
    bar(6, -20, -110, 20, -110),
    both(bar(9, 14, -110, 22, -110)),
    box(-3, -110, 3, -56),
    half`0 -62, 12 -62 c, 5 -56 c, 12 -50 c, 5 -44 c, 12 -38 c, 5 -32 c, 12 -26 c, 0 -26`,
    bar(7, -22, -26, 22, -26),
    box(-3.5, -26, 3.5, -6),
    box(-8, -9, 8, 0, 3),
  )

const roundabout = () => {
  // Kept as a list because it is needed twice: once as solid metal and once to divide the opening
  // in the deck.
  const rails = [
    bar(5, 0, -20, 0, -72),
    ...both(
      stroke(4.4, k`0 -66, 30 -62, 44 -48, 46 -18`, 'butt'),
      stroke(4.4, k`0 -60, 14 -52, 19 -36, 20 -12`, 'butt'),
    ),
  ]
  // The outline goes left to right over the top arc, drops from y = -22 to y = -12, then returns
  // right to left along the lower arc. The arcs stop 15 degrees short of the sides because the
  // corner points at x = 52 and x = -52 are written out.
  const deck = k`-52 -22 c, ${arc(52, 195, 345, 10, 0, -22, 13)}, 52 -22 c,
    52 -12 c, ${arc(52, 15, 165, 10, 0, -12, 13)}, -52 -12 c`
  // The oval opening is 44 by 7.4 inside a deck of 52 by 13, so a rim about 8 wide stays at the
  // sides. Passing the rails as well keeps them standing across the opening.
  return fused(deck, rails, dot(0, -75, 6)).holed(windows(dot(0, -22, 44, 7.4), rails))
}

const sandpit = () => {
  // Symmetrical about x = 29, which is why the star is placed there. The ends of the handle lie
  // inside the rim box, so the two join.
  const bucket = fused(
    k`12 -6 c, 46 -6 c, 41 29 c, 17 29 c`,
    stroke(4.6, k`15 -6, 18 -24, 40 -24, 43 -6`),
    box(9, -9, 49, -2, 2),
  )
  // The foot of the sand is at y = 32 and the tray starts at y = 36, which leaves a gap of 4
  // between them.
  const sand = k`-56 32 c, -46 18, -34 8, -22 8, -8 12, 6 24, 54 28, 58 32 c`
  const spade = fused(stroke(5.6, k`-44 -46, -26 10`), stroke(7, k`-54 -44, -34 -50`))
  // The order in the layers matters: the bucket stands in front of the sand, and the spade's tip
  // at y = 10 is tucked behind it. The tray needs no trimming and stays outside.
  return [
    box(-64, 36, 64, 52, 3),
    layered([bucket.holed(star(5, 8, 3.8).at(29, 13)), sand, spade], { gap: 3, least: 60 }),
  ]
}

/**
 * Spout and handle have blunt ends that start inside the pot's body, so no seam shows once fused.
 * The heart is cut last, through the finished pot. Cup and saucer share the centre line x = 79.
 */
const teaSet = () => [
  fused(
    k`-18 0 c, 18 0 c, 29 -12, 29 -26, 18 -41 c, -18 -41 c, -29 -26, -29 -12`,
    half`0 -50, 10 -48, 17 -40 c, 0 -40`,
    dot(0, -53, 4.4),
    stroke(taper(10, 5.6), k`24 -14, 35 -22, 39 -36, 48 -42`, 'butt'),
    stroke(4.8, k`-25 -33, -40 -37, -46 -24, -39 -10, -26 -9`, 'butt'),
  ).holed(heartHole(0, -20, 16)),
  fused(
    box(57, -6, 101, 0, 2),
    k`63 -28 c, 95 -28 c, 92 -12, 84 -3, 74 -3, 66 -12`,
    stroke(4, k`93 -24, 104 -24, 103 -13, 90 -11`, 'butt'),
  ),
]

const marbleBag = () => {
  // Without a y the marble rests on the ground line, since its centre sits one radius above it.
  // The highlight scales with the marble: for radius 8.6 at x = 39 it is centred near (36.6,
  // -11.0) with radius 2.58, well inside the edge.
  const marble = (x: number, radius: number, y = -radius) =>
    dot(x, y, radius)
      .holed(dot(x - 0.28 * radius, y - 0.28 * radius, 0.3 * radius))
      .detail()
  // The third marble is given y = -22 so that it sits above the dip between the other two without
  // touching them; the nearest gap is about 1.
  return [
    fused(
      half`0 -56, 7 -63 c, 11 -56, 18 -62 c, 12 -46 c, 24 -34, 28 -16, 22 -3, 12 0 c, 0 0`,
      stroke(3.6, k`8 -46, 20 -50, 30 -45`, 'round'),
      dot(32, -45, 4),
    ).holed(slot(k`-9 -42, 9 -42`, 3)),
    marble(39, 8.6),
    marble(58, 7.6),
    marble(49, 7, -22),
  ]
}

/**
 * The sprinkler head is drawn around the origin, then turned by 30 and moved to the end of the
 * spout, so its angle can change without redrawing it. The flower is cut after fusing.
 */
const wateringCan = () =>
  fused(
    k`-24 0 c, 24 0 c, 27 -16, 25 -34, 18 -41 c, -18 -41 c, -25 -34, -27 -16`,
    stroke(taper(9, 5), k`20 -12, 36 -22, 50 -50`, 'butt'),
    k`-11 -3 c, 11 -3 c, 4 5, -4 5`.at(52, -54, 30),
    stroke(5, k`-14 -39, -10 -60, 8 -62, 16 -39`, 'butt'),
    stroke(5, k`-24 -32, -42 -32, -44 -12, -25 -8`, 'butt'),
  ).holed(rosette(5, 7, 3.4).at(0, -20))

const pinwheel = () => {
  // Drawn from the hub at the origin, so that turning it swings it round the hub. The upright edge
  // is 40 long.
  const blade = k`0 0, 0 -40, 28 -28`
  // Lies inside the blade with about 4 to spare at the closest edges, so the cut never breaks the
  // blade's outline.
  const fold = k`4 -12, 4 -30, 18 -24`
  const turns = [0, 90, 180, 270]
  // Blades and folds use the same turns and hub, which keeps each fold in its own blade. A turn of
  // 180, for example, takes the tip from y = -106 to y = -26.
  return single(
    joined(box(-3, -66, 3, 0), disc(6, 8).at(0, -66), ...turns.map((turn) => blade.at(0, -66, turn))),
  ).holed(turns.map((turn) => fold.at(0, -66, turn)))
}

const windmill = () => {
  const turns = [45, 135, 225, 315]
  // The openings start 18 from the hub. On a lower sail that is about 12.7 to the side at y =
  // -59.3, just clear of the tower's neck. The lowest sail corner reaches about y = -34, well
  // above the door, whose top is at -21.
  return single(
    joined(
      k`-11 -56, -6 -78, 6 -78, 11 -56, 18 0, -18 0`,
      disc(7, 8).at(0, -72),
      ...turns.map((turn) => box(-6, -48, 6, 0).at(0, -72, turn)),
    ),
  ).holed(
    turns.map((turn) => box(-2.6, -43, 2.6, -18).at(0, -72, turn)),
    k`-6 -4, -6 -15, 0 -21, 6 -15, 6 -4`,
  )
}

/**
 * The top and side faces lean by the same step, 16 across and 12.4 up, so their edges stay
 * parallel. Both stand 3.6 away from the front face. Change the step or the gap in both places, or
 * the cube comes apart.
 */
const sorter = () =>
  [
    box(-26, -44, 18, 0)
      .holed(star(5, 13, 6).at(-4, -21))
      .straight(),
    k`-26 -47.6, 18 -47.6, 34 -60, -10 -60`.holed(oval(10, 3.6, 12).at(4, -53.8)),
    k`21.6 -44, 37.6 -56.4, 37.6 -14, 21.6 0`.holed(k`29.6 -38, 34.6 -21, 24.6 -15`),
  ].map((face) => face.straight())

/**
 * The badges at the end name their design by its id, so renaming chdWagon or chdWateringCan means
 * changing the badge as well. The trampoline's mat, opening and rim share the centre (0, 14), with
 * 7 between mat and rim at the sides. The ball's star is cut before the ball is moved, so the two
 * travel together.
 */
export const GARDEN_TOYS = [
  design('chdWagon', 'Pull-along wagon', 'wagon, pull-along, cart, toy, children', wagon),
  design(
    'chdStabiliserBike',
    'Bike with stabilisers',
    'bike, stabilisers, training wheels, first bike, children',
    stabiliserBike,
  ),
  design('chdPogo', 'Pogo stick', 'pogo stick, bounce, spring, play, children', pogo),
  design(
    'chdTrampoline',
    'Trampoline with a bouncing ball',
    'trampoline, bounce, garden, play, children',
    () => [
      oval(56, 17, 60)
        .at(0, 14)
        .holed(oval(45, 11, 50).at(0, 14)),
      oval(38, 7.4, 44).at(0, 14),
      both(stroke(6, k`48 30, 49 52, 28 55, 26 35`), stroke(4.6, k`14 -25, 17 -16, 14 -8`)),
      disc(13, 32)
        .holed(star(5, 7.4, 3.6))
        .at(0, -44),
    ],
  ),
  design(
    'chdRoundabout',
    'Playground roundabout',
    'roundabout, merry-go-round, playground, play, children',
    roundabout,
  ),
  design(
    'chdSandpit',
    'Sandpit with a spade and bucket',
    'sandpit, sandbox, spade, bucket, children',
    sandpit,
  ),
  design('chdTeaSet', "Child's tea set", 'tea set, teapot, tea party, toy, children', teaSet),
  design('chdBoxKite', 'Box kite flying', 'box kite, kite, windy day, flying, string, children', () => {
    // One box of the kite, with its top left corner at height y. The panels end at x = 4 and begin
    // at x = 8, which leaves a line for the folded edge.
    const cell = (y: number) => [
      k`-34 ${y} c, 4 ${y + 6} c, 4 ${y + 32} c, -34 ${y + 26} c`,
      k`8 ${y + 6} c, 30 ${y - 4} c, 30 ${y + 22} c, 8 ${y + 32} c`,
    ]
    const knot = both(k`0 -3 c, 11 -7 c, 11 7 c, 0 3 c`)
    // Only the kite's body is tilted by 20. The tail and its knots are placed in final
    // coordinates, so changing the tilt or position means moving the tail's first point by hand.
    return [
      together(
        [...cell(-44), ...cell(6), ...[-32, 6, 28].map((x) => stroke(4.5, k`${x} -22, ${x} 12`))],
        16,
        -18,
        20,
      ),
      stroke(4.5, k`2 24, -4 42, -24 46, -40 56, -58 54`),
      together(knot, -14, 44, 20),
      together(knot, -38, 55, -10),
    ]
  }),
  design('chdMarbleBag', 'Bag of marbles', 'marbles, marble bag, drawstring, game, children', marbleBag),
  design(
    'chdWateringCan',
    "Child's watering can with a daisy",
    'watering can, gardening, daisy, little gardener, children',
    wateringCan,
  ),
  design(
    'chdGeoPinwheel',
    'Toy pinwheel on a stick (geometric)',
    'pinwheel, windmill toy, wind, geometric, children',
    pinwheel,
  ),
  design('chdGeoWindmill', 'Toy windmill (geometric)', 'windmill, toy, sails, geometric, children', windmill),
  design(
    'chdGeoSorter',
    'Shape sorter cube (geometric)',
    'shape sorter, cube, shapes, geometric, children',
    sorter,
  ),
  badge('chdWagonBadge', 'Pull-along wagon badge', 'chdWagon', { scale: 0.7 }),
  badge('chdWateringCanBadge', "Child's watering can badge", 'chdWateringCan', { scale: 0.7 }),
]
