// A whale, a dolphin, sharks and fish. They look to the right.
import { corner, half, k, limb, type Piece, spot, taper } from '../../../drawing'
import { flukes, sea } from '../../../kits/animals/swimmers'
import { animalPen } from '../../../kits/pens'

const { slot, dot } = animalPen

/** A great head, and a tail that is raised. */
export const whale = (): Piece =>
  k`63 -40, 60 -24, 48 -12, 32 -7, ${limb(k`20 -11, 13 0, 2 10`, taper(13, 7))}, -6 -8, -24 -13, -40 -23, -50 -37,
    ${flukes(-53, -50, 248, 1.25)}, -43 -42, -32 -40, -16 -47, 4 -57, 26 -63, 46 -60, 58 -52`.holed(
    dot(33, -34, 1.8),
    slot(k`57 -33, 47 -27, 38 -22, 27 -22`, 3.4),
  )

/**
 * The water is a second piece beside the tail. The foot of the tail reaches 18 to each side, which
 * keeps it within the -24 and 24 given to sea.
 */
export const whaleTail = (): Piece[] => [
  half`0 -82 c, 9 -93, 24 -98, 44 -102, 66 -114 c, 68 -112 c, 65 -96, 53 -81, 36 -70, 19 -61, 10 -46, 9 -30, 12 -16,
    18 -6 c, 0 -6`,
  sea([-58, -24, 24, 58], -2.6, 6),
]

/**
 * The outline runs from the snout along the belly, round the tail and back over the fin. Flipper
 * and flukes are spliced in where it passes them, so their place in the list matters as much as
 * their coordinates.
 */
export const dolphin = (): Piece =>
  k`63 -28, 60 -24, 51 -27, 43 -31, 35 -35, ${limb(k`24 -41, 21 -28, 12 -17`, taper(10, 5))}, 8 -47, -8 -49, -22 -43,
    -34 -31, ${flukes(-42, -20, 122, 1.05)}, -44 -33, -36 -49, -22 -63, -7 -71 c, -13 -80, -24 -88 c, -6 -89, 12 -73 c,
    26 -70, 39 -61, 48 -49, 51 -39 c, 58 -34`.holed(dot(38, -46, 1.8))

/**
 * The gill slits share one pattern, 7 apart: for x 37 the slit goes from 38 -43 by 36 -37 to 37
 * -31, a slight bow.
 */
export const shark = (): Piece =>
  k`70 -40, 64 -34, 57 -31 c, 55 -27, 46 -23.5, 34 -21, ${limb(k`24 -24, 13 -11, -2 0`, taper(13, 5), { tip: 'point' })},
    0 -21, -16 -23.6, -21 -16 c, -28 -26.6 c, -45 -33, -50 -27, -60 -17 c, -60 -30, -56 -39, -62 -52, -74 -67 c,
    -58 -62, -44 -41, -30 -44, -16 -48 c, 0 -52 c, -1 -64, -7 -77 c, 10 -70, 22 -54 c, 40 -52, 58 -47`.holed(
    dot(52, -41.5, 1.8),
    [37, 30, 23].map((x) => slot(k`${x + 1} -43, ${x - 1} -37, ${x} -31`, 3)),
  )

export const sharkFin = (): Piece[] => [
  k`42 -7 c, -28 -7 c, -19 -24, -16 -44, -19 -62, -26 -80 c, -24 -83 c, -2 -77, 16 -60, 30 -36`,
  sea([-62, -34, 48, 66], -3, 6),
]

/**
 * The stripes bow towards the head: the middle node of each stands 3 or 5 units to the right of
 * its ends.
 */
export const tropicalFish = (): Piece =>
  k`55 -48 c, 55 -43 c, 44 -33, 30 -24, 12 -18, 0 -9, -14 -1, -32 5 c, -26 -12, -26 -26, -36 -41, -48 -34, -62 -27 c,
    -56 -48, -62 -70 c, -48 -62, -36 -55, -27 -70, -29 -88, -46 -113 c, -20 -104, 2 -92, 14 -79, 32 -69,
    45 -58`.holed(
    dot(35, -53, 1.8),
    slot(k`22 -67, 25 -48, 22 -28`, 2.8),
    slot(k`0 -82, 5 -48, 0 -17`, 2.8),
    slot(k`-18 -82, -13 -48, -18 -13`, 2.8),
  )

/** Its spines stand on an arc and lean along it. */
function spines(from: number, to: number, count: number): Piece {
  // One spine's share of the arc: from 26 to 158 with 6 spines it is 22 degrees.
  const step = (to - from) / count
  const at = (radius: number, degrees: number) => spot(radius, degrees, 0, -50)
  // A base is 18 degrees wide, 9 to each side of the middle, and the first node marks the start of
  // the share. A step of 18 degrees or less would put the base corner on or before that node and
  // fold the outline. The tip is centred 1.9 degrees past the middle, which gives the lean.
  return k`${Array.from({ length: count }, (_, i) => {
    const middle = from + (i + 0.5) * step
    return [
      at(38, from + i * step),
      corner(at(38, middle - 9)),
      corner(at(53, middle + 0.6)),
      corner(at(53, middle + 3.2)),
      corner(at(38, middle + 9)),
    ]
  }).flat()}`
}

/**
 * Angles grow clockwise here, so 26 to 158 passes under the belly and 202 to 330 over the back.
 * That is the order in which the outline goes round from the mouth by the tail.
 */
export const pufferfish = (): Piece =>
  k`33 -66, 42 -64, 50 -61, 51 -56, 45 -52.6 c, 51 -49, 50 -44, 42 -41, 35 -37, ${spines(26, 158, 6)}, -36 -42 c,
    -44 -42, -56 -34 c, -60 -50, -56 -66 c, -44 -58, -36 -58 c, ${spines(202, 330, 6)}`.holed(dot(24, -64, 3))

/** Its bill is as long as half its body. */
export const swordfish = (): Piece =>
  k`64 -27.4 c, 64 -25 c, 26 -21 c, 18 -15, 8 -12, ${limb(k`2 -15, -4 -6, -12 0`, taper(6, 3), { tip: 'point' })}, -12 -12.4,
    -20 -15 c, -29 -5 c, -32 -19 c, -46 -24, -52 -15, -62 -2 c, -60 -16, -57 -28, -60 -40, -62 -54 c, -52 -41, -46 -32,
    -30 -36, -12 -40, -1 -41 c, -3 -52, -12 -66 c, 4 -62, 13 -41 c, 22 -37, 30 -31.6`.holed(dot(19, -29, 1.7))
