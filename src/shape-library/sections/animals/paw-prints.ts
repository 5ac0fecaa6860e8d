/*
 * Draws animal footprints from a few shared parts and gathers them into one section. Toe and claw
 * shapes are kept in a unit frame, then sized, turned and set round a pad, often as mirrored pairs
 * about x = 0. Bird tracks take another way: one outline is computed round all their toes.
 * Finished prints are lists of pieces, which the later drawings centre, shrink and combine with
 * each other, a heart or a bone. Line art and badges refer back to these designs by id.
 */
import { angleVector, radians } from '../../../shared/geometry/angle'
import {
  badge,
  corner,
  design,
  dot,
  fused,
  half,
  k,
  lineArt,
  type Node,
  oval,
  type Piece,
  placed,
  section,
  together,
} from '../../drawing'
import { bone } from '../../kits/bones'

/** Where a toe stands, how far it is turned, and its size. */
type Place = readonly [x: number, y: number, degrees: number, width: number, length: number]

// Toes and claws fill a frame of 1 by 1 and point up.
const DOG_TOE = k`0 -0.5, 0.22 -0.42, 0.4 -0.2, 0.49 0.08, 0.44 0.32, 0.24 0.46, 0 0.5, -0.24 0.46,
  -0.43 0.32, -0.47 0.08, -0.38 -0.2, -0.2 -0.42`
const CAT_TOE = k`0 -0.5, 0.26 -0.43, 0.43 -0.24, 0.48 0.04, 0.42 0.3, 0.24 0.46, 0 0.5, -0.25 0.46,
  -0.44 0.3, -0.5 0.04, -0.44 -0.24, -0.26 -0.43`
const CLAW = k`0 -0.5 c, 0.22 -0.2, 0.44 0.1, 0.46 0.32, 0 0.5, -0.46 0.32, -0.44 0.1, -0.22 -0.2`
const FINGER = k`0 -0.5, 0.28 -0.46, 0.44 -0.34, 0.5 -0.18, 0.42 0.06, 0.34 0.28, 0.24 0.44, 0 0.5,
  -0.24 0.44, -0.34 0.28, -0.42 0.06, -0.5 -0.18, -0.44 -0.34, -0.28 -0.46`
/**
 * Sizing has to come before placing, because the shape is still centred on 0 0 then; the other way
 * round would scale the position too.
 */
const toe = (shape: Piece, [x, y, degrees, width, length]: Place): Piece =>
  shape.scaled(width, length).at(x, y, degrees)

/** The claw lies ahead of its toe and turns a little less. */
const claw = ([x, y, degrees, , length]: Place, gap: number, width: number, long: number): Piece => {
  // A place counts its degrees from straight up, angleVector from the right, hence the 90. The
  // distance joins the middles: for a toe of 38, a gap of 7 and a claw of 17 it is 19 + 7 + 8.5 =
  // 34.5.
  const ahead = angleVector(degrees - 90, length / 2 + gap + long / 2)
  return CLAW.scaled(width, long).at(x + ahead.x, y + ahead.y, 0.8 * degrees)
}

/**
 * Mirrors about x = 0, so a piece is given for the right side and must not be moved off the middle
 * line first.
 */
const pair = (piece: Piece): Piece[] => [piece, piece.mirrored()]

const dogPad = half`0 8, 16 12, 27 24, 37 38, 44 53, 40 67, 27 74, 12 71, 0 66 c`
const lobedPad = half`0 15 c, 11 8, 23 11, 32 22, 41 35, 50 49, 51 61, 44 71, 32 72, 20 62 c, 14 71, 7 75,
  0 75`

/**
 * Spread moves the toes away from the pad without resizing them: with 7, the inner pair goes from
 * 17 -27 to 19.8 -34.
 */
const dogPrint = (spread = 0): Piece[] => [
  dogPad,
  ...pair(toe(DOG_TOE, [17 + 0.4 * spread, -27 - spread, 7, 25, 37])),
  ...pair(toe(DOG_TOE, [47 + spread, 2 - 0.3 * spread, 30, 23, 33])),
]

/**
 * The toes are mirrored one by one and not paired, since the left ones sit 3 and 5 lower than the
 * right ones.
 */
const catPrint = (): Piece[] => [
  lobedPad,
  toe(CAT_TOE, [58, 3, 36, 27, 31]).mirrored(),
  toe(CAT_TOE, [19, -22, 10, 28, 32]).mirrored(),
  toe(CAT_TOE, [18, -27, 9, 28, 32]),
  toe(CAT_TOE, [59, 0, 36, 27, 31]),
]

/**
 * Each place serves both toe and claw, so a moved toe takes its claw along.
 */
const bigDogPrint = (): Piece[] => {
  const toes: Place[] = [
    [18, -26, 6, 28, 38],
    [50, 3, 30, 26, 34],
  ]
  return [
    dogPad.scaled(1.08, 1),
    ...toes.flatMap((place) => pair(toe(DOG_TOE, place))),
    ...toes.flatMap((place) => pair(claw(place, 7, 10, 17))),
  ]
}

const puppyPrint = (): Piece[] => [
  half`0 10, 15 13, 25 23, 33 34, 37 46, 33 57, 22 63, 10 61, 0 57 c`,
  ...pair(toe(CAT_TOE, [17, -22, 6, 29, 34])),
  ...pair(toe(CAT_TOE, [48, 4, 32, 27, 31])),
]

/**
 * Five toes over the whole width, the middle one on x = 0, so none of them are paired.
 */
const bearPrint = (): Piece[] => {
  const toes: Place[] = [
    [-58, -2, -14, 20, 26],
    [-30, -15, -7, 23, 29],
    [0, -19, 0, 24, 30],
    [30, -16, 7, 24, 30],
    [59, -5, 14, 23, 29],
  ]
  return [
    k`4 14, 24 9, 46 10, 62 18, 68 32, 64 47, 52 58, 36 62, 20 58, 4 54, -12 58, -28 62, -45 58, -57 47,
      -60 32, -54 18, -38 10, -16 9`,
    ...toes.map((place) => toe(DOG_TOE, place)),
    ...toes.map((place) => claw(place, 6, 8, 18)),
  ]
}

/**
 * The pad spans y 8 to 75 and x up to 51. Moving it up by 8 puts its top on 0, so that scaling
 * gives exactly 57 and 75; the last move sets it at 5 to 80.
 */
const lionPrint = (): Piece[] => [
  lobedPad
    .at(0, -8)
    .scaled(57 / 51, 75 / 67)
    .at(0, 5),
  toe(DOG_TOE, [50, -17, 26, 24, 34]).mirrored(),
  toe(DOG_TOE, [17, -36, 8, 25, 36]).mirrored(),
  toe(DOG_TOE, [17, -41, 7, 25, 36]),
  toe(DOG_TOE, [51, -21, 25, 24, 34]),
]

const foxPrint = (): Piece[] => [
  half`0 24, 10 27, 19 36, 28 46, 31 53, 24 59, 11 56, 0 50 c`,
  ...pair(toe(DOG_TOE, [12, -30, 4, 19, 30])),
  ...pair(toe(DOG_TOE, [35, 6, 20, 18, 26])),
  ...pair(toe(CLAW, [13, -58, 4, 7, 12])),
]

/** Its fingers spread from one place, like those of a hand. */
const raccoonPrint = (): Piece[] => {
  // Angle from straight up, length, and distance of the root from the common point 0 30. Length
  // and distance add up to 100, or 101 for the middle finger, so the tips lie on one arc.
  const fingers = [
    [-56, 44, 56],
    [-27, 56, 44],
    [0, 60, 41],
    [27, 56, 44],
    [56, 44, 56],
  ]
  return [
    half`0 -3, 18 0, 34 6, 47 14, 52 26, 47 41, 36 54, 22 62, 10 60, 0 54 c`,
    ...fingers.map(([degrees, length, from]) => {
      // A finger is placed by its middle, so half its length is added to the distance of its root.
      const middle = angleVector(degrees - 90, from + length / 2)
      return toe(FINGER, [middle.x, 30 + middle.y, degrees, 19, length])
    }),
  ]
}

interface Digit {
  /**
   * Counted from the right and clockwise, so -90 points up, unlike the degrees of a place.
   */
  readonly degrees: number
  /**
   * Measured from the middle of the foot, not from where the toe leaves its neighbours.
   */
  readonly length: number
  /** At its root and at its tip. */
  readonly widths: readonly [number, number]
  /**
   * How far the middle of the toe bends aside, positive to the clockwise side; root and tip stay
   * put.
   */
  readonly bow?: number
}

/** The foot of a bird in one outline round its toes, which stand clockwise. */
function birdFoot(x: number, y: number, digits: readonly Digit[]): Piece {
  // A point on a toe: along is the distance from the middle of the foot, and side is -1 or 1 for
  // the edges and 0 for the middle line.
  const on = (
    { degrees, length, widths: [root, tip], bow = 0 }: Digit,
    along: number,
    side: number,
  ): Node => {
    const ahead = angleVector(degrees)
    const width = (root + (tip - root) * Math.min(1, along / length)) / 2
    const aside = side * width + bow * Math.sin((Math.PI * Math.min(along, length)) / length)
    return { x: x + along * ahead.x - aside * ahead.y, y: y + along * ahead.y + aside * ahead.x }
  }
  // Finds where the edge of a toe comes free of its neighbour: the narrower the angle, the further
  // out. For the songbird's toes at -90 and -56 the turn is 34 degrees, which gives 5.375 / tan 17
  // + 1, about 18.6. The result is at least 4 and at most 0.45 of the toe, so that short toes keep
  // an edge.
  const start = (digit: Digit, other: Digit): number => {
    // The smaller angle between the two, also across the full turn: -90 and 236 give 34.
    const turn = Math.abs(((digit.degrees - other.degrees + 540) % 360) - 180)
    const span = radians(Math.min(160, Math.max(20, turn)))
    const edge = (digit.widths[0] + other.widths[0]) / 4 / Math.tan(span / 2) + 1
    return Math.min(Math.max(4, edge), 0.45 * digit.length)
  }
  // The list is a ring, so the first and the last toe are neighbours. Toes out of clockwise order
  // would make the outline cross itself.
  const outline = digits.flatMap((digit, i) => {
    const before = digits[(i + digits.length - 1) % digits.length]
    const next = digits[(i + 1) % digits.length]
    const tip = digit.length - 1.3 * digit.widths[1]
    // A middle node is added only where there is more than 24 of edge; it is what carries the bow.
    const edge = (side: number, from: number) =>
      tip - from > 24 ? [on(digit, from, side), on(digit, (from + tip) / 2, side)] : [on(digit, from, side)]
    // The clockwise gap to the next toe, 34 from 236 to -90. Two toes must not share an angle, as
    // the sine below would be 0.
    const span = (next.degrees - digit.degrees + 360) % 360
    const crotch =
      (0.95 * (digit.widths[0] + next.widths[0])) / 4 / Math.sin(radians(Math.min(170, span) / 2))
    // One node in the fork between two toes, halfway by angle. At 34 degrees it lies about 17.5
    // out, just inside the start of both edges.
    const between = angleVector(digit.degrees + span / 2, Math.max(2, crotch))
    // Goes out along one edge, round the pointed tip and back along the other; the second edge is
    // reversed because edge lists its nodes from the root outwards.
    return [
      ...edge(-1, start(digit, before)),
      on(digit, tip, -1),
      corner(on(digit, digit.length, 0)),
      on(digit, tip, 1),
      ...edge(1, start(digit, next)).reverse(),
      { x: x + between.x, y: y + between.y },
    ]
  })
  return k`${outline}`
}

const songbirdTrack = () =>
  birdFoot(0, 4, [
    { degrees: -90, length: 92, widths: [11, 7.5] },
    { degrees: -56, length: 72, widths: [10.5, 7], bow: 3 },
    { degrees: 92, length: 64, widths: [11, 7.5] },
    { degrees: 236, length: 72, widths: [10.5, 7], bow: -3 },
  ])

/**
 * The hind toe is so short that its edges get no middle node: about 15 is left between root and
 * tip.
 */
const chickenTrack = () =>
  birdFoot(0, 10, [
    { degrees: -90, length: 84, widths: [17, 11] },
    { degrees: -40, length: 70, widths: [16, 10.5], bow: 4 },
    { degrees: 104, length: 31, widths: [13, 9] },
    { degrees: 220, length: 70, widths: [16, 10.5], bow: -4 },
  ])

const duckFoot = () =>
  half`0 -84 c, 5.4 -72, 5.9 -52 c, 7.4 -39.6, 17.6 -31.1, 30.9 -31.8, 38.9 -39.2 c, 47.8 -49.3, 59.1 -55.6 c,
    55.6 -42.4, 39.7 -20, 21.9 4.4, 12 23, 6 28, 0 30`

/**
 * The widening also acts on the cleft, as the toe is scaled about x = 0: its narrowest half goes
 * from 4.5 to about 5.
 */
const deerTrack = () =>
  pair(
    k`7 -70 c, 20 -58, 32 -40, 41 -16, 44 8, 42 32, 37 52, 28 65, 17 68, 9 60, 6 40, 5 6, 4.5 -36`.scaled(
      1.12,
      1,
    ),
  )

/**
 * The first half runs down the outside and back up the inside, which leaves the shoe shape open at
 * the heel; the second is the wedge within it.
 */
const horseTrack = () => [
  half`0 -80, 26 -76, 50 -62, 66 -38, 72 -8, 70 22, 62 48, 50 66, 40 70, 34 62, 42 44, 50 20, 51 -8, 46 -32,
    34 -50, 18 -60, 0 -62`,
  half`0 -22 c, 7 -4, 13 20, 19 42, 22 58, 12 63, 0 52 c`,
]

const rabbitTracks = () => {
  const hind = fused(k`0 -24, 9 -20, 11 -6, 7 14, 0 24, -7 14, -11 -6, -9 -20`)
  const toes = placed(dot(0, 0, 4.2, 6), k`-13 -32, -4.6 -38, 4.6 -38, 13 -32`)
  // The way leads up the drawing: the hind feet land side by side ahead of the fore feet, which
  // fall one behind the other.
  return [
    together([hind, ...toes], -26, -34, -6),
    together([hind, ...toes], 26, -34, 6),
    together([oval(9, 11, 18), ...placed(dot(0, 0, 3.4, 4.6), k`-9 -16, 0 -20, 9 -16`)], -10, 30),
    together([oval(9, 11, 18), ...placed(dot(0, 0, 3.4, 4.6), k`-9 -16, 0 -20, 9 -16`)], 12, 66),
  ]
}

/** A print by its middle. */
const printAt = (print: readonly Piece[], x: number, y: number, degrees = 0, scale = 1): Piece[] => {
  // The extent is taken from the nodes, not from the curves between them, and the print needs at
  // least one node.
  const nodes = print.flatMap((piece) => piece.nodes)
  const middle = (values: readonly number[]) => (Math.min(...values) + Math.max(...values)) / 2
  const centre = { x: middle(nodes.map((node) => node.x)), y: middle(nodes.map((node) => node.y)) }
  // First brings the middle to 0 0, then turns, scales and moves. In a single step the print would
  // swing about its old origin and miss x y.
  return together(together(print, -centre.x, -centre.y), x, y, degrees, scale)
}

/** The prints lie left and right of the way, in turn. */
const pawTrail = () =>
  [1, -1, 1].map((side, i) =>
    printAt(dogPrint(7), -58 + 58 * i + 17 * side, 58 - 58 * i + 17 * side, 40, 0.56),
  )

const heart = half`0 -58 c, 12 -78, 34 -88, 58 -84, 78 -66, 84 -40, 76 -8, 54 28, 26 60, 0 84 c`

/**
 * The print is a hole in the heart, so its pieces have to stay inside the outline; 0.6 makes them
 * small enough.
 */
const pawHeart = () => heart.holed(printAt(dogPrint(), 0, -4, 0, 0.6))

const heartPadPaw = () => [
  half`0 17 c, 12 6, 30 5, 44 15, 49 33, 40 54, 20 74, 0 86 c`,
  ...pair(toe(CAT_TOE, [19, -30, 10, 27, 32])),
  ...pair(toe(CAT_TOE, [55, -4, 34, 26, 30])),
]

const pawAndBone = () => [printAt(dogPrint(), 0, -30, 0, 0.8), bone().at(0, 74)]

/**
 * The small heart is the big one at 0.26, so a change to its outline shows here and in the paw
 * heart alike.
 */
const dogAndCatPaws = () => [
  printAt(dogPrint(), -36, 24, -14, 0.66),
  printAt(catPrint(), 50, -36, 14, 0.58),
  heart.at(-58, -64, -12, 0.26),
]

/**
 * Line art and badges name the id of a design listed above, so renaming such an id means changing
 * its variants too.
 */
export const shapes = section(
  design('trackDogPaw', 'Dog paw print', 'paw print, dog, paw, pet, puppy', dogPrint),
  design('trackCatPaw', 'Cat paw print', 'paw print, cat, paw, kitten, pet', catPrint),
  design('trackBigDogPaw', 'Big dog paw print', 'paw print, dog, claws, big dog, paw', bigDogPrint),
  design('trackPuppyPaw', 'Puppy paw print', 'paw print, puppy, cute, dog, paw', puppyPrint),
  design('trackBearPaw', 'Bear paw print', 'bear, paw print, claws, track, wildlife', bearPrint),
  design('trackLionPaw', 'Lion paw print', 'lion, paw print, big cat, tiger, track', lionPrint),
  design('trackFoxPaw', 'Fox paw print', 'fox, wolf, paw print, track, wildlife', foxPrint),
  design('trackRaccoon', 'Raccoon track', 'raccoon, track, paw print, wildlife', raccoonPrint),
  design('trackBird', 'Bird track', 'bird, bird track, footprint, track, garden', songbirdTrack),
  design('trackChicken', 'Chicken track', 'chicken, hen, footprint, track, farm', chickenTrack),
  design('trackDuckFoot', 'Duck footprint', 'duck, webbed foot, footprint, track, pond', duckFoot),
  design('trackDeerHoof', 'Deer track', 'deer, hoof print, cloven hoof, track, hunting', deerTrack),
  design('trackHorseHoof', 'Horse hoof print', 'horse, hoof print, pony, track, equestrian', horseTrack),
  design('trackRabbit', 'Rabbit tracks', 'rabbit, bunny, hare, tracks, footprints', rabbitTracks),
  design('trackPawTrail', 'Paw print trail', 'paw prints, trail, walking, dog, footprints', pawTrail),
  design('trackPawHeart', 'Paw in a heart', 'paw print, heart, love, pet, dog', pawHeart),
  design('trackHeartPadPaw', 'Heart paw print', 'paw print, heart, love, cute, pet', heartPadPaw),
  design('trackPawBone', 'Paw print and bone', 'paw print, bone, dog, treat, pet', pawAndBone),
  design('trackDogCatPaws', 'Dog and cat paws', 'paw prints, dog, cat, heart, pets', dogAndCatPaws),
  lineArt('trackDogPawLine', 'Dog paw print (line art)', 'trackDogPaw'),
  lineArt('trackPawHeartLine', 'Paw in a heart (line art)', 'trackPawHeart'),
  badge('trackDogPawBadge', 'Dog paw print badge', 'trackDogPaw', { cutOut: true }),
  badge('trackCatPawBadge', 'Cat paw print badge', 'trackCatPaw', { scale: 0.62 }),
  badge('trackBearPawHex', 'Bear paw print hexagon badge', 'trackBearPaw', {
    frame: 'hexagon',
    cutOut: true,
  }),
  badge('trackHeartPadPawBadge', 'Heart paw print badge', 'trackHeartPadPaw', { cutOut: true }),
)
