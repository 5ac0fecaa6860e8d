// Helmets, wheels, flags and what else stands in the pits.
import {
  arc,
  around,
  behind,
  both,
  box,
  dot,
  fused,
  half,
  k,
  type Piece,
  slot,
  spot,
  stroke,
  windows,
} from '../../../drawing'
import { knobbyDisc } from '../../../kits/vehicles'

export const crashHelmet = () =>
  k`-30 -47 c, -22 -54, -8 -58, 7 -57, 21 -51, 30 -41, 33.6 -31, 32 -24 c, 34 -16, 32 -7 c, 20 -2 c, 6 -1,
    -10 -2, -21 -6, -28 -15, -30 -27, -29 -38 c, -35 -42 c`.holed(
    k`0 -40 c, 20 -42, 26 -36, 27 -27 c, 8 -26, -1 -31`,
    slot(k`-20 -12, -6 -44`),
    slot(k`22 -14, 28 -11`, 2.4),
  )

export const bikeHelmet = () =>
  fused(
    k`-33 -12 c, -33 -24, -26 -36, -10 -44, 8 -45, 24 -38, 33 -27, 36 -17 c, 24 -13, 4 -10, -16 -8`,
    stroke(3.6, k`18 -13, 6 4, -2 4.6, -16 -11`, 'butt'),
  ).holed(
    [k`-22 -22, -14 -32`, k`-8 -25, -2 -36`, k`6 -25, 10 -36`, k`18 -23, 21 -32`].map((way) =>
      stroke(4, way),
    ),
  )

/**
 * Position, size and wave are in drawing units, with x and y the top corner at the pole; columns
 * and rows count dark and light squares together.
 */
interface Cloth {
  readonly x: number
  readonly y: number
  readonly width: number
  readonly height: number
  readonly columns: number
  readonly rows: number
  readonly wave: number
}

/** The dark squares of a cloth that waves to the right from its pole. */
function chequered({ x, y, width, height, columns, rows, wave }: Cloth): Piece[] {
  // Maps shares of the cloth, 0 to 1 each way, to a point. At the pole the sine and the droop are
  // both 0, so that edge stays straight. With height 60 and wave 6 the free edge shifts by 6 *
  // sin(1.8π) + 6, about 2.5 downwards.
  const on = (across: number, down: number) => ({
    x: x + across * width,
    y: y + down * height + wave * Math.sin(1.8 * Math.PI * across) + 0.1 * across * height,
  })
  const corner = (across: number, down: number) => ({ ...on(across, down), corner: true as const })
  // A margin of 1.2 units turned into shares of the cloth. Without it, dark squares that meet
  // diagonally would touch at their corners.
  const [gapAcross, gapDown] = [1.2 / width, 1.2 / height]
  // Counts down one column after another: with 4 rows, index 5 is column 1, row 1. An even sum
  // keeps every other square, so a 5 by 4 cloth yields 10 pieces.
  return Array.from({ length: columns * rows }, (_, i) => [Math.floor(i / rows), i % rows])
    .filter(([column, row]) => (column + row) % 2 === 0)
    .map(([column, row]) => {
      const [left, right] = [column / columns + gapAcross, (column + 1) / columns - gapAcross]
      const [top, bottom] = [row / rows + gapDown, (row + 1) / rows - gapDown]
      const middle = (left + right) / 2
      // The outline runs round the square in order. Only the four outer nodes are corners; the two
      // middle ones are left smooth so that top and bottom bend with the wave.
      return k`${[corner(left, top), on(middle, top), corner(right, top), corner(right, bottom), on(middle, bottom), corner(left, bottom)]}`
    })
}

export const chequeredFlag = () => [
  fused(stroke(4.4, k`-50 4, -50 -106`, 'butt'), dot(-50, -108, 5.8)),
  ...chequered({ x: -45.4, y: -104, width: 84, height: 60, columns: 5, rows: 4, wave: 6 }),
]

export const crossedFlags = () => {
  const staff = fused(stroke(4.4, k`16 0, -24 -104`, 'butt'), dot(-24.8, -106, 5.6))
  // The turn of 21 degrees matches the lean of the staff, which moves 40 sideways over a height of
  // 104. It pivots on the cloth's own pole corner, so that corner stays in place.
  const cloth = chequered({ x: 29, y: -102, width: 48, height: 34, columns: 4, rows: 3, wave: 4 }).map(
    (piece) => piece.turned(21, 29, -102),
  )
  // One staff has to pass behind the other, so the mirrored one is cut. The cloth belongs to the
  // mirrored staff, and both supplies its twin on the other side.
  return [...behind(staff.mirrored(), [staff]), staff, ...both(cloth)]
}

export const steeringWheel = () => {
  // An arc of 24 steps from one end to its mirror angle; 128 gives 128 to 412 degrees and leaves
  // 76 open. Marking nodes 0 and 24 as corners keeps the closing edge flat instead of rounding it
  // into the arc.
  const rim = (radius: number, from: number) => {
    const nodes = [...arc(radius, from, 540 - from, 24, 0, -50)]
    return k`${nodes.map((node, i) => (i === 0 || i === 24 ? { ...node, corner: true as const } : node))}`
  }
  const solids = [
    ...both(stroke(9, k`12 -50, 44 -50`, 'butt')),
    stroke(10, k`0 -40, 0 -14`, 'butt'),
    dot(0, -50, 14),
  ]
  // The inner rim needs its own angle to keep the flat side as thick as the rest: 48 * sin(128°)
  // is 37.8 and 40 * sin(131.8°) is 29.8, a difference of 8, just like the radii. Changing one
  // radius means working out the angle again.
  return rim(48, 128).holed(windows(rim(40, 131.8), solids), dot(0, -50, 5))
}

/** Between the five spokes of a rim, pointing right. */
const rimWindow = (
  [inner, spread]: readonly [number, number],
  [outer, wide]: readonly [number, number],
  top: number,
) =>
  k`${[spot(inner, -spread), spot(outer, -wide)]}`
    .cornered()
    .nodes.concat(spot(top, 0), ...k`${[spot(outer, wide), spot(inner, spread)]}`.cornered())

/**
 * The rim is built round the origin, where around repeats its window five times, and only then
 * moved to the tyre's centre. Its radius of 29.4 inside a hole of 32 leaves a ring of 2.6 open.
 */
export const knobbyTyre = () => [
  knobbyDisc(18, 50, 4)
    .at(0, -50)
    .holed(dot(0, -50, 32)),
  dot(0, 0, 29.4)
    .holed(around(5, k`${rimWindow([10, 22], [24, 26], 25)}`), dot(0, 0, 4))
    .at(0, -50)
    .detail(),
]

export const fuelCan = () =>
  fused(box(-30, -78, 30, 0, 4), box(-30, -94, 20, -74, 2), k`12 -80 c, 18 -94 c, 30 -89 c, 26 -76 c`).holed(
    box(-26, -90, -16, -82, 2),
    box(-12, -90, -2, -82, 2),
    box(2, -90, 8, -82, 2),
    both(slot(k`22 -68, 7 -44`), slot(k`22 -10, 7 -34`)),
  )

/**
 * The small wheel sits free in the cup's hole: radius 13.4 against 16, both centred on (0, -92).
 */
export const wheelCup = () => [
  fused(
    half`0 -112, 30 -112 c, 29 -92, 20 -72, 6 -62 c, 5 -40 c, 14 -22 c, 14 -18 c, 24 -18 c, 24 -10 c,
      26 -10 c, 26 0 c, 0 0`,
    both(stroke(4.8, k`26 -100, 42 -102, 45 -92, 36 -82, 22 -80`, 'butt')),
  ).holed(dot(0, -92, 16)),
  dot(0, 0, 13.4)
    .holed(around(5, k`${rimWindow([4.6, 20], [10, 28], 10.6)}`), dot(0, 0, 2.2))
    .at(0, -92)
    .detail(),
]
