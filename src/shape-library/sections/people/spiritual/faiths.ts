// The signs by which religions are known.
import {
  arc,
  around,
  band,
  both,
  design,
  disc,
  figure,
  fused,
  half,
  hoop,
  joined,
  k,
  lens,
  ngon,
  rect,
  rhomb,
  S,
  sector,
  single,
  slot,
  star,
  stroke,
  trapezoid,
  triangle,
  without,
} from '../../../drawing'
import { flame } from '../../../kits/fire'
import { moon, plate } from '../../../kits/signs'

/**
 * Lists religious signs, each as an id, a label and a function that draws it when called. Most are
 * assembled from a few basic shapes, with mirrored halves or copies round a centre, so that one
 * part is described once and symmetry does the rest. Parts that should read as one surface are
 * fused or joined, and the others are returned side by side. Scales differ from entry to entry:
 * many stay within about 1 of the centre, while Om, Khanda and Hamsa are drawn in tens, so a part
 * can't move between them without rescaling.
 */
export const FAITHS = [
  figure('spirStarDavid', 'Star of David', { regular: true }, () =>
    [-90, 90].map((first) => band(0.13, ngon(3, S, first))),
  ),
  figure('spirMenorah', 'Menorah', () => [
    rect(0.07, 0.54).at(0, 0.2),
    trapezoid(0.14, 0.5, 0.11).at(0, 0.8),
    [0.26, 0.52, 0.78].map((radius) => sector(radius + 0.05, radius - 0.05, 0, 180, 16).at(0, -0.32)),
    [-0.78, -0.52, -0.26, 0, 0.26, 0.52, 0.78].map((x) => flame(0.2).at(x, -0.56)),
  ]),
  figure('spirCrescentStar', 'Crescent & star', () => [
    moon(0.85).at(-0.2, 0),
    star(5, 0.36, 0.16, { flat: 0.2, first: -90 }).at(0.46, 0),
  ]),
  figure('spirOm', 'Om', () => [
    stroke(17, k`-44 -42, -26 -54, -4 -46, 0 -26, -22 -10`),
    stroke(17, k`-22 -10, 14 0, 24 32, 2 58, -28 58, -50 36`),
    stroke(15, k`12 6, 36 -16, 60 -8, 66 14, 54 30`),
    stroke(11, k`18 -68, 42 -50, 68 -66`),
    rhomb(10, 12).at(46, -84),
  ]),
  design('spirKhanda', 'Khanda', 'khanda, sikh', () => [
    half`0 -64 c, 7 -54, 5 -30, 6 6, 10 22 c, 4 26 c, 4 50 c, 0 50`.holed(slot(k`0 -40, 0 10`, 2.6)),
    hoop(29, 21, 32).at(0, -12),
    both(
      k`22 -46 c, 44 -32, 54 -6, 44 22, 18 46, 2 50 c, 0 43 c, 22 32, 36 10, 38 -14`,
      stroke(5, k`4 44, 14 52, 26 52`),
    ),
    disc(6, 14).at(0, 56),
  ]),
  figure('spirDharmaWheel', 'Dharma wheel', { regular: true }, () => [
    band(0.16, disc(0.78, 28)),
    around(8, rect(0.24, 0.05).at(0.42, 0)),
    around(8, disc(0.1, 8), { radius: 0.85 }),
    band(0.11, disc(0.24, 14)),
  ]),
  figure('spirYinYang', 'Yin & yang', { regular: true }, () => {
    // The small disc's radius is half of the 0.82 used for the large arc. Two of them, centred at
    // 0.41 above and below the middle, therefore fill the height exactly and meet in the centre,
    // which makes the dividing curve smooth.
    const [small, eye] = [disc(0.41, 18), disc(0.13, 10)]
    // The right half of the large circle. The drop comes from adding the small disc below and
    // taking it away above, so changing 0.82 means changing 0.41 in all its places.
    const right = k`${arc(0.82, -90, 90, 18)}`
    // the thin end of the drop would not sew
    const drop = without(
      single(joined(right, small.at(0, 0.41))),
      small.at(0, -0.41),
      rect(0.5, 0.1).at(0, -0.86),
    )
    // The ring stands apart from the drop: its outline has radius 1 against the drop's 0.82. One
    // eye is a hole in the drop's round end, and the other is a solid disc in the empty half, at
    // the same distance of 0.41 from the middle. What is left after the cutting comes as a list,
    // hence the map.
    return [band(0.07, disc(1, 36)), drop.map((piece) => piece.holed(eye.at(0, 0.41))), eye.at(0, -0.41)]
  }),
  figure('spirTorii', 'Torii gate', () => [
    half`0 -0.66, 0.6 -0.7, 0.97 -0.84, 0.88 -0.5, 0 -0.46`,
    rect(0.7, 0.08).at(0, -0.12),
    rect(0.08, 0.14).at(0, -0.34),
    both(k`0.44 -0.5, 0.62 -0.5, 0.74 0.84, 0.52 0.84`),
  ]),
  design('spirHamsa', 'Hamsa', 'hamsa, hand, eye, protection', () => [
    fused(
      half`0 64, 16 58, 28 40, 32 18 c, 30 -6, 0 -10`,
      both(k`27 34 c, 38 24, 38 4, 44 -12, 56 -16, 60 -8, 50 0, 54 18, 44 40, 24 52 c`),
      stroke(16, k`0 10, 0 -48`),
      both(stroke(14, k`21 10, 20.5 -38`)),
    ).holed(k`-22 24 c, -10 13, 0 11, 10 13, 22 24 c, 10 35, 0 37, -10 35`),
    disc(8, 18).at(0, 24),
  ]),
  figure('spirNinePointed', 'Nine-pointed star', { regular: true }, () =>
    plate(star(9, S, 0.66, { flat: 0.2 })),
  ),
  figure('spirTrishula', 'Trishula', { soft: true }, () => [
    rect(0.07, 0.86).at(0, 0.12),
    half`0 -1, 0.13 -0.7, 0.07 -0.44, 0 -0.44`,
    both(
      k`${arc(0.56, 90, 0, 8, 0, -0.2)}, 0.64 -0.5, 0.52 -0.86, 0.4 -0.5, ${arc(0.42, 0, 90, 8, 0, -0.2)}`,
    ),
    rect(0.22, 0.07).chamfered(0.03).at(0, 0.52),
  ]),
  figure('spirEyeProvidence', 'All-seeing eye', () => [
    band(0.12, triangle(1, 0.86)),
    lens(0.78, 0.42).holed(disc(0.15, 12)).at(0, 0.24),
    disc(0.07, 8).at(0, 0.24),
  ]),
]
