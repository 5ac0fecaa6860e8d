// Shields with straight edges, parted into fields or crossed by a broad band. What they bear is cut out of their fields.
import {
  band,
  blunted,
  inset,
  joined,
  k,
  ngon,
  type Piece,
  placed,
  rhomb,
  star,
  strip,
  within,
  without,
} from '../../../drawing'

const SHIELD = k`-33.9 -50, 33.9 -50, 33 -14, 26 10, 14 30, 0 44, -14 30, -26 10, -33 -14`.cornered()

/** Between two fields, and between a band and its field. */
const PARTING = 2.8

/**
 * The lines run out past the shield, here from -60 to 60 where it spans -50 to 44. A line that
 * ended inside would leave its fields joined.
 */
const UPRIGHT = k`0 -60, 0 60`
const LEVEL = k`-40 -10, 40 -10`
/**
 * Both pass through 0, -10, where the upright and the level line also cross, so that all the cuts
 * meet in one point.
 */
const DIAGONALS = [k`-50 -60, 50 40`, k`50 -60, -50 40`]

const cut = (charge: Piece): Piece => k`${blunted(charge.nodes)}`.straight()

/**
 * Lines and charges are cut in one step, and the shield comes back as the separate fields that are
 * left.
 */
const parted = (lines: readonly Piece[], charges: readonly Piece[] = []): Piece[] =>
  without(SHIELD, ...lines.map((line) => strip(PARTING, line)), ...charges.map(cut))

/**
 * The band is made narrower and its cut wider by the same amount. For width 14 the band is 11.2
 * and the cut 16.8, which leaves 2.8 on each side. Bands that cross are joined first, then trimmed
 * to the shield.
 */
const crossed = (lines: readonly Piece[], width: number, charges: readonly Piece[] = []): Piece[] => [
  ...joined(...lines.map((line) => strip(width - PARTING, line))).flatMap((ordinary) =>
    within(ordinary, SHIELD),
  ),
  ...without(SHIELD, ...lines.map((line) => strip(width + PARTING, line)), ...charges.map(cut)),
]

const stars = (outer: number, inner: number, at: Piece) => placed(star(5, outer, inner), at)

export const perPale = () => parted([UPRIGHT], stars(8, 3.4, k`-16 -16, 16 -16`))

export const perFess = () => parted([LEVEL], placed(ngon(8, 5.4, 22.5), k`-16 -31, 16 -31, -11 7, 11 7`))

export const perBend = () => parted([k`-44 -54, 44 34`], placed(rhomb(6.5, 10), k`14 -30, -12 2`))

export const quarterly = () =>
  parted([UPRIGHT, LEVEL], [...stars(8, 3.4, k`-17 -30`), ...stars(7, 3, k`11 7`)])

const CHEVRON = k`-44 22, 0 -14, 44 22`

export const chevronStars = () =>
  crossed([CHEVRON], 14, [...stars(8, 3.4, k`-17 -34, 17 -34`), ...stars(7, 3, k`0 21`)])

export const saltire = () => crossed(DIAGONALS, 13)

export const pall = () => crossed([k`-50 -60, 0 -10, 50 -60`, k`0 -10, 0 60`], 12)

export const crossRoundels = () =>
  crossed([UPRIGHT, LEVEL], 13, placed(ngon(8, 5, 22.5), k`-20 -33, 20 -33, -16 7, 16 7`))

export const chiefStars = () => parted([k`-40 -27, 40 -27`], stars(7, 3, k`-20 -39, 0 -39, 20 -39`))

/**
 * The inner field starts at 10.2, which is the border's 7.4 plus the usual parting of 2.8. Change
 * them together.
 */
export const bordure = () => [
  band(7.4, SHIELD).straight(),
  inset(SHIELD, 10.2).holed(cut(k`0 -26, 11 -8, 0 10, -11 -8`)).straight(),
]

export const gyronny = () => parted([UPRIGHT, LEVEL, ...DIAGONALS])

export const perChevron = () =>
  parted([CHEVRON], [...stars(8, 3.4, k`-17 -32, 17 -32`), k`0 12, 8 24, 0 36, -8 24`])

/**
 * Five cuts, 11.3 apart, make six stripes; three times 11.3 is 33.9, half the shield's width at
 * the top.
 */
export const paly = () => parted([-22.6, -11.3, 0, 11.3, 22.6].map((x) => k`${x} -60, ${x} 60`))
