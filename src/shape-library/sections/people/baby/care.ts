// Feeding, washing and changing.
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
  oval,
  type Piece,
  placed,
  rect,
  slot,
  star,
  strip,
  stroke,
  taper,
  trapezoid,
} from '../../../drawing'

/** It looks to the right. */
const rubberDuck = (): Piece =>
  fused(
    k`-54 -12 c, -40 -4, -20 -6, -4 -10, -6 -26, 2 -46, 20 -52, 36 -44, 42 -28, 38 -14, 30 -4, 38 10, 34 28,
      14 38, -24 38, -46 26, -54 6`,
    k`38 -36 c, 50 -34, 58 -28, 52 -22, 38 -22 c`,
  ).holed(dot(24, -34, 3.6), slot(k`-26 12, -12 22, 6 20, 14 8`, 4.4))

/**
 * Two sizes of coordinate are in use and must not be mixed within one entry: the design drawings
 * run to tens of units, while the figure drawings stay within about 1 of the origin, which is why
 * a heart is scaled to 0.17 in the bowl but set at size 15 on the powder tin. Parts that should
 * read as separate keep a gap: the tin's body starts at -14, its collar spans -31 to -18 and the
 * dome ends at -35, so 4 units stay open at both joints. The towel's hood opening has radius 21
 * around a face of radius 17 for the same reason.
 */
export const CARE = [
  figure('babyDummy', 'Dummy', { soft: true }, dummy),
  design('babySippyCup', 'Sippy cup', 'sippy cup, beaker, drink, baby', () => [
    k`-34 -20 c, -32 -32, -16 -37, 2 -37 c, 7 -54 c, 11 -59, 25 -59, 27 -53 c, 27 -35 c, 32 -31, 34 -26, 34 -20 c`,
    fused(
      half`0 -14 c, 32 -14 c, 30 20, 25 48 c, 18 56, 0 57`,
      both(stroke(7.4, k`28 -4, 46 -8, 55 4, 51 22, 38 32, 27 28`)),
    ).holed(star(5, 15, 7).at(0, 20)),
  ]),
  design('babySpoon', 'Baby spoon', () =>
    half`0 -62, 9.5 -59, 16.5 -50, 19 -38, 16.5 -26, 9.5 -16.6, 5.4 -8, 5 4, 6.6 24, 9.6 42, 10.4 51, 7 59, 0 62`
      .holed(slot(k`-11 -37, -10.6 -46, -4 -53`), dot(0, 48, 4.6))
      .turned(28),
  ),
  figure('babyBowl', 'Baby bowl', { soft: true }, () => [
    rect(0.9, 0.1).chamfered(0.05).at(0, -0.22),
    k`${arc(0.8, 180, 0, 14, 0, -0.18, 0.8)}`.holed(heart(16).scaled(0.17).at(0, 0.2)),
    trapezoid(0.34, 0.44, 0.1).at(0, 0.66),
    strip(0.13, k`0.3 -0.26, 0.66 -0.84`),
  ]),
  figure('babyNappy', 'Nappy', { soft: true }, () =>
    half`0 -0.5, 0.84 -0.58, 0.95 -0.3, 0.92 -0.02, 0.64 0.08, 0.46 0.3, 0.38 0.6, 0 0.66`.holed(
      both(k`0.46 -0.4, 0.76 -0.44, 0.8 -0.2, 0.48 -0.18`),
      heart(16).scaled(0.16).at(0, 0.1),
    ),
  ),
  design('babyPowder', 'Powder tin', 'talcum powder, powder, baby', () => [
    k`-26 -14 c, 26 -14 c, 30 62 c, -30 62 c`.holed(heart().at(0, 24, 0, 15)),
    box(-27, -31, 27, -18, 3),
    k`-22 -35 c, -16 -48, 16 -48, 22 -35 c`,
    placed(disc(3.6, 12), k`-16 -58, 0 -62, 16 -58, -8 -70, 8 -70`),
  ]),
  design('babyBrush', 'Baby brush', 'hairbrush, brush, baby', () =>
    fused(oval(27, 34, 40).at(0, -30), stroke(taper(17, 12), k`0 0, 0 62`))
      .holed(
        placed(
          dot(0, 0, 3),
          k`-12 -46, 0 -50, 12 -46, -16 -33, -5.4 -35, 5.4 -35, 16 -33, -12 -19, 0 -20, 12 -19`,
        ),
        slot(k`0 24, 0 50`, 3.6),
      )
      .turned(36),
  ),
  design('babyTeether', 'Teether ring', 'teether, teething ring, baby', () => [
    hoop(30, 17).at(0, 26),
    fused(oval(25, 20, 24).at(0, -24), stroke(13, k`-12 -36, -17 -62`), stroke(13, k`12 -36, 17 -62`)).holed(
      dot(-9, -28, 3),
      dot(9, -28, 3),
      slot(k`-6 -17, 0 -14, 6 -17`, 3),
    ),
  ]),
  figure('babyBathTub', 'Baby bath', { soft: true }, () => [
    k`-0.9 -0.06, 0.9 -0.06, 0.76 0.46, 0.56 0.66, -0.56 0.66, -0.76 0.46`,
    rect(0.97, 0.08).chamfered(0.04).at(0, -0.1),
    both(rect(0.12, 0.1).at(0.46, 0.74)),
    disc(0.19, 12).at(-0.5, -0.34),
    disc(0.24, 12).at(-0.12, -0.38),
    disc(0.16, 10).at(0.24, -0.3),
    disc(0.09, 8).at(0.3, -0.66),
    disc(0.07, 8).at(-0.4, -0.76),
  ]),
  design('babyDuckBath', 'Rubber duck', 'rubber duck, bath, toy', () => [
    rubberDuck(),
    stroke(5.4, k`-60 50, -40 45, -20 51, 0 45, 20 51, 40 45, 60 50`),
  ]),
  design('babyTowel', 'Hooded towel', 'hooded towel, baby towel, bath', () => [
    half`0 -60, 22 -54, 34 -34, 32 -16, 46 10, 52 56 c, 0 56 c`.holed(
      oval(21, 21, 24).at(0, -30),
      slot(k`-1 0, 0 48`, 4),
      slot(k`-40 46, -8 46`, 3.4),
      slot(k`8 46, 40 46`, 3.4),
    ),
    disc(17, 24)
      .at(0, -29)
      .holed(dot(-6, -31, 2.6), dot(6, -31, 2.6), slot(k`-6 -23, 0 -20, 6 -23`, 3)),
    both(disc(10, 16).at(25, -55)),
  ]),
  figure('babyFeedingSet', 'Cup & spoon', { soft: true }, () => [
    trapezoid(0.42, 0.34, 0.5).at(-0.4, 0.34).holed(heart(16).scaled(0.17).at(-0.4, 0.3)),
    rect(0.48, 0.08).chamfered(0.04).at(-0.4, -0.2),
    band(0.1, rect(0.22, 0.28).chamfered(0.14).at(0.1, 0.3)),
    oval(0.2, 0.28, 13).at(0.66, -0.5),
    trapezoid(0.06, 0.1, 0.56).at(0.66, 0.28),
  ]),
]

/** A dummy with its teat up and its ring down. */
export function dummy(): Piece[] {
  // Being a function declaration, this is hoisted, so CARE can name it further up while the module
  // loads; as a const arrow it would be read too early and throw. The parts run from -0.95 at the
  // teat's tip to 0.78 at the ring's foot and overlap, the ring reaching up to 0.02 where the
  // shield ends at 0.06. The dummy chain in toys.ts turns the result by 180 degrees at scale 0.62
  // and moves it to 0.48 0.3, which puts the ring's centre at 0.48 0.05, beside the last bead at
  // 0.28 -0.04. Moving the ring here would part it from that chain.
  return [
    k`-0.1 -0.28, -0.12 -0.5, -0.2 -0.66, -0.16 -0.86, 0 -0.95, 0.16 -0.86, 0.2 -0.66, 0.12 -0.5, 0.1 -0.28`,
    half`0 -0.34, 0.3 -0.4, 0.66 -0.3, 0.74 -0.1, 0.6 0.1, 0.3 0.14, 0 0.06`.holed(
      both(disc(0.06, 8).at(0.48, -0.12)),
    ),
    band(0.12, disc(0.38, 16).at(0, 0.4)),
  ]
}
