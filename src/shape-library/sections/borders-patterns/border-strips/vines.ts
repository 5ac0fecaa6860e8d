// Strips of stems with leaves, flowers and fruit.
import {
  blade,
  corner,
  dot,
  fused,
  grownTogether,
  k,
  onTwig,
  type Piece,
  row,
  single,
  spot,
  stroke,
  type TwigLeaf,
  twig,
} from '../../../drawing'
import { ivyLeaf, leafProfiles } from '../../../kits/foliage'
import { flourishPen } from '../../../kits/pens'
import { cutOff } from './ends'

const { ovate, lance } = leafProfiles
const { slot } = flourishPen

/** What grows at a bend, by its distance from the bend. Side 1 is the outer side of the bend. */
interface Growth extends Omit<TwigLeaf, 'at'> {
  /**
   * Counted in units along the strip, where bends are 20 apart: 10 is half way to the next bend.
   */
  readonly after?: number
}

/** A stem 120 units long with six bends, the first one so far from its beginning. */
const stem = (first: number, swing: number): Piece =>
  k`${Array.from({ length: 57 }, (_, i) => ({
    x: first - 20 + 2.5 * i,
    y: -swing * Math.cos((Math.PI * i) / 8),
  }))}`

/**
 * Keep `first` between 0 and 20: the stem runs from `first - 20` to `first + 120` and has to cover
 * the whole cut from 0 to 120.
 */
function trail(first: number, swing: number, ...growths: readonly Growth[]): Piece {
  const way = stem(first, swing)
  // Bend n lies at n / 7 of the way, since the stem has seven equal parts. Odd bends swing down
  // and even ones up, so the side is switched at odd bends to keep side 1 on the outside. The
  // `bend` inside a growth is the leaf's own and passes through in `leaf`.
  const leaves = [1, 2, 3, 4, 5, 6].flatMap((bend) =>
    growths.map(({ after = 0, side, ...leaf }) =>
      onTwig(way, { ...leaf, at: (bend + after / 20) / 7, side: bend % 2 ? (side === 1 ? -1 : 1) : side }),
    ),
  )
  // Only the stem is cut to length; the leaves are added afterwards, so one near an end stays
  // whole even where it reaches past the strip.
  return grownTogether(single(cutOff(0, 120, stroke(3.4, way, 'butt'))), leaves)
}

export const leafyVine = () => {
  const large = blade(19, 7.4, ovate, { stalk: 4, foot: 1.6, rib: [0.12, 0.74], slot })
  const small = blade(12, 5, ovate, { stalk: 3.5, foot: 1.5, rib: false })
  return trail(
    3,
    7,
    { side: 1, leaf: large, lean: 48, bend: 10 },
    { side: -1, after: 9, leaf: small, lean: 60, bend: 6 },
  )
}

const rose = (radius: number): Piece => {
  // The flower's lower edge stays 4 above the origin, so that much stalk shows: a radius of 9.7
  // puts the middle at -13.7.
  const middle = -4 - radius
  // Five petals, 72 degrees apart: a notch at 0.86 of the radius, then two round points at 0.3 and
  // 0.7 of the step.
  const petals = [104, 176, 248, 320, 392].flatMap((degrees) => [
    corner(spot(0.86 * radius, degrees, 0, middle)),
    spot(radius, degrees + 21.6, 0, middle),
    spot(radius, degrees + 50.4, 0, middle),
  ])
  // A spiral of 260 degrees that widens from 0.22 to about 0.51 of the radius.
  const heart = Array.from({ length: 11 }, (_, i) =>
    spot(radius * (0.22 + (0.4 * 26 * i) / 360), 26 * i + 200, 0, middle),
  )
  return fused(k`${petals}`, stroke(3.4, k`0 0, 0 ${middle}`, 'butt')).holed(slot(heart, 2.6))
}

export const roseVine = () => {
  const leaf = blade(13, 5.8, ovate, { stalk: 3.5, foot: 1.5, rib: false })
  return trail(
    7.6,
    6,
    { side: 1, leaf: rose(9.7), lean: 80 },
    { side: -1, after: 10, leaf, lean: 112, bend: -8 },
  )
}

export const ivyTrail = () => trail(4.4, 6, { side: 1, leaf: ivyLeaf(18, 5.5, 1.5), lean: 62, bend: 6 })

/**
 * The fork starts at -5 and the stalk ends at -6, so they overlap before they are fused.
 */
const cherries = (): Piece =>
  fused(
    [-1, 1].flatMap((side) => [stroke(3.3, k`0 -5, ${5.4 * side} -17`), dot(5.4 * side, -17, 4.4)]),
    stroke(3.2, k`0 0, 0 -6`, 'butt', 'round'),
  )

export const cherryVine = () => {
  const leaf = blade(13, 5.2, ovate, { stalk: 5.2, foot: 1.5, rib: false })
  return trail(10, 6, { side: 1, leaf: cherries(), lean: 90 }, { side: -1, after: 4, leaf, lean: 90 })
}

export const scrollTendrils = () => {
  const tendril = Array.from({ length: 18 }, (_, i) => spot(8.2 - (5.6 * i) / 18, 180 + 20 * i, 3, -16))
  const scroll = stroke(3.6, k`0 -6, -1.5 -10, ${tendril}`, 'butt', 'round')
  // Without growths the trail is a bare stem. Its upper bends are at 27, 67 and 107 and its lower
  // ones at 7, 47 and 87, where the scrolls start at a height of 6, equal to the swing.
  return fused(trail(7, 6), row(3, 40, scroll.at(27, 0)), row(3, 40, scroll.flipped().at(7, 0)))
}

export const laurelBand = () => {
  const leaf = blade(19, 6, lance, { stalk: 4, foot: 1.6, sharpStalk: true, rib: false })
  const leaves = Array.from({ length: 14 }, (_, i): TwigLeaf => {
    // Leaves come in pairs, 16.5 apart; seven such steps make up the length of 115.5.
    return { at: (2 + 16.5 * Math.floor(i / 2)) / 115.5, side: i % 2 ? -1 : 1, leaf, lean: 54, bend: 6 }
  })
  return twig(k`0 0, 115.5 0`, 3.4, leaves, { top: 'butt' })
}

export const tulipBand = () => {
  const cup = k`-1.7 0 c, -1.7 -12 c, -7.4 -17, -9 -23, -8.4 -29 c, -4.2 -25.8 c, 0 -31.5 c, 4.2 -25.8 c,
    8.4 -29 c, 9 -23, 7.4 -17, 1.7 -12 c, 1.7 0 c`
  const leaf = blade(18, 4, lance, { foot: 1.5, rib: false })
  // The two leaves mirror each other about the flower: 122 and 58 add up to 180, and the bends are
  // opposite.
  const group = (middle: number): TwigLeaf[] => [
    { at: (middle - 8.4) / 114, side: 1, leaf, lean: 122, bend: 8 },
    { at: middle / 114, side: 1, leaf: cup, lean: 90 },
    { at: (middle + 8.4) / 114, side: 1, leaf, lean: 58, bend: -8 },
  ]
  return twig(k`0 0, 114 0`, 4, [19, 57, 95].flatMap(group), { top: 'butt' })
}
