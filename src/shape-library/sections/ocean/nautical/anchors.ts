// Anchors, with their ring on top.
import { behind, box, corner, disc, half, k, type Node, type Piece, rope, spot } from '../../../drawing'
import { animalPen } from '../../../kits/pens'

const { dot } = animalPen

/** The right half of the ring by which anchors and lanterns hang. */
export const RING: readonly Node[] = [-90, -60, -30, 0, 30].map((degrees) => spot(10, degrees, 0, -111))
export const ringHole = (): Piece => dot(0, -111, 5.4)

interface Stock {
  readonly y?: number
  readonly reach?: number
  /** Its ends are balls. */
  readonly balls?: boolean
}

/** The right half from the ring down to below the stock. */
function head({ y = -91.5, reach = 33, balls = true }: Stock = {}): Piece {
  const end = balls
    ? k`0 -2.7 c, 2.5 -4.1, 5 -4.6, 8.3 -3.3, 9.6 0, 8.3 3.3, 5 4.6, 2.5 4.1, 0 2.7 c`
    : k`3 -2.9 c, 6.5 -2.4, 8.5 0, 6.5 2.4, 3 2.9 c`
  return k`${RING}, 3.8 -101.8 c, 3.8 ${y - 3.5} c, ${end.at(reach, y)}, 3.8 ${y + 3.5} c`
}

/** A place on an arm, by its distance from the middle of the arms' curve and its angle from straight down. */
const onArm = (radius: number, degrees: number): Node => spot(radius, 90 - degrees, 0, -58)

/** The right half of the arms with their flukes. */
const ARMS: readonly Node[] = [
  corner({ x: 5, y: -12.3 }),
  ...[18, 31, 41].map((degrees) => onArm(46, degrees)),
  ...[onArm(46, 47), onArm(39, 47), onArm(51.5, 67), onArm(61, 47), onArm(54, 47)].map(corner),
  ...[36, 22, 9].map((degrees) => onArm(54, degrees)),
  { x: 0, y: -4 },
]

const anchor = (stock?: Stock): Piece => half`${head(stock)}, ${ARMS}`.holed(ringHole())

export const admiralty = (): Piece => anchor()

export const grapnel = (): Piece =>
  half`${RING}, 4.2 -101.6 c, 5.2 -31 c, 6.6 -27.6, 9.4 -26.4, 13 -28.6, 17.4 -36, 21 -47.5 c, 24.4 -38, 24.6 -30,
    22.8 -24.2 c, 30 -27, 36.4 -35, 42 -50 c, 46 -43, 46.6 -34, 42.4 -23, 32 -12, 16 -4, 0 -1.4`.holed(
    ringHole(),
  )

/** Its shank is broken by a heart. */
export const withHeart = (): Piece[] => [
  half`${head({ y: -93, balls: false })}, 4.15 -65 c, 0 -65 c`.holed(ringHole()),
  half`0 -55.5 c, 3.6 -60.6, 8.4 -63.4, 14 -63.2, 19.6 -60, 22.5 -53.6, 21.4 -46.6, 16.6 -38.6, 8.4 -30, 0 -22.5 c`,
  half`0 -18.5 c, 4.85 -18.5 c, ${ARMS}`,
]

/** A rope winds about the shank, from the ring down. */
export function fouled(): Piece[] {
  const way = k`3 -110, 12 -108, 19 -101, 21 -91, 17 -80, 6 -73.5, -8 -69, -17 -62, -17 -53, -8 -46.5, 6 -42.5,
    15 -37.5, 16 -29.5, 7 -24, -7 -23, -20 -26.5`
  const line = rope([way], {
    width: 4.4,
    gap: 3,
    fronts: [disc(10, 28).at(0, -111), box(4, -96.8, 44, -86.2), box(-6, -56, 6, -30)],
  })
  return [...behind(anchor(), line), ...line]
}

export function crossed(): Piece[] {
  const upright = anchor({ y: -93, balls: false })
  const front = upright.turned(34, 0, -62)
  return [front, ...behind(upright.turned(-34, 0, -62), [front], { least: 100 })]
}

/** A ring of so many strands; they bulge outwards, or inwards below 0. */
const strands = (radius: number, bulge: number, phase = 0): Piece =>
  k`${Array.from({ length: 24 }, (_, i) => {
    const at = (share: number, out: number) => spot(radius + out * bulge, phase + 15 * (i + share))
    return [corner(at(0, 0)), at(0.25, 0.72), at(0.5, 1), at(0.75, 0.72)]
  }).flat()}`

export function inRope(): Piece[] {
  const front = anchor({ reach: 80 })
    .whole()
    .at(0, 62.5)
    .at(0, -62.5, 0, 0.7)
    .holed(dot(0, -96.45, 4.05))
  const ring = strands(58, 1.9)
    .holed(strands(50, -1.6, 7.5))
    .at(0, -62.5)
  return [front, ...behind(ring, [front])]
}
