// Furniture and what stands about in a nursery.
import {
  arc,
  band,
  both,
  box,
  design,
  disc,
  dot,
  figure,
  fused,
  half,
  heart,
  hoop,
  k,
  layered,
  type Piece,
  placed,
  rect,
  sector,
  slot,
  star,
  strip,
  stroke,
  trapezoid,
} from '../../../drawing'
import { tyre } from '../../../kits/playthings'
import { bluntStar, moon } from '../../../kits/signs'

/** With its hood open to the right, about the origin. */
export const pram = (): Piece[] => [
  k`${arc(0.62, 180, 292, 10, -0.06, -0.04)}, -0.06 -0.04`,
  k`-0.68 0.04, 0.62 0.04, 0.54 0.3, 0.3 0.46, -0.36 0.46, -0.6 0.3`,
  strip(0.09, k`0.5 0.08, 0.72 -0.2, 0.95 -0.26`),
  tyre(-0.38, 0.7, 0.22),
  tyre(0.3, 0.7, 0.22),
]

/**
 * The rattle stands upright from -65 at the top of the ball to 65 at the foot of the ring, so it
 * is centred on the origin and callers can turn it without shifting it: by 30 degrees for the toy
 * itself and by 24 on the plate in marks.ts. The handle starts at -6, inside the ball that ends at
 * -3, and stops at 40, within the band of the ring, so all four parts fuse into one piece.
 */
export const rattle = (): Piece =>
  fused(
    disc(31, 44).at(0, -34),
    stroke(9, k`0 -6, 0 40`),
    hoop(15, 7.6, 32).at(0, 50),
    box(-11, 2, 11, 9, 3),
  ).holed(
    slot(k`-24 -40, 0 -34, 24 -40`, 4),
    star(5, 9, 4.2).at(0, -50),
    placed(dot(0, 0, 3.6), k`-13 -22, 0 -18, 13 -22`),
  )

/**
 * Repeated parts are computed from short lists. The mobile's strings alternate by index: even ones
 * have half height 0.2 about -0.3, odd ones 0.3 about -0.2, so they all begin at the bar's height
 * of -0.5 and end at -0.1 or 0.1. Each toy must hang to match its own string. The night light's
 * rays are one stroke between 57 and 69 from the centre 0 -14, turned in steps of 27 degrees from
 * the left side almost to the top. In the cot, the rails reach 0.84, 0.04 into the posts that
 * begin at 0.8.
 */
export const NURSERY = [
  figure('babyCot', 'Cot', () => [
    both(k`0.8 -0.72, 0.95 -0.72, 0.95 0.86, 0.8 0.86`),
    [-0.5, -0.25, 0, 0.25, 0.5].map((x) => rect(0.04, 0.42).at(x, -0.02)),
    [-0.46, 0.42].map((y) => rect(0.84, 0.07).at(0, y)),
  ]),
  figure('babyCradle', 'Cradle', { soft: true }, () => [
    half`0 -0.16, 0.9 -0.34, 0.7 0.42, 0 0.42`.holed(heart(16).scaled(0.17).at(0, 0.12)),
    both(strip(0.1, k`0.56 0.38, 0.5 0.72`)),
    sector(1.3, 1.18, 52, 128, 12).at(0, -0.44),
  ]),
  figure('babyPram', 'Pram', pram),
  design('babyPushchair', 'Pushchair', 'pushchair, buggy, stroller', () => {
    // The hub is cut while the wheel is still at the origin, so hole and rim stay concentric
    // wherever the wheel is put.
    const wheel = disc(12, 28).holed(disc(4.6, 18))
    // The two wheels form one nested entry and so share a layer, ahead of the frame and the hood.
    // The frame's bars end at y = 48, close to the wheels' centres at 50, and therefore run under
    // the wheels; layered parts them there with a gap of 3.
    return layered(
      [
        [wheel.at(-30, 50), wheel.at(38, 50)],
        fused(
          k`-6 -16 c, 2 6, 6 8, 28 8, 36 8, 42 14, 45 26 c, 34 28 c, 30 20, 24 19, 4 19, -8 18, -14 6, -18 -10 c`,
          stroke(5.4, k`-62 -44, -52 -44, -46 -40, 38 48`),
          stroke(5.4, k`20 14, -30 48`),
        ),
        k`-8 -22 c, -30 -16 c, -30 -40, -14 -58, 10 -62, 30 -56, 42 -42, 46 -30 c, 26 -30, 8 -28`.holed(
          slot(k`-12 -28, -4 -42, 8 -52`, 3.2),
          slot(k`4 -32, 14 -42, 24 -48`, 3.2),
        ),
      ],
      { gap: 3 },
    )
  }),
  figure('babyHighChair', 'High chair', () => [
    k`-0.6 -0.95, -0.34 -0.95, -0.22 -0.06, -0.5 -0.06`,
    rect(0.4, 0.08).at(-0.12, 0),
    rect(0.34, 0.06).at(0.26, -0.3),
    strip(0.08, k`0.06 -0.3, 0.06 0`),
    strip(0.09, k`-0.38 0.02, -0.62 0.95`),
    strip(0.09, k`0.14 0.02, 0.4 0.95`),
    rect(0.42, 0.045).at(-0.1, 0.56),
  ]),
  figure('babyMobile', 'Cot mobile', () => [
    band(0.07, disc(0.13, 10).at(0, -0.88)),
    rect(0.035, 0.14).at(0, -0.66),
    rect(0.8, 0.05).at(0, -0.5),
    [-0.72, -0.24, 0.24, 0.72].map((x, i) => rect(0.03, i % 2 ? 0.3 : 0.2).at(x, i % 2 ? -0.2 : -0.3)),
    bluntStar(0.24).at(-0.72, 0.08),
    moon(0.22).at(-0.18, 0.26),
    heart(18).scaled(0.2).at(0.24, 0.04),
    bluntStar(0.24).at(0.72, 0.28),
  ]),
  design('babyNightLight', 'Night light', 'night light, lamp, moon, star, bedtime', () => [
    fused(
      k`14 -58 c, -14 -62, -42 -40, -44 -10, -36 14, -14 30, 14 32, 34 22, 42 10 c, 20 14, 0 4, -10 -14, -8 -40`,
      half`0 26 c, 5 26 c, 6 44 c, 24 48, 28 58 c, 0 58 c`,
    ).holed(dot(-26, -18, 3.4), slot(k`-22 2, -15 7, -8 4`, 3.2)),
    star(5, 14, 6.6).at(20, -20),
    [178, 205, 232, 259].map((degrees) => stroke(4.8, k`57 0, 69 0`).at(0, -14, degrees)),
  ]),
  figure('babyBlanket', 'Blanket', () => [
    rect(0.8, 0.72)
      .notched([1, 3], { shape: 'square', width: 0.4, depth: -0.13, count: 9 })
      .holed(both(rect(0.05, 0.56).at(0.58, 0)), heart(24).scaled(0.3).at(0, 0.03)),
  ]),
  design('babyRattle', 'Rattle', 'rattle, baby rattle, toy', () => rattle().turned(30)),
  figure('babyBlock', 'Baby block', { regular: true }, () =>
    rect(0.8).chamfered(0.14).holed(heart(24).scaled(0.42).at(0, 0.03)),
  ),
  design('babyChangeBag', 'Changing bag', 'changing bag, nappy bag, baby', () => [
    stroke(7, k`-30 -24, -24 -50, 24 -50, 30 -24`),
    box(-50, -26, 50, -10, 5),
    k`-48 -5 c, 48 -5 c, 54 52, 48 58, -48 58, -54 52`.holed(k`-26 8 c, 26 8 c, 26 40 c, -26 40 c`),
    heart().at(0, 25, 0, 11),
  ]),
  figure('babyLamp', 'Nursery lamp', () => [
    trapezoid(0.36, 0.66, 0.38).at(0, -0.54).holed(bluntStar(0.2).at(0, -0.5)),
    rect(0.06, 0.2).at(0, 0),
    disc(0.24, 12).at(0, 0.32),
    disc(0.17, 12).at(0, 0.02),
    trapezoid(0.26, 0.44, 0.12).at(0, 0.66),
  ]),
]
