// What witches use.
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
  k,
  type Piece,
  rect,
  S,
  slot,
  star,
  strip,
  stroke,
  together,
  without,
} from '../../../drawing'

/** Its tip is bent. */
const witchHat = () => [
  k`-0.42 0.34, -0.2 -0.3, -0.06 -0.64, 0.3 -0.92, 0.5 -0.72, 0.28 -0.6, 0.3 -0.2, 0.42 0.34`,
  k`${-S} 0.62, -0.5 0.44, 0.5 0.44, ${S} 0.62, 0.5 0.78, -0.5 0.78`,
]

/** On its three feet, of curves. */
const cauldron = (): Piece[] => [
  box(-50, -36, 50, -23, 6),
  fused(
    k`-40 -18 c, 40 -18 c, 52 0, 50 22, 30 44, 0 50, -30 44, -50 22, -52 0`,
    both(k`24 40 c, 40 32 c, 42 60 c, 32 60 c`),
  ).holed(slot(k`-38 4, -36 18, -24 32`, 4.4)),
]

/** Its twigs point to the lower right. */
const broom = () => [
  strip(0.1, k`-0.86 -0.86, 0.16 0.16`),
  strip(0.13, k`0 0.34, 0.34 0`),
  ...without(
    k`0.1 0.46, 0.46 0.1, 0.95 0.5, 0.86 0.86, 0.5 0.95`,
    strip(0.06, k`0.46 0.46, 1 0.9`),
    strip(0.06, k`0.36 0.56, 0.8 1.1`),
    strip(0.06, k`0.56 0.36, 1.1 0.76`),
  ),
]

/** A round flask with its cork, of curves, about the origin. */
const potion = (): Piece[] => [
  box(-12, -62, 12, -50, 4),
  half`0 -46, 9 -46 c, 10 -28, 30 -12, 40 12, 32 38, 14 50, 0 51`.holed(
    k`-28 2, -20 -9, -8 -14, 8 -14, 20 -9, 28 2 c, 14 8, 4 0, -10 -2, -20 6, -28 2 c`,
    dot(-10, 24, 4),
    dot(8, 16, 5),
    dot(12, 34, 3.4),
  ),
]

/**
 * Where a hole is cut decides how it must be placed. After a move it is given in the picture's own
 * coordinates, which is why the hole in the large bubble repeats 8, -44; before a move it travels
 * with the piece, as in the three potions. The cauldron is shared by two entries: for the bubbling
 * one it shrinks to 0.9 and drops by 14, which brings its rim from -36 to -18.4, below the lowest
 * bubble edge at -24.
 */
export const WITCH = [
  figure('hwWitchHat', 'Witch hat', { soft: true }, () => witchHat()),
  figure('hwWitchHatBuckle', 'Witch hat (buckled)', () => [
    k`-0.34 0.04, -0.2 -0.3, -0.06 -0.64, 0.3 -0.92, 0.5 -0.72, 0.28 -0.6, 0.3 -0.2, 0.36 0.04`,
    both(k`0.24 0.12, 0.38 0.12, 0.43 0.38, 0.24 0.38`),
    band(0.06, rect(0.17, 0.14).at(0, 0.25)),
    k`${-S} 0.66, -0.5 0.46, 0.5 0.46, ${S} 0.66, 0.5 0.8, -0.5 0.8`,
  ]),
  design('hwCauldron', 'Cauldron', 'cauldron, witch, pot', () => cauldron()),
  design('hwCauldronBubble', 'Bubbling cauldron', 'cauldron, bubbles, witch, potion, brew', () => [
    together(cauldron(), 0, 14, 0, 0.9),
    disc(10, 18).at(-20, -34),
    disc(13, 20).at(8, -44).holed(disc(5, 12).at(8, -44)),
    disc(7, 14).at(30, -34),
    disc(6, 14).at(-14, -60),
  ]),
  figure('hwBroom', 'Broom', () => broom()),
  design('hwWitchBroom', 'Witch on a broom', () =>
    fused(
      stroke(8, k`-84 46, 44 24`),
      k`36 14 c, 58 3, 76 1, 92 -6 c, 89 14, 91 28, 97 44 c, 76 38, 60 40, 40 35 c`,
      k`-34 -20 c, -14 -20, 4 -8, 24 -10, 46 -20 c, 40 -2, 26 8, 14 30 c, -26 36 c, -34 14`,
      stroke(11, k`-22 -6, -44 10, -60 40`),
      stroke(12, k`-10 26, -36 40, -38 66`),
      k`-45 60 c, -32 60 c, -32 74 c, -60 74 c, -58 67, -50 66`,
      k`-16 -40, -14 -26, -22 -14, -34 -10, -49 -6 c, -47 -14, -47 -20, -62 -26 c, -50 -34, -46 -42`,
      stroke(9, k`-68 -47, -34 -45, 0 -34`),
      k`-54 -46 c, -42 -66, -28 -84, 4 -96 c, -4 -80, -8 -62, -9 -38 c`,
    ).holed(slot(k`58 20, 78 17`, 4.4)),
  ),
  design('hwPotion', 'Potion bottle', 'potion, bottle, witch, brew', () => potion()),
  design('hwPotionTrio', 'Three potions', 'potions, bottles, witch, brew, shelf', () => {
    // Unlike in potion, the stopper reaches down to -44, past the bottle's top at -46, so that
    // fusing makes one piece of the two. The pattern is cut out afterwards and can have any number
    // of parts. It is given in the bottle's own coordinates, before the bottle is moved or scaled.
    const bottle = (...pattern: readonly Piece[]) =>
      fused(box(-12, -62, 12, -44, 4), half`0 -46, 9 -46 c, 10 -28, 30 -12, 40 12, 32 38, 14 50, 0 51`).holed(
        pattern,
      )
    // The outer bottles are lowered by 13 to stand level with the middle one: their foot comes to
    // 51 * 0.74 + 13 = 50.74 against 51, and the shelf begins at 55. A change of scale therefore
    // needs a new offset. The heart is scaled by 15 as it is placed, while the star gets its radii
    // directly and is only moved.
    return [
      bottle(dot(-10, 20, 5), dot(10, 12, 6), dot(4, 32, 4)),
      bottle(heart().at(0, 14, 0, 15)).at(-62, 13, 0, 0.74),
      bottle(star(5, 17, 8).at(0, 14)).at(62, 13, 0, 0.74),
      box(-92, 55, 92, 63, 3),
    ]
  }),
  figure('hwSpellBook', 'Spell book', () => [
    rect(0.72, S).chamfered(0.1, 1, 2).at(0.08, 0).holed(star(5, 0.44).at(0.1, 0)),
    rect(0.1, S).at(-0.84, 0),
  ]),
  figure('hwCrystalBall', 'Crystal ball', { soft: true }, () => [
    disc(0.66, 20)
      .at(0, -0.26)
      .holed(star(4, 0.2, 0.07).at(0.2, -0.36), strip(0.08, arc(0.46, 150, 220, 5, 0, -0.26))),
    k`-0.42 0.44, 0.42 0.44, 0.62 0.86, -0.62 0.86`,
  ]),
]
