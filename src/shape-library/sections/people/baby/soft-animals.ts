// Soft toys, drawn with curves. They stand on the line y = 0 and look to the right.
import {
  both,
  box,
  design,
  dot,
  fused,
  half,
  k,
  layered,
  row,
  slot,
  spot,
  stroke,
  swell,
} from '../../../drawing'
import { bar } from '../../../kits/vehicles'

/**
 * Ears, horns, tail and muzzle all overlap the outline so that one piece results; the spots are
 * cut last, through the fused shape.
 */
const giraffe = () =>
  fused(
    k`42 -88, 40 -79, 29 -77, 21 -79, 18 -66, 20 -48, 21 -34, 20 0 c, 8 0 c, 7 -22, 0 -27, -14 -26, -16 -20,
      -17 0 c, -29 0 c, -30 -26, -33 -44, -24 -56, -10 -60, 0 -72, 5 -90, 10 -102 c,
      18 -103, 28 -101, 36 -96`,
    bar(3.6, 12, -100, 11, -110),
    bar(3.6, 21, -101, 23, -110),
    dot(11, -111, 3.4),
    dot(23, -111, 3.4),
    k`8 -98 c, -4 -104, -7 -96, 6 -91 c`,
    stroke(3.6, k`-30 -48, -40 -44, -42 -32`, 'butt'),
    dot(-42, -29, 4, 5),
  ).holed(
    dot(27, -92, 2.6),
    dot(-18, -46, 4.8, 3.8, 20),
    dot(-3, -40, 4.2, 3.4, -15),
    dot(8, -54, 3.8, 3.2),
    dot(10, -70, 3, 3.4),
    dot(-16, -34, 3.2, 2.8),
  )

const lamb = () => {
  // Eleven puffs go round an ellipse of 27 by 16. Dividing by 1.75 spaces them evenly, since 11 /
  // 1.75 is about 6.286, just over a full turn; a different count needs a different divisor.
  const wool = Array.from({ length: 11 }, (_, i) =>
    dot(27 * Math.cos(i / 1.75) - 10, 16 * Math.sin(i / 1.75) - 38, 11),
  )
  // The legs start at -24, well inside the wool, which reaches down to about -11, so 11 units
  // show.
  const legs = [-27, -14, 0, 10].map((x) => box(x - 4, -24, x + 4, 0))
  const head = k`16 -66, 26 -70, 38 -62, 45 -50, 42 -42, 32 -40, 22 -44, 15 -54`
  // The head is listed ahead of the body it overlaps, so layered keeps the face whole.
  return layered([
    fused(head, k`18 -64, 8 -66, 2 -58, 6 -53, 18 -56`).holed(dot(32, -55, 2.6)),
    fused(dot(-10, -38, 28, 17), wool, legs),
  ])
}

const owl = () => {
  // Socket and pupil share this centre, so moving it moves both.
  const eye = { x: 13, y: -64 }
  // The pupil sits 1.4 inwards and 1 up from the socket's centre; with radii of 4.4 and 10 it
  // still clears the edge by nearly 4.
  return [
    half`0 -84, 14 -88, 27 -100 c, 31 -78, 36 -50, 32 -20, 21 -6, 20 0 c, 13 -3, 6 0 c, 4 -5, 0 -5`.holed(
      both(dot(eye.x, eye.y, 10), slot(k`24 -48, 25 -32, 16 -16`, 3)),
      k`-4 -53 c, 4 -53 c, 0 -44 c`,
    ),
    both(dot(eye.x - 1.4, eye.y - 1, 4.4)).map((pupil) => pupil.detail()),
  ]
}

const fox = () => {
  const tip = k`34 -17, 48 -15, 58 -6, 46 -1, 33 -2, 36 -9`
  const tail = stroke(swell(10, 16, 10), k`-26 -14, -12 -7, 8 -8, 32 -9`)
  const body = k`-4 -78, -6 -92, -4 -106 c, 8 -95, 16 -95, 26 -106 c, 30 -92, 33 -84, 48 -74 c, 44 -67,
    30 -62, 20 -62, 22 -44, 22 -22, 20 0 c, -18 0, -30 -8, -32 -24, -24 -46, -8 -62`
  // Tip, tail and body are separate layers, which leaves a line of 2.8 between them where the tail
  // curls round the front.
  return layered(
    [
      tip,
      tail,
      body.holed(dot(20, -82, 2.8), slot(k`4 -72, 14 -70, 24 -74`, 2.8), slot(k`4 -40, 6 -28`, 2.8)),
    ],
    { gap: 2.8 },
  )
}

/**
 * The shell's spiral takes 20 points, 36 degrees apart, with the radius growing from 2.5 to 16.75,
 * nearly two turns about the centre of the shell disc of radius 26. Wheels and hub holes use the
 * same row spacing of 48 and must be changed together.
 */
const snail = () =>
  fused(
    dot(-8, -42, 26),
    k`-36 -26 c, 16 -26, 24 -32, 28 -48, 38 -54, 47 -46, 46 -32, 36 -20, 30 -16 c, -38 -16 c`,
    bar(3.6, 36, -50, 33, -66),
    bar(3.6, 42, -49, 47, -64),
    dot(33, -67, 3.6),
    dot(47, -65, 3.6),
    bar(5, -38, -15, 42, -15),
    row(2, 48, dot(-24, -8, 8)),
    stroke(3.4, k`42 -15, 54 -12, 62 -20, 72 -17`, 'butt'),
    dot(74, -17, 4.6),
  ).holed(
    row(2, 48, dot(-24, -8, 2.8)),
    slot(k`${Array.from({ length: 20 }, (_, i) => spot(2.5 + 0.75 * i, 36 * i, -8, -42))}`, 3.2),
  )

export const SOFT_ANIMALS = [
  design('bbyGiraffe', 'Giraffe soft toy', 'giraffe, soft toy, plush, cute, baby', giraffe),
  design('bbyLamb', 'Lamb soft toy', 'lamb, soft toy, plush, cute, baby', lamb),
  design('bbyOwl', 'Owl soft toy', 'owl, soft toy, plush, cute, baby', owl),
  design('bbyFox', 'Fox soft toy sitting', 'fox, soft toy, plush, cute, baby', fox),
]

/**
 * A single design and not a list, so index.ts passes it without spreading.
 */
export const PULL_SNAIL = design(
  'bbyPullSnail',
  'Wooden pull-along snail',
  'pull-along toy, snail, wooden toy, toddler, baby',
  snail,
)
