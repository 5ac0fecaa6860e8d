// Milestones of the first year and what a nursery needs, drawn with curves. They stand on the line y = 0.
import {
  both,
  box,
  design,
  disc,
  dot,
  fused,
  half,
  heart,
  joined,
  k,
  layered,
  limb,
  type Piece,
  row,
  single,
  slot,
  strip,
  stroke,
  taper,
} from '../../../drawing'
import { sparkle } from '../../../kits/festive'
import { heartHole } from '../../../kits/playthings'
import { moon } from '../../../kits/signs'
import { bar } from '../../../kits/vehicles'

/**
 * The lower edge climbs to -35 on the centre line while the outer ends come down to 0, and that
 * notch is what gives the tooth two roots. The shine is cut as a slot with negative x values,
 * apart from the half outline, so it shows on the left side alone.
 */
const firstTooth = () => [
  half`0 -82, 12 -90, 28 -91, 41 -80, 43 -62, 37 -42, 33 -20, 28 -3, 22 0, 17 -5, 14 -20, 8 -31, 0 -35`.holed(
    slot(k`-31 -66, -30 -74, -24 -80`, 3.6),
  ),
  sparkle(54, -92, 15),
]

/**
 * The pin is drawn lying flat, then moved and turned by -22 degrees, and the order of the two
 * holed calls depends on that. The eye of the coil is cut before the turn, in flat coordinates.
 * The heart is cut afterwards so that it stays upright, and its place is therefore given in final
 * coordinates: a point about 44 along the flat pin lands near 41 -56, inside the clasp that spans
 * 28 to 62. Any change to the angle or the shift means working out the heart's position again.
 */
const nappyPin = () =>
  fused(
    bar(4.6, -36, -6.5, 34, -6.5),
    bar(4.6, -36, 6.5, 34, 6.5),
    dot(-37, 0, 9.6),
    k`28 -15 c, 46 -16, 60 -8, 62 0, 60 8, 46 16, 28 15 c`,
  )
    .holed(dot(-37, 0, 3.8))
    .at(0, -40, -22)
    .holed(heartHole(41, -55.6, 17))

/**
 * The aerial starts at y = -74, inside the body, so its flat end is hidden by the fuse. The screen
 * opening runs from -72 to -42, and the moon sits at its middle height, -57, with radius 10,
 * leaving 5 units free above and below. It is a piece of its own, marked as detail, because it
 * stands inside a hole. The row call repeats the first dot every 12 units, giving -12, 0 and 12.
 */
const monitor = () => [
  fused(
    half`0 -82, 20 -81, 26 -72, 27 -40, 25 -10, 17 0, 0 0`,
    stroke(taper(7, 5), k`17 -74, 17 -108`, 'butt', 'round'),
  ).holed(
    box(-18, -72, 18, -42, 4),
    row(3, 12, dot(-12, -31, 3)),
    slot(k`-11 -19, 11 -19`, 3.4),
    slot(k`-8 -11, 8 -11`, 3.4),
  ),
  moon(10).at(1, -57).detail(),
]

/**
 * Each part reaches into the next so that the stand fuses into one piece: the dial ends at -6
 * below the base's top at -9, and the column runs from -46, inside the dial, to -62, just inside
 * the tray. The needle is about 12 long from the dial's centre, so it ends clear of the opening of
 * radius 16 and has to be added as a separate detail.
 */
const scales = () => [
  fused(
    k`-24 -9 c, 24 -9 c, 30 0 c, -30 0 c`,
    dot(0, -29, 23),
    bar(10, 0, -46, 0, -62),
    k`-52 -84 c, -46 -76, -32 -73, 32 -73, 46 -76, 52 -84 c, 48 -68, 32 -61, -32 -61, -48 -68`,
  ).holed(dot(0, -29, 16)),
  fused(bar(3.4, 0, -29, 8, -38), dot(0, -29, 4)).detail(),
]

/**
 * The rocker touches y = 0 at its middle and rises to -12 at both ends. The legs stop at -5,
 * within the rocker's thickness, and start at -38 under the seat bar. The armrest begins at x =
 * -30, where the slanting back covers about -37 to -22, so its flat end disappears inside the
 * back. The last hole follows the same slant as the back.
 */
const rockingChair = () =>
  fused(
    stroke(5.4, k`-50 -12, -26 -3, 0 0, 26 -3, 48 -12`),
    bar(5.4, -20, -38, -28, -5),
    bar(5.4, 20, -38, 26, -5),
    bar(7, -24, -40, 28, -40),
    k`-30 -40 c, -48 -98, -44 -106, -34 -104, -15 -40 c`,
    stroke(5.4, k`-30 -64, 14 -64, 18 -56`, 'butt', 'round'),
    bar(4.6, 10, -62, 10, -42),
  ).holed(k`-38 -93 c, -33 -93 c, -27 -72 c, -32 -72 c`)

/**
 * The handle's ends lie at -53, 3 units below the bag's top edge at -56, so the flat cuts are
 * swallowed by the body when the two are fused.
 */
const changingBag = () =>
  fused(
    half`0 -56, 26 -56 c, 31 -40, 34 -12, 29 0 c, 0 0`,
    stroke(5, k`-17 -53, -14 -74, 0 -84, 14 -74, 17 -53`, 'butt'),
  ).holed(slot(k`-23 -49, 0 -35, 23 -49`, 3), heartHole(0, -18, 17))

/**
 * List order matters, since the parts overlap and layered parts them by 3: head, nappy, then trunk
 * with arm, and last the leg. Each limb call takes one width per point, so adding a point needs
 * another width, as in 34, 30, 26 for the trunk's three points. The leg is made of two limbs that
 * meet near -18 28 at the knee and fuse with the foot. The hand ends at y = 36 and the foot at 35,
 * so this drawing reaches below y = 0.
 */
const crawling = () =>
  layered(
    [
      fused(
        disc(25, 44).at(42, -34),
        disc(6, 20).at(24, -30),
        stroke(4.4, k`38 -56, 34 -66, 42 -70, 48 -64`),
      ).holed(dot(52, -38, 3.4), dot(25.4, -30, 2.4), slot(k`48 -22, 55 -22, 60 -27`, 3)),
      k`-52 -10, -50 -28, -36 -38, -22 -36 c, -14 -24, -10 -8, -10 8 c, -30 14, -46 6`.holed(
        heart().at(-32, -14, 0, 7),
      ),
      fused(
        limb(k`-24 -16, 0 -14, 22 -14`, [34, 30, 26]),
        limb(k`18 -14, 24 10, 28 30`, [20, 14, 11]),
        k`22 26 c, 36 24, 44 30, 43 36 c, 22 36 c`,
      ),
      fused(
        limb(k`-32 -2, -14 22, -20 28`, [26, 18, 15]),
        limb(k`-16 28, -40 29, -60 29`, [15, 13, 11]),
        k`-56 24 c, -68 16, -74 20, -72 35 c, -56 35 c`,
      ),
    ],
    { gap: 3 },
  )

/**
 * The measuring marks are cut before the bottle is tilted by 10 degrees, so they tilt with it. The
 * bottle comes first in the list and covers the right part of the bib. For that reason the heart
 * is cut 6 units left of the bib's middle: after the shift it lies at -18, close to the centre of
 * what remains visible there, roughly -48 to 14.
 */
const bottleBib = () =>
  layered([
    half`0 -104, 5 -102, 6 -94, 14 -88 c, 14 -81 c, 11 -79 c, 15 -72, 15 -4, 11 0 c, 0 0`
      .holed([-22, -34, -46].map((y) => slot(k`-8 ${y}, 1 ${y}`, 3)))
      .at(24, 0, 10),
    half`0 -56, 12 -62, 15 -80 c, 24 -80 c, 33 -58, 36 -34, 28 -12, 14 -2, 0 0`
      .holed(heartHole(-6, -28, 18))
      .at(-12, 0),
  ])

/**
 * The foam pairs five x positions with five radii by index, so both lists must keep the same
 * length. Neighbours overlap, for example 16 apart with radii 9 and 12, and the centres at -46 sit
 * low enough to sink into the rim at -42, so everything fuses. The three loose bubbles stay above
 * the foam's top at -60 and are rings marked as detail.
 */
const bubbleBath = () => [
  fused(
    k`-48 -42 c, 48 -42 c, 44 -22, 30 -10, -30 -10, -44 -22`,
    stroke(6, k`-52 -42, 52 -42`),
    [-34, -18, 0, 18, 34].map((x, i) => dot(x, -46, [9, 12, 14, 11, 9][i])),
    both(bar(5, 26, -12, 32, -2)),
  ).holed(slot(k`-37 -28, -30 -20, -20 -17`, 3)),
  dot(-34, -72, 7)
    .holed(dot(-34, -72, 3.2))
    .detail(),
  dot(36, -68, 5.6)
    .holed(dot(36, -68, 2.4))
    .detail(),
  dot(16, -80, 6.6)
    .holed(dot(16, -80, 3))
    .detail(),
]

/**
 * The lid's lower edge at -28 overlaps the box's top at -30, and layered turns that overlap into a
 * visible seam. The note is added outside layered: it is drawn with its head at x = -8 and then
 * moved 8 to the right, which centres the head over the lid, clear of the lid's top at -63.
 */
const musicBox = () => [
  ...layered([
    fused(
      k`-38 -30 c, 38 -30 c, 36 0 c, -36 0 c`,
      stroke(4.4, k`36 -15, 48 -15, 48 -27`, 'butt'),
      dot(48, -29, 4.4),
    ).holed(heartHole(0, -15, 18), both(slot(k`26 -22, 26 -8`, 3))),
    k`-36 -28 c, 36 -28 c, 30 -63 c, -30 -63 c`.holed(k`-26 -40 c, 26 -40 c, 23 -56 c, -23 -56 c`),
  ]),
  fused(dot(-8, -74, 6, 4.4, -20), bar(3.6, -3.6, -75, -3.6, -98), stroke(4, k`-4 -97, 5 -92, 7 -84`)).at(
    8,
    0,
  ),
]

/**
 * Neighbouring parts overlap so that they join without a seam: the teat ends at -78 and the collar
 * starts at -80, the neck runs from -72 to -62 between the collar's end at -70 and the body's top
 * at -66. The joined call yields a list, hence single before holed. The middle measuring mark is
 * shorter, 7 wide against 11.
 */
const feedingBottle = () =>
  single(
    joined(
      k`-5 -92, 5 -92, 8 -78, -8 -78`,
      k`-13 -80, 13 -80, 13 -70, -13 -70`,
      box(-16, -66, 16, 0).chamfered(6),
      box(-11, -72, 11, -62),
    ),
  ).holed([-20, -32, -44].map((y, i) => box(-10, y, i === 1 ? -3 : 1, y + 4)))

/**
 * The hood's corners lie about 34 from the hinge at -8 -60. Each slit is drawn pointing left from
 * the origin, between 12 and 28 out, then turned by 34 or 68 degrees and moved to the hinge, so it
 * stops about 6 short of the rim. The wheels get their hub hole at the origin before they are
 * moved, which keeps it centred. The closing map applies straight to all the pieces alike, so a
 * new piece added to the list gets it too.
 */
const facetPram = () =>
  [
    k`-8 -60, -42 -60, -39.4 -73, -32 -84, -21 -91.4, -8 -94`.holed(
      [34, 68].map((turn) => k`-12 -1, -28 -2.6, -28 2.6, -12 1`.at(-8, -60, turn)),
    ),
    k`-44 -56, 32 -56, 24 -30, 12 -24, -26 -24, -38 -32`.holed(k`-34 -46, 22 -46, 20 -41, -32 -41`),
    strip(5, k`30 -52, 44 -76, 56 -76`),
    disc(11, 12).holed(disc(4, 8)).at(-22, -11),
    disc(11, 12).holed(disc(4, 8)).at(14, -11),
  ].map((piece) => piece.straight())

/** The right one, seen from above with its toe down. */
const strappedShoe = (): Piece =>
  k`0 -44, 16 -40, 23 -24, 22 -4, 28 18, 26 36, 12 48, -6 48, -22 36, -24 16, -20 -4, -22 -24, -16 -40`.holed(
    k`0 -34, 11 -31, 14 -20, 13 -13 c, -12 -13 c, -13 -20, -10 -31`,
    k`-12 0 c, 13 0 c, 16 10, 9 20, 0 22, -9 20, -15 10`,
    dot(16.5, -6.5, 2.6),
  )

/**
 * The drawing functions are passed by name without being called, but as const arrows they have to
 * be declared above this list, which reads them on load. In the walker, the blocks measure 20 by
 * 20: the lower two leave 6 between them, and the upper one is centred over that gap at x = 9 with
 * 4 units below it. Its wheels are moved before the hub is cut, so disc and hole repeat the same
 * position and must be changed together.
 */
export const FIRST_YEAR = [
  design('bbyFirstTooth', "Baby's first tooth", 'first tooth, tooth, teething, milestone, baby', firstTooth),
  design('bbyWalker', 'Baby walker', 'baby walker, first steps, push along, castors, toddler, baby', () => [
    stroke(6.5, k`-48 52, -42 10, -34 -44 c, -52 -50`),
    k`-42 6 c, 44 6 c, 36 36 c, -44 36 c`.holed(heart().at(0, 21, 0, 10)),
    disc(13, 20).at(-36, 53).holed(disc(4.5, 12).at(-36, 53)),
    disc(13, 20).at(32, 53).holed(disc(4.5, 12).at(32, 53)),
    box(-14, -18, 6, 2),
    box(12, -18, 32, 2),
    box(-1, -42, 19, -22),
  ]),
  design('bbyNappyPin', 'Nappy pin', 'nappy pin, diaper pin, safety pin, baby shower, baby', nappyPin),
  design('bbyMonitor', 'Baby monitor handset', 'baby monitor, monitor, nursery, sleep, baby', monitor),
  design('bbyScales', 'Baby weighing scales', 'baby scales, weighing, birth weight, newborn, baby', scales),
  design(
    'bbyRockingChair',
    'Nursing rocking chair',
    'rocking chair, nursing chair, nursery, rocker, baby',
    rockingChair,
  ),
  design(
    'bbyChangingBag',
    'Nappy changing bag',
    'changing bag, nappy bag, diaper bag, outing, baby',
    changingBag,
  ),
  design('bbyCrawling', 'Baby crawling', 'crawling baby, crawl, infant, milestone, baby', crawling),
]

/**
 * The pair of shoes comes from one shoe moved 30 to the right, turned by 4 degrees and then
 * doubled by both, so the two lean opposite ways. The shift must stay above the shoe's inner half
 * width of about 25, or the two would meet in the middle.
 */
export const BATH_AND_BEDTIME = [
  design('bbyBottleBib', 'Bottle and bib set', 'bottle, bib, feeding, baby shower, baby', bottleBib),
  design(
    'bbyBubbleBath',
    'Bubble bath in a baby tub',
    'bubble bath, baby tub, bath time, bubbles, baby',
    bubbleBath,
  ),
  design('bbyShoes', 'Pair of strapped baby shoes', 'baby shoes, pram shoes, first shoes, pair, baby', () =>
    both(strappedShoe().at(30, 0, 4)),
  ),
  design('bbyMusicBox', 'Wind-up music box', 'music box, lullaby, wind-up, nursery, baby', musicBox),
]

/**
 * index.ts spreads this list near the end of the section, after the pull-along snail.
 */
export const FACETS = [
  design(
    'bbyGeoBottle',
    'Feeding bottle (geometric)',
    'feeding bottle, bottle, milk, geometric, baby',
    feedingBottle,
  ),
  design('bbyGeoPram', 'Pram (geometric)', 'pram, baby carriage, stroll, geometric, baby', facetPram),
]
